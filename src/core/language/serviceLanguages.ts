import { simplifiedChinese } from './languages';

const regions: Record<string, string> = {
  ar: 'ar_EG',
  bg: 'bg_BG',
  cs: 'cs_CZ',
  da: 'da_DK',
  de: 'de_DE',
  en: 'en_US',
  es: 'es_ES',
  fi: 'fi_FI',
  fr: 'fr_FR',
  hu: 'hu_HU',
  id: 'id_ID',
  in: 'id_ID',
  it: 'it_IT',
  iw: 'he_IL',
  ja: 'ja_JP',
  ko: 'ko_KR',
  nl: 'nl_NL',
  pl: 'pl_PL',
  pt: 'pt_PT',
  ro: 'ro_RO',
  ru: 'ru_RU',
  sk: 'sk_SK',
  sr: 'sr_RS',
  sv: 'sv_SE',
  th: 'th_TH',
  tr: 'tr_TR',
  uk: 'uk_UA',
  vi: 'vi_VN',
};

const simplified = simplifiedChinese.map((code) => code.toLowerCase());

/** The same as the service-side modules write it: "de_DE", "zh_CN". */
function regionCode(known: Record<string, string>) {
  return (hostLanguage = 'en') => {
    const [language] = hostLanguage.split(/[-_]/);
    if (language !== 'zh') return known[language] ?? known.en;
    return simplified.includes(hostLanguage.replaceAll('-', '_').toLowerCase()) ? 'zh_CN' : 'zh_TW';
  };
}

export const serviceLanguage = regionCode(regions);
export const glintraLanguage = regionCode({ en: regions.en, th: regions.th, vi: regions.vi });

import { languageOf, simplifiedChinese } from './languages';

const byLanguage = (codes: string): Record<string, string> =>
  Object.fromEntries(codes.split(' ').map((code) => [code.slice(0, 2), code]));

const regions = {
  ...byLanguage('ar_EG bg_BG cs_CZ da_DK de_DE en_US es_ES fi_FI fr_FR hu_HU id_ID it_IT ja_JP ko_KR nl_NL'),
  ...byLanguage('pl_PL pt_PT ro_RO ru_RU sk_SK sr_RS sv_SE th_TH tr_TR uk_UA vi_VN'),
  in: 'id_ID',
  iw: 'he_IL',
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

/** For a module that speaks only the languages of these texts. All others but Chinese have the code of English. */
export const serviceLanguageIn = (texts: object) =>
  regionCode(
    Object.fromEntries(Object.entries(regions).filter(([, code]) => Object.hasOwn(texts, languageOf(code)))),
  );

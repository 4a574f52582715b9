/** What phones call simplified Chinese, with whatever stands between the parts. All other Chinese is traditional. */
export const simplifiedChinese = ['zh_CN', 'zh_Hans', 'zh_Hans_CN', 'zh_CN_#Hans', 'zh_SG'];

const prefixes = 'bg cs da de en es fi fr it ja ko nl pl pt ro ru sk sr sv th tr ua uk vi';

/** The code of the texts for a host's language, as the device-side modules write it: "de", "zh_CN". */
function shortCode(known: string, otherwise?: string) {
  const languages = known.split(' ');
  return (hostLanguage?: string) => {
    if (!hostLanguage) return undefined;
    const code = hostLanguage.replace('-', '_');
    const [language] = code.split('_');
    if (languages.includes(language)) return language;
    if (language === 'zh') {
      return simplifiedChinese.includes(hostLanguage.replaceAll('-', '_')) ? 'zh_CN' : 'zh_TW';
    }
    return otherwise ?? code;
  };
}

export const deviceLanguage = shortCode(`${prefixes} ar he hu id in`);
export const groupLanguage = shortCode(`${prefixes} ar hu`, 'en');
export const panelLanguage = shortCode(`${prefixes} he hu`);

const otherNames: Record<string, string> = { in: 'id', iw: 'he', ua: 'uk' };

/** The language whose texts a code stands for, named as its file. */
export function languageOf(code: string) {
  const [language] = code.split(/[-_]/);
  return language === 'zh' ? code : (otherNames[language] ?? language);
}

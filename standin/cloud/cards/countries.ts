const codes = `
  AE AR AT AU BE BG BR CA CH CL CN CO CZ DE DK EG ES FI FR GB GR HK HU ID IE IL IN IT JP KH KR KZ LU MX MY NL NO NZ PE PH
  PL PT RO RS SA SE SG SK TH TR TW UA US VC VN ZA
`.match(/\w+/g)!;

/** Where people pay from, by name, as the cloud writes it in a phone's language. */
export function countriesIn(phoneLanguage: string) {
  const language = phoneLanguage.replace('_', '-');
  const names = new Intl.DisplayNames(language, { type: 'region' });
  return codes
    .map((isoCode) => ({ isoCode, name: names.of(isoCode) ?? isoCode }))
    .sort((one, other) => one.name.localeCompare(other.name, language));
}

/** The modules that the host app carries, by the name of their bundle, with the entries that it can start. */
export const hostModules: Record<string, { key: string; entries: string[] }> = {
  about: { key: 'about', entries: ['aboutList', 'descriptionDocList'] },
};

export function moduleOf(entry: string) {
  const name = Object.keys(hostModules).find((module) => hostModules[module].entries.includes(entry));
  if (!name) throw new Error(`The host knows no entry "${entry}"`);
  return name;
}

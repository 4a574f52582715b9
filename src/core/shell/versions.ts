/** Whether a version is a minimum or newer, by its first three numbers. What is missing on either side counts as equal. */
export function isAtLeast(minimum: string, version: string) {
  const [least, own] = [minimum, version.replace(/[^\d.]/g, '')].map((text) => text.split('.').map(Number));
  for (const part of [0, 1, 2]) {
    const difference = own[part] - least[part];
    if (Number.isNaN(difference)) return true;
    if (difference !== 0) return difference > 0;
  }
  return true;
}

/** What the number pad of an Arabic or Persian phone writes for 0 to 9. */
const easternDigits = /[\u0660-\u0669\u06F0-\u06F9]/g;

/** A typed text with its digits as the cloud reads them. */
export const westernDigits = (text: string) =>
  text.replace(easternDigits, (digit) => String(digit.charCodeAt(0) % 16));

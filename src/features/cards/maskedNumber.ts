/** What a card is known by. Its groups keep their order in languages that are read from right to left, too. */
export const maskedNumber = (lastDigits: string) => `\u2066**** **** **** ${lastDigits}\u2069`;

import { leftToRight } from '../../core/language/leftToRight';

/** What a card is known by. */
export const maskedNumber = (lastDigits: string) => leftToRight(`**** **** **** ${lastDigits}`);

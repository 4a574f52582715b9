import { leftToRight } from '../../core/shell/leftToRight';

/** What a card is known by. */
export const maskedNumber = (lastDigits: string) => leftToRight(`**** **** **** ${lastDigits}`);

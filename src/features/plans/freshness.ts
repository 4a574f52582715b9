const sevenDays = 7 * 24 * 60 * 60 * 1000;

/** What the phone remembers of a camera's service is shown for a week after it last changed. */
export const isFresh = (updateTime: number) => Date.now() - updateTime <= sevenDays;

import dayjs from 'dayjs';

/** A moment in seconds since 1970, as the user's clock shows it. */
export const momentText = (seconds: number | string) =>
  dayjs.unix(Number(seconds)).format('YYYY-MM-DD HH:mm:ss');

/** What a robot is doing, as it numbers that. */
const charging = 3;
const onItsCharger = [charging, 11];
const cleaning = [7, 8, 9, 12];

export const isCharging = (work: unknown) => Number(work) === charging;
export const isOnCharger = (work: unknown) => onItsCharger.includes(Number(work));
/** It has to stop before it can be steered. */
export const isCleaning = (work: unknown) => cleaning.includes(Number(work));

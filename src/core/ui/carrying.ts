/** On a phone the gesture takes the touches away from everything else by itself. */
export const carrying = (_isCarrying: () => boolean): object => ({});

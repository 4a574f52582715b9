/** A moment as the cloud writes it: 2024-03-05T07:08:09Z. */
export const utcText = (date: Date) => date.toISOString().replace(/\.\d+/, '');

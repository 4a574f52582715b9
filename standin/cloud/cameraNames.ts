const services = /^(vas\.(protect|glintra)|strategy|goods)\./;

/** Plans and their orders know a camera by its channel, "0" where there is but one, and by a product or none. */
export const isNamedRight = (path: string, data: unknown): boolean => !services.test(path) || isRight(data);

function isRight(data: unknown): boolean {
  if (typeof data !== 'object' || data === null) return true;
  const { deviceId, channelId, productId } = data as Record<string, unknown>;
  const isKnown = !deviceId || (channelId && productId !== '' && productId !== '-1');
  return Boolean(isKnown) && Object.values(data).every(isRight);
}

/** What a text or a template of the cloud's wants opened may be anything; only a page of the web is harmless. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

import type { World } from '../standin/world';

/**
 * Keeps what host and cloud tell from now on. What people, devices and plans are called is the same in every language,
 * and may be of any length. It also runs in the page, so it can't use anything from outside.
 */
export function keepWhatIsTold(world: Pick<World, 'host' | 'fetch'>): string[] {
  const told: string[] = [];
  const ask = world.host.postNative;
  const fetch = world.fetch.bind(world);
  world.host.postNative = async (...question) => {
    const reply = await ask(...question);
    told.push(reply);
    return reply;
  };
  world.fetch = async (...question) => {
    const reply = await fetch(...question);
    told.push(await reply.clone().text());
    return reply;
  };
  return told;
}

const brands = /^(Visa|Mastercard|American Express|Discover|Cartes Bancaires|Diners Club|JCB|UnionPay)$/;
const sameEverywhere =
  /^(Quvo Life|Protect|Lite|PayPal|Glintra( \w+)?|Cambodia|Việt Nam|[dMy-]+|\S+@\S+|\S+…\S+)$/;
/** What keeps numbers in their order in a text of the other direction. */
const directions = /[\u200e\u200f\u2066-\u2069]/g;
/** Words that no other language has. */
const english = /\b(the|you|your|this|please|with)\b/i;

export type Reader = ReturnType<typeof createReader>;

/** Knows what is wrong with the words of a page in a language, by what the modules were told. */
export function createReader(told: string, language: string, isMadeUp: boolean) {
  const isForeign = !isMadeUp && language !== 'en';

  /** Alone, behind a number, with a name in it, or word for word, as the days of a week are. */
  function isTold(shown: string) {
    const text = shown.replace(directions, '');
    const has = (words: string) => told.includes(JSON.stringify(words));
    return has(text.replace(/^\d\. /, '')) || text.split(' ').every(has) || hasName(text);
  }

  function hasName(text: string) {
    const forms = [...told.matchAll(/"([^"]*)%s([^"]*)"/g)];
    return forms.some(([, before, after]) => text.startsWith(before) && text.endsWith(after));
  }

  /** Within a text of ours, too, a device is called what its owner calls it. */
  function withoutNames(text: string) {
    const names = [...told.matchAll(/"([^"\\]+ [^"\\]+)"/g)].map(([, name]) => name);
    const longestFirst = names.sort((one, other) => other.length - one.length);
    return longestFirst.reduce((rest, name) => rest.replace(name, ''), text);
  }

  function* bracketFaults(text: string) {
    const { ours, rest } = parted(text);
    const isName = sameEverywhere.test(text) || brands.test(text) || text.split(' | ').every(isTold);
    if (ours === 0 && /[a-z]{3}/i.test(text) && !isName) yield `is no text of ours: ${text}`;
    if (ours > 1 || (ours === 1 && /[\p{L}\p{N}]/u.test(rest))) yield `is glued: ${text}`;
  }

  return {
    isTold,
    *faultsOf(text: string) {
      if (/{{|<\/?\d>|%s/.test(text)) yield `is not filled in: ${text}`;
      if (/^[a-z]\w*([.:_][a-z]\w*)+$/i.test(text) && !isTold(text)) yield `is a key: ${text}`;
      if (isForeign && english.test(text) && english.test(withoutNames(text)) && !isTold(text))
        yield `is English: ${text}`;
      if (isMadeUp) yield* bracketFaults(text);
    },
  };
}

/** How many bracketed texts stand beside each other, and what lies around them. */
function parted(text: string) {
  let [ours, depth, rest] = [0, 0, ''];
  for (const letter of text) {
    if (letter === '[' && depth++ === 0) ours++;
    if (depth === 0) rest += letter;
    if (letter === ']') depth--;
  }
  return { ours, rest };
}

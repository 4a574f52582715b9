/** What a user has made of something: as they found it, and as they leave it. */
export interface Edit<Value> {
  found: Value;
  left: Value;
}

/**
 * A list that is written whole would undo what others have done to it since the user found it. So the user's edit is done
 * again on the list as it is now: only what they removed goes, and what others added stays, as a rule at the end.
 */
export function redo<Item>(
  { found, left }: Edit<readonly Item[]>,
  now: readonly Item[],
  keyOf: (item: Item) => unknown,
): Item[] {
  const places = new Map(found.map((item, place) => [keyOf(item), place]));
  const wanted = new Set(left.map(keyOf));
  const unmoved = new Set(inOrder([...wanted], places));
  const held = new Map(now.map((item) => [keyOf(item), item]));

  const list = now.filter((item) => {
    const key = keyOf(item);
    return unmoved.has(key) || !(places.has(key) || wanted.has(key));
  });
  let before: unknown;
  for (const item of left) {
    const key = keyOf(item);
    const isGone = places.has(key) && !held.has(key);
    if (isGone) continue;
    if (!unmoved.has(key)) {
      const place = list.findIndex((other) => keyOf(other) === before);
      list.splice(place + 1, 0, held.get(key) ?? item);
    }
    before = key;
  }
  return list;
}

/** The most keys that still follow each other as they did. The others were moved, or are new. */
function inOrder(keys: unknown[], places: Map<unknown, number>) {
  const longest = (runs: unknown[][]) =>
    runs.reduce((one, other) => (other.length > one.length ? other : one), []);
  const runs: unknown[][] = [];
  for (const key of keys) {
    const place = places.get(key);
    if (place === undefined) continue;
    runs.push([...longest(runs.filter((run) => places.get(run.at(-1))! < place)), key]);
  }
  return longest(runs);
}

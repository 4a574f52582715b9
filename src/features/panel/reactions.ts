import { changesStore } from './changes';
import { reactionsTo, unread } from './rules';
import { meaningOf } from './template';

const mostRounds = 3;
/** How long a device may take to report what it was told, in ms. */
const slowestReport = 10_000;

/** A value that has just been told, and what was known before. */
interface Arrival {
  name: string;
  value: unknown;
  former: unknown;
}

interface Device {
  /** What it holds once it has taken what is being written. */
  heldAs(name: string): unknown;
  write(name: string, value: unknown): Promise<unknown>;
}

/** What the template's rules do when values arrive: they lock, show and change widgets, and write to the device. */
export function createReactions({ heldAs, write }: Device) {
  /** How often rules have written each since a person or the device set them off, and when the last write was done. */
  const rounds = new Map<string, { times: number; at: number }>();

  /** Rules that contradict each other, or the device, would go on for ever. */
  function writeByRule(name: string, value: unknown) {
    // A device that tells as a text what it was told as a number would be told again and again.
    if (meaningOf(value) === meaningOf(heldAs(name))) return;
    const { times = 0 } = rounds.get(name) ?? {};
    if (times === mostRounds) return;
    const round = { times: times + 1, at: Number.POSITIVE_INFINITY };
    rounds.set(name, round);
    // Nobody waits for what a rule writes.
    write(name, value)
      .catch(() => undefined)
      .finally(() => {
        round.at = Date.now();
      });
  }

  /** A rule's own write comes back as the device's report. */
  const isByRule = (name: string) => Date.now() - (rounds.get(name)?.at ?? 0) <= slowestReport;

  return {
    /** For a person's choice, after which rules that have given in may write again. */
    beginAnew: () => rounds.clear(),

    react(arrivals: Arrival[]) {
      const { changeByRules, takeBack } = changesStore.dispatch.changes;
      for (const { name, value, former } of arrivals) {
        // Nobody knows it any more: what rules have made of it goes, too, such as the picture of a lit lamp.
        if (value === unread && former !== undefined && former !== unread) {
          takeBack(reactionsTo(name, former).changes);
        }
      }
      const reactions = arrivals
        .filter(({ value }) => value !== undefined)
        .map((arrival) => ({ ...arrival, ...reactionsTo(arrival.name, arrival.value) }));
      changeByRules(reactions.flatMap(({ changes }) => changes));
      for (const { name, value, former, writes } of reactions) {
        // Some devices tell a value now as a number, now as a text.
        const isOther = meaningOf(value) !== meaningOf(former);
        if (isOther && !isByRule(name) && writes.length > 0) rounds.clear();
        for (const { name, value } of writes) writeByRule(name, value);
      }
    },
  };
}

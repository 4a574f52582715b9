/*
 * Builds the list item for one log entry and works out its outcome. The entry is kept by
 * reference, because its reply may be filled in later: settle looks at it anew on each call, and
 * the unfolded body reads it at the moment of the toggle. The kind of the entry decides which
 * fields serve as name, sent part and reply.
 */
import type { LogEntry } from '../log';
import { element } from './deskElement';

export type LogRow = ReturnType<typeof createLogRow>;

/** A row of the log: what was asked, and how it ended. Unfolded it shows both whole. */
export function createLogRow(entry: LogEntry, askedBy?: string) {
  const { name, sent, reply } = partsOf(entry);
  const outcome = element('output');
  const body = element('div');
  const summary = element('summary', {}, element('span', { title: name }, name), outcome);
  const details = element('details', {}, summary, body);
  const item = element('li', { className: entry.kind }, details);

  // The body is built only on a toggle, which spares the work for rows nobody opens. A reply that
  // arrives while the row is open appears after the next toggle.
  details.addEventListener('toggle', () => {
    const from = element(
      'p',
      {},
      `${entry.kind}, ${[askedBy, entry.container].filter(Boolean).join(' in ')}`,
    );
    body.replaceChildren(from, ...printed('sent', sent), ...printed('reply', reply()));
  });

  return {
    entry,
    item,
    /** Shows how it ended; false while it has not. */
    settle() {
      const { text, refused = false } = outcomeOf(entry);
      outcome.textContent = text;
      item.classList.toggle('refused', refused);
      // The ellipsis from outcomeOf is the mark of an open request; both places must use the same
      // character.
      return text !== '…';
    },
  };
}

function printed(title: string, part: unknown) {
  // JSON.stringify gives undefined for an undefined part, so a missing part gets no heading, just
  // as an empty object does.
  const text = JSON.stringify(part, undefined, 2);
  return text && text !== '{}' ? [element('h3', {}, title), element('pre', {}, text)] : [];
}

/**
 * The reply is a function so that it is read when asked for, not when the row is made.
 */
function partsOf(entry: LogEntry): { name: string; sent?: unknown; reply: () => unknown } {
  const none = () => undefined;
  switch (entry.kind) {
    case 'bridge':
      return { name: entry.link, sent: entry.query, reply: () => entry.reply };
    case 'cloud':
      return { name: entry.path, sent: entry.request, reply: () => entry.reply };
    case 'event':
      return { name: withDetail(entry.event, entry.payload), sent: entry.payload, reply: none };
    case 'track':
      return { name: withDetail(entry.event, entry.record), sent: entry.record, reply: none };
    case 'page':
      return { name: entry.url, reply: none };
  }
}

/** Events of one name differ in what they are about. */
function withDetail(event: string, about: unknown) {
  // The payload may be null or undefined, which destructuring would not survive.
  const { state, did, event_id, $element_id } = (about ?? {}) as Record<string, string | undefined>;
  // The first field present wins: a payload with both state and did shows the state. With none of
  // them the event name stands alone.
  return [event, state ?? did ?? event_id ?? $element_id].filter(Boolean).join('  ');
}

function outcomeOf(entry: LogEntry): { text: string; refused?: boolean } {
  // The other kinds get no reply, so they count as settled from the start with an empty text.
  if (entry.kind !== 'bridge' && entry.kind !== 'cloud') return { text: '' };
  if (!entry.reply) return { text: '…' };
  const reply = entry.reply as Record<string, unknown>;
  if (reply.success || reply.code === 10000) return { text: 'ok' };
  // The most telling field comes first: { code: 404 } shows "404", { offline: true } shows
  // "offline", and a reply with none of these shows "refused".
  const text = reply.code ?? reply.status ?? ['silent', 'offline'].find((name) => reply[name]) ?? 'refused';
  return { text: String(text), refused: true };
}

/** What crossed a border. Values are masked as in the product's own error reports. */
export type LogEntry = { container?: string } & (
  | { kind: 'bridge'; link: string; query?: Record<string, string>; reply?: unknown }
  | { kind: 'cloud'; path: string; request: unknown; status?: number; reply?: unknown }
  | { kind: 'event'; event: string; payload: unknown }
  | { kind: 'track'; event: string; record: unknown }
  | { kind: 'page'; url: string }
);

/** What the modules asked and the stand-in could not answer. */
export const unanswered = (log: LogEntry[]) =>
  log
    .filter((entry) => 'reply' in entry && JSON.stringify(entry.reply)?.includes('does not know'))
    .map((entry) => `went unanswered: ${JSON.stringify(entry)}`);

export type LogEntry = { container?: string } & (
  | { kind: 'bridge'; link: string; query?: Record<string, string>; reply?: unknown }
  | { kind: 'cloud'; path: string; request: unknown; status?: number; reply?: unknown }
  | { kind: 'event'; event: string; payload: unknown }
  | { kind: 'track'; event: string; record: unknown }
  | { kind: 'page'; url: string }
);

const secret = /password|pwd|secret|token|payInfo|cardNo|cvv|cvc/i;

/** What the log shows of a value: everything but what would open a door elsewhere. */
export function masked(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(masked);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, secret.test(name) && field ? '•••' : masked(field)]),
  );
}

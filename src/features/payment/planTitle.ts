const titles = {
  basic: 'equity.BigTtile.Basic',
  plus: 'equity.BigTtile.Plus',
  starter: 'equity.BigTtile.Starter',
  entry: 'equity.BigTtile.Entry',
} as const;

/** The text that names a protection plan by its level, however the cloud writes that. */
export function planTitleOf(level: string | undefined) {
  const title = titles[level?.toLowerCase() as keyof typeof titles];
  return title as typeof title | undefined;
}

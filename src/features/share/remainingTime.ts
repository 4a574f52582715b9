import { t } from './texts';

/** What is left of a temporary share, in the largest unit that it still fills. */
export function remainingTime(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  return seconds >= 60
    ? t('user_tool_temporary_share_minutes', { minutes: Math.floor(seconds / 60) })
    : t('user_tool_temporary_share_seconds', { seconds });
}

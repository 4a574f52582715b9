import { createStore } from 'zustand/vanilla';

/** A message of the cloud that the user must see and close. */
export interface Reminder {
  title?: string;
  content?: string;
  confirmText?: string;
}

/** Shown one after the other, in the module's dialog. */
export const reminders = createStore<readonly Reminder[]>(() => []);

/** Never lost, and never shown twice at a time: several calls may fail for the same reason. */
export function remind(reminder: Reminder) {
  const text = JSON.stringify(reminder);
  if (reminders.getState().some((waiting) => JSON.stringify(waiting) === text)) return;
  reminders.setState((waiting) => [...waiting, reminder], true);
}

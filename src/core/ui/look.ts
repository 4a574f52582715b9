import type { ComponentType } from 'react';
import type { Reminder } from './reminders';
import type { Theme } from './theme';

/** How a module's shared components look and behave where the modules differ. */
export interface Look {
  /** The time in ms after a press in which further presses are dropped. */
  pressWait: number;
  pressedOpacity: number;
  /** Check boxes drop presses within the wait too; otherwise they follow every one. */
  checkboxesWait?: boolean;
  /** Texts grow and shrink with the phone's font size setting. */
  followsPhoneFontSize?: boolean;
  /** The colours of this moment. A hook, since they may follow the module's store; without it they are the light ones. */
  useTheme?: () => Theme;
  /** The address of a picture that the module keeps on its file server, by catalogue name. */
  pictureAddress?: (name: string) => string | undefined;
  /** The dialog in which the cloud's own messages are shown. */
  Reminder?: ComponentType<{ reminder: Reminder; onGone: () => void }>;
}

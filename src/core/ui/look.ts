import type { Theme } from './theme';

/** How a module's shared components look and behave where the modules differ. */
export interface Look {
  /** The time in ms after a press in which further presses are dropped. */
  pressWait: number;
  pressedOpacity: number;
  /** Texts grow and shrink with the phone's font size setting. */
  followsPhoneFontSize?: boolean;
  /** The colours of this moment. A hook, since they may follow the module's store; without it they are the light ones. */
  useTheme?: () => Theme;
  /** The address of a picture that the module keeps on its file server, by catalogue name. */
  pictureAddress?: (name: string) => string | undefined;
}

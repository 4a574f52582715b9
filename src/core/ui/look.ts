/** How a module's shared components look and behave where the modules differ. */
export interface Look {
  /** The time in ms after a press in which further presses are dropped. */
  pressWait: number;
  pressedOpacity: number;
  /** Texts grow and shrink with the phone's font size setting. */
  followsPhoneFontSize?: boolean;
}

import type { ComponentType } from 'react';
import type { PictureName } from '../../pictures/names';
import type { Reminder } from './reminders';
import type { Theme } from './theme';

/** How a module's shared components look and behave where the modules differ. */
export interface Look {
  /** The time in ms after a press in which further presses are dropped; 800 without it. */
  pressWait?: number;
  pressedOpacity?: number;
  /** Check boxes drop presses within the wait too; otherwise they follow every one. */
  checkboxesWait?: boolean;
  /** Texts grow and shrink with the phone's font size setting. */
  followsPhoneFontSize?: boolean;
  /** The colours of this moment. A hook, since they may follow the module's store; without it they are the light ones. */
  useTheme?: () => Theme;
  /** The address of a picture that the module keeps on its file server, by its name in `src/pictures/`. */
  pictureAddress?: (name: PictureName) => string | undefined;
  /** The dialog in which the cloud's own messages are shown. */
  Reminder?: ComponentType<{ reminder: Reminder; onGone: () => void }>;
}

export type ButtonSize = 'large' | 'medium' | 'small' | 'tiny';

/** Where the device-side modules' components differ, beside what every module's do. */
export interface DeviceLook extends Look {
  /** A dialog that is asked for while another is open is not shown. */
  oneDialog?: boolean;
  /** Where it is not the usual one. */
  dialog?: {
    titleSize?: number;
    contentSize?: number;
    contentAlign?: 'start' | 'center';
    /** Buttons keep their own shape; otherwise they have round ends. */
    plainButtons?: boolean;
    /** How the host's analytics know the buttons of a dialog that has no names of its own for them. */
    buttonId?: string;
  };
  /** Stands in place of what a screen shows while that loads; without one it lies under a veil. */
  LoadingSign?: ComponentType<{ label: string }>;
  /** A long list says when more is coming and when it has ended; otherwise only a spinner shows that more is coming. */
  listEndTexts?: boolean;
  rowHeight?: number;
  /** Where they are not the usual ones. */
  buttonHeights?: Record<ButtonSize, number>;
  /** Primary buttons go from one colour to another along the reading direction. */
  buttonGradient?: readonly string[];
  /** Otherwise headers have the colour of their page. */
  whiteHeader?: boolean;
  boldSheetTitles?: boolean;
  /** Otherwise rows, sheets, dialogs and buttons take another shape in the mainland edition. */
  sameInMainland?: boolean;
  /** How automated walks through the app find the way back. */
  backTestID?: string;
}

/** What a button of a type is drawn with. */
export interface ButtonPaint {
  fill?: string;
  border?: string;
  label: string;
  /** What changes while it is disabled; a type without it fades. */
  disabled?: { fill?: string; border?: string; label?: string };
}

export type ButtonType = 'primary' | 'default' | 'ghost' | 'error' | 'errorGhost' | 'text' | 'transparent';

/** Where the service-side modules' components differ, beside what every module's do. */
export interface ServiceLook extends Look {
  /** Where they are not the usual ones. */
  buttons?: Partial<Record<ButtonType, ButtonPaint>>;
  /** How the host's analytics know the button that closes a popup. */
  popupCloseId?: string;
}

import { record } from '../core/shell/record';
import type { Look } from '../core/ui/look';

/** Where the device-side modules' components differ, beside what every module's do. */
export interface DeviceLook extends Look {
  /** A dialog that is asked for while another is open is not shown. */
  oneDialog?: boolean;
  dialog: {
    titleSize: number;
    contentSize: number;
    contentAlign: 'start' | 'center';
    /** Buttons with round ends; otherwise they keep the button's own shape. */
    roundButtons: boolean;
  };
  /** What a screen shows while it loads: its content under a veil, or a sign in place of it. */
  loadingScreen: 'veil' | 'bars' | 'spinner';
  /** Rows to come are drawn as grey shapes while an empty list loads. */
  listPlaceholders?: boolean;
  /** A long list says when more is coming and when it has ended; otherwise only a spinner shows that more is coming. */
  listEndTexts?: boolean;
  rowHeight: number;
  /** How automated walks through the app find the way back. */
  backTestID?: string;
}

export function deviceLook(): DeviceLook {
  return record().look as DeviceLook;
}

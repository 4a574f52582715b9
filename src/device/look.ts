import type { ComponentType } from 'react';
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
  /** Stands in place of what a screen shows while that loads; without one it lies under a veil. */
  LoadingSign?: ComponentType<{ label: string }>;
  /** Draws the rows of an empty list as grey shapes while they are on their way. */
  RowsToCome?: ComponentType<{ number: number }>;
  /** A long list says when more is coming and when it has ended; otherwise only a spinner shows that more is coming. */
  listEndTexts?: boolean;
  rowHeight: number;
  /** Rows, sheets, dialogs and buttons take another shape in the mainland edition. */
  mainlandShapes?: boolean;
  /** How automated walks through the app find the way back. */
  backTestID?: string;
}

export function deviceLook(): DeviceLook {
  return record().look as DeviceLook;
}

export const hasMainlandShapes = () => Boolean(record().mainland && deviceLook().mainlandShapes);

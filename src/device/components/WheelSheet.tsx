/*
 * Puts the core wheel sheet on the screen through `present` and fills in the words of its buttons.
 * `show` is no component, so they come from `t`, not from a hook.
 */
import { type Presented, present } from '../../core/ui/present';
import { WheelSheet as Sheet, type WheelSheetProps } from '../../core/ui/WheelSheet';
import { t } from '../texts';

interface WheelChoice<T> extends Omit<WheelSheetProps<T>, keyof Presented | 'cancelText' | 'confirmText'> {
  /**
   * An empty text falls back to the common word too.
   */
  cancelText?: string;
  confirmText?: string;
}

export const WheelSheet = {
  /** Lets the user choose on one or more wheels. */
  show<T extends string | number>({ cancelText, confirmText, ...wheels }: WheelChoice<T>) {
    present((sheet) => (
      <Sheet
        {...wheels}
        {...sheet}
        cancelText={cancelText || t('component:cancel')}
        confirmText={confirmText || t('component:confirm')}
      />
    ));
  },
};

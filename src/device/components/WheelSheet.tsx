import { WheelSheet as Sheet, type WheelSheetProps as SheetProps } from '../../core/ui/WheelSheet';
import { useTexts } from '../texts';

export interface WheelSheetProps<T> extends Omit<SheetProps<T>, 'cancelText' | 'confirmText'> {
  cancelText?: string;
  confirmText?: string;
}

export function WheelSheet<T extends string | number>({
  cancelText,
  confirmText,
  ...rest
}: WheelSheetProps<T>) {
  const t = useTexts();
  return (
    <Sheet
      {...rest}
      cancelText={cancelText || t('component:cancel')}
      confirmText={confirmText || t('component:confirm')}
    />
  );
}

import type { ReactNode } from 'react';
import { Popup } from '../../service/components/Popup';
import { useTexts } from '../../service/texts';
import { TimeLeft } from './TimeLeft';

/** Holds the ways to pay an order, under the time that is left for it. */
export function PayPopup({
  visible,
  payUntil,
  noTitle = false,
  onClose,
  children,
}: {
  visible: boolean;
  payUntil?: number;
  noTitle?: boolean;
  onClose: () => void;
  children?: ReactNode;
}) {
  const t = useTexts();
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      title={!noTitle && <TimeLeft role="heading" size={20} bold until={payUntil} />}
      label={t('myService.order.leftTime')}
      closeId="QuvoProtectModal_close_317ef0"
    >
      {children}
    </Popup>
  );
}

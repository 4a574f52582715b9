import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { routesOf } from '../../core/screen/routesOf';
import type { PaymentReturn } from '../payment/checkPayment';

/** An order to pay, or a subscription that gets another card. The host hands over what the payer's page knows of it. */
interface CardTask extends Partial<DeviceTriple> {
  type?: 'pay' | 'change';
  orderNo: string;
  strategyId?: string | number;
  /** What the cloud calls the service's goods, where they are not protection plans. */
  chargeType?: string;
}

/** The screens of cards, and those that follow them. */
export type CardRoutes = {
  QuvoProtectCardPay: CardTask & {
    /** Whether there is room for another saved card. */
    canSave?: boolean;
    /** Whether the user's other subscriptions may get the card too. */
    canApply?: boolean;
    /** Where the user came from, for analytics. */
    source?: string;
  };
  QuvoProtectCardList: CardTask & {
    /** A card that has just been corrected. */
    saved?: string;
  };
  QuvoProtectCardChange: Pick<CardTask, 'type' | 'orderNo'> & {
    id: string;
    /** What is paid, for analytics. */
    plan?: object;
  };
  QuvoProtectPayResult: PaymentReturn;
  QuvoProtectOrderDetail: { orderNo: string; openPay: '' };
  QuvoProtectOrderList: { type: 'unpaid' | 'all' };
  QuvoProtectRenewInfo: Pick<CardTask, 'strategyId' | 'chargeType'> & Partial<DeviceTriple>;
};

export const { useNavigation, useParams } = routesOf<CardRoutes>();

import { amountOf } from '../../service/amounts';
import { planLevelOf } from '../../service/planLevels';
import { t } from '../../service/texts';
import { deviceFields } from './makeOrder';
import { goodsOf, goodTypes, specOf, type VasOrder } from './order';
import type { Destination } from './returnLink';

/** An order to pay, in the name of the service that it belongs to. */
export interface OrderToPay {
  orderNo: string;
  payAppId: string;
  /** The service's goods type. */
  chargeType: string;
  /** What the payer's page calls it. */
  itemName?: string;
  /** The service's result screen, and what it needs to know besides the payment itself. */
  returnTo: Destination;
}

/** What the payer is told of an order, and where they come back to. */
export function orderToPay(order: VasOrder, payAppId: string): OrderToPay {
  const [good] = goodsOf(order);
  const spec = specOf(good);
  const level = planLevelOf(spec.level);
  const isFree = amountOf(order.orderAmount) === 0;
  const isUpgrade = Boolean(spec.deductStrategyId);
  const device = deviceFields(order);
  const paid = { orderNo: order.orderNo, payAppId };

  switch (Number(good?.goodTypeId)) {
    // Cloud storage is sold by the module of the protection plans.
    case goodTypes.storage:
    case goodTypes.vipStrategy: {
      const isRenew = order.autoRenewalStatus === 'on';
      return {
        ...paid,
        chargeType: 'vipStrategy',
        itemName: t(level.protection),
        returnTo: {
          moduleKey: 'quvo-protect-tq',
          moduleName: 'QuvoProtectPayResult',
          values: { isRenew, isFree, level: spec.level, isUpgrade, ...device },
        },
      };
    }
    case goodTypes.glintraStrategy:
      return {
        ...paid,
        chargeType: 'glintraStrategy',
        itemName: level.glintra,
        returnTo: {
          moduleKey: 'glintra-oversea-tq',
          moduleName: 'GlintraPayCheckResult',
          values: { isFree, isUpgrade, ...device },
        },
      };
    default:
      return {
        ...paid,
        chargeType: 'Order',
        itemName: 'Order',
        returnTo: { moduleKey: 'vas-order-oversea', moduleName: 'VasOrderPayResult', values: {} },
      };
  }
}

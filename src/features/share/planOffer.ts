import { host } from '../../core/bridge/operations';
import { loading } from '../../core/ui/loading';
import { Dialog } from '../../device/components/Dialog';
import { tellFailure } from '../../device/failures';
import { codes } from './codes';
import type { Device } from './device';
import type { DeviceInfo, Plan } from './records';
import { shareApi } from './shareApi';
import { t } from './texts';

/** The plans that let a device be shared with more people, by the code with which the cloud asks for one. */
const plans = {
  [codes.limitWithoutPlan]: {
    message: 'common_share_device_limit_general',
    level: 'Basic',
    page: 'quvoProtectTQBuy',
  },
  [codes.limitOfBasic]: {
    message: 'common_share_device_limit_basic',
    level: 'plus',
    page: 'quvoProtectDetail',
  },
} as const;

type Refusal = keyof typeof plans;

export const asksForPlan = (code?: number): code is Refusal => code !== undefined && code in plans;

/** Tells the owner why the share was refused, with the way to the plan that allows it. */
export function offerPlan(code: Refusal, device: Device, info: DeviceInfo) {
  Dialog.show({
    content: t(plans[code].message),
    confirmText: t('common_learn_more_button'),
    onConfirm: () => openPlans(code, device, info).catch(tellFailure),
  });
}

async function openPlans(code: Refusal, device: Device, info: DeviceInfo) {
  const [plan, answer] = await loading.during(
    Promise.all([shareApi.getPlan(device).catch(() => undefined), shareApi.getPages()]),
  );
  const { level, page } = plans[code];
  const address = answer?.pages?.find(({ type }) => type === page)?.url;
  if (address) await openPage(address, level, planQuery(device, info, plan ?? {}));
}

type Query = ReturnType<typeof planQuery>;

function planQuery({ deviceId, channelId, productId }: Device, info: DeviceInfo, plan: Plan) {
  return {
    deviceId,
    // The lenses of one housing have their plan together.
    channelId: info.multiView ? 0 : given(channelId),
    productId: given(productId),
    chargeType: 'vipStrategy',
    velkaroPaasFlag: plan.isQZDevice,
    strategyId: plan.userStrategyId,
    channelNum: info.channelNum,
  };
}

/** Some hosts write out what they do not know. */
const given = (id: string) => (id === 'undefined' ? '' : id);

/** The address says whether the plans are on a web page or in a module of the app. */
function openPage(address: string, level: string, query: Query) {
  const enter_from = 'device_share';
  if (address.includes('quvo://')) {
    const ext = JSON.stringify({ enter_from, ...query, initLevel: level });
    return host.startModule({ mk: 'quvo-protect-tq', mn: 'QuvoProtectGoods', ext });
  }
  const { deviceId, channelId, productId, ...plan } = query;
  const fields = { enter_from, deviceId, channelId, productId, strategyLevel: level, ...plan };
  const text = Object.entries(fields).map(([name, value]) => `${name}=${value ?? ''}`);
  return host.openUrl(`${address}?${text.join('&')}`);
}

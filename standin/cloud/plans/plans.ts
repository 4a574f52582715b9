import type { CloudCalls } from '../family';
import { orderOf, refused } from '../orders/orders';
import { refuse } from '../refuse';
import { goodItems, month, prices } from './goods';

/** The plan that a delivered order has made bears the number of the order. */
const plansOf = (service: string): CloudCalls => ({
  [`${service}.GetStrategyInfo`]: ({ operateId }: { operateId: string }, state) => {
    if (orderOf(operateId, state).status !== 'delivered') refuse(refused.unknown);
    return { strategyId: operateId };
  },
  [`${service}.StrategyDeviceList`]: ({ id }: { id: string }, state) => {
    const { device } = orderOf(id, state);
    const linked = state.devices.filter(({ deviceId }) => deviceId === device?.deviceId);
    return {
      strategyInfo: { id, rightList: ['humanAlarmStrategy'] },
      deviceList: linked.map(({ name }) => ({ ...device, deviceName: name, velkaroPaasFlag: true })),
    };
  },
});

const right = (rightsType: string, rightsName: string) => ({ rightsType, rightsName, descr: '' });

export const calls: CloudCalls = {
  ...plansOf('vas.protect'),
  ...plansOf('vas.glintra'),
  'vas.protect.SetDeviceAbilityBatch': () => undefined,

  'goods.info.GetCountryRights': () => ({
    rightsList: Object.keys(prices).map((level) => ({
      level,
      attrList: [right('cloudStorage', 'Cloud recordings'), right('aiDetection', 'AI detection')],
    })),
    cheapList: [{ symbol: '$', salePrice: prices.Entry, serviceTime: month, channelNum: 1, level: 'Entry' }],
  }),
  'goods.info.GetConsumerGoods': () => ({ groupItems: [{ goodItems }], countryLevelRights: {} }),
  'goods.info.GetCheapGoods': () => ({ cheapList: [{ symbol: '$', salePrice: prices.Entry }] }),
  'vas.manage.GetResourceConfigByType': () => ({
    resourceList: [
      { url: 'https://files.standin.test/protect.mp4', icon: 'https://files.standin.test/protect.png' },
    ],
  }),
  'charge.info.GetVasFAQList': () => ({
    items: [
      { question: 'Where are my snapshots kept?', answer: 'In the cloud, for as long as your plan says.' },
    ],
  }),
};

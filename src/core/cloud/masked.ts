import { jsonIn } from '../shell/json';

/** Names of fields that tell nobody's secret: what was asked for, of which device, plan or order, and how it went. */
const open = new Set(
  `
  deviceId channelId productId did cid pid deviceIds deviceCode msgDeviceId deviceType deviceName deviceModelName
  devCatalog isMultiCamera velkaroPaasFlag refs identifier properties service functions permission remark command operate

  id ids msgId sharedId inviteId reportId familyId familyIds currentFamilyId targetFamilyId roomId targetFamilyRoomId
  roomName newName accountType countryCode areaCode language lan lang

  orderNo payOrderNo payAppId payType payTypeVersion payDetail cardType goodsId goodId goodTypeId goodsType goodsNum
  chargeType cheapType packageType businessType strategyId deductStrategyId operateId strategyType strategyLevel
  initLevel level grade role trial isUpgrade isRenew isFree num count total amount orderAmount salePrice symbol
  currencySymbol channelNum shareNum serviceTime lifeTimes remainDay remainingTime

  code desc msg message success result reason errFlg status agree switchType switchValue orderStatus shipStatus
  checkStatus shareStatus cardStatus cancelStatus strategyStatus strategyFlag renewFlag needCountryRights

  queryType querySubType queryDate index keyList limit position sort pageNum pageSize hasMore hasNext hasNextPage type types event date startTime
  endTime createTime expireTime timeInterval formate timestamp stay_time

  appId projectId moduleKey moduleName mk mn module page enter_from needBackToHome host url nativeUrl link title
  content icon image poster version appVersion clientVersion clientProtocolVersion darkMode screen_width screen_height
  isSupportGooglePlayService event_id bundle_version render_pass_name screen_name
  `.match(/\w+/g),
);

/** What the app reports of itself, and how the host's analytics name a pressed element. */
const reported = /^(v|tq|error|time)_|^\$/;

const mask = '•••';

/** What may leave for a report or a log: everything under an open name, and of the rest only that it was there. */
export function masked(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.map((entry) => masked(entry, name));
  if (typeof value === 'object' && value) {
    return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, masked(field, key)]));
  }
  if (value === undefined || value === null || value === '') return value;
  const inner = typeof value === 'string' && jsonIn(value);
  if (inner) return JSON.stringify(masked(inner, name));
  if (!open.has(name) && !reported.test(name) && !isDeviceState(name, value)) return mask;
  return typeof value === 'string' ? maskedAddress(value) : value;
}

/** Devices number what they report. A text among it may be the password of a network. */
const isDeviceState = (name: string, value: unknown) => /^\d+$/.test(name) && typeof value === 'number';

/** The query of a page or link names its fields as a record does. */
export function maskedAddress(address: string) {
  const [page, query] = address.split(/\?(.*)/s);
  if (!query || !page.includes('://')) return address;
  const pairs = query.split('&').map((pair) => {
    const [name, value] = pair.split(/=(.*)/s);
    return value ? `${name}=${masked(decoded(value), name)}` : pair;
  });
  return `${page}?${pairs.join('&')}`;
}

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return mask;
  }
}

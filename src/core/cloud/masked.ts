/** Names of fields that tell nobody's secret: what was asked for, of which device, plan or order, and how it went. */
const open = new Set(
  `id ids did pid cid deviceId channelId productId deviceIds deviceCode msgDeviceId msgId sharedId inviteId reportId
  familyId familyIds currentFamilyId targetFamilyId roomId targetFamilyRoomId strategyId deductStrategyId operateId
  orderNo payOrderNo goodsId goodId goodTypeId payAppId appId projectId moduleKey moduleName mk mn module
  type types deviceType devCatalog deviceModelName deviceName newName roomName goodsType chargeType cheapType
  packageType strategyType accountType businessType payType payTypeVersion payDetail switchType switchValue cardType
  agree command operate role level strategyLevel initLevel grade country countryCode areaCode language lan lang darkMode index keyList
  code desc msg message title content date success result reason status state errFlg cardStatus cancelStatus
  orderStatus shipStatus checkStatus shareStatus strategyStatus strategyFlag renewFlag isMultiCamera velkaroPaasFlag
  isUpgrade isRenew isFree trial functions remark refs identifier service properties event
  num count total amount orderAmount salePrice symbol currencySymbol channelNum goodsNum shareNum position limit
  pageNum pageSize hasNext hasNextPage hasMore sort serviceTime startTime endTime createTime expireTime lifeTimes
  remainDay remainingTime timeInterval formate permission needBackToHome needCountryRights
  url link nativeUrl icon image poster version appVersion clientVersion clientProtocolVersion screen_width
  screen_height isSupportGooglePlayService host enter_from page event_id timestamp stay_time bundle_version
  render_pass_name screen_name`.split(/\s+/),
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
  if (typeof value === 'string' && /^\s*[{[]/.test(value)) return maskedJson(value);
  if (value === undefined || value === null || value === '') return value;
  if (!open.has(name) && !reported.test(name) && !isDeviceState(name, value)) return mask;
  return typeof value === 'string' ? maskedAddress(value) : value;
}

/** Devices number what they report. A text among it may be the password of a network. */
const isDeviceState = (name: string, value: unknown) => /^\d+$/.test(name) && typeof value === 'number';

function maskedJson(text: string) {
  try {
    return JSON.stringify(masked(JSON.parse(text)));
  } catch {
    return mask;
  }
}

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

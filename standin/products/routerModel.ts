import type { ThingEntry, ThingModel, ThingService } from '../../src/features/panel/thingModel';

/** What a value is, as the cloud describes it. */
type Kind = Required<ThingEntry>['dataType'];
type Field = readonly [identifier: string, kind: Kind];

const text: Kind = { type: 'text', specs: {} };
const int = (lowest: number, highest: number, unit = ''): Kind => ({
  type: 'int',
  specs: { unit, range: [String(lowest), String(highest)], step: '1' },
});
const oneOf = (...choices: [value: number, desc: string][]): Kind => ({
  type: 'enum',
  specs: { list: choices.map(([value, desc]) => ({ value: String(value), desc })) },
});
const struct = (members: ThingEntry[]): Kind => ({ type: 'struct', specs: members });
const listOf = (size: number, members: ThingEntry[]): Kind => ({
  type: 'array',
  specs: { item: { type: 'struct', specs: members }, size: String(size) },
});

/** Their refs follow each other from the first one on. */
const fields = (first: number, ...all: Field[]): ThingEntry[] =>
  all.map(([identifier, dataType], index) => ({ identifier, ref: String(first + index), dataType }));

const service = (
  identifier: string,
  ref: number,
  inputData: ThingEntry[] = [],
  outputData: ThingEntry[] = [],
): ThingService => ({ identifier, ref: String(ref), inputData, outputData });

const isOn = oneOf([0, '关'], [1, '开']);
const isHidden = oneOf([0, '不隐藏'], [1, '隐藏']);
const isCopied = oneOf([0, '不同步'], [1, '同步']);
const rate = int(0, 999_999, 'kbps');
const id = int(0, 999_999);
const hour = int(0, 23, 'h');
const minute = int(0, 59, 'min');
const secondsLeft = int(0, 999_999, 's');
const weekdays = int(0, 127);
const strength = oneOf([0, '弱'], [1, '中'], [2, '强']);
const power = oneOf([1, '节能'], [2, '标准'], [3, '穿墙']);
const encryption = oneOf([0, '无'], [8, 'WPA/WPA2'], [5, 'WPA2'], [10, 'WPA3/WPA2'], [9, 'WPA3']);
const change = oneOf([0, '新增'], [1, '删除'], [2, '修改']);
const network = oneOf([0, '主网络'], [1, '访客网络'], [2, '已禁止']);
const accessPoint = oneOf([0, '离线'], [1, '有线'], [2, '2.4G'], [3, '5G']);
const bars = oneOf([1, '一格'], [2, '两格'], [3, '三格']);
const vpn = oneOf([0, 'PPTP'], [1, 'L2TP']);
const vpnState = oneOf([0, '未连接'], [1, '连接失败'], [2, '连接中'], [3, '已连接']);
const addressModes = [
  [0, '自动获取'],
  [1, '静态地址'],
  [2, '宽带拨号'],
] satisfies [number, string][];
const bridges = [
  [3, '有线桥接'],
  [4, '无线桥接'],
] satisfies [number, string][];
const urlMode = oneOf([0, '不限制'], [1, '黑名单'], [2, '白名单']);

const services: ThingService[] = [
  service(
    'get_speed_staCount',
    2200,
    [],
    fields(
      2201,
      ['download_speed', rate],
      ['upload_speed', rate],
      ['sta_count', int(0, 1000)],
      ['wifi_quality', oneOf([0, '无线已关闭'], [1, '差'], [2, '一般'], [3, '好'])],
    ),
  ),
  service(
    'get_sta_list',
    2300,
    [],
    fields(2302, [
      'dev_list',
      listOf(100, [
        ...fields(
          41002,
          ['name', text],
          ['type', oneOf([0, '其他'], [1, '电脑'], [2, '手机'], [3, '平板'])],
          ['access_point', accessPoint],
          ['up_rate_limit', rate],
          ['download_rate_limit', rate],
        ),
        ...fields(
          41008,
          ['up_speed', rate],
          ['download_speed', rate],
          ['ip', text],
          ['mac', text],
          ['child_mode', isOn],
          ['net_type', network],
        ),
        { identifier: 'wifi_quality', ref: '', dataType: bars },
      ]),
    ]),
  ),
  service(
    'mod_child_url',
    2400,
    fields(
      2401,
      ['type', oneOf([1, '禁止'], [2, '允许'])],
      ['url', text],
      ['oper_type', change],
      ['id', id],
      ['enable', isOn],
      ['web_name', text],
      ['mac', text],
    ),
  ),
  service('set_guard_wifi', 2600, [
    ...fields(2601, ['ssid_24G', text], ['wifi_password_24G', text]),
    ...fields(
      2604,
      ['sync_password', isCopied],
      ['compat', isOn],
      ['wifi5', isOn],
      ['ssid_5G', text],
      ['5G_wifi_password', text],
      ['2_4G_password_strong', strength],
      ['5G_password_strong', strength],
    ),
  ]),
  service('get_child_url_modeAndlist', 3000, fields(3003, ['mac', text]), [
    ...fields(3001, ['block_url_list', listOf(32, fields(3100, ['id', int(1, 10_000)], ['url', text]))]),
    ...fields(
      3004,
      ['allow_list', listOf(32, fields(3200, ['id', int(1, 999_999)], ['url', text]))],
      ['mode', urlMode],
    ),
  ]),
  service(
    'get_wan_status',
    3100,
    [],
    fields(
      3101,
      ['ip', text],
      ['netmask', text],
      ['gateway', text],
      ['first_dns', text],
      ['second_dns', text],
      ['mode', oneOf(...addressModes, ...bridges, [5, '组网子路由'])],
    ),
  ),
  service(
    'get_vpn_status',
    3800,
    [],
    fields(
      3801,
      [
        'vpn_list',
        listOf(
          100,
          fields(
            41201,
            ['type', vpn],
            ['status', vpnState],
            ['server_address', text],
            ['vpn_name', text],
            ['vpn_usermane', text],
            ['vpn_password', text],
            ['is_init', oneOf([0, '未配置'], [1, '已配置'])],
            ['enable', isOn],
          ),
        ),
      ],
      ['current_vpn_state', vpnState],
    ),
  ),
  service('get_guest_left_time', 3900, [], fields(3901, ['left_second', secondsLeft])),
  service('mod_child_schedule', 4000, [
    ...fields(4001, ['mac', text]),
    ...fields(
      4003,
      ['id', id],
      ['start_hour', hour],
      ['start_min', minute],
      ['end_hour', hour],
      ['end_minute', minute],
      ['repeat_mask', weekdays],
      ['enable', isOn],
      ['operation', change],
    ),
  ]),
  service(
    'set_sta_speedlimit',
    4300,
    fields(4301, ['mac', text], ['up_limit', rate], ['down_limit', rate], ['enable', isOn]),
  ),
  service(
    'mod_wifi_schedule',
    4500,
    fields(
      4501,
      ['start_hour', hour],
      ['start_minute', minute],
      ['repeat_day', weekdays],
      ['oper_type', change],
      ['enable', isOn],
      ['id', id],
      ['end_hour', hour],
      ['end_minute', minute],
    ),
  ),
  service(
    'get_wifi_schedule',
    4600,
    [],
    fields(
      4601,
      [
        'timer_list',
        listOf(
          32,
          fields(
            41501,
            ['start_hour', hour],
            ['start_minute', minute],
            ['repeat_day', weekdays],
            ['id', id],
            ['enable', isOn],
            ['end_hour', hour],
            ['end_minute', minute],
          ),
        ),
      ],
      ['local_time', text],
    ),
  ),
  service('start_capture_old_pppoe', 4700),
  service(
    'get_capture_pppoe_result',
    4800,
    [],
    fields(
      4802,
      ['state', oneOf([0, '已获取'], [1, '获取中'], [2, '获取失败'])],
      ['user', text],
      ['password', text],
    ),
  ),
  service(
    'get_mesh_topo',
    5000,
    [],
    fields(
      5001,
      ['controller', struct(fields(41701, ['name', text], ['ip', text]))],
      ['agent', listOf(8, fields(41801, ['name', text], ['ip', text]))],
      ['sta_count', int(0, 128)],
    ),
  ),
  service(
    'get_healthy_check',
    5100,
    [],
    fields(
      5101,
      ['2_4G_quality', oneOf([0, '未获取'], [1, '干扰严重'], [2, '干净'], [3, '最佳'])],
      ['version', text],
      ['firewall_enable', isOn],
      ['2_4G_power', power],
      ['5G_power', power],
      ['2_4G_password_strong', strength],
      ['5G_password_strong', strength],
      ['5G_quality', oneOf([0, '无线已关闭'], [1, '干扰严重'], [2, '干净'], [3, '最佳'])],
      ['compat', isOn],
      ['2_4G_wifi_enable', isOn],
      ['5G_wifi_enable', isOn],
    ),
  ),
  service(
    'mod_vpn_connect',
    5200,
    fields(5201, ['type', vpn], ['operation', oneOf([0, '断开'], [1, '连接'])]),
  ),
  service(
    'mod_vpn_info',
    5300,
    fields(
      5301,
      ['vpn_type', vpn],
      ['vpn_name', text],
      ['server_address', text],
      ['user', text],
      ['password', text],
    ),
  ),
  service('get_password_storage', 5400, [], fields(5401, ['2_4G', text], ['5G', text], ['admin', text])),
  service('set_password_storage', 5500, fields(5501, ['2_4', text], ['5G', text], ['admin', text])),
  service(
    'get_net_state',
    5600,
    [],
    fields(
      5601,
      ['link', oneOf([0, '未插网线'], [1, '连接中'], [2, '已联网'])],
      ['detect_type', oneOf([0, '其他'], [1, '自动获取'], [2, '宽带拨号'])],
    ),
  ),
  service(
    'set_guard_wan',
    2700,
    fields(
      2701,
      ['mode', oneOf(...addressModes)],
      ['123', text],
      ['netmask', text],
      ['gateway', text],
      ['dns_type', oneOf([0, '自动'], [1, '手动'])],
      ['first-dns', text],
      ['sec-dns', text],
      ['user', text],
      ['password', text],
    ),
  ),
  service('set_sta_name', 5700, fields(5701, ['mac', text], ['name', text])),
  service(
    'set_sta_access',
    5800,
    fields(5801, ['mac', text], ['access', oneOf([0, '禁止上网'], [1, '允许上网'])]),
  ),
  service('get_time', 5900, [], fields(5901, ['time', text])),
  service('get_guest_left_time', 3900, [], fields(3901, ['left_second', secondsLeft])),
  service(
    'get_mac',
    6100,
    [],
    fields(2701, ['lan_ip', text], ['lan_mac', text], ['wan_ip', text], ['wan_mac', text]),
  ),
  service(
    'get_childMode_count',
    2800,
    [],
    fields(
      2401,
      ['count', int(0, 6)],
      ['child_sta_list', listOf(6, fields(2403, ['mac', text], ['enable', isOn], ['sta_name', text]))],
    ),
  ),
  service(
    'get_specified_sta_info',
    6000,
    fields(6001, ['mac', text]),
    fields(
      6002,
      ['name', text],
      ['access_point', accessPoint],
      ['ip', text],
      ['mac', text],
      ['up_rate_limit', rate],
      ['download_rate_limit', rate],
      ['child_mode', isOn],
      ['net_type', network],
      ['wifi_quality', bars],
    ),
  ),
  service(
    'mod_sta_from_childMode',
    6200,
    fields(6201, ['operation', oneOf([0, '新增'], [1, '删除'])], ['mac', text]),
  ),
  service('set_child_mode_block', 6300, fields(6301, ['mac', text], ['mode', urlMode])),
  service('get_child_mode_schedule', 6400, fields(6401, ['mac', text]), [
    ...fields(6402, [
      'schedule',
      listOf(
        32,
        fields(
          6403,
          ['id', int(1, 999_999)],
          ['start_hour', hour],
          ['start_minute', minute],
          ['end_hour', hour],
          ['end_minute', minute],
          ['enable', isOn],
          ['repeat_mask', weekdays],
        ),
      ),
    ]),
    ...fields(6420, ['local_time', text]),
  ]),
  service('set_sta_child_enable', 6500, fields(6501, ['mac', text], ['enable', isOn])),
];

const properties: ThingEntry[] = [
  ...fields(
    1003,
    ['light_cfg', isOn],
    [
      'firewall_cfg',
      struct(fields(1006, ['enable', isOn], ['level', oneOf([1, '弱'], [2, '中'], [3, '强'])])),
    ],
  ),
  ...fields(40000, [
    'wif_cfg',
    struct(
      fields(
        40001,
        ['2_4G_enable', isOn],
        ['2_4G_ssid', text],
        ['2_4G_authentication', encryption],
        ['2_4G_password', text],
        ['2_4G_power', power],
        ['2_4G_hide', isHidden],
        ['5G_enable', isOn],
        ['5G_ssid', text],
        ['5G_auth', encryption],
        ['5G_password', text],
        ['5G_power', power],
        ['5G_hide', isHidden],
        ['wifi_compat_cfg', isOn],
        ['2_4G_wifi_password_strong', strength],
        ['5G_wifi_password_strong', strength],
      ),
    ),
  ]),
  ...fields(40200, [
    'wifi_guest_cfg',
    struct(
      fields(
        40201,
        ['enable', isOn],
        ['ssid', text],
        ['authentication', encryption],
        ['password', text],
        ['timer', oneOf([1, '4小时后关闭'], [2, '1天后关闭'], [3, '一直开启'])],
        ['speed_enable', isOn],
        ['up_limit', rate],
        ['down_limit', rate],
        ['enable_capability', oneOf([0, '不可开启'], [1, '可开启'])],
      ),
    ),
  ]),
  ...fields(40500, ['wifi5_adapt_cfg', struct(fields(40501, ['enable', isOn]))]),
  ...fields(40600, [
    'wan_cfg',
    struct(
      fields(
        40601,
        ['mode', oneOf(...addressModes, ...bridges)],
        ['static_ip', text],
        ['netmask', text],
        ['gateway', text],
        ['dns_type', oneOf([0, '自动'], [1, '手动'])],
        ['pppoe_user', text],
        ['pppoe_password', text],
      ),
    ),
  ]),
  ...fields(40700, [
    'auto_reboot_cfg',
    struct(fields(40701, ['enable', isOn], ['hour', hour], ['minute', minute])),
  ]),
  ...fields(40800, [
    'auto_upgrade_cfg',
    struct(fields(40801, ['enable', isOn], ['start_time', text], ['end_time', text])),
  ]),
];

/** Refs and even identifiers repeat in it: each counts only among its neighbours. */
export const routerModel: ThingModel = { properties, services, events: [] };

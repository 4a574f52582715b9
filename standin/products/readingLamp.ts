/*
 * Describes a reading lamp: its thing model, first values, rights, texts, rules and pages, with
 * two small services that act on the live device. The on-off property 1001 is the centre of it,
 * since the countdown flips it and the rules choose the picture and enable the brightness row by
 * it. Identifiers link the parts: nodes name properties by identifier, and their rule lists name
 * sections of the rights. The robot vacuum borrows from here too, both the message texts and the
 * first node of the second page, so changes to those show up in two products.
 */
import { entry, type Product, type Text } from './product';
import { card, cell, colors, last, pageStyle, property, row } from './style';

/**
 * The picture node starts with the off picture, and the rules then set whichever fits the light.
 * Both addresses are needed in the rules, because a rule only sets a value while its condition
 * holds and does not restore the former one: with the rule for 1 alone, the lamp would go on
 * looking lit after it was switched off. On the first day 1001 is 1, so the rule for the lit
 * picture is the one that applies.
 */
const pictures = {
  on: 'https://pictures.standin.test/lamp.png',
  off: 'https://pictures.standin.test/lamp-off.png',
};

/** Two rules for one thing that is to be seen while the light is on, or while it is off. */
const whileLight = (expect: 0 | 1, target: string, name: string, value: unknown) => ({
  condition: { operator: '&&', rules: [{ syntax: 'light-on-off', operator: '==', expect }] },
  action: [{ type: 'set-component-property', target, value: [{ name, value }] }],
});

/**
 * Shared with the robot vacuum, which gives the same words to a different message widget, so they
 * must not speak of a lamp. The keys are what the widgets look for and cannot be renamed freely.
 * When the configuration is made, the id of the node is added to each key, so message_title
 * becomes message_title_messages here. That is why the robot can use message_title again on other
 * nodes with other words and nothing collides.
 */
export const messageTexts: Record<string, Text> = {
  message_title: ['Messages', '消息'],
  message_noMessage: ['No messages on this day', '当天没有消息'],
  message_noRights: ['You have no rights to read the messages', '您没有查看消息的权限'],
};

/**
 * Words for the one share widget on the settings page. They speak of the lamp, which is why they
 * stay in this file while the message texts are exported. Each key goes to the widget as the name
 * of a prop and as its value, and the words themselves travel in the language tables under the key
 * with _share added. The %s in share_shareByUserName is a gap for a name and has to stay in both
 * languages. The limit of 6 users and the three days are only wording here, so they must be kept
 * in step by hand with whatever sets them.
 */
const shareTexts: Record<string, Text> = {
  share_deviceShare: ['Share the lamp', '共享设备'],
  share_shareDetail: ['What is shared with you', '共享详情'],
  share_shareListTitle: ['Shared users', '共享用户'],
  share_emptyTip: ['Add your first user', '添加您的第一个用户'],
  share_inviting: ['inviting', '邀请中'],
  share_deleteRegisteredUserTip: [
    'This person will no longer be able to use the lamp. Remove their access?',
    '移除后，该用户将无法使用此设备。是否移除？',
  ],
  share_deleteUnregisteredUserTip: ['Take back the invitation?', '是否撤回邀请？'],
  share_cancelShare: ['Delete', '删除'],
  share_cancelInviting: ['Take back', '撤回邀请'],
  share_deleteSuccess: ['Deleted', '已删除'],
  share_shareFailOverCount: ['The lamp can be shared with 6 users at most', '最多可共享给6个用户'],
  share_shareByUserName: ['Shared by %s', '来自%s的共享'],
  share_sharedAccess: ['Shared permissions', '共享权限'],
  share_deviceSettingsTitle: ['Device', '设备权限'],
  share_deviceSettingsDes: ['Set up what the lamp does', '设置设备功能'],
  share_eventsTitle: ['Messages', '消息权限'],
  share_eventsDes: ['Read the messages of the lamp', '查看设备消息'],
  share_addShareUserTitle: ['Add a user', '添加共享用户'],
  share_addInputHint: ['Phone number or e-mail address', '请输入手机号或邮箱'],
  share_addInputEmailHint: ['E-mail address', '请输入邮箱'],
  share_next: ['Next', '下一步'],
  share_notice: ['Notice', '提示'],
  share_unregisteredDialogContent: [
    'Nobody has opened this account yet. You can invite it all the same: who opens it within three days has access to the lamp.',
    '该账号尚未注册。您仍可发出邀请：对方在三天内完成注册，即可获得设备权限。',
  ],
  share_userAlreadyInAccount: ['The lamp is in your own account already', '设备已在您的账号中'],
  share_userNotExist: ['There is no such user', '用户不存在'],
  share_alreadyShared: ['The lamp is shared with this user already', '已共享给该用户'],
  share_emailErrTip: ['Enter a valid e-mail address', '请输入正确的邮箱地址'],
  share_invitedFailTip: ['The lamp could not be shared', '共享失败'],
  share_selectPermissionsTitle: ['Permissions', '选择权限'],
  share_selectPermissionsSubtitleOne: [
    'This person can use the lamp at once. Mind your privacy.',
    '共享者可直接使用以下功能，请注意保护隐私。',
  ],
  share_selectPermissionsSubtitleTwo: [
    'Some things stay with you, such as deleting the lamp, its firmware and its network.',
    '部分功能不可共享，如删除设备、固件升级、网络配置。',
  ],
  share_selectAll: ['All', '全选'],
  share_save: ['Save', '保存'],
  share_invited: ['Invited', '已邀请'],
};

/**
 * The place in the list is the value of the scene, counted from 0, so the order is part of the
 * data. The list feeds two things: the specs of the scene property, which take the Chinese name,
 * and the texts scene_0 to scene_7, which take both. The starting value 3 of property 1003 is
 * therefore Rest, found under scene_3. A new scene belongs at the end; put in earlier, it would
 * shift the ones after it, and a stored 3 would then mean another scene.
 */
const scenes: Text[] = [
  ['Day', '白天'],
  ['Night', '夜晚'],
  ['Film', '观影'],
  ['Rest', '休息'],
  ['Romance', '浪漫'],
  ['Party', '派对'],
  ['Christmas', '圣诞节'],
  ['Halloween', '万圣节'],
];

/**
 * Unlike the scenes, brightness counts from 1, so its starting value 2 finds its words under
 * brightness_2. The rule lists of the nodes, light and habits, have to match the section
 * identifiers in rights. Places are worked out by hand: the light card is 180 high for three rows
 * of 60, and the next card starts at 396, which is 204 + 180 + 12. A row more means a higher card
 * and new tops for all that follows. The settings page must stay second and its info node first,
 * as the robot vacuum picks them by index.
 */
export const readingLamp: Product = {
  thingModel: {
    properties: [
      entry('light-on-off', '1001'),
      entry('brightness', '1002', 'enum', {
        list: [
          { value: 1, desc: '柔和' },
          { value: 2, desc: '阅读' },
          { value: 3, desc: '明亮' },
        ],
      }),
      entry('scene', '1003', 'enum', { list: scenes.map(([, desc], value) => ({ value, desc })) }),
      entry('poweroff-memory', '1501'),
      entry('indicator-light', '1502'),
      entry('hours-of-light', '1503', 'int'),
    ],
    services: [
      { ...entry('countdown', '2100'), inputData: [entry('seconds', '2101', 'int')] },
      {
        ...entry('WifiCurrentConnectInfo', '3000'),
        outputData: [
          entry('SSID', '3001', 'text'),
          entry('BSSID', '3002', 'text'),
          entry('intensity', '3003', 'int'),
        ],
      },
    ],
    events: [
      entry('too-warm', '5001'),
      entry('left-on', '5002'),
      entry('power-cut', '5003'),
      entry('info', '5004'),
    ],
  },
  values: { 1001: 1, 1002: 2, 1003: 3, 1501: 1, 1502: 1, 1503: 1284 },
  services: {
    // The input comes by ref, so 2101 here is the entry called seconds in the thing model. The
    // properties may be missing on a device, hence the empty object, with which the light counts
    // as off.
    2100({ 2101: seconds }, { properties = {}, write, later }) {
      // The new state is worked out when the time is up, not when the call comes in, since the
      // comparison stands inside the callback. Only the number 1 counts as on; anything else turns
      // the light on. With 1001 at 1 and an input of '30', Number makes it 30, and half a minute
      // later 0 is written. The flip writes 0 or 1 and not true or false, because the rules
      // compare with those numbers. A call without seconds would give NaN, so the input is
      // required.
      later(() => write({ 1001: properties[1001] === 1 ? 0 : 1 }), Number(seconds));
      // The countdown has no outputs in the thing model, so there is nothing to hand back. The
      // answer goes out before the light has changed; the change shows itself later through write.
      return undefined;
    },
    // The three outputs sit one level down, under the ref of the service itself, and whoever reads
    // them has to unwrap that first. Only the network name comes from the device, so it follows
    // when the device changes networks. The other two are fixed and stay the same whatever the
    // network is.
    3000: (_, { ssid }) => ({ 3000: { 3001: ssid, 3002: '8a:1c:04:7e:55:01', 3003: 1 } }),
  },
  rights: [
    {
      identifier: 'control',
      permissionSections: [
        {
          identifier: 'light',
          unauthorizedDisplay: 0,
          sectionProperties: [
            { identifier: 'light-on-off', permission: 'rw' },
            { identifier: 'brightness', permission: 'rw' },
            { identifier: 'scene', permission: 'rw' },
          ],
        },
      ],
    },
    {
      identifier: 'timer',
      permissionSections: [
        {
          identifier: 'habits',
          unauthorizedDisplay: 1,
          sectionProperties: [{ identifier: 'poweroff-memory', permission: 'rw' }],
        },
      ],
    },
  ],
  texts: {
    editTitle_settings: ['Settings', '设置'],
    brightness_1: ['Soft', '柔和'],
    brightness_2: ['Reading', '阅读'],
    brightness_3: ['Bright', '明亮'],
    ...Object.fromEntries(scenes.map((scene, value) => [`scene_${value}`, scene])),
  },
  rules: [
    whileLight(1, 'picture', 'img', pictures.on),
    whileLight(0, 'picture', 'img', pictures.off),
    whileLight(1, 'brightness', 'enable', true),
    whileLight(0, 'brightness', 'enable', false),
  ],
  pages: [
    {
      pageId: 'main',
      type: 'mainpage',
      style: pageStyle,
      nodes: [
        {
          id: 'picture',
          component: 'ba-image-ddfd16',
          at: [97.5, 12, 180, 180],
          settings: { img: pictures.off, abilityId: property('light-on-off') },
        },
        {
          id: 'messages',
          component: 'cm-message-542b44',
          at: [283, 16, 76, 72],
          settings: { textColor: colors.ink, backgroundColor: colors.clear },
          texts: messageTexts,
        },
        {
          id: 'light-card',
          component: 'ba-container-cfcbec',
          at: [16, 204, 343, 180],
          settings: card,
          children: [
            {
              id: 'light',
              component: 'ba-switch-46b848',
              at: [0, 0, 343, 60],
              texts: { content: ['Light', '灯'] },
              settings: { ...row, abilityId: property('light-on-off'), rule: ['light'] },
            },
            {
              id: 'brightness',
              component: 'ba-enum-1ae63b',
              at: [0, 60, 343, 60],
              texts: { title: ['Brightness', '亮度'] },
              settings: {
                ...row,
                abilityId: property('brightness'),
                rule: ['light'],
                arrowIconVisible: true,
              },
            },
            {
              id: 'scene',
              component: 'ba-enum-1ae63b',
              at: [0, 120, 343, 60],
              texts: { title: ['Scene', '场景'] },
              settings: {
                ...row,
                ...last,
                abilityId: property('scene'),
                rule: ['light'],
                arrowIconVisible: true,
              },
            },
          ],
        },
        {
          id: 'habits-card',
          component: 'ba-container-cfcbec',
          at: [16, 396, 343, 192],
          settings: card,
          children: [
            {
              id: 'memory',
              component: 'ba-switch-46b848',
              at: [0, 0, 343, 72],
              texts: {
                content: ['After a power cut', '断电记忆'],
                subTitle: ['Comes back as it was before', '恢复断电前的状态'],
              },
              settings: {
                ...row,
                abilityId: property('poweroff-memory'),
                rule: ['habits'],
                subTitleVisible: true,
              },
            },
            {
              id: 'indicator',
              component: 'ba-switch-46b848',
              at: [0, 72, 343, 60],
              texts: { content: ['Light at the switch', '开关指示灯'] },
              settings: { ...row, abilityId: property('indicator-light'), rule: ['habits'] },
            },
            {
              id: 'hours',
              component: 'ba-label-be5bbd',
              at: [0, 132, 343, 60],
              texts: { title: ['Hours of light', '累计照明（小时）'] },
              settings: { ...row, ...last, abilityId: property('hours-of-light') },
            },
          ],
        },
      ],
    },
    {
      pageId: 'settings',
      type: 'settingpage',
      style: { ...pageStyle, titleEditEnable: true },
      nodes: [
        {
          id: 'info',
          component: 'cm-info-740750',
          at: [16, 12, 343, 92],
          settings: { ...cell, ...card },
          texts: {
            info_deviceName: ['Name', '设备名称'],
            info_deviceVersion: ['Firmware', '固件版本'],
            info_deviceSn: ['Serial number', '序列号'],
            info_copy: ['Copied', '已复制'],
            info_inputNameHint: ['What do you call it?', '请输入设备名称'],
            info_save: ['Save', '保存'],
            info_modifyNameSucc: ['The lamp has its new name', '修改成功'],
            info_modifyNameFail: ['The name could not be changed', '修改失败'],
            info_deviceVersionUpdate: ['Firmware', '固件升级'],
            info_currentVersion: ['Installed', '当前版本'],
            info_latestVersion: ['Available', '最新版本'],
            info_alreadyUpdatedTip: ['This is the newest one.', '当前已是最新版本'],
            info_update: ['Update', '立即升级'],
            info_updateTip: [
              'This takes about ** minutes. Leave the lamp switched on.',
              '升级大约需要**分钟，期间请勿断电。',
            ],
            info_downloading: ['Loading', '下载中'],
            info_updating: ['Installing', '安装中'],
            info_updateSuccess: ['The lamp has its new firmware', '升级成功'],
            info_updateFailed: ['The firmware could not be updated', '升级失败'],
            info_pleaseCharge: ['Put the device on its charger first', '请先将设备充电'],
            info_lowBatteryCharge: ['Let the battery charge to 15 % first', '电量低于15%，请先充电'],
          },
        },
        {
          id: 'share',
          component: 'cm-share-fa3828',
          at: [16, 116, 343, 56],
          settings: { ...cell, ...card },
          texts: shareTexts,
        },
        {
          id: 'connection-card',
          component: 'ba-container-cfcbec',
          at: [16, 184, 343, 168],
          settings: card,
          children: [
            {
              id: 'network',
              component: 'cm-network-5754e6',
              at: [0, 0, 343, 56],
              settings: cell,
              texts: {
                network_networkConf: ['Wi-Fi', '网络配置'],
                network_loading: ['Looking for networks', '正在搜索网络'],
                network_wlan: ['Choose a Wi-Fi network', '选择无线网络'],
                network_ghz: ['Only 2.4 GHz networks will do', '仅支持2.4GHz网络'],
                network_currentNetwork: ['In use', '当前网络'],
                network_availabelNetwork: ['In reach of the lamp', '可用网络'],
                network_other: ['Another network', '其他网络'],
                network_password: ['Password', '密码'],
                network_enterPassword: ['Enter the password', '请输入密码'],
                network_savePassword: ['Keep the password on this phone', '记住密码'],
                network_save: ['Connect', '连接'],
                network_alertCheck: ['The lamp changes to the new network', '设备正在切换网络'],
                network_alertSpecial: [
                  'The list holds what the lamp can receive. Move it nearer to your router, or switch the router off and on.',
                  '列表仅显示设备能搜索到的网络。请将设备靠近路由器，或重启路由器。',
                ],
                network_alertGHZ: [
                  'Many routers send at 2.4 and at 5 GHz under one name. If the lamp does not connect, give the two different names.',
                  '许多路由器的2.4GHz和5GHz使用同一名称。如果连接失败，请将两者设为不同的名称。',
                ],
              },
            },
            {
              id: 'timezone',
              component: 'cm-timezone-3d1bc3',
              at: [0, 56, 343, 56],
              settings: cell,
              texts: { timezong_title: ['Time zone', '时区'] },
            },
            {
              id: 'shortcut',
              component: 'is-addshortcut-23a1d3',
              at: [0, 112, 343, 56],
              settings: { ...cell, ...last },
              texts: { shortcut_shortcutConf: ['Add to home screen', '添加到主屏幕'] },
            },
          ],
        },
        {
          id: 'reset',
          component: 'cm-reset-812025',
          at: [16, 364, 343, 56],
          settings: { ...cell, ...card },
          texts: {
            reset_resetTitle: ['Reset', '恢复出厂设置'],
            reset_resetTip: [
              'The lamp forgets all its settings. It stays in your account.',
              '设备的所有设置将被清除，但仍保留在您的账号中。',
            ],
            reset_confirm: ['Reset now', '立即恢复'],
            reset_cancel: ['Cancel', '取消'],
            reset_no_rights: ['no rights', '无权限'],
          },
        },
        {
          id: 'remove',
          component: 'cm-delete-d04d88',
          at: [16, 444, 343, 52],
          settings: { ...card, textColor: colors.danger },
          texts: {
            delete_delete: ['Delete', '删除设备'],
            delete_remove: ['Remove', '移除设备'],
            delete_unbindTitle: ['Delete the lamp?', '删除设备？'],
            delete_unbindTip: [
              'It leaves your account, and those of everybody you share it with.',
              '设备将从您的账号以及所有共享者的账号中删除。',
            ],
            delete_removeTitle: ['Remove the lamp?', '移除设备？'],
            delete_removeTip: ['Its owner can share it with you again.', '设备主人可以再次与您共享。'],
            delete_cancel: ['Cancel', '取消'],
          },
        },
      ],
    },
  ],
};

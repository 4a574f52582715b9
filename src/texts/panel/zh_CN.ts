/*
 * Holds the Simplified Chinese texts for device state, network, durations, time settings, vacuum
 * control and consumable parts, one string per key. The type-only imports let the compiler check
 * the table and disappear from the built module.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The underscore in the name is needed because an identifier cannot contain a hyphen. Units follow
 * their numbers without spaces, so hours 2 and minutes 5 read "2小时5分钟". Chinese nouns have no
 * plural, so hoursLeft is one string. panel:waiting says more than plain waiting: it means waiting
 * to be accepted. Entries are found by key, so their order within the object does not matter.
 */
export const zh_CN: Translation<typeof en> = {
  // Controls
  'panel:settings': '设置',
  'panel:offline': '离线',
  'panel:offlineSince': '{{time}}起离线',
  'panel:newVersion': '新版本',
  'panel:copy': '复制',
  'panel:updateFailedTip': '请确认设备已通电，并靠近您的Wi-Fi。',
  'panel:resetBegun': '设备正在重置，将离线几分钟。',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': '电量',
  'panel:charging': '充电中',
  'panel:hasPassword': '有密码',
  'panel:wifiName': '网络名称',
  'panel:passwordNotKept': '设备已收到网络信息，但密码未能保存在此手机上。',
  'panel:seconds': '{{seconds}}秒',
  'panel:minutes': '{{minutes}}分钟',
  'panel:hours': '{{hours}}小时',
  'panel:hoursAndMinutes': '{{hours}}小时{{minutes}}分钟',
  'panel:noRights': '无权限',
  'panel:memoryCard': 'SD卡',
  'panel:unread': '未读',
  'panel:waiting': '待接受',
  'component:brightness': '声音大小',

  // Time zone and date format
  'time:more': '更多',
  'time:timeZone': '时区设置',
  'time:dateFormat': '日期格式',
  'time:dateFormatTip': '此日期格式设置只针对预览画面以及录像回放画面上的时间',

  // Robot vacuums
  'robot:forward': '前进',
  'robot:left': '左转',
  'robot:right': '右转',

  // The voice of a device
  'voice:language': '语言',
  'voice:late': '设备尚未加载该语言，请稍后再试。',

  // Wearing parts of a robot vacuum
  'consumables:title': '耗材保养',
  'consumables:edgeBrush': '边刷',
  'consumables:rollerBrush': '滚刷',
  'consumables:filterElement': '滤芯',
  'consumables:edgeBrushTip':
    '边刷用于清扫墙角垃圾，将垃圾送入主刷，但随着工作时间的增加边刷会有磨损，影响清扫效果，建议工作180小时或更短时间更换一次',
  'consumables:rollerBrushTip':
    '滚刷用于清扫地面垃圾，但随着工作时间的增加滚刷会有磨损，影响清扫效果，建议工作300小时或更短时间更换一次',
  'consumables:filterElementTip':
    '滤芯用于过滤灰尘，但随着工作时间的增加滤芯会堵塞，影响清扫效果，建议工作180小时或更短时间更换一次',
  'consumables:remaining': '剩余{{percent}}%',
  'consumables:hoursLeft': '预计还可用{{hours}}小时',
  'consumables:replaced': '我已更换',
  'consumables:resetTip': '确认复位耗材？',
  'consumables:reset': '复位',
};

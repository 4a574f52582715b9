import type { Translation } from '../translation';
import type { en } from './en';

export const zh_CN: Translation<typeof en> = {
  tab_back_to_app: '返回工作台',

  // Buttons beside a number
  number_less: '减少',
  number_more: '增加',

  // Sending a page to people of the chat app
  share_to_friend: '微信好友',
  share_to_timeline: '朋友圈',
  share_no_app: '未安装微信！',

  // State of a device
  device_online: '在线',
  device_on: '开',
  device_off: '关',
  device_need_help: '帮助',
  device_event: '您收到一条新消息',
  device_turns_on: '距开启还有{{hours}}小时{{minutes}}分{{seconds}}秒',
  device_turns_off: '距关闭还有{{hours}}小时{{minutes}}分{{seconds}}秒',

  // A time of day at which something begins or ends
  period_from: '开始',
  period_to: '结束',
};

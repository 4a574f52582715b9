import type { Translation } from '../translation';
import type { en } from './en';

export const zh_TW: Translation<typeof en> = {
  tab_back_to_app: '返回應用程式',

  // Buttons beside a number
  number_less: '減少',
  number_more: '增加',

  // Sending a page to people of the chat app
  share_to_friend: '聊天好友',
  share_to_timeline: '聊天動態',
  share_no_app: '未安裝聊天應用程式。',

  // State of a device
  device_online: '線上',
  device_on: '開',
  device_off: '關',
  device_need_help: '我需要幫助',
  device_event: '發生事件',
  device_turns_on: '{{hours}} 時 {{minutes}} 分 {{seconds}} 秒後開啟',
  device_turns_off: '{{hours}} 時 {{minutes}} 分 {{seconds}} 秒後關閉',

  // A time of day at which something begins or ends
  period_from: '開始',
  period_to: '結束',
};

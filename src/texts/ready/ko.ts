import type { Translation } from '../translation';
import type { en } from './en';

export const ko: Translation<typeof en> = {
  tab_back_to_app: '앱으로 돌아가기',

  // Buttons beside a number
  number_less: '줄이기',
  number_more: '늘리기',

  // Sending a page to people of the chat app
  share_to_friend: '채팅 친구',
  share_to_timeline: '채팅 타임라인',
  share_no_app: '채팅 앱이 설치되어 있지 않습니다.',

  // State of a device
  device_online: '온라인',
  device_on: '켜짐',
  device_off: '꺼짐',
  device_need_help: '도움이 필요합니다.',
  device_event: '이벤트가 발생했습니다',
  device_turns_on: '{{hours}}시간 {{minutes}}분 {{seconds}}초 후 켜짐',
  device_turns_off: '{{hours}}시간 {{minutes}}분 {{seconds}}초 후 꺼짐',

  // A time of day at which something begins or ends
  period_from: '시작',
  period_to: '종료',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const vi: Translation<typeof en> = {
  tab_back_to_app: 'Quay lại ứng dụng',

  // Buttons beside a number
  number_less: 'Giảm',
  number_more: 'Tăng',

  // Sending a page to people of the chat app
  share_to_friend: 'Bạn chat',
  share_to_timeline: 'Dòng thời gian chat',
  share_no_app: 'Ứng dụng chat chưa được cài đặt.',

  // State of a device
  device_online: 'Trực tuyến',
  device_on: 'BẬT',
  device_off: 'TẮT',
  device_need_help: 'Tôi cần trợ giúp',
  device_event: 'Đã xảy ra sự kiện',
  device_turns_on: 'Bật sau {{hours}} giờ {{minutes}} phút {{seconds}} giây',
  device_turns_off: 'Tắt sau {{hours}} giờ {{minutes}} phút {{seconds}} giây',

  // A time of day at which something begins or ends
  period_from: 'Từ',
  period_to: 'Đến',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const th: Translation<typeof en> = {
  tab_back_to_app: 'กลับไปที่แอป',

  // Buttons beside a number
  number_less: 'ลด',
  number_more: 'เพิ่ม',

  // Sending a page to people of the chat app
  share_to_friend: 'เพื่อนในแชต',
  share_to_timeline: 'ไทม์ไลน์ของแชต',
  share_no_app: 'ไม่ได้ติดตั้งแอปแชตไว้',

  // State of a device
  device_online: 'ออนไลน์',
  device_on: 'เปิด',
  device_off: 'ปิด',
  device_need_help: 'ฉันต้องการความช่วยเหลือ',
  device_event: 'มีเหตุการณ์เกิดขึ้น',
  device_turns_on: 'จะเปิดใน {{hours}} ชม. {{minutes}} นาที {{seconds}} วินาที',
  device_turns_off: 'จะปิดใน {{hours}} ชม. {{minutes}} นาที {{seconds}} วินาที',

  // A time of day at which something begins or ends
  period_from: 'ตั้งแต่',
  period_to: 'ถึง',
};

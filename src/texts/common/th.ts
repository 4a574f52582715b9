import type { Translation } from '../translation';
import type { en } from './en';

export const th: Translation<typeof en> = {
  common_back: 'กลับ',
  common_close: 'ปิด',
  common_clear: 'ล้าง',
  common_search: 'ค้นหา',
  common_try_again: 'ลองอีกครั้ง',
  common_please_wait: 'โปรดรอสักครู่',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} จาก {{count}}',
  common_show_password: 'แสดงรหัสผ่าน',
  common_hide_password: 'ซ่อนรหัสผ่าน',

  // Lists and pages without content
  common_loading_more: 'กำลังโหลด…',
  common_no_more: 'ไม่มีรายการเพิ่มเติม',
  common_no_data: 'ไม่มีข้อมูล',
  common_tap_to_retry: 'แตะเพื่อลองอีกครั้ง',
  common_tap_to_reload: 'แตะเพื่อโหลดใหม่',
  common_refused: 'ดำเนินการไม่สำเร็จ โปรดลองอีกครั้ง',
  common_changed: 'มีการเปลี่ยนแปลงในระหว่างนี้ โปรดตรวจสอบอีกครั้ง',

  // Pages that fail
  common_error_title: 'เกิดข้อผิดพลาด',
  common_error_content: 'ขออภัยในความไม่สะดวก โปรดย้อนกลับแล้วลองอีกครั้ง',
  common_start_failed: 'ไม่สามารถเปิดหน้านี้ได้',

  // Buttons and titles of all screens
  common_next: 'ถัดไป',
  common_complete: 'เสร็จสิ้น',
  'component:notice': 'โปรดทราบ',
  'component:save': 'บันทึก',
  'component:delete': 'ลบ',
  'common:exit': 'ออก',
  'common:unsaved': 'คุณยังไม่ได้บันทึกการตั้งค่า คุณแน่ใจหรือไม่ว่าต้องการออก',
};

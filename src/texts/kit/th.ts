import { th as common } from '../common/th';
import type { Translation } from '../translation';
import type { en } from './en';

export const th: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'ยกเลิก',
  'component:confirm': 'ยืนยัน',
  'component:refresh': 'รีเฟรช',
  common_no_devices: 'ไม่มีอุปกรณ์',
  'common:selectAll': 'เลือกทั้งหมด',
  'component:loading': 'กำลังโหลด',
  'component:none': 'ไม่มี',
  'component:networkError': 'ข้อผิดพลาดของเครือข่าย',
  'component:network_error': 'ข้อผิดพลาดของเครือข่าย โปรดลองอีกครั้งในภายหลัง',
  'common:saveSuccess': 'บันทึกเรียบร้อย',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'อุปกรณ์นี้อยู่ในบ้านที่คุณเข้าร่วมแล้ว',
  'component:message_personal_join_home_already_joined_toast': 'สมาชิกคนนี้อยู่ในบ้านของคุณแล้ว',
  'share:userNotExist': 'ไม่พบผู้ใช้',

  // Names
  name_signs: 'ชื่อมีเครื่องหมายเหล่านี้ไม่ได้: {{signs}}',
  name_letters: 'ชื่อใช้ได้เฉพาะอักษรละติน อักษรจีน ตัวเลข ช่องว่าง และ {{signs}}',
  name_length: 'ชื่อนี้ยาวเกินไป ใช้ได้ไม่เกิน {{number}} ตัวอักษร',

  // State of a device
  'help:offlineTip': 'ออฟไลน์',
  device_gone: 'อุปกรณ์นี้ไม่อยู่ในบัญชีของคุณแล้ว',

  // Units beside the numbers of a wheel
  'timing:hour': 'ชม.',
  'timing:minute': 'นาที',

  // Days, as a calendar heads its columns
  'common:sun': 'อาทิตย์',
  'common:mon': 'จันทร์',
  'common:tue': 'อังคาร',
  'common:wed': 'พุธ',
  'common:thu': 'พฤหัส',
  'common:fri': 'ศุกร์',
  'common:sat': 'เสาร์',

  // People, their accounts, and what they are invited to
  'share:phone': 'หมายเลขโทรศัพท์',
  'share:email': 'อีเมล',
  'share:wrongPhone': 'โปรดป้อนหมายเลขโทรศัพท์มือถือให้ถูกต้อง',
  'share:wrongEmail': 'ที่อยู่อีเมลไม่ถูกต้อง',
  'share:region': 'ประเทศ/ภูมิภาค',
  'share:alreadyInvited': 'ส่งคำเชิญแล้ว',
  'share:inviteFailed': 'เชิญไม่สำเร็จ',
  'share:accept': 'ยอมรับ',
  'share:accepted': 'ยอมรับแล้ว',
  'share:expired': 'คำเชิญหมดอายุ',
  'share:askToDisinvite': 'คุณแน่ใจหรือไม่ว่าต้องการยกเลิกคำเชิญ',
  'share:disinvited': 'ยกเลิกคำเชิญแล้ว',
  'share:disinviteFailed': 'ยกเลิกคำเชิญไม่สำเร็จ',
  'share:userGone': 'ไม่มีผู้ใช้รายนี้',
  'share:tooManyRequests': 'ส่งคำขอมากเกินไป โปรดลองอีกครั้งพรุ่งนี้',
  'share:sharedBy': 'แชร์โดย {{name}}',
};

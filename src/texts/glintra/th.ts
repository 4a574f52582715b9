import { th as service } from '../service/th';
import type { Translation } from '../translation';
import type { en } from './en';

export const th: Translation<typeof en> = {
  ...service,

  // Buttons and messages
  common_notice: 'โปรดทราบ',
  common_saved: 'บันทึกแล้ว',
  common_retry: 'ลองอีกครั้ง',
  common_language_switch_fail_popup: 'เปลี่ยนภาษาไม่สำเร็จ โปรดลองอีกครั้ง',

  // My plans
  glintra_account_management_auto_renew_plan_popup:
    'คุณมีการสมัครที่ยังไม่ได้ใช้กับกล้องตัวใด คุณสามารถเชื่อมโยงกับกล้องหรือยกเลิกการสมัครได้',
  glintra_account_management_available_plan_popup: 'คุณมีแพ็กเกจที่ใช้ได้ สามารถเลือกหนึ่งรายการเพื่อเปิดใช้งาน',
  glintra_account_management_no_plan: 'ไม่มีแพ็กเกจที่ใช้ได้',
  glintra_account_management_subscribe_popup_view_button: 'ดูตอนนี้',
  'service.autoPay': 'ต่ออายุอัตโนมัติ',
  glintra_plan_details_cancel_auto_renew_popup: 'การสมัครต่อจะคุ้มค่ากว่า คุณแน่ใจหรือไม่ว่าต้องการยกเลิกการต่ออายุอัตโนมัติ',

  // Activating a plan
  glintra_available_plan_activate_suc_toast: 'เปิดใช้งานแล้ว',

  // Cameras of a plan
  'service.none.device': 'ไม่มีอุปกรณ์',
  device_manager_exit: 'ออก',
  device_manager_save_failed: 'บันทึกไม่สำเร็จ',
  glintra_select_camera_auto_renew_in_service: 'กำลังใช้แพ็กเกจที่ต่ออายุอัตโนมัติ',
  glintra_select_camera_back_confirm_popup:
    'แพ็กเกจนี้ยังไม่ได้เปิดใช้งานกับอุปกรณ์ใด คุณสามารถเปิดใช้งานภายหลังได้จากหน้า Glintra ที่ยังไม่ใช้งาน',
  glintra_select_camera_device_not_support: 'ไม่รองรับบริการนี้',
  glintra_select_camera_in_service: 'กำลังใช้แพ็กเกจ Glintra',

  // Introduction
  play_glintra_guidance_popup_slogan: 'สำรองภาพนิ่งสำคัญของทุกการเตือนภัย',
  glintra_introduction_benefits_txt:
    'Glintra เป็นบริการเสริมที่ทำงานบนคลาวด์ กล้องของคุณจะอัปโหลดภาพนิ่งของทุกการเตือนภัย และคลาวด์จะเก็บไว้ให้คุณ คุณจึงไม่พลาดเหตุการณ์ใด แม้การ์ด SD จะเสียหรือกล้องออฟไลน์ และดูอัลบั้มของคุณได้ทุกที่ นอกจากนี้ AI บนคลาวด์ยังค้นหาคน ยานพาหนะ สัตว์เลี้ยง และพัสดุในภาพนิ่ง พร้อมทำเครื่องหมายเวลาที่ปรากฏ เพื่อให้คุณพบสิ่งสำคัญได้เร็วขึ้น',
  glintra_introduction_compare_benefits_cloud_picture: 'ที่เก็บภาพนิ่งบนคลาวด์',
  'equityCompare.title.normal': 'ฟรี',

  // Buying
  glintra_introduction_subscrib_available_plan_popup: 'คุณมีแพ็กเกจ Glintra ที่ใช้ได้ ต้องการเปิดใช้งานหรือไม่',
  common_third_party_login_bind_email_phone_popup:
    'เพื่อความปลอดภัยของบัญชีและอุปกรณ์ โปรดเพิ่มที่อยู่อีเมลหรือหมายเลขโทรศัพท์ในบัญชีของคุณ',
  common_third_party_login_bind_email_popup: 'เพื่อความปลอดภัยของบัญชีและอุปกรณ์ โปรดเพิ่มที่อยู่อีเมลในบัญชีของคุณ',
  glintra_subscribe_cloud_image_storage_duration: 'ที่เก็บภาพนิ่งบนคลาวด์',
  glintra_free_trial_receive_suc: 'ได้รับบริการแล้ว',

  // Service page of a camera and its guide
  glintra_management_company_day: 'Glintra อยู่กับคุณมา <0>{{days}}</0> วันแล้ว',
  glintra_benefits_ai_image_recognition: 'การจดจำภาพด้วย AI',
  glintra_management_benefit_ai_recognition_explain:
    'ใช้เทคโนโลยีคลาวด์ขั้นสูงตรวจจับเป้าหมายในภาพนิ่ง ได้แก่ คน ยานพาหนะ สัตว์เลี้ยง และพัสดุ',
  'service.introduce.title.sdcard': 'ดาวน์โหลดวิดีโอบันทึกในการ์ด SD จากระยะไกล',
  glintra_beginner_guidance_ai_image_recognition_tips: 'แตะที่นี่เพื่อดูการใช้อัลกอริทึม AI ของ Quvo Cloud ในการจดจำภาพ',
  glintra_beginner_guidance_cloud_picture_overview: 'ข้อมูล Glintra',
  glintra_beginner_guidance_cloud_picture_overview_tips: 'แตะที่นี่เพื่อดูข้อมูล Glintra ในช่วง 7 วันที่ผ่านมา',
  glintra_beginner_guidance_sd_recordings_download_tips: 'แตะที่นี่เพื่อดูและดาวน์โหลดวิดีโอบันทึกที่เก็บในการ์ด SD',
  glintra_beginner_guidance_settings: 'การตั้งค่า Glintra',

  // Data of the last days
  glintra_management_event_cloud_picture: 'ภาพนิ่งของเหตุการณ์',
  glintra_management_tagged_event_cloud_picture: 'ภาพนิ่งที่มีป้ายกำกับ',

  // Settings
  glintra_settings_ai_image_recognition_explain: 'เลือกสิ่งที่คุณต้องการให้จดจำและทำเครื่องหมายในภาพนิ่งของเหตุการณ์เตือนภัย',
  glintra_settings_cloud_picture_disable_confirm_popup:
    'หลังจากปิด ภาพนิ่งของเหตุการณ์เตือนภัยจะไม่ถูกเก็บบนคลาวด์ และจะใช้การจดจำภาพด้วย AI ไม่ได้ คุณแน่ใจหรือไม่ว่าต้องการดำเนินการต่อ',
  glintra_settings_cloud_picture_explain: 'หลังจากปิด ภาพนิ่งของเหตุการณ์เตือนภัยจะไม่ถูกเก็บบนคลาวด์',
};

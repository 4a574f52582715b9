/*
 * Provides the Hebrew text of device sharing, from inviting a user and choosing permissions to
 * ending a temporary share. The strings are stored in logical order, the order in which they are
 * read, and the display reverses the direction, so an editor may show braces and Latin words in
 * surprising places. Values reach the text through placeholders, and some of those need direction
 * marks because a name or an account is often written in Latin letters. The table has no logic of
 * its own: a caller picks a key, and the type annotation keeps the keys tied to the English table.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const he: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'שיתוף המכשיר',
  deviceshare_shareduser_model: 'דגם',
  deviceshare_qr_code_share: 'שיתוף באמצעות קוד QR',
  share_shareListTitle_component_e5db5d: 'משתמשים משותפים',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'אין עדיין משתמשים משותפים',
  deviceshare_inviting: 'הוזמן',
  device_setting_share_users_waiting: 'בהמתנה',
  share_cancelInviting_component_e5db5d: 'ביטול ההזמנה',
  share_deleteRegisteredUserTip_component_e5db5d:
    'אם תסירו את הגישה, המשתמש לא יוכל עוד להשתמש במכשיר שלכם. להמשיך?',
  deviceshare_common_remove: 'הסרה',
  deviceshare_intercccount_cancel_suc: 'ההזמנה בוטלה',
  share_deleteSuccess_component_e5db5d: 'הוסר',

  // Finding the account to share with
  device_settings_share_list_title: 'משתמש משותף',
  device_setting_share_device_share_with_email: 'שיתוף באמצעות אימייל',
  device_setting_share_device_share_with_phone: 'שיתוף באמצעות מספר טלפון',
  device_settings_share_not_to_self: 'אי אפשר לשתף עם עצמכם',
  deviceshare_interaccount_already_shared: 'כבר שותף',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'יש לבחור הרשאות למשתמש המשותף:',
  deviceshare_sharepermissions_1: '1. יש לשמור על הפרטיות שלכם כשהמכשיר משותף.',
  deviceshare_sharepermissions_2:
    '2. משתמשים משותפים אינם רשאים לבצע פעולות כמו ביטול הקישור של המכשיר המשותף או עדכונו, הגדרת הרשת ושליטה בהקלטת קול.',
  common_share_device_live_video: 'וידאו חי',
  common_share_device_alarm: 'אזעקה',
  common_share_device_management: 'ניהול',
  deviceshare_sharepermissions_home_security_accessory: 'אביזרי אבטחת הבית',
  common_share_device_live_view: 'צפייה חיה',
  common_share_device_basic_device_functions: 'פעולות בסיסיות של המכשיר',
  common_share_device_events: 'אירועים',
  common_share_device_cloud_recordings: 'הקלטות בענן',
  common_share_device_local_recordings: 'הקלטות מקומיות',
  common_share_device_cloud_recording_management: 'ניהול הקלטות בענן',
  device_manager_device_manager: 'ניהול המכשיר',
  deviceshare_sharepermissions_smart_accessory: 'אביזרים חכמים',
  deviceshare_sharepermissions_unlock_door: 'פתיחת נעילת הדלת',
  common_share_device_watch_live_video: 'צפייה בווידאו חי מהמכשיר',
  common_share_device_access_basic_deivce_functions:
    'שימוש בפעולות הבסיסיות של המכשיר, כמו שמע דו־כיווני, סיבוב, הטיה וזום, מענה לשיחה ועוד',
  common_share_device_receive_notifications: 'קבלת התראות ועריכת הודעות על אירועים',
  common_share_device_view_edit_cloud_recordings: 'צפייה בהקלטות ששמורות בענן ועריכתן',
  common_share_device_view_local_recording: 'צפייה בהקלטות ששמורות באופן מקומי',
  common_share_device_configure_device_settings: 'שינוי רוב הגדרות המכשיר',
  common_share_device_delete_cloud_recordings: 'מחיקת הקלטות בענן',
  deviceshare_sharepermissions_smart_accessory_2: 'שליטה באביזרי האזעקה ושינוי כל ההגדרות שלהם',
  deviceshare_sharepermissions_unlock_door_2: 'פתיחת נעילת הדלת דרך האפליקציה',
  mobile_common_success: 'הצליח',
  'share.invited': 'הוזמן',
  share_invitedFailTip_component_e5db5d: 'שיתוף המכשיר נכשל',
  common_share_device_limit_general: 'כדי לשתף עם משתמשים נוספים, יש להירשם כמנויים ל־Quvo Protect.',
  common_share_device_limit_basic: 'כדי לשתף עם משתמשים נוספים, יש להירשם כמנויים ל־Quvo Protect Plus.',
  common_share_device_limit_plus: 'אי אפשר לשתף עם משתמשים נוספים.',
  common_learn_more_button: 'עוד',

  // A device that is shared with me
  shared_device: 'מכשיר משותף',
  deviceshare_sharepermissions_shared_by: 'שותף על ידי \u200e{{name}}\u200e',
  deviceshare_sharepermissions_shared_access: 'הרשאות גישה',
  deviceshare_sharepermissions_request_access: 'בקשת גישה',
  deviceshare_neterror_12100: 'קוד ה־QR לא תקין',
  deviceshare_neterror_14207: 'פג תוקפו של קוד ה־QR',
  deviceshare_neterror_14210: 'בקשת הגישה ממתינה לתשובה',
  deviceshare_neterror_toast: 'הפעולה נכשלה. שגיאת רשת.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'דחייה',
  homepage_device_share_invitation_popup_declined: 'נדחתה',
  device_share_state_invalid: 'לא תקינה',
  homepage_device_share_invitation_popup_users_max: 'אי אפשר לשתף עם משתמשים נוספים',
  homepage_device_share_invitation_popup_already_in_account: 'המכשיר הזה כבר נמצא בחשבון שלכם',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'שיתוף זמני',
  user_tool_temporary_share_tips:
    'למשתמשים המשותפים יש גישה לכל הפעולות של המכשיר שלכם למשך 20 דקות. יש לשמור על הפרטיות שלכם.',
  user_tool_temporary_share_countdown: 'הזמן שנותר: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} דק׳',
  user_tool_temporary_share_seconds: '{{seconds}} שנ׳',
  'share.emptyTip': 'אין עדיין משתמשים משותפים',
  user_tool_temporary_share_detail_countdown: 'הזמן שנותר לשיתוף הזמני: {{time}}',
  user_tool_temporary_share_waiting_tips: 'המשתמש יוכל להשתמש במכשירים הבאים לאחר אישור ההזמנה',
  user_tool_temporary_share_detail_cancel: 'ביטול השיתוף',
  home_details_invite_member_with_account_disinvite_1: 'ביטול ההזמנה',
  user_tool_temporary_share_detail_cancel_tips:
    'לאחר הביטול, המשתמש הזה לא יוכל עוד להשתמש במכשיר. לבטל את השיתוף?',
  user_tool_temporary_share_waiting_disinvite_tips: 'לאחר הביטול, יפוג תוקף ההזמנה שהמשתמש קיבל.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'השיתוף הזמני בוטל',
  user_tool_temporary_share_detail_cancel_fail_toast: 'ביטול השיתוף הזמני נכשל',
  add_device_iot_type_title: 'בחירת מכשיר',
  user_tool_temporary_share_add_confirm_popup:
    'המכשיר הזה ישותף עם \u200e{{account}}\u200e. הרשאת הגישה תקפה למשך 20 דקות. להמשיך?',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const ar: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'مشاركة الجهاز',
  deviceshare_shareduser_model: 'الطراز',
  deviceshare_qr_code_share: 'المشاركة برمز الاستجابة السريعة',
  share_shareListTitle_component_e5db5d: 'المستخدمون المشاركون',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'لا يوجد مستخدمون مشاركون بعد',
  deviceshare_inviting: 'تمت دعوته',
  device_setting_share_users_waiting: 'بانتظار الرد',
  share_cancelInviting_component_e5db5d: 'إلغاء الدعوة',
  share_deleteRegisteredUserTip_component_e5db5d:
    'إذا أزلت صلاحية الوصول، فلن يتمكن هذا المستخدم من استخدام جهازك بعد ذلك. هل تريد المتابعة؟',
  deviceshare_common_remove: 'إزالة',
  deviceshare_intercccount_cancel_suc: 'تم إلغاء الدعوة',
  share_deleteSuccess_component_e5db5d: 'تمت الإزالة',

  // Finding the account to share with
  device_settings_share_list_title: 'المستخدم المشارك',
  device_setting_share_device_share_with_email: 'المشاركة بالبريد الإلكتروني',
  device_setting_share_device_share_with_phone: 'المشاركة برقم الهاتف',
  device_settings_share_not_to_self: 'لا يمكنك المشاركة مع نفسك',
  deviceshare_interaccount_already_shared: 'تمت المشاركة من قبل',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'يُرجى اختيار صلاحيات المستخدم المشارك:',
  deviceshare_sharepermissions_1: '1. يُرجى حماية خصوصيتك عند مشاركة جهازك.',
  deviceshare_sharepermissions_2:
    '2. لا يُسمح للمستخدمين المشاركين بأمور مثل إلغاء ربط الجهاز المشترك أو تحديثه أو إعداد شبكته أو التحكم في تسجيل الصوت.',
  common_share_device_live_video: 'الفيديو المباشر',
  common_share_device_alarm: 'الإنذارات',
  common_share_device_management: 'الإدارة',
  deviceshare_sharepermissions_home_security_accessory: 'ملحقات أمان المنزل',
  common_share_device_live_view: 'العرض المباشر',
  common_share_device_basic_device_functions: 'وظائف الجهاز الأساسية',
  common_share_device_events: 'الأحداث',
  common_share_device_cloud_recordings: 'التسجيلات السحابية',
  common_share_device_local_recordings: 'التسجيلات المحلية',
  common_share_device_cloud_recording_management: 'إدارة التسجيلات السحابية',
  device_manager_device_manager: 'إدارة الجهاز',
  deviceshare_sharepermissions_smart_accessory: 'الملحقات الذكية',
  deviceshare_sharepermissions_unlock_door: 'فتح قفل الباب',
  common_share_device_watch_live_video: 'مشاهدة الفيديو المباشر من الجهاز',
  common_share_device_access_basic_deivce_functions:
    'استخدام وظائف الجهاز الأساسية مثل الصوت ثنائي الاتجاه وتدوير الكاميرا وإمالتها وتقريب الصورة والرد على المكالمات وغيرها',
  common_share_device_receive_notifications: 'تلقي الإشعارات وتعديل رسائل الأحداث',
  common_share_device_view_edit_cloud_recordings: 'عرض التسجيلات المخزّنة في السحابة وتعديلها',
  common_share_device_view_local_recording: 'عرض التسجيلات المخزّنة محليًا',
  common_share_device_configure_device_settings: 'ضبط معظم إعدادات الجهاز',
  common_share_device_delete_cloud_recordings: 'حذف التسجيلات السحابية',
  deviceshare_sharepermissions_smart_accessory_2: 'التحكم في ملحقات الإنذار وضبط جميع إعداداتها',
  deviceshare_sharepermissions_unlock_door_2: 'فتح قفل الباب من التطبيق',
  mobile_common_success: 'تم بنجاح',
  'share.invited': 'تمت دعوته',
  share_invitedFailTip_component_e5db5d: 'تعذّرت مشاركة الجهاز',
  common_share_device_limit_general: 'للمشاركة مع مزيد من المستخدمين، يُرجى الاشتراك في Quvo Protect.',
  common_share_device_limit_basic: 'للمشاركة مع مزيد من المستخدمين، يُرجى الاشتراك في Quvo Protect Plus.',
  common_share_device_limit_plus: 'لا يمكن المشاركة مع مزيد من المستخدمين.',
  common_learn_more_button: 'المزيد',

  // A device that is shared with me
  shared_device: 'جهاز مشترك',
  deviceshare_sharepermissions_shared_by: 'شاركه \u200e{{name}}\u200e',
  deviceshare_sharepermissions_shared_access: 'الصلاحيات الممنوحة',
  deviceshare_sharepermissions_request_access: 'طلب الوصول',
  deviceshare_neterror_12100: 'رمز الاستجابة السريعة غير صالح',
  deviceshare_neterror_14207: 'انتهت صلاحية رمز الاستجابة السريعة',
  deviceshare_neterror_14210: 'طلب الوصول بانتظار الرد',
  deviceshare_neterror_toast: 'تعذّرت العملية. خطأ في الشبكة.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'رفض',
  homepage_device_share_invitation_popup_declined: 'تم الرفض',
  device_share_state_invalid: 'غير صالحة',
  homepage_device_share_invitation_popup_users_max: 'لا يمكن المشاركة مع مزيد من المستخدمين',
  homepage_device_share_invitation_popup_already_in_account: 'هذا الجهاز موجود بالفعل في حسابك',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'مشاركة مؤقتة',
  user_tool_temporary_share_tips:
    'يمكن للمستخدمين المشاركين الوصول إلى جميع وظائف جهازك لمدة 20 دقيقة. يُرجى الحفاظ على خصوصيتك.',
  user_tool_temporary_share_countdown: 'الوقت المتبقي: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} د',
  user_tool_temporary_share_seconds: '{{seconds}} ث',
  'share.emptyTip': 'لا يوجد مستخدمون مشاركون بعد',
  user_tool_temporary_share_detail_countdown: 'الوقت المتبقي للمشاركة المؤقتة: {{time}}',
  user_tool_temporary_share_waiting_tips: 'يمكن للمستخدم استخدام الأجهزة التالية بعد قبول الدعوة',
  user_tool_temporary_share_detail_cancel: 'إلغاء المشاركة',
  home_details_invite_member_with_account_disinvite_1: 'إلغاء الدعوة',
  user_tool_temporary_share_detail_cancel_tips:
    'بعد الإلغاء لن يتمكن هذا المستخدم من استخدام الجهاز. هل تريد إلغاء المشاركة بالتأكيد؟',
  user_tool_temporary_share_waiting_disinvite_tips: 'بعد الإلغاء تنتهي صلاحية الدعوة التي تلقاها المستخدم.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'تم إلغاء المشاركة المؤقتة',
  user_tool_temporary_share_detail_cancel_fail_toast: 'تعذّر إلغاء المشاركة المؤقتة',
  add_device_iot_type_title: 'اختيار جهاز',
  user_tool_temporary_share_add_confirm_popup:
    'ستتم مشاركة هذا الجهاز مع \u200e{{account}}\u200e. صلاحية الوصول سارية لمدة 20 دقيقة. هل تريد المتابعة بالتأكيد؟',
};

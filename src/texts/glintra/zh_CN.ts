/*
 * Holds the Simplified Chinese wording for the cloud snapshot service of the cameras, covering its
 * plans, introduction, guide and settings. Shared service texts are imported under the name
 * service, because their module exports zh_CN as well, and are merged with the entries here into
 * one flat object. The type-only import of the English object ties the two together for type
 * checking without loading it at run time.
 */
import { zh_CN as service } from '../service/zh_CN';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Entries below the spread win over shared ones with the same key, so the spread has to stay
 * first. The slot {{days}} and the <0> pair around it must be kept when the sentence is reworded:
 * 30 gives "Glintra已陪伴您30天". Two keys carry the same text, 快照云存储, one for the comparison and one
 * for buying; they are separate entries, so changing one leaves the other as it is.
 */
export const zh_CN: Translation<typeof en> = {
  ...service,

  // Buttons and messages
  common_notice: '提示',
  common_saved: '保存成功',
  common_retry: '重试',
  common_language_switch_fail_popup: '语言切换失败，请重试',

  // My plans
  glintra_account_management_auto_renew_plan_popup:
    '您有一个订阅未用于任何摄像机，可将其关联到摄像机，或取消该订阅。',
  glintra_account_management_available_plan_popup: '您有可用的套餐，可选择一个启用。',
  glintra_account_management_no_plan: '暂无可用套餐',
  glintra_account_management_subscribe_popup_view_button: '立即查看',
  'service.autoPay': '自动续费',
  glintra_plan_details_cancel_auto_renew_popup: '继续订阅更优惠，确定取消自动续费吗？',

  // Activating a plan
  glintra_available_plan_activate_suc_toast: '已启用',

  // Cameras of a plan
  'service.none.device': '暂无设备',
  device_manager_exit: '退出',
  device_manager_save_failed: '保存失败',
  glintra_select_camera_auto_renew_in_service: '自动续费套餐使用中',
  glintra_select_camera_back_confirm_popup:
    '该套餐尚未在任何设备上启用，您可以稍后在Glintra的“未启用”页面启用。',
  glintra_select_camera_device_not_support: '不支持该服务',
  glintra_select_camera_in_service: 'Glintra套餐使用中',

  // Introduction
  play_glintra_guidance_popup_slogan: '备份每次报警的重要快照',
  glintra_introduction_benefits_txt:
    'Glintra是一项可选的云端服务。每次报警时，摄像机会上传一张快照，由云端为您保存。即使SD卡损坏或摄像机离线，也不会错过任何事件，还能随时随地查看相册。云端AI还会在快照中识别人、车辆、宠物和包裹，并标出它们出现的时间，让您更快找到重要内容。',
  glintra_introduction_compare_benefits_cloud_picture: '快照云存储',
  'equityCompare.title.normal': '免费',

  // Buying
  glintra_introduction_subscrib_available_plan_popup: '您有可用的Glintra套餐，是否启用？',
  common_third_party_login_bind_email_phone_popup: '为保障账号和设备安全，请为账号添加邮箱或手机号。',
  common_third_party_login_bind_email_popup: '为保障账号和设备安全，请为账号添加邮箱。',
  glintra_subscribe_cloud_image_storage_duration: '快照云存储',
  glintra_free_trial_receive_suc: '领取成功',

  // Service page of a camera and its guide
  glintra_management_company_day: 'Glintra已陪伴您<0>{{days}}</0>天',
  glintra_benefits_ai_image_recognition: 'AI识别',
  glintra_management_benefit_ai_recognition_explain:
    '借助先进的云计算技术，识别快照中的人、车辆、宠物和包裹等目标',
  'service.introduce.title.sdcard': '远程下载SD卡录像',
  glintra_beginner_guidance_ai_image_recognition_tips: '点击此处，查看Quvo云端AI算法在图像识别中的应用。',
  glintra_beginner_guidance_cloud_picture_overview: 'Glintra数据',
  glintra_beginner_guidance_cloud_picture_overview_tips: '点击此处，查看最近7天的Glintra数据。',
  glintra_beginner_guidance_sd_recordings_download_tips: '点击此处，查看和下载SD卡中的录像。',
  glintra_beginner_guidance_settings: 'Glintra设置',

  // Data of the last days
  glintra_management_event_cloud_picture: '事件快照',
  glintra_management_tagged_event_cloud_picture: '标记的快照',

  // Settings
  glintra_settings_ai_image_recognition_explain: '选择要在报警事件快照中识别并标记的目标。',
  glintra_settings_cloud_picture_disable_confirm_popup:
    '关闭后，报警事件的快照将不再保存到云端，AI识别也无法使用。确定继续吗？',
  glintra_settings_cloud_picture_explain: '关闭后，报警事件的快照将不再保存到云端。',
};

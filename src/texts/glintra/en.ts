import { en as service } from '../service/en';

export const en = {
  ...service,

  // Buttons and messages
  common_notice: 'Notice',
  common_saved: 'Saved',
  common_retry: 'Retry',
  common_language_switch_fail_popup: 'Failed to change the language. Please try again.',

  // My plans
  glintra_account_management_auto_renew_plan_popup:
    'You have a subscription that is not valid for any camera, you can choose to associate it with the camera or cancel the subscription.',
  glintra_account_management_available_plan_popup:
    'You have available plan, you can select one and enable it.',
  glintra_account_management_no_plan: 'No plans available',
  glintra_account_management_subscribe_popup_view_button: 'Check it Now',
  'service.autoPay': 'Auto Renew',
  glintra_plan_details_cancel_auto_renew_popup:
    'Continue the subscription will be more beneficial. Are you sure you want to cancel auto-renewal?',

  // Activating a plan
  glintra_available_plan_activate_suc_toast: 'Activated', // Toast: a plan is in use now

  // Cameras of a plan
  'service.none.device': 'No device',
  device_manager_exit: 'Exit', // Button: leaves the page
  device_manager_save_failed: 'Failed to save',
  glintra_select_camera_auto_renew_in_service: 'Automatically renewed plan in use',
  glintra_select_camera_back_confirm_popup:
    'The current plan is not activated to any device. You can activate it from Glintra-Deactivated page later.',
  glintra_select_camera_device_not_support: 'Service not supported',
  glintra_select_camera_in_service: 'Glintra plan in use',

  // Introduction
  play_glintra_guidance_popup_slogan: 'Backup important snapshots of\u00a0every alert',
  glintra_introduction_benefits_txt:
    'Glintra is an optional service that runs in the cloud. Your camera uploads a snapshot of every alert, and the cloud keeps it for you. So you lose no event, even if the SD card breaks or the camera goes offline, and you can view your albums wherever you are. Cloud AI also finds people, vehicles, pets and packages in the snapshots and marks when they appeared, so that you find what matters faster.',
  glintra_introduction_compare_benefits_cloud_picture: 'Snapshots Cloud Storage',
  'equityCompare.title.normal': 'Free', // Heads the column of what everybody has

  // Buying
  glintra_introduction_subscrib_available_plan_popup:
    'You have an available Glintra plan. Would you like to activate it?',
  common_third_party_login_bind_email_phone_popup:
    'To secure your account and devices, please add an email address or phone number to your account.',
  common_third_party_login_bind_email_popup:
    'To secure your account and devices, please add an email address to your account.',
  glintra_subscribe_cloud_image_storage_duration: 'Snapshots Cloud Storage',
  glintra_free_trial_receive_suc: 'Service Acquired',

  // Service page of a camera and its guide
  glintra_management_company_day: {
    one: 'Glintra has been with you for <0>{{days}}</0> day.',
    other: 'Glintra has been with you for <0>{{days}}</0> days.',
  },
  glintra_benefits_ai_image_recognition: 'AI-powered recognition',
  glintra_management_benefit_ai_recognition_explain:
    'Empowered by advanced cloud computing technology, detect targets in snapshots, including people, vehicles, pets, and packages',
  'service.introduce.title.sdcard': 'Download SD Card Recordings Remotely',
  glintra_beginner_guidance_ai_image_recognition_tips:
    'Tap here to view the application of Quvo Cloud AI algorithm for image recognition.',
  glintra_beginner_guidance_cloud_picture_overview: 'Glintra Data',
  glintra_beginner_guidance_cloud_picture_overview_tips:
    'Tap here to check Glintra data for the last 7 days.',
  glintra_beginner_guidance_sd_recordings_download_tips:
    'Tap here to view and download recordings stored on the SD card.',
  glintra_beginner_guidance_settings: 'Glintra Settings',

  // Data of the last days
  glintra_management_event_cloud_picture: 'Event Snapshots',
  glintra_management_tagged_event_cloud_picture: 'Labeled Snapshots',

  // Settings
  glintra_settings_ai_image_recognition_explain:
    'Select what you want to be recognized and marked in the snapshots of the alarm events.',
  glintra_settings_cloud_picture_disable_confirm_popup:
    'After disabling it, snapshots of alarm events will not be stored in the cloud and the AI-powered recognition will be unavailable. Are you sure you want to continue?',
  glintra_settings_cloud_picture_explain:
    'After disabling it, no snapshots of alarm events will be stored in the cloud.',
} as const;

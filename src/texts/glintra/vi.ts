/*
 * Holds the Vietnamese wording for the cloud snapshot service of the cameras, from choosing,
 * buying and activating a plan to its settings page. The texts shared with the service area come
 * from another Vietnamese module and are merged into the same flat object, so a screen can look up
 * both kinds by key in one place. That module also exports the name vi, so its object is renamed
 * to service here; without the alias the import would clash with the constant declared below. The
 * English object is imported only as a type, which leaves no import of it at run time.
 */
import { vi as service } from '../service/vi';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The spread stands first, so a key written below replaces a shared one of the same name; moved to
 * the end, it would turn that around. Keys with a dot, such as 'service.autoPay', are single
 * quoted properties and not nested objects. In glintra_management_company_day, {{days}} is the
 * slot for the number and the <0> pair marks the part around it, so both must survive rewording:
 * 30 gives "Glintra đã ở bên bạn 30 ngày." with 30 inside the marked part. The 7 days in the data
 * tip are plain text and change only by editing the sentence.
 */
export const vi: Translation<typeof en> = {
  ...service,

  // Buttons and messages
  common_notice: 'Lưu ý',
  common_saved: 'Đã lưu',
  common_retry: 'Thử lại',
  common_language_switch_fail_popup: 'Đổi ngôn ngữ không thành công. Vui lòng thử lại.',

  // My plans
  glintra_account_management_auto_renew_plan_popup:
    'Bạn có một gói đăng ký chưa dùng cho camera nào, bạn có thể liên kết gói với camera hoặc hủy đăng ký.',
  glintra_account_management_available_plan_popup:
    'Bạn có gói dùng được, bạn có thể chọn một gói và kích hoạt.',
  glintra_account_management_no_plan: 'Không có gói nào dùng được',
  glintra_account_management_subscribe_popup_view_button: 'Xem ngay',
  'service.autoPay': 'Tự động gia hạn',
  glintra_plan_details_cancel_auto_renew_popup:
    'Tiếp tục đăng ký sẽ có lợi hơn. Bạn có chắc muốn hủy tự động gia hạn không?',

  // Activating a plan
  glintra_available_plan_activate_suc_toast: 'Đã kích hoạt',

  // Cameras of a plan
  'service.none.device': 'Không có thiết bị',
  device_manager_exit: 'Thoát',
  device_manager_save_failed: 'Lưu không thành công',
  glintra_select_camera_auto_renew_in_service: 'Đang dùng gói tự động gia hạn',
  glintra_select_camera_back_confirm_popup:
    'Gói này chưa được kích hoạt cho thiết bị nào. Bạn có thể kích hoạt sau từ trang Glintra chưa kích hoạt.',
  glintra_select_camera_device_not_support: 'Không hỗ trợ dịch vụ',
  glintra_select_camera_in_service: 'Đang dùng gói Glintra',

  // Introduction
  play_glintra_guidance_popup_slogan: 'Sao lưu ảnh chụp quan trọng của mọi báo động',
  glintra_introduction_benefits_txt:
    'Glintra là dịch vụ tùy chọn chạy trên đám mây. Camera của bạn tải lên ảnh chụp của mọi báo động và đám mây giữ ảnh cho bạn. Nhờ vậy bạn không mất sự kiện nào, kể cả khi thẻ SD hỏng hoặc camera ngoại tuyến, và bạn có thể xem album ở bất cứ đâu. AI trên đám mây còn tìm người, xe cộ, thú cưng và gói hàng trong ảnh chụp rồi đánh dấu lúc chúng xuất hiện, để bạn tìm thấy điều quan trọng nhanh hơn.',
  glintra_introduction_compare_benefits_cloud_picture: 'Lưu ảnh chụp trên đám mây',
  'equityCompare.title.normal': 'Miễn phí',

  // Buying
  glintra_introduction_subscrib_available_plan_popup:
    'Bạn có một gói Glintra dùng được. Bạn có muốn kích hoạt không?',
  common_third_party_login_bind_email_phone_popup:
    'Để bảo vệ tài khoản và thiết bị, vui lòng thêm địa chỉ email hoặc số điện thoại vào tài khoản của bạn.',
  common_third_party_login_bind_email_popup:
    'Để bảo vệ tài khoản và thiết bị, vui lòng thêm địa chỉ email vào tài khoản của bạn.',
  glintra_subscribe_cloud_image_storage_duration: 'Lưu ảnh chụp trên đám mây',
  glintra_free_trial_receive_suc: 'Đã nhận dịch vụ',

  // Service page of a camera and its guide
  glintra_management_company_day: 'Glintra đã ở bên bạn <0>{{days}}</0> ngày.',
  glintra_benefits_ai_image_recognition: 'Nhận dạng bằng AI',
  glintra_management_benefit_ai_recognition_explain:
    'Nhờ công nghệ điện toán đám mây tiên tiến, phát hiện mục tiêu trong ảnh chụp, gồm người, xe cộ, thú cưng và gói hàng',
  'service.introduce.title.sdcard': 'Tải bản ghi trên thẻ SD từ xa',
  glintra_beginner_guidance_ai_image_recognition_tips:
    'Chạm vào đây để xem thuật toán AI của Quvo Cloud nhận dạng hình ảnh.',
  glintra_beginner_guidance_cloud_picture_overview: 'Dữ liệu Glintra',
  glintra_beginner_guidance_cloud_picture_overview_tips:
    'Chạm vào đây để xem dữ liệu Glintra của 7 ngày qua.',
  glintra_beginner_guidance_sd_recordings_download_tips:
    'Chạm vào đây để xem và tải các bản ghi lưu trên thẻ SD.',
  glintra_beginner_guidance_settings: 'Cài đặt Glintra',

  // Data of the last days
  glintra_management_event_cloud_picture: 'Ảnh chụp sự kiện',
  glintra_management_tagged_event_cloud_picture: 'Ảnh chụp có nhãn',

  // Settings
  glintra_settings_ai_image_recognition_explain:
    'Chọn những gì bạn muốn được nhận dạng và đánh dấu trong ảnh chụp của sự kiện báo động.',
  glintra_settings_cloud_picture_disable_confirm_popup:
    'Sau khi tắt, ảnh chụp của sự kiện báo động sẽ không được lưu trên đám mây và không dùng được nhận dạng bằng AI. Bạn có chắc muốn tiếp tục không?',
  glintra_settings_cloud_picture_explain:
    'Sau khi tắt, ảnh chụp của sự kiện báo động sẽ không được lưu trên đám mây.',
};

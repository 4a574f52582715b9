/*
 * Supplies the Vietnamese wording for managing homes: their members, invitations, joining,
 * creation, rooms and devices. It is one flat constant with no logic, in which a full key such as
 * 'roomManager:edit' leads straight to one string. The English table enters only through its type,
 * so the compiler can compare the two, while the import itself is erased and brings no English
 * text in at run time. Unlike the kit tables, nothing is spread in here, so each string this
 * object has is written out below. Keys are the contract with the code that looks them up; the
 * wording on the right can change freely, except for its slots.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The part before the colon belongs to the key and does not follow the section headings:
 * 'createFamily:confirm' stands among the home details, and
 * 'roomManager:home_details_set_room_name' under creating a home. Search by full key, since
 * endings repeat, as with 'home_details_add_room_suc_toast' under both createFamily and
 * roomManager; changing one leaves the other as it was. Keep {{name}} and {{account}} letter for
 * letter: with the name Lan, '{{name}} (Tôi)' is meant to read 'Lan (Tôi)'. The 32 rooms and the
 * 10 minutes are plain text, not slots, so they do not follow a limit changed elsewhere.
 */
export const vi: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Điều khiển nhóm',
  'familyManagement:exit_button': 'Rời khỏi',
  'familyManagement:failMsg': 'Xóa không thành công',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Thiết lập',
  'familyManagement:home_details_add_people': 'Thêm người',
  'familyManagement:home_details_all_devices': 'Tất cả thiết bị',
  'familyManagement:home_details_delete_home_button': 'Xóa nhà',
  'familyManagement:home_details_delete_home_fail_popup':
    'Xóa không thành công. Nếu bạn muốn xóa nhà này, vui lòng đảm bảo rằng không có thiết bị nào liên kết với nhà.',
  'familyManagement:home_details_delete_home_popup': 'Sau khi xóa:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Mọi thông tin về nhà sẽ bị xóa và không thể khôi phục.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Ngoài bạn, các thành viên khác không thể xem hay điều khiển thiết bị trong nhà này.',
  'familyManagement:home_details_delete_home_popup_title': 'Bạn có chắc muốn xóa nhà này không?',
  'familyManagement:home_details_get_location_fail': 'Không lấy được vị trí của bạn',
  'familyManagement:home_details_home_location': 'Vị trí',
  'familyManagement:home_details_home_member_copy_link': 'Sao chép liên kết',
  'familyManagement:home_details_home_member_invite_share': 'Chia sẻ',
  'familyManagement:home_details_home_member_invite_tips':
    'Thành viên trong nhà này có thể điều khiển và quản lý mọi thiết bị. Vui lòng bảo vệ quyền riêng tư của bạn.',
  'familyManagement:home_details_home_member_invite_with': 'Mời thành viên bằng',
  'familyManagement:home_details_home_member_list': 'Thành viên',
  'familyManagement:home_details_home_member_me': '{{name}} (Tôi)',
  'familyManagement:home_details_home_name': 'Tên',
  'familyManagement:home_details_no_location_yet': 'Chưa có vị trí',
  'familyManagement:home_details_no_google_maps': 'Không dùng được Google Maps',
  'familyManagement:home_details_no_google_services': 'Điện thoại của bạn không hỗ trợ dịch vụ Google Play.',
  'familyManagement:home_details_room_manage': 'Phòng',
  'familyManagement:home_details_select_home_location': 'Vị trí nhà',
  'familyManagement:my_location': 'Vị trí của tôi',
  'familyManagement:home_manage_create_new_home': 'Tạo nhà',
  'familyManagement:home_manage_create_upper_limit_reached': 'Rất tiếc, bạn không thể tạo thêm nhà.',
  'familyManagement:home_manage_join_home': 'Tham gia nhà',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Đã sao chép',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Nhà này không tồn tại.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Rất tiếc, bạn không thể tham gia thêm nhà.',
  'familyManagement:home_manage_member_exit_home': 'Bạn có chắc muốn rời khỏi nhà này không?',
  'familyManagement:home_manage_member_exit_home_button': 'Rời khỏi nhà này',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Không rời khỏi được',
  'familyManagement:home_manage_member_exit_home_popup':
    'Sau khi rời khỏi, bạn sẽ không được phép xem và điều khiển các thiết bị liên kết với nhà này.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Đã rời khỏi nhà',
  'familyManagement:homepage_home_mode_my_home': 'Nhà của tôi',
  'familyManagement:homepage_manage_home_title': 'Quản lý nhà',
  'familyManagement:message_personal_removed_from_home_title': 'Bạn đã bị gỡ khỏi nhà.',
  'familyManagement:mobile_common_plz_input': 'Vui lòng nhập',
  'familyManagement:save_fail': 'Lưu không thành công.',
  'familyManagement:successMsg': 'Đã xóa thành công.',
  'familyManagement:mobile_common_permission_explain_location':
    'Vui lòng cho phép truy cập thông tin vị trí để dùng các dịch vụ dựa trên vị trí địa lý.',

  // One member
  'memberDetail:home_details_home_member': 'Thành viên',
  'memberDetail:home_details_home_member_owner_tips':
    'Chủ sở hữu có thể thêm, gỡ và quản lý cả thiết bị lẫn thành viên trong nhà được chia sẻ.',
  'memberDetail:home_details_home_member_remove_button': 'Gỡ thành viên',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Gỡ không thành công',
  'memberDetail:home_details_home_member_remove_popup_1':
    'Bạn có chắc muốn gỡ thành viên này khỏi nhà không?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Sau khi bị gỡ khỏi nhà, thành viên này sẽ không được phép điều khiển thiết bị trong nhà.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Đã gỡ',
  'memberDetail:home_details_home_member_role': 'Vai trò',
  'memberDetail:home_details_home_owner': 'Chủ sở hữu',
  'memberDetail:home_details_home_waiting': 'Đang chờ',
  'memberDetail:home_details_home_invalid': 'Không còn hiệu lực',
  'memberDetail:remove_popup_remove': 'Gỡ',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Hủy lời mời',
  'share:invited': 'Đã mời',
  'share:interAccountStr7': 'Mời lại',
  'share:interAccountStr8': 'Chia sẻ qua email',
  'share:interAccountStr9': 'Chia sẻ qua số điện thoại',
  'share:interAccountStr12': 'Bạn không thể mời chính mình',
  'share:interAccountStr13': 'Đã xóa',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Số thành viên đã đạt giới hạn.',
  'share:interAccountStr19': 'Lời mời sẽ được gửi đến {{account}}',
  'share:interAccountStr20': 'Bạn không thể mời người dùng chưa từng dùng chức năng nhà.',
  'share:interAccountStr21': 'Thao tác không thành công. Vui lòng thoát khỏi trang này và thử lại.',
  'share:interAccountStr22': 'Rất tiếc, bạn không thể tham gia thêm nhà',
  'share:interAccountStr23':
    'Chỉ thành viên dùng phiên bản ứng dụng mới nhất mới nhận được lời mời qua tài khoản. Nếu không, vui lòng mời họ bằng mã mời.',
  'share:homeDetailsInviteMemberWithAccount': 'Tài khoản',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Mời thành viên',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Sau khi hủy, mã mời sẽ không còn hiệu lực và người nhận không thể tham gia nhà này.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Bạn đã ở trong nhà này.',

  // Joining a home
  'joinFamily:agree_button': 'Tôi đồng ý',
  'joinFamily:agreed': 'Đã đồng ý',
  'joinFamily:apply_invalid': 'Yêu cầu tham gia đã hết hạn',
  'joinFamily:apply_repeat': 'Yêu cầu tham gia đang chờ trả lời',
  'joinFamily:home_manage_join_home_already_join_toast': 'Bạn đã là thành viên của nhà này.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Mã mời',
  'joinFamily:home_manage_join_home_has_sent': 'Đã gửi yêu cầu.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Sau khi tham gia, bạn có thể xem, điều khiển và quản lý thiết bị trong nhà này.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Mã mời đã hết hạn',
  'joinFamily:home_manage_join_home_join_button': 'Tham gia',
  'joinFamily:home_manage_join_home_tips': 'Vui lòng xin lời mời từ chủ sở hữu.',
  'joinFamily:invalid': 'Đã hết hạn',
  'joinFamily:message_personal_join_home_suc_toast': 'Thành viên mới đã tham gia',
  'joinFamily:wrongCode': 'Mã mời không đúng',
  'joinFamily:reject_button': 'Từ chối',
  'joinFamily:rejected': 'Đã từ chối',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Nhập sai mã quá nhiều lần. Vui lòng thử lại sau 10 phút.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Phòng ăn',
  'createFamily:home_details_add_room_fail_toast': 'Tạo không thành công. Vui lòng thử lại.',
  'createFamily:home_details_add_room_kitchen': 'Nhà bếp',
  'createFamily:home_details_add_room_living_room': 'Phòng khách',
  'createFamily:home_details_add_room_primary_bedroom': 'Phòng ngủ chính',
  'createFamily:home_details_add_room_secondary_bedroom': 'Phòng ngủ phụ',
  'createFamily:home_details_add_room_suc_toast': 'Đã tạo',
  'roomManager:home_details_set_room_name': 'Tên phòng',
  'createFamily:home_manage_create_new_home': 'Tạo nhà',
  'roomManager:home_details_add_room_title': 'Thêm phòng',

  // Rooms
  'roomManager:edit': 'Sắp xếp hoặc xóa phòng',
  'roomManager:delete': 'Xóa {{name}}',
  'roomManager:put_in': 'Đưa {{name}} vào phòng',
  'roomManager:take_out': 'Đưa {{name}} ra khỏi phòng',
  'roomManager:home_details_add_room_fail_toast': 'Tạo không thành công. Vui lòng thử lại.',
  'roomManager:home_details_add_room_suc_toast': 'Đã tạo',
  'roomManager:home_details_add_room_upper_limit': 'Số phòng đã đạt giới hạn.',
  'roomManager:home_details_room_manage_null': 'Chưa có phòng',
  'roomManager:home_details_home_manage_null': 'Chưa có nhà',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Có thể tạo tối đa 32 phòng. Vui lòng xóa bớt phòng rồi lưu cài đặt.',
  'roomManager:home_details_set_room': 'Cài đặt phòng',
  'roomManager:home_details_set_room_not_selected_device': 'Thiết bị không ở trong phòng này',
  'roomManager:home_details_set_room_selected_device': 'Thiết bị đã chọn',
  'roomManager:home_group_create_selected_channels_none': 'Chưa chọn thiết bị nào.',
  'roomManager:input_placeholder': 'Vui lòng nhập',

  // Devices of a home
  'allDevice:common_no_devices': 'Không có thiết bị',
  'allDevice:device_sort_disable_tip': 'Không thể sắp xếp vì có quá nhiều thiết bị.',
  'allDevice:allDevicesStr1': 'Một số thiết bị không thể chuyển sang nhà khác và vẫn ở lại đây.',
  'allDevice:allDevicesStr2': 'Chuyển sang nhà khác',
  'allDevice:allDevicesStr3': 'Chọn nhà',
  'allDevice:allDevicesStr4': 'Chọn phòng',
  'allDevice:allDevicesStr5': 'Chưa quyết định',
  'allDevice:allDevicesStr6': 'Chuyển thiết bị',
  'allDevice:allDevicesStr7': 'Chuyển sang phòng mới',
  'allDevice:allDevicesStr8': 'Chuyển thành công',
  'allDevice:allDevicesStr9': 'Thiết bị không có trong tài khoản của bạn',
  'allDevice:allDevicesStr10': 'Phòng này không tồn tại.',
  'allDevice:allDevicesStr11': 'Không chuyển được thiết bị. Vui lòng thử lại.',
  'allDevice:home_all_device_long_press_order_tips': 'Nhấn giữ và kéo để đổi thứ tự thiết bị',
  'allDevice:home_details_order_devices': 'Sắp xếp thiết bị',
};

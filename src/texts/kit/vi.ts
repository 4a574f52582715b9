import { vi as common } from '../common/vi';
import type { Translation } from '../translation';
import type { en } from './en';

export const vi: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Hủy',
  'component:confirm': 'Xác nhận',
  'component:refresh': 'Làm mới',
  common_no_devices: 'Không có thiết bị',
  'common:selectAll': 'Chọn tất cả',
  'component:loading': 'đang tải',
  'component:none': 'Không có',
  'component:networkError': 'Lỗi mạng.',
  'component:network_error': 'Lỗi mạng. Vui lòng thử lại sau.',
  'common:saveSuccess': 'Lưu thành công',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Thiết bị này đã có trong nhà mà bạn tham gia.',
  'component:message_personal_join_home_already_joined_toast': 'Thành viên này đã ở trong nhà của bạn.',
  'share:userNotExist': 'Không tìm thấy người dùng',

  // Names
  name_signs: 'Tên không được có các ký hiệu này: {{signs}}',
  name_letters: 'Tên có thể gồm chữ cái Latinh, chữ Hán, chữ số, dấu cách và {{signs}}',
  name_length: 'Tên này quá dài. Tối đa {{number}} ký tự.',

  // State of a device
  'help:offlineTip': 'Ngoại tuyến',
  device_gone: 'Thiết bị này không còn trong tài khoản của bạn.',

  // Units beside the numbers of a wheel
  'timing:hour': 'giờ',
  'timing:minute': 'phút',

  // Days, as a calendar heads its columns
  'common:sun': 'Chủ nhật',
  'common:mon': 'Thứ 2',
  'common:tue': 'Thứ 3',
  'common:wed': 'Thứ 4',
  'common:thu': 'Thứ 5',
  'common:fri': 'Thứ 6',
  'common:sat': 'Thứ 7',

  // People, their accounts, and what they are invited to
  'share:phone': 'Số điện thoại',
  'share:email': 'Email',
  'share:wrongPhone': 'Vui lòng nhập đúng số điện thoại di động',
  'share:wrongEmail': 'Địa chỉ email không hợp lệ',
  'share:region': 'Quốc gia/khu vực',
  'share:alreadyInvited': 'Đã gửi lời mời',
  'share:inviteFailed': 'Mời không thành công',
  'share:accept': 'Chấp nhận',
  'share:accepted': 'Đã chấp nhận',
  'share:expired': 'Lời mời đã hết hạn',
  'share:askToDisinvite': 'Bạn có chắc muốn hủy lời mời không?',
  'share:disinvited': 'Đã hủy lời mời',
  'share:disinviteFailed': 'Không hủy được lời mời',
  'share:userGone': 'Người dùng này không tồn tại',
  'share:tooManyRequests': 'Đã gửi quá nhiều yêu cầu. Vui lòng thử lại vào ngày mai.',
  'share:sharedBy': 'Được {{name}} chia sẻ',
};

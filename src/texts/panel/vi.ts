/*
 * Lists the Vietnamese strings of the device panel, for status badges, Wi-Fi messages, durations,
 * time display, robot movement and the upkeep of wearing parts. Values that vary are left as named
 * slots, and the remaining text is fixed. Only types are imported, so the compiler checks the
 * table while the running module stands on its own.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Vietnamese has no plural endings, so "Còn khoảng {{hours}} giờ" reads correctly for 1 or 5. The
 * slot names time, seconds, minutes, hours and percent are part of the contract with the caller: a
 * translated or misspelt name would not receive its value. The part texts belong together:
 * replaced is worded as the user's own statement, and resetTip then asks about starting the count
 * again. Advice differs by part, 180 hours for the side brush and filter, 300 for the roller.
 */
export const vi: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Cài đặt',
  'panel:offline': 'NGOẠI TUYẾN',
  'panel:offlineSince': 'Ngoại tuyến từ {{time}}',
  'panel:newVersion': 'MỚI',
  'panel:copy': 'Sao chép',
  'panel:updateFailedTip': 'Hãy đảm bảo rằng thiết bị đang bật và ở gần Wi-Fi của bạn.',
  'panel:resetBegun': 'Thiết bị đang được đặt lại. Thiết bị sẽ ngoại tuyến trong vài phút.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Pin',
  'panel:charging': 'Đang sạc',
  'panel:hasPassword': 'Có mật khẩu',
  'panel:wifiName': 'Tên mạng',
  'panel:passwordNotKept':
    'Thiết bị đã nhận thông tin mạng. Không lưu được mật khẩu mạng trên điện thoại này.',
  'panel:noRights': 'Không có quyền',
  'panel:seconds': '{{seconds}} giây',
  'panel:minutes': '{{minutes}} phút',
  'panel:hours': '{{hours}} giờ',
  'panel:hoursAndMinutes': '{{hours}} giờ {{minutes}} phút',
  'panel:memoryCard': 'Thẻ SD',
  'panel:unread': 'Chưa đọc',
  'panel:waiting': 'Đang chờ',
  'component:brightness': 'Mức âm thanh',

  // Time zone and date format
  'time:more': 'Xem thêm',
  'time:timeZone': 'Múi giờ',
  'time:dateFormat': 'Định dạng ngày',
  'time:dateFormatTip': 'Định dạng ngày chỉ thay đổi thời gian hiển thị khi xem trực tiếp và trong bản ghi.',

  // Robot vacuums
  'robot:forward': 'Tiến',
  'robot:left': 'Rẽ trái',
  'robot:right': 'Rẽ phải',

  // The voice of a device
  'voice:language': 'Ngôn ngữ',
  'voice:late': 'Thiết bị chưa tải xong ngôn ngữ này. Hãy thử lại sau.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Linh kiện hao mòn',
  'consumables:edgeBrush': 'Chổi cạnh',
  'consumables:rollerBrush': 'Chổi lăn',
  'consumables:filterElement': 'Bộ lọc',
  'consumables:edgeBrushTip':
    'Chổi cạnh quét bụi bẩn từ góc phòng đến chổi lăn. Chổi mòn dần khi dùng và làm sạch kém hơn. Hãy thay sau 180 giờ làm việc hoặc sớm hơn.',
  'consumables:rollerBrushTip':
    'Chổi lăn gom bụi bẩn trên sàn. Chổi mòn dần khi dùng và làm sạch kém hơn. Hãy thay sau 300 giờ làm việc hoặc sớm hơn.',
  'consumables:filterElementTip':
    'Bộ lọc giữ lại bụi. Bộ lọc bị tắc dần khi dùng và robot làm sạch kém hơn. Hãy thay sau 180 giờ làm việc hoặc sớm hơn.',
  'consumables:remaining': 'Còn {{percent}}%',
  'consumables:hoursLeft': 'Còn khoảng {{hours}} giờ',
  'consumables:replaced': 'Tôi đã thay',
  'consumables:resetTip': 'Bắt đầu đếm lại cho linh kiện này?',
  'consumables:reset': 'Đặt lại',
};

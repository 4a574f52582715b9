/*
 * Vietnamese wording for the device group panel. Unlike the snapshot service texts in the same
 * language, it spreads in no shared entries, so each key it offers is written out here.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The offline answer has no opening "yes" and states that online devices work as normal, so it
 * stands on its own. The labels for paler and stronger are comparatives and do not change with the
 * noun.
 */
export const vi: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Không phải thiết bị nào trong nhóm cũng hoạt động.',
  'groupControl:noActionTipDescription':
    'Khả năng của các thiết bị trong nhóm có thể khác nhau. Chỉ những thiết bị có hỗ trợ mới làm theo lệnh của bạn, hãy xem từng thiết bị để biết chúng hoạt động thế nào.',
  'groupControl:offlineTipTitle':
    'Tôi có điều khiển được các thiết bị còn lại khi có thiết bị ngoại tuyến không?',
  'groupControl:offlineTipDescription':
    'Các thiết bị trực tuyến không bị ảnh hưởng và vẫn điều khiển được bình thường.',
  'groupControl:ok': 'Đã hiểu',
  'groupControl:help': 'Nhóm hoạt động thế nào',

  // Controls
  'groupControl:brightness': 'Độ sáng',
  'groupControl:warmth': 'Nhiệt độ màu',
  'groupControl:power': 'Nguồn',
  'groupControl:color': 'Màu sắc',
  'groupControl:paler': 'Nhạt hơn',
  'groupControl:stronger': 'Đậm hơn',
};

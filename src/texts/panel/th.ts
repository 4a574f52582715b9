/*
 * Carries the Thai wording shown for a device: whether it is reachable, its network and battery,
 * how times appear, vacuum movement and the state of replaceable parts. It is pure data, one
 * string per key. Type-only imports tie its shape to the type of en at compile time and add
 * nothing to the running program.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Thai nouns do not change with number, so hoursLeft needs one string for 1 hour as for 5. Thai is
 * written without spaces between words, and the spaces inside the longer tips mark the breaks
 * between clauses or sentences, so removing them would run the advice together. The side brush tip
 * calls the other brush by the same word as its rollerBrush label, so the two should change
 * together. The 180 and 300 hour limits are literal text.
 */
export const th: Translation<typeof en> = {
  // Controls
  'panel:settings': 'การตั้งค่า',
  'panel:offline': 'ออฟไลน์',
  'panel:offlineSince': 'ออฟไลน์ตั้งแต่ {{time}}',
  'panel:newVersion': 'ใหม่',
  'panel:copy': 'คัดลอก',
  'panel:updateFailedTip': 'โปรดตรวจสอบว่าอุปกรณ์เปิดอยู่และอยู่ใกล้ Wi-Fi ของคุณ',
  'panel:resetBegun': 'กำลังรีเซ็ตอุปกรณ์ อุปกรณ์จะออฟไลน์สักครู่',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'แบตเตอรี่',
  'panel:charging': 'กำลังชาร์จ',
  'panel:hasPassword': 'มีรหัสผ่าน',
  'panel:wifiName': 'ชื่อเครือข่าย',
  'panel:passwordNotKept': 'อุปกรณ์ได้รับข้อมูลเครือข่ายแล้ว แต่เก็บรหัสผ่านไว้ในโทรศัพท์เครื่องนี้ไม่ได้',
  'panel:noRights': 'ไม่มีสิทธิ์',
  'panel:seconds': '{{seconds}} วินาที',
  'panel:minutes': '{{minutes}} นาที',
  'panel:hours': '{{hours}} ชม.',
  'panel:hoursAndMinutes': '{{hours}} ชม. {{minutes}} นาที',
  'panel:memoryCard': 'การ์ด SD',
  'panel:unread': 'ยังไม่ได้อ่าน',
  'panel:waiting': 'กำลังรอ',
  'component:brightness': 'ระดับเสียง',

  // Time zone and date format
  'time:more': 'เพิ่มเติม',
  'time:timeZone': 'เขตเวลา',
  'time:dateFormat': 'รูปแบบวันที่',
  'time:dateFormatTip': 'รูปแบบวันที่จะเปลี่ยนเฉพาะเวลาที่แสดงในภาพสดและในวิดีโอบันทึก',

  // Robot vacuums
  'robot:forward': 'เดินหน้า',
  'robot:left': 'เลี้ยวซ้าย',
  'robot:right': 'เลี้ยวขวา',

  // The voice of a device
  'voice:language': 'ภาษา',
  'voice:late': 'อุปกรณ์ยังโหลดภาษานี้ไม่เสร็จ โปรดลองอีกครั้งในภายหลัง',

  // Wearing parts of a robot vacuum
  'consumables:title': 'ชิ้นส่วนสิ้นเปลือง',
  'consumables:edgeBrush': 'แปรงข้าง',
  'consumables:rollerBrush': 'แปรงลูกกลิ้ง',
  'consumables:filterElement': 'ไส้กรอง',
  'consumables:edgeBrushTip':
    'แปรงข้างปัดฝุ่นจากมุมห้องไปยังแปรงลูกกลิ้ง เมื่อใช้ไปแปรงจะสึกและทำความสะอาดได้น้อยลง โปรดเปลี่ยนเมื่อทำงานครบ 180 ชั่วโมงหรือเร็วกว่านั้น',
  'consumables:rollerBrushTip':
    'แปรงลูกกลิ้งเก็บฝุ่นจากพื้น เมื่อใช้ไปแปรงจะสึกและทำความสะอาดได้น้อยลง โปรดเปลี่ยนเมื่อทำงานครบ 300 ชั่วโมงหรือเร็วกว่านั้น',
  'consumables:filterElementTip':
    'ไส้กรองกักเก็บฝุ่น เมื่อใช้ไปจะอุดตันและทำให้หุ่นยนต์ทำความสะอาดได้น้อยลง โปรดเปลี่ยนเมื่อทำงานครบ 180 ชั่วโมงหรือเร็วกว่านั้น',
  'consumables:remaining': 'เหลือ {{percent}}%',
  'consumables:hoursLeft': 'เหลือประมาณ {{hours}} ชั่วโมง',
  'consumables:replaced': 'เปลี่ยนแล้ว',
  'consumables:resetTip': 'เริ่มนับใหม่สำหรับชิ้นส่วนนี้หรือไม่',
  'consumables:reset': 'รีเซ็ต',
};

/*
 * Thai wording for the device group panel, covering its guide and its control labels.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Thai writes words without spaces between them, so the spaces here separate phrases and should
 * not be removed as stray ones. The offline title is a question even without a question mark,
 * because its closing words already ask "or not".
 */
export const th: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'อุปกรณ์ในกลุ่มทำงานไม่ครบทุกเครื่อง',
  'groupControl:noActionTipDescription':
    'ความสามารถของอุปกรณ์ในกลุ่มอาจต่างกัน เฉพาะอุปกรณ์ที่รองรับเท่านั้นที่จะตอบสนองต่อคำสั่งของคุณ โปรดดูที่อุปกรณ์ว่าทำงานอย่างไร',
  'groupControl:offlineTipTitle': 'หากมีอุปกรณ์ออฟไลน์ จะยังควบคุมอุปกรณ์ที่เหลือได้หรือไม่',
  'groupControl:offlineTipDescription': 'อุปกรณ์ที่ออนไลน์ไม่ได้รับผลกระทบและยังควบคุมได้ตามปกติ',
  'groupControl:ok': 'เข้าใจแล้ว',
  'groupControl:help': 'กลุ่มทำงานอย่างไร',

  // Controls
  'groupControl:brightness': 'ความสว่าง',
  'groupControl:warmth': 'อุณหภูมิสี',
  'groupControl:power': 'เปิด/ปิด',
  'groupControl:color': 'สี',
  'groupControl:paler': 'สีอ่อนลง',
  'groupControl:stronger': 'สีเข้มขึ้น',
};

/*
 * Thai wording for the about list, with its legal titles and version line.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Spaces set {{app}} and "Quvo" off from the Thai words, which are otherwise written together;
 * sentences end without a full stop.
 */
export const th: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'อัปเดต',
  'about:aboutListStr1': 'ให้คะแนน {{app}}',
  'about:aboutListStr2': 'มีอะไรใหม่',
  'about:aboutListStr3': 'ให้คำแนะนำแก่เรา',
  'about:aboutListStr4': 'สัญญาอนุญาตโอเพนซอร์ส',
  'about:aboutListStr5': 'ข้อตกลงการลงทะเบียน {{app}}',
  'about:aboutListStr6': 'นโยบายความเป็นส่วนตัวของ {{app}}',
  'about:aboutListStr7': '© Quvo สงวนลิขสิทธิ์ทั้งหมด',
  'about:aboutListStr9': 'เวอร์ชัน: {{version}}',
  'about:aboutListStr10': 'เป็นเวอร์ชันล่าสุดแล้ว',
  'about:aboutListStr11': 'อัปเดตแอป',
};

/*
 * Traditional Chinese wording for the about list, with its legal titles and version line.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Spaces set {{app}} off from the characters beside it, while the full-width colon needs none
 * after it.
 */
export const zh_TW: Translation<typeof en> = {
  // List
  'about:aboutListStr0': '更新',
  'about:aboutListStr1': '為 {{app}} 評分',
  'about:aboutListStr2': '新功能',
  'about:aboutListStr3': '提供建議',
  'about:aboutListStr4': '開放原始碼授權',
  'about:aboutListStr5': '{{app}} 註冊協議',
  'about:aboutListStr6': '{{app}} 隱私權政策',
  'about:aboutListStr7': '© Quvo。保留所有權利。',
  'about:aboutListStr9': '版本：{{version}}',
  'about:aboutListStr10': '已是最新版本。',
  'about:aboutListStr11': '應用程式更新',
};

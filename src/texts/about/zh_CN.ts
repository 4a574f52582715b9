/*
 * Simplified Chinese wording for the about list, with its legal titles and version line.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * {{app}} joins the characters around it without spaces, and the version line uses a full-width
 * colon.
 */
export const zh_CN: Translation<typeof en> = {
  'about:aboutListStr0': '更新',
  'about:aboutListStr1': '评价{{app}}',
  'about:aboutListStr2': '新功能',
  'about:aboutListStr3': '意见反馈',
  'about:aboutListStr4': '开源许可',
  'about:aboutListStr5': '{{app}}注册协议',
  'about:aboutListStr6': '{{app}}隐私政策',
  'about:aboutListStr7': '© Quvo。保留所有权利。',
  'about:aboutListStr9': '版本：{{version}}',
  'about:aboutListStr10': '当前已是最新版本',
  'about:aboutListStr11': '应用更新',
};

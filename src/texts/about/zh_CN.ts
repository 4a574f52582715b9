import type { Translation } from '../translation';
import type { en } from './en';

export const zh_CN: Translation<typeof en> = {
  'about:aboutListStr0': '更新',
  'about:aboutListStr1': '评价Quvo Life',
  'about:aboutListStr2': '新功能',
  'about:aboutListStr3': '意见反馈',
  'about:aboutListStr4': '开源许可',
  'about:aboutListStr5': 'Quvo Life注册协议',
  'about:aboutListStr6': 'Quvo Life隐私政策',
  'about:aboutListStr7': '© Quvo。保留所有权利。',
  'about:aboutListStr9': '版本：{{version}}',
  'about:aboutListStr10': '当前已是最新版本',
  'about:aboutListStr11': '应用更新',
};

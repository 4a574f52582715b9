import { zh_CN as common } from '../common/zh_CN';
import type { Translation } from '../translation';
import type { en } from './en';

export const zh_CN: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.ok': '确定',
  'button.cancel': '取消',
  'commont.tip.text': '提示',
  common_today: '今日',
  common_login: '登录',
  common_login_tips: '登录后体验更多功能',
  common_item_deleted: '该资源已被删除',

  'service.device.sharing': '设备共享',
  'service.introduce.faq': '常见问题',
  'inspection.check.video': '画面检测',
};

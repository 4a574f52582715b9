import { zh_TW as common } from '../common/zh_TW';
import type { Translation } from '../translation';
import type { en } from './en';

export const zh_TW: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': '注意事項',
  'component:cancel': '取消',
  'component:confirm': '確認',
  'component:save': '保存',
  'component:delete': '刪除',
  'component:refresh': '重新整理',
  'component:loading': '載入中',
  'component:none': '暫無消息',
  'component:networkError': '網路錯誤。',
  'component:network_error': '網路錯誤，請稍後再試。',
  'common:saveSuccess': '保存成功',
  'common:exit': '離開',
  'common:unsaved': '您的設定尚未保存。確定要離開嗎？',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': '此裝置已在您加入的家庭中。',
  'component:message_personal_join_home_already_joined_toast': '此成員已在您的家庭中。',
  'share:userNotExist': '找不到使用者',

  // Names
  name_signs: '名稱不能包含以下符號：{{signs}}',
  name_letters: '名稱可以包含拉丁字母、漢字、數字、空格和 {{signs}}',
  name_length: '名稱過長，最多 {{number}} 個字元。',

  // State of a device
  'help:offlineTip': '離線',

  // Units beside the numbers of a wheel
  'timing:hour': '時',
  'timing:minute': '分',

  // Days, as a calendar heads its columns
  'common:sun': '週日',
  'common:mon': '週一',
  'common:tue': '週二',
  'common:wed': '週三',
  'common:thu': '週四',
  'common:fri': '週五',
  'common:sat': '週六',
};

import { zh_TW as common } from '../common/zh_TW';
import type { Translation } from '../translation';
import type { en } from './en';

export const zh_TW: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': '取消',
  'component:confirm': '確認',
  'component:refresh': '重新整理',
  common_no_devices: '沒有裝置',
  'common:selectAll': '全選',
  'component:loading': '載入中',
  'component:none': '暫無消息',
  'component:networkError': '網路錯誤。',
  'component:network_error': '網路錯誤，請稍後再試。',
  'common:saveSuccess': '保存成功',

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
  device_gone: '此裝置已不在您的帳戶中。',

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

  // People, their accounts, and what they are invited to
  'share:phone': '手機號碼',
  'share:email': '電子郵件',
  'share:wrongPhone': '請輸入正確的手機號碼',
  'share:wrongEmail': '電子郵件地址無效',
  'share:region': '國家/地區',
  'share:alreadyInvited': '邀請已傳送',
  'share:inviteFailed': '邀請失敗',
  'share:accept': '接受',
  'share:accepted': '已接受',
  'share:expired': '邀請已過期',
  'share:askToDisinvite': '確定要撤回邀請嗎？',
  'share:disinvited': '已撤回邀請',
  'share:disinviteFailed': '無法撤回邀請',
  'share:userGone': '此使用者不存在',
  'share:tooManyRequests': '傳送的請求過多，請明天再試。',
  'share:sharedBy': '分享人：{{name}}',
};

import { zh_CN as common } from '../common/zh_CN';
import type { Translation } from '../translation';
import type { en } from './en';

export const zh_CN: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': '取消',
  'component:confirm': '确定',
  'component:refresh': '刷新',
  common_no_devices: '暂无设备',
  'common:selectAll': '全选',
  'component:loading': '请稍候',
  'component:none': '暂无内容',
  'component:networkError': '操作失败请检查网络',
  'component:network_error': '网络不给力，请稍后再试',
  'common:saveSuccess': '保存成功',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': '该设备已在您加入的家庭中',
  'component:message_personal_join_home_already_joined_toast': '该成员已在您的家庭中',
  'share:userNotExist': '用户不存在',

  // Names
  name_signs: '名称不能包含以下符号：{{signs}}',
  name_letters: '名称可以包含拉丁字母、汉字、数字、空格和 {{signs}}',
  name_length: '名称过长，最多 {{number}} 个字符。',

  // State of a device
  'help:offlineTip': '设备已离线',
  device_gone: '该设备已不在您的账号中',

  // Units beside the numbers of a wheel
  'timing:hour': '小时',
  'timing:minute': '分钟',

  // Days, as a calendar heads its columns
  'common:sun': '周日',
  'common:mon': '周一',
  'common:tue': '周二',
  'common:wed': '周三',
  'common:thu': '周四',
  'common:fri': '周五',
  'common:sat': '周六',

  // People, their accounts, and what they are invited to
  'share:phone': '手机号',
  'share:email': '邮箱',
  'share:wrongPhone': '请输入正确的手机号',
  'share:wrongEmail': '邮箱地址无效',
  'share:region': '国家/地区',
  'share:alreadyInvited': '邀请已发送',
  'share:inviteFailed': '邀请失败',
  'share:accept': '接受',
  'share:accepted': '已接受',
  'share:expired': '邀请已过期',
  'share:askToDisinvite': '确定撤回邀请吗？',
  'share:disinvited': '已撤回邀请',
  'share:disinviteFailed': '撤回邀请失败',
  'share:userGone': '该用户不存在',
  'share:tooManyRequests': '请求次数过多，请明天再试',
  'share:sharedBy': '分享来自{{name}}',
};

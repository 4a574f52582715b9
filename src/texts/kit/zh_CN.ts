import { zh_CN as common } from '../common/zh_CN';
import type { Translation } from '../translation';
import type { en } from './en';

export const zh_CN: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': '提示',
  'component:cancel': '取消',
  'component:confirm': '确定',
  'component:save': '保存',
  'component:delete': '删除',
  'component:refresh': '刷新',
  'component:loading': '请稍候',
  'component:none': '暂无内容',
  'component:networkError': '操作失败请检查网络',
  'component:network_error': '网络不给力，请稍后再试',
  'common:saveSuccess': '保存成功',
  'common:exit': '退出',
  'common:unsaved': '设置尚未保存，确定退出吗？',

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
};

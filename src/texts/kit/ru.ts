/*
 * Builds the Russian table of shared interface texts by laying its own entries over those of the
 * common Russian table. The common import is a real value, read once when the module loads, while
 * the two type imports are erased and only let the compiler hold the table against the shape of
 * the English one. The entries are plain strings, some with slots in double braces.
 */
import { ru as common } from '../common/ru';
import type { Translation } from '../translation';
import type { en } from './en';

export const ru: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Отмена',
  'component:confirm': 'Подтвердить',
  'component:refresh': 'Обновить',
  common_no_devices: 'Нет устройств',
  'common:selectAll': 'Выбрать все',
  'component:loading': 'Загрузка',
  'component:none': 'Ничего нет',
  'component:networkError': 'Сетевая ошибка.',
  'component:network_error': 'Сетевая ошибка. Повторите попытку позже.',
  'common:saveSuccess': 'Сохранение выполнено.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Это устройство уже есть в доме, к которому вы присоединились.',
  'component:message_personal_join_home_already_joined_toast': 'Этот участник уже есть в вашем доме.',
  'share:userNotExist': 'Пользователь не найден',

  // Names
  name_signs: 'В названии не может быть этих знаков: {{signs}}',
  name_letters: 'В названии могут быть латинские буквы, китайские иероглифы, цифры, пробелы и {{signs}}',
  name_length: 'Это название слишком длинное. Наибольшее число знаков: {{number}}.',

  // State of a device
  'help:offlineTip': 'Не в сети',
  device_gone: 'Этого устройства больше нет в вашем аккаунте.',

  // Units beside the numbers of a wheel
  'timing:hour': 'ч',
  'timing:minute': 'мин',

  // Days, as a calendar heads its columns
  'common:sun': 'Вс',
  'common:mon': 'Пн',
  'common:tue': 'Вт',
  'common:wed': 'Ср',
  'common:thu': 'Чт',
  'common:fri': 'Пт',
  'common:sat': 'Сб',

  // People, their accounts, and what they are invited to
  'share:phone': 'Номер телефона',
  'share:email': 'Эл. почта',
  'share:wrongPhone': 'Введите верный номер мобильного телефона',
  'share:wrongEmail': 'Неверный адрес эл.\u00a0почты',
  'share:region': 'Регион',
  'share:alreadyInvited': 'Приглашение отправлено',
  'share:inviteFailed': 'Не удалось пригласить',
  'share:accept': 'Принять',
  'share:accepted': 'Принято',
  'share:expired': 'Срок приглашения истек',
  'share:askToDisinvite': 'Отозвать приглашение?',
  'share:disinvited': 'Приглашение отозвано',
  'share:disinviteFailed': 'Не удалось отозвать приглашение',
  'share:userGone': 'Такого пользователя нет',
  'share:tooManyRequests': 'Слишком много запросов. Повторите попытку завтра.',
  'share:sharedBy': 'Доступ от {{name}}',
};

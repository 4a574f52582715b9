import type { Translation } from '../translation';
import type { en } from './en';

export const ru: Translation<typeof en> = {
  tab_back_to_app: 'Назад в приложение',

  // Buttons beside a number
  number_less: 'Меньше',
  number_more: 'Больше',

  // Sending a page to people of the chat app
  share_to_friend: 'Другу в чат',
  share_to_timeline: 'В ленту чата',
  share_no_app: 'Приложение для чата не установлено.',

  // State of a device
  device_online: 'В сети',
  device_on: 'ВКЛ',
  device_off: 'ВЫКЛ',
  device_need_help: 'Нужна помощь',
  device_event: 'Произошло событие',
  device_turns_on: 'Включится через {{hours}} ч {{minutes}} мин {{seconds}} с',
  device_turns_off: 'Выключится через {{hours}} ч {{minutes}} мин {{seconds}} с',

  // A time of day at which something begins or ends
  period_from: 'С',
  period_to: 'До',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const bg: Translation<typeof en> = {
  tab_back_to_app: 'Назад към приложението',

  // Buttons beside a number
  number_less: 'По-малко',
  number_more: 'Повече',

  // Sending a page to people of the chat app
  share_to_friend: 'На приятел в чата',
  share_to_timeline: 'В хронологията на чата',
  share_no_app: 'Приложението за чат не е инсталирано.',

  // State of a device
  device_online: 'Онлайн',
  device_on: 'ВКЛ.',
  device_off: 'ИЗКЛ.',
  device_need_help: 'Нужна ми е помощ',
  device_event: 'Възникна събитие',
  device_turns_on: 'Включва се след {{hours}} ч {{minutes}} мин {{seconds}} с',
  device_turns_off: 'Изключва се след {{hours}} ч {{minutes}} мин {{seconds}} с',

  // A time of day at which something begins or ends
  period_from: 'От',
  period_to: 'До',
};

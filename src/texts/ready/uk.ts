import type { Translation } from '../translation';
import type { en } from './en';

export const uk: Translation<typeof en> = {
  tab_back_to_app: 'Назад до застосунку',

  // Buttons beside a number
  number_less: 'Менше',
  number_more: 'Більше',

  // Sending a page to people of the chat app
  share_to_friend: 'Другові в чат',
  share_to_timeline: 'У стрічку чату',
  share_no_app: 'Застосунок для чату не встановлено.',

  // State of a device
  device_online: 'У мережі',
  device_on: 'УВІМК.',
  device_off: 'ВИМК.',
  device_need_help: 'Потрібна допомога',
  device_event: 'Сталася подія',
  device_turns_on: 'Увімкнеться через {{hours}} год {{minutes}} хв {{seconds}} с',
  device_turns_off: 'Вимкнеться через {{hours}} год {{minutes}} хв {{seconds}} с',

  // A time of day at which something begins or ends
  period_from: 'З',
  period_to: 'До',
};

/*
 * Gives the Russian wording for a device's control panel: its status and Wi-Fi labels, durations,
 * time and date settings, steering of robot vacuums, the spoken language and the care of wearing
 * parts. It is one flat table of text by key, with no logic. Both imports are type-only and vanish
 * at compile time, so loading this module pulls in neither of them.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The annotation has the compiler check this table against the type of en. Names in double braces
 * are slots for values and must keep their spelling, though they may move within a sentence: hours
 * 2 and minutes 5 read "2 ч 5 мин". The short "ч" does not inflect, so one string for hoursLeft
 * suits 1, 3 or 5 hours. Pronouns in the brush and filter tips follow the noun's gender ("ее" for
 * щетка, "его" for фильтр), so renaming a part means rewording its tip.
 */
export const ru: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Настройки',
  'panel:offline': 'НЕ В СЕТИ',
  'panel:offlineSince': 'Не в сети с {{time}}',
  'panel:newVersion': 'НОВОЕ',
  'panel:copy': 'Копировать',
  'panel:updateFailedTip': 'Убедитесь, что устройство включено и находится рядом с вашей сетью Wi-Fi.',
  'panel:resetBegun': 'Выполняется сброс устройства. Несколько минут оно будет не в сети.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Аккумулятор',
  'panel:charging': 'Заряжается',
  'panel:hasPassword': 'С паролем',
  'panel:wifiName': 'Имя сети',
  'panel:passwordNotKept':
    'Устройство получило данные сети. Сохранить ее пароль на этом телефоне не удалось.',
  'panel:noRights': 'Нет прав',
  'panel:seconds': '{{seconds}} с',
  'panel:minutes': '{{minutes}} мин',
  'panel:hours': '{{hours}} ч',
  'panel:hoursAndMinutes': '{{hours}} ч {{minutes}} мин',
  'panel:memoryCard': 'SD-карта',
  'panel:unread': 'Не прочитано',
  'panel:waiting': 'Ожидание',
  'component:brightness': 'Уровень звука',

  // Time zone and date format
  'time:more': 'Еще',
  'time:timeZone': 'Часовой пояс',
  'time:dateFormat': 'Формат даты',
  'time:dateFormatTip': 'Формат даты меняет только время в прямом эфире и в записях.',

  // Robot vacuums
  'robot:forward': 'Вперед',
  'robot:left': 'Повернуть налево',
  'robot:right': 'Повернуть направо',

  // The voice of a device
  'voice:language': 'Язык',
  'voice:late': 'Устройство еще не загрузило этот язык. Повторите попытку позже.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Расходные детали',
  'consumables:edgeBrush': 'Боковая щетка',
  'consumables:rollerBrush': 'Основная щетка',
  'consumables:filterElement': 'Фильтр',
  'consumables:edgeBrushTip':
    'Боковая щетка выметает грязь из углов к основной щетке. Со временем она изнашивается и чистит хуже. Меняйте ее через 180 часов работы или раньше.',
  'consumables:rollerBrushTip':
    'Основная щетка собирает грязь с пола. Со временем она изнашивается и чистит хуже. Меняйте ее через 300 часов работы или раньше.',
  'consumables:filterElementTip':
    'Фильтр задерживает пыль. Со временем он забивается, и робот чистит хуже. Меняйте его через 180 часов работы или раньше.',
  'consumables:remaining': 'Осталось {{percent}}%',
  'consumables:hoursLeft': 'Осталось около {{hours}} ч',
  'consumables:replaced': 'Деталь заменена',
  'consumables:resetTip': 'Начать отсчет для этой детали заново?',
  'consumables:reset': 'Сбросить',
};

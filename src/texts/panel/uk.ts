/*
 * Offers the Ukrainian panel texts, among them connection notices, short units of time, advice on
 * the date format, vacuum directions and guidance on replacing brushes and the filter. The module
 * exports one table and runs no other code. Since its imports are types, it can be loaded without
 * bringing in the modules they name.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The unit "год" is an abbreviation that stays the same after any number, so hoursLeft gets by
 * with one string: 1, 3 and 5 all fit. Hours 1 and minutes 20 read "1 год 20 хв". In the tips "її"
 * refers to щітка and "його" to фільтр, and passwordNotKept uses "її" for the network named in its
 * first sentence, so changing those nouns can break the grammar. component:brightness holds the
 * label for sound level, whatever its key suggests.
 */
export const uk: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Налаштування',
  'panel:offline': 'НЕ В МЕРЕЖІ',
  'panel:offlineSince': 'Не в мережі з {{time}}',
  'panel:newVersion': 'НОВЕ',
  'panel:copy': 'Копіювати',
  'panel:updateFailedTip': 'Переконайтеся, що пристрій увімкнено і він поруч із вашою мережею Wi-Fi.',
  'panel:resetBegun': 'Виконується скидання пристрою. Кілька хвилин він буде не в мережі.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Акумулятор',
  'panel:charging': 'Заряджається',
  'panel:hasPassword': 'З паролем',
  'panel:wifiName': 'Назва мережі',
  'panel:passwordNotKept': 'Пристрій отримав дані мережі. Зберегти її пароль на цьому телефоні не вдалося.',
  'panel:noRights': 'Немає прав',
  'panel:seconds': '{{seconds}} с',
  'panel:minutes': '{{minutes}} хв',
  'panel:hours': '{{hours}} год',
  'panel:hoursAndMinutes': '{{hours}} год {{minutes}} хв',
  'panel:memoryCard': 'SD-картка',
  'panel:unread': 'Не прочитано',
  'panel:waiting': 'Очікування',
  'component:brightness': 'Рівень звуку',

  // Time zone and date format
  'time:more': 'Ще',
  'time:timeZone': 'Часовий пояс',
  'time:dateFormat': 'Формат дати',
  'time:dateFormatTip': 'Формат дати змінює лише час у прямому ефірі та в записах.',

  // Robot vacuums
  'robot:forward': 'Уперед',
  'robot:left': 'Повернути ліворуч',
  'robot:right': 'Повернути праворуч',

  // The voice of a device
  'voice:language': 'Мова',
  'voice:late': 'Пристрій ще не завантажив цю мову. Спробуйте ще раз пізніше.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Витратні деталі',
  'consumables:edgeBrush': 'Бічна щітка',
  'consumables:rollerBrush': 'Основна щітка',
  'consumables:filterElement': 'Фільтр',
  'consumables:edgeBrushTip':
    'Бічна щітка вимітає бруд із кутів до основної щітки. З часом вона зношується і чистить гірше. Міняйте її через 180 годин роботи або раніше.',
  'consumables:rollerBrushTip':
    'Основна щітка збирає бруд із підлоги. З часом вона зношується і чистить гірше. Міняйте її через 300 годин роботи або раніше.',
  'consumables:filterElementTip':
    'Фільтр затримує пил. З часом він забивається, і робот чистить гірше. Міняйте його через 180 годин роботи або раніше.',
  'consumables:remaining': 'Залишилося {{percent}}%',
  'consumables:hoursLeft': 'Залишилося близько {{hours}} год',
  'consumables:replaced': 'Деталь замінено',
  'consumables:resetTip': 'Почати відлік для цієї деталі заново?',
  'consumables:reset': 'Скинути',
};

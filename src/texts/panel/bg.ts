/*
 * Holds the Bulgarian texts for the device panel, from status words and durations to the upkeep of
 * a robot vacuum. Nothing is spread in, so the entries written here are the whole table. Both
 * imports are types, which leaves the module without run-time dependencies from them; the compiler
 * uses them to match the table to the English one.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * consumables:hoursLeft is an object of plural forms because the verb changes too: 1 takes 'Остава
 * около 1 ч', 5 takes 'Остават около 5 ч'. The form for one has the digit written in, so it suits
 * a count of 1 alone. The 180 and 300 hours in the tips are plain text, not slots, so a new limit
 * means editing the sentence in each language. The key component:brightness carries the wording
 * for sound level here; go by the text when reusing it.
 */
export const bg: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Настройки',
  'panel:offline': 'ОФЛАЙН',
  'panel:offlineSince': 'Офлайн от {{time}}',
  'panel:newVersion': 'НОВО',
  'panel:copy': 'Копиране',
  'panel:updateFailedTip': 'Проверете дали устройството е включено и е близо до вашата Wi-Fi мрежа.',
  'panel:resetBegun': 'Устройството се нулира. То ще бъде офлайн няколко минути.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Батерия',
  'panel:charging': 'Зарежда се',
  'panel:hasPassword': 'С парола',
  'panel:wifiName': 'Име на мрежата',
  'panel:passwordNotKept':
    'Устройството получи данните за мрежата. Паролата ѝ не можа да се запази на този телефон.',
  'panel:noRights': 'Няма права',
  'panel:seconds': '{{seconds}} с',
  'panel:minutes': '{{minutes}} мин',
  'panel:hours': '{{hours}} ч',
  'panel:hoursAndMinutes': '{{hours}} ч {{minutes}} мин',
  'panel:memoryCard': 'SD карта',
  'panel:unread': 'Непрочетено',
  'panel:waiting': 'Изчаква се',
  'component:brightness': 'Ниво на звука',

  // Time zone and date format
  'time:more': 'Още',
  'time:timeZone': 'Часова зона',
  'time:dateFormat': 'Формат на датата',
  'time:dateFormatTip': 'Форматът на датата променя само часа във видеото на живо и в записите.',

  // Robot vacuums
  'robot:forward': 'Напред',
  'robot:left': 'Завиване наляво',
  'robot:right': 'Завиване надясно',

  // The voice of a device
  'voice:language': 'Език',
  'voice:late': 'Устройството още не е заредило този език. Опитайте отново по-късно.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Износващи се части',
  'consumables:edgeBrush': 'Странична четка',
  'consumables:rollerBrush': 'Основна четка',
  'consumables:filterElement': 'Филтър',
  'consumables:edgeBrushTip':
    'Страничната четка измита мръсотията от ъглите към основната четка. С времето се износва и почиства по-зле. Сменете я след 180 часа работа или по-рано.',
  'consumables:rollerBrushTip':
    'Основната четка събира мръсотията от пода. С времето се износва и почиства по-зле. Сменете я след 300 часа работа или по-рано.',
  'consumables:filterElementTip':
    'Филтърът задържа праха. С времето се запушва и роботът почиства по-зле. Сменете го след 180 часа работа или по-рано.',
  'consumables:remaining': 'Остават {{percent}}%',
  'consumables:hoursLeft': { one: 'Остава около 1 ч', other: 'Остават около {{hours}} ч' },
  'consumables:replaced': 'Частта е сменена',
  'consumables:resetTip': 'Да започне ли броенето за тази част отначало?',
  'consumables:reset': 'Нулиране',
};

/*
 * Builds the Bulgarian table for wording that many screens share, such as dialogs, name rules,
 * weekdays and invitations. The shared Bulgarian strings are imported as a value because they are
 * copied into the result, whereas the English table and the Translation type serve only the
 * compiler. The outcome is one flat object, ready once the module has loaded.
 */
import { bg as common } from '../common/bg';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The spread has to stay first: in an object literal a later key wins, so an entry below replaces
 * one of the same key from common, and moving the spread to the end would reverse that. Slots in
 * double braces must keep their English names while their place in the sentence may shift. With
 * number 20, name_length is meant to read 'Позволени са най-много 20 знака.' The weekdays are kept
 * to two letters because they head calendar columns.
 */
export const bg: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Отказ',
  'component:confirm': 'Потвърждение',
  'component:refresh': 'Обновяване',
  common_no_devices: 'Няма устройства',
  'common:selectAll': 'Избор на всички',
  'component:loading': 'Зареждане',
  'component:none': 'Няма нищо',
  'component:networkError': 'Грешка в мрежата.',
  'component:network_error': 'Грешка в мрежата. Опитайте отново по-късно.',
  'common:saveSuccess': 'Запазено.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Това устройство вече е в дома, към който се присъединихте.',
  'component:message_personal_join_home_already_joined_toast': 'Този член вече е във вашия дом.',
  'share:userNotExist': 'Потребителят не е намерен',

  // Names
  name_signs: 'Името не може да съдържа тези знаци: {{signs}}',
  name_letters: 'Името може да съдържа латински букви, китайски йероглифи, цифри, интервали и {{signs}}',
  name_length: 'Това име е твърде дълго. Позволени са най-много {{number}} знака.',

  // State of a device
  'help:offlineTip': 'Офлайн',
  device_gone: 'Това устройство вече не е във вашия акаунт.',

  // Units beside the numbers of a wheel
  'timing:hour': 'ч',
  'timing:minute': 'мин',

  // Days, as a calendar heads its columns
  'common:sun': 'Нд',
  'common:mon': 'Пн',
  'common:tue': 'Вт',
  'common:wed': 'Ср',
  'common:thu': 'Чт',
  'common:fri': 'Пт',
  'common:sat': 'Сб',

  // People, their accounts, and what they are invited to
  'share:phone': 'Телефонен номер',
  'share:email': 'Имейл',
  'share:wrongPhone': 'Въведете правилен номер на мобилен телефон',
  'share:wrongEmail': 'Невалиден имейл адрес',
  'share:region': 'Регион',
  'share:alreadyInvited': 'Поканата е изпратена',
  'share:inviteFailed': 'Поканата не бе изпратена',
  'share:accept': 'Приемане',
  'share:accepted': 'Прието',
  'share:expired': 'Поканата е изтекла',
  'share:askToDisinvite': 'Искате ли да отмените поканата?',
  'share:disinvited': 'Поканата е отменена',
  'share:disinviteFailed': 'Поканата не можа да се отмени',
  'share:userGone': 'Няма такъв потребител',
  'share:tooManyRequests': 'Твърде много заявки. Опитайте отново утре.',
  'share:sharedBy': 'Споделено от {{name}}',
};

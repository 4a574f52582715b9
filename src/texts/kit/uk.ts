/*
 * Provides the Ukrainian wording for the shared parts of the interface, with the common Ukrainian
 * table as its base. Control flow is limited to evaluating one object literal: the base is copied
 * first, then the entries below are set in order. Code that shows a text with a slot has to supply
 * the value, because the strings here are stored with their slots unfilled.
 */
import { uk as common } from '../common/uk';
import type { Translation } from '../translation';
import type { en } from './en';

export const uk: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Скасувати',
  'component:confirm': 'Підтвердити',
  'component:refresh': 'Оновити',
  common_no_devices: 'Немає пристроїв',
  'common:selectAll': 'Вибрати все',
  'component:loading': 'Завантаження',
  'component:none': 'Нічого немає',
  'component:networkError': 'Помилка мережі.',
  'component:network_error': 'Помилка мережі. Спробуйте ще раз пізніше.',
  'common:saveSuccess': 'Збережено.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Цей пристрій уже є в домі, до якого ви приєдналися.',
  'component:message_personal_join_home_already_joined_toast': 'Цей учасник уже є у вашому домі.',
  'share:userNotExist': 'Користувача не знайдено',

  // Names
  name_signs: 'Назва не може містити таких знаків: {{signs}}',
  name_letters: 'Назва може містити латинські літери, китайські ієрогліфи, цифри, пробіли та {{signs}}',
  name_length: 'Ця назва задовга. Найбільша кількість знаків: {{number}}.',

  // State of a device
  'help:offlineTip': 'Не в мережі',
  device_gone: 'Цього пристрою більше немає у вашому обліковому записі.',

  // Units beside the numbers of a wheel
  'timing:hour': 'год',
  'timing:minute': 'хв',

  // Days, as a calendar heads its columns
  'common:sun': 'Нд',
  'common:mon': 'Пн',
  'common:tue': 'Вт',
  'common:wed': 'Ср',
  'common:thu': 'Чт',
  'common:fri': 'Пт',
  'common:sat': 'Сб',

  // People, their accounts, and what they are invited to
  'share:phone': 'Номер телефону',
  'share:email': 'Ел. пошта',
  'share:wrongPhone': 'Введіть правильний номер мобільного телефону',
  'share:wrongEmail': 'Неправильна адреса ел.\u00a0пошти',
  'share:region': 'Регіон',
  'share:alreadyInvited': 'Запрошення надіслано',
  'share:inviteFailed': 'Не вдалося запросити',
  'share:accept': 'Прийняти',
  'share:accepted': 'Прийнято',
  'share:expired': 'Термін дії запрошення минув',
  'share:askToDisinvite': 'Відкликати запрошення?',
  'share:disinvited': 'Запрошення відкликано',
  'share:disinviteFailed': 'Не вдалося відкликати запрошення',
  'share:userGone': 'Такого користувача немає',
  'share:tooManyRequests': 'Забагато запитів. Спробуйте ще раз завтра.',
  'share:sharedBy': 'Доступ від {{name}}',
};

import { uk as common } from '../common/uk';
import type { Translation } from '../translation';
import type { en } from './en';

export const uk: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Увага',
  'component:cancel': 'Скасувати',
  'component:confirm': 'Підтвердити',
  'component:save': 'Зберегти',
  'component:delete': 'Видалити',
  'component:refresh': 'Оновити',
  'component:loading': 'Завантаження',
  'component:none': 'Нічого немає',
  'component:networkError': 'Помилка мережі.',
  'component:network_error': 'Помилка мережі. Спробуйте ще раз пізніше.',
  'common:saveSuccess': 'Збережено.',
  'common:exit': 'Вийти',
  'common:unsaved': 'Налаштування не збережено. Вийти?',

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
};

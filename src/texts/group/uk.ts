/*
 * Ukrainian wording for the device group panel, with the guide texts and the control labels side
 * by side in one flat object.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The labels for paler and stronger are comparatives that do not depend on the gender of the
 * colour word. The offline answer begins with "yes" and would lose its sense under a title that is
 * not a question.
 */
export const uk: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Реагують не всі пристрої групи.',
  'groupControl:noActionTipDescription':
    'Можливості пристроїв у групі можуть різнитися. На команди реагують лише ті, які їх підтримують. Що вміє кожен пристрій, дивіться в ньому самому.',
  'groupControl:offlineTipTitle': 'Чи можна керувати рештою пристроїв, якщо деякі не в мережі?',
  'groupControl:offlineTipDescription': 'Так. Пристрої, які в мережі, працюють як завжди.',
  'groupControl:ok': 'Зрозуміло',
  'groupControl:help': 'Як працює група',

  // Controls
  'groupControl:brightness': 'Яскравість',
  'groupControl:warmth': 'Колірна температура',
  'groupControl:power': 'Живлення',
  'groupControl:color': 'Колір',
  'groupControl:paler': 'Блідіше',
  'groupControl:stronger': 'Насиченіше',
};

import type { PhoneSettings } from '../phone';
import type { World } from '../world';
import { element } from './deskElement';

type Setting = keyof PhoneSettings;
type Choices = [value: PhoneSettings[Setting], label: string][];

const languages =
  'ar bg cs da de en-GB es fi fr he-IL hu id-ID it ja ko nl pl pt-BR ro ru sk sr sv th tr uk vi zh-CN zh-HK';
const countries = 'BR CN DE ES FR GB IN IT JP KH SA TH US VN';

const named = (type: 'language' | 'region', codes: string): Choices => {
  const names = new Intl.DisplayNames('en', { type });
  const choices = codes.split(' ').map((code): Choices[number] => [code, names.of(code) ?? code]);
  return choices.sort(([, one], [, other]) => one.localeCompare(other));
};

const switches: [Setting, string, Choices][] = [
  [
    'system',
    'System',
    [
      ['android', 'Android'],
      ['ios', 'iOS'],
    ],
  ],
  [
    'width',
    'Width',
    [
      [320, '320'],
      [390, '390'],
      [430, '430'],
    ],
  ],
  [
    'darkMode',
    'Appearance',
    [
      [false, 'Light'],
      [true, 'Dark'],
    ],
  ],
  [
    'fontScale',
    'Font size',
    [
      [1, '100 %'],
      [1.3, '130 %'],
      [2, '200 %'],
    ],
  ],
  [
    'mainland',
    'Edition',
    [
      [false, 'Overseas'],
      [true, 'Mainland'],
    ],
  ],
  [
    'offline',
    'Network',
    [
      [false, 'Online'],
      [true, 'Offline'],
    ],
  ],
  [
    'wallet',
    'MoMo wallet',
    [
      [true, 'Installed'],
      [false, 'Missing'],
    ],
  ],
  ['language', 'Language', named('language', languages)],
  ['country', 'Country', named('region', countries)],
];

/** A setting takes effect while a module runs, or it needs the module to start again. */
const takesEffectAtOnce: Setting[] = ['width', 'offline'];

/** The switches that a host has. They survive a reload of the page, but not of the world. */
export function createSwitches(world: World, form: HTMLElement, startAgain: () => void) {
  const kept = sessionStorage.getItem('phone');
  if (kept) Object.assign(world.phone, JSON.parse(kept));

  const controls = switches.map(([setting, title, choices]) => {
    const change = (value: PhoneSettings[Setting]) => {
      Object.assign(world.phone, { [setting]: value });
      sessionStorage.setItem('phone', JSON.stringify(world.phone));
      if (!takesEffectAtOnce.includes(setting)) startAgain();
    };
    const control =
      choices.length > 3 ? selection(title, choices, change) : segments(setting, title, choices, change);
    form.append(control.field);
    return () => control.show(world.phone[setting]);
  });
  const reset = element('button', { type: 'button' }, 'Start over');
  reset.addEventListener('click', () => {
    sessionStorage.clear();
    world.reset();
  });
  form.append(reset);

  /** Shows the settings as they are, whoever changed them. */
  return () => {
    for (const show of controls) show();
  };
}

type Change = (value: PhoneSettings[Setting]) => void;

function selection(title: string, choices: Choices, change: Change) {
  const select = element('select');
  for (const [, label] of choices) select.add(new Option(label));
  select.addEventListener('change', () => change(choices[select.selectedIndex][0]));
  return {
    field: element('label', {}, title, select),
    show(value: PhoneSettings[Setting]) {
      select.selectedIndex = choices.findIndex(([known]) => known === value);
    },
  };
}

function segments(name: string, title: string, choices: Choices, change: Change) {
  const boxes = choices.map(([value]) => {
    const box = element('input', { type: 'radio', name });
    box.addEventListener('change', () => change(value));
    return box;
  });
  const labels = choices.map(([, label], index) => element('label', {}, boxes[index], label));
  return {
    field: element('fieldset', {}, element('legend', {}, title), element('div', {}, ...labels)),
    show(value: PhoneSettings[Setting]) {
      boxes.forEach((box, index) => {
        box.checked = choices[index][0] === value;
      });
    },
  };
}

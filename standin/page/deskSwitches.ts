/*
 * Draws a control for each phone setting and ties it to world.phone, the one place where the
 * settings live. A change is written there, saved in the session storage and then told to the
 * containers, after a restart where the setting needs one. The controls hold no truth of their
 * own: the function returned sets them from world.phone. The two ways of drawing a control share
 * one shape, a field and a show function, and can be used for other forms too.
 */
import type { PhoneSettings } from '../phoneSettings';
import type { World } from '../world';
import { element } from './deskElement';

type Setting = keyof PhoneSettings;
/**
 * The union of the types of all settings; it does not tie a value to its own setting, so the table
 * below must pair them rightly.
 */
type Value = PhoneSettings[Setting];

interface Switch {
  setting: Setting;
  title: string;
  /** What can be chosen, by its label. */
  choices: Record<string, Value>;
  /** Modules notice while they run; otherwise they start again. */
  takesEffectAtOnce?: boolean;
}

const languages =
  'ar bg cs da de en-GB en-XA es fi fr he-IL hu id-ID it ja ko nl pl pt-BR ro ru sk sr sv th tr uk vi zh-CN zh-HK';
const countries = 'BR CN DE ES FR GB IN IT JP KH SA TH US VN';

/**
 * Labels are object keys, so they must differ within a switch. Labels that are whole numbers, as
 * for the width, come out in ascending order wherever they are written.
 */
const switches: Switch[] = [
  { setting: 'system', title: 'System', choices: { Android: 'android', iOS: 'ios' } },
  { setting: 'width', title: 'Width', choices: { 320: 320, 390: 390, 430: 430 }, takesEffectAtOnce: true },
  { setting: 'darkMode', title: 'Appearance', choices: { Light: false, Dark: true } },
  { setting: 'fontScale', title: 'Font size', choices: { '100 %': 1, '130 %': 1.3, '200 %': 2 } },
  { setting: 'mainland', title: 'Edition', choices: { Overseas: false, Mainland: true } },
  {
    setting: 'offline',
    title: 'Network',
    choices: { Online: false, Offline: true },
    takesEffectAtOnce: true,
  },
  {
    setting: 'away',
    title: 'In front',
    choices: { 'This app': false, 'Another app': true },
    takesEffectAtOnce: true,
  },
  { setting: 'wallet', title: 'MoMo wallet', choices: { Installed: true, Missing: false } },
  {
    setting: 'position',
    title: 'Position',
    choices: { Given: 'given', Indoors: 'indoors', Roughly: 'rough', Refused: 'refused', Silent: 'silent' },
    takesEffectAtOnce: true,
  },
  {
    setting: 'googleServices',
    title: 'Google Play services',
    choices: { Installed: true, Missing: false },
    takesEffectAtOnce: true,
  },
  { setting: 'language', title: 'Language', choices: named('language', languages) },
  { setting: 'country', title: 'Country', choices: named('region', countries) },
];

/**
 * Makes choices from codes, with the English name as label: 'de' becomes { German: 'de' }. Sorting
 * compares each pair as text, "German,de", which puts the list in order of the names. Intl throws
 * on a malformed code.
 */
function named(type: 'language' | 'region', codes: string) {
  const names = new Intl.DisplayNames('en', { type });
  return Object.fromEntries(
    codes
      .split(' ')
      .map((code) => [names.of(code), code])
      .sort(),
  );
}

/** The switches that a host has. They survive a reload of the page, but not of the world. */
export function createSwitches(world: World, form: HTMLElement, startAgain: () => void) {
  const kept = sessionStorage.getItem('phone');
  // Laid over the defaults, so a setting absent from the saved ones keeps its value.
  if (kept) Object.assign(world.phone, JSON.parse(kept));

  const controls = switches.map(({ setting, title, choices, takesEffectAtOnce }) => {
    const change = (value: Value) => {
      // The order matters: the world must hold the new value before anything starts again or is
      // notified, since both may read it.
      Object.assign(world.phone, { [setting]: value });
      sessionStorage.setItem('phone', JSON.stringify(world.phone));
      // Comes before the loop, which then goes through the containers as they are after the
      // restart call.
      if (!takesEffectAtOnce) startAgain();
      for (const { phoneChanged } of world.containers) phoneChanged?.();
    };
    // Position has five choices and becomes a drop-down list; width has three and becomes a row of
    // radio buttons.
    const draw = Object.keys(choices).length > 3 ? selection : segments;
    const { field, show } = draw(title, choices, change);
    form.append(field);
    // Reads the setting at the time of the call, so changes made elsewhere show as well.
    return () => show(world.phone[setting]);
  });
  const reset = element('button', { type: 'button' }, 'Start over');
  reset.addEventListener('click', () => {
    // Clears everything this tab keeps for the origin, not just the phone settings, before the
    // world is reset.
    sessionStorage.clear();
    world.reset();
  });
  form.append(reset);

  /** Shows the settings as they are, whoever changed them. */
  return () => {
    for (const show of controls) show();
  };
}

type Change = (value: Value) => void;

export function selection(title: string, choices: Switch['choices'], change: Change) {
  // Values and labels come from the same object and so share their order. The index leads back to
  // the typed value, where the option itself would give only text.
  const values = Object.values(choices);
  const options = Object.keys(choices).map((label) => new Option(label));
  const select = element('select', {}, ...options);
  select.addEventListener('change', () => change(values[select.selectedIndex]));
  return {
    field: element('label', {}, title, select),
    show(value: Value) {
      // A value that is not among the choices gives -1, which leaves nothing selected.
      select.selectedIndex = values.indexOf(value);
    },
  };
}

export function segments(title: string, choices: Switch['choices'], change: Change) {
  const boxes = Object.values(choices).map((value) => {
    // The shared name is what makes the radio buttons exclude each other, so two groups in one
    // form need different titles.
    const box = element('input', { type: 'radio', name: title });
    box.addEventListener('change', () => change(value));
    return { box, value };
  });
  const labels = Object.keys(choices).map((label, index) => element('label', {}, boxes[index].box, label));
  return {
    field: element('fieldset', {}, element('legend', {}, title), element('div', {}, ...labels)),
    show(chosen: Value) {
      // Setting checked from code fires no change event, so showing a value never counts as
      // choosing it.
      for (const { box, value } of boxes) box.checked = value === chosen;
    },
  };
}

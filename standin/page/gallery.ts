/*
 * Builds the form beside the component gallery and loads the gallery in a frame. All choices live
 * in one set of address parameters; each change updates it and loads the frame anew with the whole
 * set. The controls are the same as those of the phone switches.
 */
import { hostModules } from '../entries';
import { segments, selection } from './deskSwitches';

/**
 * The title becomes the label and the module's name the value, so modules need distinct titles.
 */
const modules = Object.entries(hostModules).map(([name, { title }]) => [title, name]);

/** What a visitor can choose. The page of components finds it in its address. */
const choices: Record<string, Record<string, string | number>> = {
  look: { ...Object.fromEntries(modules), 'Mainland look': 'mainland' },
  theme: { Light: 'yellow', Dark: 'black', Blue: 'blue' },
  direction: { 'To the right': 'ltr', 'To the left': 'rtl' },
  edition: { Overseas: 'overseas', Mainland: 'mainland' },
  font: { '100 %': 1, '130 %': 1.3, '200 %': 2 },
  width: { 320: 320, 390: 390, 430: 430 },
};
const titles: Record<string, string> = {
  look: 'Module',
  theme: 'Theme',
  direction: 'Reading direction',
  edition: 'Edition',
  font: 'Font size',
  width: 'Width',
};

const form = document.getElementById('switches')!;
const phone = document.getElementById('phone')!;
const frame = phone.querySelector('iframe')!;
/**
 * Each key in choices needs a start value here that matches one of its options, compared as text.
 */
const chosen = new URLSearchParams({
  look: 'about',
  theme: 'yellow',
  direction: 'ltr',
  edition: 'overseas',
  font: '1',
  width: '390',
});

for (const [name, options] of Object.entries(choices)) {
  const draw = Object.keys(options).length > 3 ? selection : segments;
  const { field, show } = draw(titles[name], options, (value) => {
    chosen.set(name, String(value));
    open();
  });
  form.append(field);
  // The parameters hold text, but show compares strictly: '1.3' has to become the number 1.3
  // again.
  show(Object.values(options).find((value) => String(value) === chosen.get(name))!);
}
open();

/**
 * Reads the member out of the frame before giving it a new address, so the component being looked
 * at stays open when a choice changes. Reading the location works only while the frame is of the
 * same origin.
 */
function open() {
  // Without a window to read, the parameters are empty and member is null; a member noted earlier
  // then stays.
  const opened = new URLSearchParams(frame.contentWindow?.location.search).get('member');
  if (opened) chosen.set('member', opened);
  phone.style.setProperty('--width', `${chosen.get('width')}px`);
  frame.src = `galleryPhone.html?${chosen}`;
}

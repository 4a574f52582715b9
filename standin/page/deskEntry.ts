import type { HostEntry } from '../entries';
import type { ListedDevice } from '../host/memory';
import type { World } from '../world';
import { element } from './deskElement';

/** A row of the home screen: one press opens the entry, another shows the launch values that it opens with. */
export function createEntry(world: World, name: string, { title, example }: HostEntry) {
  const values = element('textarea', { spellcheck: false, ariaLabel: `Launch values of ${name}` });
  const fault = element('p', { className: 'fault', role: 'alert' });
  const open = element('button', { className: 'open', type: 'button' }, title, element('code', {}, name));
  const more = element('button', {
    className: 'more',
    type: 'button',
    textContent: '{ }',
    title: 'Launch values',
    ariaLabel: `Launch values of ${name}`,
    ariaExpanded: 'false',
  });
  const form = element('form', { hidden: true }, values, fault, element('button', {}, 'Open'));
  const row = element('div', { className: 'entry' }, open, more, form);

  const unfold = (unfolded: boolean) => {
    form.hidden = !unfolded;
    more.ariaExpanded = String(unfolded);
  };

  function start(event: Event) {
    event.preventDefault();
    let params: Record<string, unknown> | undefined;
    try {
      params = values.value.trim() ? JSON.parse(values.value) : undefined;
      fault.textContent = '';
    } catch (error) {
      fault.textContent = (error as Error).message;
      unfold(true);
      values.focus();
      return;
    }
    void world.open(name, params);
  }

  open.addEventListener('click', start);
  form.addEventListener('submit', start);
  more.addEventListener('click', () => unfold(Boolean(form.hidden)));
  values.addEventListener('keydown', (event) => {
    if (event.key === 'Enter' && (event.metaKey || event.ctrlKey)) start(event);
  });

  return {
    row,
    text: `${title} ${name}`,
    /** Offers the host's example, with another device in it if one is chosen. What was typed stays. */
    offer(device?: ListedDevice) {
      const launch = device && example?.deviceId ? { ...example, ...tripleOf(device) } : example;
      values.defaultValue = launch ? JSON.stringify(launch, undefined, 2) : '';
      values.rows = values.defaultValue.split('\n').length;
    },
  };
}

function tripleOf({ deviceId, channelId, productId, cid }: ListedDevice) {
  return { deviceId, channelId, ...(productId && { productId }), ...(cid && { cid }) };
}

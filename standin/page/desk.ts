/// <reference types="vite/client" />
import { type Container, World } from '../world';
import { element } from './deskElement';
import { createHome } from './deskHome';
import { createLog } from './deskLog';
import { drawPage } from './deskPage';
import { createSwitches } from './deskSwitches';

declare global {
  interface Window {
    standin: World;
  }
}

const at = (id: string) => document.getElementById(id)!;
const screen = at('screen');

const world = new World({
  open({ id, entry }) {
    drawPhone();
    const frame = element('iframe', { name: id, title: entry, src: 'container.html' });
    const layer = element('div', { id, className: 'container' }, frame);
    layer.classList.toggle('covered', world.phone.system === 'android');
    screen.append(layer);
    arrange();
    return new Promise((resolve) => {
      frame.addEventListener('load', () => resolve(), { once: true });
    });
  },
  uncover: ({ id }) => at(id).classList.remove('covered'),
  close: remove,
  openPage(page) {
    screen.append(drawPage(page, () => world.close(page.id)));
    arrange();
  },
  closePage: remove,
});
window.standin = world;

const home = createHome(world);
screen.append(home.element);
const drawSwitches = createSwitches(world, at('switches'), () => {
  for (const frame of screen.querySelectorAll('iframe')) frame.contentWindow?.location.reload();
});
const drawLog = createLog(world, at('log'));

at('home').addEventListener('click', () => world.goHome());
document.addEventListener('keydown', (event) => {
  if ((event.target as HTMLElement).matches('input, textarea, select')) return;
  const front = world.screens.at(-1);
  if (event.key === 'Escape' && front) world.close(front.id);
  if (event.key !== '/') return;
  event.preventDefault();
  world.goHome();
  home.search.focus();
});

arrange();
openAgain();
// The world does not tell when it changes, and programs may change it too.
setInterval(draw, 150);

function draw() {
  drawPhone();
  drawSwitches();
  drawLog();
}

function drawPhone() {
  const { width, darkMode } = world.phone;
  at('phone').style.setProperty('--width', `${width}px`);
  at('phone').classList.toggle('dark', darkMode);
}

function remove({ id }: { id: string }) {
  at(id).remove();
  arrange();
}

/** A change of shared code reloads the whole page; what was open then opens again, so that work can go on. */
function openAgain() {
  const opened: Container[] = JSON.parse(sessionStorage.getItem('opened') ?? '[]');
  sessionStorage.removeItem('opened');
  for (const { entry, launch } of opened) void world.start(entry, launch);
  import.meta.hot?.on('vite:beforeFullReload', () => {
    sessionStorage.setItem('opened', JSON.stringify(world.containers));
  });
}

/** Only what lies in front can be reached, and the keyboard is led there. */
function arrange() {
  const front = screen.lastElementChild;
  for (const layer of screen.children) (layer as HTMLElement).inert = layer !== front;
  const names = world.screens.map((shown) => element('li', {}, 'entry' in shown ? shown.entry : shown.title));
  at('trail').replaceChildren(...names);
  (at('home') as HTMLButtonElement).disabled = front === home.element;
  if (front === home.element) home.refresh();
  if (document.activeElement?.closest('#switches, #log')) return;
  const next = front === home.element ? home.lastUsed() : front?.querySelector<HTMLElement>('iframe, button');
  next?.focus();
}

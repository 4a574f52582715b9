import { World } from '../world';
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
      frame.addEventListener('load', () => resolve(frame.focus()), { once: true });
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
  const isTyping = (event.target as HTMLElement).matches('input, textarea, select');
  if (event.key !== '/' || isTyping) return;
  event.preventDefault();
  world.goHome();
  home.search.focus();
});

arrange();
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

/** Only what lies in front can be reached; the home screen shows what the host has learned meanwhile. */
function arrange() {
  const front = screen.lastElementChild;
  for (const layer of screen.children) (layer as HTMLElement).inert = layer !== front;
  const names = world.screens.map((shown) => element('li', {}, 'entry' in shown ? shown.entry : shown.title));
  at('trail').replaceChildren(...names);
  (at('home') as HTMLButtonElement).disabled = front === home.element;
  if (front === home.element) home.show();
}

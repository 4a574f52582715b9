import { hostModules } from '../entries';
import { World } from '../world';

declare global {
  interface Window {
    standin: World;
  }
}

const phone = document.getElementById('phone')!;

window.standin = new World({
  open(container) {
    const frame = document.createElement('iframe');
    frame.name = container.id;
    frame.src = 'container.html';
    phone.append(frame);
    return new Promise((resolve) => frame.addEventListener('load', () => resolve(), { once: true }));
  },
  close({ id }) {
    phone.querySelector(`iframe[name="${id}"]`)?.remove();
  },
});

for (const { entries } of Object.values(hostModules)) {
  for (const entry of Object.keys(entries)) {
    const button = document.createElement('button');
    button.textContent = entry;
    button.onclick = () => window.standin.open(entry);
    phone.append(button);
  }
}

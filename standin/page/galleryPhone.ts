import { AppRegistry, NativeModules } from 'react-native';
import { switchLanguage } from '../../src/core/language/texts';
import { appStore } from '../../src/core/shell/deviceApp';
import { defineModule } from '../../src/core/shell/module';
import { readyTexts } from '../../src/texts/ready/languages';
import { looks } from './galleryLooks';
import { GalleryMenu } from './galleryMenu';
import { servePictures } from './pictures';

const chosen = new URLSearchParams(window.location.search);
const choice = (name: string, otherwise: string) => chosen.get(name) || otherwise;

Object.assign(NativeModules, {
  PlatformConstants: { system: 'android', fontScale: Number(choice('font', '1')) },
  ZARevariZozovo: { postNative: async () => JSON.stringify({ success: true }) },
});
servePictures(window);

const member = choice('member', 'Menu');
const { record, exhibits } = await looks[choice('look', 'about')]();

/** The address names what is open, so that it stays open in another look. */
async function open(member: string) {
  chosen.set('member', member);
  window.location.search = String(chosen);
}

function Menu() {
  return GalleryMenu({ names: Object.keys(exhibits), onOpen: open });
}

/** The gallery is the module that the visitor chose, with other screens. */
defineModule({
  ...record,
  mainland: choice('edition', 'overseas') === 'mainland',
  // A component that was open may be one of the other side's modules only.
  entries: { gallery: member in exhibits ? member : 'Menu' },
  // The pages of a cell speak in its words.
  entryParams: { gallery: { cell: 'cm-message-542b44' } },
  routes: {
    Menu: { component: Menu },
    ...Object.fromEntries(Object.entries(exhibits).map(([name, component]) => [name, { component }])),
  },
  leave: () => open('Menu'),
  // What has no Arabic is at least mirrored.
  texts: {
    catalogues: [...record.texts.catalogues, readyTexts].map((texts) => ({ ar: texts.en, ...texts })),
    codeOf: (code) => code,
  },
  start: [
    { firstScreen: 'waits', run: () => switchLanguage(choice('direction', 'ltr') === 'rtl' ? 'ar' : 'en') },
  ],
});
appStore.dispatch.app.update({ theme: choice('theme', 'yellow') });
AppRegistry.runApplication('gallery', { rootTag: document.getElementById('root') });

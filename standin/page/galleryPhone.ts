import { AppRegistry, NativeModules } from 'react-native';
import { app } from '../../src/core/shell/deviceApp';
import { defineModule } from '../../src/core/shell/module';
import { switchLanguage } from '../../src/core/shell/texts';
import { deviceCloudRules } from '../../src/device/cloudRules';
import { deviceLooks } from '../../src/device/looks';
import { payer } from '../../src/features/payment/payer';
import { about } from '../../src/modules/about/record';
import { serviceLooks } from '../../src/service/looks';
import { ar } from '../../src/texts/kit/ar';
import { en } from '../../src/texts/kit/en';
import { en as serviceTexts } from '../../src/texts/service/en';
import { deviceExhibits } from './galleryDevice';
import { GalleryMenu } from './galleryMenu';
import { paymentExhibits } from './galleryPayment';
import { serviceExhibits } from './galleryService';
import { servePictures } from './pictures';

/** The gallery is a module like any other, with the look that the visitor chose. */
const chosen = new URLSearchParams(window.location.search);
const choice = (name: string, otherwise: string) => chosen.get(name) || otherwise;

const looks = { ...deviceLooks, ...serviceLooks };
const look = choice('look', 'about') as keyof typeof looks;

Object.assign(NativeModules, {
  PlatformConstants: { system: 'android', fontScale: Number(choice('font', '1')) },
  ZARevariZozovo: { postNative: async () => JSON.stringify({ success: true }) },
});

const exhibits = look in serviceLooks ? { ...serviceExhibits, ...paymentExhibits } : deviceExhibits;

servePictures(window);

function Menu() {
  return GalleryMenu({ names: Object.keys(exhibits) });
}

defineModule({
  ...about,
  key: 'gallery',
  mainland: choice('edition', 'overseas') === 'mainland',
  entries: { gallery: choice('member', 'Menu') },
  routes: {
    Menu: { component: Menu },
    ...Object.fromEntries(Object.entries(exhibits).map(([name, component]) => [name, { component }])),
  },
  cloud: deviceCloudRules.about,
  leave: async () => window.location.assign(window.location.href.replace(/&?member=[^&]*/, '')),
  texts: { tables: { en: () => [serviceTexts, en], ar: () => [ar] }, codeOf: (code) => code },
  models: { payer, app: { ...app, state: { ...app.state, theme: choice('theme', 'yellow') } } },
  look: looks[look],
  start: [
    { firstScreen: 'waits', run: () => switchLanguage(choice('direction', 'ltr') === 'rtl' ? 'ar' : 'en') },
  ],
});

AppRegistry.runApplication('gallery', { rootTag: document.getElementById('root') });

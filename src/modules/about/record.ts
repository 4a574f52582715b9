import { app } from '../../core/shell/deviceApp';
import {
  hearDevices,
  readApplication,
  readAuth,
  readLaunch,
  readUser,
  uncover,
} from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import type { ModuleRecord } from '../../core/shell/record';
import { deviceLooks } from '../../device/looks';
import { AboutList } from '../../features/about/AboutList';
import { DescriptionDocList } from '../../features/about/DescriptionDocList';
import { en } from '../../texts/about/en';

export const about: ModuleRecord = {
  key: 'about',
  reportsAs: { name: 'About', version: '5321156' },
  mainland: false,
  entries: { aboutList: 'AboutList', descriptionDocList: 'DescriptionDocList' },
  routes: {
    AboutList: { component: AboutList },
    DescriptionDocList: { component: DescriptionDocList },
  },
  bridge: { values: 'component' },
  texts: { tables: { en: () => [en] }, codeOf: deviceLanguage },
  models: { app },
  look: deviceLooks.about,
  start: [uncover, hearDevices, readApplication, readAuth, readUser, readLaunch],
};

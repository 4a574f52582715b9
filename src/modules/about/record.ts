import { host } from '../../core/bridge/operations';
import { app } from '../../core/shell/deviceApp';
import { hearDevices, readAuth, readLaunch, readUser } from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { AboutList } from '../../features/about/AboutList';
import { DescriptionDocList } from '../../features/about/DescriptionDocList';
import type { AboutRoutes } from '../../features/about/routes';
import { ar as aboutAr } from '../../texts/about/ar';
import { en as aboutEn } from '../../texts/about/en';
import { zh_CN as aboutZhCN } from '../../texts/about/zh_CN';
import { ar as kitAr } from '../../texts/kit/ar';
import { en as kitEn } from '../../texts/kit/en';
import { zh_CN as kitZhCN } from '../../texts/kit/zh_CN';
import { edition } from '../edition';
import { look } from './look';

export const about: DeviceRecord<AboutRoutes> = {
  key: 'about',
  reportsAs: { name: 'About', version: '5321156' },
  timesFirstScreenAs: 'About',
  ...edition,
  entries: { aboutList: 'AboutList', descriptionDocList: 'DescriptionDocList' },
  routes: {
    AboutList: { component: AboutList },
    DescriptionDocList: { component: DescriptionDocList },
  },
  leave: host.exitApp,
  bridge: { values: 'component' },
  cloud: { repeatsOnClockSkew: true, explainsRefusals: true, closesWithoutDevice: true, timeLimit: 30_000 },
  texts: {
    tables: {
      en: () => [kitEn, aboutEn],
      zh_CN: () => [kitZhCN, aboutZhCN],
      ar: () => [kitAr, aboutAr],
    },
    codeOf: deviceLanguage,
  },
  models: { app },
  look,
  start: [uncover, hearDevices, readApplication, readAuth, readUser, readLaunch],
};

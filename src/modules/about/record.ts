import { host } from '../../core/bridge/operations';
import { deviceLanguage } from '../../core/language/languages';
import { hearDevices, readAuth, readLaunch, readUser } from '../../core/shell/deviceStart';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { AboutList } from '../../features/about/AboutList';
import { NewsList } from '../../features/about/NewsList';
import type { AboutRoutes } from '../../features/about/routes';
import { aboutTexts } from '../../texts/about/languages';
import { kitTexts } from '../../texts/kit/languages';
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
    DescriptionDocList: { component: NewsList },
  },
  leave: host.exitApp,
  bridge: { values: 'component' },
  cloud: { repeatsOnClockSkew: true, explainsRefusals: true, closesWithoutDevice: true, timeLimit: 30_000 },
  texts: {
    catalogues: [kitTexts, aboutTexts],
    codeOf: deviceLanguage,
  },
  look,
  start: [uncover, hearDevices, readApplication, readAuth, readUser, readLaunch],
};

import settings from 'build-settings';
import { serviceConfig } from '../core/shell/serviceConfig';

/** Pictures are known by the names of their files, in a folder that each host for web pages has. */
export const picturesIn = (folder: string) => (file: string) => {
  const origin = serviceConfig.onTestHost ? settings.testStaticHost : settings.onlineH5Host;
  return encodeURI(`${origin}/webfrontstatic/${folder}/${file}`);
};

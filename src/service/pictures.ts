import settings from 'build-settings';
import { serviceConfig } from '../core/shell/serviceConfig';

/** Pictures are known by the names of their files, or by those in a table, in a folder that each host for web pages has. */
export const picturesIn =
  (folder: string, files: Readonly<Record<string, string>> = {}) =>
  (name: string) => {
    const origin = serviceConfig.onTestHost ? settings.testStaticHost : settings.onlineH5Host;
    return encodeURI(`${origin}/webfrontstatic/${folder}/${files[name] ?? name}`);
  };

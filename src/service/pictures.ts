import settings from 'build-settings';
import { serviceConfig } from '../core/shell/serviceConfig';
import type { PictureName } from '../pictures/names';

/** A table of `src/pictures/` names the files that are not called like their pictures. Each host for web pages has the folder. */
export const picturesIn =
  (folder: string, files: Readonly<Record<string, string>>) => (name: PictureName) => {
    const origin = serviceConfig.onTestHost ? settings.testStaticHost : settings.onlineH5Host;
    return encodeURI(`${origin}/webfrontstatic/${folder}/${files[name] ?? `${name}.png`}`);
  };

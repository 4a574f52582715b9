import settings from 'build-settings';
import { appStore } from '../core/shell/deviceApp';
import { record } from '../core/shell/record';
import type { PictureName } from '../pictures/names';

/** The module's table in `src/pictures/` names the files in its folder. */
export const picturesIn =
  (folder: string, files: Readonly<Record<string, string>>) => (name: PictureName) => {
    const file = files[name];
    return file && encodeURI(`${pictureHost()}/webfrontstatic/${folder}/${file}`);
  };

/** Test clouds have test pictures, and the mainland has a server of its own. */
function pictureHost() {
  const cloud = appStore.getState().app.host ?? '';
  if (settings.testHostMarkers.some((marker) => cloud.includes(marker))) return settings.testStaticHost;
  return record().mainland ? settings.mainlandStaticHost : settings.onlineH5Host;
}

import settings from 'build-settings';
import { appStore } from '../core/shell/deviceApp';
import { record } from '../core/shell/record';

/** The pictures that a module keeps on its file server: their names in the code, and those of their files. */
type Pictures = Readonly<Record<string, string>>;

export const picturesIn = (folder: string, pictures: Pictures) => (name: string) => {
  const file = pictures[name];
  return file && encodeURI(`${pictureHost()}/webfrontstatic/${folder}/${file}`);
};

/** Test clouds have test pictures, and the mainland has a server of its own. */
function pictureHost() {
  const cloud = appStore.getState().app.host ?? '';
  if (settings.testHostMarkers.some((marker) => cloud.includes(marker))) return settings.testStaticHost;
  return record().mainland ? settings.mainlandStaticHost : settings.onlineH5Host;
}

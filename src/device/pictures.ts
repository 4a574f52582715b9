import settings from 'build-settings';
import { appStore } from '../core/shell/deviceApp';
import { record } from '../core/shell/record';

/** The pictures that a module keeps on its file server: their names in the code, and those of their files. */
export type Pictures = Readonly<Record<string, string>>;

export const commonPictures: Pictures = {
  defaultDeviceIcon: 'sharedetails_icon_defaultdevice.png',
  defaultUserIcon: 'common_icon_defaultuser.png',
  videoViewIcon: 'shared_icon_livevideo_h.png',
  videoControlIcon: 'shared_icon_controllivevideo_h.png',
  videoOpendoorIcon: 'deviceinfo_icon_opendoor.png',
  cloudRecordViewIcon: 'shared_icon_cloudrecording_h.png',
  deviceManagmentIcon: 'shared_icon_management_h.png',
  localRecordViewIcon: 'shared_icon_localrecording_h.png',
  messageViewIcon: 'shared_icon_alarmevents_h.png',
  cloudVideoViewIcon: 'shared_icon_cloudvideomanagement_h.png',
  linkedCotrolIcon: 'shared_icon_linkedcontrol_h.png',
  permissionBG: 'shared_shareddetailbg1.png',
  checkNormal: 'common_check_n.png',
  checkSelected: 'common_check_click.png',
  checkSelectedC: 'common_check_click_c.png',
  checkDisable: 'common_check_disable.png',
  buttonImage: 'buttonImage.png',
  defaultDeviceHub: 'defaultdevice_hub.png',
  defaultDevicePNG: 'defaultdevice.png',
  defaultNVR: 'defaultNVR.png',
  noUserWrap: 'noUserWrap.png',
  rightIcon: 'right.png',
  rightIcon2: 'common_icon_nextarrow@2x.png',
  delIcon: 'del.png',
  shareIcon: 'share_icon.png',
  shareUserIcon: 'share_user_icon.png',
  phoneIcon: 'signupwithbtn_phone@2x.png',
  emailIcon: 'signupwithbtn_email@2x.png',
  commonListiconEmpty: 'common_listicon_empty@3x.png',
};

export const picturesIn = (folder: string, pictures: Pictures) => (name: string) => {
  const file = pictures[name];
  return file && encodeURI(`${pictureHost()}/webfrontstatic/${folder}/${file}`);
};

/** Test clouds have test pictures. In the mainland the host app itself serves them. */
function pictureHost() {
  const cloud = appStore.getState().app.host ?? '';
  if (settings.testHostMarkers.some((marker) => cloud.includes(marker))) return settings.testStaticHost;
  return record().mainland ? '' : settings.onlineH5Host;
}

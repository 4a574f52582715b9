import settings from 'build-settings';
import { appStore } from '../core/shell/deviceApp';
import { record } from '../core/shell/record';

/** The pictures that a module keeps on its file server: their names in the code, and those of their files. */
export type Pictures = Readonly<Record<string, string>>;

const common: Pictures = {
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

const about: Pictures = {
  ...common,
  mobileCommonPicCleandaily: 'updateDescribe/mobile_common_pic_cleandaily@2x.png',
  nextArroeIcon: 'common_icon_nextarrow@3x.png',
  meAboutAppicon: 'me_about_appicon_quvolife@3x.png',
};

const share: Pictures = {
  ...common,
  mobileCommonPicNousers: 'mobile_common_pic_nousers@3x.png',
  memberDefaultIcon: 'temporaryShare/avator_pic_nor@2x.png',
  commonDevicelistNvrfoldNew: 'temporaryShare/common_devicelist_nvrfold@2x-1667973824.png',
  commonDevicelistNvrunfoldNew: 'temporaryShare/common_devicelist_nvrunfold@2x-1667973824.png',
  commonListiconSharedicon3x: 'temporaryShare/common_listicon_sharedicon@3x.png',
  commonListiconGroupcontrol: 'temporaryShare/common_listicon_groupcontrol@2x.png',
  commonPicDevicedefault80: 'temporaryShare/common_pic_devicedefault_80@2x.png',
  checkboxIcon: 'temporaryShare/checkbox_small_n-1667024189.png',
  selectedboxIcon: 'temporaryShare/checkbox_small_seleted_icon.png',
  sharingIcon: 'temporaryShare/sharing_icon.png',
  invitingIcon: 'temporaryShare/inviting_icon.png',
  commonNavIconSelected: 'temporaryShare/common_nav_icon_selected@3x.png',
  commonNavIconSelectD: 'temporaryShare/common_nav_icon_select_d@3x.png',
  commonNavIconSelect: 'temporaryShare/common_nav_icon_select@3x.png',
  mobileCommonPicNodevice: 'temporaryShare/mobile_common_pic_nodevice@2x.png',
  checkboxSmallN: 'temporaryShare/checkbox_small_n@3x.png',
  offlineIcon: 'temporaryShare/offline_icon.png',
};

const homes: Pictures = {
  nextArroeIcon: 'common_icon_nextarrow.png',
  checkboxIcon: 'checkbox_small_n-1667024189.png',
  checkBoxUnseleted: 'checkBoxUnseleted.png',
  selectedboxIcon: 'checkbox_small_seleted_icon.png',
  avatorPicNor: 'avator_pic_nor@2x.png',
  commonListiconEmpty: 'common_listicon_empty@2x.png',
  commonInvtedwayBtnShared: 'common_invtedway_btn_shared@2x.png',
  commonInvtedwayBtnLinked: 'common_invtedway_btn_linked@2x.png',
  modifyIcon: 'common_nav_edit@3x.png',
  addButtonIcon: 'common_btn_addicon.png',
  errorNetwork: 'error_network.png',
  noneRoom: 'none_room.png',
  sortIcon: 'sort_icon.png',
  deviceAddIcon: 'device_add_icon.png',
  deviceAddDisableIcon: 'setting_center_btn_add_d@2x.png',
  deviceDeleteIcon: 'device_delete_icon.png',
  deviceDefaultIcon: 'device_default_icon.png',
  deviceInRoomIcon: 'common_listicon_room@2x.png',
  memberDefaultIcon: 'avator_pic_nor@2x.png',
  applySuccess: 'apply_success.png',
  homeIconLocation: 'home_icon_location@2x.png',
  devicenvrfoldIcon: 'common_devicelist_nvrfold.png',
  homeIconLocationOnmap: 'home_icon_location_onmap@2x.png',
  navSortIcon: 'common_nav_sort@3x.png',
  commonDevicelistNvrfold: 'common_devicelist_nvrfold@2x.png',
  commonDevicelistNvrunfold: 'common_devicelist_nvrunfold@2x.png',
  commonDevicedefaulticonIpc: 'common_devicedefaulticon_ipc@2x.png',
  commonDevicedefaulticonAp: 'common_devicedefaulticon_peijian@2x.png',
  commonListiconSharedicon: 'common_listicon_sharedicon@2x.png',
  commonListiconSharedicon3x: 'common_listicon_sharedicon@3x.png',
  commonListiconGroupcontrol: 'common_listicon_groupcontrol@2x.png',
  unsortIcon: 'common_nav_sort_d.png',
  mobileCommonPicNodevice: 'mobile_common_pic_nodevice@2x.png',
  commonPicDevicedefault80: 'common_pic_devicedefault_80@2x.png',
  listsortIcon: 'common_listicon_sort.png.png',
  commonDevicelistNvrfoldNew: 'common_devicelist_nvrfold@2x-1667973824.png',
  commonDevicelistNvrunfoldNew: 'common_devicelist_nvrunfold@2x-1667973824.png',
  signupwithbtnEmail: 'signupwithbtn_email@3x.png',
  signupwithbtnPhone: 'signupwithbtn_phone@3x.png',
  commoncalBtnNextarrow: 'commoncal_btn_nextarrow@3x.png',
  commonInvtedwayBtnAccount: 'common_invtedway_btn_account@3x.png',
  commonNavIconSelect: 'common_nav_icon_select@3x.png',
  commonBtnMovetoD: 'common_btn_moveto_d@3x.png',
  commonBtnMovetoN: 'common_btn_moveto_n@3x.png',
  commonListiconAddH: 'common_listicon_add_h@3x.png',
  commonNavIconSelected: 'common_nav_icon_selected@3x.png',
  commonNavEditD: 'common_nav_edit_d@3x.png',
  commonBtnCheckboxL: 'common_btn_checkbox_l@3x.png',
  commonNavCancel: 'common_nav_cancel@3x.png',
  commonNavIconSelectD: 'common_nav_icon_select_d@3x.png',
  homeIconSharedHome: 'home_icon_sharedhome@3x.png',
};

const pictureIn = (folder: string, pictures: Pictures) => (name: string) => {
  const file = pictures[name];
  return file && encodeURI(`${pictureHost()}/webfrontstatic/${folder}/${file}`);
};

/** Test clouds have test pictures. In the mainland the host app itself serves them. */
function pictureHost() {
  const cloud = appStore.getState().app.host ?? '';
  if (settings.testHostMarkers.some((marker) => cloud.includes(marker))) return settings.testStaticHost;
  return record().mainland ? '' : settings.onlineH5Host;
}

export const pictureAddresses = {
  about: pictureIn('809a529525be4df6acdc32fff576eef9_20221012', about),
  share: pictureIn('3e9286c23d3448d1a44cc4a6715181b2_20220616', share),
  homes: pictureIn('74736cc3c19a4f699b9312d4fc3ae3b0_20230712', homes),
};

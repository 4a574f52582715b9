import { picturesIn } from '../../device/pictures';

export const pictureAddress = picturesIn('3e9286c23d3448d1a44cc4a6715181b2_20220616', {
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
  gone: 'share_gone.png',
  permissionBG: 'shared_shareddetailbg1.png',
  defaultDeviceHub: 'defaultdevice_hub.png',
  defaultDevicePNG: 'defaultdevice.png',
  defaultNVR: 'defaultNVR.png',
  mobileCommonPicNousers: 'mobile_common_pic_nousers@3x.png',
  memberDefaultIcon: 'temporaryShare/avator_pic_nor@2x.png',
  commonPicDevicedefault80: 'temporaryShare/common_pic_devicedefault_80@2x.png',
  mobileCommonPicNodevice: 'temporaryShare/mobile_common_pic_nodevice@2x.png',
});

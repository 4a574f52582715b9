import { picturesIn } from '../../device/pictures';

export const pictureAddress = picturesIn('74736cc3c19a4f699b9312d4fc3ae3b0_20230712', {
  noneRoom: 'none_room.png',
  memberDefaultIcon: 'avator_pic_nor@2x.png',
  applySuccess: 'apply_success.png',
  homeIconLocationOnmap: 'home_icon_location_onmap@2x.png',
  mobileCommonPicNodevice: 'mobile_common_pic_nodevice@2x.png',
  commonPicDevicedefault80: 'common_pic_devicedefault_80@2x.png',
});

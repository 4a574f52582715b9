import { commonPictures } from './common';

export const sharePictures = {
  ...commonPictures,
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
  gone: 'share_gone.png',
};

import { commonPictures } from './common';

export const aboutPictures = {
  ...commonPictures,
  mobileCommonPicCleandaily: 'updateDescribe/mobile_common_pic_cleandaily@2x.png',
  nextArroeIcon: 'common_icon_nextarrow@3x.png',
  meAboutAppicon: 'me_about_appicon_quvolife@3x.png',
};

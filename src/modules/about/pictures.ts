import { picturesIn } from '../../device/pictures';

export const pictureAddress = picturesIn('809a529525be4df6acdc32fff576eef9_20221012', {
  mobileCommonPicCleandaily: 'updateDescribe/mobile_common_pic_cleandaily@2x.png',
  meAboutAppicon: 'me_about_appicon_quvolife@3x.png',
});

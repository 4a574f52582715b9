import { picturesIn } from '../../service/pictures';

export const pictureAddress = picturesIn('b67bbc292e3e4cd6a7b3de23ee3f3777_20221124', {
  con_freetrialplan: 'icon_ freetrialplan.png',
  pic_privacy: 'pic_privacy (1).png',
  'icon_more_shijian_basic.png': 'Icon_Basic_HappyDay@2x.png',
  'icon_more_shijian_plus.png': 'icon_more_shijian_basic.png',

  // What a check has found, by its type.
  networkStatus: '01pic_wangluoyichang-min.png',
  storage: '03pic_cunchujiezhiyichang-min.png',
  highBrightness: '04pic_huamiantailiang-min.png',
  fringeInterference: '05pic_youtiaowen-min.png',
  snowflake: '06pic_xuehua-min.png',
  videoColor: '07pic_pianse-min.png',
  videoLoss: '8.png',
  lowBrightness: '09pic_taian-min.png',
  clarity: '10pic_mohu-min.png',
  blackWhiteImage: '11pic_heibai-min.png',
  videoShake: '12pic_doudong-min.png',
  videoNoise: '13pic_zaodian-min.png',
});

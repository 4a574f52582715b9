import { picturesIn } from '../../service/pictures';

export const pictureAddress = picturesIn('3b691f10a2d04000a14bb3dfd8d83c09_20230816', {
  con_freetrialplan: 'icon_freetrialplan@2x.png',
  pic_privacy: 'pic_privacy@2x.png',
});

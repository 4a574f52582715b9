import { picturesIn } from '../../service/pictures';

/** The files of pictures that the shared screens know by another name. */
const pictures: Readonly<Record<string, string>> = {
  con_freetrialplan: 'icon_freetrialplan@2x.png',
  pic_privacy: 'pic_privacy@2x.png',
};

const addressOf = picturesIn('3b691f10a2d04000a14bb3dfd8d83c09_20230816');

export const pictureAddress = (name: string) => addressOf(pictures[name] ?? name);

import type { ServiceLook } from '../../core/ui/look';
import { protectPictures } from '../../pictures/protect';
import { picturesIn } from '../../service/pictures';

export const look: ServiceLook = {
  pressWait: 400,
  pressedOpacity: 1,
  checkboxesWait: true,
  pictureAddress: picturesIn('b67bbc292e3e4cd6a7b3de23ee3f3777_20221124', protectPictures),
};

import type { ServiceLook } from '../../core/ui/look';
import { servicePictures } from '../../pictures/service';
import { picturesIn } from '../../service/pictures';

export const look: ServiceLook = {
  pressedOpacity: 0.8,
  checkboxesWait: true,
  pictureAddress: picturesIn('79b5a7ddddf144e1b8d8c7b13df5c0bb_20230911', servicePictures),
};

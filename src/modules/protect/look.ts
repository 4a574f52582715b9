import type { ServiceLook } from '../../core/ui/look';
import { pictureAddress } from './pictures';

export const look: ServiceLook = {
  pressWait: 400,
  pressedOpacity: 1,
  checkboxesWait: true,
  pictureAddress,
};

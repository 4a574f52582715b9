import type { aboutPictures } from './about';
import type { GlintraPicture } from './glintra';
import type { homesPictures } from './homes';
import type { ProtectPicture } from './protect';
import type { ServicePicture } from './service';
import type { sharePictures } from './share';

/** What the host's server has pictures for. Each module shows those of its own table. */
export type PictureName =
  | keyof typeof aboutPictures
  | keyof typeof sharePictures
  | keyof typeof homesPictures
  | ServicePicture
  | ProtectPicture
  | GlintraPicture;

/** A name that is made of the cloud's words. There may be no such picture: what shows it has a fallback. */
export const cloudPicture = (name: string) => name as PictureName;

import { basics } from './galleryBasics';
import { pages } from './galleryLists';
import { overlays } from './galleryOverlays';

export const deviceExhibits = { ...basics, ...overlays, ...pages };

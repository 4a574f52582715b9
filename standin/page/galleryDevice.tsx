import { Artwork } from './galleryArtwork';
import { basics } from './galleryBasics';
import { pages } from './galleryLists';
import { overlays } from './galleryOverlays';

export const deviceExhibits = { Pictures: Artwork, ...basics, ...overlays, ...pages };

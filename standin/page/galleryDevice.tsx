import { Artwork } from './galleryArtwork';
import { basics } from './galleryBasics';
import { controls } from './galleryControls';
import { pages } from './galleryLists';
import { overlays } from './galleryOverlays';
import { sharedExhibits } from './galleryShared';

export const deviceExhibits = {
  Pictures: Artwork,
  ...basics,
  ...sharedExhibits,
  ...controls,
  ...overlays,
  ...pages,
};

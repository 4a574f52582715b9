/*
 * Lays its values over aboutLook, and is in turn what panelLook spreads.
 */
import type { DeviceLook } from '../../core/ui/look';
import { Bars } from '../components/Bars';
import { PlaceHolder } from '../components/PlaceHolder';
import { aboutLook } from './aboutLook';

/**
 * backTestID has to be named here: leaving the key out would let 'backPress' through.
 */
export const groupLook: DeviceLook = {
  ...aboutLook,
  followsPhoneFontSize: true,
  dialog: { ...aboutLook.dialog, contentAlign: 'center', roundButtons: false },
  LoadingSign: Bars,
  RowsToCome: PlaceHolder,
  backTestID: undefined,
};

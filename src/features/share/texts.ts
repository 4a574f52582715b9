import { textsOf } from '../../core/language/texts';
import type { en as common } from '../../texts/common/en';
import type { en as share } from '../../texts/share/en';

export type ShareTexts = typeof share;

/** Keys that are too long to be read where they are used. */
const socketShare =
  'component.common.ctrlBtn.timing.deviceDetail.lamp.sceneList.setScene.colorSwitch.lampHolder.socket.share';
export const invited = `${socketShare}.invited` as const;
export const nobodyYet = `${socketShare}.emptyTip` as const;

export const { t, useTexts } = textsOf<typeof common & ShareTexts>();

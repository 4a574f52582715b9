import { useEffect } from 'react';
import { serviceConfig } from '../../../core/shell/serviceConfig';
import { isAtLeast } from '../../../core/shell/versions';
import { showDialog } from '../../../service/components/showDialog';
import { t } from '../../../service/texts';
import { isGift } from '../levels/levelsOnSale';
import type { Trial } from './trial';

/** Older apps don't know the level that comes with a camera. It can be had all the same. */
export function useOldAppHint(trial?: Trial) {
  const isUnknown =
    trial !== undefined && isGift(trial.level) && !isAtLeast('7.3.2', serviceConfig.clientProtocolVersion);
  useEffect(() => {
    if (!isUnknown) return;
    showDialog({
      title: t('commont.tip.text'),
      content: t('starter.versionTip.text'),
      confirmText: t('starter.verisonTip.upgrade'),
      cancelText: t('starter.versionTip.cancelUpgrade'),
    });
  }, [isUnknown]);
}

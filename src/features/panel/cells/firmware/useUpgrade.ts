import { useCallback, useEffect, useRef, useState } from 'react';
import { wasLost } from '../../../../core/screen/failures';
import { useLoad } from '../../../../core/screen/useLoad';
import { useMoveOn } from '../../../../core/screen/useMoveOn';
import { loading } from '../../../../core/ui/loading';
import { tell, tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { readDevice } from '../../ownNotices';
import { type DeviceVersion, panelApi } from '../../panelApi';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { t } from '../../texts';
import { followUpgrade, type Progress, readProgress, whyNotNow } from './upgrade';

/** The firmware of the device, and its way to a newer one. */
export function useUpgrade() {
  const say = usePageWords();
  const { push } = useNavigation();
  const moveOn = useMoveOn();
  const { cell, retry } = useParams<'VersionUpdate'>();
  const [renewed, setRenewed] = useState<DeviceVersion>();
  /** There while the device is at it, or about to be. */
  const [progress, setProgress] = useState<Progress>();
  const [isFollowing, setFollowing] = useState(false);

  const asked = useLoad(
    async () => {
      const version = await panelApi.getVersion();
      if (version.canBeUpgrade) await followIfBegun().catch(() => undefined);
      return version;
    },
    { once: true },
  );
  const version = renewed ?? asked.answer;

  function follow(from: Progress) {
    setProgress(from);
    setFollowing(true);
  }

  /** Somebody may have begun it before, here or elsewhere. */
  async function followIfBegun() {
    const found = await readProgress();
    if (!found.isIdle) follow(found);
    return !found.isIdle;
  }

  const stop = useCallback(() => {
    setFollowing(false);
    setProgress(undefined);
  }, []);

  const showFailure = () => moveOn(() => push('FailureUpdate', { cell }));

  function finish(found: DeviceVersion) {
    stop();
    setRenewed(found);
    tell(say('info_updateSuccess'));
    readDevice().catch(() => undefined);
  }

  const { reload } = asked;
  const latest = useRef({ start, finish, showFailure, reload });
  latest.current = { start, finish, showFailure, reload };

  useEffect(() => {
    if (!isFollowing) return;
    return followUpgrade({
      onProgress: setProgress,
      onDone: latest.current.finish,
      onFailed() {
        stop();
        latest.current.showFailure();
      },
      onLost() {
        stop();
        latest.current.reload();
      },
    });
  }, [isFollowing, stop]);

  useEffect(() => {
    if (retry) latest.current.start();
  }, [retry]);

  async function start() {
    setProgress({ percent: 0 });
    try {
      // It may have got there after all, or somebody else has seen to it.
      const found = await panelApi.getVersion();
      if (found.canBeUpgrade === false) return finish(found);
      if (found.upgradeGeneralInfo?.version !== version?.upgradeGeneralInfo?.version) {
        setRenewed(found);
        tell(t('common_changed'));
        return stop();
      }
      if (await followIfBegun().catch(() => false)) return;
      const obstacle = await whyNotNow();
      if (obstacle) tell(say(obstacle));
      if (obstacle) return stop();
    } catch (reason) {
      tellFailure(reason);
      return stop();
    }
    const { packageUrl, packageType } = version?.upgradeGeneralInfo ?? {};
    try {
      await loading.during(deviceCalls.tunnel('upgrade/excute', { packageUrl, packageType }));
      follow({ percent: 0 });
    } catch (reason) {
      // Without an answer, the device may have begun all the same.
      if (wasLost(reason) && (await followIfBegun().catch(() => false))) return;
      tellFailure(reason, say('info_updateFailed'));
      stop();
      showFailure();
    }
  }

  return { ...asked, version, progress, start };
}

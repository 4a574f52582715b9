import { useEffect, useRef, useState } from 'react';
import { wasLost } from '../../../../core/screen/failures';
import { useLoad } from '../../../../core/screen/useLoad';
import { useMoveOn } from '../../../../core/screen/useMoveOn';
import { useTask } from '../../../../core/screen/useTask';
import { loading } from '../../../../core/ui/loading';
import { tell, tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { type Progress, panelStore } from '../../panel';
import { type DeviceVersion, panelApi } from '../../panelApi';
import { readDevice } from '../../readDevice';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { t } from '../../texts';
import { followUpgrade, readProgress, whyNotNow } from './upgrade';

/** The firmware of the device, and its way to a newer one. */
export function useUpgrade() {
  const say = usePageWords();
  const { push } = useNavigation();
  const moveOn = useMoveOn();
  const { cell, retry } = useParams<'VersionUpdate'>();
  const [renewed, setRenewed] = useState<DeviceVersion>();
  const { busy, run } = useTask();
  const start = () => run(begin, tellFailure);
  const upgrade = panelStore.useStore(({ panel }) => panel.upgrade);
  const hasJustBegun = useRef(false);

  const asked = useLoad(
    async () => {
      const version = await panelApi.getVersion();
      if (version.canBeUpgrade) await followIfBegun().catch(() => undefined);
      return version;
    },
    { once: true, forgets: true },
  );
  const version = renewed ?? asked.answer;

  function follow(from: Progress) {
    hasJustBegun.current = true;
    show(from);
  }

  /** Somebody may have begun it before, here or elsewhere. */
  async function followIfBegun() {
    const found = await readProgress();
    if (!found.isIdle) follow(found);
    return !found.isIdle;
  }

  const showFailure = () => moveOn(() => push('FailureUpdate', { cell }));

  function finish(found: DeviceVersion) {
    show(undefined);
    setRenewed(found);
    tell(say('info_updateSuccess'));
    readDevice().catch(() => undefined);
  }

  const { reload } = asked;
  const latest = useRef({ start, finish, showFailure, reload });
  latest.current = { start, finish, showFailure, reload };

  /** Each answer of the cloud is a new beginning. Whoever comes back to the page goes on with what they have begun. */
  const followed = upgrade && !asked.failed ? asked.answer : undefined;
  useEffect(() => {
    if (!followed) return;
    const wasUnseen = !hasJustBegun.current;
    hasJustBegun.current = false;
    return followUpgrade({
      wasUnseen,
      onProgress: show,
      onDone: latest.current.finish,
      onFailed() {
        show(undefined);
        latest.current.showFailure();
      },
      onLost: latest.current.reload,
    });
  }, [followed]);

  useEffect(() => {
    if (retry) latest.current.start();
  }, [retry]);

  async function begin() {
    // It may have got there after all, or somebody else has seen to it.
    const found = await panelApi.getVersion();
    if (found.canBeUpgrade === false) return finish(found);
    if (found.upgradeGeneralInfo?.version !== version?.upgradeGeneralInfo?.version) {
      setRenewed(found);
      return tell(t('common_changed'));
    }
    if (await followIfBegun().catch(() => false)) return;
    const obstacle = await whyNotNow();
    if (obstacle) return tell(say(obstacle));
    const { packageUrl, packageType } = version?.upgradeGeneralInfo ?? {};
    try {
      await loading.during(deviceCalls.tunnel('upgrade/excute', { packageUrl, packageType }));
      follow({ percent: 0 });
    } catch (reason) {
      // Without an answer, the device may have begun all the same.
      if (wasLost(reason) && (await followIfBegun().catch(() => false))) return;
      // That page says itself that the update has failed.
      if (wasLost(reason)) tellFailure(reason);
      showFailure();
    }
  }

  return { ...asked, version, progress: upgrade ?? (busy ? { percent: 0 } : undefined), start };
}

const show = (upgrade?: Progress) => panelStore.dispatch.panel.update({ upgrade });

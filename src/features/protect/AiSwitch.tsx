/*
 * Ties one AI type's tile to the cloud through useSetting, which supplies both the value shown and
 * the change handler. The saved value belongs to the parent, which passes it as `on` and is asked
 * to reload after each write.
 */
import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { useSetting } from '../../core/screen/useSetting';
import { tellFailure } from '../../service/failures';
import { useTexts } from '../../service/texts';
import { AiTile } from '../plans/AiTile';
import type { AiType } from '../plans/aiTypes';
import { switchesApi } from './switchesApi';

/** Whether the cloud looks for one kind of finding in what a camera records. */
export function AiSwitch({
  camera,
  type,
  on,
  disabled,
  reload,
  onDone,
  elementId,
}: {
  camera: DeviceTriple;
  type: AiType;
  on: boolean;
  disabled: boolean;
  reload: () => Promise<void>;
  onDone?: () => void;
  elementId: string;
}) {
  const t = useTexts();
  const detection = useSetting({
    value: on,
    // onDone runs only once the cloud has taken the change, and a failing reload rejects the write
    // too.
    write: async (next) => {
      await switchesApi.detect(camera, type.name, next);
      onDone?.();
      await reload();
    },
    onFailure: (reason) => tellFailure(reason, t('result.failure.setting')),
  });
  return (
    <AiTile
      type={type}
      on={detection.value}
      disabled={disabled}
      onChange={detection.change}
      elementId={elementId}
    />
  );
}

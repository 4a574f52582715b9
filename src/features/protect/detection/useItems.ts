import { useState } from 'react';
import { useSettings } from '../../../core/screen/useSetting';
import { useCamera } from '../../plans/useCamera';
import { inspectionApi } from '../inspection/inspectionApi';
import type { DetectionItem, DetectionItems } from '../inspection/records';

/** The checks of a camera as the cloud holds them, with the changes that it has not been told yet. */
export function useItems() {
  const camera = useCamera();
  const { answer, save, ...state } = useSettings(() => inspectionApi.getItems(camera));
  const [changes, setChanges] = useState<Record<string, Partial<DetectionItem>>>({});

  const withChanges = ({ device, picture }: DetectionItems): DetectionItems => {
    const change = (item: DetectionItem) => ({ ...item, ...changes[item.type] });
    return { device: device.map(change), picture: picture.map(change) };
  };
  const held = answer?.items;
  const items = held && withChanges(held);

  return {
    ...state,
    items,
    hasOthers: answer?.hasOthers ?? false,
    isUnsaved: JSON.stringify(items) !== JSON.stringify(held),
    change: (type: string, change: Partial<DetectionItem>) =>
      setChanges((others) => ({ ...others, [type]: { ...others[type], ...change } })),
    /** They are written whole, and another phone may have changed some since. */
    async save(forAll: boolean) {
      const items = withChanges((await inspectionApi.getItems(camera)).items);
      await inspectionApi.setItems([...items.device, ...items.picture], forAll ? undefined : camera);
      save(() => ({ items }));
      setChanges({});
    },
  };
}

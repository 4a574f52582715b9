import { useState } from 'react';
import { useSettings } from '../../../core/screen/useSetting';
import { useCamera } from '../../plans/useCamera';
import { inspectionApi } from '../inspection/inspectionApi';
import type { DetectionItem } from '../inspection/records';

/** The checks of a camera as the cloud holds them, with the changes that it has not been told yet. */
export function useItems() {
  const camera = useCamera();
  const { answer, save, ...state } = useSettings(() => inspectionApi.getItems(camera));
  const [changes, setChanges] = useState<Record<string, Partial<DetectionItem>>>({});

  const held = answer?.items;
  const withChanges = (items: DetectionItem[]) => items.map((item) => ({ ...item, ...changes[item.type] }));
  const items = held && { device: withChanges(held.device), picture: withChanges(held.picture) };

  return {
    ...state,
    items,
    hasOthers: answer?.hasOthers ?? false,
    isUnsaved: JSON.stringify(items) !== JSON.stringify(held),
    change: (type: string, change: Partial<DetectionItem>) =>
      setChanges((others) => ({ ...others, [type]: { ...others[type], ...change } })),
    async save(forAll: boolean) {
      if (!items) return;
      await inspectionApi.setItems([...items.device, ...items.picture], forAll ? undefined : camera);
      save(() => ({ items }));
      setChanges({});
    },
  };
}

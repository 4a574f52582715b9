import { useEffect } from 'react';
import { useLookAfter } from '../../../../core/screen/useLookAfter';
import { type Formatting, panelStore, useOnline } from '../../panel';
import { valuesStore } from '../../values';
import type { MemoryCard } from './storage';

/** For how long a camera that tells no end is believed to be at it, in ms. */
const patience = 300_000;

/**
 * The end of a formatting may be told unheard, and the camera has no value for it. A card on which more is free than
 * before proves it; one that was empty already proves nothing.
 */
export function useFormatting(card?: MemoryCard) {
  const formatting = panelStore.useStore(({ panel }) => panel.formatting);
  const isOnline = useOnline();
  const isOver = formatting !== undefined && card?.state === 'normal' && freeOn(card) > formatting.free;
  useEffect(() => {
    if (isOver) note(undefined);
  }, [isOver]);

  async function look({ begunAt }: Formatting) {
    await valuesStore.dispatch.values.lookAt(['StorageCapacity']);
    if (Date.now() - begunAt >= patience) note(undefined);
  }
  useLookAfter(formatting && isOnline ? () => look(formatting) : undefined);

  return {
    isFormatting: formatting !== undefined && !isOver,
    begin: () => note(card && { free: freeOn(card), begunAt: Date.now() }),
    end: () => note(undefined),
  };
}

const note = (formatting?: Formatting) => panelStore.dispatch.panel.update({ formatting });

const freeOn = ({ room, used }: MemoryCard) => room - used;

/** A finger that carries a row neither scrolls the page nor presses what it lets go over. */
export const carrying = (isCarrying: () => boolean): object => ({
  ref(rows: HTMLElement | null) {
    if (!rows) return;
    const hold = (event: Event) => {
      if (isCarrying()) event.preventDefault();
    };
    const swallow = (event: Event) => {
      if (isCarrying()) event.stopPropagation();
    };
    rows.addEventListener('touchmove', hold, { passive: false });
    rows.addEventListener('click', swallow, { capture: true });
    return () => {
      rows.removeEventListener('touchmove', hold);
      rows.removeEventListener('click', swallow, { capture: true });
    };
  },
  style: { userSelect: 'none' },
});

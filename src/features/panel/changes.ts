import { shallow } from 'zustand/shallow';
import { model, storeOf } from '../../core/shell/store';
import { own, type Settings } from './template';

/** How a widget differs from what the template says. */
export interface Changed {
  now: Settings;
  /** What rules have changed, which stays. */
  lasting: Settings;
}

export interface Change {
  id: string;
  changes: Settings;
}

const nothing: Settings = {};
const untouched: Changed = { now: nothing, lasting: nothing };

/**
 * What rules and presses have changed on the screen. The last change by a rule holds whenever its widget shows; what a
 * press has changed ends with the page.
 */
const changes = model({
  state: { widgets: {} as Record<string, Changed>, overlays: [] as readonly string[] },
  effects: ({ getState, update }) => {
    /** How many times each widget is on the screen. */
    const shown = new Map<string, number>();
    const changedOf = (id: string): Changed => own(getState().widgets, id) ?? untouched;
    const set = (id: string, changed: Changed) =>
      update({ widgets: { ...getState().widgets, [id]: changed } });

    function hide(id: string) {
      shown.delete(id);
      const { now, lasting } = changedOf(id);
      if (now !== lasting) set(id, { now: lasting, lasting });
    }

    return {
      /** All at once, since every widget on the screen looks up when something has changed. */
      changeByRules(all: readonly Change[]) {
        const wanted = new Map<string, Settings>();
        for (const { id, changes } of all) wanted.set(id, { ...wanted.get(id), ...changes });
        const news = [...wanted].flatMap(([id, changes]) => {
          const { now, lasting } = changedOf(id);
          const next = { ...lasting, ...changes };
          const seen = now === lasting ? next : { ...now, ...changes };
          return shallow(next, lasting) && shallow(seen, now) ? [] : [[id, { now: seen, lasting: next }]];
        });
        if (news.length > 0) update({ widgets: { ...getState().widgets, ...Object.fromEntries(news) } });
      },

      /** Ends changes by rules, where no other rule has made another since. What they have locked or hidden stays so. */
      takeBack(all: readonly Change[]) {
        for (const { id, changes } of all) {
          const { now, lasting } = changedOf(id);
          const isOver = ([name, value]: [string, unknown]) =>
            value !== false && own(changes as Record<string, unknown>, name) === value;
          const without = (settings: Settings): Settings =>
            Object.fromEntries(Object.entries(settings).filter((entry) => !isOver(entry)));
          const next = without(lasting);
          set(id, { now: now === lasting ? next : without(now), lasting: next });
        }
      },

      /** Reaches only what is on the screen. */
      changeByPress({ id, changes }: Change) {
        const { now, lasting } = changedOf(id);
        if (shown.has(id)) set(id, { now: { ...now, ...changes }, lasting });
      },

      /** Gives what ends the stay of a page's widgets. */
      show(ids: string[]) {
        for (const id of ids) shown.set(id, (shown.get(id) ?? 0) + 1);
        return () => {
          for (const id of ids) {
            const left = (shown.get(id) ?? 1) - 1;
            if (left > 0) shown.set(id, left);
            else hide(id);
          }
        };
      },

      openOverlay: (overlayId: string) => update({ overlays: [...getState().overlays, overlayId] }),
      closeOverlays: () => update({ overlays: [] }),
    };
  },
});

export const changesStore = storeOf({ changes });

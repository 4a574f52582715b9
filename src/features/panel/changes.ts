import { shallow } from 'zustand/shallow';
import { model, storeOf } from '../../core/shell/store';
import { own, type Settings } from './template';

export interface Change {
  id: string;
  changes: Settings;
}

/**
 * What rules and presses have changed on the screen, by widget. The last change by a rule holds whenever its widget shows;
 * what a press has changed ends with the page.
 */
const changes = model({
  state: { widgets: {} as Record<string, Settings>, overlays: [] as readonly string[] },
  effects: ({ getState, update }) => {
    /** What rules alone have made of each widget. */
    const lasting = new Map<string, Settings>();
    /** How many times each widget is on the screen. */
    const shown = new Map<string, number>();
    const changesOf = (id: string): Settings => own(getState().widgets, id) ?? nothing;

    /** All at once, since every widget on the screen looks up when something has changed. */
    function set(all: [id: string, changes: Settings][]) {
      const news = all.filter(([id, changes]) => !shallow(changes, changesOf(id)));
      if (news.length > 0) update({ widgets: { ...getState().widgets, ...Object.fromEntries(news) } });
    }

    return {
      changeByRules(all: readonly Change[]) {
        const wanted = new Map<string, Settings>();
        for (const { id, changes } of all) {
          lasting.set(id, { ...lasting.get(id), ...changes });
          wanted.set(id, { ...(wanted.get(id) ?? changesOf(id)), ...changes });
        }
        set([...wanted]);
      },

      /** Ends changes by rules, where no other rule has made another since. What they have locked or hidden stays so. */
      takeBack(all: readonly Change[]) {
        for (const { id, changes } of all) {
          const isOver = ([name, value]: [string, unknown]) =>
            value !== false && own(changes as Record<string, unknown>, name) === value;
          const without = (settings: Settings = nothing): Settings =>
            Object.fromEntries(Object.entries(settings).filter((entry) => !isOver(entry)));
          lasting.set(id, without(lasting.get(id)));
          set([[id, without(changesOf(id))]]);
        }
      },

      /** Reaches only what is on the screen. */
      changeByPress({ id, changes }: Change) {
        if (shown.get(id)) set([[id, { ...changesOf(id), ...changes }]]);
      },

      /** Gives what ends the stay of a page's widgets. */
      show(ids: string[]) {
        for (const id of ids) shown.set(id, (shown.get(id) ?? 0) + 1);
        return () => {
          for (const id of ids) shown.set(id, (shown.get(id) ?? 1) - 1);
          const gone = ids.filter((id) => !shown.get(id));
          set(gone.map((id) => [id, lasting.get(id) ?? nothing]));
        };
      },

      openOverlay: (overlayId: string) => update({ overlays: [...getState().overlays, overlayId] }),
      closeOverlays: () => update({ overlays: [] }),
    };
  },
});

export const changesStore = storeOf({ changes });

const nothing: Settings = {};

import { useSyncExternalStore } from 'react';
import { createStore as createVanillaStore, type StoreApi } from 'zustand/vanilla';
import { keepState } from './savedState';

// biome-ignore lint/suspicious/noExplicitAny: the bounds of what is inferred from each model
type Any = any;
type Reducers<S> = Record<string, (state: S, payload: Any) => S>;
type None = Record<never, never>;
type Effects = Record<string, (payload: Any) => unknown>;
type WithoutState<F> = F extends (state: Any, ...payload: infer P) => unknown
  ? (...payload: P) => void
  : never;
type Actions<S, R> = { [Name in keyof R]: WithoutState<R[Name]> } & { update: (patch: Partial<S>) => void };

interface Model<S = Any, R = Any, E = Any> {
  state: S;
  /** `update` is there without being written: it merges what it is given into the state. */
  reducers?: R;
  effects?: (self: Actions<S, R> & { getState: () => S }) => E;
  /** What `update` is given becomes the whole state. */
  updateReplaces?: boolean;
}

type Models = Record<string, Model>;
type StateOf<M extends Models> = { [Name in keyof M]: M[Name]['state'] };
type DispatchOf<M extends Models> = {
  [Name in keyof M]: M[Name] extends Model<infer S, infer R, infer E> ? Actions<S, R> & E : never;
};

/** Lets the compiler know a model's state in its reducers, and both in its effects. */
export function model<S extends object, R extends Reducers<S> = None, E extends Effects = None>(
  definition: Model<S, R, E> & { reducers?: Reducers<S> },
): Model<S, R, E> {
  return definition;
}

type ModelActions = Record<string, (payload?: unknown) => unknown>;

interface Made {
  api: StoreApi<object>;
  actions: ModelActions;
}

/** The one model of a module that outlives its container. */
export interface KeptModel {
  model: Model;
  /** Makes the state out of what the phone has kept, which an earlier version may have written. */
  restore: (kept: Any) => object;
  savedAs: string;
}

/** A container has one of each model, made when it is first used. */
let made = new Map<Model, Made>();
let restored = Promise.resolve();

/** Begins without any model, but for the one that the phone has kept. */
export function createStore(kept?: KeptModel) {
  made = new Map();
  restored = Promise.resolve();
  if (!kept) return;
  const { api, actions } = madeOf(kept.model);
  restored = keepState(api, kept);
  made.set(kept.model, { api, actions: waiting(actions, restored) });
}

/** Makes actions wait until a saved model has been restored, which would overwrite what they do. */
function waiting(actions: ModelActions, restored: Promise<void>): ModelActions {
  let isBack = false;
  restored.then(() => {
    isBack = true;
  });
  const later = ([name, act]: [string, ModelActions[string]]) => [
    name,
    (payload?: unknown) => (isBack ? act(payload) : restored.then(() => act(payload))),
  ];
  return Object.fromEntries(Object.entries(actions).map(later));
}

/** Puts every model back to how it begins. */
export function resetStore() {
  for (const { api } of made.values()) api.setState(api.getInitialState(), true);
}

/** Ends when the saved state is back. */
export const whenRestored = () => restored;

function madeOf(model: Model) {
  const own = made.get(model) ?? make(model);
  made.set(model, own);
  return own;
}

function make({ state, reducers, effects, updateReplaces }: Model): Made {
  const api = createVanillaStore<object>(() => state);
  const update = (state: object, patch: object) => (updateReplaces ? patch : { ...state, ...patch });
  const actions: Any = Object.fromEntries(
    Object.entries({ update, ...reducers }).map(([action, reduce]) => [
      action,
      (payload?: unknown) => api.setState((reduce as Any)(api.getState(), payload), true),
    ]),
  );
  return { api, actions: { ...actions, ...effects?.({ ...actions, getState: api.getState }) } };
}

/** Models as the module's own code sees them. They are looked up on each use, so that a container may be begun later. */
export function storeOf<M extends Models>(models: M) {
  const each = (read: (made: Made) => unknown): unknown => {
    const all = {};
    for (const [name, model] of Object.entries(models))
      Object.defineProperty(all, name, { enumerable: true, get: () => read(madeOf(model)) });
    return all;
  };
  const state = each(({ api }) => api.getState()) as StateOf<M>;
  const subscribe = (listen: () => void) => {
    const ends = Object.values(models).map((model) => madeOf(model).api.subscribe(listen));
    return () => {
      for (const end of ends) end();
    };
  };
  return {
    dispatch: each(({ actions }) => actions) as DispatchOf<M>,
    getState: () => state,
    useStore: <T>(select: (state: StateOf<M>) => T): T =>
      useSyncExternalStore(subscribe, () => select(state)),
  };
}

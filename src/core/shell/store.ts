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

export interface Model<S = Any, R = Any, E = Any> {
  state: S;
  /** `update` is there without being written: it merges what it is given into the state. */
  reducers?: R;
  effects?: (self: Actions<S, R> & { getState: () => S }) => E;
  /** What `update` is given becomes the whole state. */
  updateReplaces?: boolean;
  /**
   * Makes the state out of what the phone has kept, which an earlier version may have written. Only a model that has
   * this outlives its container.
   */
  restore?: (kept: Any) => S;
}

export type Models = Record<string, Model>;
export type StateOf<M extends Models> = { [Name in keyof M]: M[Name]['state'] };
export type DispatchOf<M extends Models> = {
  [Name in keyof M]: M[Name] extends Model<infer S, infer R, infer E> ? Actions<S, R> & E : never;
};

/** Lets the compiler know a model's state in its reducers, and both in its effects. */
export function model<S extends object, R extends Reducers<S> = None, E extends Effects = None>(
  definition: Model<S, R, E> & { reducers?: Reducers<S> },
): Model<S, R, E> {
  return definition;
}

type ModelActions = Record<string, (payload?: unknown) => unknown>;

interface Store {
  api: StoreApi<Record<string, object>>;
  dispatch: Record<string, ModelActions>;
  restored: Promise<void>;
}

let current: Store | undefined;

/** Makes the store of a module; a container has one. The model that can be restored is saved under `savedAs`. */
export function createStore(models: Models, savedAs?: string) {
  const api = createVanillaStore<Record<string, object>>(() =>
    Object.fromEntries(Object.entries(models).map(([name, { state }]) => [name, state])),
  );
  const dispatch = Object.fromEntries(
    Object.entries(models).map(([name, definition]) => [name, actionsOf(api, name, definition)]),
  );
  const [name, { restore }] = Object.entries(models).find(([, { restore }]) => restore) ?? ['', {}];
  const restored = restore && savedAs ? keepState(api, { name, restore, savedAs }) : Promise.resolve();
  if (restore) dispatch[name] = waiting(dispatch[name], restored);
  current = { api, dispatch, restored };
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
  const { api } = store();
  api.setState(api.getInitialState(), true);
}

/** Ends when the saved state is back. */
export const whenRestored = () => store().restored;

function actionsOf(api: Store['api'], name: string, { reducers, effects, updateReplaces }: Model) {
  const getState = () => api.getState()[name];
  const update = (state: object, patch: object) => (updateReplaces ? patch : { ...state, ...patch });
  const actions: Any = Object.fromEntries(
    Object.entries({ update, ...reducers }).map(([action, reduce]) => [
      action,
      (payload?: unknown) => api.setState({ [name]: (reduce as Any)(getState(), payload) }),
    ]),
  );
  return { ...actions, ...effects?.({ ...actions, getState }) };
}

function store() {
  if (!current) throw new Error('No module has been defined yet');
  return current;
}

/** The module's store as its own code sees it. It is looked up on each use, so that it may be made later. */
export function storeOf<M extends Models>() {
  return {
    dispatch: new Proxy({} as DispatchOf<M>, { get: (_, name) => store().dispatch[name as string] }),
    getState: () => store().api.getState() as StateOf<M>,
    useStore<T>(select: (state: StateOf<M>) => T): T {
      const { api } = store();
      return useSyncExternalStore(api.subscribe, () => select(api.getState() as StateOf<M>));
    },
  };
}

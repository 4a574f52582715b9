import { type HostComponent, requireNativeComponent, UIManager } from 'react-native';

const found = new Map<string, unknown>();

/** A view that the host app brings; an older one may lack it. It is looked up when it is first drawn, and only once. */
export function hostView<Props extends object>(name: string) {
  if (!found.has(name) && UIManager.hasViewManagerConfig(name)) found.set(name, requireNativeComponent(name));
  return found.get(name) as HostComponent<Props> | undefined;
}

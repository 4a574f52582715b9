import { createNavigationContainerRef } from '@react-navigation/native';
import { record } from './record';
import { serviceConfig } from './serviceConfig';

/** For code outside the screens. */
export const navigation = createNavigationContainerRef<Record<string, object | undefined>>();

let firstRoute: string | undefined;
let firstParams: object | undefined;

/** Names the route that the navigator opens first; set when the host asks for an entry. */
export function openAt(route: string, params?: object) {
  firstRoute = route;
  firstParams = params;
}

export const openingRoute = () => firstRoute;

/** What every route is told, beside what those who open it say. */
export function paramsOf(route: string) {
  const { key, routeModule = key } = record();
  return { ...serviceConfig.launch, ...(route === firstRoute && firstParams), module: routeModule };
}

/** The page in front, by its key: the same screen, opened again, is another page. */
export const currentPage = () => (navigation.isReady() ? navigation.getCurrentRoute()?.key : undefined);

/** Where the user is; before there is a screen, where they are about to be. */
export function currentRoute() {
  return (navigation.isReady() && navigation.getCurrentRoute()?.name) || firstRoute;
}

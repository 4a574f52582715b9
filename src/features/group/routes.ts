import { routesOf } from '../../core/screen/routesOf';

/** The screens of the module, with what each is told when it opens. */
export type GroupRoutes = {
  Example: undefined;
};

export const { useNavigation, useParams } = routesOf<GroupRoutes>();

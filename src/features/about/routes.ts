import { routesOf } from '../../core/screen/routesOf';

/** The screens of the module, with what each is told when it opens. */
export type AboutRoutes = {
  AboutList: undefined;
  DescriptionDocList: undefined;
};

export const { useNavigation, useParams } = routesOf<AboutRoutes>();

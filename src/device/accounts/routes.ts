import { routesOf } from '../../core/screen/routesOf';

/** The screens on which somebody's account is typed, in every module that has them. */
export type AccountRoutes = {
  EnterAccount: { areaCode?: string };
  /** `elementId` is how the host's analytics know a row. */
  SelectArea: { areaCode: string; elementId: string };
};

export const { useNavigation, useParams } = routesOf<AccountRoutes>();

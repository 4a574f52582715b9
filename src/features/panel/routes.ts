import { type Planned, routesOf } from '../../core/screen/routesOf';

/** The screens of the module, with what each is told when it opens. */
export type PanelRoutes = {
  TemplatePage: Planned;
  DeviceDetailHome: Planned;
};

export const { useNavigation, useParams } = routesOf<PanelRoutes>();

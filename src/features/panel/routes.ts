import { routesOf } from '../../core/screen/routesOf';

/** The pages of a cell say things in the words that the template gave to that cell. */
export type CellPage = { cell: string };

/** The screens of the module, with what each is told when it opens. */
export type PanelRoutes = {
  /** Any page of the template; without a name its first one, or the settings. */
  TemplatePage: { pageId?: string; isSettings?: boolean } | undefined;
};

export const { useNavigation, useParams } = routesOf<PanelRoutes>();

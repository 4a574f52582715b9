import { requireField } from '../../../core/cloud/requireField';
import { Post } from '../../../core/cloud/servicePost';
import type { LevelRights } from '../../plans/records';

const ask = async (wanted: object) => {
  const answer = await Post<{ rightsList?: LevelRights[] }>('goods.info.GetCountryRights', wanted);
  return requireField(answer, 'rightsList').rightsList;
};

export const comparisonApi = {
  getLevels: () => ask({ chargeLan: '1' }),
  /** The same rights, with what there is to read about each. */
  getDescriptions: async () => (await ask({ cheapType: '0' })).flatMap(({ attrList = [] }) => attrList),
};

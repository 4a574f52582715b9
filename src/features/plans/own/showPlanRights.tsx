import { ScrollView } from 'react-native';
import { present } from '../../../core/ui/present';
import { Popup } from '../../../service/components/Popup';
import { t } from '../../../service/texts';
import { RightsList } from '../RightsList';
import type { Plan, Right } from '../records';
import { ScopeNote } from '../ScopeNote';

/** Shows what a plan of the user's brings; some of that depends on the camera that they have come from. */
export const showPlanRights = (
  plan: Plan,
  rights: readonly Right[],
  camera: Parameters<typeof ScopeNote>[0],
) =>
  present((popup) => (
    <Popup {...popup} title={t('equity.equityTips')}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <ScopeNote {...camera} />
        <RightsList rights={rights} level={plan.grade} onDone={popup.onClose} />
      </ScrollView>
    </Popup>
  ));

import { AreaList } from '../../../device/accounts/AreaList';
import { Screen } from '../../../device/components/Screen';
import { useNavigation, useParams } from '../routes';
import { useTexts } from '../texts';

export function AccountArea() {
  const t = useTexts();
  const { popTo } = useNavigation();
  const { familyId, areaCode } = useParams<'SelectArea'>();
  return (
    <Screen header={{ title: t('share:region') }}>
      <AreaList
        areaCode={areaCode}
        onPick={(code) => popTo('EnterAccount', { familyId, areaCode: code })}
        elementId="selectArea_changeArea_100001"
      />
    </Screen>
  );
}

import { AreaList } from '../../device/accounts/AreaList';
import { Screen } from '../../device/components/Screen';
import { useNavigation, useParams } from './routes';
import { useTexts } from './texts';

export function SelectArea() {
  const t = useTexts();
  const { popTo } = useNavigation();
  const { areaCode } = useParams<'SelectArea'>();
  return (
    <Screen header={{ title: t('share:region') }}>
      <AreaList
        areaCode={areaCode}
        onPick={(code) => popTo('EnterAccount', { areaCode: code }, { merge: true })}
        elementId="deviceshareTQ_selectAreaCode_10001"
      />
    </Screen>
  );
}

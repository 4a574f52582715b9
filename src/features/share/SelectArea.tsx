import { AreaList } from '../../device/accounts/AreaList';
import { Screen } from '../../device/components/Screen';
import { useParams, useShareNavigation } from './routes';
import { useTexts } from './texts';

export function SelectArea() {
  const t = useTexts();
  const { popTo } = useShareNavigation();
  const { areaCode } = useParams<'SelectArea'>();
  return (
    <Screen header={{ title: t('device_setting_time_zone_region') }}>
      <AreaList
        areaCode={areaCode}
        onPick={(code) => popTo('EnterAccount', { areaCode: code }, { merge: true })}
        elementId="deviceshareTQ_selectAreaCode_10001"
      />
    </Screen>
  );
}

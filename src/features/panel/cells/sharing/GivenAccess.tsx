import { Screen } from '../../../../device/components/Screen';
import { DeviceCard } from '../../../../device/shares/DeviceCard';
import { GivenRights } from '../../../../device/shares/GivenRights';
import { OwnerLine } from '../../../../device/shares/OwnerLine';
import { useDevice } from '../../panel';
import { usePageWords } from '../../routes';
import { rightsIn } from './sharing';

/** Who shares the device with the user, and what of it. */
export function GivenAccess() {
  const say = usePageWords();
  const { name, productIcon, ownerNickname = '', ownerUserIcon, shareFunction = '' } = useDevice();
  const rights = rightsIn(say);
  const given = shareFunction.split(',').flatMap((id) => rights.find((right) => right.id === id) ?? []);
  return (
    <Screen title={say('share_shareDetail')}>
      <DeviceCard
        name={name}
        picture={{ uri: productIcon, glyph: 'power' }}
        note={
          <OwnerLine picture={ownerUserIcon}>
            {say('share_shareByUserName').replaceAll('%s', () => ownerNickname)}
          </OwnerLine>
        }
      />
      <GivenRights title={say('share_sharedAccess')} rights={given} />
    </Screen>
  );
}

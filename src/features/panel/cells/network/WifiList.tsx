import { StyleSheet, View } from 'react-native';
import { Card } from '../../../../core/ui/Card';
import { HeaderIcon } from '../../../../core/ui/HeaderIcon';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { pageMargin } from '../../../../core/ui/window';
import { ListItem } from '../../../../device/components/ListItem';
import { DevicePage } from '../../page/DevicePage';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { useTexts } from '../../texts';
import { useAsked } from '../../useAsked';
import { Hint } from './Hint';
import { isOpen, readNetworks, signalOf, type Wifi } from './wifi';

/** The networks that the device receives. */
export function WifiList() {
  const t = useTexts();
  const say = usePageWords();
  const theme = useTheme();
  const { push } = useNavigation();
  const { cell } = useParams<'DeviceNetworkConfiguration'>();
  const networks = useAsked(readNetworks);
  const { answer, loading, reload } = networks;
  const { curr, list = [] } = answer ?? {};
  const choose = (info: Wifi) => push('DeviceNetworkPassword', { cell, info });

  return (
    <DevicePage
      title={say('network_wlan')}
      header={{
        right: answer && (
          <HeaderIcon
            icon="refresh"
            size={22}
            label={t('component:refresh')}
            busy={loading}
            disabled={loading}
            onPress={reload}
          />
        ),
      }}
      shows={networks}
    >
      <Hint says="network_ghz" about="wifiOnly" />
      {curr && (
        <>
          <Text size={14} dim style={styles.section}>
            {say('network_currentNetwork')}
          </Text>
          <Card>
            <WifiRow wifi={curr} />
          </Card>
        </>
      )}
      <View style={styles.space}>
        <Hint says="network_availabelNetwork" about="wifiWrong" />
      </View>
      <Card style={styles.last}>
        {list.map((wifi, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two networks may bear one name
          <WifiRow key={index} wifi={wifi} onPress={() => choose(wifi)} />
        ))}
        <ListItem onPress={() => choose({ SSID: '' })}>
          <Text color={theme.primary}>{say('network_other')}</Text>
        </ListItem>
      </Card>
    </DevicePage>
  );
}

function WifiRow({ wifi, ...row }: { wifi: Wifi; onPress?: () => void }) {
  const t = useTexts();
  const theme = useTheme();
  const signal = signalOf(wifi);
  return (
    <ListItem
      {...row}
      noArrow
      extra={
        <View style={styles.marks}>
          {!isOpen(wifi) && (
            <Icon name="locked" size={18} color={theme.subText} label={t('panel:hasPassword')} />
          )}
          {signal && <Icon name={signal} size={20} />}
        </View>
      }
    >
      {wifi.SSID}
    </ListItem>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: pageMargin, marginTop: 16, marginBottom: 8 },
  space: { paddingTop: 12 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  last: { marginBottom: 32 },
});

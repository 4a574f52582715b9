import { StyleSheet } from 'react-native';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { Screen } from '../../../../device/components/Screen';
import { usePageWords, useParams } from '../../routes';

/** Why the wanted network is not in the list, or why it is no good. */
export function WifiHint() {
  const say = usePageWords();
  const theme = useTheme();
  const { data } = useParams<'DeviceNetworkRemind'>();
  const isMissing = data === 'wifiWrong';
  return (
    <Screen scrollViewProps={{ contentContainerStyle: styles.page }}>
      <Icon name={isMissing ? 'offline' : 'wifi4'} size={96} color={theme.primary} />
      <Text size={20} bold align="center" role="heading">
        {say(isMissing ? 'network_wlan' : 'network_ghz')}
      </Text>
      <Text align="center" dim style={styles.words}>
        {say(isMissing ? 'network_alertSpecial' : 'network_alertGHZ')}
      </Text>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, paddingTop: 48, paddingHorizontal: 32 },
  words: { lineHeight: 23 },
});

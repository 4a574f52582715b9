import { StyleSheet, View } from 'react-native';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { pageMargin, useWindow } from '../../../../core/ui/window';
import { DevicePage } from '../../page/DevicePage';
import { useOnline } from '../../panel';
import { usePageWords } from '../../routes';
import { Orders } from './Orders';
import { SteeringPad } from './SteeringPad';

/** Steers the robot by hand, and sends it to work or home. */
export function Remote() {
  const say = usePageWords();
  const { width } = useWindow();
  const isOnline = useOnline();
  return (
    <DevicePage scrollViewProps={{ contentContainerStyle: styles.page }}>
      <PageTitle note={say('tips_text')}>{say('message_title')}</PageTitle>
      <View pointerEvents={isOnline ? 'auto' : 'none'} style={!isOnline && styles.away}>
        <SteeringPad size={Math.min(width - 4 * pageMargin, 300)} />
        <Orders />
      </View>
    </DevicePage>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 40 }, away: { opacity: 0.6 } });

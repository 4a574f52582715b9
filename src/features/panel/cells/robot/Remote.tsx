import { StyleSheet } from 'react-native';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { pageMargin, useWindow } from '../../../../core/ui/window';
import { DevicePage } from '../../page/DevicePage';
import { Spot } from '../../page/Spot';
import { useOnline } from '../../panel';
import { usePageWords } from '../../routes';
import { Orders } from './Orders';
import { SteeringPad } from './SteeringPad';

/** Steers the robot by hand, and sends it to work or home. */
export function Remote() {
  const say = usePageWords();
  const { width } = useWindow();
  const standing = useOnline() ? 'free' : 'grey';
  return (
    <DevicePage scrollViewProps={{ contentContainerStyle: styles.page }}>
      <PageTitle note={say('tips_text')}>{say('message_title')}</PageTitle>
      <Spot place={wholeWidth} standing={standing}>
        <SteeringPad size={Math.min(width - 4 * pageMargin, 300)} />
        <Orders />
      </Spot>
    </DevicePage>
  );
}

const wholeWidth = { width: '100%' } as const;
const styles = StyleSheet.create({ page: { paddingBottom: 40 } });

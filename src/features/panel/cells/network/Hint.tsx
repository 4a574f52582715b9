import { StyleSheet } from 'react-native';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { Touchable } from '../../../../core/ui/Touchable';
import { useTheme } from '../../../../core/ui/theme';
import { pageMargin } from '../../../../core/ui/window';
import { useNavigation, usePageWords, useParams } from '../../routes';

interface HintProps {
  /** The key of what it says. */
  says: string;
  /** What the hint behind it is about. */
  about: 'wifiWrong' | 'wifiOnly';
}

/** A line that leads to an explanation. */
export function Hint({ says, about }: HintProps) {
  const say = usePageWords();
  const theme = useTheme();
  const { push } = useNavigation();
  const { cell } = useParams<'DeviceNetworkConfiguration'>();
  return (
    <Touchable onPress={() => push('DeviceNetworkRemind', { cell, data: about })} style={styles.hint}>
      <Text size={14} dim style={styles.words}>
        {say(says)}
      </Text>
      <Icon name="help" size={18} color={theme.subText} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: pageMargin,
  },
  words: { flexShrink: 1 },
});

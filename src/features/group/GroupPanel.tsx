import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardRadius } from '../../core/ui/Card';
import { fontScale } from '../../core/ui/fontSize';
import { HeaderIcon } from '../../core/ui/HeaderIcon';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { Screen } from '../../device/components/Screen';
import { controlsOf } from './controls/controls';
import { Guide, useGuide } from './Guide';
import { useTexts } from './texts';
import { useLampGroup } from './useLampGroup';

/** Switches and colours the lamps of a group as one. */
export function GroupPanel() {
  const t = useTexts();
  const { surface } = useTheme();
  const lamps = useLampGroup();
  const { group, light, change } = lamps;
  const controls = useMemo(() => controlsOf(group?.properties), [group]);
  const guide = useGuide(Boolean(group));
  // Beside each other they need room for their words.
  const half = { flexBasis: 150 * fontScale() };
  return (
    <Screen
      header={{
        title: group?.name,
        right: <HeaderIcon icon="help" label={t('groupControl:help')} onPress={guide.open} />,
      }}
      shows={{ ...lamps, answer: group }}
      empty={group && controls.length === 0}
      over={<Guide visible={guide.visible} onClose={guide.close} />}
    >
      <View style={styles.controls}>
        {controls.map(({ id, size, Control, properties }) => (
          <View
            key={id}
            style={[
              size !== 'page' && [styles.card, { backgroundColor: surface }],
              size === 'half' ? half : styles.whole,
            ]}
          >
            <Control properties={properties} light={light} onChange={(light) => change(id, light)} />
          </View>
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: pageMargin },
  whole: { flexBasis: '100%' },
  card: { flexGrow: 1, maxWidth: '100%', gap: 8, padding: 14, borderRadius: cardRadius },
});

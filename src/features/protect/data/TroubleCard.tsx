/*
 * Turns the inspected kinds into coloured troubles once per render and gives the same list to the
 * ring and the tiles, so their colours agree. The ring counts every trouble, while the tiles stop
 * at the first few until the button opens the rest. Kinds without a known text are gone from both,
 * and from the total.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../../plans/BlockTitle';
import { TroubleRing } from './TroubleRing';
import { troublesOf } from './troubles';

/**
 * The limit serves twice, for the cut and for whether there is a button: four troubles show no
 * button, and five show four tiles and a button.
 */
const few = 4;

/** What the inspections of the last days found, by kinds. */
export function TroubleCard({ types }: { types: readonly { type: string; value: number }[] }) {
  const t = useTexts();
  // While this is true, the end given to slice is undefined, which means up to the end of the
  // list. It is local, so a newly mounted card starts folded.
  const [showsAll, setShowsAll] = useState(false);
  // The order is the one that came in, not by size, so the tiles that show at first needn't be the
  // largest.
  const troubles = troublesOf(types);
  return (
    <Card style={styles.card}>
      <BlockTitle>{t('service.exception.summary')}</BlockTitle>
      <TroubleRing troubles={troubles} />
      <View style={styles.tiles}>
        {troubles.slice(0, showsAll ? undefined : few).map(({ text, color, value }) => (
          <View
            key={text}
            accessible
            aria-label={t('common_named_value', { name: t(text), value })}
            style={styles.tile}
          >
            <View style={styles.count}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text size={15} bold>
                {value}
              </Text>
            </View>
            <Text size={13} color={colors.tip} style={styles.name}>
              {t(text)}
            </Text>
          </View>
        ))}
      </View>
      {troubles.length > few && (
        <Button
          type="text"
          onPress={() => setShowsAll(!showsAll)}
          elementId={`QuvoProtectHealth_${showsAll ? 'hideMore_652827' : 'showMore_426fbc'}`}
        >
          {t(showsAll ? 'device.Stow' : 'myService.index.seeAll')}
        </Button>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: 2,
    borderRadius: 8,
    paddingHorizontal: 10,
    paddingVertical: 8,
    backgroundColor: colors.tertiaryBg,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { lineHeight: 17 },
});

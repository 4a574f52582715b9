/*
 * Shows the two address lines of the pin, or one line that says why there are none, above a save
 * button. `words` chooses what to show from the props alone, and a spinner stands in while there
 * is nothing to show. The card keeps no state: looking up, saving and the `ready` and `busy` flags
 * belong to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../core/ui/Icon';
import { Spinner } from '../../../core/ui/Spinner';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import { useWindow } from '../../../core/ui/window';
import { Button } from '../../../device/components/Button';
import { useTexts } from '../texts';
import type { Denial } from './usePosition';

interface SpotCardProps {
  /** The address under the pin; none while it is looked up. */
  lines: string[];
  failed?: boolean;
  denied?: Denial;
  busy: boolean;
  /** There is something to save. */
  ready: boolean;
  onSave: () => void;
}

/** Says under the map what the pin points at. */
export function SpotCard({ lines, failed, denied, busy, ready, onSave }: SpotCardProps) {
  const t = useTexts();
  const theme = useTheme();
  // Counts only where it is more than the card's own 16: a `bottom` of 34 gives 34, one of 0 gives
  // 16.
  const { bottom } = useWindow();
  const [first, second] = words();
  return (
    <View style={[styles.card, { backgroundColor: theme.surface, paddingBottom: Math.max(bottom, 16) }]}>
      <View style={styles.spot}>
        <Icon name="place" size={24} color={theme.primary} />
        {first ? (
          <View style={styles.words}>
            <Text bold={Boolean(second)}>{first}</Text>
            {second && (
              <Text size={14} dim>
                {second}
              </Text>
            )}
          </View>
        ) : (
          <Spinner size={20} color={theme.subText} />
        )}
      </View>
      <Button
        onPress={onSave}
        busy={busy}
        disabled={!ready}
        elementId="familyManagement_familyLocationSave_100018"
      >
        {t('component:save')}
      </Button>
    </View>
  );

  // The order matters: a denial hides a failure, and both hide the address. Empty `lines` leave
  // `first` undefined, which brings the spinner, so a lookup that ended without an address has to
  // come with `failed`. A single line is shown plain; of two, the first is bold.
  function words() {
    if (denied === 'unable') return [t('familyManagement:home_details_no_google_maps')];
    if (denied) return [t('familyManagement:home_details_no_location_yet')];
    return failed ? [t('familyManagement:home_details_get_location_fail')] : lines;
  }
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  spot: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
});

/*
 * Draws one tile for each entry of the device's service list and opens the host's page behind the
 * tile that is pressed. The cell takes its settings and standing from useNode and the list from
 * useDevice, and spreads each entry into a tile. A press posts the entry's route and hands the
 * result to openHostPage. That handler exists only while the standing is 'free'; in any other
 * standing the tile is drawn without one. A guest also gets a share icon in the corner, which does
 * not by itself hold back a press.
 */
import { StyleSheet, View } from 'react-native';
import { postNative } from '../../../core/bridge/postNative';
import { fontScale } from '../../../core/ui/fontSize';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { GlyphPicture } from '../../../device/components/GlyphPicture';
import { colorOf } from '../colors';
import { openHostPage } from '../openHostPage';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { useDevice, useGuest } from '../panel';
import type { DeviceFunction } from '../panelApi';

/** What can be done with the device on pages of the host, three to a row, or two where words are large. */
export function FunctionsCell(cell: NodeProps) {
  const theme = useTheme();
  const { settings, spot } = useNode(cell);
  // The list can be absent, which draws a cell without tiles. The route is the key of each tile,
  // so it has to be unique within the list.
  const { serviceList } = useDevice();
  const isGuest = useGuest();
  return (
    <Spot {...spot} style={[styles.cell, { backgroundColor: colorOf(settings.backgroundColor) }]}>
      {isGuest && <Icon name="share" size={22} color={theme.subText} style={styles.shared} />}
      {(serviceList ?? []).map((entry) => (
        <Tile
          key={entry.route}
          {...entry}
          onPress={spot.standing === 'free' ? () => open(entry) : undefined}
        />
      ))}
    </Spot>
  );
}

/** Of its recordings the host is to show all. */
function open({ route }: DeviceFunction) {
  // The match is on a part of the route, so a longer route that contains it gets the parameter
  // too. Other routes are posted without parameters.
  const params = route.includes('device/deviceVideo') ? { queryType: '0' } : undefined;
  openHostPage(postNative(route, params, { silence: 'agrees' }));
}

/**
 * The width is worked out at each render: above a font scale of 1.3 a tile takes half the row,
 * otherwise 33.3%, of which three make 99.9% and still fit before the row wraps. An empty or
 * absent corner draws no badge. The badge's text does not grow with the system's font, as its box
 * is fixed at a height of 16.
 */
function Tile({ name, icon, corner, onPress }: DeviceFunction & { onPress?: () => void }) {
  const theme = useTheme();
  return (
    <Touchable onPress={onPress} style={[styles.function, { width: fontScale() > 1.3 ? '50%' : '33.3%' }]}>
      <View>
        <GlyphPicture uri={icon} glyph="sparkle" size={44} />
        {corner ? (
          <View style={[styles.corner, { backgroundColor: theme.primary }]}>
            <Text size={10} bold align="center" color={theme.onPrimary} allowFontScaling={false}>
              {corner}
            </Text>
          </View>
        ) : null}
      </View>
      <Text size={12} align="center" numberOfLines={2}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * The tiles' widths count on flexWrap here. The badge and the share icon are placed by end, so
 * they change sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'space-evenly',
    borderRadius: 14,
    overflow: 'hidden',
    paddingHorizontal: 5,
  },
  function: { alignItems: 'center', gap: 6, paddingHorizontal: 4 },
  corner: {
    position: 'absolute',
    bottom: -4,
    end: -6,
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 4,
    justifyContent: 'center',
  },
  shared: { position: 'absolute', top: 8, end: 8 },
});

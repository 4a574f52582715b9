import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { type GoodLook, isPlan } from './goodLook';

const shield =
  'M12 3l7 2.600v5.600c0 4.300-2.900 7.700-7 9.800-4.100-2.100-7-5.500-7-9.800V5.600zM9 11.800l2.200 2.200L15.200 9.800';
const cloud =
  'M7.500 18h9.300a3.700 3.700 0 0 0 .6-7.350A5.500 5.500 0 0 0 6.900 9.800 4.150 4.150 0 0 0 7.500 18z';

/** Stands in for a good's picture until it is there. */
export function GoodMark({ look, color = '#f18d00' }: { look: GoodLook; color?: string }) {
  const plan = isPlan(look);
  const fill = plan ? look.label.background : color;
  const line = plan ? look.label.text : '#ffffff';
  return (
    <View style={[StyleSheet.absoluteFill, styles.mark, { backgroundColor: fill }]}>
      <Svg viewBox="0 0 24 24" width={36} height={36} aria-hidden>
        <Path
          d={plan ? shield : cloud}
          fill="none"
          stroke={line}
          strokeWidth={1.6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ mark: { alignItems: 'center', justifyContent: 'center' } });

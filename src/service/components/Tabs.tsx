import { StyleSheet, View } from 'react-native';
import { FitText } from '../../core/ui/FitText';
import { Touchable } from '../../core/ui/Touchable';
import { colors } from '../colors';

/** Leads to the pages of one screen. */
export function Tabs<Name extends string>({
  tabs,
  chosen,
  onChoose,
  elementId,
}: {
  /** What each tab says, by its name. */
  tabs: Readonly<Record<Name, string>>;
  chosen: Name;
  onChoose: (name: Name) => void;
  elementId?: string;
}) {
  return (
    <View role="tablist" style={styles.tabs}>
      {(Object.keys(tabs) as Name[]).map((name) => {
        const active = name === chosen;
        return (
          <Touchable
            key={name}
            role="tab"
            aria-selected={active}
            // Going back and forth quickly is no double press.
            throttle={false}
            onPress={() => onChoose(name)}
            elementId={elementId}
            style={styles.tab}
          >
            <FitText size={14} bold={active} align="center" color={active ? colors.text : colors.tip}>
              {tabs[name]}
            </FitText>
            <View style={[styles.mark, active && styles.active]} />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: colors.white, paddingHorizontal: 8 },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 4,
  },
  mark: { width: 10, height: 3, borderRadius: 2 },
  active: { backgroundColor: colors.theme },
});

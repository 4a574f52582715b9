import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { ListItem } from '../components/ListItem';
import { areas } from './account';

interface AreaListProps {
  areaCode: string;
  onPick: (areaCode: string) => void;
  elementId: string;
}

/** The countries whose phone numbers are accounts. */
export function AreaList({ areaCode, onPick, elementId }: AreaListProps) {
  const theme = useTheme();
  return (
    <View style={styles.list}>
      {areas.map(({ code, name }, index) => {
        const chosen = code === areaCode;
        return (
          <ListItem
            key={code}
            onPress={() => onPick(code)}
            elementId={elementId}
            aria-selected={chosen}
            noArrow
            noDivider={index === areas.length - 1}
            extra={chosen && <Icon name="check" size={22} color={theme.primary} />}
          >
            <View style={styles.area}>
              <Text color={chosen ? theme.primary : theme.subText} style={styles.code}>
                +{code}
              </Text>
              <Text color={chosen ? theme.primary : undefined}>{name}</Text>
            </View>
          </ListItem>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { margin: 16, borderRadius: 14, overflow: 'hidden' },
  area: { flexDirection: 'row' },
  code: { minWidth: 56 },
});

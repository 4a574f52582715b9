import { StyleSheet, View } from 'react-native';
import { leftToRight } from '../../core/language/leftToRight';
import { Card } from '../../core/ui/Card';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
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
    <Card style={styles.list}>
      {areas.map(({ code, name }, index) => {
        const chosen = code === areaCode;
        return (
          <ListItem
            key={code}
            onPress={() => onPick(code)}
            elementId={elementId}
            role="radio"
            aria-checked={chosen}
            noArrow
            noDivider={index === areas.length - 1}
            extra={chosen && <Icon name="check" size={22} color={theme.primary} />}
          >
            <View style={styles.area}>
              <Text color={chosen ? theme.primary : theme.subText} style={styles.code}>
                {leftToRight(`+${code}`)}
              </Text>
              <Text color={chosen ? theme.primary : undefined}>{name}</Text>
            </View>
          </ListItem>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { marginVertical: pageMargin },
  area: { flexDirection: 'row' },
  code: { minWidth: 56 },
});

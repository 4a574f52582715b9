import { useNavigation } from '@react-navigation/native';
import { List } from '../../src/core/ui/List';
import { Text } from '../../src/core/ui/Text';
import { Touchable } from '../../src/core/ui/Touchable';
import { useTheme } from '../../src/core/ui/theme';

export function GalleryMenu({ names }: { names: string[] }) {
  const theme = useTheme();
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  return (
    <List
      data={names}
      style={{ backgroundColor: theme.page }}
      renderItem={(name) => (
        <Touchable onPress={() => navigate(name)} style={{ padding: 16, backgroundColor: theme.surface }}>
          <Text>{name}</Text>
        </Touchable>
      )}
    />
  );
}

import { List } from '../../src/core/ui/List';
import { Text } from '../../src/core/ui/Text';
import { Touchable } from '../../src/core/ui/Touchable';
import { useTheme } from '../../src/core/ui/theme';

export function GalleryMenu({ names, onOpen }: { names: string[]; onOpen: (name: string) => void }) {
  const theme = useTheme();
  return (
    <List
      data={names}
      style={{ backgroundColor: theme.surface }}
      renderItem={(name) => (
        <Touchable onPress={() => onOpen(name)} style={{ paddingVertical: 14, paddingHorizontal: 20 }}>
          <Text>{name}</Text>
        </Touchable>
      )}
    />
  );
}

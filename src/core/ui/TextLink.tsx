import { Text } from 'react-native';
import { clickProps } from './clicks';
import { enterPresses } from './keyboard';
import { usePress } from './usePress';

interface TextLinkProps {
  onPress: () => void;
  color: string;
  elementId?: string;
  /** Given by `dress`. */
  children?: string;
}

/** Words inside a text that lead somewhere, and break with its lines. */
export function TextLink({ onPress, color, elementId, children }: TextLinkProps) {
  const press = usePress(onPress);
  return (
    <Text {...clickProps(elementId)} {...enterPresses} role="link" onPress={press} style={{ color }}>
      {children}
    </Text>
  );
}

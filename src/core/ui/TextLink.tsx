import { Text } from 'react-native';
import { clickProps, reportClick } from './clicks';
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
    <Text
      {...clickProps(elementId)}
      {...enterPresses}
      role="link"
      onPress={(event) => {
        reportClick(elementId);
        press?.(event);
      }}
      style={{ color }}
    >
      {children}
    </Text>
  );
}

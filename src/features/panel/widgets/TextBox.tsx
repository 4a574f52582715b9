import type { FlexStyle } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { actionOf } from '../actions';
import { colorOf, groundOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['textColor', 'textSize', 'backgroundColor'] as const;

export function TextBox(props: NodeProps) {
  const { settings, spot } = useNode(props, { changeable });
  return (
    <Spot
      {...spot}
      onPress={actionOf(props)}
      style={{
        alignItems: settings.horizontalAlign as FlexStyle['alignItems'],
        justifyContent: 'center',
        ...groundOf(settings),
      }}
    >
      <Text size={settings.textSize} color={colorOf(settings.textColor)}>
        {textOf(settings.content, props.node.id)}
      </Text>
    </Spot>
  );
}

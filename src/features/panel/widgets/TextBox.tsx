import type { FlexStyle } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { colorOf, groundOf } from '../colors';
import { Spot } from '../page/Spot';
import { useAction } from '../page/useAction';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['textColor', 'textSize', 'backgroundColor'] as const;

export function TextBox(props: NodeProps) {
  const { settings, standing } = useNode(props, { changeable });
  const { onPress } = useAction(props);
  return (
    <Spot
      place={props.place}
      standing={standing}
      onPress={onPress}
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

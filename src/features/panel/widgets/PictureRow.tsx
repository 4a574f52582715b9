import { Image } from '../../../core/ui/Image';
import { opacityOf } from '../colors';
import { useAction } from '../page/useAction';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';
import { WidgetRow } from './WidgetRow';

const changeable = ['backgroundColor', 'textSize', 'textColor', 'img'] as const;

/** A row with a picture at its end. */
export function PictureRow(props: NodeProps) {
  const { settings, standing } = useNode(props, { changeable });
  const { onPress } = useAction(props);
  return (
    <WidgetRow
      widget={props}
      settings={settings}
      standing={standing}
      title={{
        text: textOf(settings.content, props.node.id),
        size: settings.textSize,
        color: settings.textColor,
      }}
      onPress={onPress}
      noArrow={false}
    >
      <Image
        uri={settings.img}
        style={{
          width: 80,
          height: 45,
          borderRadius: settings.imageBorderRadius,
          opacity: opacityOf(settings.imageOpacity),
        }}
      />
    </WidgetRow>
  );
}

import { Image } from '../../../core/ui/Image';
import { opacityOf } from '../colors';
import { Row } from '../page/Row';
import { useAction } from '../page/useAction';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['backgroundColor', 'textSize', 'textColor', 'img'] as const;

/** A row with a picture at its end. */
export function PictureRow(props: NodeProps) {
  const { settings, standing } = useNode(props, { changeable });
  const { onPress } = useAction(props);
  return (
    <Row
      place={props.place}
      standing={standing}
      background={settings.backgroundColor}
      glyph={
        settings.iconVisible && {
          name: settings.icon,
          size: settings.iconSize,
          color: settings.iconColor,
          opacity: opacityOf(settings.iconOpacity),
        }
      }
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
    </Row>
  );
}

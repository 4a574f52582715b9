import { Image } from '../../../core/ui/Image';
import { opacityOf } from '../colors';
import { Row } from '../page/Row';
import { useAction } from '../page/useAction';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['backgroundColor', 'textSize', 'textColor', 'img'] as const;

/** A row with a picture at its end. */
export function PictureRow(props: NodeProps) {
  const { look, standing } = useNode(props, changeable);
  const { onPress } = useAction(props);
  return (
    <Row
      place={props.place}
      standing={standing}
      background={look.backgroundColor}
      glyph={
        look.iconVisible && {
          name: look.icon,
          size: look.iconSize,
          color: look.iconColor,
          opacity: opacityOf(look.iconOpacity),
        }
      }
      title={{ text: textOf(look.content, props.node.id), size: look.textSize, color: look.textColor }}
      onPress={onPress}
      noArrow={false}
    >
      <Image
        uri={look.img}
        style={{
          width: 80,
          height: 45,
          borderRadius: look.imageBorderRadius,
          opacity: opacityOf(look.imageOpacity),
        }}
      />
    </Row>
  );
}

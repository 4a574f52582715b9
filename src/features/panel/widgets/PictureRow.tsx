import { Image } from '../../../core/ui/Image';
import { actionOf } from '../actions';
import { opacityOf } from '../colors';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';
import { WidgetRow } from './WidgetRow';

const changeable = ['backgroundColor', 'textSize', 'textColor', 'img'] as const;

/** A row with a picture at its end. */
export function PictureRow(props: NodeProps) {
  const { settings, spot } = useNode(props, { changeable });
  return (
    <WidgetRow
      {...spot}
      settings={settings}
      title={{
        text: textOf(settings.content, props.node.id),
        size: settings.textSize,
        color: settings.textColor,
      }}
      onPress={actionOf(props)}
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

import { Image } from '../../../core/ui/Image';
import { useWindow } from '../../../core/ui/window';
import { opacityOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';

const changeable = ['opacity', 'img'] as const;

/** A picture, which rules can change for another. */
export function PictureBox(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
  const { width, height } = props.place;
  const window = useWindow();
  return (
    <Spot place={props.place} standing={standing} onPress={look.action ? () => ask(look.action) : undefined}>
      <Image
        uri={look.img}
        // The background of a page fills it. Anything else is shown whole.
        fit={Number(width) >= window.width ? 'cover' : 'contain'}
        style={{ width, height, borderRadius: look.borderRadius, opacity: opacityOf(look.opacity) }}
      />
    </Spot>
  );
}

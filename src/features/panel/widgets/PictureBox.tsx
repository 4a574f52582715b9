import { Image } from '../../../core/ui/Image';
import { useWindow } from '../../../core/ui/window';
import { actionOf } from '../actions';
import { opacityOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { useKnown } from '../values';

const changeable = ['opacity', 'img'] as const;

/** A picture, which rules can change for another. It pales where nobody knows what it stands for. */
export function PictureBox(props: NodeProps) {
  const { settings, spot } = useNode(props, { changeable });
  const { isUnread } = useKnown(settings.abilityId?.value);
  const { width, height } = props.place;
  const window = useWindow();
  return (
    <Spot {...spot} onPress={actionOf(props)}>
      <Image
        uri={settings.img}
        // The background of a page fills it. Anything else is shown whole.
        fit={Number(width) >= window.width ? 'cover' : 'contain'}
        style={{
          width,
          height,
          borderRadius: settings.borderRadius,
          opacity: opacityOf(settings.opacity) * (isUnread ? 0.4 : 1),
        }}
      />
    </Spot>
  );
}

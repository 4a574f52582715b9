import { planLevelOf } from '../../service/planLevels';
import type { PlainText } from '../../service/texts';
import { type Good, specOf } from '../payment/order';

export interface GoodDrawing {
  /** The key of a plan's name, or the name itself. Cloud storage has neither: it is named after its days. */
  title?: PlainText;
  name?: string;
  /** Among the module's pictures. */
  picture: string;
  /** The colours of the label on a subscription. */
  label: { background: string; text: string };
}

/** How a good is drawn, by its kind and level. */
export function drawingOf(good: Good): GoodDrawing {
  const { level = 'basic' } = specOf(good);
  const { protection, glintra, paint } = planLevelOf(level);
  switch (Number(good.goodTypeId)) {
    case 4:
      return { title: protection, picture: paint.orderImage, label: paint.orderLabel };
    case 7:
      return {
        name: glintra,
        picture: 'icon_order_glintra@2x.png',
        label: { background: '#eae9fa', text: '#797787' },
      };
    default:
      return { picture: 'img_cloud@3x.png', label: { background: '#2c2c2c', text: '#ffffff' } };
  }
}

export const isPlan = ({ title, name }: GoodDrawing) => Boolean(title || name);

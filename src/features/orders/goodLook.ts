import { type Good, specOf } from '../payment/order';
import { planTitleOf } from '../payment/planTitle';

/** A plan level as it is labelled, and named where the name is the same in every language. */
const levels = {
  basic: {
    glintra: 'Glintra Basic',
    picture: 'Icon_Order_BasicPlan@2x.png',
    label: { background: '#e7eaf9', text: '#496082' },
  },
  plus: {
    glintra: 'Glintra Plus',
    picture: 'Icon_Order_PlusPlan@2x.png',
    label: { background: '#fbebd4', text: '#745421' },
  },
  starter: {
    glintra: 'Glintra Starter',
    picture: 'Icon_Order_StarterPlan@2x.png',
    label: { background: '#d9e4ec', text: '#6c7c85' },
  },
  entry: {
    glintra: 'Glintra Lite',
    picture: 'Icon_Order_EntryPlan@2x.png',
    label: { background: '#f9e6e5', text: '#77524e' },
  },
} as const;

type Level = (typeof levels)[keyof typeof levels];

/** The cloud does not write a level the same way everywhere. */
export function levelOf(name: string | undefined): Level | undefined {
  return levels[name?.toLowerCase() as keyof typeof levels];
}

export interface GoodLook {
  /** The key of a plan's name, or the name itself. Cloud storage has neither: it is named after its days. */
  title?: ReturnType<typeof planTitleOf>;
  name?: string;
  /** Among the module's pictures. */
  picture: string;
  /** The colours of the label on a subscription. */
  label: { background: string; text: string };
}

/** How a good is drawn, by its kind and level. A protection plan of an unknown level looks like the basic one. */
export function goodLookOf(good: Good): GoodLook {
  const { level = 'basic' } = specOf(good);
  const known = levelOf(level);
  switch (Number(good.goodTypeId)) {
    case 4:
      return { title: planTitleOf(level) ?? planTitleOf('basic'), ...(known ?? levels.basic) };
    case 7:
      return {
        name: known?.glintra ?? 'Glintra',
        picture: 'icon_order_glintra@2x.png',
        label: { background: '#eae9fa', text: '#797787' },
      };
    default:
      return { picture: 'img_cloud@3x.png', label: { background: '#2c2c2c', text: '#ffffff' } };
  }
}

export const isPlan = ({ title, name }: GoodLook) => Boolean(title || name);

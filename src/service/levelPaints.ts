/*
 * Holds the colours and picture names for each plan level, and for snapshots, as plain constant
 * objects. Basic, plus and entry spell out every field, while the others spread an earlier paint
 * and replace what differs: normal builds on basic, starter on normal, and glintra on basic. A
 * change to basic or plus therefore reaches further than its own level. The constants must stay in
 * this order, because a spread reads its source while the module loads.
 */
import type { PictureName } from '../pictures/names';

/** How the cards and goods of a plan level are drawn. */
export interface LevelPaint {
  /** The plan card's texts, and goods that are not chosen. */
  textColor: string;
  timeColor: string;
  /** Device counts and numbers that stand out. */
  countColor: string;
  goodsRenewBgColor: string;
  /**
   * Glintra takes this one from basic, though it replaces nearly all other colours.
   */
  goodsRenewLabelBg: string;
  /** The days left, once there are fewer than 7. */
  goodsHighLightColor: string;
  /** Border and text of the chosen goods. */
  goodsSelect: string;
  goodsBackGround: string;
  /**
   * Normal and starter show plus's colour here, written out in normal, so a change in plus doesn't
   * carry over.
   */
  goodsEquityTab: string;
  /** Fades out the devices that a long plan card has no room for. */
  deviceLinearGradient: readonly [string, string, string];
  strategyListBg: string;
  /**
   * Exactly two colours; the tuple type turns down a list of any other length.
   */
  strategyLabelColors: readonly [string, string];
  strategyLabelFont: string;
  strategyAutoRenew: string;
  strategyAccompany: string;
  /**
   * Normal keeps basic's picture here, while its big card is that of plus.
   */
  cardImage: PictureName;
  /** For a card with more than 8 devices. */
  bigCardImage: PictureName;
  /**
   * Names are spelled just as PictureName has them, "Commom" included; a corrected spelling would
   * no longer match the picture.
   */
  markerIcon: PictureName;
  bindDeviceIcon: PictureName;
  strategyDetailBg: PictureName;
  /** Behind the top of its page in the shop. */
  shopGround: PictureName;
  /** In the list of orders: the picture, and the label of a subscription. */
  orderImage: PictureName;
  /**
   * A spread replaces this object whole, so a paint that overrides it must give both colours.
   */
  orderLabel: { background: string; text: string };
}

/**
 * The base of normal, starter and glintra: a colour changed here also changes in each of them that
 * doesn't set its own. It is also the paint that planLevelOf gives to a level it doesn't know.
 */
const basic: LevelPaint = {
  textColor: '#3a4d6a',
  timeColor: '#4d6182',
  countColor: '#0065ff',
  goodsRenewBgColor: '#e9eefa',
  goodsRenewLabelBg: '#ccd7f1',
  goodsHighLightColor: '#3c7ce1',
  goodsSelect: '#477ccf',
  goodsBackGround: '#f4f6fb',
  goodsEquityTab: '#97aacf',
  deviceLinearGradient: ['rgba(216,224,244,1)', 'rgba(210,218,240,0.66)', 'rgba(197,208,233,0)'],
  strategyListBg: '#f8f9fc',
  strategyLabelColors: ['#ecf0f9', '#dbe2f4'],
  strategyLabelFont: '#8198c5',
  strategyAutoRenew: '#3c7ce1',
  strategyAccompany: '#a4b7db',
  cardImage: 'Card_Basic',
  bigCardImage: 'card_basic_10devices-min',
  markerIcon: 'Commom_Type_BasicPlan',
  bindDeviceIcon: 'icon_device_basic_s',
  strategyDetailBg: 'bg_goodsEquity_basic',
  shopGround: 'bg_package_basic',
  orderImage: 'BasicOrderImg',
  orderLabel: { background: '#e7eaf9', text: '#496082' },
};

/**
 * Complete in itself, but normal reads its gradient and big card picture from here, and starter
 * gets both through normal.
 */
const plus: LevelPaint = {
  textColor: '#745421',
  timeColor: '#876124',
  countColor: '#ff7904',
  goodsRenewBgColor: '#fae9c9',
  goodsRenewLabelBg: '#f9dfb0',
  goodsHighLightColor: '#ff7904',
  goodsSelect: '#f18d00',
  goodsBackGround: '#fff9f1',
  goodsEquityTab: '#f2c380',
  deviceLinearGradient: ['rgba(246,219,168,1)', 'rgba(245,216,163,0.66)', 'rgba(244,210,153,0)'],
  strategyListBg: '#fffaef',
  strategyLabelColors: ['#fdf0da', '#fbe5c2'],
  strategyLabelFont: '#e29d33',
  strategyAutoRenew: '#f18d00',
  strategyAccompany: '#f1b767',
  cardImage: 'Card_Plus',
  bigCardImage: 'card_plus_10devices-min',
  markerIcon: 'Commom_Type_PlusPlan',
  bindDeviceIcon: 'icon_device_plus_s',
  strategyDetailBg: 'bg_goodsEquity_plus',
  shopGround: 'bg_package_plus',
  orderImage: 'PlusOrderImg',
  orderLabel: { background: '#fbebd4', text: '#745421' },
};

/**
 * A mix: basic's texts and card with plus's gradient and big card. The overrides have to follow
 * the spread, since the later value of a key wins; above it, basic would undo them.
 */
const normal: LevelPaint = {
  ...basic,
  goodsRenewBgColor: '#ccd7f1',
  goodsEquityTab: '#f2c380',
  deviceLinearGradient: plus.deviceLinearGradient,
  bigCardImage: plus.bigCardImage,
  markerIcon: 'Commom_Type_StarterPlan1',
  strategyDetailBg: 'Bg_Starter_Purchase@2x-min',
};

/**
 * Two steps from basic. For example, textColor comes from basic through normal, bigCardImage from
 * plus through normal, and markerIcon from normal itself, while cardImage is its own.
 */
const starter: LevelPaint = {
  ...normal,
  strategyListBg: '#f4f8fb',
  strategyLabelColors: ['#e7edf2', '#d5dfe8'],
  strategyLabelFont: '#88a4b5',
  strategyAutoRenew: '#609bc1',
  strategyAccompany: '#c6c6c6',
  cardImage: 'Card_Starter_InPopup',
  orderImage: 'StarterOrderImg',
  orderLabel: { background: '#d9e4ec', text: '#6c7c85' },
};

/**
 * Spreads nothing, so changes to the other paints don't reach it, and a new field in LevelPaint
 * must be added here by hand or the type check fails.
 */
const entry: LevelPaint = {
  textColor: '#715151',
  timeColor: '#77524e',
  countColor: '#c76262',
  goodsRenewBgColor: '#f9e6e5',
  goodsRenewLabelBg: '#ecd0d0',
  goodsHighLightColor: '#77524e',
  goodsSelect: '#c76262',
  goodsBackGround: '#fbf4f4',
  goodsEquityTab: '#c76262',
  deviceLinearGradient: ['rgba(241,216,216,1)', 'rgba(237,211,211,0.66)', 'rgba(233,203,203,0)'],
  strategyListBg: '#fbf6f6',
  strategyLabelColors: ['#f2e3e3', '#eed4d4'],
  strategyLabelFont: '#bf928e',
  strategyAutoRenew: '#c76262',
  strategyAccompany: '#d9acac',
  cardImage: 'Card_Entry',
  bigCardImage: 'card_entry_10devices-min',
  markerIcon: 'Commom_Type_EntryPlan',
  bindDeviceIcon: 'icon_device_entry_s',
  strategyDetailBg: 'bg_goodsEquity_entry',
  shopGround: 'bg_package_entry',
  orderImage: 'EntryOrderImg',
  orderLabel: { background: '#f9e6e5', text: '#77524e' },
};

/** Snapshots look the same at every level. */
const glintra: LevelPaint = {
  ...basic,
  textColor: '#5c5a6a',
  timeColor: '#5c5a6a',
  countColor: '#7775df',
  goodsSelect: '#7775df',
  goodsBackGround: '#f7f7fe',
  goodsEquityTab: '#a09cd1',
  goodsRenewBgColor: '#eae9fa',
  goodsHighLightColor: '#7775df',
  strategyListBg: '#f6f5fb',
  strategyLabelColors: ['#edecf9', '#dddbf4'],
  strategyLabelFont: '#a09cd1',
  strategyAutoRenew: '#7775df',
  strategyAccompany: '#bcb7e1',
  cardImage: 'card_plan_glintra',
  bigCardImage: 'card_plan_glintra',
  markerIcon: 'commom_label_new@2x',
  bindDeviceIcon: 'icon_device_glintra_s',
  strategyDetailBg: 'strategyDetailBg',
  shopGround: 'bg_buy_glintra',
  orderImage: 'GlintraOrderImg',
  orderLabel: { background: '#eae9fa', text: '#797787' },
};

/**
 * The plan levels take their paints from here by key. Glintra is no level of its own but sits
 * beside them, for snapshots.
 */
export const levelPaints = { basic, plus, normal, starter, entry, glintra };

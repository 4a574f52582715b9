import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { record, type ServiceRecord } from '../../core/shell/record';
import type { LevelPaint } from '../../service/levelPaints';
import type { PaymentReturn } from '../payment/checkPayment';
import type { PayCentre } from '../payment/payCentre';
import type { PayerAt } from '../payment/sendPayer';
import type { SwitchesApi } from './detection/switches';
import type { PlanSort } from './own/sorts';
import type { Goods, Plan, Right } from './records';
import type { PlanRoutes, PlansTab } from './routes';
import type { SoldPlan } from './shop/sale';

/** What makes the plans of a module its own. The screens and rules of plans ask this, never which module they run in. */
export interface PlanProduct<RouteName extends string = string> {
  /** The family of the cloud's calls that know the plans. */
  calls: 'vas.protect' | 'vas.glintra';
  /** What the cloud calls the goods, and the orders of them. */
  goodsType: 'vipStrategy' | 'glintraStrategy';
  /** What the module calls the screens of plans. Not every product has all of them. */
  routes: Record<Exclude<keyof PlanRoutes, Optional>, RouteName> & Partial<Record<Optional, RouteName>>;
  /** Since when the host app knows which cameras have several lenses. */
  knowsLensesSince: string;
  /** A plan that brings AI detection switches it on in the cameras that can do it. */
  switchesDetectionOn?: boolean;
  /** Where the maker's own app does not sell them. */
  notSoldIn?: string;
  /** What its goods say of themselves, in a record of their own, counts more than what stands beside that. */
  specifiesGoods?: boolean;
  /** Asks whether there are any for a camera, where that can't be taken for granted. */
  isSoldFor?: (camera: DeviceTriple) => Promise<boolean>;
  /** They can be bought before there is a camera for them. */
  soldWithoutCamera?: boolean;
  /** Another maker's camera gets less of them. */
  favoursOwnCameras?: boolean;
  /** What the host calls the adding of a camera, after which it offers a trial. */
  offersTrialAfter: string;
  /** What an account is told that must add an address before it can buy. */
  askForAddress: (country?: string) => string;
  /**
   * Plans that wait are called to mind when the list of all plans opens, not when the user turns to them. A subscription
   * among them has words of its own.
   */
  remindsAtOnce?: { ofSubscription: () => string; show: () => string };
  /** Who chooses a plan to be put to use sees those without room too, and is asked whether it is meant. */
  explainsStock?: boolean;
  /** There, a plan is no longer chosen once it is pressed again. */
  clearsChoice?: boolean;
  /** How the user's plans are sorted in the list of all, and in stock. */
  sorts: Record<'plans' | 'stock', PlanSort>;
  /** Whose page also offers to buy another one, though it has not ended. */
  sellsBeside: (plan: Plan) => boolean;
  /** Who comes from the page of a camera can put off a free plan too. */
  trialCanWait?: boolean;
  /** What tells the rights of a plan: its card, or a glyph in the header. */
  rightsBehind: 'card' | 'header';
  /** The right that brings AI detection. */
  detectionRight: string;
  /** How the cloud is asked what the AI looks for in what a camera records. */
  switches: SwitchesApi;
  /** Its page is of no use while it looks for nothing: then the user is led to the settings. */
  needsSwitches?: boolean;
  /** Shows what it has found today of one kind, by the number of its events. */
  showFinds: (event: string, camera: DeviceTriple) => Promise<unknown>;
  /** There is a page about what it does, to which a plan that brings it leads. */
  explainsDetection?: boolean;
  /** Its cloud says of each camera whether it can be served. */
  tellsAbility?: boolean;
  /**
   * Who has opened a plan from a camera's page comes back to that page from the plan's own cameras, and after changing
   * something about the plan.
   */
  returnsToCamera?: boolean;
  /** The cameras of a plan that the user has had for a while are saved only where something has changed. */
  savesOnlyChanges?: boolean;
  /** What is read once the cameras of a plan are saved. */
  saysSaved?: () => string;
  /** Where a subscription gets another card. */
  payCentre: PayCentre;
  /** How levels are told apart in the shop. Without this, each has a page of its own there. */
  levelChoice?: { title: () => string; says: (level: string, goods: Goods) => string };
  /** Sends the payer of a new order off. */
  pay: (plan: SoldPlan) => Promise<PayerAt | undefined>;
  /** What the page for payment results is told of it. */
  backFrom: (plan: SoldPlan) => PaymentReturn;
  /** What the host's analytics call the screens for which each product has a name of its own, or none. */
  screens: Partial<Record<PlanScreen, string>>;
  /** They are told which goods the shop opens with, and each time that these change; otherwise what the buyer picks. */
  followsGoods?: boolean;
  /** They are told which plan a screen shows. */
  describesPlans?: boolean;
  /** What the names of the ways to pay begin with in the host's analytics, and what these call the product. */
  payId: string;
  trackedAs: string;
  paintOf: (level?: string) => LevelPaint;
  /** What a level is called on a plan's badge. */
  levelName: (level?: string) => string;
  /** What a plan of the level is called as a whole. */
  nameOf: (level: string) => string;
  comparison: ComparisonRules;
  /** What the service is, as blocks of a page. */
  About: ComponentType;
  /** News of the product, which its pages about plans show once. */
  Announcement?: ComponentType;
  /** The keys of what the product says in words of its own. */
  words: Record<PlanWord, string>;
  /** What the host's analytics call the elements of the shared screens. */
  ids: Partial<Record<PlanElement, string>>;
}

type Optional = 'voucher' | 'comparison' | 'orders' | 'order';

/** What the table that compares the levels says beyond who has which right. */
export interface ComparisonRules {
  /** How much there is of a right, by its type. */
  amounts: Readonly<Record<string, ((right: Right) => string | undefined) | undefined>>;
  /** Names for rights that the cloud calls by another name at each level, by type. */
  names?: Readonly<Record<string, (() => string) | undefined>>;
  /** What everybody has who has no plan. */
  withoutPlan: () => Right[];
  /** The types of rights that come on top, for nothing. */
  extras?: readonly string[];
}

type PlanScreen =
  | 'payment'
  | 'result'
  | 'upgraded'
  | 'chooser'
  | 'stock'
  | 'levels'
  /** A free plan that is taken alone. */
  | 'trial.alone'
  /** Presses on the list of all plans that don't name its open tab. */
  | 'plans.introduction'
  | 'plans.subscribe';

export type PlanWord =
  | 'name'
  /** Stands over what the user is asked or reminded of. */
  | 'notice'
  /** Heads the offer of a free plan. */
  | 'trial'
  /** The last button of the guide to a camera's page. */
  | 'endOfGuide'
  /** What the AI does for the user: its name, and what that means. */
  | 'detection'
  | 'detects'
  /** The user has no plan. */
  | 'noPlans'
  /** Having none, beside the levels. */
  | 'withoutPlan'
  /** The user has plans that wait, and wants to buy another one. */
  | 'useStock'
  /** The user has plans that wait. */
  | 'stockWaits'
  /** Puts a plan to use, and says that it is. */
  | 'activate'
  | 'activated'
  /** A plan that was just acquired covers no camera, and can wait. */
  | 'unused'
  | 'canWait'
  /** Lead on from the result of a purchase, and from that of an upgrade. */
  | 'complete'
  | 'manage'
  /** The user wants to end a renewal: what is asked, and its title. */
  | 'endsRenewal'
  | 'endOfRenewal'
  /** The cameras of a plan: it has none, what was chosen could not be saved, and the way out without saving. */
  | 'coversNothing'
  | 'notSaved'
  | 'leave'
  /** What is to be known of a camera that a plan could cover: it has one, one that renews itself, or can't have any. */
  | 'hasPlan'
  | 'hasRenewal'
  | 'unfit'
  /** There is no camera that it could cover. */
  | 'noCameras';

export type PlanElement =
  | 'chooser.camera'
  | 'chooser.save'
  | 'chooser.mobileData'
  | 'chooser.replace'
  | 'chooser.stay'
  | 'chooser.leave'
  | 'chooser.continue'
  | 'chooser.toStock'
  | 'plan.renewal'
  | 'plan.card'
  | 'plan.rights'
  | 'plan.manage'
  | 'plan.camera'
  | 'plan.upgrade'
  | 'plan.buy'
  | 'plan.buyAgain'
  | 'plan.endRenewal'
  | 'renewal.keep'
  | 'renewal.end'
  | 'result.select'
  | 'result.later'
  | 'result.complete'
  | 'result.manage'
  | 'result.unused'
  | 'result.help'
  | `rights.tab.${string}`
  | 'rights.compare'
  | 'rights.select'
  | 'right.open'
  | 'right.close'
  | 'introduction.tab'
  | 'introduction.subscribe'
  | 'plans.tab'
  | 'plans.introduction'
  | `plans.${PlansTab}`
  | `plans.${'reminder' | 'subscription'}.${'show' | 'later'}`
  | 'plans.reminder.notAgain'
  | 'cameraPlans.running'
  | 'cameraPlans.waiting'
  | 'cameraPlans.stock'
  | 'stock.plan'
  | 'stock.activate'
  | 'stock.confirm'
  | 'service.introduction'
  | 'service.settings'
  | 'service.cameraPlans'
  | 'service.plan'
  | 'service.trial'
  | 'service.detection'
  | 'service.detection.cancel'
  | 'service.detection.settings'
  | `detection.${'switch' | 'find' | 'help'}`
  | `trial.${TrialElement}`
  | `upgrade.tab.${string}`
  | 'upgrade.compare'
  | 'shop.rights'
  | `shop.tab.${string}`
  | 'shop.length'
  | 'shop.renewal'
  | 'shop.level'
  | 'shop.cameras'
  | `${'plans' | 'service' | 'cameraPlans' | 'plan'}.${BuyingElement}`;

type TrialElement =
  | 'later'
  | 'activate'
  | 'terms'
  | 'close'
  | 'bound'
  | 'alone'
  | 'take'
  | 'closePayment'
  | 'service'
  | 'live'
  | 'more'
  | 'help';

type BuyingElement =
  | 'voucher'
  | 'subscribe'
  | 'account.cancel'
  | 'account.bind'
  | 'noCamera.goOn'
  | 'noCamera.stay'
  | 'mobileData.cancel'
  | 'mobileData.goOn'
  | 'stock.buy'
  | 'stock.use';

export interface PlansRecord<Routes extends ParamListBase = ParamListBase> extends ServiceRecord<Routes> {
  plans: PlanProduct<keyof Routes & string>;
}

export const product = () => record<PlansRecord>().plans;

export const idOf = (element: PlanElement) => product().ids[element];

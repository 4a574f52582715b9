import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { IotNotice } from '../bridge/iotNotices';
import type { BridgeRules } from '../bridge/postNative';
import type { DeviceCloudRules } from '../cloud/devicePost';
import type { ServiceCloudRules } from '../cloud/servicePost';
import type { TextRules } from '../language/texts';
import type { EventRules } from '../reports/analytics';
import type { DeviceLook, Look, ServiceLook } from '../ui/look';
import type { StartStep } from './start';
import type { KeptModel } from './store';

export type Route<Params = object> = Screen & {
  /** Off where leaving by a swipe would lose what was typed. */
  swipeBack?: boolean;
  /** Asks the cloud for what the screen shows first: where the module opens with it, before it is drawn. */
  ahead?(params: Params): Promise<unknown>;
};

/** Named by a function, a screen's code runs only once somebody opens it. */
type Screen =
  | { component: ComponentType; getComponent?: undefined }
  | { component?: undefined; getComponent: () => ComponentType };

export interface OpeningProps {
  failed: boolean;
  reason?: unknown;
  onTryAgain: () => void;
}

/** A build for another maker's brand. Its agreements are addresses by language, and under "default". */
export interface Brand {
  /** What the app is called. */
  name: string;
  logo: string;
  offersRating: boolean;
  offersFeedback: boolean;
  agreement: Record<string, string>[];
  privacyPolicy: Record<string, string>[];
}

/**
 * Everything that makes a module itself. Shared code reads it when it acts, never while it loads, and never asks
 * which module it runs in: a new difference is a new field that says what it does.
 */
export interface ModuleRecord<Routes extends ParamListBase = ParamListBase> {
  /** What the host calls the module. */
  key: string;
  /** The name and version under which the module reports to the cloud and the host's analytics. */
  reportsAs: { name: string; version: string };
  /** The mainland edition, whose host and cloud answer at other addresses. Some modules exist only overseas. */
  mainland?: boolean;
  brand?: Brand;
  /** The host's entries, each with the route that it opens first. */
  entries: Record<string, keyof Routes & string>;
  /** What an entry tells its first screen, where others open the same one. */
  entryParams?: Record<string, object>;
  routes: { [Name in keyof Routes]: Route<Routes[Name] & object> };
  /** What every route finds in its parameters as `module`. */
  routeModule?: string;
  bridge: BridgeRules;
  events?: EventRules;
  /** Which of the devices' notices concern the module; without it, all do. */
  hears?: (notice: IotNotice) => boolean;
  /** Closes the module's container. */
  leave: () => Promise<unknown>;
  /** Where the user is taken from a screen that could not be drawn, if not just out of the module. */
  leaveFailed?: () => Promise<unknown>;
  /** The module's name in the reports of how long its first screen took; without one that is not measured. */
  timesFirstScreenAs?: string;
  /** The module's name in the reports of its own errors; without one they are not reported. */
  reportsErrorsAs?: string;
  texts: TextRules;
  /** What outlives the container. */
  keeps?: KeptModel;
  look: Look;
  /** Stands in for the first screen until that can be drawn. Without it nothing does, unless the start fails. */
  Opening?: ComponentType<OpeningProps>;
  /** Lives beside the screens, whichever of them is in front. It draws nothing. */
  Companion?: ComponentType;
  /** What happens between the host's call and the first screen, in order. */
  start: readonly StartStep[];
  /** What runs once the first screen is drawn, since that can do without it at first. */
  meanwhile?: readonly (() => unknown)[];
}

/** A module whose screens are made of the device side's kit, and ask the cloud in its way. */
export interface DeviceRecord<Routes extends ParamListBase = ParamListBase> extends ModuleRecord<Routes> {
  cloud: DeviceCloudRules;
  look: DeviceLook;
}

/** The same for the service side. */
export interface ServiceRecord<Routes extends ParamListBase = ParamListBase> extends ModuleRecord<Routes> {
  cloud: ServiceCloudRules;
  /** How payments deal with the cloud, where that is not how the module does. */
  paymentCloud?: ServiceCloudRules;
  look: ServiceLook;
}

let current: ModuleRecord | undefined;

export function setRecord(record: ModuleRecord) {
  current = record;
}

/** The record of the module that this container runs. Code of one side names the type that its side's modules have. */
export function record<R extends ModuleRecord = ModuleRecord>(): R {
  if (!current) throw new Error('No module has been defined yet');
  return current as R;
}

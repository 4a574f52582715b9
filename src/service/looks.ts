/*
 * Defines how each service module looks: its theme, its buttons, how presses behave and where its
 * pictures lie. The looks build on one another, orders on protect and glintra on orders, so a
 * value set in protect reaches the other two unless they replace it. Picture addresses are put
 * together only when asked for, from the host that the service configuration points to at that
 * moment.
 */
import settings from 'build-settings';
import { serviceConfig } from '../core/shell/serviceConfig';
import type { ServiceLook } from '../core/ui/look';
import { light, type Theme } from '../core/ui/theme';
import { colors } from './colors';

/** Pictures are known by the names of their files, in a folder that each host for web pages has. */
export const picturesIn = (folder: string) => (file: string) => {
  // Read inside the inner function, so the looks can be built at load time without fixing the
  // host.
  const origin = serviceConfig.onTestHost ? settings.testStaticHost : settings.onlineH5Host;
  // encodeURI turns a space into %20 but leaves slashes alone, and also "?" and "#", which a file
  // name must therefore not contain.
  return encodeURI(`${origin}/webfrontstatic/${folder}/${file}`);
};

/**
 * The light theme with only its text colour changed.
 */
const protectTheme: Theme = { ...light, text: '#13203e' };

const protectLook: ServiceLook = {
  pressWait: 400,
  pressedOpacity: 1,
  checkboxesWait: true,
  // Gives the same object each time, so nobody who compares themes sees a change.
  useTheme: () => protectTheme,
  pictureAddress: picturesIn('b67bbc292e3e4cd6a7b3de23ee3f3777_20221124'),
  buttons: {
    primary: { fill: colors.theme, label: colors.white, disabled: { fill: colors.buttonDisabled } },
    default: {
      border: colors.buttonDefault,
      label: colors.subText,
      disabled: { fill: colors.defaultBorder },
    },
    ghost: {
      border: colors.theme,
      label: colors.theme,
      disabled: { border: colors.buttonDisabled, label: colors.buttonDisabled },
    },
    error: { fill: colors.error, label: colors.white },
    errorGhost: { border: colors.red, label: colors.red },
    text: { label: colors.theme },
    transparent: { label: colors.subText },
  },
};

/**
 * Shares protect's buttons and theme; glintra inherits the slower, fading press from here.
 */
const ordersLook: ServiceLook = {
  ...protectLook,
  pressWait: 800,
  pressedOpacity: 0.8,
  pictureAddress: picturesIn('79b5a7ddddf144e1b8d8c7b13df5c0bb_20230911'),
};

/**
 * The disabled forms of the theme and error colours, for glintra's buttons only.
 */
const paleTheme = '#ffd59b';
const paleError = '#ffb3b3';

/**
 * Takes pressWait 800 and pressedOpacity 0.8 from orders, but sets useTheme to undefined to drop
 * the theme that came along from protect. A spread is shallow, so buttons would be replaced whole;
 * spreading protect's again keeps text and transparent.
 */
const glintraLook: ServiceLook = {
  ...ordersLook,
  checkboxesWait: false,
  useTheme: undefined,
  pictureAddress: picturesIn('3b691f10a2d04000a14bb3dfd8d83c09_20230816'),
  buttons: {
    ...protectLook.buttons,
    primary: { fill: colors.theme, label: colors.white, disabled: { fill: paleTheme } },
    default: {
      border: colors.buttonDefault,
      label: colors.subText,
      disabled: { border: '#d9d9d94d', label: colors.buttonDefault },
    },
    ghost: {
      border: colors.theme,
      label: colors.theme,
      disabled: { border: paleTheme, label: paleTheme },
    },
    error: { fill: colors.error, label: colors.white, disabled: { fill: paleError } },
    errorGhost: {
      border: colors.error,
      label: colors.error,
      disabled: { border: paleError, label: paleError },
    },
  },
  popupCloseId: 'vas_popup_close_21d202',
};

/** The looks of the service-side modules, by the name of their folder. */
export const serviceLooks = { glintra: glintraLook, protect: protectLook, orders: ordersLook };

import { servicePictures } from './service';

export const glintraPictures = {
  ...servicePictures,

  // These are other files here.
  con_freetrialplan: 'icon_freetrialplan@2x.png',
  pic_privacy: 'pic_privacy@2x.png',
  bg_slogan: 'bg_01.png',
  device_default: 'mobile_common_defaultpic.png',
  defaultNoDevice: 'common_pic_nodevice@2x.png',

  // The page of a camera
  deviceIndexBg: 'bg_guanliye.png',
  deviceIndexStrategy: 'icon_glintraplan@2x.png',
  iconAI: 'icon_ai@2x.png',
  iconSDCard: 'icon_SDcard@2x.png',

  // Plans
  myPayInfo: 'icon_pay@2x.png',
  strategyDetailBg: 'bg_top_glintra@2x.png',
  bg_buy_glintra: 'bg_buy_glintra@2x.png',
  card_buy_glintra: 'card_buy_glintra@2x.png',
  card_plan_glintra_p: 'card_plan_glintra_p@2x.png',
  card_freeplan_glintra_p: 'card_freeplan_glintra_p@2x.png',
  card_freeplan_popup_p: 'card_freeplan_popup_p@2x.png',
  checkbox_freeplan_n: 'checkbox_freeplan_n@2x.png',
  checkbox_freeplan_s: 'checkbox_freeplan_s@2x.png',
};

/** Those without a row above are called like their files. */
export type GlintraPicture =
  | keyof typeof glintraPictures
  | 'bg_glintra@2x'
  | 'card_freeplan_succeed@2x'
  | 'card_plan_glintra'
  | 'card_plan_glintra_shadow'
  | 'commom_label'
  | 'commom_label_new@2x'
  | 'icon_device_glintra_s'
  | 'triangle';

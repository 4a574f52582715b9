import { picturesIn } from '../../service/pictures';

/** The files of the plan and inspection pictures that the screens know by another name. */
const pictures: Readonly<Record<string, string>> = {
  // Basic
  bg_goodCard_basic: 'card_package_basic-min.png',
  bg_goodsEquity_basic: 'bg_top_basic-min.png',
  cardDevice_basic: 'icon_device_basic_n.png',
  cardBasicWithShadow: 'card_basic_p.png',
  bg_package_basic: 'bg_package_basic-min.png',
  Bg_Basic_ActivatePlan_Choose: 'Bg_Basic_ActivatePlan_Choose@2x.png',
  icon_more_shijian_basic: 'Icon_Basic_HappyDay@2x.png',
  bg_guanliye_basic: 'bg_guanliye_basic-min.png',
  icon_basicplan: 'icon_ basicplan.png',
  Commom_Type_BasicPlan: 'Commom_Type_BasicPlan@2x.png',
  Card_Basic_Small: 'Card_Basic_ActivatePlan@2x.png',
  Card_Basic: 'Card_Basic@2x.png',

  // Plus
  bg_goodCard_plus: 'card_package_plus-min.png',
  bg_goodsEquity_plus: 'bg_top_plus-min.png',
  cardDevice_plus: 'icon_device_plus_n.png',
  cardPlusWithShadow: 'card_plus_p.png',
  bg_package_plus: 'bg_package_plus-min.png',
  Bg_Plus_ActivatePlan_Choose: 'Bg_Plus_ActivatePlan_Choose@2x.png',
  icon_more_shijian_plus: 'icon_more_shijian_basic.png',
  bg_guanliye_plus: 'bg_guanliye_plus-min.png',
  icon_plusplan: 'icon_ plusplan.png',
  Commom_Type_PlusPlan: 'Commom_Type_PlusPlan@2x.png',
  Card_Plus_Small: 'Card_Plus_ActivatePlan@2x.png',
  Card_Plus: 'Card_Plus@2x.png',

  // Entry
  bg_goodCard_entry: 'card_package_lite-min.png',
  bg_goodsEquity_entry: 'bg_top_entry.png',
  cardDevice_entry: 'icon_device_entry_n.png',
  cardEntryWithShadow: 'card_entry_p.png',
  bg_package_entry: 'bg_package_lite-min.png',
  Bg_Entry_ActivatePlan_Choose: 'bg_selectplan-min.png',
  bg_guanliye_entry: 'bg_guanliye_entry-min.png',
  icon_entryplan: 'icon_ entryplan.png',
  Commom_Type_EntryPlan: 'Commom_Type_EntryPlan-min@2x.png',
  Card_Entry_Small: 'Card_Entry_ActivatePlan@2x-min.png',
  Card_Entry: 'Card_Entry@2x.png',

  // Starter
  Bg_Starter_ActivatePlan_Choose: 'Bg_Starter_ActivatePlan_Choose@2x.png',
  Commom_Type_StarterPlan1: 'Commom_Type_StarterPlan1@2x.png',
  Card_Starter_Small: 'Card_Starter_ActivatePlan@2x.png',
  Card_Starter: 'Card_Starter_InPopup@2x.png',

  // Marks and arrows
  arrowRight: 'right.png',
  resultAabnormal: 'resultAbnormal.png',
  cruise: 'common_btn_checkbox_seleted@2x.png',
  common_icon_searching: 'common_icon_searching@2x.png',

  // Device and picture states
  noNormalBig: 'noNormalBig-min.png',
  noNormal: 'noNormal-min.png',

  // Inspection list pictures
  noPromission: 'pic_cruiselist_weishouquan-min.png',
  noNetwork: 'pic_cruiselist_wangluoyichang-min.png',
  noStorage: 'pic_cruiselist_jiezhiyichang@3x.png',
  noStorageService: 'pic_cruiselist_buzaifuwuzhong@3x.png',
  offlineMini: 'pic_cruiselist_lixian-min.png',
  private: 'pic_cruiselist_yinsimoshi-min.png',
  noCloudDecode: 'pic_cruiselist_yunjiema-min.png',

  // Inspection large pictures
  bigNoPromission: 'pic_morentu_weishouquan-min.png',
  bigNoWifi: 'pic_morentu_wangluoyichang-min.png',
  bigNoStorage: 'pic_morentu_jiezhiyichang@3x.png',
  bigNoStorageService: 'pic_morentu_buzaifuwu@3x.png',
  offline: 'pic_morentu_lixian@3x.png',
  list_normal: 'pic_morentu_normal@3x.png',
  list_normal_detail: 'pic_morentu_detail@3x.png',
  bigPrivate: 'pic_morentu_yinsimoshi@3x.png',
  bigNoCloudDecode: 'pic_morentu_yunjiema-min.png',
  iconPrivate: 'pic_yinsimoshi@2x.png',

  // Inspection problem pictures
  networkStatus: '01pic_wangluoyichang-min.png',
  storage1: '2.png',
  storage2: '3.png',
  storage: '03pic_cunchujiezhiyichang-min.png',
  highBrightness: '04pic_huamiantailiang-min.png',
  fringeInterference: '05pic_youtiaowen-min.png',
  snowflake: '06pic_xuehua-min.png',
  videoColor: '07pic_pianse-min.png',
  videoLoss: '8.png',
  lowBrightness: '09pic_taian-min.png',
  clarity: '10pic_mohu-min.png',
  blackWhiteImage: '11pic_heibai-min.png',
  videoShake: '12pic_doudong-min.png',
  videoNoise: '13pic_zaodian-min.png',
  storage3: '14pic_yuncunchuzanting@2x.png',

  // Inspection item icons
  iconNet: 'icon_net@2x.png',
  iconAdvice: 'icon_advice@2x.png',
  iconStorage: 'icon_storage@2x.png',
  iconVideo: 'icon_video@2x.png',
  iconVideostripe: 'icon_videostripe@2x.png',
  iconVideosnowflake: 'icon_videosnowflake@2x.png',
  iconColordeviation: 'icon_colordeviation@2x.png',
  iconVideoblur: 'icon_videoblur@2x.png',

  // Plans
  Card_Starter_InPopup: 'Card_Starter_InPopup@2x.png',
  con_freetrialplan: 'icon_ freetrialplan.png',
  icon_starterplan: 'icon_ starterplan@2x-min.png',
  pic_privacy: 'pic_privacy (1).png',

  // Purchase and results
  momopay: 'momopay-1670565477.png',
  defaultDeviceResult: 'device_default-1670663256.png',
  result_success: 'common_icon_success.png',
  result_fail: 'common_icon_fail.png',
};

const addressOf = picturesIn('b67bbc292e3e4cd6a7b3de23ee3f3777_20221124');

export const pictureAddress = (name: string) =>
  addressOf(pictures[name] ?? (name.includes('.') ? name : `${name}.png`));

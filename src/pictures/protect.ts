import { type Level, servicePictures } from './service';

export const protectPictures = {
  ...servicePictures,

  // Plans, level by level
  bg_goodCard_basic: 'card_package_basic-min.png',
  bg_goodCard_plus: 'card_package_plus-min.png',
  bg_goodCard_entry: 'card_package_lite-min.png',
  cardDevice_basic: 'icon_device_basic_n.png',
  cardDevice_plus: 'icon_device_plus_n.png',
  cardDevice_entry: 'icon_device_entry_n.png',
  cardBasicWithShadow: 'card_basic_p.png',
  cardPlusWithShadow: 'card_plus_p.png',
  cardEntryWithShadow: 'card_entry_p.png',
  Bg_Basic_ActivatePlan_Choose: 'Bg_Basic_ActivatePlan_Choose@2x.png',
  Bg_Plus_ActivatePlan_Choose: 'Bg_Plus_ActivatePlan_Choose@2x.png',
  Bg_Starter_ActivatePlan_Choose: 'Bg_Starter_ActivatePlan_Choose@2x.png',
  Bg_Entry_ActivatePlan_Choose: 'bg_selectplan-min.png',
  icon_more_shijian_basic: 'Icon_Basic_HappyDay@2x.png',
  icon_more_shijian_plus: 'icon_more_shijian_basic.png',
  bg_guanliye_basic: 'bg_guanliye_basic-min.png',
  bg_guanliye_plus: 'bg_guanliye_plus-min.png',
  bg_guanliye_starter: 'bg_guanliye_starter-min.png',
  bg_guanliye_entry: 'bg_guanliye_entry-min.png',
  icon_basicplan: 'icon_ basicplan.png',
  icon_plusplan: 'icon_ plusplan.png',
  icon_starterplan: 'icon_ starterplan@2x-min.png',
  icon_entryplan: 'icon_ entryplan.png',
  Card_Basic_Small: 'Card_Basic_ActivatePlan@2x.png',
  Card_Plus_Small: 'Card_Plus_ActivatePlan@2x.png',
  Card_Starter_Small: 'Card_Starter_ActivatePlan@2x.png',
  Card_Entry_Small: 'Card_Entry_ActivatePlan@2x-min.png',
  Card_Starter: 'Card_Starter_InPopup@2x.png',
  con_freetrialplan: 'icon_ freetrialplan.png',
  pic_privacy: 'pic_privacy (1).png',
  defaultDeviceResult: 'device_default-1670663256.png',

  // Marks
  arrowRight: 'right.png',
  resultAabnormal: 'resultAbnormal.png',
  cruise: 'common_btn_checkbox_seleted@2x.png',

  // What an inspection saw, or why it saw nothing: small in lists, large in place of the camera's picture
  noPromission: 'pic_cruiselist_weishouquan-min.png',
  noNetwork: 'pic_cruiselist_wangluoyichang-min.png',
  noStorage: 'pic_cruiselist_jiezhiyichang@3x.png',
  noStorageService: 'pic_cruiselist_buzaifuwuzhong@3x.png',
  offlineMini: 'pic_cruiselist_lixian-min.png',
  private: 'pic_cruiselist_yinsimoshi-min.png',
  noCloudDecode: 'pic_cruiselist_yunjiema-min.png',
  noNormal: 'noNormal-min.png',
  list_normal: 'pic_morentu_normal@3x.png',
  bigNoPromission: 'pic_morentu_weishouquan-min.png',
  bigNoWifi: 'pic_morentu_wangluoyichang-min.png',
  bigNoStorage: 'pic_morentu_jiezhiyichang@3x.png',
  bigNoStorageService: 'pic_morentu_buzaifuwu@3x.png',
  offline: 'pic_morentu_lixian@3x.png',
  bigPrivate: 'pic_morentu_yinsimoshi@3x.png',
  bigNoCloudDecode: 'pic_morentu_yunjiema-min.png',
  noNormalBig: 'noNormalBig-min.png',
  list_normal_detail: 'pic_morentu_detail@3x.png',
  iconPrivate: 'pic_yinsimoshi@2x.png',

  // What a check has found, by its type
  networkStatus: '01pic_wangluoyichang-min.png',
  storage: '03pic_cunchujiezhiyichang-min.png',
  storage1: '2.png',
  storage2: '3.png',
  storage3: '14pic_yuncunchuzanting@2x.png',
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
  iconNet: 'icon_net@2x.png',
  iconAdvice: 'icon_advice@2x.png',
  iconStorage: 'icon_storage@2x.png',
  iconVideo: 'icon_video@2x.png',
  iconVideostripe: 'icon_videostripe@2x.png',
  iconVideosnowflake: 'icon_videosnowflake@2x.png',
  iconColordeviation: 'icon_colordeviation@2x.png',
  iconVideoblur: 'icon_videoblur@2x.png',
};

type VoucherRight =
  | 'CloudStorage'
  | 'DeviceSharing'
  | 'MessageGif'
  | 'AlarmMessagePic'
  | 'PersonCarPetAlarm'
  | 'SDcard'
  | 'HappyDay'
  | 'SecurityReport';

/** Those without a row above are called like their files. */
export type ProtectPicture =
  | keyof typeof protectPictures

  // Plans
  | `bg_${Level}`
  | `icon_more_${'share' | 'SDcard' | 'shijian' | 'report' | 'cloudstorage'}_${Level}`
  | `icon_xunjianrukou_${Level}`
  | 'icon_aidetectionrukou_basic'
  | 'bg_slogan'
  | `Icon_${'Plus' | 'Basic' | 'Starter'}_${VoucherRight}@2x`
  | 'btn_icon_jieshaoye@2x'
  | 'pic_dianka@3x'
  | 'firstSale'
  | 'selectBasic'
  | 'selectPlus'
  | 'selectStarter'
  | 'selectEntry'
  | 'noselectIcon'
  | 'userguidArrow'
  | 'defaultImagePlay'

  // Marks
  | 'noline'
  | 'abnormal'
  | 'normal'
  | 'resultNormal'
  | 'rightYellow'
  | 'wifi'

  // Cameras and their pictures
  | 'defaultDevice'
  | 'deviceNormal'
  | 'mobile_common_pic_nodevice'
  | 'picNormal'
  | 'noWifi'
  | 'noVideo'
  | 'reportNoPromission'
  | 'reportNoNetwork'
  | 'offlineHead'
  | 'data_icon_luxiangdaxiao'
  | 'data_icon_luxiangshuliang'

  // Inspections
  | '14'
  | 'pic_xunjianjieshao-min'
  | 'historyReport'
  | 'baogao_normal'
  | 'baogao_notyet'
  | 'baogao_unnormal'
  | 'baogao_bg_normal'
  | 'baogao_bg_abnormal'
  | 'cruiselist_lixian'
  | 'cruiselist_network_yichang'
  | 'curiselist_weishouquan'
  | 'curiselist_yinsimoshi'
  | 'curiselist_yunjiema'
  | 'xunjian_pic_close'
  | 'xunjian_pic_notyet'
  | 'xunjian_set_shouquan'
  | 'xunjian_set_noshouquan'
  | 'xunjian_set_plusshouquan'
  | 'xunjian_set_nobasicshouquan'
  | 'icon_setting_cloudstorage';

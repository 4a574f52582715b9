/** What Glintra, protection and orders all have. */
export const servicePictures = {
  // Plans, level by level
  Card_Basic: 'Card_Basic@2x.png',
  Card_Plus: 'Card_Plus@2x.png',
  Card_Starter_InPopup: 'Card_Starter_InPopup@2x.png',
  Card_Entry: 'Card_Entry@2x.png',
  Commom_Type_BasicPlan: 'Commom_Type_BasicPlan@2x.png',
  Commom_Type_PlusPlan: 'Commom_Type_PlusPlan@2x.png',
  Commom_Type_StarterPlan1: 'Commom_Type_StarterPlan1@2x.png',
  Commom_Type_EntryPlan: 'Commom_Type_EntryPlan-min@2x.png',
  bg_goodsEquity_basic: 'bg_top_basic-min.png',
  bg_goodsEquity_plus: 'bg_top_plus-min.png',
  bg_goodsEquity_entry: 'bg_top_entry.png',
  bg_package_basic: 'bg_package_basic-min.png',
  bg_package_plus: 'bg_package_plus-min.png',
  bg_package_entry: 'bg_package_lite-min.png',

  // What was ordered
  BasicOrderImg: 'Icon_Order_BasicPlan@2x.png',
  PlusOrderImg: 'Icon_Order_PlusPlan@2x.png',
  StarterOrderImg: 'Icon_Order_StarterPlan@2x.png',
  EntryOrderImg: 'Icon_Order_EntryPlan@2x.png',
  GlintraOrderImg: 'icon_order_glintra@2x.png',
  CloudStorageOrderImg: 'img_cloud@3x.png',
  noOrder: 'velkaro_pic_noorder@3x.png',

  // Payments
  momopay: 'momopay-1670565477.png',
  common_icon_searching: 'common_icon_searching@2x.png',
  result_success: 'common_icon_success.png',
  result_fail: 'common_icon_fail.png',
};

export type Level = 'basic' | 'plus' | 'entry';

type Right =
  | 'storageStrategy'
  | 'deviceShareStrategy'
  | 'gifStrategy'
  | 'bigPicPush'
  | 'humanAlarmStrategy'
  | 'localRecordDownload'
  | 'happyDay'
  | 'securityReportStrategy'
  | 'alarmPicture'
  | 'inspection';

/** Those without a row above are called like their files. */
export type ServicePicture =
  | keyof typeof servicePictures

  // Plans
  | `card_${Level}_10devices-min`
  | `icon_device_${Level}_s`
  | 'Bg_Starter_Purchase@2x-min'
  | `${Level}EquityIcon_${Right}`
  | `ai_icon_${'human' | 'pet' | 'car' | 'package'}detection_${'s' | 'n'}`
  | 'common_pic_noplan'
  | 'defaultNoDevice'
  | 'device_default'

  // Orders
  | 'unpaidIcon'
  | 'unShipIcon'
  | 'dealDoneIcon'
  | 'canceledIcon'

  // Payments
  | 'Visa'
  | 'Master'
  | 'Amex'
  | 'Unionpay'
  | 'Discover'
  | 'JCB'
  | 'DinersClub'
  | 'CartesBancaires'
  | 'Cvc'
  | 'paypalIcon'
  | 'common_icon_fail@2x'
  | 'closeIcon'
  | 'selectIcon';

/*
 * Builds the Korean text table of the service screens as one flat object from text key to
 * sentence. The shared Korean texts are spread in first and the entries written here follow, so
 * both sets are read through the same object. The English table is imported only as a type: it
 * gives the compiler the shape to check against and adds no import at run time. Nothing here runs
 * beyond building the object. Values are plain strings, and the double-brace names and numbered
 * tags in them stay as literal text until the code that shows a sentence fills them in.
 */
import { ko as common } from '../common/ko';
import type { Translation } from '../translation';
import type { en } from './en';

export const ko: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': '나중에',
  'button.bind': '연결',
  'button.buy': '구독',
  'button.cancel': '취소',
  'button.detail': '자세히 보기',
  'button.enablePlan': '활성화',
  'button.gift': '쿠폰 사용',
  'button.ok': '확인',
  'button.setting': '설정',
  'commont.tip.text': '도움말',
  common_today: '오늘',
  'device.Stow': '접기',

  // Lengths of time
  'time.days': '{{remain}}일',
  'time.months': '{{remain}}개월',
  'time.years': '{{remain}}년',
  // How often a subscription is paid, alone or after a price
  'time.day': '일',
  'time.month': '월',
  'time.year': '년',
  'day.data.view': '최근 {{day}}일',

  // Answers of the cloud
  'response.error.12001': '로그인이 만료되었습니다. 다시 로그인하십시오',
  'response.error.12101': '작업이 너무 잦습니다',
  'response.error.13408': '이 주문은 이미 결제되었습니다.',
  'response.error.13409': '결제 오류. 결제 정보를 확인한 후 다시 시도하십시오.',
  'error.operateFail': '작업 실패',
  'error.offline': '네트워크를 사용할 수 없음',
  'film.play': '동영상 재생',
  'error.loadFail': '불러오지 못했습니다.',
  'common.operateFail': '작업을 완료하지 못했습니다. 다시 시도하십시오.',
  'common.operateSuccess': '완료되었습니다',
  'switch.status.success': '완료되었습니다',
  'result.failure.setting': '설정하지 못했습니다. 다시 시도하십시오.',

  // Card failures by reply code
  'error.Failcode50001': '카드 잔액이 부족합니다',
  'error.Failcode50002': '카드가 만료되었습니다',
  'error.Failcode50003': '지원하지 않는 카드입니다',
  'error.Failcode50004': '카드가 거부되었습니다',
  'error.Failcode50005': '카드 보안 코드가 올바르지 않습니다',
  'error.Failcode50006': '카드 번호가 올바르지 않습니다',
  'error.Failcode50007': '이 유형의 구매를 지원하지 않는 카드입니다',
  'error.Failcode50008': '카드를 처리하는 중 오류가 발생했습니다. 잠시 후 다시 시도하십시오',
  'error.Failcode50009': '지난 24시간 동안 이 카드가 거부된 횟수가 한도를 초과했습니다',
  'error.Failcode50010': '인증하지 못했습니다. 다시 시도하십시오.',

  // Orders
  'common.title.order': '나의 주문',
  'common.title.orderDetail': '주문 상세 정보',
  'myService.order.all': '전체',
  'myService.order.unpaid': '미결제',
  'myService.order.unShip': '처리 중',
  'myService.order.dealDone': '완료됨',
  'myService.order.close': '취소됨',
  'myService.order.refundSuccess': '환불됨',
  'myService.order.cancelInfo': '이 주문을 취소하시겠습니까?',
  'myService.order.cancelUnknown':
    '결제가 완료되었는지 아직 알 수 없습니다. 주문을 취소하기 전에 몇 분 후 주문을 확인하십시오.',
  'myService.order.cancelOrder': '주문 취소',
  'myService.order.channelId': '채널',
  'myService.order.channelNum': '카메라',
  'myService.order.copy': '복사',
  'myService.order.copyFail': '작업 실패',
  'myService.order.copySuccess': '완료되었습니다',
  'myService.order.creatTime': '주문 시간',
  'myService.order.deviceId': '일련번호',
  'myService.order.deviceName': '기기',
  'myService.order.leftTime': '남은 시간',
  'myService.order.noOrder': '주문 없음',
  'myService.order.orderNo': '주문 번호',
  'myService.order.payment': '결제 방법',
  'myService.order.serviceTime': '구독 플랜',
  'myService.order.shipTime': '활성화 시간',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': '결제',

  // Paying
  'good.total': '합계',
  'good.formerPrice': '이전 가격: {{price}}',
  'buy.agreement': '<0>클라우드 저장소 서비스 약관</0>을 읽고 동의합니다',
  service_subscribe_terms_popup_comment_1:
    '개인의 권리와 이익을 보호하기 위해 구매 전에 다음 약관을 주의 깊게 읽어 주십시오:',
  service_subscribe_terms_popup_comment_2: '약관에 동의하면 서비스를 이용할 수 있습니다.',
  user_login_privacy_protection_agree: '동의하고 계속',
  user_login_privacy_protection_disagree: '동의 안 함',
  'creditCardPay.label': '신용카드 및 체크카드',
  'label.terms': '클라우드 저장소 서비스 약관',
  'momopay.buyenter': 'MoMo로 결제',
  'momopay.checkPay': '결제가 완료되었습니까?',
  'momopay.checkPay.no': '아니요',
  'momopay.checkPay.yes': '예',
  'momopay.uninstall': 'MoMo가 설치되어 있지 않습니다.',

  // Orders that the cloud refuses
  'good.unclosedOrder': '완료되지 않은 주문이 있습니다. 중복하여 구매하지 마십시오.',
  'good.expireGood': '구매하지 못했습니다. 상품이 만료되었습니다',
  'good.autoRenewInfo':
    '이미 자동 갱신 서비스가 있습니다. 다른 상품을 구매하기 전에 해당 구독을 해지하십시오.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': '무료 체험 플랜이 적용 중입니다',

  // Result of a payment
  'common.title.payResult': '결제 결과',
  'payAgain.title': '이미 결제하셨습니까?',
  'payAgain.content':
    '이 주문의 결제가 시작되었지만 아직 결과가 없습니다. 이미 결제했다면 기다려 주십시오. 다시 결제하면 이중으로 청구됩니다.',
  'payAgain.confirm': '다시 결제',
  'anotherPlan.title': '플랜을 하나 더 구매하시겠습니까?',
  'payResult.delivering.content': '주문을 준비하고 있습니다. 몇 분 정도 걸릴 수 있습니다.',
  'payResult.delivering.title': '결제가 확인되었습니다',
  'payResult.failInfo': '결제 실패!',
  'payResult.pending': '조회 중입니다. 기다려 주십시오',
  'payResult.unknown.content':
    '결제가 완료되었는지 아직 알 수 없습니다. 다시 결제하기 전에 몇 분 후 주문을 확인하십시오.',
  'payResult.unknown.title': '아직 결과 없음',
  'result.pay.success': '구매가 완료되었습니다',
  'result.card.success': '완료되었습니다',
  'result.upgrade.success': '완료되었습니다',
  'result.AIdetection': '향상된 AI 감지를 더 잘 사용할 수 있도록 일부 감지가 기본으로 켜져 있습니다.',
  'result.AIdetection.more': '더 보기',
  'result.AIdetection.off': '향상된 AI 감지가 아직 꺼져 있습니다. 카메라 설정에서 켤 수 있습니다.',
  'result.back.button.complete': '완료',
  'result.back.button.manage': 'Quvo Protect 관리',
  'result.unused.button': '미사용으로 되돌리기',
  'result.unused.tips':
    '기기를 구독 플랜에 연결하면 플랜이 적용됩니다. 나중에 Quvo Protect의 "미사용" 페이지에서 구독을 활성화할 수 있습니다.',
  'result.unused.toast': '플랜을 미사용으로 되돌렸습니다',

  // Card form and saved cards
  'page.title.Creditpay': '결제하기',
  'page.title.subscribe': '카드',
  'creditCardPay.str1': '신용카드 또는 체크카드',
  'creditCardPay.str2': '카드 번호',
  'creditCardPay.str3': '유효 기간',
  'creditCardPay.str4': '월',
  'creditCardPay.str5': '년',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3자리',
  'creditCardPay.str8': '이름',
  'creditCardPay.str9': '이메일 주소',
  'creditCardPay.str10': '이메일',
  'creditCardPay.wrongExpiry': '카드 유효 기간이 올바르지 않습니다',
  'creditCardPay.wrongCode': '카드 보안 코드를 끝까지 입력하십시오',
  'creditCardPay.wrongEmail': '이메일 주소가 올바르지 않습니다',
  'creditCardPay.missing': '이 항목을 입력하십시오',
  'pay.billing.label': '청구지 주소',
  'pay.billing.label.city': '시/군/구',
  'pay.billing.label.country': '국가/지역',
  'pay.billing.label.line1': '도로명 주소',
  'pay.billing.label.line2': '도로명 주소 2',
  'pay.billing.label.state': '시/도/주',
  'pay.billing.label.zipCode': '우편번호',
  'pay.billing.tips1': '현지 세무 당국의 요구에 따라 구독 결제에 사용할 청구지 주소를 입력하십시오.',
  'pay.billing.tips2': '제공한 정보는 세무 당국이 요청하는 경우에만 사용됩니다.',
  'pay.billing.tips3':
    '이 정보를 다른 목적으로 사용하지 않으며, 법에서 정한 보관 기간을 넘겨 보관하지 않습니다.',
  'stripe.card.currentCard': '현재 결제 카드',
  'stripe.card.spoken': '{{brand}}, 끝 번호 {{digits}}, 유효 기간 {{expiry}}',
  'stripe.card.edit': '끝 번호 {{digits}} 카드 편집',
  'stripe.card.editUnknown': '카드 편집',
  'stripe.card.deleteConfirm': '이 카드를 삭제하시겠습니까?',
  'stripe.card.listName': '내 카드',
  'stripe.card.mostNum': '카드 최대 {{number}}장',
  'stripe.card.useOtherCard': '새 카드',
  'stripe.change.backConfirm': '모든 정보를 입력하지 않았습니다. 종료하시겠습니까?',
  'stripe.changeSubscription.tips': '참고: 변경 사항은 다음 결제일부터 적용됩니다.',
  'stripe.editCard.backConfirm': '결제 정보가 저장되지 않았습니다. 종료하시겠습니까?',
  'stripe.saveCard.button': '다음 결제를 위해 CVC를 제외한 모든 정보를 저장합니다.',
  'stripe.saveCard.tips': '모든 정보는 암호화되며 언제든지 삭제할 수 있습니다.',
  'stripe.subscribe.applyTips': '설정되었습니다. 이 결제 수단을 다른 플랜에도 적용하시겠습니까?',

  // Payment of a subscription
  'page.title.renewInfo': '내 결제 정보',
  'strategy.subscribeTime': '구매일',
  'strategy.deductionPeriod': '결제 주기',
  'strategy.changeSubscription.button': '카드 변경',

  // Goods and prices
  'good.year': '연간 플랜',
  'good.month': '월간 플랜',
  'good.years': '연간 플랜 ×{{number}}',
  'good.months': '월간 플랜 ×{{number}}',
  'good.days': '{{number}}일 플랜',
  // After a price
  'good.model.deviceNumber.more': '카메라 {{number}}대',
  'good.model.month': '월',
  'good.model.year': '년',
  'good.model.months': '{{number}}개월',
  'good.model.years': '{{number}}년',
  'good.plusAutoRenewInfo':
    '구독을 업그레이드하면 기존 플랜의 자동 갱신이 해지됩니다. 기존 플랜의 남은 서비스 일수만큼 새 플랜의 첫 결제 금액이 할인됩니다. 이후 구독은 정상 가격으로 자동 갱신됩니다. 갱신은 언제든지 해지할 수 있습니다.',
  'good.renewInfo': '요금은 정기적으로 자동 결제되며, 이 서비스는 언제든지 해지할 수 있습니다',
  'good.startAt': '{{price}}부터',
  'good.strategy.select': '선택',
  'goods.saleFlag': '할인',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': '현재 구매할 수 있는 플랜이 없습니다.',
  'good.laterPrice': '이후 {{price}}',
  'device.more': '카메라 {{number}}대',
  service_device_subscribe_multiple_lens_device_tips:
    '이 기기에는 렌즈가 {{lenses}}개 있으며(카메라 {{lenses}}대로 계산), 다음 플랜만 적용할 수 있습니다.',
  service_account_subscribe_multiple_lens_device_tips:
    '이 플랜은 Quvo 듀얼 렌즈 카메라와 같은 기기에 적용할 수 없습니다. 렌즈 두 개가 카메라 두 대로 계산되기 때문입니다.',
  'service.introduce.equit': '혜택 보기',

  // Comparison of the levels
  'page.title.equityCompare': '플랜 비교',
  'button.compare': '비교',
  'equity.equityTips': '혜택:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': '사용자 {{number}}명',
  'equityCompare.title.name': '기능',
  'equityCompare.included': '포함됨',
  'equityCompare.missing': '포함되지 않음',
  service_introduce_comparison_no_plan: '플랜 없음',
  'service.title.common': '{{days}}일 클라우드 저장소',
  'freeEquity.tip': 'Quvo Protect 무료 혜택',

  // Free trial
  'common.tip.congratulations': '축하합니다',
  'cloudStorageDetail.giftCard.tip': '무료 체험 플랜을 받았습니다.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': '무료 체험 기간 선택',
  'cloudStorageDetail.payTitle': '아래 서비스를 구독하면 무료 체험이 활성화됩니다',
  'storageStrategy.card.title1': '{{number}}일 무료, 구독 필요',
  'storageStrategy.card.title2': '{{number}}일 무료, 조건 없음',
  'freeStrategy.pay.text':
    '<0>{{day}}</0>일 무료 체험이 끝나면 구독은 <1>{{money}}</1>에 자동으로 갱신됩니다. <2>{{content}}</2>.',
  'renew.cancelTitle': '갱신은 언제든지 해지할 수 있습니다',
  'starter.verisonTip.upgrade': '업데이트',
  'starter.versionTip.cancelUpgrade': '나중에',
  'starter.versionTip.text': '더 나은 사용 환경을 위해 Quvo Life 앱을 버전 6.0.2 이상으로 업데이트하십시오.',
  'result.freeStrategy.back': '실시간 보기',
  'result.freeStrategy.enjoy': '무료 체험을 즐기십시오!',
  'result.freeStrategy.later': '{{day}}일 후',
  'result.freeStrategy.manage': '자세히 보기',
  'result.freeStrategy.now': '지금부터',
  'result.freeStrategy.onItsWay': '플랜을 준비하고 있습니다. 잠시 걸릴 수 있습니다.',
  'result.freeStrategy.renew': '{{time}}에 갱신',

  // Voucher
  'page.title.giftCard': '쿠폰',
  'cloudStorageDetail.giftCard.description': '라벨을 긁어내고 쿠폰 번호를 입력하십시오.',
  'cloudStorageDetail.giftCard.input': '쿠폰 번호를 입력하십시오',
  'cloudStorageDetail.giftCard.noInput': '쿠폰 번호를 입력하십시오',
  'cloudStorageDetail.giftCard.toast.expired': '쿠폰이 만료되었습니다',
  'cloudStorageDetail.giftCard.toast.notExist': '잘못된 쿠폰 번호입니다',
  'cloudStorageDetail.giftCard.toast.notMatch': '쿠폰이 계정과 일치하지 않습니다',
  'cloudStorageDetail.giftCard.toast.renewalOn': '실패했습니다. 현재 기기는 이미 자동 갱신이 켜져 있습니다',
  'cloudStorageDetail.giftCard.toast.used': '이미 사용한 쿠폰 번호입니다',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': '아직 구독이 없습니다.',
  'cloudStorageDetail.rule.button': '규칙',
  'cloudStorageDetail.rule.rule':
    '새 플랜은 사용 중인 플랜과 이미 대기 중인 플랜 뒤에서 기다리며 마지막에 적용됩니다. 예를 들어 7일 플랜을 사용하는 중에 30일 플랜과 3일 플랜을 차례로 추가하면, 7일이 끝난 후 30일 플랜이 시작되고 그다음에 3일 플랜이 시작됩니다.',
  'gift.strategy.plusStrategyTips':
    '더 많은 혜택을 드리기 위해 클라우드 저장소가 Quvo Protect로 업그레이드되었습니다.',
  'gift.strategy.title': '플랜',
  'voucher.unknown': '쿠폰이 이미 사용되었을 수 있습니다. 다시 시도하기 전에 플랜을 확인하십시오.',

  // My plans
  'tabs.Deactivate': '미사용',
  'tabs.InService': '사용 중',
  'common.unused': '미사용',
  'common.waitting': '대기 중',
  'service.list.title': '내 플랜',
  'service.none.protect': '사용 중인 Quvo Protect 없음',
  'service.canUseTime': '남은 일수: {{days}}',
  'service.available.days': '남은 일수: {{day}}',
  'service.type.autorenew': '자동 갱신',
  'service.type.inservice': '사용 중',
  'service.type.ontrial': '무료 체험 플랜',
  'service.time.expiry': '유효 기간:\u00a0{{date}}',
  'service.next.deduction': '다음 결제일: {{date}}',
  service_voucher_number_of_cameras: '카메라 수',
  'page.title.plusStrategy': '업그레이드',
  'upgrade.onItsWay': '업그레이드한 플랜을 준비하고 있습니다. 몇 분 정도 걸릴 수 있습니다.',

  // Plans that wait to be activated
  'inventory.has.tip': '미사용 Quvo Protect 플랜이 있습니다. 활성화하시겠습니까?',
  'enable.closeTip': '7일 동안 다시 묻지 않기',
  'enable.tip': '사용 가능한 플랜이 있습니다. 하나를 선택하여 활성화할 수 있습니다.',
  'cloudStorageDetail.action.activePlan': '플랜 활성화',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': '플랜을 활성화하시겠습니까?',
  'cloudStorageDetail.myUnenabledCloud.cancel': '취소',
  service_deactivated_plan_list_available_plan: '사용 가능한 플랜',
  service_deactivated_plan_list_unavailable_plan: '사용할 수 없는 플랜',
  service_deactivated_plan_list_unavailable_plan_tips:
    '이 기기에는 렌즈가 {{lenses}}개 있으며(카메라 {{lenses}}대로 계산), 다음 플랜은 적용할 수 없습니다.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': '자동 갱신 해지',
  'cloudStorageDetail.renew.cancelTip': '자동 갱신을 해지하시겠습니까? 그때그때 구매하는 것보다 저렴합니다.',
  'cloudStorageDetail.renew.cancelTitle': '자동 갱신을 해지하시겠습니까?',
  'strategy.renew.cancel': '나중에',
  'renewal.pending': '갱신이 아직 해지되지 않았습니다. 몇 분 후 다시 확인하십시오.',
  'cloudStorageDetail.myUnenabledCloud.success': '완료되었습니다',

  // Cameras of a plan
  service_plan_detail_camera: '카메라',
  service_plan_detail_camera_management: '카메라 관리',
  service_plan_detail_linked_camera: '카메라 연결',
  service_plan_detail_no_linked_camera: '카메라 없음',
  service_subscribe_suc_select_camera: '카메라 선택',
  'service.unsupport.devices': '현재 Quvo Protect를 지원하는 기기가 없습니다.',
  'service.support.devices': 'Quvo Protect는 Quvo 제품에서만 사용할 수 있습니다',
  'service.activated.tip': 'Quvo Protect가 활성화되었습니다',
  service_voucher_one_camera_available_toast:
    '이 플랜은 이 기기에 적용할 수 없습니다. 이 기기에는 렌즈가 {{lenses}}개 있어(카메라 {{lenses}}대로 계산) 플랜이 지원하는 카메라 수를 초과합니다.',
  'service.bind.limitout': '한도에 도달했습니다',
  'service.hasbind.tip': 'Quvo Protect를 사용 중인 기기를 선택했습니다. 이 플랜으로 바꾸시겠습니까?',
  'strategy.nodevice.cancel': '계속 선택',
  'strategy.nodevice.tip':
    '이 플랜은 어떤 기기에서도 활성화되지 않았습니다. 나중에 Quvo Protect의 "미사용" 페이지에서 활성화할 수 있습니다.',
  'common.tip.hasSharedDevice': 'Quvo Protect를 지원하지 않는 공유 기기가 {{number}}대 있습니다.',
  'common.service.tips':
    'Quvo Protect 서비스는 Quvo 제품 전용입니다. 다른 브랜드 제품에서는 클라우드 저장소만 사용할 수 있습니다',
  'common.device.tips': '이 기기에서는 클라우드 저장소만 사용할 수 있습니다.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': '계정 보안을 위해 먼저 이메일 또는 휴대폰 번호를 연결하십시오',
  'device.no.available.device': '사용 가능한 기기가 없어 플랜이 어떤 기기에서도 활성화되지 않습니다',
  '4GZudiradudurer.alert.openPlan':
    '기기에 데이터 전용 SIM 카드를 넣은 경우 Quvo Protect가 모바일 데이터를 많이 사용하므로 유의하십시오. 이 플랜을 활성화하시겠습니까?',
  '4GZudiradudurer.alert.openSwitch':
    '기기에 데이터 전용 SIM 카드를 넣은 경우 Quvo Protect가 모바일 데이터를 많이 사용하므로 유의하십시오. 계속하시겠습니까?',
  '4GZudiradudurer.alert.selectDevice':
    '기기에 데이터 전용 SIM 카드를 넣은 경우 Quvo Protect가 모바일 데이터를 많이 사용하므로 유의하십시오. 다음 기기를 선택하시겠습니까?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: '고정 렌즈',
  device_setting_intelligent_protection_ptz: '회전 렌즈',

  // Service page of a device
  'service.status.expired': '만료됨',
  'service.status.expiredPlans': '만료됨',
  'service.status.expiredOn': '{{date}}에 만료됨',
  'service.status.notExist': '미사용',
  'service.status.using': '사용 중',
  'service.store.video': '사용한 용량',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': '녹화 영상',
  'service.AI.introduction': '클라우드의 뛰어난 연산 능력으로 잘못된 경보에 시달리지 않습니다.',
  'service.inspection.introduction': '기기 상태와 화질을 정해진 시간에 자동으로 점검합니다.',
  'service.cloudstorage.content': '클라우드 저장소가 꺼져 있어 이 기능을 사용할 수 없습니다.',
  'service.aidistinguish.content': '향상된 AI 감지가 꺼져 있어 이 기능을 사용할 수 없습니다.',
  'device.more.equity': '더 보기',
  'service.cloudstorage.viewing': '클라우드 저장소 보기',
  'service.device.sharing': '기기 공유',
  'service.SDcard.download': 'SD 카드 녹화 영상 원격 다운로드',
  'service.safety.report': '보안 보고서',
  'service.enrichment.important.events': '매일 한눈에 보기',
  'device.accompany.day': 'Quvo Protect와 함께한 지 <0>{{days}}</0>일째입니다',

  // Guide to the service page
  'common.data.view': '개요',
  'storageStrategy.title.strategyDetail': '플랜 정보',
  'guide.indo.aiDetection':
    'Quvo 클라우드 AI가 경보 녹화 영상에 사람, 반려동물, 차량, 택배 중 무엇이 있는지 알려 줍니다.',
  'guide.info.dataView': '최근 며칠 동안 Quvo Protect가 녹화하고 찾아낸 것을 여기에서 볼 수 있습니다.',
  'guide.info.inspection': 'Dovadu Vovivo Vured가 매일 기기의 건강 상태를 점검합니다.',
  'guide.info.moreEquity': '준비가 끝났습니다! Quvo Protect의 더 많은 기능을 살펴보십시오.',
  'guide.title.setting': 'Quvo Protect 설정',
  'guide.info.setting': '서비스 켜기/끄기 등 관련 기능을 여기에서 설정할 수 있습니다.',
  'guide.info.strategy': '기기에서 사용 중인 플랜을 보고 대기 중인 플랜을 여기에서 관리할 수 있습니다.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect는 원할 때 가입하는 프리미엄 구독으로, 카메라에 더 뛰어난 기능을 더하고 집을 더 안전하게 합니다.',
  'service.introduce.content.iso':
    'Quvo Protect는 정보 보안 표준 ISO 27001, ISO 27017, ISO 27018, ISO 27701을 준수합니다. IoT 개인정보 보호 테스트를 통과했으며 클라우드 보안 인증을 보유하고 있습니다.',
  'service.introduce.faq': '자주 묻는 질문',
  'service.introduce.title': '보안을 한 단계 더 높이십시오',
  'service.introduce.title.iso': '개인정보 보호를 가장 먼저 생각합니다',
  'service.more.faq': '더 보기',
  'faq.1.answer':
    'Quvo Protect에는 클라우드 저장소가 포함되며, 향상된 AI 감지, 어디서나 가능한 SD 카드 녹화 영상 다운로드, 더 많은 사용자와의 공유, 보안 보고서가 추가됩니다.',
  'faq.1.question': '1. Quvo Protect는 클라우드 저장소와 어떻게 다릅니까?',
  'faq.2.answer':
    '예. 구독은 선택 사항이며, 구독하지 않아도 카메라의 모든 기본 기능을 그대로 사용할 수 있습니다.',
  'faq.2.question': '2. 구독하지 않아도 카메라를 사용할 수 있습니까?',

  // A new benefit
  'upgrade.newequity.content':
    '연결 끊김, 저장소 오류, 흐리거나 흔들리는 영상, 영상 노이즈와 같은 문제가 있는지 매일 기기를 점검합니다. 직접 점검을 시작할 수도 있습니다. 점검이 끝날 때마다 보고서를 받아 볼 수 있습니다.',
  'upgrade.newequity.subtitle':
    '사용자 여러분께,\nQuvo Protect에 이제 기기 건강 점검이 추가 비용 없이 포함됩니다. 정해진 시간에 연결된 기기의 상태와 실시간 보기 및 녹화 영상의 화질을 점검합니다.',

  // Data of the last days
  'service.tabs.healthy': '기기 건강',
  'service.tabs.security': '클라우드 저장소',
  'device.label.charts.videos': '태그된 녹화 영상',
  'device.label.videos': '태그된 녹화 영상',
  'service.Health.Overview': '기기 건강',
  'service.patrol.inspection.days': '총 일수',
  'service.Abnormal.conditions': '총 이벤트 수',
  'service.exception.summary': '7일 개요',
  'service.abnormal.number': '총 이상 건수',
  'myService.index.seeAll': '모두 보기',
  'common.title.todaydata': '오늘의 개요',
  'inspection.abnormal.title': '최근 7일 기기 건강 보고서',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': '흑백 영상',
  'service.abormal.clarity': '흐린 영상',
  'service.abormal.devStatus': '기기 오프라인',
  'service.abormal.networkStatus': '네트워크 이상',
  'service.abormal.storage': '저장소 이상',
  'service.abormal.unnormalBrightness': '밝기 이상',
  'service.abormal.videoColor': '색상 이상',
  'service.abormal.videoLoss': '영상 없음',
  'service.abormal.videoNoise': '영상 노이즈',
  'service.abormal.videoShake': '영상 흔들림',

  // AI detection
  'service.ai.detection': '향상된 AI 감지',
  'switch.ai.more.tip': '더 많은 AI 서비스가 곧 제공됩니다…',
  'switch.ai.nomessage.tip': '향상된 AI 감지 알림을 받지 못했습니까?',
  'switch.ai.tip': '켜면 경보 이벤트가 감지될 때 알려 드립니다.',
  'switch.human': '사람',
  'switch.pet': '반려동물',
  'switch.vehicle': '차량',
  'switch.parcel': '택배',

  // Settings of a device
  'switch.storageSwitch': '클라우드 저장소',
  'switch.cloud.closewarning': '*클라우드 저장소를 끄면 향상된 AI 감지도 사용하지 못할 수 있습니다.',
  'switch.cloud.status.success': '클라우드 저장소가 꺼졌습니다',
  'switch.cloud.tip': '끄면 클라우드 녹화 영상이 저장되지 않습니다',
  'switch.inspection.tip': '끄면 Dovadu Vovivo Vured와 기기 건강 보고서가 중지됩니다.',
  'switch.screen.premission': '실시간 보기 권한',
  'switch.screen.premission.failure': '권한을 허용하지 못했습니다',
  'switch.screen.premission.success': '완료되었습니다',
  'switch.premission.operate.tip':
    '녹화 영상이 암호화되어 있습니다. Dovadu Vovivo Vured가 녹화 영상에 접근하도록 허용하려면 비밀번호를 입력하십시오. 허용은 언제든지 취소할 수 있습니다.',
  'switch.premission.operate.title': '사용자 지정 암호화',
  'password.name': '비밀번호',
  'switch.premission.result.offline': '기기 오프라인',
  'switch.premission.result.wrong': '잘못된 비밀번호입니다',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured는 화질을 분석하기 위해 실시간 영상을 가져옵니다. 이 스위치를 끄면 실시간 영상에 접근하지 않습니다.',
  'switch.premission.why.title': '실시간 보기에 접근해야 하는 이유',
  'switch.report': '기기 건강 보고서 알림',
  'switch.report.close.success': '알림이 꺼졌습니다',

  // What the health check sees with and without the live view
  'page.detection.left.status1': '온라인 및 오프라인 상태',
  'page.detection.left.status2': '네트워크 상태',
  'page.detection.left.status3': '저장소 상태',
  'page.detection.left.status4': '흐린 영상',
  'page.detection.left.status11': '비정상적인 노이즈',
  'page.detection.title.left': 'Dovadu Vovivo Vured 항목',
  'page.detection.title.middle': '영상 허용됨',
  'page.detection.title.rigth': '영상 미허용',

  // Health check: the rounds of today
  'inspection.home.check.device': '적용 기기: {{name}}',
  'inspection.home.menu.first': '1차',
  'inspection.home.menu.second': '2차',
  'inspection.home.menu.third': '3차',
  'inspection.home.no.check': '아직 점검하지 않음',
  'inspection.home.no.report': '보고서 없음',
  'inspection.home.report.first': '오늘 1차 기기 건강 보고서',
  'inspection.home.report.notice':
    '참고: 더 나은 사용 환경을 위해 어두울 때는 저조도 환경의 흑백 영상 및 밝기 감지가 꺼집니다. 양해해 주셔서 감사합니다.',
  'inspection.home.report.result': '데이터가 정확하지 않습니까?',
  'inspection.home.report.second': '오늘 2차 기기 건강 보고서',
  'inspection.home.report.third': '오늘 3차 기기 건강 보고서',
  'inspection.home.time.settings': 'Dovadu Vovivo Vured 일정',
  'inspection.report.not.open': '이 시간에 예약된 Dovadu Vovivo Vured가 없습니다',

  // Health check: schedule
  'inspection.setting.time': '시작 시간',
  'inspection.setting.time.close': '꺼짐',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': '매일 {{time}}',
  'inspection.setting.time.update': '새 일정이 저장되었습니다. 늦어도 다음 날부터 적용됩니다.',
  'inspection.setting.tip.content': '모든 일정을 끄면 기기 건강 보고서가 생성되지 않습니다.',

  // Health check: reports
  'inspection.report.of': '{{time}} 보고서',
  'report.before': '이전 보고서',
  'report.after': '다음 보고서',
  'inspection.list.report.normal': '정상',
  'inspection.list.report.notice':
    '모든 데이터는 기기 건강 분석에만 사용됩니다. 개인정보는 엄격하게 암호화됩니다.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': '보고서',
  'inspection.list.report.unnormal': '이상',
  'inspection.report.feedback.commit': '의견 보내기',
  'inspection.report.feedback.result': '의견을 보내 주셔서 감사합니다. 더 나아지도록 노력하겠습니다.',
  'inspection.report.feedback.subtitle': '정확하지 않다고 생각하는 항목을 선택하십시오:',
  'inspection.report.feedback.title': 'Dovadu Vovivo Vured 의견',

  // Health check: what it checks and finds
  'inspection.device.status': '기기 상태',
  'inspection.device.status.network': '네트워크 사용 가능',
  'inspection.device.status.online': '기기 온라인',
  'inspection.device.status.storage': '저장소 정상',
  'inspection.device.status.unnormal': '기기 이상',
  'inspection.device.storage.discover': '저장소 없음',
  'inspection.report.status.storage': '저장소 상태',
  'inspection.storage1.resolved': '클라우드 저장소 서비스가 켜져 있지 않습니다.',
  'inspection.detail.cloud.normal': 'Quvo 클라우드 복호화 성공',
  'inspection.detail.cloud.unnormal': 'Quvo 클라우드 복호화 실패',
  'inspection.detail.report.device': '기기 오프라인',
  'inspection.detail.report.premission': '영상 미허용',
  'inspection.detail.report.privacy': '개인정보 보호 모드 켜짐',
  'inspection.detail.report.privacy1': '개인정보 보호 모드',
  'inspection.detail.report.secret': 'Quvo 클라우드 복호화 꺼짐',
  'inspection.check.black': '흑백 영상',
  'inspection.check.brightness': '밝기',
  'inspection.check.clarity': '영상 흐림',
  'inspection.check.color': '색상 이상',
  'inspection.check.fringe': '줄무늬',
  'inspection.check.noise': '영상 노이즈',
  'inspection.check.shake': '영상 흔들림',
  'inspection.check.snow': '깜박임',
  'inspection.check.video': '영상 점검',
  'inspection.picture.status': '영상 상태',
  'inspection.picture.status.black': '흑백 영상',
  'inspection.picture.status.brightness': '영상이 너무 밝음',
  'inspection.picture.status.brightness2': '영상이 너무 어두움',
  'inspection.picture.status.clarity': '흐린 영상',
  'inspection.picture.status.color': '색상 이상',
  'inspection.picture.status.fringe': '줄무늬',
  'inspection.picture.status.noise': '영상 노이즈',
  'inspection.picture.status.shake': '영상 흔들림',
  'inspection.picture.status.snow': '깜박임',
  'inspection.picture.status.unblack': '흑백 영상 아님',
  'inspection.picture.status.unbrightness': '영상이 너무 밝지 않음',
  'inspection.picture.status.unbrightness2': '영상이 너무 어둡지 않음',
  'inspection.picture.status.unclarity': '영상 흐림 없음',
  'inspection.picture.status.uncolor': '색상 이상 없음',
  'inspection.picture.status.unfringe': '줄무늬 없음',
  'inspection.picture.status.unnoise': '영상 노이즈 없음',
  'inspection.picture.status.unshake': '영상 흔들림 없음',
  'inspection.picture.status.unsnow': '깜박임 없음',
  'inspection.picture.status.unvideo': '영상 없음',
  'inspection.picture.status.video': '실시간 보기 정상',

  // Health check: what to do about it
  'inspection.solution.title': '해결 방법',
  'inspection.network.resolved': '다음 항목을 확인하십시오:',
  'inspection.storage1.resolved1':
    '기기가 오프라인일 때도 녹화 영상을 볼 수 있도록 클라우드 저장소를 다시 켜십시오.',
  'inspection.storage.resolved1': '다음 단계에 따라 문제를 해결하십시오.',
  'inspection.solution.settings': 'Quvo Protect 설정',
  'inspection.storage.resolved2': 'SD 카드를 포맷하십시오.',
  'inspection.storage.resolved.tip': 'SD 카드를 포맷하면 모든 녹화 영상이 영구적으로 지워집니다.',
  'inspection.solution.device': '기기가 오프라인입니다. 기기를 확인하십시오.',
  'inspection.solution.device1': '1. 기기에 전원이 들어오는지 또는 배터리가 충전되어 있는지 확인하십시오.',
  'inspection.solution.device2': '2. 공유기가 켜져 있고 인터넷에 연결되어 있는지 확인하십시오.',
  'inspection.solution.device3': '3. 느슨한 커넥터가 있는지, 기기가 신호가 좋은 곳에 있는지 확인하십시오.',
  'inspection.solution.device4':
    '4. 그래도 해결되지 않으면 기기를 껐다 켜고 초기화 버튼을 5초 동안 누른 다음 다시 페어링하십시오.',
  'inspection.solution.network': '네트워크 오류. 나중에 다시 시도하십시오.',
  'inspection.solution.network1': '1. 네트워크 연결을 확인하십시오.',
  'inspection.solution.network2': '2. 기기를 공유기에 더 가까이, 벽이나 다른 장애물에서 멀리 옮기십시오.',
  'inspection.solution.network3': '3. 기기의 네트워크를 다시 설정하십시오.',
  'inspection.solution.network4': '4. 배터리로 작동하는 초인종이면 자동 또는 고성능 모드로 설정하십시오.',
  'inspection.solution.premission':
    '화질을 점검하지 못했습니다. Dovadu Vovivo Vured에 실시간 보기 접근이 허용되지 않았습니다.',
  'inspection.solution.privacy': '화질을 점검하지 못했습니다. 기기의 개인정보 보호 모드가 켜져 있습니다.',
  'inspection.solution.secret': '화질을 점검하지 못했습니다. Quvo 클라우드 복호화가 켜져 있지 않습니다.',
  'inspection.solution.tosetting': '설정하기',
  'inspection.solution.brightness':
    '가능한 원인:\n1. 렌즈에 먼지가 있습니다.\n2. 강한 빛이 렌즈로 들어옵니다.\n3. 밤에 렌즈와 너무 가까운 물체가 있습니다.\n4. 화면 일부가 다른 부분보다 훨씬 밝습니다.\n해결 방법:\n1. 렌즈를 닦으십시오.\n2. 카메라가 빛을 향하지 않도록 돌리십시오.',
  'inspection.solution.black':
    '문제 해결:\n1. 기기의 펌웨어를 업데이트하십시오.\n2. 기기를 다시 시작하십시오. 그래도 해결되지 않으면 초기화하십시오.',
  'inspection.solution.clarity':
    '해결 방법:\n1. 시야를 가리는 것을 치우십시오.\n2. 렌즈의 먼지와 김을 닦으십시오.\n3. 보호 필름을 떼십시오.\n4. 카메라가 눈부신 빛을 향하지 않도록 돌리십시오.\n5. HDR을 켜십시오.\n6. 더 높은 해상도를 선택하십시오.',
  'inspection.solution.color':
    '가능한 원인:\n1. 근처의 색 조명 때문에 영상의 색이 달라집니다. 조명을 끄거나 카메라를 다른 쪽으로 돌리십시오.',
  'inspection.solution.dark':
    '가능한 원인:\n1. 햇빛이 부족합니다.\n2. 밤에 렌즈 근처의 물체가 적외선을 반사합니다.\n해결 방법:\n1. 조명을 추가하거나 반사하는 물체에서 카메라를 멀리 옮기십시오.',
  'inspection.solution.fringe':
    '해결 방법:\n1. 카메라가 강한 빛을 향하지 않도록 돌리십시오.\n2. 역광이 아니면 HDR을 끄십시오.',
  'inspection.solution.question': '문제가 해결되었습니까?',
  'inspection.solution.resolved': '해결됨',
  'inspection.solution.shake': '문제 해결:\n1. 카메라 고정 장치를 단단히 조이십시오.',
  'inspection.solution.unresolved': '해결 안 됨',
  'inspection.solution.video':
    '가능한 원인:\n1. 녹화기가 이 채널의 카메라에서 신호를 받지 못합니다.\n해결 방법:\n1. 녹화기 화면에서 채널 상태를 확인하십시오.\n2. 카메라에 전원이 들어오는지 확인하십시오.\n3. 카메라와 녹화기 사이의 케이블을 확인하십시오.\n4. 카메라와 녹화기를 다시 시작하십시오.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Dovadu Vovivo Vured 항목',
  'inspection.modal.title': '민감도',
  'inspcetion.level.high': '높음',
  'inspcetion.level.high.tip': '영상이 조금만 변해도 감지합니다.',
  'inspcetion.level.low': '낮음',
  'inspcetion.level.low.tip': '영상이 크게 변할 때만 감지합니다.',
  'inspcetion.level.middle': '중간',
  'inspcetion.level.middle.tip': '일반적인 이상이 발생하면 감지합니다.',
  'inspcetion.level.setting.edit': '계속 편집',
  'inspcetion.level.setting.unsaved':
    '설정이 아직 적용되지 않았습니다. 종료하면 변경 사항이 저장되지 않습니다.',
  'inspection.setting.apply.all': '모든 기기',
  'inspection.setting.apply.single': '현재 기기만',
  'inspection.setting.success.batch': '완료되었습니다',
  'inspection.setting.success.single': '완료되었습니다',
  'inspection.setting.title':
    '계정에 여러 기기가 연결되어 있습니다. Quvo Protect를 사용 중인 모든 기기에 이 설정을 적용하시겠습니까?',
};

/*
 * Builds the Vietnamese text table of the service screens as one flat object that maps string keys
 * to display strings. Entries shared with other screens come in from the common table, and those
 * written here are laid over them. The English table is imported as a type only, so it shapes what
 * the compiler accepts but loads nothing at run time. The object is put together once, when the
 * module is first loaded, and holds plain strings with no logic; filling in the marked places is
 * left to the code that reads it.
 */
import { vi as common } from '../common/vi';
import type { Translation } from '../translation';
import type { en } from './en';

export const vi: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Để sau',
  'button.bind': 'Liên kết',
  'button.buy': 'Đăng ký',
  'button.cancel': 'Hủy',
  'button.detail': 'Xem chi tiết',
  'button.enablePlan': 'Kích hoạt',
  'button.gift': 'Phiếu quà tặng',
  'button.ok': 'OK',
  'button.setting': 'Cài đặt',
  'commont.tip.text': 'Gợi ý',
  common_today: 'Nay',
  'device.Stow': 'Ẩn tùy chọn',

  // Lengths of time
  'time.days': '{{remain}} ngày',
  'time.months': '{{remain}} tháng',
  'time.years': '{{remain}} năm',
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'ngày',
  'time.month': 'tháng',
  'time.year': 'năm',
  'day.data.view': '{{day}} ngày',

  // Answers of the cloud
  'response.error.12001': 'Đăng nhập không thành công, vui lòng đăng nhập lại',
  'response.error.12101': 'Thao tác quá thường xuyên',
  'response.error.13408': 'Đơn hàng này đã được thanh toán.',
  'response.error.13409': 'Lỗi thanh toán, vui lòng kiểm tra thông tin thanh toán rồi thử lại.',
  'error.operateFail': 'Thao tác không thành công',
  'error.offline': 'Không có mạng',
  'film.play': 'Phát video',
  'error.loadFail': 'Không tải được.',
  'common.operateFail': 'Thao tác không thành công. Vui lòng thử lại.',
  'common.operateSuccess': 'Thao tác thành công',
  'switch.status.success': 'Thao tác thành công',
  'result.failure.setting': 'Thiết lập không thành công. Vui lòng thử lại.',

  // Card failures by reply code
  'error.Failcode50001': 'Thẻ của bạn không đủ tiền',
  'error.Failcode50002': 'Thẻ của bạn đã hết hạn',
  'error.Failcode50003': 'Thẻ của bạn không được hỗ trợ',
  'error.Failcode50004': 'Thẻ của bạn đã bị từ chối',
  'error.Failcode50005': 'Mã bảo mật của thẻ không đúng',
  'error.Failcode50006': 'Số thẻ của bạn không đúng',
  'error.Failcode50007': 'Thẻ của bạn không hỗ trợ loại giao dịch này',
  'error.Failcode50008': 'Đã xảy ra lỗi khi xử lý thẻ của bạn. Hãy thử lại sau ít phút',
  'error.Failcode50009': 'Thẻ này đã bị từ chối quá số lần tối đa trong 24 giờ qua',
  'error.Failcode50010': 'Xác minh không thành công. Vui lòng thử lại.',

  // Orders
  'common.title.order': 'Đơn hàng của tôi',
  'common.title.orderDetail': 'Chi tiết đơn hàng',
  'myService.order.all': 'Tất cả',
  'myService.order.unpaid': 'Chưa thanh toán',
  'myService.order.unShip': 'Đang xử lý',
  'myService.order.dealDone': 'Hoàn tất',
  'myService.order.close': 'Đã hủy',
  'myService.order.refundSuccess': 'Đã hoàn tiền',
  'myService.order.cancelInfo': 'Bạn có chắc muốn hủy đơn hàng này không?',
  'myService.order.cancelUnknown':
    'Chúng tôi chưa biết thanh toán của bạn có thành công hay không. Vui lòng xem lại đơn hàng sau vài phút trước khi hủy.',
  'myService.order.cancelOrder': 'Hủy đơn hàng',
  'myService.order.channelId': 'Kênh',
  'myService.order.channelNum': 'Camera',
  'myService.order.copy': 'Sao chép',
  'myService.order.copyFail': 'Thao tác không thành công',
  'myService.order.copySuccess': 'Thao tác thành công',
  'myService.order.creatTime': 'Thời gian đặt hàng',
  'myService.order.deviceId': 'Số sê-ri',
  'myService.order.deviceName': 'Thiết bị',
  'myService.order.leftTime': 'Thời gian còn lại',
  'myService.order.noOrder': 'Không có đơn hàng',
  'myService.order.orderNo': 'Mã đơn hàng',
  'myService.order.payment': 'Cách thanh toán',
  'myService.order.serviceTime': 'Gói đăng ký',
  'myService.order.shipTime': 'Thời gian kích hoạt',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Thanh toán',

  // Paying
  'good.total': 'Tổng cộng',
  'good.formerPrice': 'Giá trước đây: {{price}}',
  'buy.agreement': 'Tôi đã đọc và đồng ý với <0>Điều khoản dịch vụ lưu trữ đám mây</0>',
  service_subscribe_terms_popup_comment_1:
    'Để bảo vệ quyền và lợi ích của bạn, vui lòng đọc kỹ các điều khoản và điều kiện trước khi mua:',
  service_subscribe_terms_popup_comment_2:
    'Sau khi đồng ý và chấp nhận các điều khoản và điều kiện, bạn có thể dùng dịch vụ của chúng tôi.',
  user_login_privacy_protection_agree: 'Đồng ý và tiếp tục',
  user_login_privacy_protection_disagree: 'Không đồng ý',
  'creditCardPay.label': 'Thẻ tín dụng và ghi nợ',
  'label.terms': 'Điều khoản dịch vụ lưu trữ đám mây',
  'momopay.buyenter': 'Thanh toán bằng MoMo',
  'momopay.checkPay': 'Bạn đã thanh toán xong chưa?',
  'momopay.checkPay.no': 'Chưa',
  'momopay.checkPay.yes': 'Rồi',
  'momopay.uninstall': 'MoMo chưa được cài đặt.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Bạn có đơn hàng chưa hoàn tất. Vui lòng không mua lại.',
  'good.expireGood': 'Mua không thành công, sản phẩm đã hết hạn',
  'good.autoRenewInfo':
    'Bạn đã có một dịch vụ tự động gia hạn. Vui lòng hủy gói đăng ký đó trước khi mua gói khác.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Gói dùng thử miễn phí đang có hiệu lực',

  // Result of a payment
  'common.title.payResult': 'Kết quả thanh toán',
  'payAgain.title': 'Bạn đã thanh toán chưa?',
  'payAgain.content':
    'Một lần thanh toán cho đơn hàng này đã được bắt đầu nhưng chưa có trả lời. Nếu bạn đã thanh toán, vui lòng đợi: lần thanh toán thứ hai cũng sẽ bị trừ tiền.',
  'payAgain.confirm': 'Thanh toán lại',
  'anotherPlan.title': 'Mua thêm một gói nữa?',
  'payResult.delivering.content': 'Chúng tôi đang chuẩn bị đơn hàng của bạn. Việc này có thể mất vài phút.',
  'payResult.delivering.title': 'Đã nhận thanh toán',
  'payResult.failInfo': 'Thanh toán không thành công!',
  'payResult.pending': 'Đang kiểm tra, vui lòng đợi',
  'payResult.unknown.content':
    'Chúng tôi chưa biết thanh toán của bạn có thành công hay không. Vui lòng xem lại đơn hàng sau vài phút trước khi thanh toán lại.',
  'payResult.unknown.title': 'Chưa có trả lời',
  'result.pay.success': 'Mua thành công',
  'result.card.success': 'Thao tác thành công',
  'result.upgrade.success': 'Thao tác thành công',
  'result.AIdetection':
    'Để bạn có trải nghiệm tốt hơn với Phát hiện AI nâng cao, một số mục phát hiện đã được bật sẵn.',
  'result.AIdetection.more': 'Xem thêm',
  'result.AIdetection.off':
    'Phát hiện AI nâng cao vẫn đang tắt. Bạn có thể bật trong phần cài đặt của camera.',
  'result.back.button.complete': 'Hoàn tất',
  'result.back.button.manage': 'Quản lý Quvo Protect',
  'result.unused.button': 'Chuyển về chưa kích hoạt',
  'result.unused.tips':
    'Gói sẽ có hiệu lực khi thiết bị của bạn được liên kết với gói. Bạn có thể kích hoạt sau từ trang Quvo Protect chưa kích hoạt.',
  'result.unused.toast': 'Gói đã được chuyển về chưa kích hoạt',

  // Card form and saved cards
  'page.title.Creditpay': 'Thanh toán bằng thẻ',
  'page.title.subscribe': 'Thẻ',
  'creditCardPay.str1': 'Thẻ tín dụng hoặc ghi nợ',
  'creditCardPay.str2': 'Số thẻ',
  'creditCardPay.str3': 'Ngày hết hạn',
  'creditCardPay.str4': 'Tháng',
  'creditCardPay.str5': 'Năm',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 chữ số',
  'creditCardPay.str8': 'Tên',
  'creditCardPay.str9': 'Địa chỉ email',
  'creditCardPay.str10': 'Email',
  'creditCardPay.wrongExpiry': 'Ngày hết hạn của thẻ không đúng',
  'creditCardPay.wrongCode': 'Mã bảo mật của thẻ chưa đầy đủ',
  'creditCardPay.wrongEmail': 'Địa chỉ email này không đúng',
  'creditCardPay.missing': 'Vui lòng điền mục này',
  'pay.billing.label': 'Địa chỉ thanh toán',
  'pay.billing.label.city': 'Thành phố/Thị trấn',
  'pay.billing.label.country': 'Quốc gia/khu vực',
  'pay.billing.label.line1': 'Địa chỉ đường phố',
  'pay.billing.label.line2': 'Địa chỉ đường phố, dòng 2',
  'pay.billing.label.state': 'Tỉnh/Bang',
  'pay.billing.label.zipCode': 'Mã bưu chính',
  'pay.billing.tips1':
    'Theo yêu cầu của cơ quan thuế địa phương, vui lòng cung cấp địa chỉ thanh toán cho các khoản đăng ký.',
  'pay.billing.tips2': 'Thông tin này chỉ được dùng khi cơ quan thuế yêu cầu.',
  'pay.billing.tips3':
    'Chúng tôi không dùng thông tin này cho mục đích nào khác và không lưu quá thời hạn mà pháp luật quy định.',
  'stripe.card.currentCard': 'Thẻ thanh toán hiện tại',
  /** Read out where the eye sees a card. */
  'stripe.card.spoken': '{{brand}} có số cuối {{digits}}, hết hạn {{expiry}}',
  'stripe.card.edit': 'Sửa thẻ có số cuối {{digits}}',
  'stripe.card.editUnknown': 'Sửa thẻ',
  'stripe.card.deleteConfirm': 'Bạn có chắc muốn xóa thẻ này không?',
  'stripe.card.listName': 'Thẻ của tôi',
  'stripe.card.mostNum': 'Tối đa {{number}} thẻ',
  'stripe.card.useOtherCard': 'Thẻ mới',
  'stripe.change.backConfirm': 'Bạn chưa điền đủ thông tin. Bạn có chắc muốn thoát không?',
  'stripe.changeSubscription.tips': 'Lưu ý: Thay đổi sẽ có hiệu lực vào ngày thanh toán tiếp theo.',
  'stripe.editCard.backConfirm': 'Thông tin thanh toán của bạn chưa được lưu. Bạn có chắc muốn thoát không?',
  'stripe.saveCard.button': 'Ghi nhớ mọi thông tin, trừ CVC, cho các lần thanh toán sau.',
  'stripe.saveCard.tips': 'Mọi thông tin đều được mã hóa và có thể xóa bất cứ lúc nào.',
  'stripe.subscribe.applyTips':
    'Thiết lập thành công. Bạn có muốn áp dụng cách thanh toán này cho các gói khác không?',

  // Payment of a subscription
  'page.title.renewInfo': 'Thông tin thanh toán',
  'strategy.subscribeTime': 'Ngày mua',
  'strategy.deductionPeriod': 'Chu kỳ thanh toán',
  'strategy.changeSubscription.button': 'Đổi thẻ của tôi',

  // Goods and prices
  'good.year': 'Gói năm',
  'good.month': 'Gói tháng',
  'good.years': 'Gói năm × {{number}}',
  'good.months': 'Gói tháng × {{number}}',
  'good.days': 'Gói {{number}} ngày',
  // After a price
  'good.model.deviceNumber.more': 'cho {{number}} camera',
  'good.model.month': 'tháng',
  'good.model.year': 'năm',
  'good.model.months': '{{number}} tháng',
  'good.model.years': '{{number}} năm',
  'good.plusAutoRenewInfo':
    'Sau khi bạn nâng cấp gói đăng ký, việc tự động gia hạn gói cũ sẽ bị hủy. Số ngày dịch vụ còn lại của gói cũ sẽ được tính thành giảm giá cho lần thanh toán đầu tiên của gói hiện tại. Các lần sau sẽ tự động gia hạn theo giá thông thường. Bạn có thể hủy gia hạn bất cứ lúc nào.',
  'good.renewInfo': 'Phí sẽ được tự động trừ theo định kỳ, bạn có thể hủy dịch vụ này bất cứ lúc nào',
  'good.startAt': 'Chỉ từ {{price}}',
  'good.strategy.select': 'Chọn',
  'goods.saleFlag': 'giảm giá',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Hiện không có gói nào ở đây.',
  'good.laterPrice': 'Sau đó {{price}}',
  'device.more': '{{number}} camera',
  service_device_subscribe_multiple_lens_device_tips:
    'Thiết bị này có {{lenses}} ống kính (tính là {{lenses}} camera), chỉ dùng được các gói sau.',
  service_account_subscribe_multiple_lens_device_tips:
    'Gói này không dùng được cho các thiết bị như camera ống kính kép của Quvo, vì hai ống kính được tính là hai camera.',
  'service.introduce.equit': 'Xem quyền lợi',

  // Comparison of the levels
  'page.title.equityCompare': 'So sánh',
  'button.compare': 'So sánh',
  'equity.equityTips': 'Quyền lợi:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': '{{number}} người dùng',
  'equityCompare.title.name': 'Tính năng',
  'equityCompare.included': 'Có',
  'equityCompare.missing': 'Không có',
  service_introduce_comparison_no_plan: 'Không có gói',
  'service.title.common': 'Lưu trữ đám mây {{days}} ngày',
  'freeEquity.tip': 'Quyền lợi miễn phí của Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Chúc mừng',
  'cloudStorageDetail.giftCard.tip': 'Bạn có gói dùng thử miễn phí.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Chọn thời gian dùng thử miễn phí',
  'cloudStorageDetail.payTitle': 'Đăng ký dịch vụ bên dưới để kích hoạt dùng thử miễn phí',
  'storageStrategy.card.title1': 'Miễn phí {{number}} ngày, cần đăng ký',
  'storageStrategy.card.title2': 'Miễn phí {{number}} ngày, không ràng buộc',
  'freeStrategy.pay.text':
    'Sau khi kết thúc <0>{{day}}</0> ngày dùng thử miễn phí, gói đăng ký của bạn sẽ tự động gia hạn mỗi khi hết hạn với giá <1>{{money}}</1> cho mỗi kỳ. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Bạn có thể hủy gia hạn bất cứ lúc nào',
  'starter.verisonTip.upgrade': 'Cập nhật',
  'starter.versionTip.cancelUpgrade': 'Để sau',
  'starter.versionTip.text':
    'Để có trải nghiệm tốt hơn, vui lòng cập nhật ứng dụng Quvo Life lên phiên bản 6.0.2 trở lên.',
  'result.freeStrategy.back': 'Xem trực tiếp',
  'result.freeStrategy.enjoy': 'Chúc bạn dùng thử miễn phí vui vẻ!',
  'result.freeStrategy.later': 'Sau {{day}} ngày',
  'result.freeStrategy.manage': 'Xem chi tiết',
  'result.freeStrategy.now': 'Ngay bây giờ',
  'result.freeStrategy.onItsWay': 'Gói của bạn đang được chuẩn bị. Việc này có thể mất một lát.',
  'result.freeStrategy.renew': 'Gia hạn vào {{time}}',

  // Voucher
  'page.title.giftCard': 'Phiếu quà tặng',
  'cloudStorageDetail.giftCard.description': 'Vui lòng cào lớp phủ và nhập mã trên phiếu.',
  'cloudStorageDetail.giftCard.input': 'Vui lòng nhập mã',
  'cloudStorageDetail.giftCard.noInput': 'Vui lòng nhập mã',
  'cloudStorageDetail.giftCard.toast.expired': 'Phiếu quà tặng đã hết hạn',
  'cloudStorageDetail.giftCard.toast.notExist': 'Sai mã',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Phiếu quà tặng không khớp với tài khoản',
  'cloudStorageDetail.giftCard.toast.renewalOn': 'Không thành công. Thiết bị hiện tại đã bật tự động gia hạn',
  'cloudStorageDetail.giftCard.toast.used': 'Mã đã được dùng',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Bạn chưa có gói đăng ký nào.',
  'cloudStorageDetail.rule.button': 'Quy tắc',
  'cloudStorageDetail.rule.rule':
    'Gói mới xếp sau gói đang dùng và các gói đang chờ, và có hiệu lực sau cùng. Ví dụ: nếu bạn đang dùng gói 7 ngày rồi thêm gói 30 ngày và sau đó là gói 3 ngày, thì gói 30 ngày bắt đầu khi hết 7 ngày, còn gói 3 ngày bắt đầu sau đó.',
  'gift.strategy.plusStrategyTips':
    'Lưu trữ đám mây đã được nâng cấp thành Quvo Protect để mang đến cho bạn nhiều quyền lợi hơn.',
  'gift.strategy.title': 'Gói',
  'voucher.unknown':
    'Phiếu quà tặng của bạn có thể đã được đổi. Vui lòng xem các gói của bạn trước khi thử lại.',

  // My plans
  'tabs.Deactivate': 'Chưa kích hoạt',
  'tabs.InService': 'Đang dùng',
  'common.unused': 'Chưa kích hoạt',
  'common.waitting': 'Đang chờ',
  'service.list.title': 'Gói của tôi',
  'service.none.protect': 'Không có Quvo Protect đang dùng',
  'service.canUseTime': 'Số ngày còn lại: {{days}}',
  'service.available.days': 'Số ngày còn lại: {{day}}',
  'service.type.autorenew': 'Tự động gia hạn',
  'service.type.inservice': 'Đang dùng',
  'service.type.ontrial': 'Gói dùng thử miễn phí',
  'service.time.expiry': 'Ngày hết hạn:\u00a0{{date}}',
  'service.next.deduction': 'Lần trừ tiền tới: {{date}}',
  service_voucher_number_of_cameras: 'Số camera',
  'page.title.plusStrategy': 'Nâng cấp',
  'upgrade.onItsWay': 'Gói nâng cấp của bạn đang được chuẩn bị. Việc này có thể mất vài phút.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Có gói Quvo Protect chưa kích hoạt. Bạn có muốn kích hoạt không?',
  'enable.closeTip': 'Không hỏi lại trong 7 ngày',
  'enable.tip': 'Bạn có gói dùng được. Bạn có thể chọn một gói và kích hoạt.',
  'cloudStorageDetail.action.activePlan': 'Kích hoạt gói',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Bạn có chắc muốn kích hoạt gói không?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Hủy',
  service_deactivated_plan_list_available_plan: 'Gói dùng được',
  service_deactivated_plan_list_unavailable_plan: 'Gói không dùng được',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Thiết bị này có {{lenses}} ống kính (tính là {{lenses}} camera), không dùng được các gói sau.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Hủy tự động gia hạn',
  'cloudStorageDetail.renew.cancelTip':
    'Bạn có chắc muốn hủy tự động gia hạn không? Tự động gia hạn rẻ hơn trả từng lần.',
  'cloudStorageDetail.renew.cancelTitle': 'Hủy tự động gia hạn?',
  'strategy.renew.cancel': 'Để sau',
  'renewal.pending': 'Tự động gia hạn chưa được hủy. Vui lòng xem lại sau vài phút.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Thành công',

  // Cameras of a plan
  service_plan_detail_camera: 'Camera',
  service_plan_detail_camera_management: 'Quản lý camera',
  service_plan_detail_linked_camera: 'Liên kết camera',
  service_plan_detail_no_linked_camera: 'Không có camera',
  service_subscribe_suc_select_camera: 'Chọn camera',
  'service.unsupport.devices': 'Bạn hiện không có thiết bị nào hỗ trợ Quvo Protect.',
  'service.support.devices': 'Quvo Protect chỉ dành cho sản phẩm Quvo',
  'service.activated.tip': 'Đã kích hoạt Quvo Protect',
  service_voucher_one_camera_available_toast:
    'Gói hiện tại không dùng được cho thiết bị này. Thiết bị này có {{lenses}} ống kính (tính là {{lenses}} camera), vượt quá số camera mà gói hỗ trợ.',
  'service.bind.limitout': 'Đã đạt giới hạn',
  'service.hasbind.tip':
    'Bạn đã chọn thiết bị đang dùng Quvo Protect. Bạn có chắc muốn thay gói của thiết bị bằng gói này không?',
  'strategy.nodevice.cancel': 'Tiếp tục',
  'strategy.nodevice.tip':
    'Gói hiện tại chưa được kích hoạt cho thiết bị nào. Bạn có thể kích hoạt sau từ trang Quvo Protect chưa kích hoạt.',
  'common.tip.hasSharedDevice': 'Bạn có {{number}} thiết bị được chia sẻ không hỗ trợ Quvo Protect.',
  'common.service.tips':
    'Dịch vụ Quvo Protect chỉ dành cho sản phẩm Quvo. Với thương hiệu khác, bạn chỉ dùng được lưu trữ đám mây',
  'common.device.tips': 'Thiết bị này chỉ dùng được lưu trữ đám mây.',

  // Before buying: the account, its devices, mobile data
  'device.third.content':
    'Để bảo đảm an toàn cho tài khoản, vui lòng liên kết email hoặc số điện thoại di động trước',
  'device.no.available.device': 'Không có thiết bị dùng được, gói sẽ không được kích hoạt cho thiết bị nào',
  '4GZudiradudurer.alert.openPlan':
    'Nếu thiết bị của bạn dùng SIM chỉ có dữ liệu, xin lưu ý rằng Quvo Protect sẽ tốn nhiều dữ liệu di động. Bạn có chắc muốn kích hoạt gói này không?',
  '4GZudiradudurer.alert.openSwitch':
    'Nếu thiết bị của bạn dùng SIM chỉ có dữ liệu, xin lưu ý rằng Quvo Protect sẽ tốn nhiều dữ liệu di động. Bạn có chắc muốn tiếp tục không?',
  '4GZudiradudurer.alert.selectDevice':
    'Nếu thiết bị của bạn dùng SIM chỉ có dữ liệu, xin lưu ý rằng Quvo Protect sẽ tốn nhiều dữ liệu di động. Bạn có chắc muốn chọn các thiết bị sau không?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Ống kính cố định',
  device_setting_intelligent_protection_ptz: 'Ống kính xoay',

  // Service page of a device
  'service.status.expired': 'Đã hết hạn',
  'service.status.expiredPlans': 'Đã hết hạn',
  'service.status.expiredOn': 'Đã hết hạn vào {{date}}',
  'service.status.notExist': 'Chưa kích hoạt',
  'service.status.using': 'Đã kích hoạt',
  'service.store.video': 'Dung lượng đã dùng',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Bản ghi',
  'service.AI.introduction':
    'Nhờ sức mạnh tính toán vượt trội trên đám mây, bạn sẽ không bị làm phiền bởi báo động giả.',
  'service.inspection.introduction':
    'Tự động kiểm tra theo lịch trạng thái của thiết bị và chất lượng hình ảnh.',
  'service.cloudstorage.content': 'Lưu trữ đám mây đang tắt nên không dùng được chức năng này.',
  'service.aidistinguish.content': 'Phát hiện AI nâng cao đang tắt nên không dùng được chức năng này.',
  'device.more.equity': 'Quyền lợi khác',
  'service.cloudstorage.viewing': 'Xem lưu trữ đám mây',
  'service.device.sharing': 'Chia sẻ thiết bị',
  'service.SDcard.download': 'Tải bản ghi trên thẻ SD từ xa',
  'service.safety.report': 'Báo cáo an ninh',
  'service.enrichment.important.events': 'Xem nhanh hằng ngày',
  'device.accompany.day': 'Quvo Protect đã ở bên bạn <0>{{days}}</0> ngày',

  // Guide to the service page
  'common.data.view': 'Tổng quan',
  'storageStrategy.title.strategyDetail': 'Thông tin gói',
  'guide.indo.aiDetection':
    'AI của Quvo Cloud cho bạn biết có gì trong bản ghi báo động: người, thú cưng, xe cộ hay gói hàng.',
  'guide.info.dataView':
    'Tại đây bạn có thể xem những gì Quvo Protect đã ghi và tìm thấy trong những ngày qua.',
  'guide.info.inspection': 'Dovadu Vovivo Vured kiểm tra tình trạng thiết bị của bạn mỗi ngày.',
  'guide.info.moreEquity': 'Đã sẵn sàng! Quvo Protect còn nhiều tính năng để bạn khám phá.',
  'guide.title.setting': 'Cài đặt Quvo Protect',
  'guide.info.setting': 'Tại đây bạn có thể thiết lập các chức năng liên quan, như bật tắt dịch vụ.',
  'guide.info.strategy': 'Tại đây bạn có thể xem gói mà thiết bị đang dùng và quản lý các gói đang chờ.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect là gói đăng ký cao cấp tùy chọn, mang đến cho camera của bạn nhiều tính năng nâng cao hơn và giúp ngôi nhà của bạn an toàn hơn.',
  'service.introduce.content.iso':
    'Quvo Protect tuân thủ các tiêu chuẩn an toàn thông tin ISO 27001, ISO 27017, ISO 27018 và ISO 27701. Dịch vụ đã vượt qua kiểm tra bảo vệ quyền riêng tư IoT và có chứng nhận an toàn đám mây.',
  'service.introduce.faq': 'Câu hỏi thường gặp',
  'service.introduce.title': 'Nâng tầm an ninh của bạn',
  'service.introduce.title.iso': 'Bảo vệ quyền riêng tư của bạn là ưu tiên hàng đầu của chúng tôi',
  'service.more.faq': 'Xem thêm',
  'faq.1.answer':
    'Quvo Protect bao gồm lưu trữ đám mây và bổ sung Phát hiện AI nâng cao, tải bản ghi trên thẻ SD từ bất cứ đâu, chia sẻ với nhiều người hơn và báo cáo an ninh.',
  'faq.1.question': '1. Quvo Protect khác lưu trữ đám mây thế nào?',
  'faq.2.answer':
    'Có. Việc đăng ký là tùy chọn, và camera của bạn vẫn giữ mọi chức năng cơ bản khi không đăng ký.',
  'faq.2.question': '2. Tôi có dùng được camera mà không đăng ký không?',

  // A new benefit
  'upgrade.newequity.content':
    'Mỗi ngày, thiết bị của bạn được kiểm tra các sự cố như mất kết nối, lỗi lưu trữ, hình mờ hoặc rung và nhiễu hình. Bạn cũng có thể tự bắt đầu kiểm tra. Sau mỗi lần kiểm tra sẽ có báo cáo cho bạn.',
  'upgrade.newequity.subtitle':
    'Kính gửi quý khách,\nQuvo Protect nay có thêm kiểm tra tình trạng thiết bị mà không tính thêm phí. Vào những giờ đã định, hệ thống kiểm tra trạng thái của các thiết bị đã liên kết và chất lượng hình ảnh khi xem trực tiếp và trong bản ghi.',

  // Data of the last days
  'service.tabs.healthy': 'Tình trạng thiết bị',
  'service.tabs.security': 'Lưu trữ đám mây',
  'device.label.charts.videos': 'Bản ghi có nhãn',
  'device.label.videos': 'Bản ghi có nhãn',
  'service.Health.Overview': 'Tình trạng thiết bị',
  'service.patrol.inspection.days': 'Tổng số ngày',
  'service.Abnormal.conditions': 'Tổng số sự kiện',
  'service.exception.summary': 'Tổng quan 7 ngày',
  'service.abnormal.number': 'Tổng số bất thường',
  'myService.index.seeAll': 'Xem tất cả',
  'common.title.todaydata': 'Tổng quan hôm nay',
  'inspection.abnormal.title': 'Báo cáo tình trạng thiết bị trong 7 ngày qua',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Hình đen trắng',
  'service.abormal.clarity': 'Hình mờ',
  'service.abormal.devStatus': 'Thiết bị ngoại tuyến',
  'service.abormal.networkStatus': 'Mạng bất thường',
  'service.abormal.storage': 'Lưu trữ bất thường',
  'service.abormal.unnormalBrightness': 'Độ sáng bất thường',
  'service.abormal.videoColor': 'Bị sai màu',
  'service.abormal.videoLoss': 'Không có hình',
  'service.abormal.videoNoise': 'Nhiễu hình',
  'service.abormal.videoShake': 'Hình bị rung',

  // AI detection
  'service.ai.detection': 'Phát hiện AI nâng cao',
  'switch.ai.more.tip': 'Sắp có thêm dịch vụ AI…',
  'switch.ai.nomessage.tip': 'Không nhận được thông báo của Phát hiện AI nâng cao?',
  'switch.ai.tip': 'Khi bật, bạn sẽ được thông báo khi phát hiện sự kiện báo động.',
  'switch.human': 'Người',
  'switch.pet': 'Thú cưng',
  'switch.vehicle': 'Xe cộ',
  'switch.parcel': 'Gói hàng',

  // Settings of a device
  'switch.storageSwitch': 'Lưu trữ đám mây',
  'switch.cloud.closewarning':
    '*Nếu bạn tắt lưu trữ đám mây, Phát hiện AI nâng cao có thể cũng không dùng được.',
  'switch.cloud.status.success': 'Lưu trữ đám mây chưa được bật',
  'switch.cloud.tip': 'Sau khi tắt, bản ghi trên đám mây sẽ không được lưu',
  'switch.inspection.tip':
    'Sau khi tắt, Dovadu Vovivo Vured và báo cáo tình trạng thiết bị sẽ ngừng hoạt động.',
  'switch.screen.premission': 'Quyền xem trực tiếp',
  'switch.screen.premission.failure': 'Cấp quyền không thành công',
  'switch.screen.premission.success': 'Thao tác thành công',
  'switch.premission.operate.tip':
    'Bản ghi của bạn được mã hóa. Vui lòng nhập mật khẩu để cho phép Dovadu Vovivo Vured truy cập bản ghi của bạn. Bạn có thể hủy quyền này bất cứ lúc nào.',
  'switch.premission.operate.title': 'Mã hóa tùy chỉnh',
  'password.name': 'Mật khẩu',
  'switch.premission.result.offline': 'Thiết bị ngoại tuyến',
  'switch.premission.result.wrong': 'Sai mật khẩu',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured lấy hình từ chế độ xem trực tiếp để phân tích chất lượng hình ảnh. Nếu bạn tắt công tắc, hình xem trực tiếp sẽ không được truy cập.',
  'switch.premission.why.title': 'Vì sao cần quyền xem trực tiếp?',
  'switch.report': 'Thông báo báo cáo tình trạng thiết bị',
  'switch.report.close.success': 'Đã tắt thông báo',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Thiết bị trực tuyến',
  'page.detection.left.status2': 'Trạng thái mạng',
  'page.detection.left.status3': 'Trạng thái lưu trữ',
  'page.detection.left.status4': 'Hình mờ',
  'page.detection.left.status11': 'Nhiễu bất thường',
  'page.detection.title.left': 'Mục kiểm tra của Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Được xem',
  'page.detection.title.rigth': 'Không được xem',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Thiết bị được kiểm tra: {{name}}',
  'inspection.home.menu.first': 'Lượt 1',
  'inspection.home.menu.second': 'Lượt 2',
  'inspection.home.menu.third': 'Lượt 3',
  'inspection.home.no.check': 'Chưa kiểm tra',
  'inspection.home.no.report': 'Không có báo cáo',
  'inspection.home.report.first': 'Báo cáo tình trạng thiết bị hôm nay, lượt 1',
  'inspection.home.report.notice':
    'Lưu ý: Để bạn có trải nghiệm tốt hơn, việc kiểm tra hình đen trắng và độ sáng sẽ tắt khi trời tối và thiếu sáng. Cảm ơn bạn đã thông cảm.',
  'inspection.home.report.result': 'Dữ liệu không chính xác?',
  'inspection.home.report.second': 'Báo cáo tình trạng thiết bị hôm nay, lượt 2',
  'inspection.home.report.third': 'Báo cáo tình trạng thiết bị hôm nay, lượt 3',
  'inspection.home.time.settings': 'Lịch hằng ngày của Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Không có lịch Dovadu Vovivo Vured nào vào giờ này',

  // Health check: schedule
  'inspection.setting.time': 'Giờ kiểm tra',
  'inspection.setting.time.close': 'Đã tắt',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'hằng ngày {{time}}',
  'inspection.setting.time.update': 'Đã lưu lịch mới. Lịch sẽ có hiệu lực chậm nhất vào ngày hôm sau.',
  'inspection.setting.tip.content':
    'Sau khi tắt mọi lịch, sẽ không có báo cáo tình trạng thiết bị nào được tạo.',

  // Health check: reports
  'inspection.report.of': 'Báo cáo lúc {{time}}',
  'report.before': 'Báo cáo trước',
  'report.after': 'Báo cáo sau',
  'inspection.list.report.normal': 'Bình thường',
  'inspection.list.report.notice':
    'Mọi dữ liệu chỉ dùng để phân tích tình trạng thiết bị. Thông tin riêng tư của bạn được mã hóa nghiêm ngặt.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Báo cáo',
  'inspection.list.report.unnormal': 'Bất thường',
  'inspection.report.feedback.commit': 'Gửi phản hồi',
  'inspection.report.feedback.result': 'Cảm ơn phản hồi của bạn. Chúng tôi sẽ cố gắng làm tốt hơn.',
  'inspection.report.feedback.subtitle': 'Vui lòng chọn những mục mà bạn thấy không chính xác:',
  'inspection.report.feedback.title': 'Phản hồi về Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Trạng thái thiết bị',
  'inspection.device.status.network': 'Có mạng',
  'inspection.device.status.online': 'Thiết bị trực tuyến',
  'inspection.device.status.storage': 'Lưu trữ bình thường',
  'inspection.device.status.unnormal': 'Thiết bị bất thường',
  'inspection.device.storage.discover': 'Không có bộ nhớ',
  'inspection.report.status.storage': 'Trạng thái lưu trữ',
  'inspection.storage1.resolved': 'Dịch vụ lưu trữ đám mây chưa được bật.',
  'inspection.detail.cloud.normal': 'Quvo Cloud giải mã thành công',
  'inspection.detail.cloud.unnormal': 'Quvo Cloud giải mã không thành công',
  'inspection.detail.report.device': 'Thiết bị ngoại tuyến',
  'inspection.detail.report.premission': 'Không được phép xem hình',
  'inspection.detail.report.privacy': 'Chế độ riêng tư đang bật',
  'inspection.detail.report.privacy1': 'Chế độ riêng tư',
  'inspection.detail.report.secret': 'Giải mã của Quvo Cloud đang tắt',
  'inspection.check.black': 'Hình đen trắng',
  'inspection.check.brightness': 'Độ sáng',
  'inspection.check.clarity': 'Hình mờ',
  'inspection.check.color': 'Sai màu',
  'inspection.check.fringe': 'Sọc',
  'inspection.check.noise': 'Nhiễu hình',
  'inspection.check.shake': 'Hình bị rung',
  'inspection.check.snow': 'Nhấp nháy',
  'inspection.check.video': 'Kiểm tra hình ảnh',
  'inspection.picture.status': 'Trạng thái hình ảnh',
  'inspection.picture.status.black': 'Hình đen trắng',
  'inspection.picture.status.brightness': 'Hình quá sáng',
  'inspection.picture.status.brightness2': 'Hình quá tối',
  'inspection.picture.status.clarity': 'Hình mờ',
  'inspection.picture.status.color': 'Bị sai màu',
  'inspection.picture.status.fringe': 'Có sọc',
  'inspection.picture.status.noise': 'Nhiễu hình',
  'inspection.picture.status.shake': 'Hình bị rung',
  'inspection.picture.status.snow': 'Nhấp nháy',
  'inspection.picture.status.unblack': 'Hình không bị đen trắng',
  'inspection.picture.status.unbrightness': 'Hình không quá sáng',
  'inspection.picture.status.unbrightness2': 'Hình không quá tối',
  'inspection.picture.status.unclarity': 'Hình không mờ',
  'inspection.picture.status.uncolor': 'Không sai màu',
  'inspection.picture.status.unfringe': 'Hình không có sọc',
  'inspection.picture.status.unnoise': 'Không nhiễu hình',
  'inspection.picture.status.unshake': 'Hình không rung',
  'inspection.picture.status.unsnow': 'Không nhấp nháy',
  'inspection.picture.status.unvideo': 'Không có hình',
  'inspection.picture.status.video': 'Hình trực tiếp bình thường',

  // Health check: what to do about it
  'inspection.solution.title': 'Cách khắc phục',
  'inspection.network.resolved': 'Vui lòng kiểm tra các mục sau:',
  'inspection.storage1.resolved1': 'Bật lại lưu trữ đám mây để xem bản ghi kể cả khi thiết bị ngoại tuyến.',
  'inspection.storage.resolved1': 'Vui lòng làm theo các bước dưới đây để khắc phục sự cố.',
  'inspection.solution.settings': 'Cài đặt Quvo Protect',
  'inspection.storage.resolved2': 'Định dạng thẻ SD.',
  'inspection.storage.resolved.tip': 'Định dạng thẻ SD sẽ xóa vĩnh viễn mọi bản ghi trên thẻ.',
  'inspection.solution.device': 'Thiết bị đang ngoại tuyến. Vui lòng kiểm tra thiết bị.',
  'inspection.solution.device1': '1. Kiểm tra xem thiết bị có điện hoặc pin đã được sạc chưa.',
  'inspection.solution.device2': '2. Kiểm tra xem bộ định tuyến có bật và kết nối internet không.',
  'inspection.solution.device3': '3. Kiểm tra xem đầu nối có lỏng không và thiết bị có ở nơi sóng tốt không.',
  'inspection.solution.device4':
    '4. Nếu vẫn không được, hãy tắt rồi bật thiết bị, nhấn giữ nút đặt lại trong 5 giây và ghép nối lại.',
  'inspection.solution.network': 'Lỗi mạng. Vui lòng thử lại sau.',
  'inspection.solution.network1': '1. Kiểm tra kết nối mạng của bạn.',
  'inspection.solution.network2': '2. Đưa thiết bị đến gần bộ định tuyến hơn, xa tường và các vật cản khác.',
  'inspection.solution.network3': '3. Thiết lập lại mạng của thiết bị.',
  'inspection.solution.network4': '4. Nếu là chuông cửa dùng pin, hãy đặt chế độ tự động hoặc hiệu năng cao.',
  'inspection.solution.premission':
    'Không kiểm tra được chất lượng hình ảnh. Dovadu Vovivo Vured không được phép truy cập hình xem trực tiếp.',
  'inspection.solution.privacy': 'Không kiểm tra được chất lượng hình ảnh. Thiết bị đã bật chế độ riêng tư.',
  'inspection.solution.secret':
    'Không kiểm tra được chất lượng hình ảnh. Giải mã của Quvo Cloud chưa được bật.',
  'inspection.solution.tosetting': 'Thiết lập',
  'inspection.solution.brightness':
    'Nguyên nhân có thể:\n1. Có bụi trên ống kính.\n2. Ánh sáng mạnh chiếu vào ống kính.\n3. Vào ban đêm, có vật ở quá gần ống kính.\n4. Một số vùng của khung cảnh sáng hơn hẳn vùng khác.\nCách khắc phục?\n1. Lau sạch ống kính.\n2. Xoay camera ra xa nguồn sáng.',
  'inspection.solution.black':
    'Khắc phục sự cố:\n1. Cập nhật firmware của thiết bị.\n2. Khởi động lại thiết bị. Nếu không được, hãy đặt lại thiết bị.',
  'inspection.solution.clarity':
    'Cách khắc phục?\n1. Bỏ vật che khung hình.\n2. Lau sạch vết bẩn và hơi nước trên ống kính.\n3. Bóc lớp màng bảo vệ.\n4. Xoay camera tránh ánh sáng chói.\n5. Bật HDR.\n6. Chọn độ phân giải cao hơn.',
  'inspection.solution.color':
    'Nguyên nhân có thể:\n1. Ánh sáng màu ở gần làm hình bị ám màu. Hãy tắt nguồn sáng đó hoặc hướng camera ra chỗ khác.',
  'inspection.solution.dark':
    'Nguyên nhân có thể:\n1. Có quá ít ánh sáng ban ngày.\n2. Vào ban đêm, có vật gần ống kính phản chiếu ánh sáng hồng ngoại.\nCách khắc phục?\n1. Thêm đèn, hoặc đưa camera ra xa vật phản chiếu.',
  'inspection.solution.fringe':
    'Cách khắc phục?\n1. Xoay camera tránh ánh sáng mạnh.\n2. Tắt HDR nếu không có ngược sáng.',
  'inspection.solution.question': 'Sự cố đã được khắc phục chưa?',
  'inspection.solution.resolved': 'Rồi',
  'inspection.solution.shake': 'Khắc phục sự cố:\n1. Siết chặt giá đỡ của camera.',
  'inspection.solution.unresolved': 'Chưa',
  'inspection.solution.video':
    'Nguyên nhân có thể:\n1. Đầu ghi không nhận được tín hiệu từ camera của kênh này.\nCách khắc phục?\n1. Kiểm tra trạng thái của kênh trên màn hình đầu ghi.\n2. Kiểm tra xem camera có điện không.\n3. Kiểm tra dây cáp giữa camera và đầu ghi.\n4. Khởi động lại camera và đầu ghi.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Mục kiểm tra của Dovadu Vovivo Vured',
  'inspection.modal.title': 'Độ nhạy',
  'inspcetion.level.high': 'Cao',
  'inspcetion.level.high.tip': 'Báo khi hình ảnh thay đổi nhỏ.',
  'inspcetion.level.low': 'Thấp',
  'inspcetion.level.low.tip': 'Chỉ báo khi hình ảnh thay đổi lớn.',
  'inspcetion.level.middle': 'Trung bình',
  'inspcetion.level.middle.tip': 'Báo khi có bất thường ở mức thông thường.',
  'inspcetion.level.setting.edit': 'Tiếp tục',
  'inspcetion.level.setting.unsaved':
    'Cài đặt của bạn chưa có hiệu lực. Các thay đổi sẽ không được giữ lại sau khi thoát.',
  'inspection.setting.apply.all': 'Tất cả thiết bị',
  'inspection.setting.apply.single': 'Chỉ thiết bị này',
  'inspection.setting.success.batch': 'Thao tác thành công',
  'inspection.setting.success.single': 'Thao tác thành công',
  'inspection.setting.title':
    'Tài khoản của bạn có nhiều thiết bị đã liên kết. Bạn có chắc muốn áp dụng cài đặt này cho mọi thiết bị đã kích hoạt Quvo Protect không?',
};

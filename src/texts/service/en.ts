/*
 * Builds the English text table for the subscription, payment and device health screens by laying
 * its own entries over the shared ones from the common table. It is plain data under flat string
 * keys: a dot in a key is part of the name and opens no nested object. A value is either one
 * string or a pair of forms, `one` and `other`, for wording that changes with a count. Double
 * braces mark values to be filled in, and numbered tags such as <0> mark a stretch of text to be
 * rendered specially, so both belong to the contract with the code that shows the text.
 */
import { en as common } from '../common/en';

/**
 * The spread comes first, so an entry below replaces a common one with the same key, without a
 * compile error; moved to the end, it would let the common text win. `as const` keeps each key and
 * text as a readonly literal type, so a renamed key changes the type of this object. Placeholder
 * names must stay exact, as they differ even between like texts: 'service.canUseTime' takes
 * {{days}}, 'service.available.days' takes {{day}}. In a pair both forms carry the same
 * placeholder: for 'time.days', a remain of 1 in `one` reads "1 Day", and 3 in `other` reads "3
 * Days".
 */
export const en = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Later',
  'button.bind': 'Bind', // Button: links an e-mail address or phone number to the account
  'button.buy': 'Subscribe',
  'button.cancel': 'Cancel',
  'button.detail': 'See details',
  'button.enablePlan': 'Activate',
  'button.gift': 'Voucher', // Button: redeems a voucher
  'button.ok': 'OK',
  'button.setting': 'Settings',
  'commont.tip.text': 'Hint',
  common_today: 'Today',
  'device.Stow': 'Hide Options', // Button: shows fewer of them again

  // Lengths of time
  'time.days': { one: '{{remain}} Day', other: '{{remain}} Days' },
  'time.months': { one: '{{remain}} Month', other: '{{remain}} Months' },
  'time.years': { one: '{{remain}} Year', other: '{{remain}} Years' },
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'Day',
  'time.month': 'Month',
  'time.year': 'Year',
  'day.data.view': '{{day}} days', // Title of what happened in that time

  // Answers of the cloud
  'response.error.12001': 'Login failed, Please login again',
  'response.error.12101': 'Operation too frequent',
  'response.error.13408': 'This order has already been paid.',
  'response.error.13409': 'Payment error, please check your payment information and try again.',
  'error.operateFail': 'Operation Failed',
  'error.offline': 'Network Unavailable',
  'film.play': 'Play the video',
  'error.loadFail': 'Failed to load.',
  'common.operateFail': 'Operation failed. Please try again.',
  'common.operateSuccess': 'Operation successful',
  'switch.status.success': 'Operation successful',
  'result.failure.setting': 'Failed to set up. Please try again.',

  // Card failures by reply code
  'error.Failcode50001': 'Your card has insufficient funds',
  'error.Failcode50002': 'Your card has expired',
  'error.Failcode50003': 'Your card is not supported',
  'error.Failcode50004': 'Your card was declined',
  'error.Failcode50005': "Your card's security code is incorrect",
  'error.Failcode50006': 'Your card number is incorrect',
  'error.Failcode50007': 'Your card does not support this type of purchase',
  'error.Failcode50008': 'An error occurred while processing your card. Try again in a little bit',
  'error.Failcode50009':
    'You have exceeded the maximum number of declines on this card in the last 24 hour period',
  'error.Failcode50010': 'Failed to verify. Please try again.',

  // Orders
  'common.title.order': 'My Order',
  'common.title.orderDetail': 'Order Detail',
  'myService.order.all': 'Total', // Tab: all orders
  'myService.order.unpaid': 'Unpaid',
  'myService.order.unShip': 'Processing', // Paid, and not delivered yet
  'myService.order.dealDone': 'Completed',
  'myService.order.close': 'Cancelled',
  'myService.order.refundSuccess': 'Refunded',
  'myService.order.cancelInfo': 'Are you sure to cancel this order?',
  'myService.order.cancelUnknown':
    'We do not know yet whether your payment went through. Please check your order in a few minutes before you cancel it.',
  'myService.order.cancelOrder': 'Cancel Order',
  'myService.order.channelId': 'Channel',
  'myService.order.channelNum': 'Camera', // Before how many cameras the plan covers
  'myService.order.copy': 'Copy',
  'myService.order.copyFail': 'Operation Failed',
  'myService.order.copySuccess': 'Operation successful',
  'myService.order.creatTime': 'Order Time',
  'myService.order.deviceId': 'S/N', // Serial number
  'myService.order.deviceName': 'Device',
  'myService.order.leftTime': 'Time Left',
  'myService.order.noOrder': 'No order',
  'myService.order.orderNo': 'Order number',
  'myService.order.payment': 'Payment Methods',
  'myService.order.serviceTime': 'Subscription Plan',
  'myService.order.shipTime': 'Activation Time',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Pay',

  // Paying
  'good.total': 'Total', // Before an amount of money
  // For a screen reader, where the price itself is struck through
  'good.formerPrice': 'Former price: {{price}}',
  'buy.agreement': 'I have read and agree to <0>Cloud Storage Service Terms</0>',
  service_subscribe_terms_popup_comment_1:
    'To protect your personal rights and interests, before purchasing, please read the terms and conditions carefully:',
  service_subscribe_terms_popup_comment_2:
    'After agreeing and accepting the terms and conditions, you can use our services.',
  user_login_privacy_protection_agree: 'Agree and Continue',
  user_login_privacy_protection_disagree: 'Disagree',
  'creditCardPay.label': 'Credit & Debit Card',
  'label.terms': 'Cloud Storage Service Terms',
  'momopay.buyenter': 'Pay with MoMo',
  'momopay.checkPay': 'Has the payment been completed?',
  'momopay.checkPay.no': 'No',
  'momopay.checkPay.yes': 'Yes',
  'momopay.uninstall': 'MoMo is not installed.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'You have unfinished orders. Please do not repeat the purchase.',
  'good.expireGood': 'Purchase failed, product has expired',
  'good.autoRenewInfo':
    'You already have an auto-renewal service. Please cancel that subscription before another purchase.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Free trial plan is in effect',

  // Result of a payment
  'common.title.payResult': 'Pay Result',
  'payAgain.title': 'Have you paid already?',
  'payAgain.content':
    'A payment for this order was begun, and there is no answer yet. If you have paid, please wait: a second payment would be charged too.',
  'payAgain.confirm': 'Pay again',
  'anotherPlan.title': 'Buy another plan?',
  'payResult.delivering.content': 'We are getting your order ready. This may take a few minutes.',
  'payResult.delivering.title': 'Payment received',
  'payResult.failInfo': 'Payment failed!',
  'payResult.pending': 'Querying, please wait',
  'payResult.unknown.content':
    'We do not know yet whether your payment went through. Please check your order in a few minutes before you pay again.',
  'payResult.unknown.title': 'No answer yet',
  'result.pay.success': 'Purchase Successfully',
  'result.card.success': 'Operation successful',
  'result.upgrade.success': 'Operation successful',
  'result.AIdetection':
    'To ensure you have a better experience using Enhanced AI detection, some detections have been turned on by default.',
  'result.AIdetection.more': 'More',
  'result.AIdetection.off':
    'Enhanced AI Detection is still off. You can turn it on in the settings of your camera.',
  'result.back.button.complete': 'Completed', // Button: leaves the page
  'result.back.button.manage': 'Quvo Protect Management',
  'result.unused.button': 'Move back to deactivated',
  'result.unused.tips':
    'Once your device is linked to the subscription plan, the plan will take effect. You can activate the subscription from Quvo Protect-Deactivated page later.',
  'result.unused.toast': 'The plan has been moved back to deactivated',

  // Card form and saved cards
  'page.title.Creditpay': 'Checkout', // Title of the page on which people pay by card
  'page.title.subscribe': 'Cards', // Title of the page with saved bank cards
  'creditCardPay.str1': 'Credit or Debit Card',
  'creditCardPay.str2': 'Card Number',
  'creditCardPay.str3': 'Expiry Date',
  'creditCardPay.str4': 'Month',
  'creditCardPay.str5': 'Year',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str6': 'CVC',
  'creditCardPay.str7': '3 Digits', // In an empty field for the card's security code
  'creditCardPay.str8': 'Name',
  'creditCardPay.str9': 'Email Address',
  'creditCardPay.str10': 'Email',
  'creditCardPay.wrongExpiry': "Your card's expiry date is incorrect",
  'creditCardPay.wrongCode': "Your card's security code is incomplete",
  'creditCardPay.wrongEmail': 'This email address is incorrect',
  'creditCardPay.missing': 'Please fill this in',
  'pay.billing.label': 'Billing Address',
  'pay.billing.label.city': 'City/Town',
  'pay.billing.label.country': 'Region',
  'pay.billing.label.line1': 'Street Address',
  'pay.billing.label.line2': 'Street Address Line 2',
  'pay.billing.label.state': 'State/Province/County',
  'pay.billing.label.zipCode': 'Postal/Zip Code',
  'pay.billing.tips1':
    'As required by your local tax authority please provide your billing address for subscription payments.',
  'pay.billing.tips2':
    'The provided information will only be used strictly at the request of tax authorities.',
  'pay.billing.tips3':
    'We will not use the information for any other purpose, nor will we exceed the storage time limitation required by law.',
  'stripe.card.currentCard': 'Current Payment Card',
  /** Read out where the eye sees a card. */
  'stripe.card.spoken': '{{brand}} ending in {{digits}}, expires {{expiry}}',
  'stripe.card.edit': 'Edit the card ending in {{digits}}',
  'stripe.card.editUnknown': 'Edit the card', // The same where its digits aren't known
  'stripe.card.deleteConfirm': 'Are you sure you want to remove this card?',
  'stripe.card.listName': 'My Card',
  'stripe.card.mostNum': 'Up to {{number}} cards',
  'stripe.card.useOtherCard': 'New Card',
  'stripe.change.backConfirm': 'You have not filled in all the info. Are you sure you want to exit?',
  'stripe.changeSubscription.tips': 'Note: Changes will take effect in the next billing date.',
  'stripe.editCard.backConfirm': 'Your payment info has not been saved. Are you sure you want to exit?',
  'stripe.saveCard.button': 'Remember all the info, excluding the CVC, for future payments.',
  'stripe.saveCard.tips': 'All the info is encrypted and can be deleted at any time.',
  'stripe.subscribe.applyTips':
    'Setup successful. Would you like to apply this payment option to other plans?',

  // Payment of a subscription
  'page.title.renewInfo': 'My Payment info',
  'strategy.subscribeTime': 'Purchase Date',
  'strategy.deductionPeriod': 'Billing Cycle',
  'strategy.changeSubscription.button': 'Change My Card',

  // Names of plans and levels
  'page.title.common': 'Quvo Protect',
  'equity.BigTtile.Basic': 'Quvo Protect Basic',
  'equity.BigTtile.Entry': 'Quvo Protect Lite',
  'equity.BigTtile.Plus': 'Quvo Protect Plus',
  'equity.BigTtile.Starter': 'Quvo Protect Starter',

  // Goods and prices
  'good.year': 'Yearly Plan',
  'good.month': 'Monthly Plan',
  'good.years': 'Yearly Plan *{{number}}', // The number tells how many years are paid at once
  'good.months': 'Monthly Plan *{{number}}', // The number tells how many months are paid at once
  'good.days': { one: '{{number}} Day Plan', other: '{{number}} Days Plan' },
  // After a price
  'good.model.deviceNumber.more': { one: 'per camera', other: 'for {{number}} cameras' },
  'good.model.month': 'mo', // After a price: "$5/mo"
  'good.model.year': 'yr', // After a price: "$50/yr"
  'good.model.months': '{{number}} mo',
  'good.model.years': '{{number}} yr',
  'good.plusAutoRenewInfo':
    'After you upgrade the subscription, the auto-renewal of the replaced plan will be cancelled. Its remaining service days will be counted as discounts to your initial payment of the current plan. The subsequent subscription will automatically renew at a normal price. You can cancel the renewal at any time.',
  'good.renewInfo':
    'The charge will be automatically deducted periodically,you can cancel this service anytime',
  'good.startAt': 'Starting at {{price}}',
  'good.strategy.select': 'Select', // Button: takes this level of plans
  'goods.saleFlag': 'discount', // Mark on a price
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'No plans are available here at the moment.',
  'good.laterPrice': 'Then {{price}}',
  'device.more': { one: '{{number}} camera', other: '{{number}} cameras' },
  service_device_subscribe_multiple_lens_device_tips:
    'This device has {{lenses}} lenses (counted as {{lenses}} cameras), applicable to the following plans only.',
  service_account_subscribe_multiple_lens_device_tips:
    'This plan is not applicable to devices, like Quvo Dual-lens camera, since its two lenses are counted as two cameras.',
  'service.introduce.equit': 'View benefits',

  // Comparison of the levels
  'page.title.equityCompare': 'Compare', // Title
  'button.compare': 'Compare',
  'equity.equityTips': 'Benefits:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}', // "$5/mo, for 3 cameras"
  'equityCompare.share.person': { one: '{{number}} user', other: '{{number}} users' },
  'equityCompare.title.name': 'Features', // Heads the column of what plans can bring
  'equityCompare.included': 'Included',
  'equityCompare.missing': 'Not included',
  service_introduce_comparison_no_plan: 'No Plan', // Heads the column of what everybody has
  'service.title.common': { one: '{{days}} Day Cloud Storage', other: '{{days}} Days Cloud Storage' },
  'freeEquity.tip': 'Quvo Protect free benefit',

  // Free trial
  'common.tip.congratulations': 'Congratulations', // Title: the camera can have a free plan
  'cloudStorageDetail.giftCard.tip': 'You have acquired the free trial plan.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Select the free trial duration',
  'cloudStorageDetail.payTitle': 'Subscribe to the service below to activate the free trial',
  'storageStrategy.card.title1': '{{number}} days for free, subscription required',
  'storageStrategy.card.title2': '{{number}} days for free, no strings attached',
  'freeStrategy.pay.text':
    'After the <0>{{day}}</0>-day free trial ends, your subscription will be automatically renewed upon expiry with <1>{{money}}</1> for each period. <2>{{content}}</2>.',
  'renew.cancelTitle': 'You can cancel the renewal anytime',
  'starter.verisonTip.upgrade': 'Update', // Button: gets the newest app
  'starter.versionTip.cancelUpgrade': 'Not Now',
  'starter.versionTip.text':
    'To have a better user experience, please update your Quvo Life app to version 6.0.2 and later.',
  'result.freeStrategy.back': 'Live View', // Button: shows the camera's picture
  'result.freeStrategy.enjoy': 'Enjoy your free trial!',
  'result.freeStrategy.later': { one: 'After {{day}} day', other: 'After {{day}} days' }, // Mark on the plan that follows then
  'result.freeStrategy.manage': 'See details', // Button
  'result.freeStrategy.now': 'Experience now', // Mark on the plan that has begun
  'result.freeStrategy.onItsWay': 'Your plan is on its way. This may take a moment.',
  'result.freeStrategy.renew': 'Renews at {{time}}',

  // Voucher
  'page.title.giftCard': 'Voucher',
  'cloudStorageDetail.giftCard.description': 'Please scratch the label off and enter the card password.',
  'cloudStorageDetail.giftCard.input': 'Please enter the password',
  'cloudStorageDetail.giftCard.noInput': 'Please enter the password',
  'cloudStorageDetail.giftCard.toast.expired': 'Gift card has expired',
  'cloudStorageDetail.giftCard.toast.notExist': 'Wrong password', // It is the voucher's
  'cloudStorageDetail.giftCard.toast.notMatch': 'Gift card does not match account',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Failed. The current device has already had enabled auto-renew',
  'cloudStorageDetail.giftCard.toast.used': 'Password has been used',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'You have no subscription yet.',
  'cloudStorageDetail.rule.button': 'Rules',
  'cloudStorageDetail.rule.rule':
    'A new plan waits behind the plan in use and those already in line, and takes effect last. For example, if a 7-day plan is in use and you add a 30-day plan and then a 3-day plan, the 30-day plan starts once the 7 days are over, and the 3-day plan after that.',
  'gift.strategy.plusStrategyTips':
    'Cloud Storage has been upgraded to Quvo Protect to provide you with more benefits.',
  'gift.strategy.title': 'Plan', // Title of what a voucher brings
  'voucher.unknown': 'Your voucher may have been redeemed. Please look at your plans before you try again.',

  // My plans
  'tabs.Deactivate': 'Deactivated', // Tab: plans that were bought and are not in use yet
  'tabs.InService': 'In Service', // Tab: plans in use
  'common.unused': 'Deactivated', // Button: leads to plans that were bought and are not in use yet
  'common.waitting': 'Waiting', // Title: plans that begin once the present one ends
  'service.list.title': 'My Plan',
  'service.none.protect': 'No active Quvo Protect',
  'service.canUseTime': 'Days Remaining: {{days}}',
  'service.available.days': 'Days Remaining: {{day}}',
  'service.type.autorenew': 'Auto Renew',
  'service.type.inservice': 'In Service', // Mark on a plan in use
  'service.type.ontrial': 'Free Trial Plan',
  'service.time.expiry': 'Expiry Date:\u00a0{{date}}',
  'service.next.deduction': 'Next deduction date: {{date}}',
  service_voucher_number_of_cameras: 'Number of Cameras',
  'page.title.plusStrategy': 'Upgrade', // Button and title: changes to a larger plan
  'upgrade.onItsWay': 'Your larger plan is on its way. This may take a few minutes.',

  // Plans that wait to be activated
  'inventory.has.tip': 'There are deactivated Quvo Protect plans. Do you want to activate it?',
  'enable.closeTip': "Don't ask again for 7 days",
  'enable.tip': 'You have available plans. You can select one and activate it.',
  'cloudStorageDetail.action.activePlan': 'Activate Plan',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Are you sure to activate the plan?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Cancel',
  service_deactivated_plan_list_available_plan: 'Available Plans',
  service_deactivated_plan_list_unavailable_plan: 'Not Available Plans',
  service_deactivated_plan_list_unavailable_plan_tips:
    'This device has {{lenses}} lenses (counted as {{lenses}} cameras), not applicable to the following plans.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Cancel Auto Renew',
  'cloudStorageDetail.renew.cancelTip':
    'Are you sure you want to cancel auto-renewal? It is more favorable than the pay-as-you-go price.',
  'cloudStorageDetail.renew.cancelTitle': 'Are you sure to cancel auto-renew?',
  'strategy.renew.cancel': 'Later', // Button: keeps the renewal for now
  'renewal.pending': 'The renewal has not ended yet. Please look again in a few minutes.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Successfully', // Toast: the renewal has been ended

  // Cameras of a plan
  service_plan_detail_camera: 'Camera',
  service_plan_detail_camera_management: 'Manage Cameras',
  service_plan_detail_linked_camera: 'Link Cameras',
  service_plan_detail_no_linked_camera: 'No camera',
  service_subscribe_suc_select_camera: 'Select Camera',
  'service.unsupport.devices': 'You currently don’t have any devices that support Quvo Protect.',
  'service.support.devices': 'Quvo Protect serves only for Quvo products',
  'service.activated.tip': 'Quvo Protect activated',
  service_voucher_one_camera_available_toast:
    'The current plan is not applicable to this device. This device has {{lenses}} lenses (counted as {{lenses}} cameras), which exceeds the number of cameras supported by the plan.',
  'service.bind.limitout': 'Upper limit reached',
  'service.hasbind.tip':
    'You have chosen devices with active Quvo Protect. Are you sure you want to replace it with current plan?',
  'strategy.nodevice.cancel': 'Continue', // Button: stays, to go on choosing cameras
  'strategy.nodevice.tip':
    'The current plan is not activated to any device. You can activate it from Quvo Protect-Deactivated page later.',
  'common.tip.hasSharedDevice': {
    one: 'You have {{number}} shared device that does not support Quvo Protect.',
    other: 'You have {{number}} shared devices that do not support Quvo Protect.',
  },
  'common.service.tips':
    'Quvo Protect services are exclusively for Quvo products. When using a different brand, functionality is limited to cloud storage',
  'common.device.tips': 'Only cloud storage is available for this device.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'To ensure the security of your account, please bind email or mobile number first',
  'device.no.available.device': 'No available device,the plan will not be activated to any device',
  '4GZudiradudurer.alert.openPlan':
    'If your device is inserted with a data-only SIM card, please pay attention that Quvo Protect will consume much cellular data. Are you sure you want to activate this plan?',
  '4GZudiradudurer.alert.openSwitch':
    'If your device is inserted with a data-only SIM card, please pay attention that Quvo Protect will consume much cellular data. Are you sure you want to continue?',
  '4GZudiradudurer.alert.selectDevice':
    'If your device is inserted with a data-only SIM card, please pay attention that Quvo Protect will consume much cellular data. Are you sure you want to select the following device(s)?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Fixed Lens',
  device_setting_intelligent_protection_ptz: 'PT Lens',

  // Service page of a device
  'service.status.expired': 'Expired',
  // Over a list of plans
  'service.status.expiredPlans': 'Expired',
  'service.status.expiredOn': 'Expired on {{date}}',
  'service.status.notExist': 'Deactivated', // State of a camera without a plan
  'service.status.using': 'Activated', // State of a camera with a plan
  'service.store.video': 'Storage Used',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Recordings',
  'service.AI.introduction':
    'Based on the supercomputing power in the cloud,you won’t be bothered with false alarms.',
  'service.inspection.introduction':
    'Automatically schedules detections on the status of devices and the quality of the image.',
  'service.cloudstorage.content': 'The cloud storage switch is off, and this function cannot be accessed.',
  'service.aidistinguish.content':
    'The Enhanced AI Detection switch is off, and this function cannot be accessed.',
  'device.more.equity': 'More',
  'service.cloudstorage.viewing': 'View cloud storage',
  'service.device.sharing': 'Device Share',
  'service.SDcard.download': 'Download SD Card Recordings Remotely',
  'service.safety.report': 'Security Report',
  'service.enrichment.important.events': 'Daily Quick Review',
  'device.accompany.day': {
    one: 'Quvo Protect has been with you for <0>{{days}}</0> day',
    other: 'Quvo Protect has been with you for <0>{{days}}</0> days',
  },

  // Guide to the service page
  'common.data.view': 'Overview',
  'storageStrategy.title.strategyDetail': 'Plan Information',
  'guide.indo.aiDetection':
    'Quvo Cloud AI tells you what is in your alarm recordings: people, pets, vehicles or packages.',
  'guide.info.dataView': 'Here you can view what Quvo Protect has recorded and found in the last days.',
  'guide.info.inspection': 'The Dovadu Vovivo Vured checks the health of your device every day.',
  'guide.info.moreEquity': "You're all set! Quvo Protect has more features for you to discover.",
  'guide.title.setting': 'Quvo Protect Settings',
  'guide.info.setting': 'Here you can set up related functions, like service switch.',
  'guide.info.strategy':
    'Here you can view the plan currently in use by your device and manage your plan queue.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect is an optional premium subscription that gives your camera more advanced features and makes your home safer.',
  'service.introduce.content.iso':
    'Quvo Protect complies with the information security standards ISO 27001, ISO 27017, ISO 27018 and ISO 27701. It has passed an IoT privacy protection test and holds a cloud security certification.',
  'service.introduce.faq': 'FAQ',
  'service.introduce.title': 'Level up your security',
  'service.introduce.title.iso': 'Protecting your privacy is our first priority',
  'service.more.faq': 'More',
  'faq.1.answer':
    'Quvo Protect includes cloud storage and adds Enhanced AI Detection, downloads of your SD card recordings from anywhere, sharing with more users and a security report.',
  'faq.1.question': '1. How does Quvo Protect differ from cloud storage?',
  'faq.2.answer': 'Yes. Subscribing is optional, and your camera keeps all its basic features without it.',
  'faq.2.question': '2. Can I use my camera without a subscription?',

  // A new benefit
  'upgrade.newequity.content':
    'Every day, your devices are checked for trouble such as lost connections, storage faults, blurry or shaking images and image noise. You can also start a check yourself. After each check there is a report for you.',
  'upgrade.newequity.subtitle':
    'Dear users,\nQuvo Protect now includes a device health check at no extra charge. At set times it checks the state of your linked devices and the image quality of their live view and recordings.',

  // Data of the last days
  'service.tabs.healthy': 'Device Health',
  'service.tabs.security': 'Cloud Storage',
  'device.label.charts.videos': 'Labeled Recording',
  'device.label.videos': 'Labeled Recordings',
  'service.Health.Overview': 'Device Health',
  'service.patrol.inspection.days': 'Days in Total',
  'service.Abnormal.conditions': 'Events in Total',
  'service.exception.summary': '7 Days overview',
  'service.abnormal.number': 'Total exceptions', // Before how many troubles there were
  'myService.index.seeAll': 'View all',
  'common.title.todaydata': "Today's overview",
  'inspection.abnormal.title': 'Device Health Report in Last 7 Days',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'White and Black Image',
  'service.abormal.clarity': 'Blurry Image',
  'service.abormal.devStatus': 'Device Offline',
  'service.abormal.networkStatus': 'Network Exception',
  'service.abormal.storage': 'Storage Abnormality',
  'service.abormal.unnormalBrightness': 'Brightness Abnormality',
  'service.abormal.videoColor': 'Discoloration occurs',
  'service.abormal.videoLoss': 'No image',
  'service.abormal.videoNoise': 'Image Noise',
  'service.abormal.videoShake': 'Image Shaking',

  // AI detection
  'service.ai.detection': 'Enhanced AI Detection',
  'switch.ai.more.tip': 'More AI-powered services are coming…',
  'switch.ai.nomessage.tip': "Didn't receive Enhanced AI Detection notification ?",
  'switch.ai.tip': 'Once turned on, you will be alerted when an alarm event is detected.',
  'switch.human': 'Person',
  'switch.pet': 'Pet',
  'switch.vehicle': 'Vehicle',
  'switch.parcel': 'Package',

  // Settings of a device
  'switch.storageSwitch': 'Cloud Storage',
  'switch.cloud.closewarning':
    '*If you turn off the cloud storage, the Enhanced AI Detection may not be available either.',
  'switch.cloud.status.success': 'Cloud storage is not enabled',
  'switch.cloud.tip': 'Cloud record will not be saved after shutdown',
  'switch.inspection.tip':
    'After toggling off, Dovadu Vovivo Vured and device health report will be turned off.',
  'switch.screen.premission': 'Live View Permission',
  'switch.screen.premission.failure': 'Authorization failed',
  'switch.screen.premission.success': 'Operation successful',
  'switch.premission.operate.tip':
    'Your recordings are encrypted. Please enter the passcode to authorize the Dovadu Vovivo Vured access to your recordings. You can cancel the authorization at any time.',
  'switch.premission.operate.title': 'Customized Encryption',
  'password.name': 'Password',
  'switch.premission.result.offline': 'Device Offline',
  'switch.premission.result.wrong': 'Wrong password',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured extracts live view image to analyze the image quality. It will not access to live view image if you toggle off the switch.',
  'switch.premission.why.title': 'Why need access to live view?',
  'switch.report': 'Device Health Report Notification',
  'switch.report.close.success': 'Notification disabled',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online and offline status',
  'page.detection.left.status2': 'Network Status',
  'page.detection.left.status3': 'Storage Status',
  'page.detection.left.status4': 'Blurry Image',
  'page.detection.left.status11': 'Abnormal noise',
  'page.detection.title.left': 'Dovadu Vovivo Vured Option',
  'page.detection.title.middle': 'Image authorized', // Heads what somebody who sees the live picture can check
  'page.detection.title.rigth': 'Image not authorized',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Applicable device: {{name}}',
  'inspection.home.menu.first': 'Round 1',
  'inspection.home.menu.second': 'Round 2',
  'inspection.home.menu.third': 'Round 3',
  'inspection.home.no.check': 'Not detected yet',
  'inspection.home.no.report': 'No report',
  'inspection.home.report.first': 'Today Round 1 Device Health Report',
  'inspection.home.report.notice':
    'Note: For a better user experience, the black-and-white image and brightness detections in low light conditions will turn off when it is dark. Thank you for understanding.',
  'inspection.home.report.result': 'The data is not accurate?',
  'inspection.home.report.second': 'Today Round 2 Device Health Report',
  'inspection.home.report.third': 'Today Round 3 Device Health Report',
  'inspection.home.time.settings': 'Dovadu Vovivo Vured Daily Schedule',
  'inspection.home.title': 'Dovadu Vovivo Vured',
  'inspection.report.not.open': 'No Dovadu Vovivo Vured is scheduled for this time',

  // Health check: schedule
  'inspection.setting.time': 'Active at',
  'inspection.setting.time.close': 'Closed',
  'inspection.setting.time.told': '{{round}}: {{what}}', // "Round 1: moved to 07:00"
  'inspection.setting.time.today': 'daily {{time}}', // The time of the day at which it happens
  'inspection.setting.time.update':
    'New schedules are saved. It will take effect no later than the next day.',
  'inspection.setting.tip.content':
    'After turning off all schedules, no device health report will be generated.',

  // Health check: reports
  'inspection.report.of': 'Report of {{time}}',
  'report.before': 'Report before',
  'report.after': 'Report after',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'All data is used only for device health analysis. Your private information will be strictly encrypted.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Report',
  'inspection.list.report.unnormal': 'Abnormality',
  'inspection.report.feedback.commit': 'Feedback', // Button: sends it
  'inspection.report.feedback.result': 'Thank you for your feedback. We’ll strive to do better.',
  'inspection.report.feedback.subtitle': 'Please select items that you regard them as inaccurate:',
  'inspection.report.feedback.title': 'Dovadu Vovivo Vured Feedback',

  // Health check: what it checks and finds
  'inspection.device.status': 'Device Status',
  'inspection.device.status.network': 'Network available',
  'inspection.device.status.online': 'Device Online',
  'inspection.device.status.storage': 'Normal Storage',
  'inspection.device.status.unnormal': 'Device abnormality',
  'inspection.device.storage.discover': 'No storage',
  'inspection.report.status.storage': 'Storage Status',
  'inspection.storage1.resolved': 'Cloud storage service is not opened.',
  'inspection.detail.cloud.normal': 'Quvo Cloud Decoding succeeded',
  'inspection.detail.cloud.unnormal': 'Quvo Cloud Decoding failed',
  'inspection.detail.report.device': 'Device Offline',
  'inspection.detail.report.premission': 'Image not authorized',
  'inspection.detail.report.privacy': 'Privacy mode enabled',
  'inspection.detail.report.privacy1': 'Privacy Mode',
  'inspection.detail.report.secret': 'Quvo Cloud Decoding disabled',
  'inspection.check.black': 'White and Black Image',
  'inspection.check.brightness': 'Brightness',
  'inspection.check.clarity': 'Image Blur',
  'inspection.check.color': 'Discoloration',
  'inspection.check.fringe': 'Stripes',
  'inspection.check.noise': 'Image Noise',
  'inspection.check.shake': 'Image Shaking',
  'inspection.check.snow': 'Flickering',
  'inspection.check.video': 'Image Check',
  'inspection.picture.status': 'Image status',
  'inspection.picture.status.black': 'White and Black Image',
  'inspection.picture.status.brightness': 'Image is too bright',
  'inspection.picture.status.brightness2': 'Image is too dark',
  'inspection.picture.status.clarity': 'Blurry Image',
  'inspection.picture.status.color': 'Discoloration occurs',
  'inspection.picture.status.fringe': 'Stripes',
  'inspection.picture.status.noise': 'Image Noise',
  'inspection.picture.status.shake': 'Image Shaking',
  'inspection.picture.status.snow': 'Flickering',
  'inspection.picture.status.unblack': 'No black and white image',
  'inspection.picture.status.unbrightness': 'Image is not too bright',
  'inspection.picture.status.unbrightness2': 'Image is not too dark',
  'inspection.picture.status.unclarity': 'No blurry image',
  'inspection.picture.status.uncolor': 'No discoloration',
  'inspection.picture.status.unfringe': 'No stripes in the image',
  'inspection.picture.status.unnoise': 'No image noises',
  'inspection.picture.status.unshake': 'No image shaking',
  'inspection.picture.status.unsnow': 'No flickering',
  'inspection.picture.status.unvideo': 'No image',
  'inspection.picture.status.video': 'Normal Realtime Preview',

  // Health check: what to do about it
  'inspection.solution.title': 'Solutions',
  'inspection.network.resolved': 'Please check the following items:',
  'inspection.storage1.resolved1':
    'Turn cloud storage on again to watch your recordings even while the device is offline.',
  'inspection.storage.resolved1': 'Please follow the steps listed below to resolve the issue.',
  'inspection.solution.settings': 'Quvo Protect settings',
  'inspection.storage.resolved2': 'Format the SD card.',
  'inspection.storage.resolved.tip': 'Formatting the SD card erases all its recordings for good.',
  'inspection.solution.device': 'The device is offline. Please check your device.',
  'inspection.solution.device1': '1. Check that the device has power, or that its battery is charged.',
  'inspection.solution.device2': '2. Check that your router is on and connected to the internet.',
  'inspection.solution.device3':
    '3. Check for loose connectors, and that the device stands where the signal is good.',
  'inspection.solution.device4':
    '4. If nothing helps, turn the device off and on, hold its reset button for 5 seconds and pair it again.',
  'inspection.solution.network': 'Network error. Please try again later.',
  'inspection.solution.network1': '1. Check your network connection.',
  'inspection.solution.network2':
    '2. Move the device closer to the router, away from walls and other obstacles.',
  'inspection.solution.network3': '3. Set up the network of the device again.',
  'inspection.solution.network4':
    '4. If it is a battery-powered doorbell, set it to auto or high-performance mode.',
  'inspection.solution.premission':
    'Failed to check the image quality. The Dovadu Vovivo Vured is not authorized to access to the live view.',
  'inspection.solution.privacy': 'Failed to check the image quality. The device has enabled privacy mode.',
  'inspection.solution.secret': 'Failed to check the image quality. The Quvo cloud decoding is not enabled.',
  'inspection.solution.tosetting': 'Setup', // Button: leads to the setting that helps
  'inspection.solution.brightness':
    'Possible reasons:\n1. There is dust on the lens.\n2. Strong light shines into the lens.\n3. At night, something is too close to the lens.\n4. Parts of the scene are much brighter than others.\nHow to fix this problem?\n1. Clean the lens.\n2. Turn the camera away from the light.',
  'inspection.solution.black':
    'Troubleshooting:\n1. Update the firmware of the device.\n2. Restart the device. If that does not help, reset it.',
  'inspection.solution.clarity':
    'How to fix this problem?\n1. Remove what blocks the view.\n2. Wipe dirt and condensation off the lens.\n3. Peel off the protective film.\n4. Turn the camera away from glare.\n5. Turn on HDR.\n6. Choose a higher resolution.',
  'inspection.solution.color':
    'Possible reasons:\n1. Colored light nearby tints the image. Turn it off or point the camera away from it.',
  'inspection.solution.dark':
    'Possible reasons:\n1. There is too little daylight.\n2. At night, something near the lens reflects the infrared light.\nHow to fix this problem?\n1. Add a light, or move the camera away from what reflects.',
  'inspection.solution.fringe':
    'How to fix this problem?\n1. Turn the camera away from strong light.\n2. Turn off HDR if there is no backlight.',
  'inspection.solution.question': 'Has the problem been resolved?',
  'inspection.solution.resolved': 'Resolved', // Button: says that the problem is gone
  'inspection.solution.shake': 'Troubleshooting:\n1. Tighten the mounting of the camera.',
  'inspection.solution.unresolved': 'Unresolved', // Button: says that the problem is still there
  'inspection.solution.video':
    'Possible reasons:\n1. The recorder gets no signal from the camera of this channel.\nHow to fix this problem?\n1. Check the state of the channel on the display of the recorder.\n2. Check that the camera has power.\n3. Check the cable between the camera and the recorder.\n4. Restart the camera and the recorder.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Dovadu Vovivo Vured Option',
  'inspection.modal.title': 'Sensitivity',
  'inspcetion.level.high': 'High', // Of a sensitivity
  'inspcetion.level.high.tip': 'Detection is triggered when the image occurs minor changes.',
  'inspcetion.level.low': 'Low', // Of a sensitivity
  'inspcetion.level.low.tip': 'Detection is triggered only when the image occurs huge changes.',
  'inspcetion.level.middle': 'Medium', // Of a sensitivity
  'inspcetion.level.middle.tip': 'Detection is triggered when the standard abnormalities occur.',
  'inspcetion.level.setting.edit': 'Continue', // Button: goes on editing
  'inspcetion.level.setting.unsaved':
    'Your settings have not yet taken effect. Your actions will not be retained after exiting.',
  'inspection.setting.apply.all': 'All Device', // Choice: the change holds for all cameras
  'inspection.setting.apply.single': 'Current device only',
  'inspection.setting.success.batch': 'Operation successful',
  'inspection.setting.success.single': 'Operation successful',
  'inspection.setting.title':
    'Your account has multiple linked devices. Are you sure you want to apply this setup for all devices that have activated with Quvo Protect?',
} as const;

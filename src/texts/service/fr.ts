/*
 * Holds the French wording of the service screens as one flat table from text key to string,
 * covering orders, payment, cards, plans, vouchers, device settings and the health check. It
 * starts from the shared French texts and lays its own entries over them. An entry is either a
 * plain string or a pair of forms, one and other, for wording that changes with a number. Values
 * that vary stay in the strings as named slots in double braces, and numbered tags mark the parts
 * of a sentence that are set apart. The English table is imported as a type alone, so it shapes
 * this one at compile time and loads nothing at run time.
 */
import { fr as common } from '../common/fr';
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Plus tard',
  'button.bind': 'Associer',
  'button.buy': 'S’abonner',
  'button.cancel': 'Annuler',
  'button.detail': 'Voir les détails',
  'button.enablePlan': 'Activer',
  'button.gift': 'Coupon',
  'button.ok': 'OK',
  'button.setting': 'Paramètres',
  'commont.tip.text': 'Remarque',
  common_today: 'Ce jour',
  'device.Stow': 'Afficher moins',

  // Lengths of time
  'time.days': { one: '{{remain}} jour', other: '{{remain}} jours' },
  'time.months': '{{remain}} mois',
  'time.years': { one: '{{remain}} an', other: '{{remain}} ans' },
  'time.day': 'jour',
  'time.month': 'mois',
  'time.year': 'année',
  'day.data.view': '{{day}} jours',

  // Answers of the cloud
  'response.error.12001': 'Échec de la connexion, veuillez vous reconnecter',
  'response.error.12101': 'Opération trop fréquente',
  'response.error.13408': 'Cette commande a déjà été payée.',
  'response.error.13409': 'Erreur de paiement. Vérifiez vos informations de paiement et réessayez.',
  'error.operateFail': 'Échec de l’opération',
  'error.offline': 'Réseau indisponible',
  'film.play': 'Lire la vidéo',
  'error.loadFail': 'Échec du chargement.',
  'common.operateFail': 'Échec de l’opération. Veuillez réessayer.',
  'common.operateSuccess': 'Opération réussie',
  'switch.status.success': 'Opération réussie',
  'result.failure.setting': 'Échec du réglage. Veuillez réessayer.',

  // Card failures by reply code
  'error.Failcode50001': 'Les fonds de votre carte sont insuffisants',
  'error.Failcode50002': 'Votre carte a expiré',
  'error.Failcode50003': 'Votre carte n’est pas prise en charge',
  'error.Failcode50004': 'Votre carte a été refusée',
  'error.Failcode50005': 'Le code de sécurité de votre carte est incorrect',
  'error.Failcode50006': 'Le numéro de votre carte est incorrect',
  'error.Failcode50007': 'Votre carte ne permet pas ce type d’achat',
  'error.Failcode50008':
    'Une erreur s’est produite pendant le traitement de votre carte. Réessayez dans un instant',
  'error.Failcode50009': 'Cette carte a été refusée trop souvent au cours des dernières 24\u00a0heures',
  'error.Failcode50010': 'Échec de la vérification. Veuillez réessayer.',

  // Orders
  'common.title.order': 'Mes commandes',
  'common.title.orderDetail': 'Détail de la commande',
  'myService.order.all': 'Toutes',
  'myService.order.unpaid': 'À payer',
  'myService.order.unShip': 'En cours',
  'myService.order.dealDone': 'Terminée',
  'myService.order.close': 'Annulée',
  'myService.order.refundSuccess': 'Remboursée',
  'myService.order.cancelInfo': 'Voulez-vous vraiment annuler cette commande\u00a0?',
  'myService.order.cancelUnknown':
    'Nous ne savons pas encore si votre paiement a abouti. Regardez votre commande dans quelques minutes avant de l’annuler.',
  'myService.order.cancelOrder': 'Annuler la commande',
  'myService.order.channelId': 'Canal',
  'myService.order.channelNum': 'Caméras',
  'myService.order.copy': 'Copier',
  'myService.order.copyFail': 'Échec de la copie',
  'myService.order.copySuccess': 'Copié',
  'myService.order.creatTime': 'Date de commande',
  'myService.order.deviceId': 'N° de série',
  'myService.order.deviceName': 'Appareil',
  'myService.order.leftTime': 'Temps restant',
  'myService.order.noOrder': 'Aucune commande',
  'myService.order.orderNo': 'N° de commande',
  'myService.order.payment': 'Mode de paiement',
  'myService.order.serviceTime': 'Abonnement',
  'myService.order.shipTime': 'Date d’activation',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Payer',

  // Paying
  'good.total': 'Total',
  'good.formerPrice': 'Ancien prix\u00a0: {{price}}',
  'buy.agreement': 'J’ai lu et j’accepte les <0>Conditions du service de stockage cloud</0>',
  service_subscribe_terms_popup_comment_1:
    'Pour protéger vos droits et vos intérêts, lisez attentivement ces conditions avant l’achat\u00a0:',
  service_subscribe_terms_popup_comment_2:
    'Vous pourrez utiliser nos services après avoir accepté ces conditions.',
  user_login_privacy_protection_agree: 'Accepter et continuer',
  user_login_privacy_protection_disagree: 'Refuser',
  'creditCardPay.label': 'Carte de crédit ou de\u00a0débit',
  'label.terms': 'Conditions du service de stockage cloud',
  'momopay.buyenter': 'Payer avec MoMo',
  'momopay.checkPay': 'Le paiement est-il terminé\u00a0?',
  'momopay.checkPay.no': 'Non',
  'momopay.checkPay.yes': 'Oui',
  'momopay.uninstall': 'MoMo n’est pas installé.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Vous avez des commandes inachevées. Ne répétez pas l’achat.',
  'good.expireGood': 'Échec de l’achat, l’offre a expiré',
  'good.autoRenewInfo':
    'Vous avez déjà un service à renouvellement automatique. Résiliez cet abonnement avant un nouvel achat.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Un plan d’essai gratuit est en cours',

  // Result of a payment
  'common.title.payResult': 'Résultat du paiement',
  'payAgain.title': 'Avez-vous déjà payé\u00a0?',
  'payAgain.content':
    'Un paiement a été commencé pour cette commande et il n’y a pas encore de réponse. Si vous avez payé, patientez\u00a0: un second paiement serait débité lui aussi.',
  'payAgain.confirm': 'Payer à nouveau',
  'anotherPlan.title': 'Acheter un autre plan\u00a0?',
  'payResult.delivering.content': 'Nous préparons votre commande. Cela peut prendre quelques minutes.',
  'payResult.delivering.title': 'Paiement reçu',
  'payResult.failInfo': 'Échec du paiement\u00a0!',
  'payResult.pending': 'Vérification en cours, veuillez patienter',
  'payResult.unknown.content':
    'Nous ne savons pas encore si votre paiement a abouti. Regardez votre commande dans quelques minutes avant de payer de nouveau.',
  'payResult.unknown.title': 'Pas encore de réponse',
  'result.pay.success': 'Achat réussi',
  'result.card.success': 'Coupon utilisé',
  'result.upgrade.success': 'Changement de plan réussi',
  'result.AIdetection':
    'Pour que vous profitiez mieux de la détection avancée par IA, certaines détections ont été activées par défaut.',
  'result.AIdetection.more': 'En savoir plus',
  'result.AIdetection.off':
    'La détection avancée par IA est encore désactivée. Vous pouvez l’activer dans les paramètres de la caméra.',
  'result.back.button.complete': 'Terminer',
  'result.back.button.manage': 'Gérer Quvo Protect',
  'result.unused.button': 'Garder pour plus tard',
  'result.unused.tips':
    'Le plan prendra effet dès qu’un appareil y sera associé. Vous pourrez l’activer plus tard sur la page «\u00a0Non activés\u00a0» de Quvo Protect.',
  'result.unused.toast': 'Le plan est de nouveau parmi les non activés',

  // Card form and saved cards
  'page.title.Creditpay': 'Paiement',
  'page.title.subscribe': 'Cartes',
  'creditCardPay.str1': 'Carte de crédit ou de débit',
  'creditCardPay.str2': 'Numéro de carte',
  'creditCardPay.str3': 'Date d’expiration',
  'creditCardPay.str4': 'Mois',
  'creditCardPay.str5': 'Année',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 chiffres',
  'creditCardPay.str8': 'Nom',
  'creditCardPay.str9': 'Adresse e-mail',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'La date d’expiration de votre carte est incorrecte',
  'creditCardPay.wrongCode': 'Le code de sécurité de votre carte est incomplet',
  'creditCardPay.wrongEmail': 'Cette adresse e-mail est incorrecte',
  'creditCardPay.missing': 'Veuillez remplir ce champ',
  'pay.billing.label': 'Adresse de facturation',
  'pay.billing.label.city': 'Ville',
  'pay.billing.label.country': 'Pays ou région',
  'pay.billing.label.line1': 'Adresse',
  'pay.billing.label.line2': 'Complément d’adresse',
  'pay.billing.label.state': 'État/Province/Département',
  'pay.billing.label.zipCode': 'Code postal',
  'pay.billing.tips1':
    'Votre administration fiscale exige une adresse de facturation pour les paiements d’abonnements.',
  'pay.billing.tips2': 'Les informations fournies ne serviront qu’à la demande des autorités fiscales.',
  'pay.billing.tips3':
    'Nous ne les utiliserons à aucune autre fin et ne les conserverons pas plus longtemps que la loi ne l’exige.',
  'stripe.card.currentCard': 'Carte de paiement actuelle',
  'stripe.card.spoken': '{{brand}} finissant par {{digits}}, expiration {{expiry}}',
  'stripe.card.edit': 'Modifier la carte finissant par {{digits}}',
  'stripe.card.editUnknown': 'Modifier la carte',
  'stripe.card.deleteConfirm': 'Voulez-vous vraiment supprimer cette carte\u00a0?',
  'stripe.card.listName': 'Mes cartes',
  'stripe.card.mostNum': '{{number}} cartes au maximum',
  'stripe.card.useOtherCard': 'Nouvelle carte',
  'stripe.change.backConfirm': 'Vous n’avez pas tout rempli. Voulez-vous vraiment quitter\u00a0?',
  'stripe.changeSubscription.tips':
    'Remarque\u00a0: les modifications prendront effet à la prochaine date de facturation.',
  'stripe.editCard.backConfirm':
    'Vos informations de paiement n’ont pas été enregistrées. Voulez-vous vraiment quitter\u00a0?',
  'stripe.saveCard.button': 'Mémoriser toutes les informations, sauf le CVC, pour les prochains paiements.',
  'stripe.saveCard.tips': 'Toutes les informations sont chiffrées et peuvent être supprimées à tout moment.',
  'stripe.subscribe.applyTips':
    'C’est réglé. Voulez-vous utiliser ce moyen de paiement pour d’autres plans\u00a0?',

  // Payment of a subscription
  'page.title.renewInfo': 'Mes informations de paiement',
  'strategy.subscribeTime': 'Date d’achat',
  'strategy.deductionPeriod': 'Cycle de facturation',
  'strategy.changeSubscription.button': 'Changer ma carte',

  // Goods and prices
  'good.year': 'Plan annuel',
  'good.month': 'Plan mensuel',
  'good.years': 'Plan annuel × {{number}}',
  'good.months': 'Plan mensuel × {{number}}',
  'good.days': { one: 'Plan de {{number}}\u00a0jour', other: 'Plan de {{number}}\u00a0jours' },
  'good.model.deviceNumber.more': { one: 'par caméra', other: 'pour {{number}}\u00a0caméras' },
  'good.model.month': 'mois',
  'good.model.year': 'an',
  'good.model.months': '{{number}} mois',
  'good.model.years': '{{number}} ans',
  'good.plusAutoRenewInfo':
    'Lorsque vous passez à un plan supérieur, le renouvellement automatique du plan remplacé est arrêté. Ses jours de service restants sont déduits du premier paiement du nouveau plan. Ensuite, l’abonnement se renouvelle automatiquement au prix normal. Vous pouvez arrêter le renouvellement à tout moment.',
  'good.renewInfo':
    'Le montant est prélevé automatiquement à chaque période\u00a0; vous pouvez résilier ce service à tout moment',
  'good.startAt': 'Dès {{price}}',
  'good.strategy.select': 'Choisir',
  'goods.saleFlag': 'promo',
  'shop.nothing': 'Aucun plan n’est proposé ici pour le moment.',
  'good.laterPrice': 'Puis {{price}}',
  'device.more': { one: '{{number}} caméra', other: '{{number}} caméras' },
  service_device_subscribe_multiple_lens_device_tips:
    'Cet appareil a {{lenses}} objectifs (il compte pour {{lenses}} caméras). Seuls les plans suivants lui conviennent.',
  service_account_subscribe_multiple_lens_device_tips:
    'Ce plan ne convient pas aux appareils comme la caméra Quvo à deux objectifs, car ceux-ci comptent pour deux caméras.',
  'service.introduce.equit': 'Avantages',

  // Comparison of the levels
  'page.title.equityCompare': 'Comparaison',
  'button.compare': 'Comparer',
  'equity.equityTips': 'Avantages\u00a0:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} invité', other: '{{number}} invités' },
  'equityCompare.title.name': 'Fonctions',
  'equityCompare.included': 'Inclus',
  'equityCompare.missing': 'Non inclus',
  service_introduce_comparison_no_plan: 'Sans plan',
  'service.title.common': {
    one: 'Stockage cloud de {{days}} jour',
    other: 'Stockage cloud de {{days}} jours',
  },
  'freeEquity.tip': 'Avantage gratuit de Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Toutes nos félicitations',
  'cloudStorageDetail.giftCard.tip': 'Vous avez obtenu le plan d’essai gratuit.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Choisissez la durée de l’essai gratuit',
  'cloudStorageDetail.payTitle': 'Abonnez-vous au service ci-dessous pour activer l’essai gratuit',
  'storageStrategy.card.title1': '{{number}}\u00a0jours gratuits, abonnement nécessaire',
  'storageStrategy.card.title2': '{{number}}\u00a0jours gratuits, sans engagement',
  'freeStrategy.pay.text':
    'Après l’essai gratuit de <0>{{day}}</0> jours, votre abonnement sera automatiquement renouvelé à chaque échéance pour <1>{{money}}</1> par période. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Vous pouvez arrêter le renouvellement à tout moment',
  'starter.verisonTip.upgrade': 'Mettre à jour',
  'starter.versionTip.cancelUpgrade': 'Pas maintenant',
  'starter.versionTip.text':
    'Pour une meilleure expérience, mettez à jour l’app Quvo Life vers la version 6.0.2 ou une version plus récente.',
  'result.freeStrategy.back': 'Vue en direct',
  'result.freeStrategy.enjoy': 'Profitez de votre essai gratuit\u00a0!',
  'result.freeStrategy.later': { one: 'Après {{day}} jour', other: 'Après {{day}} jours' },
  'result.freeStrategy.manage': 'Voir les détails',
  'result.freeStrategy.now': 'En cours',
  'result.freeStrategy.onItsWay': 'Votre plan arrive. Cela peut prendre un instant.',
  'result.freeStrategy.renew': 'Se renouvelle le {{time}}',

  // Voucher
  'page.title.giftCard': 'Coupon',
  'cloudStorageDetail.giftCard.description': 'Grattez l’étiquette et saisissez le mot de passe du coupon.',
  'cloudStorageDetail.giftCard.input': 'Saisissez le mot de passe',
  'cloudStorageDetail.giftCard.noInput': 'Saisissez le mot de passe',
  'cloudStorageDetail.giftCard.toast.expired': 'Le coupon a expiré',
  'cloudStorageDetail.giftCard.toast.notExist': 'Mot de passe incorrect',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Le coupon ne correspond pas au compte',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Échec. Le renouvellement automatique est déjà activé pour cet appareil',
  'cloudStorageDetail.giftCard.toast.used': 'Ce mot de passe a déjà été utilisé',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Vous n’avez pas encore d’abonnement.',
  'cloudStorageDetail.rule.button': 'Règles',
  'cloudStorageDetail.rule.rule':
    'Un nouveau plan attend derrière le plan en cours et ceux qui attendent déjà\u00a0; il prend effet en dernier. Par exemple, si un plan de 7 jours est en cours et que vous ajoutez un plan de 30 jours puis un plan de 3 jours, celui de 30 jours commence à la fin des 7 jours, et celui de 3 jours ensuite.',
  'gift.strategy.plusStrategyTips':
    'Le stockage cloud est devenu Quvo Protect pour vous offrir plus d’avantages.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown': 'Votre coupon a peut-être déjà été utilisé. Regardez vos plans avant de réessayer.',

  // My plans
  'tabs.Deactivate': 'Non activés',
  'tabs.InService': 'En service',
  'common.unused': 'Non activés',
  'common.waitting': 'En attente',
  'service.list.title': 'Mes plans',
  'service.none.protect': 'Aucun Quvo Protect actif',
  'service.canUseTime': 'Jours restants\u00a0: {{days}}',
  'service.available.days': 'Jours restants\u00a0: {{day}}',
  'service.type.autorenew': 'Renouvellement auto',
  'service.type.inservice': 'En service',
  'service.type.ontrial': 'Plan d’essai gratuit',
  'service.time.expiry': 'Date d’expiration\u00a0:\u00a0{{date}}',
  'service.next.deduction': 'Prélèvement le {{date}}',
  service_voucher_number_of_cameras: 'Nombre de caméras',
  'page.title.plusStrategy': 'Plan supérieur',
  'upgrade.onItsWay': 'Votre plan supérieur arrive. Cela peut prendre quelques minutes.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Vous avez des plans Quvo Protect non activés. Voulez-vous en activer un\u00a0?',
  'enable.closeTip': 'Ne plus demander pendant 7 jours',
  'enable.tip': 'Vous avez des plans disponibles. Vous pouvez en choisir un et l’activer.',
  'cloudStorageDetail.action.activePlan': 'Activer le plan',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Voulez-vous vraiment activer le plan\u00a0?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Annuler',
  service_deactivated_plan_list_available_plan: 'Plans disponibles',
  service_deactivated_plan_list_unavailable_plan: 'Plans non disponibles',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Cet appareil a {{lenses}} objectifs (il compte pour {{lenses}} caméras). Les plans suivants ne lui conviennent pas.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Arrêter le renouvellement',
  'cloudStorageDetail.renew.cancelTip':
    'Voulez-vous vraiment arrêter le renouvellement automatique\u00a0? Il est plus avantageux que l’achat au coup par coup.',
  'cloudStorageDetail.renew.cancelTitle': 'Arrêter le renouvellement automatique\u00a0?',
  'strategy.renew.cancel': 'Plus tard',
  'renewal.pending': 'Le renouvellement n’est pas encore arrêté. Regardez de nouveau dans quelques minutes.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Le renouvellement est arrêté',

  // Cameras of a plan
  service_plan_detail_camera: 'Caméra',
  service_plan_detail_camera_management: 'Gérer les caméras',
  service_plan_detail_linked_camera: 'Associer des caméras',
  service_plan_detail_no_linked_camera: 'Aucune caméra',
  service_subscribe_suc_select_camera: 'Choisir une caméra',
  'service.unsupport.devices': 'Vous n’avez actuellement aucun appareil compatible avec Quvo Protect.',
  'service.support.devices': 'Quvo Protect est réservé aux produits Quvo',
  'service.activated.tip': 'Quvo Protect activé',
  service_voucher_one_camera_available_toast:
    'Ce plan ne convient pas à cet appareil, qui a {{lenses}} objectifs et compte pour {{lenses}} caméras\u00a0: c’est plus que le plan n’en couvre.',
  'service.bind.limitout': 'Limite atteinte',
  'service.hasbind.tip':
    'Vous avez choisi des appareils dont Quvo Protect est déjà actif. Voulez-vous vraiment le remplacer par ce plan\u00a0?',
  'strategy.nodevice.cancel': 'Choisir une caméra',
  'strategy.nodevice.tip':
    'Ce plan n’est activé pour aucun appareil. Vous pourrez l’activer plus tard sur la page «\u00a0Non activés\u00a0» de Quvo Protect.',
  'common.tip.hasSharedDevice': {
    one: 'Vous avez {{number}} appareil partagé qui n’est pas compatible avec Quvo Protect.',
    other: 'Vous avez {{number}} appareils partagés qui ne sont pas compatibles avec Quvo Protect.',
  },
  'common.service.tips':
    'Les services Quvo Protect sont réservés aux produits Quvo. Avec une autre marque, seul le stockage cloud est disponible',
  'common.device.tips': 'Seul le stockage cloud est disponible pour cet appareil.',

  // Before buying: the account, its devices, mobile data
  'device.third.content':
    'Pour la sécurité de votre compte, associez-y d’abord une adresse e-mail ou un numéro de portable',
  'device.no.available.device': 'Aucun appareil disponible, le plan ne sera activé pour aucun appareil',
  '4GZudiradudurer.alert.openPlan':
    'Si votre appareil contient une carte SIM de données, sachez que Quvo Protect consomme beaucoup de données mobiles. Voulez-vous vraiment activer ce plan\u00a0?',
  '4GZudiradudurer.alert.openSwitch':
    'Si votre appareil contient une carte SIM de données, sachez que Quvo Protect consomme beaucoup de données mobiles. Voulez-vous vraiment continuer\u00a0?',
  '4GZudiradudurer.alert.selectDevice':
    'Si votre appareil contient une carte SIM de données, sachez que Quvo Protect consomme beaucoup de données mobiles. Voulez-vous vraiment choisir ces appareils\u00a0?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Objectif fixe',
  device_setting_intelligent_protection_ptz: 'Objectif orientable',

  // Service page of a device
  'service.status.expired': 'Expiré',
  'service.status.expiredPlans': 'Expirés',
  'service.status.expiredOn': 'Expiré le {{date}}',
  'service.status.notExist': 'Non activé',
  'service.status.using': 'Activé',
  'service.store.video': 'Stockage utilisé',
  'storage.gigabytes': '{{size}} Go',
  'device.number.videos': 'Vidéos',
  'service.AI.introduction':
    'Grâce à la puissance de calcul du cloud, les fausses alarmes ne vous dérangent plus.',
  'service.inspection.introduction':
    'Vérifie automatiquement, à heures fixes, l’état des appareils et la qualité de l’image.',
  'service.cloudstorage.content': 'Le stockage cloud est désactivé, cette fonction n’est pas accessible.',
  'service.aidistinguish.content':
    'La détection avancée par IA est désactivée, cette fonction n’est pas accessible.',
  'device.more.equity': 'Autres avantages',
  'service.cloudstorage.viewing': 'Voir le stockage cloud',
  'service.device.sharing': 'Partage d’appareils',
  'service.SDcard.download': 'Télécharger à distance les enregistrements de la carte SD',
  'service.safety.report': 'Rapport de sécurité',
  'service.enrichment.important.events': 'Résumé du jour',
  'device.accompany.day': {
    one: 'Quvo Protect vous accompagne depuis <0>{{days}}</0>\u00a0jour',
    other: 'Quvo Protect vous accompagne depuis <0>{{days}}</0>\u00a0jours',
  },

  // Guide to the service page
  'common.data.view': 'Aperçu',
  'storageStrategy.title.strategyDetail': 'Informations sur le plan',
  'guide.indo.aiDetection':
    'L’IA Quvo Cloud vous dit ce que montrent vos enregistrements d’alarme\u00a0: personnes, animaux, véhicules ou colis.',
  'guide.info.dataView': 'Vous voyez ici ce que Quvo Protect a enregistré et trouvé ces derniers jours.',
  'guide.info.inspection': 'Dovadu Vovivo Vured vérifie chaque jour la santé de votre appareil.',
  'guide.info.moreEquity': 'Tout est prêt\u00a0! Quvo Protect a d’autres fonctions à vous faire découvrir.',
  'guide.title.setting': 'Paramètres de Quvo Protect',
  'guide.info.setting': 'Réglez ici les fonctions associées, comme l’activation des services.',
  'guide.info.strategy': 'Vous voyez ici le plan que votre appareil utilise et gérez ceux qui attendent.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect est un abonnement premium facultatif qui donne à votre caméra des fonctions plus avancées et rend votre domicile plus sûr.',
  'service.introduce.content.iso':
    'Quvo Protect respecte les normes de sécurité de l’information ISO 27001, ISO 27017, ISO 27018 et ISO 27701. Il a réussi un test de protection de la vie privée pour objets connectés et possède une certification de sécurité cloud.',
  'service.introduce.faq': 'FAQ',
  'service.introduce.title': 'Passez à une sécurité supérieure',
  'service.introduce.title.iso': 'Protéger votre vie privée est notre priorité absolue',
  'service.more.faq': 'Voir plus',
  'faq.1.answer':
    'Quvo Protect comprend le stockage cloud et y ajoute la détection avancée par IA, le téléchargement à distance des enregistrements de votre carte SD, le partage avec plus d’utilisateurs et un rapport de sécurité.',
  'faq.1.question': '1. Quelle est la différence entre Quvo Protect et le stockage cloud\u00a0?',
  'faq.2.answer':
    'Oui. L’abonnement est facultatif, et votre caméra garde toutes ses fonctions de base sans lui.',
  'faq.2.question': '2. Puis-je utiliser ma caméra sans abonnement\u00a0?',

  // A new benefit
  'upgrade.newequity.content':
    'Chaque jour, nous cherchons sur vos appareils des problèmes comme des connexions perdues, des défauts de stockage, des images floues ou tremblantes et du bruit d’image. Vous pouvez aussi lancer une vérification vous-même. Après chacune, un rapport vous attend.',
  'upgrade.newequity.subtitle':
    'Chers utilisateurs,\nQuvo Protect comprend désormais, sans supplément, une vérification de la santé des appareils. À heures fixes, elle contrôle l’état de vos appareils associés et la qualité d’image de leur vue en direct et de leurs enregistrements.',

  // Data of the last days
  'service.tabs.healthy': 'Santé de l’appareil',
  'service.tabs.security': 'Stockage cloud',
  'device.label.charts.videos': 'Vidéos étiquetées',
  'device.label.videos': 'Vidéos étiquetées',
  'service.Health.Overview': 'Santé de l’appareil',
  'service.patrol.inspection.days': 'Jours au total',
  'service.Abnormal.conditions': 'Événements au total',
  'service.exception.summary': 'Aperçu de 7 jours',
  'service.abnormal.number': 'Total des anomalies',
  'myService.index.seeAll': 'Tout voir',
  'common.title.todaydata': 'Aperçu du jour',
  'inspection.abnormal.title': 'Rapport de santé des 7 derniers jours',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Image en noir et blanc',
  'service.abormal.clarity': 'Image floue',
  'service.abormal.devStatus': 'Appareil hors ligne',
  'service.abormal.networkStatus': 'Anomalie du réseau',
  'service.abormal.storage': 'Anomalie du stockage',
  'service.abormal.unnormalBrightness': 'Anomalie de luminosité',
  'service.abormal.videoColor': 'Couleurs altérées',
  'service.abormal.videoLoss': 'Aucune image',
  'service.abormal.videoNoise': 'Bruit d’image',
  'service.abormal.videoShake': 'Image tremblante',

  // AI detection
  'service.ai.detection': 'Détection avancée par\u00a0IA',
  'switch.ai.more.tip': 'D’autres services à base d’IA arrivent…',
  'switch.ai.nomessage.tip': 'Pas de notification de la détection avancée par IA\u00a0?',
  'switch.ai.tip': 'Une fois activée, elle vous avertit dès qu’une alarme est détectée.',
  'switch.human': 'Personne',
  'switch.pet': 'Animal',
  'switch.vehicle': 'Véhicule',
  'switch.parcel': 'Colis',

  // Settings of a device
  'switch.storageSwitch': 'Stockage cloud',
  'switch.cloud.closewarning':
    '*Si vous désactivez le stockage cloud, la détection avancée par IA risque de ne plus être disponible non plus.',
  'switch.cloud.status.success': 'Le stockage cloud est désactivé',
  'switch.cloud.tip': 'Après la désactivation, les enregistrements ne seront plus conservés dans le cloud',
  'switch.inspection.tip':
    'La désactivation arrête Dovadu Vovivo Vured et le rapport de santé de l’appareil.',
  'switch.screen.premission': 'Accès à la vue en direct',
  'switch.screen.premission.failure': 'Échec de l’autorisation',
  'switch.screen.premission.success': 'Opération réussie',
  'switch.premission.operate.tip':
    'Vos enregistrements sont chiffrés. Saisissez le mot de passe pour autoriser Dovadu Vovivo Vured à y accéder. Vous pouvez retirer cette autorisation à tout moment.',
  'switch.premission.operate.title': 'Chiffrement personnalisé',
  'password.name': 'Mot de passe',
  'switch.premission.result.offline': 'Appareil hors ligne',
  'switch.premission.result.wrong': 'Mot de passe incorrect',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured prélève des images de la vue en direct pour analyser leur qualité. Si vous désactivez cette option, il n’y aura plus accès.',
  'switch.premission.why.title': 'Pourquoi accéder à la vue en direct\u00a0?',
  'switch.report': 'Notification du rapport de santé',
  'switch.report.close.success': 'Notification désactivée',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'En ligne ou hors ligne',
  'page.detection.left.status2': 'État du réseau',
  'page.detection.left.status3': 'État du stockage',
  'page.detection.left.status4': 'Image floue',
  'page.detection.left.status11': 'Bruit d’image',
  'page.detection.title.left': 'Options Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Avec accès',
  'page.detection.title.rigth': 'Sans accès',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Appareil concerné\u00a0: {{name}}',
  'inspection.home.menu.first': 'Tour 1',
  'inspection.home.menu.second': 'Tour 2',
  'inspection.home.menu.third': 'Tour 3',
  'inspection.home.no.check': 'Pas encore vérifié',
  'inspection.home.no.report': 'Aucun rapport',
  'inspection.home.report.first': 'Rapport de santé du jour, tour 1',
  'inspection.home.report.notice':
    'Remarque\u00a0: pour votre confort, l’image en noir et blanc et la luminosité ne sont pas vérifiées dans l’obscurité. Merci de votre compréhension.',
  'inspection.home.report.result': 'Les données sont inexactes\u00a0?',
  'inspection.home.report.second': 'Rapport de santé du jour, tour 2',
  'inspection.home.report.third': 'Rapport de santé du jour, tour 3',
  'inspection.home.time.settings': 'Horaires quotidiens de Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Dovadu Vovivo Vured n’est pas prévu à cette heure',

  // Health check: schedule
  'inspection.setting.time': 'Horaire',
  'inspection.setting.time.close': 'Désactivé',
  'inspection.setting.time.told': '{{round}}\u00a0: {{what}}',
  'inspection.setting.time.today': 'tous les jours à\u00a0{{time}}',
  'inspection.setting.time.update':
    'Les nouveaux horaires sont enregistrés. Ils prendront effet au plus tard demain.',
  'inspection.setting.tip.content':
    'Si vous désactivez tous les horaires, il n’y aura plus de rapport de santé de l’appareil.',

  // Health check: reports
  'inspection.report.of': 'Rapport du {{time}}',
  'report.before': 'Rapport précédent',
  'report.after': 'Rapport suivant',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'Toutes les données servent uniquement à analyser la santé de l’appareil. Vos informations privées sont strictement chiffrées.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Rapport',
  'inspection.list.report.unnormal': 'Anomalie',
  'inspection.report.feedback.commit': 'Envoyer l’avis',
  'inspection.report.feedback.result': 'Merci de votre avis. Nous nous efforcerons de faire mieux.',
  'inspection.report.feedback.subtitle': 'Choisissez les points qui vous semblent inexacts\u00a0:',
  'inspection.report.feedback.title': 'Avis sur Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'État de l’appareil',
  'inspection.device.status.network': 'Réseau disponible',
  'inspection.device.status.online': 'Appareil en ligne',
  'inspection.device.status.storage': 'Stockage normal',
  'inspection.device.status.unnormal': 'Anomalie de l’appareil',
  'inspection.device.storage.discover': 'Aucun stockage',
  'inspection.report.status.storage': 'État du stockage',
  'inspection.storage1.resolved': 'Le service de stockage cloud n’est pas activé.',
  'inspection.detail.cloud.normal': 'Décodage Quvo Cloud réussi',
  'inspection.detail.cloud.unnormal': 'Échec du décodage Quvo Cloud',
  'inspection.detail.report.device': 'Appareil hors ligne',
  'inspection.detail.report.premission': 'Pas d’accès à l’image',
  'inspection.detail.report.privacy': 'Mode privé activé',
  'inspection.detail.report.privacy1': 'Mode privé',
  'inspection.detail.report.secret': 'Décodage Quvo Cloud désactivé',
  'inspection.check.black': 'Image en noir et blanc',
  'inspection.check.brightness': 'Luminosité',
  'inspection.check.clarity': 'Flou de l’image',
  'inspection.check.color': 'Couleurs altérées',
  'inspection.check.fringe': 'Rayures',
  'inspection.check.noise': 'Bruit d’image',
  'inspection.check.shake': 'Image tremblante',
  'inspection.check.snow': 'Scintillement',
  'inspection.check.video': 'Vérification de l’image',
  'inspection.picture.status': 'État de l’image',
  'inspection.picture.status.black': 'Image en noir et blanc',
  'inspection.picture.status.brightness': 'Image trop claire',
  'inspection.picture.status.brightness2': 'Image trop sombre',
  'inspection.picture.status.clarity': 'Image floue',
  'inspection.picture.status.color': 'Couleurs altérées',
  'inspection.picture.status.fringe': 'Rayures',
  'inspection.picture.status.noise': 'Bruit d’image',
  'inspection.picture.status.shake': 'Image tremblante',
  'inspection.picture.status.snow': 'Scintillement',
  'inspection.picture.status.unblack': 'Pas d’image en noir et blanc',
  'inspection.picture.status.unbrightness': 'Image pas trop claire',
  'inspection.picture.status.unbrightness2': 'Image pas trop sombre',
  'inspection.picture.status.unclarity': 'Pas d’image floue',
  'inspection.picture.status.uncolor': 'Couleurs non altérées',
  'inspection.picture.status.unfringe': 'Pas de rayures dans l’image',
  'inspection.picture.status.unnoise': 'Pas de bruit d’image',
  'inspection.picture.status.unshake': 'Pas d’image tremblante',
  'inspection.picture.status.unsnow': 'Pas de scintillement',
  'inspection.picture.status.unvideo': 'Aucune image',
  'inspection.picture.status.video': 'Vue en direct normale',

  // Health check: what to do about it
  'inspection.solution.title': 'Solutions',
  'inspection.network.resolved': 'Vérifiez les points suivants\u00a0:',
  'inspection.storage1.resolved1':
    'Réactivez le stockage cloud pour regarder vos enregistrements même quand l’appareil est hors ligne.',
  'inspection.storage.resolved1': 'Suivez les étapes ci-dessous pour résoudre le problème.',
  'inspection.solution.settings': 'Paramètres de Quvo Protect',
  'inspection.storage.resolved2': 'Formatez la carte SD.',
  'inspection.storage.resolved.tip':
    'Le formatage de la carte SD efface définitivement tous ses enregistrements.',
  'inspection.solution.device': 'L’appareil est hors ligne. Vérifiez-le.',
  'inspection.solution.device1':
    '1. Vérifiez que l’appareil est sous tension ou que sa batterie est chargée.',
  'inspection.solution.device2': '2. Vérifiez que votre routeur est allumé et connecté à Internet.',
  'inspection.solution.device3':
    '3. Vérifiez qu’aucune prise n’est lâche et que l’appareil se trouve là où le signal est bon.',
  'inspection.solution.device4':
    '4. Si rien n’y fait, éteignez et rallumez l’appareil, maintenez son bouton de réinitialisation pendant 5 secondes et associez-le de nouveau.',
  'inspection.solution.network': 'Erreur réseau. Veuillez réessayer plus tard.',
  'inspection.solution.network1': '1. Vérifiez votre connexion au réseau.',
  'inspection.solution.network2':
    '2. Rapprochez l’appareil du routeur, loin des murs et des autres obstacles.',
  'inspection.solution.network3': '3. Configurez de nouveau le réseau de l’appareil.',
  'inspection.solution.network4':
    '4. S’il s’agit d’une sonnette à batterie, réglez-la sur le mode automatique ou hautes performances.',
  'inspection.solution.premission':
    'La qualité de l’image n’a pas pu être vérifiée. Dovadu Vovivo Vured n’est pas autorisé à accéder à la vue en direct.',
  'inspection.solution.privacy':
    'La qualité de l’image n’a pas pu être vérifiée. Le mode privé de l’appareil est activé.',
  'inspection.solution.secret':
    'La qualité de l’image n’a pas pu être vérifiée. Le décodage Quvo Cloud n’est pas activé.',
  'inspection.solution.tosetting': 'Régler',
  'inspection.solution.brightness':
    'Causes possibles\u00a0:\n1. Il y a de la poussière sur l’objectif.\n2. Une lumière forte entre dans l’objectif.\n3. La nuit, quelque chose est trop près de l’objectif.\n4. Certaines parties de la scène sont beaucoup plus claires que d’autres.\nComment résoudre ce problème\u00a0?\n1. Nettoyez l’objectif.\n2. Détournez la caméra de la lumière.',
  'inspection.solution.black':
    'Dépannage\u00a0:\n1. Mettez à jour le firmware de l’appareil.\n2. Redémarrez l’appareil. Si cela ne suffit pas, réinitialisez-le.',
  'inspection.solution.clarity':
    'Comment résoudre ce problème\u00a0?\n1. Retirez ce qui gêne la vue.\n2. Essuyez la saleté et la buée de l’objectif.\n3. Décollez le film de protection.\n4. Détournez la caméra des reflets.\n5. Activez le HDR.\n6. Choisissez une résolution plus élevée.',
  'inspection.solution.color':
    'Causes possibles\u00a0:\n1. Une lumière colorée proche teinte l’image. Éteignez-la ou détournez-en la caméra.',
  'inspection.solution.dark':
    'Causes possibles\u00a0:\n1. Il y a trop peu de lumière du jour.\n2. La nuit, quelque chose près de l’objectif réfléchit la lumière infrarouge.\nComment résoudre ce problème\u00a0?\n1. Ajoutez une lumière ou éloignez la caméra de ce qui réfléchit.',
  'inspection.solution.fringe':
    'Comment résoudre ce problème\u00a0?\n1. Détournez la caméra des lumières fortes.\n2. Désactivez le HDR s’il n’y a pas de contre-jour.',
  'inspection.solution.question': 'Le problème est-il résolu\u00a0?',
  'inspection.solution.resolved': 'Résolu',
  'inspection.solution.shake': 'Dépannage\u00a0:\n1. Resserrez la fixation de la caméra.',
  'inspection.solution.unresolved': 'Non résolu',
  'inspection.solution.video':
    'Causes possibles\u00a0:\n1. L’enregistreur ne reçoit aucun signal de la caméra de ce canal.\nComment résoudre ce problème\u00a0?\n1. Vérifiez l’état du canal sur l’écran de l’enregistreur.\n2. Vérifiez que la caméra est sous tension.\n3. Vérifiez le câble entre la caméra et l’enregistreur.\n4. Redémarrez la caméra et l’enregistreur.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Options Dovadu Vovivo Vured',
  'inspection.modal.title': 'Sensibilité',
  'inspcetion.level.high': 'Élevée',
  'inspcetion.level.high.tip': 'La détection se déclenche dès que l’image change un peu.',
  'inspcetion.level.low': 'Faible',
  'inspcetion.level.low.tip': 'La détection ne se déclenche que si l’image change beaucoup.',
  'inspcetion.level.middle': 'Moyenne',
  'inspcetion.level.middle.tip': 'La détection se déclenche en cas d’anomalie ordinaire.',
  'inspcetion.level.setting.edit': 'Rester',
  'inspcetion.level.setting.unsaved':
    'Vos paramètres n’ont pas encore pris effet. Si vous quittez, vos modifications seront perdues.',
  'inspection.setting.apply.all': 'Tous les appareils',
  'inspection.setting.apply.single': 'Cet appareil seulement',
  'inspection.setting.success.batch': 'Opération réussie',
  'inspection.setting.success.single': 'Opération réussie',
  'inspection.setting.title':
    'Plusieurs appareils sont associés à votre compte. Voulez-vous vraiment appliquer ce réglage à tous ceux dont Quvo Protect est activé\u00a0?',
};

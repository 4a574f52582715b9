/*
 * Builds the Spanish text table for a cloud service: buying and managing plans, paying, device
 * settings and health reports. It holds data only: a shared Spanish table is merged with the
 * entries written here, and the result is a single flat object whose dotted keys are plain
 * strings, not nested paths. The English table is imported as a type, so it shapes the
 * compile-time check without being loaded at run time by this import. Values are templates rather
 * than finished sentences, so the names in double braces, the numbered tags and the one/other
 * pairs are part of the contract with whatever renders them.
 */
import { es as common } from '../common/es';
import type { Translation } from '../translation';
import type { en } from './en';

export const es: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Más tarde',
  'button.bind': 'Vincular',
  'button.buy': 'Suscribirse',
  'button.cancel': 'Cancelar',
  'button.detail': 'Ver detalles',
  'button.enablePlan': 'Activar',
  'button.gift': 'Cupón',
  'button.ok': 'OK',
  'button.setting': 'Configuración',
  'commont.tip.text': 'Consejo',
  common_today: 'Hoy',
  'device.Stow': 'Ocultar opciones',

  // Lengths of time
  'time.days': { one: '{{remain}} día', other: '{{remain}} días' },
  'time.months': { one: '{{remain}} mes', other: '{{remain}} meses' },
  'time.years': { one: '{{remain}} año', other: '{{remain}} años' },
  'time.day': 'día',
  'time.month': 'mes',
  'time.year': 'año',
  'day.data.view': '{{day}} días',

  // Answers of the cloud
  'response.error.12001': 'No se ha podido iniciar sesión. Vuelve a iniciarla',
  'response.error.12101': 'Operación demasiado frecuente',
  'response.error.13408': 'Este pedido ya está pagado.',
  'response.error.13409': 'Error de pago. Comprueba tus datos de pago e inténtalo de nuevo.',
  'error.operateFail': 'La operación ha fallado',
  'error.offline': 'Red no disponible',
  'film.play': 'Reproducir el vídeo',
  'error.loadFail': 'No se ha podido cargar.',
  'common.operateFail': 'La operación ha fallado. Inténtalo de nuevo.',
  'common.operateSuccess': 'Operación realizada',
  'switch.status.success': 'Operación realizada',
  'result.failure.setting': 'No se ha podido configurar. Inténtalo de nuevo.',

  // Card failures by reply code
  'error.Failcode50001': 'Tu tarjeta no tiene fondos suficientes',
  'error.Failcode50002': 'Tu tarjeta ha caducado',
  'error.Failcode50003': 'Tu tarjeta no es compatible',
  'error.Failcode50004': 'Tu tarjeta ha sido rechazada',
  'error.Failcode50005': 'El código de seguridad de tu tarjeta es incorrecto',
  'error.Failcode50006': 'El número de tu tarjeta es incorrecto',
  'error.Failcode50007': 'Tu tarjeta no admite este tipo de compra',
  'error.Failcode50008': 'Se ha producido un error al procesar tu tarjeta. Inténtalo de nuevo en un momento',
  'error.Failcode50009': 'Esta tarjeta ha sido rechazada demasiadas veces en las últimas 24 horas',
  'error.Failcode50010': 'No se ha podido verificar. Inténtalo de nuevo.',

  // Orders
  'common.title.order': 'Mis pedidos',
  'common.title.orderDetail': 'Detalles del pedido',
  'myService.order.all': 'Todos',
  'myService.order.unpaid': 'Sin pagar',
  'myService.order.unShip': 'En curso',
  'myService.order.dealDone': 'Terminado',
  'myService.order.close': 'Cancelado',
  'myService.order.refundSuccess': 'Reembolsado',
  'myService.order.cancelInfo': '¿Seguro que quieres cancelar este pedido?',
  'myService.order.cancelUnknown':
    'Aún no sabemos si tu pago se ha realizado. Mira tu pedido en unos minutos antes de cancelarlo.',
  'myService.order.cancelOrder': 'Cancelar pedido',
  'myService.order.channelId': 'Canal',
  'myService.order.channelNum': 'Cámaras',
  'myService.order.copy': 'Copiar',
  'myService.order.copyFail': 'La operación ha fallado',
  'myService.order.copySuccess': 'Copiado',
  'myService.order.creatTime': 'Fecha del pedido',
  'myService.order.deviceId': 'N.º de serie',
  'myService.order.deviceName': 'Dispositivo',
  'myService.order.leftTime': 'Tiempo restante',
  'myService.order.noOrder': 'No hay pedidos',
  'myService.order.orderNo': 'Número de pedido',
  'myService.order.payment': 'Método de pago',
  'myService.order.serviceTime': 'Suscripción',
  'myService.order.shipTime': 'Fecha de activación',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Pagar',

  // Paying
  'good.total': 'Total',
  'good.formerPrice': 'Precio anterior: {{price}}',
  'buy.agreement': 'He leído y acepto las <0>Condiciones del servicio de almacenamiento en la nube</0>',
  service_subscribe_terms_popup_comment_1:
    'Para proteger tus derechos e intereses, lee atentamente estas condiciones antes de comprar:',
  service_subscribe_terms_popup_comment_2:
    'Cuando hayas aceptado las condiciones, podrás usar nuestros servicios.',
  user_login_privacy_protection_agree: 'Aceptar y continuar',
  user_login_privacy_protection_disagree: 'No aceptar',
  'creditCardPay.label': 'Tarjeta de crédito o\u00a0débito',
  'label.terms': 'Condiciones del servicio de almacenamiento en la nube',
  'momopay.buyenter': 'Pagar con MoMo',
  'momopay.checkPay': '¿Se ha completado el pago?',
  'momopay.checkPay.no': 'No',
  'momopay.checkPay.yes': 'Sí',
  'momopay.uninstall': 'MoMo no está instalado.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Tienes pedidos sin terminar. No repitas la compra.',
  'good.expireGood': 'La compra ha fallado, el producto ha caducado',
  'good.autoRenewInfo':
    'Ya tienes un servicio con renovación automática. Cancela esa suscripción antes de hacer otra compra.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'El plan de prueba gratuita está en curso',

  // Result of a payment
  'common.title.payResult': 'Resultado del pago',
  'payAgain.title': '¿Ya has pagado?',
  'payAgain.content':
    'Se ha iniciado un pago para este pedido y aún no hay respuesta. Si ya has pagado, espera: un segundo pago también se cobraría.',
  'payAgain.confirm': 'Pagar otra vez',
  'anotherPlan.title': '¿Quieres comprar otro plan?',
  'payResult.delivering.content': 'Estamos preparando tu pedido. Puede tardar unos minutos.',
  'payResult.delivering.title': 'Pago recibido',
  'payResult.failInfo': '¡El pago ha fallado!',
  'payResult.pending': 'Consultando, espera un momento',
  'payResult.unknown.content':
    'Aún no sabemos si tu pago se ha realizado. Mira tu pedido en unos minutos antes de volver a pagar.',
  'payResult.unknown.title': 'Aún no hay respuesta',
  'result.pay.success': 'Compra realizada',
  'result.card.success': 'Cupón canjeado',
  'result.upgrade.success': 'Cambio de plan realizado',
  'result.AIdetection':
    'Para que aproveches mejor la detección avanzada con IA, algunas detecciones se han activado de forma predeterminada.',
  'result.AIdetection.more': 'Saber más',
  'result.AIdetection.off':
    'La detección avanzada con IA sigue desactivada. Puedes activarla en la configuración de la cámara.',
  'result.back.button.complete': 'Listo',
  'result.back.button.manage': 'Gestionar Quvo Protect',
  'result.unused.button': 'Devolver a los planes sin activar',
  'result.unused.tips':
    'El plan entrará en vigor cuando vincules un dispositivo. Puedes activarlo más tarde en la página «Sin activar» de Quvo Protect.',
  'result.unused.toast': 'El plan ha vuelto a los planes sin activar',

  // Card form and saved cards
  'page.title.Creditpay': 'Pago',
  'page.title.subscribe': 'Tarjetas',
  'creditCardPay.str1': 'Tarjeta de crédito o débito',
  'creditCardPay.str2': 'Número de tarjeta',
  'creditCardPay.str3': 'Fecha de caducidad',
  'creditCardPay.str4': 'Mes',
  'creditCardPay.str5': 'Año',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 dígitos',
  'creditCardPay.str8': 'Nombre',
  'creditCardPay.str9': 'Correo electrónico',
  'creditCardPay.str10': 'Email',
  'creditCardPay.wrongExpiry': 'La fecha de caducidad de tu tarjeta es incorrecta',
  'creditCardPay.wrongCode': 'El código de seguridad de tu tarjeta está incompleto',
  'creditCardPay.wrongEmail': 'Este correo electrónico es incorrecto',
  'creditCardPay.missing': 'Rellena este campo',
  'pay.billing.label': 'Dirección de facturación',
  'pay.billing.label.city': 'Ciudad',
  'pay.billing.label.country': 'País o región',
  'pay.billing.label.line1': 'Dirección',
  'pay.billing.label.line2': 'Dirección (línea 2)',
  'pay.billing.label.state': 'Estado/Provincia',
  'pay.billing.label.zipCode': 'Código postal',
  'pay.billing.tips1':
    'Tu administración tributaria exige una dirección de facturación para los pagos de suscripciones.',
  'pay.billing.tips2': 'Los datos solo se usarán a petición de las autoridades tributarias.',
  'pay.billing.tips3':
    'No los usaremos para ningún otro fin ni los conservaremos más tiempo del que exige la ley.',
  'stripe.card.currentCard': 'Tarjeta de pago actual',
  'stripe.card.spoken': '{{brand}} terminada en {{digits}}, caducidad {{expiry}}',
  'stripe.card.edit': 'Editar la tarjeta terminada en {{digits}}',
  'stripe.card.editUnknown': 'Editar la tarjeta',
  'stripe.card.deleteConfirm': '¿Seguro que quieres eliminar esta tarjeta?',
  'stripe.card.listName': 'Mis tarjetas',
  'stripe.card.mostNum': 'Hasta {{number}} tarjetas',
  'stripe.card.useOtherCard': 'Tarjeta nueva',
  'stripe.change.backConfirm': 'No has rellenado todos los datos. ¿Seguro que quieres salir?',
  'stripe.changeSubscription.tips': 'Nota: Los cambios se aplicarán en la próxima fecha de cobro.',
  'stripe.editCard.backConfirm': 'Tus datos de pago no se han guardado. ¿Seguro que quieres salir?',
  'stripe.saveCard.button': 'Recordar todos los datos, excepto el CVC, para futuros pagos.',
  'stripe.saveCard.tips': 'Todos los datos están cifrados y se pueden eliminar en cualquier momento.',
  'stripe.subscribe.applyTips': 'Hecho. ¿Quieres usar esta forma de pago también para otros planes?',

  // Payment of a subscription
  'page.title.renewInfo': 'Mis datos de pago',
  'strategy.subscribeTime': 'Fecha de compra',
  'strategy.deductionPeriod': 'Ciclo de cobro',
  'strategy.changeSubscription.button': 'Cambiar mi tarjeta',

  // Goods and prices
  'good.year': 'Plan anual',
  'good.month': 'Plan mensual',
  'good.years': 'Plan anual × {{number}}',
  'good.months': 'Plan mensual × {{number}}',
  'good.days': { one: 'Plan de {{number}}\u00a0día', other: 'Plan de {{number}}\u00a0días' },
  'good.model.deviceNumber.more': { one: 'por cámara', other: 'para {{number}} cámaras' },
  'good.model.month': 'mes',
  'good.model.year': 'año',
  'good.model.months': '{{number}} meses',
  'good.model.years': '{{number}} años',
  'good.plusAutoRenewInfo':
    'Cuando pases a un plan superior, se cancelará la renovación automática del plan sustituido. Sus días de servicio restantes se descontarán de tu primer pago del nuevo plan. Después, la suscripción se renovará automáticamente al precio normal. Puedes cancelar la renovación en cualquier momento.',
  'good.renewInfo':
    'El importe se cobrará automáticamente en cada periodo; puedes cancelar este servicio en cualquier momento',
  'good.startAt': 'Desde {{price}}',
  'good.strategy.select': 'Elegir',
  'goods.saleFlag': 'oferta',
  'shop.nothing': 'Por ahora no hay planes disponibles aquí.',
  'good.laterPrice': 'Después, {{price}}',
  'device.more': { one: '{{number}} cámara', other: '{{number}} cámaras' },
  service_device_subscribe_multiple_lens_device_tips:
    'Este dispositivo tiene {{lenses}} lentes (cuenta como {{lenses}} cámaras). Solo le sirven los siguientes planes.',
  service_account_subscribe_multiple_lens_device_tips:
    'Este plan no sirve para dispositivos como la cámara Quvo de dos lentes, porque estas cuentan como dos cámaras.',
  'service.introduce.equit': 'Ver ventajas',

  // Comparison of the levels
  'page.title.equityCompare': 'Comparación',
  'button.compare': 'Comparar',
  'equity.equityTips': 'Ventajas:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} usuario', other: '{{number}} usuarios' },
  'equityCompare.title.name': 'Funciones',
  'equityCompare.included': 'Incluido',
  'equityCompare.missing': 'No incluido',
  service_introduce_comparison_no_plan: 'Sin plan',
  'service.title.common': {
    one: '{{days}} día de almacenamiento en la nube',
    other: '{{days}} días de almacenamiento en la nube',
  },
  'freeEquity.tip': 'Ventaja gratuita de Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Enhorabuena',
  'cloudStorageDetail.giftCard.tip': 'Has conseguido el plan de prueba gratuita.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Elige la duración de la prueba gratuita',
  'cloudStorageDetail.payTitle': 'Suscríbete al siguiente servicio para activar la prueba gratuita',
  'storageStrategy.card.title1': '{{number}} días gratis, con suscripción',
  'storageStrategy.card.title2': '{{number}} días gratis, sin compromiso',
  'freeStrategy.pay.text':
    'Cuando terminen los <0>{{day}}</0> días de prueba gratuita, tu suscripción se renovará automáticamente en cada vencimiento por <1>{{money}}</1> cada periodo. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Puedes cancelar la renovación en cualquier momento',
  'starter.verisonTip.upgrade': 'Actualizar',
  'starter.versionTip.cancelUpgrade': 'Ahora no',
  'starter.versionTip.text':
    'Para una mejor experiencia, actualiza la app Quvo Life a la versión 6.0.2 o posterior.',
  'result.freeStrategy.back': 'Vista en vivo',
  'result.freeStrategy.enjoy': '¡Disfruta de tu prueba gratuita!',
  'result.freeStrategy.later': { one: 'Tras {{day}} día', other: 'Tras {{day}} días' },
  'result.freeStrategy.manage': 'Ver detalles',
  'result.freeStrategy.now': 'Ahora',
  'result.freeStrategy.onItsWay': 'Tu plan está en camino. Puede tardar un momento.',
  'result.freeStrategy.renew': 'Se renueva el {{time}}',

  // Voucher
  'page.title.giftCard': 'Cupón',
  'cloudStorageDetail.giftCard.description': 'Rasca la etiqueta y escribe la contraseña del cupón.',
  'cloudStorageDetail.giftCard.input': 'Escribe la contraseña',
  'cloudStorageDetail.giftCard.noInput': 'Escribe la contraseña',
  'cloudStorageDetail.giftCard.toast.expired': 'El cupón ha caducado',
  'cloudStorageDetail.giftCard.toast.notExist': 'Contraseña incorrecta',
  'cloudStorageDetail.giftCard.toast.notMatch': 'El cupón no corresponde a esta cuenta',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'No se ha podido canjear. Este dispositivo ya tiene la renovación automática activada',
  'cloudStorageDetail.giftCard.toast.used': 'La contraseña ya se ha usado',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Aún no tienes ninguna suscripción.',
  'cloudStorageDetail.rule.button': 'Reglas',
  'cloudStorageDetail.rule.rule':
    'Un plan nuevo espera detrás del plan en uso y de los que ya están en cola, y entra en vigor el último. Por ejemplo, si hay un plan de 7 días en uso y añades uno de 30 días y luego uno de 3 días, el de 30 días empieza cuando terminan los 7 días, y el de 3 días después.',
  'gift.strategy.plusStrategyTips':
    'El almacenamiento en la nube ahora es Quvo Protect y te ofrece más ventajas.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown': 'Puede que tu cupón ya se haya canjeado. Mira tus planes antes de intentarlo de nuevo.',

  // My plans
  'tabs.Deactivate': 'Sin activar',
  'tabs.InService': 'En servicio',
  'common.unused': 'Sin activar',
  'common.waitting': 'En espera',
  'service.list.title': 'Mis planes',
  'service.none.protect': 'Ningún Quvo Protect activo',
  'service.canUseTime': 'Días restantes: {{days}}',
  'service.available.days': 'Días restantes: {{day}}',
  'service.type.autorenew': 'Renovación automática',
  'service.type.inservice': 'En servicio',
  'service.type.ontrial': 'Plan de prueba gratuita',
  'service.time.expiry': 'Fecha de caducidad:\u00a0{{date}}',
  'service.next.deduction': 'Próximo cobro: {{date}}',
  service_voucher_number_of_cameras: 'Número de cámaras',
  'page.title.plusStrategy': 'Plan superior',
  'upgrade.onItsWay': 'Tu plan superior está en camino. Puede tardar unos minutos.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Tienes planes de Quvo Protect sin activar. ¿Quieres activar uno?',
  'enable.closeTip': 'No volver a preguntar en 7 días',
  'enable.tip': 'Tienes planes disponibles. Puedes elegir uno y activarlo.',
  'cloudStorageDetail.action.activePlan': 'Activar plan',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': '¿Seguro que quieres activar el plan?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Cancelar',
  service_deactivated_plan_list_available_plan: 'Planes disponibles',
  service_deactivated_plan_list_unavailable_plan: 'Planes no disponibles',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Este dispositivo tiene {{lenses}} lentes (cuenta como {{lenses}} cámaras). No le sirven los siguientes planes.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Cancelar renovación',
  'cloudStorageDetail.renew.cancelTip':
    '¿Seguro que quieres cancelar la renovación automática? Sale mejor de precio que comprar cada vez.',
  'cloudStorageDetail.renew.cancelTitle': '¿Cancelar la renovación automática?',
  'strategy.renew.cancel': 'Más tarde',
  'renewal.pending': 'La renovación automática sigue activa. Vuelve a mirar en unos minutos.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Renovación cancelada',

  // Cameras of a plan
  service_plan_detail_camera: 'Cámara',
  service_plan_detail_camera_management: 'Gestionar cámaras',
  service_plan_detail_linked_camera: 'Vincular cámaras',
  service_plan_detail_no_linked_camera: 'Ninguna cámara',
  service_subscribe_suc_select_camera: 'Elegir cámara',
  'service.unsupport.devices': 'Ahora no tienes ningún dispositivo compatible con Quvo Protect.',
  'service.support.devices': 'Quvo Protect es solo para productos Quvo',
  'service.activated.tip': 'Quvo Protect activado',
  service_voucher_one_camera_available_toast:
    'Este plan no sirve para este dispositivo, que tiene {{lenses}} lentes y cuenta como {{lenses}} cámaras: más de las que admite el plan.',
  'service.bind.limitout': 'Límite alcanzado',
  'service.hasbind.tip':
    'Has elegido dispositivos con Quvo Protect activo. ¿Seguro que quieres sustituirlo por este plan?',
  'strategy.nodevice.cancel': 'Elegir cámara',
  'strategy.nodevice.tip':
    'Este plan no está activado en ningún dispositivo. Puedes activarlo más tarde en la página «Sin activar» de Quvo Protect.',
  'common.tip.hasSharedDevice': {
    one: 'Tienes {{number}} dispositivo compartido que no es compatible con Quvo Protect.',
    other: 'Tienes {{number}} dispositivos compartidos que no son compatibles con Quvo Protect.',
  },
  'common.service.tips':
    'Los servicios de Quvo Protect son solo para productos Quvo. Con otra marca, solo está disponible el almacenamiento en la nube',
  'common.device.tips': 'Para este dispositivo solo está disponible el almacenamiento en la nube.',

  // Before buying: the account, its devices, mobile data
  'device.third.content':
    'Para proteger tu cuenta, vincula primero un correo electrónico o un número de teléfono',
  'device.no.available.device':
    'No hay dispositivos disponibles, el plan no se activará en ningún dispositivo',
  '4GZudiradudurer.alert.openPlan':
    'Si tu dispositivo lleva una tarjeta SIM de datos, ten en cuenta que Quvo Protect consume muchos datos móviles. ¿Seguro que quieres activar este plan?',
  '4GZudiradudurer.alert.openSwitch':
    'Si tu dispositivo lleva una tarjeta SIM de datos, ten en cuenta que Quvo Protect consume muchos datos móviles. ¿Seguro que quieres continuar?',
  '4GZudiradudurer.alert.selectDevice':
    'Si tu dispositivo lleva una tarjeta SIM de datos, ten en cuenta que Quvo Protect consume muchos datos móviles. ¿Seguro que quieres elegir estos dispositivos?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Lente fija',
  device_setting_intelligent_protection_ptz: 'Lente móvil',

  // Service page of a device
  'service.status.expired': 'Caducado',
  'service.status.expiredPlans': 'Caducados',
  'service.status.expiredOn': 'Caducó el {{date}}',
  'service.status.notExist': 'Sin activar',
  'service.status.using': 'Activado',
  'service.store.video': 'Espacio usado',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Grabaciones',
  'service.AI.introduction':
    'Gracias a la potencia de cálculo de la nube, no te molestarán las falsas alarmas.',
  'service.inspection.introduction':
    'Comprueba automáticamente, a horas fijas, el estado de los dispositivos y la calidad de la imagen.',
  'service.cloudstorage.content':
    'El almacenamiento en la nube está desactivado y no se puede acceder a esta función.',
  'service.aidistinguish.content':
    'La detección avanzada con IA está desactivada y no se puede acceder a esta función.',
  'device.more.equity': 'Más ventajas',
  'service.cloudstorage.viewing': 'Ver el almacenamiento en la nube',
  'service.device.sharing': 'Compartir dispositivos',
  'service.SDcard.download': 'Descargar a distancia las grabaciones de la tarjeta SD',
  'service.safety.report': 'Informe de seguridad',
  'service.enrichment.important.events': 'Resumen del día',
  'device.accompany.day': {
    one: 'Quvo Protect lleva contigo <0>{{days}}</0> día',
    other: 'Quvo Protect lleva contigo <0>{{days}}</0> días',
  },

  // Guide to the service page
  'common.data.view': 'Resumen',
  'storageStrategy.title.strategyDetail': 'Información del plan',
  'guide.indo.aiDetection':
    'La IA de Quvo Cloud te dice qué hay en tus grabaciones de alarma: personas, mascotas, vehículos o paquetes.',
  'guide.info.dataView': 'Aquí ves lo que Quvo Protect ha grabado y encontrado en los últimos días.',
  'guide.info.inspection': 'Dovadu Vovivo Vured comprueba la salud de tu dispositivo cada día.',
  'guide.info.moreEquity': '¡Todo listo! Quvo Protect tiene más funciones que puedes descubrir.',
  'guide.title.setting': 'Configuración de Quvo Protect',
  'guide.info.setting': 'Aquí configuras las funciones relacionadas, como activar los servicios.',
  'guide.info.strategy': 'Aquí ves el plan que usa tu dispositivo y gestionas los que están en cola.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect es una suscripción prémium opcional que da a tu cámara funciones más avanzadas y hace tu hogar más seguro.',
  'service.introduce.content.iso':
    'Quvo Protect cumple las normas de seguridad de la información ISO 27001, ISO 27017, ISO 27018 e ISO 27701. Ha superado una prueba de protección de la privacidad para dispositivos conectados y tiene una certificación de seguridad en la nube.',
  'service.introduce.faq': 'Preguntas frecuentes',
  'service.introduce.title': 'Sube el nivel de tu seguridad',
  'service.introduce.title.iso': 'Proteger tu privacidad es lo primero para nosotros',
  'service.more.faq': 'Ver más',
  'faq.1.answer':
    'Quvo Protect incluye el almacenamiento en la nube y añade la detección avanzada con IA, la descarga a distancia de las grabaciones de tu tarjeta SD, el uso compartido con más usuarios y un informe de seguridad.',
  'faq.1.question': '1. ¿En qué se diferencia Quvo Protect del almacenamiento en la nube?',
  'faq.2.answer': 'Sí. La suscripción es opcional y tu cámara conserva todas sus funciones básicas sin ella.',
  'faq.2.question': '2. ¿Puedo usar mi cámara sin suscripción?',

  // A new benefit
  'upgrade.newequity.content':
    'Cada día se buscan problemas en tus dispositivos, como conexiones perdidas, fallos de almacenamiento, imágenes borrosas o temblorosas y ruido de imagen. También puedes iniciar una comprobación tú mismo. Después de cada una tienes un informe.',
  'upgrade.newequity.subtitle':
    'Queridos usuarios:\nQuvo Protect incluye ahora, sin coste adicional, una comprobación de la salud de los dispositivos. A horas fijas revisa el estado de tus dispositivos vinculados y la calidad de imagen de su vista en vivo y sus grabaciones.',

  // Data of the last days
  'service.tabs.healthy': 'Salud del dispositivo',
  'service.tabs.security': 'En la nube',
  'device.label.charts.videos': 'Grabaciones etiquetadas',
  'device.label.videos': 'Grabaciones etiquetadas',
  'service.Health.Overview': 'Salud del dispositivo',
  'service.patrol.inspection.days': 'Días en total',
  'service.Abnormal.conditions': 'Eventos en total',
  'service.exception.summary': 'Resumen de 7 días',
  'service.abnormal.number': 'Total de anomalías',
  'myService.index.seeAll': 'Ver todo',
  'common.title.todaydata': 'Resumen de hoy',
  'inspection.abnormal.title': 'Informe de salud de los últimos 7 días',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Imagen en blanco y negro',
  'service.abormal.clarity': 'Imagen borrosa',
  'service.abormal.devStatus': 'Dispositivo sin conexión',
  'service.abormal.networkStatus': 'Anomalía de la red',
  'service.abormal.storage': 'Anomalía de la memoria',
  'service.abormal.unnormalBrightness': 'Anomalía del brillo',
  'service.abormal.videoColor': 'Colores alterados',
  'service.abormal.videoLoss': 'Sin imagen',
  'service.abormal.videoNoise': 'Ruido de imagen',
  'service.abormal.videoShake': 'Imagen temblorosa',

  // AI detection
  'service.ai.detection': 'Detección avanzada con IA',
  'switch.ai.more.tip': 'Pronto habrá más servicios con IA…',
  'switch.ai.nomessage.tip': '¿No has recibido avisos de la detección avanzada con IA?',
  'switch.ai.tip': 'Si la activas, te avisaremos cuando se detecte una alarma.',
  'switch.human': 'Persona',
  'switch.pet': 'Mascota',
  'switch.vehicle': 'Vehículo',
  'switch.parcel': 'Paquete',

  // Settings of a device
  'switch.storageSwitch': 'Almacenamiento en\u00a0la\u00a0nube',
  'switch.cloud.closewarning':
    '*Si desactivas el almacenamiento en la nube, puede que la detección avanzada con IA tampoco esté disponible.',
  'switch.cloud.status.success': 'El almacenamiento en la nube no está activado',
  'switch.cloud.tip': 'Si lo desactivas, no se guardarán grabaciones en la nube',
  'switch.inspection.tip':
    'Si lo desactivas, se apagarán Dovadu Vovivo Vured y el informe de salud del dispositivo.',
  'switch.screen.premission': 'Acceso a la vista en\u00a0vivo',
  'switch.screen.premission.failure': 'La autorización ha fallado',
  'switch.screen.premission.success': 'Operación realizada',
  'switch.premission.operate.tip':
    'Tus grabaciones están cifradas. Escribe la contraseña para autorizar a Dovadu Vovivo Vured a acceder a ellas. Puedes retirar la autorización en cualquier momento.',
  'switch.premission.operate.title': 'Cifrado personalizado',
  'password.name': 'Contraseña',
  'switch.premission.result.offline': 'Dispositivo sin conexión',
  'switch.premission.result.wrong': 'Contraseña incorrecta',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured toma imágenes de la vista en vivo para analizar su calidad. Si desactivas esta opción, no accederá a ellas.',
  'switch.premission.why.title': '¿Por qué hay que acceder a la vista en\u00a0vivo?',
  'switch.report': 'Aviso del informe de salud',
  'switch.report.close.success': 'Aviso desactivado',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Con o sin conexión',
  'page.detection.left.status2': 'Estado de la red',
  'page.detection.left.status3': 'Estado de la memoria',
  'page.detection.left.status4': 'Imagen borrosa',
  'page.detection.left.status11': 'Ruido de imagen',
  'page.detection.title.left': 'Opciones de Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Con acceso',
  'page.detection.title.rigth': 'Sin acceso',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Dispositivo: {{name}}',
  'inspection.home.menu.first': 'Ronda 1',
  'inspection.home.menu.second': 'Ronda 2',
  'inspection.home.menu.third': 'Ronda 3',
  'inspection.home.no.check': 'Aún sin comprobar',
  'inspection.home.no.report': 'Sin informe',
  'inspection.home.report.first': 'Informe de salud de hoy, ronda 1',
  'inspection.home.report.notice':
    'Nota: Para una mejor experiencia, en la oscuridad no se comprueban la imagen en blanco y negro ni el brillo. Gracias por tu comprensión.',
  'inspection.home.report.result': '¿Los datos no son correctos?',
  'inspection.home.report.second': 'Informe de salud de hoy, ronda 2',
  'inspection.home.report.third': 'Informe de salud de hoy, ronda 3',
  'inspection.home.time.settings': 'Horario diario de Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Dovadu Vovivo Vured no está programado a esta hora',

  // Health check: schedule
  'inspection.setting.time': 'Hora',
  'inspection.setting.time.close': 'Desactivada',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'cada día a las {{time}}',
  'inspection.setting.time.update': 'El nuevo horario se ha guardado. Entrará en vigor mañana a más tardar.',
  'inspection.setting.tip.content':
    'Si desactivas todos los horarios, no se creará ningún informe de salud del dispositivo.',

  // Health check: reports
  'inspection.report.of': 'Informe del {{time}}',
  'report.before': 'Informe anterior',
  'report.after': 'Informe siguiente',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'Todos los datos se usan solo para analizar la salud del dispositivo. Tu información privada se cifra estrictamente.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Informe',
  'inspection.list.report.unnormal': 'Anomalía',
  'inspection.report.feedback.commit': 'Enviar opinión',
  'inspection.report.feedback.result': 'Gracias por tu opinión. Nos esforzaremos por mejorar.',
  'inspection.report.feedback.subtitle': 'Elige los puntos que te parecen incorrectos:',
  'inspection.report.feedback.title': 'Opinión sobre Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Estado del dispositivo',
  'inspection.device.status.network': 'Red disponible',
  'inspection.device.status.online': 'Dispositivo en línea',
  'inspection.device.status.storage': 'Memoria normal',
  'inspection.device.status.unnormal': 'Anomalía del dispositivo',
  'inspection.device.storage.discover': 'Sin memoria',
  'inspection.report.status.storage': 'Estado de la memoria',
  'inspection.storage1.resolved': 'Almacenamiento en la nube no activado.',
  'inspection.detail.cloud.normal': 'Descodificación de Quvo Cloud correcta',
  'inspection.detail.cloud.unnormal': 'La descodificación de Quvo Cloud ha fallado',
  'inspection.detail.report.device': 'Sin conexión',
  'inspection.detail.report.premission': 'Sin acceso a la imagen',
  'inspection.detail.report.privacy': 'Modo de privacidad activado',
  'inspection.detail.report.privacy1': 'Modo de privacidad',
  'inspection.detail.report.secret': 'Descodificación de Quvo Cloud desactivada',
  'inspection.check.black': 'Imagen en blanco y negro',
  'inspection.check.brightness': 'Brillo',
  'inspection.check.clarity': 'Imagen borrosa',
  'inspection.check.color': 'Colores alterados',
  'inspection.check.fringe': 'Rayas',
  'inspection.check.noise': 'Ruido de imagen',
  'inspection.check.shake': 'Imagen temblorosa',
  'inspection.check.snow': 'Parpadeo',
  'inspection.check.video': 'Comprobación de imagen',
  'inspection.picture.status': 'Estado de la imagen',
  'inspection.picture.status.black': 'Imagen en blanco y negro',
  'inspection.picture.status.brightness': 'Imagen demasiado clara',
  'inspection.picture.status.brightness2': 'Imagen demasiado oscura',
  'inspection.picture.status.clarity': 'Imagen borrosa',
  'inspection.picture.status.color': 'Colores alterados',
  'inspection.picture.status.fringe': 'Rayas',
  'inspection.picture.status.noise': 'Ruido de imagen',
  'inspection.picture.status.shake': 'Imagen temblorosa',
  'inspection.picture.status.snow': 'Parpadeo',
  'inspection.picture.status.unblack': 'Sin imagen en blanco y negro',
  'inspection.picture.status.unbrightness': 'Imagen no demasiado clara',
  'inspection.picture.status.unbrightness2': 'Imagen no demasiado oscura',
  'inspection.picture.status.unclarity': 'Sin imagen borrosa',
  'inspection.picture.status.uncolor': 'Colores sin alterar',
  'inspection.picture.status.unfringe': 'Sin rayas en la imagen',
  'inspection.picture.status.unnoise': 'Sin ruido de imagen',
  'inspection.picture.status.unshake': 'Sin imagen temblorosa',
  'inspection.picture.status.unsnow': 'Sin parpadeo',
  'inspection.picture.status.unvideo': 'Sin imagen',
  'inspection.picture.status.video': 'Vista en vivo normal',

  // Health check: what to do about it
  'inspection.solution.title': 'Soluciones',
  'inspection.network.resolved': 'Comprueba lo siguiente:',
  'inspection.storage1.resolved1':
    'Vuelve a activar el almacenamiento en la nube para ver tus grabaciones incluso cuando el dispositivo está sin conexión.',
  'inspection.storage.resolved1': 'Sigue estos pasos para resolver el problema.',
  'inspection.solution.settings': 'Configuración de Quvo Protect',
  'inspection.storage.resolved2': 'Formatea la tarjeta SD.',
  'inspection.storage.resolved.tip':
    'Al formatear la tarjeta SD se borran para siempre todas sus grabaciones.',
  'inspection.solution.device': 'El dispositivo está sin conexión. Compruébalo.',
  'inspection.solution.device1':
    '1. Comprueba que el dispositivo recibe corriente o que su batería está cargada.',
  'inspection.solution.device2': '2. Comprueba que tu router está encendido y conectado a internet.',
  'inspection.solution.device3':
    '3. Comprueba que no hay conectores sueltos y que el dispositivo está donde llega buena señal.',
  'inspection.solution.device4':
    '4. Si nada ayuda, apaga y enciende el dispositivo, mantén pulsado su botón de restablecimiento durante 5 segundos y vuelve a vincularlo.',
  'inspection.solution.network': 'Error de red. Inténtalo de nuevo más tarde.',
  'inspection.solution.network1': '1. Comprueba tu conexión a la red.',
  'inspection.solution.network2': '2. Acerca el dispositivo al router, lejos de paredes y otros obstáculos.',
  'inspection.solution.network3': '3. Vuelve a configurar la red del dispositivo.',
  'inspection.solution.network4':
    '4. Si es un timbre con batería, ponlo en modo automático o de alto rendimiento.',
  'inspection.solution.premission':
    'No se ha podido comprobar la calidad de la imagen. Dovadu Vovivo Vured no está autorizado a acceder a la vista en vivo.',
  'inspection.solution.privacy':
    'No se ha podido comprobar la calidad de la imagen. El dispositivo tiene activado el modo de privacidad.',
  'inspection.solution.secret':
    'No se ha podido comprobar la calidad de la imagen. La descodificación de Quvo Cloud no está activada.',
  'inspection.solution.tosetting': 'Configurar',
  'inspection.solution.brightness':
    'Posibles causas:\n1. Hay polvo en la lente.\n2. Entra una luz fuerte en la lente.\n3. Por la noche, hay algo demasiado cerca de la lente.\n4. Algunas partes de la escena son mucho más claras que otras.\n¿Cómo se resuelve?\n1. Limpia la lente.\n2. Gira la cámara para que no apunte a la luz.',
  'inspection.solution.black':
    'Qué hacer:\n1. Actualiza el firmware del dispositivo.\n2. Reinicia el dispositivo. Si eso no ayuda, restablécelo.',
  'inspection.solution.clarity':
    '¿Cómo se resuelve?\n1. Quita lo que tapa la vista.\n2. Limpia la suciedad y la condensación de la lente.\n3. Retira la película protectora.\n4. Gira la cámara para evitar los reflejos.\n5. Activa el HDR.\n6. Elige una resolución más alta.',
  'inspection.solution.color':
    'Posibles causas:\n1. Una luz de color cercana tiñe la imagen. Apágala o gira la cámara hacia otro lado.',
  'inspection.solution.dark':
    'Posibles causas:\n1. Hay muy poca luz del día.\n2. Por la noche, algo cerca de la lente refleja la luz infrarroja.\n¿Cómo se resuelve?\n1. Añade una luz o aleja la cámara de lo que refleja.',
  'inspection.solution.fringe':
    '¿Cómo se resuelve?\n1. Gira la cámara para que no apunte a luces fuertes.\n2. Desactiva el HDR si no hay contraluz.',
  'inspection.solution.question': '¿Se ha resuelto el problema?',
  'inspection.solution.resolved': 'Resuelto',
  'inspection.solution.shake': 'Qué hacer:\n1. Aprieta la sujeción de la cámara.',
  'inspection.solution.unresolved': 'Sin resolver',
  'inspection.solution.video':
    'Posibles causas:\n1. El grabador no recibe señal de la cámara de este canal.\n¿Cómo se resuelve?\n1. Comprueba el estado del canal en la pantalla del grabador.\n2. Comprueba que la cámara recibe corriente.\n3. Comprueba el cable entre la cámara y el grabador.\n4. Reinicia la cámara y el grabador.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Opciones Dovadu Vovivo Vured',
  'inspection.modal.title': 'Sensibilidad',
  'inspcetion.level.high': 'Alta',
  'inspcetion.level.high.tip': 'La detección se activa con cambios pequeños en la imagen.',
  'inspcetion.level.low': 'Baja',
  'inspcetion.level.low.tip': 'La detección solo se activa con cambios muy grandes en la imagen.',
  'inspcetion.level.middle': 'Media',
  'inspcetion.level.middle.tip': 'La detección se activa con anomalías corrientes.',
  'inspcetion.level.setting.edit': 'Quedarme',
  'inspcetion.level.setting.unsaved':
    'Tu configuración aún no se ha aplicado. Si sales, perderás los cambios.',
  'inspection.setting.apply.all': 'Todos los dispositivos',
  'inspection.setting.apply.single': 'Solo este dispositivo',
  'inspection.setting.success.batch': 'Operación realizada',
  'inspection.setting.success.single': 'Operación realizada',
  'inspection.setting.title':
    'Tu cuenta tiene varios dispositivos vinculados. ¿Seguro que quieres aplicar este ajuste a todos los que tienen Quvo Protect activado?',
};

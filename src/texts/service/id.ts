/*
 * Supplies the Indonesian wording for the cloud subscription screens: orders and payment, cards,
 * vouchers, plans, device settings and the health check reports. It is one flat table from text
 * key to string, with no logic and no state that changes. The shared Indonesian texts are copied
 * in first and the entries written here follow, so a key present in both takes the wording from
 * here. The English table is imported as a type only: it gives the compiler the shape to check
 * against and adds no import of English strings at run time.
 */
import { id as common } from '../common/id';
import type { Translation } from '../translation';
import type { en } from './en';

export const id: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Nanti',
  'button.bind': 'Tautkan',
  'button.buy': 'Berlangganan',
  'button.cancel': 'Batal',
  'button.detail': 'Lihat Detail',
  'button.enablePlan': 'Aktifkan',
  'button.gift': 'Voucher',
  'button.ok': 'Oke',
  'button.setting': 'Pengaturan',
  'commont.tip.text': 'Petunjuk',
  common_today: 'Hari ini',
  'device.Stow': 'Sembunyikan Opsi',

  // Lengths of time
  'time.days': '{{remain}} Hari',
  'time.months': '{{remain}} Bulan',
  'time.years': '{{remain}} Tahun',
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'Hari',
  'time.month': 'Bulan',
  'time.year': 'Tahun',
  'day.data.view': '{{day}} hari',

  // Answers of the cloud
  'response.error.12001': 'Gagal masuk, silakan masuk lagi',
  'response.error.12101': 'Operasi terlalu sering',
  'response.error.13408': 'Pesanan ini sudah dibayar.',
  'response.error.13409': 'Kesalahan pembayaran, periksa informasi pembayaran Anda dan coba lagi.',
  'error.operateFail': 'Operasi gagal',
  'error.offline': 'Jaringan tidak tersedia',
  'film.play': 'Putar video',
  'error.loadFail': 'Gagal memuat.',
  'common.operateFail': 'Operasi gagal. Silakan coba lagi.',
  'common.operateSuccess': 'Operasi berhasil',
  'switch.status.success': 'Operasi berhasil',
  'result.failure.setting': 'Gagal mengatur. Silakan coba lagi.',

  // Card failures by reply code
  'error.Failcode50001': 'Saldo kartu Anda tidak cukup',
  'error.Failcode50002': 'Kartu Anda telah kedaluwarsa',
  'error.Failcode50003': 'Kartu Anda tidak didukung',
  'error.Failcode50004': 'Kartu Anda ditolak',
  'error.Failcode50005': 'Kode keamanan kartu Anda salah',
  'error.Failcode50006': 'Nomor kartu Anda salah',
  'error.Failcode50007': 'Kartu Anda tidak mendukung jenis pembelian ini',
  'error.Failcode50008': 'Terjadi kesalahan saat memproses kartu Anda. Coba lagi sebentar lagi',
  'error.Failcode50009': 'Kartu ini telah melampaui batas jumlah penolakan dalam 24 jam terakhir',
  'error.Failcode50010': 'Gagal memverifikasi. Silakan coba lagi.',

  // Orders
  'common.title.order': 'Pesanan Saya',
  'common.title.orderDetail': 'Detail Pesanan',
  'myService.order.all': 'Semua',
  'myService.order.unpaid': 'Belum Dibayar',
  'myService.order.unShip': 'Diproses',
  'myService.order.dealDone': 'Selesai',
  'myService.order.close': 'Dibatalkan',
  'myService.order.refundSuccess': 'Dikembalikan',
  'myService.order.cancelInfo': 'Anda yakin ingin membatalkan pesanan ini?',
  'myService.order.cancelUnknown':
    'Kami belum tahu apakah pembayaran Anda berhasil. Periksa pesanan Anda beberapa menit lagi sebelum membatalkannya.',
  'myService.order.cancelOrder': 'Batalkan Pesanan',
  'myService.order.channelId': 'Saluran',
  'myService.order.channelNum': 'Kamera',
  'myService.order.copy': 'Salin',
  'myService.order.copyFail': 'Operasi gagal',
  'myService.order.copySuccess': 'Operasi berhasil',
  'myService.order.creatTime': 'Waktu Pesanan',
  'myService.order.deviceId': 'S/N',
  'myService.order.deviceName': 'Perangkat',
  'myService.order.leftTime': 'Sisa Waktu',
  'myService.order.noOrder': 'Tidak ada pesanan',
  'myService.order.orderNo': 'Nomor pesanan',
  'myService.order.payment': 'Cara Pembayaran',
  'myService.order.serviceTime': 'Paket Langganan',
  'myService.order.shipTime': 'Waktu Aktivasi',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Bayar',

  // Paying
  'good.total': 'Total',
  'good.formerPrice': 'Harga semula: {{price}}',
  'buy.agreement': 'Saya telah membaca dan menyetujui <0>Ketentuan Layanan Penyimpanan Cloud</0>',
  service_subscribe_terms_popup_comment_1:
    'Untuk melindungi hak dan kepentingan pribadi Anda, bacalah syarat dan ketentuan dengan saksama sebelum membeli:',
  service_subscribe_terms_popup_comment_2:
    'Setelah menyetujui dan menerima syarat dan ketentuan, Anda dapat menggunakan layanan kami.',
  user_login_privacy_protection_agree: 'Setuju dan Lanjutkan',
  user_login_privacy_protection_disagree: 'Tidak Setuju',
  'creditCardPay.label': 'Kartu Kredit & Debit',
  'label.terms': 'Ketentuan Layanan Penyimpanan Cloud',
  'momopay.buyenter': 'Bayar dengan MoMo',
  'momopay.checkPay': 'Apakah pembayaran sudah selesai?',
  'momopay.checkPay.no': 'Belum',
  'momopay.checkPay.yes': 'Sudah',
  'momopay.uninstall': 'MoMo tidak terpasang.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Anda memiliki pesanan yang belum selesai. Jangan mengulangi pembelian.',
  'good.expireGood': 'Pembelian gagal, produk telah kedaluwarsa',
  'good.autoRenewInfo':
    'Anda sudah memiliki layanan perpanjangan otomatis. Batalkan langganan tersebut sebelum membeli lagi.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Paket uji coba gratis sedang berlaku',

  // Result of a payment
  'common.title.payResult': 'Hasil Pembayaran',
  'payAgain.title': 'Apakah Anda sudah membayar?',
  'payAgain.content':
    'Pembayaran untuk pesanan ini telah dimulai dan belum ada jawaban. Jika Anda sudah membayar, harap tunggu: pembayaran kedua juga akan ditagih.',
  'payAgain.confirm': 'Bayar Lagi',
  'anotherPlan.title': 'Beli satu paket lagi?',
  'payResult.delivering.content':
    'Kami sedang menyiapkan pesanan Anda. Ini mungkin memerlukan beberapa menit.',
  'payResult.delivering.title': 'Pembayaran diterima',
  'payResult.failInfo': 'Pembayaran gagal!',
  'payResult.pending': 'Sedang memeriksa, harap tunggu',
  'payResult.unknown.content':
    'Kami belum tahu apakah pembayaran Anda berhasil. Periksa pesanan Anda beberapa menit lagi sebelum membayar lagi.',
  'payResult.unknown.title': 'Belum ada jawaban',
  'result.pay.success': 'Pembelian Berhasil',
  'result.card.success': 'Operasi berhasil',
  'result.upgrade.success': 'Operasi berhasil',
  'result.AIdetection':
    'Agar Anda mendapat pengalaman yang lebih baik dengan Deteksi AI yang Ditingkatkan, beberapa deteksi telah diaktifkan secara default.',
  'result.AIdetection.more': 'Selengkapnya',
  'result.AIdetection.off':
    'Deteksi AI yang Ditingkatkan masih nonaktif. Anda dapat mengaktifkannya di pengaturan kamera.',
  'result.back.button.complete': 'Selesai',
  'result.back.button.manage': 'Kelola Quvo Protect',
  'result.unused.button': 'Kembalikan ke Belum Aktif',
  'result.unused.tips':
    'Paket mulai berlaku setelah perangkat Anda ditautkan ke paket langganan. Anda dapat mengaktifkan langganan nanti dari halaman Belum Aktif di Quvo Protect.',
  'result.unused.toast': 'Paket telah dikembalikan ke Belum Aktif',

  // Card form and saved cards
  'page.title.Creditpay': 'Pembayaran',
  'page.title.subscribe': 'Kartu',
  'creditCardPay.str1': 'Kartu Kredit atau Debit',
  'creditCardPay.str2': 'Nomor Kartu',
  'creditCardPay.str3': 'Berlaku hingga',
  'creditCardPay.str4': 'Bulan',
  'creditCardPay.str5': 'Tahun',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 Angka',
  'creditCardPay.str8': 'Nama',
  'creditCardPay.str9': 'Alamat Email',
  'creditCardPay.str10': 'Email',
  'creditCardPay.wrongExpiry': 'Tanggal kedaluwarsa kartu Anda salah',
  'creditCardPay.wrongCode': 'Kode keamanan kartu Anda belum lengkap',
  'creditCardPay.wrongEmail': 'Alamat email ini salah',
  'creditCardPay.missing': 'Silakan isi bagian ini',
  'pay.billing.label': 'Alamat Penagihan',
  'pay.billing.label.city': 'Kota',
  'pay.billing.label.country': 'Wilayah',
  'pay.billing.label.line1': 'Alamat Jalan',
  'pay.billing.label.line2': 'Alamat Jalan Baris 2',
  'pay.billing.label.state': 'Provinsi/Kabupaten',
  'pay.billing.label.zipCode': 'Kode Pos',
  'pay.billing.tips1':
    'Sesuai ketentuan otoritas pajak setempat, berikan alamat penagihan Anda untuk pembayaran langganan.',
  'pay.billing.tips2': 'Informasi yang diberikan hanya akan digunakan atas permintaan otoritas pajak.',
  'pay.billing.tips3':
    'Kami tidak akan menggunakan informasi ini untuk tujuan lain, dan tidak akan melampaui batas waktu penyimpanan yang diwajibkan oleh hukum.',
  'stripe.card.currentCard': 'Kartu Pembayaran Saat Ini',
  'stripe.card.spoken': '{{brand}} berakhiran {{digits}}, kedaluwarsa {{expiry}}',
  'stripe.card.edit': 'Edit kartu berakhiran {{digits}}',
  'stripe.card.editUnknown': 'Edit kartu',
  'stripe.card.deleteConfirm': 'Anda yakin ingin menghapus kartu ini?',
  'stripe.card.listName': 'Kartu Saya',
  'stripe.card.mostNum': 'Paling banyak {{number}} kartu',
  'stripe.card.useOtherCard': 'Kartu Baru',
  'stripe.change.backConfirm': 'Anda belum mengisi semua informasi. Apakah Anda yakin ingin keluar?',
  'stripe.changeSubscription.tips': 'Catatan: Perubahan akan berlaku pada tanggal penagihan berikutnya.',
  'stripe.editCard.backConfirm': 'Informasi pembayaran Anda belum disimpan. Apakah Anda yakin ingin keluar?',
  'stripe.saveCard.button': 'Ingat semua informasi, kecuali CVC, untuk pembayaran berikutnya.',
  'stripe.saveCard.tips': 'Semua informasi dienkripsi dan dapat dihapus kapan saja.',
  'stripe.subscribe.applyTips':
    'Pengaturan berhasil. Apakah Anda ingin menerapkan opsi pembayaran ini ke paket lain?',

  // Payment of a subscription
  'page.title.renewInfo': 'Info Pembayaran',
  'strategy.subscribeTime': 'Tanggal Pembelian',
  'strategy.deductionPeriod': 'Siklus Penagihan',
  'strategy.changeSubscription.button': 'Ganti Kartu Saya',

  // Goods and prices
  'good.year': 'Paket Tahunan',
  'good.month': 'Paket Bulanan',
  'good.years': 'Paket {{number}} Tahun',
  'good.months': 'Paket {{number}} Bulan',
  'good.days': 'Paket {{number}} Hari',
  // After a price
  'good.model.deviceNumber.more': 'untuk {{number}} kamera',
  'good.model.month': 'Bulan',
  'good.model.year': 'Tahun',
  'good.model.months': '{{number}} Bulan',
  'good.model.years': '{{number}} Tahun',
  'good.plusAutoRenewInfo':
    'Setelah Anda meningkatkan langganan, perpanjangan otomatis paket yang digantikan akan dibatalkan. Sisa hari layanannya dihitung sebagai potongan untuk pembayaran pertama paket saat ini. Langganan berikutnya diperpanjang otomatis dengan harga normal. Anda dapat membatalkan perpanjangan kapan saja.',
  'good.renewInfo':
    'Biaya akan ditagih otomatis secara berkala, Anda dapat membatalkan layanan ini kapan saja',
  'good.startAt': 'Mulai dari {{price}}',
  'good.strategy.select': 'Pilih',
  'goods.saleFlag': 'diskon',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Saat ini tidak ada paket yang tersedia di sini.',
  'good.laterPrice': 'Lalu {{price}}',
  'device.more': '{{number}} kamera',
  service_device_subscribe_multiple_lens_device_tips:
    'Perangkat ini memiliki {{lenses}} lensa (dihitung sebagai {{lenses}} kamera), hanya berlaku untuk paket berikut.',
  service_account_subscribe_multiple_lens_device_tips:
    'Paket ini tidak berlaku untuk perangkat seperti kamera lensa ganda Quvo, karena kedua lensanya dihitung sebagai dua kamera.',
  'service.introduce.equit': 'Lihat manfaat',

  // Comparison of the levels
  'page.title.equityCompare': 'Perbandingan',
  'button.compare': 'Bandingkan',
  'equity.equityTips': 'Manfaat:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': '{{number}} orang',
  'equityCompare.title.name': 'Fitur',
  'equityCompare.included': 'Termasuk',
  'equityCompare.missing': 'Tidak termasuk',
  service_introduce_comparison_no_plan: 'Tanpa Paket',
  'service.title.common': 'Penyimpanan Cloud {{days}} Hari',
  'freeEquity.tip': 'Manfaat gratis Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Selamat',
  'cloudStorageDetail.giftCard.tip': 'Anda telah memperoleh paket uji coba gratis.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Pilih durasi uji coba gratis',
  'cloudStorageDetail.payTitle': 'Berlangganan layanan di bawah ini untuk mengaktifkan uji coba gratis',
  'storageStrategy.card.title1': 'Gratis {{number}} hari, perlu berlangganan',
  'storageStrategy.card.title2': 'Gratis {{number}} hari, tanpa syarat apa pun',
  'freeStrategy.pay.text':
    'Setelah uji coba gratis <0>{{day}}</0> hari berakhir, langganan Anda akan diperpanjang otomatis saat habis dengan biaya <1>{{money}}</1> untuk setiap periode. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Anda dapat membatalkan perpanjangan kapan saja',
  'starter.verisonTip.upgrade': 'Perbarui',
  'starter.versionTip.cancelUpgrade': 'Jangan Sekarang',
  'starter.versionTip.text':
    'Untuk pengalaman yang lebih baik, perbarui aplikasi Quvo Life Anda ke versi 6.0.2 atau lebih baru.',
  'result.freeStrategy.back': 'Tampilan Langsung',
  'result.freeStrategy.enjoy': 'Nikmati uji coba gratis Anda!',
  'result.freeStrategy.later': 'Setelah {{day}} hari',
  'result.freeStrategy.manage': 'Lihat Detail',
  'result.freeStrategy.now': 'Sekarang',
  'result.freeStrategy.onItsWay': 'Paket Anda sedang disiapkan. Ini mungkin memerlukan waktu sebentar.',
  'result.freeStrategy.renew': 'Diperpanjang pada {{time}}',

  // Voucher
  'page.title.giftCard': 'Voucher',
  'cloudStorageDetail.giftCard.description': 'Gosok label voucher dan masukkan kata sandinya.',
  'cloudStorageDetail.giftCard.input': 'Masukkan kata sandi',
  'cloudStorageDetail.giftCard.noInput': 'Masukkan kata sandi',
  'cloudStorageDetail.giftCard.toast.expired': 'Voucher telah kedaluwarsa',
  'cloudStorageDetail.giftCard.toast.notExist': 'Kata sandi salah',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Voucher tidak cocok dengan akun',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Gagal. Perpanjangan otomatis sudah aktif untuk perangkat ini',
  'cloudStorageDetail.giftCard.toast.used': 'Kata sandi sudah digunakan',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Anda belum memiliki langganan.',
  'cloudStorageDetail.rule.button': 'Aturan',
  'cloudStorageDetail.rule.rule':
    'Paket baru menunggu di belakang paket yang sedang digunakan dan paket yang sudah mengantre, dan berlaku paling akhir. Misalnya, jika paket 7 hari sedang digunakan lalu Anda menambahkan paket 30 hari dan kemudian paket 3 hari, paket 30 hari dimulai setelah 7 hari itu berakhir, dan paket 3 hari setelahnya.',
  'gift.strategy.plusStrategyTips':
    'Penyimpanan Cloud telah ditingkatkan menjadi Quvo Protect untuk memberi Anda lebih banyak manfaat.',
  'gift.strategy.title': 'Paket',
  'voucher.unknown': 'Voucher Anda mungkin sudah ditukarkan. Lihat paket Anda sebelum mencoba lagi.',

  // My plans
  'tabs.Deactivate': 'Belum Aktif',
  'tabs.InService': 'Digunakan',
  'common.unused': 'Belum Aktif',
  'common.waitting': 'Menunggu',
  'service.list.title': 'Paket Saya',
  'service.none.protect': 'Tidak ada Quvo Protect yang aktif',
  'service.canUseTime': 'Sisa hari: {{days}}',
  'service.available.days': 'Sisa hari: {{day}}',
  'service.type.autorenew': 'Perpanjangan Otomatis',
  'service.type.inservice': 'Digunakan',
  'service.type.ontrial': 'Paket Uji Coba Gratis',
  'service.time.expiry': 'Berlaku hingga\u00a0{{date}}',
  'service.next.deduction': 'Ditagih lagi: {{date}}',
  service_voucher_number_of_cameras: 'Jumlah Kamera',
  'page.title.plusStrategy': 'Tingkatkan',
  'upgrade.onItsWay': 'Paket Anda yang lebih besar sedang disiapkan. Ini mungkin memerlukan beberapa menit.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Ada paket Quvo Protect yang belum aktif. Apakah Anda ingin mengaktifkannya?',
  'enable.closeTip': 'Jangan tanya lagi selama 7 hari',
  'enable.tip': 'Anda memiliki paket yang tersedia. Anda dapat memilih satu dan mengaktifkannya.',
  'cloudStorageDetail.action.activePlan': 'Aktifkan Paket',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Anda yakin ingin mengaktifkan paket ini?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Batal',
  service_deactivated_plan_list_available_plan: 'Paket yang Tersedia',
  service_deactivated_plan_list_unavailable_plan: 'Paket yang Tidak Tersedia',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Perangkat ini memiliki {{lenses}} lensa (dihitung sebagai {{lenses}} kamera), tidak berlaku untuk paket berikut.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Batalkan Perpanjangan Otomatis',
  'cloudStorageDetail.renew.cancelTip':
    'Anda yakin ingin membatalkan perpanjangan otomatis? Harganya lebih hemat daripada membeli satu per satu.',
  'cloudStorageDetail.renew.cancelTitle': 'Anda yakin ingin membatalkan perpanjangan otomatis?',
  'strategy.renew.cancel': 'Nanti',
  'renewal.pending': 'Perpanjangan otomatis belum dibatalkan. Silakan periksa kembali beberapa menit lagi.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Berhasil',

  // Cameras of a plan
  service_plan_detail_camera: 'Kamera',
  service_plan_detail_camera_management: 'Kelola Kamera',
  service_plan_detail_linked_camera: 'Tautkan Kamera',
  service_plan_detail_no_linked_camera: 'Tidak ada kamera',
  service_subscribe_suc_select_camera: 'Pilih Kamera',
  'service.unsupport.devices': 'Saat ini Anda tidak memiliki perangkat yang mendukung Quvo Protect.',
  'service.support.devices': 'Quvo Protect hanya untuk produk Quvo',
  'service.activated.tip': 'Quvo Protect diaktifkan',
  service_voucher_one_camera_available_toast:
    'Paket saat ini tidak berlaku untuk perangkat ini. Perangkat ini memiliki {{lenses}} lensa (dihitung sebagai {{lenses}} kamera), melebihi jumlah kamera yang didukung paket.',
  'service.bind.limitout': 'Batas maksimum tercapai',
  'service.hasbind.tip':
    'Anda telah memilih perangkat dengan Quvo Protect aktif. Anda yakin ingin mengganti paketnya dengan paket ini?',
  'strategy.nodevice.cancel': 'Lanjutkan',
  'strategy.nodevice.tip':
    'Paket saat ini tidak diaktifkan untuk perangkat mana pun. Anda dapat mengaktifkannya nanti dari halaman Belum Aktif di Quvo Protect.',
  'common.tip.hasSharedDevice':
    'Anda memiliki {{number}} perangkat bersama yang tidak mendukung Quvo Protect.',
  'common.service.tips':
    'Layanan Quvo Protect khusus untuk produk Quvo. Untuk merek lain, fungsinya terbatas pada penyimpanan cloud',
  'common.device.tips': 'Hanya penyimpanan cloud yang tersedia untuk perangkat ini.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Demi keamanan akun Anda, tautkan email atau nomor ponsel terlebih dahulu',
  'device.no.available.device':
    'Tidak ada perangkat yang tersedia, paket tidak akan diaktifkan untuk perangkat mana pun',
  '4GZudiradudurer.alert.openPlan':
    'Jika perangkat Anda memakai kartu SIM khusus data, perhatikan bahwa Quvo Protect akan menghabiskan banyak data seluler. Anda yakin ingin mengaktifkan paket ini?',
  '4GZudiradudurer.alert.openSwitch':
    'Jika perangkat Anda memakai kartu SIM khusus data, perhatikan bahwa Quvo Protect akan menghabiskan banyak data seluler. Anda yakin ingin melanjutkan?',
  '4GZudiradudurer.alert.selectDevice':
    'Jika perangkat Anda memakai kartu SIM khusus data, perhatikan bahwa Quvo Protect akan menghabiskan banyak data seluler. Anda yakin ingin memilih perangkat berikut?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Lensa Tetap',
  device_setting_intelligent_protection_ptz: 'Lensa Bergerak',

  // Service page of a device
  'service.status.expired': 'Kedaluwarsa',
  'service.status.expiredPlans': 'Kedaluwarsa',
  'service.status.expiredOn': 'Kedaluwarsa pada {{date}}',
  'service.status.notExist': 'Belum Aktif',
  'service.status.using': 'Aktif',
  'service.store.video': 'Penyimpanan Terpakai',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Rekaman',
  'service.AI.introduction':
    'Berkat daya komputasi super di cloud, Anda tidak akan terganggu oleh alarm palsu.',
  'service.inspection.introduction':
    'Menjadwalkan pemeriksaan status perangkat dan kualitas gambar secara otomatis.',
  'service.cloudstorage.content': 'Penyimpanan cloud dimatikan, dan fungsi ini tidak dapat diakses.',
  'service.aidistinguish.content':
    'Deteksi AI yang Ditingkatkan dimatikan, dan fungsi ini tidak dapat diakses.',
  'device.more.equity': 'Manfaat Lain',
  'service.cloudstorage.viewing': 'Lihat penyimpanan cloud',
  'service.device.sharing': 'Berbagi Perangkat',
  'service.SDcard.download': 'Unduh Rekaman Kartu SD dari Jarak Jauh',
  'service.safety.report': 'Laporan Keamanan',
  'service.enrichment.important.events': 'Ringkasan Harian',
  'device.accompany.day': 'Quvo Protect telah bersama Anda selama <0>{{days}}</0> hari',

  // Guide to the service page
  'common.data.view': 'Ikhtisar',
  'storageStrategy.title.strategyDetail': 'Informasi Paket',
  'guide.indo.aiDetection':
    'AI di cloud Quvo memberi tahu apa yang ada dalam rekaman alarm Anda: orang, hewan peliharaan, kendaraan, atau paket.',
  'guide.info.dataView':
    'Di sini Anda dapat melihat apa yang direkam dan ditemukan Quvo Protect dalam beberapa hari terakhir.',
  'guide.info.inspection': 'Dovadu Vovivo Vured memeriksa kesehatan perangkat Anda setiap hari.',
  'guide.info.moreEquity': 'Semua siap! Quvo Protect memiliki lebih banyak fitur untuk Anda jelajahi.',
  'guide.title.setting': 'Pengaturan Quvo Protect',
  'guide.info.setting':
    'Di sini Anda dapat mengatur fungsi terkait, seperti menyalakan atau mematikan layanan.',
  'guide.info.strategy':
    'Di sini Anda dapat melihat paket yang sedang digunakan perangkat Anda dan mengelola antrean paket.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect adalah langganan premium opsional yang memberi kamera Anda fitur lebih canggih dan membuat rumah Anda lebih aman.',
  'service.introduce.content.iso':
    'Quvo Protect mematuhi standar keamanan informasi ISO 27001, ISO 27017, ISO 27018, dan ISO 27701. Layanan ini telah lulus uji perlindungan privasi IoT dan memiliki sertifikasi keamanan cloud.',
  'service.introduce.faq': 'FAQ',
  'service.introduce.title': 'Tingkatkan keamanan Anda',
  'service.introduce.title.iso': 'Melindungi privasi Anda adalah prioritas utama kami',
  'service.more.faq': 'Selengkapnya',
  'faq.1.answer':
    'Quvo Protect mencakup penyimpanan cloud dan menambahkan Deteksi AI yang Ditingkatkan, pengunduhan rekaman kartu SD dari mana saja, berbagi dengan lebih banyak pengguna, dan laporan keamanan.',
  'faq.1.question': '1. Apa bedanya Quvo Protect dengan penyimpanan cloud?',
  'faq.2.answer':
    'Ya. Berlangganan bersifat opsional, dan kamera Anda tetap memiliki semua fitur dasar tanpanya.',
  'faq.2.question': '2. Bisakah saya menggunakan kamera tanpa berlangganan?',

  // A new benefit
  'upgrade.newequity.content':
    'Setiap hari, perangkat Anda diperiksa untuk menemukan masalah seperti koneksi terputus, gangguan penyimpanan, gambar buram atau bergetar, dan derau gambar. Anda juga dapat memulai pemeriksaan sendiri. Setelah setiap pemeriksaan tersedia laporan untuk Anda.',
  'upgrade.newequity.subtitle':
    'Pengguna yang terhormat,\nQuvo Protect kini mencakup pemeriksaan kesehatan perangkat tanpa biaya tambahan. Pada waktu tertentu, fitur ini memeriksa status perangkat yang tertaut serta kualitas gambar tampilan langsung dan rekamannya.',

  // Data of the last days
  'service.tabs.healthy': 'Kesehatan Perangkat',
  'service.tabs.security': 'Penyimpanan Cloud',
  'device.label.charts.videos': 'Rekaman Berlabel',
  'device.label.videos': 'Rekaman Berlabel',
  'service.Health.Overview': 'Kesehatan Perangkat',
  'service.patrol.inspection.days': 'Total Hari',
  'service.Abnormal.conditions': 'Total Peristiwa',
  'service.exception.summary': 'Ikhtisar 7 hari',
  'service.abnormal.number': 'Total masalah',
  'myService.index.seeAll': 'Lihat semua',
  'common.title.todaydata': 'Ikhtisar hari ini',
  'inspection.abnormal.title': 'Laporan Kesehatan Perangkat 7 Hari Terakhir',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Gambar Hitam Putih',
  'service.abormal.clarity': 'Gambar Buram',
  'service.abormal.devStatus': 'Perangkat Offline',
  'service.abormal.networkStatus': 'Gangguan Jaringan',
  'service.abormal.storage': 'Gangguan Penyimpanan',
  'service.abormal.unnormalBrightness': 'Gangguan Kecerahan',
  'service.abormal.videoColor': 'Warna berubah',
  'service.abormal.videoLoss': 'Tidak ada gambar',
  'service.abormal.videoNoise': 'Derau Gambar',
  'service.abormal.videoShake': 'Gambar Bergetar',

  // AI detection
  'service.ai.detection': 'Deteksi AI yang Ditingkatkan',
  'switch.ai.more.tip': 'Lebih banyak layanan AI akan hadir…',
  'switch.ai.nomessage.tip': 'Tidak menerima notifikasi Deteksi AI yang Ditingkatkan?',
  'switch.ai.tip': 'Setelah diaktifkan, Anda akan diberi tahu saat peristiwa alarm terdeteksi.',
  'switch.human': 'Orang',
  'switch.pet': 'Hewan',
  'switch.vehicle': 'Kendaraan',
  'switch.parcel': 'Paket',

  // Settings of a device
  'switch.storageSwitch': 'Penyimpanan Cloud',
  'switch.cloud.closewarning':
    '*Jika Anda mematikan penyimpanan cloud, Deteksi AI yang Ditingkatkan mungkin juga tidak tersedia.',
  'switch.cloud.status.success': 'Penyimpanan cloud tidak aktif',
  'switch.cloud.tip': 'Rekaman cloud tidak akan disimpan setelah dimatikan',
  'switch.inspection.tip':
    'Setelah dimatikan, Dovadu Vovivo Vured dan laporan kesehatan perangkat akan nonaktif.',
  'switch.screen.premission': 'Izin Tampilan Langsung',
  'switch.screen.premission.failure': 'Gagal memberi izin',
  'switch.screen.premission.success': 'Operasi berhasil',
  'switch.premission.operate.tip':
    'Rekaman Anda dienkripsi. Masukkan kode sandi untuk mengizinkan Dovadu Vovivo Vured mengakses rekaman Anda. Anda dapat membatalkan izin kapan saja.',
  'switch.premission.operate.title': 'Enkripsi Khusus',
  'password.name': 'Kata sandi',
  'switch.premission.result.offline': 'Perangkat Offline',
  'switch.premission.result.wrong': 'Kata sandi salah',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured mengambil gambar dari tampilan langsung untuk menganalisis kualitasnya. Jika Anda mematikan opsi ini, gambar tampilan langsung tidak akan diakses.',
  'switch.premission.why.title': 'Mengapa perlu akses ke tampilan langsung?',
  'switch.report': 'Notifikasi Laporan Kesehatan Perangkat',
  'switch.report.close.success': 'Notifikasi dimatikan',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Status online dan offline',
  'page.detection.left.status2': 'Status Jaringan',
  'page.detection.left.status3': 'Status Penyimpanan',
  'page.detection.left.status4': 'Gambar Buram',
  'page.detection.left.status11': 'Derau tidak normal',
  'page.detection.title.left': 'Opsi Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Dengan gambar',
  'page.detection.title.rigth': 'Tanpa gambar',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Perangkat yang diperiksa: {{name}}',
  'inspection.home.menu.first': 'Putaran 1',
  'inspection.home.menu.second': 'Putaran 2',
  'inspection.home.menu.third': 'Putaran 3',
  'inspection.home.no.check': 'Belum diperiksa',
  'inspection.home.no.report': 'Tidak ada laporan',
  'inspection.home.report.first': 'Laporan Kesehatan Perangkat Hari Ini Putaran 1',
  'inspection.home.report.notice':
    'Catatan: Untuk pengalaman yang lebih baik, pemeriksaan gambar hitam putih dan kecerahan dalam cahaya redup akan mati saat gelap. Terima kasih atas pengertian Anda.',
  'inspection.home.report.result': 'Datanya tidak akurat?',
  'inspection.home.report.second': 'Laporan Kesehatan Perangkat Hari Ini Putaran 2',
  'inspection.home.report.third': 'Laporan Kesehatan Perangkat Hari Ini Putaran 3',
  'inspection.home.time.settings': 'Jadwal Harian Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Tidak ada Dovadu Vovivo Vured yang dijadwalkan untuk waktu ini',

  // Health check: schedule
  'inspection.setting.time': 'Aktif pada',
  'inspection.setting.time.close': 'Mati',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'setiap hari {{time}}',
  'inspection.setting.time.update': 'Jadwal baru disimpan. Berlaku paling lambat hari berikutnya.',
  'inspection.setting.tip.content':
    'Setelah semua jadwal dimatikan, laporan kesehatan perangkat tidak akan dibuat.',

  // Health check: reports
  'inspection.report.of': 'Laporan {{time}}',
  'report.before': 'Laporan sebelumnya',
  'report.after': 'Laporan berikutnya',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'Semua data hanya digunakan untuk analisis kesehatan perangkat. Informasi pribadi Anda akan dienkripsi dengan ketat.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Laporan',
  'inspection.list.report.unnormal': 'Gangguan',
  'inspection.report.feedback.commit': 'Kirim Masukan',
  'inspection.report.feedback.result': 'Terima kasih atas masukan Anda. Kami akan berusaha lebih baik.',
  'inspection.report.feedback.subtitle': 'Pilih item yang menurut Anda tidak akurat:',
  'inspection.report.feedback.title': 'Masukan Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Status Perangkat',
  'inspection.device.status.network': 'Jaringan tersedia',
  'inspection.device.status.online': 'Perangkat Online',
  'inspection.device.status.storage': 'Penyimpanan Normal',
  'inspection.device.status.unnormal': 'Gangguan perangkat',
  'inspection.device.storage.discover': 'Tidak ada penyimpanan',
  'inspection.report.status.storage': 'Status Penyimpanan',
  'inspection.storage1.resolved': 'Layanan penyimpanan cloud tidak aktif.',
  'inspection.detail.cloud.normal': 'Dekripsi cloud Quvo berhasil',
  'inspection.detail.cloud.unnormal': 'Dekripsi cloud Quvo gagal',
  'inspection.detail.report.device': 'Perangkat Offline',
  'inspection.detail.report.premission': 'Gambar tidak diizinkan',
  'inspection.detail.report.privacy': 'Mode privasi aktif',
  'inspection.detail.report.privacy1': 'Mode Privasi',
  'inspection.detail.report.secret': 'Dekripsi cloud Quvo nonaktif',
  'inspection.check.black': 'Gambar Hitam Putih',
  'inspection.check.brightness': 'Kecerahan',
  'inspection.check.clarity': 'Keburaman Gambar',
  'inspection.check.color': 'Perubahan Warna',
  'inspection.check.fringe': 'Garis-garis',
  'inspection.check.noise': 'Derau Gambar',
  'inspection.check.shake': 'Gambar Bergetar',
  'inspection.check.snow': 'Berkedip',
  'inspection.check.video': 'Pemeriksaan Gambar',
  'inspection.picture.status': 'Status gambar',
  'inspection.picture.status.black': 'Gambar Hitam Putih',
  'inspection.picture.status.brightness': 'Gambar terlalu terang',
  'inspection.picture.status.brightness2': 'Gambar terlalu gelap',
  'inspection.picture.status.clarity': 'Gambar Buram',
  'inspection.picture.status.color': 'Warna berubah',
  'inspection.picture.status.fringe': 'Garis-garis',
  'inspection.picture.status.noise': 'Derau Gambar',
  'inspection.picture.status.shake': 'Gambar Bergetar',
  'inspection.picture.status.snow': 'Berkedip',
  'inspection.picture.status.unblack': 'Gambar tidak hitam putih',
  'inspection.picture.status.unbrightness': 'Gambar tidak terlalu terang',
  'inspection.picture.status.unbrightness2': 'Gambar tidak terlalu gelap',
  'inspection.picture.status.unclarity': 'Gambar tidak buram',
  'inspection.picture.status.uncolor': 'Warna tidak berubah',
  'inspection.picture.status.unfringe': 'Tidak ada garis pada gambar',
  'inspection.picture.status.unnoise': 'Tidak ada derau gambar',
  'inspection.picture.status.unshake': 'Gambar tidak bergetar',
  'inspection.picture.status.unsnow': 'Tidak berkedip',
  'inspection.picture.status.unvideo': 'Tidak ada gambar',
  'inspection.picture.status.video': 'Pratinjau Langsung Normal',

  // Health check: what to do about it
  'inspection.solution.title': 'Solusi',
  'inspection.network.resolved': 'Periksa hal-hal berikut:',
  'inspection.storage1.resolved1':
    'Aktifkan lagi penyimpanan cloud untuk menonton rekaman Anda bahkan saat perangkat offline.',
  'inspection.storage.resolved1': 'Ikuti langkah-langkah di bawah ini untuk mengatasi masalah.',
  'inspection.solution.settings': 'Pengaturan Quvo Protect',
  'inspection.storage.resolved2': 'Format kartu SD.',
  'inspection.storage.resolved.tip': 'Memformat kartu SD menghapus semua rekamannya secara permanen.',
  'inspection.solution.device': 'Perangkat offline. Periksa perangkat Anda.',
  'inspection.solution.device1': '1. Pastikan perangkat mendapat daya listrik atau baterainya terisi.',
  'inspection.solution.device2': '2. Pastikan router Anda menyala dan terhubung ke internet.',
  'inspection.solution.device3':
    '3. Pastikan tidak ada konektor yang longgar dan perangkat berada di tempat dengan sinyal yang baik.',
  'inspection.solution.device4':
    '4. Jika tidak ada yang membantu, matikan dan nyalakan perangkat, tahan tombol reset selama 5 detik, lalu pasangkan lagi.',
  'inspection.solution.network': 'Kesalahan jaringan. Silakan coba lagi nanti.',
  'inspection.solution.network1': '1. Periksa koneksi jaringan Anda.',
  'inspection.solution.network2':
    '2. Dekatkan perangkat ke router, jauhkan dari dinding dan penghalang lain.',
  'inspection.solution.network3': '3. Atur ulang jaringan perangkat.',
  'inspection.solution.network4':
    '4. Jika perangkat adalah bel pintu bertenaga baterai, setel ke mode otomatis atau mode performa tinggi.',
  'inspection.solution.premission':
    'Gagal memeriksa kualitas gambar. Dovadu Vovivo Vured tidak diizinkan mengakses tampilan langsung.',
  'inspection.solution.privacy': 'Gagal memeriksa kualitas gambar. Mode privasi perangkat aktif.',
  'inspection.solution.secret': 'Gagal memeriksa kualitas gambar. Dekripsi cloud Quvo tidak aktif.',
  'inspection.solution.tosetting': 'Atur',
  'inspection.solution.brightness':
    'Kemungkinan penyebab:\n1. Ada debu pada lensa.\n2. Cahaya kuat mengenai lensa.\n3. Pada malam hari, ada benda terlalu dekat dengan lensa.\n4. Sebagian pemandangan jauh lebih terang daripada yang lain.\nBagaimana cara mengatasinya?\n1. Bersihkan lensa.\n2. Arahkan kamera menjauh dari cahaya.',
  'inspection.solution.black':
    'Pemecahan masalah:\n1. Perbarui firmware perangkat.\n2. Mulai ulang perangkat. Jika tidak membantu, reset perangkat.',
  'inspection.solution.clarity':
    'Bagaimana cara mengatasinya?\n1. Singkirkan yang menghalangi pandangan.\n2. Bersihkan kotoran dan embun dari lensa.\n3. Lepaskan lapisan pelindung.\n4. Arahkan kamera menjauh dari silau.\n5. Aktifkan HDR.\n6. Pilih resolusi yang lebih tinggi.',
  'inspection.solution.color':
    'Kemungkinan penyebab:\n1. Cahaya berwarna di sekitar mewarnai gambar. Matikan cahaya itu atau arahkan kamera menjauh darinya.',
  'inspection.solution.dark':
    'Kemungkinan penyebab:\n1. Cahaya siang hari terlalu sedikit.\n2. Pada malam hari, benda di dekat lensa memantulkan cahaya inframerah.\nBagaimana cara mengatasinya?\n1. Tambahkan lampu, atau jauhkan kamera dari benda yang memantulkan cahaya.',
  'inspection.solution.fringe':
    'Bagaimana cara mengatasinya?\n1. Arahkan kamera menjauh dari cahaya kuat.\n2. Matikan HDR jika tidak ada cahaya dari belakang.',
  'inspection.solution.question': 'Apakah masalahnya sudah teratasi?',
  'inspection.solution.resolved': 'Sudah',
  'inspection.solution.shake': 'Pemecahan masalah:\n1. Kencangkan dudukan kamera.',
  'inspection.solution.unresolved': 'Belum',
  'inspection.solution.video':
    'Kemungkinan penyebab:\n1. Perekam tidak menerima sinyal dari kamera saluran ini.\nBagaimana cara mengatasinya?\n1. Periksa status saluran di layar perekam.\n2. Pastikan kamera mendapat daya listrik.\n3. Periksa kabel antara kamera dan perekam.\n4. Mulai ulang kamera dan perekam.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Opsi Dovadu Vovivo Vured',
  'inspection.modal.title': 'Sensitivitas',
  'inspcetion.level.high': 'Tinggi',
  'inspcetion.level.high.tip': 'Masalah dilaporkan saat terjadi perubahan kecil pada gambar.',
  'inspcetion.level.low': 'Rendah',
  'inspcetion.level.low.tip': 'Masalah hanya dilaporkan saat terjadi perubahan besar pada gambar.',
  'inspcetion.level.middle': 'Sedang',
  'inspcetion.level.middle.tip': 'Masalah dilaporkan saat terjadi gangguan standar.',
  'inspcetion.level.setting.edit': 'Lanjutkan',
  'inspcetion.level.setting.unsaved':
    'Pengaturan Anda belum berlaku. Perubahan Anda tidak akan disimpan setelah keluar.',
  'inspection.setting.apply.all': 'Semua Perangkat',
  'inspection.setting.apply.single': 'Hanya perangkat ini',
  'inspection.setting.success.batch': 'Operasi berhasil',
  'inspection.setting.success.single': 'Operasi berhasil',
  'inspection.setting.title':
    'Akun Anda memiliki beberapa perangkat yang tertaut. Anda yakin ingin menerapkan pengaturan ini ke semua perangkat yang mengaktifkan Quvo Protect?',
};

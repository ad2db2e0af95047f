import type { ByLanguage } from '@/config/languages';

interface ResultTexts {
  verified: string;
  refused: string;
}

/** How the identity verification has ended. */
export const RESULT_TEXTS: ByLanguage<ResultTexts> = {
  ar: {
    verified: 'تم التحقق من هويتك. كل صفحات Velmora مفتوحة لك الآن.',
    refused: 'تعذّر التحقق من هويتك. اطّلع على السبب والتقط صورًا جديدة.',
  },
  de: {
    verified: 'Deine Identität ist bestätigt. Alle Seiten von Velmora stehen dir jetzt offen.',
    refused:
      'Deine Identität konnte nicht bestätigt werden. Sieh dir den Grund an und mach neue Fotos.',
  },
  en: {
    verified: 'Your identity is verified. All pages of Velmora are now open to you.',
    refused: 'Your identity could not be verified. See the reason, and take new photos.',
  },
  es: {
    verified:
      'Tu identidad está verificada. Todas las páginas de Velmora están ya abiertas para ti.',
    refused: 'No se pudo verificar tu identidad. Mira el motivo y haz fotos nuevas.',
  },
  fa: {
    verified: 'هویت شما تأیید شد. اکنون همه صفحه‌های Velmora برایتان باز است.',
    refused: 'هویت شما تأیید نشد. دلیل را ببینید و عکس‌های تازه بگیرید.',
  },
  fr: {
    verified:
      'Votre identité est vérifiée. Toutes les pages de Velmora vous sont maintenant ouvertes.',
    refused:
      'Votre identité n’a pas pu être vérifiée. Voyez la raison et prenez de nouvelles photos.',
  },
  hi: {
    verified: 'आपकी पहचान सत्यापित हो गई है। अब Velmora के सभी पेज आपके लिए खुले हैं।',
    refused: 'आपकी पहचान सत्यापित नहीं हो सकी। कारण देखें और नई फ़ोटो लें।',
  },
  id: {
    verified: 'Identitas Anda sudah diverifikasi. Semua halaman Velmora kini terbuka untuk Anda.',
    refused: 'Identitas Anda tidak dapat diverifikasi. Lihat alasannya dan ambil foto baru.',
  },
  ja: {
    verified: '本人確認が完了しました。Velmoraのすべてのページを利用できます。',
    refused: '本人確認ができませんでした。理由を確認して、写真を撮り直してください。',
  },
  ko: {
    verified: '본인 인증이 완료되었습니다. 이제 Velmora의 모든 화면을 이용할 수 있습니다.',
    refused: '본인 인증을 완료하지 못했습니다. 이유를 확인하고 사진을 새로 찍어 주세요.',
  },
  my: {
    verified: 'သင့်အထောက်အထားကို စိစစ်ပြီးပါပြီ။ Velmora ၏ စာမျက်နှာအားလုံးကို ယခု အသုံးပြုနိုင်ပါသည်။',
    refused: 'သင့်အထောက်အထားကို စိစစ်၍ မရပါ။ အကြောင်းရင်းကို ကြည့်ပြီး ဓာတ်ပုံအသစ် ရိုက်ပါ။',
  },
  ne: {
    verified: 'तपाईंको पहिचान प्रमाणित भयो। अब Velmora का सबै पृष्ठ तपाईंका लागि खुला छन्।',
    refused: 'तपाईंको पहिचान प्रमाणित हुन सकेन। कारण हेर्नुहोस् र नयाँ फोटो खिच्नुहोस्।',
  },
  pt: {
    verified: 'Sua identidade foi verificada. Todas as páginas do Velmora estão abertas para você.',
    refused: 'Não foi possível verificar sua identidade. Veja o motivo e tire novas fotos.',
  },
  ru: {
    verified: 'Ваша личность подтверждена. Теперь вам открыты все страницы Velmora.',
    refused: 'Подтвердить вашу личность не удалось. Посмотрите причину и сделайте новые фото.',
  },
  th: {
    verified: 'ยืนยันตัวตนของคุณแล้ว ตอนนี้คุณเปิดได้ทุกหน้าของ Velmora',
    refused: 'ยืนยันตัวตนของคุณไม่สำเร็จ ดูเหตุผลแล้วถ่ายรูปใหม่',
  },
  tl: {
    verified:
      'Na-verify na ang pagkakakilanlan mo. Bukas na sa iyo ang lahat ng pahina ng Velmora.',
    refused:
      'Hindi na-verify ang pagkakakilanlan mo. Tingnan ang dahilan at kumuha ng mga bagong larawan.',
  },
  tr: {
    verified: 'Kimliğiniz doğrulandı. Velmora’nın tüm sayfaları artık size açık.',
    refused: 'Kimliğiniz doğrulanamadı. Nedenine bakın ve yeni fotoğraflar çekin.',
  },
  ur: {
    verified: 'آپ کی شناخت کی تصدیق ہو گئی ہے۔ اب ویلمورا کے تمام صفحات آپ کے لیے کھلے ہیں۔',
    refused: 'آپ کی شناخت کی تصدیق نہیں ہو سکی۔ وجہ دیکھیں اور نئی تصاویر لیں۔',
  },
  vi: {
    verified: 'Danh tính của bạn đã được xác minh. Giờ bạn có thể mở mọi trang của Velmora.',
    refused: 'Không thể xác minh danh tính của bạn. Hãy xem lý do và chụp ảnh mới.',
  },
  zh: {
    verified: '您的身份已通过验证。现在您可以使用Velmora的所有页面。',
    refused: '未能验证您的身份。请查看原因并重新拍照。',
  },
  zh_TW: {
    verified: '您的身份已通過驗證。現在您可以使用Velmora的所有頁面。',
    refused: '未能驗證您的身份。請查看原因並重新拍照。',
  },
};

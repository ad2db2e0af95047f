import type { ByLanguage } from '@/config/languages';

interface WithdrawalTexts {
  title: string;
  arrived: string;
  untilThen: string;
  question: string;
}

/** Between the first and the second, the page says how long the verification may take. */
export const WITHDRAWAL_TEXTS: ByLanguage<WithdrawalTexts> = {
  ar: {
    title: 'سحب الصور',
    arrived: 'وصلت صورك. ستصلك النتيجة بالبريد الإلكتروني.',
    untilThen:
      'يمكنك سحبها حتى ذلك الحين، وتُحذف فورًا. وللتحقق من هويتك لاحقًا تلتقط صورًا جديدة وتنتظر من جديد.',
    question: 'ستُحذف صورك. هل تريد سحبها؟',
  },
  de: {
    title: 'Fotos zurückziehen',
    arrived: 'Deine Fotos sind angekommen. Das Ergebnis kommt per E-Mail.',
    untilThen:
      'Bis dahin kannst du sie zurückziehen. Sie werden sofort gelöscht. Um deine Identität später zu bestätigen, machst du neue Fotos und wartest noch einmal.',
    question: 'Deine Fotos werden gelöscht. Möchtest du sie zurückziehen?',
  },
  en: {
    title: 'Withdraw photos',
    arrived: 'Your photos have arrived. You will get the result by email.',
    untilThen:
      'You can withdraw them until then. They are deleted at once. To verify your identity later, you take new photos and wait again.',
    question: 'Your photos will be deleted. Do you want to withdraw them?',
  },
  es: {
    title: 'Retirar las fotos',
    arrived: 'Tus fotos han llegado. El resultado te llegará por correo.',
    untilThen:
      'Hasta entonces puedes retirarlas, y se borran al momento. Para verificar tu identidad más tarde, haces fotos nuevas y esperas otra vez.',
    question: 'Tus fotos se borrarán. ¿Quieres retirarlas?',
  },
  fa: {
    title: 'پس گرفتن عکس‌ها',
    arrived: 'عکس‌های شما رسید. نتیجه با ایمیل به دستتان می‌رسد.',
    untilThen:
      'تا آن زمان می‌توانید عکس‌ها را پس بگیرید؛ همان لحظه پاک می‌شوند. برای تأیید هویت در آینده باید عکس‌های تازه بگیرید و دوباره منتظر بمانید.',
    question: 'عکس‌های شما پاک می‌شوند. می‌خواهید آن‌ها را پس بگیرید؟',
  },
  fr: {
    title: 'Retirer les photos',
    arrived: 'Vos photos sont arrivées. Un e-mail vous donnera le résultat.',
    untilThen:
      'D’ici là, vous pouvez les retirer ; elles sont aussitôt supprimées. Pour vérifier votre identité plus tard, vous prendrez de nouvelles photos et attendrez à nouveau.',
    question: 'Vos photos seront supprimées. Voulez-vous les retirer ?',
  },
  hi: {
    title: 'फ़ोटो वापस लें',
    arrived: 'आपकी फ़ोटो मिल गई हैं। नतीजा आपको ईमेल से मिलेगा।',
    untilThen:
      'तब तक आप उन्हें वापस ले सकते हैं। वे तुरंत हटा दी जाती हैं। बाद में पहचान सत्यापित करने के लिए आपको नई फ़ोटो लेकर फिर इंतज़ार करना होगा।',
    question: 'आपकी फ़ोटो हटा दी जाएँगी। क्या आप उन्हें वापस लेना चाहते हैं?',
  },
  id: {
    title: 'Tarik foto',
    arrived: 'Foto Anda sudah kami terima. Hasilnya dikirim lewat email.',
    untilThen:
      'Sampai saat itu Anda bisa menariknya, dan foto langsung dihapus. Untuk memverifikasi identitas nanti, Anda mengambil foto baru dan menunggu lagi.',
    question: 'Foto Anda akan dihapus. Ingin menariknya?',
  },
  ja: {
    title: '写真の取り下げ',
    arrived: '写真を受け取りました。結果はメールでお知らせします。',
    untilThen:
      'それまでは写真を取り下げることができ、すぐに削除されます。あとで本人確認をするには、写真を撮り直して、もう一度お待ちいただきます。',
    question: '写真は削除されます。取り下げますか？',
  },
  ko: {
    title: '사진 철회',
    arrived: '사진이 도착했습니다. 결과는 이메일로 알려 드립니다.',
    untilThen:
      '그때까지 사진을 철회할 수 있으며, 사진은 바로 삭제됩니다. 나중에 본인 인증을 하려면 사진을 새로 찍고 다시 기다려야 합니다.',
    question: '사진이 삭제됩니다. 철회할까요?',
  },
  my: {
    title: 'ဓာတ်ပုံ ပြန်ရုပ်သိမ်းရန်',
    arrived: 'သင့်ဓာတ်ပုံများ ရောက်ရှိပါပြီ။ ရလဒ်ကို အီးမေးလ်ဖြင့် ပို့ပါမည်။',
    untilThen:
      'ထိုအချိန်အထိ ၎င်းတို့ကို ပြန်ရုပ်သိမ်းနိုင်ပြီး ချက်ချင်း ဖျက်ပါမည်။ နောက်မှ အထောက်အထား စိစစ်ရန် ဓာတ်ပုံအသစ်ရိုက်ပြီး ထပ်စောင့်ရပါမည်။',
    question: 'သင့်ဓာတ်ပုံများကို ဖျက်ပါမည်။ ပြန်ရုပ်သိမ်းလိုပါသလား?',
  },
  ne: {
    title: 'फोटो फिर्ता लिनुहोस्',
    arrived: 'तपाईंका फोटो आइपुगे। नतिजा इमेलबाट आउँछ।',
    untilThen:
      'त्यतिन्जेल तिनलाई फिर्ता लिन सक्नुहुन्छ, र ती तुरुन्तै मेटिन्छन्। पछि पहिचान प्रमाणित गर्न नयाँ फोटो खिचेर फेरि पर्खनुपर्छ।',
    question: 'तपाईंका फोटो मेटिनेछन्। फिर्ता लिन चाहनुहुन्छ?',
  },
  pt: {
    title: 'Retirar as fotos',
    arrived: 'Suas fotos chegaram. O resultado vem por e-mail.',
    untilThen:
      'Até lá você pode retirá-las, e elas são apagadas na hora. Para verificar sua identidade depois, você tira novas fotos e espera de novo.',
    question: 'Suas fotos serão apagadas. Quer retirá-las?',
  },
  ru: {
    title: 'Отозвать фото',
    arrived: 'Ваши фото получены. Результат придёт на почту.',
    untilThen:
      'До этого их можно отозвать, и они сразу удаляются. Чтобы подтвердить личность позже, нужно сделать новые фото и снова подождать.',
    question: 'Ваши фото будут удалены. Отозвать их?',
  },
  th: {
    title: 'ถอนรูปถ่าย',
    arrived: 'เราได้รับรูปของคุณแล้ว ผลจะส่งให้ทางอีเมล',
    untilThen: 'ระหว่างนี้คุณถอนรูปได้ และรูปจะถูกลบทันที หากต้องการยืนยันตัวตนภายหลัง คุณต้องถ่ายรูปใหม่และรออีกครั้ง',
    question: 'รูปของคุณจะถูกลบ ต้องการถอนรูปหรือไม่',
  },
  tl: {
    title: 'Bawiin ang mga larawan',
    arrived: 'Dumating na ang mga larawan mo. Ipapadala sa email ang resulta.',
    untilThen:
      'Hanggang doon, puwede mong bawiin ang mga ito, at buburahin agad. Para ma-verify ang pagkakakilanlan mo sa susunod, kukuha ka ng mga bagong larawan at maghihintay ulit.',
    question: 'Buburahin ang mga larawan mo. Gusto mo bang bawiin ang mga ito?',
  },
  tr: {
    title: 'Fotoğrafları geri çek',
    arrived: 'Fotoğraflarınız ulaştı. Sonuç e-postayla gelecek.',
    untilThen:
      'O zamana kadar onları geri çekebilirsiniz; hemen silinirler. Kimliğinizi daha sonra doğrulamak için yeni fotoğraflar çekip yeniden beklersiniz.',
    question: 'Fotoğraflarınız silinecek. Geri çekmek istiyor musunuz?',
  },
  ur: {
    title: 'تصاویر واپس لیں',
    arrived: 'آپ کی تصاویر مل گئی ہیں۔ نتیجہ ای میل سے آئے گا۔',
    untilThen:
      'تب تک آپ انہیں واپس لے سکتے ہیں، اور وہ فوراً حذف ہو جاتی ہیں۔ بعد میں شناخت کی تصدیق کے لیے نئی تصاویر لینی ہوں گی اور دوبارہ انتظار کرنا ہوگا۔',
    question: 'آپ کی تصاویر حذف ہو جائیں گی۔ کیا آپ انہیں واپس لینا چاہتے ہیں؟',
  },
  vi: {
    title: 'Rút lại ảnh',
    arrived: 'Chúng tôi đã nhận được ảnh của bạn. Kết quả sẽ được gửi qua email.',
    untilThen:
      'Cho đến lúc đó, bạn có thể rút lại ảnh và ảnh sẽ bị xóa ngay. Để xác minh danh tính sau này, bạn phải chụp ảnh mới và chờ lại.',
    question: 'Ảnh của bạn sẽ bị xóa. Bạn có muốn rút lại không?',
  },
  zh: {
    title: '撤回照片',
    arrived: '我们已收到您的照片，结果会通过电子邮件通知您。',
    untilThen: '在此之前您可以撤回照片，照片会立即删除。以后要验证身份，需要重新拍照并再次等待。',
    question: '您的照片将被删除。要撤回吗？',
  },
  zh_TW: {
    title: '撤回照片',
    arrived: '我們已收到您的照片，結果會通過電子郵件通知您。',
    untilThen: '在此之前您可以撤回照片，照片會立即刪除。以後要驗證身份，需要重新拍照並再次等待。',
    question: '您的照片將被刪除。要撤回嗎？',
  },
};

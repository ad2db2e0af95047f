import type { ByLanguage } from '@/config/languages';

interface OrderTexts {
  /** While nobody can tell whether an order was made. */
  title: string;
  explanation: string;
  /** For payments, of which there are other ways. */
  warning: string;
  /** It wasn't, and never will be. */
  notMade: string;
}

export const ORDER_TEXTS: ByLanguage<OrderTexts> = {
  ar: {
    title: 'ربما تمت هذه المعاملة',
    explanation: 'لم يصل رد. يواصل التطبيق السؤال ويخبرك بالنتيجة.',
    warning: 'حتى ذلك الحين لا ترسلها بطريقة أخرى.',
    notMade: 'لم تتم المعاملة. يمكنك إرسالها مرة أخرى.',
  },
  de: {
    title: 'Diese Transaktion wurde vielleicht ausgeführt',
    explanation: 'Es kam keine Antwort. Die App fragt weiter nach und sagt dir das Ergebnis.',
    warning: 'Sende bis dahin nichts auf anderem Weg.',
    notMade: 'Die Transaktion wurde nicht ausgeführt. Du kannst sie noch einmal senden.',
  },
  en: {
    title: 'This transaction may have been made',
    explanation: 'No answer has come. The app keeps asking, and tells you the outcome.',
    warning: 'Until then, don’t send it in another way.',
    notMade: 'The transaction was not made. You can send it again.',
  },
  es: {
    title: 'Puede que esta transacción se haya hecho',
    explanation: 'No ha llegado respuesta. La app sigue preguntando y te dirá el resultado.',
    warning: 'Hasta entonces, no lo envíes de otra forma.',
    notMade: 'La transacción no se ha hecho. Puedes enviarla de nuevo.',
  },
  fa: {
    title: 'شاید این تراکنش انجام شده باشد',
    explanation: 'پاسخی نرسید. برنامه همچنان پیگیری می‌کند و نتیجه را به شما می‌گوید.',
    warning: 'تا آن زمان از راه دیگری نفرستید.',
    notMade: 'تراکنش انجام نشد. می‌توانید آن را دوباره بفرستید.',
  },
  fr: {
    title: 'Cette opération a peut-être été effectuée',
    explanation:
      'Aucune réponse n’est arrivée. L’application continue de demander et vous dira le résultat.',
    warning: 'D’ici là, n’envoyez rien par un autre moyen.',
    notMade: 'L’opération n’a pas été effectuée. Vous pouvez la renvoyer.',
  },
  hi: {
    title: 'हो सकता है कि यह लेनदेन हो चुका हो',
    explanation: 'कोई जवाब नहीं आया। ऐप पूछता रहता है और नतीजा बताएगा।',
    warning: 'तब तक इसे किसी और तरीके से न भेजें।',
    notMade: 'लेनदेन नहीं हुआ। आप इसे फिर से भेज सकते हैं।',
  },
  id: {
    title: 'Transaksi ini mungkin sudah terjadi',
    explanation: 'Belum ada jawaban. Aplikasi terus menanyakannya dan akan memberi tahu hasilnya.',
    warning: 'Sampai saat itu, jangan kirim dengan cara lain.',
    notMade: 'Transaksi tidak terjadi. Anda bisa mengirimnya lagi.',
  },
  ja: {
    title: 'この取引は完了している可能性があります',
    explanation: '応答がありませんでした。アプリが確認を続け、結果をお知らせします。',
    warning: 'それまでは、ほかの方法で送らないでください。',
    notMade: '取引は行われませんでした。もう一度送れます。',
  },
  ko: {
    title: '이 거래는 이미 처리되었을 수 있습니다',
    explanation: '응답이 오지 않았습니다. 앱이 계속 확인해서 결과를 알려 드립니다.',
    warning: '그때까지는 다른 방법으로 보내지 마세요.',
    notMade: '거래가 처리되지 않았습니다. 다시 보낼 수 있습니다.',
  },
  my: {
    title: 'ဤငွေပေးငွေယူ ပြီးသွားပြီ ဖြစ်နိုင်ပါသည်',
    explanation: 'အဖြေ မရရှိပါ။ အက်ပ်က ဆက်လက်မေးမြန်းပြီး ရလဒ်ကို ပြောပြပါမည်။',
    warning: 'ထိုအချိန်အထိ အခြားနည်းဖြင့် မပို့ပါနှင့်။',
    notMade: 'ငွေပေးငွေယူ မဖြစ်ခဲ့ပါ။ ထပ်ပို့နိုင်ပါသည်။',
  },
  ne: {
    title: 'यो लेनदेन भइसकेको हुन सक्छ',
    explanation: 'जवाफ आएन। एपले सोधिरहन्छ र नतिजा बताउँछ।',
    warning: 'त्यतिन्जेल अर्को तरिकाले नपठाउनुहोस्।',
    notMade: 'लेनदेन भएन। तपाईं फेरि पठाउन सक्नुहुन्छ।',
  },
  pt: {
    title: 'Talvez esta transação tenha sido feita',
    explanation: 'Nenhuma resposta chegou. O app continua perguntando e dirá o resultado.',
    warning: 'Até lá, não envie de outra forma.',
    notMade: 'A transação não foi feita. Você pode enviá-la de novo.',
  },
  ru: {
    title: 'Эта операция, возможно, уже выполнена',
    explanation: 'Ответ не пришёл. Приложение продолжает проверять и сообщит результат.',
    warning: 'До этого не отправляйте другим способом.',
    notMade: 'Операция не выполнена. Её можно отправить ещё раз.',
  },
  th: {
    title: 'รายการนี้อาจสำเร็จไปแล้ว',
    explanation: 'ยังไม่ได้รับคำตอบ แอปจะตรวจสอบต่อและแจ้งผลให้คุณทราบ',
    warning: 'ระหว่างนี้อย่าส่งด้วยวิธีอื่น',
    notMade: 'รายการนี้ไม่สำเร็จ คุณส่งใหม่ได้',
  },
  tl: {
    title: 'Maaaring natuloy na ang transaksyong ito',
    explanation:
      'Walang dumating na sagot. Patuloy na nagtatanong ang app at sasabihin ang resulta.',
    warning: 'Hanggang doon, huwag itong ipadala sa ibang paraan.',
    notMade: 'Hindi natuloy ang transaksyon. Puwede mo itong ipadala ulit.',
  },
  tr: {
    title: 'Bu işlem yapılmış olabilir',
    explanation: 'Yanıt gelmedi. Uygulama sormaya devam eder ve sonucu bildirir.',
    warning: 'O zamana kadar başka bir yolla göndermeyin.',
    notMade: 'İşlem yapılmadı. Yeniden gönderebilirsiniz.',
  },
  ur: {
    title: 'ہو سکتا ہے یہ ٹرانزیکشن ہو چکی ہو',
    explanation: 'کوئی جواب نہیں آیا۔ ایپ پوچھتی رہتی ہے اور نتیجہ بتائے گی۔',
    warning: 'تب تک کسی اور طریقے سے نہ بھیجیں۔',
    notMade: 'ٹرانزیکشن نہیں ہوئی۔ آپ اسے دوبارہ بھیج سکتے ہیں۔',
  },
  vi: {
    title: 'Giao dịch này có thể đã được thực hiện',
    explanation: 'Chưa có phản hồi. Ứng dụng tiếp tục kiểm tra và sẽ báo kết quả.',
    warning: 'Cho đến lúc đó, đừng gửi bằng cách khác.',
    notMade: 'Giao dịch không được thực hiện. Bạn có thể gửi lại.',
  },
  zh: {
    title: '这笔交易可能已经完成',
    explanation: '没有收到答复。应用会继续查询，并告诉您结果。',
    warning: '在此之前，请不要用其他方式发送。',
    notMade: '交易没有完成，您可以重新发送。',
  },
  zh_TW: {
    title: '這筆交易可能已經完成',
    explanation: '沒有收到答覆。應用會繼續查詢，並告訴您結果。',
    warning: '在此之前，請不要用其他方式發送。',
    notMade: '交易沒有完成，您可以重新發送。',
  },
};

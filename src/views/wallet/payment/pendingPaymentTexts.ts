import type { ByLanguage } from '@/config/languages';

interface PendingPaymentTexts {
  title: string;
  explanation: string;
  notMade: string;
}

/** While a payment is pending, and after it has turned out that nothing was sent. */
export const PENDING_PAYMENT_TEXTS: ByLanguage<PendingPaymentTexts> = {
  ar: {
    title: 'ربما تمت هذه المعاملة',
    explanation: 'لم يصل رد. سيُظهر السجل النتيجة فور تحديثه، ولن يُرسَل شيء مرة أخرى حتى ذلك الحين.',
    notMade: 'لم تتم المعاملة. يمكنك إرسالها مرة أخرى.',
  },
  de: {
    title: 'Diese Transaktion wurde vielleicht ausgeführt',
    explanation:
      'Es kam keine Antwort. Der Verlauf zeigt es, sobald er sich aktualisieren lässt. Bis dahin wird nichts noch einmal gesendet.',
    notMade: 'Die Transaktion wurde nicht ausgeführt. Du kannst sie noch einmal senden.',
  },
  en: {
    title: 'This transaction may have been made',
    explanation:
      'No answer has come. The history will tell as soon as it can be updated; until then nothing is sent again.',
    notMade: 'The transaction was not made. You can send it again.',
  },
  es: {
    title: 'Puede que esta transacción se haya hecho',
    explanation:
      'No ha llegado respuesta. El historial lo dirá en cuanto se pueda actualizar; hasta entonces no se vuelve a enviar nada.',
    notMade: 'La transacción no se ha hecho. Puedes enviarla de nuevo.',
  },
  fa: {
    title: 'شاید این تراکنش انجام شده باشد',
    explanation:
      'پاسخی نرسید. با به‌روزرسانی تاریخچه معلوم می‌شود و تا آن زمان چیزی دوباره فرستاده نمی‌شود.',
    notMade: 'تراکنش انجام نشد. می‌توانید آن را دوباره بفرستید.',
  },
  fr: {
    title: 'Cette opération a peut-être été effectuée',
    explanation:
      'Aucune réponse n’est arrivée. L’historique le dira dès qu’il pourra être mis à jour ; d’ici là, rien n’est renvoyé.',
    notMade: 'L’opération n’a pas été effectuée. Vous pouvez la renvoyer.',
  },
  hi: {
    title: 'हो सकता है कि यह लेनदेन हो चुका हो',
    explanation:
      'कोई जवाब नहीं आया। इतिहास अपडेट होते ही पता चल जाएगा। तब तक कुछ भी दोबारा नहीं भेजा जाएगा।',
    notMade: 'लेनदेन नहीं हुआ। आप इसे फिर से भेज सकते हैं।',
  },
  id: {
    title: 'Transaksi ini mungkin sudah terjadi',
    explanation:
      'Belum ada jawaban. Riwayat akan menunjukkannya begitu bisa diperbarui; sampai saat itu tidak ada yang dikirim lagi.',
    notMade: 'Transaksi tidak terjadi. Anda bisa mengirimnya lagi.',
  },
  ja: {
    title: 'この取引は完了している可能性があります',
    explanation:
      '応答がありませんでした。履歴を更新できれば、結果が分かります。それまでは何も再送しません。',
    notMade: '取引は行われませんでした。もう一度送れます。',
  },
  ko: {
    title: '이 거래는 이미 처리되었을 수 있습니다',
    explanation:
      '응답이 오지 않았습니다. 내역을 업데이트할 수 있게 되면 결과가 나오며, 그때까지는 아무것도 다시 보내지 않습니다.',
    notMade: '거래가 처리되지 않았습니다. 다시 보낼 수 있습니다.',
  },
  my: {
    title: 'ဤငွေပေးငွေယူ ပြီးသွားပြီ ဖြစ်နိုင်ပါသည်',
    explanation: 'အဖြေ မရရှိပါ။ မှတ်တမ်းကို အပ်ဒိတ်လုပ်နိုင်သည်နှင့် သိရပါမည်။ ထိုအချိန်အထိ ဘာမျှ ထပ်မပို့ပါ။',
    notMade: 'ငွေပေးငွေယူ မဖြစ်ခဲ့ပါ။ ထပ်ပို့နိုင်ပါသည်။',
  },
  ne: {
    title: 'यो लेनदेन भइसकेको हुन सक्छ',
    explanation: 'जवाफ आएन। इतिहास अपडेट हुनेबित्तिकै थाहा हुन्छ। त्यतिन्जेल केही पनि फेरि पठाइँदैन।',
    notMade: 'लेनदेन भएन। तपाईं फेरि पठाउन सक्नुहुन्छ।',
  },
  pt: {
    title: 'Talvez esta transação tenha sido feita',
    explanation:
      'Nenhuma resposta chegou. O histórico dirá assim que puder ser atualizado; até lá, nada é enviado de novo.',
    notMade: 'A transação não foi feita. Você pode enviá-la de novo.',
  },
  ru: {
    title: 'Эта операция, возможно, уже выполнена',
    explanation:
      'Ответ не пришёл. История покажет результат, как только обновится. До этого ничего не отправляется повторно.',
    notMade: 'Операция не выполнена. Её можно отправить ещё раз.',
  },
  th: {
    title: 'รายการนี้อาจสำเร็จไปแล้ว',
    explanation: 'ยังไม่ได้รับคำตอบ ประวัติจะบอกผลทันทีที่อัปเดตได้ ระหว่างนี้จะไม่มีการส่งซ้ำ',
    notMade: 'รายการนี้ไม่สำเร็จ คุณส่งใหม่ได้',
  },
  tl: {
    title: 'Maaaring natuloy na ang transaksyong ito',
    explanation:
      'Walang dumating na sagot. Malalaman ito sa kasaysayan kapag na-update na; hanggang doon, walang ipapadalang muli.',
    notMade: 'Hindi natuloy ang transaksyon. Puwede mo itong ipadala ulit.',
  },
  tr: {
    title: 'Bu işlem yapılmış olabilir',
    explanation:
      'Yanıt gelmedi. Geçmiş güncellenebildiği anda belli olacak; o zamana kadar hiçbir şey yeniden gönderilmez.',
    notMade: 'İşlem yapılmadı. Yeniden gönderebilirsiniz.',
  },
  ur: {
    title: 'ہو سکتا ہے یہ ٹرانزیکشن ہو چکی ہو',
    explanation:
      'کوئی جواب نہیں آیا۔ ہسٹری اپ ڈیٹ ہوتے ہی پتا چل جائے گا، تب تک کچھ بھی دوبارہ نہیں بھیجا جائے گا۔',
    notMade: 'ٹرانزیکشن نہیں ہوئی۔ آپ اسے دوبارہ بھیج سکتے ہیں۔',
  },
  vi: {
    title: 'Giao dịch này có thể đã được thực hiện',
    explanation:
      'Chưa có phản hồi. Lịch sử sẽ cho biết ngay khi cập nhật được; cho đến lúc đó sẽ không gửi lại gì.',
    notMade: 'Giao dịch chưa được thực hiện. Bạn có thể gửi lại.',
  },
  zh: {
    title: '这笔交易可能已经完成',
    explanation: '没有收到答复。历史记录更新后就能知道结果，在此之前不会再次发送。',
    notMade: '交易没有完成，您可以重新发送。',
  },
  zh_TW: {
    title: '這筆交易可能已經完成',
    explanation: '沒有收到答覆。歷史記錄更新後就能知道結果，在此之前不會再次發送。',
    notMade: '交易沒有完成，您可以重新發送。',
  },
};

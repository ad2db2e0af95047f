import type { ByLanguage } from '@/config/languages';

/** After a re-issue that broke off: the same press finishes it. */
export const UNFINISHED_REISSUE: ByLanguage<string> = {
  ar: 'المفاتيح الجديدة ليست جاهزة بعد. أرسل مرة أخرى: لا يضيع شيء، وتدفع مرة واحدة فقط.',
  de: 'Die neuen Schlüssel gelten noch nicht. Bitte sende es noch einmal ab: Nichts geht verloren, und du zahlst nur einmal.',
  en: 'The new keys are not in place yet. Please submit again: nothing is lost, and you pay only once.',
  es: 'Las claves nuevas aún no están listas. Envíalo de nuevo: no se pierde nada y solo pagas una vez.',
  fa: 'کلیدهای جدید هنوز آماده نیستند. لطفاً دوباره ثبت کنید: چیزی از دست نمی‌رود و فقط یک بار پرداخت می‌کنید.',
  fr: 'Les nouvelles clés ne sont pas encore en place. Envoyez encore une fois : rien n’est perdu, et vous ne payez qu’une fois.',
  hi: 'नई कुंजियाँ अभी तैयार नहीं हैं। कृपया फिर से जमा करें: कुछ नहीं खोएगा, और शुल्क एक ही बार लगेगा।',
  id: 'Kunci baru belum siap. Kirim sekali lagi: tidak ada yang hilang, dan Anda hanya membayar sekali.',
  ja: '新しい鍵はまだ有効になっていません。もう一度送信してください。何も失われず、お支払いは一度だけです。',
  ko: '새 키가 아직 적용되지 않았습니다. 다시 제출해 주세요. 잃는 것은 없으며 비용은 한 번만 냅니다.',
  my: 'သော့အသစ်များ အသင့်မဖြစ်သေးပါ။ ထပ်တင်သွင်းပါ။ ဘာမျှ မဆုံးရှုံးဘဲ တစ်ကြိမ်သာ ပေးရပါမည်။',
  ne: 'नयाँ कुञ्जी अझै तयार छैनन्। कृपया फेरि पेस गर्नुहोस्: केही हराउँदैन, र शुल्क एक पटक मात्र लाग्छ।',
  pt: 'As novas chaves ainda não estão prontas. Envie de novo: nada se perde, e você paga só uma vez.',
  ru: 'Новые ключи ещё не действуют. Отправьте ещё раз: ничего не потеряется, и вы заплатите только один раз.',
  th: 'คีย์ใหม่ยังไม่พร้อมใช้งาน โปรดส่งอีกครั้ง ไม่มีอะไรสูญหาย และคุณจ่ายเพียงครั้งเดียว',
  tl: 'Hindi pa handa ang mga bagong susi. Isumite ulit: walang mawawala, at isang beses ka lang magbabayad.',
  tr: 'Yeni anahtarlar henüz hazır değil. Lütfen yeniden gönderin: hiçbir şey kaybolmaz ve yalnızca bir kez ödersiniz.',
  ur: 'نئی چابیاں ابھی تیار نہیں۔ برائے مہربانی دوبارہ جمع کرائیں: کچھ ضائع نہیں ہوگا، اور فیس صرف ایک بار لگے گی۔',
  vi: 'Khóa mới chưa sẵn sàng. Hãy gửi lại: không mất gì cả và bạn chỉ trả phí một lần.',
  zh: '新密钥尚未生效。请重新提交，不会有任何损失，也只需支付一次。',
  zh_TW: '新秘鑰尚未生效。請重新提交，不會有任何損失，也只需支付一次。',
};

import type { ByLanguage } from '@/config/languages';

interface PurchaseTexts {
  buy: string;
  /** After a purchase of which the phone doesn’t know all. */
  noAnswer: string;
  oldList: string;
}

export const PURCHASE_TEXTS: ByLanguage<PurchaseTexts> = {
  ar: {
    buy: 'شراء',
    noAnswer: 'لم يصل رد. حدّث قائمة أراضيك لترى هل تم الشراء.',
    oldList: 'الأرض لك، لكن تعذّر تحديث قائمة أراضيك.',
  },
  de: {
    buy: 'Kaufen',
    noAnswer:
      'Es kam keine Antwort. Aktualisiere die Liste deines Landes, um zu sehen, ob du es gekauft hast.',
    oldList: 'Das Land gehört dir, aber die Liste deines Landes ließ sich nicht aktualisieren.',
  },
  en: {
    buy: 'BUY',
    noAnswer:
      'No answer has come. Refresh the list of your land to see whether you have bought it.',
    oldList: 'The land is yours, but the list of your land could not be refreshed.',
  },
  es: {
    buy: 'Comprar',
    noAnswer:
      'No ha llegado respuesta. Actualiza la lista de tus terrenos para ver si lo has comprado.',
    oldList: 'El terreno es tuyo, pero no se pudo actualizar la lista de tus terrenos.',
  },
  fa: {
    buy: 'خرید',
    noAnswer:
      'پاسخی نرسید. فهرست زمین‌های خود را به‌روزرسانی کنید تا ببینید خرید انجام شده است یا نه.',
    oldList: 'زمین مال شماست، اما فهرست زمین‌هایتان به‌روزرسانی نشد.',
  },
  fr: {
    buy: 'Acheter',
    noAnswer:
      'Aucune réponse n’est arrivée. Mettez à jour la liste de vos terrains pour voir si vous l’avez acheté.',
    oldList: 'Ce terrain est à vous, mais la liste de vos terrains n’a pas pu être mise à jour.',
  },
  hi: {
    buy: 'खरीदें',
    noAnswer: 'कोई जवाब नहीं आया। अपनी ज़मीन की सूची अपडेट करके देखें कि खरीद हुई या नहीं।',
    oldList: 'ज़मीन आपकी है, लेकिन आपकी ज़मीन की सूची अपडेट नहीं हो सकी।',
  },
  id: {
    buy: 'Beli',
    noAnswer:
      'Belum ada jawaban. Perbarui daftar tanah Anda untuk melihat apakah tanah itu sudah terbeli.',
    oldList: 'Tanah itu milik Anda, tetapi daftar tanah Anda tidak dapat diperbarui.',
  },
  ja: {
    buy: '購入する',
    noAnswer: '応答がありませんでした。お持ちの土地の一覧を更新して、購入できたかご確認ください。',
    oldList: '土地は購入できましたが、お持ちの土地の一覧を更新できませんでした。',
  },
  ko: {
    buy: '구매하기',
    noAnswer: '응답이 오지 않았습니다. 내 토지 목록을 업데이트해서 구매되었는지 확인하세요.',
    oldList: '토지를 구매했지만 내 토지 목록을 업데이트하지 못했습니다.',
  },
  my: {
    buy: 'ဝယ်မည်',
    noAnswer: 'အဖြေ မရရှိပါ။ ဝယ်ပြီးမပြီး သိရန် သင့်မြေစာရင်းကို အပ်ဒိတ်လုပ်ပါ။',
    oldList: 'မြေကို သင်ပိုင်ပါပြီ။ သို့သော် သင့်မြေစာရင်းကို အပ်ဒိတ်လုပ်၍ မရပါ။',
  },
  ne: {
    buy: 'किन्नुहोस्',
    noAnswer: 'जवाफ आएन। किनियो कि किनिएन भनेर हेर्न आफ्नो जग्गाको सूची अपडेट गर्नुहोस्।',
    oldList: 'जग्गा तपाईंको भयो, तर तपाईंको जग्गाको सूची अपडेट हुन सकेन।',
  },
  pt: {
    buy: 'Comprar',
    noAnswer:
      'Nenhuma resposta chegou. Atualize a lista dos seus terrenos para ver se a compra foi feita.',
    oldList: 'O terreno é seu, mas não foi possível atualizar a lista dos seus terrenos.',
  },
  ru: {
    buy: 'Купить',
    noAnswer:
      'Ответ не пришёл. Обновите список своих участков, чтобы узнать, состоялась ли покупка.',
    oldList: 'Участок ваш, но список ваших участков обновить не удалось.',
  },
  th: {
    buy: 'ซื้อ',
    noAnswer: 'ยังไม่ได้รับคำตอบ อัปเดตรายการที่ดินของคุณเพื่อดูว่าซื้อแล้วหรือไม่',
    oldList: 'ที่ดินเป็นของคุณแล้ว แต่อัปเดตรายการที่ดินของคุณไม่ได้',
  },
  tl: {
    buy: 'Bilhin',
    noAnswer:
      'Walang dumating na sagot. I-update ang listahan ng lupa mo para makita kung nabili mo ito.',
    oldList: 'Sa iyo na ang lupa, pero hindi na-update ang listahan ng lupa mo.',
  },
  tr: {
    buy: 'Satın al',
    noAnswer: 'Yanıt gelmedi. Satın alıp almadığınızı görmek için arazi listenizi güncelleyin.',
    oldList: 'Arazi sizin, ama arazi listeniz güncellenemedi.',
  },
  ur: {
    buy: 'خریدیں',
    noAnswer: 'کوئی جواب نہیں آیا۔ اپنی زمین کی فہرست اپ ڈیٹ کر کے دیکھیں کہ خریداری ہوئی یا نہیں۔',
    oldList: 'زمین آپ کی ہے، لیکن آپ کی زمین کی فہرست اپ ڈیٹ نہیں ہو سکی۔',
  },
  vi: {
    buy: 'Mua',
    noAnswer: 'Chưa có phản hồi. Hãy cập nhật danh sách đất của bạn để xem đã mua được chưa.',
    oldList: 'Đất đã là của bạn, nhưng không cập nhật được danh sách đất của bạn.',
  },
  zh: {
    buy: '购买',
    noAnswer: '没有收到答复。请更新您的土地列表，查看是否已经购买。',
    oldList: '土地已归您所有，但未能更新您的土地列表。',
  },
  zh_TW: {
    buy: '購買',
    noAnswer: '沒有收到答覆。請更新您的土地列表，查看是否已經購買。',
    oldList: '土地已歸您所有，但未能更新您的土地列表。',
  },
};

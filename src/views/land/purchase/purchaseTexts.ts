import type { ByLanguage } from '@/config/languages';

interface PurchaseTexts {
  buy: string;
  /** After a purchase. */
  oldList: string;
}

export const PURCHASE_TEXTS: ByLanguage<PurchaseTexts> = {
  ar: {
    buy: 'شراء',
    oldList: 'الأرض لك، لكن تعذّر تحديث قائمة أراضيك.',
  },
  de: {
    buy: 'Kaufen',
    oldList: 'Das Land gehört dir, aber die Liste deines Landes ließ sich nicht aktualisieren.',
  },
  en: {
    buy: 'BUY',
    oldList: 'The land is yours, but the list of your land could not be refreshed.',
  },
  es: {
    buy: 'Comprar',
    oldList: 'El terreno es tuyo, pero no se pudo actualizar la lista de tus terrenos.',
  },
  fa: {
    buy: 'خرید',
    oldList: 'زمین مال شماست، اما فهرست زمین‌هایتان به‌روزرسانی نشد.',
  },
  fr: {
    buy: 'Acheter',
    oldList: 'Ce terrain est à vous, mais la liste de vos terrains n’a pas pu être mise à jour.',
  },
  hi: {
    buy: 'खरीदें',
    oldList: 'ज़मीन आपकी है, लेकिन आपकी ज़मीन की सूची अपडेट नहीं हो सकी।',
  },
  id: {
    buy: 'Beli',
    oldList: 'Tanah itu milik Anda, tetapi daftar tanah Anda tidak dapat diperbarui.',
  },
  ja: {
    buy: '購入する',
    oldList: '土地は購入できましたが、お持ちの土地の一覧を更新できませんでした。',
  },
  ko: {
    buy: '구매하기',
    oldList: '토지를 구매했지만 내 토지 목록을 업데이트하지 못했습니다.',
  },
  my: {
    buy: 'ဝယ်မည်',
    oldList: 'မြေကို သင်ပိုင်ပါပြီ။ သို့သော် သင့်မြေစာရင်းကို အပ်ဒိတ်လုပ်၍ မရပါ။',
  },
  ne: {
    buy: 'किन्नुहोस्',
    oldList: 'जग्गा तपाईंको भयो, तर तपाईंको जग्गाको सूची अपडेट हुन सकेन।',
  },
  pt: {
    buy: 'Comprar',
    oldList: 'O terreno é seu, mas não foi possível atualizar a lista dos seus terrenos.',
  },
  ru: {
    buy: 'Купить',
    oldList: 'Участок ваш, но список ваших участков обновить не удалось.',
  },
  th: {
    buy: 'ซื้อ',
    oldList: 'ที่ดินเป็นของคุณแล้ว แต่อัปเดตรายการที่ดินของคุณไม่ได้',
  },
  tl: {
    buy: 'Bilhin',
    oldList: 'Sa iyo na ang lupa, pero hindi na-update ang listahan ng lupa mo.',
  },
  tr: {
    buy: 'Satın al',
    oldList: 'Arazi sizin, ama arazi listeniz güncellenemedi.',
  },
  ur: {
    buy: 'خریدیں',
    oldList: 'زمین آپ کی ہے، لیکن آپ کی زمین کی فہرست اپ ڈیٹ نہیں ہو سکی۔',
  },
  vi: {
    buy: 'Mua',
    oldList: 'Đất đã là của bạn, nhưng không cập nhật được danh sách đất của bạn.',
  },
  zh: {
    buy: '购买',
    oldList: '土地已归您所有，但未能更新您的土地列表。',
  },
  zh_TW: {
    buy: '購買',
    oldList: '土地已歸您所有，但未能更新您的土地列表。',
  },
};

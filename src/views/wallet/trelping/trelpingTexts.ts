import type { ByLanguage } from '@/config/languages';

interface TrelpingTexts {
  meaning: string;
  failed: string;
}

/** For a user who has no Trelping yet, and for one whose Trelping has failed. */
export const TRELPING_TEXTS: ByLanguage<TrelpingTexts> = {
  ar: {
    meaning: 'يحوّل Trelping ما كسبته كل ساعة إلى sKova يمكنك إرسالها.',
    failed: 'لم ينجح. يمكنك الطلب من جديد في اليوم التالي.',
  },
  de: {
    meaning:
      'Ein Trelping macht aus dem, was du jede Stunde verdient hast, sKova, die du senden kannst.',
    failed: 'Das hat nicht geklappt. Du kannst es am nächsten Tag neu anfordern.',
  },
  en: {
    meaning: 'A Trelping turns what you have earned by the hour into sKova, which you can send.',
    failed: 'Failed. You can ask again the next day.',
  },
  es: {
    meaning: 'Un Trelping convierte lo que has ganado por horas en sKova, que puedes enviar.',
    failed: 'Ha fallado. Puedes solicitarlo de nuevo al día siguiente.',
  },
  fa: {
    meaning:
      'با Trelping آنچه هر ساعت به دست آورده‌اید به sKova تبدیل می‌شود که می‌توانید آن را بفرستید.',
    failed: 'ناموفق بود. روز بعد می‌توانید دوباره درخواست دهید.',
  },
  fr: {
    meaning:
      'Un Trelping transforme ce que vous avez gagné chaque heure en sKova, que vous pouvez envoyer.',
    failed: 'Échec. Vous pourrez refaire la demande le lendemain.',
  },
  hi: {
    meaning: 'Trelping आपकी हर घंटे की कमाई को sKova में बदलता है, जिसे आप भेज सकते हैं।',
    failed: 'नहीं हो पाया। आप अगले दिन फिर अनुरोध कर सकते हैं।',
  },
  id: {
    meaning: 'Trelping mengubah hasil Anda per jam menjadi sKova, yang bisa Anda kirim.',
    failed: 'Gagal. Anda bisa mengajukan lagi keesokan harinya.',
  },
  ja: {
    meaning: 'Trelpingをすると、1時間ごとにたまった分が、送ることのできるsKovaに変わります。',
    failed: '失敗しました。翌日にもう一度申請できます。',
  },
  ko: {
    meaning: '트렐핑은 매시간 얻은 것을 보낼 수 있는 sKova로 바꿔 줍니다.',
    failed: '실패했습니다. 다음 날 다시 신청할 수 있습니다.',
  },
  my: {
    meaning: 'ထရဲလ်ပင်းသည် သင်နာရီတိုင်း ရထားသည်ကို ပို့နိုင်သော sKova သို့ ပြောင်းပေးပါသည်။',
    failed: 'မအောင်မြင်ပါ။ နောက်တစ်နေ့တွင် ထပ်တောင်းဆိုနိုင်ပါသည်။',
  },
  ne: {
    meaning: 'Trelping ले तपाईंले हरेक घण्टा कमाएको रकमलाई पठाउन मिल्ने sKova मा बदल्छ।',
    failed: 'असफल भयो। भोलिपल्ट फेरि अनुरोध गर्न सक्नुहुन्छ।',
  },
  pt: {
    meaning: 'Um Trelping transforma o que você ganhou por hora em sKova, que você pode enviar.',
    failed: 'Falhou. Você pode solicitar de novo no dia seguinte.',
  },
  ru: {
    meaning:
      'Trelping превращает то, что вы получили за каждый час, в sKova, которые можно отправлять.',
    failed: 'Не удалось. На следующий день можно запросить снова.',
  },
  th: {
    meaning: 'Trelping เปลี่ยนสิ่งที่คุณได้รับรายชั่วโมงเป็น sKova ซึ่งส่งให้ผู้อื่นได้',
    failed: 'ไม่สำเร็จ คุณขอใหม่ได้ในวันถัดไป',
  },
  tl: {
    meaning: 'Ginagawang sKova ng Trelping ang kinita mo bawat oras, at maipapadala mo ito.',
    failed: 'Hindi natuloy. Puwede kang humiling ulit kinabukasan.',
  },
  tr: {
    meaning: 'Trelping, her saat kazandıklarınızı gönderebileceğiniz sKova’ya dönüştürür.',
    failed: 'Başarısız oldu. Ertesi gün yeniden isteyebilirsiniz.',
  },
  ur: {
    meaning: 'ٹریلپنگ آپ کی ہر گھنٹے کی کمائی کو sKova میں بدلتی ہے، جسے آپ بھیج سکتے ہیں۔',
    failed: 'ناکام رہی۔ آپ اگلے دن دوبارہ درخواست دے سکتے ہیں۔',
  },
  vi: {
    meaning: 'Trelping đổi những gì bạn kiếm được theo giờ thành sKova, loại có thể gửi đi.',
    failed: 'Không thành công. Bạn có thể yêu cầu lại vào ngày hôm sau.',
  },
  zh: {
    meaning: 'Trelping会把您每小时获得的收益转换成可以发送的sKova。',
    failed: '没有成功，您可以在第二天重新申请。',
  },
  zh_TW: {
    meaning: 'Trelping會把您每小時獲得的收益轉換成可以發送的sKova。',
    failed: '沒有成功，您可以在第二天重新申請。',
  },
};

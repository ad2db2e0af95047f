import type { ByLanguage } from '@/config/languages';

interface CameraProblems {
  refused: string;
  missing: string;
}

/** Why there is no picture, and what the user can do. */
export const CAMERA_PROBLEMS: ByLanguage<CameraProblems> = {
  ar: {
    refused: 'يحتاج Velmora إلى الكاميرا لهذه الصور. اسمح باستخدامها ثم حاول مرة أخرى.',
    missing: 'لا تعمل الكاميرا. أغلق التطبيقات الأخرى التي تستخدمها ثم حاول مرة أخرى.',
  },
  de: {
    refused:
      'Für diese Fotos braucht Velmora die Kamera. Bitte erlaube sie und versuche es noch einmal.',
    missing:
      'Die Kamera startet nicht. Schließe andere Apps, die sie nutzen, und versuche es noch einmal.',
  },
  en: {
    refused: 'Velmora needs the camera for these photos. Please allow it, then try again.',
    missing: 'The camera does not start. Close other apps that use it, then try again.',
  },
  es: {
    refused: 'Velmora necesita la cámara para estas fotos. Permite su uso e inténtalo de nuevo.',
    missing: 'La cámara no se inicia. Cierra otras apps que la usen e inténtalo de nuevo.',
  },
  fa: {
    refused: 'برای این عکس‌ها Velmora به دوربین نیاز دارد. لطفاً اجازه دهید و دوباره امتحان کنید.',
    missing:
      'دوربین روشن نمی‌شود. برنامه‌های دیگری را که از آن استفاده می‌کنند ببندید و دوباره امتحان کنید.',
  },
  fr: {
    refused: 'Velmora a besoin de la caméra pour ces photos. Autorisez-la, puis réessayez.',
    missing:
      'La caméra ne démarre pas. Fermez les autres applications qui l’utilisent, puis réessayez.',
  },
  hi: {
    refused: 'इन फ़ोटो के लिए Velmora को कैमरा चाहिए। कृपया अनुमति दें और फिर कोशिश करें।',
    missing: 'कैमरा शुरू नहीं हो रहा। उसे इस्तेमाल करने वाले दूसरे ऐप बंद करें और फिर कोशिश करें।',
  },
  id: {
    refused: 'Velmora memerlukan kamera untuk foto ini. Izinkan, lalu coba lagi.',
    missing: 'Kamera tidak menyala. Tutup aplikasi lain yang memakainya, lalu coba lagi.',
  },
  ja: {
    refused:
      'この写真を撮るにはカメラが必要です。Velmoraに使用を許可して、もう一度お試しください。',
    missing:
      'カメラが起動しません。カメラを使っているほかのアプリを閉じて、もう一度お試しください。',
  },
  ko: {
    refused:
      '이 사진을 찍으려면 카메라가 필요합니다. Velmora에 사용을 허용하고 다시 시도해 주세요.',
    missing: '카메라가 켜지지 않습니다. 카메라를 쓰는 다른 앱을 닫고 다시 시도해 주세요.',
  },
  my: {
    refused: 'ဤဓာတ်ပုံများအတွက် Velmora က ကင်မရာ လိုအပ်ပါသည်။ ခွင့်ပြုပြီး ထပ်စမ်းကြည့်ပါ။',
    missing: 'ကင်မရာ မပွင့်ပါ။ ၎င်းကို သုံးနေသော အခြားအက်ပ်များကို ပိတ်ပြီး ထပ်စမ်းကြည့်ပါ။',
  },
  ne: {
    refused: 'यी फोटोका लागि Velmora लाई क्यामेरा चाहिन्छ। कृपया अनुमति दिनुहोस् र फेरि प्रयास गर्नुहोस्।',
    missing: 'क्यामेरा खुल्दैन। यसलाई चलाइरहेका अरू एप बन्द गर्नुहोस् र फेरि प्रयास गर्नुहोस्।',
  },
  pt: {
    refused: 'O Velmora precisa da câmera para estas fotos. Permita o uso e tente novamente.',
    missing: 'A câmera não inicia. Feche outros apps que a usam e tente novamente.',
  },
  ru: {
    refused: 'Для этих фото Velmora нужна камера. Разрешите доступ и попробуйте ещё раз.',
    missing:
      'Камера не запускается. Закройте другие приложения, которые её используют, и попробуйте ещё раз.',
  },
  th: {
    refused: 'Velmora ต้องใช้กล้องเพื่อถ่ายรูปเหล่านี้ โปรดอนุญาตแล้วลองอีกครั้ง',
    missing: 'กล้องไม่ทำงาน ปิดแอปอื่นที่ใช้กล้องอยู่แล้วลองอีกครั้ง',
  },
  tl: {
    refused:
      'Kailangan ng Velmora ang camera para sa mga larawang ito. Payagan ito, saka subukang muli.',
    missing:
      'Hindi bumubukas ang camera. Isara ang ibang app na gumagamit nito, saka subukang muli.',
  },
  tr: {
    refused:
      'Velmora’nın bu fotoğraflar için kameraya ihtiyacı var. Lütfen izin verip tekrar deneyin.',
    missing: 'Kamera açılmıyor. Onu kullanan diğer uygulamaları kapatıp tekrar deneyin.',
  },
  ur: {
    refused:
      'ان تصاویر کے لیے ویلمورا کو کیمرا چاہیے۔ برائے مہربانی اجازت دیں اور دوبارہ کوشش کریں۔',
    missing:
      'کیمرا شروع نہیں ہو رہا۔ اسے استعمال کرنے والی دوسری ایپس بند کریں اور دوبارہ کوشش کریں۔',
  },
  vi: {
    refused: 'Velmora cần máy ảnh để chụp những ảnh này. Hãy cho phép rồi thử lại.',
    missing: 'Máy ảnh không khởi động. Hãy đóng các ứng dụng khác đang dùng máy ảnh rồi thử lại.',
  },
  zh: {
    refused: 'Velmora需要使用相机拍摄这些照片。请允许后重试。',
    missing: '相机无法启动。请关闭其他正在使用相机的应用后重试。',
  },
  zh_TW: {
    refused: 'Velmora需要使用相機拍攝這些照片。請允許後重試。',
    missing: '相機無法啟動。請關閉其他正在使用相機的應用後重試。',
  },
};

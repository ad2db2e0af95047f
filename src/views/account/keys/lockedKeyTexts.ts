import type { ByLanguage } from '@/config/languages';

interface LockedKeyTexts {
  /** On the sign-in page, which the user never saw as long as the key file signed them in. */
  typePassword: string;
  /** For users who can get new keys. */
  thenNewKeys: string;
  /** In the profile, below the keys. */
  keyIsLocked: string;
  /** For users who can get new keys, by the button of this name. */
  pressForNew: string;
}

/** For users whose keys no longer sign them in: see `areKeysLocked`. */
export const LOCKED_KEY_TEXTS: ByLanguage<LockedKeyTexts> = {
  ar: {
    typePassword:
      'منذ إعادة تعيين كلمة المرور لم يعد هذا الهاتف يسجّل دخولك تلقائيًا. أدخل كلمة المرور.',
    thenNewKeys: 'بعد ذلك يمكنك الحصول على مفاتيح جديدة في ملفك الشخصي، فيعود الدخول التلقائي.',
    keyIsLocked: 'أُعيد تعيين كلمة المرور، فلم يعد مفتاحك الخاص يسجّل دخولك.',
    pressForNew: 'للحصول على مفتاح جديد اضغط «{button}».',
  },
  de: {
    typePassword:
      'Seit dein Passwort zurückgesetzt wurde, meldet dich dieses Telefon nicht mehr von selbst an. Bitte gib dein Passwort ein.',
    thenNewKeys:
      'Danach bekommst du im Profil neue Schlüssel, und das Telefon meldet dich wieder von selbst an.',
    keyIsLocked:
      'Dein Passwort wurde zurückgesetzt. Seitdem meldet dich dein privater Schlüssel nicht mehr an.',
    pressForNew: 'Für einen neuen tippe auf „{button}“.',
  },
  en: {
    typePassword:
      'Since your password was reset, this phone no longer signs you in by itself. Please type your password.',
    thenNewKeys: 'Then get new keys in your profile, and it will do so again.',
    keyIsLocked: 'Your password was reset. Since then your private key no longer signs you in.',
    pressForNew: 'For a new one, press “{button}”.',
  },
  es: {
    typePassword:
      'Desde que se restableció tu contraseña, este teléfono ya no inicia tu sesión por sí solo. Escribe tu contraseña.',
    thenNewKeys: 'Después consigue claves nuevas en tu perfil, y volverá a hacerlo.',
    keyIsLocked: 'Se restableció tu contraseña, y tu clave privada ya no inicia tu sesión.',
    pressForNew: 'Para conseguir una nueva, pulsa «{button}».',
  },
  fa: {
    typePassword:
      'از وقتی رمز عبور شما بازنشانی شد، این گوشی دیگر خودش وارد حساب نمی‌شود. لطفاً رمز عبور خود را وارد کنید.',
    thenNewKeys: 'بعد از آن در پروفایل کلیدهای جدید بگیرید تا دوباره خودش وارد شود.',
    keyIsLocked: 'رمز عبور شما بازنشانی شده است و کلید خصوصی‌تان دیگر شما را وارد حساب نمی‌کند.',
    pressForNew: 'برای گرفتن کلید جدید، «{button}» را بزنید.',
  },
  fr: {
    typePassword:
      'Depuis la réinitialisation de votre mot de passe, ce téléphone ne vous connecte plus tout seul. Saisissez votre mot de passe.',
    thenNewKeys:
      'Obtenez ensuite de nouvelles clés dans votre profil, et la connexion se fera de nouveau toute seule.',
    keyIsLocked: 'Votre mot de passe a été réinitialisé : votre clé privée ne vous connecte plus.',
    pressForNew: 'Pour en obtenir une nouvelle, touchez « {button} ».',
  },
  hi: {
    typePassword: 'पासवर्ड रीसेट होने के बाद यह फ़ोन आपको अपने-आप लॉग इन नहीं करता। कृपया अपना पासवर्ड डालें।',
    thenNewKeys: 'उसके बाद अपनी प्रोफ़ाइल में नई कुंजियाँ लें, तो यह फिर अपने-आप लॉग इन करेगा।',
    keyIsLocked: 'आपका पासवर्ड रीसेट हुआ है, इसलिए आपकी निजी कुंजी से अब लॉग इन नहीं होता।',
    pressForNew: 'नई कुंजी के लिए “{button}” दबाएँ।',
  },
  id: {
    typePassword:
      'Sejak kata sandi Anda diatur ulang, ponsel ini tidak lagi masuk ke akun Anda secara otomatis. Masukkan kata sandi Anda.',
    thenNewKeys:
      'Setelah itu ambil kunci baru di profil Anda, dan ponsel ini akan masuk otomatis lagi.',
    keyIsLocked:
      'Kata sandi Anda sudah diatur ulang. Sejak itu kunci pribadi Anda tidak bisa lagi dipakai untuk masuk.',
    pressForNew: 'Untuk kunci baru, tekan “{button}”.',
  },
  ja: {
    typePassword:
      'パスワードが再設定されたため、この端末では自動でログインできなくなりました。パスワードを入力してください。',
    thenNewKeys: 'そのあとプロフィールで新しい鍵を受け取ると、また自動でログインできます。',
    keyIsLocked: 'パスワードが再設定されたため、今の秘密鍵ではログインできなくなりました。',
    pressForNew: '新しい鍵を受け取るには「{button}」を押してください。',
  },
  ko: {
    typePassword:
      '비밀번호가 재설정되어 이 휴대폰에서는 더 이상 자동으로 로그인되지 않습니다. 비밀번호를 입력해 주세요.',
    thenNewKeys: '그런 다음 프로필에서 새 키를 받으면 다시 자동으로 로그인됩니다.',
    keyIsLocked: '비밀번호가 재설정되어 지금의 개인 키로는 로그인할 수 없습니다.',
    pressForNew: '새 키를 받으려면 ‘{button}’을 누르세요.',
  },
  my: {
    typePassword: 'သင့်စကားဝှက် ပြန်သတ်မှတ်ပြီးနောက် ဤဖုန်းသည် အလိုအလျောက် အကောင့်မဝင်တော့ပါ။ သင့်စကားဝှက်ကို ထည့်ပါ။',
    thenNewKeys: 'ထို့နောက် ပရိုဖိုင်တွင် သော့အသစ်ယူပါက အလိုအလျောက် ပြန်ဝင်ပါမည်။',
    keyIsLocked: 'သင့်စကားဝှက် ပြန်သတ်မှတ်ထားသောကြောင့် သင့်သီးသန့်သော့ဖြင့် အကောင့်ဝင်၍ မရတော့ပါ။',
    pressForNew: 'သော့အသစ်ရယူရန် “{button}” ကို နှိပ်ပါ။',
  },
  ne: {
    typePassword:
      'पासवर्ड रिसेट भएपछि यो फोनले तपाईंलाई आफैं लग इन गराउँदैन। कृपया आफ्नो पासवर्ड प्रविष्ट गर्नुहोस्।',
    thenNewKeys: 'त्यसपछि प्रोफाइलमा नयाँ कुञ्जी लिनुहोस्, अनि यसले फेरि आफैं लग इन गराउँछ।',
    keyIsLocked: 'तपाईंको पासवर्ड रिसेट भएको छ, त्यसैले निजी कुञ्जीले अब लग इन हुँदैन।',
    pressForNew: 'नयाँ कुञ्जीका लागि “{button}” थिच्नुहोस्।',
  },
  pt: {
    typePassword:
      'Desde que sua senha foi redefinida, este celular não entra mais sozinho na sua conta. Digite sua senha.',
    thenNewKeys: 'Depois obtenha novas chaves no seu perfil, e o celular voltará a entrar sozinho.',
    keyIsLocked: 'Sua senha foi redefinida, e sua chave privada não serve mais para entrar.',
    pressForNew: 'Para ter uma nova, toque em “{button}”.',
  },
  ru: {
    typePassword:
      'После сброса пароля этот телефон больше не входит в аккаунт сам. Введите пароль.',
    thenNewKeys: 'Затем получите в профиле новые ключи, и телефон снова будет входить сам.',
    keyIsLocked: 'Пароль был сброшен, и закрытый ключ больше не подходит для входа.',
    pressForNew: 'Чтобы получить новый, нажмите «{button}».',
  },
  th: {
    typePassword: 'ตั้งแต่มีการรีเซ็ตรหัสผ่าน โทรศัพท์เครื่องนี้จะไม่เข้าสู่ระบบให้เองอีก โปรดกรอกรหัสผ่านของคุณ',
    thenNewKeys: 'จากนั้นรับคีย์ใหม่ในโปรไฟล์ แล้วเครื่องจะเข้าสู่ระบบให้เองอีกครั้ง',
    keyIsLocked: 'รหัสผ่านของคุณถูกรีเซ็ตแล้ว คีย์ส่วนตัวของคุณจึงใช้เข้าสู่ระบบไม่ได้อีก',
    pressForNew: 'กด “{button}” เพื่อรับคีย์ใหม่',
  },
  tl: {
    typePassword:
      'Mula nang ma-reset ang password mo, hindi ka na kusang nilo-log in ng teleponong ito. Ilagay ang password mo.',
    thenNewKeys:
      'Pagkatapos, kumuha ng mga bagong susi sa profile mo, at kusa ka na ulit nitong ilo-log in.',
    keyIsLocked:
      'Na-reset ang password mo. Mula noon, hindi ka na nailo-log in ng pribadong susi mo.',
    pressForNew: 'Para sa bagong susi, pindutin ang “{button}”.',
  },
  tr: {
    typePassword:
      'Şifreniz sıfırlandığından beri bu telefon sizin için kendiliğinden giriş yapmıyor. Lütfen şifrenizi girin.',
    thenNewKeys:
      'Ardından profilinizden yeni anahtarlar alın; telefon yeniden kendiliğinden giriş yapar.',
    keyIsLocked: 'Şifreniz sıfırlandı. O zamandan beri özel anahtarınızla giriş yapılamıyor.',
    pressForNew: 'Yeni bir anahtar için “{button}” düğmesine basın.',
  },
  ur: {
    typePassword:
      'پاس ورڈ ری سیٹ ہونے کے بعد یہ فون آپ کو خود سے لاگ ان نہیں کرتا۔ برائے مہربانی اپنا پاس ورڈ درج کریں۔',
    thenNewKeys: 'اس کے بعد اپنی پروفائل میں نئی چابیاں لیں، پھر یہ دوبارہ خود لاگ ان کرے گا۔',
    keyIsLocked: 'آپ کا پاس ورڈ ری سیٹ ہو چکا ہے، اس لیے آپ کی نجی چابی سے اب لاگ ان نہیں ہوتا۔',
    pressForNew: 'نئی چابی کے لیے ”{button}“ دبائیں۔',
  },
  vi: {
    typePassword:
      'Từ khi mật khẩu được đặt lại, điện thoại này không còn tự đăng nhập cho bạn. Vui lòng nhập mật khẩu.',
    thenNewKeys: 'Sau đó hãy lấy khóa mới trong hồ sơ, và máy sẽ lại tự đăng nhập.',
    keyIsLocked:
      'Mật khẩu của bạn đã được đặt lại, nên khóa cá nhân không còn dùng để đăng nhập được.',
    pressForNew: 'Để lấy khóa mới, hãy nhấn “{button}”.',
  },
  zh: {
    typePassword: '您的密码已重设，这部手机不再自动登录。请输入密码。',
    thenNewKeys: '登录后，在个人资料中更新证书即可恢复自动登录。',
    keyIsLocked: '您的密码已重设，现在的私钥不能再用来登录。',
    pressForNew: '如需新私钥，请点击“{button}”。',
  },
  zh_TW: {
    typePassword: '您的密碼已重設，這部手機不再自動登錄。請輸入密碼。',
    thenNewKeys: '登錄後，在個人資料中更新證書即可恢復自動登錄。',
    keyIsLocked: '您的密碼已重設，現在的私鑰不能再用來登錄。',
    pressForNew: '如需新私鑰，請點擊“{button}”。',
  },
};

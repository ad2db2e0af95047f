import type { ByLanguage } from '@/config/languages';

/** For a user whose first try made the account, though its answer was lost, and who now types another password. */
export const FIRST_PASSWORD: ByLanguage<string> = {
  ar: 'لقد سجّلت هذا المعرّف من قبل بكلمة مرور أخرى. أدخل تلك الكلمة أو اختر معرّفًا آخر.',
  de: 'Du hast diese ID schon mit einem anderen Passwort registriert. Gib jenes ein oder wähle eine andere ID.',
  en: 'You have already registered this ID with another password. Type that one, or choose another ID.',
  es: 'Ya registraste este ID con otra contraseña. Escribe esa o elige otro ID.',
  fa: 'شما این شناسه را قبلاً با رمز عبور دیگری ثبت کرده‌اید. همان رمز را وارد کنید یا شناسهٔ دیگری انتخاب کنید.',
  fr: 'Vous avez déjà enregistré cet ID avec un autre mot de passe. Saisissez celui-là ou choisissez un autre ID.',
  hi: 'आप यह आईडी पहले ही दूसरे पासवर्ड से पंजीकृत कर चुके हैं। वही पासवर्ड डालें या दूसरी आईडी चुनें।',
  id: 'Anda sudah mendaftarkan ID ini dengan kata sandi lain. Masukkan kata sandi itu, atau pilih ID lain.',
  ja: 'このIDは別のパスワードで登録済みです。そのパスワードを入力するか、別のIDを選んでください。',
  ko: '이 아이디는 이미 다른 비밀번호로 등록하셨습니다. 그 비밀번호를 입력하거나 다른 아이디를 선택해 주세요.',
  my: 'ဤ အိုင်ဒီ ကို အခြားစကားဝှက်ဖြင့် မှတ်ပုံတင်ပြီးပါပြီ။ ထိုစကားဝှက်ကို ရိုက်ထည့်ပါ၊ သို့မဟုတ် အခြား အိုင်ဒီ ကို ရွေးပါ။',
  ne: 'तपाईंले यो ID पहिले नै अर्को पासवर्डले दर्ता गर्नुभएको छ। त्यही पासवर्ड हाल्नुहोस्, वा अर्को ID छान्नुहोस्।',
  pt: 'Você já registrou este ID com outra senha. Digite aquela senha ou escolha outro ID.',
  ru: 'Вы уже зарегистрировали этот ID с другим паролем. Введите тот пароль или выберите другой ID.',
  th: 'คุณลงทะเบียน ID นี้ด้วยรหัสผ่านอื่นไว้แล้ว ใส่รหัสผ่านนั้น หรือเลือก ID อื่น',
  tl: 'Nairehistro mo na ang ID na ito gamit ang ibang password. I-type ang password na iyon, o pumili ng ibang ID.',
  tr: 'Bu kullanıcı adını daha önce başka bir şifreyle kaydettiniz. O şifreyi yazın ya da başka bir kullanıcı adı seçin.',
  ur: 'آپ یہ آئی ڈی پہلے ہی دوسرے پاس ورڈ سے رجسٹر کر چکے ہیں۔ وہی پاس ورڈ درج کریں، یا کوئی اور آئی ڈی منتخب کریں۔',
  vi: 'Bạn đã đăng ký ID này bằng mật khẩu khác. Hãy nhập mật khẩu đó hoặc chọn ID khác.',
  zh: '您已用另一个密码注册过此ID。请输入那个密码，或选择其他ID。',
  zh_TW: '您已用另一個密碼註冊過此ID。請輸入那個密碼，或選擇其他ID。',
};

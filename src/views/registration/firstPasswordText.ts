import type { ByLanguage } from '@/config/languages';

/** For a user whose first try made the account, though its answer was lost, and who now types another password. */
export const FIRST_PASSWORD: ByLanguage<string> = {
  ar: 'هذا المعرّف مسجَّل من قبل بكلمة مرور أخرى. أدخل تلك الكلمة أو اختر معرّفًا آخر.',
  de: 'Diese ID ist schon mit einem anderen Passwort registriert. Gib jenes ein oder wähle eine andere ID.',
  en: 'This ID is already registered with another password. Type that one, or choose another ID.',
  es: 'Este ID ya está registrado con otra contraseña. Escribe esa o elige otro ID.',
  fa: 'این شناسه قبلاً با رمز عبور دیگری ثبت شده است. همان رمز را وارد کنید یا شناسهٔ دیگری انتخاب کنید.',
  fr: 'Cet ID est déjà enregistré avec un autre mot de passe. Saisissez celui-là ou choisissez un autre ID.',
  hi: 'यह आईडी पहले ही दूसरे पासवर्ड से पंजीकृत है। वही पासवर्ड डालें या दूसरी आईडी चुनें।',
  id: 'ID ini sudah terdaftar dengan kata sandi lain. Masukkan kata sandi itu, atau pilih ID lain.',
  ja: 'このIDは別のパスワードで登録済みです。そのパスワードを入力するか、別のIDを選んでください。',
  ko: '이 아이디는 이미 다른 비밀번호로 등록되어 있습니다. 그 비밀번호를 입력하거나 다른 아이디를 선택해 주세요.',
  my: 'ဤ အိုင်ဒီ ကို အခြားစကားဝှက်ဖြင့် မှတ်ပုံတင်ပြီးပါပြီ။ ထိုစကားဝှက်ကို ရိုက်ထည့်ပါ၊ သို့မဟုတ် အခြား အိုင်ဒီ ကို ရွေးပါ။',
  ne: 'यो ID पहिले नै अर्को पासवर्डले दर्ता भइसकेको छ। त्यही पासवर्ड हाल्नुहोस्, वा अर्को ID छान्नुहोस्।',
  pt: 'Este ID já está registrado com outra senha. Digite aquela senha ou escolha outro ID.',
  ru: 'Этот ID уже зарегистрирован с другим паролем. Введите тот пароль или выберите другой ID.',
  th: 'ID นี้ลงทะเบียนด้วยรหัสผ่านอื่นไว้แล้ว ใส่รหัสผ่านนั้น หรือเลือก ID อื่น',
  tl: 'Nakarehistro na ang ID na ito gamit ang ibang password. I-type ang password na iyon, o pumili ng ibang ID.',
  tr: 'Bu kullanıcı adı daha önce başka bir şifreyle kaydedildi. O şifreyi yazın ya da başka bir kullanıcı adı seçin.',
  ur: 'یہ آئی ڈی پہلے ہی دوسرے پاس ورڈ سے رجسٹر ہے۔ وہی پاس ورڈ درج کریں، یا کوئی اور آئی ڈی منتخب کریں۔',
  vi: 'ID này đã được đăng ký bằng mật khẩu khác. Hãy nhập mật khẩu đó hoặc chọn ID khác.',
  zh: '此ID已用另一个密码注册过。请输入那个密码，或选择其他ID。',
  zh_TW: '此ID已用另一個密碼註冊過。請輸入那個密碼，或選擇其他ID。',
};

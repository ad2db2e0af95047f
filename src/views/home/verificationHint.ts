import type { ByLanguage } from '@/config/languages';

/** What the identity verification is good for, and how it begins. `{profile}` and `{verify}` are buttons. */
type Hint = readonly [meaning: string, way: string];

export const VERIFICATION_HINTS: ByLanguage<Hint> = {
  ar: [
    'يعني KYC التحقق من هويتك، وهو يفتح لك الحضور اليومي والأرض والدعوات.',
    'أكّد عنوان بريد إلكتروني في «{profile}»، ثم اضغط «{verify}».',
  ],
  de: [
    'KYC heißt, dass du deine Identität bestätigst. Danach hast du auch Anwesenheit, Land und Einladungen.',
    'Bestätige unter „{profile}“ eine E-Mail-Adresse und tippe dann auf „{verify}“.',
  ],
  en: [
    'KYC means that you verify your identity. It opens the daily check-in, land and invitations.',
    'Verify an email address in “{profile}”, then press “{verify}”.',
  ],
  es: [
    'El KYC es la verificación de tu identidad. Te abre la asistencia diaria, el terreno y las invitaciones.',
    'Verifica un correo electrónico en «{profile}» y pulsa «{verify}».',
  ],
  fa: [
    'منظور از KYC تأیید هویت شماست. با آن حضور روزانه، زمین و دعوت از دوستان باز می‌شود.',
    'در «{profile}» یک ایمیل تأیید کنید، سپس «{verify}» را بزنید.',
  ],
  fr: [
    'Le KYC est la vérification de votre identité. Il ouvre la présence quotidienne, les terrains et les invitations.',
    'Confirmez une adresse e-mail dans « {profile} », puis touchez « {verify} ».',
  ],
  hi: [
    'KYC यानी आपकी पहचान का सत्यापन। इससे रोज़ की हाज़िरी, ज़मीन और निमंत्रण खुलते हैं।',
    '“{profile}” में एक ईमेल पता सत्यापित करें, फिर “{verify}” दबाएँ।',
  ],
  id: [
    'KYC adalah verifikasi identitas Anda. Setelah itu absensi harian, tanah, dan undangan terbuka.',
    'Verifikasi alamat email di “{profile}”, lalu tekan “{verify}”.',
  ],
  ja: [
    'KYCとは本人確認のことです。済ませると、毎日の出席、土地、友だちの招待が使えます。',
    '「{profile}」でメールアドレスを認証してから、「{verify}」を押してください。',
  ],
  ko: [
    'KYC는 본인 인증입니다. 마치면 매일 출석, 토지, 친구 초대를 이용할 수 있습니다.',
    '‘{profile}’에서 이메일 주소를 인증한 다음 ‘{verify}’을 누르세요.',
  ],
  my: [
    'KYC ဆိုသည်မှာ သင့်အထောက်အထား စိစစ်ခြင်း ဖြစ်သည်။ ပြီးပါက နေ့စဉ်တက်ရောက်မှု၊ မြေနှင့် ဖိတ်ကြားမှုများ ပွင့်ပါမည်။',
    '“{profile}” တွင် အီးမေးလ်လိပ်စာကို အတည်ပြုပြီး “{verify}” ကို နှိပ်ပါ။',
  ],
  ne: [
    'KYC भनेको तपाईंको पहिचान प्रमाणीकरण हो। त्यसपछि दैनिक हाजिरी, जग्गा र आमन्त्रण खुल्छन्।',
    '“{profile}” मा इमेल ठेगाना प्रमाणित गर्नुहोस्, अनि “{verify}” थिच्नुहोस्।',
  ],
  pt: [
    'O KYC é a verificação da sua identidade. Ele libera a presença diária, os terrenos e os convites.',
    'Verifique um e-mail em “{profile}” e depois toque em “{verify}”.',
  ],
  ru: [
    'KYC — это проверка личности. После неё открываются ежедневные отметки, участки и приглашения.',
    'Подтвердите адрес эл. почты в разделе «{profile}», затем нажмите «{verify}».',
  ],
  th: [
    'KYC คือการยืนยันตัวตนของคุณ เมื่อผ่านแล้วจะเช็คอินรายวัน เป็นเจ้าของที่ดิน และเชิญเพื่อนได้',
    'ยืนยันอีเมลใน “{profile}” แล้วกด “{verify}”',
  ],
  tl: [
    'Ang KYC ay ang pag-verify ng pagkakakilanlan mo. Binubuksan nito ang araw-araw na pagdalo, lupa at mga imbitasyon.',
    'I-verify ang email mo sa “{profile}”, saka pindutin ang “{verify}”.',
  ],
  tr: [
    'KYC, kimliğinizin doğrulanmasıdır. Günlük katılımı, araziyi ve davetleri açar.',
    '“{profile}” sayfasında bir e-posta adresi doğrulayın, sonra “{verify}” düğmesine basın.',
  ],
  ur: [
    'کے وائی سی آپ کی شناخت کی تصدیق ہے۔ اس سے روزانہ حاضری، زمین اور دعوتیں کھل جاتی ہیں۔',
    'پہلے ”{profile}“ میں ای میل پتے کی تصدیق کریں، پھر ”{verify}“ دبائیں۔',
  ],
  vi: [
    'KYC là việc xác minh danh tính của bạn. Sau đó bạn có thể điểm danh hằng ngày, sở hữu đất và mời bạn bè.',
    'Hãy xác minh địa chỉ email trong “{profile}”, rồi nhấn “{verify}”.',
  ],
  zh: [
    'KYC就是验证您的身份。完成后即可每日签到、拥有土地和邀请好友。',
    '请在“{profile}”中验证电子邮箱，再点击“{verify}”。',
  ],
  zh_TW: [
    'KYC就是驗證您的身份。完成後即可每日簽到、擁有土地和邀請好友。',
    '請在“{profile}”中驗證電子郵箱，再點擊“{verify}”。',
  ],
};

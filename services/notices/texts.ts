import type { LanguageCode } from '@/config/languages';

type Text = readonly [title: string, content: string];

interface NoticeTexts {
  welcome: Text;
  key: Text;
  friends: Text;
}

/** What users are told. The labels of the app that a text names are those of its language. */
export const NOTICE_TEXTS: Readonly<Record<LanguageCode, NoticeTexts>> = {
  ar: {
    welcome: [
      'مرحبًا بك في Velmora',
      'يسعدنا وجودك معنا. يمكنك اللعب فورًا. ولتسجيل الحضور كل يوم وامتلاك الأرض ودعوة الأصدقاء، تحقق من هويتك أولًا: اضغط الشعار أعلى اللعبة، وستخبرك الصفحة الرئيسية بالطريقة.',
    ],
    key: [
      'مفتاحك لك وحدك',
      'احفظ ملف المفتاح حيث لا يصل إليه أحد غيرك: فهو ينقل مفتاحك الخاص إلى هاتف جديد. وإذا نسيت كلمة المرور، فلا يمكنك إعادة تعيينها إلا بعنوان بريد إلكتروني مؤكَّد، فأكّد عنوانًا الآن. لن يطلب منك أحد في Velmora مفتاحك أو كلمة مرورك أبدًا.',
    ],
    friends: [
      'ادعُ صديقًا',
      'بعد التحقق من هويتك يمكنك دعوة أصدقائك برابطك الخاص. ومع كل صديق يتحقق من هويته أيضًا تكسب أكثر قليلًا كل ساعة.',
    ],
  },
  de: {
    welcome: [
      'Willkommen bei Velmora',
      'Schön, dass du da bist. Spielen kannst du sofort. Für Anwesenheit, Land und Einladungen bestätige zuerst deine Identität: Tippe auf das Logo oben im Spiel, die Startseite sagt dir, wie es geht.',
    ],
    key: [
      'Dein Schlüssel gehört nur dir',
      'Bewahre deine Schlüsseldatei dort auf, wo nur du sie erreichst: Sie bringt deinen privaten Schlüssel auf ein neues Telefon. Wenn du dein Passwort vergisst, kannst du es nur über eine bestätigte E-Mail-Adresse zurücksetzen. Bestätige jetzt eine. Niemand von Velmora wird dich je nach Schlüssel oder Passwort fragen.',
    ],
    friends: [
      'Bring jemanden mit',
      'Sobald deine Identität bestätigt ist, kannst du Freunde mit deinem eigenen Link einladen. Für alle, die ebenfalls bestätigt sind, verdienst du jede Stunde etwas mehr.',
    ],
  },
  en: {
    welcome: [
      'Welcome to Velmora',
      'Good to have you here. You can play at once. To check in each day, own land and invite friends, verify your identity first: press the logo at the top of the game, and the home page tells you how.',
    ],
    key: [
      'Your key is yours alone',
      'Save your key file where only you can reach it: it brings your private key to a new phone. If you forget your password, you can only reset it by a verified email address. Verify one now. Nobody at Velmora will ever ask you for your key or your password.',
    ],
    friends: [
      'Bring a friend',
      'Once your identity is verified, you can invite friends by a link of your own. For each friend who is verified too, you earn a little more every hour.',
    ],
  },
  es: {
    welcome: [
      'Te damos la bienvenida a Velmora',
      'Nos alegra tenerte aquí. Puedes jugar desde ya. Para marcar tu asistencia cada día, tener terreno e invitar a amigos, verifica antes tu identidad: pulsa el logotipo en la parte superior del juego y la página de inicio te dirá cómo.',
    ],
    key: [
      'Tu clave es solo tuya',
      'Guarda tu archivo de clave donde solo tú puedas acceder a él: lleva tu clave privada a un teléfono nuevo. Si olvidas tu contraseña, solo puedes restablecerla con un correo electrónico verificado. Verifica uno ahora. Nadie de Velmora te pedirá nunca tu clave ni tu contraseña.',
    ],
    friends: [
      'Trae a un amigo',
      'Cuando tu identidad esté verificada, podrás invitar a amigos con tu propio enlace. Por cada amigo que también esté verificado ganas un poco más cada hora.',
    ],
  },
  fa: {
    welcome: [
      'به Velmora خوش آمدید',
      'خوشحالیم که اینجا هستید. بازی از همین حالا باز است. برای ثبت حضور روزانه، داشتن زمین و دعوت از دوستان، اول هویت خود را تأیید کنید: لوگوی بالای بازی را بزنید تا صفحه خانه راهش را بگوید.',
    ],
    key: [
      'کلید شما فقط مال شماست',
      'فایل کلید را جایی نگه دارید که فقط خودتان به آن دسترسی دارید: این فایل کلید خصوصی شما را به گوشی جدید می‌برد. اگر رمز عبور را فراموش کنید، فقط با یک ایمیل تأییدشده می‌توانید آن را بازنشانی کنید. همین حالا یک ایمیل تأیید کنید. هیچ‌کس در Velmora هرگز کلید یا رمز عبور شما را نمی‌خواهد.',
    ],
    friends: [
      'یک دوست بیاورید',
      'پس از تأیید هویت می‌توانید با لینک خودتان از دوستان دعوت کنید. با هر دوستی که او هم هویتش تأیید شده باشد، هر ساعت کمی بیشتر به دست می‌آورید.',
    ],
  },
  fr: {
    welcome: [
      'Bienvenue sur Velmora',
      'Ravis de vous voir. Vous pouvez jouer tout de suite. Pour signaler votre présence chaque jour, posséder des terrains et inviter des amis, vérifiez d’abord votre identité : touchez le logo en haut du jeu, et la page d’accueil vous dira comment faire.',
    ],
    key: [
      'Votre clé n’est qu’à vous',
      'Gardez votre fichier de clé à un endroit auquel vous seul avez accès : il apporte votre clé privée sur un nouveau téléphone. Si vous oubliez votre mot de passe, vous ne pouvez le réinitialiser qu’avec une adresse e-mail confirmée. Confirmez-en une maintenant. Personne chez Velmora ne vous demandera jamais votre clé ni votre mot de passe.',
    ],
    friends: [
      'Invitez un ami',
      'Une fois votre identité vérifiée, vous pouvez inviter des amis avec votre propre lien. Pour chaque ami vérifié lui aussi, vous gagnez un peu plus chaque heure.',
    ],
  },
  hi: {
    welcome: [
      'Velmora में आपका स्वागत है',
      'आपका यहाँ होना अच्छा लगा। गेम आप अभी शुरू कर सकते हैं। रोज़ हाज़िरी लगाने, ज़मीन लेने और दोस्तों को बुलाने के लिए पहले अपनी पहचान सत्यापित करें: गेम में ऊपर लोगो दबाएँ, होम पेज आपको तरीका बताएगा।',
    ],
    key: [
      'आपकी कुंजी सिर्फ़ आपकी है',
      'अपनी कुंजी फ़ाइल ऐसी जगह रखें जहाँ सिर्फ़ आप पहुँच सकें: यह आपकी निजी कुंजी को नए फ़ोन पर लाती है। पासवर्ड भूल जाने पर आप उसे सिर्फ़ सत्यापित ईमेल पते से रीसेट कर सकते हैं। अभी एक पता सत्यापित करें। Velmora से कोई भी आपसे कुंजी या पासवर्ड कभी नहीं माँगेगा।',
    ],
    friends: [
      'दोस्त को साथ लाएँ',
      'पहचान सत्यापित होने के बाद आप अपने लिंक से दोस्तों को बुला सकते हैं। जिस दोस्त की पहचान भी सत्यापित है, उसके लिए आप हर घंटे थोड़ा और कमाते हैं।',
    ],
  },
  id: {
    welcome: [
      'Selamat datang di Velmora',
      'Senang Anda di sini. Anda bisa langsung bermain. Untuk absen setiap hari, memiliki tanah, dan mengundang teman, verifikasi dulu identitas Anda: tekan logo di bagian atas permainan, dan halaman beranda akan menunjukkan caranya.',
    ],
    key: [
      'Kunci Anda hanya milik Anda',
      'Simpan file kunci di tempat yang hanya bisa Anda jangkau: file itu membawa kunci pribadi Anda ke ponsel baru. Jika lupa kata sandi, Anda hanya bisa mengatur ulangnya lewat alamat email yang sudah diverifikasi. Verifikasi satu alamat sekarang. Tidak seorang pun di Velmora akan meminta kunci atau kata sandi Anda.',
    ],
    friends: [
      'Ajak teman',
      'Setelah identitas Anda diverifikasi, Anda bisa mengundang teman lewat tautan Anda sendiri. Untuk setiap teman yang juga terverifikasi, Anda mendapat sedikit lebih banyak setiap jam.',
    ],
  },
  ja: {
    welcome: [
      'Velmoraへようこそ',
      'ご参加ありがとうございます。ゲームはすぐに始められます。毎日の出席、土地、友だちの招待には、まず本人確認が必要です。ゲームの上にあるロゴを押すと、ホームで手順を確認できます。',
    ],
    key: [
      '鍵はあなただけのもの',
      '鍵ファイルは、自分だけが開ける場所に保存してください。新しいスマートフォンに秘密鍵を移すためのものです。パスワードを忘れたときは、認証済みのメールアドレスでしか再設定できません。今のうちに認証しておいてください。Velmoraが鍵やパスワードをお尋ねすることは決してありません。',
    ],
    friends: [
      '友だちを招待しよう',
      '本人確認が済むと、自分専用のリンクで友だちを招待できます。本人確認を済ませた友だち一人ごとに、毎時間もらえるKovaが少し増えます。',
    ],
  },
  ko: {
    welcome: [
      'Velmora에 오신 것을 환영합니다',
      '반갑습니다. 게임은 바로 시작할 수 있습니다. 매일 출석하고, 토지를 갖고, 친구를 초대하려면 먼저 본인 인증을 하세요. 게임 위쪽의 로고를 누르면 홈 화면에서 방법을 알려 드립니다.',
    ],
    key: [
      '내 키는 나만의 것',
      '키 파일은 나만 열 수 있는 곳에 보관하세요. 새 휴대폰으로 개인 키를 옮겨 주는 파일입니다. 비밀번호를 잊으면 인증된 이메일 주소로만 재설정할 수 있으니 지금 인증해 두세요. Velmora의 누구도 키나 비밀번호를 묻지 않습니다.',
    ],
    friends: [
      '친구를 데려오세요',
      '본인 인증을 마치면 나만의 링크로 친구를 초대할 수 있습니다. 인증을 마친 친구 한 명마다 매시간 조금씩 더 얻습니다.',
    ],
  },
  my: {
    welcome: [
      'Velmora မှ ကြိုဆိုပါသည်',
      'သင်ရောက်လာသည့်အတွက် ဝမ်းသာပါသည်။ ဂိမ်းကို ချက်ချင်း ကစားနိုင်ပါသည်။ နေ့စဉ်တက်ရောက်ရန်၊ မြေပိုင်ဆိုင်ရန်နှင့် သူငယ်ချင်းများ ဖိတ်ရန် သင့်အထောက်အထားကို အရင် စိစစ်ပါ။ ဂိမ်းအပေါ်ရှိ လိုဂိုကို နှိပ်ပါက ပင်မစာမျက်နှာက နည်းလမ်းကို ပြပါမည်။',
    ],
    key: [
      'သင့်သော့သည် သင့်အတွက်သာ',
      'သော့ဖိုင်ကို သင်တစ်ဦးတည်း ရယူနိုင်သောနေရာတွင် သိမ်းပါ။ ၎င်းသည် သင့်သီးသန့်သော့ကို ဖုန်းအသစ်သို့ ယူဆောင်ပေးပါသည်။ စကားဝှက် မေ့သွားပါက အတည်ပြုပြီးသော အီးမေးလ်လိပ်စာဖြင့်သာ ပြန်သတ်မှတ်နိုင်ပါသည်။ ယခုပင် လိပ်စာတစ်ခု အတည်ပြုပါ။ Velmora မှ မည်သူမျှ သင့်သော့ သို့မဟုတ် စကားဝှက်ကို မတောင်းပါ။',
    ],
    friends: [
      'သူငယ်ချင်းကို ဖိတ်ပါ',
      'အထောက်အထား စိစစ်ပြီးပါက သင့်ကိုယ်ပိုင်လင့်ခ်ဖြင့် သူငယ်ချင်းများကို ဖိတ်နိုင်ပါသည်။ စိစစ်ပြီးသော သူငယ်ချင်းတစ်ဦးစီအတွက် နာရီတိုင်း အနည်းငယ် ပိုရပါမည်။',
    ],
  },
  ne: {
    welcome: [
      'Velmora मा स्वागत छ',
      'तपाईं आउनुभएकोमा खुसी लाग्यो। गेम अहिले नै खेल्न सक्नुहुन्छ। दैनिक हाजिरी, जग्गा र साथीलाई आमन्त्रणका लागि पहिले आफ्नो पहिचान प्रमाणित गर्नुहोस्: गेमको माथिको लोगो थिच्नुहोस्, गृहपृष्ठले तरिका बताउँछ।',
    ],
    key: [
      'तपाईंको कुञ्जी तपाईंको मात्र',
      'कुञ्जी फाइल तपाईं मात्र पुग्न सक्ने ठाउँमा राख्नुहोस्: यसले तपाईंको निजी कुञ्जी नयाँ फोनमा ल्याउँछ। पासवर्ड बिर्सिएमा प्रमाणित इमेल ठेगानाबाट मात्र रिसेट गर्न सकिन्छ। अहिले नै एउटा ठेगाना प्रमाणित गर्नुहोस्। Velmora का कसैले पनि तपाईंको कुञ्जी वा पासवर्ड कहिल्यै माग्दैनन्।',
    ],
    friends: [
      'साथी ल्याउनुहोस्',
      'पहिचान प्रमाणित भएपछि आफ्नै लिङ्कबाट साथीलाई आमन्त्रित गर्न सक्नुहुन्छ। प्रमाणित भएका हरेक साथीका लागि तपाईंले हरेक घण्टा अलि बढी पाउनुहुन्छ।',
    ],
  },
  pt: {
    welcome: [
      'Boas-vindas ao Velmora',
      'Que bom ter você aqui. Você já pode jogar. Para marcar presença todos os dias, ter terrenos e convidar amigos, verifique antes sua identidade: toque no logo no alto do jogo, e a página de início mostra como.',
    ],
    key: [
      'Sua chave é só sua',
      'Guarde o arquivo de chave onde só você tenha acesso: ele leva sua chave privada para um celular novo. Se você esquecer a senha, só poderá redefini-la com um e-mail verificado. Verifique um agora. Ninguém do Velmora vai pedir sua chave ou sua senha.',
    ],
    friends: [
      'Traga um amigo',
      'Com a identidade verificada, você pode convidar amigos pelo seu próprio link. Por cada amigo também verificado, você ganha um pouco mais a cada hora.',
    ],
  },
  ru: {
    welcome: [
      'Добро пожаловать в Velmora',
      'Рады вас видеть. Играть можно сразу. Чтобы отмечаться каждый день, владеть участками и приглашать друзей, сначала подтвердите личность: нажмите логотип вверху игры, и главная страница подскажет, как это сделать.',
    ],
    key: [
      'Ваш ключ — только ваш',
      'Храните файл ключа там, где он доступен только вам: он переносит закрытый ключ на новый телефон. Если вы забудете пароль, сбросить его можно будет только через подтверждённый адрес эл. почты. Подтвердите его сейчас. Никто из Velmora никогда не попросит у вас ключ или пароль.',
    ],
    friends: [
      'Приведите друга',
      'Когда ваша личность подтверждена, вы можете приглашать друзей по своей ссылке. За каждого друга, который тоже прошёл проверку, вы получаете немного больше каждый час.',
    ],
  },
  th: {
    welcome: [
      'ยินดีต้อนรับสู่ Velmora',
      'ดีใจที่คุณมา คุณเริ่มเล่นเกมได้ทันที หากต้องการเช็คอินทุกวัน เป็นเจ้าของที่ดิน และเชิญเพื่อน ให้ยืนยันตัวตนก่อน: กดโลโก้ด้านบนของเกม แล้วหน้าหลักจะบอกวิธี',
    ],
    key: [
      'คีย์ของคุณเป็นของคุณคนเดียว',
      'เก็บไฟล์คีย์ไว้ในที่ที่คุณเข้าถึงได้คนเดียว ไฟล์นี้ใช้นำคีย์ส่วนตัวไปยังโทรศัพท์เครื่องใหม่ หากลืมรหัสผ่าน คุณจะรีเซ็ตได้ด้วยอีเมลที่ยืนยันแล้วเท่านั้น จึงควรยืนยันอีเมลไว้ตอนนี้ ทีมงาน Velmora จะไม่ขอคีย์หรือรหัสผ่านของคุณ',
    ],
    friends: [
      'ชวนเพื่อนมาเล่น',
      'เมื่อยืนยันตัวตนแล้ว คุณเชิญเพื่อนด้วยลิงก์ของคุณเองได้ เพื่อนที่ยืนยันตัวตนแล้วแต่ละคนทำให้คุณได้รับเพิ่มขึ้นเล็กน้อยทุกชั่วโมง',
    ],
  },
  tl: {
    welcome: [
      'Maligayang pagdating sa Velmora',
      'Natutuwa kaming narito ka. Puwede ka nang maglaro. Para maitala ang pagdalo mo araw-araw, magkaroon ng lupa at mag-imbita ng mga kaibigan, i-verify muna ang pagkakakilanlan mo: pindutin ang logo sa itaas ng laro, at ituturo ng home page kung paano.',
    ],
    key: [
      'Sa iyo lang ang susi mo',
      'Itago ang file ng susi kung saan ikaw lang ang makakakuha: dinadala nito ang pribadong susi mo sa bagong telepono. Kapag nakalimutan mo ang password, mare-reset mo lang ito gamit ang na-verify na email. Mag-verify na ng isa ngayon. Walang sinuman sa Velmora ang hihingi ng susi o password mo.',
    ],
    friends: [
      'Magsama ng kaibigan',
      'Kapag na-verify na ang pagkakakilanlan mo, puwede kang mag-imbita gamit ang sarili mong link. Sa bawat kaibigang na-verify din, kumikita ka nang kaunti pa bawat oras.',
    ],
  },
  tr: {
    welcome: [
      'Velmora’ya hoş geldiniz',
      'Burada olmanıza sevindik. Hemen oynayabilirsiniz. Her gün katılımınızı işaretlemek, arazi sahibi olmak ve arkadaş davet etmek için önce kimliğinizi doğrulayın: oyunun üstündeki logoya basın, ana sayfa size yolu gösterir.',
    ],
    key: [
      'Anahtarınız yalnızca sizindir',
      'Anahtar dosyanızı yalnızca sizin ulaşabileceğiniz bir yerde saklayın: özel anahtarınızı yeni bir telefona taşır. Şifrenizi unutursanız yalnızca doğrulanmış bir e-posta adresiyle sıfırlayabilirsiniz. Şimdi bir adres doğrulayın. Velmora’dan hiç kimse sizden anahtarınızı veya şifrenizi istemez.',
    ],
    friends: [
      'Bir arkadaş getirin',
      'Kimliğiniz doğrulanınca kendi bağlantınızla arkadaşlarınızı davet edebilirsiniz. Kimliği doğrulanan her arkadaş için her saat biraz daha fazla kazanırsınız.',
    ],
  },
  ur: {
    welcome: [
      'ویلمورا میں خوش آمدید',
      'آپ کو یہاں دیکھ کر خوشی ہوئی۔ آپ فوراً کھیل سکتے ہیں۔ روزانہ حاضری، زمین اور دوستوں کو دعوت کے لیے پہلے اپنی شناخت کی تصدیق کریں: گیم کے اوپر لوگو دبائیں، ہوم پیج آپ کو طریقہ بتائے گا۔',
    ],
    key: [
      'آپ کی چابی صرف آپ کی ہے',
      'چابی کی فائل ایسی جگہ رکھیں جہاں صرف آپ پہنچ سکیں: یہ آپ کی نجی چابی نئے فون پر لاتی ہے۔ پاس ورڈ بھول جانے پر آپ اسے صرف تصدیق شدہ ای میل پتے سے ری سیٹ کر سکتے ہیں۔ ابھی ایک پتے کی تصدیق کریں۔ ویلمورا سے کوئی بھی آپ سے چابی یا پاس ورڈ کبھی نہیں مانگے گا۔',
    ],
    friends: [
      'دوست کو ساتھ لائیں',
      'شناخت کی تصدیق کے بعد آپ اپنے لنک سے دوستوں کو دعوت دے سکتے ہیں۔ ہر تصدیق شدہ دوست کے بدلے آپ ہر گھنٹے کچھ زیادہ کماتے ہیں۔',
    ],
  },
  vi: {
    welcome: [
      'Chào mừng bạn đến với Velmora',
      'Rất vui được gặp bạn. Bạn có thể chơi ngay. Để điểm danh mỗi ngày, sở hữu đất và mời bạn bè, hãy xác minh danh tính trước: nhấn logo ở đầu trò chơi, trang chủ sẽ chỉ cho bạn cách làm.',
    ],
    key: [
      'Khóa của bạn chỉ thuộc về bạn',
      'Hãy lưu tệp khóa ở nơi chỉ bạn mở được: tệp này đưa khóa cá nhân của bạn sang điện thoại mới. Nếu quên mật khẩu, bạn chỉ có thể đặt lại bằng địa chỉ email đã xác minh. Hãy xác minh một địa chỉ ngay. Không ai ở Velmora hỏi bạn khóa hay mật khẩu.',
    ],
    friends: [
      'Rủ thêm bạn bè',
      'Khi danh tính đã được xác minh, bạn có thể mời bạn bè bằng liên kết riêng. Với mỗi người bạn cũng đã xác minh, mỗi giờ bạn kiếm được thêm một chút.',
    ],
  },
  zh: {
    welcome: [
      '欢迎来到Velmora',
      '很高兴见到您。游戏马上就可以玩。要每天签到、拥有土地和邀请好友，请先验证身份：点击游戏顶部的标志，首页会告诉您怎么做。',
    ],
    key: [
      '您的密钥只属于您',
      '请把证书文件保存在只有您能打开的地方：它能把私钥带到新手机上。忘记密码时，只能通过已验证的电子邮箱重设，请现在就验证一个。Velmora的任何人都不会向您索要密钥或密码。',
    ],
    friends: [
      '邀请好友',
      '身份验证通过后，您可以用自己的专属链接邀请好友。每有一位同样通过验证的好友，您每小时就会多得一点。',
    ],
  },
  zh_TW: {
    welcome: [
      '歡迎來到Velmora',
      '很高興見到您。遊戲馬上就可以玩。要每天簽到、擁有土地和邀請好友，請先驗證身份：點擊遊戲頂部的標誌，首頁會告訴您怎麼做。',
    ],
    key: [
      '您的秘鑰只屬於您',
      '請把證書文件保存在只有您能打開的地方：它能把私鑰帶到新手機上。忘記密碼時，只能通過已驗證的電子郵箱重設，請現在就驗證一個。Velmora的任何人都不會向您索要秘鑰或密碼。',
    ],
    friends: [
      '邀請好友',
      '身份驗證通過後，您可以用自己的專屬鏈接邀請好友。每有一位同樣通過驗證的好友，您每小時就會多得一點。',
    ],
  },
};

import type { TranslationTable } from './translationTable';

export const trTranslations: TranslationTable = {
  // Drawer menu and page titles
  Home: 'Ana sayfa',
  Profile: 'Profil',
  Terms: 'Kullanım koşulları',
  FAQ: 'Sık sorulanlar',
  WhitePaper: 'Tanıtım belgesi',
  Website: 'Web sitesi',
  Setting: 'Ayarlar',
  aboutKyc: 'KYC hakkında',

  // Simple, Normal and field labels
  Simple: 'Basit',
  Normal: 'Normal',
  Name: 'Ad',
  Name_ENG: 'İngilizce ad',
  Witness: 'Davet eden',
  Nationality: 'Uyruk',
  Gender: 'Cinsiyet',
  Date_Of_Birth: 'Doğum tarihi ',
  End_Time: 'Bitiş tarihi',

  // Common buttons
  Cancel: 'İptal',
  Ok: 'Tamam',
  Close: 'Kapat',
  Submit: 'Gönder',
  Key: 'Anahtar',

  // Profile, key file and account messages
  file_incorect: 'Dosya yanlış',
  noticePass: 'Şifrenizi girin',
  import_key: 'Lütfen özel anahtarınızı girin!',
  Please_update_mail: 'Lütfen e-postanızı doğrulayın!',
  empty_pass: 'Lütfen bir şifre belirleyin!',
  Updated_mail: 'E-postanız doğrulandı. Değiştirilemez!',
  notice: 'BİLDİRİM',
  content_upKey: 'Eski özel anahtarınızı artık kullanamazsınız.\n1K. Devam etmek istiyor musunuz?',
  Read_Certificate: 'Anahtar dosyasını oku',
  Incorect_file_infor: 'Dosya bilgileri yanlış',
  Read_file_not_success: 'Dosya okunamadı',
  Public_Key: 'Genel anahtar',
  Private_Key: 'Özel anahtar',
  update: 'Güncelle',
  set_pass: 'Şifre belirle',
  Password: 'Şifre',
  profileError: 'Bir hata oluştu, lütfen daha sonra tekrar deneyin.',
  incorest_pass: 'Lütfen şifrenizi doğru girin',
  Copied: 'Kopyalandı',
  Share: 'Paylaş',
  Library_Empty: 'Galeriniz boş!',
  Male: 'Erkek',
  Female: 'Kadın',
  Please_upload_Avatar: "Lütfen 10 MB'tan küçük bir profil fotoğrafı yükleyin!",
  Update_Avatar_success: 'Profil fotoğrafı güncellendi!',
  Edit: 'Düzenle',
  In_process: 'İşleniyor',
  Update_Information: 'Bilgileri güncelle',
  Country: 'Ülke',
  Enter_country_name: 'Bir ülke girin',
  Email: 'E-posta',
  last_upto_14_days:
    'Bu işlem 14 gün kadar sürebilir ve bazı durumlarda ekibimiz kimlik belgenizi isteyebilir.',
  Pl_correct_email: 'Lütfen e-postanızı doğru girin.',
  Email_invalid: 'Geçersiz e-posta!',
  Information_confirmed: 'Bilgiler onaylandı',
  Ask_change_info: 'Yukarıdaki bilgileri değiştirmek istiyor musunuz?',
  Notice_for_user: 'Bundan sonra tekrar değiştiremezsiniz. Onaylamadan önce emin olun.',
  Back: 'Geri',
  Confirm: 'Onayla',
  cannot_find_user: 'Bu kullanıcı adı için kayıtlı e-posta adresi yok.',
  user_no_email: 'Kullanıcı bulunamadı',
  Somthing_error: 'Hata oluştu, destek için yöneticiyle iletişime geçin',
  _skova: 'Yeterli sKova yok',
  Notice: 'Bildirim',
  Updated_successfully: 'Güncellendi! Bilgilerinizin değişmesi yaklaşık 4 gün sürebilir. ',
  Next: 'İleri',
  Certificate: 'Sertifika',
  Certificate_update: 'Yeni anahtar dosyası',

  // Settings
  Alarm: 'Alarm',
  Attendance: 'Katılım',
  witness_register: 'Yeni davetliler',
  Dollar: 'Dolar karşılığını göster',
  Advertisement: 'Reklam',
  Attendance_rewarded: 'Katılım reklamı',
  Decimal: 'Ondalık basamak',
  Send: 'Gönder',
  Import: 'İçe aktar',
  Update_Success: 'Ayarlar değiştirildi.',

  // Community channels
  Search: 'Ara',
  Joined_Channels: 'Birleştirilmiş Kanallar',
  Other_Channels: 'Diğer kanallar',
  Community: 'Topluluk',
  Join: 'Katıl',
  Send_message: 'Mesaj gönder',
  Leave: 'Ayrıl',
  Channel_Name: 'Kanal adı',
  Language: 'Dil',
  Create: 'Oluştur',
  Reply: 'Yanıtla',
  Copy: 'Kopyala',
  Block: 'Engelle',
  Blocked_success: 'Bu kullanıcıyı engellediniz!',
  Delete: 'Sil',
  Message_deleted: 'Mesaj silindi!',
  User_blocked: 'Bu kullanıcı engellendi!',
  View_more: 'Daha fazla',
  View_less: 'Daha az',

  // Invited list and attendance score
  Invited_List: 'Davet listesi',
  Verified: 'Doğrulandı',
  Active: 'Aktif',
  Total: 'Toplam',
  Days_Houses_Percent: 'aaa Gün x 12 Saat x% 40 =',
  Days: 'Gün',
  Hours: 'Saat',
  Score: 'Puan',
  Attendance_standard:
    "* Katılım için esas alınan saat 12AM (UTC+0)'dir ve katılım puanı 0 olursa hesabınız devre dışı bırakılır.",
  If_Score_0: '* Katılım puanı 0 olursa hesabınız devre dışı bırakılır.',
  Attendance_Score: 'Katılım puanı',
  Max_Transfer: 'En fazla transfer \n (1 yıl)',
  Increasing_Trelp: 'Artan aktivite süresi',
  attendance_notice_msg: 'Katılımınızı şimdi işaretleyin.',

  // Sign-in
  ID: 'Kullanıcı adı',
  Enter_ID: 'Kullanıcı adınızı girin.',
  Enter_Private_Key: 'Özel anahtarınızı girin.',
  Login: 'GİRİŞ YAP',
  ID_not_registered: 'Bu kullanıcı adı kayıtlı değil ',
  Invalid_Private_Key: 'Geçersiz özel anahtar.',
  Private_Key_wrong: 'Özel anahtar yanlış. Özel anahtar 88 karakterdir.',
  Login_Cetificate: 'Sertifika ile giriş yap',
  New_Account: 'YENİ HESAP',
  update_info_another: 'Bu hesabın bilgilerini tamamlamanız gerekir',

  // Registration form and profile completion
  invvalid_pass:
    'Password must be between 8 and 30 characters, including letters (A-Z, a-z), numbers (0-9)',
  Agree_terms_service: 'Kullanım koşullarını kabul ediyorum',
  Accept: 'Kabul et',
  Please_Enter_ID_Corectly:
    'Kullanıcı adı yalnızca harf ve rakam içerebilir ve 5 ile 20 karakter arasında olmalıdır.',
  Plz_Enter_Witness: 'Lütfen sizi davet eden kişiyi girin!',
  Check_ID: 'Lütfen kullanıcı adını kontrol edin.',
  Check_Witness: 'Lütfen sizi davet eden kişiyi kontrol edin.',
  Check: 'Kontrol et',
  ID_Available: 'Bu kullanıcı adı kullanılabilir.',
  ID_Duplicated: 'Bu kullanıcı adı zaten alınmış.',
  Witness_ID_not_Available: 'Sizi davet eden kişi bulunamadı.',
  Witness_ID_Available: 'Sizi davet eden kişi bulundu.',
  Update_mail: 'E-postayı güncelle',
  Update_pass: 'Şifreyi güncelle',
  Placeholdem_Country: 'Bir ülke seçin',
  Select_Country: 'Lütfen uyruk seçin',
  Enter_nationality_name: 'Bir uyruk girin',
  invalidName: 'Ad yalnızca Latin harfleri ve boşluk içerebilir',
  FullName: 'Ad soyad',
  given: 'Ad',
  MidName: 'İkinci ad',
  family: 'Soyadı',
  Written_English: 'İngilizce adı İngilizce yazılmalıdır(Türkçe karakterler içeremez).',
  You_must_least_12_years: 'Kaydolmak için en az 12 yaşında olmalısınız.',
  Please_Enter_Key_Corectly: 'Lütfen anahtarı doğru girin',
  Invalid_email_fortmat: 'Lütfen e-postayı doğru girin',
  incorect_login_infor: 'Giriş bilgileri yanlış',
  server_error: 'Sunucu hatası',
  wrong_old_pass: 'Eski şifre yanlış.',
  empty_familyName: 'Soyadınızı girin',
  empty_givenName: 'Adınızı girin',
  empty_fullName: 'Adınızı ve soyadınızı girin',
  Keystore_backup: 'Anahtar dosyası yedeği',
  Back_up_certificate: 'Sertifika dosyasını QuandrelData klasörüne yedeklemek istiyor musunuz?',
  That_certificate_file: 'Bu sertifika dosyası, Quandrel uygulamasını silseniz bile kalır.',
  Above_information_cannot: 'Yukarıdaki bilgiler kayıttan sonra değiştirilemez.',
  Please_double_check:
    'Yukarıdaki bilgiler kayıttan sonra değiştirilemez. Doğum tarihiniz resmi kimliğinizdekiyle aynı olmalıdır.',
  Provided_information:
    'Verdiğiniz bilgiler doğru olmalıdır; aksi halde daha sonra KYC ile doğrulanamaz veya varlık gönderemezsiniz.',
  Information_incorrect: 'Yukarıdaki bilgiler yanlışsa lütfen menüye dönün.',
  birthday_emphasization: 'Doğum tarihiniz kimlik kartınızdakiyle aynı olmalıdır.',
  Certification: 'Belgelendirme',
  Share_with: 'Paylaş',
  Plz_Enter_Real_FullName: 'Lütfen adınızı ve soyadınızı kendi dilinizde girin!',
  Plz_Enter_Real_FullName_Eng: 'Lütfen adınızı ve soyadınızı İngilizce girin!',
  Plz_Enter_Name: 'Lütfen ad girin!',
  Plz_Enter_BirthDate: 'Lütfen doğum tarihinizi girin!',

  // Session, maintenance, chat block and key-file advice
  titleCheckVersion: 'Hesabınıza başka bir cihazdan giriş yapıldı.',
  Server_maintenance: 'Sunucu bakımda, lütfen daha sonra tekrar deneyin.',
  Blocker_chat: 'Bu sohbette engellendiniz.',
  Notice_Save_File:
    'Lütfen sertifika dosyasını ayrı bir yerde de saklayın. Uygulamayı veya verilerini silerseniz dahili hafızadaki sertifika da silinir. Onu kaybederseniz özel anahtar geri alınamaz ve tekrar giriş yapamazsınız.  Harici hafızaya kaydetmek için aşağıdaki “Kaydet” düğmesine basın. ',

  // E-mail registration, e-mail code and password reset
  Register_mail: 'E-posta ekle',
  one_more_step: 'Bir adım daha',
  Register: 'Kayıt',
  Success: 'Tamamlandı',
  Forget_pass: 'Şifremi unuttum',
  reset_Pass: 'Şifreyi sıfırla',
  Enter_email: 'E-postanızı girin',
  Later: 'Sonra',
  Re_enter_mail: 'E-postanızı tekrar girin',
  Enter_new_pass: 'Yeni şifrenizi girin',
  Enter_renew_pass: 'Yeni şifrenizi tekrar girin',
  Reset: 'Sıfırla',
  invalidMail: 'Geçersiz e-posta adresi.',
  emptyMail: 'Lütfen e-postanızı girin.',
  email_not_match: 'E-postalar eşleşmiyor',
  email_taken: 'Bu e-posta zaten kayıtlı ve kullanılamaz',
  registersLine1: 'Doğrulama kodunun gönderildiği adres:',
  registersLine3: 'Devam etmek için lütfen kodu girin.',
  registers_code_not_match: 'Doğrulama kodu yanlış',
  registers_time_out: 'Doğrulama kodunun süresi doldu',
  Register_pass: 'Şifre belirle',
  Enter_pw: 'Şifrenizi girin',
  Enter_oldpw: 'Eski şifrenizi girin',
  reset_pw_success: 'Şifre sıfırlandı',

  // Password rules
  Validate_pw: {
    lenght_8: 'Şifreniz 8 ile 30 karakter arasında olmalıdır.',
    lowercase: 'Şifreniz en az bir küçük harf içermelidir',
    uppercase: 'Şifreniz en az bir büyük harf içermelidir (örn. A, B vb.)',
    digit: 'Şifreniz en az bir rakam içermelidir (örn. 0, 1, 2, 3 vb.)',
    specal: 'Şifreniz en az bir özel karakter içermelidir (örn. @, !, ? vb.)',
    not_match: 'Şifreler eşleşmiyor',
    Re_pw: 'Şifreyi tekrar girin',
  },

  // Registration complete
  registerComplete: {
    title: 'Tamamlandı',
    text_line1:
      'Özel anahtar giriş yapmak için kullanılır ve sunucuda saklanmaz; kaybolursa geri alınamaz.',
    text_line2: 'Yedeklemezseniz özel anahtarı hiçbir şekilde geri alamazsınız.',
    text_line3: '*Lütfen aşağıdaki özel anahtarı yedekleyin.',
  },

  // Whitepaper chapter titles
  Preface: '1. Önsöz',
  Discovery: '2. Keşif',
  Human: '3. İnsan',
  SolutionHuman: '4. Quandrel, insanlık için bir çözüm',
  QuandrelEconomicModel: '5. Quandrel ekonomi modeli',
  NewEconomic: '6. Yeni bir ekonomi',
  Raising: '7.Olasılığı yükseltmek',
  Presenting: '8. Yeni bir yol sunmak',
  TheBeauty: '9. Zamanın güzelliği',
  TotalAmount: '10. Toplam KOVA miktarı',
  AbsolutePrinciple: '11. Mutlak ilke: bir kişi, bir hesap',
  Ways: "12. KOVA'yı kullanma yolları",
  QuandrelProgram: "13. Quandrel'un programı",
  HumanFootsteps: '14. İnsanlığın ayak izleri',
  QuandrelMovement: '15. Quandrel hareketi',
  WeAreHuman: '16. Biz insanız',
  QuandrelRestrictions: "17. Quandrel'un kısıtlamaları",
  Issuance: "18. KOVA'nın çıkarılması",
  Teams: '19. Ekip',
  Timeline: '20. Zaman çizelgesi',
  Exemption: '21. Sorumluluk reddi',
  Epilogue: '22. Sonsöz',

  // Identity verification: terms and photo steps
  step1: 'Adım 1',
  step2: 'Adım 2',
  step3: 'Adım 3',
  example: 'Örnek',
  front: 'Ön yüz',
  back: 'Arka yüz',
  title:
    'Lütfen Kullanım Koşullarını sonuna kadar dikkatle okuyun. Kabul ediyorsanız alttaki “Kabul ediyorum” düğmesine basın.',
  h2Rules: 'Kullanım Koşulları(Gestaro)',
  contentRules:
    " Quandrel, her insanın günde 24 adet oluşturabildiği KOVA üzerine kurulu bir hizmettir ve KOVA bu hizmetin varlığıdır. Burada verdiğiniz kimlik bilgileri yalnızca kim olduğunuzu doğrulamak için kullanılır, başka bir amaçla kullanılmaz ve kimseye verilmez. Sahte kimlikleri önlemek için\nsizi daha sonra da, birden fazla kez ve makine öğrenmesiyle yeniden doğrulayabiliriz. Kimliğin çalıntı olduğu veya bir kişinin birden fazla hesabı olduğu anlaşılırsa hesabın kullanımı hemen kısıtlanır. Katılan herkes bu koşulları kabul eder ve yalnızca kabul edenler KOVA'ya sahip olabilir ve onu gönderebilir. Bir yılda gönderebileceğiniz miktar katılım puanınıza bağlıdır. Hesabınız yalnızca her gün katılımınızı işaretlediğiniz sürece aktif kalır. KOVA'nın değeri ne bugün ne de gelecekte garanti edilir. Oluşturduğunuz KOVA, Trelping ile diğer kullanıcılara gönderilebilen Skova'ya dönüşür. Hizmetin dışına çıkarmak için Tokenizing kullanılır: miktar, quandrel tarafından değil blok zinciri üzerinde yönetilen, size ait harici bir cüzdana gönderilir. Gönderilen miktar geri alınamayacağı için lütfen cüzdan adresini dikkatle kontrol edin. Quandrel, harici cüzdan, ağ veya borsa ücretleri gibi hizmet dışında doğan masraflardan sorumlu değildir. Kullanıcılar arasındaki özel işlemler kendi meseleleridir: Quandrel bunlara katılmaz, anlaşmazlıkları çözmez ve kayıpları karşılamaz. KOVA ve tüm varlık türleri tahvil, menkul kıymet veya teminat değildir ve nakit yerine geçmez. Lütfen onları böyle görmeyin ve başkalarına böyle sunmayın.\n\n",
  contentCheck: 'Kullanım koşullarını kabul et',
  contentNIN:
    'Nijeryalısınız. Nijerya elektronik kimlik kullandığı için kimlik numaranızı (NIN) ve telefon numaranızı doğrulamanız gerekir. NIN yalnızca KYC için saklanır ve telefon numaranız onaydan sonra silinir.',
  contentAction:
    'Lütfen ekranınızdaki resme göre fotoğraf çekin. Aynı hareketi yapmalısınız. Hareket yanlışsa KYC doğrulaması başarılı olmaz ve başvurunuz reddedilir.',
  checkImg: 'Fotoğraf doğru çekildi mi?',
  selfieID: 'Kimliğinizle selfie',
  stepSelfie1: 'Sağlam bir arka plan üzerinde daha tanınabilir.',
  stepSelfie2: 'Yüzünüz çerçevenin içinde görünmelidir.',
  stepSelfie3: 'Işığın yansımamasına dikkat edin.',
  contentSelfie: 'Bir sonraki ekranda fotoğraf çekin.',
  'idCard-Passport': 'Kimlik kartı veya pasaport',
  Identification: 'Kimlik kartı',
  '1side': 'Adım 3: 1 yüzlü kimlik',
  contentSide: 'Lütfen kimliğinizi üst ve alt çizgilere hizalayarak fotoğraf çekin',
  successKyc:
    " Başvurunuzun tüm adımları tamamlandı. Gestaro doğrulaması biraz zaman alır, Gestaro sonucu size e-postayla gelir.\n\nHer ülkeye adil davranmak için ülkeleri sabit bir sırayla ele alır, her ülkeden sırayla bir kişiyi doğrularız. Örneğin A ülkesinde 10, B ülkesinde 100, C ülkesinde 200 başvuru var. Her birinden bir kişiyi A > B > C sırasıyla doğrular, sonra yeniden A'dan başlarız. Böylece önce A, en son C ülkesi biter. Bu nedenle, \n\nKOVA dünyanın her yerindeki insanlara aittir ve varlıkları tek bir ülkeye bağlı değildir. ",

  // Session, clock and update
  Plz_login_again: 'Oturumunuz geçerli değil. Lütfen tekrar giriş yapın.',
  Plz_check_time: 'Lütfen cihazınızın saat ayarını kontrol edin!',
  Notice_new_version: ' Yeni sürüm var. Lütfen güncelleyin!',
  ID_should_written_Eng: 'Kullanıcı adı, özel karakter olmadan İngilizce harflerle yazılmalıdır.',
  optional: 'İsteğe bağlı',

  // Trelping and the asset kinds
  request: 'İste',
  rDate: 'İstek tarihi',
  noData: 'Veri yok',
  reqTrelping: 'Trelping iste',
  processing: 'İşleniyor',
  reqSuccess: 'İstek gönderildi',
  wTrelpingTitle: 'Trelping nedir?',
  wTrelping1: "fKOVA'nın sKova'ya dönüştürülmesine Trelping denir.",
  wTrelping2:
    "Başkalarını davet eden ve KYC'yi geçen kullanıcı, haftada bir kez Trelping ödemesi alır. Buna, KYC'yi geçen davetlilerden gelen KOVA da dahildir. Ayrıntılar Trelping menüsünde görülebilir. İşlem hızına göre güncelleme tarihi kullanıcıdan kullanıcıya değişebilir.",
  wTrelping3:
    "Trelping menüsündeki “Dönüştür” düğmesine bastığınızda işlem tutarı KOVA'ya dönüştürülür.",
  wTrelping4: 'sKova (devredilebilir KOVA)',
  wTrelping5: 'Trelping sonrasındaki “devredilebilir KOVA” budur.',
  wTrelping6: 'fKOVA (uçan KOVA)',
  wTrelping7: "Kullanıcının Trelping öncesinde oluşturduğu KOVA'dır",
  wTrelping8: 'aKova',
  wTrelping9: 'cKova',
  wTrelping10: 'lKova',
  wTrelping11: 'gKova',
  wTrelping12: 'rKova',
  wTrelping13: 'Zibu',
  wTrelping14: 'Dorvik',
  wTrelping15: "Reklam izleme karşılığında verilen KOVA'dır.",
  wTrelping16: "Ortak platformda kullanılan KOVA'dır.",
  wTrelping17: "Orbisfeld'de kullanılan KOVA'dır.",
  wTrelping18: "Oyun platformunda kullanılan KOVA'dır.",
  wTrelping19: "Quandrel ekibinin ödül olarak verdiği KOVA'dır.",
  wTrelping20: "Norvast'de kullanılan KOVA'dır.",
  wTrelping21: "Dorvik'de kullanılan KOVA'dır.",

  // Transfer
  cBalance: 'Bakiye yetersiz',
  cID: 'Lütfen kullanıcı adını kontrol edin',
  cAmount: 'Lütfen {{coin}} tutarını girin',
  cEnterID: 'Lütfen alıcının kullanıcı adını girin',
  send: 'Gönder',
  tConfirm: 'İşlemi onayla',
  tDetails: 'İşlem ayrıntıları',
  pleaseMake:
    "Gönderilen {{coin}} iade edilmeyecek ve şirket gönderilen {{coin}}'dan sorumlu değildir, bu nedenle lütfen göndermeden önce alıcının kimliğini iki kez kontrol edin.",
  sentTo: 'Alıcı',
  rcWith: 'Gönderen',
  'Check*': 'Kontrol et*',
  idNotFound: 'Kullanıcı adı bulunamadı!',
  history: 'Geçmiş',
  tsComplete: 'İşlem tamamlandı',
  amount: 'Tutar',
  aBalance: 'Kalan bakiye',
  fees: 'Ücret',
  low: 'Düşük',
  high: 'Yüksek',
  limit: 'Bu yıldaki maksimum işlem sınırını aştınız(Maks.: ',

  // Exchange
  exHeader: 'Değişim',
  exNote:
    'Değişim geri alınamaz ve şirket değişimden sorumlu değildir, bu nedenle lütfen talepten önce bilgileri iki kez kontrol edin.',
  exsKovaBalance: '{{coin}} bakiyesi',
  exSuccess: 'Değişim tamamlandı.',
  exCondition: "Değişim 2 KOVA'dan fazla olmalıdır.",
  noDataFound: 'Veri bulunamadı',

  // Fingerprint and PIN
  sKovaBiometricsTT: 'Parmak izi doğrulaması',
  sKovaBiometricsDes: 'Lütfen parmağınızı sensöre koyun.',
  sKovaBiometricsTry: 'Lütfen tekrar deneyin',
  sKovaBiometricsRq: 'İşleme devam etmek için lütfen kimliğinizi doğrulayın.',
  pincodeTitle: 'Şifrenizi koruyun',
  pincodeReqTitle: 'Şifrenizi onaylayın',
  pincodeReqWr: 'Şifreler eşleşmiyor.',
  pincodeReqSc: 'Şifre belirlendi!',
  pincodeReqAg: 'Lütfen şifrenizi onaylayın.',
  pincodeEnterWr: 'Şifre yanlış.',
  pincodeEnterReq: 'Devam etmek için lütfen şifreyi tekrar yazın.',
  pincodeChangeSc: 'Şifre sıfırlandı!',
  pincodeChangeOldTT: 'Lütfen eski şifreyi tekrar yazın.',
  createNewPassword: 'Yeni şifre oluştur',
  createPassword: 'Şifre oluştur',
  changePassword: 'Şifreyi değiştir',
  stPincodeBtnChange1: 'Değiştir',
  Biomestrics: 'Biyometri1',
  stPincodeEnterTT: 'Lütfen şifrenizi girin!',

  // Full history download and memo
  contentLoadTs: 'Tüm işlem geçmişini indirmek için 1ϟ ücret alınır',
  Yes: 'Evet',
  No: 'Hayır',
  noteReminder: 'En fazla 20 Latin harfi veya 15 başka karakter',
  Note: 'Not',
  assetsHeader: 'Varlıklar',
  detailsTab: 'Ayrıntılar',

  // Key file in the Download folder
  Save_File_Content:
    'Google politikaları gereği depolama erişimi değişti, bu yüzden Quandrel sertifikasının saklanma şekli de değişecek. Sertifika, varsayılan konum yerine Download klasörüne kaydedilecek.',
  Success_Save_File_Content: 'Sertifika Download klasörünüze kaydedildi',

  // Lucky box and advertisement rewards
  'lucky-box-intro-1': 'Sürpriz kutu etkinliği',
  'lucky-box-intro-2': 'Ödüllü reklamı izlerseniz bir hediye alırsınız.',
  'lucky-box-intro-3': 'Hediye 5 dakikada bir alınabilir.',
  'lucky-box-intro-4': '(Her IP adresi için 5 dakikada bir)',
  'lucky-box-intro-3-ios':
    'Sürpriz kutudan kazanılan Zibu yalnızca oyunlarda kullanılabilir; onunla çeşitli eşyalar satın alabilir veya geliştirebilirsiniz.',
  'lucky-box-info-header-1': 'Hediye',
  'lucky-box-info-header-2': 'Miktar',
  'lucky-box-info-header-3': 'Şans',
  'watch-btn-text': 'Reklam izle',
  congratulation: 'Tebrikler',
  'get-item': 'Hediyeyi al',
  'kova-rewarded-content':
    'Hediye olarak {n} Taşlar \nalacaksınız. lütfen, aKova varlıklarının geçmişini kontrol edin',
  'score-rewarded-content':
    '{n} katılım puanı alacaksınız. Ancak, katılım damgası düğmesine dokunduktan sonra ek katılım puanları eklenebilir',
  'land-rewarded-content': '1 Orbisfeld kuponu alacaksınız',
  'kyc-ad-popup-title': '5 mücevher toplayın',
  'kyc-ad-popup-message':
    'KYC sertifikası almak için 5 Mücevher toplamanız gerekiyor. Reklamı izlerseniz karşılığında 1 Mücevher alabilirsiniz.',
  'earn-diamond': 'Elmas kazan',
  'full-jewels-collected':
    "5 mücevher topladınız. Artık Kyc'ye kaydolabilirsiniz. KYC'yi tamamlayın ve daha fazla avantajın tadını çıkarın.",
  'action-kyc': 'Action KYC',

  // Land
  land: 'Arazi',
  Mail_Box: 'Posta kutusu',
  Inventory: 'Envanter',
  Quadkey: 'Karo kodu',
  landStandard: 'Standart',
  landPremium: 'Premium',
  Upgrade: 'Yükselt',
  UserId: 'Kullanıcı adı',
  Standard: 'Standart',
  GPS: 'GPS',
  Hash: 'Özet',
  Latitude: 'Enlem',
  Longitude: 'Boylam',
  Check_All: 'Tümünü seç',
  Mail: 'Posta',
  Inform: 'Bilgi',
  Icon_Detail: 'Simge adları',
  Total_price: 'Toplam fiyat',
  Availabel_purchase: 'Satın alınabilir',
  Purchase: 'Satın al',
  Quantity: 'Miktar',
  Payment: 'Ödeme',
  Type: 'Tür',
  Price: 'Fiyat',
  Before_purchase: 'Satın almadan önce',
  After_purchase: 'Satın aldıktan sonra',
  Buy_Land_Successfully: 'Arazi satın alındı!',
  Buy_Land_Unsuccessfully: 'Arazi satın alınamadı!',
  Update_Land_Successfully: 'Arazi yükseltildi!',
  Not_Found_Land: 'Lütfen arazi seçin!',
  Not_Enough_Quantity: 'Miktar uyuşmuyor!',
  Upgrade_Land_Failed: 'Hata, yükseltilemedi. Lütfen daha sonra tekrar deneyin!',
  Pay_Kova_Failed: 'Hata, ödeme yapılamadı. Lütfen daha sonra tekrar deneyin!',
  Orbisfeld_On_Maintaining: 'Sistem bakımda.',
  Undefined_Errors: 'Hata, lütfen daha sonra tekrar deneyin!',
  This_Land_Is_Full: 'Bu arazi dolu',
  The_login_session_has_expired: 'Oturum süresi doldu',
  Err_upload_image: 'Resim yüklenemedi! Lütfen daha sonra tekrar deneyin.',

  // Conditions and notes of identity verification
  '1ConditionsKyc': '1. 5 mücevheriniz ve en az 110 katılım puanınız olsun.',
  '3ConditionsKyc':
    '2. 5 Teklif duvarı görevini tamamlamış ve bunlardan en az 3000 elmas almış olun.',
  '1NotesKyc': '1. KYC ile her kişi yalnızca bir hesabı doğrulayabilir.',
  '2NotesKyc':
    '2. ACTION KYC, Quandrel ekibinin fikri mülkiyetidir ve çalınması yasal sorumluluk doğurur.',
  '3NotesKyc':
    '3. Trelping, varlık gönderme ve Tokenizing yalnızca KYC doğrulamasını tamamlayan kullanıcılar içindir.',
  '4NotesKyc':
    '4. Kimlik hırsızlığı veya birden fazla hesap tespit edilirse hesabın kullanımı hemen kısıtlanır.',

  // Invitation reward
  'invitation-reward-header': '5 kişi davet edin',
  'invitation-reward-title': "Quandrel'a 5 kişi davet edin.",
  'invitation-reward-details':
    "Davet ettiğiniz 5 kullanıcı KYC doğrulamasını tamamladığında 1 Orbisfeld payı alırsınız. Orbisfeld, Metaverse'e hazırlanan Quandrel platformunun çok önemli bir varlığıdır.",
  'inviation-reward-note-1': 'Tıklayın ',
  'inviation-reward-note-2': 'buraya',
  'inviation-reward-note-3': ' KYC doğrulama yöntemini görüntülemek için.',

  // Re-registration, photo rules and other messages
  POINT: 'PUAN',
  Start: 'Başla',
  'step1Re-registerKyc': "KYC kaydınızda hata yaptıysanız kyc'yi yeniden yapabilirsiniz.",
  'step2Re-registerKyc':
    'Önce 1. adımdaki hareket resmine göre poz verip fotoğraf çekin. 2. adımda kimlik kartınızı elinizde tutarak selfie çekin.',
  'step3Re-registerKyc':
    '3. adımda kimliğinizin adınızın ve doğum tarihinizin okunabildiği net bir fotoğrafını çekmelisiniz. KYC kaydı 15 Kova tutar ve her yeniden kayıtta düşülür, bu yüzden kaydolurken dikkatli olun.',
  'Re-register': 'Yeniden kaydol',
  Conditions_KYC: 'KYC koşulları',
  Notes_KYC: 'KYC notları',
  title_Conditions_KYC: 'Aşağıdaki üç koşuldan birinin karşılanması gerekir.',
  update_Successfully_30days: 'Güncellendi. 30 gün sonra tekrar güncelleyebilirsiniz',
  size2Mega: "Fotoğraf 2 MB'tan büyük olduğu için bu işlem yapılamıyor.",
  tryAfter1Minutes: 'Lütfen 1 dakika sonra tekrar deneyin.',
  very_important: '*Çok önemli',
  please_upload_photo:
    'Lütfen ___START_HIGHLIGHT___ fotoğraf, isim, doğum tarihi ve uyruk ___END_HIGHLIGHT___ içeren fotoğrafınızı yükleyin. ',
  'date_of_birth.': 'doğum tarihi.',
  warning_KYC:
    'Kimlik kartınızdaki fotoğraf, ad, doğum tarihi ve uyruk görünmüyorsa KYC onayı alamazsınız.',
  Step: 'Adım',
  Action: 'Action',
  lower_end: 'Alt çizgi',
  upper_end: 'Üst çizgi',
  Invalid_password_format: 'Geçersiz şifre biçimi',
  get1Score: '1 puan daha alacaksınız',
  generate_key_failed: 'Anahtar oluşturulamadı.',
  error_take_picture: 'Fotoğraf çekilirken hata oluştu',
  wrong_userId_userEmail: 'Kullanıcı adı veya e-posta yanlış',
  failed_Exchange: 'Değişim başarısız',
  exchangingKOVA_more_than_10: "Değişim için KOVA 10'dan fazla olmalıdır",
  exchangingKOVA_more_than: "Değişim için KOVA {{amount}}'ten fazla olmalıdır",

  // Reasons for a refused identity verification
  reason1: 'Yüz bulanık veya görünmüyor',
  reason2:
    "Quandrel'da kayıtlı adınız kimlik kartınızdaki adla eşleşmiyor. KYC için yeniden başvurduğunuzda kayıtlı bilgileriniz kimlik kartınıza göre değiştirilir.",
  reason3:
    "Quandrel'a kaydettiğiniz doğum tarihi kimlik kartınızdakiyle eşleşmiyor. KYC için yeniden başvurduğunuzda kayıtlı bilgileriniz kimlik kartınıza göre değiştirilir.",
  reason4:
    "Quandrel'a kaydettiğiniz uyruk kimlik kartınızdakiyle eşleşmiyor. KYC için yeniden başvurduğunuzda kayıtlı bilgileriniz kimlik kartınıza göre değiştirilir.",
  reason5:
    "Quandrel'a kaydettiğiniz cinsiyet kimlik kartınızdakiyle eşleşmiyor. KYC için yeniden başvurduğunuzda kayıtlı bilgileriniz kimlik kartınıza göre değiştirilir.",
  reason6: 'Verdiğiniz kimlik siyah beyaz bir fotokopi veya gerçek bir kimlik değil.',
  reason7:
    'Sağladığınız kimlik geçerli bir kimlik değildir. Pasaport en güvenilir kimlik tespit şeklidir.',
  reason8:
    'Kimlik kartındaki yazı okunamayacak kadar küçük. Lütfen yeniden net bir fotoğraf çekip yükleyin.',
  reason9:
    'Lütfen kimlik kartınızı tutarak selfie çekin. Yüzünüz kimlik kartındaki yüzle aynı görünmelidir.',
  reason10:
    'Maske, şapka veya güneş gözlüğü takarak fotoğraf çekmişsiniz. Lütfen hepsini çıkarıp yeniden çekin.',
  reason11: 'Çektiğiniz fotoğraflar bulanık, karanlık veya eksik. Lütfen net fotoğraflar çekin.',
  reason12:
    'Lütfen ilk ekrandaki hareket (jest) resmini uygulayın. Hareketler arasında göz kırpma, parmakla sayma, ağzı açma ve başkaları vardır. ',
  reason13:
    'İsteğiniz üzerine mevcut KYC kaydını iptal ettik ve yeniden kaydolmanıza izin verdik. Lütfen dikkat ederek yeniden kaydolun.',
  reason14:
    'Kimlik kartınızın iki yüzünün de fotoğrafını çekmelisiniz. Arka yüzdeki doğum tarihi çok önemlidir, bu yüzden lütfen net çekin.',
  warning_RegisterKYC:
    "KYC'ye bir kez kaydoldunuz, ancak aşağıdaki nedenlerle yeniden kaydolmanız gerekiyor.",
  Reason: 'Neden',
  error_reason: 'Neden bulunamadı!',
  got_it: 'Anladım',
  Re_Register_KYC: "KYC'yi yinele",

  // Notice lines and the wait before a new code
  Notice_Line1: "QUANDREL'u arkadaşlarınızla paylaşın",
  Notice_Line2: 'Saati QUANDREL olarak kaydetmeyi deneyin.',
  Notice_Line3: 'Zaman çok değerlidir.',
  'otp-warning': 'Lütfen 4 dakika sonra tekrar deneyin.',

  // Offer wall
  'offerwall-intro': 'Teklif duvarı etkinliğinde elmas kazanın',
  'offerwall-title': 'Offerwall etkinliğinde elmas kazanın',
  'offerwall-event-detail': "Offerwall görevini tamamladığınızda hemen KYC'ye kaydolabilirsiniz.",
  'offerwall-event-detail-1': '[KYC koşulları]',
  'offerwall-event-detail-2': '1. En az 5 Offerwall görevini tamamlayın.',
  'offerwall-event-detail-3': '2. Toplamda 3000 veya daha fazla elmas alın',
  'offerwall-event-detail-4':
    '1 elmas = 1ϟ \n Görevi tamamladıktan sonra ödül ayrıntılarını aKova geçmişinde görebilirsiniz.',

  // Land view and the photo-action notice
  Land_Count: 'rand sayısı',
  Filter_of_View: 'Görünüm filtresi',
  important_notice: 'Önemli bildirim',
  becareful: 'Dikkatli olun',
  contentNotice1: 'Bir sonraki resimdeki hareketin aynısını yapmalısınız.',
  contentNotice2: 'Hareketi yapmazsanız KYC doğrulamasını alamazsınız.',

  // Exchange labels, land purchase confirmation and general errors
  Exchange: 'Değişim',
  Transform: 'Dönüştür',
  Assets: 'Varlıklar',
  FROM: 'KAYNAK',
  TO: 'HEDEF',
  All: 'Tümü',
  text_here: 'Buraya yazın',
  MAX: 'MAKS',
  DAY: 'GÜN',
  Buy_Land_Confirm:
    'Hisse senedi satın almak ister misiniz? {{quantity}}  ({{valuePrice}} {{unit}})',
  INFORMATION: 'BİLGİ',
  Coupon: 'Kupon',
  agree_KYC: "KYC'yi yeniden yapmayı kabul ediyorum. Bu işlem için 15 Kova düşülecek.",
  agree: 'Kabul ediyorum',
  check_network: 'Lütfen cihazınızın saatini veya ağını kontrol edin',
  mainnet_failed: 'Hesap oluşturulamadı! Lütfen tekrar deneyin.',
  error: 'Bir hata oluştu. Lütfen tekrar deneyin!',
  '5_minutes': 'Yaklaşık 5 dakika sürer. Lütfen daha sonra tekrar deneyin.',

  // One-sided or two-sided identity card
  titleChooseSide: 'Kimliğinizin bir yüzü mü var, iki yüzü mü?',
  choose1side: 'Tek yüz: pasaport',
  choose2side: 'İki yüz: kimlik kartı veya sürücü belgesi',
  contentChooseSide:
    'Bazı kimliklerde önemli bilgilerin hepsi tek yüzde bulunmaz. Fotoğraf, ad, doğum tarihi ve uyruk bilgileri iki yüze dağılmışsa lütfen iki yüzü seçin.',

  // Attendance stamp book and advertisement rewards
  successfully_one: 'Az önce 1 katılım puanı aldınız. \neklenen toplam katılım puanı',
  successfully_two: 'puanlar. \nkatılımı kontrol ettiğinizde ödüllendirilen puanlar eklenecektir.',
  Fullfill_stampbook: 'Damga defterini doldurun ve katılım puanınızı alın.',
  clicking_advertisement: 'Damga defterindeki reklam düğmesine basarak reklamı izleyebilirsiniz.',
  Ads_may_not1:
    'Reklamlara izin verilmeyen bölge veya ülkelerde reklamlar çalışmayabilir. Bu yüzden reklamı tamamen izleseniz de reklam sağlayıcının hatası nedeniyle ödül alamayabilirsiniz.',
  full_advertisement1:
    'Tüm reklamları izlediğinizde 1 damga alırsınız. 20 damgayı doldurunca 1 katılım puanı alırsınız. Günde en fazla 10 katılım puanı alabilirsiniz.',
  messChangeEarn:
    'Reklam ödülü reklamverenin sunucusundan gelmedi. Ödül gelmezse reklam ödülleri azalabilir. Ödüller normale dönene kadar bekleyin.',
  anotherDevice:
    "Aynı IP'den başka bir cihaz reklam izliyor. Lütfen birkaç dakika sonra tekrar deneyin.",
  You_have_just: 'Sadece 1 aKova aldınız.',
  Watch_more: 'Daha fazla aKovas almak için daha fazla izleyin.',
  Ad_banner: 'Her gün 24ϟ kazanın',
  Watch_ads: 'Reklamları izleyin ve mücevher parçalarını toplayın.',
  Getting_enough: 'Bir mücevheri tamamladığınızda 1 aKova alabilirsiniz.',
  Ads_may_not_activated:
    'Reklam görüntüleme işlevi, izin verilmeyen reklam alanlarında etkinleştirilemeyebilir. Kullanıcılar, Jewel rewarded reklamlarından her gün yalnızca en fazla 24 kez kazanabilirler.',
  full_advertisement_video:
    'Bir reklam videosunu tamamen izlerseniz 1 mücevher parçası alırsınız. 12 kez izleyince 1 aKova alırsınız.',
  img_too_large: 'Resim çok büyük',

  // Account deletion and the phone-number notice
  deletion_account: 'Hesabı sil',
  deletion_account_detail:
    'Hesabınızı silmeyi seçerseniz hesabınız kalıcı olarak silinir. Silindikten sonra hiçbir veri geri alınamaz ve sorumluluk silen kişiye aittir. Silmek istediğinizden emin misiniz?',
  'optional-info': 'İsteğe bağlı hesap bilgileri',
  home_info_nonkyc:
    "Quandrel Wallet'ın transfer ve değişim özelliklerini kullanmadan önce telefon numaranızı doğrulamanız istenebilir.\n\nBir telefon numarası yalnızca bir hesap için kullanılabilir.\n\nDoğrulanmış numaranız tek yönlü şifrelemeyle saklanır ve yalnızca yinelenenleri bulmak için kullanılır.",
};

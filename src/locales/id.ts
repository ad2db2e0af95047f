import type { TranslationTable } from './translationTable';

export const idTranslations: TranslationTable = {
  // Drawer menu and page titles
  Home: 'Beranda',
  Profile: 'Profil',
  Terms: 'Syarat penggunaan',
  FAQ: 'FAQ',
  WhitePaper: 'WhitePaper',
  Website: 'Website',
  Setting: 'Pengaturan',
  aboutKyc: 'Tentang KYC',

  // Simple, Normal and field labels
  Simple: 'Sederhana',
  Normal: 'Normal',
  Name: 'Nama',
  Name_ENG: 'Nama dalam bahasa Inggris',
  Witness: 'Pengundang',
  Nationality: 'Kewarganegaraan',
  Gender: 'Jenis kelamin',
  Date_Of_Birth: 'Tanggal lahir ',
  End_Time: 'Tanggal berakhir',

  // Common buttons
  Cancel: 'Batal',
  Ok: 'Ok',
  Close: 'Tutup',
  Submit: 'Kirim',
  Key: 'Kunci',

  // Profile, key file and account messages
  file_incorect: 'File salah',
  noticePass: 'Masukkan kata sandi Anda',
  import_key: 'Masukkan kunci pribadi Anda!',
  Please_update_mail: 'Verifikasi email Anda!',
  empty_pass: 'Buat kata sandi dulu!',
  Updated_mail: 'Email Anda sudah diverifikasi. Tidak dapat diubah!',
  notice: 'PEMBERITAHUAN',
  content_upKey:
    'Kunci pribadi lama Anda tidak akan berlaku lagi.\nReset new key may cost 1ϟ. Would you like to proceed?',
  Read_Certificate: 'Baca file kunci',
  Incorect_file_infor: 'Isi file tidak sesuai',
  Read_file_not_success: 'File tidak dapat dibaca',
  Public_Key: 'Kunci publik',
  Private_Key: 'Kunci pribadi',
  update: 'Perbarui',
  set_pass: 'Buat kata sandi',
  Password: 'Kata sandi',
  profileError: 'Ada masalah pada profil, coba lagi',
  incorest_pass: 'Masukkan kata sandi dengan benar',
  Copied: 'Disalin',
  Share: 'Bagikan',
  Library_Empty: 'Galeri Anda kosong!',
  Male: 'Laki-laki',
  Female: 'Perempuan',
  Please_upload_Avatar: 'Unggah foto profil di bawah 10 MB!',
  Update_Avatar_success: 'Foto profil sudah diperbarui!',
  Edit: 'Edit',
  In_process: 'Sedang diproses',
  Update_Information: 'Perbarui data',
  Country: 'Negara',
  Enter_country_name: 'Masukkan negara',
  Email: 'Email',
  last_upto_14_days:
    'Ini bisa memakan waktu hingga 14 hari, dan terkadang tim kami meminta kartu identitas Anda.',
  Pl_correct_email: 'Masukkan email dengan benar.',
  Email_invalid: 'Email tidak valid!',
  Information_confirmed: 'Data sudah dikonfirmasi',
  Ask_change_info: 'Ingin mengubah data di atas?',
  Notice_for_user: 'Setelah ini data tidak dapat diubah lagi. Periksa dulu sebelum mengonfirmasi.',
  Back: 'Kembali',
  Confirm: 'Konfirmasi',
  cannot_find_user: 'Belum ada email terdaftar untuk ID ini.',
  user_no_email: 'Pengguna tidak ditemukan',
  Somthing_error: 'Terjadi kesalahan, hubungi admin untuk bantuan',
  _skova: 'sKova tidak cukup',
  Notice: 'Pemberitahuan',
  Updated_successfully:
    'Berhasil diperbarui! Perubahan data Anda mungkin memakan waktu sekitar 4 hari. ',
  Next: 'Lanjut',
  Certificate: 'Sertifikat',
  Certificate_update: 'File kunci baru',

  // Settings
  Alarm: 'Notifikasi',
  Attendance: 'Absensi',
  witness_register: 'Undangan baru',
  Dollar: 'Tampilkan konversi dolar',
  Advertisement: 'Iklan',
  Attendance_rewarded: 'Daftar iklan',
  Decimal: 'Angka desimal',
  Send: 'Kirim',
  Import: 'Impor',
  Update_Success: 'Pengaturan sudah disimpan.',

  // Community channels
  Search: 'Cari',
  Joined_Channels: 'Kanal Anda',
  Other_Channels: 'Kanal lain',
  Community: 'Komunitas',
  Join: 'Gabung',
  Send_message: 'Tulis pesan',
  Leave: 'Keluar',
  Channel_Name: 'Nama kanal',
  Language: 'Bahasa',
  Create: 'Buat',
  Reply: 'Balas',
  Copy: 'Salin',
  Block: 'Blokir',
  Blocked_success: 'Anda sudah memblokir pengguna ini!',
  Delete: 'Hapus',
  Message_deleted: 'Pesan sudah dihapus!',
  User_blocked: 'Pengguna ini sudah diblokir!',
  View_more: 'Lihat lainnya',
  View_less: 'Lebih sedikit',

  // Invited list and attendance score
  Invited_List: 'Daftar undangan',
  Verified: 'Terverifikasi',
  Active: 'Aktif',
  Total: 'Total',
  Days_Houses_Percent: 'Per hari x 12 Jam x 40% =',
  Days: 'Hari',
  Hours: 'Jam',
  Score: 'Skor',
  Attendance_standard:
    '* Batas waktu absensi adalah pukul 12AM (UTC+0). Akun Anda akan dinonaktifkan jika skor absensi menjadi 0.',
  If_Score_0: '* Jika skor absensi menjadi 0, akun Anda akan dinonaktifkan.',
  Attendance_Score: 'Skor absensi',
  Max_Transfer: 'Transfer maks. \n (1 tahun)',
  Increasing_Trelp: 'Masa aktif bertambah lewat Trelping',
  attendance_notice_msg: 'Absen sekarang.',

  // Sign-in
  ID: 'ID',
  Enter_ID: 'Masukkan ID Anda.',
  Enter_Private_Key: 'Masukkan kunci pribadi Anda.',
  Login: 'MASUK',
  ID_not_registered: 'ID belum terdaftar ',
  Invalid_Private_Key: 'Kunci pribadi tidak valid.',
  Private_Key_wrong: 'Kunci pribadi salah. Kunci pribadi terdiri dari 88 karakter.',
  Login_Cetificate: 'Masuk dengan sertifikat',
  New_Account: 'AKUN BARU',
  update_info_another: 'Anda harus melengkapi data akun ini',

  // Registration form and profile completion
  invvalid_pass:
    'Password must be between 8 and 30 characters, including letters (A-Z, a-z), numbers (0-9)',
  Agree_terms_service: 'Saya setuju dengan syarat penggunaan',
  Accept: 'Terima',
  Please_Enter_ID_Corectly:
    'ID hanya boleh berisi huruf dan angka, dan harus 5 sampai 20 karakter.',
  Plz_Enter_Witness: 'Masukkan pengundang Anda!',
  Check_ID: 'Periksa ID.',
  Check_Witness: 'Periksa pengundang.',
  Check: 'Periksa',
  ID_Available: 'ID tersedia.',
  ID_Duplicated: 'ID ini sudah dipakai.',
  Witness_ID_not_Available: 'ID pengundang ini tidak ada.',
  Witness_ID_Available: 'ID pengundang ini ada.',
  Update_mail: 'Ubah email',
  Update_pass: 'Ubah kata sandi',
  Placeholdem_Country: 'Pilih negara',
  Select_Country: 'Pilih kewarganegaraan',
  Enter_nationality_name: 'Masukkan kewarganegaraan',
  invalidName: 'Nama hanya boleh berisi huruf Latin dan spasi',
  FullName: 'Nama lengkap',
  given: 'Nama panggilan',
  MidName: 'Nama tengah',
  family: 'Nama keluarga',
  Written_English: 'Tulis nama Anda dengan huruf Latin.',
  You_must_least_12_years: 'Anda harus berusia minimal 12 tahun untuk mendaftar.',
  Please_Enter_Key_Corectly: 'Masukkan kunci dengan benar',
  Invalid_email_fortmat: 'Masukkan email dengan benar',
  incorect_login_infor: 'Data login salah',
  server_error: 'Server bermasalah, coba lagi nanti',
  wrong_old_pass: 'Kata sandi lama salah.',
  empty_familyName: 'Masukkan nama keluarga Anda',
  empty_givenName: 'Masukkan nama panggilan Anda',
  empty_fullName: 'Masukkan nama lengkap Anda',
  Keystore_backup: 'Cadangkan file kunci',
  Back_up_certificate: 'Cadangkan file sertifikat di folder QuandrelData?',
  That_certificate_file: 'File sertifikat itu tetap ada walaupun Anda menghapus aplikasi Quandrel.',
  Above_information_cannot: 'Data di atas tidak dapat diubah setelah pendaftaran.',
  Please_double_check:
    'Data di atas tidak dapat diubah setelah pendaftaran. Tanggal lahir Anda harus sama dengan yang ada di kartu identitas resmi.',
  Provided_information:
    'Data harus benar. Kalau tidak, nanti Anda tidak bisa lolos KYC atau mentransfer aset.',
  Information_incorrect: 'Jika data di atas salah, kembali ke menu.',
  birthday_emphasization: 'Tanggal lahir Anda harus sama dengan yang ada di kartu identitas.',
  Certification: 'Sertifikasi',
  Share_with: 'Bagikan',
  Plz_Enter_Real_FullName: 'Masukkan nama lengkap dalam bahasa Anda!',
  Plz_Enter_Real_FullName_Eng: 'Masukkan nama lengkap dalam bahasa Inggris!',
  Plz_Enter_Name: 'Masukkan nama!',
  Plz_Enter_BirthDate: 'Masukkan tanggal lahir Anda!',

  // Session, maintenance, chat block and key-file advice
  titleCheckVersion: 'Akun Anda telah dibuka di perangkat lain.',
  Server_maintenance: 'Server sedang dalam pemeliharaan, coba lagi nanti.',
  Blocker_chat: 'Anda diblokir di ruang obrolan ini.',
  Notice_Save_File:
    'Simpan juga file sertifikat di tempat lain. Jika aplikasi atau datanya dihapus, sertifikat di memori internal ikut terhapus. Tanpa sertifikat itu, kunci pribadi tidak dapat dipulihkan dan Anda tidak bisa masuk lagi.  Ketuk “Simpan” di bawah untuk menyimpannya di memori eksternal. ',

  // E-mail registration, e-mail code and password reset
  Register_mail: 'Daftarkan email',
  one_more_step: 'Satu langkah lagi',
  Register: 'Daftar',
  Success: 'Berhasil',
  Forget_pass: 'Lupa kata sandi',
  reset_Pass: 'Atur ulang kata sandi',
  Enter_email: 'Masukkan email Anda',
  Later: 'Nanti',
  Re_enter_mail: 'Masukkan lagi email Anda',
  Enter_new_pass: 'Masukkan kata sandi baru',
  Enter_renew_pass: 'Masukkan lagi kata sandi baru',
  Reset: 'Reset',
  invalidMail: 'Alamat email tidak valid.',
  emptyMail: 'Email tidak boleh kosong.',
  email_not_match: 'Email tidak cocok',
  email_taken: 'Email ini sudah terdaftar dan tidak dapat dipakai',
  registersLine1: 'Kode verifikasi sudah dikirim ke',
  registersLine3: 'Masukkan kode untuk melanjutkan.',
  registers_code_not_match: 'Kode verifikasi salah',
  registers_time_out: 'Kode verifikasi sudah kedaluwarsa',
  Register_pass: 'Buat kata sandi',
  Enter_pw: 'Masukkan kata sandi',
  Enter_oldpw: 'Masukkan kata sandi lama',
  reset_pw_success: 'Kata sandi sudah diatur ulang',

  // Password rules
  Validate_pw: {
    lenght_8: 'Kata sandi harus terdiri dari 8 sampai 30 karakter.',
    lowercase: 'Kata sandi harus berisi minimal satu huruf kecil',
    uppercase: 'Kata sandi harus berisi minimal satu huruf besar (mis. A, B, dll.)',
    digit: 'Kata sandi harus berisi minimal satu angka (mis. 0, 1, 2, 3, dll.)',
    specal: 'Kata sandi harus berisi minimal satu karakter khusus (mis. @, !, ?, dll.)',
    not_match: 'Kata sandi tidak cocok',
    Re_pw: 'Masukkan lagi kata sandi',
  },

  // Registration complete
  registerComplete: {
    title: 'Selesai',
    text_line1:
      'Kunci pribadi dipakai untuk masuk \n dan tidak disimpan di server. Jika hilang, \n kunci itu tidak dapat dipulihkan.',
    text_line2: 'Tanpa cadangan, tidak ada cara \n untuk memulihkan kunci pribadi.',
    text_line3: '*Cadangkan kunci pribadi di bawah.',
  },

  // Whitepaper chapter titles
  Preface: '1. Kata pengantar',
  Discovery: '2. Penemuan',
  Human: '3. Manusia',
  SolutionHuman: '4. Quandrel, solusi bagi umat manusia',
  QuandrelEconomicModel: '5. Model ekonomi Quandrel',
  NewEconomic: '6. Ekonomi baru',
  Raising: '7. Membuka kemungkinan',
  Presenting: '8. Jalan yang baru',
  TheBeauty: '9. Keindahan waktu',
  TotalAmount: '10. Jumlah total KOVA',
  AbsolutePrinciple: '11. Prinsip mutlak: satu orang, satu akun',
  Ways: '12. Cara memakai KOVA',
  QuandrelProgram: '13. Program Quandrel',
  HumanFootsteps: '14. Jejak manusia',
  QuandrelMovement: '15. Gerakan Quandrel',
  WeAreHuman: '16. Kita manusia',
  QuandrelRestrictions: '17. Batasan Quandrel',
  Issuance: '18. Penerbitan KOVA',
  Teams: '19. Tim',
  Timeline: '20. Timeline',
  Exemption: '21. Pembebasan tanggung jawab',
  Epilogue: '22. Penutup',

  // Identity verification: terms and photo steps
  step1: 'Langkah 1',
  step2: 'Langkah 2',
  step3: 'Langkah 3',
  example: 'Contoh',
  front: 'Depan',
  back: 'Belakang',
  title: 'Baca syarat penggunaan sampai selesai. Jika setuju, ketuk “Setuju” di bawah.',
  h2Rules: 'Syarat penggunaan (Gestaro)',
  contentRules:
    ' Quandrel adalah layanan yang dibangun di atas KOVA, koin yang bisa dibuat setiap orang sebanyak 24 per hari. Data identitas yang Anda berikan di sini hanya dipakai untuk memastikan siapa Anda. Data itu tidak dipakai untuk hal lain dan tidak diberikan kepada siapa pun. Untuk mencegah identitas palsu, Quandrel dapat memverifikasi Anda lagi di kemudian hari, lebih dari sekali, juga dengan pembelajaran mesin. Jika ternyata identitas itu curian, atau satu orang punya beberapa akun, penggunaan akun langsung dibatasi. Semua yang ikut serta menerima syarat ini, dan hanya yang menerimanya yang dapat memiliki dan mentransfer KOVA. Jumlah yang dapat Anda transfer dalam setahun bergantung pada skor absensi. Akun Anda tetap aktif hanya selama Anda absen setiap hari.\nNilai KOVA tidak dijamin, baik hari ini maupun nanti. KOVA yang Anda buat awalnya berupa fKOVA. Lewat Trelping, fKOVA menjadi sKova yang bisa ditransfer ke pengguna lain. Untuk membawanya keluar dari layanan, pakailah Tokenizing: jumlah itu dikirim ke dompet luar milik Anda, yang dikelola di blockchain dan bukan oleh Quandrel. Periksa alamat dompet itu baik-baik, karena jumlah yang sudah dikirim tidak dapat dikembalikan.\nQuandrel tidak bertanggung jawab atas biaya di luar layanan, seperti biaya dompet luar, jaringan, atau bursa. Urusan pribadi antarpengguna adalah urusan mereka sendiri: Quandrel tidak ikut serta, tidak memutuskan sengketa, dan tidak mengganti kerugian. KOVA dan semua jenisnya bukan obligasi, surat berharga, atau jaminan, dan bukan pengganti uang tunai. Jangan menganggapnya demikian, dan jangan menawarkannya kepada orang lain seperti itu.\n\n',
  contentCheck: 'Setuju dengan syarat penggunaan',
  contentNIN:
    'Anda warga negara Nigeria. Karena Nigeria memakai identitas elektronik, Anda perlu memverifikasi nomor identitas (NIN) dan nomor telepon. NIN hanya disimpan untuk KYC, dan nomor telepon Anda dihapus setelah konfirmasi.',
  contentAction:
    'Ambil foto Anda seperti pada gambar. Gerakannya harus sama. Jika gerakannya salah, verifikasi KYC tidak berhasil dan permohonan Anda ditolak.',
  checkImg: 'Apakah fotonya sudah benar?',
  selfieID: 'Selfie dengan kartu identitas',
  stepSelfie1: 'Wajah lebih mudah dikenali di depan latar polos.',
  stepSelfie2: 'Wajah Anda harus terlihat di dalam bingkai.',
  stepSelfie3: 'Hindari pantulan cahaya.',
  contentSelfie: 'Berikutnya, foto kartu identitas Anda.',
  'idCard-Passport': 'Kartu identitas atau paspor',
  Identification: 'Kartu identitas',
  '1side': 'Langkah 3: identitas 1 sisi',
  contentSide: 'Ambil foto dengan menyejajarkan kartu identitas pada garis atas dan bawah',
  successKyc:
    'Semua langkah permohonan Anda selesai. Verifikasi Gestaro memakan waktu, dan hasilnya kami kirim lewat email.\n\nSupaya adil bagi setiap negara, kami memverifikasi satu orang per negara secara bergiliran, dengan urutan negara yang tetap. Misalnya, negara A punya 10 pemohon, negara B 100, dan negara C 200. Kami memverifikasi satu orang dari masing-masing dengan urutan A>B>C, lalu mulai lagi dari A. Jadi negara A selesai lebih dulu dan negara C terakhir.\n\nKOVA adalah milik orang-orang di seluruh dunia, dan asetnya tidak tunduk pada satu negara mana pun.',

  // Session, clock and update
  Plz_login_again: 'Sesi Anda tidak berlaku lagi. Silakan masuk lagi.',
  Plz_check_time: 'Periksa pengaturan waktu di perangkat Anda!',
  Notice_new_version: ' Versi baru tersedia. Perbarui sekarang!',
  ID_should_written_Eng: 'Tulis ID dengan huruf Latin tanpa karakter khusus.',
  optional: 'Opsional',

  // Trelping and the asset kinds
  request: 'Ajukan',
  rDate: 'Tanggal pengajuan',
  noData: 'Tidak ada data',
  reqTrelping: 'Ajukan Trelping',
  processing: 'Sedang diproses',
  reqSuccess: 'Pengajuan terkirim',
  wTrelpingTitle: 'Apa itu Trelping?',
  wTrelping1: 'Mengubah fKOVA menjadi sKova disebut Trelping.',
  wTrelping2:
    'Pengundang yang lolos KYC menerima penyelesaian Trelping sekali seminggu, termasuk KOVA dari undangan yang lolos KYC. Rinciannya ada di menu Trelping. Tergantung kecepatan proses, tanggal pembaruannya bisa berbeda untuk setiap pengguna.',
  wTrelping3: 'Saat Anda mengetuk “Ajukan Trelping” di menu Trelping, fKOVA diubah menjadi sKOVA.',
  wTrelping4: 'sKOVA (KOVA yang bisa ditransfer)',
  wTrelping5: 'Ini adalah “KOVA yang bisa ditransfer” setelah Trelping.',
  wTrelping6: 'fKOVA (Flying KOVA)',
  wTrelping7: 'Ini adalah KOVA yang dihasilkan pengguna sebelum Trelping',
  wTrelping8: 'aKova',
  wTrelping9: 'cKova',
  wTrelping10: 'lKova',
  wTrelping11: 'gKova',
  wTrelping12: 'rKova',
  wTrelping13: 'Zibu',
  wTrelping14: 'Dorvik',
  wTrelping15: 'Ini adalah KOVA hadiah menonton iklan.',
  wTrelping16: 'Ini adalah KOVA yang dipakai di platform terpadu.',
  wTrelping17: 'Ini adalah KOVA yang dipakai di Orbisfeld.',
  wTrelping18: 'Ini adalah KOVA yang dipakai di platform game.',
  wTrelping19: 'Ini adalah KOVA hadiah dari tim Quandrel.',
  wTrelping20: 'Ini adalah KOVA yang dipakai di Norvast.',
  wTrelping21: 'Ini adalah KOVA yang dipakai di Dorvik.',

  // Transfer
  cBalance: 'Saldo tidak cukup',
  cID: 'Periksa ID',
  cAmount: 'Masukkan jumlah {{coin}}',
  cEnterID: 'Masukkan ID penerima',
  send: 'Kirim',
  tConfirm: 'Konfirmasi transaksi',
  tDetails: 'Detail transaksi',
  pleaseMake:
    '{{coin}} yang sudah dikirim tidak dapat dikembalikan, dan perusahaan tidak bertanggung jawab atas {{coin}} yang dikirim. Periksa dulu ID penerima sebelum mengirim.',
  sentTo: 'Dikirim ke',
  rcWith: 'Diterima dari',
  'Check*': 'Periksa*',
  idNotFound: 'ID tidak ditemukan!',
  history: 'Riwayat',
  tsComplete: 'Transaksi selesai',
  amount: 'Jumlah',
  aBalance: 'Sisa saldo',
  fees: 'Biaya',
  low: 'Rendah',
  high: 'Tinggi',
  limit: 'Anda sudah melewati batas transaksi maksimum tahun ini',

  // Exchange
  exHeader: 'Tukar',
  exNote:
    'Biaya transaksi tidak dapat dikembalikan, dan perusahaan tidak bertanggung jawab atas KOVA yang ditukar. Periksa dulu datanya sebelum mengajukan.',
  exsKovaBalance: 'Saldo {{coin}}',
  exSuccess: 'Penukaran berhasil.',
  exCondition: 'Jumlah KOVA yang ditukar harus lebih dari 1.',
  noDataFound: 'Data tidak ditemukan',

  // Fingerprint and PIN
  sKovaBiometricsTT: 'Verifikasi sidik jari',
  sKovaBiometricsDes: 'Tempelkan jari Anda pada sensor.',
  sKovaBiometricsTry: 'Coba lagi',
  sKovaBiometricsRq: 'Verifikasi dulu untuk melanjutkan transaksi.',
  pincodeTitle: 'Amankan kata sandi Anda',
  pincodeReqTitle: 'Konfirmasi kata sandi Anda',
  pincodeReqWr: 'Kata sandi tidak cocok.',
  pincodeReqSc: 'Kata sandi sudah dibuat!',
  pincodeReqAg: 'Konfirmasi kata sandi Anda.',
  pincodeEnterWr: 'Kata sandi salah.',
  pincodeEnterReq: 'Masukkan lagi kata sandi untuk melanjutkan.',
  pincodeChangeSc: 'Kata sandi sudah diubah!',
  pincodeChangeOldTT: 'Masukkan lagi kata sandi lama.',
  createNewPassword: 'Buat kata sandi baru',
  createPassword: 'Buat kata sandi',
  changePassword: 'Ubah kata sandi',
  stPincodeBtnChange1: 'Ubah',
  Biomestrics: 'Biomestrics1',
  stPincodeEnterTT: 'Masukkan kata sandi Anda!',

  // Full history download and memo
  contentLoadTs: 'Mengunduh seluruh riwayat transaksi dikenai 1ϟ',
  Yes: 'Ya',
  No: 'Tidak',
  noteReminder: 'Maksimal 20 karakter Latin atau 15 karakter lain',
  Note: 'Catatan',
  assetsHeader: 'Aset',
  detailsTab: 'Detail',

  // Key file in the Download folder
  Save_File_Content:
    'Kebijakan Google tentang akses penyimpanan berubah, jadi cara Quandrel menyimpan sertifikat juga berubah. Sertifikat kini disimpan di folder Download, bukan di lokasi bawaan.',
  Success_Save_File_Content: 'Sertifikat sudah disimpan di folder Download Anda',

  // Lucky box and advertisement rewards
  'lucky-box-intro-1': 'Kotak Kejutan',
  'lucky-box-intro-2': 'Tonton iklan berhadiah dan dapatkan hadiah.',
  'lucky-box-intro-3': 'Hadiah bisa diambil setiap 5 menit.',
  'lucky-box-intro-4': '(Satu kali per 5 menit untuk setiap alamat IP)',
  'lucky-box-intro-3-ios':
    'Zibu dari Kotak Kejutan hanya bisa dipakai di game, untuk membeli atau meningkatkan berbagai barang.',
  'lucky-box-info-header-1': 'Hadiah',
  'lucky-box-info-header-2': 'Jumlah',
  'lucky-box-info-header-3': 'Peluang',
  'watch-btn-text': 'Tonton iklan',
  congratulation: 'Selamat',
  'get-item': 'Ambil hadiah',
  'kova-rewarded-content':
    'Anda akan mendapat permata sebagai hadiah: {n}.\nPeriksa riwayat aset aKova',
  'score-rewarded-content':
    'Anda akan mendapat {n} poin absensi. Poin masih bisa bertambah setelah Anda absen hari ini.',
  'land-rewarded-content': 'Anda akan mendapat 1 kupon Orbisfeld',
  'kyc-ad-popup-title': 'Kumpulkan 5 permata',
  'kyc-ad-popup-message':
    'Anda perlu mengumpulkan 5 permata untuk bisa melakukan KYC. Setiap iklan yang ditonton memberi 1 permata.',
  'earn-diamond': 'Dapatkan berlian',
  'full-jewels-collected':
    'Anda sudah mengumpulkan 5 permata. Sekarang Anda bisa memulai KYC Action. Selesaikan KYC dan nikmati lebih banyak manfaat.',
  'action-kyc': 'KYC Action',

  // Land
  land: 'Tanah',
  Mail_Box: 'Mailbox',
  Inventory: 'Inventaris',
  Quadkey: 'Quadkey',
  landStandard: 'Standar',
  landPremium: 'Premium',
  Upgrade: 'Upgrade',
  UserId: 'User ID',
  Standard: 'Standar',
  GPS: 'GPS',
  Hash: 'Hash',
  Latitude: 'Lintang',
  Longitude: 'Bujur',
  Check_All: 'Pilih semua',
  Mail: 'Mail',
  Inform: 'Informasi',
  Icon_Detail: 'Nama ikon',
  Total_price: 'Harga total',
  Availabel_purchase: 'Masih tersedia',
  Purchase: 'Pembelian',
  Quantity: 'Jumlah',
  Payment: 'Pembayaran',
  Type: 'Jenis',
  Price: 'Harga',
  Before_purchase: 'Sebelum membeli',
  After_purchase: 'Setelah membeli',
  Buy_Land_Successfully: 'Tanah berhasil dibeli!',
  Buy_Land_Unsuccessfully: 'Tanah gagal dibeli!',
  Update_Land_Successfully: 'Tanah berhasil ditingkatkan!',
  Not_Found_Land: 'Pilih tanah dulu!',
  Not_Enough_Quantity: 'Jumlah tidak sesuai!',
  Upgrade_Land_Failed: 'Gagal meningkatkan. Coba lagi nanti!',
  Pay_Kova_Failed: 'Pembayaran gagal. Coba lagi nanti!',
  Orbisfeld_On_Maintaining: 'Sistem sedang dalam pemeliharaan.',
  Undefined_Errors: 'Terjadi kesalahan, coba lagi nanti!',
  This_Land_Is_Full: 'Tanah ini sudah penuh',
  The_login_session_has_expired: 'Sesi masuk Anda sudah berakhir',
  Err_upload_image: 'Gambar gagal diunggah! Coba lagi nanti.',

  // Conditions and notes of identity verification
  '1ConditionsKyc': '1. Punya 5 permata dan 110 poin absensi atau lebih.',
  '3ConditionsKyc':
    '2. Sudah menyelesaikan 5 misi Offerwall dan mendapat 3000 berlian atau lebih dari misi itu.',
  '1NotesKyc': '1. Satu orang hanya bisa memverifikasi satu akun dengan KYC.',
  '2NotesKyc':
    '2. KYC Action adalah hak kekayaan intelektual tim Quandrel, dan pencurian apa pun akan dituntut secara hukum.',
  '3NotesKyc':
    '3. Hanya pengguna yang lolos KYC yang bisa melakukan Trelping, mentransfer aset, dan Tokenizing.',
  '4NotesKyc':
    '4. Jika ditemukan pencurian identitas atau akun ganda, penggunaan akun langsung dibatasi.',

  // Invitation reward
  'invitation-reward-header': 'Undang 5 orang',
  'invitation-reward-title': 'Undang 5 orang ke Quandrel.',
  'invitation-reward-details':
    'Setelah 5 orang yang Anda undang lolos KYC, Anda mendapat 1 bagian Orbisfeld. Orbisfeld adalah aset yang sangat penting di platform Quandrel yang sedang bersiap menyambut Metaverse.',
  'inviation-reward-note-1': 'Ketuk ',
  'inviation-reward-note-2': 'di sini',
  'inviation-reward-note-3': ' untuk melihat cara verifikasi KYC.',

  // Re-registration, photo rules and other messages
  POINT: 'POINT',
  Start: 'Mulai',
  'step1Re-registerKyc': 'Jika ada kesalahan pada pendaftaran KYC, Anda bisa mendaftar ulang.',
  'step2Re-registerKyc':
    'Pertama, tirukan gerakan pada gambar di langkah 1 dan ambil foto. Di langkah 2, ambil selfie sambil memegang kartu identitas Anda.',
  'step3Re-registerKyc':
    'Di langkah 3, ambil foto kartu identitas yang jelas, dengan nama, wajah, dan tanggal lahir. Pendaftaran KYC dikenai 15 Kova setiap kali mendaftar, jadi telitilah.',
  'Re-register': 'Daftar ulang',
  Conditions_KYC: 'Syarat KYC',
  Notes_KYC: 'Catatan tentang KYC',
  title_Conditions_KYC: 'Salah satu dari 3 syarat berikut harus terpenuhi.',
  update_Successfully_30days: 'Berhasil diperbarui, Anda bisa memperbaruinya lagi setelah 30 hari',
  size2Mega: 'Tidak dapat dilakukan karena ukuran foto lebih dari 2 MB.',
  tryAfter1Minutes: 'Coba lagi setelah 1 menit.',
  very_important: '*Sangat penting',
  please_upload_photo:
    'Unggah foto kartu identitas dengan___START_HIGHLIGHT___ foto, nama, tanggal lahir, dan kewarganegaraan ___END_HIGHLIGHT___yang jelas. ',
  'date_of_birth.': 'tanggal lahir.',
  warning_KYC:
    'Jika foto, nama, tanggal lahir, dan kewarganegaraan di kartu identitas tidak terlihat, Anda tidak bisa lolos KYC.',
  Step: 'Langkah',
  Action: 'Gerakan',
  lower_end: 'Garis bawah',
  upper_end: 'Garis atas',
  Invalid_password_format: 'Format kata sandi tidak valid',
  get1Score: 'Anda akan mendapat 1 poin lagi',
  generate_key_failed: 'Kunci gagal dibuat.',
  error_take_picture: 'Foto gagal diambil',
  wrong_userId_userEmail: 'User ID atau email salah',
  failed_Exchange: 'Penukaran gagal',
  exchangingKOVA_more_than_10: 'Jumlah KOVA yang ditukar minimal 10',
  exchangingKOVA_more_than: 'Jumlah KOVA yang ditukar minimal {{amount}}',

  // Reasons for a refused identity verification
  reason1: 'Wajah buram atau tidak terlihat',
  reason2:
    'Nama yang Anda daftarkan di Quandrel tidak sama dengan nama di kartu identitas. Saat Anda mengajukan KYC lagi, data di Quandrel diubah sesuai kartu identitas Anda.',
  reason3:
    'Tanggal lahir yang Anda daftarkan di Quandrel tidak sama dengan yang ada di kartu identitas. Saat Anda mengajukan KYC lagi, data di Quandrel diubah sesuai kartu identitas Anda.',
  reason4:
    'Kewarganegaraan yang Anda daftarkan di Quandrel tidak sama dengan yang ada di kartu identitas. Saat Anda mengajukan KYC lagi, data di Quandrel diubah sesuai kartu identitas Anda.',
  reason5:
    'Jenis kelamin yang Anda daftarkan di Quandrel tidak sama dengan yang ada di kartu identitas. Saat Anda mengajukan KYC lagi, data di Quandrel diubah sesuai kartu identitas Anda.',
  reason6: 'Kartu identitas itu fotokopi hitam putih atau bukan yang asli.',
  reason7: 'Kartu identitas ini tidak berlaku. Sebaiknya pakai paspor.',
  reason8:
    'Tulisan di kartu identitas terlalu kecil untuk dibaca. Ambil lagi foto yang jelas dan unggah.',
  reason9:
    'Ambil selfie sambil memegang kartu identitas. Wajah Anda harus sama dengan wajah di kartu itu.',
  reason10:
    'Anda memakai masker, topi, atau kacamata hitam di foto. Lepaskan semuanya dan ambil foto lagi.',
  reason11: 'Foto Anda buram, gelap, atau tidak lengkap. Ambil foto yang jelas.',
  reason12:
    'Tirukan gerakan pada gambar di layar pertama, misalnya mengedipkan mata, menghitung dengan jari, atau membuka mulut.',
  reason13:
    'Atas permintaan Anda, pendaftaran KYC yang lama dibatalkan dan Anda bisa mendaftar lagi. Perhatikan baik-baik saat mendaftar.',
  reason14:
    'Anda harus memfoto kedua sisi kartu identitas. Tanggal lahir di sisi belakang sangat penting, jadi foto dengan jelas.',
  warning_RegisterKYC:
    'Anda pernah mendaftar KYC, tetapi harus mendaftar ulang karena alasan berikut.',
  Reason: 'Alasan',
  error_reason: 'Alasan tidak ditemukan!',
  got_it: 'Mengerti',
  Re_Register_KYC: 'Daftar ulang KYC',

  // Notice lines and the wait before a new code
  Notice_Line1: 'Ajak teman ke Quandrel',
  Notice_Line2: 'Catat waktu Anda di Quandrel.',
  Notice_Line3: 'Waktu sangat berharga.',
  'otp-warning': 'Coba lagi setelah 4 menit.',

  // Offer wall
  'offerwall-intro': 'Dapatkan berlian di acara Offerwall',
  'offerwall-title': 'Dapatkan berlian\ndi acara Offerwall',
  'offerwall-event-detail':
    'Setelah menyelesaikan misi Offerwall, Anda bisa langsung mendaftar KYC.',
  'offerwall-event-detail-1': '[Syarat KYC]',
  'offerwall-event-detail-2': '1. Selesaikan 5 misi Offerwall atau lebih.',
  'offerwall-event-detail-3': '2. Jumlah berlian yang didapat 3000 atau lebih',
  'offerwall-event-detail-4':
    '1 berlian = 1ϟ\nSetelah misi selesai, rincian hadiah ada di riwayat aKova.',

  // Land view and the photo-action notice
  Land_Count: 'Jumlah bagian yang tersisa',
  Filter_of_View: 'Filter tampilan',
  important_notice: 'Pemberitahuan penting',
  becareful: 'Perhatikan baik-baik',
  contentNotice1: 'Gerakan Anda harus sama dengan gambar berikutnya.',
  contentNotice2: 'Tanpa gerakan itu, Anda tidak bisa lolos verifikasi KYC.',

  // Exchange labels, land purchase confirmation and general errors
  Exchange: 'Tukar',
  Transform: 'Ubah',
  Assets: 'Aset',
  FROM: 'DARI',
  TO: 'KE',
  All: 'Semua',
  text_here: 'Tulis di sini',
  MAX: 'MAX',
  DAY: 'HARI',
  Buy_Land_Confirm: 'Ingin membeli {{quantity}} bagian? ({{valuePrice}} {{unit}})',
  INFORMATION: 'INFORMASI',
  Coupon: 'Kupon',
  agree_KYC: 'Saya setuju mendaftar ulang KYC. 15 Kova akan dipotong untuk itu.',
  agree: 'Setuju',
  check_network: 'Periksa waktu atau jaringan di perangkat Anda',
  mainnet_failed: 'Akun gagal dibuat! Coba lagi.',
  error: 'Terjadi kesalahan. Coba lagi!',
  '5_minutes': 'Ini memakan waktu sekitar 5 menit. Coba lagi nanti.',

  // One-sided or two-sided identity card
  titleChooseSide: 'Apakah kartu identitas Anda satu sisi atau dua sisi?',
  choose1side: 'Satu sisi: paspor',
  choose2side: 'Dua sisi: KTP atau SIM',
  contentChooseSide:
    'Terkadang data penting tidak semuanya ada di satu sisi. Jika foto, nama, tanggal lahir, dan kewarganegaraan ada di kedua sisi, pilih dua sisi.',

  // Attendance stamp book and advertisement rewards
  successfully_one: 'Anda baru saja mendapat 1 poin absensi.\nTotal poin yang ditambahkan menjadi',
  successfully_two: 'poin.\nPoin itu ditambahkan saat Anda absen.',
  Fullfill_stampbook: 'Penuhi buku stempel dan dapatkan poin absensi.',
  clicking_advertisement: 'Anda bisa menonton iklan lewat tombol iklan di buku stempel.',
  Ads_may_not1:
    'Iklan mungkin tidak tersedia di daerah atau negara yang tidak mengizinkannya. Karena itu, bisa saja iklan sudah ditonton sampai selesai tetapi tidak mendapat hadiah karena kesalahan penyedia iklan.',
  full_advertisement1:
    'Setelah menonton semua iklan, Anda mendapat 1 stempel. 20 stempel memberi 1 poin absensi. Anda bisa mendapat paling banyak 10 poin absensi per hari.',
  messChangeEarn:
    'Hadiah iklan belum datang dari server pengiklan. Jika tidak datang, jumlah hadiah iklan bisa berkurang. Tunggu sampai hadiah kembali normal.',
  anotherDevice:
    'Perangkat lain sedang menonton iklan dengan IP yang sama. Coba lagi dalam beberapa menit.',
  You_have_just: 'Anda baru saja mendapat 1 aKova.',
  Watch_more: 'Tonton lagi untuk mendapat lebih banyak aKova.',
  Ad_banner: 'Dapatkan 24ϟ setiap hari',
  Watch_ads: 'Tonton iklan dan kumpulkan kepingan permata.',
  Getting_enough: 'Satu permata utuh memberi Anda 1 aKova.',
  Ads_may_not_activated:
    'Iklan mungkin tidak tersedia di daerah yang tidak mengizinkannya. Anda bisa mendapat paling banyak 24 aKova per hari dari iklan berhadiah permata.',
  full_advertisement_video:
    'Setiap video iklan yang ditonton sampai selesai memberi 1 keping permata. Setelah 12 kali menonton, Anda mendapat 1 aKova.',
  img_too_large: 'Ukuran gambar terlalu besar',

  // Account deletion and the phone-number notice
  deletion_account: 'Hapus akun',
  deletion_account_detail:
    'Akun Anda akan dihapus secara permanen. Setelah itu tidak ada data yang dapat dipulihkan, dan tanggung jawabnya ada pada Anda. Yakin ingin menghapusnya?',
  'optional-info': 'Data akun opsional',
  home_info_nonkyc:
    'Sebelum memakai fungsi transfer dan penukaran di Quandrel Wallet, Anda mungkin diminta memverifikasi nomor telepon.\n\nSatu nomor telepon hanya bisa dipakai untuk satu akun.\n\nNomor yang sudah diverifikasi disimpan dengan enkripsi satu arah dan hanya dipakai untuk mendeteksi duplikat.',
};

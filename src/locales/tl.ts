import type { TranslationTable } from './translationTable';

export const tlTranslations: TranslationTable = {
  // Drawer menu and page titles
  Home: 'Home',
  Profile: 'Profile',
  Terms: 'Mga tuntunin',
  FAQ: 'FAQ',
  WhitePaper: 'WhitePaper',
  Website: 'Website',
  Setting: 'Settings',
  aboutKyc: 'Tungkol sa KYC',

  // Simple, Normal and field labels
  Simple: 'Simple',
  Normal: 'Normal',
  Name: 'Pangalan',
  Name_ENG: 'Pangalan sa Ingles',
  Witness: 'Nag-imbita',
  Nationality: 'Nasyonalidad',
  Gender: 'Kasarian',
  Date_Of_Birth: 'Petsa ng kapanganakan ',
  End_Time: 'Petsa ng pagtatapos',

  // Common buttons
  Cancel: 'Kanselahin',
  Ok: 'Ok',
  Close: 'Isara',
  Submit: 'Isumite',
  Key: 'Susi',

  // Profile, key file and account messages
  file_incorect: 'Mali ang file',
  noticePass: 'Ilagay ang password mo',
  import_key: 'Pakilagay ang pribadong susi mo!',
  Please_update_mail: 'Paki-verify ang email mo!',
  empty_pass: 'Pakitakda ang password mo!',
  Updated_mail: 'Na-verify na ang email mo. Hindi na ito mababago!',
  notice: 'PAUNAWA',
  content_upKey:
    'Hindi ka maaaring gumamit ng lumang pribadong susi.\nMaaaring gastos ng 1ϟ. Nais mo bang magpatuloy?',
  Read_Certificate: 'Basahin ang file ng susi',
  Incorect_file_infor: 'Mali ang impormasyon sa file',
  Read_file_not_success: 'Hindi nabasa ang file',
  Public_Key: 'Pampublikong susi',
  Private_Key: 'Pribadong susi',
  update: 'I-update',
  set_pass: 'Magtakda ng password',
  Password: 'Password',
  profileError: 'Isang bagay na mali, mangyaring subukang muli',
  incorest_pass: 'Pakilagay nang tama ang password mo',
  Copied: 'Nakopya na',
  Share: 'Ibahagi',
  Library_Empty: 'Walang laman ang library mo!',
  Male: 'Lalaki',
  Female: 'Babae',
  Please_upload_Avatar: 'Mag-upload ng larawan sa profile na mas maliit sa 10MB!',
  Update_Avatar_success: 'Na-update na ang larawan mo sa profile!',
  Edit: 'I-edit',
  In_process: 'Pinoproseso',
  Update_Information: 'I-update ang impormasyon',
  Country: 'Bansa',
  Enter_country_name: 'Maglagay ng bansa',
  Email: 'Email',
  last_upto_14_days:
    'Maaaring umabot ito nang 14 na araw, at kung minsan ay hihingin ng aming team ang iyong ID.',
  Pl_correct_email: 'Pakilagay nang tama ang email mo.',
  Email_invalid: 'Hindi wasto ang email!',
  Information_confirmed: 'Nakumpirma na ang impormasyon',
  Ask_change_info: 'Gusto mo bang baguhin ang impormasyon sa itaas?',
  Notice_for_user:
    'Tandaan na hindi mo na ito mababago pagkatapos nito. Siguraduhin muna bago kumpirmahin.',
  Back: 'Bumalik',
  Confirm: 'Kumpirmahin',
  cannot_find_user: 'Walang nakarehistrong email address ang ID na ito.',
  user_no_email: 'Hindi mahanap ang user',
  Somthing_error: 'Isang bagay na error, makipag-ugnay sa admin upang suportahan',
  _skova: 'Hindi sapat ang Skova',
  Notice: 'Paunawa',
  Updated_successfully:
    'Na-update na! Maaaring abutin nang mga 4 na araw bago magbago ang impormasyon mo. ',
  Next: 'Susunod',
  Certificate: 'Sertipiko',
  Certificate_update: 'Bagong file ng susi',

  // Settings
  Alarm: 'Mga abiso',
  Attendance: 'Pagdalo',
  witness_register: 'Mga bagong inimbita',
  Dollar: 'Ipakita ang halaga sa dolyar',
  Advertisement: 'Advertisement',
  Attendance_rewarded: 'Book advertisement',
  Decimal: 'Bilang ng decimal',
  Send: 'Ipadala',
  Import: 'I-import',
  Update_Success: 'Nabago na ang setting.',

  // Community channels
  Search: 'Maghanap',
  Joined_Channels: 'Mga sinalihang channel',
  Other_Channels: 'Iba pang channel',
  Community: 'Komunidad',
  Join: 'Sumali',
  Send_message: 'Magpadala ng mensahe',
  Leave: 'Umalis',
  Channel_Name: 'Pangalan ng channel',
  Language: 'Wika',
  Create: 'Gumawa',
  Reply: 'Sumagot',
  Copy: 'Kopyahin',
  Block: 'I-block',
  Blocked_success: 'Na-block mo na ang user na ito!',
  Delete: 'Burahin',
  Message_deleted: 'Nabura na ang mensahe!',
  User_blocked: 'Naka-block na ang user na ito!',
  View_more: 'Tingnan pa',
  View_less: 'Itago',

  // Invited list and attendance score
  Invited_List: 'Mga inimbita',
  Verified: 'Na-verify',
  Active: 'Aktibo',
  Total: 'Kabuuan',
  Days_Houses_Percent: 'aaa Araw x 12 Oras x 40% =',
  Days: 'Araw',
  Hours: 'Oras',
  Score: 'Marka',
  Attendance_standard:
    '* Ang karaniwang oras ng pagdalo ay 12AM (UTC + 0), at madi-disable ang account mo kapag naging 0 ang marka ng pagdalo.',
  If_Score_0: '* Kapag naging 0 ang marka ng pagdalo, madi-disable ang account mo.',
  Attendance_Score: 'Marka ng pagdalo',
  Max_Transfer: 'Max na paglipat \n (1 taon)',
  Increasing_Trelp: 'Dagdag sa panahon ng aktibidad',
  attendance_notice_msg: 'Itala ang pagdalo mo ngayon.',

  // Sign-in
  ID: 'ID',
  Enter_ID: 'Mangyaring! Ilagay ang ID mo.',
  Enter_Private_Key: 'Mangyaring! Ilagay ang pribadong susi mo.',
  Login: 'LOG IN',
  ID_not_registered: 'Hindi nakarehistro ang ID ',
  Invalid_Private_Key: 'Hindi wasto ang pribadong susi.',
  Private_Key_wrong: 'Mali ang pribadong susi. May 88 character ang pribadong susi.',
  Login_Cetificate: 'Mag-log in gamit ang sertipiko',
  New_Account: 'BAGONG ACCOUNT',
  update_info_another: 'Kailangan mong i-update ang impormasyon ng account na ito',

  // Registration form and profile completion
  invvalid_pass:
    'Password must be between 8 and 30 characters, including letters (A-Z, a-z), numbers (0-9)',
  Agree_terms_service: 'Sumasang-ayon ako sa mga tuntunin ng serbisyo',
  Accept: 'Tanggapin',
  Please_Enter_ID_Corectly:
    'Mga letra at numero lang ang puwede sa User ID, at dapat itong may 5~20 character.',
  Plz_Enter_Witness: 'Mangyaring! Ilagay ang nag-imbita sa iyo.',
  Check_ID: 'Mangyaring! Suriin ang ID.',
  Check_Witness: 'Mangyaring! Suriin ang nag-imbita.',
  Check: 'Suriin',
  ID_Available: 'May ganitong ID.',
  ID_Duplicated: 'May gumagamit na ng ID na ito.',
  Witness_ID_not_Available: 'Hindi magagamit ang test ID na ito.',
  Witness_ID_Available: 'Magagamit ang test ID na ito.',
  Update_mail: 'I-update ang email',
  Update_pass: 'I-update ang password',
  Placeholdem_Country: 'Pumili ng bansa',
  Select_Country: 'Mangyaring! Piliin ang nasyonalidad mo.',
  Enter_nationality_name: 'Maglagay ng nasyonalidad',
  invalidName: 'Mga letrang Latin at puwang lang ang puwede sa pangalan',
  FullName: 'Buong pangalan',
  given: 'Unang pangalan',
  MidName: 'Gitnang pangalan',
  family: 'Apelyido',
  Written_English: 'Dapat nakasulat sa Ingles ang pangalan mo.',
  You_must_least_12_years: 'Dapat ay hindi ka bababa sa 12 taong gulang para makapag-sign up.',
  Please_Enter_Key_Corectly: 'Pakilagay nang tama ang susi',
  Invalid_email_fortmat: 'Pakilagay nang tama ang email',
  incorect_login_infor: 'Mali ang impormasyon sa pag-log in',
  server_error: 'May error sa server, subukang muli mamaya',
  wrong_old_pass: 'Mali ang lumang password.',
  empty_familyName: 'Ilagay ang apelyido mo',
  empty_givenName: 'Ilagay ang unang pangalan mo',
  empty_fullName: 'Ilagay ang buong pangalan mo',
  Keystore_backup: 'Pag-backup ng file ng susi',
  Back_up_certificate: 'Gusto mo bang i-backup ang file ng sertipiko sa folder na QuandrelData?',
  That_certificate_file: 'Mananatili ang file ng sertipiko kahit burahin mo ang Quandrel app.',
  Above_information_cannot: 'Hindi na mababago ang impormasyon sa itaas pagkatapos ng pagrehistro.',
  Please_double_check:
    'Hindi na mababago ang impormasyon sa itaas pagkatapos ng pagrehistro. Dapat tugma ang petsa ng kapanganakan mo sa nakasulat sa ID mo na bigay ng gobyerno.',
  Provided_information:
    'Dapat tama ang ibinigay na impormasyon. Kung hindi, hindi ka mave-verify sa KYC o makakapaglipat ng mga asset sa susunod.',
  Information_incorrect: 'Kung mali ang impormasyon sa itaas, bumalik sa menu.',
  birthday_emphasization: 'Dapat tugma ang petsa ng kapanganakan mo sa nasa ID mo.',
  Certification: 'Sertipikasyon',
  Share_with: 'Ibahagi sa',
  Plz_Enter_Real_FullName: 'Mangyaring! Ilagay ang buong pangalan mo sa sarili mong wika.',
  Plz_Enter_Real_FullName_Eng: 'Mangyaring! Ilagay ang buong pangalan mo sa Ingles.',
  Plz_Enter_Name: 'Mangyaring! Ilagay ang pangalan.',
  Plz_Enter_BirthDate: 'Mangyaring! Ilagay ang petsa ng kapanganakan mo.',

  // Session, maintenance, chat block and key-file advice
  titleCheckVersion: 'Naka-log in na ang account mo sa ibang device.',
  Server_maintenance: 'Inaayos ang server, subukang muli mamaya.',
  Blocker_chat: 'Naka-block ka sa chat room.',
  Notice_Save_File:
    'I-save ang file ng sertipiko sa hiwalay na external storage. Kapag binura mo ang app o ang data nito, mabubura rin ang sertipikong naka-save sa internal storage. Kapag nawala ito, hindi mo na mababawi ang pribadong susi o makakapag-log in muli. I-click ang pindutang I-save sa ibaba para i-save ito sa default na external storage. ',

  // E-mail registration, e-mail code and password reset
  Register_mail: 'Irehistro ang email',
  one_more_step: 'Isang hakbang na lang',
  Register: 'Rehistro',
  Success: 'Tagumpay',
  Forget_pass: 'Kalimutan ang Password',
  reset_Pass: 'I-reset ang password',
  Enter_email: 'Ilagay ang email mo',
  Later: 'Mamaya',
  Re_enter_mail: 'Ilagay muli ang email mo',
  Enter_new_pass: 'Ilagay ang bago mong password',
  Enter_renew_pass: 'Ilagay muli ang bago mong password',
  Reset: 'I-reset',
  invalidMail: 'Hindi wasto ang email address.',
  emptyMail: 'Hindi puwedeng walang laman ang email.',
  email_not_match: 'Hindi magkatugma ang mga email',
  email_taken: 'Nakarehistro na ang email na ito at hindi na magagamit',
  registersLine1: 'Ipinadala ang verification code sa',
  registersLine3: 'Ilagay ang code para magpatuloy.',
  registers_code_not_match: 'Mali ang verification code',
  registers_time_out: 'Nag-expire na ang verification code',
  Register_pass: 'Magtakda ng password',
  Enter_pw: 'Ilagay ang password mo',
  Enter_oldpw: 'Ilagay ang luma mong password',
  reset_pw_success: 'Na-reset na ang password',

  // Password rules
  Validate_pw: {
    lenght_8: 'Dapat may 8 hanggang 30 character ang password mo.',
    lowercase: 'Dapat may kahit isang maliit na letra ang password mo',
    uppercase: 'Dapat may kahit isang malaking letra ang password mo (hal. A, B, atbp.)',
    digit: 'Dapat may kahit isang numero ang password mo (hal. 0, 1, 2, 3, atbp.)',
    specal: 'Dapat may kahit isang espesyal na character ang password mo (hal. @, !, ?, atbp.)',
    not_match: 'Hindi magkatugma ang mga password',
    Re_pw: 'Ilagay muli ang password',
  },

  // Registration complete
  registerComplete: {
    title: 'Kumpleto na',
    text_line1:
      'Ginagamit ang pribadong susi sa pag-log in at hindi ito naka-save sa server. Kapag nawala ito, hindi na ito mababawi.',
    text_line2:
      'Kung hindi mo ito iba-backup, hindi mo na mababawi ang pribadong susi sa anumang paraan.',
    text_line3: '*I-backup ang pribadong susi sa ibaba.',
  },

  // Whitepaper chapter titles
  Preface: '1. Paunang salita',
  Discovery: '2. Pagtuklas',
  Human: '3. Ang tao',
  SolutionHuman: '4. Quandrel, isang solusyon para sa sangkatauhan',
  QuandrelEconomicModel: '5. Modelong pang-ekonomiya ng Quandrel',
  NewEconomic: '6. Isang bagong ekonomiya',
  Raising: '7. Pagpapalawak ng posibilidad ',
  Presenting: '8. Paglalahad ng bagong paraan ',
  TheBeauty: '9. Ang ganda ng panahon ',
  TotalAmount: '10. Kabuuang dami ng KOVA',
  AbsolutePrinciple: '11. Ang ganap na prinsipyo: isang tao, isang account',
  Ways: '12. Mga paraan ng paggamit ng KOVA',
  QuandrelProgram: '13. Programa ng Quandrel',
  HumanFootsteps: '14. Mga yapak ng tao',
  QuandrelMovement: '15. Kilusang Quandrel',
  WeAreHuman: '16. Tayo ay tao',
  QuandrelRestrictions: '17. Mga limitasyon ng Quandrel',
  Issuance: '18. Pag-isyu ng KOVA',
  Teams: '19. Ang team',
  Timeline: '20. Timeline',
  Exemption: '21. Pagkalibre sa pananagutan',
  Epilogue: '22. Epilogue',

  // Identity verification: terms and photo steps
  step1: 'Hakbang 1',
  step2: 'Hakbang 2',
  step3: 'Hakbang 3',
  example: 'Halimbawa',
  front: 'Harap',
  back: 'Likod ',
  title:
    'Basahing mabuti ang mga tuntunin ng paggamit hanggang sa dulo. Kung sang-ayon ka, i-click ang pindutang Sang-ayon sa ibaba.',
  h2Rules: 'Mga tuntunin ng paggamit (Gestaro)',
  contentRules:
    " Ang Quandrel ay isang serbisyong nakabatay sa KOVA, isang coin na hanggang 24 bawat araw ang malilikha ng bawat tao. Ang impormasyon ng pagkakakilanlan na ibinibigay mo rito ay ginagamit lang para matiyak kung sino ka. Hindi ito ginagamit sa iba pang bagay, at hindi ito ibinibigay kaninuman. Para maiwasan ang mga pekeng pagkakakilanlan, maaari kang i-verify muli ng Quandrel sa susunod, nang higit sa isang beses, at sa tulong din ng machine learning. Kapag natuklasang ninakaw ang isang pagkakakilanlan, o may ilang account ang iisang tao, agad na lilimitahan ang paggamit ng account. Tinatanggap ng lahat ng kalahok ang mga tuntuning ito, at ang mga tumatanggap lang ang puwedeng magmay-ari at maglipat ng KOVA. Nakadepende sa marka ng pagdalo mo ang halagang maililipat mo sa isang taon. Mananatiling aktibo ang account mo hangga't itinatala mo ang pagdalo mo araw-araw.\nHindi garantisado ang halaga ng KOVA, ngayon man o sa hinaharap. Sa pamamagitan ng Trelping, ang KOVA na nilikha mo ay nagiging sKova, na puwedeng ilipat sa ibang mga user. Para mailabas ito sa serbisyo, gamitin ang Tokenizing: ipinapadala ang halaga sa sarili mong panlabas na wallet, na pinamamahalaan sa blockchain at hindi ng Quandrel. Suriing mabuti ang address ng wallet na iyon, dahil hindi na maibabalik ang halagang naipadala na.Walang pananagutan ang Quandrel sa mga gastos sa labas ng serbisyo, gaya ng mga bayarin sa panlabas na wallet, network, o exchange. Ang mga pribadong transaksyon ng mga user ay sarili nilang usapin: hindi nakikilahok ang Quandrel sa mga ito, hindi ito nagpapasya sa mga alitan, at hindi nito binabayaran ang mga pagkalugi. Ang KOVA at lahat ng uri ng asset nito ay hindi mga bond, securities, o kolateral, at hindi katumbas ng cash. Huwag ituring na ganoon ang mga ito, at huwag ialok sa iba bilang ganoon.\n\n  ",
  contentCheck: 'Sumang-ayon sa mga tuntunin ng serbisyo',
  contentNIN:
    'Isa kang Nigerian. Dahil gumagamit ang Nigeria ng elektronikong pagkakakilanlan, kailangan mong i-verify ang numero ng ID mo (NIN) at ang numero ng telepono mo. Itatago ang NIN para lang sa KYC, at buburahin ang numero ng telepono mo pagkatapos ng kumpirmasyon.',
  contentAction:
    'Mangyaring kumuha ng larawan ayon sa larawan sa itaas. Dapat kang gumawa ng parehong pagkilos. Sa kaso ng anumang iba pang pagkilos, ang pag-verify ng KYC ay hindi magiging posible, at ang iyong aplikasyon ay hindi mababago.',
  checkImg: 'Tama ba ang pagkakakuha ng larawan?',
  selfieID: 'Selfie kasama ang ID mo',
  stepSelfie1: 'Mas malinaw ito kapag iisa ang kulay ng background.',
  stepSelfie2: 'Dapat makita ang mukha mo sa loob ng gabay.',
  stepSelfie3: 'Siguraduhing walang nagre-reflect na ilaw.',
  contentSelfie: 'Kumuha ng larawan sa susunod na screen.',
  'idCard-Passport': 'ID o pasaporte',
  Identification: 'ID mo',
  '1side': 'Hakbang 3: ID na may 1 panig',
  contentSide: 'Kumuha ng larawan nang nakahanay ang ID mo sa mga linya sa itaas at ibaba ',
  successKyc:
    ' Tapos na ang lahat ng hakbang ng aplikasyon mo. Matatagalan nang kaunti ang pag-verify ng Gestaro, at ipapadala sa email mo ang resulta.\n\nPara maging patas sa lahat ng bansa, salitan naming vine-verify ang tig-iisang tao bawat bansa, ayon sa takdang pagkakasunod-sunod ng mga bansa. Halimbawa, may 10 aplikante ang bansang A, 100 ang bansang B, at 200 ang bansang C. Isang tao mula sa bawat bansa ang vine-verify namin sa pagkakasunod na A>B>C, saka kami magsisimula muli sa A. Kaya unang matatapos ang bansang A at huli ang bansang C.\n\nAng Kova ay para sa mga tao sa buong mundo, at ang mga asset nito ay hindi sakop ng alinmang bansa. ',

  // Session, clock and update
  Plz_login_again: 'Hindi na wasto ang token na ito. Mag-log in muli.',
  Plz_check_time: 'Suriin ang setting ng oras sa device mo!',
  Notice_new_version: ' May bagong bersyon. Mag-update na!',
  ID_should_written_Eng: 'Dapat nakasulat sa Ingles ang ID at walang espesyal na character.',
  optional: 'Opsyonal',

  // Trelping and the asset kinds
  request: 'Humiling',
  rDate: 'Petsa ng hiling',
  noData: 'Walang data',
  reqTrelping: 'Humiling ng Trelping',
  processing: 'Pinoproseso',
  reqSuccess: 'Naipadala na ang hiling',
  wTrelpingTitle: 'Ano ang Trelping?',
  wTrelping1: 'Trelping ang tawag sa pagko-convert ng fKOVA sa sKova.',
  wTrelping2:
    'Ang nag-imbita na na-verify na sa KYC ay tatanggap ng bayad sa Trelping isang beses sa isang linggo, kasama ang KOVA mula sa mga inimbita niyang pumasa sa pag-verify ng KYC. Makikita ang mga detalye ng Trelping sa menu ng Trelping. Depende sa bilis ng pagproseso, maaaring magkaiba-iba ang petsa ng pag-update ng mga detalye para sa bawat user.',
  wTrelping3:
    'Kapag na-click mo ang pindutan ng Trelping sa menu ng Trelping, ang halaga ng pag-areglo ay mai-convert sa sKOVA .',
  wTrelping4: 'sKOVA (transferable KOVA)',
  wTrelping5: 'Ito ang ‘KOVA na puwedeng ilipat’ pagkatapos ng Trelping.',
  wTrelping6: 'fKOVA (Flying KOVA)',
  wTrelping7: 'Ito ang KOVA na nilikha ng user bago ang Trelping',
  wTrelping8: 'aKova',
  wTrelping9: 'cKova',
  wTrelping10: 'lKova',
  wTrelping11: 'gKova',
  wTrelping12: 'rKova',
  wTrelping13: 'Zibu',
  wTrelping14: 'Dorvik',
  wTrelping15: 'Ito ang KOVA na gantimpala sa panonood ng mga ad.',
  wTrelping16: 'Ito ang KOVA na ginagamit sa pinagsamang platform.',
  wTrelping17: 'Ito ang KOVA na ginagamit sa Orbisfeld.',
  wTrelping18: 'Ito ang KOVA na ginagamit sa platform ng laro.',
  wTrelping19: 'Ito ang KOVA na gantimpala mula sa team ng Quandrel.',
  wTrelping20: 'Ito ang KOVA na ginagamit sa Norvast.',
  wTrelping21: 'Ito ang KOVA na ginagamit sa Dorvik.',

  // Transfer
  cBalance: 'Hindi sapat ang balanse',
  cID: 'Pakisuri ang ID',
  cAmount: 'Pakilagay ang dami ng {{coin}}',
  cEnterID: 'Pakilagay ang ID ng tatanggap',
  send: 'Ipadala',
  tConfirm: 'Kumpirmahin ang transaksyon',
  tDetails: 'Mga detalye ng transaksyon',
  pleaseMake:
    "Ang ipinadala ng {{coin}} ay hindi ibabalik, at ang kumpanya ay hindi mananagot para sa ipinadala ng {{coin}}, kaya't doble ang ID ng tatanggap bago ipadala.",
  sentTo: 'Ipinadala sa',
  rcWith: 'Natanggap mula sa',
  'Check*': 'Suriin*',
  idNotFound: 'Hindi mahanap ang ID!',
  history: 'Kasaysayan',
  tsComplete: 'Nakumpleto na ang transaksyon',
  amount: 'Halaga',
  aBalance: 'Matapos ilipat',
  fees: 'Bayarin',
  low: 'Mababa',
  high: 'Mataas',
  limit: 'Lumampas ka sa maximum na limitasyon ng transaksyon sa taong ito (Max: ',

  // Exchange
  exHeader: 'Palitan',
  exNote:
    "Ang palitan ng KOVA ay hindi mababalik at ang kumpanya ay hindi mananagot para sa ipinagpapalit na KOVA, kaya't i-double-check ang impormasyon bago humiling.",
  exsKovaBalance: '{{coin}} balanse',
  exSuccess: 'Matagumpay ang pagpapalit.',
  exCondition: 'Ang halaga ng pagpapalitan ng KOVA ay dapat na higit sa 2.',
  noDataFound: 'Walang nahanap na data',

  // Fingerprint and PIN
  sKovaBiometricsTT: 'Pag-verify ng fingerprint',
  sKovaBiometricsDes: 'I-scan ang fingerprint mo para mag-verify.',
  sKovaBiometricsTry: 'Subukang muli',
  sKovaBiometricsRq: 'Mag-verify para ituloy ang transaksyon.',
  pincodeTitle: 'Protektahan ang password mo',
  pincodeReqTitle: 'Kumpirmahin ang password mo',
  pincodeReqWr: 'Hindi magkatugma ang mga password.',
  pincodeReqSc: 'Naitakda na ang password!',
  pincodeReqAg: 'Pakikumpirma ang password mo.',
  pincodeEnterWr: 'Mali ang password.',
  pincodeEnterReq: 'Ilagay muli ang password para magpatuloy.',
  pincodeChangeSc: 'Na-reset na ang password!',
  pincodeChangeOldTT: 'Ilagay muli ang lumang password.',
  createNewPassword: 'Gumawa ng bagong password',
  createPassword: 'Gumawa ng password',
  changePassword: 'Palitan ang password',
  stPincodeBtnChange1: 'Palitan',
  Biomestrics: 'Biomestrics1',
  stPincodeEnterTT: 'Pakilagay ang password mo!',

  // Full history download and memo
  contentLoadTs: '1ϟ ang bayad sa pag-download ng buong kasaysayan ng transaksyon ',
  Yes: 'Oo',
  No: 'Hindi',
  noteReminder: 'Hanggang 20 letrang Latin, o 15 letra ng ibang sulat',
  Note: 'Tala',
  assetsHeader: 'Mga asset',
  detailsTab: 'Mga detalye',

  // Key file in the Download folder
  Save_File_Content:
    'Binago ang pahintulot sa pag-access ng storage ayon sa mga patakaran ng Google, kaya magbabago rin ang paraan ng pag-save ng sertipiko ng Quandrel. Mase-save na ang sertipiko sa folder na Download sa halip na sa dating default na lokasyon.',
  Success_Save_File_Content: 'Na-save na ang sertipiko sa folder mong Download',

  // Lucky box and advertisement rewards
  'lucky-box-intro-1': 'Event ng Random Box',
  'lucky-box-intro-2': 'Kapag pinanood mo ang ad na may gantimpala, makakatanggap ka ng regalo.',
  'lucky-box-intro-3': ' Makakatanggap ng regalo isang beses kada 5 minuto.',
  'lucky-box-intro-4': '(Pero isang beses lang kada 5 minuto sa bawat IP address)',
  'lucky-box-intro-3-ios':
    "Sa mga laro lang magagamit ang mga Zibu na nakuha sa Event ng Random Box, at puwede kang bumili o mag-upgrade ng iba't ibang item.",
  'lucky-box-info-header-1': 'Regalo',
  'lucky-box-info-header-2': 'Dami',
  'lucky-box-info-header-3': 'Tsansa',
  'watch-btn-text': 'Manood ng ad',
  congratulation: 'Binabati kita',
  'get-item': 'Kunin ang regalo',
  'kova-rewarded-content':
    'Makakatanggap ka ng {n} Mga hiyas bilang isang regalo.\nPakisuyo, suriin ang kasaysayan ng mga ari-arian ng aKova',
  'score-rewarded-content':
    'Makakatanggap ka ng {n} na marka ng pagdalo. Gayunpaman, ang mga karagdagang puntos sa pagdalo ay maaaring maidagdag pagkatapos ng pag-tap sa pindutan ng stamp ng pagdalo',
  'land-rewarded-content': 'Makakatanggap ka ng 1 Kupon ng Orbisfeld',
  'kyc-ad-popup-title': 'Mangolekta ng 5 Jewel',
  'kyc-ad-popup-message':
    'Kailangan mong mangolekta ng 5 Jewels upang makakuha ng sertipikasyon ng KYC. Kung pinapanood mo ang anunsyo, maaari kang makakuha ng 1 Jewel bilang kapalit.',
  'earn-diamond': 'Kumita ng diamante',
  'full-jewels-collected':
    'May 5 Jewel ka na. Puwede ka nang magrehistro sa Aksyon ng KYC. Kumpletuhin ito at makinabang pa.',
  'action-kyc': 'Aksyon ng KYC',

  // Land
  land: 'Lupa',
  Mail_Box: 'Kahon ng sulat',
  Inventory: 'Imbentaryo',
  Quadkey: 'Quadkey',
  landStandard: 'Standard',
  landPremium: 'Premium',
  Upgrade: 'I-upgrade',
  UserId: 'ID ng user',
  Standard: 'Standard',
  GPS: 'GPS',
  Hash: 'Hash',
  Latitude: 'Latitud',
  Longitude: 'Longhitud',
  Check_All: 'Piliin lahat',
  Mail: 'Sulat',
  Inform: 'Impormasyon',
  Icon_Detail: 'Mga pangalan ng icon',
  Total_price: 'Kabuuang presyo',
  Availabel_purchase: 'Mabibili pa',
  Purchase: 'Bilhin',
  Quantity: 'Dami',
  Payment: 'Bayad',
  Type: 'Uri',
  Price: 'Presyo',
  Before_purchase: 'Bago bumili',
  After_purchase: 'Pagkabili',
  Buy_Land_Successfully: 'Nabili na ang lupa!',
  Buy_Land_Unsuccessfully: 'Hindi nabili ang lupa!',
  Update_Land_Successfully: 'Na-upgrade na ang lupa!',
  Not_Found_Land: 'Pumili ng lupa!',
  Not_Enough_Quantity: 'Hindi tugma ang dami!',
  Upgrade_Land_Failed: 'May error, hindi ma-upgrade. Subukang muli mamaya!',
  Pay_Kova_Failed: 'May error, hindi maituloy ang pagbabayad. Subukang muli mamaya!',
  Orbisfeld_On_Maintaining: 'Inaayos ang system.',
  Undefined_Errors: 'May error, subukang muli mamaya!',
  This_Land_Is_Full: 'Puno na ang lupang ito',
  The_login_session_has_expired: 'Nag-expire na ang session ng pag-log in',
  Err_upload_image: 'Hindi na-upload ang larawan! Subukang muli mamaya.',

  // Conditions and notes of identity verification
  '1ConditionsKyc': '1. May 5 Jewel at may 110 o higit pang puntos sa pagdalo.',
  '3ConditionsKyc':
    '2. Nakumpleto ang 5 misyon sa Offerwall at 3000 o higit pa ang diamanteng nakuha mo sa mga misyon.',
  '1NotesKyc': '1. Isang account lang bawat tao ang puwedeng i-verify sa KYC.',
  '2NotesKyc':
    '2. Ang Aksyon ng KYC ay intelektuwal na pag-aari ng team ng Quandrel, at may pananagutan sa batas ang sinumang magnakaw nito.',
  '3NotesKyc':
    '3. Ang mga user lang na nakakumpleto ng pag-verify ng KYC ang puwedeng gumawa ng Trelping, maglipat ng mga asset, at gumamit ng Tokenizing.',
  '4NotesKyc':
    '4. Kapag natuklasan ang pagnanakaw ng pagkakakilanlan o ang maraming account, agad na lilimitahan ang paggamit ng account.',

  // Invitation reward
  'invitation-reward-header': 'Mag-imbita ng 5 tao',
  'invitation-reward-title': 'Mag-imbita ng 5 tao sa Quandrel.',
  'invitation-reward-details':
    'Kapag nakumpleto ng 5 user na inimbita mo ang pag-verify ng KYC, makakakuha ka ng 1 bahagi ng Orbisfeld. Ang Orbisfeld ay napakahalagang asset ng platform ng Quandrel na naghahanda para sa Metaverse.',
  'inviation-reward-note-1': 'Mag-click ',
  'inviation-reward-note-2': 'dito',
  'inviation-reward-note-3': ' upang tingnan ang paraan ng pag-verify ng KYC.',

  // Re-registration, photo rules and other messages
  POINT: 'PUNTOS',
  Start: 'Simulan',
  'step1Re-registerKyc':
    'Kung nagkamali ka sa pagrehistro ng KYC, puwede kang magrehistro muli ng KYC.',
  'step2Re-registerKyc':
    'Una, kailangan mong mag-pose at kumuha ng larawan sa pamamagitan ng pagsunod sa larawan ng Aksyon na ibinigay sa hakbang 1, at sa hakbang 2, kailangan mong kumuha ng larawan gamit ang iyong ID .',
  'step3Re-registerKyc':
    'Sa hakbang 3, dapat kang kumuha ng isang malinaw na larawan ng iyong ID at isumite ito sa iyong pangalan at petsa ng kapanganakan na malinaw na nakikita. Ang pagrehistro ng KYC ay tumatagal ng 15 Kova. ito ay ibabawas sa tuwing muling magrehistro, kaya mag-ingat kapag nagparehistro.',
  'Re-register': 'Magrehistro muli',
  Conditions_KYC: 'Mga kondisyon sa KYC',
  Notes_KYC: 'Mga paalala sa KYC',
  title_Conditions_KYC: 'Dapat matugunan ang isa sa sumusunod na 3 kondisyon.',
  update_Successfully_30days: 'Na-update na, makakapag-update ka muli pagkatapos ng 30 araw',
  size2Mega: 'Hindi ito magawa dahil lampas sa 2 MB ang laki ng larawan.',
  tryAfter1Minutes: 'Subukang muli pagkatapos ng 1 minuto.',
  very_important: '*Napakahalaga',
  please_upload_photo:
    'ang bahagi ng pag-upload ng larawan___START_HIGHLIGHT___larawan, pangalan, petsa ng kapanganakan, at nasyonalidad___END_HIGHLIGHT___Mangyaring kumuha ng magandang larawan para makita mo ito. ',
  'date_of_birth.': 'petsa ng kapanganakan.',
  warning_KYC:
    'Kung hindi makita ang larawan, pangalan, petsa ng kapanganakan, at nasyonalidad sa ID mo, hindi ka makakakuha ng sertipikasyon ng KYC.',
  Step: 'Hakbang',
  Action: 'Aksyon',
  lower_end: 'Linya sa ibaba',
  upper_end: 'Linya sa itaas',
  Invalid_password_format: 'Hindi wasto ang format ng password',
  get1Score: 'Makakakuha ka ng 1 puntos pa',
  generate_key_failed: 'Hindi nagawa ang susi.',
  error_take_picture: 'May error sa pagkuha ng larawan',
  wrong_userId_userEmail: 'Mali ang ID ng user o ang email',
  failed_Exchange: 'Hindi natuloy ang pagpapalit',
  exchangingKOVA_more_than_10: 'Ang halaga ng pagpapalitan ng KOVA ay dapat na higit sa 10',
  exchangingKOVA_more_than: 'Ang halaga ng pagpapalitan ng KOVA ay dapat na higit sa {{amount}}',

  // Reasons for a refused identity verification
  reason1: 'Malabo o hindi makita ang mukha',
  reason2:
    'Hindi tugma ang pangalang inirehistro mo sa Quandrel sa pangalang nasa ID mo. Kapag nag-apply ka muli ng KYC, papalitan ang impormasyong inirehistro mo sa Quandrel ayon sa nakasulat sa ID mo.',
  reason3:
    'Hindi tugma ang petsa ng kapanganakang inirehistro mo sa Quandrel sa petsang nasa ID mo. Kapag nag-apply ka muli ng KYC, papalitan ang impormasyong inirehistro mo sa Quandrel ayon sa nakasulat sa ID mo. ',
  reason4:
    'Hindi tugma ang nasyonalidad na inirehistro mo sa Quandrel sa nasyonalidad na nasa ID mo. Kapag nag-apply ka muli ng KYC, papalitan ang impormasyong inirehistro mo sa Quandrel ayon sa nakasulat sa ID mo.',
  reason5:
    'Hindi tugma ang kasariang inirehistro mo sa Quandrel sa kasariang nasa ID mo. Kapag nag-apply ka muli ng KYC, papalitan ang impormasyong inirehistro mo sa Quandrel ayon sa nakasulat sa ID mo.',
  reason6: 'Ang ID na ibinigay mo ay itim-at-puting photocopy o hindi totoong ID.',
  reason7:
    'Ang ID na iyong ibinigay ay hindi isang wastong ID. Ang isang pasaporte ay ang pinaka maaasahang anyo ng pagkakakilanlan.',
  reason8:
    'Masyadong maliit ang teksto sa ID at hindi mabasa ang laman nito. Kumuha muli ng malinaw na larawan at i-upload ito.',
  reason9: 'Mag-selfie habang hawak ang ID mo. Dapat kapareho ng mukha sa ID ang mukha mo. ',
  reason10:
    'Naka-face mask, sumbrero, o sunglasses ka nang kumuha ng larawan. Alisin ang lahat ng ito at kumuha muli ng larawan.',
  reason11:
    'Malabo, madilim, o hindi buo ang mga larawang kinuha mo. Kumuha ng malinaw na larawan.',
  reason12:
    'Sundan ang larawan ng aksyon (kilos) sa unang screen. Kabilang sa mga aksyon (kilos) ang pagkindat, pagbilang sa daliri, pagbuka ng bibig, at iba pa.',
  reason13:
    'Ayon sa hiling mo, kinansela namin ang dati mong rehistro sa KYC at puwede ka nang magrehistro muli. Mag-ingat at irehistro muli ang KYC. ',
  reason14:
    'Kailangan mong kunan ng larawan ang magkabilang panig ng ID mo. Napakahalaga ng petsa ng kapanganakan na nasa likod, kaya kunan ito nang malinaw.',
  warning_RegisterKYC:
    'Nakapagrehistro ka na ng KYC, pero kailangan mong magrehistro muli dahil sa mga sumusunod.',
  Reason: 'Dahilan',
  error_reason: 'Walang nahanap na dahilan!',
  got_it: 'Nakuha ko',
  Re_Register_KYC: 'Irehistro muli ang KYC',

  // Notice lines and the wait before a new code
  Notice_Line1: 'Ibahagi ang Quandrel sa mga kaibigan mo',
  Notice_Line2: 'Itala ang oras mo sa Quandrel.',
  Notice_Line3: 'Napakahalaga ng oras.',
  'otp-warning': 'Subukang muli pagkatapos ng 4 na minuto.',

  // Offer wall
  'offerwall-intro': 'Kumita ng diamante sa Event ng Offerwall',
  'offerwall-title': 'Kumita ng diamante sa Event ng Offerwall',
  'offerwall-event-detail':
    'Kapag nakumpleto mo ang misyon sa Offerwall, makakapagrehistro ka agad sa KYC.',
  'offerwall-event-detail-1': '[Mga kondisyon sa KYC]',
  'offerwall-event-detail-2': '1. Kumpletuhin ang 5 o higit pang misyon sa Offerwall.',
  'offerwall-event-detail-3': '2. 3000 o higit pa ang kabuuang diamanteng nakuha',
  'offerwall-event-detail-4':
    '1 diamante = 1ϟ \nPagkatapos makumpleto ang misyon, makikita mo ang mga detalye ng gantimpala sa kasaysayan ng aKova.',

  // Land view and the photo-action notice
  Land_Count: 'Natitirang bahagi',
  Filter_of_View: 'Filter ng view',
  important_notice: 'Mahalagang paunawa',
  becareful: 'Mag-ingat',
  contentNotice1: 'Kailangan mong gawin ang parehong aksyon na nasa susunod na larawan.',
  contentNotice2: 'Kung hindi mo susundan ang Aksyon, hindi ka mave-verify sa KYC.',

  // Exchange labels, land purchase confirmation and general errors
  Exchange: ' Palitan ',
  Transform: 'I-convert',
  Assets: ' Mga asset ',
  FROM: ' MULA SA ',
  TO: ' TUNGO SA ',
  All: ' Lahat ',
  text_here: ' Mag-type dito',
  MAX: 'MAX',
  DAY: ' ARAW ',
  Buy_Land_Confirm: ' Nais mo bang bumili ng {{quantity}} magbahagi (s)? ({{valuePrice}} {{unit}})',
  INFORMATION: ' IMPORMASYON ',
  Coupon: ' Kupon ',
  agree_KYC: ' Sumasang-ayon ako na magrehistro muli ng KYC. Ibabawas ang 15 Kova para rito.',
  agree: ' Sang-ayon ',
  check_network: ' Suriin ang oras o network sa device mo ',
  mainnet_failed: 'Hindi nagawa ang account! Subukang muli.',
  error: 'May naganap na error. Subukang muli!',
  '5_minutes': 'Aabutin ito nang mga 5 minuto. Subukang muli mamaya.',

  // One-sided or two-sided identity card
  titleChooseSide: 'Isa ba o dalawa ang panig ng ID mo?',
  choose1side: ' Isang panig: pasaporte',
  choose2side: ' Dalawang panig: ID o lisensya sa pagmamaneho ',
  contentChooseSide:
    'Kailangan ang magkabilang panig ng ID kapag wala sa iisang panig ang lahat ng mahalagang impormasyon. Kung nakahati sa dalawang panig ang larawan, pangalan, petsa ng kapanganakan, at nasyonalidad, piliin ang dalawang panig.',

  // Attendance stamp book and advertisement rewards
  successfully_one:
    'Nakatanggap ka lang ng 1 punto ng pagdalo.\nAng kabuuang idinagdag na mga puntos sa pagdalo ay',
  successfully_two:
    'puntos.\nAng mga gantimpala na puntos ay idadagdag kapag sinuri mo ang pagdalo.',
  Fullfill_stampbook: 'Punuin ang stamp book at kunin ang marka ng pagdalo mo.',
  clicking_advertisement:
    'Mapapanood mo ang ad kapag na-click mo ang pindutan ng ad sa stamp book.',
  Ads_may_not1:
    'Maaaring hindi gumana ang mga ad sa mga rehiyon o bansang hindi pinapayagan ang mga ito. Dahil dito, may mga pagkakataong napanood nang buo ang ad pero walang gantimpala dahil sa pagkakamali ng nagbibigay ng ad.',
  full_advertisement1:
    'Kapag napanood mo ang lahat ng ad, makakakuha ka ng 1 stamp. Kapag may 20 stamp ka na, makakakuha ka ng 1 puntos sa pagdalo. Hanggang 10 puntos sa pagdalo ang matatanggap mo bawat araw.',
  messChangeEarn:
    'Hindi dumating ang gantimpala sa ad mula sa server ng advertiser. Kung hindi dumating ang gantimpala mula sa server, maaaring bumaba ang halaga ng gantimpala sa ad. Hintaying bumalik sa normal ang gantimpala.',
  anotherDevice:
    'May ibang device na nanonood ng AD mula sa parehong IP. Subukang muli pagkalipas ng ilang minuto.',
  You_have_just: 'Nakatanggap ka ng 1 aKova.',
  Watch_more: 'Manood pa para makakuha ng mas maraming aKovas.',
  Ad_banner: '24ϟ na kita araw-araw',
  Watch_ads: 'Panoorin ang mga ad at kolektahin ang mga piraso ng Jewel.',
  Getting_enough: 'Kapag nabuo mo ang isang Jewel, makakatanggap ka ng 1 aKova.',
  Ads_may_not_activated:
    'Maaaring hindi gumana ang panonood ng ad sa mga lugar na hindi pinapayagan ang mga ad. Hanggang 24 aKova lang bawat araw ang makukuha ng mga user mula sa mga ad na may gantimpalang Jewel.',
  full_advertisement_video:
    'Kapag pinanood mo nang buo ang isang video ad, makakakuha ka ng 1 piraso ng Jewel. Kapag nanood ka ng ad nang 12 beses, makakatanggap ka ng 1 aKova.',
  img_too_large: 'Masyadong malaki ang larawan',

  // Account deletion and the phone-number notice
  deletion_account: 'Burahin ang account',
  deletion_account_detail:
    'Kung pipiliin mong burahin ang account mo, permanente itong mabubura. Walang data na mababawi pagkatapos burahin, at ang nagbura ang may pananagutan. Sigurado ka bang gusto mo itong burahin?',
  'optional-info': 'Opsyonal na impormasyon ng account',
  home_info_nonkyc:
    'Bago mo magamit ang paglipat at pagpapalit sa Quandrel Wallet, maaaring hilingin sa iyo na i-verify ang numero ng telepono mo.\n\nSa isang account lang magagamit ang isang numero ng telepono.\n\nAng na-verify mong numero ay itinatago nang may one-way encryption at ginagamit lang para matukoy ang mga duplicate.',
  kycHands: {
    1: 'Itaas ang dalawang daliri na hugis V sa tabi ng ulo.',
    2: 'Itaas ang bukas na kamay sa tabi ng ulo, nakabuka ang mga daliri.',
    3: 'Mag-thumbs up sa tabi ng ulo.',
    4: 'Gumawa ng bilog gamit ang hinlalaki at hintuturo, at iunat ang ibang daliri.',
    5: 'Hawakan ang pisngi gamit ang hintuturo.',
    6: 'Ipatong ang palad sa ibabaw ng ulo.',
    7: 'Itaas ang kamao na nakabaluktot ang braso, na parang ipinapakita ang kalamnan.',
    8: 'Iunat ang hinlalaki at kalingkingan, at itiklop ang ibang daliri.',
    9: 'Ilagay ang nakaunat na kamay sa tainga, na parang nakikinig.',
    10: 'Ituro pataas ang hintuturo sa tabi ng ulo.',
    11: 'Itaas ang tatlong daliri sa tabi ng ulo, nakatiklop ang hinlalaki at kalingkingan.',
    12: 'Ilagay ang nakaunat na kamay sa noo, na parang sumasaludo.',
    13: 'Ilagay ang palad sa dibdib.',
    14: 'Itaas ang dalawang daliri na hugis V sa likod ng ulo.',
    15: 'Itaas ang apat na daliri sa tabi ng ulo, nakatiklop ang hinlalaki.',
    16: 'Ipatong ang baba sa kamao.',
    17: 'Itaas ang hinlalaki, hintuturo at hinlalato sa tabi ng ulo.',
    18: 'Gumawa ng hugis L gamit ang hinlalaki at hintuturo sa tabi ng ulo.',
    19: 'Ilagay ang nakaunat na kamay sa ilalim ng baba, nakaharap pababa ang palad.',
    20: 'Itaas lamang ang kalingkingan sa tabi ng ulo.',
    21: 'Mag-thumbs down sa tabi ng ulo.',
    22: 'Ituro ang gilid gamit ang hinlalaki.',
    23: 'Ilagay ang kamay sa likod ng ulo.',
    24: 'Paglayuin nang kaunti ang hinlalaki at hintuturo, na parang nagpapakita ng maliit na bagay.',
    25: 'Itawid ang kamay sa dibdib at ilagay sa kabilang balikat.',
    26: 'Itawid ang braso sa ibabaw ng ulo at hawakan ang kabilang gilid nito.',
    27: 'Ilagay ang kamao sa noo.',
    28: 'Pagkrusin ang hintuturo at hinlalato sa tabi ng ulo.',
    29: 'Iabot ang bukas na kamay sa iyong tabi, nakaharap pataas ang palad.',
    30: 'Hawakan ang baba gamit ang hintuturo.',
    31: 'Itaas ang braso na nakaunat ang kamay, na parang magtatanong.',
    32: 'Ilagay ang kamao sa dibdib.',
    33: 'Itaas ang bukas na kamay sa likod ng ulo, nakabuka ang mga daliri.',
  },
  kycFaces: {
    wink: 'Kumindat.',
    surprised: 'Ibuka nang malaki ang bibig at mga mata.',
    teeth: 'Ngumiti at ipakita ang mga ngipin.',
    tongue: 'Ilabas ang dila.',
    puffed: 'Palobohin ang mga pisngi.',
    asleep: 'Pumikit.',
    stern: 'Ikunot ang noo.',
    laughing: 'Tumawa nang nakapikit.',
    aside: 'Tumingin sa gilid.',
    kiss: 'Inguso ang mga labi na parang hahalik.',
    winkLaughing: 'Tumawa nang nakapikit ang isang mata.',
    calm: 'Ngumiti nang bahagya.',
  },

  spoken: {
    page: 'Pahina {{page}}',
    more: 'Dagdagan',
    less: 'Bawasan',
    refresh: 'I-update ang {{name}}',
    refreshList: 'I-update ang listahan',
    refreshHistory: 'I-update ang kasaysayan',
    refreshLand: 'I-update ang listahan ng lupa mo',
    wholeHistory: 'I-download ang buong kasaysayan',
    takePhoto: 'Kumuha ng larawan',
    toGame: 'Bumalik sa laro',
    toMainPages: 'Buksan ang mga pangunahing pahina',
    mapType: 'Uri ng mapa',
    mapStart: 'Bumalik sa simula',
    showTiles: 'Ipakita ang mga lote',
    showWorld: 'Ipakita ang mundo',
    color: 'Kulay {{number}}',
    upgradeHome: 'I-upgrade ang bahay mo',
    raiseAbilities: 'Pataasin ang mga kakayahan mo',
    aboutRank: 'Tungkol sa ranggo mo',
    aboutLevel: 'Tungkol sa level mo',
    aboutZibu: 'Tungkol sa Zibu',
    getEnergy: 'Kumuha ng enerhiya',
    getSpins: 'Kumuha ng dagdag na spin',
    energyRoom: 'Kasya ang {{energy}} na enerhiya',
    startsLeft: '{{number}} pa ngayong araw',
    condition: 'Kondisyon',
    wornOut: 'pudpod na',
    claim: 'Kunin ang {{reward}}',
  },

  orders: {
    title: 'Maaaring natuloy na ang transaksyong ito',
    explanation:
      'Walang dumating na sagot. Patuloy na nagtatanong ang app at sasabihin ang resulta.',
    warning: 'Hanggang doon, huwag itong ipadala sa ibang paraan.',
    notMade: 'Hindi natuloy ang transaksyon.',
    again: 'Puwede mo itong ipadala ulit.',
    noRoom:
      'Hindi ito na-save ng telepono mo, kaya hindi ito naipadala. Baka puno na ang storage nito.',
  },
  registration: {
    otherPassword:
      'May gumagamit na ng ID na ito. Kung sa iyo ito, i-type ang password na una mong pinili.',
  },
  keys: {
    isBackedUp: 'Na-save mo na ba ang file ng susi sa labas ng teleponong ito?',
    typePassword:
      'Mula nang ma-reset ang password mo, hindi ka na kusang nilo-log in ng teleponong ito. Ilagay ang password mo.',
    thenNewKeys:
      'Pagka-log in, kumuha ng mga bagong susi sa profile mo. Pagkatapos, kusa ka na ulit ilo-log in ng teleponong ito.',
    isLocked: 'Na-reset ang password mo. Mula noon, hindi ka na nailo-log in ng pribadong susi mo.',
    pressForNew: 'Para sa bagong susi, pindutin ang “{{button}}”.',
    unfinished:
      'Hindi pa handa ang mga bagong susi mo. Pindutin ulit ang “{{button}}”: hindi ka magbabayad nang dalawang beses.',
    lostPhone:
      'Para hindi na makapag-log in ang nawawalang telepono, i-reset ang password mo sa pamamagitan ng email sa halip na palitan ito rito.',
  },
  profile: {
    registered: 'Petsa ng rehistro',
  },
  verification: {
    meaning:
      'Ang KYC ay ang pag-verify ng pagkakakilanlan mo. Binubuksan nito ang araw-araw na pagdalo, lupa at mga imbitasyon.',
    way: 'I-verify ang email mo sa “{{profile}}”, saka pindutin ang “{{verify}}”.',
    verified:
      'Na-verify na ang pagkakakilanlan mo. Bukas na sa iyo ang lahat ng pahina ng Velmora.',
    refused:
      'Hindi na-verify ang pagkakakilanlan mo. Tingnan ang dahilan at kumuha ng mga bagong larawan.',
  },
  camera: {
    refused:
      'Kailangan ng Velmora ang camera para sa mga larawang ito. Payagan ito, saka subukang muli.',
    missing:
      'Hindi bumubukas ang camera. Isara ang ibang app na gumagamit nito, saka subukang muli.',
  },
  withdrawal: {
    title: 'Bawiin ang mga larawan',
    arrived: 'Dumating na ang mga larawan mo. Ipapadala sa email ang resulta.',
    untilThen:
      'Hanggang doon, puwede mong bawiin ang mga ito. Kapag binawi mo, buburahin namin agad. Para ma-verify ang pagkakakilanlan mo sa susunod, kukuha ka ng mga bagong larawan at maghihintay ulit.',
    question: 'Buburahin ang mga larawan mo. Gusto mo bang bawiin ang mga ito?',
  },
  assets: {
    sKova: 'Mula sa Trelping, maipapadala',
    aKova: 'Mula sa mga ad',
    bKova: 'Hindi maipapadala o maipapalit',
    lKova: 'Pambili ng lupa',
    gKova: 'Para sa laro: nagiging Zibu',
    rKova: 'Mula sa team namin',
    cKova: 'Para sa pagpapadala at Tokenizing',
    zibu: 'Pambili ng spin at enerhiya sa laro',
    Dorvik: 'Ang coin ng ibang app',
    Land: 'Ang lKova mo, pambili ng lupa',
  },
  transfer: {
    unverifiedReceiver:
      'Kailangan munang i-verify ng kaibigang ito ang pagkakakilanlan niya para makatanggap ng sKova.',
  },
  exchange: {
    noWayBack: 'Hindi na maibabalik sa sKova ang cKova.',
  },
  tokenizing: {
    meaning:
      'Ipinapadala ng Tokenizing ang KOVA sa sarili mong wallet sa labas ng Velmora. Ginagamit nito ang cKova, kaya ipalit muna sa cKova ang ibang uri. Hindi na maibabalik sa sKova ang cKova. Mawawala ang naipadala sa maling address.',
  },
  trelping: {
    meaning: 'Ginagawang sKova ng Trelping ang kinita mo bawat oras, at maipapadala mo ito.',
    failed: 'Hindi natuloy. Puwede kang humiling ulit kinabukasan.',
  },
  emptyHistory: {
    fromNow: 'Ipinapakita ng teleponong ito ang mga transaksyon mula ngayon.',
    earlier: 'Para sa mga nauna, pindutin ang “{{all}}”. May bayad ito.',
  },
  landPurchase: {
    buy: 'Bilhin',
    oldList: 'Sa iyo na ang lupa, pero hindi na-update ang listahan ng lupa mo.',
  },
  upgrade: {
    succeeded: 'Nagtagumpay ang upgrade',
    failed: 'Hindi nagtagumpay ang upgrade',
  },
};

import type { TranslationTable } from './translationTable';

export const deTranslations: TranslationTable = {
  // Drawer menu and page titles
  Home: 'Startseite',
  Profile: 'Profil',
  Terms: 'Nutzungsbedingungen',
  FAQ: 'FAQ',
  WhitePaper: 'Whitepaper',
  Website: 'Website',
  Setting: 'Einstellungen',
  aboutKyc: 'Über KYC',

  // Simple, Normal and field labels
  Simple: 'Einfach',
  Normal: 'Normal',
  Name: 'Name',
  Name_ENG: 'Name auf Englisch',
  Witness: 'Werber',
  Nationality: 'Nationalität',
  Gender: 'Geschlecht',
  Date_Of_Birth: 'Geburtsdatum ',
  End_Time: 'Enddatum',

  // Common buttons
  Cancel: 'Abbrechen',
  Ok: 'OK',
  Close: 'Schließen',
  Submit: 'Absenden',
  Key: 'Schlüssel',

  // Profile, key file and account messages
  file_incorect: 'Falsche Datei',
  noticePass: 'Gib dein Passwort ein',
  import_key: 'Bitte gib deinen privaten Schlüssel ein!',
  Please_update_mail: 'Bitte bestätige deine E-Mail-Adresse!',
  empty_pass: 'Bitte lege ein Passwort fest!',
  Updated_mail: 'Deine E-Mail-Adresse ist bestätigt. Sie lässt sich nicht mehr ändern!',
  notice: 'HINWEIS',
  content_upKey:
    'Dein alter privater Schlüssel gilt dann nicht mehr.\nEin neuer Schlüssel kann 1ϟ kosten. Möchtest du fortfahren?',
  Read_Certificate: 'Schlüsseldatei einlesen',
  Incorect_file_infor: 'Die Angaben in der Datei stimmen nicht',
  Read_file_not_success: 'Die Datei konnte nicht gelesen werden',
  Public_Key: 'Öffentlicher Schlüssel',
  Private_Key: 'Privater Schlüssel',
  update: 'Aktualisieren',
  set_pass: 'Passwort festlegen',
  Password: 'Passwort',
  profileError: 'Fehler im Profil, bitte versuche es noch einmal',
  incorest_pass: 'Bitte gib dein Passwort richtig ein',
  Copied: 'Kopiert',
  Share: 'Teilen',
  Library_Empty: 'Deine Galerie ist leer!',
  Male: 'Männlich',
  Female: 'Weiblich',
  Please_upload_Avatar: 'Bitte lade ein Profilbild mit weniger als 10 MB hoch!',
  Update_Avatar_success: 'Das Profilbild ist geändert!',
  Edit: 'Bearbeiten',
  In_process: 'In Bearbeitung',
  Update_Information: 'Angaben ändern',
  Country: 'Land',
  Enter_country_name: 'Gib ein Land ein',
  Email: 'E-Mail',
  last_upto_14_days:
    'Das kann bis zu 14 Tage dauern. In manchen Fällen bittet dich unser Team um deinen Ausweis.',
  Pl_correct_email: 'Bitte gib deine E-Mail-Adresse richtig ein.',
  Email_invalid: 'Ungültige E-Mail-Adresse!',
  Information_confirmed: 'Angaben bestätigt',
  Ask_change_info: 'Möchtest du die Angaben oben ändern?',
  Notice_for_user:
    'Danach kannst du sie nicht noch einmal ändern. Prüfe sie genau, bevor du bestätigst.',
  Back: 'Zurück',
  Confirm: 'Bestätigen',
  cannot_find_user: 'Zu dieser ID ist keine E-Mail-Adresse hinterlegt.',
  user_no_email: 'Nutzer nicht gefunden',
  Somthing_error: 'Etwas ist schiefgegangen, bitte wende dich an den Support',
  _skova: 'Nicht genug sKova',
  Notice: 'Hinweis',
  Updated_successfully:
    'Gespeichert! Bis deine Angaben geändert sind, können etwa 4 Tage vergehen. ',
  Next: 'Weiter',
  Certificate: 'Zertifikat',
  Certificate_update: 'Neue Schlüsseldatei',

  // Settings
  Alarm: 'Benachrichtigungen',
  Attendance: 'Anwesenheit',
  witness_register: 'Neue Eingeladene',
  Dollar: 'Umrechnung in Dollar anzeigen',
  Advertisement: 'Werbung',
  Attendance_rewarded: 'Liste der Anzeigen',
  Decimal: 'Nachkommastellen',
  Send: 'Senden',
  Import: 'Importieren',
  Update_Success: 'Einstellungen gespeichert.',

  // Community channels
  Search: 'Suchen',
  Joined_Channels: 'Deine Kanäle',
  Other_Channels: 'Andere Kanäle',
  Community: 'Community',
  Join: 'Beitreten',
  Send_message: 'Nachricht schreiben',
  Leave: 'Verlassen',
  Channel_Name: 'Name des Kanals',
  Language: 'Sprache',
  Create: 'Erstellen',
  Reply: 'Antworten',
  Copy: 'Kopieren',
  Block: 'Blockieren',
  Blocked_success: 'Du hast diesen Nutzer blockiert!',
  Delete: 'Löschen',
  Message_deleted: 'Die Nachricht ist gelöscht!',
  User_blocked: 'Dieser Nutzer ist blockiert!',
  View_more: 'Mehr anzeigen',
  View_less: 'Weniger anzeigen',

  // Invited list and attendance score
  Invited_List: 'Eingeladene',
  Verified: 'Verifiziert',
  Active: 'Aktiv',
  Total: 'Gesamt',
  Days_Houses_Percent: 'aaa Tage x 12 Stunden x 40% =',
  Days: 'Tage',
  Hours: 'Stunden',
  Score: 'Punkte',
  Attendance_standard:
    '* Stichzeit für die Anwesenheit ist 0 Uhr (UTC+0). Sinken deine Anwesenheitspunkte auf 0, wird dein Konto gesperrt.',
  If_Score_0: '* Sinken deine Anwesenheitspunkte auf 0, wird dein Konto gesperrt.',
  Attendance_Score: 'Anwesenheitspunkte',
  Max_Transfer: 'Höchstbetrag \n (1 Jahr)',
  Increasing_Trelp: 'Mehr Laufzeit durch Trelping',
  attendance_notice_msg: 'Melde dich jetzt als anwesend.',

  // Sign-in
  ID: 'ID',
  Enter_ID: 'Gib deine ID ein.',
  Enter_Private_Key: 'Gib deinen privaten Schlüssel ein.',
  Login: 'ANMELDEN',
  ID_not_registered: 'Diese ID ist nicht registriert ',
  Invalid_Private_Key: 'Ungültiger privater Schlüssel.',
  Private_Key_wrong: 'Falscher privater Schlüssel. Er hat 88 Zeichen.',
  Login_Cetificate: 'Mit Zertifikat anmelden',
  New_Account: 'NEUES KONTO',
  update_info_another: 'Du musst die Angaben zu diesem Konto ergänzen',

  // Registration form and profile completion
  invvalid_pass:
    'Password must be between 8 and 30 characters, including letters (A-Z, a-z), numbers (0-9)',
  Agree_terms_service: 'Ich stimme den Nutzungsbedingungen zu',
  Accept: 'Annehmen',
  Please_Enter_ID_Corectly:
    'Die ID darf nur Buchstaben und Ziffern enthalten und muss 5 bis 20 Zeichen lang sein.',
  Plz_Enter_Witness: 'Bitte gib deinen Werber ein!',
  Check_ID: 'Bitte prüfe die ID.',
  Check_Witness: 'Bitte prüfe den Werber.',
  Check: 'Prüfen',
  ID_Available: 'Diese ID gibt es.',
  ID_Duplicated: 'Diese ID ist schon vergeben.',
  Witness_ID_not_Available: 'Diese Werber-ID gibt es nicht.',
  Witness_ID_Available: 'Diese Werber-ID gibt es.',
  Update_mail: 'E-Mail-Adresse ändern',
  Update_pass: 'Passwort ändern',
  Placeholdem_Country: 'Wähle ein Land',
  Select_Country: 'Bitte wähle deine Staatsangehörigkeit',
  Enter_nationality_name: 'Gib eine Staatsangehörigkeit ein',
  invalidName: 'Der Name darf nur lateinische Buchstaben und Leerzeichen enthalten',
  FullName: 'Vollständiger Name',
  given: 'Vorname',
  MidName: 'Zweiter Vorname',
  family: 'Nachname',
  Written_English: 'Schreib deinen Namen mit englischen Buchstaben.',
  You_must_least_12_years: 'Für ein Konto musst du mindestens 12 Jahre alt sein.',
  Please_Enter_Key_Corectly: 'Bitte gib den Schlüssel richtig ein',
  Invalid_email_fortmat: 'Bitte gib die E-Mail-Adresse richtig ein',
  incorect_login_infor: 'Die Anmeldedaten stimmen nicht',
  server_error: 'Serverfehler, bitte versuche es später noch einmal',
  wrong_old_pass: 'Das alte Passwort stimmt nicht.',
  empty_familyName: 'Gib deinen Nachnamen ein',
  empty_givenName: 'Gib deinen Vornamen ein',
  empty_fullName: 'Gib deinen vollständigen Namen ein',
  Keystore_backup: 'Schlüsseldatei sichern',
  Back_up_certificate: 'Möchtest du die Zertifikatsdatei im Ordner QuandrelData sichern?',
  That_certificate_file: 'Diese Datei bleibt erhalten, auch wenn du die App Quandrel löschst.',
  Above_information_cannot: 'Diese Angaben lassen sich nach der Registrierung nicht mehr ändern.',
  Please_double_check:
    'Diese Angaben lassen sich nach der Registrierung nicht mehr ändern. Dein Geburtsdatum muss mit dem in deinem amtlichen Ausweis übereinstimmen.',
  Provided_information:
    'Die Angaben müssen stimmen. Sonst kannst du später weder die KYC-Prüfung bestehen noch Guthaben senden.',
  Information_incorrect: 'Wenn die Angaben oben nicht stimmen, geh bitte zurück zum Menü.',
  birthday_emphasization: 'Dein Geburtsdatum muss mit dem in deinem Ausweis übereinstimmen.',
  Certification: 'Zertifizierung',
  Share_with: 'Teilen',
  Plz_Enter_Real_FullName: 'Bitte gib deinen vollständigen Namen in deiner Sprache ein!',
  Plz_Enter_Real_FullName_Eng: 'Bitte gib deinen vollständigen Namen auf Englisch ein!',
  Plz_Enter_Name: 'Bitte gib einen Namen ein!',
  Plz_Enter_BirthDate: 'Bitte gib dein Geburtsdatum ein!',

  // Session, maintenance, chat block and key-file advice
  titleCheckVersion: 'Dein Konto wurde auf einem anderen Gerät angemeldet.',
  Server_maintenance: 'Der Server wird gerade gewartet, bitte versuche es später noch einmal.',
  Blocker_chat: 'Du bist in diesem Chat gesperrt.',
  Notice_Save_File:
    'Bitte sichere die Zertifikatsdatei auch an einem anderen Ort. Wenn du die App oder ihre Daten löschst, geht das Zertifikat im internen Speicher verloren. Ohne Zertifikat lässt sich der private Schlüssel nicht wiederherstellen, und du kannst dich nicht mehr anmelden.  Mit „Speichern“ legst du es im externen Speicher ab. ',

  // E-mail registration, e-mail code and password reset
  Register_mail: 'E-Mail-Adresse registrieren',
  one_more_step: 'Nur noch ein Schritt',
  Register: 'Registrieren',
  Success: 'Geschafft',
  Forget_pass: 'Passwort vergessen',
  reset_Pass: 'Passwort zurücksetzen',
  Enter_email: 'Gib deine E-Mail-Adresse ein',
  Later: 'Später',
  Re_enter_mail: 'Gib deine E-Mail-Adresse noch einmal ein',
  Enter_new_pass: 'Gib dein neues Passwort ein',
  Enter_renew_pass: 'Gib dein neues Passwort noch einmal ein',
  Reset: 'Zurücksetzen',
  invalidMail: 'Ungültige E-Mail-Adresse.',
  emptyMail: 'Bitte gib eine E-Mail-Adresse ein.',
  email_not_match: 'Die E-Mail-Adressen stimmen nicht überein',
  email_taken: 'Diese E-Mail-Adresse ist schon registriert und kann nicht verwendet werden',
  registersLine1: 'Wir haben einen Bestätigungscode gesendet an',
  registersLine3: 'Bitte gib den Code ein, um fortzufahren.',
  registers_code_not_match: 'Falscher Bestätigungscode',
  registers_time_out: 'Der Bestätigungscode ist abgelaufen',
  Register_pass: 'Passwort registrieren',
  Enter_pw: 'Gib dein Passwort ein',
  Enter_oldpw: 'Gib dein altes Passwort ein',
  reset_pw_success: 'Das Passwort ist zurückgesetzt',

  // Password rules
  Validate_pw: {
    lenght_8: 'Dein Passwort muss 8 bis 30 Zeichen lang sein.',
    lowercase: 'Dein Passwort muss mindestens einen Kleinbuchstaben enthalten',
    uppercase: 'Dein Passwort muss mindestens einen Großbuchstaben enthalten (z. B. A, B usw.)',
    digit: 'Dein Passwort muss mindestens eine Ziffer enthalten (z. B. 0, 1, 2, 3 usw.)',
    specal: 'Dein Passwort muss mindestens ein Sonderzeichen enthalten (z. B. @, !, ? usw.)',
    not_match: 'Die Passwörter stimmen nicht überein',
    Re_pw: 'Passwort wiederholen',
  },

  // Registration complete
  registerComplete: {
    title: 'Geschafft',
    text_line1:
      'Mit dem privaten Schlüssel meldest du dich an. \n Er liegt nicht auf dem Server: Geht er verloren, \n lässt er sich nicht wiederherstellen.',
    text_line2: 'Ohne Sicherung gibt es keinen Weg, \n den privaten Schlüssel wiederzubekommen.',
    text_line3: '*Bitte sichere den privaten Schlüssel unten.',
  },

  // Whitepaper chapter titles
  Preface: '1. Vorwort',
  Discovery: '2. Entdeckung',
  Human: '3. Der Mensch',
  SolutionHuman: '4. Quandrel, eine Lösung für die Menschheit',
  QuandrelEconomicModel: '5. Das Wirtschaftsmodell von Quandrel',
  NewEconomic: '6. Eine neue Wirtschaft',
  Raising: '7. Was möglich wird',
  Presenting: '8. Ein neuer Weg',
  TheBeauty: '9. Die Schönheit der Zeit',
  TotalAmount: '10. Gesamtmenge der KOVA',
  AbsolutePrinciple: '11. Der oberste Grundsatz: ein Mensch, ein Konto',
  Ways: '12. Wofür man KOVA verwendet',
  QuandrelProgram: '13. Das Quandrel-Programm',
  HumanFootsteps: '14. Spuren der Menschen',
  QuandrelMovement: '15. Die Quandrel-Bewegung',
  WeAreHuman: '16. Wir sind Menschen',
  QuandrelRestrictions: '17. Beschränkungen von Quandrel',
  Issuance: '18. Ausgabe der KOVA',
  Teams: '19. Das Team',
  Timeline: '20. Zeitplan',
  Exemption: '21. Haftungsausschluss',
  Epilogue: '22. Nachwort',

  // Identity verification: terms and photo steps
  step1: 'Schritt 1',
  step2: 'Schritt 2',
  step3: 'Schritt 3',
  example: 'Beispiel',
  front: 'Vorderseite',
  back: 'Rückseite',
  title:
    'Bitte lies die Nutzungsbedingungen bis zum Ende. Wenn du einverstanden bist, tippe unten auf „Zustimmen“.',
  h2Rules: 'Nutzungsbedingungen (Gestaro)',
  contentRules:
    ' Quandrel ist ein Dienst rund um KOVA, eine digitale Münze, von der jeder Mensch 24 am Tag erzeugen kann. Deine Ausweisdaten dienen nur dazu, deine Identität zu prüfen. Sie werden für nichts anderes verwendet und an niemanden weitergegeben. Um gefälschte Identitäten auszuschließen, kann Quandrel dich später noch einmal prüfen, auch mehrmals und auch mit maschinellem Lernen. Stellt sich eine Identität als gestohlen heraus oder hat ein Mensch mehrere Konten, wird die Nutzung des Kontos sofort eingeschränkt. Wer mitmacht, nimmt diese Bedingungen an, und nur wer sie annimmt, kann KOVA besitzen und senden. Wie viel du in einem Jahr senden kannst, hängt von deinen Anwesenheitspunkten ab. Dein Konto bleibt nur aktiv, solange du dich jeden Tag als anwesend meldest.\nDer Wert von KOVA ist nicht garantiert, weder heute noch in Zukunft. Die KOVA, die du erzeugst, sind zuerst fKOVA. Durch Trelping werden sie zu sKova, die du anderen Nutzern senden kannst. Mit Tokenizing bringst du sie aus dem Dienst hinaus: Der Betrag geht an eine eigene, externe Wallet, die auf einer Blockchain verwaltet wird und nicht von Quandrel. Bitte prüfe die Adresse dieser Wallet genau, denn ein gesendeter Betrag kann nicht zurückgegeben werden.\nQuandrel übernimmt keine Verantwortung für Kosten, die außerhalb des Dienstes entstehen, etwa Gebühren einer externen Wallet, eines Netzwerks oder einer Börse. Private Geschäfte zwischen Nutzern sind deren eigene Sache: Quandrel beteiligt sich nicht daran, entscheidet keine Streitfälle und ersetzt keine Verluste. KOVA und alle ihre Arten sind keine Anleihen, Wertpapiere oder Sicherheiten und kein Ersatz für Bargeld. Bitte halte sie nicht dafür und biete sie anderen nicht als solche an.\n\n',
  contentCheck: 'Den Nutzungsbedingungen zustimmen',
  contentNIN:
    'Du hast die nigerianische Staatsangehörigkeit. Nigeria verwendet elektronische Ausweise, deshalb prüfen wir deine Ausweisnummer (NIN) und deine Telefonnummer. Die NIN wird nur für KYC gespeichert, und deine Telefonnummer wird nach der Bestätigung gelöscht.',
  contentAction:
    'Mach bitte ein Foto von dir wie auf dem Bild. Du musst dieselbe Geste machen. Bei einer falschen Geste schlägt die KYC-Prüfung fehl, und dein Antrag wird abgelehnt.',
  checkImg: 'Ist das Foto gelungen?',
  selfieID: 'Selfie mit deinem Ausweis',
  stepSelfie1: 'Vor einem einfarbigen Hintergrund bist du besser zu erkennen.',
  stepSelfie2: 'Dein Gesicht muss innerhalb des Rahmens zu erkennen sein.',
  stepSelfie3: 'Achte darauf, dass sich kein Licht spiegelt.',
  contentSelfie: 'Danach fotografierst du deinen Ausweis.',
  'idCard-Passport': 'Personalausweis oder Reisepass',
  Identification: 'Ausweis',
  '1side': 'Schritt 3: einseitiger Ausweis',
  contentSide: 'Richte deinen Ausweis beim Fotografieren an der oberen und unteren Linie aus',
  successKyc:
    'Dein Antrag ist vollständig. Die Prüfung durch Gestaro dauert eine Weile. Das Ergebnis bekommst du per E-Mail.\n\nDamit es für alle Länder gerecht zugeht, prüfen wir reihum einen Menschen pro Land, in einer festen Reihenfolge der Länder. Ein Beispiel: Land A hat 10 Anträge, Land B 100 und Land C 200. Wir prüfen je einen in der Reihenfolge A>B>C und beginnen dann wieder mit A. So ist Land A zuerst fertig und Land C zuletzt.\n\nKOVA gehört Menschen auf der ganzen Welt und untersteht keinem einzelnen Land.',

  // Session, clock and update
  Plz_login_again: 'Deine Sitzung ist nicht mehr gültig. Bitte melde dich neu an.',
  Plz_check_time: 'Bitte prüfe die Uhrzeit auf deinem Gerät!',
  Notice_new_version: ' Es gibt eine neue Version. Bitte aktualisiere die App!',
  ID_should_written_Eng: 'Schreib die ID mit englischen Buchstaben und ohne Sonderzeichen.',
  optional: 'Freiwillig',

  // Trelping and the asset kinds
  request: 'Anfrage',
  rDate: 'Angefragt am',
  noData: 'Keine Daten',
  reqTrelping: 'Trelping anfordern',
  processing: 'In Arbeit',
  reqSuccess: 'Anfrage gesendet',
  wTrelpingTitle: 'Was ist Trelping?',
  wTrelping1: 'Trelping heißt, fKOVA in sKova umzuwandeln.',
  wTrelping2:
    'Ein Werber, der die KYC-Prüfung bestanden hat, bekommt einmal in der Woche eine Trelping-Abrechnung. Sie enthält auch die KOVA von Eingeladenen, die die KYC-Prüfung bestanden haben. Einzelheiten stehen im Menü Trelping. Je nach Auslastung erscheint die Abrechnung nicht bei allen am selben Tag.',
  wTrelping3:
    'Wenn du im Menü Trelping auf „Trelping anfordern“ tippst, werden deine fKOVA in sKOVA umgewandelt.',
  wTrelping4: 'sKOVA (übertragbare KOVA)',
  wTrelping5: 'Das sind die „übertragbaren KOVA“ nach dem Trelping.',
  wTrelping6: 'fKOVA (fliegende KOVA)',
  wTrelping7: 'Das sind die KOVA, die ein Nutzer vor dem Trelping erzeugt',
  wTrelping8: 'aKova',
  wTrelping9: 'cKova',
  wTrelping10: 'lKova',
  wTrelping11: 'gKova',
  wTrelping12: 'rKova',
  wTrelping13: 'Zibu',
  wTrelping14: 'Dorvik',
  wTrelping15: 'Das sind KOVA, die es für das Ansehen von Werbung gibt.',
  wTrelping16: 'Das sind KOVA für die gemeinsame Plattform.',
  wTrelping17: 'Das sind KOVA für Orbisfeld.',
  wTrelping18: 'Das sind KOVA für die Spieleplattform.',
  wTrelping19: 'Das sind KOVA, die das Quandrel-Team als Belohnung vergibt.',
  wTrelping20: 'Das sind KOVA für Norvast.',
  wTrelping21: 'Das sind KOVA für Dorvik.',

  // Transfer
  cBalance: 'Das Guthaben reicht nicht',
  cID: 'Bitte prüfe die ID',
  cAmount: 'Bitte gib den Betrag in {{coin}} ein',
  cEnterID: 'Bitte gib die ID des Empfängers ein',
  send: 'Senden',
  tConfirm: 'Transaktion bestätigen',
  tDetails: 'Details der Transaktion',
  pleaseMake:
    'Gesendete {{coin}} werden nicht erstattet, und das Unternehmen haftet nicht für gesendete {{coin}}. Prüfe deshalb vor dem Senden die ID des Empfängers genau.',
  sentTo: 'Gesendet an',
  rcWith: 'Erhalten von',
  'Check*': 'Prüfen*',
  idNotFound: 'Diese ID gibt es nicht!',
  history: 'Verlauf',
  tsComplete: 'Die Transaktion ist abgeschlossen',
  amount: 'Betrag',
  aBalance: 'Restguthaben',
  fees: 'Gebühr',
  low: 'Niedrig',
  high: 'Hoch',
  limit: 'Du hast den Höchstbetrag für dieses Jahr überschritten (höchstens: ',

  // Exchange
  exHeader: 'Umtausch',
  exNote:
    'Gebühren werden nicht erstattet, und das Unternehmen haftet nicht für umgetauschte KOVA. Prüfe deshalb vorher alle Angaben genau.',
  exsKovaBalance: 'Guthaben {{coin}}',
  exSuccess: 'Umtausch abgeschlossen.',
  exCondition: 'Du musst mehr als 1 KOVA umtauschen.',
  noDataFound: 'Keine Daten gefunden',

  // Fingerprint and PIN
  sKovaBiometricsTT: 'Fingerabdruck prüfen',
  sKovaBiometricsDes: 'Bitte leg deinen Finger auf den Sensor.',
  sKovaBiometricsTry: 'Bitte versuche es noch einmal',
  sKovaBiometricsRq: 'Bitte bestätige, dass du es bist, um die Transaktion fortzusetzen.',
  pincodeTitle: 'Schütze dein Passwort',
  pincodeReqTitle: 'Bestätige dein Passwort',
  pincodeReqWr: 'Die Passwörter stimmen nicht überein.',
  pincodeReqSc: 'Das Passwort ist festgelegt!',
  pincodeReqAg: 'Bitte bestätige dein Passwort.',
  pincodeEnterWr: 'Falsches Passwort.',
  pincodeEnterReq: 'Bitte gib das Passwort noch einmal ein, um fortzufahren.',
  pincodeChangeSc: 'Das Passwort ist geändert!',
  pincodeChangeOldTT: 'Bitte gib das alte Passwort noch einmal ein.',
  createNewPassword: 'Neues Passwort erstellen',
  createPassword: 'Passwort erstellen',
  changePassword: 'Passwort ändern',
  stPincodeBtnChange1: 'Ändern',
  Biomestrics: 'Biometrie1',
  stPincodeEnterTT: 'Bitte gib dein Passwort ein!',

  // Full history download and memo
  contentLoadTs: 'Der vollständige Verlauf kostet 1ϟ',
  Yes: 'Ja',
  No: 'Nein',
  noteReminder: 'Höchstens 20 lateinische oder 15 andere Zeichen',
  Note: 'Notiz',
  assetsHeader: 'Guthaben',
  detailsTab: 'Details',

  // Key file in the Download folder
  Save_File_Content:
    'Nach den Richtlinien von Google hat sich der Zugriff auf den Speicher geändert, deshalb speichert Quandrel das Zertifikat jetzt anders: Es liegt im Ordner Download und nicht mehr am bisherigen Ort.',
  Success_Save_File_Content: 'Das Zertifikat liegt jetzt in deinem Ordner Download',

  // Lucky box and advertisement rewards
  'lucky-box-intro-1': 'Aktion Überraschungsbox',
  'lucky-box-intro-2': 'Sieh dir die Werbung an, dann bekommst du ein Geschenk.',
  'lucky-box-intro-3': 'Ein Geschenk gibt es alle 5 Minuten.',
  'lucky-box-intro-4': '(Je IP-Adresse nur einmal in 5 Minuten)',
  'lucky-box-intro-3-ios':
    'Zibu aus der Überraschungsbox gelten nur in Spielen. Dort kannst du damit Gegenstände kaufen oder verbessern.',
  'lucky-box-info-header-1': 'Geschenk',
  'lucky-box-info-header-2': 'Menge',
  'lucky-box-info-header-3': 'Chancen',
  'watch-btn-text': 'Zur Werbung',
  congratulation: 'Glückwunsch',
  'get-item': 'Abholen',
  'kova-rewarded-content':
    'Du bekommst Edelsteine geschenkt: {n}.\nSieh im Verlauf deiner aKova nach',
  'score-rewarded-content':
    'Du bekommst Anwesenheitspunkte: {n}. Weitere Punkte kommen hinzu, sobald du dich heute als anwesend gemeldet hast.',
  'land-rewarded-content': 'Du bekommst 1 Orbisfeld-Gutschein',
  'kyc-ad-popup-title': 'Sammle 5 Juwelen',
  'kyc-ad-popup-message':
    'Mit 5 Juwelen kannst du die KYC-Prüfung beginnen. Für jede angesehene Werbung bekommst du 1 Juwel.',
  'earn-diamond': 'Diamanten verdienen',
  'full-jewels-collected':
    'Du hast 5 Juwelen gesammelt. Jetzt kannst du mit KYC beginnen. Schließ die Prüfung ab und nutze weitere Vorteile.',
  'action-kyc': 'KYC starten',

  // Land
  land: 'Land',
  Mail_Box: 'Postfach',
  Inventory: 'Inventar',
  Quadkey: 'Quadkey',
  landStandard: 'Standard',
  landPremium: 'Premium',
  Upgrade: 'Upgrade',
  UserId: 'Nutzer-ID',
  Standard: 'Standard',
  GPS: 'GPS',
  Hash: 'Hash',
  Latitude: 'Breitengrad',
  Longitude: 'Längengrad',
  Check_All: 'Alle auswählen',
  Mail: 'Nachrichten',
  Inform: 'Informationen',
  Icon_Detail: 'Namen der Symbole',
  Total_price: 'Gesamtpreis',
  Availabel_purchase: 'Noch frei',
  Purchase: 'Kaufen',
  Quantity: 'Menge',
  Payment: 'Zahlung',
  Type: 'Art',
  Price: 'Preis',
  Before_purchase: 'Vor dem Kauf',
  After_purchase: 'Nach dem Kauf',
  Buy_Land_Successfully: 'Das Land gehört dir!',
  Buy_Land_Unsuccessfully: 'Der Kauf hat nicht geklappt!',
  Update_Land_Successfully: 'Das Land ist aufgewertet!',
  Not_Found_Land: 'Bitte wähle zuerst Land aus!',
  Not_Enough_Quantity: 'Die Menge stimmt nicht!',
  Upgrade_Land_Failed: 'Das Aufwerten hat nicht geklappt. Bitte versuche es später noch einmal!',
  Pay_Kova_Failed: 'Die Zahlung hat nicht geklappt. Bitte versuche es später noch einmal!',
  Orbisfeld_On_Maintaining: 'Das System wird gerade gewartet.',
  Undefined_Errors: 'Fehler, bitte versuche es später noch einmal!',
  This_Land_Is_Full: 'Hier ist kein Land mehr frei',
  The_login_session_has_expired: 'Deine Sitzung ist abgelaufen',
  Err_upload_image:
    'Das Bild konnte nicht hochgeladen werden! Bitte versuche es später noch einmal.',

  // Conditions and notes of identity verification
  '1ConditionsKyc': '1. Du hast 5 Juwelen und mindestens 110 Anwesenheitspunkte.',
  '3ConditionsKyc':
    '2. Du hast 5 Offerwall-Aufgaben erledigt und dabei mindestens 3000 Diamanten bekommen.',
  '1NotesKyc': '1. Jeder Mensch kann nur ein Konto mit KYC bestätigen.',
  '2NotesKyc':
    '2. Das KYC-Verfahren ist geistiges Eigentum des Quandrel-Teams. Wer es stiehlt, muss mit rechtlichen Folgen rechnen.',
  '3NotesKyc':
    '3. Trelping, das Senden von Guthaben und Tokenizing sind erst nach bestandener KYC-Prüfung möglich.',
  '4NotesKyc':
    '4. Bei Identitätsdiebstahl oder mehreren Konten wird die Nutzung des Kontos sofort eingeschränkt.',

  // Invitation reward
  'invitation-reward-header': '5 Leute einladen',
  'invitation-reward-title': 'Lade 5 Leute zu Quandrel ein.',
  'invitation-reward-details':
    'Wenn 5 von dir Eingeladene die KYC-Prüfung bestanden haben, bekommst du 1 Anteil an Orbisfeld. Orbisfeld ist ein sehr wichtiger Bestandteil der Plattform Quandrel, die sich auf das Metaverse vorbereitet.',
  'inviation-reward-note-1': 'Tippe ',
  'inviation-reward-note-2': 'hier',
  'inviation-reward-note-3': ' für eine Anleitung zur KYC-Prüfung.',

  // Re-registration, photo rules and other messages
  POINT: 'PUNKT',
  Start: 'Los geht’s',
  'step1Re-registerKyc':
    'Wenn dir beim KYC-Antrag ein Fehler unterlaufen ist, kannst du ihn noch einmal stellen.',
  'step2Re-registerKyc':
    'Zuerst machst du die Geste nach, die Schritt 1 zeigt, und fotografierst dich dabei. In Schritt 2 machst du ein Selfie mit deinem Ausweis in der Hand.',
  'step3Re-registerKyc':
    'In Schritt 3 machst du ein deutliches Foto deines Ausweises mit Name, Gesicht und Geburtsdatum. Ein KYC-Antrag kostet 15 Kova, und zwar jedes Mal, also sei sorgfältig.',
  'Re-register': 'Neu beantragen',
  Conditions_KYC: 'Bedingungen für KYC',
  Notes_KYC: 'Hinweise zu KYC',
  title_Conditions_KYC: 'Eine der folgenden 3 Bedingungen muss erfüllt sein.',
  update_Successfully_30days: 'Gespeichert. In 30 Tagen kannst du die Angaben wieder ändern',
  size2Mega: 'Das geht nicht, weil das Foto größer als 2 MB ist.',
  tryAfter1Minutes: 'Bitte versuche es in 1 Minute noch einmal.',
  very_important: '*Sehr wichtig',
  please_upload_photo:
    'Lade ein Foto deines Ausweises hoch, auf dem___START_HIGHLIGHT___ Bild, Name, Geburtsdatum und Staatsangehörigkeit ___END_HIGHLIGHT___gut zu erkennen sind. ',
  'date_of_birth.': 'Geburtsdatum.',
  warning_KYC:
    'Wenn Bild, Name, Geburtsdatum und Staatsangehörigkeit auf deinem Ausweis nicht zu erkennen sind, kannst du die KYC-Prüfung nicht bestehen.',
  Step: 'Schritt',
  Action: 'Geste',
  lower_end: 'Untere Linie',
  upper_end: 'Obere Linie',
  Invalid_password_format: 'Ungültiges Passwort',
  get1Score: 'Du bekommst 1 Punkt mehr',
  generate_key_failed: 'Der Schlüssel konnte nicht erstellt werden.',
  error_take_picture: 'Das Foto konnte nicht aufgenommen werden',
  wrong_userId_userEmail: 'Nutzer-ID oder E-Mail-Adresse ist falsch',
  failed_Exchange: 'Der Umtausch hat nicht geklappt',
  exchangingKOVA_more_than_10: 'Du musst mehr als 10 KOVA umtauschen',
  exchangingKOVA_more_than: 'Du musst mehr als {{amount}} KOVA umtauschen',

  // Reasons for a refused identity verification
  reason1: 'Das Gesicht ist unscharf oder nicht zu sehen',
  reason2:
    'Der Name, den du bei Quandrel angegeben hast, stimmt nicht mit dem in deinem Ausweis überein. Wenn du KYC noch einmal beantragst, übernehmen wir die Angabe aus deinem Ausweis.',
  reason3:
    'Das Geburtsdatum, das du bei Quandrel angegeben hast, stimmt nicht mit dem in deinem Ausweis überein. Wenn du KYC noch einmal beantragst, übernehmen wir die Angabe aus deinem Ausweis.',
  reason4:
    'Die Staatsangehörigkeit, die du bei Quandrel angegeben hast, stimmt nicht mit der in deinem Ausweis überein. Wenn du KYC noch einmal beantragst, übernehmen wir die Angabe aus deinem Ausweis.',
  reason5:
    'Das Geschlecht, das du bei Quandrel angegeben hast, stimmt nicht mit dem in deinem Ausweis überein. Wenn du KYC noch einmal beantragst, übernehmen wir die Angabe aus deinem Ausweis.',
  reason6: 'Der Ausweis ist eine Schwarz-Weiß-Kopie oder kein echter Ausweis.',
  reason7: 'Dieser Ausweis gilt nicht. Verwende am besten deinen Reisepass.',
  reason8:
    'Die Schrift auf dem Ausweis ist zu klein, um sie zu lesen. Bitte mach ein neues, deutliches Foto und lade es hoch.',
  reason9:
    'Bitte mach ein Selfie mit deinem Ausweis in der Hand. Dein Gesicht muss dem auf dem Ausweis gleichen.',
  reason10:
    'Auf dem Foto trägst du eine Maske, einen Hut oder eine Sonnenbrille. Bitte nimm alles ab und mach ein neues Foto.',
  reason11: 'Deine Fotos sind unscharf, zu dunkel oder unvollständig. Bitte mach deutliche Fotos.',
  reason12:
    'Bitte mach die Geste vom ersten Bildschirm nach. Solche Gesten sind zum Beispiel Zwinkern, Zählen mit den Fingern oder ein offener Mund.',
  reason13:
    'Auf deinen Wunsch haben wir den bisherigen KYC-Antrag aufgehoben. Du kannst jetzt einen neuen stellen. Bitte achte dabei auf alle Angaben.',
  reason14:
    'Du musst beide Seiten deines Ausweises fotografieren. Das Geburtsdatum auf der Rückseite ist sehr wichtig, bitte fotografiere es deutlich.',
  warning_RegisterKYC:
    'Du hast KYC schon einmal beantragt, musst es aber aus folgenden Gründen noch einmal tun.',
  Reason: 'Grund',
  error_reason: 'Der Grund ist nicht bekannt!',
  got_it: 'Verstanden',
  Re_Register_KYC: 'KYC neu beantragen',

  // Notice lines and the wait before a new code
  Notice_Line1: 'Teile Quandrel mit deinen Freunden',
  Notice_Line2: 'Halte deine Zeit auf Quandrel fest.',
  Notice_Line3: 'Zeit ist so kostbar.',
  'otp-warning': 'Bitte versuche es in 4 Minuten noch einmal.',

  // Offer wall
  'offerwall-intro': 'Verdiene Diamanten bei der Offerwall-Aktion',
  'offerwall-title': 'Verdiene Diamanten\nbei der Offerwall-Aktion',
  'offerwall-event-detail':
    'Sobald du die Offerwall-Aufgaben erledigt hast, kannst du KYC sofort beantragen.',
  'offerwall-event-detail-1': '[Bedingungen für KYC]',
  'offerwall-event-detail-2': '1. Erledige mindestens 5 Offerwall-Aufgaben.',
  'offerwall-event-detail-3': '2. Bekomme dabei insgesamt mindestens 3000 Diamanten',
  'offerwall-event-detail-4':
    '1 Diamant = 1ϟ\nNach einer erledigten Aufgabe steht die Belohnung im Verlauf der aKova.',

  // Land view and the photo-action notice
  Land_Count: 'Anzahl freier Anteile',
  Filter_of_View: 'Anzeigefilter',
  important_notice: 'Wichtiger Hinweis',
  becareful: 'Bitte beachten',
  contentNotice1: 'Du musst dieselbe Geste machen wie auf dem nächsten Bild.',
  contentNotice2: 'Ohne diese Geste kannst du die KYC-Prüfung nicht bestehen.',

  // Exchange labels, land purchase confirmation and general errors
  Exchange: 'Umtauschen',
  Transform: 'Umwandeln',
  Assets: 'Guthaben',
  FROM: 'VON',
  TO: 'NACH',
  All: 'Alle',
  text_here: 'Text hier eingeben',
  MAX: 'MAX',
  DAY: 'TAG',
  Buy_Land_Confirm: 'Möchtest du {{quantity}} Anteil(e) kaufen? ({{valuePrice}} {{unit}})',
  INFORMATION: 'INFORMATIONEN',
  Coupon: 'Gutschein',
  agree_KYC: 'Ich möchte KYC neu beantragen. Dafür werden 15 Kova abgezogen.',
  agree: 'Zustimmen',
  check_network: 'Bitte prüfe Uhrzeit und Netzwerk deines Geräts',
  mainnet_failed: 'Das Konto konnte nicht erstellt werden! Bitte versuche es noch einmal.',
  error: 'Ein Fehler ist aufgetreten. Bitte versuche es noch einmal!',
  '5_minutes': 'Das dauert etwa 5 Minuten. Bitte versuche es später noch einmal.',

  // One-sided or two-sided identity card
  titleChooseSide: 'Hat dein Ausweis eine oder zwei Seiten?',
  choose1side: 'Eine Seite: Reisepass',
  choose2side: 'Zwei Seiten: Personalausweis oder Führerschein',
  contentChooseSide:
    'Manchmal stehen wichtige Angaben nicht alle auf einer Seite. Wenn Bild, Name, Geburtsdatum und Staatsangehörigkeit auf beide Seiten verteilt sind, wähle bitte zwei Seiten.',

  // Attendance stamp book and advertisement rewards
  successfully_one: 'Du hast gerade 1 Anwesenheitspunkt bekommen.\nInsgesamt hinzu kommen damit',
  successfully_two: 'Punkte.\nSie werden gutgeschrieben, sobald du dich als anwesend meldest.',
  Fullfill_stampbook: 'Fülle das Stempelheft und hol dir Anwesenheitspunkte.',
  clicking_advertisement: 'Um eine Anzeige zu sehen, tippe im Stempelheft auf „Werbung“.',
  Ads_may_not1:
    'In Regionen oder Ländern, in denen Werbung nicht erlaubt ist, gibt es möglicherweise keine. Es kann deshalb vorkommen, dass du eine Werbung ganz angesehen hast und durch einen Fehler des Anbieters trotzdem keine Belohnung bekommst.',
  full_advertisement1:
    'Wenn du alle Anzeigen angesehen hast, bekommst du 1 Stempel. Für 20 Stempel gibt es 1 Anwesenheitspunkt. Höchstens 10 Anwesenheitspunkte sind am Tag möglich.',
  messChangeEarn:
    'Die Belohnung für die Werbung ist vom Server des Anbieters nicht angekommen. Bleibt sie aus, kann die Belohnung kleiner werden. Warte bitte, bis wieder alles läuft.',
  anotherDevice:
    'Ein anderes Gerät mit derselben IP sieht gerade eine Werbung an. Bitte versuche es in ein paar Minuten noch einmal.',
  You_have_just: 'Du hast gerade 1 aKova bekommen.',
  Watch_more: 'Sieh dir mehr an und bekomm mehr aKova.',
  Ad_banner: 'Jeden Tag 24ϟ verdienen',
  Watch_ads: 'Sieh dir Werbung an und sammle Juwelenstücke.',
  Getting_enough: 'Für ein ganzes Juwel bekommst du 1 aKova.',
  Ads_may_not_activated:
    'Wo Werbung nicht erlaubt ist, gibt es möglicherweise keine. Mit Juwelen aus Werbung kannst du höchstens 24 aKova am Tag verdienen.',
  full_advertisement_video:
    'Für jedes ganz angesehene Werbevideo bekommst du 1 Stück eines Juwels. Nach 12 Videos bekommst du 1 aKova.',
  img_too_large: 'Das Bild ist zu groß',

  // Account deletion and the phone-number notice
  deletion_account: 'Konto löschen',
  deletion_account_detail:
    'Dein Konto wird endgültig gelöscht. Danach lassen sich keine Daten wiederherstellen, und die Verantwortung dafür liegt bei dir. Möchtest du es wirklich löschen?',
  'optional-info': 'Freiwillige Angaben zum Konto',
  home_info_nonkyc:
    'Bevor du in der Quandrel Wallet KOVA senden oder umtauschen kannst, musst du vielleicht deine Telefonnummer bestätigen.\n\nEine Telefonnummer gilt nur für ein Konto.\n\nDeine bestätigte Nummer wird mit einer Einwegverschlüsselung gespeichert und nur verwendet, um doppelte Konten zu erkennen.',
  kycHands: {
    1: 'Halte zwei Finger als V neben den Kopf.',
    2: 'Halte die offene Hand mit gespreizten Fingern neben den Kopf.',
    3: 'Halte den Daumen nach oben neben den Kopf.',
    4: 'Forme mit Daumen und Zeigefinger einen Ring und strecke die anderen Finger.',
    5: 'Berühre mit dem Zeigefinger deine Wange.',
    6: 'Lege die flache Hand oben auf den Kopf.',
    7: 'Hebe die Faust mit angewinkeltem Arm, als würdest du deine Muskeln zeigen.',
    8: 'Strecke Daumen und kleinen Finger aus und klappe die anderen ein.',
    9: 'Halte die flache Hand ans Ohr, als würdest du lauschen.',
    10: 'Zeige neben dem Kopf mit dem Zeigefinger nach oben.',
    11: 'Halte drei Finger neben den Kopf, Daumen und kleiner Finger sind eingeklappt.',
    12: 'Halte die flache Hand an die Stirn wie bei einem Salut.',
    13: 'Lege die flache Hand auf die Brust.',
    14: 'Halte zwei Finger als V hinter den Kopf, sodass man sie darüber sieht.',
    15: 'Halte vier Finger neben den Kopf, der Daumen ist eingeklappt.',
    16: 'Stütze das Kinn auf die Faust.',
    17: 'Halte Daumen, Zeigefinger und Mittelfinger neben den Kopf.',
    18: 'Forme neben dem Kopf mit Daumen und Zeigefinger ein L.',
    19: 'Halte die flache Hand unter das Kinn, die Handfläche nach unten.',
    20: 'Halte nur den kleinen Finger neben den Kopf.',
    21: 'Halte den Daumen nach unten neben den Kopf.',
    22: 'Zeige mit dem Daumen zur Seite.',
    23: 'Lege die Hand an den Hinterkopf.',
    24: 'Halte Daumen und Zeigefinger knapp auseinander, als würdest du etwas Kleines zeigen.',
    25: 'Lege die Hand quer über die Brust auf die andere Schulter.',
    26: 'Greife über den Kopf und berühre seine andere Seite.',
    27: 'Lege die Faust an die Stirn.',
    28: 'Kreuze neben dem Kopf Zeigefinger und Mittelfinger.',
    29: 'Halte die offene Hand neben dich, die Handfläche nach oben.',
    30: 'Berühre mit dem Zeigefinger dein Kinn.',
    31: 'Hebe den Arm mit flacher Hand, als würdest du dich melden.',
    32: 'Lege die Faust auf die Brust.',
    33: 'Halte die offene Hand mit gespreizten Fingern hinter den Kopf, sodass man sie darüber sieht.',
  },
  kycFaces: {
    wink: 'Zwinkere mit einem Auge.',
    surprised: 'Reiße Mund und Augen weit auf.',
    teeth: 'Lächle und zeige die Zähne.',
    tongue: 'Strecke die Zunge heraus.',
    puffed: 'Blase die Wangen auf.',
    asleep: 'Schließe die Augen.',
    stern: 'Runzle die Stirn.',
    laughing: 'Lache mit geschlossenen Augen.',
    aside: 'Schau zur Seite.',
    kiss: 'Spitze die Lippen wie zu einem Kuss.',
    winkLaughing: 'Lache mit einem geschlossenen Auge.',
    calm: 'Lächle leicht.',
  },

  spoken: {
    page: 'Seite {{page}}',
    more: 'Mehr',
    less: 'Weniger',
    refresh: '{{name}} aktualisieren',
    refreshList: 'Liste aktualisieren',
    refreshHistory: 'Verlauf aktualisieren',
    refreshLand: 'Liste deines Landes aktualisieren',
    wholeHistory: 'Vollständigen Verlauf herunterladen',
    takePhoto: 'Foto aufnehmen',
    toGame: 'Zurück zum Spiel',
    toMainPages: 'Hauptseiten öffnen',
    mapType: 'Kartentyp',
    mapStart: 'Zurück zum Ausgangspunkt',
    showTiles: 'Felder zeigen',
    showWorld: 'Welt zeigen',
    color: 'Farbe {{number}}',
    upgradeHome: 'Zuhause ausbauen',
    raiseAbilities: 'Fähigkeiten steigern',
    aboutRank: 'Über deinen Rang',
    aboutLevel: 'Über dein Level',
    aboutZibu: 'Über Zibu',
    getEnergy: 'Energie holen',
    getSpins: 'Mehr Drehungen holen',
    energyRoom: 'Platz für {{energy}} Energie',
    startsLeft: 'Heute noch {{number}}-mal',
    condition: 'Zustand',
    wornOut: 'abgenutzt',
    claim: '{{reward}} abholen',
  },

  orders: {
    title: 'Diese Transaktion wurde vielleicht ausgeführt',
    explanation: 'Es kam keine Antwort. Die App fragt weiter nach und sagt dir das Ergebnis.',
    warning: 'Sende bis dahin nichts auf anderem Weg.',
    notMade: 'Die Transaktion wurde nicht ausgeführt.',
    again: 'Du kannst sie noch einmal senden.',
    noRoom:
      'Dein Telefon konnte das nicht speichern, darum wurde nichts gesendet. Vielleicht ist sein Speicher voll.',
  },
  registration: {
    otherPassword:
      'Diese ID ist schon vergeben. Gehört sie dir, gib das Passwort ein, das du zuerst gewählt hast.',
  },
  keys: {
    isBackedUp: 'Hast du die Schlüsseldatei außerhalb dieses Telefons gesichert?',
    typePassword:
      'Seit dein Passwort zurückgesetzt wurde, meldet dich dieses Telefon nicht mehr von selbst an. Bitte gib dein Passwort ein.',
    thenNewKeys:
      'Hol dir nach der Anmeldung im Profil neue Schlüssel. Dann meldet dich dieses Telefon wieder von selbst an.',
    isLocked:
      'Dein Passwort wurde zurückgesetzt. Seitdem meldet dich dein privater Schlüssel nicht mehr an.',
    pressForNew: 'Für einen neuen tippe auf „{{button}}“.',
    unfinished:
      'Deine neuen Schlüssel sind noch nicht bereit. Tippe noch einmal auf „{{button}}“: Du zahlst nicht doppelt.',
    lostPhone:
      'Um ein verlorenes Telefon auszusperren, setze dein Passwort stattdessen per E-Mail zurück.',
  },
  profile: {
    registered: 'Registriert',
  },
  verification: {
    meaning:
      'KYC heißt, dass du deine Identität bestätigst. Danach hast du auch Anwesenheit, Land und Einladungen.',
    way: 'Bestätige unter „{{profile}}“ eine E-Mail-Adresse und tippe dann auf „{{verify}}“.',
    verified: 'Deine Identität ist bestätigt. Alle Seiten von Velmora stehen dir jetzt offen.',
    refused:
      'Deine Identität konnte nicht bestätigt werden. Sieh dir den Grund an und mach neue Fotos.',
  },
  camera: {
    refused:
      'Für diese Fotos braucht Velmora die Kamera. Bitte erlaube sie und versuche es noch einmal.',
    missing:
      'Die Kamera startet nicht. Schließe andere Apps, die sie nutzen, und versuche es noch einmal.',
  },
  withdrawal: {
    title: 'Fotos zurückziehen',
    arrived: 'Deine Fotos sind angekommen. Das Ergebnis kommt per E-Mail.',
    untilThen:
      'Bis dahin kannst du sie zurückziehen. Dann löschen wir sie sofort. Um deine Identität später zu bestätigen, machst du neue Fotos und wartest noch einmal.',
    question: 'Deine Fotos werden gelöscht. Möchtest du sie zurückziehen?',
  },
  assets: {
    sKova: 'Aus deinen Trelpings, zum Senden',
    aKova: 'Aus Werbung',
    bKova: 'Nicht zum Senden oder Umtauschen',
    lKova: 'Zum Kauf von Land',
    gKova: 'Für das Spiel: wird zu Zibu',
    rKova: 'Von unserem Team',
    cKova: 'Zum Senden und für Tokenizing',
    zibu: 'Kauft Drehungen und Energie im Spiel',
    Dorvik: 'Die Münze einer anderen App',
    Land: 'Deine lKova, zum Kauf von Land',
  },
  transfer: {
    unverifiedReceiver:
      'Diese Person muss erst ihre Identität bestätigen, bevor sie sKova bekommen kann.',
  },
  exchange: {
    noWayBack: 'Du kannst cKova nicht in sKova zurücktauschen.',
  },
  tokenizing: {
    meaning:
      'Tokenizing sendet KOVA an eine eigene Wallet außerhalb von Velmora. Es braucht cKova, tausche andere Arten also zuerst in cKova um. Du kannst cKova nicht in sKova zurücktauschen. Was an eine falsche Adresse geht, ist verloren.',
  },
  trelping: {
    meaning:
      'Ein Trelping macht aus dem, was du jede Stunde verdient hast, sKova, die du senden kannst.',
    failed: 'Das hat nicht geklappt. Du kannst es am nächsten Tag neu anfordern.',
  },
  emptyHistory: {
    fromNow: 'Dieses Telefon zeigt Transaktionen ab jetzt.',
    earlier: 'Für die früheren tippe auf „{{all}}“. Das kostet eine Gebühr.',
  },
  landPurchase: {
    buy: 'Kaufen',
    oldList: 'Das Land gehört dir, aber die Liste deines Landes ließ sich nicht aktualisieren.',
  },
  upgrade: {
    succeeded: 'Das Upgrade ist gelungen',
    failed: 'Das Upgrade ist misslungen',
  },
};

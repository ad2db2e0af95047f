import type { TranslationTable } from './translationTable';

/** Before ! ? : ; and inside « » stand blanks at which no line breaks. */
export const frTranslations: Omit<TranslationTable, 'exchangingKOVA_more_than_10'> = {
  // Drawer menu and page titles
  Home: 'Accueil',
  Profile: 'Profil',
  Terms: 'Conditions d’utilisation',
  FAQ: 'FAQ',
  WhitePaper: 'Livre blanc',
  Website: 'Site web',
  Setting: 'Réglages',
  aboutKyc: 'À propos du KYC',

  // Simple, Normal and field labels
  Simple: 'Simple',
  Normal: 'Normal',
  Name: 'Nom',
  Name_ENG: 'Nom en anglais',
  Witness: 'Parrain',
  Nationality: 'Nationalité',
  Gender: 'Sexe',
  Date_Of_Birth: 'Date de naissance ',
  End_Time: 'Date de fin',

  // Common buttons
  Cancel: 'Annuler',
  Ok: 'OK',
  Close: 'Fermer',
  Submit: 'Envoyer',
  Key: 'Clé',

  // Profile, key file and account messages
  file_incorect: 'Fichier incorrect',
  noticePass: 'Saisissez votre mot de passe',
  import_key: 'Saisissez votre clé privée !',
  Please_update_mail: 'Confirmez votre adresse e-mail !',
  empty_pass: 'Créez un mot de passe !',
  Updated_mail: 'Votre adresse e-mail est confirmée. Elle ne peut plus être modifiée !',
  notice: 'AVIS',
  content_upKey:
    'Votre ancienne clé privée ne sera plus valable.\nCréer une nouvelle clé peut coûter 1ϟ. Voulez-vous continuer ?',
  Read_Certificate: 'Lire le fichier de clé',
  Incorect_file_infor: 'Les données du fichier sont incorrectes',
  Read_file_not_success: 'Impossible de lire le fichier',
  Public_Key: 'Clé publique',
  Private_Key: 'Clé privée',
  update: 'Mettre à jour',
  set_pass: 'Créer un mot de passe',
  Password: 'Mot de passe',
  profileError: 'Erreur de profil, veuillez réessayer',
  incorest_pass: 'Saisissez correctement votre mot de passe',
  Copied: 'Copié',
  Share: 'Partager',
  Library_Empty: 'Votre galerie est vide !',
  Male: 'Homme',
  Female: 'Femme',
  Please_upload_Avatar: 'Choisissez une photo de profil de moins de 10 Mo !',
  Update_Avatar_success: 'Photo de profil mise à jour !',
  Edit: 'Modifier',
  In_process: 'En cours',
  Update_Information: 'Modifier mes données',
  Country: 'Pays',
  Enter_country_name: 'Saisissez un pays',
  Email: 'E-mail',
  last_upto_14_days:
    'Cela peut prendre jusqu’à 14 jours. Dans certains cas, notre équipe peut vous demander une pièce d’identité.',
  Pl_correct_email: 'Saisissez correctement votre adresse e-mail.',
  Email_invalid: 'Adresse e-mail non valide !',
  Information_confirmed: 'Données confirmées',
  Ask_change_info: 'Voulez-vous modifier les données ci-dessus ?',
  Notice_for_user:
    'Vous ne pourrez plus les modifier ensuite. Vérifiez-les bien avant de confirmer.',
  Back: 'Retour',
  Confirm: 'Confirmer',
  cannot_find_user: 'Aucune adresse e-mail n’est enregistrée pour cet ID.',
  user_no_email: 'Utilisateur introuvable',
  Somthing_error: 'Une erreur s’est produite, contactez l’assistance',
  _skova: 'Vous n’avez pas assez de sKova',
  Notice: 'Avis',
  Updated_successfully:
    'C’est enregistré ! La modification de vos données peut prendre environ 4 jours. ',
  Next: 'Suivant',
  Certificate: 'Certificat',
  Certificate_update: 'Nouveau fichier de clé',

  // Settings
  Alarm: 'Notifications',
  Attendance: 'Présence',
  witness_register: 'Nouveaux filleuls',
  Dollar: 'Afficher la conversion en dollars',
  Advertisement: 'Publicité',
  Attendance_rewarded: 'Liste des publicités',
  Decimal: 'Décimales',
  Send: 'Envoyer',
  Import: 'Importer',
  Update_Success: 'Réglages enregistrés.',

  // Community channels
  Search: 'Rechercher',
  Joined_Channels: 'Vos salons',
  Other_Channels: 'Autres salons',
  Community: 'Communauté',
  Join: 'Rejoindre',
  Send_message: 'Écrire un message',
  Leave: 'Quitter',
  Channel_Name: 'Nom du salon',
  Language: 'Langue',
  Create: 'Créer',
  Reply: 'Répondre',
  Copy: 'Copier',
  Block: 'Bloquer',
  Blocked_success: 'Vous avez bloqué cet utilisateur !',
  Delete: 'Supprimer',
  Message_deleted: 'Le message est supprimé !',
  User_blocked: 'Cet utilisateur est bloqué !',
  View_more: 'Voir plus',
  View_less: 'Voir moins',

  // Invited list and attendance score
  Invited_List: 'Filleuls',
  Verified: 'Vérifié',
  Active: 'Actif',
  Total: 'Total',
  Days_Houses_Percent: 'aaa jours x 12 heures x 40% =',
  Days: 'Jours',
  Hours: 'Heures',
  Score: 'Score',
  Attendance_standard:
    '* L’heure de référence de la présence est 0h (UTC+0). Votre compte sera désactivé si votre score de présence tombe à 0.',
  If_Score_0: '* Si le score de présence tombe à 0, votre compte sera désactivé.',
  Attendance_Score: 'Score de présence',
  Max_Transfer: 'Envoi maximum \n (1 an)',
  Increasing_Trelp: 'Durée prolongée par Trelping',
  attendance_notice_msg: 'Signalez votre présence maintenant.',

  // Sign-in
  ID: 'ID',
  Enter_ID: 'Saisissez votre ID.',
  Enter_Private_Key: 'Saisissez votre clé privée.',
  Login: 'SE CONNECTER',
  ID_not_registered: 'Cet ID n’est pas enregistré ',
  Invalid_Private_Key: 'Clé privée non valide.',
  Private_Key_wrong: 'Clé privée incorrecte. Elle compte 88 caractères.',
  Login_Cetificate: 'Se connecter avec un certificat',
  New_Account: 'NOUVEAU COMPTE',
  update_info_another: 'Vous devez compléter les données de ce compte',

  // Registration form and profile completion
  invvalid_pass:
    'Password must be between 8 and 30 characters, including letters (A-Z, a-z), numbers (0-9)',
  Agree_terms_service: 'J’accepte les conditions d’utilisation',
  Accept: 'Accepter',
  Please_Enter_ID_Corectly:
    'L’ID ne peut contenir que des lettres et des chiffres, et doit compter de 5 à 20 caractères.',
  Plz_Enter_Witness: 'Indiquez votre parrain !',
  Check_ID: 'Vérifiez l’ID.',
  Check_Witness: 'Vérifiez le parrain.',
  Check: 'Vérifier',
  ID_Available: 'Cet ID existe.',
  ID_Duplicated: 'Cet ID est déjà pris.',
  Witness_ID_not_Available: 'Aucun parrain n’a cet ID.',
  Witness_ID_Available: 'Ce parrain existe.',
  Update_mail: 'Modifier l’e-mail',
  Update_pass: 'Modifier le mot de passe',
  Placeholdem_Country: 'Choisissez un pays',
  Select_Country: 'Choisissez votre nationalité',
  Enter_nationality_name: 'Saisissez une nationalité',
  invalidName: 'Le nom ne peut contenir que des lettres latines et des espaces',
  FullName: 'Nom complet',
  given: 'Nom de famille',
  MidName: 'Deuxième prénom',
  family: 'Prénom',
  Written_English: 'Écrivez votre nom en lettres anglaises.',
  You_must_least_12_years: 'Vous devez avoir au moins 12 ans pour vous inscrire.',
  Please_Enter_Key_Corectly: 'Saisissez correctement la clé',
  Invalid_email_fortmat: 'Saisissez correctement l’adresse e-mail',
  incorect_login_infor: 'Identifiants incorrects',
  server_error: 'Erreur du serveur, réessayez plus tard',
  wrong_old_pass: 'L’ancien mot de passe est incorrect.',
  empty_familyName: 'Saisissez votre prénom',
  empty_givenName: 'Saisissez votre nom de famille',
  empty_fullName: 'Saisissez votre nom complet',
  Keystore_backup: 'Sauvegarde du fichier de clé',
  Back_up_certificate: 'Voulez-vous sauvegarder le certificat dans le dossier QuandrelData ?',
  That_certificate_file: 'Ce fichier reste là même si vous supprimez l’application Quandrel.',
  Above_information_cannot: 'Ces données ne pourront plus être modifiées après l’inscription.',
  Please_double_check:
    'Ces données ne pourront plus être modifiées après l’inscription. Votre date de naissance doit être celle de votre pièce d’identité officielle.',
  Provided_information:
    'Les données doivent être exactes. Sinon, vous ne pourrez ni réussir le KYC ni envoyer des actifs plus tard.',
  Information_incorrect: 'Si les données ci-dessus sont fausses, revenez au menu.',
  birthday_emphasization: 'Votre date de naissance doit être celle de votre pièce d’identité.',
  Certification: 'Attestation',
  Share_with: 'Partager',
  Plz_Enter_Real_FullName: 'Saisissez votre nom complet dans votre langue !',
  Plz_Enter_Real_FullName_Eng: 'Saisissez votre nom complet en anglais !',
  Plz_Enter_Name: 'Saisissez un nom !',
  Plz_Enter_BirthDate: 'Saisissez votre date de naissance !',

  // Session, maintenance, chat block and key-file advice
  titleCheckVersion: 'Votre compte a été ouvert sur un autre appareil.',
  Server_maintenance: 'Le serveur est en maintenance, réessayez plus tard.',
  Blocker_chat: 'Vous n’avez plus accès à ce salon.',
  Notice_Save_File:
    'Enregistrez aussi le fichier du certificat à un autre endroit. Si vous supprimez l’application ou ses données, le certificat de la mémoire interne disparaît. Sans lui, impossible de récupérer la clé privée ou de vous reconnecter.  Touchez « Enregistrer » ci-dessous pour le placer dans la mémoire externe. ',

  // E-mail registration, e-mail code and password reset
  Register_mail: 'Ajouter un e-mail',
  one_more_step: 'Encore une étape',
  Register: 'Inscription',
  Success: 'C’est fait',
  Forget_pass: 'Mot de passe oublié',
  reset_Pass: 'Réinitialiser le mot de passe',
  Enter_email: 'Saisissez votre e-mail',
  Later: 'Plus tard',
  Re_enter_mail: 'Saisissez à nouveau votre e-mail',
  Enter_new_pass: 'Saisissez votre nouveau mot de passe',
  Enter_renew_pass: 'Saisissez-le à nouveau',
  Reset: 'Réinitialiser',
  invalidMail: 'Adresse e-mail non valide.',
  emptyMail: 'Saisissez une adresse e-mail.',
  email_not_match: 'Les deux adresses e-mail sont différentes',
  email_taken: 'Cette adresse e-mail est déjà enregistrée et ne peut pas servir',
  registersLine1: 'Un code de vérification a été envoyé à',
  registersLine3: 'Saisissez-le pour continuer.',
  registers_code_not_match: 'Code de vérification incorrect',
  registers_time_out: 'Le code de vérification a expiré',
  Register_pass: 'Créer un mot de passe',
  Enter_pw: 'Saisissez votre mot de passe',
  Enter_oldpw: 'Saisissez votre ancien mot de passe',
  reset_pw_success: 'Mot de passe réinitialisé',

  // Password rules
  Validate_pw: {
    lenght_8: 'Votre mot de passe doit compter de 8 à 30 caractères.',
    lowercase: 'Votre mot de passe doit contenir au moins une minuscule',
    uppercase: 'Votre mot de passe doit contenir au moins une majuscule (par ex. A, B, etc.)',
    digit: 'Votre mot de passe doit contenir au moins un chiffre (par ex. 0, 1, 2, 3, etc.)',
    specal:
      'Votre mot de passe doit contenir au moins un caractère spécial (par ex. @, !, ?, etc.)',
    not_match: 'Les mots de passe sont différents',
    Re_pw: 'Répétez le mot de passe',
  },

  // Registration complete
  registerComplete: {
    title: 'Terminé',
    text_line1:
      'La clé privée sert à vous connecter. \n Elle n’est pas gardée sur le serveur : \n perdue, elle ne peut pas être récupérée.',
    text_line2: 'Sans sauvegarde, il n’y a aucun moyen \n de récupérer la clé privée.',
    text_line3: '*Sauvegardez la clé privée ci-dessous.',
  },

  // Whitepaper chapter titles
  Preface: '1. Préface',
  Discovery: '2. La découverte',
  Human: '3. L’être humain',
  SolutionHuman: '4. Quandrel, une solution pour l’humanité',
  QuandrelEconomicModel: '5. Le modèle économique de Quandrel',
  NewEconomic: '6. Une nouvelle économie',
  Raising: '7. Élargir le possible',
  Presenting: '8. Une nouvelle voie',
  TheBeauty: '9. La beauté du temps',
  TotalAmount: '10. Quantité totale de KOVA',
  AbsolutePrinciple: '11. Le principe absolu : une personne, un compte',
  Ways: 'Les usages de KOVA',
  QuandrelProgram: '13. Le programme Quandrel',
  HumanFootsteps: '14. Les pas de l’humanité',
  QuandrelMovement: '15. Le mouvement Quandrel',
  WeAreHuman: '16. Nous sommes humains',
  QuandrelRestrictions: '17. Les restrictions de Quandrel',
  Issuance: '18. L’émission de KOVA',
  Teams: '19. L’équipe',
  Timeline: '20. Calendrier',
  Exemption: '21. Exonération de responsabilité',
  Epilogue: '22. Épilogue',

  // Identity verification: terms and photo steps
  step1: 'Étape 1',
  step2: 'Étape 2',
  step3: 'Étape 3',
  example: 'Exemple',
  front: 'Recto',
  back: 'Verso',
  title:
    'Lisez les conditions d’utilisation jusqu’à la fin. Si vous êtes d’accord, touchez « Accepter » en bas.',
  h2Rules: 'Conditions d’utilisation (Gestaro)',
  contentRules:
    ' Quandrel est un service bâti sur KOVA, une monnaie dont chacun peut créer 24 par jour. Les données d’identité que vous donnez ici servent uniquement à vérifier qui vous êtes. Elles ne servent à rien d’autre et ne sont transmises à personne. Pour écarter les fausses identités, Quandrel peut vous vérifier à nouveau plus tard, plusieurs fois, et aussi par apprentissage automatique. Si une identité se révèle volée, ou si une personne a plusieurs comptes, l’usage du compte est aussitôt restreint. Toute personne qui participe accepte ces conditions, et seules celles qui les acceptent peuvent posséder et envoyer des KOVA. Le montant que vous pouvez envoyer en un an dépend de votre score de présence. Votre compte ne reste actif que si vous signalez votre présence chaque jour.\nLa valeur de KOVA n’est pas garantie, ni aujourd’hui ni à l’avenir. Les KOVA que vous créez sont d’abord des fKOVA. Par le Trelping, ils deviennent des sKova, que vous pouvez envoyer à d’autres utilisateurs. Pour les sortir du service, utilisez le Tokenizing : le montant part vers un portefeuille externe à vous, géré sur une blockchain et non par Quandrel. Vérifiez bien l’adresse de ce portefeuille, car un montant envoyé ne peut pas être rendu.\nQuandrel n’est pas responsable des frais qui naissent hors du service, comme ceux d’un portefeuille externe, d’un réseau ou d’une plateforme d’échange. Les affaires privées entre utilisateurs ne regardent qu’eux : Quandrel n’y prend pas part, ne tranche pas les litiges et ne compense pas les pertes. KOVA et toutes ses formes ne sont ni des obligations, ni des titres, ni des garanties, et n’équivalent pas à de l’argent liquide. Ne les prenez pas pour tels, et ne les proposez pas comme tels à d’autres.\n\n',
  contentCheck: 'Accepter les conditions d’utilisation',
  contentNIN:
    'Vous avez la nationalité nigériane. Le Nigeria utilise une identification électronique : vous devez donc vérifier votre numéro d’identité (NIN) et votre numéro de téléphone. Le NIN n’est gardé que pour le KYC, et votre numéro de téléphone sera effacé après la confirmation.',
  contentAction:
    'Prenez-vous en photo comme sur l’image. Vous devez faire le même geste. Si le geste n’est pas le bon, la vérification KYC échouera et votre demande sera refusée.',
  checkImg: 'La photo est-elle réussie ?',
  selfieID: 'Selfie avec votre pièce d’identité',
  stepSelfie1: 'On vous reconnaît mieux devant un fond uni.',
  stepSelfie2: 'Votre visage doit être reconnaissable dans le cadre.',
  stepSelfie3: 'Attention aux reflets de lumière.',
  contentSelfie: 'Ensuite, photographiez votre pièce d’identité.',
  'idCard-Passport': 'Carte d’identité ou passeport',
  Identification: 'Pièce d’identité',
  '1side': 'Étape 3 : pièce à 1 face',
  contentSide:
    'Alignez votre pièce d’identité sur les lignes du haut et du bas pour la photographier',
  successKyc:
    'Votre demande est complète. La vérification par Gestaro prend un certain temps, puis vous recevez le résultat par e-mail.\n\nPour être justes envers tous les pays, nous vérifions à tour de rôle une personne par pays, dans un ordre fixe. Par exemple, le pays A a 10 demandes, le pays B 100 et le pays C 200. Nous vérifions une personne de chacun dans l’ordre A>B>C, puis nous reprenons à A. Le pays A a donc fini le premier, et le pays C le dernier.\n\nKOVA appartient aux gens du monde entier, et ses actifs ne dépendent d’aucun pays en particulier.',

  // Session, clock and update
  Plz_login_again: 'Votre session n’est plus valable. Reconnectez-vous.',
  Plz_check_time: 'Vérifiez l’heure de votre appareil !',
  Notice_new_version: ' Une nouvelle version est disponible. Mettez l’application à jour !',
  ID_should_written_Eng: 'Écrivez l’ID en lettres anglaises, sans caractères spéciaux.',
  optional: 'Facultatif',

  // Trelping and the asset kinds
  request: 'Demander',
  rDate: 'Date de la demande',
  noData: 'Aucune donnée',
  reqTrelping: 'Demander un Trelping',
  processing: 'En cours',
  reqSuccess: 'Demande envoyée',
  wTrelpingTitle: 'Qu’est-ce que le Trelping ?',
  wTrelping1: 'Le Trelping, c’est convertir des fKOVA en sKova.',
  wTrelping2:
    'Un parrain vérifié par KYC reçoit un règlement Trelping une fois par semaine. Il comprend les KOVA venus des filleuls qui ont réussi le KYC. Les détails se trouvent dans le menu Trelping. Selon la charge, la date de mise à jour peut varier d’un utilisateur à l’autre.',
  wTrelping3:
    'Quand vous touchez « Demander un Trelping » dans le menu Trelping, vos fKOVA sont convertis en sKOVA.',
  wTrelping4: 'sKOVA (KOVA transférable)',
  wTrelping5: 'Ce sont les « KOVA transférables » après le Trelping.',
  wTrelping6: 'fKOVA (KOVA volant)',
  wTrelping7: 'Ce sont les KOVA créés par l’utilisateur avant le Trelping',
  wTrelping8: 'aKova',
  wTrelping9: 'cKova',
  wTrelping10: 'lKova',
  wTrelping11: 'gKova',
  wTrelping12: 'rKova',
  wTrelping13: 'Zibu',
  wTrelping14: 'Dorvik',
  wTrelping15: 'Ce sont les KOVA reçus pour avoir regardé des publicités.',
  wTrelping16: 'Ce sont les KOVA utilisés sur la plateforme commune.',
  wTrelping17: 'Ce sont les KOVA utilisés dans Orbisfeld.',
  wTrelping18: 'Ce sont les KOVA utilisés sur la plateforme de jeux.',
  wTrelping19: 'Ce sont les KOVA offerts en récompense par l’équipe Quandrel.',
  wTrelping20: 'Ce sont les KOVA utilisés dans Norvast.',
  wTrelping21: 'Ce sont les KOVA utilisés dans Dorvik.',

  // Transfer
  cBalance: 'Solde insuffisant',
  cID: 'Vérifiez l’ID',
  cAmount: 'Saisissez le montant en {{coin}}',
  cEnterID: 'Saisissez l’ID du destinataire',
  send: 'Envoyer',
  tConfirm: 'Confirmer l’opération',
  tDetails: 'Détails de l’opération',
  pleaseMake:
    'Les {{coin}} envoyés ne sont pas remboursés, et l’entreprise n’est pas responsable des {{coin}} envoyés. Vérifiez donc bien l’ID du destinataire avant l’envoi.',
  sentTo: 'Envoyé à',
  rcWith: 'Reçu de',
  'Check*': 'Vérifier*',
  idNotFound: 'Cet ID est introuvable !',
  history: 'Historique',
  tsComplete: 'L’opération est terminée',
  amount: 'Montant',
  aBalance: 'Solde restant',
  fees: 'Frais',
  low: 'Bas',
  high: 'Élevé',
  limit: 'Vous avez dépassé le montant maximum de l’année (maximum : ',

  // Exchange
  exHeader: 'Échange',
  exNote:
    'Les frais ne sont pas remboursés, et l’entreprise n’est pas responsable des KOVA échangés. Vérifiez donc bien les données avant de confirmer.',
  exsKovaBalance: 'Solde {{coin}}',
  exSuccess: 'Échange effectué.',
  exCondition: 'Vous devez échanger plus de 1 KOVA.',
  noDataFound: 'Aucune donnée trouvée',

  // Fingerprint and PIN
  sKovaBiometricsTT: 'Vérification de l’empreinte',
  sKovaBiometricsDes: 'Posez votre doigt sur le capteur.',
  sKovaBiometricsTry: 'Veuillez réessayer',
  sKovaBiometricsRq: 'Identifiez-vous pour continuer l’opération.',
  pincodeTitle: 'Protégez votre mot de passe',
  pincodeReqTitle: 'Confirmez votre mot de passe',
  pincodeReqWr: 'Les mots de passe sont différents.',
  pincodeReqSc: 'Mot de passe enregistré !',
  pincodeReqAg: 'Confirmez votre mot de passe.',
  pincodeEnterWr: 'Mot de passe incorrect.',
  pincodeEnterReq: 'Saisissez à nouveau le mot de passe pour continuer.',
  pincodeChangeSc: 'Mot de passe modifié !',
  pincodeChangeOldTT: 'Saisissez à nouveau l’ancien mot de passe.',
  createNewPassword: 'Créer un nouveau mot de passe',
  createPassword: 'Créer un mot de passe',
  changePassword: 'Modifier le mot de passe',
  stPincodeBtnChange1: 'Modifier',
  Biomestrics: 'Biométrie1',
  stPincodeEnterTT: 'Saisissez votre mot de passe !',

  // Full history download and memo
  contentLoadTs: 'L’historique complet coûte 1ϟ',
  Yes: 'Oui',
  No: 'Non',
  noteReminder: '20 caractères latins ou 15 autres au plus',
  Note: 'Mémo',
  assetsHeader: 'Actifs',
  detailsTab: 'Détails',

  // Key file in the Download folder
  Save_File_Content:
    'Les règles de Google sur l’accès au stockage ont changé, et Quandrel enregistre donc le certificat autrement : il se trouve dans le dossier Download et non plus à l’emplacement habituel.',
  Success_Save_File_Content: 'Le certificat se trouve maintenant dans votre dossier Download',

  // Lucky box and advertisement rewards
  'lucky-box-intro-1': 'Boîte surprise',
  'lucky-box-intro-2': 'Regardez la publicité et recevez un cadeau.',
  'lucky-box-intro-3': 'Un cadeau toutes les 5 minutes.',
  'lucky-box-intro-4': '(Une fois par 5 minutes et par adresse IP)',
  'lucky-box-intro-3-ios':
    'Les Zibu de la boîte surprise ne servent que dans les jeux. Ils permettent d’y acheter ou d’y améliorer des objets.',
  'lucky-box-info-header-1': 'Cadeau',
  'lucky-box-info-header-2': 'Quantité',
  'lucky-box-info-header-3': 'Probabilité',
  'watch-btn-text': 'Voir la pub',
  congratulation: 'Félicitations',
  'get-item': 'Récupérer',
  'kova-rewarded-content':
    'Vous recevez des gemmes en cadeau : {n}.\nRegardez l’historique de vos aKova',
  'score-rewarded-content':
    'Vous recevez des points de présence : {n}. D’autres points s’ajouteront quand vous aurez signalé votre présence du jour.',
  'land-rewarded-content': 'Vous recevez 1 coupon Orbisfeld',
  'kyc-ad-popup-title': 'Réunissez 5 joyaux',
  'kyc-ad-popup-message':
    'Il faut 5 joyaux pour pouvoir faire le KYC. Chaque publicité regardée rapporte 1 joyau.',
  'earn-diamond': 'Gagner des diamants',
  'full-jewels-collected':
    'Vous avez réuni 5 joyaux. Vous pouvez maintenant faire le KYC. Terminez-le et profitez d’autres avantages.',
  'action-kyc': 'Faire le KYC',

  // Land
  land: 'Terrain',
  Mail_Box: 'Boîte de réception',
  Inventory: 'Inventaire',
  Quadkey: 'Quadkey',
  landStandard: 'Standard',
  landPremium: 'Premium',
  Upgrade: 'Améliorer',
  UserId: 'ID utilisateur',
  Standard: 'Standard',
  GPS: 'GPS',
  Hash: 'Hachage',
  Latitude: 'Latitude',
  Longitude: 'Longitude',
  Check_All: 'Tout cocher',
  Mail: 'Courrier',
  Inform: 'Informations',
  Icon_Detail: 'Noms des icônes',
  Total_price: 'Prix total',
  Availabel_purchase: 'Encore libre',
  Purchase: 'Achat',
  Quantity: 'Quantité',
  Payment: 'Paiement',
  Type: 'Type',
  Price: 'Prix',
  Before_purchase: 'Avant l’achat',
  After_purchase: 'Après l’achat',
  Buy_Land_Successfully: 'Ce terrain est à vous !',
  Buy_Land_Unsuccessfully: 'L’achat a échoué !',
  Update_Land_Successfully: 'Terrain amélioré !',
  Not_Found_Land: 'Choisissez d’abord un terrain !',
  Not_Enough_Quantity: 'La quantité ne convient pas !',
  Upgrade_Land_Failed: 'L’amélioration a échoué. Réessayez plus tard !',
  Pay_Kova_Failed: 'Le paiement a échoué. Réessayez plus tard !',
  Orbisfeld_On_Maintaining: 'Le système est en maintenance.',
  Undefined_Errors: 'Erreur, réessayez plus tard !',
  This_Land_Is_Full: 'Ce terrain est complet',
  The_login_session_has_expired: 'Votre session a expiré',
  Err_upload_image: 'L’image n’a pas pu être envoyée ! Réessayez plus tard.',

  // Conditions and notes of identity verification
  '1ConditionsKyc': '1. Avoir 5 joyaux et au moins 110 points de présence.',
  '3ConditionsKyc':
    '2. Avoir terminé 5 missions Offerwall, qui ont rapporté au moins 3000 diamants.',
  '1NotesKyc': '1. Chaque personne ne peut vérifier qu’un seul compte par KYC.',
  '2NotesKyc':
    '2. Le procédé KYC est la propriété intellectuelle de l’équipe Quandrel. Tout vol engage la responsabilité légale de son auteur.',
  '3NotesKyc':
    '3. Le Trelping, l’envoi d’actifs et le Tokenizing sont réservés aux utilisateurs qui ont réussi le KYC.',
  '4NotesKyc':
    '4. En cas d’usurpation d’identité ou de comptes multiples, l’usage du compte est aussitôt restreint.',

  // Invitation reward
  'invitation-reward-header': 'Invitez 5 personnes',
  'invitation-reward-title': 'Invitez 5 personnes sur Quandrel.',
  'invitation-reward-details':
    'Quand 5 de vos filleuls ont réussi le KYC, vous recevez 1 part d’Orbisfeld. Orbisfeld est un actif très important de la plateforme Quandrel, qui se prépare au métavers.',
  'inviation-reward-note-1': 'Touchez ',
  'inviation-reward-note-2': 'ici',
  'inviation-reward-note-3': ' pour voir comment se passe le KYC.',

  // Re-registration, photo rules and other messages
  POINT: 'POINTS',
  Start: 'Commencer',
  'step1Re-registerKyc':
    'Si vous avez fait une erreur dans votre demande KYC, vous pouvez la refaire.',
  'step2Re-registerKyc':
    'D’abord, faites le geste montré à l’étape 1 et prenez-vous en photo. À l’étape 2, faites un selfie en tenant votre pièce d’identité.',
  'step3Re-registerKyc':
    'À l’étape 3, faites une photo nette de votre pièce d’identité avec votre nom, votre visage et votre date de naissance. Chaque demande KYC coûte 15 Kova : faites-la avec soin.',
  'Re-register': 'Recommencer',
  Conditions_KYC: 'Conditions du KYC',
  Notes_KYC: 'Remarques sur le KYC',
  title_Conditions_KYC: 'L’une des 3 conditions suivantes doit être remplie.',
  update_Successfully_30days: 'C’est enregistré, vous pourrez modifier à nouveau dans 30 jours',
  size2Mega: 'Impossible, car la photo dépasse 2 Mo.',
  tryAfter1Minutes: 'Réessayez dans 1 minute.',
  very_important: '*Très important',
  please_upload_photo:
    'Envoyez une photo de votre pièce d’identité où l’on voit bien___START_HIGHLIGHT___ la photo, le nom, la date de naissance et la nationalité ___END_HIGHLIGHT___. ',
  'date_of_birth.': 'date de naissance.',
  warning_KYC:
    'Si la photo, le nom, la date de naissance et la nationalité ne sont pas lisibles sur votre pièce d’identité, vous ne pouvez pas réussir le KYC.',
  Step: 'Étape',
  Action: 'Geste',
  lower_end: 'Ligne du bas',
  upper_end: 'Ligne du haut',
  Invalid_password_format: 'Mot de passe non valide',
  get1Score: 'Vous recevrez 1 point de plus',
  generate_key_failed: 'La clé n’a pas pu être créée.',
  error_take_picture: 'La photo n’a pas pu être prise',
  wrong_userId_userEmail: 'ID ou e-mail incorrect',
  failed_Exchange: 'L’échange a échoué',
  exchangingKOVA_more_than: 'Vous devez échanger plus de {{amount}} KOVA',

  // Reasons for a refused identity verification
  reason1: 'Le visage est flou ou invisible',
  reason2:
    'Le nom donné à Quandrel ne correspond pas à celui de votre pièce d’identité. Quand vous referez une demande KYC, il sera remplacé par celui de votre pièce d’identité.',
  reason3:
    'La date de naissance donnée à Quandrel ne correspond pas à celle de votre pièce d’identité. Quand vous referez une demande KYC, elle sera remplacée par celle de votre pièce d’identité.',
  reason4:
    'La nationalité donnée à Quandrel ne correspond pas à celle de votre pièce d’identité. Quand vous referez une demande KYC, elle sera remplacée par celle de votre pièce d’identité.',
  reason5:
    'Le sexe indiqué à Quandrel ne correspond pas à celui de votre pièce d’identité. Quand vous referez une demande KYC, il sera remplacé par celui de votre pièce d’identité.',
  reason6: 'La pièce d’identité est une photocopie en noir et blanc ou n’est pas authentique.',
  reason7: 'Cette pièce d’identité n’est pas valable. Utilisez plutôt votre passeport.',
  reason8:
    'Le texte de la pièce d’identité est trop petit pour être lu. Reprenez une photo nette et envoyez-la.',
  reason9:
    'Faites un selfie en tenant votre pièce d’identité. Votre visage doit ressembler à celui de la pièce.',
  reason10:
    'Vous portez un masque, un chapeau ou des lunettes de soleil sur la photo. Enlevez tout et reprenez-la.',
  reason11: 'Vos photos sont floues, sombres ou incomplètes. Reprenez-les bien nettes.',
  reason12:
    'Faites le geste montré sur le premier écran. Il peut s’agir de faire un clin d’œil, de compter sur ses doigts ou d’ouvrir la bouche, entre autres.',
  reason13:
    'Comme vous l’avez souhaité, nous avons annulé votre demande KYC. Vous pouvez en faire une nouvelle. Faites bien attention cette fois.',
  reason14:
    'Vous devez photographier les deux faces de votre pièce d’identité. La date de naissance au verso est très importante : photographiez-la bien nettement.',
  warning_RegisterKYC:
    'Vous avez déjà fait une demande KYC, mais vous devez recommencer pour les raisons suivantes.',
  Reason: 'Raison',
  error_reason: 'Raison inconnue !',
  got_it: 'Compris',
  Re_Register_KYC: 'Refaire le KYC',

  // Notice lines and the wait before a new code
  Notice_Line1: 'Faites découvrir Quandrel à vos amis',
  Notice_Line2: 'Gardez la trace de votre temps sur Quandrel.',
  Notice_Line3: 'Le temps est si précieux.',
  'otp-warning': 'Réessayez dans 4 minutes.',

  // Offer wall
  'offerwall-intro': 'Gagnez des diamants avec l’Offerwall',
  'offerwall-title': 'Gagnez des diamants\navec l’Offerwall',
  'offerwall-event-detail':
    'Dès que vous avez terminé les missions Offerwall, vous pouvez faire le KYC.',
  'offerwall-event-detail-1': '[Conditions du KYC]',
  'offerwall-event-detail-2': '1. Terminez au moins 5 missions Offerwall.',
  'offerwall-event-detail-3': '2. Gagnez au moins 3000 diamants en tout',
  'offerwall-event-detail-4':
    '1 diamant = 1ϟ\nAprès la mission, la récompense figure dans l’historique des aKova.',

  // Land view and the photo-action notice
  Land_Count: 'Nombre de parts libres',
  Filter_of_View: 'Filtre d’affichage',
  important_notice: 'Remarque importante',
  becareful: 'Faites attention',
  contentNotice1: 'Vous devez faire le même geste que sur l’image suivante.',
  contentNotice2: 'Sans ce geste, vous ne pouvez pas réussir le KYC.',

  // Exchange labels, land purchase confirmation and general errors
  Exchange: 'Échanger',
  Transform: 'Convertir',
  Assets: 'Actifs',
  FROM: 'DE',
  TO: 'VERS',
  All: 'Tout',
  text_here: 'Votre texte ici',
  MAX: 'MAX',
  DAY: 'JOUR',
  Buy_Land_Confirm: 'Voulez-vous acheter {{quantity}} part(s) ? ({{valuePrice}} {{unit}})',
  INFORMATION: 'INFORMATIONS',
  Coupon: 'Coupon',
  agree_KYC: 'J’accepte de refaire le KYC. 15 Kova seront déduits pour cela.',
  agree: 'Accepter',
  check_network: 'Vérifiez l’heure ou le réseau de votre appareil',
  mainnet_failed: 'Le compte n’a pas pu être créé ! Veuillez réessayer.',
  error: 'Une erreur s’est produite. Veuillez réessayer !',
  '5_minutes': 'Cela prend environ 5 minutes. Réessayez plus tard.',

  // One-sided or two-sided identity card
  titleChooseSide: 'Votre pièce d’identité a-t-elle une face ou deux ?',
  choose1side: 'Une face : passeport',
  choose2side: 'Deux faces : carte d’identité ou permis de conduire',
  contentChooseSide:
    'Certaines données importantes ne figurent pas toutes sur la même face. Si la photo, le nom, la date de naissance et la nationalité sont répartis sur les deux faces, choisissez deux faces.',

  // Attendance stamp book and advertisement rewards
  successfully_one:
    'Vous venez de recevoir 1 point de présence.\nLe total des points ajoutés sera de',
  successfully_two: 'points.\nIls seront crédités quand vous signalerez votre présence.',
  Fullfill_stampbook: 'Remplissez le carnet de tampons et gagnez des points de présence.',
  clicking_advertisement:
    'Pour voir une publicité, touchez le bouton de publicité du carnet de tampons.',
  Ads_may_not1:
    'Il peut ne pas y avoir de publicité dans les régions ou pays où elle n’est pas autorisée. Il arrive donc qu’une publicité vue en entier ne soit pas récompensée, par la faute de l’annonceur.',
  full_advertisement1:
    'Quand vous avez vu toutes les publicités, vous recevez 1 tampon. 20 tampons donnent 1 point de présence. Vous pouvez gagner 10 points de présence par jour au plus.',
  messChangeEarn:
    'La récompense de la publicité n’est pas arrivée du serveur de l’annonceur. Si elle n’arrive pas, les récompenses peuvent baisser. Attendez que tout redevienne normal.',
  anotherDevice:
    'Un autre appareil regarde une publicité avec la même adresse IP. Réessayez dans quelques minutes.',
  You_have_just: 'Vous venez de recevoir 1 aKova.',
  Watch_more: 'Regardez-en plus pour gagner plus d’aKova.',
  Ad_banner: '24ϟ à gagner chaque jour',
  Watch_ads: 'Regardez des publicités et réunissez les morceaux de joyau.',
  Getting_enough: 'Un joyau complet vous rapporte 1 aKova.',
  Ads_may_not_activated:
    'Il peut ne pas y avoir de publicité là où elle n’est pas autorisée. Les joyaux des publicités rapportent 24 aKova par jour au plus.',
  full_advertisement_video:
    'Chaque vidéo publicitaire vue en entier donne 1 morceau de joyau. Après 12 vidéos, vous recevez 1 aKova.',
  img_too_large: 'L’image est trop lourde',

  // Account deletion and the phone-number notice
  deletion_account: 'Supprimer le compte',
  deletion_account_detail:
    'Votre compte sera supprimé définitivement. Aucune donnée ne pourra être récupérée ensuite, et la responsabilité vous en revient. Voulez-vous vraiment le supprimer ?',
  'optional-info': 'Données facultatives du compte',
  home_info_nonkyc:
    'Avant d’utiliser les fonctions d’envoi et d’échange du Quandrel Wallet, vous devrez peut-être vérifier votre numéro de téléphone.\n\nUn numéro de téléphone ne peut servir que pour un seul compte.\n\nVotre numéro vérifié est gardé sous un chiffrement à sens unique et ne sert qu’à repérer les doublons.',
  kycHands: {
    1: 'Levez deux doigts en V à côté de la tête.',
    2: 'Levez la main ouverte à côté de la tête, les doigts écartés.',
    3: 'Levez le pouce à côté de la tête.',
    4: 'Formez un anneau avec le pouce et l’index, et tendez les autres doigts.',
    5: 'Touchez votre joue avec l’index.',
    6: 'Posez la main à plat sur le dessus de la tête.',
    7: 'Levez le poing, le bras plié, comme pour montrer vos muscles.',
    8: 'Tendez le pouce et l’auriculaire, et repliez les autres doigts.',
    9: 'Mettez la main à plat près de l’oreille, comme pour écouter.',
    10: 'Pointez l’index vers le haut à côté de la tête.',
    11: 'Levez trois doigts à côté de la tête, le pouce et l’auriculaire repliés.',
    12: 'Mettez la main à plat contre le front, comme pour un salut militaire.',
    13: 'Posez la main à plat sur la poitrine.',
    14: 'Levez deux doigts en V derrière la tête.',
    15: 'Levez quatre doigts à côté de la tête, le pouce replié.',
    16: 'Appuyez le menton sur le poing.',
    17: 'Levez le pouce, l’index et le majeur à côté de la tête.',
    18: 'Formez un L avec le pouce et l’index à côté de la tête.',
    19: 'Mettez la main à plat sous le menton, la paume vers le bas.',
    20: 'Levez seulement l’auriculaire à côté de la tête.',
    21: 'Mettez le pouce vers le bas à côté de la tête.',
    22: 'Pointez le pouce vers le côté.',
    23: 'Posez la main sur l’arrière de la tête.',
    24: 'Écartez un peu le pouce et l’index, comme pour montrer quelque chose de petit.',
    25: 'Passez la main devant la poitrine et posez-la sur l’autre épaule.',
    26: 'Passez le bras au-dessus de la tête et touchez l’autre côté.',
    27: 'Posez le poing sur le front.',
    28: 'Croisez l’index et le majeur à côté de la tête.',
    29: 'Tendez la main ouverte à côté de vous, la paume vers le haut.',
    30: 'Touchez votre menton avec l’index.',
    31: 'Levez le bras, la main à plat, comme pour poser une question.',
    32: 'Posez le poing sur la poitrine.',
    33: 'Levez la main ouverte derrière la tête, les doigts écartés.',
  },
  kycFaces: {
    wink: 'Faites un clin d’œil.',
    surprised: 'Ouvrez grand la bouche et les yeux.',
    teeth: 'Souriez en montrant les dents.',
    tongue: 'Tirez la langue.',
    puffed: 'Gonflez les joues.',
    asleep: 'Fermez les yeux.',
    stern: 'Froncez les sourcils.',
    laughing: 'Riez les yeux fermés.',
    aside: 'Regardez sur le côté.',
    kiss: 'Avancez les lèvres comme pour un baiser.',
    winkLaughing: 'Riez en fermant un œil.',
    calm: 'Souriez légèrement.',
  },

  spoken: {
    page: 'Page {{page}}',
    more: 'Plus',
    less: 'Moins',
    refresh: 'Mettre à jour {{name}}',
    refreshList: 'Mettre à jour la liste',
    refreshHistory: 'Mettre à jour l’historique',
    refreshLand: 'Mettre à jour la liste de vos terrains',
    wholeHistory: 'Télécharger l’historique complet',
    takePhoto: 'Prendre la photo',
    toGame: 'Revenir au jeu',
    toMainPages: 'Ouvrir les pages principales',
    mapType: 'Type de carte',
    mapStart: 'Revenir au point de départ',
    showTiles: 'Afficher les parcelles',
    showWorld: 'Afficher le monde',
    color: 'Couleur {{number}}',
    upgradeHome: 'Améliorer votre maison',
    raiseAbilities: 'Améliorer vos capacités',
    aboutRank: 'À propos de votre rang',
    aboutLevel: 'À propos de votre niveau',
    aboutZibu: 'À propos de Zibu',
    getEnergy: 'Obtenir de l’énergie',
    getSpins: 'Obtenir des tours de plus',
    energyRoom: 'Jusqu’à {{energy}} d’énergie',
    startsLeft: 'Encore {{number}} aujourd’hui',
    condition: 'État',
    wornOut: 'usé',
    claim: 'Récupérer {{reward}}',
  },

  orders: {
    title: 'Cette opération a peut-être été effectuée',
    explanation:
      'Aucune réponse n’est arrivée. L’application continue de demander et vous dira le résultat.',
    warning: 'D’ici là, n’envoyez rien par un autre moyen.',
    notMade: 'L’opération n’a pas été effectuée.',
    again: 'Vous pouvez la renvoyer.',
    noRoom:
      'Votre téléphone n’a pas pu enregistrer cela, donc rien n’a été envoyé. Sa mémoire est peut-être pleine.',
  },
  registration: {
    otherPassword:
      'Cet ID est déjà pris. S’il est à vous, saisissez le mot de passe choisi en premier.',
  },
  keys: {
    isBackedUp: 'Avez-vous enregistré le fichier de clé hors de ce téléphone ?',
    typePassword:
      'Depuis la réinitialisation de votre mot de passe, ce téléphone ne vous connecte plus tout seul. Saisissez votre mot de passe.',
    thenNewKeys:
      'Après la connexion, obtenez de nouvelles clés dans votre profil. Ce téléphone vous connectera alors de nouveau tout seul.',
    isLocked: 'Votre mot de passe a été réinitialisé : votre clé privée ne vous connecte plus.',
    pressForNew: 'Pour en obtenir une nouvelle, touchez « {{button}} ».',
    unfinished:
      'Vos nouvelles clés ne sont pas encore prêtes. Touchez de nouveau « {{button}} » : vous ne paierez pas deux fois.',
    lostPhone:
      'Pour bloquer l’accès d’un téléphone perdu, réinitialisez plutôt votre mot de passe par e-mail.',
  },
  profile: {
    registered: 'Inscription',
  },
  verification: {
    meaning:
      'Le KYC est la vérification de votre identité. Il ouvre la présence quotidienne, les terrains et les invitations.',
    way: 'Confirmez une adresse e-mail dans « {{profile}} », puis touchez « {{verify}} ».',
    verified:
      'Votre identité est vérifiée. Toutes les pages de Velmora vous sont maintenant ouvertes.',
    refused:
      'Votre identité n’a pas pu être vérifiée. Voyez la raison et prenez de nouvelles photos.',
  },
  camera: {
    refused: 'Velmora a besoin de la caméra pour ces photos. Autorisez-la, puis réessayez.',
    missing:
      'La caméra ne démarre pas. Fermez les autres applications qui l’utilisent, puis réessayez.',
  },
  withdrawal: {
    title: 'Retirer les photos',
    arrived: 'Vos photos sont arrivées. Un e-mail vous donnera le résultat.',
    untilThen:
      'D’ici là, vous pouvez les retirer ; dans ce cas, nous les supprimons aussitôt. Pour vérifier votre identité plus tard, vous prendrez de nouvelles photos et attendrez à nouveau.',
    question: 'Vos photos seront supprimées. Voulez-vous les retirer ?',
  },
  assets: {
    sKova: 'De vos Trelpings, à envoyer',
    aKova: 'De la publicité',
    bKova: 'Ni envoi ni échange possibles',
    lKova: 'Pour acheter des terrains',
    gKova: 'Pour le jeu : s’échange contre des Zibu',
    rKova: 'De notre équipe',
    cKova: 'Pour l’envoi et le Tokenizing',
    zibu: 'Achète tours et énergie dans le jeu',
    Dorvik: 'La monnaie d’une autre application',
    Land: 'Vos lKova, pour acheter des terrains',
  },
  transfer: {
    unverifiedReceiver:
      'Cette personne doit d’abord vérifier son identité pour pouvoir recevoir des sKova.',
  },
  exchange: {
    noWayBack: 'Vous ne pouvez pas reconvertir les cKova en sKova.',
  },
  tokenizing: {
    meaning:
      'Le Tokenizing envoie des KOVA vers un portefeuille à vous, hors de Velmora. Il lui faut des cKova : échangez d’abord les autres sortes. Vous ne pouvez pas reconvertir les cKova en sKova. Ce qui part vers une mauvaise adresse est perdu.',
  },
  trelping: {
    meaning:
      'Un Trelping transforme ce que vous avez gagné chaque heure en sKova, que vous pouvez envoyer.',
    failed: 'Échec. Vous pourrez refaire la demande le lendemain.',
  },
  emptyHistory: {
    fromNow: 'Ce téléphone affiche les opérations à partir de maintenant.',
    earlier: 'Pour les précédentes, touchez « {{all}} ». Cela entraîne des frais.',
  },
  landPurchase: {
    buy: 'Acheter',
    oldList: 'Ce terrain est à vous, mais la liste de vos terrains n’a pas pu être mise à jour.',
  },
  upgrade: {
    succeeded: 'L’amélioration a réussi',
    failed: 'L’amélioration a échoué',
  },
};

/** English alone has the texts of the game. */
export const gameTexts = {
  CONFIRM: 'CONFIRM',
  CANCEL: 'CANCEL',
  SUCCESS: 'SUCCESS',
  SELL: 'SELL',
  MAIN: 'MAIN',
  NOTIFICATION: 'NOTIFICATION',
  GAMESOUND: 'GAME SOUND',
  BGMUSIC: 'BACKGROUND MUSIC',
  UPDATE: 'UPDATE',
  ITEM: 'ITEM',
  RESULT: 'RESULT',
  RIVALID: 'RIVAL ID',
  TYPE: 'TYPE',
  START: 'START',
  AUTO: 'AUTO',
  INCOME: 'INCOME',
  RECEIVE: 'RECEIVE',
  BUILDING: 'BUILDING',
  UPGRADEBUILDING: 'UPGRADE BUILDING',
  MAXUPGRADE: 'MAX UPGRADE',
  OWNED: 'OWNED',
  REPAIR: 'REPAIR',
  UPGRADE: 'UPGRADE',
  BUY: 'BUY',
  COIN: 'Roulette Coin',
  BeautyBox: 'Beauty Box',
  FIGHT: 'FIGHT',
  RACE: 'RACE',
  inforRank: 'Match: win + 10 / lose - 10',
  notiUpgrade: 'Do you want to upgrade ?',
  notiRepair: 'Do you want to repair this item ?',
  notiCancel: 'Do you want to cancel ?',
  notiStartActivities: 'Do you want to start ',
  notiGym: 'Do you want to start exercising ? ',
  notiReceive: 'You have received 1 item.',
  notiBuySpin: 'Do you want to buy Spin ?',
  notiBeautyBox: 'Do you want to open this Beauty box ?',
  messBeautyBox: 'You will receive a random item if buy.',
  messPetBox: 'You will receive a random pet if buy.',
  notiPetBox: 'Do you want to open this pet box ?',
  notiMainPet: 'Do you want to set main this Pet ?',
  notiChangeItem: 'Do you want to change item ?',
  Tokenizing: 'Tokenizing',
} as const;

/**
 * The English texts, under the keys by which screens ask for them. Every other language follows
 * this table, and a text that it lacks shows in English. Blanks at the ends of a text belong to it.
 */
export const enTranslations = {
  // Drawer menu and page titles
  Home: 'Home',
  Profile: 'Profile',
  Terms: 'Terms of use',
  FAQ: 'FAQ',
  WhitePaper: 'WhitePaper',
  Website: 'Website',
  Setting: 'Settings',
  aboutKyc: 'About KYC',

  // Simple, Normal and field labels
  Simple: 'Simple',
  Normal: 'Normal',
  Name: 'Name',
  Name_ENG: 'Name in English',
  Witness: 'Witness',
  Nationality: 'Nationality',
  Gender: 'Gender',
  Date_Of_Birth: 'Date of birth ',
  End_Time: 'End date',

  // Common buttons
  Cancel: 'Cancel',
  Ok: 'Ok',
  Close: 'Close',
  Submit: 'Submit',
  Key: 'Key',

  // Profile, key file and account messages
  file_incorect: 'File incorrect',
  noticePass: 'Input Your Password',
  import_key: 'Please input your Private key!',
  Please_update_mail: 'Please verify your email!',
  empty_pass: 'Please register your password!',
  Updated_mail: 'Your email has been verified. Cannot be changed!',
  notice: 'NOTICE',
  content_upKey:
    'You can not use your old private key.\nReset new key may cost 1ϟ. Would you like to proceed?',
  Read_Certificate: 'Read key file',
  Incorect_file_infor: 'Incorrect file infor',
  Read_file_not_success: 'Read file not success',
  Public_Key: 'Public key',
  Private_Key: 'Private key',
  update: 'Update',
  set_pass: 'Set password',
  Password: 'Password',
  profileError: 'Profile error, please try again',
  incorest_pass: 'Please enter your password correctly',
  Copied: 'Copied',
  Share: 'Share',
  Library_Empty: 'Your library is empty!',
  Male: 'Male',
  Female: 'Female',
  Please_upload_Avatar: 'Please upload Avatar less 10MB!',
  Update_Avatar_success: 'Update Avatar successfully!',
  Edit: 'Edit',
  In_process: 'In process',
  Update_Information: 'Update information',
  Country: 'Country',
  Enter_country_name: 'Enter a country',
  Email: 'Email',
  last_upto_14_days:
    'This may last up to 14 days, and in some cases, our team may request your identity document.',
  Pl_correct_email: 'Please enter your email correctly.',
  Email_invalid: 'Invalid email!',
  Information_confirmed: 'Information confirmed',
  Ask_change_info: 'Do you want to change the information above?',
  Notice_for_user:
    'Notice that you cannot change again after this time. Be sure before you confirm.',
  Back: 'Back',
  Confirm: 'Confirm',
  // The keys of this text and the next are swapped: choose by the text.
  cannot_find_user: 'The email address of this ID has not been registered.',
  user_no_email: 'Cannot find user',
  // Other languages spell this key otherwise: ask for it by `generalErrorText`.
  Something_error: 'Errors, contact admin for support',
  _skova: 'Not enough Skova',
  Notice: 'Notice',
  Updated_successfully: 'Updated successfully! Your information may take about 4 days to change. ',
  Next: 'Next',
  Certificate: 'Certificate',
  Certificate_update: 'New key file',

  // Settings
  Alarm: 'Alarm',
  Attendance: 'Attendance',
  witness_register: 'New invited friends',
  Dollar: 'Dollar conversion indicator',
  Advertisement: 'Advertisement',
  Attendance_rewarded: 'Advertisement list',
  Decimal: 'Decimal places',
  Send: 'Send',
  Import: 'Import',
  Update_Success: 'Change setting successfully.',

  // Community channels
  Search: 'Search',
  Joined_Channels: 'Joined channels',
  Other_Channels: 'Other channels',
  Community: 'Community',
  Join: 'Join',
  Send_message: 'Send a message',
  Leave: 'Leave',
  Channel_Name: 'Channel name',
  Language: 'Language',
  Create: 'Create',
  Reply: 'Reply',
  Copy: 'Copy',
  Block: 'Block',
  Blocked_success: 'You blocked this user successfully!',
  Delete: 'Delete',
  Message_deleted: 'The message is deleted!',
  User_blocked: 'This user was blocked!',
  View_more: 'View more',
  View_less: 'View less',

  // Invited list and attendance score
  Invited_List: 'Invited list',
  Verified: 'Verified',
  Active: 'Active',
  Total: 'Total',
  // "aaa" stands for the number of days.
  Days_Houses_Percent: 'aaa Days x 12 Hours x 40% =',
  Days: 'Days',
  Hours: 'Hours',
  Score: 'Score',
  Attendance_standard:
    '* The attendance standard time is 12AM (UTC+0) and your account will be disabled if the attendance score becomes 0.',
  If_Score_0: '* If the attendance score becomes 0, your account will be disable.',
  Attendance_Score: 'Attendance score',
  Max_Transfer: 'Max transfer \n (1 year)',
  Increasing_Trelp: 'Increasing life by trelping',
  attendance_notice_msg: 'Check attendance now.',

  // Sign-in
  ID: 'ID',
  Enter_ID: 'Enter your ID.',
  Enter_Private_Key: 'Enter your Private Key.',
  // This button and the new-account button show their texts as they stand.
  Login: 'LOG IN',
  ID_not_registered: 'ID not registered ',
  Invalid_Private_Key: 'Invalid Private Key.',
  Private_Key_wrong: 'Wrong Private Key. Private Key includes 88 characters.',
  Login_Cetificate: 'Log in with certificate',
  New_Account: 'NEW ACCOUNT',
  update_info_another: 'You must update information for this account',

  // Registration form and profile completion
  // The password rule of all forms.
  invvalid_pass:
    'Password must be between 8 and 30 characters, including letters (A-Z, a-z), numbers (0-9)',
  Agree_terms_service: 'I agree to the terms of service',
  Accept: 'Accept',
  Please_Enter_ID_Corectly:
    'User ID can only includes alphabetic and numeric, and must be between 5~20 characters.',
  Plz_Enter_Witness: 'Please enter your witness!',
  Check_ID: 'Please check ID.',
  Check_Witness: 'Please check Witness.',
  Check: 'Check',
  ID_Available: 'ID available.',
  ID_Duplicated: 'The ID is duplicated.',
  Witness_ID_not_Available: 'This witness ID is not available.',
  Witness_ID_Available: 'This witness ID is available.',
  Update_mail: 'Update email',
  Update_pass: 'Update password',
  Placeholdem_Country: 'Choose a country',
  Select_Country: 'Please select nationality',
  Enter_nationality_name: 'Enter a nationality',
  invalidName: 'Name can only includes Latin characters and spaces',
  FullName: 'Full name',
  given: 'Given name',
  MidName: 'Middle name',
  family: 'Family name',
  Written_English: 'Your name should be written in English.',
  You_must_least_12_years: 'You must be at least 12 years old to sign up.',
  Please_Enter_Key_Corectly: 'Please enter key correctly',
  Invalid_email_fortmat: 'Please enter email correctly',
  incorect_login_infor: 'Incorrect login infor',
  server_error: 'Server error, please try again later',
  wrong_old_pass: 'Incorrect old password.',
  empty_familyName: 'Enter your family name',
  empty_givenName: 'Enter your given name',
  empty_fullName: 'Enter your full name',
  Keystore_backup: 'Key file backup',
  Back_up_certificate: 'Do you want to back up the certificate file in the QuandrelData folder?',
  That_certificate_file:
    'That certificate file will remain even after you delete the Quandrel application.',
  Above_information_cannot: 'The above information cannot be modified after registration.',
  Please_double_check:
    'The above information cannot be changed after registration. Your date of birth must be the same as the date of birth on your  Government issued ID.',
  Provided_information:
    'The provided information must be correct, if not, you cannot be verified with KYC or transfer assets later.',
  Information_incorrect: 'If the information above is incorrect, please turn back to the menu.',
  birthday_emphasization: 'Your date of birth must be the same as on your ID card.',
  Certification: 'Certification',
  Share_with: 'Share with',
  Plz_Enter_Real_FullName: 'Please enter your full name in your own language!',
  Plz_Enter_Real_FullName_Eng: 'Please enter your full name in English!',
  Plz_Enter_Name: 'Please enter name!',
  Plz_Enter_BirthDate: 'Please enter your date of birth!',

  // Session, maintenance, chat block and key-file advice
  // Signed in elsewhere; nothing to do with versions.
  titleCheckVersion: 'Your account has been signed in on another device.',
  Server_maintenance: 'Server is under maintenance, please try again later.',
  Blocker_chat: 'You are blocked in chatting room.',
  Notice_Save_File:
    'Please save the certificate file in a separate external storage. When deleting the app or data, the certificate saved in the internal storage will also be deleted, cannot restore the private key or log in again if lost it.  Click Save button below to save in default external storage. ',

  // E-mail registration, e-mail code and password reset
  Register_mail: 'Register email',
  one_more_step: 'One more step',
  Register: 'Register',
  Success: 'Success',
  Forget_pass: 'Find Password',
  reset_Pass: 'Reset password',
  Enter_email: 'Enter your email',
  Later: 'Later',
  Re_enter_mail: 'Re-enter your email',
  Enter_new_pass: 'Enter your new password',
  Enter_renew_pass: 'Re-enter your new password',
  Reset: 'Reset',
  invalidMail: 'Invalid email address.',
  emptyMail: "Email can't be empty.",
  email_not_match: 'The Email does not match',
  email_taken: 'Email has already been registered and cannot be used',
  // The email address follows.
  registersLine1: 'A verification code has been sent to',
  registersLine3: 'Please enter the code to continue.',
  registers_code_not_match: 'Incorrect verification code',
  registers_time_out: 'Verification code has expired',
  Register_pass: 'Register password',
  Enter_pw: 'Enter your password',
  Enter_oldpw: 'Enter your old password',
  reset_pw_success: 'Reset password success',

  // Password rules
  Validate_pw: {
    lenght_8: 'Your password must be between 8 and 30 characters.',
    lowercase: 'Your password must contain at least one lowercase letter',
    uppercase:
      'Your password must contain at least one uppercase, or capital letter (eg: A, B, etc.)',
    digit: 'Your password must contain at least one digit number (eg: 0, 1, 2, 3, etc.)',
    specal: 'Your password must contain at least one special character (eg: @, !, ?, etc.)',
    not_match: 'Password does not match',
    Re_pw: 'Re-enter password',
  },

  // Registration complete
  registerComplete: {
    title: 'Completed',
    text_line1:
      'Private Key is used to sign in \n and not stored on the server, if lost, \n cannot be recovered.',
    text_line2: 'If you don’t back it up, you cannot \n recover the Private Key in any way.',
    text_line3: '*Please back up the Private Key below.',
  },

  // Whitepaper chapter titles
  Preface: '1. Preface',
  Discovery: '2. Discovery',
  Human: '3. Human',
  SolutionHuman: '4. Quandrel, a solution for humanity',
  QuandrelEconomicModel: '5. Quandrel economic model',
  NewEconomic: '6. A new economy',
  Raising: '7. Raising the possibility',
  Presenting: '8. Presenting a new way',
  TheBeauty: '9. The beauty of time',
  TotalAmount: '10. Total amount of KOVA',
  AbsolutePrinciple: '11. The absolute principle: one person, one account',
  Ways: '12. Ways to use KOVA',
  QuandrelProgram: '13. Quandrel program',
  HumanFootsteps: '14. Human footsteps',
  QuandrelMovement: '15. Quandrel movement',
  WeAreHuman: '16. We are human',
  QuandrelRestrictions: '17. Quandrel restrictions',
  Issuance: '18. Issuance of KOVA',
  Teams: '19. Team',
  Timeline: '20. Timeline',
  Exemption: '21. Exemption from liability',
  Epilogue: '22. Epilogue',

  // Identity verification: terms and photo steps
  step1: 'Step 1',
  step2: 'Step 2',
  step3: 'Step 3',
  example: 'Example',
  front: 'Front',
  back: 'Back',
  // Stands above the terms of identity verification.
  title:
    'Please read the Terms of Use carefully to the end. If you agree, please click the Agree button at the bottom.',
  h2Rules: 'Terms of Use(Gestaro)',
  contentRules:
    ' Quandrel is a service built on KOVA, a coin of which each person can create 24 a day. The identity data that you give here serve only to verify who you are. They are not used for anything else, and they are given to no one. To keep out forged identities, Quandrel may verify you again later, more than once, and also by machine learning. If an identity turns out to be stolen, or one person to have several accounts, the use of the account is restricted at once. Everybody who takes part accepts these terms, and only those who accept them can own and transfer KOVA. The amount that you can transfer in a year depends on your attendance score. Your account stays active only while you check your attendance every day.\n' +
    'The value of KOVA is not guaranteed, neither today nor in the future. The KOVA that you create is fKOVA at first. By Trelping it becomes sKova, which can be transferred to other users. To take it outside the service, you use Tokenizing: the amount is sent to an outside wallet of your own, which is managed on a blockchain and not by Quandrel. Please check the address of that wallet with care, since an amount that has been sent cannot be returned.\n' +
    'Quandrel takes no responsibility for costs that arise outside the service, such as the fees of an outside wallet, a network or an exchange. Private dealings between users are their own affair: Quandrel takes no part in them, does not decide in disputes, and does not make up for losses. KOVA and all its asset kinds are not bonds, securities or collateral, and they are no equivalent of cash. Please do not take them for such, and do not offer them to others as such.\n\n',
  contentCheck: 'Agree to the terms of service',
  contentNIN:
    'You are a Nigerian. Because Nigeria uses electronic identification therefore you need to verify your ID number (NIN) and phone number. The NIN used is stored for KYC purposes only, and your phone number will be deleted after the confirmation.',
  contentAction:
    'Please take a picture according to the image on your screen. You must do the same action. In the case that you did the wrong action, the KYC verification will not be successful, and your application will be unverified.',
  checkImg: 'Was the picture taken correctly?',
  selfieID: 'Selfie with your ID card',
  stepSelfie1: 'It is more recognizable on a solid background.',
  stepSelfie2: 'Your face must be recognized within the guide area.',
  stepSelfie3: 'Be careful not to be light reflected.',
  contentSelfie: 'Next.Take a picture of your ID card.',
  'idCard-Passport': 'ID card or passport',
  Identification: 'ID card',
  '1side': 'Step 3: 1 Side ID',
  contentSide: 'Please take a photo by aligning your ID with the top and bottom lines',
  successKyc:
    'Every step of your application is done. The Gestaro verification takes a while. You get an email with the result.\n\n' +
    'To be fair to every country, we verify one person per country in turn, in a fixed order of countries. For example, country A has 10 applicants, country B has 100 and country C has 200. We verify one person from each in the order A>B>C, and then start again with A. So country A is finished first and country C last.\n\n' +
    'KOVA belongs to people all over the world, and its assets are not subject to any single country.',

  // Session, clock and update
  // The message of the popup that ends an expired session.
  Plz_login_again: 'This token is not valid. Please login again.',
  Plz_check_time: 'Please check the time setting on your device!',
  Notice_new_version: ' New version is available. Please update!',
  ID_should_written_Eng: 'ID should be written in English without any special characters.',
  optional: 'Optional',

  // Trelping and the asset kinds
  request: 'Request',
  rDate: 'Request date',
  noData: 'No data',
  reqTrelping: 'Request Trelping',
  processing: 'Processing',
  reqSuccess: 'Request successfully',
  wTrelpingTitle: 'What is Trelping?',
  wTrelping1: 'The act of converting the fKOVA into the sKova is called Trelping.',
  wTrelping2:
    'The KYC-verified witness will receive a Trelping settlement once a week, including the amount of KOVA received from the invitees who passed the KYC verification. The Trelping details can be checked in the Trelping menu. Depending on the processing speed, the updated date of settlement details may differ for each user.',
  wTrelping3:
    'When you click the Request Trelping button in the Trelping menu, the fKOVA will be converted into sKOVA.',
  wTrelping4: 'sKOVA (transferable KOVA)',
  wTrelping5: 'This refers to the ‘Transferable KOVA’ after the Trelping.',
  wTrelping6: 'fKOVA (Flying KOVA)',
  wTrelping7: 'This refers to the KOVA generated by the user before the Trelping',
  wTrelping8: 'aKova',
  wTrelping9: 'cKova',
  wTrelping10: 'lKova',
  wTrelping11: 'gKova',
  wTrelping12: 'rKova',
  wTrelping13: 'Zibu',
  wTrelping14: 'Dorvik',
  wTrelping15: 'This refers to the KOVA rewarded for watching advertisements.',
  wTrelping16: 'This refers to the KOVA used in the integrated platform.',
  wTrelping17: 'This refers to the KOVA used in Orbisfeld.',
  wTrelping18: 'This refers to the KOVA used in the game platform.',
  wTrelping19: 'This refers to the KOVA rewarded by the Quandrel team.',
  wTrelping20: 'This refers to the KOVA used in Norvast.',
  wTrelping21: 'This refers to the KOVA used in Dorvik.',

  // Transfer
  cBalance: 'Not enough balance',
  cID: 'Please check ID',
  cAmount: 'Please enter {{coin}} amount',
  cEnterID: 'Please enter receiver ID',
  send: 'Send',
  tConfirm: 'Confirm transaction',
  tDetails: 'Transaction details',
  // The note before every transfer.
  pleaseMake:
    "{{coin}} sent will not be refunded, and the company is not responsible for the {{coin}} sent, so please double check the receiver's ID before sending.",
  sentTo: 'Sent to',
  rcWith: 'Received from',
  'Check*': 'Check*',
  idNotFound: 'The ID is not found!',
  history: 'History',
  tsComplete: 'The transaction has been completed',
  amount: 'Amount',
  aBalance: 'After transfer',
  fees: 'Fee',
  low: 'Low',
  high: 'High',
  // The yearly maximum and a closing bracket follow.
  limit: 'You have exceeded the maximum transaction limit in this year(Max: ',

  // Exchange
  exHeader: 'Exchange',
  exNote:
    'Transaction fees cannot be refunded and the company is not responsible for the KOVA you exchanged, so please double-check the information before requesting.',
  exsKovaBalance: '{{coin}} balance',
  exSuccess: 'Exchange successfully.',
  exCondition: 'The amount of exchanging KOVA must be more than 1.',
  noDataFound: 'No data found',

  // Fingerprint and PIN
  sKovaBiometricsTT: 'Fingerprint verification',
  sKovaBiometricsDes: 'Please scan your fingerprint to verify.',
  sKovaBiometricsTry: 'Please try again',
  sKovaBiometricsRq: 'Please verify to continue the transaction.',
  pincodeTitle: 'Secure your password',
  pincodeReqTitle: 'Confirm your password',
  pincodeReqWr: 'The password does not match.',
  pincodeReqSc: 'Set password successfully!',
  pincodeReqAg: 'Please confirm your password.',
  pincodeEnterWr: 'Incorrect password.',
  pincodeEnterReq: 'Please retype the password to continue.',
  pincodeChangeSc: 'Reset password successfully!',
  pincodeChangeOldTT: 'Please retype the old password.',
  createNewPassword: 'Create new password',
  createPassword: 'Create password',
  changePassword: 'Change password',
  stPincodeBtnChange1: 'Change',
  Biomestrics: 'Biomestrics1',
  stPincodeEnterTT: 'Please enter your password!',

  // Full history download and memo
  contentLoadTs: '1ϟ fee to download full transaction history',
  Yes: 'Yes',
  No: 'No',
  noteReminder: 'Maximum 20 Latin characters, 15 Unicode characters',
  Note: 'Note',
  assetsHeader: 'Assets',
  detailsTab: 'Details',

  // Key file in the Download folder
  Save_File_Content:
    'The storage access right is changed as in Google policies, so the Quandrel certificate storage method will be changed accordingly. The certificate will be saved in Download folder instead of being saved with the default link.',
  Success_Save_File_Content: 'The certificate has been successfully saved in your Download folder',

  // Lucky box and advertisement rewards
  'lucky-box-intro-1': 'Random Box Event',
  'lucky-box-intro-2': 'If you watch the reward ad, you will receive a gift.',
  'lucky-box-intro-3': 'Gifts can be received once per 5 minutes.',
  'lucky-box-intro-4': '(However, limits 5 minutes per IP address)',
  'lucky-box-intro-3-ios':
    'Zibu assets obtained from the Random Box Event can only be used in games, and you can purchase or upgrade various items.',
  'lucky-box-info-header-1': 'Gift',
  'lucky-box-info-header-2': 'Size',
  'lucky-box-info-header-3': 'Chance',
  'watch-btn-text': 'Watch ad',
  congratulation: 'Congratulations',
  'get-item': 'Get gift',
  // "{n}" stands for the amount, here and in the next text.
  'kova-rewarded-content':
    'You will receive {n} Gems as a gift.\nPlease, check the history of aKova assets',
  'score-rewarded-content':
    'You will receive {n} attendance score. However, additional attendance points can be added up after checking daily attendance.',
  'land-rewarded-content': 'You will receive 1 Orbisfeld Coupon',
  'kyc-ad-popup-title': 'Collect 5 jewels',
  'kyc-ad-popup-message':
    'You need to collect 5 Jewels to get the chance to do the KYC. If you watch the ad, you can get 1 Jewel in return.',
  'earn-diamond': 'Earn diamonds',
  'full-jewels-collected':
    'You have collected 5 Jewels. You can now register the KYC Action. Complete the KYC and enjoy more benefits.',
  'action-kyc': 'KYC Action',

  // Land
  land: 'Land',
  Mail_Box: 'Mailbox',
  Inventory: 'Inventory',
  Quadkey: 'Quadkey',
  landStandard: 'Standard',
  landPremium: 'Premium',
  Upgrade: 'Upgrade',
  UserId: 'User ID',
  Standard: 'Standard',
  GPS: 'GPS',
  Hash: 'Hash',
  Latitude: 'Latitude',
  Longitude: 'Longitude',
  Check_All: 'Check all',
  Mail: 'Mail',
  Inform: 'Information',
  Icon_Detail: 'Icon names',
  Total_price: 'Total price',
  Availabel_purchase: 'Available to buy',
  Purchase: 'Purchase',
  Quantity: 'Quantity',
  Payment: 'Payment',
  Type: 'Type',
  Price: 'Price',
  Before_purchase: 'Before purchase',
  After_purchase: 'After purchase',
  Buy_Land_Successfully: 'Buy land successfully!',
  Buy_Land_Unsuccessfully: 'Buy land unsuccessfully!',
  Update_Land_Successfully: 'Upgrade land successfully!',
  Not_Found_Land: 'Please choose land!',
  Not_Enough_Quantity: 'Not match in quantity!',
  Upgrade_Land_Failed: 'Error, cannot upgrade. Please try again later!',
  Pay_Kova_Failed: 'Error, cannot proceed payment. Please try again later!',
  Orbisfeld_On_Maintaining: 'The system is under maintenance.',
  Undefined_Errors: 'Error, please try again later!',
  This_Land_Is_Full: 'This land is full',
  The_login_session_has_expired: 'The login session has expired',
  Err_upload_image: 'Upload image failed! Please try again later.',

  // Conditions and notes of identity verification
  '1ConditionsKyc': '1. Have 5 Gems with 110 or more attendance points.',
  '3ConditionsKyc':
    '2. Completed 5 Offerwall missions and the number of diamonds you get from the missions is 3000 or more.',
  '1NotesKyc': '1. Only one account per person is available for KYC authentication.',
  '2NotesKyc':
    '2. KYC Action belongs to the Quandrel team intellectual property right, and any theft related to it will have to take legal responsibility.',
  '3NotesKyc':
    '3. Only users who have completed the KYC verification can perform Trelping, transferring assets, and Tokenizing.',
  '4NotesKyc':
    '4. If identity theft or multiple accounts is detected, the use of the account is immediately restricted.',

  // Invitation reward
  'invitation-reward-header': 'Invite 5 people',
  'invitation-reward-title': 'Invite 5 people to Quandrel.',
  'invitation-reward-details':
    'When 5 users you invited have completed the KYC verification, you will get 1 share of Orbisfeld. Orbisfeld is a very important asset of the Quandrel platform that prepares for the Metaverse.',
  // One sentence in three pieces; the middle one is a link.
  'inviation-reward-note-1': 'Click ',
  'inviation-reward-note-2': 'here',
  'inviation-reward-note-3': ' to view the KYC verification method.',

  // Re-registration, photo rules and other messages
  POINT: 'POINT',
  Start: 'Start',
  'step1Re-registerKyc': 'If you make a mistake in your KYC registration, you can re-register KYC.',
  'step2Re-registerKyc':
    'First, you have to pose and take a picture by following the Action picture provided in step 1, and in step 2, you need to take a selfie picture with your hand holding your ID card.',
  'step3Re-registerKyc':
    'In step 3, you must take a clear photo of your ID card with your name, face and date of birth. Registering KYC takes 15 Kovas and this will be deducted every time you re-register, so be careful when register.',
  'Re-register': 'Re-register',
  Conditions_KYC: 'Conditions for KYC',
  Notes_KYC: 'Notes on KYC',
  title_Conditions_KYC: 'Must satisfied one of the following 3 conditions.',
  update_Successfully_30days: 'Update successfully, you can update again after 30 days',
  size2Mega: 'Cannot perform this action because the size of the photo is exceeded 2 MB.',
  tryAfter1Minutes: 'Please try again after 1 minutes.',
  very_important: '*Very important',
  // What stands between the markers is highlighted.
  please_upload_photo:
    'Upload a photo of your ID card with clear___START_HIGHLIGHT___photo, name, date of birth and nationality  ___END_HIGHLIGHT___. ',
  'date_of_birth.': 'date of birth.',
  warning_KYC:
    'If photo, name, date of birth and nationality on your ID card is not visible cannot get the KYC certification.',
  Step: 'Step',
  Action: 'Action',
  lower_end: 'Bottom line',
  upper_end: 'Top line',
  Invalid_password_format: 'Invalid Password Format',
  get1Score: 'You will get 1 more point',
  generate_key_failed: 'Generate key failed.',
  error_take_picture: 'Error when taking a picture',
  wrong_userId_userEmail: 'Wrong user Id or email',
  failed_Exchange: 'Failed exchange',
  exchangingKOVA_more_than_10: 'The amount of exchanging KOVA must be more than 10',
  exchangingKOVA_more_than: 'The amount of exchanging KOVA must be more than {{amount}}',

  // Reasons for a refused identity verification
  reason1: 'The face is blurred or invisible',
  reason2:
    'The name that you registered with Quandrel does not match the name on your ID card. When you apply for KYC again, the information that you registered with Quandrel will be changed to what your ID card shows.',
  reason3:
    'The date of birth that you registered with Quandrel does not match the date of birth on your ID card. When you apply for KYC again, the information that you registered with Quandrel will be changed to what your ID card shows.',
  reason4:
    'The nationality that you registered with Quandrel does not match the nationality on your ID card. When you apply for KYC again, the information that you registered with Quandrel will be changed to what your ID card shows.',
  reason5:
    'The gender that you registered with Quandrel does not match the gender on your ID card. When you apply for KYC again, the information that you registered with Quandrel will be changed to what your ID card shows.',
  reason6: 'The ID you provided is a black and white photocopy or not an actual ID.',
  reason7: 'The ID you provided is not valid. Should use Passport for verification.',
  reason8:
    'The text on the ID card is too small, and the contents cannot be recognized. Please take a clear picture again and upload it.',
  reason9:
    'Please take a selfie picture of yourself while holding your ID card. Your face must look as same as the face on the ID card.',
  reason10:
    'You took a picture while wearing a medical mask, hat, or sunglasses. Please take them all off and take a picture.',
  reason11:
    'The pictures you took are blurry, dark, or incomplete. Please take the picture clearly.',
  reason12:
    'Please follow the action(gesture)picture on the first screen. Actions(Gesture) include winks, counting, opening mouths, and more.',
  reason13:
    'Upon your request, we canceled the existing KYC registration and allow you to re-register KYC. Please pay attention and register the KYC again.',
  reason14:
    'You must take photos of both sides of your ID card. The date of birth information on the back is very important. Therefore, please take a clear picture of your date of birth.',
  warning_RegisterKYC:
    'You have registered for KYC once, but you need to re-register for the following reasons.',
  Reason: 'Reason',
  error_reason: 'Not found error reason!',
  got_it: 'Got it',
  Re_Register_KYC: 'Re-register KYC',

  // Notice lines and the wait before a new code
  Notice_Line1: 'Share Quandrel with your friends',
  Notice_Line2: 'Record your time on Quandrel.',
  Notice_Line3: 'Time is so precious.',
  // No one-time value can be made around midnight UTC: this asks to wait.
  'otp-warning': 'Please try again after 4 minutes.',

  // Offer wall
  'offerwall-intro': 'Earn diamonds in the Offerwall Event',
  'offerwall-title': 'Earn diamonds\nin the Offerwall Event',
  'offerwall-event-detail':
    'When you complete the Offerwall mission, you can register for KYC immediately.',
  'offerwall-event-detail-1': '[Conditions for KYC]',
  'offerwall-event-detail-2': '1. Complete 5 or more Offerwall missions.',
  'offerwall-event-detail-3': '2. The total number of diamonds obtained is 3000 or more',
  'offerwall-event-detail-4':
    '1 diamond = 1ϟ\nAfter completing the mission, you can see the reward details in the aKova history.',

  // Land view and the photo-action notice
  Land_Count: 'Shares left',
  Filter_of_View: 'View filter',
  important_notice: 'Important notice',
  becareful: 'Be careful',
  contentNotice1: 'You have to do the action as same as the next picture.',
  contentNotice2: 'If you do not follow the Action, you cannot receive the KYC verification.',

  // Exchange labels, land purchase confirmation and general errors
  Exchange: 'Exchange',
  Transform: 'Convert',
  Assets: 'Assets',
  FROM: 'FROM',
  TO: 'TO',
  All: 'All',
  text_here: 'Text here',
  MAX: 'MAX',
  DAY: 'DAY',
  Buy_Land_Confirm: 'Do you want to buy {{quantity}} share(s)? ({{valuePrice}} {{unit}})',
  INFORMATION: 'INFORMATION',
  Coupon: 'Coupon',
  agree_KYC: 'I agree to KYC re-registration. 15 Kova will be deducted from this task.',
  agree: 'Agree',
  check_network: 'Please check time or network in your device',
  mainnet_failed: 'Create account failed! Please try again.',
  error: 'An error occurred. Please try again!',
  '5_minutes': 'It takes about 5 minutes. Please try again later.',

  // One-sided or two-sided identity card
  titleChooseSide: 'Does your ID have one side or two?',
  choose1side: 'One side: passport',
  choose2side: 'Two sides: ID card or driving licence',
  contentChooseSide:
    'If both sides of the ID are required, important ID informations are not included on one side. If the photo, name, date of birth, and nationality information are on both sides instead of on one side, please select both sides.',

  // Attendance stamp book and advertisement rewards
  // The total stands between this text and the next.
  successfully_one:
    'You have just received 1 attendance point.\nThe total added attendance points will be',
  successfully_two: 'points.\nThe rewarded points will be added when you check attendance.',
  Fullfill_stampbook: 'Fullfill the stamp book and get your attendance score.',
  clicking_advertisement:
    'You can watch the advertisement by clicking the advertisement button in the stamp book.',
  Ads_may_not1:
    'Ads may not be activated in regions or countries where ads are not allowed. As a result, there may be cases in which the ads has been fully viewed, but may not be rewarded because of the fault of the ads provider.',
  full_advertisement1:
    'When you view all ads, you will get 1 stamp. When you have full 20 stamps, you will get 1 attendance point. The maximum number of attendance points you can receive per day is 10 points.',
  messChangeEarn:
    'The reward for the advertisement did not arrive from the advertiser server. If the reward does not arrive from the server, the amount of advertising reward may decrease. Wait for the reward to return to normal.',
  anotherDevice:
    'Another device is viewing an AD from the same IP. Please try again in a few minutes.',
  You_have_just: 'You have just received 1 aKova.',
  Watch_more: 'Watch more to get more aKovas.',
  Ad_banner: '24ϟ every day earning',
  Watch_ads: 'Watch the ads and collect the jewel pieces.',
  Getting_enough: 'When you complete a full jewel, you can receive 1 aKova.',
  Ads_may_not_activated:
    'The ad viewing function may not be activated in unallowed ad areas. Users only can earn a maximum of 24 aKova every day from Jewel rewarded ads.',
  full_advertisement_video:
    'If you watch a full advertisement video, you will get 1 piece of jewel. Watching ads 12 times, you will receive 1 aKova.',
  img_too_large: 'Image Size is Too Large',

  // Account deletion and the phone-number notice
  deletion_account: 'Delete account',
  deletion_account_detail:
    'If you choose to delete your account, your account will be permanently deleted. No data can be recovered after deletion, and the responsibility lies with the deletion party. Are you sure you want to delete it?',
  'optional-info': 'Optional account information',
  home_info_nonkyc:
    'Before you can use the transfer and exchange functions of the Quandrel Wallet, you may be asked to verify your telephone number.\n\n' +
    'A telephone number can be used for one account only.\n\n' +
    'Your verified number is stored with one-way encryption and used only to detect duplicates.',

  // The poses for the identity verification, by their ids, and the faces that belong to them
  kycHands: {
    1: 'Hold up two fingers in a V beside your head.',
    2: 'Hold up your open hand beside your head, with the fingers spread.',
    3: 'Give a thumbs-up beside your head.',
    4: 'Make a ring with thumb and forefinger, and stretch the other fingers.',
    5: 'Touch your cheek with your forefinger.',
    6: 'Lay your flat hand on top of your head.',
    7: 'Raise a fist with your arm bent, as if showing your muscles.',
    8: 'Stretch out thumb and little finger, and fold the others.',
    9: 'Hold your flat hand at your ear, as if listening.',
    10: 'Point up with your forefinger beside your head.',
    11: 'Hold up three fingers beside your head, with thumb and little finger folded.',
    12: 'Hold your flat hand at your brow, as in a salute.',
    13: 'Lay your flat hand on your chest.',
    14: 'Hold up two fingers in a V behind your head.',
    15: 'Hold up four fingers beside your head, with the thumb folded.',
    16: 'Rest your chin on your fist.',
    17: 'Hold up thumb, forefinger and middle finger beside your head.',
    18: 'Make an L with thumb and forefinger beside your head.',
    19: 'Hold your flat hand below your chin, palm down.',
    20: 'Hold up only your little finger beside your head.',
    21: 'Give a thumbs-down beside your head.',
    22: 'Point to the side with your thumb.',
    23: 'Lay your hand on the back of your head.',
    24: 'Hold thumb and forefinger a little apart, as if showing something small.',
    25: 'Lay your hand across your chest, on the other shoulder.',
    26: 'Reach over the top of your head, and touch the other side of it.',
    27: 'Lay your fist on your forehead.',
    28: 'Cross your forefinger and middle finger beside your head.',
    29: 'Hold out your open hand beside you, palm up.',
    30: 'Touch your chin with your forefinger.',
    31: 'Raise your arm with a flat hand, as if to ask a question.',
    32: 'Lay your fist on your chest.',
    33: 'Hold up your open hand behind your head, with the fingers spread.',
  },
  kycFaces: {
    wink: 'Wink with one eye.',
    surprised: 'Open your mouth and eyes wide.',
    teeth: 'Smile and show your teeth.',
    tongue: 'Put out your tongue.',
    puffed: 'Puff out your cheeks.',
    asleep: 'Close your eyes.',
    stern: 'Frown.',
    laughing: 'Laugh with your eyes closed.',
    aside: 'Look to the side.',
    kiss: 'Purse your lips as for a kiss.',
    winkLaughing: 'Laugh with one eye closed.',
    calm: 'Smile gently.',
  },

  // What only screen readers say: names of buttons and pictures without words
  spoken: {
    page: 'Page {{page}}',
    // Of the buttons beside a quantity.
    more: 'More',
    less: 'Less',
    refresh: 'Refresh {{name}}',
    refreshList: 'Refresh the list',
    refreshHistory: 'Refresh the history',
    refreshLand: 'Refresh the list of your land',
    wholeHistory: 'Download the full history',
    takePhoto: 'Take the photo',
    toGame: 'Back to the game',
    toMainPages: 'Open the main pages',
    mapType: 'Map type',
    mapStart: 'Back to the start',
    showTiles: 'Show the tiles',
    showWorld: 'Show the world',
    color: 'Colour {{number}}',
    upgradeHome: 'Upgrade your home',
    raiseAbilities: 'Raise your abilities',
    aboutRank: 'About your rank',
    aboutLevel: 'About your level',
    aboutZibu: 'About Zibu',
    getEnergy: 'Get energy',
    getSpins: 'Get more spins',
    energyRoom: 'Room for {{energy}} energy',
    startsLeft: '{{number}} more today',
    // The state of an item that wears out.
    condition: 'Condition',
    wornOut: 'worn out',
    claim: 'Claim {{reward}}',
  },

  // While nobody can tell whether an order was made, and when it wasn’t and never will be
  orders: {
    title: 'This transaction may have been made',
    explanation: 'No answer has come. The app keeps asking, and tells you the outcome.',
    // For payments, of which there are other ways.
    warning: 'Until then, don’t send it in another way.',
    notMade: 'The transaction was not made.',
    again: 'You can send it again.',
    noRoom: 'Your phone couldn’t save this, so it wasn’t sent. Its storage may be full.',
  },
  registration: {
    // The first try has made the account, though its answer was lost, and now the user types another password.
    otherPassword: 'This ID is already taken. If it’s yours, type the password you chose first.',
  },
  // The copy of the key file. After a new password, the keys from before no longer sign the user in
  keys: {
    // After the share sheet, which doesn’t tell. Whoever says no is asked again.
    isBackedUp: 'Have you saved the key file outside this phone?',
    // On the sign-in page, which the user never saw as long as the key file signed them in.
    typePassword:
      'Since your password was reset, this phone no longer signs you in by itself. Please type your password.',
    // For users who can get new keys.
    thenNewKeys:
      'After signing in, get new keys in your profile. Then this phone signs you in by itself again.',
    // In the profile, below the keys.
    isLocked: 'Your password was reset. Since then your private key no longer signs you in.',
    pressForNew: 'For a new one, press “{{button}}”.',
    // Getting new keys has broken off. The same press finishes it.
    unfinished: 'Your new keys aren’t ready yet. Press “{{button}}” again: you won’t pay twice.',
    // On the page where the password is changed, which leaves the key file of a lost phone in force. Only for users
    // with an email address.
    lostPhone: 'To lock out a lost phone, reset your password by email instead.',
  },
  profile: {
    // Stands before the day on which the user registered.
    registered: 'Registered',
  },
  // What the identity verification is good for, how it begins, and how it has ended
  verification: {
    meaning:
      'KYC means that you verify your identity. It opens the daily check-in, land and invitations.',
    way: 'Verify an email address in “{{profile}}”, then press “{{verify}}”.',
    verified: 'Your identity is verified. All pages of Velmora are now open to you.',
    refused: 'Your identity could not be verified. See the reason, and take new photos.',
  },
  // Why there is no picture, and what the user can do
  camera: {
    refused: 'Velmora needs the camera for these photos. Please allow it, then try again.',
    missing: 'The camera does not start. Close other apps that use it, then try again.',
  },
  withdrawal: {
    title: 'Withdraw photos',
    arrived: 'Your photos have arrived. You will get the result by email.',
    // Between this text and the one before, the page says how long the verification may take.
    untilThen:
      'Until then you can withdraw them. If you do, we delete them at once. To verify your identity later, you take new photos and wait again.',
    question: 'Your photos will be deleted. Do you want to withdraw them?',
  },
  // What each kind of coin is, in a few words
  assets: {
    sKova: 'From your Trelpings, to send',
    aKova: 'From advertisements',
    bKova: 'Can’t be sent or exchanged',
    lKova: 'Buys land',
    gKova: 'For the game: becomes Zibu',
    rKova: 'From our team',
    cKova: 'To send and to tokenize',
    zibu: 'Buys spins and energy in the game',
    Dorvik: 'The coin of another app',
    Land: 'Your lKova, which buys land',
  },
  transfer: {
    unverifiedReceiver: 'This friend has to verify their identity before they can get sKova.',
  },
  exchange: {
    noWayBack: 'You can’t exchange cKova back into sKova.',
  },
  tokenizing: {
    // The form is English for everybody, so the other languages also say here that a wrong address costs the tokens.
    meaning:
      'Tokenizing sends KOVA to a wallet of yours outside of Velmora. It takes cKova, so you exchange other kinds for cKova first. You can’t exchange cKova back into sKova.',
  },
  // For a user who has no Trelping yet, and for one whose Trelping has failed
  trelping: {
    meaning: 'A Trelping turns what you have earned by the hour into sKova, which you can send.',
    failed: 'Failed. You can ask again the next day.',
  },
  // A history without rows on a phone that is new to the user. The button is that for the whole history.
  emptyHistory: {
    fromNow: 'This phone shows transactions from now on.',
    earlier: 'For the earlier ones, press “{{all}}”. That costs a fee.',
  },
  landPurchase: {
    buy: 'BUY',
    // After a purchase.
    oldList: 'The land is yours, but the list of your land could not be refreshed.',
  },
  // How the upgrade of an item has ended
  upgrade: {
    succeeded: 'The upgrade has succeeded',
    failed: 'The upgrade has failed',
  },

  ...gameTexts,
} as const;

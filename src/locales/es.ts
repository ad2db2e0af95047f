import type { TranslationTable } from './translationTable';

export const esTranslations: TranslationTable = {
  // Drawer menu and page titles
  Home: 'Inicio',
  Profile: 'Perfil',
  Terms: 'Condiciones de uso',
  FAQ: 'FAQ',
  WhitePaper: 'Libro blanco',
  Website: 'Sitio web',
  Setting: 'Ajustes',
  aboutKyc: 'Sobre el KYC',

  // Simple, Normal and field labels
  Simple: 'Simple',
  Normal: 'Normal',
  Name: 'Nombre',
  Name_ENG: 'Nombre en inglés',
  Witness: 'Quien te invitó',
  Nationality: 'Nacionalidad',
  Gender: 'Género',
  Date_Of_Birth: 'Fecha de nacimiento ',
  End_Time: 'Fecha final',

  // Common buttons
  Cancel: 'Cancelar',
  Ok: 'Aceptar',
  Close: 'Cerrar',
  Submit: 'Enviar',
  Key: 'Clave',

  // Profile, key file and account messages
  file_incorect: 'Archivo incorrecto',
  noticePass: 'Introduce tu contraseña',
  import_key: '¡Introduce tu clave privada!',
  Please_update_mail: '¡Verifica tu correo electrónico!',
  empty_pass: '¡Crea una contraseña!',
  Updated_mail: 'Tu correo electrónico está verificado. ¡No se puede cambiar!',
  notice: 'AVISO',
  content_upKey:
    'Ya no podrás usar tu clave privada anterior.\nCrear una clave nueva puede costar 1 KOVA. ¿Quieres continuar?',
  Read_Certificate: 'Leer archivo de clave',
  Incorect_file_infor: 'Los datos del archivo son incorrectos',
  Read_file_not_success: 'No se pudo leer el archivo',
  Public_Key: 'Clave pública',
  Private_Key: 'Clave privada',
  update: 'Actualizar',
  set_pass: 'Crear contraseña',
  Password: 'Contraseña',
  profileError: 'Error en el perfil, inténtalo de nuevo',
  incorest_pass: 'Introduce tu contraseña correctamente',
  Copied: 'Copiado',
  Share: 'Compartir',
  Library_Empty: '¡Tu galería está vacía!',
  Male: 'Hombre',
  Female: 'Mujer',
  Please_upload_Avatar: '¡Sube una foto de perfil de menos de 10 MB!',
  Update_Avatar_success: '¡Foto de perfil actualizada!',
  Edit: 'Editar',
  In_process: 'En proceso',
  Update_Information: 'Actualizar datos',
  Country: 'País',
  Enter_country_name: 'Introduce un país',
  Email: 'Correo electrónico',
  last_upto_14_days:
    'Esto puede tardar hasta 14 días y, en algunos casos, nuestro equipo puede pedirte tu documento de identidad.',
  Pl_correct_email: 'Introduce tu correo electrónico correctamente.',
  Email_invalid: '¡Correo electrónico no válido!',
  Information_confirmed: 'Datos confirmados',
  Ask_change_info: '¿Quieres cambiar los datos de arriba?',
  Notice_for_user:
    'Ten en cuenta que después no podrás volver a cambiarlos. Asegúrate antes de confirmar.',
  Back: 'Atrás',
  Confirm: 'Confirmar',
  cannot_find_user: 'El correo electrónico de este ID no está registrado.',
  user_no_email: 'No se encuentra el usuario',
  Somthing_error: 'Se produjo un error, contacta con el administrador',
  _skova: 'No tienes suficiente sKova',
  Notice: 'Aviso',
  Updated_successfully: '¡Actualizado! El cambio de tus datos puede tardar unos 4 días. ',
  Next: 'Siguiente',
  Certificate: 'Certificado',
  Certificate_update: 'Nuevo archivo de clave',

  // Settings
  Alarm: 'Notificaciones',
  Attendance: 'Asistencia',
  witness_register: 'Nuevos invitados',
  Dollar: 'Mostrar el valor en dólares',
  Advertisement: 'Anuncios',
  Attendance_rewarded: 'Lista de anuncios',
  Decimal: 'Decimales',
  Send: 'Enviar',
  Import: 'Importar',
  Update_Success: 'Ajustes guardados.',

  // Community channels
  Search: 'Buscar',
  Joined_Channels: 'Tus canales',
  Other_Channels: 'Otros canales',
  Community: 'Comunidad',
  Join: 'Unirse',
  Send_message: 'Enviar un mensaje',
  Leave: 'Salir',
  Channel_Name: 'Nombre del canal',
  Language: 'Idioma',
  Create: 'Crear',
  Reply: 'Responder',
  Copy: 'Copiar',
  Block: 'Bloquear',
  Blocked_success: '¡Has bloqueado a este usuario!',
  Delete: 'Eliminar',
  Message_deleted: '¡El mensaje se ha eliminado!',
  User_blocked: '¡Este usuario está bloqueado!',
  View_more: 'Ver más',
  View_less: 'Ver menos',

  // Invited list and attendance score
  Invited_List: 'Invitados',
  Verified: 'Verificado',
  Active: 'Activo',
  Total: 'Total',
  Days_Houses_Percent: 'aaa Días x 12 Horas x 40% =',
  Days: 'Días',
  Hours: 'Horas',
  Score: 'Puntos',
  Attendance_standard:
    '* La hora de referencia de la asistencia son las 12 de la noche (UTC+0). Si tus puntos de asistencia llegan a 0, tu cuenta se desactivará.',
  If_Score_0: '* Si tus puntos de asistencia llegan a 0, tu cuenta se desactivará.',
  Attendance_Score: 'Puntos de asistencia',
  Max_Transfer: 'Transferencia máx. \n (1 año)',
  Increasing_Trelp: 'Más duración por Trelping',
  attendance_notice_msg: 'Marca tu asistencia ahora.',

  // Sign-in
  ID: 'ID',
  Enter_ID: 'Introduce tu ID.',
  Enter_Private_Key: 'Introduce tu clave privada.',
  Login: 'INICIAR SESIÓN',
  ID_not_registered: 'ID no registrado ',
  Invalid_Private_Key: 'Clave privada no válida.',
  Private_Key_wrong: 'Clave privada incorrecta. La clave privada tiene 88 caracteres.',
  Login_Cetificate: 'Iniciar sesión con certificado',
  New_Account: 'CUENTA NUEVA',
  update_info_another: 'Debes completar los datos de esta cuenta',

  // Registration form and profile completion
  invvalid_pass:
    'Password must be between 8 and 30 characters, including letters (A-Z, a-z), numbers (0-9)',
  Agree_terms_service: 'Acepto las condiciones de uso',
  Accept: 'Aceptar',
  Please_Enter_ID_Corectly:
    'El ID solo puede tener letras y números, y debe tener entre 5 y 20 caracteres.',
  Plz_Enter_Witness: '¡Indica quién te invitó!',
  Check_ID: 'Comprueba el ID.',
  Check_Witness: 'Comprueba el ID de quien te invitó.',
  Check: 'Comprobar',
  ID_Available: 'Este ID existe.',
  ID_Duplicated: 'El ID ya existe.',
  Witness_ID_not_Available: 'El ID de quien te invitó no existe.',
  Witness_ID_Available: 'El ID de quien te invitó es correcto.',
  Update_mail: 'Actualizar correo electrónico',
  Update_pass: 'Actualizar contraseña',
  Placeholdem_Country: 'Elige un país',
  Select_Country: 'Elige tu nacionalidad',
  Enter_nationality_name: 'Introduce una nacionalidad',
  invalidName: 'El nombre solo puede tener letras latinas y espacios',
  FullName: 'Nombre completo',
  given: 'Nombre de pila',
  MidName: 'Segundo nombre',
  family: 'Apellido',
  Written_English: 'Escribe tu nombre con letras del alfabeto inglés.',
  You_must_least_12_years: 'Debes tener al menos 12 años para registrarte.',
  Please_Enter_Key_Corectly: 'Introduce la clave correctamente',
  Invalid_email_fortmat: 'Introduce el correo electrónico correctamente',
  incorect_login_infor: 'Datos de inicio de sesión incorrectos',
  server_error: 'Error del servidor, inténtalo más tarde',
  wrong_old_pass: 'La contraseña anterior es incorrecta.',
  empty_familyName: 'Introduce tu apellido',
  empty_givenName: 'Introduce tu nombre de pila',
  empty_fullName: 'Introduce tu nombre completo',
  Keystore_backup: 'Copia del archivo de clave',
  Back_up_certificate: '¿Quieres guardar una copia del certificado en la carpeta QuandrelData?',
  That_certificate_file: 'Ese certificado se conservará aunque elimines la aplicación Quandrel.',
  Above_information_cannot: 'Los datos de arriba no se pueden cambiar después del registro.',
  Please_double_check:
    'Los datos de arriba no se pueden cambiar después del registro. Tu fecha de nacimiento debe ser la misma que la de tu documento de identidad oficial.',
  Provided_information:
    'Los datos deben ser correctos; si no, más adelante no podrás verificarte con KYC ni transferir activos.',
  Information_incorrect: 'Si los datos de arriba son incorrectos, vuelve al menú.',
  birthday_emphasization:
    'Tu fecha de nacimiento debe ser la misma que en tu documento de identidad.',
  Certification: 'Certificación',
  Share_with: 'Compartir',
  Plz_Enter_Real_FullName: '¡Introduce tu nombre completo en tu idioma!',
  Plz_Enter_Real_FullName_Eng: '¡Introduce tu nombre completo en inglés!',
  Plz_Enter_Name: '¡Introduce el nombre!',
  Plz_Enter_BirthDate: '¡Introduce tu fecha de nacimiento!',

  // Session, maintenance, chat block and key-file advice
  titleCheckVersion: 'Se ha iniciado sesión con tu cuenta en otro dispositivo.',
  Server_maintenance: 'El servidor está en mantenimiento, inténtalo más tarde.',
  Blocker_chat: 'Te han bloqueado en este chat.',
  Notice_Save_File:
    'Guarda el certificado en un almacenamiento externo aparte. Al eliminar la aplicación o sus datos, también se elimina el certificado guardado en el almacenamiento interno. Si lo pierdes, no podrás recuperar la clave privada ni volver a iniciar sesión. Pulsa «Guardar» para dejarlo en el almacenamiento externo predeterminado. ',

  // E-mail registration, e-mail code and password reset
  Register_mail: 'Registrar correo',
  one_more_step: 'Un paso más',
  Register: 'Registro',
  Success: 'Hecho',
  Forget_pass: 'Recuperar contraseña',
  reset_Pass: 'Restablecer contraseña',
  Enter_email: 'Introduce tu correo electrónico',
  Later: 'Más tarde',
  Re_enter_mail: 'Repite tu correo electrónico',
  Enter_new_pass: 'Introduce tu contraseña nueva',
  Enter_renew_pass: 'Repite tu contraseña nueva',
  Reset: 'Restablecer',
  invalidMail: 'Correo electrónico no válido.',
  emptyMail: 'El correo electrónico no puede estar vacío.',
  email_not_match: 'Los correos electrónicos no coinciden',
  email_taken: 'El correo electrónico ya está registrado y no se puede usar',
  registersLine1: 'Se ha enviado un código de verificación a',
  registersLine3: 'Introduce el código para continuar.',
  registers_code_not_match: 'Código de verificación incorrecto',
  registers_time_out: 'El código de verificación ha caducado',
  Register_pass: 'Crear contraseña',
  Enter_pw: 'Introduce tu contraseña',
  Enter_oldpw: 'Introduce tu contraseña anterior',
  reset_pw_success: 'Contraseña restablecida',

  // Password rules
  Validate_pw: {
    lenght_8: 'Tu contraseña debe tener entre 8 y 30 caracteres.',
    lowercase: 'Tu contraseña debe tener al menos una letra minúscula (a-z)',
    uppercase: 'Tu contraseña debe tener al menos una letra mayúscula (A-Z)',
    digit: 'Tu contraseña debe tener al menos un número (0-9)',
    specal: 'Tu contraseña debe tener al menos un carácter especial (p. ej.: @, !, ?, etc.)',
    not_match: 'Las contraseñas no coinciden',
    Re_pw: 'Repite la contraseña',
  },

  // Registration complete
  registerComplete: {
    title: 'Completado',
    text_line1:
      'La clave privada sirve para iniciar sesión \n y no se guarda en el servidor; si la pierdes, \n no se puede recuperar.',
    text_line2: 'Si no guardas una copia, no podrás \n recuperar la clave privada de ningún modo.',
    text_line3: '*Guarda una copia de la clave privada de abajo.',
  },

  // Whitepaper chapter titles
  Preface: '1. Prefacio',
  Discovery: '2. Descubrimiento',
  Human: '3. El ser humano',
  SolutionHuman: '4. Quandrel, una solución para la humanidad',
  QuandrelEconomicModel: '5. Modelo económico de Quandrel',
  NewEconomic: '6. Una nueva economía',
  Raising: '7. Ampliar lo posible',
  Presenting: '8. Un nuevo camino',
  TheBeauty: '9. La belleza del tiempo',
  TotalAmount: '10. Cantidad total de KOVA',
  AbsolutePrinciple: '11. El principio absoluto: una persona, una cuenta',
  Ways: '12. Formas de usar KOVA',
  QuandrelProgram: '13. Programa de Quandrel',
  HumanFootsteps: '14. Huellas humanas',
  QuandrelMovement: '15. Movimiento Quandrel',
  WeAreHuman: '16. Somos humanos',
  QuandrelRestrictions: '17. Restricciones de Quandrel',
  Issuance: '18. Emisión de KOVA',
  Teams: '19. Equipo',
  Timeline: '20. Cronología',
  Exemption: '21. Exención de responsabilidad',
  Epilogue: '22. Epílogo',

  // Identity verification: terms and photo steps
  step1: 'Paso 1',
  step2: 'Paso 2',
  step3: 'Paso 3',
  example: 'Ejemplo',
  front: 'Anverso',
  back: 'Reverso',
  title:
    'Lee con atención las condiciones de uso hasta el final. Si estás de acuerdo, pulsa «Aceptar» abajo.',
  h2Rules: 'Condiciones de uso (Gestaro)',
  contentRules:
    ' Quandrel es un servicio basado en KOVA, una moneda de la que cada persona puede crear 24 al día. Los datos de identidad que das aquí sirven solo para verificar quién eres. No se usan para nada más y no se entregan a nadie. Para evitar identidades falsas, Quandrel puede volver a verificarte más adelante, más de una vez y también mediante aprendizaje automático. Si una identidad resulta ser robada, o una persona tiene varias cuentas, el uso de la cuenta se restringe de inmediato. Todos los que participan aceptan estas condiciones, y solo quienes las aceptan pueden poseer y transferir KOVA. La cantidad que puedes transferir en un año depende de tus puntos de asistencia. Tu cuenta sigue activa solo mientras marques tu asistencia cada día.\n' +
    'El valor de KOVA no está garantizado, ni hoy ni en el futuro. El KOVA que creas es al principio fKOVA. Mediante Trelping se convierte en sKova, que se puede transferir a otros usuarios. Para sacarlo del servicio se usa Tokenizing: la cantidad se envía a una cartera externa tuya, que se gestiona en una cadena de bloques y no en Quandrel. Comprueba con cuidado la dirección de esa cartera, porque una cantidad enviada no se puede devolver.\n' +
    'Quandrel no se hace responsable de los costes que surjan fuera del servicio, como las comisiones de una cartera externa, una red o una casa de cambio. Los tratos privados entre usuarios son asunto suyo: Quandrel no participa en ellos, no decide en las disputas y no compensa las pérdidas. KOVA y todos sus tipos de activo no son bonos, valores ni garantías, y no equivalen a dinero en efectivo. No los tomes como tales ni los ofrezcas a otros como tales.\n\n',
  contentCheck: 'Aceptar las condiciones de uso',
  contentNIN:
    'Eres de Nigeria. Como Nigeria usa identificación electrónica, debes verificar tu número de identidad (NIN) y tu número de teléfono. El NIN se guarda solo para el KYC, y tu número de teléfono se eliminará después de la confirmación.',
  contentAction:
    'Hazte una foto como la de la imagen. Debes hacer el mismo gesto. Con otro gesto, la verificación KYC fallará y tu solicitud se rechazará.',
  checkImg: '¿La foto ha salido bien?',
  selfieID: 'Selfie con tu documento de identidad',
  stepSelfie1: 'Se te reconoce mejor delante de un fondo liso.',
  stepSelfie2: 'Tu cara debe verse dentro del marco.',
  stepSelfie3: 'Evita los reflejos de luz.',
  contentSelfie: 'Después, haz una foto de tu documento de identidad.',
  'idCard-Passport': 'Documento de identidad o pasaporte',
  Identification: 'Documento de identidad',
  '1side': 'Paso 3: documento de 1 cara',
  contentSide: 'Haz la foto alineando tu documento con las líneas de arriba y de abajo',
  successKyc:
    'Has terminado todos los pasos de tu solicitud. La verificación de Gestaro tarda un tiempo; te enviamos el resultado por correo electrónico.\n\n' +
    'Para ser justos con todos los países, verificamos a una persona por país, por turnos y en un orden fijo de países. Por ejemplo, el país A tiene 10 solicitantes, el país B tiene 100 y el país C tiene 200. Verificamos a una persona de cada uno en el orden A>B>C y volvemos a empezar por A. Así, el país A termina primero y el país C, el último.\n\n' +
    'KOVA pertenece a personas de todo el mundo, y sus activos no están sujetos a ningún país.',

  // Session, clock and update
  Plz_login_again: 'Tu sesión ya no es válida. Vuelve a iniciar sesión.',
  Plz_check_time: '¡Comprueba la hora de tu dispositivo!',
  Notice_new_version: ' Hay una versión nueva. ¡Actualiza la aplicación!',
  ID_should_written_Eng: 'Escribe el ID con letras del alfabeto inglés, sin caracteres especiales.',
  optional: 'Opcional',

  // Trelping and the asset kinds
  request: 'Solicitar',
  rDate: 'Fecha de solicitud',
  noData: 'Sin datos',
  reqTrelping: 'Solicitar Trelping',
  processing: 'Procesando',
  reqSuccess: 'Solicitud enviada',
  wTrelpingTitle: '¿Qué es Trelping?',
  wTrelping1: 'Convertir fKOVA en sKova se llama Trelping.',
  wTrelping2:
    'Quien ha invitado a otros y ha pasado la verificación KYC recibe una liquidación de Trelping una vez por semana, que incluye el KOVA de sus invitados que también la han pasado. Los detalles están en el menú Trelping. Según la velocidad del proceso, la fecha de actualización puede variar de un usuario a otro.',
  wTrelping3: 'Al pulsar «Solicitar Trelping» en el menú Trelping, el fKOVA se convierte en sKOVA.',
  wTrelping4: 'sKOVA (KOVA transferible)',
  wTrelping5: 'Es el «KOVA transferible» después de Trelping.',
  wTrelping6: 'fKOVA (KOVA volador)',
  wTrelping7: 'Es el KOVA que genera el usuario antes de Trelping',
  wTrelping8: 'aKova',
  wTrelping9: 'cKova',
  wTrelping10: 'lKova',
  wTrelping11: 'gKova',
  wTrelping12: 'rKova',
  wTrelping13: 'Zibu',
  wTrelping14: 'Dorvik',
  wTrelping15: 'Es el KOVA que se recibe por ver anuncios.',
  wTrelping16: 'Es el KOVA que se usa en la plataforma integrada.',
  wTrelping17: 'Es el KOVA que se usa en Orbisfeld.',
  wTrelping18: 'Es el KOVA que se usa en la plataforma de juegos.',
  wTrelping19: 'Es el KOVA que da como premio el equipo de Quandrel.',
  wTrelping20: 'Es el KOVA que se usa en Norvast.',
  wTrelping21: 'Es el KOVA que se usa en Dorvik.',

  // Transfer
  cBalance: 'Saldo insuficiente',
  cID: 'Comprueba el ID',
  cAmount: 'Introduce la cantidad de {{coin}}',
  cEnterID: 'Introduce el ID del destinatario',
  send: 'Enviar',
  tConfirm: 'Confirmar transacción',
  tDetails: 'Detalles de la transacción',
  pleaseMake:
    'El {{coin}} enviado no se devuelve, y la empresa no se hace responsable del {{coin}} enviado, así que comprueba bien el ID del destinatario antes de enviarlo.',
  sentTo: 'Enviado a',
  rcWith: 'Recibido de',
  'Check*': 'Comprobar*',
  idNotFound: '¡No se encuentra el ID!',
  history: 'Historial',
  tsComplete: 'La transacción se ha completado',
  amount: 'Cantidad',
  aBalance: 'Saldo restante',
  fees: 'Comisión',
  low: 'Menos',
  high: 'Más',
  limit: 'Has superado el límite máximo de transacciones de este año (Máx.: ',

  // Exchange
  exHeader: 'Cambio',
  exNote:
    'Las comisiones no se devuelven y la empresa no se hace responsable del KOVA que has cambiado, así que comprueba bien los datos antes de solicitarlo.',
  exsKovaBalance: 'Saldo de {{coin}}',
  exSuccess: 'Cambio realizado.',
  exCondition: 'Debes cambiar más de 2 KOVA.',
  noDataFound: 'No se encontraron datos',

  // Fingerprint and PIN
  sKovaBiometricsTT: 'Verificación por huella',
  sKovaBiometricsDes: 'Pon tu huella para verificarte.',
  sKovaBiometricsTry: 'Inténtalo de nuevo',
  sKovaBiometricsRq: 'Verifícate para continuar la transacción.',
  pincodeTitle: 'Protege tu contraseña',
  pincodeReqTitle: 'Confirma tu contraseña',
  pincodeReqWr: 'Las contraseñas no coinciden.',
  pincodeReqSc: '¡Contraseña creada!',
  pincodeReqAg: 'Confirma tu contraseña, por favor.',
  pincodeEnterWr: 'Contraseña incorrecta.',
  pincodeEnterReq: 'Vuelve a escribir la contraseña para continuar.',
  pincodeChangeSc: '¡Contraseña restablecida!',
  pincodeChangeOldTT: 'Vuelve a escribir la contraseña anterior.',
  createNewPassword: 'Crear contraseña nueva',
  createPassword: 'Crear contraseña',
  changePassword: 'Cambiar contraseña',
  stPincodeBtnChange1: 'Cambiar',
  Biomestrics: 'Biometría1',
  stPincodeEnterTT: '¡Introduce tu contraseña!',

  // Full history download and memo
  contentLoadTs: 'Descargar el historial completo de transacciones cuesta 1 KOVA',
  Yes: 'Sí',
  No: 'No',
  noteReminder: 'Máximo 20 caracteres latinos o 15 de otro tipo',
  Note: 'Nota',
  assetsHeader: 'Activos',
  detailsTab: 'Detalles',

  // Key file in the Download folder
  Save_File_Content:
    'El permiso de almacenamiento ha cambiado según las normas de Google, así que también cambia la forma de guardar el certificado de Quandrel. El certificado se guardará en la carpeta Download en lugar de la ruta predeterminada.',
  Success_Save_File_Content: 'El certificado se ha guardado en tu carpeta Download',

  // Lucky box and advertisement rewards
  'lucky-box-intro-1': 'Caja sorpresa',
  'lucky-box-intro-2': 'Mira el anuncio y recibe un regalo.',
  'lucky-box-intro-3': 'Puedes recibir un regalo cada 5 minutos.',
  'lucky-box-intro-4': '(Una vez cada 5 minutos por dirección IP)',
  'lucky-box-intro-3-ios':
    'Los Zibu de la caja sorpresa solo se pueden usar en los juegos, para comprar o mejorar objetos.',
  'lucky-box-info-header-1': 'Regalo',
  'lucky-box-info-header-2': 'Cantidad',
  'lucky-box-info-header-3': 'Probabilidad',
  'watch-btn-text': 'Ver anuncio',
  congratulation: 'Enhorabuena',
  'get-item': 'Recoger',
  'kova-rewarded-content': 'Recibirás gemas de regalo: {n}.\nConsulta el historial de tus aKova',
  'score-rewarded-content':
    'Recibirás puntos de asistencia: {n}. Se suman más puntos cuando marcas la asistencia del día.',
  'land-rewarded-content': 'Recibirás 1 cupón de Orbisfeld',
  'kyc-ad-popup-title': 'Reúne 5 joyas',
  'kyc-ad-popup-message':
    'Necesitas 5 joyas para poder hacer el KYC. Por cada anuncio que veas recibes 1 joya.',
  'earn-diamond': 'Ganar diamantes',
  'full-jewels-collected':
    'Has reunido 5 joyas. Ya puedes hacer el KYC. Complétalo y disfruta de más ventajas.',
  'action-kyc': 'Hacer el KYC',

  // Land
  land: 'Terreno',
  Mail_Box: 'Buzón',
  Inventory: 'Inventario',
  Quadkey: 'Quadkey',
  landStandard: 'Estándar',
  landPremium: 'Premium',
  Upgrade: 'Mejorar',
  UserId: 'ID de usuario',
  Standard: 'Estándar',
  GPS: 'GPS',
  Hash: 'Hash',
  Latitude: 'Latitud',
  Longitude: 'Longitud',
  Check_All: 'Marcar todo',
  Mail: 'Correo',
  Inform: 'Información',
  Icon_Detail: 'Nombres de los iconos',
  Total_price: 'Precio total',
  Availabel_purchase: 'Disponibles',
  Purchase: 'Comprar',
  Quantity: 'Cantidad',
  Payment: 'Pago',
  Type: 'Tipo',
  Price: 'Precio',
  Before_purchase: 'Antes de la compra',
  After_purchase: 'Después de la compra',
  Buy_Land_Successfully: '¡Terreno comprado!',
  Buy_Land_Unsuccessfully: '¡No se pudo comprar el terreno!',
  Update_Land_Successfully: '¡Terreno mejorado!',
  Not_Found_Land: '¡Elige un terreno!',
  Not_Enough_Quantity: '¡La cantidad no coincide!',
  Upgrade_Land_Failed: 'Error, no se puede mejorar. ¡Inténtalo más tarde!',
  Pay_Kova_Failed: 'Error, no se puede realizar el pago. ¡Inténtalo más tarde!',
  Orbisfeld_On_Maintaining: 'El sistema está en mantenimiento.',
  Undefined_Errors: 'Error, ¡inténtalo más tarde!',
  This_Land_Is_Full: 'Este terreno está completo',
  The_login_session_has_expired: 'La sesión ha caducado',
  Err_upload_image: '¡No se pudo subir la imagen! Inténtalo más tarde.',

  // Conditions and notes of identity verification
  '1ConditionsKyc': '1. Tener 5 joyas y 110 puntos de asistencia o más.',
  '3ConditionsKyc':
    '2. Haber completado 5 misiones de Offerwall y haber obtenido en ellas 3000 diamantes o más.',
  '1NotesKyc': '1. Cada persona solo puede verificar una cuenta con KYC.',
  '2NotesKyc':
    '2. El procedimiento KYC es propiedad intelectual del equipo de Quandrel, y cualquier robo tendrá consecuencias legales.',
  '3NotesKyc':
    '3. Solo los usuarios que han completado la verificación KYC pueden hacer Trelping, transferir activos y usar Tokenizing.',
  '4NotesKyc':
    '4. Si se detecta un robo de identidad o varias cuentas, el uso de la cuenta se restringe de inmediato.',

  // Invitation reward
  'invitation-reward-header': 'Invita a 5 personas',
  'invitation-reward-title': 'Invita a 5 personas a Quandrel.',
  'invitation-reward-details':
    'Cuando 5 usuarios invitados por ti hayan completado la verificación KYC, recibirás 1 parte de Orbisfeld. Orbisfeld es un activo muy importante de la plataforma Quandrel, que se prepara para el metaverso.',
  'inviation-reward-note-1': 'Pulsa ',
  'inviation-reward-note-2': 'aquí',
  'inviation-reward-note-3': ' para ver cómo funciona la verificación KYC.',

  // Re-registration, photo rules and other messages
  POINT: 'PUNTO',
  Start: 'Empezar',
  'step1Re-registerKyc': 'Si te equivocas en tu solicitud KYC, puedes volver a hacerla.',
  'step2Re-registerKyc':
    'Primero, haz el gesto que muestra el paso 1 y hazte una foto. En el paso 2, hazte un selfie con tu documento de identidad en la mano.',
  'step3Re-registerKyc':
    'En el paso 3, haz una foto clara de tu documento de identidad con tu nombre, tu cara y tu fecha de nacimiento. Cada solicitud KYC cuesta 15 KOVA, también si la repites, así que hazla con cuidado.',
  'Re-register': 'Repetir',
  Conditions_KYC: 'Condiciones para el KYC',
  Notes_KYC: 'Notas sobre el KYC',
  title_Conditions_KYC: 'Debes cumplir una de las 3 condiciones siguientes.',
  update_Successfully_30days: 'Actualizado. Podrás volver a cambiar tus datos dentro de 30 días',
  size2Mega: 'No se puede realizar esta acción porque la foto supera los 2 MB.',
  tryAfter1Minutes: 'Inténtalo de nuevo dentro de 1 minuto.',
  very_important: '*Muy importante',
  please_upload_photo:
    'Sube una foto de tu documento de identidad en la que se vean bien___START_HIGHLIGHT___la foto, el nombre, la fecha de nacimiento y la nacionalidad___END_HIGHLIGHT___. ',
  'date_of_birth.': 'fecha de nacimiento.',
  warning_KYC:
    'Si no se ven la foto, el nombre, la fecha de nacimiento y la nacionalidad en tu documento, no podrás obtener la certificación KYC.',
  Step: 'Paso',
  Action: 'Gesto',
  lower_end: 'Línea de abajo',
  upper_end: 'Línea de arriba',
  Invalid_password_format: 'El formato de la contraseña no es válido',
  get1Score: 'Recibirás 1 punto más',
  generate_key_failed: 'No se pudo generar la clave.',
  error_take_picture: 'Error al hacer la foto',
  wrong_userId_userEmail: 'ID de usuario o correo electrónico incorrecto',
  failed_Exchange: 'No se pudo cambiar',
  exchangingKOVA_more_than_10: 'Debes cambiar más de 10 KOVA',
  exchangingKOVA_more_than: 'Debes cambiar más de {{amount}} KOVA',

  // Reasons for a refused identity verification
  reason1: 'La cara está borrosa o no se ve',
  reason2:
    'El nombre que registraste en Quandrel no coincide con el de tu documento de identidad. Cuando vuelvas a solicitar el KYC, los datos que registraste en Quandrel se cambiarán por los de tu documento.',
  reason3:
    'La fecha de nacimiento que registraste en Quandrel no coincide con la de tu documento de identidad. Cuando vuelvas a solicitar el KYC, los datos que registraste en Quandrel se cambiarán por los de tu documento.',
  reason4:
    'La nacionalidad que registraste en Quandrel no coincide con la de tu documento de identidad. Cuando vuelvas a solicitar el KYC, los datos que registraste en Quandrel se cambiarán por los de tu documento.',
  reason5:
    'El género que registraste en Quandrel no coincide con el de tu documento de identidad. Cuando vuelvas a solicitar el KYC, los datos que registraste en Quandrel se cambiarán por los de tu documento.',
  reason6:
    'El documento que enviaste es una fotocopia en blanco y negro o no es un documento auténtico.',
  reason7: 'El documento que enviaste no es válido. Usa un pasaporte para la verificación.',
  reason8:
    'El texto del documento es demasiado pequeño y no se puede leer. Haz otra foto clara y súbela.',
  reason9:
    'Hazte un selfie con tu documento de identidad en la mano. Tu cara debe ser la misma que la del documento.',
  reason10:
    'Hiciste la foto con mascarilla, sombrero o gafas de sol. Quítatelo todo y haz otra foto.',
  reason11: 'Las fotos están borrosas, oscuras o incompletas. Haz fotos claras.',
  reason12:
    'Haz el gesto que muestra la primera pantalla: por ejemplo, guiñar un ojo, contar con los dedos o abrir la boca.',
  reason13:
    'Como nos pediste, hemos cancelado tu solicitud KYC anterior. Ya puedes hacer una nueva. Presta atención esta vez.',
  reason14:
    'Debes hacer fotos de las dos caras de tu documento. La fecha de nacimiento del reverso es muy importante, así que haz una foto en la que se vea con claridad.',
  warning_RegisterKYC:
    'Ya hiciste una solicitud KYC, pero debes repetirla por los motivos siguientes.',
  Reason: 'Motivo',
  error_reason: '¡No se conoce el motivo!',
  got_it: 'Entendido',
  Re_Register_KYC: 'Repetir el KYC',

  // Notice lines and the wait before a new code
  Notice_Line1: 'Comparte Quandrel con tus amigos',
  Notice_Line2: 'Registra tu tiempo en Quandrel.',
  Notice_Line3: 'El tiempo es muy valioso.',
  'otp-warning': 'Inténtalo de nuevo dentro de 4 minutos.',

  // Offer wall
  'offerwall-intro': 'Gana diamantes en el evento Offerwall',
  'offerwall-title': 'Gana diamantes\nen el evento Offerwall',
  'offerwall-event-detail':
    'Cuando completes las misiones de Offerwall, podrás hacer el KYC de inmediato.',
  'offerwall-event-detail-1': '[Condiciones para el KYC]',
  'offerwall-event-detail-2': '1. Completar 5 misiones de Offerwall o más.',
  'offerwall-event-detail-3': '2. Haber obtenido 3000 diamantes o más en total',
  'offerwall-event-detail-4':
    '1 diamante = 1 KOVA\nDespués de completar la misión, puedes ver el premio en el historial de aKova.',

  // Land view and the photo-action notice
  Land_Count: 'Número de partes libres',
  Filter_of_View: 'Filtro de vista',
  important_notice: 'Important notice',
  becareful: 'Be careful',
  contentNotice1: 'Debes hacer el mismo gesto que en la imagen siguiente.',
  contentNotice2: 'If you do not follow the Action, you cannot receive the KYC verification.',

  // Exchange labels, land purchase confirmation and general errors
  Exchange: 'Cambiar',
  Transform: 'Convertir',
  Assets: 'Activos',
  FROM: 'DE',
  TO: 'A',
  All: 'Todos',
  text_here: 'Escribe aquí',
  MAX: 'MÁX',
  DAY: 'DÍA',
  Buy_Land_Confirm: '¿Quieres comprar {{quantity}} parte(s)? ({{valuePrice}} {{unit}})',
  INFORMATION: 'INFORMACIÓN',
  Coupon: 'Cupón',
  agree_KYC: 'Acepto repetir el KYC. Se descontarán 15 KOVA por ello.',
  agree: 'Aceptar',
  check_network: 'Comprueba la hora o la red de tu dispositivo',
  mainnet_failed: '¡No se pudo crear la cuenta! Inténtalo de nuevo.',
  error: 'Se produjo un error. ¡Inténtalo de nuevo!',
  '5_minutes': 'Tarda unos 5 minutos. Inténtalo más tarde.',

  // One-sided or two-sided identity card
  titleChooseSide: '¿Tu documento tiene una cara o dos?',
  choose1side: 'Una cara: pasaporte',
  choose2side: 'Dos caras: documento de identidad o permiso de conducir',
  contentChooseSide:
    'A veces los datos importantes no están todos en la misma cara. Si la foto, el nombre, la fecha de nacimiento y la nacionalidad están repartidos entre las dos caras, elige dos caras.',

  // Attendance stamp book and advertisement rewards
  successfully_one:
    'Acabas de recibir 1 punto de asistencia.\nEl total de puntos de asistencia añadidos será de',
  successfully_two: 'puntos.\nLos puntos se sumarán cuando marques tu asistencia.',
  Fullfill_stampbook: 'Completa la cartilla de sellos y consigue puntos de asistencia.',
  clicking_advertisement:
    'Para ver un anuncio, pulsa el botón de anuncios de la cartilla de sellos.',
  Ads_may_not1:
    'Los anuncios pueden no estar disponibles en regiones o países donde no están permitidos. Por eso puede ocurrir que un anuncio se haya visto entero y no tenga premio, por un fallo del proveedor de anuncios.',
  full_advertisement1:
    'Cuando ves todos los anuncios, recibes 1 sello. Con 20 sellos recibes 1 punto de asistencia. Puedes recibir como máximo 10 puntos de asistencia al día.',
  messChangeEarn:
    'El premio del anuncio no ha llegado del servidor del anunciante. Si no llega, la cantidad de los premios por anuncios puede bajar. Espera a que los premios vuelvan a la normalidad.',
  anotherDevice:
    'Otro dispositivo está viendo un anuncio desde la misma IP. Inténtalo de nuevo dentro de unos minutos.',
  You_have_just: 'Acabas de recibir 1 aKova.',
  Watch_more: 'Mira más anuncios para recibir más aKova.',
  Ad_banner: 'Gana 24 KOVA cada día',
  Watch_ads: 'Mira anuncios y reúne los trozos de joya.',
  Getting_enough: 'Cuando completes una joya, podrás recibir 1 aKova.',
  Ads_may_not_activated:
    'Donde no se permiten los anuncios, puede que no haya. Con las joyas de los anuncios puedes ganar como máximo 24 aKova al día.',
  full_advertisement_video:
    'Por cada vídeo publicitario que veas entero recibes 1 trozo de joya. Después de 12 vídeos recibes 1 aKova.',
  img_too_large: 'La imagen es demasiado grande',

  // Account deletion and the phone-number notice
  deletion_account: 'Eliminar cuenta',
  deletion_account_detail:
    'Si decides eliminar tu cuenta, se eliminará para siempre. Después no se puede recuperar ningún dato, y la responsabilidad es de quien la elimina. ¿Seguro que quieres eliminarla?',
  'optional-info': 'Datos opcionales de la cuenta',
  home_info_nonkyc:
    'Antes de usar las funciones de transferencia y cambio de la cartera de Quandrel, es posible que tengas que verificar tu número de teléfono.\n\n' +
    'Un número de teléfono solo se puede usar para una cuenta.\n\n' +
    'Tu número verificado se guarda con cifrado unidireccional y solo se usa para detectar duplicados.',
  kycHands: {
    1: 'Levanta dos dedos en V junto a la cabeza.',
    2: 'Levanta la mano abierta junto a la cabeza, con los dedos separados.',
    3: 'Levanta el pulgar hacia arriba junto a la cabeza.',
    4: 'Forma un anillo con el pulgar y el índice y estira los demás dedos.',
    5: 'Tócate la mejilla con el índice.',
    6: 'Pon la palma de la mano sobre la cabeza.',
    7: 'Levanta el puño con el brazo doblado, como si enseñaras los músculos.',
    8: 'Estira el pulgar y el meñique y dobla los demás dedos.',
    9: 'Pon la mano extendida junto a la oreja, como si escucharas.',
    10: 'Señala hacia arriba con el índice junto a la cabeza.',
    11: 'Levanta tres dedos junto a la cabeza, con el pulgar y el meñique doblados.',
    12: 'Pon la mano extendida en la frente, como en un saludo militar.',
    13: 'Pon la palma de la mano sobre el pecho.',
    14: 'Levanta dos dedos en V por detrás de la cabeza.',
    15: 'Levanta cuatro dedos junto a la cabeza, con el pulgar doblado.',
    16: 'Apoya la barbilla en el puño.',
    17: 'Levanta el pulgar, el índice y el dedo medio junto a la cabeza.',
    18: 'Forma una L con el pulgar y el índice junto a la cabeza.',
    19: 'Pon la mano extendida bajo la barbilla, con la palma hacia abajo.',
    20: 'Levanta solo el meñique junto a la cabeza.',
    21: 'Pon el pulgar hacia abajo junto a la cabeza.',
    22: 'Señala hacia un lado con el pulgar.',
    23: 'Pon la mano en la nuca.',
    24: 'Separa un poco el pulgar y el índice, como si mostraras algo pequeño.',
    25: 'Cruza la mano sobre el pecho y ponla en el otro hombro.',
    26: 'Pasa el brazo por encima de la cabeza y toca el otro lado.',
    27: 'Pon el puño en la frente.',
    28: 'Cruza el índice y el dedo medio junto a la cabeza.',
    29: 'Extiende la mano abierta a un lado, con la palma hacia arriba.',
    30: 'Tócate la barbilla con el índice.',
    31: 'Levanta el brazo con la mano extendida, como para hacer una pregunta.',
    32: 'Pon el puño sobre el pecho.',
    33: 'Levanta la mano abierta por detrás de la cabeza, con los dedos separados.',
  },
  kycFaces: {
    wink: 'Guiña un ojo.',
    surprised: 'Abre mucho la boca y los ojos.',
    teeth: 'Sonríe enseñando los dientes.',
    tongue: 'Saca la lengua.',
    puffed: 'Infla las mejillas.',
    asleep: 'Cierra los ojos.',
    stern: 'Frunce el ceño.',
    laughing: 'Ríe con los ojos cerrados.',
    aside: 'Mira hacia un lado.',
    kiss: 'Junta los labios como para dar un beso.',
    winkLaughing: 'Ríe con un ojo cerrado.',
    calm: 'Sonríe un poco.',
  },

  spoken: {
    page: 'Página {{page}}',
    more: 'Más',
    less: 'Menos',
    refresh: 'Actualizar {{name}}',
    refreshList: 'Actualizar la lista',
    refreshHistory: 'Actualizar el historial',
    refreshLand: 'Actualizar la lista de tus terrenos',
    wholeHistory: 'Descargar el historial completo',
    takePhoto: 'Hacer la foto',
    toGame: 'Volver al juego',
    toMainPages: 'Abrir las páginas principales',
    mapType: 'Tipo de mapa',
    mapStart: 'Volver al punto de partida',
    showTiles: 'Mostrar las parcelas',
    showWorld: 'Mostrar el mundo',
    color: 'Color {{number}}',
    upgradeHome: 'Mejorar tu casa',
    raiseAbilities: 'Mejorar tus habilidades',
    aboutRank: 'Sobre tu rango',
    aboutLevel: 'Sobre tu nivel',
    aboutZibu: 'Sobre Zibu',
    getEnergy: 'Conseguir energía',
    getSpins: 'Conseguir más giros',
    energyRoom: 'Espacio para {{energy}} de energía',
    startsLeft: 'Hoy quedan {{number}}',
    condition: 'Estado',
    wornOut: 'desgastado',
    claim: 'Recoger {{reward}}',
  },

  orders: {
    title: 'Puede que esta transacción se haya hecho',
    explanation: 'No ha llegado respuesta. La app sigue preguntando y te dirá el resultado.',
    warning: 'Hasta entonces, no lo envíes de otra forma.',
    notMade: 'La transacción no se ha hecho.',
    again: 'Puedes enviarla de nuevo.',
    noRoom:
      'Tu teléfono no pudo guardar esto, así que no se ha enviado. Puede que no le quede espacio.',
  },
  registration: {
    otherPassword: 'Este ID ya existe. Si es tuyo, escribe la contraseña que elegiste primero.',
  },
  keys: {
    isBackedUp: '¿Has guardado el archivo de clave fuera de este teléfono?',
    typePassword:
      'Desde que se restableció tu contraseña, este teléfono ya no inicia tu sesión por sí solo. Escribe tu contraseña.',
    thenNewKeys:
      'Después de iniciar sesión, consigue claves nuevas en tu perfil. Así este teléfono volverá a iniciar tu sesión por sí solo.',
    isLocked: 'Se restableció tu contraseña, y tu clave privada ya no inicia tu sesión.',
    pressForNew: 'Para conseguir una nueva, pulsa «{{button}}».',
    unfinished:
      'Tus claves nuevas aún no están listas. Pulsa «{{button}}» otra vez: no pagarás dos veces.',
    lostPhone:
      'Para impedir el acceso desde un teléfono perdido, restablece la contraseña por correo electrónico: cambiarla aquí no basta.',
  },
  profile: {
    registered: 'Fecha de registro',
  },
  verification: {
    meaning:
      'El KYC es la verificación de tu identidad. Te abre la asistencia diaria, el terreno y las invitaciones.',
    way: 'Verifica un correo electrónico en «{{profile}}» y pulsa «{{verify}}».',
    verified:
      'Tu identidad está verificada. Todas las páginas de Velmora están ya abiertas para ti.',
    refused: 'No se pudo verificar tu identidad. Mira el motivo y haz fotos nuevas.',
  },
  camera: {
    refused: 'Velmora necesita la cámara para estas fotos. Permite su uso e inténtalo de nuevo.',
    missing: 'La cámara no se inicia. Cierra otras apps que la usen e inténtalo de nuevo.',
  },
  withdrawal: {
    title: 'Retirar las fotos',
    arrived: 'Tus fotos han llegado. El resultado te llegará por correo.',
    untilThen:
      'Hasta entonces puedes retirarlas. Si lo haces, las borramos al momento. Para verificar tu identidad más tarde, haces fotos nuevas y esperas otra vez.',
    question: 'Tus fotos se borrarán. ¿Quieres retirarlas?',
  },
  assets: {
    sKova: 'De tus Trelpings, para enviar',
    aKova: 'De los anuncios',
    bKova: 'No se puede enviar ni cambiar',
    lKova: 'Para comprar terreno',
    gKova: 'Para el juego: se cambia por Zibu',
    rKova: 'De nuestro equipo',
    cKova: 'Para enviar y para Tokenizing',
    zibu: 'Compra giros y energía en el juego',
    Dorvik: 'La moneda de otra app',
    Land: 'Tu lKova, para comprar terreno',
  },
  transfer: {
    unverifiedReceiver:
      'Esta persona tiene que verificar su identidad antes de poder recibir sKova.',
  },
  exchange: {
    noWayBack: 'No puedes volver a convertir cKova en sKova.',
  },
  tokenizing: {
    meaning:
      'Tokenizing envía KOVA a una cartera tuya fuera de Velmora. Usa cKova, así que cambia antes las demás clases por cKova. No puedes volver a convertir cKova en sKova. Lo que se envía a una dirección equivocada se pierde.',
  },
  trelping: {
    meaning: 'Un Trelping convierte lo que has ganado por horas en sKova, que puedes enviar.',
    failed: 'Ha fallado. Puedes solicitarlo de nuevo al día siguiente.',
  },
  emptyHistory: {
    fromNow: 'Este teléfono muestra las transacciones a partir de ahora.',
    earlier: 'Para ver las anteriores, pulsa «{{all}}». Tiene una comisión.',
  },
  landPurchase: {
    buy: 'Comprar',
    oldList: 'El terreno es tuyo, pero no se pudo actualizar la lista de tus terrenos.',
  },
  upgrade: {
    succeeded: 'La mejora ha salido bien',
    failed: 'La mejora ha fallado',
  },
};

import type { TranslationTable } from './translationTable';

export const ptTranslations: TranslationTable &
  Record<
    | 're-login-msg'
    | 'Token_Expired'
    | 'Conditions_for_KYC'
    | 'Notes_on_KYC'
    | 'conditions'
    | 'Re-register KYC'
    | 'server_under_maintenance',
    string
  > = {
  // Drawer menu and page titles
  Home: 'Início',
  Profile: 'Perfil',
  Terms: 'Termos de uso',
  FAQ: 'Perguntas frequentes',
  WhitePaper: 'White paper',
  Website: 'Site',
  Setting: 'Configurações',
  aboutKyc: 'Sobre o KYC',

  // Simple, Normal and field labels
  Simple: 'Simples',
  Normal: 'Normal',
  Name: 'Nome',
  Name_ENG: 'Nome em inglês',
  Witness: 'Quem convidou',
  Nationality: 'Nacionalidade',
  Gender: 'Sexo',
  Date_Of_Birth: 'Data de nascimento ',
  End_Time: 'Data final',

  // Common buttons
  Cancel: 'Cancelar',
  Ok: 'Concordo',
  Close: 'Fechar',
  Submit: 'Enviar',
  Key: 'Fechadura',

  // Profile, key file and account messages
  file_incorect: 'Arquivo incorreto',
  noticePass: 'Importe sua senha',
  import_key: 'Por favor, importe a chave privada!',
  Please_update_mail: 'Verifique seu e-mail!',
  empty_pass: 'Crie uma senha!',
  Updated_mail: 'Seu e-mail foi verificado. Não é possível alterá-lo!',
  notice: 'AVISO',
  content_upKey:
    'Você não poderá mais usar sua chave privada antiga.\n Criar uma nova chave pode custar 1ϟ. Deseja continuar?',
  Read_Certificate: 'Ler arquivo de chave',
  Incorect_file_infor: 'Informações do arquivo incorretas',
  Read_file_not_success: 'Não foi possível ler o arquivo',
  Public_Key: 'Chave pública',
  Private_Key: 'Chave privada',
  update: 'Atualizar',
  set_pass: 'Definir senha',
  Password: 'Senha',
  profileError: 'Erro no perfil, tente novamente',
  incorest_pass: 'Digite sua senha corretamente',
  Copied: 'Copiado',
  Share: 'Compartilhar',
  Library_Empty: 'Sua galeria está vazia!',
  Male: 'Masculino',
  Female: 'Feminino',
  Please_upload_Avatar: 'Envie uma foto de perfil com menos de 10 MB!',
  Update_Avatar_success: 'Foto de perfil atualizada!',
  Edit: 'Editar',
  In_process: 'Em andamento',
  Update_Information: 'Atualizar informações',
  Country: 'País',
  Enter_country_name: 'Digite um país',
  Email: 'Email',
  last_upto_14_days:
    'Isso pode levar até 14 dias e, em alguns casos, nossa equipe pode pedir seu documento de identidade.',
  Pl_correct_email: 'Digite seu e-mail corretamente.',
  Email_invalid: 'E-mail inválido!',
  Information_confirmed: 'Informações confirmadas',
  Ask_change_info: 'Deseja alterar as informações acima?',
  Notice_for_user:
    'Depois disso, você não poderá alterá-las de novo. Confira tudo antes de confirmar.',
  Back: 'Voltar',
  Confirm: 'Confirmar',
  cannot_find_user: 'O e-mail deste ID não foi registrado.',
  user_no_email: 'Usuário não encontrado',
  Somthing_error: 'Ocorreu um erro, fale com o administrador',
  _skova: 'sKova insuficiente',
  Notice: 'Aviso',
  Updated_successfully: 'Atualizado! Suas informações podem levar cerca de 4 dias para mudar. ',
  Next: 'Próximo',
  Certificate: 'Certificado',
  Certificate_update: 'Novo arquivo de chave',

  // Settings
  Alarm: 'Notificações',
  Attendance: 'Presença',
  witness_register: 'Novos convidados',
  Dollar: 'Conversão de dólares apenas',
  Advertisement: 'Anúncios',
  Attendance_rewarded: 'Lista de anúncios',
  Decimal: 'Casas decimais',
  Send: 'Enviar',
  Import: 'Importar',
  Update_Success: 'Configurações alteradas.',

  // Community channels
  Search: 'Buscar',
  Joined_Channels: 'Seus canais',
  Other_Channels: 'Outros canais',
  Community: 'Comunidade',
  Join: 'Entrar',
  Send_message: 'Enviar mensagem',
  Leave: 'Sair',
  Channel_Name: 'Nome do canal',
  Language: 'Idioma',
  Create: 'Criar',
  Reply: 'Responder',
  Copy: 'Copiar',
  Block: 'Bloquear',
  Blocked_success: 'Você bloqueou este usuário!',
  Delete: 'Excluir',
  Message_deleted: 'A mensagem foi excluída!',
  User_blocked: 'Este usuário está bloqueado!',
  View_more: 'Ver mais',
  View_less: 'Ver menos',

  // Invited list and attendance score
  Invited_List: 'Convidados',
  Verified: 'Verificado',
  Active: 'Ativo',
  Total: 'Total',
  Days_Houses_Percent: 'aaa dias x 12 horas x 40% =',
  Days: 'Data',
  Hours: 'Horas',
  Score: 'Pontos',
  Attendance_standard:
    '*O horário padrão de presença é 12h (UTC + 0) e sua conta será desativada se o atendimento for 0. ',
  If_Score_0: '* Se os pontos de presença chegarem a 0, sua conta será desativada.',
  Attendance_Score: 'Pontos de presença',
  Max_Transfer: 'Taxa máxima de transferência (1 ano)',
  Increasing_Trelp: 'Aumentando o tempo de atividade',
  attendance_notice_msg: 'Marque sua presença agora.',

  // Sign-in
  ID: 'ID',
  Enter_ID: 'Digite seu ID.',
  Enter_Private_Key: 'Digite sua chave privada.',
  Login: 'ENTRAR',
  ID_not_registered: 'ID não registrado ',
  Invalid_Private_Key: 'Chave privada inválida.',
  Private_Key_wrong: 'Chave privada errada. A chave privada tem 88 caracteres.',
  Login_Cetificate: 'Entrar com certificado',
  New_Account: 'NOVA CONTA',
  update_info_another: 'Você precisa completar as informações desta conta',

  // Registration form and profile completion
  invvalid_pass:
    'Password must be between 8 and 30 characters, including letters (A-Z, a-z), numbers (0-9)',
  Agree_terms_service: 'Concordo com os termos de uso',
  Accept: 'Aceitar',
  Please_Enter_ID_Corectly: 'O ID só pode ter letras e números e deve ter de 5 a 20 caracteres.',
  Plz_Enter_Witness: 'Informe quem convidou você!',
  Check_ID: 'Verifique o ID.',
  Check_Witness: 'Verifique o ID de quem convidou você.',
  Check: 'Verificar',
  ID_Available: 'Este ID existe.',
  ID_Duplicated: 'Este ID já está em uso.',
  Witness_ID_not_Available: 'O ID de quem convidou você não existe.',
  Witness_ID_Available: 'O ID de quem convidou você está certo.',
  Update_mail: 'Atualizações por e-mail',
  Update_pass: 'Atualizar senha',
  Placeholdem_Country: 'Escolha um país',
  Select_Country: 'Selecione a nacionalidade',
  Enter_nationality_name: 'Digite uma nacionalidade',
  invalidName: 'O nome só pode ter letras latinas e espaços',
  FullName: 'Nome completo',
  given: 'Primeiro nome',
  MidName: 'Nome do meio',
  family: 'Sobrenome',
  Written_English: 'Escreva seu nome com letras do alfabeto inglês.',
  You_must_least_12_years: 'Você precisa ter pelo menos 12 anos para se cadastrar.',
  Please_Enter_Key_Corectly: 'Digite a chave corretamente',
  Invalid_email_fortmat: 'Digite o e-mail corretamente',
  incorect_login_infor: 'Dados de login incorretos',
  server_error: 'Erro no servidor, tente mais tarde',
  wrong_old_pass: 'A senha antiga está incorreta.',
  empty_familyName: 'Digite seu sobrenome',
  empty_givenName: 'Digite seu primeiro nome',
  empty_fullName: 'Digite seu nome completo',
  Keystore_backup: '. Armazenamento de chaves de backup',
  Back_up_certificate: '. Deseja fazer backup do arquivo de certificado na pasta QuandrelData?',
  That_certificate_file:
    'Esse arquivo continuará existindo mesmo depois que você excluir o aplicativo Quandrel.',
  Above_information_cannot: 'As informações acima não podem ser alteradas após o cadastro.',
  Please_double_check:
    'As informações acima não podem ser alteradas após o cadastro. Sua data de nascimento deve ser a mesma do seu documento oficial.',
  Provided_information:
    'As informações precisam estar corretas. Caso contrário, depois você não poderá ser verificado pelo KYC nem transferir ativos.',
  Information_incorrect: 'Se as informações acima estiverem incorretas, volte ao menu.',
  birthday_emphasization: 'Sua data de nascimento deve ser a mesma do seu documento de identidade.',
  Certification: 'Certificação',
  Share_with: 'Compartilhar',
  Plz_Enter_Real_FullName: 'Digite seu nome completo no seu idioma!',
  Plz_Enter_Real_FullName_Eng: 'Digite seu nome completo em inglês!',
  Plz_Enter_Name: 'Digite o nome!',
  Plz_Enter_BirthDate: 'Digite sua data de nascimento!',

  // Session, maintenance, chat block and key-file advice
  titleCheckVersion: 'Sua conta foi acessada em outro aparelho.',
  Server_maintenance: 'O servidor está em manutenção, tente mais tarde.',
  Blocker_chat: 'Seu acesso a este chat está bloqueado.',
  Notice_Save_File:
    'Salve o arquivo do certificado também em outro lugar. Se você excluir o aplicativo ou os dados, o certificado da memória interna também será excluído. Sem ele, não é possível recuperar a chave privada nem entrar de novo.  Toque em “Salvar” abaixo para guardá-lo no armazenamento externo. ',

  // E-mail registration, e-mail code and password reset
  Register_mail: 'Registrar e-mail',
  one_more_step: 'Só mais um passo',
  Register: 'Cadastro',
  Success: 'Tudo certo',
  Forget_pass: 'Recuperar senha',
  reset_Pass: 'Redefinir senha',
  Enter_email: 'Digite seu e-mail',
  Later: 'Depois',
  Re_enter_mail: 'Digite seu e-mail novamente',
  Enter_new_pass: 'Digite sua nova senha',
  Enter_renew_pass: 'Digite a nova senha novamente',
  Reset: 'Redefinir',
  invalidMail: 'Endereço de e-mail inválido.',
  emptyMail: 'O e-mail não pode ficar vazio.',
  email_not_match: 'Os e-mails não são iguais',
  email_taken: 'Este e-mail já está registrado e não pode ser usado',
  registersLine1: 'Um código de verificação foi enviado para',
  registersLine3: 'Digite o código para continuar.',
  registers_code_not_match: 'Código de verificação incorreto',
  registers_time_out: 'O código de verificação expirou',
  Register_pass: 'Criar senha',
  Enter_pw: 'Digite sua senha',
  Enter_oldpw: 'Digite sua senha antiga',
  reset_pw_success: 'Senha redefinida',

  // Password rules
  Validate_pw: {
    lenght_8: 'Sua senha deve ter entre 8 e 30 caracteres.',
    lowercase: 'Sua senha deve ter pelo menos uma letra minúscula',
    uppercase: 'Sua senha deve ter pelo menos uma letra maiúscula (ex.: A, B etc.)',
    digit: 'Sua senha deve ter pelo menos um número (ex.: 0, 1, 2, 3 etc.)',
    specal: 'Sua senha deve ter pelo menos um caractere especial (ex.: @, !, ? etc.)',
    not_match: 'As senhas não são iguais',
    Re_pw: 'Repita a senha',
  },

  // Registration complete
  registerComplete: {
    title: 'Concluído',
    text_line1:
      'A chave privada serve para entrar\n e não fica no servidor\n, por isso não pode ser recuperada se for perdida.',
    text_line2: 'Sem um backup, você não poderá\n recuperar a chave privada de nenhuma forma.',
    text_line3: '*Faça o backup da chave privada abaixo.',
  },

  // Whitepaper chapter titles
  Preface: '1.Prefácio',
  Discovery: '2. Descoberta',
  Human: '3. O ser humano',
  SolutionHuman: '4. Quandrel, uma solução para a humanidade',
  QuandrelEconomicModel: '5. Modelo econômico do Quandrel ',
  NewEconomic: '6. Uma nova economia',
  Raising: '7. Ampliando as possibilidades',
  Presenting: '8. Um novo caminho',
  TheBeauty: '9. A beleza do tempo',
  TotalAmount: '10. Quantidade total de KOVA',
  AbsolutePrinciple: '11. O princípio absoluto: uma pessoa, uma conta',
  Ways: '12. Formas de usar KOVA',
  QuandrelProgram: '13. Programa Quandrel',
  HumanFootsteps: '14. Os passos da humanidade',
  QuandrelMovement: '15. Movimento Quandrel',
  WeAreHuman: '16. Somos humanos',
  QuandrelRestrictions: '17. Restrições do Quandrel',
  Issuance: '18. Emissão de KOVA',
  Teams: '19. Equipe',
  Timeline: '20. Linha do tempo',
  Exemption: '21. Isenção de responsabilidade',
  Epilogue: '22. Epílogo',

  // Identity verification: terms and photo steps
  step1: 'Passo 1',
  step2: 'Passo 2',
  step3: 'Passo 3',
  example: 'Exemplo',
  front: 'Frente',
  back: 'Verso',
  title:
    'Leia os Termos de uso com atenção até o fim. Se concordar, toque em “Concordo” na parte de baixo.',
  h2Rules: 'Termos de uso (Gestaro)',
  contentRules:
    ' Quandrel é um serviço baseado em KOVA, uma moeda da qual cada pessoa pode criar 24 KOVAs por dia. Os dados de identidade que você informa aqui servem apenas para verificar quem você é. Eles não são usados para mais nada nem entregues a ninguém. Para impedir identidades falsas, o serviço pode verificar você de novo mais tarde, mais de uma vez, e também por aprendizado de máquina. Se uma identidade for roubada, ou se uma pessoa tiver várias contas, o uso da conta é restrito imediatamente. Todos os que participam aceitam estes termos, e só quem os aceita pode ter e transferir KOVA. O valor que você pode transferir em um ano depende dos seus pontos de presença. Sua conta só fica ativa enquanto você marcar presença todos os dias.\n O valor da KOVA não é garantido, nem hoje nem no futuro. A KOVA que você cria se torna sKova por meio do Trelping, e a sKova pode ser transferida para outros usuários. Para levá-la para fora do serviço, use o Tokenizing: o valor é enviado para uma carteira externa sua, administrada em uma blockchain e não pelo Quandrel. Confira bem o endereço dessa carteira, pois um valor enviado não pode ser devolvido.\n O Quandrel não se responsabiliza por custos fora do serviço, como taxas de uma carteira externa, de uma rede ou de uma corretora. Negócios particulares entre usuários são assunto deles: o Quandrel não participa, não decide disputas e não compensa perdas. A KOVA e todos os seus tipos de ativo não são títulos, valores mobiliários nem garantias, e não equivalem a dinheiro. Não os trate assim nem os ofereça a outras pessoas como tal.\n\n',
  contentCheck: 'Concordar com os termos de uso',
  contentNIN:
    'Você é da Nigéria. Como a Nigéria usa identificação eletrônica, você precisa verificar seu número de identidade (NIN) e seu número de telefone. O NIN é guardado apenas para o KYC, e seu telefone será apagado após a confirmação.',
  contentAction:
    'Tire uma foto igual à imagem da tela. Você precisa fazer o mesmo gesto. Se o gesto estiver errado, a verificação KYC não será concluída e seu pedido será recusado.',
  checkImg: 'A foto ficou boa?',
  selfieID: 'Selfie com seu documento',
  stepSelfie1: 'É mais fácil reconhecer você em um fundo liso.',
  stepSelfie2: 'Seu rosto deve aparecer dentro da moldura.',
  stepSelfie3: 'Cuidado com reflexos de luz.',
  contentSelfie: 'A seguir, tire uma foto do seu documento.',
  'idCard-Passport': 'Documento de identidade ou passaporte',
  Identification: 'Documento',
  '1side': 'Passo 3: documento de 1 lado',
  contentSide: 'Tire a foto alinhando seu documento às linhas de cima e de baixo',
  successKyc:
    'Todas as etapas do seu pedido foram concluídas. A verificação Gestaro leva um tempo, e o resultado chega por e-mail.\n\n Para sermos justos com todos os países, verificamos uma pessoa por país, em uma ordem fixa. Por exemplo, o país A tem 10 inscritos, o país B tem 100 e o país C tem 200. Verificamos uma pessoa de cada um na ordem A> B> C e depois recomeçamos pelo A. Assim, o país A termina primeiro e o país C por último.\n\n O serviço pertence a pessoas do mundo inteiro, e nenhum país controla sozinho o ativo Quandrel.',

  // Session, clock and update
  Plz_login_again: 'Este Token não é válido. Entre novamente.',
  Plz_check_time: 'Verifique a hora do seu aparelho!',
  Notice_new_version: ' Há uma nova versão. Atualize o aplicativo!',
  ID_should_written_Eng: 'Escreva o ID com letras do alfabeto inglês, sem caracteres especiais.',
  optional: 'Opcional',

  // Trelping and the asset kinds
  request: 'Solicitar',
  rDate: 'Data da solicitação',
  noData: 'Sem dados',
  reqTrelping: 'Solicitar Trelping',
  processing: 'Em andamento',
  reqSuccess: 'Solicitação enviada',
  wTrelpingTitle: 'O que é Trelping?',
  wTrelping1: 'Converter fKOVA em sKova se chama Trelping.',
  wTrelping2:
    'Quem convidou outras pessoas e passou no KYC recebe um acerto de Trelping uma vez por semana, que inclui a KOVA dos convidados que também passaram. Os detalhes ficam no menu Trelping. Conforme a velocidade do processamento, a data de atualização pode variar de um usuário para outro.',
  wTrelping3:
    'Quando você toca em “Solicitar Trelping” no menu Trelping, a fKOVA é convertida em sKOVA.',
  wTrelping4: 'sKOVA (KOVA transferível)',
  wTrelping5: 'É a “KOVA transferível” depois do Trelping.',
  wTrelping6: 'fKOVA (KOVA está ativo)',
  wTrelping7: 'É a KOVA gerada pelo usuário antes do Trelping',
  wTrelping8: 'aKova',
  wTrelping9: 'cKova',
  wTrelping10: 'lKova',
  wTrelping11: 'gKova',
  wTrelping12: 'rKova',
  wTrelping13: 'Zibu',
  wTrelping14: 'Dorvik',
  wTrelping15: 'É a KOVA recebida por assistir a anúncios.',
  wTrelping16: 'É a KOVA usada na plataforma integrada.',
  wTrelping17: 'É a KOVA usada no Orbisfeld.',
  wTrelping18: 'É a KOVA usada na plataforma de jogos.',
  wTrelping19: 'É a KOVA dada como prêmio pela equipe Quandrel.',
  wTrelping20: 'É a KOVA usada no Norvast.',
  wTrelping21: 'É a KOVA usada no Dorvik.',

  // Transfer
  cBalance: 'Saldo insuficiente',
  cID: 'Verifique o ID',
  cAmount: 'Por favor, insira {{coin}} quantidade',
  cEnterID: 'Digite o ID do destinatário',
  send: 'Enviar',
  tConfirm: 'Confirmar transação',
  tDetails: 'Detalhes da transação',
  pleaseMake:
    'O {{coin}} enviado não é reembolsável e a empresa não é responsável pelo {{coin}} enviado, portanto, verifique a ID do destinatário antes de enviar.',
  sentTo: 'Enviado para',
  rcWith: 'Recebido de',
  'Check*': 'Verificar*',
  idNotFound: 'ID não encontrado!',
  history: 'Histórico',
  tsComplete: 'A transação foi concluída',
  amount: 'Valor',
  aBalance: 'Saldo restante',
  fees: 'Taxa',
  low: 'Menos',
  high: 'Mais',
  limit: 'Você excedeu seu limite máximo de transações este ano (Máx:',

  // Exchange
  exHeader: 'Trocar',
  exNote:
    'As taxas não são reembolsadas, e a empresa não é responsável pela KOVA trocada. Por isso, confira as informações antes de solicitar.',
  exsKovaBalance: 'saldo {{coin}}',
  exSuccess: 'Troca concluída.',
  exCondition: 'O número de trocas KOVA deve ser maior que 1.',
  noDataFound: 'Nenhum dado encontrado',

  // Fingerprint and PIN
  sKovaBiometricsTT: 'Verificação da digital',
  sKovaBiometricsDes: 'Coloque o dedo no sensor para verificar.',
  sKovaBiometricsTry: 'Tente novamente',
  sKovaBiometricsRq: 'Confirme que é você para continuar a transação.',
  pincodeTitle: 'Proteja sua senha',
  pincodeReqTitle: 'Confirme sua senha',
  pincodeReqWr: 'As senhas não são iguais.',
  pincodeReqSc: 'Senha definida!',
  pincodeReqAg: 'Confirme sua senha.',
  pincodeEnterWr: 'Senha incorreta.',
  pincodeEnterReq: 'Digite a senha novamente para continuar.',
  pincodeChangeSc: 'Senha redefinida!',
  pincodeChangeOldTT: 'Digite a senha antiga novamente.',
  createNewPassword: 'Criar nova senha',
  createPassword: 'Criar senha',
  changePassword: 'Alterar senha',
  stPincodeBtnChange1: 'Alterar',
  Biomestrics: 'Biometria1',
  stPincodeEnterTT: 'Digite sua senha!',

  // Full history download and memo
  contentLoadTs: 'Taxa de 1ϟ para baixar todo o histórico de transações',
  Yes: 'Sim',
  No: 'Não',
  noteReminder: 'Máximo de 20 caracteres latinos ou 15 de outro tipo',
  Note: 'Nota',
  assetsHeader: 'Ativos',
  detailsTab: 'Detalhes',

  // Key file in the Download folder
  Save_File_Content:
    'O acesso ao armazenamento mudou conforme as políticas do Google, por isso a forma de guardar o certificado do Quandrel também muda. O certificado será salvo na pasta Download, e não no local padrão.',
  Success_Save_File_Content: 'O certificado foi salvo na sua pasta Download',

  // Lucky box and advertisement rewards
  'lucky-box-intro-1': 'Caixa surpresa',
  'lucky-box-intro-2': 'Assista ao anúncio e receba um presente.',
  'lucky-box-intro-3': 'Você pode receber um presente a cada 5 minutos.',
  'lucky-box-intro-4': '(Uma vez a cada 5 minutos por endereço IP)',
  'lucky-box-intro-3-ios':
    'Os Zibu recebidos no random box event só podem ser usados em jogos, para comprar ou melhorar vários itens.',
  'lucky-box-info-header-1': 'Presente',
  'lucky-box-info-header-2': 'Quantidade',
  'lucky-box-info-header-3': 'Chances',
  'watch-btn-text': 'Ver anúncio',
  congratulation: 'Parabéns',
  'get-item': 'Resgatar',
  'kova-rewarded-content': 'Você receberá {n} Gem de presente. \nVerifique um histórico de aKova',
  'score-rewarded-content':
    'Você receberá {n}  pontuação . No entanto, pontos adicionais serão adicionados depois que você atingir o comparecimento todos os dias',
  'land-rewarded-content': 'Você receberá 1 cupom Orbisfeld',
  'kyc-ad-popup-title': 'Junte 5 joias',
  'kyc-ad-popup-message':
    'Você precisa juntar 5 joias para poder fazer o KYC. Cada anúncio assistido rende 1 joia.',
  'earn-diamond': 'Ganhe diamantes',
  'full-jewels-collected':
    'Você juntou 5 joias. Agora pode fazer o KYC Action. Conclua o KYC e aproveite mais benefícios.',
  'action-kyc': 'KYC Action',

  // Land
  land: 'Land',
  Mail_Box: 'Mailbox',
  Inventory: 'Inventory',
  Quadkey: 'Quadkey',
  landStandard: 'Standard',
  landPremium: 'Premium',
  Upgrade: 'Melhorar',
  UserId: 'User ID',
  Standard: 'Standard',
  GPS: 'GPS',
  Hash: 'Hash',
  Latitude: 'Latitude (°)',
  Longitude: 'Longitude (°)',
  Check_All: 'Marcar tudo',
  Mail: 'Correio',
  Inform: 'Informações',
  Icon_Detail: 'Nomes dos ícones',
  Total_price: 'Total price',
  Availabel_purchase: 'Disponíveis',
  Purchase: 'Compra',
  Quantity: 'Quantidade',
  Payment: 'Pagamento',
  Type: 'Digite',
  Price: 'Preço',
  Before_purchase: 'Antes da compra',
  After_purchase: 'Depois da compra',
  Buy_Land_Successfully: 'Terreno comprado!',
  Buy_Land_Unsuccessfully: 'Não foi possível comprar o terreno!',
  Update_Land_Successfully: 'Terreno melhorado!',
  Not_Found_Land: 'Escolha um terreno!',
  Not_Enough_Quantity: 'A quantidade não confere!',
  Upgrade_Land_Failed: 'Erro, não foi possível melhorar. Tente mais tarde!',
  Pay_Kova_Failed: 'Erro, não foi possível pagar. Tente mais tarde!',
  Orbisfeld_On_Maintaining: 'O sistema está em manutenção.',
  Undefined_Errors: 'Erro, tente mais tarde!',
  This_Land_Is_Full: 'Este terreno está cheio',
  The_login_session_has_expired: 'A sessão de login expirou.',
  Err_upload_image: 'Não foi possível enviar a imagem! Tente mais tarde.',

  // Conditions and notes of identity verification
  '1ConditionsKyc': '1. Ter 5 joias e 110 ou mais pontos de presença.',
  '3ConditionsKyc':
    '2. Ter concluído 5 missões do Offerwall e recebido nelas 3.000 diamantes ou mais.',
  '1NotesKyc': '1. Cada pessoa só pode verificar uma conta pelo KYC.',
  '2NotesKyc':
    '2. O KYC Action é propriedade intelectual da equipe Quandrel, e quem o roubar responderá legalmente.',
  '3NotesKyc':
    '3. Só quem concluiu a verificação KYC pode fazer Trelping, transferir ativos e usar Tokenizing.',
  '4NotesKyc':
    '4. Se houver roubo de identidade ou várias contas, o uso da conta será restrito imediatamente.',

  // Invitation reward
  'invitation-reward-header': 'Convide 5 pessoas',
  'invitation-reward-title': 'Convide 5 pessoas para o Quandrel.',
  'invitation-reward-details':
    'Quando 5 usuários convidados por você concluírem o KYC, você receberá 1 share do Orbisfeld. O Orbisfeld é um ativo muito importante da plataforma Quandrel, que se prepara para o Metaverso.',
  'inviation-reward-note-1': 'Clique',
  'inviation-reward-note-2': 'aqui',
  'inviation-reward-note-3': 'para ver o método de verificação KYC.',

  // Re-registration, photo rules and other messages
  POINT: 'PONTO',
  Start: 'Começar',
  'step1Re-registerKyc': 'Se você errou na inscrição do KYC, pode se inscrever de novo.',
  'step2Re-registerKyc':
    'Primeiro, faça o gesto da imagem do passo 1 e tire uma foto. No passo 2, tire uma selfie segurando seu documento.',
  'step3Re-registerKyc':
    ' No passo 3, tire uma foto nítida do seu documento com nome, rosto e data de nascimento. A inscrição no KYC custa 15 Kova, descontados a cada nova inscrição, por isso preste atenção.',
  'Re-register': 'Refazer',
  Conditions_KYC: 'Condições para o KYC',
  Notes_KYC: 'Notas sobre KYC',
  title_Conditions_KYC: 'Uma das três condições a seguir deve ser satisfeita.',
  update_Successfully_30days: 'Atualizado. Você poderá atualizar de novo em 30 dias',
  size2Mega: 'Não é possível continuar porque a foto tem mais de 2 MB.',
  tryAfter1Minutes: 'Tente novamente em 1 minuto.',
  very_important: '*Muito importante',
  please_upload_photo:
    'Carregue uma foto do seu cartão de identificação com___START_HIGHLIGHT___foto, nome, data de nascimento e nacionalidade ___END_HIGHLIGHT___claro. ',
  'date_of_birth.': 'data de nascimento.',
  warning_KYC:
    'Se a foto, o nome, a data de nascimento e a nacionalidade não estiverem visíveis no seu documento, você não poderá obter a certificação KYC.',
  Step: 'Passo',
  Action: 'Gesto',
  lower_end: 'Linha de baixo',
  upper_end: 'Linha de cima',
  Invalid_password_format: 'Formato de senha inválido',
  get1Score: 'Você receberá mais 1 ponto',
  generate_key_failed: 'Não foi possível gerar a chave.',
  error_take_picture: 'Erro ao tirar a foto',
  wrong_userId_userEmail: 'ID ou e-mail do usuário incorreto',
  failed_Exchange: 'A troca falhou',
  exchangingKOVA_more_than_10: 'A quantidade de KOVA de troca deve ser superior a 10',
  exchangingKOVA_more_than: 'A quantidade de KOVA de troca deve ser superior a {{amount}}',

  // Reasons for a refused identity verification
  reason1: 'O rosto está borrado ou não aparece',
  reason2: 'O nome no documento de identidade e o nome registrado não correspondem',
  reason3:
    'A data de nascimento não pode ser encontrada no cartão de identificação. A data de nascimento deve ser exibida claramente. Se suas informações pessoais estiverem nos dois lados do cartão, certifique-se de tirar fotos dos dois lados. Porque a data de nascimento é muito importante.',
  reason4:
    'A nacionalidade no documento de identidade é diferente daquela em que você se registrou.',
  reason5: 'O sexo que você registrou é diferente do sexo na carteira de identidade.',
  reason6: 'O documento enviado é uma cópia em preto e branco ou não é um documento real.',
  reason7: 'O documento enviado não é válido. Use o passaporte para a verificação.',
  reason8:
    'O texto do documento é pequeno demais e não pode ser lido. Tire uma nova foto nítida e envie.',
  reason9: 'Tire uma selfie segurando seu documento. Seu rosto deve ser igual ao do documento.',
  reason10:
    'Tiraste a foto com máscara, chapéu ou óculos de sol. Tire tudo isso e faça outra foto.',
  reason11: 'Suas fotos estão borradas, escuras ou incompletas. Tire fotos nítidas.',
  reason12:
    'Siga o gesto da imagem da primeira tela. Os gestos incluem piscar um olho, contar nos dedos, abrir a boca e outros.',
  reason13:
    'A seu pedido, cancelamos a inscrição anterior no KYC e permitimos uma nova. Preste atenção ao se inscrever de novo.',
  reason14:
    'Você precisa fotografar os dois lados do documento. A data de nascimento no verso é muito importante, por isso tire uma foto nítida dela.',
  warning_RegisterKYC:
    'Você já se inscreveu no KYC uma vez, mas precisa se inscrever de novo pelos motivos a seguir.',
  Reason: 'Motivo',
  error_reason: 'Motivo não encontrado!',
  got_it: 'Entendi',
  Re_Register_KYC: 'Refazer KYC',

  // Notice lines and the wait before a new code
  Notice_Line1: 'Compartilhe o Quandrel com seus amigos',
  Notice_Line2: 'Registre seu tempo no Quandrel.',
  Notice_Line3: 'O tempo é tão precioso.',
  'otp-warning': 'Tente novamente em 4 minutos.',

  // Offer wall
  'offerwall-intro': 'Ganhe diamantes no evento Offerwall',
  'offerwall-title': 'Ganhe diamantes no evento Offerwall',
  'offerwall-event-detail':
    'Ao concluir as missões do Offerwall, você pode se inscrever no KYC imediatamente.',
  'offerwall-event-detail-1': '[Condições para o KYC]',
  'offerwall-event-detail-2': '1. Conclua 5 ou mais missões do Offerwall.',
  'offerwall-event-detail-3': '2. O total de diamantes recebidos deve ser de 3.000 ou mais',
  'offerwall-event-detail-4':
    '1 diamante = 1ϟ\n Depois da missão, os detalhes do prêmio aparecem no histórico de aKova.',

  // Land view and the photo-action notice
  Land_Count: 'Número de partes livres',
  Filter_of_View: 'Filtro de exibição',
  important_notice: 'Aviso importante',
  becareful: 'Preste atenção',
  contentNotice1: 'Você precisa fazer o mesmo gesto da próxima imagem.',
  contentNotice2: 'Se não fizer o gesto, você não poderá receber a verificação KYC.',

  // Exchange labels, land purchase confirmation and general errors
  Exchange: 'Trocar',
  Transform: 'Converter',
  Assets: 'Ativos',
  FROM: 'DE',
  TO: 'PARA',
  All: 'Tudo',
  text_here: 'Digite aqui',
  MAX: 'MAX',
  DAY: 'DIA',
  Buy_Land_Confirm: 'Quer comprar  {{quantity}} share(s)? ({{valuePrice}} {{unit}})',
  INFORMATION: 'INFORMAÇÕES',
  Coupon: 'Coupon',
  agree_KYC: 'Concordo em refazer o KYC. Serão descontados 15 Kova por isso.',
  agree: 'Concordo',
  check_network: 'Verifique a hora ou a rede do seu aparelho',
  mainnet_failed: 'Não foi possível criar a conta! Tente novamente.',
  error: 'Ocorreu um erro. Tente novamente!',
  '5_minutes': 'Isso leva cerca de 5 minutos. Tente mais tarde.',

  // One-sided or two-sided identity card
  titleChooseSide: 'Seu documento tem um lado ou dois?',
  choose1side: 'Um lado: passaporte',
  choose2side: 'Dois lados: identidade ou carteira de motorista',
  contentChooseSide:
    'Alguns documentos não trazem todas as informações importantes no mesmo lado. Se a foto, o nome, a data de nascimento e a nacionalidade estiverem nos dois lados, escolha dois lados.',

  // Attendance stamp book and advertisement rewards
  successfully_one:
    'Você acabou de receber 1 ponto de participação. \n total de pontos de participação adicionados será',
  successfully_two:
    'pontos. \nOs pontos recompensados \u200b\u200bserão adicionados quando você presença',
  Fullfill_stampbook: 'Complete a cartela de carimbos e ganhe pontos de presença.',
  clicking_advertisement: 'Para ver um anúncio, toque no botão de anúncios da cartela de carimbos.',
  Ads_may_not1:
    'Os anúncios podem não funcionar em regiões ou países onde não são permitidos. Por isso, pode acontecer de um anúncio ser visto por inteiro e não render prêmio por falha do anunciante.',
  full_advertisement1:
    'Ao ver todos os anúncios, você ganha 1 carimbo. Com 20 carimbos, ganha 1 ponto de presença. Você pode ganhar no máximo 10 pontos de presença por dia.',
  messChangeEarn:
    'O prêmio do anúncio não chegou do servidor do anunciante. Se ele não chegar, os prêmios dos anúncios podem diminuir. Espere até que tudo volte ao normal.',
  anotherDevice:
    'Outro aparelho está vendo um anúncio com o mesmo IP. Tente novamente em alguns minutos.',
  You_have_just: 'Você acabou de receber 1 aKova.',
  Watch_more: 'Assista a mais para ganhar mais aKovas.',
  Ad_banner: 'Ganhe 24ϟ todos os dias',
  Watch_ads: 'Assista aos anúncios e junte os pedaços de jewel.',
  Getting_enough: 'Quando completar um jewel, você recebe 1 aKova.',
  Ads_may_not_activated:
    'A função de ver anúncios pode não funcionar em áreas não permitidas. Os utilizadores podem ganhar no máximo 24 aKova por dia com os anúncios de Jewel.',
  full_advertisement_video:
    'Ao ver um vídeo publicitário inteiro, você ganha 1 pedaço de jewel. Assistindo 12 vezes, recebe 1 aKova.',
  img_too_large: 'A imagem é grande demais',

  // Account deletion and the phone-number notice
  deletion_account: 'Excluir conta',
  deletion_account_detail:
    'Se você escolher excluir, sua conta será apagada para sempre. Nenhum dado poderá ser recuperado depois, e a responsabilidade é de quem exclui. Tem certeza de que deseja excluir?',
  'optional-info': 'Informações opcionais da conta',
  home_info_nonkyc:
    'Antes de usar as funções de transferência e troca da Quandrel Wallet, talvez seja preciso verificar seu número de telefone.\n\nUm número de telefone só pode ser usado para uma conta.\n\nSeu número verificado é guardado com criptografia de mão única e usado apenas para detectar duplicidades.',

  // Texts that only some languages have
  're-login-msg': 'Token inválido. Por favor faça login novamente!',
  Token_Expired: 'A sessão de login expirou',
  Conditions_for_KYC: 'Condições para KYC Verificação',
  Notes_on_KYC: 'Notas sobre KYC',
  conditions: 'Uma das três condições a seguir deve ser satisfeita.',
  'Re-register KYC': 'Registre novamente KYC',
  server_under_maintenance: 'O servidor está em manutenção, volte mais tarde!',
  kycHands: {
    1: 'Levante dois dedos em V ao lado da cabeça.',
    2: 'Levante a mão aberta ao lado da cabeça, com os dedos separados.',
    3: 'Faça sinal de positivo com o polegar ao lado da cabeça.',
    4: 'Forme um anel com o polegar e o indicador e estique os outros dedos.',
    5: 'Toque a bochecha com o indicador.',
    6: 'Coloque a palma da mão no topo da cabeça.',
    7: 'Levante o punho com o braço dobrado, como se mostrasse os músculos.',
    8: 'Estique o polegar e o mindinho e dobre os outros dedos.',
    9: 'Coloque a mão esticada junto à orelha, como se escutasse.',
    10: 'Aponte para cima com o indicador ao lado da cabeça.',
    11: 'Levante três dedos ao lado da cabeça, com o polegar e o mindinho dobrados.',
    12: 'Coloque a mão esticada na testa, como em uma continência.',
    13: 'Coloque a palma da mão no peito.',
    14: 'Levante dois dedos em V atrás da cabeça.',
    15: 'Levante quatro dedos ao lado da cabeça, com o polegar dobrado.',
    16: 'Apoie o queixo no punho.',
    17: 'Levante o polegar, o indicador e o dedo médio ao lado da cabeça.',
    18: 'Forme um L com o polegar e o indicador ao lado da cabeça.',
    19: 'Coloque a mão esticada abaixo do queixo, com a palma para baixo.',
    20: 'Levante só o mindinho ao lado da cabeça.',
    21: 'Faça sinal de negativo com o polegar ao lado da cabeça.',
    22: 'Aponte para o lado com o polegar.',
    23: 'Coloque a mão na parte de trás da cabeça.',
    24: 'Afaste um pouco o polegar do indicador, como se mostrasse algo pequeno.',
    25: 'Passe a mão pela frente do peito e coloque-a no outro ombro.',
    26: 'Passe o braço por cima da cabeça e toque o outro lado.',
    27: 'Coloque o punho na testa.',
    28: 'Cruze o indicador e o dedo médio ao lado da cabeça.',
    29: 'Estenda a mão aberta ao seu lado, com a palma para cima.',
    30: 'Toque o queixo com o indicador.',
    31: 'Levante o braço com a mão esticada, como para fazer uma pergunta.',
    32: 'Coloque o punho no peito.',
    33: 'Levante a mão aberta atrás da cabeça, com os dedos separados.',
  },
  kycFaces: {
    wink: 'Pisque um olho.',
    surprised: 'Abra bem a boca e os olhos.',
    teeth: 'Sorria mostrando os dentes.',
    tongue: 'Mostre a língua.',
    puffed: 'Encha as bochechas de ar.',
    asleep: 'Feche os olhos.',
    stern: 'Franza a testa.',
    laughing: 'Ria com os olhos fechados.',
    aside: 'Olhe para o lado.',
    kiss: 'Faça um bico, como para dar um beijo.',
    winkLaughing: 'Ria com um olho fechado.',
    calm: 'Sorria de leve.',
  },

  spoken: {
    page: 'Página {{page}}',
    more: 'Mais',
    less: 'Menos',
    refresh: 'Atualizar {{name}}',
    refreshList: 'Atualizar a lista',
    refreshHistory: 'Atualizar o histórico',
    refreshLand: 'Atualizar a lista dos seus terrenos',
    wholeHistory: 'Baixar todo o histórico',
    takePhoto: 'Tirar a foto',
    toGame: 'Voltar ao jogo',
    toMainPages: 'Abrir as páginas principais',
    mapType: 'Tipo de mapa',
    mapStart: 'Voltar ao ponto de partida',
    showTiles: 'Mostrar os lotes',
    showWorld: 'Mostrar o mundo',
    color: 'Cor {{number}}',
    upgradeHome: 'Melhorar sua casa',
    raiseAbilities: 'Melhorar suas habilidades',
    aboutRank: 'Sobre sua classificação',
    aboutLevel: 'Sobre seu nível',
    aboutZibu: 'Sobre Zibu',
    getEnergy: 'Obter energia',
    getSpins: 'Obter mais giros',
    energyRoom: 'Espaço para {{energy}} de energia',
    startsLeft: 'Mais {{number}} hoje',
    condition: 'Condição',
    wornOut: 'desgastado',
    claim: 'Resgatar {{reward}}',
  },

  orders: {
    title: 'Talvez esta transação tenha sido feita',
    explanation: 'Nenhuma resposta chegou. O app continua perguntando e dirá o resultado.',
    warning: 'Até lá, não envie de outra forma.',
    notMade: 'A transação não foi feita.',
    again: 'Você pode enviá-la de novo.',
    noRoom:
      'Seu celular não conseguiu salvar isto, então nada foi enviado. Talvez não haja espaço livre.',
  },
  registration: {
    otherPassword:
      'Este ID já está em uso. Se ele é seu, digite a senha que você escolheu primeiro.',
  },
  keys: {
    isBackedUp: 'Você salvou o arquivo de chave fora deste celular?',
    typePassword:
      'Desde que sua senha foi redefinida, este celular não entra mais sozinho na sua conta. Digite sua senha.',
    thenNewKeys:
      'Depois de entrar, obtenha novas chaves no seu perfil. Aí este celular volta a entrar sozinho na sua conta.',
    isLocked: 'Sua senha foi redefinida, e sua chave privada não serve mais para entrar.',
    pressForNew: 'Para ter uma nova, toque em “{{button}}”.',
    unfinished:
      'Suas novas chaves ainda não estão prontas. Toque em “{{button}}” de novo: você não paga duas vezes.',
    lostPhone:
      'Para bloquear o acesso de um celular perdido, redefina a senha por e-mail: alterá-la aqui não basta.',
  },
  profile: {
    registered: 'Cadastro',
  },
  verification: {
    meaning:
      'O KYC é a verificação da sua identidade. Ele libera a presença diária, os terrenos e os convites.',
    way: 'Verifique um e-mail em “{{profile}}” e depois toque em “{{verify}}”.',
    verified: 'Sua identidade foi verificada. Todas as páginas do Velmora estão abertas para você.',
    refused: 'Não foi possível verificar sua identidade. Veja o motivo e tire novas fotos.',
  },
  camera: {
    refused: 'O Velmora precisa da câmera para estas fotos. Permita o uso e tente novamente.',
    missing: 'A câmera não inicia. Feche outros apps que a usam e tente novamente.',
  },
  withdrawal: {
    title: 'Retirar as fotos',
    arrived: 'Suas fotos chegaram. O resultado vem por e-mail.',
    untilThen:
      'Até lá você pode retirá-las. Se fizer isso, nós as apagamos na hora. Para verificar sua identidade depois, você tira novas fotos e espera de novo.',
    question: 'Suas fotos serão apagadas. Quer retirá-las?',
  },
  assets: {
    sKova: 'Dos seus Trelpings, para enviar',
    aKova: 'Dos anúncios',
    bKova: 'Sem envio nem troca',
    lKova: 'Para comprar terrenos',
    gKova: 'Para o jogo: vira Zibu',
    rKova: 'Da nossa equipe',
    cKova: 'Para enviar e para o Tokenizing',
    zibu: 'Compra giros e energia no jogo',
    Dorvik: 'A moeda de outro app',
    Land: 'Sua lKova, para comprar terrenos',
  },
  transfer: {
    unverifiedReceiver: 'Esta pessoa precisa verificar a identidade antes de poder receber sKova.',
  },
  exchange: {
    noWayBack: 'Você não pode trocar cKova de volta por sKova.',
  },
  tokenizing: {
    meaning:
      'O Tokenizing envia KOVA para uma carteira sua fora do Velmora. Ele usa cKova, então troque antes os outros tipos por cKova. Você não pode trocar cKova de volta por sKova. O que é enviado a um endereço errado se perde.',
  },
  trelping: {
    meaning: 'Um Trelping transforma o que você ganhou por hora em sKova, que você pode enviar.',
    failed: 'Falhou. Você pode solicitar de novo no dia seguinte.',
  },
  emptyHistory: {
    fromNow: 'Este celular mostra as transações a partir de agora.',
    earlier: 'Para ver as anteriores, toque em “{{all}}”. Há uma taxa.',
  },
  landPurchase: {
    buy: 'Comprar',
    oldList: 'O terreno é seu, mas não foi possível atualizar a lista dos seus terrenos.',
  },
  upgrade: {
    succeeded: 'A melhoria deu certo',
    failed: 'A melhoria falhou',
  },
};

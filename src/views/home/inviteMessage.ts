import { APP_NAME } from '@/config/textConstants';

export interface ReferralInvite {
  title: string;
  message: string;
}

/** What stands before the code, between the code and the link, and after the link. The code is the user's ID. */
type Wording = readonly [opening: string, bridge: string, closing: string];

const WORDINGS: Readonly<Record<string, Wording>> = {
  ko: ['Velmora에서 함께해요! 제 ID는 ', '입니다. 이 링크로 계정을 만드세요: ', '\n곧 만나요!'],
  vi: [
    'Hãy cùng tôi tham gia Velmora! Ở đó tôi là ',
    '. Hãy tạo tài khoản qua liên kết này: ',
    '\nHẹn gặp lại bạn!',
  ],
  zh: ['和我一起玩 Velmora 吧！我的 ID 是 ', '。请用这个链接注册账号：', '\n我们那里见！'],
  id: [
    'Ayo bergabung dengan saya di Velmora! ID saya di sana ',
    '. Buat akunmu lewat tautan ini: ',
    '\nSampai jumpa di sana!',
  ],
  es: [
    '¡Únete a mí en Velmora! Allí soy ',
    '. Crea tu cuenta con este enlace: ',
    '\n¡Nos vemos allí!',
  ],
};

const ENGLISH: Wording = [
  'Join me on Velmora! I’m ',
  ' there. Create your account by this link: ',
  '\nSee you there!',
];

/** The text that invites a friend. `linkBase` must not end in a slash. */
export function buildInviteMessage(
  language: string,
  referralCode: string,
  linkBase: string,
): ReferralInvite {
  const [opening, bridge, closing] = WORDINGS[language] ?? ENGLISH;
  const link = `${linkBase}/${referralCode}`;
  return { title: APP_NAME, message: opening + referralCode + bridge + link + closing };
}

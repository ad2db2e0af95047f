import { COMPANY_NAME } from '@/config/textConstants';

export interface ReferralInvite {
  title: string;
  message: string;
}

/** What stands before the code, between the code and the link, and after the link. */
type Wording = readonly [opening: string, bridge: string, closing: string];

const WORDINGS: Readonly<Record<string, Wording>> = {
  ko: ['Quandrel에서 함께해요! 제 추천 코드는 ', '입니다. 여기에서 시작하세요: ', '\n곧 만나요!'],
  vi: [
    'Hãy cùng tôi tham gia Quandrel! Mã giới thiệu của tôi là ',
    '. Bắt đầu tại đây: ',
    '\nHẹn gặp lại bạn!',
  ],
  zh: ['和我一起加入 Quandrel 吧！我的推荐码是 ', '。从这里开始：', '\n我们那里见！'],
  id: [
    'Ayo bergabung dengan saya di Quandrel! Kode referral saya ',
    '. Mulai di sini: ',
    '\nSampai jumpa di sana!',
  ],
  es: [
    '¡Únete a mí en Quandrel! Mi código de invitación es ',
    '. Empieza aquí: ',
    '\n¡Nos vemos allí!',
  ],
};

const ENGLISH: Wording = [
  'Join me on Quandrel! My invitation code is ',
  '. Start here: ',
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
  return { title: COMPANY_NAME, message: opening + referralCode + bridge + link + closing };
}

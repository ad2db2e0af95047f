import { CODE_UNVERIFIED_RECEIVER } from '@/api/contract/accountRoutes';
import { refusalCodeOf } from '@/api/failures';
import type { ByLanguage } from '@/config/languages';
import { featureTexts } from '@/locales/featureTexts';

export const UNVERIFIED_RECEIVER_TEXTS: ByLanguage<string> = {
  ar: 'على هذا الصديق التحقق من هويته أولًا ليتمكن من استلام sKova.',
  de: 'Diese Person muss erst ihre Identität bestätigen, bevor sie sKova bekommen kann.',
  en: 'This friend has to verify their identity before they can get sKova.',
  es: 'Esta persona tiene que verificar su identidad antes de poder recibir sKova.',
  fa: 'این دوست باید اول هویت خود را تأیید کند تا بتواند sKova بگیرد.',
  fr: 'Cette personne doit d’abord vérifier son identité pour pouvoir recevoir des sKova.',
  hi: 'sKova पाने के लिए इस दोस्त को पहले अपनी पहचान सत्यापित करनी होगी।',
  id: 'Teman ini harus memverifikasi identitasnya dulu sebelum bisa menerima sKova.',
  ja: 'この方がsKovaを受け取るには、先に本人確認を済ませる必要があります。',
  ko: '이 친구가 sKova를 받으려면 먼저 본인 인증을 마쳐야 합니다.',
  my: 'ဤသူငယ်ချင်းသည် အထောက်အထား စိစစ်ပြီးမှ sKova လက်ခံနိုင်ပါမည်။',
  ne: 'sKova पाउन यो साथीले पहिले आफ्नो पहिचान प्रमाणित गर्नुपर्छ।',
  pt: 'Esta pessoa precisa verificar a identidade antes de poder receber sKova.',
  ru: 'Чтобы получать sKova, этому человеку нужно сначала подтвердить личность.',
  th: 'เพื่อนคนนี้ต้องยืนยันตัวตนก่อนจึงจะรับ sKova ได้',
  tl: 'Kailangan munang i-verify ng kaibigang ito ang pagkakakilanlan niya para makatanggap ng sKova.',
  tr: 'Bu arkadaşınızın sKova alabilmesi için önce kimliğini doğrulaması gerekiyor.',
  ur: 'اس دوست کو sKova لینے سے پہلے اپنی شناخت کی تصدیق کرنی ہوگی۔',
  vi: 'Người bạn này cần xác minh danh tính trước khi có thể nhận sKova.',
  zh: '这位好友需要先完成身份验证，才能接收sKova。',
  zh_TW: '這位好友需要先完成身份驗證，才能接收sKova。',
};

/** What to tell the user if the services refused for this reason. Undefined after any other failure. */
export const unverifiedReceiverText = (error: unknown): string | undefined =>
  refusalCodeOf(error) === CODE_UNVERIFIED_RECEIVER
    ? featureTexts(UNVERIFIED_RECEIVER_TEXTS)
    : undefined;

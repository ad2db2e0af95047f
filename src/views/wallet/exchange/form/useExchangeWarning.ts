import type { ByLanguage } from '@/config/languages';
import { useFeatureTexts } from '@/locales/featureTexts';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { ASSET_MEANINGS } from '@/views/wallet/assets/assetMeanings';
import { SHOWN_ONLY } from './exchangeOptions';

export const NO_WAY_BACK: ByLanguage<string> = {
  ar: 'لا يمكن استبدال cKova بـ sKova من جديد.',
  de: 'Von cKova führt kein Weg zurück zu sKova.',
  en: 'No way leads back from cKova to sKova.',
  es: 'De cKova no se vuelve a sKova.',
  fa: 'دیگر نمی‌توان cKova را به sKova برگرداند.',
  fr: 'Aucun retour de cKova vers sKova n’est possible.',
  hi: 'cKova से वापस sKova नहीं बनता।',
  id: 'cKova tidak bisa kembali menjadi sKova.',
  ja: 'cKovaをsKovaに戻すことはできません。',
  ko: 'cKova를 다시 sKova로 바꿀 수는 없습니다.',
  my: 'cKova မှ sKova သို့ ပြန်လဲ၍ မရပါ။',
  ne: 'cKova लाई फेरि sKova बनाउन सकिँदैन।',
  pt: 'A cKova não volta a ser sKova.',
  ru: 'Обменять cKova обратно на sKova нельзя.',
  th: 'cKova แลกกลับเป็น sKova ไม่ได้',
  tl: 'Hindi na maibabalik sa sKova ang cKova.',
  tr: 'cKova yeniden sKova olmaz.',
  ur: 'آپ کا cKova واپس sKova نہیں بنے گا۔',
  vi: 'cKova không đổi ngược lại thành sKova.',
  zh: 'cKova无法再转换回sKova。',
  zh_TW: 'cKova無法再轉換回sKova。',
};

/** What the user has to know before exchanging this pair. */
export function useExchangeWarning({ from, to }: Pair<ExchangeKind>): string | undefined {
  const meanings = useFeatureTexts(ASSET_MEANINGS);
  const noWayBack = useFeatureTexts(NO_WAY_BACK);
  if (from === SHOWN_ONLY) return meanings[SHOWN_ONLY];
  return from === 'sKova' && to === 'cKova' ? noWayBack : undefined;
}

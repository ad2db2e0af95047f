import type { ByLanguage } from '@/config/languages';

interface UpgradeTexts {
  succeeded: string;
  failed: string;
}

/** How the upgrade of an item has ended. */
export const UPGRADE_TEXTS: ByLanguage<UpgradeTexts> = {
  ar: { succeeded: 'نجحت الترقية', failed: 'فشلت الترقية' },
  de: { succeeded: 'Das Upgrade ist gelungen', failed: 'Das Upgrade ist misslungen' },
  en: { succeeded: 'The upgrade has succeeded', failed: 'The upgrade has failed' },
  es: { succeeded: 'La mejora ha salido bien', failed: 'La mejora ha fallado' },
  fa: { succeeded: 'ارتقا موفق بود', failed: 'ارتقا ناموفق بود' },
  fr: { succeeded: 'L’amélioration a réussi', failed: 'L’amélioration a échoué' },
  hi: { succeeded: 'अपग्रेड सफल रहा', failed: 'अपग्रेड नाकाम रहा' },
  id: { succeeded: 'Upgrade berhasil', failed: 'Upgrade gagal' },
  ja: { succeeded: 'アップグレード成功', failed: 'アップグレード失敗' },
  ko: { succeeded: '업그레이드 성공', failed: '업그레이드 실패' },
  my: { succeeded: 'အဆင့်မြှင့်ခြင်း အောင်မြင်သည်', failed: 'အဆင့်မြှင့်ခြင်း မအောင်မြင်ပါ' },
  ne: { succeeded: 'स्तरवृद्धि सफल भयो', failed: 'स्तरवृद्धि असफल भयो' },
  pt: { succeeded: 'A melhoria deu certo', failed: 'A melhoria falhou' },
  ru: { succeeded: 'Улучшение удалось', failed: 'Улучшение не удалось' },
  th: { succeeded: 'อัปเกรดสำเร็จ', failed: 'อัปเกรดไม่สำเร็จ' },
  tl: { succeeded: 'Nagtagumpay ang upgrade', failed: 'Hindi nagtagumpay ang upgrade' },
  tr: { succeeded: 'Yükseltme başarılı', failed: 'Yükseltme başarısız' },
  ur: { succeeded: 'اپ گریڈ کامیاب رہا', failed: 'اپ گریڈ ناکام رہا' },
  vi: { succeeded: 'Nâng cấp thành công', failed: 'Nâng cấp thất bại' },
  zh: { succeeded: '升级成功', failed: '升级失败' },
  zh_TW: { succeeded: '升級成功', failed: '升級失敗' },
};

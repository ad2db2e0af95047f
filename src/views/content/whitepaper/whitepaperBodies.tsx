import { SectionSpinner } from '@/components/LoadingSpinner';
import { lazyScreen } from '@/components/lazyScreen';
import { WhitepaperBody } from './WhitepaperBody';
import type { WhitepaperText } from './whitepaperText';

/** Draws a text that loads when it is first needed. */
const bodyOf = (load: () => Promise<WhitepaperText>) =>
  lazyScreen<{ activePicker: number }>(async () => {
    const text = await load();
    return { default: (chapter) => <WhitepaperBody text={text} {...chapter} /> };
  }, SectionSpinner);

const WhitepaperBodyEn = bodyOf(() => import('./texts/en').then(({ en }) => en));
const WhitepaperBodyKo = bodyOf(() => import('./texts/ko').then(({ ko }) => ko));
const WhitepaperBodyVi = bodyOf(() => import('./texts/vi').then(({ vi }) => vi));

/** The whitepaper is written in three languages. All others get the English one. */
export function bodyIn(language: string) {
  if (language === 'ko') return WhitepaperBodyKo;
  return language === 'vi' ? WhitepaperBodyVi : WhitepaperBodyEn;
}

import { useEffect } from 'react';
import { announce } from '@/platform/announce';
import { AppText, type AppTextProps } from './AppText';
import { spokenText, wordsOf } from './spokenText';

/** A text that brings news: screen readers tell it as soon as it appears or changes. */
export function AnnouncedText(text: AppTextProps) {
  const news = text.accessibilityLabel ?? spokenText(text.children) ?? wordsOf(text.children);
  useEffect(() => {
    if (news) announce(news);
  }, [news]);
  return <AppText {...text} />;
}

import type { Page } from '@playwright/test';
import { enTranslations } from '@/locales/en';

/** Keys that can't be taken for a text of the app. */
const KEYS = Object.keys(enTranslations).filter((key) => /[_-]/.test(key));

/** Runs in the page, so it can use nothing from outside. */
function findFaults(keys: readonly string[]): string[] {
  const faults = new Set<string>();
  /** Only these scripts break lines at blanks alone. */
  const LONG_WORDS = /[\p{Script=Latin}\p{Script=Cyrillic}]{8,}/gu;
  const texts: { words: string; place: DOMRect; box: Element }[] = [];

  /** The part of a text that its surroundings let show; nothing if the user has to scroll to it. */
  const reach = (box: Element, place: DOMRect) => {
    // What an ellipsis stands for.
    let isCut =
      getComputedStyle(box).overflowX === 'hidden' && box.scrollWidth > box.clientWidth + 1;
    for (let around: Element | null = box; around; around = around.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(around);
      const frame = around.getBoundingClientRect();
      // The blank at which a line was broken hangs out of it.
      const isBeside = place.left < frame.left - 6 || place.right > frame.right + 6;
      const isBelow = place.top < frame.top - 2 || place.bottom > frame.bottom + 2;
      const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
      if ((isBeside && scrolls(overflowX)) || (isBelow && scrolls(overflowY))) return undefined;
      if ((isBeside && overflowX === 'hidden') || (isBelow && overflowY === 'hidden')) isCut = true;
    }
    return { isCut };
  };

  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const box = node.parentElement;
    const words = node.textContent?.trim();
    if (!box || !words || box.closest('script, style, noscript, [aria-hidden="true"]')) continue;
    if (!box.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const range = document.createRange();
    range.selectNodeContents(node);
    const place = range.getBoundingClientRect();
    if (place.width === 0 || place.bottom < 0 || place.top > innerHeight) continue;
    const reached = reach(box, place);
    if (!reached) continue;
    if (reached.isCut) faults.add(`cut off: ${words}`);
    else if (place.left < -1 || place.right > innerWidth + 1) faults.add(`outside: ${words}`);
    if (keys.includes(words)) faults.add(`a key: ${words}`);
    for (const word of words.match(LONG_WORDS) ?? []) {
      const start = node.textContent?.indexOf(word) ?? 0;
      range.setStart(node, start);
      range.setEnd(node, start + word.length);
      const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
      if (lines.size > 1) faults.add(`broken: ${word}`);
    }
    const isFromRight = getComputedStyle(box).direction === 'rtl';
    // In the list of languages, each name stands in English first.
    const isArabic = /\p{Script=Arabic}/u.test(words) && !/^\w+ \(/.test(words);
    if (isArabic && !isFromRight) faults.add(`from the left: ${words}`);
    texts.push({ words, place, box });
  }

  // Two texts overlap if both can be seen where they meet.
  texts.forEach((one, index) => {
    for (const other of texts.slice(index + 1)) {
      const left = Math.max(one.place.left, other.place.left);
      const right = Math.min(one.place.right, other.place.right);
      const top = Math.max(one.place.top, other.place.top);
      const bottom = Math.min(one.place.bottom, other.place.bottom);
      if (right - left < 4 || bottom - top < 6) continue;
      if (one.box.contains(other.box) || other.box.contains(one.box)) continue;
      const here = document.elementsFromPoint((left + right) / 2, (top + bottom) / 2);
      const [first, last] = [here.indexOf(one.box), here.indexOf(other.box)].sort((a, b) => a - b);
      if (first === undefined || last === undefined || first < 0) continue;
      const isCovered = here.slice(first, last).some((element) => {
        const colour = getComputedStyle(element).backgroundColor;
        return !/rgba\(.*, 0(\.\d+)?\)|transparent/.test(colour);
      });
      if (!isCovered) faults.add(`overlap: ${one.words} | ${other.words}`);
    }
  });
  return [...faults];
}

/** Runs in the page. Waits until its texts have changed since the last time, and then stand still. */
async function waitForTexts(): Promise<void> {
  const inSight = (selector: string) =>
    [...document.querySelectorAll(selector)].filter((element) => element.checkVisibility());
  const seen = () =>
    inSight('[dir="auto"], input')
      .map((text) => {
        const { x, y, width } = text.getBoundingClientRect();
        // The figures of a countdown change all the time.
        return [x, y, width, text.textContent?.replace(/\d/g, '')].join();
      })
      .join();
  const last = document.body.dataset.seen;
  let now = seen();
  for (let still = 0, attempts = 0; still < 2 && attempts < 40; attempts += 1) {
    await new Promise((resolve) => setTimeout(resolve, 80));
    const before = now;
    now = seen();
    // A bar with a value shows a rank or a level, nothing that loads.
    const isBusy = inSight('[role="progressbar"]:not([aria-valuenow])').length > 0;
    still = now === before && now !== last && !isBusy ? still + 1 : 0;
  }
  document.body.dataset.seen = now;
}

/**
 * The texts on the page that are cut off or broken within a word, lie outside of it or over each other, or are
 * bare keys.
 */
export async function textFaults(page: Page): Promise<string[]> {
  await page.evaluate(waitForTexts);
  return page.evaluate(findFaults, KEYS);
}

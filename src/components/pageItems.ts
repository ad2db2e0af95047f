const ELLIPSIS = '…';
/** An empty place: takes that of the ellipsis where no pages are left out. */
export const SPACER = '';

type PageItem = number | typeof ELLIPSIS | typeof SPACER;

const pagesFrom = (first: number, count: number): number[] =>
  Array.from({ length: count }, (_, index) => first + index);

export const pageRange = (count: number): number[] => pagesFrom(1, Math.max(count, 1));

/** The buttons of a page bar that shows `size` page numbers at most. The last page always has one. */
export function pageItems(pages: number, size: number, current: number): PageItem[] {
  if (pages <= size) return pageRange(pages);
  const run = size - 1;
  if (current >= run && current + 3 >= pages) {
    return [...pagesFrom(pages - run, run), SPACER, pages];
  }
  const first = current < run ? 1 : current - run + 3;
  return [...pagesFrom(first, run), ELLIPSIS, pages];
}

/** A day's steps are counted in sections, and each full one can be claimed. */
export const STEPS_PER_SECTION = 500;
export const SECTIONS_PER_DAY = 24;

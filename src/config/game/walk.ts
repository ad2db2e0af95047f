/** A day's steps are claimed by the section. */
export const STEPS_PER_SECTION = 500;
export const SECTIONS_PER_DAY = 24;

import { expect, type Locator } from '@playwright/test';

const BUTTONS = [
  ...['button', 'link', 'tab', 'menuitem', 'radio', 'checkbox', 'switch'].map(
    (role) => `[role=${role}]`,
  ),
  'button',
  'a[href]',
  'input',
].join();

/** Runs in the page, so it can use nothing from outside. */
function findOutOfReach(area: Element, buttons: string): string[] {
  /** Moves only what a finger can move. A script could also scroll to what is cut off for good. */
  const scrollTo = (button: Element) => {
    for (let around = button.parentElement; around; around = around.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(around);
      const frame = around.getBoundingClientRect();
      const place = button.getBoundingClientRect();
      const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
      if (scrolls(overflowX))
        around.scrollLeft += place.left + place.width / 2 - frame.left - frame.width / 2;
      if (scrolls(overflowY))
        around.scrollTop += place.top + place.height / 2 - frame.top - frame.height / 2;
    }
  };

  /** A picture may lie over one side of a button, but nothing over its upper or lower part. */
  const isInSight = (button: Element) => {
    const { left, top, width, height } = button.getBoundingClientRect();
    const isHit = (across: number, down: number) =>
      button.contains(document.elementFromPoint(left + across * width, top + down * height));
    return [0.2, 0.5, 0.8].every(
      (down) => [0.25, 0.5, 0.75].filter((across) => isHit(across, down)).length > 1,
    );
  };

  const isOutOfReach = (button: HTMLElement) => {
    const { pointerEvents } = button.style;
    // A disabled button lets presses through, but has to be in sight too. The others stay as they are: a
    // screen that has just opened lets all presses through, and is looked at again a moment later.
    if (button.matches(':disabled, [aria-disabled=true]'))
      button.style.setProperty('pointer-events', 'auto', 'important');
    scrollTo(button);
    const isFound = isInSight(button);
    button.style.pointerEvents = pointerEvents;
    return !isFound;
  };

  return [...area.querySelectorAll<HTMLElement>(buttons)]
    .filter((button) => !button.closest('[inert], [aria-hidden=true]'))
    .filter((button) => button.checkVisibility({ visibilityProperty: true }))
    .filter(isOutOfReach)
    .map((button) => button.ariaLabel ?? button.textContent ?? '');
}

/** Whatever can be pressed in this area is in sight, or comes there when the user scrolls. */
export const expectInReach = (area: Locator) =>
  expect.poll(() => area.evaluate(findOutOfReach, BUTTONS)).toEqual([]);

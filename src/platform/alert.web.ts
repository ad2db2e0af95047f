/*
 * Builds a modal dialog from plain DOM elements with inline styles, outside of React.
 * `showBlockingAlert` assembles the card, starts to hold back Escape and then opens the dialog. A
 * click on the button undoes all of this before it runs `onPress`.
 */
import {
  colors,
  controlSize,
  fontFamily,
  fontSize,
  fontWeight,
  radius,
  spacing,
} from '@/config/theme';
import type { BlockingAlert } from './alert';

export type { BlockingAlert };

const px = (size: number) => `${size}px`;

/**
 * The sizes and the border of `layer` override the browser's own for a dialog, so that its
 * backdrop colour covers the whole window.
 */
const STYLES = {
  layer: {
    display: 'grid',
    placeItems: 'center',
    boxSizing: 'border-box',
    width: '100%',
    height: '100%',
    maxWidth: 'none',
    maxHeight: 'none',
    border: '0',
    padding: px(spacing.section),
    background: colors.backdrop,
    fontFamily: `${fontFamily}, system-ui, sans-serif`,
  },
  card: {
    boxSizing: 'border-box',
    width: '100%',
    maxWidth: px(340),
    padding: px(spacing.section),
    borderRadius: px(radius.card),
    background: colors.card,
    color: colors.text,
    textAlign: 'center',
  },
  title: { margin: '0', fontSize: px(fontSize.heading), fontWeight: fontWeight.strong },
  message: {
    margin: `${px(spacing.small)} 0 ${px(spacing.section)}`,
    fontSize: px(fontSize.body),
    lineHeight: '1.5',
    color: colors.quiet,
  },
  button: {
    width: '100%',
    minHeight: px(controlSize.button),
    border: '0',
    borderRadius: px(radius.control),
    background: colors.action,
    color: colors.onAction,
    font: `${fontWeight.strong} ${px(fontSize.body)} ${fontFamily}, system-ui, sans-serif`,
    textTransform: 'uppercase',
    cursor: 'pointer',
    // The only button always has the focus.
    outline: 'none',
  },
} satisfies Record<string, Partial<CSSStyleDeclaration>>;

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: Partial<CSSStyleDeclaration>,
  ...content: (string | Node)[]
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag);
  Object.assign(made.style, style);
  // Strings become text nodes, so markup in a title or message shows as typed.
  made.append(...content);
  return made;
}

/** Escape would close the dialog, and the app below would take it for the back key. */
function keepKey(event: KeyboardEvent): void {
  if (event.key !== 'Escape') return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

/**
 * Shows an alert that closes only by its button. The browser keeps the dialog on top, and the focus
 * in it.
 */
export function showBlockingAlert({ title, message, button }: BlockingAlert): void {
  const heading = element('h1', STYLES.title, title);
  const text = element('p', STYLES.message, message);
  const confirm = element('button', STYLES.button, button.text);
  const layer = element(
    'dialog',
    STYLES.layer,
    element('div', STYLES.card, heading, text, confirm),
  );
  layer.role = 'alertdialog';
  layer.dir = 'auto';
  layer.ariaLabel = title;
  layer.ariaDescription = message;

  const open = new AbortController();
  // Capturing on `window` comes before the listeners further down, so this also stops the Escape
  // `keyup` that `browserBack.ts` dispatches on `document`.
  const everyKey = { capture: true, signal: open.signal };
  window.addEventListener('keydown', keepKey, everyKey);
  window.addEventListener('keyup', keepKey, everyKey);
  // A request to close can also come without a key event, such as Android's back gesture.
  layer.addEventListener('cancel', (event) => event.preventDefault());
  confirm.addEventListener('click', () => {
    // Frees Escape before `onPress` runs, so that a next alert opened there starts with only its
    // own key listeners.
    open.abort();
    // Closing alone would not hide the dialog, because its inline `display: grid` outweighs the
    // browser's rule for closed ones.
    layer.remove();
    button.onPress?.();
  });

  // `showModal` throws for a dialog that is not in the document, so it is added first.
  document.body.append(layer);
  layer.showModal();
}

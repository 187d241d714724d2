/**
 * Keeps the keyboard in its place. When the element that has the focus goes away or is disabled (a tile is deleted, a
 * bar or a dialog closes), the browser forgets the place, and whoever works without a mouse starts at the top again.
 */

interface Place {
  readonly element: WeakRef<HTMLElement>;
  /** The grid around it, whose current cell is next to what is gone. */
  readonly grid: WeakRef<Element> | undefined;
}

const page = document;
const OVERLAY = '[role="dialog"], [role="alertdialog"], [role="menu"], [role="listbox"]';
const KEPT_PLACES = 12;

/** Where the keyboard was in the page, the last place first. */
let places: readonly Place[] = [];
/** The dialog or menu that has taken the focus; it looks after it for as long as it is there. */
let overlay: WeakRef<Element> | undefined;
/** What lost the focus to nothing else. When it is still there, the focus was given up on purpose. */
let left: WeakRef<HTMLElement> | undefined;

page.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  const around = target.closest(OVERLAY);
  overlay = around ? new WeakRef(around) : undefined;
  left = undefined;
  if (around) return;
  const grid = target.closest('[role="grid"]');
  const others = places.filter(({ element }) => element.deref() !== target);
  places = [
    { element: new WeakRef(target), grid: grid ? new WeakRef(grid) : undefined },
    ...others.slice(0, KEPT_PLACES - 1),
  ];
});

page.addEventListener('focusout', ({ target, relatedTarget }) => {
  left = relatedTarget === null && target instanceof HTMLElement ? new WeakRef(target) : undefined;
  if (left?.deref()?.matches(':disabled')) left = undefined;
});

new MutationObserver(() => {
  if (!isFocusLost() || left?.deref()?.isConnected) return;
  if (!overlay?.deref()?.isConnected && !page.querySelector('.kvDialog')) returnFocus();
}).observe(page, { childList: true, subtree: true, attributes: true, attributeFilter: ['disabled'] });

function isFocusLost(): boolean {
  return page.activeElement === page.body;
}

function returnFocus(): void {
  for (const { element, grid } of places) {
    const last = element.deref();
    // Disabled while something runs, it is there again in a moment.
    if (last?.isConnected && last.matches(':disabled')) return;
    const next = last?.isConnected
      ? last
      : grid?.deref()?.querySelector<HTMLElement>('[data-cell][tabindex="0"]');
    // Detached elements ignore it, and so do hidden ones.
    next?.focus({ preventScroll: true });
    if (!isFocusLost()) return;
  }
  if (places.length > 0) page.querySelector('main')?.focus({ preventScroll: true });
}

import { useEffect } from 'react';

/** Where the keyboard was last, outside every dialog. */
let place: HTMLElement | undefined;

document.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement && !target.closest('[role="dialog"], [role="alertdialog"]'))
    place = target;
});

/**
 * Stands inside a dialog and gives the keyboard its place in the page back when the last dialog has gone. The library
 * does so for a single dialog, and loses the place when one dialog follows another.
 */
export function FocusReturn(): null {
  useEffect(
    () => () => {
      requestAnimationFrame(() => {
        const isLost = document.activeElement === document.body;
        if (isLost && !document.querySelector('.kvDialog')) place?.focus();
      });
    },
    [],
  );
  return null;
}

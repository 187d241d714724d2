import { type KeyboardEvent, type RefObject, type SyntheticEvent, useEffect, useId, useRef } from 'react';

const OPENED = 'korvano:popup-opened';
const CLOSE = 'korvano:close-popups';
const ID = 'data-korvano-popup-id';
const ACTIVE = 'data-korvano-popup-active';
const ROOT = '[data-korvano-popup-root="true"]';

interface PopupRootProps {
  'data-korvano-popup-root': 'true';
  [ID]: string;
}

const rootProps = (popupId: string): PopupRootProps => ({ 'data-korvano-popup-root': 'true', [ID]: popupId });

function announce(name: typeof OPENED | typeof CLOSE, popupId?: string): void {
  window.dispatchEvent(new CustomEvent(name, { detail: popupId }));
}

/** Closes every open popup but the given one. */
export function closePopups(exceptId?: string): void {
  announce(CLOSE, exceptId);
}

/** Calls `close` whenever another popup takes this one's place. */
function onOtherPopup(popupId: string, close: () => void): () => void {
  const listener = (event: Event) => {
    if ((event as CustomEvent<string | undefined>).detail !== popupId) close();
  };
  window.addEventListener(OPENED, listener);
  window.addEventListener(CLOSE, listener);
  return () => {
    window.removeEventListener(OPENED, listener);
    window.removeEventListener(CLOSE, listener);
  };
}

function popupIdAround(target: EventTarget | null): string | undefined {
  const root = target instanceof Element ? target.closest(ROOT) : null;
  return root?.getAttribute(ID) ?? undefined;
}

/** Keeps at most one popup of the page open, and closes it on a press outside and on Escape. Mounted once. */
export function usePopupDismissal(): void {
  useEffect(() => {
    const onPress = (event: Event) => closePopups(popupIdAround(event.target));
    const onKey = (event: globalThis.KeyboardEvent) => {
      if (event.key === 'Escape') closePopups();
    };
    const onOpened = (event: Event) => closePopups((event as CustomEvent<string>).detail);
    window.addEventListener('pointerdown', onPress, true);
    window.addEventListener('keydown', onKey, true);
    window.addEventListener(OPENED, onOpened, true);
    return () => {
      window.removeEventListener('pointerdown', onPress, true);
      window.removeEventListener('keydown', onKey, true);
      window.removeEventListener(OPENED, onOpened, true);
    };
  }, []);
}

export interface PopupOptions {
  open: boolean;
  onClose: () => void;
  idPrefix?: string;
}

/** Joins a popup, whose owner holds its open state, to the others: `popupRootProps` go on its root element. */
export function usePopup({ open, onClose, idPrefix = 'popup' }: PopupOptions) {
  const popupId = `${idPrefix}-${useId()}`;
  const popupRef = useRef<HTMLElement>(null);
  const close = useRef(onClose);
  useEffect(() => {
    close.current = onClose;
  });
  useEffect(() => {
    if (!open) return;
    announce(OPENED, popupId);
    return onOtherPopup(popupId, () => close.current());
  }, [open, popupId]);
  const popupRootProps = {
    ref: popupRef as RefObject<never>,
    ...rootProps(popupId),
    [ACTIVE]: open ? ('true' as const) : undefined,
  };
  return { popupId, popupRef, popupRootProps };
}

/** The properties that join a `details` element, such as a `DisclosurePopup`, to the other popups. */
export function useDetailsPopup(
  detailsRef: RefObject<HTMLDetailsElement | null>,
  idPrefix = 'details-popup',
) {
  const popupId = `${idPrefix}-${useId()}`;
  useEffect(
    () =>
      onOtherPopup(popupId, () => {
        detailsRef.current?.removeAttribute('open');
        detailsRef.current?.removeAttribute(ACTIVE);
      }),
    [popupId, detailsRef],
  );
  return {
    ...rootProps(popupId),
    onToggle: ({ currentTarget }: SyntheticEvent<HTMLDetailsElement>) => {
      if (!currentTarget.open) return currentTarget.removeAttribute(ACTIVE);
      currentTarget.setAttribute(ACTIVE, 'true');
      announce(OPENED, popupId);
    },
    onKeyDown: (event: KeyboardEvent<HTMLDetailsElement>) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      event.currentTarget.removeAttribute('open');
      event.currentTarget.querySelector('summary')?.focus();
    },
  };
}

import './top-bar-popup.css';
import { type ReactNode, useEffect, useRef } from 'react';
import { IconButton } from '../../components/icon-button.tsx';
import { PopupAnchor } from '../../components/popup-panel.tsx';
import { formatCount } from '../shared/formats.ts';
import { usePopup } from '../shared/popups.ts';

export interface TopBarPopupProps {
  icon: string;
  /** What the button is called, with what there is to know before opening it. */
  label: string;
  tooltip: string;
  /** Stands at the icon when there are some. */
  count?: number;
  countTone?: 'info' | 'warning';
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
  /** A `PopupPanel`, drawn while open. */
  children: ReactNode;
}

/** A button of the top bar with a panel below it. The panel takes the focus, and gives it back when it closes. */
export function TopBarPopup({
  icon,
  label,
  tooltip,
  count = 0,
  countTone = 'info',
  isOpen,
  onOpenChange,
  children,
}: TopBarPopupProps) {
  const { popupRef, popupRootProps } = usePopup({
    open: isOpen,
    onClose: () => onOpenChange(false),
    idPrefix: 'top-bar',
  });
  const hadFocus = useRef(false);
  useEffect(() => {
    if (!isOpen) return;
    const root = popupRef.current;
    const panel = root?.querySelector<HTMLElement>('[role="dialog"]');
    panel?.setAttribute('tabindex', '-1');
    // Where there is something to write, the person has come for that.
    (panel?.querySelector('textarea') ?? panel)?.focus();
    const follow = () => {
      hadFocus.current = root?.contains(document.activeElement) ?? false;
    };
    follow();
    document.addEventListener('focusin', follow);
    return () => {
      document.removeEventListener('focusin', follow);
      // The panel is gone by now, and the focus with it.
      if (hadFocus.current && document.activeElement === document.body)
        root?.querySelector<HTMLElement>('button')?.focus();
    };
  }, [isOpen, popupRef]);
  return (
    <PopupAnchor {...popupRootProps} className="topBarPopup">
      <span className="topBarButton">
        <IconButton
          icon={icon}
          label={label}
          tooltip={tooltip}
          tooltipPlacement="bottom"
          aria-haspopup="dialog"
          aria-expanded={isOpen}
          onClick={() => onOpenChange(!isOpen)}
        />
        {count > 0 ? (
          <span className="topBarCount" data-tone={countTone} aria-hidden="true">
            {count > 99 ? '99+' : formatCount(count)}
          </span>
        ) : null}
      </span>
      {isOpen ? children : null}
    </PopupAnchor>
  );
}

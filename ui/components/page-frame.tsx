import './page-frame.css';
import './focus-keeper.ts';
import './meant-presses.ts';
import { type ReactNode, useRef } from 'react';
import { Button } from './button.tsx';

export interface PageFrameProps {
  /** Stands on the desk at the left: brand, navigation, state of the vault. */
  sidebar?: ReactNode;
  isSidebarCollapsed?: boolean;
  /** Search and the buttons of the whole window. */
  topBar?: ReactNode;
  /** A `PageSheet`. */
  children: ReactNode;
}

/** The window's layout: a sidebar on the desk, and a sheet with the page on it. */
export function PageFrame({ sidebar, isSidebarCollapsed = false, topBar, children }: PageFrameProps) {
  const sheet = useRef<HTMLDivElement>(null);
  // Into the page's list where it has one: its cells are one tab stop.
  const skipToPage = () => {
    const main = sheet.current?.querySelector('main');
    (main?.querySelector<HTMLElement>('[data-cell][tabindex="0"]') ?? main)?.focus();
  };
  return (
    <div className="kvFrame" data-collapsed={isSidebarCollapsed || undefined}>
      {sidebar ? (
        <Button variant="secondary" size="sm" className="kvFrameSkip" onClick={skipToPage}>
          Skip navigation
        </Button>
      ) : null}
      {sidebar ? <aside className="kvFrameSidebar">{sidebar}</aside> : null}
      <div ref={sheet} className="kvFrameSheet">
        {topBar ? <header className="kvFrameTopBar">{topBar}</header> : null}
        {children}
      </div>
    </div>
  );
}

export interface PageSheetProps {
  /** A `TopBannerStack`. */
  banner?: ReactNode;
  /** The page; it scrolls. */
  children: ReactNode;
}

/** What changes in the window when the person goes to another page. */
export function PageSheet({ banner, children }: PageSheetProps) {
  return (
    <>
      {banner}
      <main className="kvFrameMain" tabIndex={-1}>
        {children}
      </main>
    </>
  );
}

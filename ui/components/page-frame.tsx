import './page-frame.css';
import './focus-keeper.ts';
import { type ReactNode, useRef } from 'react';
import { Button } from './button.tsx';

export interface PageFrameProps {
  /** Stands on the desk at the left: brand, navigation, state of the vault. */
  sidebar?: ReactNode;
  isSidebarCollapsed?: boolean;
  /** Search and the buttons of the whole window. */
  topBar?: ReactNode;
  /** A `TopBannerStack`. */
  banner?: ReactNode;
  /** The page; it scrolls. */
  children: ReactNode;
}

/** The window's layout: a sidebar on the desk, and a sheet with the page on it. */
export function PageFrame({ sidebar, isSidebarCollapsed = false, topBar, banner, children }: PageFrameProps) {
  const main = useRef<HTMLElement>(null);
  // Into the page's list where it has one: its cells are one tab stop.
  const skipToPage = () =>
    (main.current?.querySelector<HTMLElement>('[data-cell][tabindex="0"]') ?? main.current)?.focus();
  return (
    <div className="kvFrame" data-collapsed={isSidebarCollapsed || undefined}>
      {sidebar ? (
        <Button variant="secondary" size="sm" className="kvFrameSkip" onClick={skipToPage}>
          Skip navigation
        </Button>
      ) : null}
      {sidebar ? <aside className="kvFrameSidebar">{sidebar}</aside> : null}
      <div className="kvFrameSheet">
        {topBar ? <header className="kvFrameTopBar">{topBar}</header> : null}
        {banner}
        <main ref={main} className="kvFrameMain" tabIndex={-1}>
          {children}
        </main>
      </div>
    </div>
  );
}

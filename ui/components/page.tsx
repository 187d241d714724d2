import './page.css';
import { Link } from '@react-spectrum/s2/Link';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { announce, clearAnnouncer } from 'react-aria/private/live-announcer/LiveAnnouncer';
import { classNames } from './class-names.ts';

export interface Breadcrumb {
  label: string;
  /** The route it leads to; the last one, the page itself, has none. */
  to?: string;
}

export interface PageHeaderProps {
  title: string;
  /** What a screen reader says when the page has come, in place of its title; nothing while it is empty. */
  news?: string | undefined;
  /** Keeps the title for assistive technology alone. */
  visuallyHideTitle?: boolean;
  breadcrumbs?: readonly Breadcrumb[];
  /** Stands above the title: a way back. */
  leading?: ReactNode;
  description?: ReactNode;
  /** Buttons and states at the title's end. */
  actions?: ReactNode;
}

function PageHeader({
  title,
  news = `Page: ${title}`,
  visuallyHideTitle = false,
  breadcrumbs = [],
  leading,
  description,
  actions,
}: PageHeaderProps) {
  useNews(news);
  const trail = breadcrumbs.length > 0 ? <Breadcrumbs breadcrumbs={breadcrumbs} /> : null;
  return (
    <header className="kvPageHeader">
      {leading ? <div className="kvPageLeading">{leading}</div> : null}
      {visuallyHideTitle ? null : trail}
      <div className="kvPageTitles">
        {visuallyHideTitle ? trail : null}
        <h1 className={visuallyHideTitle ? 'kvVisuallyHidden' : 'kvPageTitle'}>{title}</h1>
        {description ? <p className="kvPageDescription">{description}</p> : null}
      </div>
      {actions ? <div className="kvPageActions">{actions}</div> : null}
    </header>
  );
}

/**
 * The keyboard stays at the link that led to the page, or in the search box. The words stand outside the page, for all of it
 * is news to a screen reader when a dialog over it closes; and they go with it, since they may name a document.
 */
function useNews(news: string): void {
  useEffect(() => {
    if (!news) return undefined;
    announce(news, 'polite');
    return () => clearAnnouncer('polite');
  }, [news]);
}

function Breadcrumbs({ breadcrumbs }: { breadcrumbs: readonly Breadcrumb[] }) {
  return (
    <nav className="kvBreadcrumbs" aria-label="Breadcrumbs">
      <ol>
        {breadcrumbs.map((crumb, index) => (
          <li key={crumb.to ?? ''} aria-current={index === breadcrumbs.length - 1 ? 'page' : undefined}>
            {crumb.to ? (
              <Link href={crumb.to} isStandalone isQuiet variant="secondary">
                {crumb.label}
              </Link>
            ) : (
              crumb.label
            )}
          </li>
        ))}
      </ol>
    </nav>
  );
}

export type PageProps = Omit<ComponentProps<'div'>, 'title'> & PageHeaderProps;

/** A screen's content: its header, then its sections, evenly apart. The frame around it scrolls. */
export function Page({
  title,
  news,
  visuallyHideTitle,
  breadcrumbs,
  leading,
  description,
  actions,
  className,
  children,
  ...rest
}: PageProps) {
  return (
    <div {...rest} className={classNames('kvPage', className)}>
      <PageHeader {...{ title, news, visuallyHideTitle, breadcrumbs, leading, description, actions }} />
      {children}
    </div>
  );
}

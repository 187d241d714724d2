import './side-navigation.css';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

export interface NavigationEntry {
  /** The route it leads to, also its identity. */
  to: string;
  label: string;
  icon?: string;
  /** How much waits there for the person. */
  count?: number;
}

export interface SideNavigationProps {
  /** The accessible name of the list. */
  label: string;
  entries: readonly NavigationEntry[];
  /** The route of the entry that is shown. */
  current: string;
  /** Called with the route of a followed entry, in place of going there. */
  onSelect?: (to: string) => void;
  /** Icons with small labels below them, for a narrow sidebar. */
  collapsed?: boolean;
  className?: string;
}

/** Places to go, one below the other. Stands in a `nav`. */
export function SideNavigation({
  label,
  entries,
  current,
  onSelect,
  collapsed = false,
  className,
}: SideNavigationProps) {
  return (
    <ul
      aria-label={label}
      className={classNames('kvSideNav', className)}
      data-collapsed={collapsed || undefined}
    >
      {entries.map((entry) => {
        const isCurrent = entry.to === current;
        return (
          <li key={entry.to}>
            <a
              href={`#${entry.to}`}
              aria-label={collapsed ? entry.label : undefined}
              title={collapsed ? entry.label : undefined}
              aria-current={isCurrent ? 'page' : undefined}
              onClick={(event) => {
                if (!onSelect) return;
                event.preventDefault();
                onSelect(entry.to);
              }}
            >
              {entry.icon ? <Icon name={entry.icon} filled={isCurrent} size={collapsed ? 22 : 20} /> : null}
              <span>{entry.label}</span>
              {entry.count ? (
                <span className="kvSideNavCount" aria-label={`${entry.count} waiting`}>
                  {entry.count > 99 ? '99+' : entry.count}
                </span>
              ) : null}
            </a>
          </li>
        );
      })}
    </ul>
  );
}

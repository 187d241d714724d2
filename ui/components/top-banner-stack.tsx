import './banner.css';
import { Fragment, type ReactNode } from 'react';

/** Where a banner stands in the stack: what can't wait comes first. */
export const BANNER_PRIORITY = { critical: 0, setup: 10, notice: 20 } as const;

export interface TopBanner {
  key: string;
  /** One of `BANNER_PRIORITY`; the lowest stands on top. */
  priority: number;
  node: ReactNode;
}

/** The banners above a page, in the order of their priority; they stay in sight while the page scrolls. */
export function TopBannerStack({ banners }: { banners: readonly (TopBanner | null | false | undefined)[] }) {
  const shown = banners
    .filter((banner) => banner != null && banner !== false)
    .filter((banner) => banner.node != null && banner.node !== false)
    .toSorted((one, other) => one.priority - other.priority);
  if (shown.length === 0) return null;
  return (
    <div className="kvTopBanners">
      {shown.map((banner) => (
        <Fragment key={banner.key}>{banner.node}</Fragment>
      ))}
    </div>
  );
}

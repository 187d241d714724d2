import { Banner } from '../../../components/banner.tsx';
import { Button } from '../../../components/button.tsx';
import { BANNER_PRIORITY, TopBannerStack } from '../../../components/top-banner-stack.tsx';
import { useSearchIndex } from '../../settings/documents/use-search-index.ts';
import { formatCount } from '../../shared/formats.ts';

/** Says when searches can't find everything, and mends that. */
export function SearchHealthBanner() {
  const { verdict, repair, isRepairing, handleRepairSearchInfrastructure } = useSearchIndex();
  if (verdict.status !== 'needs_review' && !isRepairing) return null;
  const progress = repair?.scanned
    ? `Checked ${formatCount(repair.processed)} of ${formatCount(repair.scanned)} documents.`
    : 'Checking search indexes.';
  const banner = (
    <Banner
      tone="warning"
      icon="manage_search"
      label="Search needs repair"
      action={
        <Button
          variant="secondary"
          size="sm"
          disabled={isRepairing}
          onClick={() => void handleRepairSearchInfrastructure()}
        >
          {isRepairing ? 'Repairing...' : 'Repair Search'}
        </Button>
      }
    >
      {isRepairing ? progress : verdict.detail}
    </Banner>
  );
  return (
    <TopBannerStack banners={[{ key: 'search-health', priority: BANNER_PRIORITY.setup, node: banner }]} />
  );
}

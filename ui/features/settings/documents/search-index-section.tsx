/*
 * Draws the search index panel: one row that says what search can find, and the button that
 * repairs the index. Verdict, progress and the repair action all come from useSearchIndex.
 */
import { Button } from '../../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';
import { SettingsPanel } from '../settings-panel.tsx';
import type { SearchIndex } from './use-search-index.ts';

export function SearchIndexSection({
  verdict,
  repair,
  isRepairing,
  handleRepairSearchInfrastructure,
}: SearchIndex) {
  // Progress replaces the verdict once the repair has scanned something: 1 processed of 3 scanned
  // reads "1 of 3 documents done." While scanned is still 0 the verdict stays, so no "0 of 0"
  // appears.
  return (
    <SettingsPanel
      id="settings.search-index"
      title="Search Index"
      description="Search runs against a local index of your documents. If results look thin, rebuilding it is safe — it reads the documents you already have."
    >
      <SettingsRow>
        <SettingsRowMain
          icon="manage_search"
          title="What search can find"
          detail={
            isRepairing && repair?.scanned
              ? `${formatCount(repair.processed)} of ${countOf(repair.scanned, 'document')} done.`
              : verdict.detail
          }
        />
        <Button
          variant="secondary"
          size="sm"
          disabled={isRepairing || !verdict.canRepair}
          onClick={() => void handleRepairSearchInfrastructure()}
        >
          {isRepairing ? 'Repairing…' : 'Repair index'}
        </Button>
      </SettingsRow>
    </SettingsPanel>
  );
}

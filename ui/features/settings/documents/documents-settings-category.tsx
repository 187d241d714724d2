/*
 * Puts together the documents page of the settings: a strip of three status tiles on top, then the
 * local processing and search index sections. Two hooks supply the state, the verdict functions
 * turn it into badge states and labels, and the sections get the hook results spread as props.
 */
import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import { StatStrip } from '../../../components/stat-strip.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import type { SettingsPresenter } from '../use-settings-presenter.ts';
import { LocalProcessingSection } from './local-processing-section.tsx';
import { SearchIndexSection } from './search-index-section.tsx';
import { useLocalProcessing } from './use-local-processing.ts';
import { useSearchIndex } from './use-search-index.ts';
import { describeLocalAi, describeSystemResources, type Verdict } from './verdicts.ts';

interface DocumentsSettingsCategoryProps extends Pick<SettingsPresenter, 'actions'> {
  readonly settings: AppSettings;
}

/** Whether this computer reads and understands documents, and the few things that a person can change about it. */
export function DocumentsSettingsCategory({ settings, actions }: DocumentsSettingsCategoryProps) {
  // Called here and not in the sections, so that tiles and sections draw on the same state and the
  // timers and requests of the hooks run once for the page.
  const processing = useLocalProcessing();
  const { modelStatus, systemPressure } = processing;
  const searchIndex = useSearchIndex();
  // The chosen profile comes from the settings, the active one from the model status, which is why
  // choosing a profile hands loadModelStatus over along with the id.
  return (
    <>
      <StatStrip
        label="Local processing status"
        stats={[
          tile('local-ai', 'Local AI', describeLocalAi(modelStatus, processing.download)),
          tile('search-index', 'Search index', searchIndex.verdict),
          tile('system-resources', 'System resources', describeSystemResources(systemPressure)),
        ]}
      />
      <LocalProcessingSection
        {...processing}
        activeProfileId={settings.embedding.activeProfileId}
        onSelectProfile={(id) => actions.setEmbeddingProfile(id, processing.loadModelStatus)}
      />
      <SearchIndexSection {...searchIndex} />
    </>
  );
}

function tile(id: string, label: string, verdict: Verdict) {
  return { id, label, detail: <StatusBadge status={verdict.status}>{verdict.label}</StatusBadge> };
}

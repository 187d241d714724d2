/*
 * Draws a select of the embedding profiles, with the description of the chosen one and a badge
 * while the choice is not yet the active model. The choice is passed to onSelect and not kept
 * here, so the select follows the props.
 */
import type { ModelAssetStatus } from '@korvano/shared/bridge/models.ts';
import { NativeSelect } from '../../../components/native-select.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { isFeatureEnabled } from '../../../config/feature-flags.ts';

interface SearchReaderModelRowProps {
  readonly modelAssets: ModelAssetStatus | undefined;
  readonly chosenProfileId: string;
  readonly onSelect: (id: string) => unknown;
}

/** Lets a person choose the model that searches by meaning, where this build offers the choice. */
export function SearchReaderModelRow({ modelAssets, chosenProfileId, onSelect }: SearchReaderModelRowProps) {
  const profiles = modelAssets?.embeddingProfiles ?? [];
  // Also covers the time before the model status has loaded, when there are no profiles.
  if (!isFeatureEnabled('searchReaderAiProfileSwitch') || profiles.length === 0) return null;
  const activeId = modelAssets?.activeEmbeddingProfileId;
  // The person's choice goes first, then the active profile, then the first in the list. If "b" is
  // chosen while "a" is active, "b" is selected and the badge says "Not active yet".
  const chosenId = chosenProfileId || activeId || profiles[0]?.id;
  // Finds nothing when the chosen id is not in the list; the general sentence then stands in as
  // detail.
  const chosen = profiles.find(({ id }) => id === chosenId);
  return (
    <SettingsRow>
      <SettingsRowMain
        icon="model_training"
        title="Search & Reader model"
        detail={chosen?.description ?? 'Choose the local model used for search by meaning and for answers.'}
      />
      {activeId && chosenId !== activeId ? (
        <StatusBadge status="needs_review">Not active yet</StatusBadge>
      ) : null}
      <NativeSelect
        id="settings-embedding-profile"
        size="sm"
        aria-label="Search and Reader model"
        value={chosenId}
        onChange={(change) => void onSelect(change.target.value)}
      >
        {profiles.map(({ id, label, role }) => (
          <option key={id} value={id}>
            {role === 'primary' ? `${label || id} (Recommended)` : label || id}
          </option>
        ))}
      </NativeSelect>
    </SettingsRow>
  );
}

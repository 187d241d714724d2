/*
 * Asks the bridge for the vault's summary when the panel mounts and shows its total size and
 * document count; until the answer comes, and also when the call fails, nothing is rendered.
 */
import type { VaultSummary } from '@korvano/shared/documents/document-page.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { countOf, formatFileSize } from '../../shared/formats.ts';
import { SettingsPanel } from '../settings-panel.tsx';

export function LocalDiskUsagePanel() {
  const [summary, setSummary] = useState<VaultSummary | null>(null);
  useEffect(() => {
    getBridge()
      .vault.getSummary()
      .then(setSummary, () => {});
  }, []);
  // A summary whose totals are 0 is still an object, so it passes this check and is shown.
  if (!summary) return null;
  return (
    <SettingsPanel
      id="settings.local-disk-usage"
      title="Local Disk Usage"
      description="Documents are encrypted and stored locally on this device."
      rows={false}
    >
      <p>
        <b>{formatFileSize(summary.totalBytes)}</b> {countOf(summary.totalDocuments, 'doc')}
      </p>
    </SettingsPanel>
  );
}

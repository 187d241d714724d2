import type { DocumentVersionRow } from '@korvano/shared/bridge/document-files.ts';
import { Button } from '../../../components/button.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { formatDateTime } from '../../shared/formats.ts';

export interface VersionHistorySectionProps {
  pendingAction: string;
  versions: readonly DocumentVersionRow[];
  versionsError: string;
  actions: VersionActions;
}

export interface VersionActions {
  readonly handleReplaceDocument: () => void;
  readonly handleRestoreVersion: (versionId: string, versionNumber: number) => void;
  readonly handleExportVersion: (version: DocumentVersionRow) => void;
  readonly handleDeleteVersion: (version: DocumentVersionRow) => void;
}

/** The files that the document had before. */
export function VersionHistorySection({
  pendingAction,
  versions,
  versionsError,
  actions,
}: VersionHistorySectionProps) {
  const isBusy = pendingAction !== '';
  return (
    <SurfaceSection
      id="document.versions"
      title="Version History"
      headingLevel={4}
      variant="plain"
      description="Replacing or restoring never silently destroys the previous encrypted file."
      count={versions.length}
      collapsible
      actions={
        <Button variant="secondary" size="sm" disabled={isBusy} onClick={actions.handleReplaceDocument}>
          {pendingAction === 'replace' ? 'Replacing...' : 'Replace Document'}
        </Button>
      }
    >
      <ul className="documentVersions">
        <li>
          <div>
            <b>Current version</b>
            <p>Active in Vault, Search, reminders, and RI Vivizi.</p>
          </div>
          <StatusBadge tone="secure">Current</StatusBadge>
        </li>
        {versions.map((version) => {
          const { id, versionNumber, originalName, createdAt, createdReason } = version;
          const label = (action: string, idle: string, busy: string) =>
            pendingAction === `${action}:${id}` ? busy : idle;
          return (
            <li key={id}>
              <div>
                <b>
                  Version {versionNumber}
                  {FACT_SEPARATOR}
                  {originalName}
                </b>
                <p>
                  {formatDateTime(createdAt)}
                  {FACT_SEPARATOR}
                  {createdReason.replaceAll('_', ' ')}
                </p>
              </div>
              <div className="documentVersionActions">
                <Button
                  variant="ghost"
                  size="sm"
                  disabled={isBusy}
                  aria-label={`Restore version ${versionNumber}`}
                  onClick={() => actions.handleRestoreVersion(id, versionNumber)}
                >
                  {label('restore-version', 'Restore', 'Restoring...')}
                </Button>
                <Button
                  variant="ghost"
                  size="sm"
                  disabled={isBusy}
                  aria-label={`Export version ${versionNumber}`}
                  onClick={() => actions.handleExportVersion(version)}
                >
                  {label('export-version', 'Export', 'Exporting...')}
                </Button>
                <Button
                  variant="ghost"
                  size="sm"
                  disabled={isBusy}
                  aria-label={`Delete version ${versionNumber}`}
                  onClick={() => actions.handleDeleteVersion(version)}
                >
                  {label('delete-version', 'Delete', 'Deleting...')}
                </Button>
              </div>
            </li>
          );
        })}
      </ul>
      {versions.length === 0 ? (
        <StatusLine
          message={versionsError || 'No historical versions yet.'}
          className={versionsError ? 'error' : ''}
        />
      ) : null}
    </SurfaceSection>
  );
}

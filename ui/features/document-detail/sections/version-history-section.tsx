/*
 * Lists the earlier versions of a document below a fixed row for the current one, with buttons to
 * look at, restore, export or delete each. It holds no state: the caller passes the versions, the
 * one whose details are open and the name of the running action, and each click goes back through
 * `actions`. That one action name both locks the buttons and picks which of them shows its busy
 * words.
 */
import type { DocumentVersionRow } from '@korvano/shared/bridge/document-files.ts';
import { Button } from '../../../components/button.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { formatDateTime } from '../../shared/formats.ts';
import type { ShownVersion } from '../presenters/use-document-versions.ts';
import { describeVersionReason } from './version-reason.ts';

export interface VersionHistorySectionProps {
  /**
   * Empty while nothing runs. Otherwise "replace", or the action and the version id joined by a
   * colon, such as "restore-version:v7" for the version with the id v7.
   */
  pendingAction: string;
  versions: readonly DocumentVersionRow[];
  /**
   * Shown only while the list is empty, in place of the words for no versions.
   */
  versionsError: string;
  /**
   * At most one version has its details open; null closes them all.
   */
  shownVersion: ShownVersion | null;
  actions: VersionActions;
}

/**
 * Restoring takes the id and the number, while export and delete take the whole row. Replacing
 * concerns the document itself, so it takes nothing.
 */
export interface VersionActions {
  readonly handleReplaceDocument: () => void;
  readonly handleShowVersion: (versionId: string) => void;
  readonly handleRestoreVersion: (versionId: string, versionNumber: number) => void;
  readonly handleExportVersion: (version: DocumentVersionRow) => void;
  readonly handleDeleteVersion: (version: DocumentVersionRow) => void;
}

/** The files that the document had before. */
export function VersionHistorySection({
  pendingAction,
  versions,
  versionsError,
  shownVersion,
  actions,
}: VersionHistorySectionProps) {
  // One running action disables every button of the section, also those of other versions and
  // "Details", so no second action can be started from here meanwhile.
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
            <p>What your vault, searches and reminders go by.</p>
          </div>
          <StatusBadge tone="secure">Current</StatusBadge>
        </li>
        {versions.map((version) => {
          const { id, versionNumber, originalName, createdAt, createdReason } = version;
          // Details belong to a row only when the ids match, so a shown version that is no longer
          // in the list opens nothing.
          const shown = shownVersion?.versionId === id ? shownVersion : null;
          // The busy words appear only on the button whose action and id both match. With
          // "delete-version:v7" pending, v7 reads "Deleting..." while its other buttons and all
          // other rows keep their idle words, though disabled. The action names used below must
          // equal those that the caller puts into `pendingAction`.
          const label = (action: string, idle: string, busy: string) =>
            pendingAction === `${action}:${id}` ? busy : idle;
          // The visible button words are the same in each row, so the aria-labels carry the
          // version number to tell them apart.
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
                  {describeVersionReason(createdReason)}
                </p>
              </div>
              <div className="documentVersionActions">
                <Button
                  variant="ghost"
                  size="sm"
                  disabled={isBusy}
                  aria-label={`Details of version ${versionNumber}`}
                  aria-expanded={shown !== null}
                  onClick={() => actions.handleShowVersion(id)}
                >
                  Details
                </Button>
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
              {shown ? <VersionDetails {...shown} /> : null}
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

/**
 * Tells what was known of one version's file, as label and value pairs. The opening line depends
 * on `isConfirmed`, and only confirmed details are said to come back with a restore.
 */
function VersionDetails({ rows, isConfirmed }: ShownVersion) {
  if (rows.length === 0) return <p className="documentVersionDetails">Nothing was known of this file yet.</p>;
  // The index is part of each row's key because two rows may carry the same label.
  return (
    <div className="documentVersionDetails">
      <p>
        {isConfirmed
          ? 'Confirmed by you. Restoring the version brings these details back.'
          : 'As it was read.'}
      </p>
      <dl>
        {rows.map(({ label, value }, index) => (
          <div key={`${index}-${label}`}>
            <dt>{label}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
    </div>
  );
}

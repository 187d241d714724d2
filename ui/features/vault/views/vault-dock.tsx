/*
 * Keeps a dock on the page with the latest message and the card for the selected documents.
 * VaultDock decides whether there is a message at all, and DockMessage then chooses between the
 * progress of a running import and a plain error or status text. Progress arrives as a news object
 * that ImportProgressCard reads through a hook, so the numbers are taken up in that small card.
 * Opening the folder picker for the selection is left to the caller.
 */
import './vault.css';
import '../../shared/documents/document-dock.css';
import { IconButton } from '../../../components/icon-button.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { documentDetailRoute } from '../../shared/documents/document-words.ts';
import { SelectionCard } from '../../shared/documents/selection-card.tsx';
import { formatCount } from '../../shared/formats.ts';
import { type ImportProgressNews, useImportProgress } from '../presenters/use-import-handlers.ts';
import type { VaultPieces } from '../presenters/use-vault-page.ts';

export interface VaultDockProps extends VaultPieces {
  onMoveSelected: () => void;
}

/** What just happened and what can be done with the selection, in sight however far the page has been scrolled. */
export function VaultDock({ state, vm, actions, onMoveSelected }: VaultDockProps) {
  // The three sources have different empty values: no import is `null`, while no error and no
  // status are empty strings.
  const hasMessage = state.importProgress !== null || state.error !== '' || state.status !== '';
  return (
    <div className="documentDock">
      {/* There before its first message: what comes into a status is read out, a new status often is not. */}
      <div role="status">{hasMessage ? <DockMessage {...{ state, vm, actions }} /> : null}</div>
      <SelectionCard
        selectedIds={state.selectedIds}
        busyAction={state.selectedDocumentsAction}
        idPrefix="vault-selection-more"
        actions={actions}
        onSelectAll={() => void actions.selectAll(vm.list)}
        onMoveSelected={onMoveSelected}
      />
    </div>
  );
}

function DockMessage({ state, vm, actions }: VaultPieces) {
  const { error, status, importedDocumentId, importProgress } = state;
  // A running import goes before an error or a status, which stay out of sight until
  // `importProgress` is null again. Its card has no button to dismiss it.
  if (importProgress) return <ImportProgressCard news={importProgress} />;
  // An error also wins over a status. It hides the Open link too, even when `importedDocumentId`
  // is set.
  return (
    <div className="documentDockCard vaultDockMessage" data-error={error ? true : undefined}>
      {error ? <StatusLine className="error" message={error} /> : <p>{status}</p>}
      {importedDocumentId && !error ? (
        <LinkButton variant="secondary" size="sm" to={documentDetailRoute(importedDocumentId, vm.openFrom)}>
          Open
        </LinkButton>
      ) : null}
      <IconButton icon="close" size="sm" label="Dismiss message" onClick={actions.dismissMessages} />
    </div>
  );
}

function ImportProgressCard({ news }: { news: ImportProgressNews }) {
  // `done` counts finished files, so the label adds one to name the file being worked on: with 2
  // of 5 done it reads "3 of 5" while the bar stands at 2. A single file gets no such label.
  const { name, done, total, waitsForRoom } = useImportProgress(news);
  return (
    <div className="documentDockCard">
      <ProgressBar
        label={importLabel(name, waitsForRoom)}
        value={done}
        max={total}
        valueLabel={total > 1 ? `${formatCount(done + 1)} of ${formatCount(total)}` : ''}
        className="vaultDockProgress"
      />
    </div>
  );
}

function importLabel(name: string, waitsForRoom = false): string {
  // Waiting for room is checked first, since "Adding" would be untrue while the import stands
  // still.
  if (waitsForRoom) return `The disk is full. ${name} is added as soon as there is room.`;
  return name ? `Adding ${name}` : 'Adding to your vault';
}

import { useState } from 'react';
import { Banner } from '../../../components/banner.tsx';
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { ListRow } from '../../../components/list-row.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';
import { RowsInSight } from '../../shared/rows-in-sight.tsx';
import { describeMissing } from '../presenters/drive-words.ts';
import { useMissingFromDrive } from '../presenters/use-missing-from-drive.ts';
import type { VaultPieces } from '../presenters/use-vault-page.ts';

/** How far an import from Google Drive is, and then what it has not brought, until that comes or is left out. */
export function DriveImportBanner({ importFromDrive }: Pick<VaultPieces['actions'], 'importFromDrive'>) {
  const { state, actions } = useMissingFromDrive(importFromDrive);
  const [isOpen, setOpen] = useState(false);
  const { progress, missing, hint } = state;
  if (progress)
    return (
      <Banner
        icon="cloud_download"
        label="Importing from Google Drive"
        action={
          <Button size="sm" variant="secondary" onClick={actions.stop}>
            Stop Import
          </Button>
        }
      >
        {progress.waitsForRoom
          ? 'The disk is full. Your papers come in as soon as there is room.'
          : `${formatCount(progress.done)} of ${countOf(progress.total, 'paper')}. You can go on working.`}
      </Banner>
    );
  if (missing.length === 0) return null;

  const [it, show] = missing.length === 1 ? ['it', 'Show It'] : ['them', 'Show Them'];
  const close = () => setOpen(false);
  const importAgain = () => {
    close();
    void actions.importAgain();
  };
  const leaveOut = async (files: typeof missing) => {
    if (!(await actions.leaveOut(files))) close();
  };
  return (
    <>
      <Banner
        tone="danger"
        icon="warning"
        label="Not imported from Google Drive"
        action={
          <>
            <Button size="sm" variant="secondary" onClick={() => setOpen(true)}>
              {show}
            </Button>
            <Button size="sm" onClick={importAgain}>
              Import Again
            </Button>
          </>
        }
      >
        {/* What the person has to do next is read aloud. */}
        <span role="status">{hint}</span>
        {hint ? null : missing.length === 1 ? missing[0]?.name : countOf(missing.length, 'paper')}
      </Banner>
      <Dialog
        open={isOpen}
        title="Not imported from Google Drive"
        description={`Keep ${it} there until your vault has ${it}.`}
        onClose={close}
        footer={
          <>
            {missing.length > 1 ? (
              <Button variant="secondary" onClick={() => void leaveOut(missing)}>
                Leave All Out
              </Button>
            ) : null}
            <Button onClick={importAgain}>Import Again</Button>
          </>
        }
      >
        <RowsInSight
          items={missing}
          keyOf={({ fileId }) => fileId}
          renderRow={(file) => (
            <ListRow
              title={file.name ?? 'Untitled'}
              detail={describeMissing(file)}
              actions={
                <Button
                  variant="ghost"
                  size="sm"
                  aria-label={`Leave out ${file.name ?? 'Untitled'}`}
                  onClick={() => void leaveOut([file])}
                >
                  Leave Out
                </Button>
              }
            />
          )}
        />
      </Dialog>
    </>
  );
}

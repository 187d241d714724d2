import type { CatalogueRepair } from '@korvano/shared/bridge/library.ts';
import { useState } from 'react';
import { Banner } from '../../../components/banner.tsx';
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import type { CatalogueRepairs } from '../presenters/use-catalogue-repairs.ts';

/** Names that no phone could keep, and the offer to change them. Stays until that is done. */
export function CatalogueRepairsBanner({ repairs, isRepairing, error, repair }: CatalogueRepairs) {
  const [isOpen, setOpen] = useState(false);
  if (repairs.length === 0) return null;
  const close = () => setOpen(false);
  return (
    <>
      <Banner
        tone="warning"
        icon="folder"
        label="Some folders and collections need a small change"
        action={
          <Button size="sm" variant="secondary" onClick={() => setOpen(true)}>
            Show Changes
          </Button>
        }
      >
        Then all your devices can keep them alike.
      </Banner>
      <Dialog
        open={isOpen}
        size="sm"
        title="Change these?"
        description="Your papers stay as they are."
        onClose={close}
        closeDisabled={isRepairing}
        footer={
          <>
            <Button variant="secondary" disabled={isRepairing} onClick={close}>
              Not Now
            </Button>
            <Button disabled={isRepairing} onClick={() => void repair()}>
              Change Them
            </Button>
          </>
        }
      >
        <ul>
          {repairs.map((each) => (
            <li key={wordsOf(each)}>{wordsOf(each)}</li>
          ))}
        </ul>
        {error ? <p role="alert">{error}</p> : null}
      </Dialog>
    </>
  );
}

function wordsOf(repair: CatalogueRepair): string {
  switch (repair.kind) {
    case 'renamed-folder':
      return `The folder “${repair.name}” becomes “${repair.to}”.`;
    case 'renamed-collection':
      return `The collection “${repair.name}” becomes “${repair.to}”.`;
    case 'moved-folder':
      return `The folder “${repair.name}” moves to the top of your folders.`;
    case 'papers-without-folder':
      return repair.count === 1
        ? 'One paper whose folder is gone shows at the top of your vault.'
        : `${repair.count} papers whose folders are gone show at the top of your vault.`;
  }
}

/*
 * Gathers the notices above the vault page into one stack, each with a key and a priority.
 * VaultBanners hands each banner the piece of state it speaks about. The three banners defined
 * below decide for themselves whether they have something to say and return null otherwise, while
 * the entries for a full disk and for the review are also held back where the list is built.
 * Dismissing, resuming and similar steps go through callbacks or hooks, so no banner changes the
 * vault's state directly.
 */
import type { ImportReadiness } from '@korvano/shared/documents/import-readiness.ts';
import { Banner } from '../../../components/banner.tsx';
import { Button } from '../../../components/button.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { BANNER_PRIORITY, TopBannerStack } from '../../../components/top-banner-stack.tsx';
import { useCalmStrip } from '../../shared/use-calm-strip.ts';
import { useCountedDismissal } from '../../shared/use-counted-dismissal.ts';
import { NO_ROOM, type ProcessingPause } from '../../shared/use-processing-pause.ts';
import type { VaultPieces } from '../presenters/use-vault-page.ts';
import { CatalogueRepairsBanner } from './catalogue-repairs.tsx';
import { DriveImportBanner } from './drive-import-banner.tsx';

/**
 * The filter in this address has to name the same status that `toReview` counts, or the link would
 * show other documents than the banner speaks of.
 */
const DOCUMENTS_TO_REVIEW = '/vault/search?status=needs_review';

/** What the person should know before they go on, above the vault page. */
export function VaultBanners({ state, vm, actions }: VaultPieces) {
  return (
    <TopBannerStack
      banners={[
        {
          key: 'drive',
          priority: BANNER_PRIORITY.critical,
          // It draws itself anew with each file that comes, and not the page.
          node: <DriveImportBanner importFromDrive={actions.importFromDrive} />,
        },
        {
          key: 'readiness',
          priority: BANNER_PRIORITY.setup,
          node: (
            <ImportReadinessBanner
              importReadiness={state.importReadiness}
              hasDocuments={vm.library.total > 0}
            />
          ),
        },
        {
          key: 'no-room',
          priority: BANNER_PRIORITY.setup,
          node: state.processingPause.waitsForRoom ? (
            <Banner tone="warning" icon="warning" label={NO_ROOM.title}>
              {NO_ROOM.detail}
            </Banner>
          ) : null,
        },
        {
          key: 'repairs',
          priority: BANNER_PRIORITY.setup,
          node: <CatalogueRepairsBanner {...state.catalogueRepairs} />,
        },
        {
          key: 'paused',
          priority: BANNER_PRIORITY.notice,
          node: <PausedProcessingBanner hold={state.processingPause} />,
        },
        {
          key: 'review',
          priority: BANNER_PRIORITY.notice,
          // Mounted with the papers, it comes together with them.
          node: vm.isLibraryKnown ? <NeedsReviewBanner count={vm.library.toReview} /> : null,
        },
      ]}
    />
  );
}

/** Says why nothing can be imported, or why photos and scans stay unread. */
export function ImportReadinessBanner({
  importReadiness,
  hasDocuments = true,
}: {
  importReadiness: Pick<ImportReadiness, 'ready' | 'blockingReason' | 'textRecognition'> | null;
  hasDocuments?: boolean;
}) {
  // Without a readiness there is nothing to claim yet, so neither the warning nor the setup notice
  // appears.
  if (!importReadiness) return null;
  const { ready, blockingReason, textRecognition } = importReadiness;
  // Importing works here and only the reading of images does not, hence a warning and not a
  // danger. This check has to come before the plain `ready` check below, which would otherwise
  // swallow it. A missing `textRecognition` is not taken for a failure.
  if (ready && textRecognition?.ready === false)
    return (
      <Banner tone="warning" icon="document_scanner" label="Photos and scans can't be read">
        {textRecognition.startupIssue}
      </Banner>
    );
  // From here on `ready` is false and importing is blocked.
  if (ready) return null;
  // The label tells a vault that already has documents from one that is just being set up. A
  // caller that does not pass `hasDocuments` gets the wording for the first.
  return (
    <Banner
      tone="danger"
      icon="warning"
      label={hasDocuments ? 'Import needs setup' : 'Finish setup before importing'}
    >
      {blockingReason}
    </Banner>
  );
}

/** Reminds of a pause that the person made. */
export function PausedProcessingBanner({ hold }: { hold: ProcessingPause }) {
  // A dismissed reminder hides only the banner. The pause itself lasts until `setPaused(false)` is
  // called.
  if (!hold.paused || hold.reminderDismissed) return null;
  const { waitingCount } = hold;
  const waiting = waitingCount === 1 ? 'document is' : 'documents are';
  // An error takes the place of the count in the text. Without one, a count of 1 gives "1 document
  // is waiting", 3 gives "3 documents are waiting", and 0 speaks of new documents instead.
  return (
    <Banner
      icon="pause"
      label="Processing paused by you"
      action={
        <Button size="sm" disabled={hold.pending} onClick={() => void hold.setPaused(false)}>
          Resume
        </Button>
      }
      dismiss={
        <IconButton
          icon="close"
          size="sm"
          label="Dismiss paused processing reminder"
          onClick={hold.dismissReminder}
        />
      }
    >
      {hold.error ||
        (waitingCount > 0
          ? `${waitingCount} ${waiting} waiting for details and search.`
          : 'New documents will wait for details and search.')}
    </Banner>
  );
}

/** Reminds of documents whose details nobody has confirmed, until the person has seen it and as long as no more come. */
export function NeedsReviewBanner({ count }: { count: number }) {
  const { isDismissed, dismiss } = useCountedDismissal('korvano.notice.needsReview', count);
  // `isWanted` says whether there is a reason for the reminder, `isShown` whether the strip is on
  // the page, and the two can differ. A strip that is shown but no longer wanted is still
  // rendered, with the class `vaultBannerRoom`.
  const isWanted = count > 0 && !isDismissed;
  const { isShown, hide } = useCalmStrip(isWanted);
  if (!isShown) return null;
  // Both calls are needed: `dismiss` records the dismissal and so ends `isWanted`, but what is
  // drawn hangs on `isShown`, which `hide` acts on.
  const dismissForNow = () => {
    dismiss();
    hide();
  };
  return (
    <Banner
      className={isWanted ? '' : 'vaultBannerRoom'}
      tone="warning"
      icon="fact_check"
      label="Needs review"
      action={
        <LinkButton variant="secondary" size="sm" to={DOCUMENTS_TO_REVIEW}>
          {count === 1 ? 'Show It' : 'Show Them'}
        </LinkButton>
      }
      dismiss={<IconButton icon="close" size="sm" label="Dismiss review reminder" onClick={dismissForNow} />}
    >
      {count === 1
        ? 'Check the details that were read from one document before you rely on them.'
        : `Check the details that were read from ${count} documents before you rely on them.`}
    </Banner>
  );
}

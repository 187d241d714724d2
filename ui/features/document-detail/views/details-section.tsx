import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { MetadataConfidenceStack } from '../details/metadata-confidence.tsx';
import { MetadataProvenanceLine } from '../details/metadata-provenance-line.tsx';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';

export interface DetailsSectionProps extends DocumentDetailPresenter {
  /** The section takes the place of a review that has ended: the person goes on where they began it. */
  hasReviewed: boolean;
}

/** What was read of the document, with the way to correct it. */
export function DetailsSection({ state, vm, actions, hasReviewed }: DetailsSectionProps) {
  const { detailGroups } = vm;
  const isEmpty = !vm.isKnown || Object.values(detailGroups).every((rows) => rows.length === 0);
  const isSaving = state.pendingAction === 'metadata_review';
  return (
    <SurfaceSection
      id="document.details"
      title="Details"
      headingLevel={2}
      description={<MetadataProvenanceLine detail={vm.provenance} />}
      actions={
        <>
          {vm.needsReview && !isEmpty && !state.isBlurred ? (
            <Button
              size="sm"
              leadingIcon="check"
              isLoading={isSaving}
              onClick={() => void actions.handleConfirmDetails()}
            >
              Looks Right
            </Button>
          ) : null}
          <Button
            variant="secondary"
            size="sm"
            leadingIcon="edit"
            autoFocus={hasReviewed}
            disabled={isSaving}
            onClick={() => actions.openReview()}
          >
            Edit
          </Button>
        </>
      }
    >
      {isEmpty ? (
        <EmptyState
          title="No details yet"
          message={
            vm.isKnown
              ? 'Korvano found no names, dates or numbers in this document. You can add them yourself.'
              : vm.isUnreadable
                ? 'Korvano could not read this document. You can add its details yourself.'
                : 'They appear here once Korvano has read the document. You can also add them yourself.'
          }
        />
      ) : (
        <MetadataConfidenceStack
          groups={detailGroups}
          reviewed={vm.isReviewed}
          doubts={vm.doubts}
          privacyBlurEnabled={state.isBlurred}
        />
      )}
    </SurfaceSection>
  );
}

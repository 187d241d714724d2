import './document-detail.css';
import { useState } from 'react';
import { useSearchParams } from 'react-router';
import { Button } from '../../../components/button.tsx';
import { Page } from '../../../components/page.tsx';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { DocumentReminderDialog } from '../../reminders/document-reminder-dialog.tsx';
import { citationFocusOf, pageOfLabel } from '../../search/answers/cited-answers.ts';
import { DocumentFileInfoDialog } from '../../shared/documents/document-file-info-dialog.tsx';
import { describeProcessingProgress } from '../../shared/documents/processing-phrases.ts';
import { WAITING_FOR_COMPUTER } from '../../shared/documents/queue-entries.ts';
import { UnlockDocumentDialog } from '../../shared/documents/unlock-document-dialog.tsx';
import { useCalmStrip } from '../../shared/use-calm-strip.ts';
import { DocumentReadingOverlay } from '../diagnostics/document-reading-overlay.tsx';
import { ReadingDiagnosticsSection } from '../diagnostics/reading-diagnostics-section.tsx';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';
import { MetadataReview } from '../review/metadata-review.tsx';
import { PaperBesideReview } from '../review/paper-beside-review.tsx';
import { AskAiReaderSection } from '../sections/ask-ai-reader-section.tsx';
import { CitationFocusSection } from '../sections/citation-focus-section.tsx';
import { DocumentFactsSection } from '../sections/document-facts-section.tsx';
import { DocumentReadinessSection } from '../sections/document-readiness-section.tsx';
import { LockedDocumentPanel } from '../sections/locked-document-panel.tsx';
import { MoreInfoSection } from '../sections/more-info-section.tsx';
import { ProcessingStatusBanner } from '../sections/processing-banner.tsx';
import { SmartSnapshotDialog } from '../smart-snapshot/smart-snapshot-dialog.tsx';
import { AttentionList } from './attention-list.tsx';
import { DetailActionBar } from './detail-action-bar.tsx';
import { DetailsSection } from './details-section.tsx';
import { DocumentFirstPage } from './document-first-page.tsx';
import { MissingFileNotice } from './missing-file-notice.tsx';
import { PaperStandingNotice } from './paper-standing-notice.tsx';
import { ProblemNotice } from './problem-notice.tsx';
import { SummaryCards } from './summary-cards.tsx';
import { UnreadPagesNotice } from './unread-pages-notice.tsx';

export interface DocumentDetailViewProps extends DocumentDetailPresenter {
  goBack: () => void;
}

/** One document: what it is, whose, until when, and how sure that is. */
export function DocumentDetailView({ state, vm, actions, goBack }: DocumentDetailViewProps) {
  const presenter = { state, vm, actions };
  const [isShowingFile, setShowingFile] = useState(false);
  const { detail } = vm;
  const isReviewing = state.review !== null;
  const [hasReviewed, setHasReviewed] = useState(false);
  if (isReviewing && !hasReviewed) setHasReviewed(true);
  return (
    <Page
      className="documentDetail"
      data-blurred={state.isBlurred || undefined}
      leading={
        <Button variant="ghost" size="sm" leadingIcon="arrow_back" onClick={goBack}>
          Back
        </Button>
      }
      title={vm.title}
      description={vm.subtitle}
      actions={<DetailActionBar {...presenter} onShowFile={() => setShowingFile(true)} />}
    >
      <DetailMessages {...presenter} />
      <MissingFileNotice {...presenter} />
      <div className="documentDetailColumns" data-reviewing={isReviewing || undefined}>
        <div className="documentDetailMain">
          <CitedPlace {...presenter} goBack={goBack} />
          {vm.isLocked ? (
            <LockedDocumentPanel
              pendingAction={state.unlockingDocumentId ? 'unlock_document' : ''}
              onUnlock={actions.askForPassword}
            />
          ) : (
            <ProcessingStatusBanner overview={vm.processingOverview}>
              {vm.processingOverview.isFinal ? null : (
                <Button
                  variant="secondary"
                  size="sm"
                  isLoading={state.pendingAction === 'rerun'}
                  onClick={() => void actions.handleRerunExtraction()}
                >
                  Read Again
                </Button>
              )}
            </ProcessingStatusBanner>
          )}
          {state.review ? (
            <MetadataReview
              detail={detail}
              {...state.review}
              doubts={vm.unsureFields}
              isSaving={state.pendingAction === 'metadata_review'}
              onSave={actions.handleSaveMetadataReview}
              onConfirm={vm.needsReview ? () => void actions.handleConfirmDetails() : undefined}
              onDraft={actions.keepReviewDraft}
              onCancel={actions.cancelReview}
            />
          ) : vm.isReadFirst ? (
            <DocumentReadingOverlay
              progress={{
                title: 'Reading this document',
                message: vm.isHeldBack ? WAITING_FOR_COMPUTER : '',
                state: vm.isHeldBack ? 'waiting_resources' : 'reading',
              }}
              percent={detail.pipelineProgress.percent}
              pipelineProgress={vm.isHeldBack ? null : detail.pipelineProgress}
              onContinueNow={() => void actions.handleContinueProcessing()}
              onAddManually={() => actions.openReview()}
              onCancel={() => void actions.handleCancelProcessing()}
            />
          ) : (
            <>
              <UnreadPagesNotice {...presenter} />
              <PaperStandingNotice standing={detail.standing} />
              <SummaryCards cards={vm.summaryCards} />
              <AttentionList {...presenter} />
              <DetailsSection {...presenter} hasReviewed={hasReviewed} />
            </>
          )}
          <AskAiReaderSection
            documentId={detail.id}
            suggestedQuestions={vm.suggestedQuestions}
            onOpenPage={vm.canPreview ? (page) => void actions.handleOpenPreview(page) : undefined}
          />
          <MoreInfoSection state={state} vm={vm} actions={actions} />
          <ReadingDiagnosticsSection {...presenter} />
        </div>
        {isReviewing ? (
          <PaperBesideReview
            key={detail.sha256}
            detail={detail}
            isBlurred={state.isBlurred}
            onOpen={(page) => void actions.handleOpenPreview(page)}
            fallback={<DocumentFirstPage {...presenter} />}
          />
        ) : (
          <aside className="documentDetailAside" aria-label="About the file">
            <DocumentFirstPage {...presenter} />
            <DocumentFactsSection
              detail={detail}
              formattedCreatedAt={vm.formattedCreatedAt}
              reviewBadge={vm.reviewBadge}
            />
            <DocumentReadinessSection
              onCancelProcessing={() => void actions.handleCancelProcessing()}
              cancelPending={state.pendingAction === 'cancel-processing'}
              processingHealthSummary={vm.processingHealthSummary}
              processingOverview={vm.processingOverview}
              processingCheckpoints={vm.areas}
              showProcessingDiagnostics={detail.debug.showReaderOutput || detail.retryTelemetry !== null}
              showRetryTelemetry={detail.retryTelemetry !== null}
              retryTelemetryLabel={vm.retryTelemetryLabel}
              latestProcessingNote={vm.latestProcessingNote}
            />
          </aside>
        )}
      </div>

      <SmartSnapshotDialog
        open={state.isSnapshotOpen}
        snapshot={vm.snapshot}
        detail={detail}
        onClose={actions.closeSnapshot}
      />
      <DocumentFileInfoDialog open={isShowingFile} document={detail} onClose={() => setShowingFile(false)} />
      <DocumentReminderDialog {...vm.reminders} documentName={vm.title} />
      <UnlockDocumentDialog state={state} actions={actions} />
    </Page>
  );
}

/** The place that an answer rests on, when the person came here to see it. */
function CitedPlace({ state, vm, actions, goBack }: DocumentDetailViewProps) {
  const [parameters] = useSearchParams();
  const citationFocus = citationFocusOf(parameters.get('cited'));
  const page = pageOfLabel(citationFocus?.pageLabel ?? '');
  return (
    <CitationFocusSection
      citationFocus={citationFocus}
      pendingAction={state.previewingDocId ? 'preview' : state.pendingAction}
      documentActionLabel={vm.canPreview ? (page > 1 ? `Preview Page ${page}` : 'Preview') : 'Export & Open'}
      onOpenDocument={() =>
        void (vm.canPreview ? actions.handleOpenPreview(page) : actions.handleExportAndOpen())
      }
      onReturnToSearch={goBack}
    />
  );
}

/** How the reading goes, what was done last, and what went wrong. */
function DetailMessages({ state, vm, actions }: DocumentDetailPresenter) {
  const { pipelineProgress } = vm.detail;
  const { isHeldBack } = vm;
  // One that was asked for is shown from then on: later it would move what somebody points at.
  const isAsked = state.pendingAction === 'rerun' && pipelineProgress.percent < 100;
  const isWanted = (vm.isReading || isAsked) && !(vm.isReadFirst && !state.review);
  const { isShown } = useCalmStrip(isWanted, { comesAtOnce: true });
  return (
    <>
      {isShown || isWanted ? (
        <div className="documentDetailProgress" data-over={!isWanted || undefined}>
          <ProgressBar
            label={isHeldBack ? WAITING_FOR_COMPUTER : describeProcessingProgress(pipelineProgress)}
            value={pipelineProgress.percent}
          />
          {isHeldBack ? (
            <Button
              variant="ghost"
              size="sm"
              disabled={state.pendingAction !== ''}
              onClick={() => void actions.handleContinueProcessing()}
            >
              Continue Now
            </Button>
          ) : null}
        </div>
      ) : null}
      <ProblemNotice message={state.error} />
    </>
  );
}

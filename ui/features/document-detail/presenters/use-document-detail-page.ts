import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { DOCUMENT_PREVIEW_TYPES } from '@korvano/shared/documents/preview-types.ts';
import { daysUntilIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { ConfidenceGroups } from '@korvano/shared/metadata/metadata-presentation/confidence-bands.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { useMemo, useState } from 'react';
import { useDocumentReminders } from '../../reminders/use-document-reminders.ts';
import { isInProgress, statusOf } from '../../shared/documents/document-status.ts';
import { documentTypeLabel, FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { usePrivacyBlur } from '../../shared/documents/privacy-blur.ts';
import { countOf, formatDate, withWrittenDays } from '../../shared/formats.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { codeOf } from '../../shared/user-message.ts';
import { arrangeDetailRows } from '../details/arrange-rows.ts';
import { doubtsOf, quotesOf } from '../details/field-quality-words.ts';
import { buildMetadataDisplayModel } from '../details/metadata-display.ts';
import {
  buildProcessingOverview,
  isProcessingAtRest,
  waitsForPerson,
} from '../overview/describe-processing.ts';
import { buildFallbackSnapshot } from '../overview/fallback-snapshot.ts';
import { buildAttentionCards, buildOverviewSummaryCards } from '../overview/overview-cards.ts';
import {
  buildReadinessAreas,
  describeRetryHistory,
  describeReviewBadge,
  type ReadinessArea,
  type ReviewBadge,
  summarizeReadiness,
} from '../overview/readiness.ts';
import { normalizeSuggestedQuestions } from '../overview/suggested-questions.ts';
import { readFieldValue } from '../review/field-values.ts';
import { buildConfirmation } from '../review/metadata-pairs.ts';
import { buildSmartSnapshot } from '../smart-snapshot/build-smart-snapshot.ts';
import {
  exportSmartSnapshot,
  SNAPSHOT_SAVED,
  type SnapshotFormat,
} from '../smart-snapshot/export-smart-snapshot.ts';
import { type DetailActionsOptions, useDocumentDetailActions } from './use-document-detail-actions.ts';

export type DocumentDetailPresenter = ReturnType<typeof useDocumentDetailPage>;

/** What the page of one document shows and does. */
export function useDocumentDetailPage(options: DetailActionsOptions) {
  const { detail } = options;
  const { state, vm, actions } = useDocumentDetailActions(options);
  const { isPrivacyBlurEnabled, togglePrivacyBlur } = usePrivacyBlur();
  const { showSuccess, showError } = useNotifier();
  const reminders = useDocumentReminders(detail.id, options.reload);
  const [isSnapshotOpen, setSnapshotOpen] = useState(false);
  const [exportingFormat, setExportingFormat] = useState<SnapshotFormat | ''>('');
  const view = useMemo(() => describeDetail(detail), [detail]);
  const { snapshot } = view;

  return {
    state: { ...state, isSnapshotOpen, exportingFormat, isBlurred: isPrivacyBlurEnabled(detail.id) },
    vm: { ...vm, ...view, detail, reminders },
    actions: {
      ...actions,
      togglePrivacyBlur: () => togglePrivacyBlur(detail.id),
      openSnapshot: () => setSnapshotOpen(true),
      closeSnapshot: () => setSnapshotOpen(false),

      /** The person found right what they see: it is theirs from now on. */
      handleConfirmDetails: () => {
        const rows = Object.values(view.detailGroups).flat();
        // The title heads the page.
        const shown = new Set(['documentTitle', ...rows.map(({ fieldKey }) => fieldKey)]);
        const confirmation = buildConfirmation(detail, shown);
        return confirmation ? actions.handleSaveMetadataReview(confirmation) : actions.openReview([]);
      },

      handleExportSmartMetadata: async (format: SnapshotFormat) => {
        setExportingFormat(format);
        try {
          if (await exportSmartSnapshot(snapshot, detail, format)) showSuccess(SNAPSHOT_SAVED[format]);
        } catch (failure) {
          console.error('Smart document metadata export failed:', failure);
          showError(exportProblem(failure));
        } finally {
          setExportingFormat('');
        }
      },
    },
  };
}

const exportProblem = (failure: unknown): string =>
  codeOf(failure) === 'no_handler'
    ? 'Export is not ready in this running dev session. Please restart Korvano and try again.'
    : 'Unable to export Smart document metadata. Please try again.';

/** What the page says of a paper that is ready but for the day that it is kept for. */
const MISSING_DAYS: Readonly<Record<string, ReviewBadge>> = {
  missing_expiryDate: { label: 'No Expiry Date', tone: 'neutral' },
  missing_paymentDueDate: { label: 'No Day to Pay', tone: 'neutral' },
};

/** The task that quotes a day which no detail holds. */
const DAY_TO_ANSWER = 'answer_in_time';
/** Whoever has looked at the paper has seen to them. */
const ONLY_UNTIL_REVIEWED = [DAY_TO_ANSWER, 'look_for_day_to_pay'];

/** Everything on the page that follows from the record. */
function describeDetail(detail: DocumentDetail) {
  const preview = detail.metadataPreview ?? buildFallbackSnapshot(detail);
  const areas = buildReadinessAreas(detail.pipelineStatus, detail);
  const processingHealthSummary = summarizeReadiness(areas, detail);
  const processingOverview = buildProcessingOverview(detail, areas);
  const hindrance = hindranceIn(areas) ?? '';
  const isReading = isInProgress(detail);
  const title = withWrittenDays(readFieldValue(detail, 'documentTitle')) || detail.originalName;
  const { trustedMetadata, retryTelemetry } = detail;
  const provider = readFieldValue(detail, 'providerName');
  // Until somebody has looked into a document, nothing is known of it and nothing is missing. What an earlier reading
  // found stays while the document is read again, and so does what a person confirmed.
  const isKnown =
    detail.trustedMetadata !== null ||
    !detail.awaitingDesktopExtraction ||
    (detail.extractionConfidence ?? 0) > 0;
  // That all is well needs no attention.
  const isAsked = statusOf(detail) === 'needs_review';
  const display = buildMetadataDisplayModel({ detail, metadataPreview: preview });
  const detailGroups = arrangeDetailRows(display.confidenceGroups, {
    isReviewed: detail.userConfirmed,
    isAsked,
    fieldsToCheck: judgedFieldsOf(detail),
  });
  const toConfirm = detailGroups.low;
  const doubts = doubtsOf(detail);
  const actionItems = preview.actionItems
    .filter(
      ({ id, tone, action }) =>
        tone !== 'secure' &&
        !((detail.standing.newer || detail.isEndSettled) && action === 'start_renewal') &&
        !(detail.isPaid && action === 'mark_paid') &&
        !(detail.userConfirmed && ONLY_UNTIL_REVIEWED.includes(id)) &&
        (isAsked || id !== 'fill_missing'),
    )
    // By the names that the details have below.
    .map((item) =>
      item.id === 'check_details' && toConfirm.length > 0
        ? { ...item, label: `Check ${new Intl.ListFormat('en').format(toConfirm.map(({ label }) => label))}` }
        : item,
    );
  const isAnswerAsked = actionItems.some(({ id }) => id === DAY_TO_ANSWER);
  // What a paper doesn't print is no task, but without its last day nobody can be reminded.
  const missingDay = preview.missingFields.find(({ id }) => Object.hasOwn(MISSING_DAYS, id));
  const missingFields = isAsked ? preview.missingFields : missingDay ? [missingDay] : [];
  // There is nothing to review before the document has been read.
  const reviewBadge: ReviewBadge = isReading
    ? { label: processingOverview.label, tone: 'neutral' }
    : (isKnown && !isAsked && missingDay && MISSING_DAYS[missingDay.id]) ||
      describeReviewBadge(detail.status);
  const attentionCards = isKnown ? buildAttentionCards({ actionItems, missingFields }) : [];
  const isOwnerKnown = detailGroups.high.some(({ id }) => id === 'ownerName');
  const owner = isOwnerKnown ? readFieldValue(detail, 'ownerName') : '';
  return {
    title,
    subtitle: [detail.originalName, documentKindOf(detail), owner, provider]
      .filter((fact) => fact && fact.toLowerCase() !== title.toLowerCase())
      .join(FACT_SEPARATOR),
    isReading,
    /** Nothing is known of it yet. */
    isReadFirst: isReading && !isKnown,
    /** The computer has no room for the reading now. */
    isHeldBack: detail.processingWaitState?.reason === 'system_resources',
    isLocked: statusOf(detail) === 'password_required',
    canPreview: Object.hasOwn(DOCUMENT_PREVIEW_TYPES, detail.extension.toLowerCase()),
    formattedCreatedAt: formatDate(detail.importedAt),
    reviewBadge,
    areas,
    processingHealthSummary,
    processingOverview,
    provenance: {
      extractionSourceLabel: detail.extractionSourceLabel,
      awaitingDesktopExtraction:
        detail.awaitingDesktopExtraction && !waitsForPerson(processingOverview) && !hindrance,
    },
    retryTelemetryLabel: describeRetryHistory(retryTelemetry),
    latestProcessingNote: textOf(detail.notes.at(-1)),
    summaryCards: buildOverviewSummaryCards({
      reviewBadge,
      trustedMetadata,
      trustedFieldCount: trustedMetadata?.fields.length ?? 0,
      reviewNote:
        (isKnown && describeDoubts(detail, detailGroups, preview.missingFields.length > 0, isAnswerAsked)) ||
        // The banner above gives the reason.
        (processingOverview.state === 'failed' ? '' : hindrance || processingHealthSummary),
      displayType: detail.docType && detail.docType !== 'Other' ? documentKindOf(detail) : 'Unclassified',
      provider,
      paymentDueDate: formatDate(detail.paymentDueDate),
      isPaid: detail.isPaid,
      expiryDate: formatDate(detail.expiryDate),
      isExpired: (daysUntilIsoDate(detail.expiryDate, new Date()) ?? 0) < 0,
      renewalDate: formatDate(detail.renewalDate),
    }),
    attentionCards,
    actionItems,
    isKnown,
    /** It was tried, and nobody tries again by themselves. */
    isUnreadable: hindrance !== '' && !isReading && statusOf(detail) !== 'password_required',
    detailGroups,
    doubts: new Map([...doubts, ...quotesOf(detail)]),
    /** The details that were not read for certain, by their fields, with the reason where it is known. */
    unsureFields: new Map([...toConfirm, ...detailGroups.medium].map(({ id }) => [id, doubts.get(id) ?? ''])),
    needsReview: isAsked,
    isReviewed: detail.userConfirmed,
    suggestedQuestions: normalizeSuggestedQuestions(detail),
    snapshot: buildSmartSnapshot({
      detail,
      preview,
      title,
      reviewBadge,
      attentionCards,
    }),
  };
}

/** The fields to check, where it is known of each detail whether it is sure; those of a cloud reading are not judged so. */
function judgedFieldsOf(detail: DocumentDetail): readonly string[] | undefined {
  const { extractionPolicy, unreadPages } = detail;
  if (!extractionPolicy) return undefined;
  const { fieldsToCheck, reviewRequired } = extractionPolicy;
  if (reviewRequired && fieldsToCheck.length === 0 && !unreadPages) return undefined;
  return fieldsToCheck;
}

/** Whether there is something to look at before the details are relied on; empty until they have been read. */
function describeDoubts(
  detail: DocumentDetail,
  { high, medium, low }: ConfidenceGroups,
  isIncomplete: boolean,
  isAnswerAsked: boolean,
): string {
  if (!isProcessingAtRest(detail) || high.length + medium.length + low.length === 0) return '';
  if (low.length > 0) return `${countOf(low.length, 'detail')} to confirm below.`;
  if (detail.unreadPages?.pages.length) return 'Some pages were not read.';
  if (detail.unreadPages) return 'Some of it could not be read.';
  if (statusOf(detail) === 'needs_review')
    return isIncomplete ? 'A key detail was not found.' : 'Compare the details with the document.';
  if (medium.length > 0) return 'Some details were not read for certain.';
  if (isAnswerAsked) return 'It names a day to answer by.';
  // Nobody knows whether the paper says more that matters.
  return isIncomplete ? 'Some details were not found.' : 'The details below were read clearly.';
}

/** What keeps the document from being read. */
const hindranceIn = (areas: readonly ReadinessArea[]): string | undefined =>
  areas.find(({ status }) => status === 'failed' || status === 'blocked')?.detail;

/** The most telling name of what the document is. */
const documentKindOf = (detail: DocumentDetail): string =>
  readFieldValue(detail, 'documentSubtype') || documentTypeLabel(detail);

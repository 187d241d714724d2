import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { lineInVainOf } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import { describeLineInVain } from '../../shared/documents/document-words.ts';
import { isUnclearDate } from '../review/field-values.ts';
import { METADATA_PAIR_FIELDS } from '../review/metadata-pairs.ts';

const SENTENCES: Readonly<Record<string, string>> = {
  missing_required_field: 'Required for this document type',
  weak_title_candidate: 'Title candidate was weak',
  weak_identifier_candidate: 'Identifier candidate was weak',
  weak_identifier_signal: 'Identifier candidate was weak',
  weak_amount_candidate: 'Amount candidate was weak',
  extracted: 'Found in the document',
  not_required_for_profile: 'Not required for this document profile',
  missing_direct_evidence: 'The document does not say it in these words',
  missing_text_evidence: 'The document does not say it in these words',
  filename_fallback: 'Taken from the name of the file',
  low_confidence_title_filename_fallback: 'Taken from the name of the file',
  ambiguous_owner_candidates: 'The document names several people',
  ambiguous_financial_candidates: 'The document names several amounts',
};

/** Why a field is as sure as it is. */
export function describeFieldQualityReason(reason: string): string {
  const code = reason.toLowerCase();
  return Object.hasOwn(SENTENCES, code) ? (SENTENCES[code] ?? '') : code.replaceAll('_', ' ');
}

/** By field, why a person should look at its value. A reason that only its makers understand is not told. */
export function doubtsOf(
  detail: Pick<DocumentDetail, 'metadataCore' | 'resolvedMetadata'>,
): ReadonlyMap<string, string> {
  const judged = Object.entries(detail.metadataCore.fieldQuality ?? {});
  const unclear = METADATA_PAIR_FIELDS.filter(({ fieldKey }) => isUnclearDate(detail, fieldKey));
  return new Map([
    ...judged.flatMap(([fieldKey, quality]) => {
      const { status, reason } = quality ?? {};
      const code = reason?.toLowerCase() ?? '';
      const isDoubtful = status === 'estimated' || status === 'needs_review';
      return isDoubtful && code !== 'extracted' && Object.hasOwn(SENTENCES, code)
        ? [[fieldKey, describeFieldQualityReason(code)] as const]
        : [];
    }),
    ...unclear.map(({ fieldKey }) => [fieldKey, 'It may be one day or another'] as const),
  ]);
}

/** By field, what the paper says against its value. Beside the paper itself this would only take room. */
export function quotesOf({
  metadataCore,
  paymentDueDate,
}: Pick<DocumentDetail, 'metadataCore' | 'paymentDueDate'>): ReadonlyMap<string, string> {
  const line = lineInVainOf(metadataCore, paymentDueDate);
  return new Map(line ? [['paymentDueDate', describeLineInVain(line)]] : []);
}

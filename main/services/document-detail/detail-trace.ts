import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { Finding } from '@korvano/shared/metadata/notes.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { logExtractionDebug } from '../extraction-debug-log.ts';

const JUDGED = ['parentGuardianName', 'spouseName', 'dateOfBirth', 'ownerName', 'docType'] as const;

/** What a page was given to show, in the trace that developers may switch on. */
export function traceDetail(detail: DocumentDetail): void {
  const { id, metadataCore: core, metadataPreview: preview, trustedMetadata: trusted } = detail;
  logExtractionDebug(
    'document-detail',
    () => ({
      documentId: id,
      documentSubtype: detail.documentSubtype,
      trustedActive: trusted?.active ?? false,
      trustedFields: Object.keys(trusted?.fieldsWithValues ?? {}),
      parentGuardianName: detail.parentGuardianName,
      spouseName: detail.spouseName,
      nomineeName: detail.nomineeName,
      beneficiaryName: detail.beneficiaryName,
      dateOfBirth: detail.dateOfBirth,
      primaryIdentifierLabel: detail.primaryIdentifierLabel,
      primaryIdentifierValue: detail.primaryIdentifierValue,
      core: { parentGuardianName: core.parentGuardianName, spouseName: core.spouseName },
      aiSummaryFields: preview?.aiSummaryFields?.map(({ fieldKey }) => fieldKey) ?? null,
      fieldQuality: Object.fromEntries(JUDGED.map((key) => [key, describeQuality(core.fieldQuality?.[key])])),
      keyFacts: preview?.keyFacts.map(({ label }) => label) ?? null,
    }),
    { dedupeKey: id },
  );
}

const describeQuality = (entry: Finding | null | undefined): string =>
  entry?.status ? `${entry.status} / ${textOf(entry.confidence)}` : 'NO ENTRY';

import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { MetadataPreview, Urgency } from '@korvano/shared/metadata/records/metadata-preview.ts';

const HIGH_CONFIDENCE = 0.85;

/** Stands in for the summary of a document that has none yet, from what its record says. */
export function buildFallbackSnapshot(detail: DocumentDetail, now = new Date()): MetadataPreview {
  const fact = (id: string, label: string, value: string) => ({ id, label, value, source: 'document_row' });
  const date = (id: string, label: string, value: string | null, urgency: Urgency) =>
    value
      ? [
          {
            ...fact(id, label, value),
            rawValue: value,
            daysUntil: null,
            urgency,
            confidence: null,
            evidence: '',
            status: '',
          },
        ]
      : [];
  const { amount, currency, status } = detail;
  const extractionConfidence = detail.extractionConfidence ?? 0;
  return {
    version: 'v1-fallback',
    generatedAt: now.toISOString(),
    headline: detail.originalName || 'Document',
    summary: `${detail.docType || 'Document'} snapshot generated from extracted metadata.`,
    keyFacts: [
      fact('doc_type', 'Document Type', detail.docType || 'Other'),
      fact('provider', 'Provider', detail.providerName || '-'),
      fact('status', 'Status', status || '-'),
      fact('file_type', 'File Type', detail.fileType || 'BIN'),
    ],
    importantDates: [
      ...date('issue_date', 'Issue Date', detail.issueDate, 'none'),
      ...date('expiry_date', 'Expiry Date', detail.expiryDate, 'soon'),
      ...date('renewal_date', 'Renewal Date', detail.renewalDate, 'upcoming'),
      ...date('date_of_birth', 'Date of Birth', detail.dateOfBirth, 'none'),
    ],
    financials:
      amount === null
        ? []
        : [
            {
              ...fact('amount', 'Amount', [`${amount}`, currency?.toUpperCase()].filter(Boolean).join(' ')),
              confidence: null,
              evidence: '',
            },
          ],
    identifiers: [],
    additionalIdentifiers: [],
    missingFields: [],
    actionItems: [],
    evidence: [],
    completeness: { required: 0, available: 0, score: 0 },
    quality: {
      extractionConfidence,
      ocrConfidence: detail.ocrConfidence ?? 0,
      extractionSource: detail.extractionSource || 'unknown',
      textSource: detail.textSource || 'unknown',
      status: status || 'unknown',
      reviewRequired: status === 'needs_review',
      confidenceLabel: extractionConfidence >= HIGH_CONFIDENCE ? 'high' : 'review',
    },
    documentProfile: null,
    primaryLocation: '',
    locationDecision: null,
    partyDecision: null,
    consistencyDecision: null,
    facts: [],
  };
}

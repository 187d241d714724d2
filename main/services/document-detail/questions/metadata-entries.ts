import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { endsWithPayment } from '@korvano/shared/metadata/date-metadata/payment-due-date.ts';
import { itemsOf } from '@korvano/shared/metadata/document-facts/items-of.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf, trimCharacters } from '@korvano/shared/text/text-forms.ts';
import { resolveDocumentMetadata } from '../../../domain/resolved-metadata.ts';
import type { StoredMetadata } from '../detail-record.ts';
import { textIn, textOrNull } from '../detail-texts.ts';
import { formatAmountValue } from '../reliability.ts';

/** One detail of a document, in the form of a passage that an answer can cite. */
export interface MetadataEntry {
  readonly chunkId: string;
  readonly documentId: string;
  readonly chunkIndex: -1;
  readonly pageLabel: 'Metadata';
  readonly sectionLabel: 'Metadata';
  readonly startOffset: 0;
  readonly endOffset: number;
  readonly text: string;
  readonly document: {
    readonly originalName: string;
    readonly status: string | null;
    readonly docType: string | null;
    readonly providerName: string | null;
  };
  readonly isMetadata: true;
  readonly fieldKey: string;
  readonly metadataLabel: string;
  readonly metadataValue: string;
  readonly metadataSource: string;
  readonly metadataTrust: 'reviewed metadata' | 'extracted metadata';
  /** 0 to 1. */
  readonly confidence: number;
  /** The person is still asked whether it is true. */
  readonly isUnsure: boolean;
  /** Other words for it, in lower case. */
  readonly aliases: readonly string[];
}

export interface EntrySources extends StoredMetadata {
  readonly facts: readonly StoredFact[];
  /** The fields that a person confirmed. */
  readonly confirmedFields: readonly string[];
}

/** With the one answer that all screens give for each field. */
interface KnownSources extends EntrySources {
  readonly known: Readonly<Record<string, string>>;
}

interface Draft {
  readonly key: unknown;
  readonly label: unknown;
  readonly value: unknown;
  readonly aliases: readonly unknown[];
  readonly source?: unknown;
  /** Null is no confidence at all; without one the document's own counts. */
  readonly confidence?: unknown;
  readonly evidence?: unknown;
  /** What was decided about it. */
  readonly decision?: unknown;
}

const MAX_ENTRIES = 60;
const DEFAULT_CONFIDENCE = 0.75;
const IDENTIFIER_KEY = /identifier|number|policy|passport|invoice|certificate|claim|reference|account|uan/;
const CONFIRMED_KEYS: Readonly<Record<string, string>> = {
  document_title: 'documentTitle',
  document_subtype: 'documentSubtype',
  provider_name: 'providerName',
  owner_name: 'ownerName',
  issue_date: 'issueDate',
  expiry_date: 'expiryDate',
  renewal_date: 'renewalDate',
  author_name: 'authorName',
  primary_identifier: 'primaryIdentifierValue',
  primary_location: 'primaryLocation',
};

/** Every detail that is stored of a document, the surest sources first; at most 60. */
export function buildRagMetadataEntries(sources: EntrySources): MetadataEntry[] {
  const { document, core, confirmedFields } = sources;
  if (!document.id) return [];
  const fallbackConfidence =
    core.confidence ?? (numberOf(document.extractionConfidence) || DEFAULT_CONFIDENCE);
  const seen = new Set<string>();
  const entries: MetadataEntry[] = [];
  const { values: known } = resolveDocumentMetadata({
    document,
    metadataCore: core,
    trustedMetadata: sources.trusted,
    dateDecision: sources.decisions.dates,
  });
  for (const draft of draftsOf({ ...sources, known })) {
    const entry = toEntry(draft, document, { confirmedFields, fallbackConfidence });
    if (!entry) continue;
    const same = JSON.stringify([
      entry.fieldKey,
      entry.metadataLabel.toLowerCase(),
      entry.metadataValue.toLowerCase(),
    ]);
    if (!seen.has(same)) entries.push(entry);
    seen.add(same);
  }
  return entries.slice(0, MAX_ENTRIES);
}

function draftsOf(sources: KnownSources): Draft[] {
  const known = [
    ...descriptionDrafts(sources),
    ...peopleDrafts(sources),
    placeDraft(sources),
    ...dateDrafts(sources),
    ...amountDrafts(sources),
  ];
  // Where the record speaks for a field its word holds, also when it says that there is nothing.
  const answered = new Set<unknown>(known.map(({ key }) => key));
  return [
    ...known,
    ...identifierDrafts(sources),
    ...sources.facts
      .filter(({ factKey }) => !answered.has(factKey))
      // What a person added themselves is never among those that there is no room for.
      .toSorted((one, other) => Number(isOwnDetail(other)) - Number(isOwnDetail(one)))
      .slice(0, 40)
      .map((fact) => ({
        key: fact.factKey || fact.label,
        label: fact.label,
        value: fact.value,
        aliases: [fact.factKey, fact.category, fact.label],
        source: fact.source || 'document_facts',
        confidence: fact.confidence,
        evidence: fact.evidenceQuote,
      })),
  ];
}

const isOwnDetail = ({ factKey }: StoredFact): boolean => factKey.startsWith(CUSTOM_FIELD_PREFIX);

function descriptionDrafts({ document, known, core, storedTitle }: KnownSources): Draft[] {
  const fromCore = { source: 'metadata_core', confidence: core.confidence };
  return [
    {
      ...fromCore,
      key: 'document_title',
      label: 'Document Title',
      value: storedTitle,
      aliases: ['title', 'document title', 'document name', 'name of document'],
    },
    {
      key: 'doc_type',
      label: 'Document Type',
      value: document.docType,
      aliases: ['type', 'document type', 'doc type'],
      decision: qualityOf(core, 'docType'),
    },
    {
      ...fromCore,
      key: 'document_subtype',
      label: 'Document Subtype',
      value: known['documentSubtype'],
      aliases: ['subtype', 'document subtype', 'kind', 'category'],
      decision: qualityOf(core, 'documentSubtype'),
    },
    {
      ...fromCore,
      key: 'provider_name',
      label: 'Provider',
      value: known['providerName'],
      aliases: ['provider', 'issuer', 'company', 'organization', 'authority', 'insurer', 'bank'],
      decision: qualityOf(core, 'providerName'),
    },
  ];
}

const RELATIVES = [
  ['parent_guardian_name', 'Guardian', 'parentGuardianName'],
  ['spouse_name', 'Spouse', 'spouseName'],
  ['nominee_name', 'Nominee', 'nomineeName'],
  ['beneficiary_name', 'Beneficiary', 'beneficiaryName'],
] as const;

function peopleDrafts({ known, core, decisions: { owner } }: KnownSources): Draft[] {
  const parties = membersOf(core['partyDecision']);
  return [
    {
      key: 'owner_name',
      label: 'Owner / Subject',
      value: known['ownerName'],
      aliases: [
        'owner',
        'subject',
        'person',
        'account holder',
        'policyholder',
        'insured',
        'patient',
        'student',
        'employee',
        'taxpayer',
        'customer',
        'member',
      ],
      source: 'metadata_core',
      confidence: owner?.['confidence'] || core.confidence,
      evidence: evidenceOf(owner),
      decision: qualityOf(core, 'ownerName'),
    },
    ...itemsOf(parties['items'], 8).map((party) => ({
      key: `party_${textIn(party['role']) || 'party'}`,
      label: party['label'] || 'Person / Party',
      value: party['value'] || party['name'],
      aliases: ['party', 'person', 'people', 'subject', 'participant', party['role'], party['label']],
      source: party['source'] || parties['source'] || 'party_signal',
      confidence: party['confidence'] || parties['confidence'] || core.confidence,
      evidence: evidenceOf(party),
    })),
    ...RELATIVES.map(([key, label, field]) => ({
      key,
      label,
      value: known[field],
      aliases: [label],
      source: 'metadata_core',
      confidence: core.confidence,
    })),
    {
      key: 'author_name',
      label: 'Author',
      value: known['authorName'],
      aliases: ['author', 'preparer', 'prepared by'],
      decision: qualityOf(core, 'authorName'),
      source: 'metadata_core',
      confidence: core.confidence,
    },
  ];
}

function placeDraft({ known, core, decisions: { location } }: KnownSources): Draft {
  const selected = membersOf(location?.['selected']);
  const isProperty =
    selected['role'] === 'property_location' ||
    membersOf(core['documentProfile'])['id'] === 'property_record';
  return {
    key: 'primary_location',
    label: isProperty ? 'Location' : 'Primary Location',
    value: known['primaryLocation'] || selected['value'],
    aliases: [
      'primary location',
      'property location',
      'property address',
      'premises',
      'address',
      'location',
      selected['label'],
      selected['role'],
    ],
    source: selected['source'] || 'metadata_core',
    confidence: location?.['confidence'] || selected['confidence'] || core.confidence,
    evidence: evidenceOf(selected),
    decision: qualityOf(core, 'primaryLocation'),
  };
}

const DATES = [
  ['date_of_birth', 'Date of Birth', 'dateOfBirth', ['date of birth', 'birth date', 'birthday', 'born']],
  ['issue_date', 'Issue Date', 'issueDate', ['issue date', 'issued', 'effective date', 'start date']],
  [
    'expiry_date',
    'Expiry Date',
    'expiryDate',
    ['expiry date', 'expiration date', 'expires', 'valid till', 'valid until'],
  ],
  ['renewal_date', 'Renewal Date', 'renewalDate', ['renewal date', 'renew date', 'next renewal']],
  [
    'generated_date',
    'Generated Date',
    'generatedDate',
    ['generated date', 'printed date', 'prepared date', 'created date'],
  ],
  [
    'statement_start_date',
    'Statement Start Date',
    'statementStartDate',
    ['statement start', 'statement period', 'period from'],
  ],
  [
    'statement_end_date',
    'Statement End Date',
    'statementEndDate',
    ['statement end', 'statement period', 'period to'],
  ],
] as const;

function dateDrafts({ known, core, decisions: { dates }, facts }: KnownSources): Draft[] {
  // A bill is due on its last day, and doesn't expire.
  const isBill = endsWithPayment(facts, known['expiryDate']);
  return DATES.map(([key, label, field, aliases]) => {
    const decision = membersOf(membersOf(dates?.['fields'])[field]);
    return {
      key,
      label,
      value: field === 'expiryDate' && isBill ? null : known[field],
      aliases,
      source: 'metadata_core',
      confidence: decision['confidence'] || core.confidence,
      evidence: decision['evidence'],
      decision,
    };
  });
}

function amountDrafts({ document, core, decisions: { financial } }: KnownSources): Draft[] {
  return [
    {
      key: 'amount',
      label: 'Amount',
      value: formatAmountValue(document.amount, document.currency),
      aliases: ['amount', 'premium', 'total', 'balance', 'payment', 'price', 'cost'],
      confidence: financial?.['confidence'] || core.confidence,
      evidence: financial?.['evidence'],
      decision: financial,
    },
    ...itemsOf(financial?.['items'], 8).map((item) => ({
      key: item['role'] || item['id'] || 'financial_amount',
      label: item['label'] || 'Financial Amount',
      value: formatAmountValue(
        item['amount'] ?? item['value'],
        item['currency'] || financial?.['currency'] || document.currency,
      ),
      aliases: ['amount', 'financial', 'premium', 'total', 'balance', item['role'], item['label']],
      source: item['source'] || 'financial_signal',
      confidence: item['confidence'],
      evidence: item['evidence'],
      decision: financial,
    })),
  ];
}

function identifierDrafts({ known, core, decisions: { identifiers } }: KnownSources): Draft[] {
  const stored = membersOf(core['primaryIdentifier']);
  const primary = {
    ...stored,
    label: known['primaryIdentifierLabel'] || stored['label'],
    value: known['primaryIdentifierValue'] || stored['value'],
  };
  const draft = (item: JsonRecord, fallback: Pick<Draft, 'key' | 'label' | 'source' | 'confidence'>) => ({
    key: item['key'] || fallback.key,
    label: item['label'] || fallback.label,
    value: item['value'],
    aliases: ['identifier', 'number', 'id', item['label'], item['key']],
    source: item['source'] || fallback.source,
    confidence: fallback.confidence,
    evidence: item['evidence'],
  });
  const first = draft(primary, {
    key: 'primary_identifier',
    label: 'Primary Identifier',
    source: 'metadata_core',
    confidence: stored['confidence'] || core.confidence,
  });
  const others = itemsOf(identifiers?.['items'], 4).map((item) =>
    draft(item, {
      key: item['label'] || 'identifier',
      label: 'Identifier',
      source: 'identifier_signal',
      confidence: item['confidence'],
    }),
  );
  return [first, ...others];
}

function toEntry(
  draft: Draft,
  document: DocumentRecord,
  known: { readonly confirmedFields: readonly string[]; readonly fallbackConfidence: number },
): MetadataEntry | undefined {
  const [label, value] = [textIn(draft.label), textOf(draft.value).trim()];
  if (!label || !value || value === '-') return undefined;
  const fieldKey =
    trimCharacters(
      textOf(draft.key)
        .toLowerCase()
        .replace(/[^a-z0-9]+/g, '_'),
      '_',
    ) || 'metadata';
  const source = textIn(draft.source) || 'metadata';
  const isTrusted = isReviewed(fieldKey, source, known.confirmedFields);
  const evidence = textIn(draft.evidence);
  const text = `${label}: ${value}${evidence && `\nEvidence: ${evidence}`}`;
  return {
    chunkId: `metadata:${fieldKey}`,
    documentId: document.id,
    chunkIndex: -1,
    pageLabel: 'Metadata',
    sectionLabel: 'Metadata',
    startOffset: 0,
    endOffset: text.length,
    text,
    document: {
      originalName: document.originalName || 'Document',
      status: textOrNull(document.status),
      docType: textOrNull(document.docType),
      providerName: textOrNull(document.providerName),
    },
    isMetadata: true,
    fieldKey,
    metadataLabel: label,
    metadataValue: value,
    metadataSource: source,
    metadataTrust: isTrusted ? 'reviewed metadata' : 'extracted metadata',
    isUnsure: !isTrusted && !isConfirmed(fieldKey, known.confirmedFields) && waitsForReview(draft.decision),
    confidence: draft.confidence === undefined ? known.fallbackConfidence : confidenceOf(draft.confidence),
    aliases: [label, fieldKey, ...draft.aliases].map((alias) => textIn(alias).toLowerCase()).filter(Boolean),
  };
}

function isReviewed(fieldKey: string, source: string, confirmedFields: readonly string[]): boolean {
  const confirmedKey = Object.hasOwn(CONFIRMED_KEYS, fieldKey) ? CONFIRMED_KEYS[fieldKey] : fieldKey;
  return (
    (IDENTIFIER_KEY.test(fieldKey) && confirmedFields.includes('primaryIdentifierValue')) ||
    confirmedFields.includes(confirmedKey ?? fieldKey) ||
    source.toLowerCase() === 'manual_review'
  );
}

const isConfirmed = (fieldKey: string, confirmedFields: readonly string[]): boolean =>
  confirmedFields.includes(fieldKey.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase()));

const qualityOf = (core: JsonRecord, field: string): unknown => membersOf(core['fieldQuality'])[field];

function waitsForReview(decision: unknown): boolean {
  const { reviewRequired, status } = membersOf(decision);
  return reviewRequired === true || status === 'needs_review';
}

function evidenceOf(decision: JsonRecord | null): unknown {
  return decision?.['evidence'] || membersOf(decision?.['evidenceRef'])['quote'];
}

import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { endsWithPayment } from '@korvano/shared/metadata/date-metadata/payment-due-date.ts';
import { itemsOf } from '@korvano/shared/metadata/document-facts/items-of.ts';
import { toldAmounts } from '@korvano/shared/metadata/financial-metadata/told-amounts.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import type { StoredMetadata } from '../detail-record.ts';
import { textIn } from '../detail-texts.ts';
import { formatAmountValue } from '../reliability.ts';

/** What is stored of a document, and what the one record of it knows. */
export interface DetailSources extends StoredMetadata {
  readonly facts: readonly StoredFact[];
  /** With the one answer that all screens give for each field. */
  readonly known: Readonly<Record<string, string>>;
}

/** A detail of a document with the words that questions may use for it. */
export interface AskableDetail {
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

/** Everything that is stored of the document, the surest sources first; some have no value. */
export function askableDetails(sources: DetailSources): AskableDetail[] {
  const known = [
    ...descriptionDetails(sources),
    ...peopleDetails(sources),
    placeDetail(sources),
    ...dateDetails(sources),
    ...amountDetails(sources),
  ];
  // Where the record speaks for a field its word holds, also when it says that there is nothing.
  const answered = new Set<unknown>(known.map(({ key }) => key));
  return [
    ...known,
    ...identifierDetails(sources),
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

function descriptionDetails({ document, known, core, storedTitle }: DetailSources): AskableDetail[] {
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

function peopleDetails({ known, core, decisions: { owner } }: DetailSources): AskableDetail[] {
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

function placeDetail({ known, core, decisions: { location } }: DetailSources): AskableDetail {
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

/** The first and the last day of anything else, as of a job or a cover, are kept in the same fields. */
const OF_STATEMENT = /\b(?:statement|billing|transactions?)\b/i;

function dateDetails({ known, core, decisions: { dates }, facts }: DetailSources): AskableDetail[] {
  // A bill is due on its last day, and doesn't expire.
  const isBill = endsWithPayment(facts, known['expiryDate']);
  return DATES.map(([key, label, field, aliases]) => {
    const decision = membersOf(membersOf(dates?.['fields'])[field]);
    const isOfStatement = OF_STATEMENT.test(textIn(decision['evidence']));
    return {
      key,
      label: isOfStatement ? label : label.replace('Statement ', ''),
      value: field === 'expiryDate' && isBill ? null : known[field],
      aliases,
      source: 'metadata_core',
      confidence: decision['confidence'] || core.confidence,
      evidence: decision['evidence'],
      decision,
    };
  });
}

function amountDetails({ document, core, decisions: { financial } }: DetailSources): AskableDetail[] {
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
    ...toldAmounts(itemsOf(financial?.['items'], 8), document.amount).map((item) => ({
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

function identifierDetails({ known, core, decisions: { identifiers } }: DetailSources): AskableDetail[] {
  const stored = membersOf(core['primaryIdentifier']);
  const primary = {
    ...stored,
    label: known['primaryIdentifierLabel'] || stored['label'],
    value: known['primaryIdentifierValue'] || stored['value'],
  };
  const detailOf = (
    item: JsonRecord,
    fallback: Pick<AskableDetail, 'key' | 'label' | 'source' | 'confidence'>,
  ) => ({
    key: item['key'] || fallback.key,
    label: item['label'] || fallback.label,
    value: item['value'],
    aliases: ['identifier', 'number', 'id', item['label'], item['key']],
    source: item['source'] || fallback.source,
    confidence: fallback.confidence,
    evidence: item['evidence'],
  });
  const first = detailOf(primary, {
    key: 'primary_identifier',
    label: 'Primary Identifier',
    source: 'metadata_core',
    confidence: stored['confidence'] || core.confidence,
  });
  const others = itemsOf(identifiers?.['items'], 4).map((item) =>
    detailOf(item, {
      key: item['label'] || 'identifier',
      label: 'Identifier',
      source: 'identifier_signal',
      confidence: item['confidence'],
    }),
  );
  return [first, ...others];
}

const qualityOf = (core: JsonRecord, field: string): unknown => membersOf(core['fieldQuality'])[field];

function evidenceOf(decision: JsonRecord | null): unknown {
  return decision?.['evidence'] || membersOf(decision?.['evidenceRef'])['quote'];
}

import { isByPerson, isClearedByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import type {
  ExtractionReliability,
  Finding,
  MetadataCore,
  TrustedMetadata,
} from '@korvano/shared/metadata/notes.ts';
import { readSearchedFacts, SEARCHED_FACT_KEYS } from '@korvano/shared/metadata/searched-facts.ts';
import { trustedFieldValue } from '@korvano/shared/metadata/trusted-field-value.ts';
import { coerceAmount } from '@korvano/shared/metadata/value-coercion.ts';
import { peopleIn } from '@korvano/shared/names/joint-names.ts';
import { withoutTitle } from '@korvano/shared/names/titles.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { nextPartOf, sumNow } from '../next-part.ts';
import { resolveDocumentMetadata } from '../resolved-metadata.ts';
import { identityOf } from './normalize.ts';
import type { FieldValue } from './searchable-document.ts';

/** A fact as it is stored; its evidence is not needed. */
export interface RecordedFact {
  readonly factKey: string;
  readonly value: string;
  readonly category: string;
  readonly status: string;
}

/** What is stored of one document beside its text. */
export interface RecordedDocument {
  readonly document: { readonly docType: string | null; readonly ownerName: string | null };
  readonly text: string;
  readonly core: MetadataCore;
  readonly trustedMetadata: TrustedMetadata;
  readonly reliability: ExtractionReliability;
  readonly facts: readonly RecordedFact[];
}

/**
 * What a search asks of a document that its row does not tell. It is kept beside the row, so that a search looks through a
 * whole vault without reading what it is made from.
 */
export interface SearchRecord {
  readonly owner: string;
  readonly docType: string;
  readonly subtype: string;
  /** By the names of `SearchableDocument.fields`; what the document does not say is left out. */
  readonly fields: Readonly<Record<string, FieldValue>>;
  /** The document's numbers as `identityOf` writes them. */
  readonly identities: readonly string[];
}

const FINE = /\b(?:fine|penalty)\b/i;
const LEAST_OWNER_CONFIDENCE = 0.5;
/** More make a list that no paper of a person has. */
const MAX_IDENTITIES = 40;
/** A paper that asks for money or names a notice does so on its first pages; a book would hold up the window. */
const SEARCHED_LENGTH = 100_000;

export function buildSearchRecord(stored: RecordedDocument): SearchRecord {
  const { document, core, trustedMetadata, reliability } = stored;
  const facts = stored.facts.filter(({ status }) => status !== 'rejected');
  const known = resolveDocumentMetadata({
    document,
    metadataCore: core,
    trustedMetadata,
    dateDecision: reliability.dates,
  }).values;
  const fact = (...keys: readonly string[]) =>
    facts.find(({ factKey }) => keys.includes(factKey.toLowerCase()))?.value ?? '';
  const amount = known['amount'] || fact('invoice_total');
  const earlier = new Map(
    factsOfEarlierReading(stored, amount).map(({ factKey, value }) => [factKey, value]),
  );
  const searched = (key: string, ...others: readonly string[]) =>
    fact(key, ...others) || (earlier.get(key) ?? '');
  // Where a person said that there is none, the text isn't asked.
  const paymentDue = isClearedByPerson(core, 'paymentDueDate')
    ? ''
    : known['paymentDueDate'] || searched('payment_due_date', 'due_date').slice(0, 10);
  const subtype = known['documentSubtype'] || textOf(document.docType);
  // A fine, or a paper that names a last day to pay, asks for its amount, unless something else is known of it.
  const isBilled =
    (paymentDue || FINE.test(subtype)) &&
    !stored.facts.some(({ factKey }) => factKey.toLowerCase() === 'total_due');
  const identifier = known['primaryIdentifierValue'] || fact('identifier');
  const previousIdentifier = fact('previous_identifier', 'previousidentifier');
  const [owner = '', ...others] = peopleIn(known['ownerName'] ?? '').map(withoutTitle);

  return {
    owner,
    docType: textOf(document.docType),
    subtype,
    fields: withoutEmpty({
      owners: [...new Set([...others, ...jointOwners(core, trustedMetadata)])],
      identifier,
      previousIdentifier,
      title: known['documentTitle'],
      guardian: withoutTitle(known['parentGuardianName'] ?? ''),
      // A line each: who gets something by a paper, by whichever name it calls them.
      beneficiary: [
        ...new Set([known['beneficiaryName'], known['nomineeName']].map((name) => withoutTitle(name ?? ''))),
      ]
        .filter(Boolean)
        .join('\n'),
      totalDue: decimalOf(
        sumNow(searched('total_due', 'amount_due'), nextPartOf(reliability.dates)) ||
          (isBilled ? amount : ''),
      ),
      noticeDays: searched('notice_days'),
      paymentDue,
      // Lists have one date for both then.
      endsWhenDue: paymentDue && known['expiryDate'] === paymentDue ? 'yes' : '',
      species: fact('species'),
    }),
    identities: [
      ...new Set([
        identifier,
        previousIdentifier,
        ...facts.filter(({ category }) => category === 'identifier').map(({ value }) => value),
      ]),
    ]
      .map(identityOf)
      .filter(Boolean)
      .slice(0, MAX_IDENTITIES),
  };
}

/**
 * What searches ask for and readings did not always keep, from the text of a document that has no such fact. One that
 * somebody rejected does not come back.
 */
function factsOfEarlierReading({ document, facts, ...stored }: RecordedDocument, amount: string) {
  const text = stored.text.slice(0, SEARCHED_LENGTH);
  const known = new Set(facts.map(({ factKey }) => factKey.toLowerCase()));
  if (!text || document.docType === 'Identity' || SEARCHED_FACT_KEYS.every((key) => known.has(key)))
    return [];
  return readSearchedFacts(text, { due: null, amount: coerceAmount(amount) }).filter(
    ({ factKey = '' }) => !known.has(factKey),
  );
}

/** Everybody whom the document belongs to. */
export function ownersIn({ owner, fields }: Pick<SearchRecord, 'owner' | 'fields'>): string[] {
  const { owners } = fields;
  return [...new Set([owner, ...(Array.isArray(owners) ? (owners as string[]) : [])])].filter(Boolean);
}

/** Everybody whom the reading takes for an owner. Once a person has named the owner, nobody else is one. */
function jointOwners(core: MetadataCore, trusted: TrustedMetadata): readonly string[] {
  if (trustedFieldValue(trusted, 'ownerName') || (isByPerson(core, 'ownerName') && core.ownerName)) return [];
  const owners = (core.partyDecision?.items ?? []).filter(isOwner);
  return owners.flatMap(({ value }) => peopleIn(textOf(value)).map(withoutTitle)).filter(Boolean);
}

function isOwner({ role, status, confidence, evidence }: Finding): boolean {
  return (
    role === 'owner' &&
    status !== 'rejected' &&
    Number(confidence) >= LEAST_OWNER_CONFIDENCE &&
    textOf(evidence).trim() !== ''
  );
}

/** The amount in digits with at most two after a point, as conditions compare it. */
function decimalOf(value: string | undefined): string {
  const amount = value ? coerceAmount(value) : null;
  return amount === null || amount < 0 ? '' : String(Math.round(amount * 100) / 100);
}

function withoutEmpty(fields: Readonly<Record<string, FieldValue>>): Readonly<Record<string, FieldValue>> {
  return Object.fromEntries(
    Object.entries(fields).filter(([, value]) => (Array.isArray(value) ? value.length > 0 : Boolean(value))),
  );
}

import { metadataFieldRegistry } from '../metadata-field-registry.ts';
import { numberOf } from '../text/number-forms.ts';
import { textOf } from '../text/text-forms.ts';
import { firstCurrent } from './identifier-metadata/canonical-identifier.ts';
import type { MetadataCore } from './notes.ts';
import type { Reading } from './records/reading.ts';
import { createSchemaDisplayTitle } from './titles/schema-display-title.ts';
import { applyStoredDocumentTitleResolution } from './titles/stored-title.ts';

const MAX_TITLE_CANDIDATES = 5;
const MAX_ROLE_SUGGESTIONS = 8;

/** A document's metadata as it is stored and sent to paired phones. The desktop and the phone write the same record. */
export type StoredMetadataCore = MetadataCore & {
  readonly version: 'v1';
  /** ISO 8601, in UTC. */
  readonly generatedAt: string;
  readonly source: string;
  readonly confidence: number;
};

export interface MetadataCoreOptions {
  /** The time of building. */
  readonly now: Date;
  readonly originalName?: string | null;
}

/** Turns a finished extraction into the record to store, its title resolved. Never fails. */
export function buildMetadataCoreAnnotation(
  extraction: Reading,
  { now, originalName }: MetadataCoreOptions,
): StoredMetadataCore {
  /** Members that say something: 0 and the empty text don't. */
  const values = <Key extends keyof MetadataCore>(...keys: readonly Key[]): Pick<MetadataCore, Key> =>
    Object.fromEntries(keys.map((key) => [key, extraction[key] || null])) as Pick<MetadataCore, Key>;
  const { metadataResolution, identifierDecision, locationDecision, familyGraphRoleSuggestions } = extraction;
  const entityEnrichment = extraction.extractionTrace?.entityEnrichment || null;
  const core = {
    version: 'v1',
    generatedAt: now.toISOString(),
    ...values('documentTitle'),
    schemaDisplayTitle: createSchemaDisplayTitle(extraction),
    ...values('documentTitleSource'),
    documentTitleConfidence: numberOf(extraction.documentTitleConfidence),
    documentTitleTrust: extraction.documentTitleTrust || (metadataResolution?.title.titleTrust ?? null),
    documentTitleEvidence: extraction.documentTitleEvidence ?? metadataResolution?.title.titleEvidence ?? [],
    documentTitleCandidates: extraction.documentTitleCandidates?.slice(0, MAX_TITLE_CANDIDATES) ?? [],
    documentTitleReplacedValue: extraction.documentTitleReplacedValue || extraction.replacedTitle || null,
    documentTitleReplacedSource:
      extraction.documentTitleReplacedSource || extraction.replacedTitleSource || null,
    documentTitleReplacedConfidence: numberOf(
      extraction.documentTitleReplacedConfidence ?? extraction.replacedTitleConfidence,
    ),
    ...values('documentSubtype', 'documentSubtypeOriginal', 'documentSubtypeNormalization'),
    ...values('ownerName', 'ownerDecision', 'partyDecision', 'authorName'),
    primaryIdentifier: extraction.primaryIdentifier || firstCurrent(identifierDecision?.items ?? []),
    primaryLocation: extraction.primaryLocation || textOf(locationDecision?.selected?.value) || null,
    ...values('locationDecision', 'providerName', 'issueDate', 'expiryDate', 'renewalDate', 'dateOfBirth'),
    ...values('gender', 'generatedDate', 'eventDate', 'registrationDate'),
    ...values('statementStartDate', 'statementEndDate'),
    amount: extraction.amount ?? null,
    ...values('currency', 'financialDecision', 'documentProfile'),
    fieldQuality: verdictsOf(extraction.fieldQuality),
    familyGraphRoleSuggestions: familyGraphRoleSuggestions?.slice(0, MAX_ROLE_SUGGESTIONS) ?? [],
    extractionTrace: entityEnrichment && { version: 'v1', entityEnrichment },
    ...values('consistencyDecision'),
    entityEnrichment,
    source: textOf(extraction.source) || 'unknown',
    confidence: numberOf(extraction.confidence) ?? 0,
    focus: extraction.metadataFocus || null,
  } as const;
  return applyStoredDocumentTitleResolution(
    { ...core, ...remainingScalars(extraction, core) },
    {
      originalName: textOf(originalName) || textOf(extraction.originalName),
      docType: textOf(extraction.docType),
      providerName: textOf(extraction.providerName),
      extractionSource: textOf(extraction.source),
    },
  );
}

/** How sure each field is. The candidates that were passed over stay only where a person may still have to choose. */
function verdictsOf(fieldQuality: MetadataCore['fieldQuality']): MetadataCore['fieldQuality'] {
  const verdicts = Object.entries(fieldQuality ?? {}).map(([key, judged]) => {
    const { candidates, key: _, ...verdict } = judged ?? {};
    const told = Object.entries(verdict).filter(([, value]) => value !== null);
    const isOpen = verdict.status !== 'accepted' && candidates?.length;
    return [key, { ...Object.fromEntries(told), ...(isOpen && { candidates }) }] as const;
  });
  return verdicts.length > 0 ? Object.fromEntries(verdicts) : null;
}

/** Every other plain field of the registry, as it was read: a new field is stored without a change here. */
function remainingScalars(extraction: Reading, core: object): object {
  return Object.fromEntries(
    metadataFieldRegistry.fields
      .filter(({ key, type }) => ['string', 'date', 'number'].includes(type) && !(key in core))
      .map(({ key }) => [key, extraction[key] ?? null]),
  );
}

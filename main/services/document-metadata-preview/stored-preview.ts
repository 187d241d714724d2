import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import type {
  Completeness,
  MetadataPreview,
  PreviewIdentifier,
} from '@korvano/shared/metadata/records/metadata-preview.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { firstText, recordOrNull, recordsIn } from './display-rules.ts';
import { normalizeFacts } from './preview-facts.ts';
import { dedupeIdentifierDisplayItems } from './preview-identifiers.ts';

/** A stored preview in the form of today, whatever build wrote it; null when it is none. */
export function normalizeExistingPreview(content: unknown, now: Date): MetadataPreview | null {
  if (!isRecord(content)) return null;
  const list = <Row>(key: string) => (Array.isArray(content[key]) ? content[key] : []) as readonly Row[];
  const main = recordsIn(content.identifiers);
  const identifiers = dedupeIdentifierDisplayItems([
    ...main,
    ...recordsIn(content.additionalIdentifiers),
  ] as unknown as readonly PreviewIdentifier[]);
  // A document may name others by their numbers and have none itself.
  const mainCount = main.length > 0 ? 1 : 0;
  const completeness = recordOrNull(content.completeness) ?? { required: 0, available: 0, score: 0 };
  return {
    version: firstText(content.version) || 'v1',
    generatedAt: firstText(content.generatedAt) || now.toISOString(),
    headline: textOf(content.headline),
    summary: textOf(content.summary),
    keyFacts: list('keyFacts'),
    importantDates: list('importantDates'),
    identifiers: identifiers.slice(0, mainCount),
    additionalIdentifiers: identifiers.slice(mainCount),
    financials: list('financials'),
    missingFields: list('missingFields'),
    actionItems: list('actionItems'),
    completeness: completeness as unknown as Completeness,
    documentProfile: recordOrNull(content.documentProfile),
    primaryLocation: textOf(content.primaryLocation),
    locationDecision: recordOrNull(content.locationDecision),
    partyDecision: recordOrNull(content.partyDecision),
    consistencyDecision: recordOrNull(content.consistencyDecision),
    facts: normalizeFacts(content.facts),
    quality: membersOf(content.quality),
    evidence: list('evidence'),
  };
}

import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { isoTimestampFromNow } from './relative-dates.ts';
import type { ScenarioDocument, ScenarioFact } from './scenario-document.ts';

const KEY_CATEGORIES: readonly string[] = ['classification', 'person', 'organization', 'location'];
/** What a complete document has. */
const REQUIRED_FACTS = 6;

/**
 * A stored preview in the form of an early build: the first look at the document makes a current one of its facts.
 */
export function buildPreview(document: ScenarioDocument): JsonRecord {
  const { facts, metadata, docType, expiryDate, extractionConfidence } = document;
  const title = metadata.documentTitle ?? document.title;
  const ofCategory = (category: string) => facts.filter((one) => one.category === category);
  const [identifier, ...additionalIdentifiers] = ofCategory('identifier').map(toKeyFact);
  const profile = { id: docType.toLowerCase() || 'other', label: docType, confidence: 0.9 };
  return {
    version: 'v12',
    generatedAt: isoTimestampFromNow(0),
    headline: title,
    summary: `${title} for ${metadata.ownerName ?? 'Automation Owner'}.`,
    keyFacts: facts
      .filter(({ category }) => KEY_CATEGORIES.includes(category))
      .slice(0, 6)
      .map(toKeyFact),
    importantDates: ofCategory('date').map((date) => ({
      ...toKeyFact(date),
      rawValue: date.value,
      urgency: date.factKey === 'expiry_date' ? 'critical' : 'none',
    })),
    identifiers: identifier ? [identifier] : [],
    additionalIdentifiers,
    facts,
    financials: ofCategory('financial').map(toKeyFact),
    missingFields: [],
    actionItems: expiryDate
      ? [
          {
            id: `${document.id}-expiry-action`,
            label: 'Review renewal timing',
            detail: `${document.originalName} expires on ${expiryDate}.`,
            tone: 'soon',
          },
        ]
      : [],
    completeness: {
      required: REQUIRED_FACTS,
      available: Math.min(REQUIRED_FACTS, facts.length),
      score: Math.min(1, facts.length / REQUIRED_FACTS),
      profile,
    },
    documentProfile: profile,
    quality: {
      extractionConfidence,
      ocrConfidence: document.ocrConfidence,
      extractionSource: document.extractionSource ?? 'e2e_seed',
      textSource: document.textSource,
      status: document.status ?? 'ready',
      reviewRequired: document.reviewRequired ?? false,
      confidenceLabel: extractionConfidence >= 0.9 ? 'high' : 'review',
    },
    evidence: facts.slice(0, 8).map(({ label, value }) => `${label}: ${value}`),
  };
}

function toKeyFact({ factKey: id, label, value, confidence, source }: ScenarioFact) {
  return { id, label, value, confidence, source };
}

import type { LifeEventBundle } from '@korvano/shared/bridge/collections.ts';
import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { daysUntilIsoDate, effectiveAlertDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { parseDate } from '@korvano/shared/organization/action-collections.ts';
import { createKeywordCounter } from '@korvano/shared/organization/keyword-counter.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { assertTextsReadable } from './document-filing.ts';

/** Their keywords count inside of words too. */
const LIFE_EVENT_RULES = [
  {
    id: 'travel-readiness',
    title: 'Travel Readiness',
    description: 'Travel and identity records likely needed for upcoming trips.',
    keywords: ['travel', 'visa', 'passport', 'immigration', 'itinerary', 'boarding'],
  },
  {
    id: 'family-protection',
    title: 'Family Protection',
    description: 'Family, medical, and insurance records grouped for household management.',
    keywords: ['family', 'dependent', 'medical', 'health', 'insurance', 'policy'],
  },
  {
    id: 'tax-season',
    title: 'Tax Season Pack',
    description: 'Tax and financial records useful for annual filing.',
    keywords: ['tax', 'irs', 'w-2', '1099', 'gst', 'tds', 'invoice', 'statement'],
  },
  {
    id: 'property-cycle',
    title: 'Property Cycle',
    description: 'Property, rent, and legal records for housing or ownership transitions.',
    keywords: ['property', 'lease', 'rent', 'mortgage', 'deed', 'ownership', 'agreement'],
  },
] as const;

const TEXT_LENGTH = 6000;
const RENEWAL_DAYS = 120;
const FEWEST_DOCUMENTS = 2;
const MOST_SCORED = 10;
const RENEWAL_SCORE = 0.92;

const countKeywords = createKeywordCounter(LIFE_EVENT_RULES.map(({ keywords }) => keywords));

/** Groups the newest documents by what a person is likely to need together, the largest group first. */
export async function listLifeEventBundles(
  store: DocumentStoreService,
  now: Date,
  requestedLimit?: number,
): Promise<LifeEventBundle[]> {
  assertTextsReadable(store);
  const documents = store
    .getOrganizationRepository()
    .listDocumentsForOrganization(limitWithin(requestedLimit || 600, 600, 2000, 10));
  const ofRules = LIFE_EVENT_RULES.map((): DocumentListRecord[] => []);
  const turns = new WorkInTurns();
  for (const listed of documents) {
    await turns.pauseWhenDue();
    assertTextsReadable(store);
    const document = store.getDocument(listed.id);
    if (document)
      matchesOf(document).forEach((matches, rule) => {
        if (matches) ofRules[rule]?.push(listed);
      });
  }

  const renewals = documents.filter((document) => {
    const days = daysUntilIsoDate(effectiveAlertDate(document), now);
    return days !== null && days <= RENEWAL_DAYS && !store.isPaperSilent(document.id);
  });
  const bundles = [
    toBundle(
      {
        id: 'renewal-wave',
        title: 'Renewal Wave',
        description: 'Documents expiring soon that likely require coordinated renewals.',
      },
      renewals,
      { score: RENEWAL_SCORE, dueDate: earliestExpiry(renewals) },
    ),
    ...LIFE_EVENT_RULES.map((rule, place) => {
      const matching = ofRules[place] ?? [];
      const score = Math.round((0.6 + Math.min(MOST_SCORED, matching.length) / 25) * 100) / 100;
      return toBundle(rule, matching, { score, dueDate: null });
    }),
  ];
  return bundles
    .filter(({ documentCount }) => documentCount >= FEWEST_DOCUMENTS)
    .sort((a, b) => b.documentCount - a.documentCount || b.score - a.score);
}

function matchesOf({ docType, providerName, rawText }: DocumentListRecord): boolean[] {
  // Apart, so that no keyword spans two of them.
  const text = [docType, providerName, rawText?.slice(0, TEXT_LENGTH)].join('\n').toLowerCase();
  return countKeywords(text, 1).map((count) => count > 0);
}

function earliestExpiry(documents: readonly DocumentListRecord[]): string | null {
  const times = documents.flatMap(({ expiryDate }) => parseDate(expiryDate)?.getTime() ?? []);
  return times.length > 0 ? new Date(Math.min(...times)).toISOString() : null;
}

function toBundle(
  { id, title, description }: { readonly id: string; readonly title: string; readonly description: string },
  documents: readonly DocumentListRecord[],
  rest: Pick<LifeEventBundle, 'score' | 'dueDate'>,
): LifeEventBundle {
  return {
    id: `bundle-${id}`,
    title,
    description,
    type: 'life_event',
    ...rest,
    documents: documents.map((document) => ({
      id: document.id,
      originalName: document.originalName,
      docType: document.docType,
      providerName: document.providerName,
      status: document.status,
      expiryDate: document.expiryDate,
      importedAt: document.importedAt,
    })),
    documentCount: documents.length,
  };
}

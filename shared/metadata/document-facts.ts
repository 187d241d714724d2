import { membersOf } from '../json/records.ts';
import { textOf } from '../text/text-forms.ts';
import { addLabeledFacts } from './document-facts/captioned-facts.ts';
import {
  addDateFacts,
  addEntityFacts,
  addFallbackKeyValueFacts,
  addFinancialFacts,
  addIdentifierFacts,
  addLlmImportantFacts,
} from './document-facts/decision-facts.ts';
import { entityJudge } from './document-facts/entity-corroboration.ts';
import { addExtractionFacts } from './document-facts/extraction-facts.ts';
import { FactList } from './document-facts/fact-list.ts';
import { withoutFormerColumns } from './financial-metadata/former-columns.ts';
import type { DocumentFact } from './records/document-fact.ts';
import type { Reading } from './records/reading.ts';
import { withoutReplacedDetails } from './replaced-details.ts';

const MAX_FACTS = 60;

/** The order in which a document's facts are listed; other categories come last. */
const CATEGORY_ORDER = [
  'identifier',
  'classification',
  'person',
  'organization',
  'date',
  'property',
  'location',
  'financial',
  'action',
  'address',
  'contact',
  'status',
  'key_value',
  'system',
];

export interface DocumentFactsInput {
  readonly rawText?: string | null;
  readonly extraction?: Reading | null;
  /** The name of the file that the document came from. */
  readonly originalName?: string | null;
  readonly maxFacts?: number;
}

/** Everything that the document says, as one flat list: the strongest kinds first. Never fails on any input. */
export function buildDocumentFacts(input: DocumentFactsInput): DocumentFact[] {
  const rawText = textOf(input.rawText);
  const extraction = input.extraction ?? {};
  const list = new FactList();
  addExtractionFacts(list, rawText, extraction, textOf(input.originalName));
  addDateFacts(list, extraction);
  addFinancialFacts(list, extraction);
  addIdentifierFacts(list, extraction);
  addEntityFacts(list, extraction);
  addLlmImportantFacts(list, extraction);
  addFallbackKeyValueFacts(list, extraction);
  if (extraction.fallbackMode !== 'key_value_only')
    addLabeledFacts(list, withoutReplacedDetails(withoutFormerColumns(rawText)), extraction);

  const judge = entityJudge(membersOf(extraction.entityEnrichment).entities);
  return list.rows
    .map((fact) => ({ ...fact, entityCorroboration: judge(fact.value, fact.category) }))
    .sort((a, b) => categoryRank(a) - categoryRank(b) || b.confidence - a.confidence)
    .slice(0, input.maxFacts ?? MAX_FACTS);
}

function categoryRank({ category }: DocumentFact): number {
  const rank = CATEGORY_ORDER.indexOf(category);
  return rank < 0 ? CATEGORY_ORDER.length : rank;
}

import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { ModelAnswer } from './model-answer.ts';
import { evidenceOf, isPrinted, PROPOSED, UNSUPPORTED } from './proposals.ts';

/** How papers say that somebody plays such a part, where they don't use its own name. */
const WORDS_OF_ROLES: Readonly<Record<string, RegExp>> = {
  spouse: /\b(?:spouse|husband|wife|married)\b/,
  parent_or_guardian: /\b(?:father|mother|parent|guardian|s o|d o|son of|daughter of)\b/,
  guardian: /\bguardian\b/,
};

/** The people whose part the paper names right beside them. A name alone may play any. */
export function blendParties(
  text: string,
  reading: HeuristicExtraction,
  { parties = [] }: ModelAnswer,
): HeuristicExtraction {
  const { partyDecision } = reading;
  const known = new Set(partyDecision.items.map(({ value }) => comparableAnyScript(value)));
  const found = parties.flatMap(({ name = '', role = '' }, index) => {
    if (known.has(comparableAnyScript(name)) || !isPrinted(text, name)) return [];
    const evidence = evidenceOf(text, name);
    const beside = comparableAnyScript(evidence.evidence);
    const names = WORDS_OF_ROLES[role] ?? new RegExp(String.raw`\b${comparableAnyScript(role)}\b`);
    if (!names.test(beside)) return [];
    return [
      { ...PROPOSED, id: `party_llm_${index + 1}`, label: 'Party', name, value: name, role, ...evidence },
    ];
  });
  if (found.length === 0) return reading;
  return { ...reading, partyDecision: { ...partyDecision, items: [...partyDecision.items, ...found] } };
}

/** The place stands among those that the text names, and a person is asked whether it is the document's. */
export function blendLocation(
  text: string,
  reading: HeuristicExtraction,
  { primaryLocation }: ModelAnswer,
): HeuristicExtraction {
  if (!primaryLocation || !isPrinted(text, primaryLocation)) return reading;
  const isProperty = reading.documentProfile.id === 'property_record';
  const fact = {
    ...UNSUPPORTED,
    id: 'location_llm_primary',
    factKey: isProperty ? 'property_location' : 'address',
    role: isProperty ? 'property_location' : 'address',
    label: isProperty ? 'Location' : 'Primary Location',
    entityType: 'location',
    category: isProperty ? 'property' : 'location',
    valueType: 'location',
    value: primaryLocation,
    normalizedValue: primaryLocation,
    ...evidenceOf(text, primaryLocation),
  };
  return { ...reading, entityFacts: [...(reading.entityFacts ?? []), fact] };
}

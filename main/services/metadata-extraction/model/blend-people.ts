/*
 * Adds people and places that only the model named to what the rules have read. Both functions
 * work alike: a value that isn't printed in the text is dropped, the rest get their evidence, and
 * a role has to be named within that evidence. The reading passed in is not changed. A new one
 * comes back with the additions after the existing items, or the same object when there are none.
 */
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { ModelAnswer } from './model-answer.ts';
import { isRoleNamed } from './named-roles.ts';
import { evidenceOf, isPrinted, PROPOSED, UNSUPPORTED } from './proposals.ts';

/** The people whose part the paper names right beside them. */
export function blendParties(
  text: string,
  reading: HeuristicExtraction,
  { parties = [] }: ModelAnswer,
): HeuristicExtraction {
  const { partyDecision } = reading;
  // Names are compared in their comparable form, so that a party the rules already hold keeps its
  // own entry and role.
  const known = new Set(partyDecision.items.map(({ value }) => comparableAnyScript(value)));
  // The index counts the model's list before anything is dropped: when the first of two parties
  // fails, the second is still `party_llm_2`.
  const found = parties.flatMap(({ name = '', role = '' }, index) => {
    if (known.has(comparableAnyScript(name)) || !isPrinted(text, name)) return [];
    const evidence = evidenceOf(text, name);
    if (!isRoleNamed(role, evidence.evidence)) return [];
    return [
      { ...PROPOSED, id: `party_llm_${index + 1}`, label: 'Party', name, value: name, role, ...evidence },
    ];
  });
  if (found.length === 0) return reading;
  return { ...reading, partyDecision: { ...partyDecision, items: [...partyDecision.items, ...found] } };
}

/**
 * The places stand among those that the text names: others only where the paper says what they are, and of the document's
 * own one a person is asked.
 */
export function blendLocations(
  text: string,
  reading: HeuristicExtraction,
  { primaryLocation, locations = [] }: ModelAnswer,
): HeuristicExtraction {
  const ownRole = reading.documentProfile.id === 'property_record' ? 'property_location' : 'address';
  const own = primaryLocation ? [{ value: primaryLocation, role: ownRole, isOwn: true }] : [];
  const named = locations.map(({ value = '', role = '' }) => ({ value, role, isOwn: false }));
  // The document's own place comes first and takes index 0, so the first of the other places is
  // `location_llm_2` beside it and `location_llm_1` without it.
  const facts = [...own, ...named].flatMap(({ value, role, isOwn }, index) => {
    if (!isPrinted(text, value)) return [];
    const evidence = evidenceOf(text, value);
    // The own place gets its role from the profile and not from the model, so there is no claim to
    // look for in the evidence.
    if (!isOwn && !isRoleNamed(role, evidence.evidence)) return [];
    const isProperty = role === 'property_location';
    return [
      {
        ...(isOwn ? UNSUPPORTED : PROPOSED),
        id: isOwn ? 'location_llm_primary' : `location_llm_${index + 1}`,
        factKey: role,
        role,
        label: isOwn && !isProperty ? 'Primary Location' : 'Location',
        entityType: 'location',
        category: isProperty ? 'property' : 'location',
        valueType: 'location',
        value,
        normalizedValue: value,
        ...evidence,
      },
    ];
  });
  return facts.length > 0 ? { ...reading, entityFacts: [...(reading.entityFacts ?? []), ...facts] } : reading;
}

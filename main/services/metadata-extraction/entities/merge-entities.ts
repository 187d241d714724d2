/*
 * Folds the lists of several finders into one, in which equal entities are joined and ids count up
 * within each type. Each entity is compared with those already kept, by type and by a comparable
 * form of its value, and is either joined to the first match or added. Only when the list is
 * complete are names dropped that stand both as a person and as a body. The order of the arguments
 * matters, since earlier lists take precedence.
 */
import {
  cleanOrganizationDisplayValue,
  cleanPersonDisplayValue,
} from '@korvano/shared/metadata/entity-extraction/display-values.ts';
import type { EntityCandidate, EntityType } from '@korvano/shared/metadata/records/entity-enrichment.ts';
import { holdsBodyWord } from '@korvano/shared/names/name-kind.ts';
import { comparableWords } from '@korvano/shared/text/comparable-words.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

const MAX_ENTITIES = 40;

/** The entities of several finders, numbered, each once: the first of equals stays and takes over what it lacks. */
export function mergeEntities(
  first: readonly EntityCandidate[],
  ...later: readonly (readonly EntityCandidate[])[]
): EntityCandidate[] {
  const merged: EntityCandidate[] = [];
  const counts = new Map<EntityType, number>();
  // Only the later lists have their names cleaned for display; values of the first list stay as
  // they came.
  for (const entity of [...first, ...later.flat().map(withDisplayValue)]) {
    // A value with nothing comparable in it is dropped, or all such values of one type would count
    // as equal.
    if (!comparableValue(entity)) continue;
    const place = merged.findIndex((known) => isSame(known, entity));
    const known = merged[place];
    if (known) {
      merged[place] = join(known, entity);
      continue;
    }
    // Numbers run for each type on its own: two people and a date become person_1, person_2 and
    // date_1. What is dropped below leaves a gap.
    const number = (counts.get(entity.type) ?? 0) + 1;
    counts.set(entity.type, number);
    merged.push({ ...entity, id: `${entity.type}_${number}` });
  }
  // The filter needs the whole list, because the rival of a name may come after it. The limit is
  // applied last, so dropped names take up no place, and it cuts from the end.
  return merged.filter((entity) => !isTakenForOther(entity, merged)).slice(0, MAX_ENTITIES);
}

function withDisplayValue(entity: EntityCandidate): EntityCandidate {
  const { type, value } = entity;
  if (type === 'person') return { ...entity, value: cleanPersonDisplayValue(value) };
  return type === 'organization' ? { ...entity, value: cleanOrganizationDisplayValue(value) } : entity;
}

function comparableValue({ type, value }: EntityCandidate): string {
  const words = comparableWords(value);
  // Spacing does not tell identifiers apart: the words "ab 12" and "ab12" both become "ab12".
  return type === 'identifier' ? words.replaceAll(' ', '') : words;
}

/** A person is the same with and without the first name. */
function isSame(known: EntityCandidate, entity: EntityCandidate): boolean {
  if (known.type !== entity.type) return false;
  const [one, other] = [comparableValue(known), comparableValue(entity)];
  return one === other || (known.type === 'person' && (endsWith(one, other) || endsWith(other, one)));
}

function endsWith(name: string, part: string): boolean {
  // The space keeps the match to whole words: "anna berg" ends with "berg", but "amberg" does not.
  return name.endsWith(` ${part}`);
}

function join(known: EntityCandidate, entity: EntityCandidate): EntityCandidate {
  // Grounding outweighs order: a later entity that is grounded supplies the value and evidence
  // when the known one is not. The id stays that of the known one in either case, so the numbering
  // holds.
  const base = entity.grounded && !known.grounded ? entity : known;
  return {
    ...base,
    id: known.id,
    confidence: Math.max(known.confidence, entity.confidence),
    label: known.label || entity.label,
    suggestedRole: known.suggestedRole || entity.suggestedRole,
    grounded: known.grounded || entity.grounded,
    crossReaderConfirmed: known.crossReaderConfirmed || entity.crossReaderConfirmed,
    metadata: {
      ...entity.metadata,
      ...known.metadata,
      providers: [...new Set([...providersOf(known), ...providersOf(entity)])],
    },
    derivationFamily: known.derivationFamily || entity.derivationFamily,
    sources: [...new Set([...sourcesOf(known), ...sourcesOf(entity)])],
  };
}

function providersOf({ metadata }: EntityCandidate): readonly string[] {
  const providers = metadata?.['providers'];
  // An entity that was joined before has a list of providers; a fresh one has at most a single
  // name, which becomes a list of one, or of none when it is empty.
  return Array.isArray(providers)
    ? (providers as readonly string[])
    : [textOf(metadata?.['provider'])].filter(Boolean);
}

function sourcesOf({ sources, source }: EntityCandidate): readonly string[] {
  return sources ?? [source];
}

/** Of one name that was taken both for a person and for a body, the one that the name speaks for stays. */
function isTakenForOther(entity: EntityCandidate, all: readonly EntityCandidate[]): boolean {
  const { type, value } = entity;
  if (type !== 'person' && type !== 'organization') return false;
  const other = type === 'person' ? 'organization' : 'person';
  const words = comparableWords(value);
  // Just one of the two readings goes. If the name holds a body word, the person is dropped; if it
  // holds none, the organization is. Without a rival of the same words the entity stays, whatever
  // the name looks like.
  return (
    (type === 'organization') !== holdsBodyWord(value) &&
    all.some((one) => one.type === other && comparableWords(one.value) === words)
  );
}

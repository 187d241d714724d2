/*
 * Reads loosely typed enrichment records and turns them into plain strings for the diagnostic
 * panels. membersOf, textOf and listOf stand between the raw JSON and the rest, so a field of an
 * unexpected kind can be handled without a check at each use. One path resolves entities with
 * their roles and the reason for a failure; the other finds the natural language run in a trace
 * and describes it.
 */
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

/** A name that was found in the document, and the part it plays there. */
export interface ResolvedEntity {
  /**
   * The entity's own id, or its place in the list when it has none.
   */
  readonly id: string;
  readonly label: string;
  readonly value: string;
  /**
   * The kind and the role in words, such as "person name | Role not resolved" for the type
   * person_name with the role unknown.
   */
  readonly meta: string;
}

const REASONS: Readonly<Record<string, string>> = {
  local_ai_runtime_unavailable: 'the local AI is not set up',
  entity_enrichment_disabled: 'it is switched off',
  empty_text: 'the document has no text',
  helper_unavailable: 'the program for it is not there',
};

/** A code in words; a sentence stays as it is. */
export function wordsOfCode(code: unknown): string {
  // A known code gets its phrase; another one only loses its underscores, so not_started becomes
  // "not started".
  const text = textOf(code).trim();
  return REASONS[text] ?? text.replaceAll('_', ' ');
}

/**
 * Anything but an array counts as an empty list, so callers can map over it without asking.
 */
const listOf = (value: unknown): readonly JsonRecord[] => (Array.isArray(value) ? value.map(membersOf) : []);
/**
 * Gives the first list that holds something, or an empty one.
 */
const firstFilled = (...lists: readonly (readonly JsonRecord[])[]) =>
  lists.find(({ length }) => length > 0) ?? [];

/** Why the names were not looked for; empty when they were. */
export function failureReasonOf(enrichment: JsonRecord): string {
  const diagnostics = membersOf(enrichment['diagnostics']);
  // The general reason goes before the one of the entity extraction; a reason of blanks counts as
  // none.
  return (
    textOf(diagnostics['reason']).trim() ||
    textOf(membersOf(diagnostics['entityExtraction'])['reason']).trim()
  );
}

/** Each name with its role; earlier records hold both in their candidates. */
export function resolveEntities(enrichment: JsonRecord): readonly ResolvedEntity[] {
  // Gives a candidate the names an entity has. The spread keeps entityId too, by which the same
  // record is found again as its own assignment.
  const candidates = listOf(enrichment['candidates']).map((candidate) => ({
    ...candidate,
    id: candidate['entityId'],
    type: candidate['entityType'],
  }));
  // Entities and assignments fall back separately: a record with entities but no assignments still
  // takes its roles from the candidates.
  const entities = firstFilled(listOf(enrichment['entities']), candidates);
  const assignments = firstFilled(listOf(enrichment['assignments']), candidates);
  return entities.map(({ id, type, value }, place) => {
    const assigned = assignments.find(({ entityId }) => entityId === id);
    const role = textOf(assigned?.['role']);
    const kind = wordsOfCode(type);
    return {
      id: textOf(id) || String(place),
      label: textOf(assigned?.['label']) || kind || 'Entity',
      value: textOf(value),
      meta: [kind, role && role !== 'unknown' ? wordsOfCode(role) : 'Role not resolved']
        .filter(Boolean)
        .join(' | '),
    };
  });
}

const NATURAL_LANGUAGE = 'apple_natural_language';

/** What the system's own program for names told of its run; null when it took no part. */
export function naturalLanguageDiagnostics(trace: JsonRecord): JsonRecord | null {
  const enrichment = membersOf(trace['entityEnrichment']);
  // The provider may be the one looked for, or may hold it in its list of providers, so both are
  // searched, itself first.
  const provider = membersOf(membersOf(enrichment['diagnostics'])['candidateProvider']);
  return (
    [provider, ...listOf(provider['providers'])].find((one) => one['provider'] === NATURAL_LANGUAGE) ?? null
  );
}

export interface NaturalLanguageRun {
  readonly badge: string;
  readonly status: 'ready' | 'failed' | 'pending';
  /** What the run told of itself, in a line. */
  readonly line: string;
  readonly candidates: readonly {
    readonly value: string;
    readonly facts: string;
    readonly evidence: string;
    readonly confidence: string;
  }[];
}

export function describeNaturalLanguageRun(run: JsonRecord): NaturalLanguageRun {
  const candidates = listOf(run['candidates']);
  const status = textOf(run['status']);
  // A count that is missing, zero or not a number gives way to the number of candidates listed.
  const countOf = (name: string) => Number(run[name]) || candidates.length;
  const { language, durationMs } = run;
  // Status 'ok' with a candidateCount of 5 gives the badge "5 accepted". Any status besides 'ok'
  // and 'failed' shows as pending, and an empty one reads "skipped". Empty parts of the line are
  // dropped. A confidence of 0.876 becomes "88%", and one that is not a number becomes an empty
  // string.
  return {
    badge: status === 'ok' ? `${countOf('candidateCount')} accepted` : wordsOfCode(status || 'skipped'),
    status: status === 'ok' ? 'ready' : status === 'failed' ? 'failed' : 'pending',
    line: [
      `Raw candidates: ${countOf('rawCandidateCount')}`,
      textOf(run['helperKind']),
      textOf(language) && `lang ${textOf(language)}`,
      typeof durationMs === 'number' && `${durationMs}ms`,
      wordsOfCode(run['reason']),
    ]
      .filter(Boolean)
      .join(' | '),
    candidates: candidates.map(({ type, label, value, suggestedRole, evidence, confidence }) => ({
      value: textOf(value),
      facts: [wordsOfCode(type), textOf(label), wordsOfCode(suggestedRole)].filter(Boolean).join(' | '),
      evidence: textOf(evidence),
      confidence: typeof confidence === 'number' ? `${Math.round(confidence * 100)}%` : '',
    })),
  };
}

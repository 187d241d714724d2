import { requestedScalarFields } from '@korvano/shared/document-schema/narrowed-model-request.ts';
import { PROFILE_FIELDS } from '@korvano/shared/document-schema/regions/profile-fields.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { RELATIONSHIP_FIELD_KEYS } from '@korvano/shared/metadata/relationship-captions.ts';
import { type DebugSection, debugSections } from '../../extraction-debug-log.ts';
import {
  createSchemaExpectation,
  resolveDocumentSchemaCandidates,
  type SchemaSettings,
} from '../document-schema.ts';
import type { ExtractionPerformance } from '../extraction-performance.ts';
import {
  ALL_UNRESOLVED_KEYS,
  getProfileAwareUnresolvedSchemaFields,
  isProfileWeak,
} from '../unresolved-fields.ts';
import { buildMetadataExtractionJsonSchema } from './answer-schema.ts';
import { type AskedField, type FieldGroup, LLM_FIELD_GROUPS, MEANINGS } from './field-groups.ts';
import { PROFILE_EXTRACTION_GUIDANCE } from './profile-guidance.ts';
import {
  buildBaseline,
  buildCatalogueBlock,
  buildDocumentPart,
  buildInstructions,
  buildProfileBlock,
  type DocumentPart,
  selectSnippets,
} from './prompt-blocks.ts';
import { requiredObjectSchema } from './schema-fragments.ts';

/** What the model is asked about one group of fields. */
export interface FieldQuestion {
  readonly group: FieldGroup;
  readonly fields: readonly AskedField[];
  /** What is known of such documents. */
  readonly background: string;
  readonly systemPrompt: string;
  /** The lines that tell most about the fields. */
  readonly short: DocumentPart;
  /** The same with more of the text; absent when the short one holds all of it. */
  readonly wide?: DocumentPart;
  readonly responseSchema: JsonRecord;
}

export interface PlannedQuestions {
  readonly questions: readonly FieldQuestion[];
  /** The same fields in another way, for a model that gives no valid answer: all at once, or group by group. */
  readonly otherwise: readonly FieldQuestion[];
  /** What the rules answer already. */
  readonly skipped: Pick<
    ExtractionPerformance,
    'trustedFieldsSkipped' | 'trustedGroupsSkipped' | 'trustedShortCircuitCandidates'
  >;
  readonly sections: readonly DebugSection[];
}

export interface QuestionSettings extends SchemaSettings {
  /** Whether the fields are asked for group by group, or all at once. */
  readonly asksByGroup: boolean;
  /** Whether only what such a paper carries is asked for, or a fixed list of fields. */
  readonly asksWhatProfileCarries: boolean;
  /** Whether groups are asked too that nothing waits for. */
  readonly asksOptional: boolean;
  /** Whether a question that finds nothing is put again with more of the text. */
  readonly widensText: boolean;
  /** Whether a group is asked only for those of its fields that the rules aren't sure of. */
  readonly skipsSureFields: boolean;
}

/** In characters. With the longest instructions and the answer the wide one fits the model's context. */
const SNIPPETS = { short: 1800, wide: 3600 };
/** Most papers carry none of these. A model that is asked for them gives something all the same. */
const RARE_FIELDS: ReadonlySet<AskedField> = new Set([
  'expiryDate',
  'renewalDate',
  'eventDate',
  'registrationDate',
  'primaryLocation',
]);
const KIND_FIELDS: ReadonlySet<AskedField> = new Set(
  LLM_FIELD_GROUPS.find(({ id }) => id === 'kind')?.fields,
);
const QUALITY_KEYS: Partial<Readonly<Record<AskedField, string>>> = {
  primaryIdentifierValue: 'primaryIdentifier',
  primaryIdentifierKind: 'primaryIdentifier',
};

/** One question for every group of which something is open. What the rules are sure of is not asked again. */
export function planQuestions(
  text: string,
  reading: HeuristicExtraction,
  finished: MetadataExtractionResult,
  settings: QuestionSettings,
): PlannedQuestions {
  const isOpen = createOpenTest(text, reading, finished, settings);
  const questions = LLM_FIELD_GROUPS.flatMap((group) => {
    if (group.optional)
      return settings.asksOptional ? [askFor(group, group.fields, text, finished, settings)] : [];
    const [first] = group.fields;
    const isAskedWhole = group.isWhole && first !== undefined && isOpen(first);
    const fields = group.fields.filter((field) =>
      group.isWhole ? isAskedWhole && !(settings.skipsSureFields && isSure(finished, field)) : isOpen(field),
    );
    return fields.length > 0 ? [askFor(group, fields, text, finished, settings)] : [];
  });
  const told = {
    skipped: countSkipped(questions, finished),
    sections: describeSchema(text, finished, questions, settings),
  };
  if (questions.length < 2) return { questions, otherwise: [], ...told };
  const fields = questions.flatMap((question) => (question.group.optional ? [] : question.fields));
  const combined = [askFor(combineGroups(questions), fields, text, finished, settings)];
  return settings.asksByGroup
    ? { questions, otherwise: combined, ...told }
    : { questions: combined, otherwise: questions, ...told };
}

function countSkipped(
  questions: readonly FieldQuestion[],
  finished: MetadataExtractionResult,
): PlannedQuestions['skipped'] {
  const asked = new Set(questions.flatMap(({ fields }) => fields));
  const isSkipped = (field: AskedField) => !asked.has(field) && isSure(finished, field);
  const groups = LLM_FIELD_GROUPS.filter(({ optional }) => !optional);
  return {
    trustedFieldsSkipped: groups.flatMap(({ fields }) => fields.filter(isSkipped)).length,
    trustedGroupsSkipped: groups.filter(({ fields }) => fields.every(isSkipped)).length,
    trustedShortCircuitCandidates: [...asked].filter((field) => isSure(finished, field)).length,
  };
}

/** How the catalogue narrowed what is asked for. */
function describeSchema(
  text: string,
  finished: MetadataExtractionResult,
  questions: readonly FieldQuestion[],
  settings: SchemaSettings,
): readonly DebugSection[] {
  const region = settings.region?.trim() || null;
  const subtype = finished.documentSubtype?.trim() || null;
  const describe = () => {
    const { candidates, decision = null } = resolveDocumentSchemaCandidates(text, finished, settings);
    const requestedFields = questions.flatMap(({ fields }) => fields);
    return {
      documentRegion: region,
      documentSubtype: subtype,
      schemaEnabled: settings.usesCatalogue,
      matched: candidates.length > 0,
      narrowed: requestedScalarFields(candidates) !== undefined,
      jurisdictionDecision: decision,
      candidates: candidates.map(({ key, validationStatus = 'unspecified', regions }) => ({
        key,
        validationStatus,
        regions,
      })),
      requestedFields,
      excludedFields: Object.keys(MEANINGS).filter((field) => !requestedFields.some((one) => one === field)),
    };
  };
  return debugSections(
    'schema-resolution',
    describe,
    `${region ?? 'unconfigured'}:${subtype ?? 'unclassified'}`,
  );
}

const isSure = ({ fieldQuality }: MetadataExtractionResult, field: AskedField): boolean =>
  fieldQuality[QUALITY_KEYS[field] ?? field]?.status === 'accepted';

function combineGroups(questions: readonly FieldQuestion[]): FieldGroup {
  const groups = questions.map(({ group }) => group);
  return {
    id: 'combined',
    label: 'All open fields',
    fields: groups.flatMap(({ fields }) => fields),
    keywords: groups.flatMap(({ keywords }) => keywords),
    example: Object.assign({}, ...groups.map(({ example }) => example)) as FieldGroup['example'],
  };
}

/** The same question for some of its fields. */
export function narrowQuestion(question: FieldQuestion, fields: readonly AskedField[]): FieldQuestion {
  const properties = membersOf(question.responseSchema['properties']);
  return {
    ...question,
    fields,
    systemPrompt: buildInstructions(question.group, fields, question.background),
    responseSchema: requiredObjectSchema(
      Object.fromEntries(fields.map((field) => [field, properties[field]])),
    ),
  };
}

function createOpenTest(
  text: string,
  reading: HeuristicExtraction,
  finished: MetadataExtractionResult,
  settings: QuestionSettings,
): (field: AskedField) => boolean {
  if (!settings.asksWhatProfileCarries) return (field) => ALL_UNRESOLVED_KEYS.includes(field);
  const { documentProfile } = reading;
  // What the rules read first may have been refused since. Of a refused number a model would name another one, as often
  // wrong as right.
  const resolved = { ...finished, identifierDecision: reading.identifierDecision };
  const unresolved = new Set(getProfileAwareUnresolvedSchemaFields(resolved, documentProfile));
  const { required = [] } = PROFILE_FIELDS[documentProfile.id];
  const expectationOf = createSchemaExpectation(text, finished, settings);
  const isExpected = (field: string) =>
    required.some((key) => key === field) || expectationOf(field) === 'required';
  // "Other" is the right type of many papers, and their profile says which they are.
  const isKindKnown =
    (reading.docType !== 'Other' || documentProfile.id !== 'generic_document') &&
    !isProfileWeak(documentProfile);
  const isSubtypeKnown = (finished.documentSubtype ?? 'Other') !== 'Other';
  const { candidates } = resolveDocumentSchemaCandidates(text, finished, settings);
  const requested = requestedScalarFields(candidates);
  return (field) => {
    if (KIND_FIELDS.has(field)) return !isKindKnown || (field === 'documentSubtype' && !isSubtypeKnown);
    // Only relatives that such a paper names are worth a question.
    if (field === 'parties') return RELATIONSHIP_FIELD_KEYS.some((key) => !finished[key] && isExpected(key));
    // The catalogue speaks of no title. Of any other field that such a paper hasn't, a model would make one up.
    const asked = field === 'primaryIdentifierKind' ? 'primaryIdentifierValue' : field;
    if (requested && asked !== 'documentTitle' && !requested.includes(asked)) return false;
    const { status } = finished.fieldQuality[QUALITY_KEYS[field] ?? field] ?? {};
    const mayCarry = !RARE_FIELDS.has(field) || isExpected(field);
    return status === 'needs_review' || (status === 'missing' && unresolved.has(field) && mayCarry);
  };
}

function askFor(
  group: FieldGroup,
  fields: readonly AskedField[],
  text: string,
  finished: MetadataExtractionResult,
  settings: QuestionSettings,
): FieldQuestion {
  const profile = finished.documentProfile;
  const keywords = [...group.keywords, ...PROFILE_EXTRACTION_GUIDANCE[profile.id].keywords];
  const short = selectSnippets(text, keywords, SNIPPETS.short);
  const wide = selectSnippets(text, keywords, SNIPPETS.wide);
  const catalogue = buildCatalogueBlock(text, finished, fields, settings);
  const background = [buildProfileBlock(profile), catalogue].filter(Boolean).join('\n');
  const baseline = buildBaseline(finished, fields);
  return {
    group,
    fields,
    background,
    systemPrompt: buildInstructions(group, fields, background),
    short: buildDocumentPart(baseline, short),
    ...(settings.widensText && wide !== short && { wide: buildDocumentPart(baseline, wide) }),
    responseSchema: buildMetadataExtractionJsonSchema(fields, profile),
  };
}

/*
 * Turns the wording of a search into a grounded intent by asking a completion for one group of
 * values after another. Quoted names, notice periods and dates with a single reading are settled
 * from the wording and cost no request. The answers gather in one set of flat groups, while dates
 * are kept apart until the groups are merged with the controls; then the date reading is applied,
 * the missing dates are appended and the whole is grounded in the query. One signal, joining the
 * caller's with the deadline, runs through all requests.
 */
import {
  type FlatGroup,
  type FlatGroups,
  mergeFlatGroups,
  QueryReadingError,
  type SearchIntent,
} from '../../domain/search-query-plan/contract.ts';
import { extractControls } from '../../domain/search-query-plan/controls.ts';
import { dateCandidateSchema, dateCandidates } from '../../domain/search-query-plan/date/candidates.ts';
import { applyDateIntent, type DateFrame } from '../../domain/search-query-plan/date/intent.ts';
import { separateMissingDates } from '../../domain/search-query-plan/date/missing.ts';
import {
  attachQuerySources,
  groundIntent,
  valueOnlySchema,
} from '../../domain/search-query-plan/grounded-groups.ts';
import { moneyEvidence } from '../../domain/search-query-plan/money-evidence.ts';
import { noticeEvidence } from '../../domain/search-query-plan/notice-evidence.ts';
import {
  buildExtractionProfile,
  type ExtractionTask,
  emptyFlatGroups,
} from '../../domain/search-query-plan/profile.ts';
import { quotedEntityValues } from '../../domain/search-query-plan/quoted-entities.ts';
import { MAX_QUERY_LENGTH } from '../../domain/search-query-plan/resolve.ts';
import { conforms, NULL, type Schema } from '../../domain/search-query-plan/schema.ts';
import { buildCandidateDateMessages } from './candidate-date-prompt.ts';
import { buildGroundedMessages, type PromptMessages } from './grounded-prompts.ts';
import type { QueryExtractor, SearchCompletion, SearchCompletionRequest } from './query-planner.ts';

/** Well below the 30 seconds after which a search is given up, so that the hits by words still arrive. */
const EXTRACTION_TIMEOUT_MS = 15_000;
const MAX_TIMEOUT_MS = 120_000;
/**
 * Holds for each request, not for the extraction as a whole.
 */
const MAX_TOKENS = 640;

export interface GroupedExtractorOptions {
  readonly complete: SearchCompletion;
  /** For the whole extraction, all groups together. */
  readonly timeoutMs?: number;
  /**
   * May return a bare string, which is then sent as the prompt with an empty system prompt.
   */
  readonly datePromptBuilder?: (
    ...question: Parameters<typeof buildCandidateDateMessages>
  ) => PromptMessages | string;
  readonly profileBuilder?: typeof buildExtractionProfile;
}

interface Ask {
  readonly query: string;
  readonly signal: AbortSignal;
  readonly complete: SearchCompletion;
}

/** The dates of a search: the one reading chosen, if any, and the dates that must be missing. */
interface DatesRead {
  readonly frame: DateFrame | null;
  /**
   * The values that the schema allows for dateField; they are needed again when the date reading
   * is applied to the merged groups.
   */
  readonly fields: readonly (string | null)[];
  readonly missing: SearchIntent['conditions'];
}

const NO_DATES: DatesRead = { frame: null, fields: [], missing: [] };

/**
 * An extractor that asks for one small group of values at a time, and only for those that the search's wording
 * can state. It rejects when a group is answered wrongly, not at all, or not in time; there is no partial intent.
 */
export function createGroupedQueryExtractor({
  complete,
  timeoutMs = EXTRACTION_TIMEOUT_MS,
  datePromptBuilder = buildCandidateDateMessages,
  profileBuilder = buildExtractionProfile,
}: GroupedExtractorOptions): QueryExtractor {
  if (typeof profileBuilder !== 'function') throw new TypeError('A profile builder is required');
  if (typeof datePromptBuilder !== 'function') throw new TypeError('A date prompt builder is required');
  if (typeof complete !== 'function') throw new TypeError('A local completion dependency is required');
  // Written as a negation so that NaN is refused too, since every comparison with it is false.
  if (!(timeoutMs >= 1 && timeoutMs <= MAX_TIMEOUT_MS)) throw new TypeError('Invalid extraction deadline');

  return async (query, { signal: callerSignal }) => {
    callerSignal?.throwIfAborted();
    // The length counts the query as given, with the blanks around it.
    if (typeof query !== 'string' || !query.trim() || query.length > MAX_QUERY_LENGTH)
      throw new QueryReadingError('Query must contain 1–1000 characters', 'query_limit');
    const deadline = new AbortController();
    // Started once per query, so a slow first group leaves less time for those after it.
    const timer = setTimeout(() => deadline.abort(timeout()), timeoutMs);
    const signal = callerSignal ? AbortSignal.any([callerSignal, deadline.signal]) : deadline.signal;
    const ask = { query, signal, complete };
    try {
      const named: FlatGroup = { ...quotedEntityValues(query) };
      let groups: FlatGroups = withEntities(emptyFlatGroups(), named);
      let dates = NO_DATES;
      for (const { group, schema } of remainingTasks(profileBuilder(query), named)) {
        // Groups settled without a request never reach the checks around the completion, so an
        // abort has to be noticed here.
        signal.throwIfAborted();
        if (group === 'dates') {
          dates = await readDates(ask, schema, datePromptBuilder);
          continue;
        }
        // A notice period answers the amounts only where the wording has no evidence of money;
        // with both, the completion is asked.
        const notice = group === 'amounts' && moneyEvidence(query) === null ? noticeEvidence(query) : null;
        const answer = notice ?? (await readGroup(ask, schema, buildGroundedMessages(group, query)));
        // The quoted names are laid over every answer again, because an answer for the entities
        // replaces that whole group, and the names already known were asked for as null.
        groups = withEntities({ ...groups, [group]: answer }, named);
      }
      const merged = mergeFlatGroups(groups, extractControls(query));
      const dated = applyDateIntent(query, dates.frame, merged, dates.fields);
      return groundIntent(query, { ...dated, conditions: [...dated.conditions, ...dates.missing] });
    } finally {
      // Runs on failure as well; a timer left behind would keep the process busy until the
      // deadline.
      clearTimeout(timer);
    }
  };
}

/** The completion's outcome, or the signal's reason as soon as it fires. */
export async function abortableCall(
  complete: SearchCompletion,
  request: SearchCompletionRequest,
  signal: AbortSignal,
): Promise<unknown> {
  // A signal that has already fired sends no further abort event, so the listener below would wait
  // in vain.
  signal.throwIfAborted();
  let cancel = () => {};
  const cancelled = new Promise<never>((_, reject) => {
    cancel = () => reject(signal.reason);
    signal.addEventListener('abort', cancel, { once: true });
  });
  try {
    // The race only stops the waiting. The completion itself can end early only by heeding the
    // signal in its request.
    return await Promise.race([complete(request), cancelled]);
  } finally {
    // The same signal serves every group, so listeners would otherwise pile up with each request.
    signal.removeEventListener('abort', cancel);
  }
}

/** The tasks without what is known already: quoted names, and missing dates that the dates themselves tell. */
function remainingTasks(tasks: readonly ExtractionTask[], named: FlatGroup): ExtractionTask[] {
  const hasDates = tasks.some(({ group }) => group === 'dates');
  return tasks.flatMap((task) => {
    if (task.group === 'entities') return entitiesLeft(task, named);
    return task.group === 'states' && hasDates ? statesWithoutDates(task) : [task];
  });
}

/**
 * Names already known may only be answered with null. With ownerName quoted, providerName is still
 * asked for; once both are closed the task is dropped, whatever else its schema holds.
 */
function entitiesLeft({ group, schema }: ExtractionTask, named: FlatGroup): ExtractionTask[] {
  const known = Object.keys(named).map((member) => [member, NULL]);
  const properties = { ...schema.properties, ...Object.fromEntries(known) };
  const isOpen = (['ownerName', 'providerName'] as const).some((name) => properties[name]?.type !== 'null');
  return isOpen ? [{ group, schema: { ...schema, properties } }] : [];
}

function statesWithoutDates({ group, schema }: ExtractionTask): ExtractionTask[] {
  const stateField = schema.properties?.['stateField'];
  // With a dates task present, missing expiry and renewal dates are read there. A list of expiry,
  // renewal and null shrinks to null alone, which leaves nothing to ask, so the task goes.
  const values = (stateField?.enum ?? []).filter((field) => field !== 'expiry' && field !== 'renewal');
  if (values.every((field) => field === null)) return [];
  return [
    {
      group,
      schema: {
        ...schema,
        properties: { ...schema.properties, stateField: { ...stateField, enum: values } },
      },
    },
  ];
}

/**
 * The completion sees a schema for the values only; the sources are attached afterwards from the
 * query, following the full schema.
 */
async function readGroup(ask: Ask, schema: Schema, messages: PromptMessages): Promise<FlatGroup> {
  const answer = await askFor<FlatGroup>(ask, valueOnlySchema(schema), messages);
  return attachQuerySources(answer, schema, ask.query);
}

/** Chooses among the readings that the wording allows; nobody is asked where there is but one. */
async function readDates(
  ask: Ask,
  schema: Schema,
  buildPrompt: NonNullable<GroupedExtractorOptions['datePromptBuilder']>,
): Promise<DatesRead> {
  const fields = (schema.properties?.['dateField']?.enum ?? []) as readonly (string | null)[];
  const { dateQuery, conditions: missing } = separateMissingDates(ask.query);
  // Candidates come from the query without its missing dates, but the prompt below gets the whole
  // query.
  const candidates = dateCandidates(dateQuery, fields);
  const readings = candidates.filter(({ dateCondition }) => !['none', 'clarify'].includes(dateCondition));
  // Where a missing date is stated and "none" is among the candidates, the wording needs no other
  // date; without any reading the frame is then null.
  const isSettled = missing.length > 0 && candidates.some(({ dateCondition }) => dateCondition === 'none');
  if (readings.length === 1 || isSettled) return { frame: readings[0] ?? null, fields, missing };
  const built = buildPrompt(ask.query, fields, candidates);
  const messages: PromptMessages =
    typeof built === 'string' ? { promptCacheProfile: 'search', systemPrompt: '', prompt: built } : built;
  // The schema is built from the candidates, so the answer is checked against these readings.
  return { frame: await askFor<DateFrame>(ask, dateCandidateSchema(candidates), messages), fields, missing };
}

async function askFor<Answer>(
  { complete, signal }: Ask,
  responseSchema: Schema,
  messages: PromptMessages,
): Promise<Answer> {
  const request = { ...messages, responseSchema, maxTokens: MAX_TOKENS, signal };
  const answer = await abortableCall(complete, request, signal);
  // An answer may win the race just as the signal fires; it is discarded then.
  signal.throwIfAborted();
  const value = typeof answer === 'string' ? parsed(answer) : answer;
  // Text that isn't JSON arrives here as undefined and is left to this check, so both kinds of bad
  // answer end in the same error.
  if (!conforms(value, responseSchema))
    throw new QueryReadingError('Invalid extraction group', 'invalid_extraction_group');
  return value as Answer;
}

function parsed(answer: string): unknown {
  try {
    return JSON.parse(answer);
  } catch {
    return undefined;
  }
}

function withEntities(groups: FlatGroups, named: FlatGroup): FlatGroups {
  // Later spreads win: a quoted name replaces an answered one, and the groups passed in stay
  // unchanged.
  return { ...groups, entities: { ...groups.entities, ...named } };
}

/**
 * Becomes the signal's reason, so this error is what the extraction rejects with when time runs
 * out.
 */
function timeout(): DOMException {
  return new DOMException('Query extraction deadline exceeded', 'TimeoutError');
}

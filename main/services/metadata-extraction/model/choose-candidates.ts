/*
 * Settles fields for which several values are at hand by letting the model pick one by its id.
 * `planChoices` collects the candidates for fields that are not yet accepted, and
 * `chooseCandidates` then asks about the number, the provider and the owner, one after the other.
 * A number takes a single question, a name a vote over the distinct spellings. The picks are laid
 * over the model's earlier answer, which stands wherever no choice was made.
 */
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import type {
  MetadataExtractionResult,
  NameSelection,
} from '@korvano/shared/metadata/records/extraction-result.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { comparableAnyScript, textOf } from '@korvano/shared/text/text-forms.ts';
import { isNoLead } from '../entities/leads.ts';
import type { DocumentQuestions } from './document-questions.ts';
import type { ModelAnswer } from './model-answer.ts';
import { parseObjectWithin } from './parse-answer.ts';
import { enumWithNull, requiredObjectSchema } from './schema-fragments.ts';
import { type Candidate, runVotedSelection } from './voted-selection.ts';

/** What the rules found for fields that they could not decide. */
export interface OpenChoices {
  readonly profileId: string;
  /**
   * Their order matters: of two spellings of one name the first is kept, and these come before the
   * model's own.
   */
  readonly providers: readonly Candidate[];
  readonly owners: readonly Candidate[];
  readonly identifiers: readonly OfferedIdentifier[];
}

interface OfferedIdentifier {
  readonly candidateId: string;
  readonly label: string;
  readonly role: string;
  readonly value: string;
  readonly shape: string | null;
  readonly checksumValid: boolean | null;
  readonly evidence: string | null;
}

const MOST_IDENTIFIERS = 6;
/**
 * In characters, for each identifier: with six of them at most 1080 characters of evidence enter
 * the prompt.
 */
const LONGEST_EVIDENCE = 180;
const MOST_TOKENS = 96;
const PROVIDER_QUESTION =
  'Which candidate is the issuing organization / provider of this document (the company, authority, bank, insurer, or institution that produced it)?';
const OWNER_QUESTION =
  'Which candidate is the person or entity this document is ABOUT (the holder, account owner, patient, employee, policyholder, or customer — not the issuing organization)?';

export function planChoices(
  reading: HeuristicExtraction,
  { fieldQuality }: Pick<MetadataExtractionResult, 'fieldQuality'>,
): OpenChoices {
  // An accepted field yields an empty list, which adds no candidates to its question. A field
  // without any quality entry counts as open.
  const ifOpen = <Item extends { readonly source: string }>(
    field: string,
    items: readonly Item[] | undefined = [],
  ) => (fieldQuality[field]?.status === 'accepted' ? [] : items.filter(isNoLead));
  // Identifiers are filtered first and cut to six after that, so leads take up no places. A
  // made-up id such as `candidate_2` counts the position in this shortened list. Evidence that is
  // blank after trimming becomes null.
  return {
    profileId: reading.documentProfile.id,
    providers: ifOpen('providerName', reading.providerCandidates).map(toCandidate),
    owners: ifOpen('ownerName', reading.ownerDecision.items).map(toCandidate),
    identifiers: ifOpen('primaryIdentifier', reading.identifierDecision.items)
      .slice(0, MOST_IDENTIFIERS)
      .map((item, index) => ({
        candidateId: item.id || `candidate_${index + 1}`,
        label: item.label || 'Identifier',
        role: item.key || 'identifier',
        value: item.rawValue || item.value,
        shape: item.shape ?? null,
        checksumValid: item.checksumValid ?? null,
        evidence: item.evidence?.trim().slice(0, LONGEST_EVIDENCE) || null,
      })),
  };
}

/**
 * Where the rules found several values for a field, the model chooses one of them, or of its own answer, by its id: a
 * wrong choice is then still something that the document says. A question that fails leaves the answer as it is.
 */
export async function chooseCandidates(
  model: DocumentQuestions,
  answer: ModelAnswer,
  choices: OpenChoices,
): Promise<ModelAnswer> {
  // People whom the model named as parties may turn out to be the owner. One without a name
  // becomes an empty value here, which `chooseName` drops.
  const parties = (answer.parties ?? []).map(({ name = '' }) => ({ value: name }));
  // An empty result from `chooseIdentifier` overwrites nothing, so the number that the model gave
  // earlier remains.
  const numbered = { ...answer, ...(await chooseIdentifier(model, choices)) };
  const provider = await chooseName(model, PROVIDER_QUESTION, [
    ...choices.providers,
    ...ownAnswer(answer.providerName),
  ]);
  const owner = await chooseName(model, OWNER_QUESTION, [
    ...choices.owners,
    ...parties,
    ...ownAnswer(answer.ownerName),
  ]);
  // Both names are taken out first and put back only when there is one. Otherwise a name that the
  // vote rejected would come through with the other fields.
  const { providerName, ownerName, ...others } = numbered;
  // A null `provider` means that no choice took place, and the earlier name stays. A `provider`
  // whose value is null means that the model chose none of them, and the name is dropped.
  const [issuedBy, ownedBy] = [provider ? provider.value : providerName, owner ? owner.value : ownerName];
  return {
    ...others,
    ...(issuedBy && { providerName: issuedBy }),
    ...(ownedBy && { ownerName: ownedBy }),
    ...(provider && { providerSelection: provider.selection }),
    ...(owner && { ownerSelection: owner.selection }),
  };
}

/** Whether the model named anything: how it chose among names is no value. */
export function holdsValue(answer: ModelAnswer): boolean {
  // Looks at the keys and not at their values, so a key that is present with an undefined value
  // counts as named.
  return Object.keys(answer).some((key) => key !== 'providerSelection' && key !== 'ownerSelection');
}

async function chooseIdentifier(
  model: DocumentQuestions,
  { identifiers, profileId }: OpenChoices,
): Promise<Pick<ModelAnswer, 'primaryIdentifierValue' | 'primaryIdentifierKind'>> {
  // A single number leaves nothing to choose. Unlike with names, the model's own number is not
  // added as a candidate.
  if (identifiers.length < 2) return {};
  const prompt = [
    'Choose the candidate that is the primary unique identifier of this document.',
    'Output only one JSON object: {"selectedCandidateId":"candidate id|null"}.',
    'Do not reconstruct, guess, or output an identifier value.',
    'Prefer an explicitly labeled document number over dates, phone numbers, addresses, virtual IDs, or secondary references.',
    'Use checksumValid and evidence as supporting signals, but return null when no candidate is reliable.',
    `Document profile: ${profileId}`,
    `Candidates: ${JSON.stringify(identifiers)}`,
  ].join('\n');
  const schema = requiredObjectSchema({
    selectedCandidateId: enumWithNull(identifiers.map(({ candidateId }) => candidateId)),
  });
  // The second handler turns a failed question, a timeout among them, into null. It covers the
  // question only, not an error thrown while parsing.
  const said = await ask(model, prompt, schema).then(parseObjectWithin, () => null);
  const id = textOf(said?.['selectedCandidateId']).trim();
  // The schema is sent only to models with a grammar, so any text can come back as the id. One
  // that was not offered finds nothing here.
  const chosen = identifiers.find(({ candidateId }) => candidateId === id);
  // The value is copied from the candidate and never from the reply, so the model can't alter a
  // digit of it.
  return chosen ? { primaryIdentifierValue: chosen.value, primaryIdentifierKind: chosen.role } : {};
}

/** Nothing without a choice: fewer than two names, or no vote that could be read. */
async function chooseName(
  model: DocumentQuestions,
  question: string,
  names: readonly Candidate[],
): Promise<{ readonly value: string | null; readonly selection: NameSelection } | null> {
  // Keyed by the comparable form: "Sorrel and Finch" and "SORREL AND FINCH" are one candidate, in
  // the spelling that came first. Ids follow the size of the map, so duplicates leave no gaps in
  // the numbering.
  const distinct = new Map<string, Candidate>();
  for (const name of names) {
    const key = comparableAnyScript(name.value);
    if (key && !distinct.has(key))
      distinct.set(key, { ...name, candidateId: `candidate_${distinct.size + 1}` });
  }
  const candidates = [...distinct.values()];
  if (candidates.length < 2) return null;
  const { selectedId, confidence, agreement, votes, abstained } = await runVotedSelection({
    generate: (prompt, { responseSchema }) => ask(model, prompt, responseSchema),
    question,
    candidates,
  });
  if (abstained) return null;
  // A vote for none, or for an id that isn't among the candidates, gives a null value while its
  // selection is still reported.
  return {
    value: candidates.find(({ candidateId }) => candidateId === selectedId)?.value ?? null,
    selection: { confidence, agreement, votes: votes.length, candidateCount: candidates.length },
  };
}

function ask(model: DocumentQuestions, prompt: string, schema: JsonRecord | null): Promise<string> {
  // The reply is only a short object with an id, so this limit replaces the larger default of
  // `DocumentQuestions`.
  return model.ask({ prompt, maxTokens: MOST_TOKENS, ...(schema && { responseSchema: schema }) });
}

function ownAnswer(value: string | undefined): Candidate[] {
  // An empty name adds no candidate. The evidence tells the model that this one comes from an
  // earlier answer and not from the rules.
  return value ? [{ value, evidence: 'generated by combined extraction' }] : [];
}

function toCandidate({
  value,
  evidence,
}: {
  readonly value: string;
  readonly evidence?: string | null;
}): Candidate {
  return { value, evidence: evidence ?? null };
}

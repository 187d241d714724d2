/*
 * Sends a text to a helper program and turns what it names into entity candidates. Each raw
 * finding is cleaned, a person's name may be widened from its evidence, and the finding is dropped
 * unless its type is known and the text holds it. What remains is reduced to one entity per type
 * and name, ranked and cut to a limit. An empty text or an absent helper gives a skipped result,
 * and a helper run that fails gives no entities but a reason.
 */
import { isRecord, type JsonRecord, listOf, membersOf } from '@korvano/shared/json/records.ts';
import { findEvidenceRef } from '@korvano/shared/metadata/entity-extraction/entity-normalizer.ts';
import type { EntityCandidate, EntityType } from '@korvano/shared/metadata/records/entity-enrichment.ts';
import { comparableWords, holdsWords } from '@korvano/shared/text/comparable-words.ts';
import { confidenceOf } from '@korvano/shared/text/number-forms.ts';
import { cleanText } from '@korvano/shared/text/text-forms.ts';
import type { EntityCandidateProvider } from './entity-questions.ts';
import { type ProviderResult, reasonOf, skipped } from './entity-questions.ts';
import { findNaturalLanguageHelper, type HelperCommand, runHelper } from './natural-language-helper.ts';

const provider = 'apple_natural_language';
const TYPES: readonly string[] = ['person', 'organization', 'identifier', 'date', 'location'];
const DEFAULT_CONFIDENCE = 0.78;
/**
 * Caps what the helper claims, so 0.95 is stored as 0.88.
 */
const GREATEST_CONFIDENCE = 0.88;
const MAX_ENTITIES = 32;
/**
 * Limits the raw findings listed in the diagnostics, which include those that were turned down as
 * entities.
 */
const MAX_TOLD = 40;
const TIMEOUT_MS = 8000;
const LEAST_TIMEOUT_MS = 1000;
/**
 * Matches two to five words in capitals, each of at least two characters: ASHA MEERA RAO matches,
 * ASHA alone doesn't. The g flag makes match return every whole name instead of the first one with
 * its groups.
 */
const NAME_IN_CAPITALS = /\b[A-Z][A-Z.'-]+(?:\s+[A-Z][A-Z.'-]+){1,4}\b/g;
/**
 * Captions in capitals look like names too: ACCOUNT NUMBER fits the pattern above and is held back
 * by this one.
 */
const NO_NAME = /\b(?:organi[sz]ation|department|scheme|fund|account|number|name|kyc|yes|no)\b/i;

/** Lets the language service of macOS name the people, bodies, places, days and numbers of a text. */
export class AppleNaturalLanguageCandidateProvider implements EntityCandidateProvider {
  readonly name = 'AppleNaturalLanguageCandidateProvider';
  readonly #findHelper: () => HelperCommand | null;
  readonly #timeoutMs: number;

  constructor({
    findHelper = findNaturalLanguageHelper,
    timeoutMs = TIMEOUT_MS,
  }: { readonly findHelper?: () => HelperCommand | null; readonly timeoutMs?: number } = {}) {
    this.#findHelper = findHelper;
    // A shorter limit is raised, so 500 becomes 1000.
    this.#timeoutMs = Math.max(LEAST_TIMEOUT_MS, timeoutMs);
  }

  async extract(text: string): Promise<ProviderResult> {
    if (!text.trim()) return skipped(provider, 'empty_text');
    const helper = this.#findHelper();
    if (!helper) return skipped(provider, 'helper_unavailable');
    const start = performance.now();
    const elapsed = () => Math.round(performance.now() - start);
    try {
      const { entities: found, language } = await runHelper(helper, text, this.#timeoutMs);
      const raw = listOf(found).map(membersOf);
      // The number is the place in the helper's answer, counted from 1 before anything is dropped,
      // so ids can have gaps. A null from createEntity becomes an empty list, which flatMap leaves
      // out.
      const entities = chooseEntities(
        raw.flatMap((entity, index) => createEntity(entity, index + 1, text) ?? []),
      );
      const diagnostics = {
        status: 'ok',
        provider,
        helperKind: helper.kind,
        candidateCount: entities.length,
        rawCandidateCount: raw.length,
        candidates: raw.map(describeRaw).filter(isTold).slice(0, MAX_TOLD),
        durationMs: elapsed(),
        language: cleanText(language) || null,
      } as const;
      return { entities, diagnostics };
    } catch (error) {
      const reason = reasonOf(error) || 'helper_failed';
      const diagnostics = { status: 'failed', provider, reason, durationMs: elapsed() } as const;
      return { entities: [], diagnostics };
    }
  }
}

/**
 * Evidence falls back to the value itself, so a finding without evidence can still be looked up in
 * the text.
 */
function describeRaw({ type, value, label, suggestedRole, evidence, confidence, metadata }: JsonRecord) {
  return {
    type: cleanText(type).toLowerCase(),
    value: cleanText(value),
    label: cleanText(label) || null,
    suggestedRole: cleanText(suggestedRole) || null,
    evidence: cleanText(evidence) || cleanText(value),
    confidence: Math.min(GREATEST_CONFIDENCE, confidenceOf(confidence, DEFAULT_CONFIDENCE)),
    metadata: isRecord(metadata) ? metadata : {},
  };
}

function isTold({ type, value }: ReturnType<typeof describeRaw>): boolean {
  return type !== '' && value !== '';
}

/** Null for what the text doesn't hold. */
function createEntity(raw: JsonRecord, number: number, text: string): EntityCandidate | null {
  const { type: named, evidence, ...told } = describeRaw(raw);
  const value = named === 'person' ? widenPerson(told.value, evidence) : told.value;
  // The type was lowercased before, so Person passes; a type outside the list, such as money, is
  // dropped.
  if (!TYPES.includes(named) || !value) return null;
  const type = named as EntityType;
  const evidenceRef = findEvidenceRef(text, value, evidence, { requireEvidenceContainsValue: false });
  // Without a reference the null itself is returned. The cleaned fields are spread first, so that
  // the widened value replaces the helper's, and the provider mark likewise wins over the helper's
  // metadata.
  return (
    evidenceRef && {
      ...told,
      id: `${type}_apple_nlp_${number}`,
      type,
      value,
      sourceValue: value,
      evidence: evidenceRef.quote,
      evidenceRef,
      source: 'apple_natural_language_candidate',
      grounded: true,
      groundingLevel: provider,
      rootCandidateId: `apple_nlp_${type}_${number}`,
      derivationFamily: 'apple_nlp_candidate',
      crossReaderConfirmed: false,
      metadata: { ...told.metadata, provider, deterministicCandidate: true },
    }
  );
}

/** Of a name in capitals the service may give one word alone: the whole name stands in its evidence. */
function widenPerson(value: string, evidence: string): string {
  // ASHA with the evidence ASHA MEERA RAO becomes the whole name. A value that already has a space
  // is left alone, and so is one for which no fitting name is found.
  const word = comparableWords(value);
  if (!word || value.includes(' ')) return value;
  const names = evidence.match(NAME_IN_CAPITALS) ?? [];
  return names.find((name) => holdsWords(comparableWords(name), word) && !NO_NAME.test(name)) ?? value;
}

/** Each once, the surest first; a caption or a role says more than a bare name. */
function chooseEntities(entities: readonly EntityCandidate[]): EntityCandidate[] {
  const best = new Map<string, EntityCandidate>();
  for (const entity of entities) {
    const words = comparableWords(entity.value);
    const key = `${entity.type}:${words}`;
    const known = best.get(key);
    // A tie keeps the earlier finding, and a value without comparable words is dropped. The loser
    // goes entirely: its label and role aren't carried over.
    if (words && (!known || rankOf(entity) > rankOf(known))) best.set(key, entity);
  }
  return [...best.values()].sort((left, right) => rankOf(right) - rankOf(left)).slice(0, MAX_ENTITIES);
}

/**
 * Serves for comparison only and is not written back as confidence, which is why it may pass 1:
 * 0.88 with a label, a role and a known detector gives 1.22.
 */
function rankOf({ confidence, label, suggestedRole, metadata }: EntityCandidate): number {
  const isDetected = ['labelValue', 'issuerLine'].includes(cleanText(metadata?.['detector']));
  return confidence + (label ? 0.12 : 0) + (suggestedRole ? 0.14 : 0) + (isDetected ? 0.08 : 0);
}

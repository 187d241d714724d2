import { rememberLongTexts } from '../text/remember-long-texts.ts';
import { comparableAnyScript, comparableText, textOf } from '../text/text-forms.ts';
import type { DocumentCatalogueEntry } from './document-catalogue-types.ts';

/** What one document shows about itself. */
export interface SchemaSignals {
  readonly text?: string | null;
  /** What has been read of it so far. */
  readonly extraction?: SchemaExtraction | null;
  /** The region the user configured: a prior, too small to select an entry by itself. */
  readonly configuredRegion?: string | null;
}

export interface SchemaExtraction {
  readonly docType?: string | null;
  readonly documentProfile?: { readonly id?: string | null } | null;
  readonly primaryIdentifierLabel?: string | null;
  readonly primaryIdentifierType?: string | null;
  readonly identifiers?:
    | readonly {
        readonly key?: string | null;
        readonly type?: string | null;
        readonly label?: string | null;
      }[]
    | null;
}

export interface SchemaEvidence {
  readonly type: 'explicit_document_jurisdiction' | 'identifier_family' | 'document_vocabulary';
  readonly value: string;
}

export interface RankedSchemaCandidate {
  readonly candidate: DocumentCatalogueEntry;
  readonly score: number;
  /** The score without the priors. */
  readonly evidenceScore: number;
  readonly evidence: readonly SchemaEvidence[];
}

/** Which of the documents that share a name this one is. */
export interface SchemaResolution {
  readonly configuredRegion: string | undefined;
  /** Where the selected document is issued. */
  readonly inferredDocumentRegions: readonly string[];
  readonly selectedKey: string | undefined;
  readonly confidence: number;
  /** There were several candidates, and nothing told them apart. */
  readonly ambiguous: boolean;
  readonly margin: number;
  /** Best first. */
  readonly ranked: readonly RankedSchemaCandidate[];
}

const JURISDICTION_SCORE = 3;
const IDENTIFIER_SCORE = 4;
const VOCABULARY_SCORE = 2;
const TYPE_PRIOR = 0.25;
const PROFILE_PRIOR = 0.25;
const REGION_PRIOR = 0.35;

const LEAST_EVIDENCE = 2;
const LEAST_MARGIN = 1.5;
const SHORTEST_PHRASE = 3;

/** What documents call a country besides its English name. */
const REGION_ALIASES: Readonly<Record<string, readonly string[]>> = {
  US: ['united states', 'united states of america', 'usa'],
  IN: ['india', 'republic of india', 'bharat'],
  GB: ['united kingdom', 'great britain'],
  AU: ['australia', 'commonwealth of australia'],
  NZ: ['new zealand'],
  JP: ['japan', 'nippon'],
};

const regionPhraseCache = new Map<string, readonly string[]>();

interface Synonym {
  readonly text: string;
  readonly phrase: string;
}
const synonymCache = new WeakMap<DocumentCatalogueEntry, readonly Synonym[]>();

interface Observed {
  /** The document's text in matching form, with a space at each end. */
  readonly text: string;
  /** The words of it. */
  readonly words: ReadonlySet<string>;
  readonly identifiers: readonly string[];
  readonly docType: string;
  readonly profileId: string;
  readonly region: string;
}

/**
 * Ranks catalogue entries that share a label by what the document shows. A single candidate is selected as it
 * is; among several the best must have evidence of its own and stand clearly before the next.
 */
export function resolveSchemaCandidates(
  candidates: readonly DocumentCatalogueEntry[] | null | undefined,
  signals: SchemaSignals | null | undefined = {},
): SchemaResolution {
  const observed = observe(signals ?? {});
  const ranked = (candidates ?? [])
    .map((candidate) => scoreCandidate(candidate, observed))
    .sort((left, right) => right.score - left.score || left.candidate.key.localeCompare(right.candidate.key));

  const [best, next] = ranked;
  const margin = best ? twoDecimals(best.score - (next?.score ?? 0)) : 0;
  const isClear = !next || ((best?.evidenceScore ?? 0) >= LEAST_EVIDENCE && margin >= LEAST_MARGIN);
  const selected = isClear ? best : undefined;
  return {
    configuredRegion: observed.region || undefined,
    inferredDocumentRegions: (selected?.candidate.regions ?? []).filter((region) => region !== '*'),
    selectedKey: selected?.candidate.key,
    confidence: selected ? confidenceOfSelection(selected.evidenceScore, margin) : 0,
    ambiguous: ranked.length > 1 && !selected,
    margin,
    ranked,
  };
}

function observe(signals: SchemaSignals): Observed {
  const extraction = signals.extraction ?? {};
  const items = Array.isArray(extraction.identifiers) ? extraction.identifiers : [];
  const names = [
    extraction.primaryIdentifierLabel,
    extraction.primaryIdentifierType,
    ...items.flatMap((item) => [item?.key, item?.type, item?.label]),
  ];
  return {
    ...wordsOf(textOf(signals.text)),
    identifiers: names.map(matchingForm).filter(Boolean),
    docType: matchingForm(extraction.docType),
    profileId: matchingForm(extraction.documentProfile?.id),
    region: textOf(signals.configuredRegion).toUpperCase(),
  };
}

const wordsOf = rememberLongTexts((printed): Pick<Observed, 'text' | 'words'> => {
  const text = matchingForm(printed);
  return { text: ` ${text} `, words: new Set(text.split(' ')) };
});

function scoreCandidate(candidate: DocumentCatalogueEntry, observed: Observed): RankedSchemaCandidate {
  const regions = candidate.regions ?? [];
  const jurisdictions = regions.filter(
    (region) =>
      region !== '*' &&
      region !== 'EU' &&
      regionPhrases(region).some((phrase) => isPresent(phrase, observed)),
  );
  const identifier = findObservedIdentifier(candidate, observed);
  const synonym = findPrintedSynonym(candidate, observed);

  const evidence: SchemaEvidence[] = jurisdictions.map((value) => ({
    type: 'explicit_document_jurisdiction',
    value,
  }));
  if (identifier) evidence.push({ type: 'identifier_family', value: identifier });
  if (synonym) evidence.push({ type: 'document_vocabulary', value: synonym });

  const evidenceScore =
    jurisdictions.length * JURISDICTION_SCORE +
    (identifier ? IDENTIFIER_SCORE : 0) +
    (synonym ? VOCABULARY_SCORE : 0);
  return {
    candidate,
    score: twoDecimals(evidenceScore + priorsOf(candidate, observed)),
    evidenceScore,
    evidence,
  };
}

/** What speaks for a candidate without being evidence of it. */
function priorsOf(candidate: DocumentCatalogueEntry, observed: Observed): number {
  const { docType, profileId, region } = observed;
  const regions = candidate.regions ?? [];
  let priors = 0;
  if (docType && docType === matchingForm(candidate.docType)) priors += TYPE_PRIOR;
  if (profileId && profileId === matchingForm(candidate.profileId)) priors += PROFILE_PRIOR;
  if (region && (regions.includes('*') || regions.includes(region))) priors += REGION_PRIOR;
  return priors;
}

function findObservedIdentifier(candidate: DocumentCatalogueEntry, observed: Observed): string | undefined {
  const { primary = [], secondary = [] } = candidate.identifiers ?? {};
  return [...primary, ...secondary].find((key) => {
    const kind = withoutNumberWord(matchingForm(key));
    return observed.identifiers.some((name) => withoutNumberWord(name) === kind);
  });
}

function findPrintedSynonym(candidate: DocumentCatalogueEntry, observed: Observed): string | undefined {
  return synonymsOf(candidate).find(({ phrase }) => isPresent(phrase, observed))?.text;
}

/** The candidate's other names that not every region prints, each as it is written and in matching form. */
function synonymsOf(candidate: DocumentCatalogueEntry): readonly Synonym[] {
  const known = synonymCache.get(candidate);
  if (known) return known;
  const label = matchingForm(candidate.label);
  const synonyms = (candidate.synonyms ?? [])
    .filter(({ lang }) => lang !== 'en')
    .map(({ text }) => ({ text, phrase: matchingForm(text) }))
    .filter(({ phrase }) => phrase !== label);
  synonymCache.set(candidate, synonyms);
  return synonyms;
}

/** The words come first: nearly every phrase has one that the document lacks, and its text may be long. */
function isPresent(phrase: string, { text, words }: Observed): boolean {
  return (
    phrase.length >= SHORTEST_PHRASE &&
    phrase.split(' ').every((word) => words.has(word)) &&
    text.includes(` ${phrase} `)
  );
}

/** How a document may name a region, in matching form. */
function regionPhrases(region: string): readonly string[] {
  const known = regionPhraseCache.get(region);
  if (known) return known;
  const names = [...(REGION_ALIASES[region] ?? []), englishNameOf(region)].map(matchingForm).filter(Boolean);
  const phrases = [...new Set(names)];
  regionPhraseCache.set(region, phrases);
  return phrases;
}

function englishNameOf(region: string): string {
  try {
    const name = new Intl.DisplayNames(['en'], { type: 'region' }).of(region);
    return name && name !== region ? name : '';
  } catch {
    // A malformed code has no name.
    return '';
  }
}

const BEYOND_ASCII = /[\u0080-\uffff]/;

/** Letters and numbers of every script, with accents split off, in lower case. */
function matchingForm(value: unknown): string {
  const text = textOf(value);
  // The same for a text without other letters, and others have asked for that already.
  if (!BEYOND_ASCII.test(text)) return comparableText(text);
  return comparableAnyScript(text.normalize('NFKD'));
}

function withoutNumberWord(name: string): string {
  return name.endsWith(' number') ? name.slice(0, -' number'.length) : name;
}

function confidenceOfSelection(evidenceScore: number, margin: number): number {
  return Math.min(0.98, twoDecimals(0.65 + 0.06 * evidenceScore + 0.03 * Math.min(3, margin)));
}

function twoDecimals(value: number): number {
  return Math.round((value + Number.EPSILON) * 100) / 100;
}

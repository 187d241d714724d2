/*
 * Scores a document against every profile and returns the best one with its reasons and
 * runners-up. `describeForProfile` prepares the words, opening page and findings; the rules give
 * each profile a base score, a catalogue heading adds to it, and the evidence policy then corrects
 * it. What stays positive is ranked, and a best score under the threshold yields the general
 * profile instead. The heading must come before the policy, because the form penalty looks at the
 * score that includes it.
 */
import { type DocumentProfileId, docTypesOfProfile } from './document-profile/document-profile-types.ts';
import { PROFILE_SIGNAL_CLUSTERS } from './document-profile/profile-clusters.ts';
import {
  PROFILE_SCORINGS,
  type ProfileScoreRule,
  type ScoredProfileId,
} from './document-profile/profile-scores.ts';
import {
  describeForProfile,
  type ProfiledDocument,
  type ProfileInput,
} from './document-profile/profiled-document.ts';
import { findCatalogueHeadingDocument } from './document-type/document-subtype.ts';
import type { DocType } from './document-type/document-types.ts';
import type { Page } from './heuristic-extraction/text/page-tests.ts';
import { hasGenericBusinessFormContext } from './heuristic-extraction/type/generic-forms.ts';
import type { DocumentProfile, DocumentProfileCandidate } from './records/classification-records.ts';

/**
 * Never changed in place: each step returns a new candidate whose reasons grow in the order in
 * which they were applied.
 */
interface Candidate {
  readonly id: DocumentProfileId;
  readonly label: string | null;
  readonly score: number;
  readonly reasons: readonly string[];
}

/** Points for or against a candidate, and why. */
type Adjustment = readonly [points: number, reason: string];

/**
 * Enough to survive alone: with a contradicting type (-3) and unclustered evidence (-2), 8 still
 * leaves 3, which is `LEAST_SCORE`.
 */
const HEADING_BONUS = 8;
/** A candidate with so much behind it is no accident of an office form's captions. */
const SCORE_BEYOND_FORMS = 8;
const LEAST_SCORE = 3;
const LEAST_SCORE_ON_FORMS = 6;
/**
 * With a best score of 9, a second of 7 makes the result ambiguous and a second of 6 does not.
 */
const AMBIGUOUS_GAP = 2;
const MAX_CANDIDATES = 4;
const HIGHEST_CONFIDENCE = 0.95;
const FALLBACK_CONFIDENCE = 0.45;

/** The kind of paper a document is: the profile for which its words, its type and its heading speak most. */
export function resolveDocumentProfile(input: ProfileInput): DocumentProfile {
  const document = describeForProfile(input);
  // The opening page decides whether this is a form; all the words stand in when that page has no
  // text.
  const isForm = hasGenericBusinessFormContext(document.openingPage.text || document.words.text);
  // The sort is stable, so on equal scores the profile listed first in `PROFILE_SCORINGS` wins,
  // and one that only a heading brought in comes last.
  const ranked = withHeadingBonus(scoreProfiles(document), document.rawText)
    .map((candidate) => applyProfileEvidencePolicy(candidate, document, isForm))
    .filter(({ score }) => score > 0)
    .sort((left, right) => right.score - left.score);
  const candidates = ranked.slice(0, MAX_CANDIDATES).map(toRecord);

  const [best, second] = ranked;
  // Unlike `isForm`, this looks at the whole text and asks for the type Other. It raises the
  // threshold from 3 to 6.
  const isVagueForm = document.docType === 'Other' && hasGenericBusinessFormContext(document.words.text);
  if (!best || best.score < (isVagueForm ? LEAST_SCORE_ON_FORMS : LEAST_SCORE)) {
    return generalProfile(candidates, isVagueForm);
  }
  return {
    id: best.id,
    label: best.label,
    confidence: confidenceOfScore(best.score),
    reason: best.reasons.join('; '),
    candidates,
    ambiguous:
      second !== undefined && second.score >= LEAST_SCORE && best.score - second.score <= AMBIGUOUS_GAP,
    alternateProfiles: candidates.slice(1),
  };
}

function scoreProfiles(document: ProfiledDocument): Candidate[] {
  // A profile at zero or below is dropped before the heading is looked at. A heading for it
  // therefore starts afresh at 8 instead of making up for the negative points.
  return (Object.keys(PROFILE_SCORINGS) as ScoredProfileId[]).flatMap((id) => {
    const { label, docType, signalsReason, findingReason, rules } = PROFILE_SCORINGS[id];
    const score = rules
      .filter((rule) => ruleHolds(rule, document))
      .reduce((sum, { points }) => sum + points, 0);
    if (score <= 0) return [];
    const reasons = [
      docType === document.docType && `document type is ${docType}`,
      signalsReason,
      findingReason && document.findings.has(findingReason[0]) && findingReason[1],
    ].filter((reason) => typeof reason === 'string');
    return [{ id, label, score, reasons }];
  });
}

/**
 * A condition that the rule leaves out counts as met. The words are searched last, only once the
 * type and the finding fit.
 */
function ruleHolds({ docTypes, says, found }: ProfileScoreRule, document: ProfiledDocument): boolean {
  return (
    (!docTypes || docTypes.some((type) => type === document.docType)) &&
    (!found || document.findings.has(found)) &&
    (!says || document.words.holds(says))
  );
}

/** A document that is headed with a catalogue name is of that entry's profile, unless much speaks against it. */
function withHeadingBonus(candidates: readonly Candidate[], rawText: string): readonly Candidate[] {
  const heading = findCatalogueHeadingDocument(rawText);
  if (!heading) return candidates;
  const reason = `the document is headed "${heading.term}"`;
  const { profileId: id, label } = heading;
  // The heading can bring in a profile for which no rule spoke, so it is added here instead of
  // being lost.
  if (!candidates.some((candidate) => candidate.id === id)) {
    return [...candidates, { id, label, score: HEADING_BONUS, reasons: [reason] }];
  }
  return candidates.map((candidate) =>
    candidate.id === id ? adjusted(candidate, [[HEADING_BONUS, reason]]) : candidate,
  );
}

/** Weighs a candidate by the document's type, by how independent its evidence is, and by where it stands. */
function applyProfileEvidencePolicy(
  candidate: Candidate,
  document: ProfiledDocument,
  isForm: boolean,
): Candidate {
  const { docType, words, openingPage } = document;
  const allowed = docTypesOfProfile(candidate.id);
  const isAllowed = allowed.some((type) => type === docType);
  const clusters = countClusters(candidate.id, words);
  const adjustments: Adjustment[] = [];

  // Other and an empty type say too little to confirm or contradict a profile, so they move no
  // points here.
  if (isAllowed && docType !== 'Other') {
    adjustments.push([2, 'established document type agrees with profile']);
  } else if (!isAllowed && docType && docType !== 'Other') adjustments.push([-3, contradiction(allowed)]);

  // A profile without signal groups has null and is neither rewarded nor punished. A single group
  // costs 2 points only where the type does not support the profile.
  if (clusters !== null && clusters >= 2) {
    adjustments.push([1, `${clusters} independent profile signal groups agree`]);
  } else if (clusters !== null && !isAllowed) {
    adjustments.push([-2, 'profile evidence is not clustered']);
  }
  if ((countClusters(candidate.id, openingPage) ?? 0) >= 2) {
    adjustments.push([1, 'profile evidence appears on a high-salience opening page']);
  }
  // This tests the score before the adjustments above. A 7 with one group falls to 2; with two
  // groups it becomes 7 + 1 - 2 = 6, just enough for a vague form.
  if (isForm && docType === 'Other' && candidate.score < SCORE_BEYOND_FORMS) {
    const points = (clusters ?? 0) >= 2 ? -2 : -5;
    adjustments.push([points, 'generic business form context reduces specific profile confidence']);
  }
  return adjusted(candidate, adjustments);
}

function adjusted(candidate: Candidate, adjustments: readonly Adjustment[]): Candidate {
  return {
    ...candidate,
    score: adjustments.reduce((score, [points]) => score + points, candidate.score),
    reasons: [...candidate.reasons, ...adjustments.map(([, reason]) => reason)],
  };
}

/** How many of the profile's signal groups a text holds, or null for a profile without any. */
function countClusters(id: DocumentProfileId, page: Page): number | null {
  // `generic_document` is no key of the groups, yet a heading's profile may carry that id by its
  // type.
  const clusters = id === 'generic_document' ? undefined : PROFILE_SIGNAL_CLUSTERS[id];
  return clusters ? clusters.filter((cluster) => page.holds(cluster)).length : null;
}

function contradiction(allowed: readonly DocType[]): string {
  return `document type contradicts ${allowed.join('/')} profile`;
}

/**
 * The weak candidates are passed on for the caller to see, but no `alternateProfiles` is set,
 * since nothing was chosen over them.
 */
function generalProfile(
  candidates: readonly DocumentProfileCandidate[],
  isVagueForm: boolean,
): DocumentProfile {
  return {
    id: 'generic_document',
    label: 'General Document',
    confidence: FALLBACK_CONFIDENCE,
    reason: isVagueForm
      ? 'Generic business form context did not have enough specific profile evidence.'
      : 'No specific profile had enough evidence.',
    candidates,
    ambiguous: false,
  };
}

function toRecord({ id, label, score, reasons }: Candidate): DocumentProfileCandidate {
  return { id, label, confidence: confidenceOfScore(score), score, reasons };
}

/**
 * A score of 7 gives 0.7, and from 10 upwards the cap holds. Scores of zero or less were filtered
 * out before, so the result stays positive.
 */
function confidenceOfScore(score: number): number {
  return Math.min(HIGHEST_CONFIDENCE, score / 10);
}

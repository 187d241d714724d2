import type { DateRoleSelection } from '../../date-metadata/date-choice.ts';
import type { DateSignals } from '../../date-metadata/date-signals.ts';
import type { IdentityPaper } from '../../identity-papers/identity-paper.ts';
import type { OwnerCandidate } from '../../records/field-candidate.ts';
import type { LooseIdentifier } from './identifier-decision.ts';

const DATES = ['issueDate', 'dateOfBirth', 'expiryDate'] as const;
const OWNER_SCORE = 12;
const NUMBER_SCORE = 14;

const CARD_LINES = 3;
/** The kind of paper and its country. */
const PASSPORT_START = /^[PV][A-Z<][A-Z]{3}/;
const CLEAN_NAMES = /^([A-Z]{2,}(?:<[A-Z]{2,})*<<[A-Z]{2,}(?:<[A-Z]{2,})*)<{3,}$/;

/** The paper's number. */
export function identityPaperNumbers(paper: IdentityPaper | null): LooseIdentifier[] {
  if (!paper?.number) return [];
  const { key, label, value } = paper.number;
  return [
    {
      id: `${key}_${paper.source}`,
      key,
      label,
      value,
      rawValue: value,
      evidence: paper.evidence,
      score: NUMBER_SCORE,
      confidence: 1,
      source: paper.source,
      reason: paper.source,
      isPrimaryDocumentId: true,
    },
  ];
}

/** The paper's holder. */
export function identityPaperOwners(paper: IdentityPaper | null): OwnerCandidate[] {
  if (!paper?.holder) return [];
  const { name } = paper.holder;
  const inZone = paper.holder.isSure ? null : findCleanZoneName(paper.evidence);
  const isSure = paper.holder.isSure || inZone !== null;
  return [
    {
      id: `owner_${paper.source}`,
      label: 'Owner / Subject',
      role: 'document_holder',
      value: name,
      confidence: isSure ? 0.97 : 0.6,
      score: OWNER_SCORE,
      evidence: inZone ?? paper.evidence,
      source: paper.source,
      status: isSure ? 'accepted' : 'needs_review',
      reason: isSure ? 'holder_field' : 'not_confirmed_in_print',
    },
  ];
}

/**
 * The names of a machine-readable zone whose line has neither a digit nor a stray letter among its fillers. Nothing else
 * proves them, so that they stand alone as their evidence: the recogniser has to be sure of them.
 */
function findCleanZoneName(zone: string): string | null {
  const lines = zone.split('\n');
  const names = lines.length === CARD_LINES ? lines[CARD_LINES - 1] : lines[0]?.replace(PASSPORT_START, '');
  return CLEAN_NAMES.exec(names ?? '')?.[1] ?? null;
}

/** The dates with those of the paper's own form, which replace what was read elsewhere. */
export function withIdentityPaperDates(signals: DateSignals, paper: IdentityPaper | null): DateSignals {
  if (!paper) return signals;
  const known = DATES.flatMap((role) => {
    const value = paper[role];
    if (!value) return [];
    const selection: DateRoleSelection = {
      ...signals.roles[role],
      value,
      evidence: paper.evidence,
      confidence: 0.98,
      source: paper.source,
      reason: paper.source,
      ambiguous: false,
    };
    return [[role, value, selection] as const];
  });
  return {
    ...signals,
    ...Object.fromEntries(known.map(([role, value]) => [role, value])),
    roles: { ...signals.roles, ...Object.fromEntries(known.map(([role, , selection]) => [role, selection])) },
  };
}

import { comparableAnyScript } from '../../../text/text-forms.ts';
import { inspectPersonCandidate } from '../../entity-extraction/person-candidate-quality.ts';
import type { RelationshipAmbiguity } from '../../records/extraction-result.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { resolveRelationshipLabels } from '../../relationship-captions.ts';
import { findOwnerCaptionRule } from '../owner/owner-captions.ts';
import { pickPersonLikeName, withoutAddressTail } from './party-names.ts';

export interface RelationshipNames {
  readonly parentGuardianName: string | null;
  readonly spouseName: string | null;
  readonly nomineeName: string | null;
  readonly beneficiaryName: string | null;
  /** Names whose caption could mean several of them. */
  readonly relationshipAmbiguity: readonly RelationshipAmbiguity[];
}

/** The relatives and beneficiaries that captions name. */
export function readRelationshipNames(
  signals: readonly LabelValueSignal[],
  ownerName: string | null,
): RelationshipNames {
  const nameIn = (value: string | undefined) => relativeIn(value, ownerName);
  const { fields, ambiguous } = resolveRelationshipLabels(signals);
  return {
    parentGuardianName: nameIn(fields.parentGuardianName),
    spouseName: nameIn(fields.spouseName),
    nomineeName: nameIn(fields.nomineeName),
    beneficiaryName: nameIn(fields.beneficiaryName),
    relationshipAmbiguity: ambiguous.flatMap((entry) => {
      const value = nameIn(entry.value);
      return value ? [{ ...entry, value }] : [];
    }),
  };
}

/** Nobody is a relative of their own, and a caption is nobody. */
function relativeIn(value = '', ownerName: string | null): string | null {
  const name = pickPersonLikeName(value, withoutAddressTail(value));
  const isOwner = name !== null && comparableAnyScript(name) === comparableAnyScript(ownerName);
  const isName = inspectPersonCandidate(name).valid && !/[_—|:;]/.test(name ?? '');
  return isOwner || !isName || findOwnerCaptionRule(name ?? '') ? null : name;
}

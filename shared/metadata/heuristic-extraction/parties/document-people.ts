import type { DocType } from '../../document-type/document-types.ts';
import { createOwnerDecisionFromSignals } from '../../field-resolution/owner-resolution.ts';
import { createPartyDecisionFromSignals } from '../../field-resolution/party-decision.ts';
import { MARRIAGE_SOURCE } from '../../field-resolution/party-roles.ts';
import type { IdentityPaper } from '../../identity-papers/identity-paper.ts';
import type { DocumentProfile } from '../../records/classification-records.ts';
import type { OwnerDecision, PartyDecision } from '../../records/field-decision.ts';
import type { DocumentPairs } from '../captions/document-pairs.ts';
import { identityPaperOwners } from '../numbers/identity-paper-signals.ts';
import { extractOwnerSignals } from '../owner/owner-signals.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import {
  createPartySignalFromOwnerDecision,
  extractPartySignals,
  extractPartySignalsFromLabelValues,
} from './party-signals.ts';

export interface DocumentPeople {
  readonly ownerName: string | null;
  readonly ownerDecision: OwnerDecision;
  readonly partyDecision: PartyDecision;
}

/** What is known of the document before its people are read. */
export interface PeopleContext {
  readonly docType: DocType;
  readonly profileId: DocumentProfile['id'];
  readonly providerName: string | null;
  readonly authorName: string | null;
}

const strategy = 'heuristic';

/** Whom the document is about, and who else takes part in it. */
export function readDocumentPeople(
  texts: DocumentTexts,
  pairs: DocumentPairs,
  paper: IdentityPaper | null,
  { profileId, ...context }: PeopleContext,
): DocumentPeople {
  const holders = identityPaperOwners(paper);
  const ownerDecision = createOwnerDecisionFromSignals(
    // Whoever else is named on an identity paper is not its holder.
    holders.length > 0
      ? holders
      : [
          ...extractOwnerSignals(texts.metadata, {
            ...context,
            labelValueSignals: pairs.merged,
            layoutLabelValueSignals: pairs.fromLayout,
          }),
          ...extractOwnerSignals(texts.people, context),
        ],
    { strategy },
  );
  const parties = [
    ...extractPartySignalsFromLabelValues(pairs.merged),
    ...extractPartySignals(texts.metadata, { profileId }),
    ...extractPartySignals(texts.people, { profileId }),
  ];
  // A marriage certificate belongs to both, and neither of them is its holder.
  const isAboutACouple =
    profileId === 'civil_registration_document' &&
    parties.filter(({ source }) => source === MARRIAGE_SOURCE).length >= 2;
  const holder = isAboutACouple ? null : createPartySignalFromOwnerDecision(ownerDecision);
  const partyDecision = createPartyDecisionFromSignals(holder ? [holder, ...parties] : parties, { strategy });
  const { primaryDisplay } = partyDecision;
  return {
    ownerName: (isAboutACouple && primaryDisplay) || ownerDecision.value || primaryDisplay,
    ownerDecision,
    partyDecision,
  };
}

import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { formatPartyDisplay } from '@korvano/shared/metadata/field-resolution/party-display.ts';
import { isSecondaryPartyRole } from '@korvano/shared/metadata/field-resolution/party-roles.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { fieldKeyForPartyItem, firstText, recordOrNull, recordsIn } from './display-rules.ts';
import type { PeopleFindings } from './preview-findings.ts';

const MAX_PARTIES = 6;

/** Who the document belongs to, and who else it names. */
export function findPeople(core: JsonRecord, ownerDecision: unknown): PeopleFindings {
  const partyDecision = recordOrNull(core.partyDecision);
  const parties = recordsIn(partyDecision?.items).filter(nameOf).slice(0, MAX_PARTIES);
  const displayed = filterPrimaryPartyItems(parties);
  const hasSecondary = parties.some(({ role }) => isSecondaryPartyRole(role));
  const joined = formatPartyDisplay(displayed.map((party) => ({ value: nameOf(party) })));
  return {
    ownerName: firstText(core.ownerName),
    ownerDecision: recordOrNull(ownerDecision) ?? recordOrNull(core.ownerDecision),
    partyDecision,
    partyDisplay: hasSecondary ? joined : firstText(membersOf(partyDecision).primaryDisplay, joined),
    displayed,
    relatives: parties.filter((party) => isSecondaryPartyRole(party.role) && fieldKeyForPartyItem(party)),
  };
}

/** Without relatives and signers, also where one of them is named in another role too. */
export function filterPrimaryPartyItems(parties: readonly JsonRecord[]): JsonRecord[] {
  const secondary = new Set(
    parties
      .filter(({ role }) => isSecondaryPartyRole(role))
      .map((party) => comparableAnyScript(nameOf(party))),
  );
  return parties.filter((party) => !secondary.has(comparableAnyScript(nameOf(party))));
}

export function nameOf({ value, name }: JsonRecord): string {
  return firstText(value, name);
}

import { formatPartyDisplay } from '@korvano/shared/metadata/field-resolution/party-display.ts';
import { isSecondaryPartyRole } from '@korvano/shared/metadata/field-resolution/party-roles.ts';
import type { Finding, MetadataCore } from '@korvano/shared/metadata/notes.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { fieldKeyForPartyItem, firstText } from './display-rules.ts';
import type { PeopleFindings } from './preview-findings.ts';

const MAX_PARTIES = 6;

/** Who the document belongs to, and who else it names. */
export function findPeople(core: MetadataCore, ownerDecision: Finding | null | undefined): PeopleFindings {
  const { partyDecision } = core;
  const parties = (partyDecision?.items ?? []).filter(nameOf).slice(0, MAX_PARTIES);
  const displayed = filterPrimaryPartyItems(parties);
  const hasSecondary = parties.some(({ role }) => isSecondaryPartyRole(role));
  const joined = formatPartyDisplay(displayed.map((party) => ({ value: nameOf(party) })));
  return {
    ownerName: firstText(core.ownerName),
    ownerDecision: ownerDecision ?? core.ownerDecision ?? null,
    partyDecision,
    partyDisplay: hasSecondary ? joined : firstText(partyDecision?.primaryDisplay, joined),
    displayed,
    relatives: parties.filter((party) => isSecondaryPartyRole(party.role) && fieldKeyForPartyItem(party)),
  };
}

/** Without relatives and signers, also where one of them is named in another role too. */
export function filterPrimaryPartyItems(parties: readonly Finding[]): Finding[] {
  const secondary = new Set(
    parties
      .filter(({ role }) => isSecondaryPartyRole(role))
      .map((party) => comparableAnyScript(nameOf(party))),
  );
  return parties.filter((party) => !secondary.has(comparableAnyScript(nameOf(party))));
}

export function nameOf({ value, name }: Finding): string {
  return firstText(value, name);
}

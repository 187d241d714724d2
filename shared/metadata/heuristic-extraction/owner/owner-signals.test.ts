/*
 * Pins what the owner rules make of short invented texts, from the reading of a whole page down to
 * the cutting of a single name. Most cases run a text through `extractOwnerSignals` and compare
 * the owners it returns in their order. The later tables call `boundName`, `cleanName` and
 * `getOwnerCandidateRejection` directly, so that a failure there points to one step and not to the
 * whole chain. The last test hands ready-made signals to the decision, where the distance between
 * scores counts. No state is shared between the tests, so they may run in any order.
 */
import { expect, it } from 'vitest';
import { boundName, cleanName } from '../../../names/captured-name.ts';
import type { DocType } from '../../document-type/document-types.ts';
import {
  createOwnerDecisionFromSignals,
  getOwnerCandidateRejection,
} from '../../field-resolution/owner-resolution.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { extractOwnerSignals } from './owner-signals.ts';

/**
 * Reduces a signal to its value, role and score, so that a row of the table stays readable.
 * Source, evidence, line and confidence are dropped: a change in those alone does not fail the
 * table.
 */
const ownersOf = (text: string, docType: DocType = 'Other') =>
  extractOwnerSignals(text, { docType }).map(({ value, role, score }) => `${value}, ${role}, ${score}`);

// An empty list means that nobody may be taken for the owner, and a row without a third entry is
// read as 'Other'. The type can change the result: "Name: Anita Rao" scores 2 there but 6 as
// 'Identity'. In "Surname, LI, Given Name(s), WEI" the surname is found first and then excluded
// from the search for the given name, which gives "WEI LI" with 10, while a surname alone gives
// nothing. The two pages with "Name" and "Father's Name" differ only in whether captions stand
// above or below their values, and both must give Anita Rao.
it.each<[text: string, owners: string[], docType?: DocType]>([
  ['Patient  Anita Rao', ['Anita Rao, patient, 9']],
  ['Patient: Anita Rao    Age: 54', ['Anita Rao, patient, 9']],
  ["e Employee's name  Anita Rao", ['Anita Rao, employee, 9']],
  ['Member ID / Name  88120 / Anita Rao', ['Anita Rao, patient, 9']],
  ['Transferee(s)  Anita Rao', ['Anita Rao, buyer, 8']],
  ['Owner: Anita Rao and Vikram Rao', ['Anita Rao, owner, 9']],
  ['Owner: ANITA M & VIKRAM P RAO', ['ANITA M RAO, owner, 9']],
  ['Policyholder: Anita Rao and Vikram Rao', []],
  ['Last Name  Rao  First Name  Anita', []],
  ['Tenant has paid a security deposit', []],
  ['Customer Care Team', []],
  // The next column, a street and a signature are nobody's name.
  ['Customer:  Anita Rao      Order no  -', ['Anita Rao, account_holder, 9']],
  ['23 Banksia Loop   DOB 01/02/1990', []],
  ['SIGNED by the Tenant: Anita Rao', []],
  ['Vikram Rao\ncc patient', []],
  ['Insured: You and your child Anita', []],
  ['Patient: Anita Rao (dependent)', ['Anita Rao, patient, 7']],
  ['x\nGiven names\nANITA MAYA\nDate of birth', [], 'Identity'],
  ['Delta Power\nFounded 1919   Secretary: Mrs Anita Rao\n2005 Leeds   14 Mill Road, Leeds LS1 4AP', []],
  ['Borrower-paid fees', []],
  ["Father's Name: Vikram Rao", []],
  ['Agent Name: Vikram Rao\nNominee Name: Anita Rao', []],
  ['Name: Anita Rao', ['Anita Rao, generic_name, 2']],
  ['Name: Anita Rao', ['Anita Rao, generic_name, 6'], 'Identity'],
  ['Anita Rao\nRegistered owner\n14 Mill Road', ['Anita Rao, owner, 7']],
  ["Name\nAnita Rao\nFather's Name\nVikram Rao", ['Anita Rao, holder, 9']],
  ["Anita Rao\nName\nVikram Rao\nFather's Name", ['Anita Rao, holder, 9']],
  ['Surname\nLI\nGiven Name(s)\nWEI', ['WEI LI, holder, 10']],
  ['Surname\nLI', []],
  ['This is to certify that Shri Anita Rao has passed', ['Anita Rao, holder, 8']],
  ['This is to certify that the information given above is true', []],
  ['Anita Rao DOB: 01/02/1990', ['Anita Rao, holder, 7']],
  ['Father: Vikram Rao DOB: 01/02/1960', []],
  ['x\nAnita Rao\nMale', ['Anita Rao, holder, 9'], 'Identity'],
  ["Father's Name\nVikram Rao\nMale", [], 'Identity'],
  ['Nationality\nUNITED STATES OF AMERICA\nDate of birth', [], 'Identity'],
  ['Nationality: BRITISH CITIZEN\nDate of birth: 10 DEC 1985', [], 'Identity'],
  ['Nationality/Nationalité (3)\nSOUTH AFRICAN\nDate of birth: 10 DEC 1985', [], 'Identity'],
  ['Hill Solicitors\nEdinburgh\nMs Anita Rao, Flat 1204', ['Anita Rao, addressee, 5']],
  ['L.A.M.\nOwner: L.A.M.', []],
  ['Owner: Vikram Rao\nTenant: Anita Rao', ['Anita Rao, tenant, 8']],
  ['Previous Owner: Vikram Rao', []],
  ['Delta Power Ltd\nAnita Rao\nVikram Rao\n14 Mill Road\nLeeds LS1 4AP', ['Anita Rao, addressee, 6']],
  ['Delta Power\nNet Pay\n14 Mill Road', []],
  ['Delta Power\nDELIVERED BY HAND\nAnita Rao\n14 Mill Road\nLeeds LS1 4AP', ['Anita Rao, addressee, 6']],
  ['Delta Power\nDEPOSIT HELD\n14 Mill Road\nLeeds LS1 4AP', []],
  ['Employee   Emp No   Tax Code', []],
  // Forms that part a caption from its name.
  ['Named insured  Vehicles\nAnita Rao  1999 Toyota Camry', ['Anita Rao, policyholder, 9']],
  ['Customer name  Vikram Rao\nAnita Rao  Sales', ['Vikram Rao, account_holder, 9']],
  ['Your first name and initial  Last name  Number\nAnita  Rao  337-18', ['Anita Rao, holder, 9']],
  ['Anita Rao\nLast Name First Name  MI', ['Anita Rao, holder, 9']],
  [
    'PATIENT’S NAME (Last Name, First Name)\nRao, Anita |\nINSURED’S NAME (Last Name, First Name)\nRao, Vikram',
    ['Anita Rao, patient, 9'],
  ],
  ['1 Name (as shown on your income tax return)\nAnita Rao', ['Anita Rao, holder, 9']],
  ['Versicherungsnehmer: Anita Rao', ['Anita Rao, policyholder, 10']],
  ['Patient name  Result\nBiological Ref. Interval  12', []],
  ['CLAIMANT INFORMATION\nName:  Anita Rao', ['Anita Rao, holder, 9']],
  // An address in the right column, behind a title, or on the slip that goes back with the payment.
  [
    'Delta Power\nHow to reach us  ANITA RAO\nCall us  14 MILL ROAD\nor write  LEEDS LS1 4AP',
    ['ANITA RAO, addressee, 6'],
  ],
  ['Terra Bank\nContract 447 Mrs Anita Rao\nMill Road 14\n8001 Zürich', ['Anita Rao, addressee, 6']],
  [
    `Anita RAO\nYour bill\n${'more\n'.repeat(30)}Anita RAO\n14 Mill Road\nLeeds LS1 4AP`,
    ['Anita RAO, addressee, 6'],
  ],
  ['Delta Power\nOur office  Anita Rao\nCall us  at any time', []],
  // Whom a letter greets stands above, and who signs it below.
  [
    'Delta Power\nMail Handling Site\nMR J RAO  Leeds\nDear Mr Rao\nMrs Sunita Berg\nManager',
    ['J RAO, addressee, 8'],
  ],
  // A bill names its customer below the caption, whatever stands beside it.
  ['Delta Motors\nBILL TO INVOICE 52255\nAnita Rao DATE 10/03/2025', ['Anita Rao, billing_party, 9']],
  ['Delta Motors\nBill to  Ship to\nDelta Freight Ltd  Unit 4', ['Delta Freight Ltd, billing_party, 10']],
  ['Guarantor: Anita Rao\nPatient: Maya Rao', ['Anita Rao, account_holder, 12', 'Maya Rao, patient, 9']],
  // A caption, a town or a product beside a caption is nobody.
  ['Bill to: Ship to', []],
  ['Named insured: Additional Drivers', []],
  ['Customer name: Redmond WA', []],
  ['Customer: Anita Rao Anita Rao', ['Anita Rao, account_holder, 9']],
  ['Invoice\nSort code 20-44-71\nAccount name: Anita Rao', []],
  ['Delta Power Ltd\nAppointment Reminder\n14 Mill Road\nLeeds LS1 4AP', []],
  ['Delta Power\nAnita Rao\nSworn before me on this 12th day of May', []],
])('%j', (text, owners, docType) => {
  // The whole list is compared, so an extra owner or another order fails too: the guarantor with
  // 12 must come before the patient with 9.
  expect(ownersOf(text, docType)).toEqual(owners);
});

it('trusts a pair that the page shows in one row, and the only name of an identity document most', () => {
  // `satisfies` checks the pair against the signal's type but keeps its own narrower type, so that
  // it can be spread into a variant below.
  const pair = {
    label: 'Name',
    normalizedLabel: 'name',
    value: 'Anita Rao',
    source: 'layout_geometry_same_row',
    lineIndex: 4,
  } satisfies LabelValueSignal;
  // The text is empty, so the owner can come only from the pair.
  const [owner] = extractOwnerSignals('', { docType: 'Identity', labelValueSignals: [pair] });
  // The pair's line is handed on to the owner.
  expect(owner).toMatchObject({ value: 'Anita Rao', reason: 'unique_grounded_name_label', lineIndex: 4 });
  // A second person under a relative's caption is enough to end the uniqueness of the name, though
  // the first pair is unchanged.
  const relative = { ...pair, label: 'Spouse', value: 'Vikram Rao' };
  const [other] = extractOwnerSignals('', { docType: 'Identity', labelValueSignals: [pair, relative] });
  expect(other?.reason).toBe('generic_name_label');
  // The pair's caption is the rest of a longer one.
  const text = "Father's Name\nAnita Rao";
  // Both the text and the pair offer Anita Rao here, and neither may get through, because the line
  // above the name reads "Father's Name".
  expect(extractOwnerSignals(text, { docType: 'Identity', labelValueSignals: [pair] })).toEqual([]);
});

// What follows a name is cut off, be it an age, the next caption or an address. A comma alone does
// not end the name: "RAO, ANITA" stays whole, while ", Flat 12, Aster" goes. A caption without a
// name gives null, which the reader of stacked captions passes straight on to `cleanName`.
it.each([
  ['Name: Name: Anita Rao (self)', 'Anita Rao'],
  ['Patient Name Anita Rao (34 Y / M)', 'Anita Rao'],
  ['Anita Rao Policy No 1234', 'Anita Rao'],
  ['Anita Rao, Flat 12, Aster', 'Anita Rao'],
  ['RAO, ANITA', 'RAO, ANITA'],
  ['Insured', null],
])('%s is cut to %s', (captured, value) => {
  expect(boundName(captured)).toBe(value);
});

// A leading "To" is removed but the title stays, so callers that need the bare name must take it
// off themselves. Null stands for text that is no name, such as a phone number or the start of a
// sentence.
it.each([
  ['To Mr Anita Rao', 'Mr Anita Rao'],
  ['Anita Rao and USD 500', 'Anita Rao'],
  ['Total:', null],
  ['In Full', null],
  ['+919822012345', null],
  ['We confirm the above', null],
])('%s is cleaned to %s', (captured, value) => {
  expect(cleanName(captured)).toBe(value);
});

// Null means that the candidate is kept. Part of the provider's name is enough for a refusal, and
// the author is matched whatever the case of the letters. "D/O" in front of the name marks a
// relative, but behind it the name is the holder's own. "Issued by" counts against a generic name
// and not against a holder.
it.each([
  ['Riverside', { providerName: 'Riverside Clinic' }, 'owner_matches_provider'],
  ['Anita Rao', { authorName: 'ANITA RAO' }, 'owner_matches_author'],
  ['Anita Rao', { evidence: 'D/O: Anita Rao' }, 'owner_is_relationship_named_person'],
  ['Anita Rao', { evidence: 'Anita Rao D/O: Vikram Rao' }, null],
  ['Anita Rao', { role: 'generic_name', evidence: 'Issued by' }, 'owner_label_is_issuer_context'],
  ['Anita Rao', { role: 'holder', evidence: 'Issued by' }, null],
  ['Bank Passbook', {}, 'owner_candidate_is_document_title'],
])('%s with %j', (value, context, rejection) => {
  expect(getOwnerCandidateRejection(value, context)).toBe(rejection);
});

it('a rival who scores nearly as high makes the owner doubtful, a second reading of the same person does not', () => {
  // Confidence is the same for both candidates, so only the score and the name can change the
  // outcome.
  const owner = { value: 'Anita Rao', source: 'x', confidence: 0.8, score: 9 };
  const decide = (value: string, score: number) =>
    createOwnerDecisionFromSignals([owner, { ...owner, value, score }]).status;
  // One point behind 9 is near enough for doubt, three points are not.
  expect(decide('Vikram Rao', 8)).toBe('needs_review');
  expect(decide('Vikram Rao', 6)).toBe('accepted');
  // An equal score raises no doubt here, since the names differ only in their capitals.
  expect(decide('ANITA RAO', 9)).toBe('accepted');
  // Without signals there is no rival to weigh: the strategy is reported as the source, and no
  // review is asked for.
  const missing = createOwnerDecisionFromSignals([], { strategy: 'llm_reconcile' });
  expect(missing).toMatchObject({ status: 'missing', source: 'llm_reconcile', reviewRequired: false });
});

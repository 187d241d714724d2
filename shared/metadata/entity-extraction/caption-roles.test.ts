/*
 * Checks what a printed caption says about its value, first by the general rules and then with the
 * document's family. The family resolver is also tested alone, because mapLabelToRole drops its
 * answer when the type differs from that of the rule.
 */
import { expect, test } from 'vitest';
import { mapLabelToRole } from './caption-role-rules.ts';
import { resolveFamilyCaptionRole } from './family-caption-role.ts';

// Rule order shows where a caption fits two rules: "Office Address" stops at "office" before the
// address rule is tried.
test.each([
  ["Father's Name", 'person', 'parent_or_guardian'],
  ['S / O', 'person', 'parent_or_guardian'],
  ['W/O', 'person', 'spouse'],
  ['Name', 'person', 'document_holder'],
  ['नाम / Name', 'person', 'document_holder'],
  ['Employee ID', 'identifier', 'employee_id'],
  ['A/C No.', 'identifier', 'account_number'],
  ['DL No.', 'identifier', 'reference_number'],
  ['Office Address', 'organization', 'issuing_authority'],
  ['Place of Issue', 'location', 'issuing_place'],
  ['Date', 'date', null],
  ['Total', 'money', null],
])('the caption %j names a %s as %s', (caption, type, role) => {
  expect(mapLabelToRole(caption)).toEqual({ type, role });
});

// Letters outside a to z become blanks, and "D O B" is not joined into "dob".
test.each(['जन्म तिथि', 'Notes', 'D O B', ''])('the caption %j names nothing', (caption) => {
  expect(mapLabelToRole(caption)).toBeNull();
});

// The family counts from a confidence of 0.6 on, so 0.59 leaves the vague reference_number.
test.each([
  ['Number', 'invoice_receipt', 0.6, 'invoice_number'],
  ['Number', 'invoice_receipt', 0.59, 'reference_number'],
  ['Number', 'no_family', 0.9, 'reference_number'],
  ['Number', 'education_record', 0.8, 'roll_number'],
  ['Number', 'identity_document', 0.8, 'reference_number'],
  ['Invoice Ref No.', 'invoice_receipt', 0.8, 'reference_number'],
  ['Name', 'bank_statement', 0.9, 'document_holder'],
  // "no" stands in "diagnosis date", "id" in "provider".
  ['No.', 'medical_record', 0.9, 'reference_number'],
  ['ID', 'medical_record', 0.9, 'reference_number'],
])('the caption %j on a %s known at %s is a %s', (caption, profileId, profileConfidence, role) => {
  expect(mapLabelToRole(caption, { profileId, profileConfidence })).toMatchObject({ role });
});

// These are the raw answers. "Name" gives a bank here, but stays a person in mapLabelToRole above.
test.each([
  ['Universal Account Number (UAN)', 'utility_bill', { role: 'account_number', label: 'account number' }],
  ['Date', 'medical_record', { type: 'date', role: 'event_date' }],
  ['Name', 'bank_statement', { type: 'organization', role: 'bank' }],
])('by its family the caption %j on a %s is %j', (caption, profileId, answer) => {
  expect(resolveFamilyCaptionRole(caption, { profileId, profileConfidence: 0.9 })).toMatchObject(answer);
});

// On null, mapLabelToRole keeps its general answer.
test.each(['Balance', 'Statement no', '…'])('a family says nothing of the caption %j', (caption) => {
  expect(
    resolveFamilyCaptionRole(caption, { profileId: 'bank_statement', profileConfidence: 0.9 }),
  ).toBeNull();
});

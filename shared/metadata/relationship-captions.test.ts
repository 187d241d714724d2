/*
 * Checks how printed captions become relationship fields, and how a caption that fits several
 * fields is settled afterwards. The first suite feeds captions through `pair`; the second starts
 * from one ready-made ambiguity and varies the parties and the fields the document can carry.
 */
import { describe, expect, it } from 'vitest';
import { comparableText } from '../text/text-forms.ts';
import type { LabelValueSignal } from './records/label-value-signal.ts';
import { resolveAmbiguityFromParties, resolveRelationshipLabels } from './relationship-captions.ts';

const FATHER_OR_HUSBAND = {
  value: 'Ravi Rao',
  candidateFields: ['parentGuardianName', 'spouseName'],
  printedLabel: "Father's / Husband's Name",
};

describe('resolveRelationshipLabels', () => {
  // "Name of" has 7 characters, enough to count as part of an alias, so it fits all four fields;
  // "Name" has 4 and fits none. "Registered Owner" contains the letters of "d o" but not as whole
  // words.
  it.each([
    ["Father's Name", ['parentGuardianName']],
    ['Name of Father or Guardian', ['parentGuardianName']],
    ['Guardian’s name and address', ['parentGuardianName']],
    ['C/O', ['parentGuardianName']],
    ['DIO', ['parentGuardianName']],
    ['WIO', ['spouseName']],
    ['Name of Spouse', ['spouseName']],
    ["Father's / Husband's Name", ['parentGuardianName', 'spouseName']],
    ['S/o, D/o, W/o', ['parentGuardianName', 'spouseName']],
    ['Son / Daughter / Wife of', ['parentGuardianName', 'spouseName']],
    ['Nominee / Beneficiary', ['nomineeName', 'beneficiaryName']],
    ['Name of', ['parentGuardianName', 'spouseName', 'nomineeName', 'beneficiaryName']],
    ['Registered Owner', []],
    ['Card owner', []],
    ['Issued on', []],
    ['Audio', []],
    ['Name', []],
    ['Mother Tongue', []],
    ["Father's Occupation", []],
    ['Relationship with nominee', []],
    ['Beneficiary Reference ID', []],
    ['Beneficiary Bank Name', []],
    ["Husband's Date of Birth", []],
    ['生年月日', []],
  ])('reads %j', (label, expected) => {
    // One caption fills either `fields` or `ambiguous`, so a single list can describe both
    // outcomes. Its order must follow `RELATIONSHIP_FIELD_KEYS`.
    const { fields, ambiguous } = resolveRelationshipLabels([pair(label, ' Ravi Rao ')]);
    expect([...Object.keys(fields), ...ambiguous.flatMap(({ candidateFields }) => candidateFields)]).toEqual(
      expected,
    );
  });

  // Father and mother share one field: the blank value is skipped, "Ravi Rao" fills it, and "Sita
  // Rao" comes too late to replace it.
  it('keeps the first name of a field and passes by empty values', () => {
    const { fields } = resolveRelationshipLabels([
      pair("Father's Name", ' '),
      pair("Father's Name", 'Ravi Rao'),
      pair("Mother's Name", 'Sita Rao'),
    ]);
    expect(fields).toEqual({ parentGuardianName: 'Ravi Rao' });
  });
});

describe('resolveAmbiguityFromParties', () => {
  it('lets the kind of document decide first', () => {
    // Ruling out the spouse leaves one candidate, which settles the caption without any party.
    const isFieldImpossible = (field: string) => field === 'spouseName';
    expect(resolveAmbiguityFromParties([FATHER_OR_HUSBAND], [], { isFieldImpossible })).toEqual({
      resolved: { parentGuardianName: 'Ravi Rao' },
      unresolved: [],
    });
  });

  // Role and name are compared trimmed and in lower case, yet the result keeps the caption's
  // spelling. A role outside the candidates, or a name that matches only in part, settles nothing.
  it.each([
    [{ role: 'Spouse ', value: 'RAVI RAO' }, { spouseName: 'Ravi Rao' }],
    [{ role: 'nominee', value: 'Ravi Rao' }, {}],
    [{ role: 'spouse', value: 'Ravi Kumar Rao' }, {}],
  ])('takes the role of the same person: %j', (party, resolved) => {
    const unresolved = Object.keys(resolved).length > 0 ? [] : [FATHER_OR_HUSBAND];
    expect(resolveAmbiguityFromParties([FATHER_OR_HUSBAND], [party])).toEqual({ resolved, unresolved });
  });

  it('keeps a caption open with all its fields when the document can carry none of them', () => {
    const { unresolved } = resolveAmbiguityFromParties([FATHER_OR_HUSBAND], null, {
      isFieldImpossible: () => true,
    });
    expect(unresolved).toEqual([FATHER_OR_HUSBAND]);
  });
});

function pair(label: string, value: string): LabelValueSignal {
  return { label, normalizedLabel: comparableText(label), value, source: 'inline_label_value', lineIndex: 0 };
}

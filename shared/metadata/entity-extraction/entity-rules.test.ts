/*
 * Checks the rules that lead from raw model output to a usable role: aliases, evidence quotes,
 * role assignments, the fields a role feeds, and scores. The tables in the middle pin the policy
 * down case by case, so a change to a role set shows up as a changed row.
 */
import { describe, expect, test } from 'vitest';
import type { EntityCandidate, EntityType } from '../records/entity-enrichment.ts';
import { findEvidenceRef, normalizeRoleAssignments, roundScore } from './entity-normalizer.ts';
import { ROLE_ALIASES_BY_ENTITY_TYPE } from './entity-role-aliases.ts';
import { roleScore, roleTargets } from './entity-role-policy.ts';
import { ENTITY_TYPES, isAllowedRole } from './entity-schema.ts';

// Guards two lists that are kept apart: an alias that leads to a role missing from the schema
// appears in strays.
test('every alias stands for a role of its type', () => {
  const strays = ENTITY_TYPES.flatMap((type) =>
    [...ROLE_ALIASES_BY_ENTITY_TYPE[type].values()].filter((role) => !isAllowedRole(type, role)),
  );
  expect(strays).toEqual([]);
  expect(isAllowedRole('location', 'seller')).toBe(false);
  // Asks for a name that every plain object inherits; it must be refused rather than looked up on
  // the prototype.
  expect(isAllowedRole('constructor', 'name')).toBe(false);
});

describe('evidence', () => {
  // The filler is longer than the 100 characters quoted on either side, so the limits in the first
  // test come from the window and not from the ends of the text.
  const before = 'x'.repeat(150);
  const text = `${before}\nPolicy  No: AB-123 ${before}`;

  test('is quoted with what stands around it', () => {
    // The value is found in spite of its case, and the quote has the line break and the double
    // space folded into single spaces.
    const reference = findEvidenceRef(text, 'ab-123', 'No: AB-123');
    expect(reference).toMatchObject({ start: text.indexOf('No:') - 100, end: text.indexOf('AB-123') + 106 });
    expect(reference?.quote).toContain('xx Policy No: AB-123 xx');
  });

  test('gives way to the value where the text does not hold it', () => {
    expect(findEvidenceRef(text, 'AB-123', 'number AB-123')?.start).toBe(text.indexOf('AB-123') - 100);
    // Lower-casing this capital makes it longer, so offsets taken from a folded copy would
    // overrun. The end must be 11, the length of the text as given.
    expect(findEvidenceRef('İİİİ AB-123', 'AB-123')).toMatchObject({ start: 0, end: 11 });
  });

  test('without the value in it proves nothing, unless that is waived', () => {
    // "Policy" does stand in the text, but it does not contain the value.
    expect(findEvidenceRef(text, 'AB-123', 'Policy')).toBeNull();
    expect(findEvidenceRef(text, 'AB-123', 'Policy', { requireEvidenceContainsValue: false })).not.toBeNull();
    expect(findEvidenceRef(text, 'CD-9')).toBeNull();
    expect(findEvidenceRef(null, '')).toBeNull();
  });
});

// An unknown entity is dropped, and the later "owner" for person_1 comes too late. Ids and labels
// are trimmed, the label "None" counts as no label, and a confidence of 1.4 is held at 1. Where no
// usable number is given, 0.72 stands in, and a missing reason is filled with the source.
test('each entity gets the first role that it may play', () => {
  const entity = (id: string, type: EntityType) => ({ id, type }) as EntityCandidate;
  const assignments = normalizeRoleAssignments(
    [
      { entityId: 'nobody', role: 'owner' },
      { entityId: 'person_1', role: "Father's Name" },
      { entityId: ' person_1 ', role: 'Father', label: 'None', confidence: 'high' },
      { entityId: 'person_1', role: 'owner' },
      { entityId: 'date_1', role: 'Date of Birth', label: ' D.O.B. ', confidence: 1.4, reason: 'printed' },
    ],
    [entity('person_1', 'person'), entity('date_1', 'date')],
  );
  const source = 'local_ai_entity_role';
  expect(assignments).toEqual([
    {
      entityId: 'person_1',
      role: 'parent_or_guardian',
      label: null,
      confidence: 0.72,
      reason: source,
      source,
    },
    { entityId: 'date_1', role: 'date_of_birth', label: 'D.O.B.', confidence: 1, reason: 'printed', source },
  ]);
});

test.each([
  ['person', 'Owner', ['owner', 'party']],
  ['person', 'signer', ['party', 'author']],
  ['person', 'referenced_person', []],
  ['person', 'seller', ['party']],
  ['organization', 'seller', ['provider']],
  ['identifier', 'pan_number', ['identifier']],
  ['identifier', 'other', []],
  ['location', 'other', ['locationFact']],
  ['money', 'unknown', []],
  ['date', 'date_of_birth', ['dateField']],
  ['date', 'payment_due_date', []],
])('a %s as %s feeds %j', (type, role, targets) => {
  // The names come in the order in which roleTargets builds its result, so the expected lists must
  // follow that order too.
  const fed = Object.entries(roleTargets(type, role)).filter(([, target]) => target);
  expect(fed.map(([name]) => name)).toEqual(targets);
});

test.each([
  ['issuer', 0.85, 9],
  ['', 0.82, 7],
  ['total', 0.0625, 3],
  ['issuer', -1, 0],
  ['address', undefined, 7],
])('the role %j at %s weighs %s', (role, confidence, score) => {
  // For "total", 8 * 0.0625 is 0.5, which rounds up to 1, and the bonus makes it 3.
  expect(roleScore(role, confidence)).toBe(score);
});

// Numbers written as text are read as well, 0.0005 rounds up to 0.001, and what is no number gives
// undefined unless a fallback is passed.
test('scores are kept at three decimals', () => {
  expect([roundScore(0.12345), roundScore('0.0005'), roundScore('high'), roundScore('high', 1)]).toEqual([
    0.123,
    0.001,
    undefined,
    1,
  ]);
});

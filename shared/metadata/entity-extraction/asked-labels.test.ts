/*
 * Checks how a model is asked about the labels and values of a document and how much of its answer
 * is kept. Both askings take the same path: select what is open, build a request or null when
 * there is nothing to ask, then turn the answer into entities and diagnostics. The shared TEXT
 * decides which answers count as printed. The last test covers roles that entities already
 * propose, which pass a threshold and a check against the type.
 */
import { describe, expect, test } from 'vitest';
import type { EntityCandidate } from '../records/entity-enrichment.ts';
import { assignRolesFromProvider } from './provider-role-assignment.ts';
import {
  applyLabelRecovery,
  buildLabelRecoveryRequest,
  selectUnfilledLabels,
} from './unfilled-label-recovery.ts';
import {
  applyRoleResolution,
  buildRoleResolutionRequest,
  labelsToOffer,
  selectUnlabelledValues,
} from './unlabelled-value-resolver.ts';

/**
 * The name is broken over two lines, so the answer "Asha Rao" is found only if runs of whitespace
 * count as one space.
 */
const TEXT = 'Asha\n  Rao of Mill Lane, written 14 March 2026 by Sorrel and Finch';

describe('labels that nothing fills', () => {
  const labels = ['document holder', 'issuing authority', 'issue date'];

  test('are those of the family whose role is free, without numbers', () => {
    expect(selectUnfilledLabels(null)).toEqual([]);
    // The suggested role document_holder is taken, so "document holder" is missing from the list.
    expect(selectUnfilledLabels('bank_statement', [{ suggestedRole: 'document_holder' }])).toEqual([
      'parent or guardian',
      'spouse',
      'issuing authority',
      'issue date',
      'expiry date',
      'date of birth',
    ]);
    // The cap keeps the head of the family's order.
    expect(selectUnfilledLabels('bank_statement', [{ role: ' spouse ' }], { maxLabels: 2 })).toEqual([
      'document holder',
      'parent or guardian',
    ]);
  });

  test('are asked for together, over the start of the text', () => {
    // The 5000 blanks fill the whole excerpt, and the words after them do not count.
    expect(buildLabelRecoveryRequest(labels, ' '.repeat(5000) + TEXT)).toBeNull();
    // The prompt must go from the last "a" straight to the question, so END at position 4000 has
    // been cut off.
    const request = buildLabelRecoveryRequest(labels, `${'a'.repeat(4000)}END`);
    expect(request?.prompt).toContain('a\n\nFind a value');
    // Each label is fixed to one place in the list, so the model cannot repeat one without end.
    const once = labels.map((label) => ({ properties: { label: { const: label } } }));
    expect(request?.schema).toMatchObject({ properties: { fields: { prefixItems: once, maxItems: 3 } } });
  });

  test('are filled only with what the text prints', () => {
    const answer = (label: string, value: string) => ({ label, value });
    // Six answers go in: two become entities, three are rejected and the blank one is counted
    // apart, although "spouse" was not offered either.
    const { entities, diagnostics } = applyLabelRecovery(
      {
        fields: [
          answer('issue date', '14 March 2026'),
          answer('document holder', 'Asha Rao'),
          answer('document holder', 'ASHA RAO'),
          answer('Document holder', 'Asha Rao'),
          answer('issuing authority', 'Northwind Ltd'),
          answer('spouse', ' '),
        ],
      },
      { labels, transcriptionText: TEXT },
    );
    // One number runs on across the types, hence date 1 and person 2.
    expect(entities.map(({ id, suggestedRole, value }) => [id, suggestedRole, value])).toEqual([
      ['date_recovered_1', 'issue_date', '14 March 2026'],
      ['person_recovered_2', 'document_holder', 'Asha Rao'],
    ]);
    // The reasons follow the order of the answers: "ASHA RAO" repeats a value, "Document holder"
    // differs from the offered label by its capital, and Northwind Ltd is not in TEXT.
    expect(diagnostics).toMatchObject({
      status: 'ok',
      chased: 3,
      recovered: 2,
      answeredEmpty: 1,
      rejectedReasons: ['duplicate', 'label_not_offered', 'ungrounded_in_transcription'],
    });
    // An answer that is no object gives a status instead of an exception.
    expect(applyLabelRecovery('nothing', { labels, transcriptionText: TEXT }).diagnostics.status).toBe(
      'empty',
    );
  });
});

describe('values without a caption', () => {
  // Digits alone do not rule a value out: "Flat 4b" passes, while bare numbers, codes, numeric
  // dates, single letters and 121 characters do not.
  test.each([
    ['ASHA RAO', true],
    ['Flat 4b', true],
    ['14 March 2026', true],
    ['4471 0093 2211', false],
    ['K1234567', false],
    ['1984', false],
    ['14/03/2026', false],
    ['F', false],
    ['a'.repeat(121), false],
  ])('%j is asked about: %s', (value, isAsked) => {
    // The first caption merely echoes its value in small letters, which counts as having no
    // caption.
    const pairs = [
      { label: value.toLowerCase(), value },
      { label: 'Name', value },
    ];
    expect(selectUnlabelledValues(pairs)).toEqual(isAsked ? [value] : []);
  });

  test('get a label that was offered, or none', () => {
    const labels = labelsToOffer(undefined);
    expect(labels).toHaveLength(10);
    // "none" comes on top of the cap, so three labels make four choices.
    expect(labelsToOffer(undefined, { maxLabels: 3 })).toHaveLength(4);
    // With "none" as the only choice there is nothing to ask.
    expect(buildRoleResolutionRequest(['Asha Rao'], ['none'])).toBeNull();
    const values = ['Asha Rao', 'Mill Lane', 'Nobody'];
    const answers = [
      ['Asha Rao', 'document holder'],
      ['Mill Lane', 'none'],
      ['Mill Lane', 'None'],
      ['Mill Lane', ''],
      ['Finch', 'spouse'],
      ['Nobody', 'spouse'],
    ];
    const { entities, diagnostics } = applyRoleResolution(
      { assignments: answers.map(([value, label]) => ({ value, label })) },
      { values, labels, transcriptionText: TEXT },
    );
    // The array must match in length too, so just one of the six answers becomes an entity.
    expect(entities).toMatchObject([{ id: 'person_llm_role_1', confidence: 0.62, label: null }]);
    // Only the exact "none" counts as a refusal; "None" is a label nobody offered. Finch stands in
    // TEXT but was not asked about, and Nobody was asked about but is not in TEXT.
    expect(diagnostics).toMatchObject({
      answeredNone: 1,
      rejectedReasons: [
        'label_not_offered',
        'incomplete',
        'value_not_offered',
        'ungrounded_in_transcription',
      ],
    });
  });
});

test('a proposed role is taken where it is sure enough and fits the type', () => {
  const entity = (id: string, suggestedRole: string | null, confidence: number, metadata = {}) =>
    ({ id, type: 'person', suggestedRole, confidence, metadata, label: 'None' }) as EntityCandidate;
  // The threshold includes 0.5, so the first passes. The second fails because its roleScore of
  // 0.49 goes before its confidence of 0.9. "Unknown" is not counted as a proposal, and a person
  // cannot be a bank.
  const entities = [
    entity('person_1', ' Father ', 0.5),
    entity('person_2', 'owner', 0.9, { roleScore: 0.49 }),
    entity('person_3', 'Unknown', 0.9),
    entity('person_4', 'bank', 0.9),
  ];
  const { assignments, diagnostics } = assignRolesFromProvider(entities);
  expect(assignments).toMatchObject([{ entityId: 'person_1', role: 'parent_or_guardian', label: null }]);
  expect(diagnostics).toMatchObject({ proposed: 3, belowThreshold: 1, rejectedBySchema: 1, accepted: 1 });
  // The requested minimum of 1 is not taken over.
  expect(assignRolesFromProvider(entities, { minConfidence: 1 }).diagnostics.minConfidence).toBe(0.5);
  expect(assignRolesFromProvider([]).diagnostics.status).toBe('empty');
});

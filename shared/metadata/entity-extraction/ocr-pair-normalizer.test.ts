/*
 * Checks how label and value pairs read from a page are screened against its text and turned into
 * numbered entities or weighted signals. Screening comes first: a value must be found in some
 * reading or come from the file's own text, and a producer that echoes captions can lose all its
 * pairs. The tests share TEXT as the transcription.
 */
import { describe, expect, test } from 'vitest';
import { normalizeOcrPairs, screenOcrPairs, toLabelValueSignals } from './ocr-pair-normalizer.ts';

const TEXT = `PERMIT\nDate of Issue 12/03/2021\nName: Asha  Rao\nनाम: आशा राव\nPermit No. ४५६७८`;

test('pairs of the page become entities, numbered across their types', () => {
  // "Remarks" is refused between two accepted pairs and uses up no number, so the ids run 1, 2, 3
  // whatever the type. "1202" occurs nowhere in TEXT and is therefore ungrounded.
  const { entities, diagnostics } = normalizeOcrPairs(
    [
      { label: 'Date of Issue', value: ' 12/03/2021 ' },
      { label: 'Remarks', value: 'PERMIT' },
      { label: 'Name', value: 'आशा राव' },
      { label: 'Permit No.', value: '४५६७८', source: 'ocr_layout' },
      { label: 'Code', value: '1202' },
    ],
    TEXT,
    { includeRejectedDetail: true },
  );
  expect(
    entities.map(({ id, value, suggestedRole, confidence }) => [id, value, suggestedRole, confidence]),
  ).toEqual([
    ['date_ocr_pair_1', '12/03/2021', 'issue_date', 0.86],
    ['person_ocr_pair_2', 'आशा राव', 'document_holder', 0.86],
    ['identifier_ocr_pair_3', '४५६७८', 'reference_number', 0.88],
  ]);
  // The evidence is built from the pair's own label and value; the page prints this name behind a
  // Hindi caption.
  expect(entities[1]).toMatchObject({ evidence: 'Name: आशा राव', rootCandidateId: 'ocr_pair_person_2' });
  expect(diagnostics).toEqual({
    status: 'ok',
    source: 'ocr_field_pair_candidate',
    pairs: 5,
    accepted: 3,
    rejected: 2,
    selfReferential: 0,
    rejectedDetail: [
      { label: 'Code', value: '1202', source: 'vision_schema', reason: 'ungrounded_in_any_reader' },
      { label: 'Remarks', value: 'PERMIT', source: 'vision_schema', reason: 'label_not_mappable' },
    ],
  });
});

describe('a value that the transcription lacks', () => {
  const pair = { label: 'Policy No', value: 'PX-77' };

  test('is doubtful when only another reading has it', () => {
    const options = { secondaryTexts: ['Policy No PX-77'] };
    // An empty transcription gives the same doubt as one that lacks the value: the secondary text
    // alone keeps the pair, at 0.6.
    for (const transcription of [TEXT, '']) {
      expect(normalizeOcrPairs([pair], transcription, options).entities).toMatchObject([
        { confidence: 0.6, status: 'needs_review', metadata: { corroborated: false } },
      ]);
      expect(toLabelValueSignals([pair], transcription, options)).toMatchObject([{ confidence: 0.6 }]);
    }
  });

  test("stands when it is the file's own text, with no place to point to", () => {
    const [entity] = normalizeOcrPairs([{ ...pair, source: 'pdf_text_layer' }], TEXT).entities;
    expect(entity).toMatchObject({ confidence: 0.94, status: 'accepted' });
    // The range 0 to 0 is no position in the text; synthetic marks the quote as composed from
    // label and value.
    expect(entity?.evidenceRef).toEqual({ start: 0, end: 0, quote: 'Policy No: PX-77', synthetic: true });
  });

  test('is refused without any text to find it in', () => {
    // The status is "empty" here, while "rejected" is kept for a producer refused as a whole.
    expect(normalizeOcrPairs([pair], '').diagnostics).toMatchObject({ status: 'empty', rejected: 1 });
  });

  test('counts as printed when a line break parts it', () => {
    const { entities } = normalizeOcrPairs([{ label: 'Name', value: 'Asha Rao' }], TEXT);
    expect(entities).toMatchObject([{ value: 'Asha Rao', status: 'accepted' }]);
    expect(entities[0]?.evidenceRef.quote).toContain('Asha Rao');
  });
});

describe('a producer that repeats captions as values', () => {
  // The value repeats one half of a bilingual caption in other letter case, and still counts as an
  // echo.
  const echo = { label: 'नाम / Name', value: 'NAME' };
  const sound = { label: 'Name', value: 'Asha Rao' };

  test('is refused as a whole from half of its pairs on', () => {
    // Two of four pairs are echoes, which is exactly half and already enough; the two sound pairs
    // are lost with them.
    const pairs = [echo, sound, { label: 'जाति', value: 'जाति' }, sound];
    // After a refusal as a whole the echoes are only counted, not listed one by one.
    expect(screenOcrPairs(pairs, TEXT)).toMatchObject({
      rejectedWholesale: true,
      selfReferential: 2,
      rejected: [],
    });
    expect(normalizeOcrPairs(pairs, TEXT)).toMatchObject({
      entities: [],
      diagnostics: { status: 'rejected' },
    });
    expect(toLabelValueSignals(pairs, TEXT)).toEqual([]);
  });

  test('loses single pairs otherwise', () => {
    // One echo in three pairs is below half. Two in two are all of them, yet they are refused
    // singly, so the share alone does not decide: so few pairs do not condemn a producer.
    for (const pairs of [
      [echo, sound, sound],
      [echo, echo],
    ])
      expect(screenOcrPairs(pairs, TEXT).rejected[0]?.reason).toBe('self_referential');
    expect(screenOcrPairs([{ label: 'Name' }], TEXT).rejected[0]?.reason).toBe('empty_value');
    expect(screenOcrPairs(null, null)).toMatchObject({ kept: [], pairs: 0 });
  });
});

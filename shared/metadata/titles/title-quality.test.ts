/*
 * Checks the rules that judge a line as a possible title, and the decision whether a chosen title
 * can be trusted. The line rules give a reason for rejection, a cleaned form and a score
 * adjustment; the trust decision weighs candidates, confidence and evidence, and passes on a
 * rejection as its own reason. Reasons are compared as exact strings, so renaming one breaks these
 * tables.
 */
import { describe, expect, it } from 'vitest';
import {
  normalizeTitleCandidatePresentation,
  titleCandidateRejectionReason,
  titleCandidateScoreAdjustment,
} from './title-quality.ts';
import { resolveTitleTrustDecision, type TitleTrustContext } from './title-trust.ts';

describe('lines that are no title', () => {
  // Where several rules could fit a line, the row fixes which one answers: "Total" is a standalone
  // label, while the colon in "Total:" makes it a field row. The repeated words give a line of
  // over 200 characters.
  it.each([
    [' ', 'empty_title_candidate'],
    ['<br>', 'empty_title_candidate'],
    ['ACME Insurance, Ltd.', 'title_matches_provider'],
    ['Asha Rao', 'title_matches_owner'],
    ['Page 3', 'reader_diagnostic_title'],
    ['Notes: see overleaf', 'title_is_helper_context_row'],
    ['Here is a summary of the page', 'title_is_ocr_commentary'],
    ['Category: Tax', 'title_is_subtype_label'],
    ['Name: Asha', 'title_is_metadata_field_row'],
    ['पता / Address: 12 MG Road', 'title_is_metadata_field_row'],
    ['Total', 'title_is_standalone_field_label'],
    ['Total:', 'title_is_metadata_field_row'],
    ['FEMALE', 'title_is_personal_attribute_value'],
    ['Policy Schedule - Private Car Package Policy', 'title_is_field_label_value'],
    ['Policy Number AB12X', 'title_is_identifier_line'],
    ['Flat 12, Sector 5, Noida', 'title_looks_like_location_block'],
    [`Report ${'word '.repeat(40)}`, 'title_length_invalid'],
    ['This passport contains 32 pages', 'title_looks_like_document_boilerplate'],
    ['This Agreement is made on 5 May', 'title_looks_like_agreement_preamble'],
  ])('%s', (line, reason) => {
    // Every row gets the same names, in other case and punctuation than the lines, so the provider
    // and owner rows also prove that the comparison ignores both.
    const context = { providerName: 'Acme Insurance Ltd', ownerName: 'ASHA RAO' };
    expect(titleCandidateRejectionReason(line, context)).toBe(reason);
  });
});

it.each(['## **Policy Schedule**', 'Document Title: Lease Agreement', 'Passport', 'Birth Certificate'])(
  '%s can be a title',
  (line) => {
    // An empty string means that no rule objects. "Document Title: Lease Agreement" has the shape
    // of a field row such as "Name: Asha" and must still pass.
    expect(titleCandidateRejectionReason(line)).toBe('');
  },
);

it('presents a candidate as it would be printed', () => {
  // One line covers the list number, tags, a line break, backticks, the blank before a colon and
  // underscores.
  expect(normalizeTitleCandidatePresentation('1) <b>Lease</b>\r\n`Agreement` :  __final__')).toBe(
    'Lease Agreement: final',
  );
  // The machine-readable line of a passport uses angle brackets as filler, which must not be
  // stripped as tags.
  expect(normalizeTitleCandidatePresentation('P<UTOERIKSSON<<ANNA')).toBe('P<UTOERIKSSON<<ANNA');
});

it.each([
  ['Policy Schedule', 13],
  ['Marksheet', 8],
])('%s as its own subtype scores %i', (title, score) => {
  // Both titles equal their subtype, yet the scores differ, so the wording counts as well as the
  // match.
  expect(titleCandidateScoreAdjustment(title, { documentSubtype: title })).toBe(score);
});

describe('trust in a title', () => {
  // Three sources of the same words, one in capitals: agreement between readers must not depend on
  // case.
  const layout = { value: 'Policy Schedule', source: 'layout_heading' };
  const pdf = { value: 'POLICY SCHEDULE', source: 'pdfjs_visible_text' };
  const ocr = { value: 'Policy Schedule', source: 'native_ocr' };

  // The two surely and less surely read headings mark the bound at 0.92. Two readers count only if
  // both really read the page: a file name and earlier metadata repeat the words without being
  // evidence.
  it.each<[string, TitleTrustContext, boolean, string]>([
    ['a heading alone', { candidates: [layout] }, false, 'missing_positive_title_evidence'],
    [
      'a heading read surely',
      { candidates: [layout], confidence: 0.92 },
      true,
      'high_confidence_supported_title',
    ],
    [
      'a heading read less surely',
      { candidates: [layout], confidence: 0.91 },
      false,
      'missing_positive_title_evidence',
    ],
    [
      'two readers and the subtype',
      { candidates: [pdf, ocr], documentSubtype: 'Policy Schedule' },
      true,
      'cross_reader_profile_title',
    ],
    [
      'no second reader',
      {
        candidates: [
          { ...pdf, source: 'filename_fallback' },
          { ...pdf, source: 'trusted_metadata_v1' },
        ],
        documentSubtype: 'Policy Schedule',
      },
      false,
      'missing_positive_title_evidence',
    ],
    [
      'a printed caption',
      { candidates: [{ ...pdf, source: 'explicit_title_label' }] },
      true,
      'explicit_title_label',
    ],
    [
      'an earlier finding',
      { titleTrust: { evidence: ['explicit_title_label'] } },
      true,
      'explicit_title_label',
    ],
    [
      'a line index of null, read as the first line',
      { candidates: [{ ...ocr, lineIndex: null, score: 7 }], documentSubtype: 'Policy Schedule' },
      true,
      'layout_profile_title',
    ],
    ['a title that is the provider', { providerName: 'policy schedule' }, false, 'title_matches_provider'],
  ])('%s', (_, context, trusted, reason) => {
    expect(resolveTitleTrustDecision('Policy Schedule', context)).toMatchObject({ trusted, reason });
  });

  it('is given to whatever a person wrote, and to nothing empty', () => {
    // "Female" is rejected as a personal attribute in the table above, so this shows that a
    // person's edit comes before the line rules. The full comparison also fixes that no confidence
    // is made up where none was given.
    expect(resolveTitleTrustDecision('Female', { fieldProvenance: { userEdited: true } })).toEqual({
      trusted: true,
      evidence: ['user_edited_title'],
      reason: 'user_edited_title',
      rejectedReason: null,
      confidence: null,
    });
    expect(resolveTitleTrustDecision('')).toMatchObject({
      trusted: false,
      rejectedReason: 'empty_title_candidate',
    });
  });
});

it('judges a long line in linear time', () => {
  const started = performance.now();
  // Each line holds some 200,000 characters of a kind that can make a pattern start over at every
  // position. Quadratic work would mean billions of steps and miss the limit by far.
  for (const line of [' '.repeat(200_000), '<'.repeat(200_000), 'a '.repeat(100_000), 'अ'.repeat(200_000)]) {
    // The letter in front and the mark behind keep trimming from shortening the run, and deny a
    // match to patterns that expect the line to end with it.
    titleCandidateRejectionReason(`x${line}!`);
  }
  // The limit holds for all four lines together and is generous, so that a slow machine does not
  // fail it.
  expect(performance.now() - started).toBeLessThan(2_000);
});

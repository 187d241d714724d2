/*
 * Runs the field resolution on whole printed documents and on small hand-made extractions. The
 * fixtures go through the heuristic extraction first, so a wrong name or number there can come
 * from either stage. The hand-made cases skip that stage and show how the title gives way to the
 * file name. A further group feeds a result back in, since the resolution has to be stable on its
 * own output.
 */
import { readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { applyMetadataFieldResolution } from './field-resolution.ts';
import { extractHeuristically } from './heuristic-extraction/extract-heuristically.ts';

/**
 * A fixed day for the extraction, so that its results do not change with the day on which the
 * tests run.
 */
const TODAY = { year: 2026, month: 7, day: 1 };

describe('printed documents', () => {
  // The columns are fixture, provider, owner and identifier. A name that was not chosen is null,
  // but an absent identifier is undefined, because its value is read through optional chaining.
  it.each([
    ['us-wage-statement', 'Harborlight Coffee Roasters LLC', null, '512-48-7730'],
    ['us-visa', 'UNITED STATES OF AMERICA', 'VIKRAM RAO', '20251234560001'],
    ['us-lease', null, 'Christina Juarez', undefined],
    ['us-explanation-of-benefits', 'Blue Mesa Health Plan', 'Jordan Patel', '2026031499871'],
    ['indian-sale-deed', 'Sub Registrar Office, Noida', 'Imran Qureshi and Sana Qureshi', '4471/2024'],
    ['indian-marriage-certificate', 'GOVERNMENT OF KERALA', 'Thomas Kurian and Anju Mathew', '221/2019'],
    ['indian-payslip', 'Vistara Analytics Private Limited', 'Harish Iyer', 'VA1182'],
    ['german-electricity-invoice', 'Stadtwerke Lindenau GmbH', null, 'SW-2026-004417'],
    ['british-solicitors-letter', 'Hill & Marsh Solicitors', 'Fiona Drummond', 'HM/4471'],
  ])('%s', (name, providerName, ownerName, identifier) => {
    const resolved = resolve(name);
    expect([resolved.providerName, resolved.ownerName, resolved.primaryIdentifier?.value]).toEqual([
      providerName,
      ownerName,
      identifier,
    ]);
  });

  it.each([
    'us-visa',
    'indian-sale-deed',
    'british-bank-statement',
    'british-solicitors-letter',
    'japanese-payslip',
  ])('chooses alike when it reads its own result of %s again', (name) => {
    const resolved = resolve(name);
    // The second pass gets the same file name as the first, so a difference can come only from
    // reading the resolved fields as input.
    const again = applyMetadataFieldResolution(resolved, fileOf(name));
    expect(choicesOf(again)).toEqual(choicesOf(resolved));
  });
});

describe('applyMetadataFieldResolution', () => {
  it('copes with an extraction that holds nothing', () => {
    expect(applyMetadataFieldResolution({})).toMatchObject({
      documentTitle: null,
      documentTitleConfidence: 0,
      documentTitleTrust: { trusted: false, reason: 'missing_positive_title_evidence', confidence: null },
      ownerName: null,
      primaryIdentifier: null,
      dateDecision: { status: 'accepted' },
      metadataResolution: { version: 'v2', title: { status: 'missing', reviewRequired: true } },
      canonicalPromotionPolicy: { version: 'v1', unsafePromotions: [] },
    });
  });

  it('replaces a title that nothing supports by the file name, and keeps it at hand', () => {
    const extraction = { documentTitle: 'Notice about the rent', documentTitleSource: 'visible_text' };
    // With no file name there is nothing to fall back on, so even an unsupported title stays.
    expect(applyMetadataFieldResolution(extraction).documentTitle).toBe('Notice about the rent');
    // The extension goes whatever its case, and both the underscore and the hyphen become spaces.
    expect(applyMetadataFieldResolution(extraction, { originalName: 'Rent_letter-May.PDF' })).toMatchObject({
      documentTitle: 'Rent letter May',
      documentTitleConfidence: 0.38,
      replacedTitle: 'Notice about the rent',
      replacedTitleSource: 'visible_text',
      metadataResolution: {
        title: {
          status: 'estimated',
          reason: 'low_confidence_title_filename_fallback',
          alternates: [{ value: 'Notice about the rent' }],
        },
      },
    });
  });

  it('counts no file name as a replaced title', () => {
    // The title already came from a file name, so nothing is lost by the fallback and no alternate
    // is kept.
    const extraction = { documentTitle: 'Rent letter', documentTitleSource: 'filename_fallback' };
    expect(applyMetadataFieldResolution(extraction, { originalName: 'Rent_letter.pdf' })).toMatchObject({
      documentTitle: 'Rent letter',
      replacedTitle: null,
      metadataResolution: { title: { reason: 'filename_fallback', alternates: [] } },
    });
  });
});

function resolve(name: string) {
  // The path is relative to the working directory, so the tests must be started from the folder
  // that holds "tests".
  const text = readFileSync(`tests/fixtures/printed-documents/${name}.txt`, 'utf8');
  const extraction = extractHeuristically(text, { today: TODAY, ...fileOf(name) });
  return applyMetadataFieldResolution({ ...extraction, source: 'heuristic' }, fileOf(name));
}

/**
 * Only the chosen values and decisions are compared. Title confidence and the resolution record
 * are left out, so a change in those alone does not fail the test.
 */
function choicesOf(resolved: ReturnType<typeof resolve>) {
  const { documentTitle, documentSubtype, providerName, amount, currency } = resolved;
  const { primaryIdentifier, ownerDecision, dateDecision } = resolved;
  const names = { documentTitle, documentSubtype, providerName, amount, currency };
  return { ...names, primaryIdentifier, ownerDecision, dateDecision };
}

function fileOf(name: string) {
  return { originalName: `${name}.pdf` };
}

/*
 * Pins down the kit's decisions by calling its functions with plain values, without a network or a
 * host app. The constants and builders at the top describe one valid reading, and the cases on
 * readings and answers override single members of it, so each shows just what makes the
 * difference. Validation cases compare the complete list of errors, wording and order included, so
 * a reworded message in the validator has to be changed here too.
 */
import { expect, test } from 'vitest';
import { assertResult, foundAnything } from './answer.ts';
import { containsNormalized, fieldQualityOf, validateExtractionResult } from './contract.ts';
import { errorFromResponse } from './errors.ts';
import { CLOUD_AI_NOTICE, noticeFromCapabilities } from './notice.ts';
import { finalAnswer, refusalWait } from './refusals.ts';
import { regionDateOrder, regionFor } from './region.ts';
import { cachedToken, tokenLifetimeSeconds } from './tokens.ts';

/**
 * The line break and the full-width digit are deliberate: the quote below matches only once
 * compatibility forms, runs of white space and case are evened out.
 */
const TEXT = 'Issued on\n １ May';
const evidence = [{ quote: 'issued  on 1 may' }];
const field = { fieldId: 'issue_date', label: 'Issued', value: '1 May', evidence };
/**
 * Overrides are spread last, so they replace a valid member or add an unsupported one such as
 * `extra`.
 */
const written = (members: object) => ({
  transcription: TEXT,
  fields: [field],
  warnings: [],
  reviewRequired: false,
  ...members,
});
const withField = (members: object) => written({ fields: [{ ...field, ...members }] });
/**
 * The default quote fills exactly 0 to 6 of the text; the bounds are `unknown` so that null can be
 * tried.
 */
const span = (start: unknown, end: unknown, quote = 'Issued') =>
  withField({ evidence: [{ quote, start, end }] });

// A list over its limit gives one error and its entries are not looked into, which is why empty
// objects suffice as filler. Missing identifiers are not duplicates of each other. `issued` at 0
// to 6 is grounded as a quote yet fails as a span, because spans match to the letter.
test.each<[unknown, string[]]>([
  [written({}), []],
  [[], ['result must be an object']],
  [
    written({ fields: Array.from({ length: 201 }, () => ({})), extra: 1 }),
    ['result contains unsupported properties: extra', 'fields must be an array of at most 200 entries'],
  ],
  [written({ fields: [field, field] }), ['field identifiers must be unique']],
  [
    written({ fields: [0, 1].map(() => ({ ...field, fieldId: undefined })) }),
    ['fields[0].fieldId is invalid', 'fields[1].fieldId is invalid'],
  ],
  [withField({ evidence: Array.from({ length: 11 }, () => ({})) }), ['fields[0].evidence is required']],
  [
    withField({ evidence: [{ quote: 'expired' }, { quote: ' ' }] }),
    ['fields[0].evidence[0] is not grounded in transcription', 'fields[0].evidence[1] is invalid'],
  ],
  [span(0, 6), []],
  [span(TEXT.length - 3, TEXT.length, 'May'), []],
  ...[span(0, 6, 'issued'), span(3, 3), span(-1, 5), span(0, 99), span(0, null)].map(
    (value): [unknown, string[]] => [value, ['fields[0].evidence[0] span is invalid']],
  ),
])('what the model wrote is checked: %#', (value, errors) => {
  expect(validateExtractionResult(value)).toEqual({ ok: errors.length === 0, errors });
});

test('an answer is trusted only when every field is grounded in it', () => {
  const validation = { grounded: true, source: 'cloud_ai' };
  // An answer carries its transcription as an object, unlike the model's string; putting the
  // string back is one of the bad cases.
  const answer = (members: object, ofField: object = {}) => ({
    ...written({ fields: [{ ...field, validation, ...ofField }] }),
    requestId: 'r',
    page: 1,
    transcription: { text: TEXT },
    processedAt: 'now',
    ...members,
  });
  // A field marked as grounded passes with no quotes here, while the check of the model's own
  // output demands at least one.
  expect(assertResult(answer({}, { evidence: [] })).page).toBe(1);
  for (const bad of [
    answer({ pageCount: 0 }),
    answer({ transcription: TEXT }),
    answer({}, { validation: { source: 'cloud_ai' } }),
    answer({}, { validation: { ...validation, source: 'other' } }),
    answer({}, { evidence: [{ quote: 'expired' }] }),
    null,
  ])
    expect(() => assertResult(bad)).toThrow('Cloud extraction result is invalid.');
  expect([0, ' ', null].map((value) => foundAnything({ fields: [{ value }] as never }))).toEqual([
    true,
    false,
    false,
  ]);
  // Holds only with lower-casing that ignores the device's language, and with the ligature split
  // into f and i.
  expect(containsNormalized('ISTANBUL ﬁle', 'istanbul file')).toBe(true);
});

test('how sure the service is counts only when it can be believed', () => {
  const of = (confidence: unknown, status: string) => fieldQualityOf({ validation: { confidence, status } });
  expect(of(1, 'accepted')).toEqual({ confidence: 1, status: 'accepted' });
  expect([of(1.2, 'accepted'), of(1, 'sure'), of(undefined, 'accepted'), of(null, 'accepted')]).toEqual(
    Array.from({ length: 4 }),
  );
});

// Without a wait from the service, the code and reason choose five minutes or an hour. A wait of
// 600 seconds is not yet long, 661 is, and 90 days are cut to 32.
test.each([
  [{ code: 'RATE_LIMITED' }, 300_000, false],
  [{ code: 'RATE_LIMITED', retryAfterSeconds: 3600 }, 3_600_000, true],
  [{ code: 'PROVIDER_UNAVAILABLE', reason: 'provider_allowance_used' }, 3_600_000, true],
  [{ code: 'PROVIDER_UNAVAILABLE', reason: 'other' }, 300_000, false],
  [{ code: 'UNAUTHORIZED' }, 3_600_000, true],
  [{ code: 'DEADLINE_EXCEEDED', retryAfterSeconds: 600 }, 600_000, false],
  [{ code: 'DEADLINE_EXCEEDED', retryAfterSeconds: 661 }, 661_000, true],
  [{ code: 'RATE_LIMITED', retryAfterSeconds: 90 * 86_400 }, 2_764_800_000, true],
])('%j waits %i ms', (error, waitMs, long) => {
  expect(refusalWait(error)).toEqual({ waitMs, long });
});

test('other failures are no refusals, and some answers are final', () => {
  // `constructor` is a name that every plain object inherits, so a careless table lookup by code
  // would find something.
  const codes = ['OUTPUT_INVALID', 'ABORTED', 'CONSENT_REQUIRED', 'constructor'];
  expect(codes.map((code) => refusalWait({ code }))).toEqual(Array.from({ length: 4 }));
  expect(['CONTENT_REJECTED', 'CONTENT_TOO_LARGE', 'RATE_LIMITED'].map(finalAnswer)).toEqual([
    'unsupported',
    'too_large',
    undefined,
  ]);
});

test('a refusal is told as far as the service tells it', () => {
  const refusal = (retryAfter: string, body: unknown) =>
    errorFromResponse({ headers: new Headers({ 'retry-after': retryAfter }) }, body, 'Failed.');
  // Only leading digits count as seconds, so a date gives null; the string 'true' is not true; a
  // reason beside the error is still found.
  expect(
    refusal('Fri, 01 Jan 2027 00:00:00 GMT', { error: { retryable: 'true' }, reason: 'r' }),
  ).toMatchObject({
    code: 'CLOUD_AI_FAILED',
    message: 'Failed.',
    retryable: false,
    retryAfterSeconds: null,
    reason: 'r',
  });
  expect(refusal('120', null).retryAfterSeconds).toBe(120);
});

test('where the documents come from decides how figures are read', () => {
  const regions = [
    { chosen: ' in ', locale: 'en-US' },
    { chosen: 'IND', locale: 'zh-Hant-TW' },
    { locale: 'es-419' },
  ];
  expect(regions.map(regionFor)).toEqual(['IN', 'TW', '']);
  // The `ca` after `-u-` is a calendar key, not Canada.
  expect(['en_US', 'en', 'en-u-ca-gregory'].map((locale) => regionFor({ locale }))).toEqual(['US', '', '']);
  expect(['gb', 'PH', ''].map(regionDateOrder)).toEqual(['day-first', 'month-first', undefined]);
});

test('a token is timed by the device', () => {
  // The subject encodes to a slash, so decoding must undo the URL-safe alphabet and cope without
  // padding.
  const claims = btoa(JSON.stringify({ iat: 1000, exp: 1900, sub: '?>?' })).replaceAll('=', '');
  const token = `a.${claims.replaceAll('+', '-').replaceAll('/', '_')}.b`;
  const answers = [{ expiresIn: 900, token: 'x' }, { token }, { expiresIn: 0, token: 'x' }];
  // The second lifetime is 1900 − 1000 from the token's own claims, so the device's clock need not
  // agree with the service's.
  expect(answers.map(tokenLifetimeSeconds)).toEqual([900, 900, undefined]);
  // 900 seconds from 5 ms end at 900,005; the token stops being fresh 30 seconds earlier.
  expect(cachedToken('x', 900, 5).freshUntil).toBe(870_005);
});

test('a person sees the notice that the service asks for, or none', () => {
  const notice = { version: '2027', title: 'Title', body: 'Body' };
  expect(noticeFromCapabilities({ noticeVersion: '2027', notice })).toEqual(notice);
  expect(noticeFromCapabilities({ noticeVersion: CLOUD_AI_NOTICE.version })).toBe(CLOUD_AI_NOTICE);
  // Refused are an unknown version without its text, a text whose own version differs from the one
  // asked for, and a title of 161 characters.
  for (const refused of [
    { noticeVersion: '2027' },
    { noticeVersion: CLOUD_AI_NOTICE.version, notice },
    { noticeVersion: '2027', notice: { ...notice, title: 'a'.repeat(161) } },
  ])
    expect(() => noticeFromCapabilities(refused)).toThrow('Cloud reading notice is unavailable.');
});

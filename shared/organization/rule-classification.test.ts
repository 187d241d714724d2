/*
 * Runs whole documents through the rule classifier and checks where they land, and whether they
 * are filed or only proposed. The same results are then fed to the functions that lay a person's
 * decisions on top. The action views, the catalogue lookup and the keyword counter are tested
 * directly beside that. All cases share one fixed moment and an empty list of action views, so the
 * expected slugs depend neither on the day of the run nor on dates in the documents.
 */
import { expect, test } from 'vitest';
import { TIER } from '../sync/metadata-tier.ts';
import { computeActionSlugs } from './action-collections.ts';
import { schemaCategoryFor } from './catalogue-category.ts';
import { CATEGORIES, CATEGORY_KEYWORDS } from './category-keywords.ts';
import type { ClassifiedDocument } from './classified-document.ts';
import { createKeywordCounter } from './keyword-counter.ts';
import { applyPersonsFilings, applyUserLabelDecision } from './persons-decisions.ts';
import { classifyByRules } from './rule-classification.ts';

/**
 * Months count from zero, so this is noon on 31 January 2026, local time. The expiry dates and
 * import times further down are reckoned from it.
 */
const now = new Date(2026, 0, 31, 12);
/**
 * An empty list isn't nullish, so classifyByRules takes it as given and doesn't work out the
 * action views. That leaves only the places of the category in membershipSlugs.
 */
const classify = (document: ClassifiedDocument) => classifyByRules(document, { now, actionSlugs: [] });

/**
 * Type, provider, text, dates and confidence all agree here. The tests of a person's decisions
 * start from it as the case that is already filed.
 */
const POLICY: ClassifiedDocument = {
  docType: 'Insurance',
  providerName: 'Northern Insurance',
  rawText: `insurance policy claim premium coverage insurer insured deductible ${'x'.repeat(80)}`,
  issueDate: '2025-01-01',
  expiryDate: '2027-01-01',
  extractionConfidence: 0.9,
};

/**
 * The head stands apart from the body by an empty line, as a heading would. The filler adds length
 * but no words, and since it never has two small letters together, it doesn't count as a sentence
 * either.
 */
const letter = (head: string, text: string) => `${head}\n\n${text}\n${'x '.repeat(60)}`;

const MENTIONED = { documentSubtype: { status: 'needs_review' } };
/**
 * The subtype and the profile contradict each other on purpose. Which one wins depends on the
 * field quality and provenance that a case adds.
 */
const REPAIR: ClassifiedDocument = {
  docType: 'Other',
  documentSubtype: 'Prescription',
  rawText: 'Brakes of the car',
  metadataCore: { documentProfile: { id: 'vehicle_record', confidence: 0.7 } },
};

test('a document that everything speaks for is filed, one known by its name is proposed, a few words say nothing', () => {
  expect(classify(POLICY)).toMatchObject({
    category: 'insurance',
    autoAccepted: true,
    membershipSlugs: ['insurance'],
    label: { labelKey: 'insurance', status: 'accepted' },
    reason: { decisionSummary: 'Auto-filed as Insurance because docType matches insurance.' },
  });
  // The 0.72 doesn't come from the weighted sum. A catalogue match gives a rule score of 0.58, so
  // even full metadata would reach only 0.7 * 0.58 + 0.18 + 0.12 * 0.5 = 0.646. The figure is set
  // when the category is chosen.
  expect(classify({ documentSubtype: 'PAN Card', extractionConfidence: 0.5 })).toMatchObject({
    finalConfidence: 0.72,
    membershipSlugs: ['needs-review', 'identity'],
    label: { labelName: 'Identity', status: 'suggested' },
    reason: {
      decisionSummary:
        'Suggested Identity for review because catalogue: "PAN Card" is a Identity document. Missing signals: document type, provider, readable text, extraction confidence.',
    },
  });
  // The single hit is still reported in the reason although the category falls back to "other",
  // because the matched rules are taken from the best candidate before the threshold discards it.
  const payslip = classify({ docType: 'Other', rawText: 'March payslip, gross' });
  expect(payslip).toMatchObject({
    category: 'other',
    membershipSlugs: ['other', 'unclassified'],
    reason: { matchedRules: ['text keyword hits (1)'] },
  });
  // toMatchObject ignores properties that it isn't told of, so the absence of a label needs a
  // check of its own.
  expect(payslip.label).toBeUndefined();
});

test.each([
  ['PAN Card', 'identity', 'profileId'],
  ['Birth Certificate', 'legal', 'profileId'],
  ['Bank Statement', 'finance', 'profileId'],
  ['No Such Paper', undefined, undefined],
  [' ', undefined, undefined],
])('the catalogue files "%s" under %s', (documentSubtype, category, via) => {
  const found = schemaCategoryFor({ documentSubtype });
  expect([found?.category, found?.via]).toEqual([category, via]);
});

// The last two rows are disputed: the catalogue knows the subtype, but it doesn't go with the
// type. Such a paper lies among the unclassified until someone answers, while the rows above
// already lie in their proposed category.
test.each([
  ['', 'Passport', ['needs-review', 'identity']],
  ['', 'Visa', ['needs-review', 'travel']],
  ['Other', 'Utility Bill', ['needs-review', 'utilities']],
  ['Other', 'Driver License', ['needs-review', 'other', 'unclassified']],
  ['Medical', 'Driver License', ['needs-review', 'other', 'unclassified']],
])('read as %s, a "%s" lies in %j', (docType, documentSubtype, slugs) => {
  const { membershipSlugs, label } = classify({ docType, documentSubtype });
  expect(membershipSlugs).toEqual(slugs);
  // This holds for the disputed rows too: the category is withheld from the slugs, not from the
  // label.
  expect(label?.status).toBe('suggested');
});

// Each row names the category and whether the paper is filed at once. The two repairs differ in
// who vouches for the subtype: with the status "needs_review" alone it is ignored and the family
// decides, while with a user's provenance it counts again. The second repair replaces metadataCore
// whole, so it has no profile left to argue for a vehicle.
test.each<[string, ClassifiedDocument, string, 'filed' | 'proposed']>([
  ['a passport', { docType: 'Identity', documentSubtype: 'Passport' }, 'identity', 'filed'],
  [
    'a till receipt',
    { docType: 'Other', documentSubtype: 'Receipt', rawText: 'Milk 1.20 GST 0.12' },
    'receipts',
    'filed',
  ],
  ['a tax invoice', { docType: 'Other', documentSubtype: 'Tax Invoice' }, 'receipts', 'filed'],
  ['a hospital bill', { docType: 'Medical', documentSubtype: 'Medical Bill' }, 'medical', 'filed'],
  [
    'an invoice for electricity',
    { documentSubtype: 'Invoice', rawText: 'Electricity, March' },
    'utilities',
    'filed',
  ],
  [
    'a letter full of words of a court',
    { rawText: 'court lawyer notary contract affidavit' },
    'legal',
    'filed',
  ],
  [
    'a letter under a heading that nobody listed',
    {
      rawText: letter(
        'You are all set!',
        'Your tenancy ends. Landlord and letting agent meet you for the keys.',
      ),
    },
    'property',
    'filed',
  ],
  [
    'a passport that is named on a ticket',
    { docType: 'Identity', documentSubtype: 'Passport', rawText: 'flight airline boarding itinerary hotel' },
    'identity',
    'proposed',
  ],
  [
    'a form without a name that was read as one of a family',
    {
      docType: 'Other',
      metadataCore: { documentProfile: { id: 'vehicle_record', confidence: 0.95 } },
      rawText: 'Odometer 12 400',
    },
    'vehicle',
    'filed',
  ],
  [
    'a repair that only speaks of a prescription',
    { ...REPAIR, metadataCore: { ...REPAIR.metadataCore, fieldQuality: MENTIONED } },
    'vehicle',
    'proposed',
  ],
  [
    'the same when a person said that it is one',
    {
      ...REPAIR,
      docType: 'Medical',
      metadataCore: { fieldQuality: MENTIONED, fieldProvenance: { documentSubtype: { tier: TIER.USER } } },
    },
    'medical',
    'filed',
  ],
  [
    'a paper that says in its head what it is, though it was read as another',
    {
      metadataCore: { documentProfile: { id: 'loan_credit_record', confidence: 0.9 } },
      rawText: letter(
        'Completion statement',
        'Purchase of the property. The lender paid its part of the loan.',
      ),
    },
    'property',
    'filed',
  ],
  [
    'one that was read as of a family, and whose head names two others',
    {
      metadataCore: { documentProfile: { id: 'property_record', confidence: 0.95 } },
      rawText: letter('Tax return\nBoarding pass', 'The lease of the flat. Gate 4.'),
    },
    'tax',
    'proposed',
  ],
  [
    'an invoice whose small print speaks of policies',
    {
      documentSubtype: 'Invoice',
      rawText: letter('INVOICE', 'Insured? Bring the policy and we shall fill in the claim for you.'),
    },
    'receipts',
    'filed',
  ],
])('%s', (_, document, category, how) => {
  const judged = classify(document);
  // A document left in "other" would also read as "proposed" here, so that word means something
  // only together with the category.
  expect([judged.category, judged.autoAccepted ? 'filed' : 'proposed']).toEqual([category, how]);
});

// The rows sit on the edges. 2 March is 30 days after the fixed date and 1 May is 90, and both
// still belong to the nearer view; a day later they don't. A date long past counts as expiring,
// and a near renewal counts although the expiry is years away. An import exactly 30 days old is
// still recent, one millisecond more is not.
test.each([
  [{ expiryDate: '2020-01-01' }, ['expiring-30']],
  [{ expiryDate: '2026-03-02' }, ['expiring-30']],
  [{ expiryDate: '2026-03-03' }, ['expiring-90']],
  [{ expiryDate: '2026-05-01' }, ['expiring-90']],
  [{ expiryDate: '2026-05-02' }, []],
  [{ expiryDate: '2030-01-01', renewalDate: '2026-02-01' }, ['expiring-30']],
  [{ originalName: 'passport.pdf' }, ['missing-expiry']],
  [{ originalName: 'passport.pdf', documentSubtype: 'Passport' }, ['missing-expiry']],
  [{ documentSubtype: 'Payslip', rawText: 'Health insurance 12.40' }, []],
  [{ documentSubtype: 'Marriage Certificate', rawText: 'Registration district Leeds' }, []],
  [{ originalName: 'menu.pdf', reviewRequired: true }, ['metadata-review']],
  [{ importedAt: new Date(now.getTime() - 30 * 86_400_000).toISOString() }, ['recently-added']],
  [{ importedAt: new Date(now.getTime() - 30 * 86_400_000 - 1).toISOString() }, []],
])('%j is shown in %j', (document, slugs) => {
  expect(computeActionSlugs(document, { now })).toEqual(slugs);
  // The second run adds only the duplicate check, whose slug must come last and leave the others
  // as they were.
  expect(computeActionSlugs(document, { now, isDuplicate: () => true })).toEqual([...slugs, 'duplicates']);
});

// The heads alone can't decide: the same "Care plan" covers a washing machine and a patient. Only
// the body tells them apart, and where it doesn't support the name, the paper stays in "other".
test.each([
  ['Care plan', 'Washing machine, five years of repairs by our engineer', 'other'],
  ['Care plan', 'Mrs Marlow walks with a frame. The nurse calls in the morning', 'medical'],
  ['Lab report', 'Water of the well at Mill Farm: nitrate 21 mg/l, lead 0.002 mg/l', 'other'],
  ['Boarding card', 'The cat Momo, pen 12, from 3 to 17 August', 'other'],
  ['Laboratory report\nSample: private borehole', 'Nitrate 21 mg/l. We recommend a filter', 'other'],
  [
    'Little Oaks Nursery\nFees statement',
    'Sessions in the coming month: 12. Amount payable: £433.00',
    'education',
  ],
])(
  'a name that other things bear too files a paper only with more of its kind: %s, %s',
  (head, text, category) => {
    expect(classify({ rawText: letter(head, text) }).category).toBe(category);
  },
);

test("a person's verdict on the category stands above the rules", () => {
  const decide = (document: ClassifiedDocument, status: string, labelKey: string) =>
    applyUserLabelDecision(classify(document), { status, labelKey, labelName: labelKey });
  const card = { documentSubtype: 'PAN Card' };
  // Accepting adds the chosen label and clears the proposal and the places for unfiled papers. It
  // doesn't remove the category that the rules found, so both remain.
  expect(decide(POLICY, 'accepted', 'tax').membershipSlugs).toEqual(['insurance', 'tax']);
  expect(decide(POLICY, 'accepted', 'tax').label).toBeUndefined();
  expect(decide(card, 'rejected', 'identity')).toMatchObject({ membershipSlugs: ['other', 'unclassified'] });
  // Rejecting a label that the rules never proposed takes away no category, so identity and its
  // label stay. The places for unfiled papers are added all the same, and "needs-review" goes.
  expect(decide(card, 'rejected', 'tax')).toMatchObject({
    membershipSlugs: ['identity', 'other', 'unclassified'],
    label: { labelKey: 'identity' },
  });
});

test('what a person declined is neither filed nor proposed, and what they filed has its place', () => {
  // The declined slug is the label's own, so the label is dropped and the document first falls
  // back to the places for unfiled papers. Once the person has filed it somewhere, those go as
  // well. The result is then empty, because filed slugs are only used for removal and aren't added
  // here.
  const filed = (...filedSlugs: readonly string[]) =>
    applyPersonsFilings(classify(POLICY), { declinedSlugs: ['insurance'], filedSlugs });
  expect(filed().membershipSlugs).toEqual(['other', 'unclassified']);
  expect(filed().label).toBeUndefined();
  expect(filed('my-car').membershipSlugs).toEqual([]);
});

// The plain search with includes serves as the reference for createKeywordCounter. The classifier
// itself counts with createWordCounter, which this test doesn't touch.
test('keywords are found in one pass as each would be alone, inside words too', () => {
  const lists = CATEGORIES.map((category) => CATEGORY_KEYWORDS[category]);
  const count = createKeywordCounter(lists);
  const words = lists.flat();
  for (let start = 0; start < words.length; start += 7) {
    // Five keywords are run together without spaces so that matches overlap and cross their
    // borders. The letter outside ASCII comes first, and one further keyword lacks its first
    // letter, so a near miss is tried as well.
    const text = `é${words.slice(start, start + 5).join('')}s ${words[(start * 31) % words.length]?.slice(1)} driving`;
    // A keyword counts once however often it occurs, and each list stops at 8, the same limit that
    // is passed to the counter.
    const expected = lists.map((list) => Math.min(8, list.filter((word) => text.includes(word)).length));
    expect(count(text, 8)).toEqual(expected);
  }
});

import { expect, test } from 'vitest';
import { buildDocumentFacts } from './document-facts.ts';

const TEXT = `NORTHGATE MUTUAL
Home Insurance Policy
Full Name: Anna Berg
Policyholder: anna berg
Call our helpline on 0800 555 0100 or write to help@northgate.example
Pay by 1 March 2027`;

function factsOf(extraction: object, rawText = TEXT) {
  return buildDocumentFacts({ rawText, extraction, originalName: 'policy.pdf' });
}
const keyed = (extraction: object, rawText = TEXT) =>
  Object.fromEntries(factsOf(extraction, rawText).map((fact) => [fact.factKey, fact]));

test('a value is stated once, by whoever read it first, with its line as evidence', () => {
  const facts = keyed({ ownerName: 'Anna Berg', source: 'heuristic', confidence: 0.9 });
  expect(facts.owner_name).toMatchObject({
    value: 'Anna Berg',
    source: 'heuristic',
    confidence: 0.9,
    evidenceQuote: 'Full Name: Anna Berg',
  });
  expect(facts.person_name?.source).toBe('labeled_text_signal');
  expect(facts.phone?.value).toBe('0800 555 0100');
  expect(facts.email?.value).toBe('help@northgate.example');
  expect(facts.action_required).toMatchObject({ value: 'Pay by 1 March 2027', status: 'needs_review' });
});

test.each([
  ['Patient Name: José García', 'owner_name', 'José García'],
  // The next field of the same line is no part of a name.
  ['Patient Name: Anna Meier Date of Birth: 12/03/1980', 'owner_name', 'Anna Meier'],
  ['Employee Name: Anna Meier Position: Engineer', 'person_name', undefined],
  ['Bill To: Date Sep 24, 2019', 'owner_name', undefined],
  ['Email Address: mbrown4664646', 'address', undefined],
  ['Previous address: 14 Canal Court, Leeds LS9 8AA', 'address', undefined],
  ['  Old details  New details\nPhone  01332 555 010  01332 555 099', 'phone', '01332 555 099'],
  ['If you pay by instalments, we may take 3 payments', 'action_required', undefined],
  ['Policy Holder: अनिता शर्मा', 'owner_name', 'अनिता शर्मा'],
  ['Issued by: Stadtwerke München', 'issuer', 'Stadtwerke München'],
  ['Bank - Stadtwerke München', 'issuer', 'Stadtwerke München'],
  ['UniCredit Bank - HypoVereinsbank, 60003 Frankfurt', 'issuer', undefined],
  ['7 Oct NEFT-HDFC BANK-HOME LOAN EMI 18,500.00', 'issuer', undefined],
  ['Mobile: +49 89 1234 5678', 'phone', '+49 89 1234 5678'],
  ['Phone: (632) 735-1027', 'phone', '(632) 735-1027'],
  ['Tel 01632 960 417  (8.30 - 16.30 Mon-Fri)', 'phone', '01632 960 417'],
  ['Bill payment COOP MOBILE 78.80 1,523.64', 'phone', undefined],
  ['Week 47 (17.11. - 21.11.2025), to be agreed by phone', 'phone', undefined],
  ['Phone our automated line on 0800 555 0100', 'phone', undefined],
])('%s', (line, key, value) => {
  expect(keyed({}, line)[key]?.value).toBe(value);
});

test('whose a paper is and who issued it, no caption knows better than their fields', () => {
  const lease = 'Landlord: Julia Child\nTenant: Peter Sellers\nBank: Lloyds Bank PLC';
  const told = (extraction: object) =>
    factsOf(extraction, lease)
      .filter(({ factKey }) => /^(?:owner_name|issuer)$/.test(factKey))
      .map(({ value, status }) => `${value}: ${status}`);
  expect(told({ ownerName: 'Mr Peter Sellers', providerName: null })).toEqual([
    'Mr Peter Sellers: extracted',
    'Peter Sellers: extracted',
    'Lloyds Bank PLC: needs_review',
  ]);
});

test('a heading is no place', () => {
  const place = { factKey: 'property_location', label: 'Property', category: 'property' };
  const entityFacts = ['7. USE OF PREMISES', '12 Mill Lane, Pune 411001'].map((value) => ({
    ...place,
    value,
  }));
  expect(keyed({ entityFacts }, '').property_location?.value).toBe('12 Mill Lane, Pune 411001');
  expect(factsOf({ entityFacts }, '').filter(({ category }) => category === 'property')).toHaveLength(1);
});

test('an amount of 0 is one, and an absent one is none', () => {
  expect(keyed({ amount: 0, currency: 'eur' }).primary_amount?.value).toBe('0 EUR');
  expect(keyed({ amount: '' }).primary_amount).toBeUndefined();
  expect(keyed({ amount: null }).primary_amount).toBeUndefined();
});

test('what a form prints as a value names no fact', () => {
  const facts = factsOf({
    llmImportantFacts: [
      { label: 'Female', value: 'Anna Berg' },
      { label: 'Gender', value: 'Female' },
      { label: 'Bank', value: 'ACME Ltd |' },
      { label: 'Fee', value: '-' },
    ],
  });
  const stated = facts.filter(({ source }) => source === 'local_ai_important_fact');
  expect(stated.map(({ label, value }) => [label, value])).toEqual([
    ['Gender', 'Female'],
    ['Bank', 'ACME Ltd'],
  ]);
});

test('captioned values stand alone when nothing else was understood', () => {
  const facts = factsOf({
    fallbackMode: 'key_value_only',
    labelValueSignals: [{ normalizedLabel: 'meter reading', label: 'Meter Reading', value: '4711' }],
  }).filter(({ category }) => category !== 'classification');
  expect(facts.map(({ factKey }) => factKey)).toEqual(['kv_meter_reading', 'source_file_name']);
});

test('entities of the document agree with a fact or contradict it', () => {
  const judged = (type?: string) =>
    keyed({
      ownerName: 'Anna Berg',
      entityEnrichment: { entities: type ? [{ value: 'ANNA BERG', type }] : [] },
    }).owner_name?.entityCorroboration;
  expect([judged('person'), judged('organization'), judged()]).toEqual(['agrees', 'conflicts', 'unknown']);
});

test('identifiers come first, and no more than sixty facts are kept', () => {
  const items = Array.from({ length: 70 }, (_, index) => ({
    key: `number_${index}`,
    label: 'Number',
    value: `A-${index}`,
    confidence: index / 100,
  }));
  const facts = factsOf({ identifierDecision: { items }, docType: 'Insurance' });
  expect(facts).toHaveLength(60);
  expect(facts[0]).toMatchObject({ factKey: 'number_69', category: 'identifier' });
});

test('any input gives a list', () => {
  expect(factsOf({ documentTitle: '|'.repeat(200_000) + 'x', ownerName: '('.repeat(200_000) })).not.toEqual(
    [],
  );
  expect(
    buildDocumentFacts({ extraction: { partyDecision: 3, dateDecision: [], entityFacts: 'x' } as object }),
  ).toEqual([]);
});

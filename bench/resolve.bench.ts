/*
 * Measures what resolving the metadata of 10,000 documents costs beside parsing the JSON from
 * which their records come. The records are made once from their seeds and kept both as text and
 * as parsed objects, so that each side is timed on its own input. The ratio is taken between the
 * fastest rounds of each.
 */
import { resolveDocumentMetadata } from '@korvano/main/domain/resolved-metadata.ts';
import type { BenchResult } from './bench-result.ts';

const DOCUMENTS = 10_000;
const ROUNDS = 7;

/** A search resolves every document of the vault, so that must cost little beside reading the stored records at all. */
export async function run(): Promise<BenchResult[]> {
  const stored = Array.from({ length: DOCUMENTS }, (_, seed) => JSON.stringify(recordsOf(seed)));
  // Parsed ahead of the clock, so that resolving is not charged for it. All rounds resolve these
  // same objects.
  const records = stored.map((text) => JSON.parse(text) as object);
  const parsing = fastest(() => stored.map((text) => JSON.parse(text)));
  const resolving = fastest(() => records.map(resolveDocumentMetadata));
  return [
    {
      name: 'resolve the metadata of a document / parse the JSON of what is read for it',
      ratio: resolving / parsing,
      limit: 3,
      note: `${((resolving / DOCUMENTS) * 1000).toFixed(1)} µs a document`,
    },
  ];
}

function fastest(work: () => readonly unknown[]): number {
  // The fastest of seven rounds counts, which leaves out the early ones, when the engine is still
  // compiling, and those that something else disturbed.
  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return Math.min(...times);
}

/** The members that are read, and no others: whole records are twenty times as long. */
function recordsOf(seed: number): object {
  // Seed 10 with offset 2 gives 2021-03-12. The month stays between 01 and 09 and the day between
  // 10 and 19, so the date is valid for any seed and offset.
  const day = (offset: number) => `20${20 + (seed % 9)}-0${1 + (offset % 9)}-1${offset % 10}`;
  const date = (offset: number) => ({
    status: 'accepted',
    value: day(offset),
    confidence: 0.9,
    evidence: `Date ${offset}: ${day(offset)}`,
  });
  const row = {
    docType: 'Insurance',
    providerName: `Insurer ${seed % 40}`,
    issueDate: day(1),
    expiryDate: day(2),
    amount: seed,
    currency: 'EUR',
  };
  // The same values as in the row, with further fields, so the document and its metadata agree
  // wherever both have one.
  const read = {
    ...row,
    documentSubtype: 'Home Insurance Policy',
    documentTitle: `Policy of house ${seed}`,
    ownerName: `Owner ${seed % 7}`,
    primaryLocation: `${seed} Mill Lane, Ashford`,
    primaryIdentifierValue: `HP-${seed}-2093`,
  };
  const quality = { source: 'inline_label', confidence: 0.9, evidence: 'As it is printed' };
  // Each field that was read gets an entry under its own key, so a field added above is covered
  // here too.
  const fieldQuality = Object.fromEntries(Object.keys(read).map((key) => [key, quality]));
  // One document in four has trusted metadata, with an owner that differs from the one read; the
  // others have null there, so both cases are part of the measured time.
  return {
    document: { ...row, renewalDate: null, extractionConfidence: 0.8 },
    metadataCore: { ...read, source: 'heuristic', confidence: 0.84, fieldQuality },
    trustedMetadata: seed % 4 === 0 ? { active: true, fields: { ownerName: { value: 'Asha Rao' } } } : null,
    dateDecision: { fields: { issueDate: date(1), expiryDate: date(2), generatedDate: date(3) } },
  };
}

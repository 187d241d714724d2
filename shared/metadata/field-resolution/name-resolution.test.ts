import { expect, it } from 'vitest';
import type { FieldCandidate } from '../records/field-candidate.ts';
import { JUDGED, settleName } from './name-resolution.ts';

const judged = (value: string, confidence: number): FieldCandidate => ({ value, confidence, source: JUDGED });
const byModel = (value: string): FieldCandidate => ({
  value,
  confidence: 0.84,
  source: 'local-model-guarded',
});

it.each<[rule: string, proposed: readonly FieldCandidate[], status: string, value: string | undefined]>([
  ['takes a likely name', [judged('Anita Rao', 0.9), judged('Vikram Rao', 0.1)], 'accepted', 'Anita Rao'],
  ['asks about a doubtful one', [judged('Anita Rao', 0.5)], 'needs_review', 'Anita Rao'],
  ['asks nobody about an unlikely one', [judged('Anita Rao', 0.2)], 'missing', undefined],
  [
    'hears who comes to the same name',
    [judged('Anita Rao', 0.4), byModel('Ms ANITA RAO')],
    'accepted',
    'Anita Rao',
  ],
  [
    'doubts what only a model says',
    [judged('Anita Rao', 0.9), byModel('Vikram Rao')],
    'accepted',
    'Anita Rao',
  ],
  ['believes a model where nothing is judged', [byModel('Anita Rao')], 'accepted', 'Anita Rao'],
  [
    'holds to what is proved',
    [judged('Vikram Rao', 0.99), { ...judged('ANITA RAO', 0.9), source: 'mrz_document_structure' }],
    'accepted',
    'ANITA RAO',
  ],
  ['takes a role for nobody', [byModel('The Landlord and Tenant'), byModel('Page 2')], 'missing', undefined],
])('%s', (_, proposed, status, value) => {
  const resolution = settleName(proposed);
  expect([resolution.status, resolution.selected?.value]).toEqual([status, value]);
});

import { expect, test } from 'vitest';
import { mergeMetadataCore } from '../sync/metadata-tier.ts';
import { withReadingProvenance } from './confirmed-fields.ts';
import { buildDocumentFacts } from './document-facts.ts';
import { buildMetadataCoreAnnotation } from './metadata-core.ts';
import { buildTrustedMetadataFromDocument } from './trusted-metadata.ts';
import { applyTrustedOverridesToExtraction } from './trusted-overrides.ts';

const NOW = new Date('2026-12-01T00:00:00.000Z');
const TRUSTED = buildTrustedMetadataFromDocument(
  { ownerName: 'Anna Berg', amount: 80 },
  { approvedAt: NOW.toISOString() },
);

function read(values: object, sequence: number) {
  const reading = { source: 'heuristic', confidence: 0.9, ...values };
  const { extraction } = applyTrustedOverridesToExtraction(reading, TRUSTED, { now: NOW });
  const core = buildMetadataCoreAnnotation(extraction, { now: NOW });
  return { extraction, core: withReadingProvenance(core, extraction, { sequence, deviceId: 'desktop' }) };
}

test('one confirmed field gives no other value the standing of a person', () => {
  const first = read({ ownerName: 'Ana Borg', providerName: 'Northgat', amount: 90 }, 1);
  const sources = Object.fromEntries(
    buildDocumentFacts({ extraction: first.extraction }).map(({ factKey, source }) => [factKey, source]),
  );
  expect(sources).toMatchObject({ provider_name: 'heuristic', owner_name: 'trusted_metadata_v1' });

  const second = read({ ownerName: 'Ann Burg', providerName: 'Northgate', amount: 70 }, 2);
  const stored = mergeMetadataCore(first.core, second.core);
  expect(stored).toMatchObject({ ownerName: 'Anna Berg', providerName: 'Northgate', amount: 80 });
  const tiers = stored?.fieldProvenance as Record<string, { tier: number }>;
  expect(['ownerName', 'ownerDecision', 'financialDecision'].map((key) => tiers[key]?.tier)).toEqual([
    3, 3, 3,
  ]);
  expect(tiers.providerName?.tier).toBe(1);
  expect(tiers.documentTitle?.tier).toBe(1);
});

/*
 * Runs short texts through the rules and the enrichment with a canned model answer. It checks when
 * an entity that only the model named becomes a proposal, when it is merely kept on record and
 * when it is withdrawn again. A separate test pins parts of the prompt that asks for the document
 * type.
 */
import { decideDocumentType } from '@korvano/shared/metadata/document-type/document-type-decision.ts';
import { expect, test } from 'vitest';
import { readByRules } from '../rules-reading.ts';
import { DEFAULT_METADATA_FOCUS } from '../texts/metadata-focus.ts';
import { buildDocTypeAdjudicationPrompt } from './doc-type-adjudication.ts';
import { EntityMetadataEnrichmentService } from './entity-metadata-enrichment-service.ts';
import { withEntityLeads, withoutAnsweredLeads } from './leads.ts';
import { OcrPairCandidateProvider } from './ocr-pair-provider.ts';

/**
 * The rules find an issuer in this text by themselves. Joined with the next one it makes the case
 * where the model's bank must stay out.
 */
const ISSUED = 'Northwind Insurance Ltd\nMotor policy\nPolicy number: NW-7781\n';
const NAMED = 'handed over with sorrel bank on 14 March 2026';

/** The reading of a text with what the model finds in it for the labels of the family. */
async function understand(rawText: string, fields: readonly { label: string; value: string }[]) {
  const read = readByRules({
    rawText,
    originalName: 'a.txt',
    focusLimits: DEFAULT_METADATA_FOCUS,
    today: { year: 2026, month: 7, day: 1 },
  });
  if (!read.isReadable) throw new Error(read.reason);
  // The same fields come back whatever is asked, so the outcome does not hang on how a question is
  // worded.
  const ask = () => Promise.resolve(JSON.stringify({ fields }));
  const enrichment = await new EntityMetadataEnrichmentService(new OcrPairCandidateProvider(), ask).enrich(
    read.reading,
    {
      groundingText: rawText,
      ocrPairs: null,
      profileId: read.reading.documentProfile.id,
      profileConfidence: 1,
    },
  );
  return { rules: read.reading, understood: withEntityLeads(read.reading, enrichment) };
}

test('one answer is offered where the rules know nobody, and is only on record where they do', async () => {
  const fields = [
    { label: 'issuing authority', value: 'Sorrel Bank' },
    { label: 'issue date', value: '14 March 2026' },
    { label: 'expiry date', value: '14 March 2026' },
  ];
  const known = await understand(ISSUED + NAMED, fields);
  const names = known.rules.providerCandidates.map(({ value }) => value);
  // Without this check the next comparison would also hold for two empty lists.
  expect(names).not.toEqual([]);
  expect(known.understood.providerCandidates.map(({ value }) => value)).toEqual(names);

  // The same answer over the second text alone: no issuer stands against the bank, so it is
  // offered, at a modest confidence.
  const { understood } = await understand(NAMED, fields);
  const offered = expect.objectContaining({ value: 'Sorrel Bank', confidence: 0.55 });
  expect(understood.providerCandidates).toContainEqual(offered);
  expect(understood.entityEnrichment.entities).toContainEqual(
    expect.objectContaining({ value: 'Sorrel Bank', suggestedRole: 'issuing_authority' }),
  );
  // The answer names another provider than the lead, and no dates. A named provider clears all
  // leads for the provider. A date lead that came from an entity role goes even where the answer
  // has no day, since only interpreted captions are spared then.
  const answered = withoutAnsweredLeads(understood, { providerName: 'Handed' });
  expect(answered.providerCandidates).not.toContainEqual(offered);
  const dates = Object.values(answered.dateDecision.fields).flatMap(({ candidates = [] }) => candidates);
  expect(dates.map(({ source }) => source)).not.toContain('local_ai_entity_role');
});

test('types are offered once, with what speaks for them, over the start of the text', () => {
  const alternative = { type: 'Medical', profileId: null, signals: [], matchedTerms: [] } as const;
  // Tax is both the decision and an alternative, and Medical stands there twice, so four mentions
  // must come down to two lines with the decided type first.
  const decision = {
    ...decideDocumentType([]),
    type: 'Tax',
    evidence: { signals: [], matchedTerms: ['return', 'assessment'] },
    alternatives: [alternative, { ...alternative, type: 'Tax' }, alternative],
  } as const;
  // The two spaces become one and the text is cut at 1200 characters: one a, one space and 1198
  // times b, then the ellipsis.
  const prompt = buildDocTypeAdjudicationPrompt(decision, `a  ${'b'.repeat(2000)}`);
  expect(prompt).toContain(`\na ${'b'.repeat(1198)}…\n`);
  expect(prompt).toContain('  Tax — return, assessment\n  Medical — (matched a structural rule only)\n\n');
  expect(prompt).toContain('Answer with exactly one of: Tax, Medical.');
});

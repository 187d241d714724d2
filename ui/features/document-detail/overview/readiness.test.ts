import { describe, expect, it } from 'vitest';
import { sampleDetail, sampleStages } from '../../../testing/sample-detail.ts';
import { buildAttentionCards, buildPartyAndIdentifierCards } from './overview-cards.ts';
import {
  buildReadinessAreas,
  combineStageStatuses,
  describeRetryHistory,
  describeReviewBadge,
  inferReadinessStatus,
  summarizeReadiness,
} from './readiness.ts';

it.each([
  [['succeeded', 'skipped'], 'partial'],
  [['skipped', 'skipped'], 'skipped'],
  [['paused'], 'pending'],
  [['succeeded', 'RUNNING'], 'running'],
  [['running', 'blocked', 'failed'], 'failed'],
  [[], 'pending'],
])('stages that are %j make an area that is %s', (statuses, area) =>
  expect(combineStageStatuses(statuses.map((status) => ({ status })))).toBe(area),
);

it.each([
  ['password_required', 'Locked'],
  ['ocr_processing', 'ocr processing'],
  ['', 'Unknown'],
])('the status "%s" reads %s', (status, label) => expect(describeReviewBadge(status).label).toBe(label));

it.each([
  [{ trend: 'none', retryCount: 2 }, 'Retry history (2)'],
  [{ trend: 'recovered', retryCount: 3, successCount: 1 }, 'Recovered after retry (1/3)'],
  [null, 'No retry history'],
])('retries %o read "%s"', (telemetry, line) => expect(describeRetryHistory(telemetry)).toBe(line));

describe('the readiness of a document', () => {
  const summaryOf = (changes: Parameters<typeof sampleStages>[0], processingJob = null as never) => {
    const detail = sampleDetail({ pipelineStatus: sampleStages(changes), processingJob });
    return summarizeReadiness(buildReadinessAreas(detail.pipelineStatus, detail), detail);
  };

  it('is told in one sentence', () => {
    expect(summaryOf({})).toBe('This document is ready for the available actions below.');
    expect(summaryOf({ ocr: { status: 'failed' }, facts: { status: 'failed' } })).toBe(
      '2 readiness areas need attention.',
    );
    expect(summaryOf({}, { lastError: 'x' } as never)).toBe('1 readiness area needs attention.');
    expect(summaryOf({ searchIndex: { status: 'running' } })).toBe(
      'Korvano is still preparing this document.',
    );
  });

  it('is not whole without its file', () => {
    const detail = sampleDetail({ pipelineStatus: sampleStages(), isFileMissing: true });
    const [stored, ...others] = buildReadinessAreas(detail.pipelineStatus, detail);
    expect(stored).toMatchObject({ label: 'Stored', status: 'failed', statusLabel: 'Missing' });
    expect(others.map(({ status }) => status)).toEqual(['succeeded', 'succeeded', 'succeeded']);
  });

  it('follows from what the document holds when its stages were never recorded', () => {
    const stages = Object.keys(sampleStages().stages).map((key) => [key, { status: 'pending' }]);
    const detail = sampleDetail({ pipelineStatus: sampleStages(Object.fromEntries(stages)) });
    expect(buildReadinessAreas(detail.pipelineStatus, detail).map(({ status }) => status)).toEqual([
      'succeeded',
      'succeeded',
      'succeeded',
      'pending',
    ]);
    expect(inferReadinessStatus('import', null)).toBe('pending');
  });
});

it('people are listed once, and somebody of the same name in another role as well', () => {
  const cards = buildPartyAndIdentifierCards(
    {
      provider: '',
      owner: 'Ana Ruiz',
      author: '',
      identifierLabel: '',
      identifierValue: '',
      primaryIdentifier: null,
      previewIdentifiers: [{ key: 'vin', rawValue: '4S4B' }],
      partyItems: [
        { role: 'policyholder', name: 'ANA RUIZ' },
        { role: 'witness', name: 'Luis Vega' },
      ],
      trustedMetadata: null,
    },
    new Set(),
  );
  expect(cards.map(({ id, label, value }) => [id, label, value])).toEqual([
    ['owner', 'Document Owner', 'Ana Ruiz'],
    ['identifier_1', 'vin', '4S4B'],
    ['party_1', 'witness', 'Luis Vega'],
  ]);
});

it('at most three actions and four missing details ask for attention', () => {
  const action = { id: '', label: 'Act', detail: 'Now', tone: 'critical' as const };
  const missing = { id: 'missing_x', label: 'X', reason: '', howToFix: 'Add it' };
  const cards = buildAttentionCards({
    actionItems: Array(5).fill(action),
    missingFields: Array(6).fill(missing),
  });
  expect(cards.map(({ tone }) => tone)).toHaveLength(7);
  expect(cards[3]).toMatchObject({ value: 'Add it', icon: 'help' });
});

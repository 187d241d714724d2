import type { ModelDownloadResult } from '@korvano/shared/bridge/models.ts';
import { act, render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { App } from '../../app/app.tsx';
import { installBridge, vaultStatus } from '../../testing/install-bridge.ts';
import { modelAsset, modelStatus } from '../../testing/model-status.ts';
import { describeLocalAi, describeSystemResources } from '../settings/documents/verdicts.ts';
import { mergeSmartDetailsAssets, mergeSmartDetailsProgress } from './smart-details-rows.ts';

afterEach(() => {
  location.hash = '';
});

const FILES = [
  modelAsset({ id: 'extraction', label: 'Smart Details', expectedSize: 800_000_000 }),
  modelAsset({ id: 'embedding:granite', label: 'Search by Meaning', expectedSize: 200_000_000 }),
];
const DOWNLOADABLE = modelStatus({ assets: FILES, downloadConfigured: true });
const READY = modelStatus({ assets: FILES.map((file) => ({ ...file, ready: true, needsSetup: false })) });

async function open(route: string, areas: Parameters<typeof installBridge>[0] = {}) {
  const bridge = installBridge(areas);
  location.hash = `#${route}`;
  await act(async () => render(<App />));
  return bridge;
}

const button = (name: string | RegExp) => screen.findByRole('button', { name });

test('the dialog offers what can be downloaded, shows it coming and says when all is there', async () => {
  const getStatus = vi.fn(async () => DOWNLOADABLE);
  let finish = (_result: ModelDownloadResult) => {};
  const downloadAssetsParallel = () =>
    new Promise<ModelDownloadResult>((resolve) => {
      finish = resolve;
    });
  const repairLocalSetup = vi.fn(async () => ({}));
  const { emit } = await open('/vault', {
    models: { getStatus, downloadAssetsParallel },
    maintenance: { repairLocalSetup },
  });
  const isReady = vi.fn();
  window.addEventListener('korvano:models-ready', isReady);
  await userEvent.click(await button('Download 1 GB'));
  const counts = (id: string, downloadedBytes: number, totalBytes: number) => ({
    id,
    label: id,
    downloadedBytes,
    totalBytes,
    percent: Math.round((downloadedBytes / totalBytes) * 100),
    state: 'downloading',
  });
  const assets = [counts('extraction', 2e8, 8e8), counts('embedding:granite', 1e8, 2e8)];
  act(() => emit('onAssetsProgress', { type: 'parallel', state: 'downloading', overallPercent: 30, assets }));
  expect(screen.getByText('200 MB of 800 MB')).toBeDefined();
  expect(screen.getByRole('progressbar', { name: 'Smart Details' }).ariaValueNow).toBe('25');

  // Nobody has to sit and watch it.
  await userEvent.click(await button('Continue in background'));
  expect(screen.queryByRole('dialog')).toBeNull();
  await act(async () => void (location.hash = '#/settings?section=local-processing'));
  await screen.findByText('Downloading 30%');
  await userEvent.click(await button('Show download…'));
  expect(screen.getByText('200 MB of 800 MB')).toBeDefined();

  getStatus.mockResolvedValue(READY);
  await act(async () => {
    emit('onAssetsProgress', { type: 'parallel', state: 'complete', status: READY.modelAssets });
    finish({ ok: true, cancelled: false, downloaded: [], failed: [], status: READY.modelAssets });
  });
  await userEvent.click(await button('Done'));
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(isReady).toHaveBeenCalled();
});

test('a download that found no room says so', async () => {
  const message = 'There is not enough room for the local AI files.';
  const failed = [{ id: 'extraction', label: '', fileName: '', message, lacksRoom: true }];
  await open('/vault', {
    models: {
      getStatus: async () => DOWNLOADABLE,
      downloadAssetsParallel: async () => ({
        ok: false,
        downloaded: [],
        failed,
        status: DOWNLOADABLE.modelAssets,
      }),
    },
    maintenance: { repairLocalSetup: async () => ({}) },
  });
  await userEvent.click(await button('Download 1 GB'));
  expect((await screen.findByRole('alert')).textContent).toBe(message);
});

test('it never comes by itself where nothing can be downloaded, and takes a folder instead', async () => {
  const result = {
    ok: false,
    imported: [],
    failed: [],
    missing: [{ id: 'extraction', label: 'Smart Details', fileName: 'extraction.gguf' }],
    status: modelStatus().modelAssets,
  };
  await open('/settings?section=local-processing', {
    models: { importAssetPack: async () => result },
    maintenance: { repairLocalSetup: async () => ({}) },
  });
  expect(screen.queryByRole('dialog')).toBeNull();
  await userEvent.click(await button('Set up…'));
  expect(screen.queryByRole('button', { name: /^Download/ })).toBeNull();
  await userEvent.click(await button('Import a model pack…'));
  expect((await screen.findByRole('alert')).textContent).toBe(
    'This folder has no file named extraction.gguf.',
  );
  await userEvent.click(await button('Not now'));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a new person is asked after the introduction, however soon they leave it, and can go on without', async () => {
  let answer = (_status: typeof DOWNLOADABLE) => {};
  const status = new Promise<typeof DOWNLOADABLE>((resolve) => {
    answer = resolve;
  });
  await open('/setup/start', {
    auth: { getStatus: async () => vaultStatus({ isSetup: false, isUnlocked: false }) },
    models: { getStatus: () => status },
  });
  await userEvent.click(await button('Skip intro and get started'));
  answer(DOWNLOADABLE);
  await userEvent.click(await button('Not now'));
  expect(location.hash).toBe('#/setup/welcome');
});

test('the documents settings tell the truth about files, load and repairs', async () => {
  const readiness = { ready: true, systemPressure: { state: 'pressured' }, components: {} };
  const issue = (area: string, message: string) => ({ area, message, action: '' });
  await open('/settings?section=local-processing', {
    vault: { getImportReadiness: async () => readiness },
    maintenance: {
      repairLocalSetup: async () => ({
        repaired: [],
        unresolved: [issue('Search', 'First.'), issue('Search', 'Second.')],
      }),
    },
  });
  const strip = within(screen.getByLabelText('Local processing status'));
  expect(strip.getByText('Not set up')).toBeDefined();
  expect(await strip.findByText('Reduced processing')).toBeDefined();
  // Nobody is alarmed about what they may do without.
  expect(screen.queryByRole('alert')).toBeNull();
  await userEvent.click(await button('Repair'));
  expect(await screen.findByText('Search: Second.')).toBeDefined();
  expect(screen.queryByText('Search: First.')).toBeNull();
});

test('the model for details and its projector are one row', () => {
  const row = (id: string, installedSize: number, expectedSize: number) =>
    modelAsset({ id, label: id, installedSize, expectedSize });
  const files = [row('embedding', 5, 5), row('extraction', 1, 3), row('qwenVisionProjector', 0, 1)];
  expect(mergeSmartDetailsAssets(files)).toMatchObject([
    { id: 'extraction', installedSize: 1, expectedSize: 4 },
    { id: 'embedding' },
  ]);
  expect(mergeSmartDetailsAssets(files.slice(0, 2))).toEqual(files.slice(0, 2));
  const progress = (id: string, percent: number) => ({ id, percent, downloadedBytes: 0, totalBytes: 0 });
  expect(
    mergeSmartDetailsProgress([progress('extraction', 40), progress('qwenVisionProjector', 61)]),
  ).toMatchObject([{ percent: 51 }]);
});

test.each([
  [{ state: 'critical', cause: 'owned_capacity' }, 'Processing at capacity'],
  [{ state: 'critical' }, 'Waiting for resources'],
  [{ state: 'Normal' }, 'Ready'],
  [undefined, 'Checking'],
])('a load of %j reads "%s"', (snapshot, label) => {
  expect(describeSystemResources(snapshot).label).toBe(label);
});

test('local AI is ready exactly when every file is', () => {
  const one = modelStatus({ assets: [{ ...FILES[0], ready: true, needsSetup: false }, FILES[1]] as never });
  expect(describeLocalAi(READY)).toEqual({ status: 'ready', label: 'Ready' });
  expect(describeLocalAi({ ...READY, hasModelServer: false }).label).toBe('Text only');
  expect(describeLocalAi(one)).toEqual({ status: 'partial', label: '1 of 2 files' });
});

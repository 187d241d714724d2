import type { VaultStatus } from '@korvano/shared/bridge/auth.ts';
import type { AutoUpdateState } from '@korvano/shared/bridge/updates.ts';
import { EVERYTHING_READY } from '@korvano/shared/documents/import-readiness.ts';
import { vi } from 'vitest';
import { libraryAnswers } from './library-answers.ts';
import { modelStatus } from './model-status.ts';

export const updateState = (state: Partial<AutoUpdateState> = {}): AutoUpdateState => ({
  status: 'idle',
  version: null,
  percent: 0,
  transferredBytes: null,
  totalBytes: null,
  bytesPerSecond: null,
  deadline: null,
  mandatory: false,
  error: null,
  errorStep: null,
  installFailed: false,
  syncBlocked: false,
  osTooOld: null,
  ...state,
});

type Area = Readonly<Record<string, unknown>>;

const OPEN: VaultStatus = {
  isSetup: true,
  isUnlocked: true,
  sessionId: 's1',
  lockedAt: null,
  lockReason: null,
  hasRecoveryKey: true,
  viaRecovery: false,
  recoveryCoversStoredPasswords: true,
};

export const vaultStatus = (state: Partial<VaultStatus> = {}): VaultStatus => ({
  ...OPEN,
  ...state,
});

/**
 * Puts a main process behind the page that answers as an open vault does, on a computer with American customs. A test
 * replaces the methods that matter to it; `emit` sends an event to whoever listens: `emit('onForceLock', 'auto_lock_idle')`.
 */
export function installBridge(areas: Readonly<Record<string, Area>> = {}) {
  const listeners = new Map<string, Set<(payload: unknown) => void>>();
  const subscription = (name: string) => (listener: (payload: unknown) => void) => {
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(listener));
    return () => all.delete(listener);
  };
  const defaults: Readonly<Record<string, Area>> = {
    analytics: { track: vi.fn(async () => ({ ok: true })) },
    app: {
      setMenuEditState: vi.fn(),
      onMenuCommand: subscription('onMenuCommand'),
      onDeepLink: subscription('onDeepLink'),
      onCollectTyping: subscription('onCollectTyping'),
      getUpdateState: async () => updateState(),
      onUpdateState: subscription('onUpdateState'),
    },
    appearance: { setNativeTheme: vi.fn(async () => ({ applied: true })) },
    auth: {
      getStatus: vi.fn(async () => vaultStatus()),
      biometricStatus: async () => ({ available: false, enrolled: false, hardwareBacked: false }),
      lock: vi.fn(async () => ({ locked: true })),
      leavePage: async () => false,
      onForceLock: subscription('onForceLock'),
    },
    autofill: {
      getState: async () => {
        throw Object.assign(new Error('This build fills nothing in.'), { code: 'no_handler' });
      },
    },
    credentials: {
      findDraft: async () => null,
      listDeleted: async () => [],
      keepDraft: vi.fn(async () => {}),
      dropDraft: vi.fn(async () => {}),
    },
    diagnostics: {
      getAppInfo: async () => ({
        appVersion: '1.0.0',
        release: {},
        crashReportingConfigured: true,
        feedbackConfigured: true,
      }),
      reportPageError: async () => {},
    },
    documentOps: {
      getCatalog: async () => ({ families: [], recipes: [], canShare: false }),
      reset: async () => true,
    },
    backup: {
      getHealth: async () => ({
        latestBackup: null,
        latestAutomatic: null,
        failedAutomatic: null,
        latestVerification: null,
        healthy: false,
        runs: [],
      }),
      listSafetySnapshots: async () => [],
      listFormerVaults: async () => [],
      onProgress: subscription('onBackupProgress'),
    },
    organization: {
      listCollections: async () => [],
      listCollectionSuggestions: async () => [],
      prepareCollectionSuggestions: async () => ({ embedded: 0 }),
      listClusters: async () => [],
      listWithheldDuplicates: async () => [],
      onClassifyProgress: subscription('onClassifyProgress'),
    },
    reminders: {
      listUpcoming: async () => ({ items: [], truncated: false }),
      listUpcomingPapers: async () => ({ items: [], truncated: false }),
      listArchived: async () => [],
      listSnoozed: async () => [],
    },
    drive: {
      getStatus: async () => ({ available: false, connected: false }),
      getImportState: async () => ({ progress: null, missing: [] }),
      onImportProgress: subscription('onDriveImportProgress'),
    },
    emailAlerts: { getStatus: async () => null },
    documentReminders: { list: async () => [], listPending: async () => [] },
    documents: {
      findDraft: async () => null,
      readDraft: async () => null,
      keepDraft: vi.fn(async () => {}),
      dropDraft: vi.fn(async () => {}),
    },
    settings: {
      getAll: async () => ({
        appearance: { theme: 'light' },
        profile: { fullName: 'Ada Lovelace' },
        security: { autoLockMinutes: 15, biometricEnabled: false, privacyBlur: false },
        embedding: { activeProfileId: 'granite' },
        search: { recentQueries: [] },
        vaultSearch: { savedViews: [] },
        telemetry: { consentPromptShown: false },
        debug: { showReaderOutput: false, readerComparison: false },
      }),
      updateSection: vi.fn(async () => ({})),
    },
    notifications: {
      list: vi.fn(async () => []),
      getSummary: vi.fn(async () => ({ total: 0, unread: 0, priority: 0, latest: null })),
      onChanged: subscription('onNotificationsChanged'),
      onRoute: subscription('onRoute'),
    },
    models: {
      getStatus: vi.fn(async () => modelStatus()),
      onAssetsProgress: subscription('onAssetsProgress'),
    },
    maintenance: { getSearchRepairStatus: async () => ({ jobId: null, state: 'idle' }) },
    mobileSync: {
      onDataChanged: subscription('onDataChanged'),
      getStatus: async () => ({ running: false, catalogueElsewhere: false }),
    },
    pairing: { listDevices: async () => ({ ok: true, devices: [] }) },
    vault: {
      ...libraryAnswers(async () => []),
      getSummary: async () => ({ totalDocuments: 0, totalBytes: 0 }),
      getSearchHealth: async () => ({
        totalDocuments: 0,
        indexedDocuments: 0,
        semanticAvailable: false,
        keyword: { issues: [] },
        semantic: { issues: [] },
      }),
      listProcessingQueue: vi.fn(async () => []),
      getQueueStats: vi.fn(async () => ({ pending: 0, failed: 0, paused: false, pausedBy: [] })),
      getImportReadiness: async () => EVERYTHING_READY,
      listCatalogueRepairs: async () => [],
      onImportProgress: subscription('onImportProgress'),
      getDocumentThumbnail: async () => ({ ok: false, reason: 'thumbnail_unavailable' }),
      listSuggestedFolders: async () => [],
      countFolders: async () => 0,
    },
    stepUp: {
      verify: vi.fn(async () => ({ ok: true })),
      keepAlive: vi.fn(async () => ({ required: false })),
      onRequested: subscription('onStepUpRequested'),
      decline: vi.fn(async () => {}),
    },
  };
  const names = new Set([...Object.keys(defaults), ...Object.keys(areas)]);
  const merged = [...names].map((name) => [name, { ...defaults[name], ...areas[name] }]);
  globalThis.korvano = { env: { isDevBuild: false, locale: 'en-US' }, ...Object.fromEntries(merged) };
  return {
    emit: (name: string, payload: unknown) => {
      for (const listener of listeners.get(name) ?? []) listener(payload);
    },
  };
}

import type { ImportReadiness } from '@korvano/shared/documents/import-readiness.ts';
import { toUserFacingProcessingMessage } from '../../domain/processing-message.ts';
import type { AdmissionDecision } from './admission-controller.ts';
import type { QueueContext } from './queue-context.ts';

/** Whether documents can be imported and read now, and how pressed the computer is, which stops no import. */
export interface ImportPreflight extends ImportReadiness {
  readonly systemPressure: {
    readonly state: AdmissionDecision['pressureState'];
    readonly cause: AdmissionDecision['pressureCause'];
    readonly delayingProcessing: boolean;
    readonly reasonCodes: AdmissionDecision['reasonCodes'];
  };
}

const READING = 'Document import and reading';
const DETAILS = 'Smart detail suggestions';
const SEARCH = 'Search by meaning';

const FILES_MISSING =
  'Finish local document setup once while online so document reading continues to work without internet.';

export function getImportPreflight(context: QueueContext): ImportPreflight {
  const parts = askParts(context);
  const { reader } = parts;
  const pressure = context.admissionController.getDecision({
    configuredLimit: context.maxConcurrency,
    activeCount: context.state.running.size,
  });
  return {
    ready: reader.ready,
    blockingReason: reader.ready
      ? null
      : toUserFacingProcessingMessage(
          reader.startupIssue,
          'Local document processing needs setup attention before imports can run.',
        ),
    warnings: reader.ready ? warningsOf(parts) : [],
    components: componentsOf(parts),
    offline: offlineAbilities(parts),
    systemPressure: {
      state: pressure.pressureState,
      cause: pressure.pressureCause,
      delayingProcessing: pressure.delayingProcessing,
      reasonCodes: pressure.reasonCodes,
    },
  };
}

type Parts = ReturnType<typeof askParts>;

/** How each service is that a document passes through. */
function askParts(context: QueueContext) {
  const reader = context.documentProcessingService.getRuntimeReadiness();
  const extraction = answerOf(() => context.metadataExtractionService.getRuntimeConfig());
  const embedding = answerOf(() => context.embeddingService?.getReadiness());
  const wantsModel = extraction?.mode !== 'heuristic' && extraction?.forceHeuristic !== true;
  return {
    reader,
    extraction,
    embedding,
    areFilesReady: reader.artifactsReady && reader.offlineReady,
    isExtractionReady: !extraction?.startupIssue || !wantsModel,
    isSearchReady: embedding?.ready !== false,
  };
}

function warningsOf({ embedding, areFilesReady, isExtractionReady, isSearchReady }: Parts): string[] {
  return [
    ...(areFilesReady ? [] : [FILES_MISSING]),
    ...(isExtractionReady ? [] : ['Local AI is not set up yet.']),
    ...(!isSearchReady && embedding?.startupIssue ? ['AI search will be limited.'] : []),
  ];
}

function componentsOf(parts: Parts): ImportReadiness['components'] {
  const { reader, extraction, embedding } = parts;
  const { runtimeVersion } = reader;
  return {
    documentProcessing: {
      ready: reader.ready,
      startupIssue: sentenceOf(reader.startupIssue, 'Local document processing needs setup attention.'),
      runtimeVersion,
    },
    localRuntimeFiles: {
      ready: reader.runtimeReady,
      startupIssue: reader.runtimeReady
        ? null
        : sentenceOf(reader.startupIssue, 'The local runtime files need setup attention.'),
      runtimeVersion,
    },
    offlineReaderFiles: {
      ready: parts.areFilesReady,
      startupIssue: sentenceOf(
        reader.artifactsIssue || reader.startupIssue,
        'Offline document processing needs setup attention.',
      ),
    },
    metadataExtraction: {
      ready: parts.isExtractionReady,
      mode: extraction?.mode ?? 'unknown',
      forceHeuristic: extraction?.forceHeuristic === true,
      startupIssue: sentenceOf(extraction?.startupIssue, 'Smart detail extraction needs setup attention.'),
    },
    embedding: {
      ready: parts.isSearchReady,
      startupIssue: sentenceOf(embedding?.startupIssue, 'Meaning-based search needs setup attention.'),
    },
  };
}

/** What works without the internet, and what doesn't. */
function offlineAbilities(parts: Parts): ImportReadiness['offline'] {
  const { reader, areFilesReady, isExtractionReady, isSearchReady } = parts;
  const isReadingReady = reader.ready && areFilesReady;
  return {
    ready: isReadingReady && isExtractionReady && isSearchReady,
    available: [
      'Local encrypted vault',
      ...(isReadingReady ? [READING] : []),
      ...(isExtractionReady ? [DETAILS] : []),
      ...(isSearchReady ? [SEARCH] : []),
    ],
    limited: [
      ...(reader.ready && !areFilesReady ? ['Document reading after disconnecting from the internet'] : []),
      ...(reader.ready ? [] : [READING]),
      ...(isExtractionReady ? [] : [DETAILS]),
      ...(isSearchReady ? [] : [SEARCH]),
    ],
  };
}

function sentenceOf(issue: string | null | undefined, fallback: string): string | null {
  return issue ? toUserFacingProcessingMessage(issue, fallback) : null;
}

/** A service that cannot say how it is counts as ready. */
function answerOf<Answer>(ask: () => Answer): Answer | undefined {
  try {
    return ask();
  } catch {
    return undefined;
  }
}

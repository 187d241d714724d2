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
  const { admissionController, maxConcurrency, state } = context;
  const pressure = admissionController.getDecision({
    configuredLimit: maxConcurrency,
    activeCount: state.running.size,
  });
  const reader = context.documentProcessingService.getRuntimeReadiness();
  const extraction = answerOf(() => context.metadataExtractionService.getRuntimeConfig());
  const embedding = answerOf(() => context.embeddingService?.getReadiness());

  const areFilesReady = reader.artifactsReady && reader.offlineReady;
  const wantsModel = extraction?.mode !== 'heuristic' && extraction?.forceHeuristic !== true;
  const isExtractionReady = !extraction?.startupIssue || !wantsModel;
  const isSearchReady = embedding?.ready !== false;
  const isReadingReady = reader.ready && areFilesReady;
  const { runtimeVersion } = reader;

  const readiness: ImportReadiness = {
    ready: reader.ready,
    blockingReason: reader.ready
      ? null
      : toUserFacingProcessingMessage(
          reader.startupIssue,
          'Local document processing needs setup attention before imports can run.',
        ),
    warnings: reader.ready
      ? [
          ...(areFilesReady ? [] : [FILES_MISSING]),
          ...(isExtractionReady ? [] : ['Local AI is not set up yet.']),
          ...(!isSearchReady && embedding?.startupIssue ? ['AI search will be limited.'] : []),
        ]
      : [],
    components: {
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
        ready: areFilesReady,
        startupIssue: sentenceOf(
          reader.artifactsIssue || reader.startupIssue,
          'Offline document processing needs setup attention.',
        ),
      },
      metadataExtraction: {
        ready: isExtractionReady,
        mode: extraction?.mode ?? 'unknown',
        forceHeuristic: extraction?.forceHeuristic === true,
        startupIssue: sentenceOf(extraction?.startupIssue, 'Smart detail extraction needs setup attention.'),
      },
      embedding: {
        ready: isSearchReady,
        startupIssue: sentenceOf(embedding?.startupIssue, 'Meaning-based search needs setup attention.'),
      },
    },
    offline: {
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
    },
  };
  return {
    ...readiness,
    systemPressure: {
      state: pressure.pressureState,
      cause: pressure.pressureCause,
      delayingProcessing: pressure.delayingProcessing,
      reasonCodes: pressure.reasonCodes,
    },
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

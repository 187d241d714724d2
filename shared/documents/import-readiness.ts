/** Whether a part of the local setup can do its work, and one sentence for the person when something is wrong with it. */
export interface ComponentReadiness {
  readonly ready: boolean;
  readonly startupIssue: string | null;
}

export interface RuntimeReadiness extends ComponentReadiness {
  readonly runtimeVersion: string | null;
}

export interface ImportReadiness {
  /** Whether documents can be imported now. */
  readonly ready: boolean;
  /** Why not, in one sentence for the person. */
  readonly blockingReason: string | null;
  /** What is limited, without stopping an import. */
  readonly warnings: readonly string[];
  readonly components: {
    readonly documentProcessing: RuntimeReadiness;
    readonly localRuntimeFiles: RuntimeReadiness;
    readonly offlineReaderFiles: ComponentReadiness;
    readonly metadataExtraction: ComponentReadiness & {
      readonly mode: string;
      readonly forceHeuristic: boolean;
    };
    readonly embedding: ComponentReadiness;
  };
  /** The features that work without a connection, and those that do not. */
  readonly offline: {
    readonly ready: boolean;
    readonly available: readonly string[];
    readonly limited: readonly string[];
  };
  /** Whether photos and scans can be read, which stops no import; absent where nobody has looked. */
  readonly textRecognition?: ComponentReadiness;
  /** How busy the computer is, which stops no import; absent where nothing measures it. */
  readonly systemPressure?: { readonly state: string };
}

const READY = { ready: true, startupIssue: null };

/** What holds where nothing can say otherwise. */
export const EVERYTHING_READY: ImportReadiness = {
  ready: true,
  blockingReason: null,
  warnings: [],
  components: {
    documentProcessing: { ...READY, runtimeVersion: null },
    localRuntimeFiles: { ...READY, runtimeVersion: null },
    offlineReaderFiles: READY,
    metadataExtraction: { ...READY, mode: 'unknown', forceHeuristic: false },
    embedding: READY,
  },
  offline: { ready: true, available: ['Local encrypted vault'], limited: [] },
};

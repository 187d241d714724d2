import { normalizeBooleanFlag } from '../../config/feature-flags.ts';

/** Whether a reading is compared with what one of its readers gave alone. */
export const PARSER_MODES = [
  'gateway_primary',
  'gateway_primary_with_component_comparison',
  'gateway_only',
] as const;
export type ParserMode = (typeof PARSER_MODES)[number];
export const VALID_PARSER_MODES: ReadonlySet<string> = new Set(PARSER_MODES);

const DEFAULT_PARSER_MODE: ParserMode = 'gateway_primary';

/** What a reading asks of the person's settings. */
export interface ReaderSettings {
  /** Fails while the vault is locked. */
  getAll(): { readonly debug?: { readonly readerComparison?: boolean } } | null | undefined;
}

export function normalizeParserMode(
  value: string | null | undefined,
  fallback: ParserMode = DEFAULT_PARSER_MODE,
): ParserMode {
  const name = (value ?? '').trim().toLowerCase();
  return PARSER_MODES.find((mode) => mode === name) ?? fallback;
}

export function isComparisonMode(mode: string): boolean {
  return mode === 'gateway_primary_with_component_comparison';
}

/** The mode that the environment names; else the comparison when it is asked for, else the fallback. */
export function resolveParserMode({
  env = process.env,
  settingsService,
  fallback = DEFAULT_PARSER_MODE,
}: {
  readonly env?: NodeJS.ProcessEnv;
  readonly settingsService?: ReaderSettings | undefined;
  readonly fallback?: ParserMode;
} = {}): ParserMode {
  const named = env['KORVANO_DOCUMENT_PARSER_MODE']?.trim();
  if (named) return normalizeParserMode(named, fallback);
  const isWanted =
    normalizeBooleanFlag(env['KORVANO_READER_COMPARISON']) || readDebugSetting(settingsService);
  return isWanted ? 'gateway_primary_with_component_comparison' : normalizeParserMode(fallback);
}

function readDebugSetting(settingsService: ReaderSettings | undefined): boolean {
  try {
    return settingsService?.getAll()?.debug?.readerComparison === true;
  } catch {
    return false;
  }
}

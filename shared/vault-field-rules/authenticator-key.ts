/** One reader for the desktop and the phone: both show the same code for the same stored key, or none. */

export type TotpAlgorithm = 'SHA1' | 'SHA256' | 'SHA512';

export interface TotpParameters {
  /** In base32, upper case, without blanks, dashes or padding. */
  readonly secret: string;
  readonly algorithm: TotpAlgorithm;
  readonly digits: number;
  /** Seconds for which a code is good. */
  readonly period: number;
}

const DEFAULTS = { algorithm: 'SHA1', digits: 6, period: 30 } as const;
const ALGORITHMS: ReadonlySet<string> = new Set(['SHA1', 'SHA256', 'SHA512']);

/** Reads a setup key or an `otpauth://totp/` link. Null for what gives no code, never a guess. */
export function parseTotp(value: string | null | undefined): TotpParameters | null {
  const text = (value ?? '').trim();
  if (!/^otpauth:\/\//i.test(text)) {
    const secret = cleanBase32(text);
    return secret ? { secret, ...DEFAULTS } : null;
  }
  const parameters = /^otpauth:\/\/totp\//i.test(text) ? readQuery(text) : null;
  if (!parameters) return null;
  const secret = cleanBase32(parameters.get('secret') ?? '');
  const algorithm = (parameters.get('algorithm') || DEFAULTS.algorithm).toUpperCase();
  const digits = Number(parameters.get('digits') || DEFAULTS.digits);
  const period = Number(parameters.get('period') || DEFAULTS.period);
  if (!secret || !isAlgorithm(algorithm) || !isWholeWithin(digits, 6, 8) || !isWholeWithin(period, 1, 3600))
    return null;
  return { secret, algorithm, digits, period };
}

/**
 * The form in which a key is stored: the bare key, which every build reads, or a link that keeps what is out of the
 * ordinary. A value that gives no code comes back trimmed, to be refused by name.
 */
export function canonicalTotpValue(value: string): string {
  const parameters = parseTotp(value);
  if (!parameters) return value.trim();
  const { secret, algorithm, digits, period } = parameters;
  const isOrdinary =
    algorithm === DEFAULTS.algorithm && digits === DEFAULTS.digits && period === DEFAULTS.period;
  if (isOrdinary) return secret;
  return `otpauth://totp/?secret=${secret}&algorithm=${algorithm}&digits=${digits}&period=${period}`;
}

function cleanBase32(value: string): string | null {
  const key = value
    .replace(/[\s\p{Pd}]/gu, '')
    .replace(/=+$/, '')
    .toUpperCase();
  return /^[A-Z2-7]{2,}$/.test(key) ? key : null;
}

/** Null when the link holds a malformed escape. */
function readQuery(link: string): ReadonlyMap<string, string> | null {
  const [, query = ''] = /^[^?]*\?([^#]*)/.exec(link) ?? [];
  const parameters = new Map<string, string>();
  try {
    for (const piece of query.split('&').filter(Boolean)) {
      const [name = '', ...value] = piece.split('=');
      parameters.set(name.toLowerCase(), decodeURIComponent(value.join('=').replaceAll('+', ' ')));
    }
  } catch {
    return null;
  }
  return parameters;
}

const isAlgorithm = (name: string): name is TotpAlgorithm => ALGORITHMS.has(name);

const isWholeWithin = (value: number, least: number, most: number): boolean =>
  Number.isInteger(value) && value >= least && value <= most;

import { isRecord, type JsonRecord, memberOf } from '../json/records.ts';

/** What may go into one event. */
export interface EventRule<Source extends string = string> {
  readonly props: readonly string[];
  readonly sources?: readonly Source[];
  /** Longest texts of single properties, in UTF-16 units. */
  readonly maxLens?: Readonly<Record<string, number>>;
}

export type EventValue = string | number | boolean;

export interface SanitizeOptions {
  readonly source?: string | undefined;
  readonly maxLength?: number;
  /** Drops listed properties too whose names sound personal. */
  readonly keyGuard?: boolean;
}

export type Sanitized =
  | { readonly error: string }
  | {
      readonly event: string;
      readonly props: Readonly<Record<string, EventValue>>;
      /** What the caller gave and the event does not carry. */
      readonly dropped: readonly string[];
    };

const PERSONAL_KEY = /name|email|phone|text|message/i;

/** Reduces an event to what the registry allows. */
export function sanitize(
  registry: Readonly<Record<string, EventRule>>,
  event: string,
  given?: unknown,
  { source, maxLength = 100, keyGuard = true }: SanitizeOptions = {},
): Sanitized {
  const rule = memberOf(registry, event) as EventRule | undefined;
  if (!rule) return { error: 'This event is not registered.' };
  if (source && rule.sources && !rule.sources.includes(source))
    return { error: `This event may not come from "${source}".` };
  const caller = isRecord(given) ? given : {};
  const props: Record<string, EventValue> = {};
  for (const key of rule.props) {
    if (keyGuard && PERSONAL_KEY.test(key)) continue;
    const value = memberOf(caller, key);
    if (typeof value === 'string') props[key] = value.slice(0, rule.maxLens?.[key] ?? maxLength);
    else if (typeof value === 'boolean' || Number.isFinite(value)) props[key] = value as boolean | number;
  }
  return { event, props, dropped: Object.keys(caller).filter((key) => !Object.hasOwn(props, key)) };
}

export interface ScrubOptions {
  readonly homeDir?: string;
  readonly linuxHome?: boolean;
  readonly iosContainer?: boolean;
  /** Drops console breadcrumbs, and user, server and request of an event altogether. */
  readonly strict?: boolean;
  /** A breadcrumb's address loses only its query. */
  readonly keepUrlFragment?: boolean;
}

const EXTENSIONS =
  'pdf|jpe?g|png|hei[cf]|webp|gif|tiff?|docx?|xlsx?|pptx?|txt|csv|rtf|odt|pages|numbers|zip|eml|msg';
const QUOTED_FILE = new RegExp(`(["'\`])[^"'\`\\r\\n]{1,200}?\\.(${EXTENSIONS})\\1`, 'gi');
const WORD = '[^\\s/\\\\"\'`()[\\]{}<>:,;|=]+';
const FILE = new RegExp(`(?:${WORD}[ \\t]+){0,4}${WORD}\\.(${EXTENSIONS})\\b`, 'gi');

/** More would take the patterns too long. */
const LONGEST_TEXT = 2_000;
/** As many words may belong to a name whose end was cut off, by which alone it is known. */
const WORDS_OF_A_NAME = 6;

/** Removes folders, names of files, e-mail addresses and long tokens from a text. */
export function scrubString(text: string, given: ScrubOptions | string = {}): string {
  const {
    homeDir = '',
    linuxHome = true,
    iosContainer = true,
  } = typeof given === 'string' ? { homeDir: given } : given;
  let scrubbed = cutLongText(text);
  if (homeDir.length > 1) scrubbed = scrubbed.replaceAll(homeDir, '~');
  scrubbed = scrubbed.replace(/\/Users\/[^/\s]+/g, '/Users/<redacted>');
  if (linuxHome) scrubbed = scrubbed.replace(/\/home\/[^/\s]+/g, '/home/<redacted>');
  scrubbed = scrubbed.replace(/C:\\Users\\[^\\\s]+/g, 'C:\\Users\\<redacted>');
  if (iosContainer)
    scrubbed = scrubbed.replace(
      /\/Containers\/Data\/Application\/[\da-f-]{8,}/gi,
      '/Containers/Data/Application/<redacted>',
    );
  return scrubbed
    .replace(QUOTED_FILE, '$1<file>.$2$1')
    .replace(FILE, '<file>.$1')
    .replace(/[\w.+-]+@[\w-]+(?:\.[\w-]+)+/g, '<email>')
    .replace(/[\w-]{32,}/g, '<token>');
}

function cutLongText(text: string): string {
  if (text.length <= LONGEST_TEXT) return text;
  return text
    .slice(0, LONGEST_TEXT)
    .split(/(?<=\s)/)
    .slice(0, -WORDS_OF_A_NAME)
    .join('');
}

const DEEPEST = 6;

/** Scrubs every text in the value: maps in place, lists as copies. */
export function scrubDeep(value: unknown, options: ScrubOptions = {}, depth = 0): unknown {
  if (depth > DEEPEST) return '[depth-limited]';
  if (typeof value === 'string') return scrubString(value, options);
  if (Array.isArray(value)) return value.map((item) => scrubDeep(item, options, depth + 1));
  if (!isRecord(value)) return value;
  const map = value as Record<string, unknown>;
  for (const key of Object.keys(map)) map[key] = scrubDeep(map[key], options, depth + 1);
  return map;
}

export const stripQuery = (url: string): string => url.split(/[?#]/, 1)[0] ?? '';

type Open = Record<string, unknown>;

/** The breadcrumb scrubbed in place; null to drop it. */
export function scrubBreadcrumb<Crumb extends object>(
  breadcrumb: Crumb | null | undefined,
  options: ScrubOptions = {},
): Crumb | null {
  if (!breadcrumb) return null;
  try {
    const crumb = breadcrumb as Open;
    if (options.strict && String(crumb['category']).toLowerCase() === 'console') return null;
    scrubTexts(crumb, ['message'], options);
    if (isRecord(crumb['data'])) {
      const data = crumb['data'] as Open;
      delete data['http.query'];
      const { url } = data as { url?: unknown };
      if (typeof url === 'string')
        data['url'] = options.keepUrlFragment ? url.split('?', 1)[0] : stripQuery(url);
      crumb['data'] = scrubDeep(data, options);
    }
    return breadcrumb;
  } catch {
    return null;
  }
}

/** The error event scrubbed in place; null to drop it, so that none leaves half scrubbed. */
export function scrubErrorEvent<Event extends object>(
  errorEvent: Event | null | undefined,
  options: ScrubOptions = {},
): Event | null {
  if (!errorEvent) return null;
  try {
    const event = errorEvent as Open;
    if (!options.strict) scrubOrigin(event);
    scrubTexts(event, ['message'], options);
    for (const exception of recordsIn(event['exception'], 'values')) {
      scrubTexts(exception, ['value'], options);
      for (const frame of recordsIn(exception['stacktrace'], 'frames')) {
        scrubTexts(frame, ['filename', 'abs_path', 'module'], options);
        delete frame['vars'];
      }
    }
    if (Array.isArray(event['breadcrumbs']))
      event['breadcrumbs'] = event['breadcrumbs'].flatMap((crumb) => scrubBreadcrumb(crumb, options) ?? []);
    if (event['extra']) event['extra'] = scrubDeep(event['extra'], options);
    if (isRecord(event['contexts'])) {
      // Its ids would read as tokens.
      const { trace, ...contexts } = event['contexts'] as Open;
      event['contexts'] = {
        ...(scrubDeep(contexts, options) as Open),
        ...(trace !== undefined && { trace }),
      };
    }
    if (options.strict) for (const key of ['user', 'server_name', 'request']) delete event[key];
    return errorEvent;
  } catch {
    return null;
  }
}

function scrubOrigin(event: Open): void {
  if (isRecord(event['request'])) {
    const request = event['request'] as Open;
    for (const key of ['cookies', 'headers', 'query_string', 'data']) delete request[key];
    if (typeof request['url'] === 'string') request['url'] = stripQuery(request['url']);
  }
  const id = isRecord(event['user']) ? event['user']['id'] : undefined;
  if (id) event['user'] = { id };
  else delete event['user'];
}

function scrubTexts(record: Open, keys: readonly string[], options: ScrubOptions): void {
  for (const key of keys)
    if (typeof record[key] === 'string') record[key] = scrubString(record[key], options);
}

function recordsIn(holder: unknown, key: string): Open[] {
  const list = isRecord(holder) ? (holder as JsonRecord)[key] : undefined;
  return Array.isArray(list) ? (list.filter(isRecord) as Open[]) : [];
}

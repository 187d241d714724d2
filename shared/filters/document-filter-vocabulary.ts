import { numberOf } from '../text/number-forms.ts';
import { textOf } from '../text/text-forms.ts';

/** What a document filter can ask, with the words for it. Each platform matches documents in its own way. */

export interface FilterOption {
  readonly value: string;
  readonly label: string;
}

export interface ModifiedWindow extends FilterOption {
  readonly days: number;
}

export interface FilterDimension {
  readonly key: string;
  readonly label: string;
  /** Whether several values may be asked for at once. */
  readonly multi: boolean;
  /** Whether the options are what the vault holds, not a fixed table. */
  readonly derived: boolean;
  readonly options?: readonly FilterOption[];
}

export const LOCATIONS: readonly FilterOption[] = [
  { value: 'local', label: 'Local vault' },
  { value: 'google_drive', label: 'Google Drive' },
];

export const MODIFIED_WINDOWS: readonly ModifiedWindow[] = [
  { value: '7', label: 'Last 7 days', days: 7 },
  { value: '30', label: 'Last 30 days', days: 30 },
  { value: '90', label: 'Last 90 days', days: 90 },
  { value: '365', label: 'Last 12 months', days: 365 },
];

export const EXPIRY_BUCKETS: readonly FilterOption[] = [
  { value: 'critical', label: 'Within 30 days' },
  { value: 'soon', label: '31–90 days' },
  { value: 'upcoming', label: '91–180 days' },
  { value: 'expired', label: 'Expired' },
  { value: 'distant', label: 'After 180 days' },
  { value: 'missing', label: 'No expiry date' },
];

/** Every status a document can hold. */
export const STATUSES: readonly FilterOption[] = [
  { value: 'ready', label: 'Ready' },
  { value: 'needs_review', label: 'Details to Confirm' },
  { value: 'password_required', label: 'Locked' },
  { value: 'failed', label: 'Could not read' },
  { value: 'queued', label: 'Queued' },
  { value: 'ocr_processing', label: 'Reading' },
  { value: 'extracting', label: 'Extracting' },
];

/** Presets that restate other dimensions; saved views hold them. */
export const SCOPES: readonly FilterOption[] = [
  { value: 'recent', label: 'Recent' },
  { value: 'needs_review', label: 'Details to Confirm' },
  { value: 'expiring', label: 'Due within 90 days' },
];

/** The dates that a date range may apply to. */
export const DATE_FIELDS: readonly FilterOption[] = [
  { value: 'imported', label: 'Imported' },
  { value: 'expiry', label: 'Expires' },
];

export const FILTER_DIMENSIONS: readonly FilterDimension[] = [
  { key: 'type', label: 'Type', multi: true, derived: true },
  { key: 'location', label: 'Location', multi: true, derived: false, options: LOCATIONS },
  { key: 'modified', label: 'Modified', multi: false, derived: false, options: MODIFIED_WINDOWS },
  { key: 'expiry', label: 'Expiry', multi: false, derived: false, options: EXPIRY_BUCKETS },
  { key: 'status', label: 'Status', multi: true, derived: false, options: STATUSES },
  { key: 'scope', label: 'Scope', multi: false, derived: false, options: SCOPES },
  { key: 'folder', label: 'Folder', multi: false, derived: true },
  { key: 'collection', label: 'Collection', multi: false, derived: true },
];

/** The values asked for, from a list or from one text with commas; "all" or nothing is no restriction. */
export function parseMultiValue(value: unknown): string[] {
  if (Array.isArray(value)) return value.map((item) => textOf(item).trim()).filter(Boolean);
  const text = textOf(value).trim();
  if (text.toLowerCase() === 'all') return [];
  const items = text.split(',').map((item) => item.trim());
  return [...new Set(items.filter(Boolean))];
}

/** The values as one text, in which no restriction reads "all". */
export function formatMultiValue(values: unknown): string {
  return parseMultiValue(values).join(',') || 'all';
}

/** The days of a Modified window, written "30" or "30d"; null when it restricts nothing. */
export function modifiedWindowDays(value: unknown): number | null {
  const days = numberOf(textOf(value).trim().toLowerCase().replace(/d$/, ''));
  return days !== null && days > 0 ? days : null;
}

/** A status in the form in which it is stored. */
export function statusSlug(value: unknown): string {
  return textOf(value)
    .trim()
    .toLowerCase()
    .replace(/[\s-]+/g, '_');
}

/** The words for a value of a dimension; the value itself when there are none. */
export function labelFor(dimensionKey: string, value: unknown): string {
  const text = textOf(value);
  if (dimensionKey === 'modified') {
    const days = modifiedWindowDays(value);
    return MODIFIED_WINDOWS.find((window) => window.days === days)?.label ?? text;
  }
  const options = FILTER_DIMENSIONS.find(({ key }) => key === dimensionKey)?.options;
  return options?.find((option) => option.value === text)?.label ?? text;
}

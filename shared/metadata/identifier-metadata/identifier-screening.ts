import { wholeWords } from '../../text/word-patterns.ts';
import { MONTH_WORD_PATTERN } from '../date-metadata/month-names.ts';
import {
  cleanText,
  compactIdentifierValue,
  isShortParcelNumber,
  valueLooksDateLike,
} from './identifier-text.ts';
import type { Surroundings } from './surroundings.ts';

const SHORTEST_VALUE = 5;
const LONGEST_VALUE = 36;
const LONGEST_LOCAL_VALUE = 32;

const CAPTION_WORD = /^(?:number|no|date|amount|total|premium|name|address|phone|email)$/i;
const MONTH_AND_YEAR = new RegExp(String.raw`^${MONTH_WORD_PATTERN}[ /-]*\d{2,4}$`, 'i');
const DOCUMENT_WORD =
  /^(?:record|statement|schedule|certificate|report|document|number record|account number record)$/i;
const ADDRESS_PART =
  /^(?:sector|block|plot|house|flat|floor|road|street|lane|pin|pincode|postal|zip)(?![a-z])[\s:/-]*[a-z0-9-]*\d/i;
/** The number of a page, and the end of an address whose host was cut off. */
const PAGE_OR_ADDRESS = /^page ?\d+$|^(?:gov|com|org|net)\//i;
const PLACE_AND_POSTAL_CODE = /^[a-z][a-z .'-]{2,40}[-\s]\d{5,6}$/i;
const PLACE_WORDS = wholeWords(
  'address|city|district|state|pin|pincode|postal|zip|road|street|nagar|sector|kolkata|delhi|mumbai|noida|india',
);
const POSTAL_CODE_WORDS = wholeWords(
  'address|residing|resident|sector|road|street|district|state|pin|postal|zip|property|flat|plot|tower|noida',
  'delhi|pradesh|india|nagar|west|east',
);

/** Whether a value, read on that line, is a part of an address, a word of the form or otherwise no identifier. */
export function isLikelyFalsePositive(
  rawValue: string,
  line: Surroundings,
  key: string | null = null,
): boolean {
  const value = cleanText(rawValue);
  if (key === 'parcel_number' && isShortParcelNumber(value)) return false;
  const compact = compactIdentifierValue(value);
  if (compact.length < SHORTEST_VALUE || compact.length > LONGEST_LOCAL_VALUE) return true;
  if (PAGE_OR_ADDRESS.test(value)) return true;
  if (CAPTION_WORD.test(value) || MONTH_AND_YEAR.test(value) || DOCUMENT_WORD.test(value)) return true;
  // "Instalment 1", "Article 20"
  if (/^[a-z]{5,}[ -]?\d{1,2}$/i.test(value) || /date|amount/i.test(value) || ADDRESS_PART.test(value))
    return true;
  if (PLACE_AND_POSTAL_CODE.test(value) && line.holds(PLACE_WORDS)) return true;
  return /^\d{6}$/.test(compact) && line.holds(POSTAL_CODE_WORDS);
}

/** Whether a value has the form of an identifier, wherever it stands. */
export function isLikelyIdentifierValue(rawValue: string, key: string | null = null): boolean {
  const value = cleanText(rawValue);
  if (valueLooksDateLike(value)) return false;
  if (key === 'parcel_number' && isShortParcelNumber(value)) return true;
  const compact = compactIdentifierValue(value);
  // The certificate of a tax deduction may be numbered in letters.
  if (key === 'certificate_number' && /^[A-Z]{7}$/.test(compact)) return true;
  return compact.length >= SHORTEST_VALUE && compact.length <= LONGEST_VALUE && /\d/.test(compact);
}

export type IdentifierShape =
  'aadhaar_12_digit' | 'vid_16_digit' | 'pan' | 'passport' | 'numeric' | 'alphanumeric' | 'structured';

export function classifyIdentifierShape(value: string, key = ''): IdentifierShape {
  const compact = compactIdentifierValue(value).toUpperCase();
  if (key === 'aadhaar_number' && /^[2-9]\d{11}$/.test(compact)) return 'aadhaar_12_digit';
  if (key === 'vid_number' && /^\d{16}$/.test(compact)) return 'vid_16_digit';
  if (/^[A-Z]{5}\d{4}[A-Z]$/.test(compact)) return 'pan';
  if (/^[A-Z]\d{7}$/.test(compact)) return 'passport';
  if (/^\d+$/.test(compact)) return 'numeric';
  return compact ? 'alphanumeric' : 'structured';
}

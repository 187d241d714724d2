/**
 * What tells a place from other text. Each expression finds its shape anywhere in a text; none makes sure that the
 * text is an address, so that rules weigh several of them.
 */

/** A settlement and its region, as in "Springfield, IL 62701". Any two names parted by a comma look so. */
export const CITY_STATE_PATTERN =
  /\b[A-Za-z][A-Za-z .'-]{2,40},\s*(?:[A-Z]{2}|[A-Za-z][A-Za-z .'-]{3,40})(?:\s+\d{4,6}(?:-\d{4})?)?\b/;

/** A state and a ZIP code. Without Montana, whose code is also a unit of weight; "DE 13351" is in Germany, not in Delaware. */
export const AMERICAN_ADDRESS = new RegExp(
  String.raw`\b(?:${[
    'A[LKZR]|C[AOT]|DC|DE(?=,? +19[789])|FL|GA|HI|I[ADLN]|K[SY]|LA|M[ADEINOS]|N[CDEHJMVY]|O[HKR]|PA|RI|S[CD]|T[NX]|UT|V[AT]',
    'W[AIVY]',
  ].join('|')}),?\s+\d{5}(?:-\d{4})?\b`,
);

const STREET_WORDS = String.raw`street|st\.?|avenue|ave\.?|road|rd\.?|boulevard|blvd\.?|drive|dr\.?|lane|ln\.?|place|pl\.?|court|ct\.?|way`;

/** A house number with its street, or a postal code of the United States or of Canada. */
export const STREET_OR_POSTAL_PATTERN = new RegExp(
  [
    String.raw`\b\d{1,6}\s+[A-Z0-9 .'-]{2,40}\s+(?:${STREET_WORDS})(?!\w)`,
    String.raw`\b\d{5}(?:-\d{4})?\b`,
    String.raw`\b[A-Z]\d[A-Z]\s*\d[A-Z]\d\b`,
  ].join('|'),
  'i',
);

/** Words that stand in addresses, also in those without a house number. */
export const STRONG_LOCATION_SIGNAL_PATTERN = new RegExp(
  String.raw`\b(?:${[
    'flat|apartment|suite|ste|tower|block|floor|plot|sector|pocket|phase|road|rd|street|st|lane|avenue|ave|boulevard|blvd',
    'jalan|jln|taman|lorong|lebuh|persiaran|drive|dr|village|tehsil|taluka|district|dist|ward|post|police station|pin|pincode|postal|zip|khasra|khata|mouza',
    String.raw`nagar|colony|society|building|premises|house|p\.?o|p\.?s|h\.?no`,
  ].join('|')})\b`,
  'i',
);

/** A room or flat with its number. */
export const NUMBERED_UNIT_PATTERN =
  /\b(?:room|unit|suite|ste|flat|apartment)\s*(?:no\.?|number|#)?\s*[a-z-]{0,40}\d+\b/i;

/** Names of places in a row, as in "Delhi, Mumbai, Chennai". */
export const CITY_LIST_PATTERN = /\b[A-Za-z][A-Za-z .'-]{2,60}(?:,\s*[A-Za-z][A-Za-z ./'-]{2,60})+\b/;

/** Whether the text is plainly a place: an address, or of a document's subject also cities in a row. */
export function hasStrongLocationSignal(value: string, role?: string): boolean {
  return (
    STREET_OR_POSTAL_PATTERN.test(value) ||
    CITY_STATE_PATTERN.test(value) ||
    NUMBERED_UNIT_PATTERN.test(value) ||
    (STRONG_LOCATION_SIGNAL_PATTERN.test(value) && /[\d,]/.test(value)) ||
    (role === 'subject_location' && CITY_LIST_PATTERN.test(value))
  );
}

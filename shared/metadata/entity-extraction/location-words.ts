import { PARENTS, SPOUSES } from '../../names/relatives.ts';
import { wholeWords } from '../../text/word-patterns.ts';

/** The words by which a captioned place is found in a document and told from what stands around it. */

export type LocationRole =
  'property_location' | 'address' | 'subject_location' | 'issuing_place' | 'event_place';

/** A caption under which documents print a place. */
export interface LocationLabelRule {
  readonly role: LocationRole;
  /** Shown for the place, whatever the caption was. */
  readonly label: string;
  /** How many lines below the caption can belong to it. */
  readonly continuationLines: number;
  readonly caption: RegExp;
}

/** The first rule whose caption a line holds decides: a plot under "Address" is the property. */
export const LOCATION_LABEL_RULES: readonly LocationLabelRule[] = Object.freeze([
  {
    role: 'property_location',
    label: 'Location',
    continuationLines: 5,
    caption: wholeWords(
      '(?:schedule|description|details) of (?:the )?property',
      'property (?:description|address|details|situated|location)|rental property|property(?= ?:)',
      'insured (?:property|address|premises)|address insured|address of (?:the )?dwelling',
      '(?:licensed|leased|demised) premises|premises (?:known as|situated)|premises(?: ?address)?',
      '(?:flat|room|unit|apartment|plot|khasra|khata)(?: ?(?:number|no))?',
    ),
  },
  {
    role: 'address',
    label: 'Address',
    continuationLines: 4,
    caption: wholeWords(
      '(?:registered|mailing|billing|service|residential|permanent|present|current|home|employer|communication|office) address',
      'address(?: of)?|resident of|residing at|[rc]/o',
    ),
  },
  {
    role: 'subject_location',
    label: 'Subject Location',
    continuationLines: 2,
    caption: wholeWords(
      '(?:event|site|service|delivery) location|ship to|deliver to|venue|location|city state|city ?/ ?state',
    ),
  },
  {
    role: 'issuing_place',
    label: 'Issuing Place',
    continuationLines: 1,
    caption: wholeWords(
      'place of issue|issuing place|issued at|issued in|sub ?registrar office|registrar office|registration office',
      'sro office',
    ),
  },
  {
    role: 'event_place',
    label: 'Event Place',
    continuationLines: 2,
    caption: wholeWords(
      'place of (?:birth|death|marriage|event)|(?:event|marriage|birth|death) place|solemnized at',
    ),
  },
]);

const DEAL_WORDS =
  'monthly rent|rent|license fee|security deposit|deposit|lease term|term|lease start|lease end|stamp duty|consideration';
const PARTY_WORDS =
  'buyer|seller|lessor|lessee|licensor|licensee|landlord|tenant|first party|second party|party';
const APPROVAL_WORDS = 'product|agency|film cleared|commercial|approval|approved';

/** How a line begins that opens another field, or a numbered clause. */
export const HARD_STOP = new RegExp(
  String.raw`^(?:\d{1,2}\. [a-z0-9]|(?:${[
    `name|(?:${PARENTS})(?:'s)? name|${SPOUSES}`,
    'dob|date of birth|gender|age|mobile|phone|email|pan|aadhaa?r',
    'passport|uan|account|certificate|registration|application|reference|invoice|receipt|document|policy|licen[sc]e',
    'police intimation|amount|total|balance|currency',
    DEAL_WORDS,
    'signature|signed|witness|executant|claimant|deponent|notary',
    PARTY_WORDS,
    APPROVAL_WORDS,
  ].join('|')})\b)`,
  'i',
);

/** Words that show a line to go on with an address, even where it begins like another field. */
export const ADDRESS_CONTINUATION = wholeWords(
  'address|flat|room|unit|apartment|suite|ste|tower|block|floor|plot|sector|pocket|phase|road|rd|street|st|lane|avenue',
  'ave|boulevard|blvd|drive|dr|village|tehsil|taluka|district|dist|state|city|ward|post|police station|pin|pincode',
  String.raw`p\.?o|p\.?s|h\.?no|(?:t|gh)[- ]?\d`,
  'postal|zip|near|noida|delhi|ghaziabad|gurugram|gurgaon|uttar pradesh|maharashtra|karnataka|india|tokyo|berlin',
  'khasra|khata|mouza|nagar|colony|society|building|premises|house',
);

/** Where the text of a place ends, because the next field begins on the same line. */
export const PLACE_BOUNDARY = wholeWords(
  'date|dob|date of birth|gender|age|mobile|phone|email|certificate|registration|application|reference|invoice|receipt',
  'policy|police intimation|amount|total|balance',
  DEAL_WORDS,
  'signature|signed|witness',
  PARTY_WORDS,
  String.raw`owner|page \d`,
  APPROVAL_WORDS,
  'check one',
);

/** What a deed says of the property's worth right below its address. */
export const VALUATION = wholeWords('stamp duty|consideration|market value|circle rate');

/** What a form asks for above the field, as in "Employer's name, address, and ZIP code". */
export const FORM_CAPTION = /\bname(?:,| and| &) address\b/i;

/** Sections whose name holds a word of places and which are none. */
export const NON_LOCATION_SECTION = wholeWords(
  'business unit|organi[sz]ational unit|organi[sz]ation unit|(?:cost|profit) (?:center|centre)|product line|check one',
  'physical description',
);

export const US_STATE_CODE = new RegExp(
  String.raw`\b(?:${[
    'AL|AK|AZ|AR|CA|CO|CT|DE|DC|FL|GA|HI|ID|IL|IN|IA|KS|KY|LA|ME|MD|MA|MI|MN|MS|MO|MT|NE|NV|NH|NJ|NM|NY|NC|ND|OH|OK|OR',
    'PA|RI|SC|SD|TN|TX|UT|VT|VA|WA|WV|WI|WY',
  ].join('|')})\b`,
);

/** It stands in the place of a value, and names none. */
export const GENERIC_PLACE_WORD = /^(?:address|place|location|city|state|country|pin|pincode|postal code)$/i;

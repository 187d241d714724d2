/** The words that tell what a place has to do with a document, and what is no place. */

export const PROPERTY_CONTEXT = words(
  '(?:schedule|description|details) of (?:the )?property|property (?:address|description|details|location|situated)',
  'subject property|said property|demised premises|leased premises|premises (?:known as|situated|described)',
);

export const PROPERTY_BOUNDARY_LANGUAGE = words(
  'bounded by|admeasuring|measuring|situated at|bearing (?:no|number)|(?:survey|municipal) (?:no|number)',
);

export const PARTY_ADDRESS_CONTEXT = new RegExp(
  [
    String.raw`\b(?:residential|permanent|present|communication|correspondence|mailing|billing)\s+address`,
    String.raw`(?:resident\s+of|residing\s+at|[rcsdw]\/o)\b`,
    String.raw`\b(?:lessor|lessee|landlord|tenant|buyer|seller|transferor|transferee|party)\b`,
  ].join('|'),
  'i',
);

export const OFFICE_ADDRESS_CONTEXT = words('(?:registered|corporate|head|branch) office|office address');

export const ISSUING_PLACE_CONTEXT = words(
  'sub ?registrar|registrar office|registration office|sro office|place of issue|issued (?:at|in)',
);

export const EVENT_PLACE_CONTEXT = words(
  'place of (?:birth|death|marriage|event)|solemnized at|(?:marriage|birth|death) place',
);

export const LABEL_ONLY_VALUE =
  /^(?:address|place|location|property|property address|property location|registered office|office address|city|state|country|pin|pincode|postal code|premises)$/i;

export const BOILERPLATE = words(
  'if you have received this communication|postal service|fax operator|do not receive all the pages|privacy',
  'confidential information',
);

/** What stands where a place might in reports, forms and tables. */
export const NOT_A_PLACE = words(
  'clear colorless liquid|brownish[- ]gray powder|crystalline solid|attached list|see attached',
  String.raw`(?:page|table) \d+|solubility|mutagenicity|solvents?|sample description|final report|addition to the`,
  'check one|please reserve|housing arrangements|autobiographical sketch|call [a-z]{2,40}|physical description',
  'business unit',
);

export const PERSON_OR_DEGREE = new RegExp(
  String.raw`\b(?:p\.?\s?h\.?\s?d|m\.?\s?d|d\.?\s?phil|professor|principal\s+investigator|telephone|title)\b`,
  'i',
);

/** The kinds of parts that a property's address is made of. */
export const PROPERTY_COMPONENTS: readonly RegExp[] = [
  words('flat|unit|apartment'),
  words(String.raw`tower|block|floor|building|premises|house|h\.?\s?no`),
  words('plot|khasra|khata|survey|mouza'),
  words('sector|phase|pocket|village|tehsil|taluka|district'),
  words('pin|pincode|postal'),
  /\b\d{3,}\b/,
];

/** Finds one of the phrases as whole words. A blank stands for any white space. */
function words(...phrases: readonly string[]): RegExp {
  const expression = phrases.join('|').replace(/ (?![?\]])/g, String.raw`\s+`);
  return new RegExp(String.raw`\b(?:${expression})\b`, 'i');
}

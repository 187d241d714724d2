/** A word of the query and everything that counts as finding it, itself first. Of a phrase every word must be found. */
export interface TermGroup {
  readonly term: string;
  readonly variants: readonly string[];
}

/** What proves who somebody is. */
const IDENTITY_DOCUMENTS = [
  'passport',
  'identity card',
  'pan card',
  'aadhaar',
  'driver license',
  'driver licence',
  'driving license',
  'driving licence',
  'national identity',
  'national identity card',
  'residence permit',
] as const;

const IDENTITY_PURPOSE = new RegExp(
  [
    '^(?:(?:documents?|papers?)\\s+)?',
    '(?:(?:i can use to|i can use|that|to|for)\\s+)?',
    '(?:(?:prove|verify|confirm|establish)\\s+(?:who i am|my identity)|proof(?: of)?(?: my)? identity|(?:photo|picture) (?:ids?|identification))$',
  ].join(''),
  'i',
);

/** Whether the text asks for whatever proves who somebody is. */
export const namesPurpose = (text: string): boolean => IDENTITY_PURPOSE.test(text.trim());

/** For a text that asks for proof of identity as a whole, the documents that give it; otherwise nothing. */
export function purposeEvidenceGroups(text: string): readonly TermGroup[] | null {
  return namesPurpose(text) ? [{ term: 'identity-purpose', variants: IDENTITY_DOCUMENTS }] : null;
}

/** Tells whether a document serves the purpose that the text names, if it names one. */
export function purposeMatcher(text: string): (document: { readonly subtype: string }) => boolean {
  if (!namesPurpose(text)) return () => true;
  return ({ subtype }) => {
    const named = subtype.trim().toLowerCase();
    // "Aadhaar Card" and "Aadhaar" are one document.
    return IDENTITY_DOCUMENTS.some((document) => named === document || named === `${document} card`);
  };
}

import type { IdentifierKey } from '../identifier-metadata/identifier-keys.ts';

/**
 * What a passport, an identity card, a visa or a driving licence says of itself where its form fixes the place of each
 * value. Such a value stands before everything that the rest of the text may be taken for.
 */
export interface IdentityPaper {
  readonly source: 'mrz_document_structure' | 'licence_field_numbers';
  /** Null when the paper does not say it clearly. */
  readonly subtype: string | null;
  readonly holder: IdentityPaperHolder | null;
  readonly number: IdentityPaperNumber | null;
  readonly dateOfBirth: string | null;
  readonly issueDate: string | null;
  readonly expiryDate: string | null;
  /** The lines that hold all this. */
  readonly evidence: string;
}

export interface IdentityPaperHolder {
  /** Given names, then the surname. */
  readonly name: string;
  /** Otherwise a person is asked. */
  readonly isSure: boolean;
}

export interface IdentityPaperNumber {
  readonly key: IdentifierKey;
  readonly label: string;
  readonly value: string;
}

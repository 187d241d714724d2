import type { DocType } from '../../metadata/document-type/document-types.ts';
import type { IdentifierKey } from '../../metadata/identifier-metadata/identifier-keys.ts';
import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';
import type { Category } from '../../organization/category-keywords.ts';
import type { TextTest } from '../../text/phrase-tests.ts';

/** Which fields a document carries. A field in none of the lists is undescribed. */
export interface FieldLists {
  /** Normally printed on the document. */
  readonly required?: readonly MetadataFieldKey[];
  /** Printed on some of them. */
  readonly optional?: readonly MetadataFieldKey[];
  /** Printed on none of them. */
  readonly notApplicable?: readonly MetadataFieldKey[];
}

/** How a document is called, which numbers it carries, and where its fields differ from its family's. */
export interface DocumentDescription extends FieldLists {
  /**
   * Other English names that head the document. An issuer's name is none: it heads other papers too. Nor is a
   * name that documents of other regions with this label print as well: names are what tells them apart.
   */
  readonly names?: readonly string[];
  /**
   * What the document is called in other languages, by language code, as it is printed. Under `en` stand the English
   * names that every region prints, and which therefore don't tell its papers apart.
   */
  readonly namesIn?: Readonly<Record<string, readonly string[]>>;
  /** Wording that tells the document from others with its label without being its name. No issuer either. */
  readonly printed?: readonly string[];
  /** The kinds of number that name this very document or its holder, most important first. */
  readonly identifiers?: readonly IdentifierKey[];
  readonly otherIdentifiers?: readonly IdentifierKey[];
  /** What else such a paper says. Other things bear its names too: without any of it they are no sign of it. */
  readonly besides?: TextTest;
  /** Described from its purpose, not yet compared with a real one. */
  readonly provisional?: true;
}

/** A kind of paper, as it looks everywhere. A region's own one names it and says only what differs there. */
export interface PaperKind extends DocumentDescription {
  readonly label: string;
  /** Stated when the family allows several types and the kind is not of the first. */
  readonly docType?: DocType;
  /** The collection in which people look for it, where that is not the family's. */
  readonly category?: Category;
  /** Only the regions that describe it know such a paper. */
  readonly isNational?: true;
  /**
   * Any of them tells the kind wherever it stands in a text, and so does each of its names, where the document was read as of
   * its type, of `readAs` or of none. A kind without the list is told by its heading alone.
   */
  readonly cues?: readonly TextTest[];
  /** Papers of other kinds speak of it too: of its names only those among the cues tell it. */
  readonly isNamedByOthers?: true;
  /** They tell the kind only where the type is settled. */
  readonly cuesWithinType?: readonly TextTest[];
  /** What only such a paper carries, all of it, also where its heading is a picture or stands at its foot. */
  readonly form?: readonly TextTest[];
  /** Other types that such papers are taken for. */
  readonly readAs?: readonly DocType[];
  /** Its cues are tried before those of all other kinds. */
  readonly isTelling?: true;
}

/** What may follow a document's name in its title. `period` is both of its days. */
export type TitlePart = 'owner' | 'issuer' | 'issueDate' | 'period';

/** Papers of one profile, and what they have in common. */
export interface PaperFamily {
  /** The types that its papers may have, the usual one first. */
  readonly docTypes: readonly [DocType, ...DocType[]];
  /** The collection in which they are kept. Without one their type decides. */
  readonly category?: Category;
  /**
   * The numbers that they carry, the one that names the document itself first. The numbers of its holder follow,
   * and those of other things, which must be listed too: what is not listed is weighed by the document's type.
   */
  readonly numbers?: readonly IdentifierKey[];
  readonly titleParts?: readonly TitlePart[];
  /** A plain address on such papers is the place that they are about. */
  readonly isAboutAddress?: true;
  /** What a model is asked for beyond what any document may carry, and what of that such papers never hold. */
  readonly askedLabels: { readonly add: readonly string[]; readonly drop: readonly string[] };
  readonly fields: FieldLists;
  /** By catalogue key. Within a type the first kind with a cue that is found decides, so the order counts. */
  readonly kinds: Readonly<Record<string, PaperKind>>;
}

/** Keeps the keys and labels as types. */
export function paperFamily<const Family extends PaperFamily>(family: Family): Family {
  return family;
}

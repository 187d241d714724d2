import type { DocumentProfileId } from '../../metadata/document-profile-types.ts';
import { docTypesOfProfile } from '../../metadata/document-profile-types.ts';
import type { DocType } from '../../metadata/document-types.ts';
import type { IdentifierKey } from '../../metadata/identifier-keys.ts';
import type {
  DocumentCatalogueEntry,
  DocumentCatalogueFile,
  DocumentSynonym,
} from '../document-catalogue-types.ts';
import { type FieldLists, PROFILE_FIELDS } from './profile-fields.ts';

/** What one document adds to, or changes in, what its profile says of its fields. */
export interface DocumentDescription extends FieldLists {
  readonly label: string;
  /** Stated when the profile allows several types and the document is not of the first. */
  readonly docType?: DocType;
  /** Stated when the document is not issued in all regions of its file. */
  readonly regions?: readonly string[];
  /**
   * Other English names that head the document. An issuer's name is none: it heads other papers too. Nor is a
   * name that documents of other regions with this label print as well: names are what tells them apart.
   */
  readonly names?: readonly string[];
  /** What the document is called in other languages, by language code, as it is printed. */
  readonly namesIn?: Readonly<Record<string, readonly string[]>>;
  /** Wording that tells the document from others with its label without being its name. No issuer either. */
  readonly printed?: readonly string[];
  /** The kinds of number that name this very document or its holder, most important first. */
  readonly identifiers?: readonly IdentifierKey[];
  readonly otherIdentifiers?: readonly IdentifierKey[];
  /** Described from its purpose, not yet compared with a real one. */
  readonly provisional?: true;
}

/** Documents by entry key, under the profile they belong to. The order written is the catalogue's order. */
export type DocumentDescriptions = Partial<
  Record<DocumentProfileId, Readonly<Record<string, DocumentDescription>>>
>;

/** The entries of one region file. */
export function describeDocuments(
  regions: readonly string[],
  descriptions: DocumentDescriptions,
): DocumentCatalogueFile {
  const sections = Object.entries(descriptions) as [DocumentProfileId, Record<string, DocumentDescription>][];
  const documents = sections.flatMap(([profileId, section]) =>
    Object.entries(section).map(([key, description]): DocumentCatalogueEntry => {
      const { identifiers = [], otherIdentifiers = [] } = description;
      return {
        key,
        label: description.label,
        docType: description.docType ?? docTypesOfProfile(profileId)[0] ?? 'Other',
        profileId,
        regions: description.regions ?? regions,
        synonyms: synonymsOf(description),
        identifiers: { primary: identifiers, secondary: otherIdentifiers },
        fields: fieldsOf(description, PROFILE_FIELDS[profileId]),
        validationStatus: description.provisional ? 'provisional' : 'established',
      };
    }),
  );
  return { documents };
}

/** English that is no name, and so must not be taken for a heading. */
const PRINTED_WORDING = 'en-x-printed';

function synonymsOf({ names = [], namesIn = {}, printed = [] }: DocumentDescription): DocumentSynonym[] {
  const foreign = Object.entries(namesIn).flatMap(([lang, texts]) => texts.map((text) => ({ text, lang })));
  return [
    ...names.map((text) => ({ text })),
    ...foreign,
    ...printed.map((text) => ({ text, lang: PRINTED_WORDING })),
  ];
}

/** The document's own lists win over its profile's. */
function fieldsOf(own: FieldLists, profile: FieldLists): Required<FieldLists> {
  const { required = [], optional = [], notApplicable = [] } = own;
  const described = new Set([...required, ...optional, ...notApplicable]);
  const rest = (fields: FieldLists['required'] = []) => fields.filter((field) => !described.has(field));
  return {
    required: [...required, ...rest(profile.required)],
    optional: [...optional, ...rest(profile.optional)],
    notApplicable: [...notApplicable, ...rest(profile.notApplicable)],
  };
}

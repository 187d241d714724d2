import type { DocType } from '../../metadata/document-type/document-types.ts';
import type {
  DocumentCatalogueEntry,
  DocumentCatalogueFile,
  DocumentSynonym,
} from '../document-catalogue-types.ts';
import { type FamilyId, type KindKey, PAPER_FAMILIES, PAPER_KINDS } from '../kinds/paper-families.ts';
import type { DocumentDescription, FieldLists } from '../kinds/paper-family.ts';

/** A region's own paper: of a known kind, from which it says only what differs, or of one that is its alone. */
export type RegionalDocument = DocumentDescription & {
  /** Stated when the document is not issued in all regions of its file. */
  readonly regions?: readonly string[];
} & (
    | { readonly kind: KindKey }
    | { readonly profileId: FamilyId; readonly label: string; readonly docType?: DocType }
  );

type DescribedKind = DocumentDescription & {
  readonly profileId: FamilyId;
  readonly label: string;
  readonly docType?: DocType;
};

const KINDS: ReadonlyMap<string, DescribedKind> = new Map(PAPER_KINDS.map((kind) => [kind.key, kind]));

/** English that is no name, and so must not be taken for a heading. */
export const PRINTED_WORDING = 'en-x-printed';

/** The entries of one region file, by their keys. The order written is the catalogue's order. */
export function describeDocuments(
  regions: readonly string[],
  documents: Readonly<Record<string, RegionalDocument>>,
): DocumentCatalogueFile {
  return {
    documents: Object.entries(documents).map(([key, document]) => {
      const kind = 'kind' in document ? KINDS.get(document.kind) : document;
      if (!kind) throw new Error(`${key} is of no known kind.`);
      return describe(key, document.regions ?? regions, kind, document);
    }),
  };
}

/** The papers that look much alike everywhere, and the fallback for countries without a file of their own. */
export function describeKindsOfEverywhere(): DocumentCatalogueFile {
  return {
    documents: PAPER_KINDS.filter(({ isNational }) => !isNational).map((kind) =>
      describe(kind.key, ['*'], kind, kind),
    ),
  };
}

/** What the document itself says wins over its kind, and that over its family. Its names are its own. */
function describe(
  key: string,
  regions: readonly string[],
  kind: DescribedKind,
  own: DocumentDescription,
): DocumentCatalogueEntry {
  const family = PAPER_FAMILIES[kind.profileId];
  const besides = own.besides ?? kind.besides;
  return {
    key,
    label: kind.label,
    docType: kind.docType ?? family.docTypes[0],
    profileId: kind.profileId,
    regions,
    synonyms: synonymsOf(own),
    ...(besides && { besides }),
    identifiers: {
      primary: own.identifiers ?? kind.identifiers ?? [],
      secondary: own.otherIdentifiers ?? kind.otherIdentifiers ?? [],
    },
    fields: [kind, family.fields].reduce(fieldsOf, own) as Required<FieldLists>,
    validationStatus: own.provisional ? 'provisional' : 'established',
  };
}

function synonymsOf({ names = [], namesIn = {}, printed = [] }: DocumentDescription): DocumentSynonym[] {
  const foreign = Object.entries(namesIn).flatMap(([lang, texts]) => texts.map((text) => ({ text, lang })));
  return [
    ...names.map((text) => ({ text })),
    ...foreign,
    ...printed.map((text) => ({ text, lang: PRINTED_WORDING })),
  ];
}

/** The first lists win. */
function fieldsOf(own: FieldLists, general: FieldLists): FieldLists {
  const { required = [], optional = [], notApplicable = [] } = own;
  const described = new Set([...required, ...optional, ...notApplicable]);
  const rest = (fields: FieldLists['required'] = []) => fields.filter((field) => !described.has(field));
  return {
    required: [...required, ...rest(general.required)],
    optional: [...optional, ...rest(general.optional)],
    notApplicable: [...notApplicable, ...rest(general.notApplicable)],
  };
}

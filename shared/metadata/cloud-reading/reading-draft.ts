import { identifierPriority, type RegionOption } from '../../document-schema/document-catalogue.ts';
import type { DocumentCatalogueEntry } from '../../document-schema/document-catalogue-types.ts';
import type { JsonRecord } from '../../json/records.ts';
import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';
import { userOwnedFields } from '../../sync/metadata-tier.ts';
import { isBlank } from '../../text/text-forms.ts';
import { agreedOn } from './catalogue-names.ts';
import { type ListedField, listedFieldsOf, valueText } from './cloud-values.ts';

/** A cloud reading on its way into our own shapes. Each step reads what the earlier ones left. */
export class ReadingDraft {
  readonly core: Record<string, unknown>;
  readonly region: string;
  readonly listed: readonly ListedField[];
  /** The kinds of paper that it may be, once the steps know. */
  candidates: readonly DocumentCatalogueEntry[] = [];
  readonly #confirmed: ReadonlySet<string>;

  constructor(core: JsonRecord, { region }: RegionOption) {
    this.core = { ...core };
    this.region = region ?? '';
    this.listed = listedFieldsOf(core);
    this.#confirmed = new Set(userOwnedFields(core));
  }

  textOf(key: string): string {
    return valueText(this.core[key]);
  }

  /** A person's word, which nothing here changes. */
  isConfirmed(key: string): boolean {
    return this.#confirmed.has(key);
  }

  /** Whether a value may be put there: nothing is known, and no person said that there is nothing. */
  isOpen(key: string): boolean {
    return isBlank(this.core[key]) && !this.isConfirmed(key);
  }

  /** Whether a value stands there that may be put right. */
  isCorrectable(key: string): boolean {
    return !isBlank(this.core[key]) && !this.isConfirmed(key);
  }

  /** Whether a paper of this kind can carry the field: unless every candidate denies it. */
  applies(field: MetadataFieldKey): boolean {
    const deny = (entry: DocumentCatalogueEntry) => entry.fields?.notApplicable?.includes(field);
    return this.candidates.length === 0 || !this.candidates.every(deny);
  }

  /** The number by which a paper of this kind is known, when the candidates agree. */
  get identifierKind(): string | undefined {
    return agreedOn(this.candidates, ({ key }) => identifierPriority(key)[0]);
  }
}

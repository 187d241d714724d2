import type { DocumentStoreService } from '../../../store/document-store-service.ts';

/** A paper as it stands in a vault once it was read. */
export interface Paper {
  readonly id: string;
  readonly name?: string;
  readonly text?: string;
  readonly docType?: string;
  readonly subtype?: string;
  readonly title?: string;
  readonly owner?: string;
  readonly nominee?: string;
  readonly provider?: string;
  readonly identifier?: string;
  readonly issueDate?: string;
  readonly expiryDate?: string;
  readonly amount?: number;
  readonly currency?: string;
  readonly status?: string;
  readonly importedAt?: string;
  /** By their keys. */
  readonly facts?: Readonly<Record<string, string>>;
}

export function storePaper(store: DocumentStoreService, paper: Paper): void {
  const { id, name = `${id}.pdf`, text = '', identifier, facts = {}, docType = 'Other' } = paper;
  const importedAt = paper.importedAt ?? new Date().toISOString();
  store.saveDocument({
    id,
    originalName: name,
    sourcePath: name,
    vaultFileName: `${id}.pdf.enc`,
    extension: '.pdf',
    sizeBytes: 1000,
    sha256: id,
    iv: '',
    tag: '',
    importedAt,
    createdAt: importedAt,
    status: paper.status ?? 'ready',
    rawText: text,
    docType,
    reviewRequired: false,
  });
  const number = identifier
    ? [{ factKey: 'policy_number', label: 'Policy Number', value: identifier, category: 'identifier' }]
    : [];
  store.replaceDocumentFacts(id, [
    ...number,
    ...Object.entries(facts).map(([factKey, value]) => ({ factKey, label: factKey, value })),
  ]);
  store.upsertDocumentAnnotation(id, 'metadata_core_v1', {
    docType,
    documentSubtype: paper.subtype ?? null,
    documentTitle: paper.title ?? null,
    ownerName: paper.owner ?? null,
    nomineeName: paper.nominee ?? null,
    providerName: paper.provider ?? null,
    primaryIdentifier: identifier ? { label: 'Policy Number', value: identifier } : null,
    issueDate: paper.issueDate ?? null,
    expiryDate: paper.expiryDate ?? null,
    renewalDate: null,
    amount: paper.amount ?? null,
    currency: paper.currency ?? null,
  });
}

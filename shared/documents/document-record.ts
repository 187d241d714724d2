/**
 * A document as every part of the application handles it. Times are ISO-8601 UTC with milliseconds, dates are
 * YYYY-MM-DD.
 */
export interface DocumentRecord extends DocumentListRecord {
  /** Counts the changes of the name. */
  readonly renameRevision: number;
  /** Which device gave the name, and the count of its edit clock then; 0 and null before any rename. */
  readonly nameSeq: number;
  readonly nameDevice: string | null;
}

/** A document in a list of many: the same without its name's history, and with its text left unread. */
export interface DocumentListRecord {
  readonly id: string;
  readonly sourcePath: string;
  readonly originalName: string;
  readonly vaultFileName: string;
  readonly extension: string;
  readonly sizeBytes: number;
  readonly sha256: string;
  readonly iv: string;
  readonly tag: string;
  /** The sealed key that alone opens the document's body. */
  readonly wrappedDek: string | null;
  readonly importedAt: string;
  readonly status: string;
  readonly textSource: string | null;
  readonly ocrConfidence: number | null;
  readonly pageCount: number | null;
  readonly visionModel: string | null;
  readonly notes: readonly unknown[];
  /** Null when there is a text that cannot be read now, as in a locked vault. */
  readonly rawText: string | null;
  readonly rawTextPreview: string;
  readonly docType: string | null;
  /** What kind of paper it is, where nobody guesses: "Utility Bill". */
  readonly kind: string | null;
  readonly providerName: string | null;
  readonly issueDate: string | null;
  readonly expiryDate: string | null;
  readonly renewalDate: string | null;
  readonly amount: number | null;
  readonly currency: string | null;
  readonly extractionConfidence: number | null;
  readonly extractionSource: string | null;
  readonly reviewRequired: boolean;
  /** Set by a person's review only. */
  readonly reviewedAt: string | null;
  readonly reminderAction: string | null;
  readonly reminderSnoozeUntil: string | null;
  readonly folderId: string | null;
  readonly sourceType: string;
  readonly statementPeriodStart: string | null;
  readonly statementPeriodEnd: string | null;
  readonly ownerName: string | null;
  /** Set while the document is in the trash. */
  readonly deletedAt: string | null;
  readonly deletedReason: string | null;
  readonly deletedFromFolderId: string | null;
  readonly starred: boolean;
  readonly lastOpenedAt: string | null;
  readonly openCount: number;
  readonly createdAt: string;
  readonly updatedAt: string;
  readonly processingJobStatus: string | null;
  readonly processingAttempts: number | null;
  readonly processingLastError: string | null;
  readonly processingJobCreatedAt: string | null;
  readonly processingJobUpdatedAt: string | null;
}

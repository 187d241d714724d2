import { randomUUID } from 'node:crypto';
import type { ReaderOutputSummary } from '@korvano/shared/bridge/document-detail.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { packJsonList, parseJsonList } from '../json-columns.ts';
import type { VaultDatabase } from './vault-database.ts';

/** What one reader made of a document, as its caller hands it over. */
export interface ReaderOutputInput {
  readonly id?: string | null;
  readonly outputId?: string | null;
  readonly label?: string | null;
  /** `primary`, `primary_component`, `component` (unless given) or `diagnostic`. */
  readonly role?: string | null;
  readonly parser?: string | null;
  readonly sourceType?: string | null;
  readonly confidence?: number | null;
  readonly pageCount?: number | null;
  /** The first that is there counts. */
  readonly rawText?: string | null;
  readonly fullText?: string | null;
  readonly text?: string | null;
  readonly pages?: readonly unknown[] | null;
  /** In place of `pages`: what `packJsonList` made of them. */
  readonly packedPages?: string | null;
}

export interface StoredReaderOutput extends ReaderOutputSummary {
  /** Only when asked for; empty when it cannot be read now. */
  readonly rawText?: string;
  readonly pages?: readonly unknown[];
  /** What `parseJsonList` reads; null without pages. */
  readonly packedPages?: string | null;
}

export interface RecognisedPages {
  /** Kept by readings that came to no end. */
  readonly kept: readonly string[];
  /** Of the last one that did. */
  readonly stored: readonly string[];
}

export interface ReaderOutputOptions {
  readonly includeText?: boolean;
  readonly includePages?: boolean;
  /** For whoever opens them in a thread. */
  readonly includePackedPages?: boolean;
}

/** The separate texts that the readers of a document produced, kept to be shown, exported and compared. */
export interface ReaderOutputs {
  /**
   * Puts the outputs in place of the document's former ones, without those that hold neither text nor pages. Throws
   * with the code `vault_locked`, and keeps the former ones, when there is no vault key.
   */
  replaceDocumentReaderOutputs(
    documentId: string,
    outputs: readonly ReaderOutputInput[],
  ): StoredReaderOutput[];
  /**
   * For outputs so long that each is added by itself: seals it, and gives what stores it, for another turn. Nothing is stored
   * of one that holds neither text nor pages.
   */
  sealReaderOutput(documentId: string, output: ReaderOutputInput): () => void;
  /** The one that fed the extraction comes first. */
  listDocumentReaderOutputs(documentId: string, options?: ReaderOutputOptions): StoredReaderOutput[];
  getDocumentReaderOutput(
    documentId: string,
    outputId: string,
    options?: ReaderOutputOptions,
  ): StoredReaderOutput | undefined;
  /** Keeps pages, packed, of a reading that is still under way: the next one need not read them again. */
  keepRecognisedPages(documentId: string, packedPages: string): void;
  /** What the platform's OCR has read of the document's file: lists of pages, packed. */
  listRecognisedPages(documentId: string): RecognisedPages;
  /** To be called once their reading is stored. */
  forgetRecognisedPages(documentId: string): void;
}

interface ReaderOutputRow {
  readonly document_id: string;
  readonly output_id: string;
  readonly label: string;
  readonly role: string;
  readonly parser: string | null;
  readonly source_type: string | null;
  readonly confidence: number | null;
  readonly page_count: number | null;
  readonly text_length: number;
  readonly raw_text: string | null;
  readonly pages_json: string | null;
  readonly has_pages: number;
  readonly created_at: string;
  readonly updated_at: string;
}

/** The role of pages that no reading has used yet. Whoever lists outputs doesn't get them. */
const RECOGNISED = 'recognised';
const PLATFORM_OCR = 'native_ocr';
const LABEL_RECOGNISED = 'Pages recognised so far';

/** The sealed columns can be very long: they are read only when asked for, and tell otherwise whether they hold anything. */
const SELECT_OUTPUTS = `
  SELECT document_id, output_id, label, role, parser, source_type, confidence, page_count, text_length,
    CASE WHEN @includeText THEN raw_text END AS raw_text,
    CASE WHEN @includePages THEN pages_json END AS pages_json, pages_json IS NOT NULL AS has_pages,
    created_at, updated_at
  FROM document_reader_outputs WHERE document_id = @documentId AND role <> '${RECOGNISED}'`;

export function readerOutputs(store: VaultDatabase): ReaderOutputs {
  const toOutput = (row: ReaderOutputRow, options: ReaderOutputOptions): StoredReaderOutput => {
    const key = [row.document_id, row.output_id];
    const open = store.cipher.open.bind(store.cipher);
    const openPages = () => open('reader_output_pages', key, row.pages_json);
    return {
      id: row.output_id,
      outputId: row.output_id,
      label: row.label,
      role: row.role,
      parser: row.parser || null,
      sourceType: row.source_type || null,
      confidence: row.confidence,
      pageCount: row.page_count,
      textLength: row.text_length,
      hasText: row.text_length > 0,
      hasPages: Boolean(row.has_pages),
      createdAt: row.created_at,
      updatedAt: row.updated_at,
      ...(options.includeText && { rawText: open('reader_output_text', key, row.raw_text) ?? '' }),
      ...(options.includePages && { pages: parseJsonList(openPages()) }),
      ...(options.includePackedPages && { packedPages: openPages() ?? null }),
    };
  };

  const listDocumentReaderOutputs = (documentId: string, options: ReaderOutputOptions = {}) =>
    store.db
      .all<ReaderOutputRow>(`${SELECT_OUTPUTS} ORDER BY role = 'primary' DESC, output_id`, {
        documentId,
        ...wantedColumns(options),
      })
      .map((row) => toOutput(row, options));

  const seal = (documentId: string, output: ReaderOutputInput) => {
    const outputId = idOf(output);
    const key = [documentId, outputId];
    const text = contentOf(output);
    const now = new Date().toISOString();
    const row = {
      documentId,
      outputId,
      label: textOf(output.label).trim() || outputId,
      role: textOf(output.role).trim() || 'component',
      parser: textOf(output.parser).trim() || null,
      sourceType: textOf(output.sourceType).trim() || null,
      confidence: numberOf(output.confidence),
      pageCount: numberOf(output.pageCount),
      textLength: text.length,
      text: store.cipher.seal('reader_output_text', key, text) ?? '',
      pages: store.cipher.seal('reader_output_pages', key, pagesOf(output)),
      now,
    };
    return () =>
      void store.db.run(
        `INSERT INTO document_reader_outputs (document_id, output_id, label, role, parser, source_type, confidence,
         page_count, text_length, raw_text, pages_json, created_at, updated_at)
       VALUES (@documentId, @outputId, @label, @role, @parser, @sourceType, @confidence,
         @pageCount, @textLength, @text, @pages, @now, @now)`,
        row,
      );
  };

  return {
    replaceDocumentReaderOutputs(id, outputs) {
      const documentId = id.trim();
      if (!documentId) throw new Error('Document id is required.');
      return store.db.transaction(() => {
        store.db.run(
          'DELETE FROM document_reader_outputs WHERE document_id = ? AND role <> ?',
          documentId,
          RECOGNISED,
        );
        for (const output of outputs.filter(holdsAnything)) seal(documentId, output)();
        return listDocumentReaderOutputs(documentId);
      });
    },

    sealReaderOutput: (documentId, output) => (holdsAnything(output) ? seal(documentId, output) : () => {}),

    listDocumentReaderOutputs,

    getDocumentReaderOutput(documentId, outputId, options = {}) {
      const row = store.db.get<ReaderOutputRow>(`${SELECT_OUTPUTS} AND output_id = @outputId`, {
        documentId,
        outputId: outputId.trim(),
        ...wantedColumns(options),
      });
      return row && toOutput(row, options);
    },

    keepRecognisedPages(documentId, packedPages) {
      const output = { id: `${RECOGNISED}_${randomUUID()}`, label: LABEL_RECOGNISED, role: RECOGNISED };
      seal(documentId, { ...output, packedPages })();
    },

    listRecognisedPages(documentId) {
      const pages = store.db
        .all<Pick<ReaderOutputRow, 'output_id' | 'pages_json'>>(
          'SELECT output_id, pages_json FROM document_reader_outputs WHERE document_id = ? AND (role = ? OR output_id = ?)',
          documentId,
          RECOGNISED,
          PLATFORM_OCR,
        )
        .map(({ output_id: id, pages_json: json }) => ({
          isStored: id === PLATFORM_OCR,
          packed: store.cipher.open('reader_output_pages', [documentId, id], json) ?? '',
        }));
      const listOf = (wanted: boolean) =>
        pages.filter(({ isStored, packed }) => packed && isStored === wanted).map(({ packed }) => packed);
      return { kept: listOf(false), stored: listOf(true) };
    },

    forgetRecognisedPages: (documentId) =>
      void store.db.run(
        'DELETE FROM document_reader_outputs WHERE document_id = ? AND role = ?',
        documentId,
        RECOGNISED,
      ),
  };
}

const wantedColumns = ({ includeText, includePages, includePackedPages }: ReaderOutputOptions) => ({
  includeText: Number(includeText ?? false),
  includePages: Number(includePages || includePackedPages || false),
});
const idOf = (output: ReaderOutputInput): string => textOf(output.id || output.outputId).trim();
const pagesOf = ({ pages, packedPages }: ReaderOutputInput): string | null =>
  packedPages || (pages?.length ? packJsonList(pages) : null);
const contentOf = ({ rawText, fullText, text }: ReaderOutputInput): string =>
  textOf(rawText || fullText || text);
const holdsAnything = (output: ReaderOutputInput): boolean =>
  Boolean(idOf(output) && (contentOf(output).trim() || output.packedPages || output.pages?.length));

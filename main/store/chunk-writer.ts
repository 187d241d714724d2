import { normalizeVectorInput } from '@korvano/shared/organization/vector-math.ts';
import { takeInTurns } from '../background/work-in-turns.ts';
import type { PassageChunk } from './chunk-records.ts';
import type { DatabaseHandle, SqlValue } from './db/database-handle.ts';
import type { ColumnCipher } from './field-cipher.ts';
import { indexPassage } from './passage-index.ts';
import { encodeVector } from './vector-field.ts';
import type { VectorIndexRepository } from './vector-index-repository.ts';

/** So many are written before anybody notices. */
const FEW = 40;

/** A passage with its id and its place among those of its document. */
interface PlacedChunk extends PassageChunk {
  readonly id: number;
  readonly chunkIndex: number;
}

const INSERT_CHUNK = `
  INSERT INTO document_chunks (id, document_id, chunk_index, page_label, section_label, chunk_text, token_count,
    start_offset, end_offset, embedding_model, embedding_vector_json, created_at, updated_at)
  VALUES (@id, @documentId, @chunkIndex, @pageLabel, @sectionLabel, @text, @tokenCount,
    @startOffset, @endOffset, @model, @vector, @now, @now)`;

/**
 * Puts passages in the place of a document's former ones. Their words and their places among the vectors count only for a
 * passage that has its row, so the rows are written together, whatever else is written before and after them.
 */
export class ChunkWriter {
  readonly #db: DatabaseHandle;
  readonly #cipher: ColumnCipher;
  readonly #index: VectorIndexRepository;

  constructor(db: DatabaseHandle, cipher: ColumnCipher, index: VectorIndexRepository) {
    this.#db = db;
    this.#cipher = cipher;
    this.#index = index;
  }

  /** All of it in one write. */
  replace(documentId: string, chunks: readonly PassageChunk[]): number {
    return this.#db.transactionInPassing(() => {
      this.#deleteRows(documentId);
      this.#db.run(
        `DELETE FROM document_chunks_fts
         WHERE rowid IN (SELECT id FROM document_chunks_fts_content WHERE c1 = ?)`,
        documentId,
      );
      const placed = this.#place(chunks);
      for (const chunk of placed) {
        this.#db.run(INSERT_CHUNK, this.#rowOf(documentId, chunk));
        this.#insertWords(documentId, chunk);
        this.#insertVector(chunk);
      }
      return placed.length;
    });
  }

  /**
   * The same in many short writes, of which one exchanges the passages. Ends before it when `isWanted` says no, or the
   * document is gone; what had been written until then is found by nobody, and removed with the next passages.
   */
  async replaceInTurns(
    documentId: string,
    chunks: readonly PassageChunk[],
    isWanted: () => boolean,
  ): Promise<number> {
    if (!isWanted()) return 0;
    if (chunks.length <= FEW) return this.replace(documentId, chunks);
    const placed = this.#db.transactionInPassing(() => this.#place(chunks));
    const rows: Readonly<Record<string, SqlValue>>[] = [];
    const areWordsWritten = await this.#inTurns(documentId, isWanted, placed, (chunk) => {
      rows.push(this.#rowOf(documentId, chunk));
      this.#insertWords(documentId, chunk);
    });
    const isExchanged =
      areWordsWritten &&
      (await this.#inTurns(documentId, isWanted, [rows], () => {
        this.#deleteRows(documentId);
        for (const row of rows) this.#db.run(INSERT_CHUNK, { ...row, model: null, vector: null });
      }));
    if (!isExchanged) return 0;
    // They are several times as long as the text. A passage without one counts as unfinished.
    await this.#inTurns(documentId, isWanted, placed, (chunk) => {
      const { id, model, vector } = rows[chunk.id - (placed[0]?.id ?? 0)] ?? {};
      if (id === undefined || !model) return;
      this.#db.run(
        'UPDATE document_chunks SET embedding_model = ?, embedding_vector_json = ? WHERE id = ?',
        model,
        vector ?? null,
        id,
      );
      this.#insertVector(chunk);
    });
    await this.#inTurns(documentId, isWanted, this.#listFormerWords(documentId, placed), (id) =>
      this.#db.run('DELETE FROM document_chunks_fts WHERE rowid = ?', id),
    );
    return placed.length;
  }

  #inTurns<Item>(
    documentId: string,
    isWanted: () => boolean,
    items: readonly Item[],
    step: (item: Item) => unknown,
  ): Promise<boolean> {
    return takeInTurns(items.values(), {
      inTransaction: (work) => this.#db.transactionInPassing(work),
      prepare: () => (isWanted() && this.#db.get('SELECT 1 FROM documents WHERE id = ?', documentId)) || null,
      step: (_, item) => void step(item),
    });
  }

  /** Leaves blank ones out, and gives the others ids that nothing else will have, whatever becomes of them. */
  #place(chunks: readonly PassageChunk[]): PlacedChunk[] {
    const printed = chunks.map((chunk) => ({ ...chunk, text: chunk.text.trim() })).filter(({ text }) => text);
    const sequence = "FROM sqlite_sequence WHERE name = 'document_chunks'";
    const last = this.#db.value<number>(`SELECT seq ${sequence}`) ?? 0;
    this.#db.run(`DELETE ${sequence}`);
    this.#db.run(
      "INSERT INTO sqlite_sequence (name, seq) VALUES ('document_chunks', ?)",
      last + printed.length,
    );
    return printed.map((chunk, place) => ({
      ...chunk,
      id: last + 1 + place,
      chunkIndex: Number.isInteger(chunk.chunkIndex) ? (chunk.chunkIndex ?? 0) : place,
    }));
  }

  #rowOf(documentId: string, chunk: PlacedChunk): Readonly<Record<string, SqlValue>> {
    const { id, chunkIndex, text } = chunk;
    const place = [documentId, chunkIndex] as const;
    return {
      id,
      documentId,
      chunkIndex,
      pageLabel: chunk.pageLabel?.trim() || null,
      sectionLabel: chunk.sectionLabel?.trim() || null,
      text: this.#cipher.seal('chunk_text', place, text),
      tokenCount: chunk.tokenCount ?? wordCount(text),
      startOffset: chunk.startOffset ?? 0,
      endOffset: chunk.endOffset ?? 0,
      model: modelOf(chunk),
      vector: encodeVector(
        this.#cipher,
        'chunk_embedding',
        place,
        normalizeVectorInput(chunk.embeddingVector),
      ),
      now: new Date().toISOString(),
    };
  }

  #insertWords(documentId: string, { id, text }: PlacedChunk): void {
    indexPassage(this.#db, id, documentId, text);
  }

  #insertVector(chunk: PlacedChunk): void {
    const vector = normalizeVectorInput(chunk.embeddingVector);
    if (vector.length > 0) this.#index.replace('chunk', String(chunk.id), modelOf(chunk), vector);
  }

  #deleteRows(documentId: string): void {
    this.#index.removeByDocument(documentId);
    this.#db.run('DELETE FROM document_chunks WHERE document_id = ?', documentId);
  }

  /** Only the content table knows a document's rows without reading all of them. */
  #listFormerWords(documentId: string, placed: readonly PlacedChunk[]): number[] {
    return this.#db.column<number>(
      'SELECT id FROM document_chunks_fts_content WHERE c1 = ? AND c0 NOT BETWEEN ? AND ?',
      documentId,
      placed.at(0)?.id ?? 0,
      placed.at(-1)?.id ?? 0,
    );
  }
}

const modelOf = ({ embeddingModel }: PassageChunk): string | null => embeddingModel?.trim() || null;

function wordCount(text: string): number {
  return Math.max(text.split(/\s+/).filter(Boolean).length, 1);
}

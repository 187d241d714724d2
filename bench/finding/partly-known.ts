import type { Services } from '@korvano/main/bootstrap/build-steps.ts';

/** How much of a vault has its vectors: on the first day, while a large import is worked through, and at last. */
export const STAGES = [
  { label: 'no vectors yet', ready: 0 },
  { label: 'a third of the vectors', ready: 1 / 3 },
  { label: 'all vectors', ready: 1 },
] as const;

const ASIDE = 'kept aside for a measurement';
const TABLES = [
  { table: 'document_chunks', id: 'document_id', model: 'embedding_model' },
  { table: 'document_embeddings', id: 'doc_id', model: 'model' },
] as const;

/** Does the work as if only that share of the papers had been compared by meaning so far. */
export async function whenReady<Result>(
  { documentStoreService: { db }, embeddingService }: Services,
  ready: number,
  work: () => Promise<Result>,
): Promise<Result> {
  const own = embeddingService.getModelSignature();
  const ids = db.column<string>('SELECT id FROM documents ORDER BY id');
  // Evenly spread, and always the same.
  const waiting = ids.filter((_, place) => Math.floor((place + 1) * ready) === Math.floor(place * ready));
  const move = (from: string, to: string) => {
    for (const { table, id, model } of TABLES)
      db.run(
        `UPDATE ${table} SET ${model} = ? WHERE ${model} = ? AND ${id} IN (SELECT value FROM json_each(?))`,
        to,
        from,
        JSON.stringify(waiting),
      );
  };
  move(own, ASIDE);
  try {
    return await work();
  } finally {
    move(ASIDE, own);
  }
}

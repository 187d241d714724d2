import { COMPARED_COLUMNS, comparedOf } from './kept-verdicts.ts';
import type { OrganizationContext } from './organization-context.ts';

export interface RelationshipsState {
  /** A text that is another one after every change of what groups of copies and versions are made from. */
  relationshipsState(): string;
}

const isLinked = (one: string, other: string) => `EXISTS (
  SELECT 1 FROM document_relationships WHERE source_document_id = ${one} AND target_document_id = ${other})`;

/**
 * A document that changes otherwise loses the verdicts about it. Most documents are in no group: a reading or a filing of them
 * changes nothing here.
 */
const CHANGES = [
  'INSERT ON main.document_relationships',
  'UPDATE ON main.document_relationships',
  'DELETE ON main.document_relationships',
  'INSERT ON main.duplicate_decisions',
  'UPDATE ON main.duplicate_decisions',
  'DELETE ON main.duplicate_decisions',
  `DELETE ON main.judged_pairs
     WHEN ${isLinked('OLD.left_id', 'OLD.right_id')} OR ${isLinked('OLD.right_id', 'OLD.left_id')}`,
  `UPDATE OF deleted_at, ${COMPARED_COLUMNS.join(', ')} ON main.documents
     WHEN (OLD.deleted_at IS NOT NEW.deleted_at OR ${comparedOf('OLD')} <> ${comparedOf('NEW')})
       AND EXISTS (
         SELECT 1 FROM document_relationships WHERE source_document_id = NEW.id OR target_document_id = NEW.id)`,
  'DELETE ON main.documents',
];

export function relationshipsState({ db }: OrganizationContext): RelationshipsState {
  let isWatched = false;
  /** The mark is stored, if only in memory, so that a transaction that fails takes it back as well. */
  const watch = () => {
    const triggers = CHANGES.map(
      (change, place) => `CREATE TEMP TRIGGER IF NOT EXISTS relationships_state_${place} AFTER ${change}
        BEGIN UPDATE relationships_state SET mark = hex(randomblob(12)); END;`,
    );
    db.execute(`
      CREATE TEMP TABLE IF NOT EXISTS relationships_state (mark TEXT NOT NULL);
      INSERT INTO relationships_state SELECT hex(randomblob(12))
        WHERE NOT EXISTS (SELECT 1 FROM relationships_state);
      ${triggers.join('\n')}
    `);
    isWatched = true;
  };
  return {
    relationshipsState() {
      if (!isWatched) watch();
      // Other connections are told apart by what SQLite counts of them.
      return (
        db.value<string>(
          "SELECT mark || ' ' || (SELECT data_version FROM pragma_data_version) FROM relationships_state",
        ) ?? ''
      );
    },
  };
}

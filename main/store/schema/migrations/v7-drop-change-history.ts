import type { Migration } from './migration.ts';

/** The table kept earlier secrets of vault items, which must not outlive the feature. */
export const dropChangeHistory: Migration = {
  targetVersion: 7,
  name: 'drop_change_history_v7',
  up(db) {
    db.execute(`
      DROP INDEX IF EXISTS idx_item_change_history_entity;
      DROP TABLE IF EXISTS item_change_history;
    `);
  },
};

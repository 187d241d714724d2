import type { Migration } from './migration.ts';

/** Withdrawn. The number stays: renumbering would change what every stored version means. */
export const retiredChangeHistory: Migration = {
  targetVersion: 5,
  name: 'retired_change_history_v5',
  up() {},
};

import { expect, test } from 'vitest';
import { AuditRepository } from './audit-repository.ts';
import { openTestVault } from './testing/test-vault.ts';

test('events list newest first, for the vault and for one record', () => {
  const { db } = openTestVault();
  const log = new AuditRepository(db);
  log.logAuditEvent(' import_queued ', 'a', { name: 'lease.pdf' });
  log.logAuditEvent('settings_updated');
  log.logAuditEvent('  ', 'a');
  db.run(
    "INSERT INTO audit_log (event_type, entity_id, payload_json, created_at) VALUES ('damaged', 'a', '{', '')",
  );

  expect(log.listAuditLog().map((event) => event.eventType)).toEqual([
    'damaged',
    'settings_updated',
    'import_queued',
  ]);
  expect(log.listAuditLog(-1)).toHaveLength(3);
  expect(log.listAuditLog(Number.NaN)[1]).toMatchObject({ entityId: null, payload: {} });
  expect(log.listEntityAuditLog(' a ').map((event) => event.payload)).toEqual([{}, { name: 'lease.pdf' }]);
  expect(log.listEntityAuditLog('a', 0)).toHaveLength(1);
  expect(log.listEntityAuditLog(' ')).toEqual([]);
});

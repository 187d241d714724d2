import type { NotificationService } from '../../notifications/notification-service.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { deriveDbKeyFromVaultKey } from '../../store/db/database-key.ts';
import { findDamage } from '../../store/db/find-damage.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

interface CheckingServices {
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow'>;
  readonly documentStoreService: Pick<DocumentStoreService, 'dbPath' | 'closing'>;
  readonly notificationService: Pick<NotificationService, 'notify'>;
}

/** Starts to look for damage in the database, and returns at once. The person is told of what it finds. */
export function checkDatabase({
  authService,
  documentStoreService,
  notificationService,
}: CheckingServices): void {
  const { dbPath, closing } = documentStoreService;
  const key = deriveDbKeyFromVaultKey(authService.getVaultKeyOrThrow());
  findDamage(dbPath, key, closing)
    .then((damage) => {
      if (damage === undefined) return;
      console.error('[db] the database is damaged:', damage);
      notificationService.notify({
        type: 'database_damaged',
        severity: 'danger',
        title: 'Part of what Korvano knows of your documents is damaged',
        body: 'The documents themselves are kept apart from it. Export those that you need now, and change nothing in the vault.',
        route: '/vault',
        dedupeKey: `database-damaged:${damage}`,
      });
    })
    .catch((error) => console.warn('[db] the database could not be checked:', (error as Error)?.message));
  key.fill(0);
}

import type {
  CredentialListOptions,
  CredentialPayload,
  CredentialSearchOptions,
  SecretOptions,
} from '@korvano/shared/bridge/credentials.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { WorkInTurns } from '../background/work-in-turns.ts';
import { vaultLockedError } from '../domain/vault-locked-error.ts';
import type { CredentialKey } from '../services/credentials/item-cipher.ts';
import { expectPasswords, withPasswordsRated } from '../services/credentials/rated-write.ts';
import { flushLog } from '../store/db/flush-log.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { credentialKeyOf } from './credential-key-of.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertNonEmptyString } from './ipc-validation.ts';

const CREDENTIALS = { ...ORDINARY_CHANNEL, area: 'credentials' } as const;

/** The vault's passwords, cards, notes and keys. Their secrets cross only after a step-up. */
export const registerCredentialsIpc = defineRegistrar(
  [
    'authService',
    'credentialDrafts',
    'credentialVaultService',
    'documentStoreService',
    'reminderNotifier',
    'reminderService',
    'stepUpService',
  ],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: [
        'credentials:list',
        'credentials:list-deleted',
        'credentials:get-health',
        'credentials:search',
        'credentials:get-organization',
      ],
      area: 'credentials',
      operation: 'read',
      sensitivity: 'credential-metadata',
      runtimeGate: 'feature-surface',
      notes: 'Reads the open half of each item; no secret value is opened for them.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['credentials:generate', 'credentials:generate-ssh-keypair'],
      area: 'credentials',
      operation: 'generate-secret',
      sensitivity: 'generated-secret-not-yet-stored',
      fileSystem: 'none',
      runtimeGate: 'feature-surface',
      notes: 'Makes a secret for the form that asked; nothing keeps it here.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: [
        'credentials:get',
        'credentials:copy-field',
        'credentials:create',
        'credentials:update',
        'credentials:clone',
      ],
      area: 'credentials',
      operation: 'secret-read-or-write',
      sensitivity: 'credential-secret',
      stepUp: 'secret',
      inputValidation: 'step-up-held-credential-key-and-service-level',
      externalSurface: 'clipboard-for-copy-field',
      runtimeGate: 'feature-surface',
      notes:
        'Secrets are opened and sealed only with the key that the step-up has freed. A copied one leaves the clipboard after 30 seconds, at a lock and at the end; where the desktop keeps it, the answer says so.',
    },
    {
      ...CREDENTIALS,
      channels: ['credentials:keep-draft', 'credentials:drop-draft', 'credentials:find-draft'],
      operation: 'write',
      sensitivity: 'new-secret',
      notes: 'The unsaved edit lies sealed under the vault key in the database, which phones get without it.',
    },
    {
      ...CREDENTIALS,
      channels: ['credentials:copy-text'],
      operation: 'hold-in-memory',
      sensitivity: 'credential-secret',
      inputValidation: 'non-empty-string',
      fileSystem: 'none',
      externalSurface: 'clipboard-for-copy-field',
      notes: 'What the page shows already. It leaves the clipboard like a copied field.',
    },
    {
      ...CREDENTIALS,
      channels: ['credentials:read-draft'],
      operation: 'read',
      sensitivity: 'credential-secret',
      stepUp: 'secret',
      fileSystem: 'none',
      notes: 'Gives the page back what was typed into it.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['credentials:delete', 'credentials:restore'],
      area: 'credentials',
      operation: 'soft-delete-or-restore',
      sensitivity: 'credential-metadata',
      runtimeGate: 'feature-surface',
      notes: 'Moves a row to the Trash or back and opens nothing.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['credentials:purge'],
      area: 'credentials',
      operation: 'destructive-delete',
      sensitivity: 'credential-secret',
      stepUp: 'sensitive',
      inputValidation: 'step-up-service-and-service-level',
      runtimeGate: 'feature-surface',
      notes: 'Removes an item of the Trash for good.',
    },
  ],
  ({
    authService,
    credentialDrafts: drafts,
    credentialVaultService: vault,
    documentStoreService,
    reminderNotifier,
    reminderService,
    stepUpService,
  }) => {
    const withKey = <Result>(work: (key: CredentialKey) => Result): Result =>
      work(credentialKeyOf(stepUpService));
    const ofAllItems = async <Result>(
      read: () => Result,
      prepare = () => vault.prepare(),
    ): Promise<Result> => {
      await prepare();
      // The page asks for several lists of thousands at once: between them others are served, and before they are packed.
      const turns = new WorkInTurns();
      await turns.pause();
      const answer = read();
      await turns.pauseWhenDue();
      if (!authService.isUnlocked()) throw vaultLockedError();
      return answer;
    };
    const idOf = (value: unknown) => assertNonEmptyString(value, 'id');
    /** The draft isn't left to the page: after a lock that comes before the answer, it would become a second item. */
    const save = <Result>(draftId: unknown, write: (key: CredentialKey) => Result): Promise<Result> =>
      withPasswordsRated(() =>
        draftId ? drafts.endWith(idOf(draftId), () => withKey(write)) : withKey(write),
      );
    /** Nobody is reminded any more of a card that has gone or got another date. */
    const followCard = <Answer extends { readonly id: string }>(answer: Answer): Answer => {
      reminderService.settleNoticesOf(answer.id);
      reminderNotifier.runEmailAlerts();
      return answer;
    };
    return {
      'credentials:list': (_event, options) =>
        // Nobody waits for what only searches and reports need.
        ofAllItems(
          () => vault.listEntries(options as CredentialListOptions | null),
          () => vault.openItems(),
        ),
      'credentials:list-deleted': (_event, limit) => vault.listDeletedEntries(limit as number | null),
      'credentials:get-health': () => ofAllItems(() => vault.getHealthReport()),
      'credentials:search': (_event, options) =>
        ofAllItems(() => vault.searchEntries(options as CredentialSearchOptions)),
      'credentials:get-organization': () => ofAllItems(() => vault.getCredentialOrganization()),
      'credentials:generate': (_event, options) => vault.generateSecret(membersOf(options) as SecretOptions),
      'credentials:generate-ssh-keypair': (_event, options) => vault.generateSshKeypair(membersOf(options)),
      'credentials:get': (_event, id) => withKey((key) => vault.getEntry(idOf(id), key)),
      'credentials:copy-field': (_event, id, field) =>
        withKey((key) => vault.copyField(idOf(id), assertNonEmptyString(field, 'field'), key)),
      'credentials:copy-text': (_event, text) => vault.copyText(assertNonEmptyString(text, 'text')),
      'credentials:create': (_event, payload, draftId) =>
        save(draftId, (key) => vault.createEntry(membersOf(payload) as CredentialPayload, key)),
      'credentials:update': async (_event, id, payload, draftId) =>
        followCard(
          await save(draftId, (key) =>
            vault.updateEntry(idOf(id), membersOf(payload) as CredentialPayload, key),
          ),
        ),
      'credentials:clone': (_event, id) =>
        withPasswordsRated(() => withKey((key) => vault.cloneEntry(idOf(id), key))),
      'credentials:keep-draft': async (_event, draft) => {
        const { id, entryId, content } = membersOf(draft);
        drafts.keep({ id: idOf(id), entryId: entryId == null ? null : idOf(entryId), content });
        expectPasswords();
        await flushLog(documentStoreService.dbPath);
      },
      'credentials:drop-draft': (_event, id) => drafts.drop(idOf(id)),
      'credentials:find-draft': () => drafts.find(),
      // Who may not open the stored secrets sees no typed ones either.
      'credentials:read-draft': (_event, id) => withKey(() => drafts.read(idOf(id))),
      'credentials:delete': (_event, id) => followCard(vault.deleteEntry(idOf(id))),
      'credentials:restore': (_event, id) => vault.restoreEntry(idOf(id)),
      'credentials:purge': (_event, id) => {
        stepUpService.assert('sensitive');
        return vault.purgeEntry(idOf(id));
      },
    };
  },
);

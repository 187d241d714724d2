/*
 * Works on types alone: finds the answer that was promised on a given request channel. Each import
 * is type-only, so nothing here loads a namespace at run time. `Areas` unites the types of the
 * declared entry objects, and `PromisedAnswer` hands that union, together with the channel, to
 * `AnswerIn`.
 */
import type { app } from './app.ts';
import type { appearance } from './appearance.ts';
import type { auth } from './auth.ts';
import type { autofill } from './autofill.ts';
import type { backup } from './backup.ts';
import type { collections } from './collections.ts';
import type { credentials } from './credentials.ts';
import type { AnswerIn } from './define-namespace.ts';
import type { diagnostics } from './diagnostics.ts';
import type { documentDetail } from './document-detail.ts';
import type { documentFiles } from './document-files.ts';
import type { documentOps } from './document-ops.ts';
import type { documentViews } from './document-views.ts';
import type { documentAccess } from './documents.ts';
import type { drive } from './drive.ts';
import type { e2e } from './e2e.ts';
import type { emailAlerts } from './email-alerts.ts';
import type { featureFlags } from './feature-flags.ts';
import type { library } from './library.ts';
import type { maintenance } from './maintenance.ts';
import type { metadata } from './metadata.ts';
import type { mobileSync, pairing, setup } from './mobile-sync.ts';
import type { models } from './models.ts';
import type { notifications } from './notifications.ts';
import type { relationships } from './relationships.ts';
import type { documentReminders, reminders } from './reminders.ts';
import type { renewal } from './renewal.ts';
import type { settings } from './settings.ts';
import type { stepUp } from './step-up.ts';
import type { analytics, feedback } from './telemetry.ts';
import type { vaultSearch } from './vault-search.ts';

/**
 * Names the parts and not the merged objects: `library` and `vaultSearch` stand here instead of
 * `vault`, `collections` and `relationships` instead of `organization`. Both merged objects are
 * annotated as `NamespaceEntries`, so `typeof` on them would give that general type and lose the
 * entries of each part. A new part has to be added by hand, or its channels are not in the union.
 */
type Areas =
  | typeof analytics
  | typeof app
  | typeof appearance
  | typeof auth
  | typeof autofill
  | typeof collections
  | typeof credentials
  | typeof backup
  | typeof diagnostics
  | typeof documentAccess
  | typeof documentDetail
  | typeof documentFiles
  | typeof documentOps
  | typeof documentReminders
  | typeof documentViews
  | typeof drive
  | typeof e2e
  | typeof emailAlerts
  | typeof featureFlags
  | typeof feedback
  | typeof library
  | typeof maintenance
  | typeof metadata
  | typeof mobileSync
  | typeof models
  | typeof notifications
  | typeof pairing
  | typeof relationships
  | typeof reminders
  | typeof renewal
  | typeof settings
  | typeof setup
  | typeof stepUp
  | typeof vaultSearch;

/** What the page was promised on a request channel. */
export type PromisedAnswer<Channel> = AnswerIn<Areas, Channel>;

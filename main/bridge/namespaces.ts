import type { KorvanoNamespaces } from '@korvano/shared/bridge/korvano-api.ts';
import { app } from './app.ts';
import { appearance } from './appearance.ts';
import { auth } from './auth.ts';
import { autofill } from './autofill.ts';
import { backup } from './backup.ts';
import { credentials } from './credentials.ts';
import type { NamespaceEntries } from './define-namespace.ts';
import { diagnostics } from './diagnostics.ts';
import { documentOps } from './document-ops.ts';
import { documents } from './documents.ts';
import { drive } from './drive.ts';
import { e2e } from './e2e.ts';
import { emailAlerts } from './email-alerts.ts';
import { featureFlags } from './feature-flags.ts';
import { maintenance } from './maintenance.ts';
import { metadata } from './metadata.ts';
import { mobileSync, pairing, setup } from './mobile-sync.ts';
import { models } from './models.ts';
import { notifications } from './notifications.ts';
import { organization } from './organization.ts';
import { documentReminders, reminders } from './reminders.ts';
import { renewal } from './renewal.ts';
import { settings } from './settings.ts';
import { stepUp } from './step-up.ts';
import { analytics, feedback } from './telemetry.ts';
import { vault } from './vault.ts';

/** Every namespace of the page's global object `korvano`. */
export const NAMESPACES: Readonly<Record<keyof KorvanoNamespaces, NamespaceEntries>> = {
  analytics,
  app,
  appearance,
  auth,
  autofill,
  credentials,
  backup,
  diagnostics,
  documentOps,
  documentReminders,
  documents,
  drive,
  e2e,
  emailAlerts,
  featureFlags,
  feedback,
  maintenance,
  metadata,
  mobileSync,
  models,
  notifications,
  organization,
  pairing,
  reminders,
  renewal,
  settings,
  setup,
  stepUp,
  vault,
};

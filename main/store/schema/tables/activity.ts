/** Reminders, notifications, jobs, renewals, settings, backups and the audit trail. */

export const BACKUP_RUNS = `
CREATE TABLE IF NOT EXISTS backup_runs (
  id TEXT PRIMARY KEY,
  operation TEXT NOT NULL,
  format_version INTEGER NOT NULL DEFAULT 1,
  status TEXT NOT NULL,
  destination_label TEXT,
  started_at TEXT NOT NULL,
  completed_at TEXT,
  verified_at TEXT,
  file_count INTEGER NOT NULL DEFAULT 0,
  total_bytes INTEGER NOT NULL DEFAULT 0,
  schema_version TEXT,
  error_code TEXT
);
CREATE INDEX IF NOT EXISTS idx_backup_runs_started_at ON backup_runs(started_at DESC);
`;

/** What was chosen in Google Drive and is not in the vault, with the reason where it was tried. */
export const MISSING_DRIVE_FILES = `
CREATE TABLE IF NOT EXISTS missing_drive_files (
  file_id TEXT PRIMARY KEY,
  name TEXT,
  error TEXT
);
`;

/** The reference from `reminder_notifications` to `documents` comes by migration. */
export const REMINDERS_AND_NOTIFICATIONS = `
CREATE TABLE IF NOT EXISTS reminder_notifications (
  document_id TEXT NOT NULL,
  reminder_day INTEGER NOT NULL,
  notified_on TEXT NOT NULL,
  PRIMARY KEY (document_id, reminder_day)
);

CREATE TABLE IF NOT EXISTS reminder_window_notifications (
  document_id TEXT NOT NULL,
  expiry_date TEXT NOT NULL,
  window_key TEXT NOT NULL,
  notification_id TEXT,
  notified_on TEXT NOT NULL,
  PRIMARY KEY (document_id, expiry_date, window_key)
);

CREATE TABLE IF NOT EXISTS reminder_actions (
  document_id TEXT NOT NULL,
  expiry_date TEXT NOT NULL,
  action TEXT NOT NULL, -- ack, paid, none or snooze
  snooze_until TEXT,
  acted_at TEXT NOT NULL,
  PRIMARY KEY (document_id, expiry_date)
);

CREATE TABLE IF NOT EXISTS audit_log (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  event_type TEXT NOT NULL,
  entity_id TEXT,
  payload_json TEXT,
  created_at TEXT NOT NULL
);

CREATE TABLE IF NOT EXISTS notifications (
  id TEXT PRIMARY KEY,
  type TEXT NOT NULL,
  severity TEXT NOT NULL DEFAULT 'info',
  title TEXT NOT NULL,
  body TEXT,
  route TEXT,
  document_id TEXT, -- declares no reference: a notification outlives its document
  dedupe_key TEXT UNIQUE,
  payload_json TEXT NOT NULL DEFAULT '{}',
  read_at TEXT,
  dismissed_at TEXT,
  delivery_status TEXT NOT NULL DEFAULT 'pending',
  delivered_at TEXT,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL
);
CREATE INDEX IF NOT EXISTS idx_notifications_unread ON notifications(read_at, dismissed_at, created_at DESC);
CREATE INDEX IF NOT EXISTS idx_notifications_document ON notifications(document_id);

CREATE TABLE IF NOT EXISTS processing_jobs (
  document_id TEXT PRIMARY KEY,
  extension TEXT NOT NULL,
  status TEXT NOT NULL, -- queued, processing or failed
  attempts INTEGER NOT NULL DEFAULT 0,
  last_error TEXT,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);
`;

/** One case per document is the writer's rule; none is declared. */
export const RENEWALS = `
CREATE TABLE IF NOT EXISTS renewal_cases (
  id TEXT PRIMARY KEY,
  document_id TEXT NOT NULL,
  title TEXT,
  status TEXT NOT NULL,
  current_step INTEGER NOT NULL DEFAULT 1,
  progress INTEGER NOT NULL DEFAULT 0,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);

CREATE TABLE IF NOT EXISTS renewal_steps (
  case_id TEXT NOT NULL,
  step_key TEXT NOT NULL,
  status TEXT NOT NULL,
  payload_json TEXT,
  updated_at TEXT NOT NULL,
  PRIMARY KEY (case_id, step_key),
  FOREIGN KEY (case_id) REFERENCES renewal_cases(id) ON DELETE CASCADE
);

CREATE TABLE IF NOT EXISTS renewal_drafts (
  case_id TEXT PRIMARY KEY,
  draft_json TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  FOREIGN KEY (case_id) REFERENCES renewal_cases(id) ON DELETE CASCADE
);

CREATE TABLE IF NOT EXISTS renewal_events (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  case_id TEXT NOT NULL,
  event_type TEXT NOT NULL,
  payload_json TEXT,
  created_at TEXT NOT NULL,
  FOREIGN KEY (case_id) REFERENCES renewal_cases(id) ON DELETE CASCADE
);
`;

export const DOCUMENT_REMINDERS = `
CREATE TABLE IF NOT EXISTS document_reminders (
  id TEXT PRIMARY KEY,
  document_id TEXT NOT NULL,
  scheduled_at TEXT NOT NULL,
  channels_json TEXT NOT NULL,
  recipient_email TEXT, -- sealed
  recipient_phone TEXT, -- sealed
  message TEXT,
  status TEXT NOT NULL DEFAULT 'pending',
  delivery_json TEXT,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);
CREATE INDEX IF NOT EXISTS idx_document_reminders_document ON document_reminders(document_id);
CREATE INDEX IF NOT EXISTS idx_document_reminders_due ON document_reminders(status, scheduled_at);
`;

export const SETTINGS_AND_MIGRATIONS = `
CREATE TABLE IF NOT EXISTS app_settings (
  section TEXT PRIMARY KEY,
  payload_json TEXT NOT NULL,
  updated_at TEXT NOT NULL
);

CREATE TABLE IF NOT EXISTS schema_migrations (
  name TEXT PRIMARY KEY,
  applied_at TEXT NOT NULL
);
`;

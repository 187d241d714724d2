import { type EventRule, type EventValue, sanitize } from './kit/telemetry.ts';

export type EventSource = 'main' | 'renderer' | 'extension';

export const DEFAULT_MAX_STRING_LENGTH = 200;

const from =
  (...sources: EventSource[]) =>
  (...props: string[]): EventRule<EventSource> =>
    Object.freeze({ props, sources });
const main = from('main');
const renderer = from('renderer');
const extension = from('extension');
const mainOrRenderer = from('main', 'renderer');

/** The only usage events that may leave this computer, with all that each may tell. */
export const EVENTS: Readonly<Record<string, EventRule<EventSource>>> = Object.freeze({
  app_launched: main('cold_start'),
  app_updated: main('previous_version', 'from_version', 'to_version'),
  onboarding_consent_completed: main('analytics_enabled', 'crash_reporting_enabled'),
  screen_viewed: renderer('screen'),
  /** The person writes these texts, and sends them by their own act. */
  feedback_submitted: Object.freeze({
    ...main('feedback_type', 'rating', 'message', 'contact_email'),
    maxLens: { message: 1500, contact_email: 200 },
  }),

  vault_setup_completed: main('unlock_method'),
  session_started: main('unlock_method'),
  step_up_verified: main('factor'),
  step_up_prompt_shown: renderer('tier'),
  step_up_declined: renderer('tier'),
  biometric_enabled: main(),
  biometric_disabled: main(),
  master_password_changed: main(),
  master_password_reset: main(),
  credential_biometric_sealed: main('at'),

  document_imported: main('count', 'source'),
  search_performed: main('result_count', 'query_length_bucket', 'result_count_bucket'),
  search_result_opened: renderer('origin'),
  search_no_results: renderer(),
  notification_opened: mainOrRenderer('kind'),
  reminder_created: main(),
  setting_changed: mainOrRenderer('section', 'keys'),
  autofill_enabled: main(),
  autofill_disabled: main(),

  backup_completed: main('mode'),
  backup_restored: main('source_type'),

  ext_popup_opened: extension(),
  ext_search_performed: extension('result_count'),
  ext_fill_succeeded: extension(),
  ext_fill_failed: extension('reason_code'),
  ext_error: extension('context', 'error_name'),

  action_failed: renderer('action', 'area', 'error_name'),
  main_action_failed: main('channel', 'error_name'),
  ui_crashed: renderer('route'),
  renderer_crashed: main('reason'),
  child_process_gone: main('process_type', 'reason'),
  system_pressure_state_changed: main(
    'previous_state',
    'state',
    'pressure_cause',
    'delays_processing',
    'episode_duration_bucket',
    'reason_count',
    'available_memory_bucket',
    'app_rss_bucket',
    'load_bucket',
    'active_documents_bucket',
    'queue_depth_bucket',
  ),
  system_pressure_processing_wait: main(
    'pressure_state',
    'pressure_cause',
    'boundary',
    'wait_duration_bucket',
    'outcome',
  ),
});

const OPTIONS = { maxLength: DEFAULT_MAX_STRING_LENGTH, keyGuard: false };

/** Whether such an event exists and, where a source is given, may come from there. */
export const isEventAllowed = (name: unknown, source?: EventSource): boolean =>
  typeof name === 'string' && !('error' in sanitize(EVENTS, name, {}, { ...OPTIONS, source }));

/** What the event may carry of the given properties; nothing for an event that is not registered. */
export function sanitizeEventProperties(name: unknown, given: unknown): Readonly<Record<string, EventValue>> {
  const sanitized = typeof name === 'string' ? sanitize(EVENTS, name, given, OPTIONS) : undefined;
  return sanitized && 'props' in sanitized ? sanitized.props : {};
}

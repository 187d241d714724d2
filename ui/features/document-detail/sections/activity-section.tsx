/*
 * Lists what happened to a document, in plain words. Raw events first pass the `OWN_NOTES` filter,
 * which drops what the application notes of its own work. The rest are cut to the first few unless
 * the list is unfolded, and `describeActivityEvent` then turns each type into its words. Whether
 * the list is unfolded is the sole state kept here, and the events stay in the order in which they
 * are handed in.
 */
import type { DocumentEvent } from '@korvano/shared/bridge/document-detail.ts';
import { useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { countOf, formatDateTime } from '../../shared/formats.ts';

/**
 * How many lines stand there before the list is unfolded. The same number gives the count on the
 * button: of 8 events 5 are drawn, and the button speaks of the other 3.
 */
const SHOWN_EVENTS = 5;

/**
 * The words for each type of event. Two types may share a label, as both exports of the page
 * layout do, so a label does not tell which event it was. A type that `OWN_NOTES` matches is
 * filtered out before its label is looked up, so an entry for it here would never show in the
 * section.
 */
const EVENT_LABELS: Readonly<Record<string, string>> = {
  import_queued: 'Imported',
  review_approved: 'Details reviewed',
  document_preview_opened: 'Opened preview',
  document_moved_to_folder: 'Moved',
  document_trashed: 'Moved to Trash',
  document_restored: 'Restored from Trash',
  document_version_created: 'Version saved',
  document_exported_encrypted: 'Encrypted copy exported',
  document_note_saved: 'Private note saved',
  document_note_deleted: 'Private note removed',
  document_starred: 'Starred',
  document_unstarred: 'Removed from Starred',
  document_renamed: 'Renamed',
  document_rag_question_answered: 'Question answered',
  document_original_exported: 'Original exported',
  document_smart_metadata_exported: 'Details exported',
  document_raw_ocr_exported: 'Recognised text exported',
  document_reader_output_exported: 'Recognised text exported',
  document_normalized_layout_exported: 'Page layout exported',
  document_layout_key_values_exported: 'Page layout exported',
  document_version_deleted: 'Earlier version deleted',
  document_version_restored: 'Earlier version restored',
  document_version_exported: 'Earlier version exported',
  document_extraction_rerun_queued: 'Read again',
  document_password_unlock_succeeded: 'Unlocked with its password',
  document_password_unlock_failed: 'Not unlocked: wrong password',
  document_reader_failure: 'Could not be read',
  trusted_metadata_reset: 'Confirmed details reset',
  import_skipped_duplicate: 'Imported again and skipped',
  document_copy_saved: 'Copy saved outside the vault',
  document_shared: 'Shared with another program',
  document_file_put_back: 'File put back',
  adopted_exact_duplicate: 'Came again from a phone',
  document_version_snapshot_failed: 'Version could not be saved',
  document_password_required: 'Waiting for its password',
  document_reminder_created: 'Reminder set',
  document_reminder_updated: 'Reminder changed',
  document_reminder_changed_on_phone: 'Reminder changed on a phone',
  document_reminder_cancelled: 'Reminder cancelled',
  document_reminder_delivered: 'Reminder shown',
  reminder_ack: 'Alert marked as done',
  reminder_snooze: 'Alert put off',
  reminder_reset: 'Reminder reset',
  user_accepted: 'Details confirmed',
};

/** What the application notes of its own work, or of a step of something that has its own line. */
const OWN_NOTES =
  /^(?:metadata|reader|extraction|identifier|semantic|processing|notification|pipeline|embedding|duplicate|cloud|guarded)_|^document_(?:password_)?processing_|^document_(?:extraction_rerun_blocked|confirmation_cleared_for_reread)$|^trusted_metadata_saved$/;

/** An event of another build is told by its own name. */
export function describeActivityEvent(eventType: string | null | undefined): string {
  // Null, undefined and the empty string all end here, so the code below has a real name to work
  // with.
  if (!eventType) return 'Updated';
  // `Object.hasOwn` keeps out names that every object inherits: for `constructor` a bare lookup
  // would find a function, not a label. A type without a label only has its underscores replaced,
  // so `page_added` would read "page added".
  return (
    (Object.hasOwn(EVENT_LABELS, eventType) && EVENT_LABELS[eventType]) || eventType.replaceAll('_', ' ')
  );
}

export function ActivitySection({ history: all }: { history: readonly DocumentEvent[] }) {
  const [isExpanded, setExpanded] = useState(false);
  // Filtered before anything is counted, so the number in the heading, the line for an empty list
  // and the button all speak of the same events. The pattern is tied to the start of the name:
  // `reader_` at the front drops an event, while `document_reader_failure` stays.
  const history = all.filter(({ eventType }) => !OWN_NOTES.test(eventType));
  // Zero or less when everything fits: 3 events give -2, and no button is drawn. It does not
  // depend on `isExpanded`, so the button remains after unfolding and can fold the list again.
  const olderCount = history.length - SHOWN_EVENTS;
  // Takes from the front. The button calls the rest older, which holds only when the history comes
  // with the newest event first, as nothing here sorts it.
  const shown = isExpanded ? history : history.slice(0, SHOWN_EVENTS);
  return (
    <SurfaceSection
      id="document.activity"
      title="Activity"
      headingLevel={4}
      variant="plain"
      description="What happened to this document."
      count={history.length}
      collapsible
    >
      {history.length === 0 ? <p>No activity recorded yet.</p> : null}
      <ul className="documentActivity">
        {shown.map(({ id, eventType, createdAt }) => (
          <li key={id}>
            <Icon name="history" />
            <b>{describeActivityEvent(eventType)}</b>
            <time dateTime={createdAt}>{formatDateTime(createdAt)}</time>
          </li>
        ))}
      </ul>
      {olderCount > 0 ? (
        <Button variant="ghost" size="sm" aria-expanded={isExpanded} onClick={() => setExpanded(!isExpanded)}>
          {isExpanded ? 'Show fewer events' : `Show ${countOf(olderCount, 'older event')}`}
        </Button>
      ) : null}
    </SurfaceSection>
  );
}

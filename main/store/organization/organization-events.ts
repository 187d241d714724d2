import type { OrganizationEventView } from '@korvano/shared/bridge/collections.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { parseJsonObject } from '../json-columns.ts';
import type { OrganizationContext } from './organization-context.ts';

export type OrganizationEvent = OrganizationEventView;

/** The history of how the vault was put in order. It only grows, and outlives its documents. */
export interface OrganizationEvents {
  addOrganizationEvent(documentId: string | null, eventType: string, payload?: JsonRecord): void;
  /** Of one document or of everything, newest first: 100 unless told otherwise, at most 500. */
  listOrganizationEvents(documentId?: string | null, limit?: number): OrganizationEvent[];
}

interface EventRow {
  readonly id: number;
  readonly document_id: string | null;
  readonly event_type: string;
  readonly payload_json: string | null;
  readonly created_at: string;
}

export function organizationEvents({ db }: OrganizationContext): OrganizationEvents {
  return {
    addOrganizationEvent(documentId, eventType, payload = {}) {
      const type = eventType.trim();
      if (!type) throw new Error('Organization event type is required.');
      db.run(
        'INSERT INTO organization_events (document_id, event_type, payload_json, created_at) VALUES (?, ?, ?, ?)',
        documentId?.trim() || null,
        type,
        JSON.stringify(payload),
        new Date().toISOString(),
      );
    },

    listOrganizationEvents(documentId, limit) {
      const id = documentId?.trim();
      const most = limitWithin(limit || 100, 100, 500);
      const rows = id
        ? db.all<EventRow>(
            'SELECT * FROM organization_events WHERE document_id = ? ORDER BY id DESC LIMIT ?',
            id,
            most,
          )
        : db.all<EventRow>('SELECT * FROM organization_events ORDER BY id DESC LIMIT ?', most);
      return rows.map((row) => ({
        id: row.id,
        documentId: row.document_id,
        eventType: row.event_type,
        payload: parseJsonObject(row.payload_json),
        createdAt: row.created_at,
      }));
    },
  };
}

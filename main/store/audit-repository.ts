import type { DatabaseHandle } from './db/database-handle.ts';

export interface AuditEvent {
  readonly id: number;
  readonly eventType: string;
  readonly entityId: string | null;
  readonly payload: object;
  /** ISO-8601 UTC. */
  readonly createdAt: string;
}

interface AuditRow {
  readonly id: number;
  readonly event_type: string;
  readonly entity_id: string | null;
  readonly payload_json: string | null;
  readonly created_at: string;
}

const DEFAULT_LIMIT = 200;
const DEFAULT_ENTITY_LIMIT = 100;
const MAX_ENTITY_LIMIT = 500;

/** The vault's append-only record of notable events. */
export class AuditRepository {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  /** Appends one event. An empty type writes nothing, nor does a disk that refuses changes when nothing else is written. */
  logAuditEvent(eventType: string | undefined, entityId?: string | null, payload: object = {}): void {
    const type = eventType?.trim();
    if (!type) return;
    this.#db.note(() =>
      this.#db.run(
        'INSERT INTO audit_log (event_type, entity_id, payload_json, created_at) VALUES (?, ?, ?, ?)',
        type,
        entityId || null,
        JSON.stringify(payload),
        new Date().toISOString(),
      ),
    );
  }

  /** Newest first. A negative limit lists everything. */
  listAuditLog(limit: number = DEFAULT_LIMIT): AuditEvent[] {
    return this.#db
      .all<AuditRow>('SELECT * FROM audit_log ORDER BY id DESC LIMIT ?', wholeOr(limit, DEFAULT_LIMIT))
      .map(toEvent);
  }

  /** One document's or other record's events, newest first, at most 500. */
  listEntityAuditLog(entityId: string, limit: number = DEFAULT_ENTITY_LIMIT): AuditEvent[] {
    const id = entityId.trim();
    if (!id) return [];
    const rows = Math.min(Math.max(wholeOr(limit, DEFAULT_ENTITY_LIMIT), 1), MAX_ENTITY_LIMIT);
    return this.#db
      .all<AuditRow>('SELECT * FROM audit_log WHERE entity_id = ? ORDER BY id DESC LIMIT ?', id, rows)
      .map(toEvent);
  }
}

const wholeOr = (limit: number, fallback: number) => (Number.isFinite(limit) ? Math.trunc(limit) : fallback);

function toEvent(row: AuditRow): AuditEvent {
  return {
    id: row.id,
    eventType: row.event_type,
    entityId: row.entity_id,
    payload: parsePayload(row.payload_json),
    createdAt: row.created_at,
  };
}

function parsePayload(json: string | null): object {
  try {
    const payload: unknown = JSON.parse(json || '{}');
    return typeof payload === 'object' && payload !== null ? payload : {};
  } catch {
    return {};
  }
}

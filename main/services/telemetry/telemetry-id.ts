import { randomUUID } from 'node:crypto';
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { replaceFile } from '../replace-file.ts';
import { TELEMETRY_ACCOUNT_ID_RE } from '../settings/settings-service.ts';

export const TELEMETRY_ID_FILE_NAME = 'telemetry-id.json';

interface Folder {
  readonly configDir: string;
}

export interface ActiveReport {
  readonly flags: readonly ('day' | 'month')[];
  /** Once the server was reached: this day and month are counted. */
  commit(): void;
}

/** This installation's own random id. It is never sent. Never throws. */
export const installId = ({ configDir }: Folder): string => String(load(configDir)['telemetryId']);

/** Whether an update check is the first of this day or month, by which installations are counted. Never throws. */
export function activeReport({
  configDir,
  now = new Date(),
}: Folder & { readonly now?: Date }): ActiveReport {
  const { telemetryId, reportedDay: day, reportedMonth: month } = load(configDir);
  const reportedDay = now.toISOString().slice(0, 10);
  const reportedMonth = reportedDay.slice(0, 7);
  const flags: ('day' | 'month')[] = [];
  if (day !== reportedDay) flags.push('day');
  if (month !== reportedMonth) flags.push('month');
  return {
    flags,
    commit() {
      if (flags.length > 0) write(configDir, { ...read(configDir), telemetryId, reportedDay, reportedMonth });
    },
  };
}

function load(configDir: string): JsonRecord {
  const stored = read(configDir);
  const { telemetryId } = stored;
  if (typeof telemetryId === 'string' && TELEMETRY_ACCOUNT_ID_RE.test(telemetryId)) return stored;
  const renewed = { ...stored, telemetryId: randomUUID() };
  write(configDir, renewed);
  return renewed;
}

function read(configDir: string): JsonRecord {
  try {
    return membersOf(JSON.parse(readFileSync(join(configDir, TELEMETRY_ID_FILE_NAME), 'utf8')));
  } catch {
    return {};
  }
}

function write(configDir: string, content: JsonRecord): void {
  try {
    mkdirSync(configDir, { recursive: true });
    replaceFile(join(configDir, TELEMETRY_ID_FILE_NAME), JSON.stringify(content));
  } catch (error) {
    console.warn('[telemetry-id] could not persist:', (error as Error).message);
  }
}

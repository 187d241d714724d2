import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';
import { isByPerson } from '../confirmed-fields.ts';
import type { MetadataCore } from '../notes.ts';

/** Why a date is in doubt: it was read well, and nobody knows whether anything is to be done by then. */
export const DOUBTFUL_LAST_DAY = 'doubtful_last_day';

/** Whether that is still open for a field of a stored core which has this value. */
export const isDoubtfulLastDay = (core: MetadataCore, key: MetadataFieldKey, value: string | null): boolean =>
  wasDoubtful(core, key, value) && !isByPerson(core, key);

/** Whether a person was asked that, and has said yes. */
export const isAnsweredLastDay = (core: MetadataCore, key: MetadataFieldKey, value: string | null): boolean =>
  wasDoubtful(core, key, value) && isByPerson(core, key);

function wasDoubtful(core: MetadataCore, key: MetadataFieldKey, value: string | null): boolean {
  const quality = core.fieldQuality?.[key];
  return value !== null && quality?.reason === DOUBTFUL_LAST_DAY && quality.value === value;
}

/** The line of the paper by which nobody may have to pay on that day, as long as it is in doubt. */
export const lineInVainOf = (core: MetadataCore, day: string | null): string | null =>
  isDoubtfulLastDay(core, 'paymentDueDate', day)
    ? (core.fieldQuality?.paymentDueDate?.inVainBy ?? null)
    : null;

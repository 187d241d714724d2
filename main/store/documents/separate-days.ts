import type { ContentOf, NoteType } from '@korvano/shared/metadata/notes.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { annotationJson, parseAnnotation } from './annotation-content.ts';

type Place = 'expiryDate' | 'renewalDate';

const FACT_OF: Readonly<Record<Place, string>> = { expiryDate: 'expiry_date', renewalDate: 'renewal_date' };
const LABEL = 'Payment Due';
const MISSING = { status: 'missing', confidence: 0 };

/** How each note tells the day, once it is moved from the field in which an earlier build kept it. */
const MOVES: {
  readonly [Type in NoteType]?: (note: ContentOf<Type>, from: Place, day: string) => ContentOf<Type>;
} = {
  metadata_core_v1(core, from, day) {
    if (core[from] !== day) return core;
    const { fieldQuality, fieldProvenance } = core;
    const claim = fieldProvenance?.[from];
    return {
      ...core,
      paymentDueDate: day,
      [from]: null,
      fieldQuality: {
        ...fieldQuality,
        paymentDueDate: { ...fieldQuality?.[from], label: LABEL },
        [from]: MISSING,
      },
      ...(fieldProvenance && {
        fieldProvenance: {
          ...fieldProvenance,
          paymentDueDate: { ...claim },
          // Nobody has said that the paper doesn't end on that day too.
          [from]: { ...claim, tier: TIER.HEURISTIC },
        },
      }),
    };
  },
  trusted_metadata_v1(trusted, from, day) {
    const { [from]: confirmed, ...fields } = trusted.fields ?? {};
    if (confirmed?.value !== day) return trusted;
    return { ...trusted, fields: { ...fields, paymentDueDate: confirmed } };
  },
  extraction_reliability_v1(reliability, from, day) {
    const { dates, policy } = reliability;
    const found = dates?.fields?.[from];
    if (found?.value !== day) return reliability;
    const detailsToCheck = (policy?.detailsToCheck ?? []).map((detail) =>
      detail.field === from ? { field: 'paymentDueDate', label: LABEL } : detail,
    );
    return {
      ...reliability,
      dates: { ...dates, fields: { ...dates?.fields, paymentDueDate: found, [from]: MISSING } },
      ...(policy && { policy: { ...policy, detailsToCheck } }),
    };
  },
};

/**
 * Gives the papers of earlier builds their days apart, which kept the day to pay as the end or the renewal, with a fact that
 * called it so. The columns stay as they are: nothing is told anew, and phones get nothing.
 */
export function separateDays(db: DatabaseHandle): void {
  const bills = db.all<{ id: string; day: string; place: Place }>(
    `SELECT d.id, due.value AS day, IIF(due.value = d.expiry_date, 'expiryDate', 'renewalDate') AS place
     FROM document_facts due JOIN documents d ON d.id = due.document_id
     WHERE due.fact_key = 'payment_due_date' AND due.value IN (d.expiry_date, d.renewal_date)`,
  );
  for (const { id, day, place } of bills) {
    for (const [type, move] of Object.entries(MOVES)) {
      const rows = db.all<{ id: number; content: string }>(
        'SELECT id, content_json AS content FROM document_annotations WHERE document_id = ? AND annotation_type = ?',
        id,
        type,
      );
      for (const row of rows) {
        const content = parseAnnotation(type, row.content);
        const moved = move(content, place, day);
        if (moved !== content)
          db.run(
            'UPDATE document_annotations SET content_json = ? WHERE id = ?',
            annotationJson(type, moved),
            row.id,
          );
      }
    }
    db.run(
      'DELETE FROM document_facts WHERE document_id = ? AND fact_key = ? AND value = ?',
      id,
      FACT_OF[place],
      day,
    );
  }
}

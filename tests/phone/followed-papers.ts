import { type Phone, type PhoneAnswer, send, type WireRequest } from './phone.ts';

type Row = Readonly<Record<string, unknown>> & { readonly id: string };
type Lists = Readonly<Record<string, readonly Row[]>>;

interface Annotation {
  readonly annotation_type: string;
  readonly content_json: string;
}

interface DeltaAnswer {
  readonly cursor: string;
  readonly rows: readonly Row[];
  readonly deletedIds: readonly string[];
  readonly annotations: Readonly<Record<string, Annotation>>;
  readonly trustedAnnotations: Readonly<Record<string, readonly Annotation[]>>;
  readonly labels: Lists;
  readonly memberships: Lists;
  readonly reminders: Lists;
  readonly hasMore: boolean;
}

/** A phone's own copy of the papers, which follows the computer. */
export class FollowedPapers {
  readonly papers = new Map<string, Row>();
  cursor = '';
  /** Of each page that came, how many papers it had. */
  readonly pages: number[] = [];

  /** `exchange` sends each request; what the phone does with the answer comes after it. */
  async pull(
    phone: Phone,
    exchange: (wire: WireRequest) => Promise<PhoneAnswer> = (wire) => send(phone.code.port, wire),
  ): Promise<void> {
    let hasMore = true;
    while (hasMore) {
      const wire = phone.prepare('GET', `/delta?since=${encodeURIComponent(this.cursor)}`);
      const sealed = await exchange(wire);
      if (!sealed.isSealed) throw new Error(`The computer refused: ${JSON.stringify(sealed.json)}`);
      const answer = phone.open(sealed, wire);
      if (answer.status !== 200) throw new Error(`The computer answered ${answer.status}.`);
      hasMore = this.take(answer.json as unknown as DeltaAnswer);
    }
  }

  take({ rows, deletedIds, cursor, hasMore, ...lists }: DeltaAnswer): boolean {
    for (const id of deletedIds) this.papers.delete(id);
    for (const row of rows)
      this.papers.set(row.id, {
        ...row,
        known: readAnnotations(
          [lists.annotations[row.id] ?? [], lists.trustedAnnotations[row.id] ?? []].flat(),
        ),
        labels: lists.labels[row.id],
        memberships: lists.memberships[row.id],
        reminders: lists.reminders[row.id],
      });
    this.cursor = cursor;
    this.pages.push(rows.length);
    return hasMore;
  }
}

/** What is known of a paper, by the type of what tells it. Phones show its members as they stand. */
export function readAnnotations(annotations: readonly Annotation[]): Readonly<Record<string, unknown>> {
  return Object.fromEntries(
    annotations.map(({ annotation_type, content_json }) => [annotation_type, JSON.parse(content_json)]),
  );
}

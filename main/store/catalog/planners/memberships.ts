/*
 * Decides on a person's choices to include a document in a collection or exclude it, and writes
 * them. The planners first check that the document and collections are live and that the stamp
 * wins, without changing anything. They then return a write function that takes the commit number,
 * or null when nothing would change. Both kinds of command end in writeChoices, which yields the
 * events and effects to publish.
 */
import type { Projection } from '@korvano/shared/sync/catalog/events.ts';
import type {
  CollectionRef,
  DocumentRef,
  Effect,
  ManualChoice,
} from '@korvano/shared/sync/catalog/operations.ts';
import type { CatalogContext } from '../catalog-context.ts';
import { liveCollection } from '../collections.ts';
import { conflict, rejected } from '../decision.ts';
import { liveDocument } from '../documents.ts';
import {
  clocksOf,
  type FieldChange,
  type MembershipField,
  relationPath,
  requireWinningStamp,
  stampOf,
} from '../field-clocks.ts';
import { isMember, projectFiling, relationOf, writeRelation } from '../memberships.ts';
import type { Planner, Written } from '../plan.ts';

interface Choice {
  readonly collection: CollectionRef;
  readonly choice: ManualChoice;
}

export const planMembershipSet: Planner<'membership.set'> = (context, operation) => {
  const { db } = context;
  const { document, collection, choice } = operation.command;
  if (!liveDocument(db, document)) return conflict('stale_incarnation');
  requireManualCollection(context, collection);
  const clocks = clocksOf(db, document);
  const stamp = stampOf(operation);
  // Checked before the comparison below, so an outdated edit is a conflict even when it asks for
  // the choice that already stands.
  requireWinningStamp(clocks, [relationPath(collection, 'manual')], stamp);
  if (relationOf(db, document, collection)?.manual === choice.value) return null;
  const choices = [{ collection, choice: choice.value }];
  return { write: (seq) => writeChoices(context, document, choices, { clocks, stamp, seq }) };
};

/** Takes the document out of one collection and puts it into another, by two decisions of a person. */
export const planMembershipTransfer: Planner<'membership.transfer'> = (context, operation) => {
  const { db } = context;
  const { document, source, destination } = operation.command;
  if (!liveDocument(db, document)) return conflict('stale_incarnation');
  requireManualCollection(context, source);
  requireManualCollection(context, destination);
  if (source.entityId === destination.entityId) return null;
  const relation = relationOf(db, document, source);
  if (!relation || !isMember(relation)) return conflict('source_not_active');
  const clocks = clocksOf(db, document);
  const stamp = stampOf(operation);
  // One stamp has to win over the manual clocks of both collections before either is written, so a
  // transfer never happens by half.
  const paths = [source, destination].map((collection) => relationPath(collection, 'manual'));
  requireWinningStamp(clocks, paths, stamp);

  const choices: Choice[] = [{ collection: source, choice: 'exclude' }];
  // A destination that is already included by hand is left alone: it gets no event, no effect and
  // no new clock.
  if (relationOf(db, document, destination)?.manual !== 'include')
    choices.push({ collection: destination, choice: 'include' });
  return { write: (seq) => writeChoices(context, document, choices, { clocks, stamp, seq }) };
};

/**
 * The results of conflict and rejected are not used here, so the callers rely on these two to
 * throw.
 */
function requireManualCollection(context: CatalogContext, collection: CollectionRef): void {
  const stored = liveCollection(context, collection);
  if (!stored) conflict('stale_incarnation');
  else if (!stored.allowsManual) rejected('permission_denied');
}

function writeChoices(
  context: CatalogContext,
  document: DocumentRef,
  choices: readonly Choice[],
  change: FieldChange<MembershipField>,
): Written {
  const events: Projection[] = [];
  const effects: Effect[] = [];
  for (const { collection, choice } of choices) {
    // A manual choice leaves the AI's own finding as it was. Excluding a document that the AI had
    // included stores 'exclude' with aiIncluded still true; without an earlier relation it is
    // false.
    const aiIncluded = relationOf(context.db, document, collection)?.aiIncluded ?? false;
    const relation = { manual: choice, aiIncluded };
    events.push(writeRelation(context, document, collection, relation, ['manual'], change));
    effects.push({ type: 'membership', document, collection, choice });
    projectFiling(context, document.entityId, collection.entityId, relation);
  }
  return { events, effects };
}

/*
 * Hands each catalogue command to the one planner for its type and passes back the plan, or null,
 * unchanged. The table's type demands an entry for every CommandType and ties each planner to its
 * own command, so a new command type doesn't compile until it has a planner here.
 */
import type { CatalogueOperation, CommandType } from '@korvano/shared/sync/catalog/operations.ts';
import type { CatalogContext } from '../catalog-context.ts';
import type { Plan, Planner, PlanOptions } from '../plan.ts';
import {
  planCollectionCreate,
  planCollectionDelete,
  planCollectionPatch,
  planCollectionRestore,
} from './collections.ts';
import { planDocumentFile } from './document-file.ts';
import {
  planDocumentPurge,
  planDocumentRegister,
  planDocumentRestore,
  planDocumentTrash,
} from './document-lifetimes.ts';
import { planFolderCreate } from './folder-create.ts';
import { planFolderDelete } from './folder-delete.ts';
import { planFolderPatch } from './folder-patch.ts';
import { planFolderRestore } from './folder-restore.ts';
import { planMembershipSet, planMembershipTransfer } from './memberships.ts';

/** Who decides each command. */
const PLANNERS: { readonly [Type in CommandType]: Planner<Type> } = {
  'folder.create': planFolderCreate,
  'folder.patch': planFolderPatch,
  'folder.delete': planFolderDelete,
  'folder.restore': planFolderRestore,
  'collection.create': planCollectionCreate,
  'collection.patch': planCollectionPatch,
  'collection.delete': planCollectionDelete,
  'collection.restore': planCollectionRestore,
  'document.file': planDocumentFile,
  'membership.set': planMembershipSet,
  'membership.transfer': planMembershipTransfer,
  'document.trash': planDocumentTrash,
  'document.restore': planDocumentRestore,
  'document.purge': planDocumentPurge,
  'document.register': planDocumentRegister,
};

export function planCommand(
  context: CatalogContext,
  operation: CatalogueOperation,
  options: PlanOptions,
): Plan | null {
  // TypeScript can't tell that the planner looked up belongs to this very command, hence the cast.
  // It holds because the key is the command's own type and the table pairs each type with its
  // planner.
  const planner = PLANNERS[operation.command.type] as Planner<CommandType>;
  return planner(context, operation, options);
}

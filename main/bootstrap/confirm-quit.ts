import type { Services } from './build-steps.ts';

type Surroundings = Pick<
  Services,
  'authService' | 'autoUpdateService' | 'credentialDrafts' | 'dialogs' | 'documentDrafts' | 'mainWindow'
>;

const STAY = 0;
const UNSAVED_ITEM = '/vault?type=items&draft=1';

/**
 * Asks before a quit ends an edit that is not saved, and answers whether to quit. Without it the person is back at the
 * edit, also when they have closed the window.
 */
export async function confirmQuit({
  authService,
  autoUpdateService,
  credentialDrafts,
  dialogs,
  documentDrafts,
  mainWindow,
}: Surroundings): Promise<boolean> {
  const changed = [
    ...(documentDrafts.find() ? ['the details of a document'] : []),
    ...(credentialDrafts.find() ? ['an item in your vault'] : []),
  ];
  if (changed.length === 0) return true;
  const answer = await dialogs.showMessage({
    type: 'question',
    message: 'Quit without saving?',
    detail: `You changed ${changed.join(' and ')}. If you quit now, these changes are lost.`,
    buttons: ['Go Back', 'Quit'],
    defaultButton: STAY,
    cancelButton: STAY,
  });
  if (answer !== STAY) {
    credentialDrafts.dropAll();
    documentDrafts.dropAll();
    return true;
  }
  autoUpdateService.forgetRestart();
  mainWindow.ensure();
  mainWindow.reveal();
  // A locked vault leads there once it is open.
  if (!authService.isUnlocked()) return false;
  const documentId = documentDrafts.find();
  const route = documentId ? `/vault/doc/${documentId}` : credentialDrafts.find() && UNSAVED_ITEM;
  if (route) mainWindow.sendWhenLoaded('notifications:route', { id: '', route });
  return false;
}

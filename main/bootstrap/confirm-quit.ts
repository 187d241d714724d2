import type { Services } from './build-steps.ts';

type Surroundings = Pick<Services, 'authService' | 'dialogs' | 'documentDrafts' | 'mainWindow'>;

const STAY = 0;

/**
 * Asks before a quit ends an edit that is not saved, and answers whether to quit. Without it the person is back at the
 * edit, also when they have closed the window.
 */
export async function confirmQuit({
  authService,
  dialogs,
  documentDrafts,
  mainWindow,
}: Surroundings): Promise<boolean> {
  if (!documentDrafts.hasDraft) return true;
  const answer = await dialogs.showMessage({
    type: 'question',
    message: 'Quit without saving?',
    detail: 'You changed the details of a document. If you quit now, these changes are lost.',
    buttons: ['Go Back', 'Quit'],
    defaultButton: STAY,
    cancelButton: STAY,
  });
  if (answer !== STAY) return true;
  mainWindow.ensure();
  mainWindow.reveal();
  // A locked vault leads there once it is open.
  const draft = authService.isUnlocked() ? documentDrafts.read() : null;
  if (draft)
    mainWindow.sendWhenLoaded('notifications:route', { id: '', route: `/vault/doc/${draft.documentId}` });
  return false;
}

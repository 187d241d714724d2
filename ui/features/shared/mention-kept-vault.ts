import { getBridge } from '../../api/bridge.ts';

/** What a question says about something that goes for ever, and where it may still be: an undone restore would bring it back. */
export async function mentionKeptVault(body: string): Promise<string> {
  const kept = await getBridge()
    .backup.listSafetySnapshots()
    .catch(() => []);
  return kept.length > 0
    ? `${body} The vault that is kept for “Undo last restore” may still hold what you delete here.`
    : body;
}

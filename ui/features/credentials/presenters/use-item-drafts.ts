import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { type CredentialForm, entryToForm } from '../form/credential-form.ts';

/** What a person has typed, and the item as it was when they began; an empty one for a new item. */
export interface ItemDraft {
  readonly form: CredentialForm;
  readonly before: CredentialForm;
}

/**
 * One that the vault has kept, perhaps since an earlier build: what it doesn't tell is as in an empty form. Null for one that
 * this build doesn't know.
 */
export function readItemDraft(content: unknown): ItemDraft | null {
  const { form, before } = membersOf(content);
  if (!isRecord(form) || !isRecord(before)) return null;
  return { form: { ...entryToForm(), ...form }, before: { ...entryToForm(), ...before } };
}

interface OpenEdit {
  /** Null when everything is saved. */
  readonly unsaved: ItemDraft | null;
  /** The stored item; null for a new one. */
  readonly entryId: string | null;
}

const tell = (failure: unknown): void => console.error('[item-drafts] an unsaved edit:', failure);

/**
 * Hands what is typed to the main process, where it outlives a lock, and knows of an edit that a lock cut short. Nothing of
 * it stays in the page.
 */
export function useItemDrafts({ unsaved, entryId }: OpenEdit) {
  const openId = useRef('');
  const [waitingId, setWaitingId] = useState<string | null>(null);

  useEffect(() => {
    const { credentials } = getBridge();
    if (unsaved) {
      openId.current ||= crypto.randomUUID();
      credentials.keepDraft({ id: openId.current, entryId, content: unsaved }).catch(tell);
      return;
    }
    if (openId.current) credentials.dropDraft(openId.current).catch(tell);
    openId.current = '';
    credentials.findDraft().then(setWaitingId).catch(tell);
  }, [unsaved, entryId]);

  /** The person goes on with it: from now on it is the open edit. */
  const resume = useCallback((id: string) => {
    openId.current = id;
    setWaitingId(null);
  }, []);

  const drop = useCallback(async (id: string) => {
    await getBridge().credentials.dropDraft(id);
    setWaitingId(await getBridge().credentials.findDraft());
  }, []);

  return { openId, waitingId, resume, drop };
}

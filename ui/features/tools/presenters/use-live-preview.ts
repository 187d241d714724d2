import type { ToolInput, ToolPreview, ToolValues } from '@korvano/shared/bridge/document-ops.ts';
import { useEffect, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useLatest } from '../../shared/use-latest.ts';
import { toUserMessage } from '../../shared/user-message.ts';

/** So long typing may rest before a preview is asked for. */
const PAUSE_MS = 250;
/** Of a failure that says nothing about the file or the options. */
export const NO_PREVIEW = 'No preview could be made.';

export interface LivePreview {
  readonly status: 'idle' | 'loading' | 'ready' | 'failed';
  /** Of the tool's result; until there is one, of the document itself. */
  readonly dataUrl: string | null;
  readonly pageCount: number;
  readonly message: string;
  /** The size that the tool chose for its letters. */
  readonly fontSize: number | null;
  /** The document itself is on its way. */
  readonly opening: boolean;
}

interface Options {
  readonly toolId: string;
  /** Whether the options are complete. */
  readonly enabled: boolean;
  readonly input: ToolInput | undefined;
  readonly params: ToolValues;
}

/** The first page of what a tool would make. One request is under way at a time; it is followed by the newest options. */
export function useLivePreview({ toolId, enabled, input, params }: Options): LivePreview {
  /** The last answer, and what was asked for. */
  const [answer, setAnswer] = useState<{ asked: string; made: ToolPreview | null; message: string }>();
  const original = useOriginal(toolId, JSON.stringify(input ?? null), params['password'] ?? '');
  const wanted = enabled && input ? JSON.stringify([toolId, input, params]) : '';
  const latest = useLatest(wanted);
  const isUnderWay = useRef(false);

  useEffect(() => {
    if (!wanted) return;
    const ask = async (): Promise<void> => {
      const asked = latest.current;
      if (isUnderWay.current || !asked) return;
      const [id, file, options] = JSON.parse(asked) as [string, ToolInput, ToolValues];
      isUnderWay.current = true;
      const next = await getBridge()
        .documentOps.previewTool({ id, inputs: [file], params: options })
        .then(
          (made) => ({ made, message: '' }),
          (error: unknown) => ({ made: null, message: toUserMessage(error, NO_PREVIEW) }),
        );
      isUnderWay.current = false;
      if (asked === latest.current) setAnswer({ asked, ...next });
      else await ask();
    };
    const timer = setTimeout(() => void ask(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [wanted, latest]);

  const shown = wanted ? answer : undefined;
  const isLoading = shown?.asked !== wanted;
  const failure = (!isLoading && shown?.message) || '';
  return {
    status: !wanted ? 'idle' : isLoading ? 'loading' : failure ? 'failed' : 'ready',
    dataUrl: shown?.made?.page.dataUrl ?? original?.page.dataUrl ?? null,
    pageCount: shown?.made?.pageCount ?? original?.pageCount ?? 0,
    message: failure,
    fontSize: shown?.made?.fontSize ?? null,
    opening: original === undefined,
  };
}

/** The document itself, as something to look at from the first moment; undefined while it is on its way. */
function useOriginal(
  toolId: string,
  inputKey: string,
  password: string | number | boolean,
): ToolPreview | null | undefined {
  const [shown, setShown] = useState<{ readonly key: string; readonly preview: ToolPreview | null }>();
  const key = JSON.stringify([inputKey, password]);
  useEffect(() => {
    const input = JSON.parse(inputKey) as ToolInput | null;
    if (!input) return;
    let isWanted = true;
    const show = (preview: ToolPreview | null) => isWanted && setShown({ key, preview });
    getBridge()
      .documentOps.previewTool({ id: toolId, inputs: [input], params: { password }, original: true })
      .then(show, () => show(null));
    return () => {
      isWanted = false;
    };
  }, [toolId, inputKey, password, key]);
  return shown?.key === key ? shown.preview : undefined;
}

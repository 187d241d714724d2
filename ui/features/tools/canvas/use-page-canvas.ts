import type { ToolRunRequest, ToolValues } from '@korvano/shared/bridge/document-ops.ts';
import { MOST_PAGES, tooManyPages } from '@korvano/shared/document-ops/limits.ts';
import { describeLosses } from '@korvano/shared/document-ops/losses.ts';
import { picturesDetail } from '@korvano/shared/document-ops/report-wording.ts';
import { isPhoto } from '@korvano/shared/document-ops/tool-file.ts';
import { useEffect, useMemo, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import {
  NOTHING_DONE,
  type ResultAction,
  replacedFile,
  useResultActions,
} from '../presenters/use-result-actions.ts';
import { type StageFile, useToolFiles } from '../presenters/use-tool-files.ts';
import { useToolRun } from '../presenters/use-tool-run.ts';
import type { ToolkitCatalog } from '../presenters/use-toolkit-catalog.ts';
import { type ToolTile, targetsFor } from '../tool-tiles.ts';
import { buildRunRequest, type PageQueue, pagesOfFile } from './page-queue.ts';
import { usePagePictures } from './use-page-pictures.ts';

/** What is done to the whole document when it is saved. */
export interface Touches {
  readonly isNumbered: boolean;
  readonly isScrubbed: boolean;
  /** In KB; empty for no limit. */
  readonly targetKb: string;
  /** Null when the result is to open without one. */
  readonly newPassword: string | null;
}

const NO_TOUCHES: Touches = { isNumbered: false, isScrubbed: false, targetKb: '', newPassword: null };

export type PageCanvas = ReturnType<typeof usePageCanvas>;

/** Pages of several files, put in order for one document. */
export function usePageCanvas(tile: ToolTile, toolkit: ToolkitCatalog) {
  const history = useHistory();
  const { queue, change } = history;
  const joined = useRef(new Set<string>());
  const input = useToolFiles({
    accepts: tile.accepts,
    many: true,
    initial: toolkit.firstFiles,
    isLeftOut: (key) => joined.current.has(key) && !queue.some(({ fileKey }) => fileKey === key),
  });
  const { files, remove, setError } = input;
  const { pictures, show } = usePagePictures(files);
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set());
  const [touches, setTouches] = useState(NO_TOUCHES);
  const running = useToolRun();
  const saving = useResultActions(toolkit.firstMessage);

  // A file's pages join the others as soon as it is known how many there are, and never before those of an earlier file.
  useEffect(() => {
    let total = queue.length;
    for (const { key, name, facts } of files) {
      if (!facts) return;
      if (!facts.readable) continue;
      const pageCount = isPhoto(facts) ? 1 : facts.pageCount || pictures.get(key)?.pageCount || 0;
      if (pageCount === 0 || joined.current.has(key)) continue;
      joined.current.add(key);
      if (total + pageCount > MOST_PAGES) {
        setError(`"${name}" was not added. ${tooManyPages().message}`);
        remove(key);
        continue;
      }
      total += pageCount;
      change((pages) => [...pages, ...pagesOfFile(key, pageCount)]);
    }
  }, [files, pictures, queue, change, remove, setError]);

  const request = useMemo(() => toRequest(queue, files, touches), [queue, files, touches]);
  const [madeFrom, setMadeFrom] = useState('');
  const isAsMade = madeFrom === JSON.stringify(request);
  const isCurrent = running.result !== null && isAsMade;
  // What was said of one document is not true of the next, which a person may change or give up before it is saved.
  const isSaidOfThis = madeFrom ? isAsMade : !history.canUndo && touches === NO_TOUCHES;
  const mayReplace = useMayReplace(request);
  const make = async () => {
    if (isCurrent) return running.result;
    const result = await running.run(request);
    if (result) setMadeFrom(JSON.stringify(request));
    return result;
  };

  const lockedFile = files.find(({ key, facts }) => facts?.needsPassword && !pictures.get(key)?.pageCount);
  const used = files.filter(({ key }) => queue.some(({ fileKey }) => fileKey === key));
  const obstacle = findObstacle(files, lockedFile, touches);
  return {
    state: {
      files,
      queue,
      selected,
      touches,
      isRunning: running.isRunning,
      isSaving: saving.busy,
      outcome: isSaidOfThis ? saving.outcome : NOTHING_DONE,
    },
    vm: {
      pictures,
      lockedFile,
      unreadableFile: files.find(({ facts }) => facts?.readable === false),
      /** Files whose pages are still to come. */
      opening: files.filter(({ facts }) => facts === undefined),
      canShare: toolkit.canShare,
      takesMore: input.takesMore,
      canReplace:
        // The very pages that the document has make no other one of it.
        history.canUndo &&
        mayReplace &&
        (!isCurrent || running.result === null || saving.canReplace(running.result)),
      targets: targetsFor(toolkit.groups, [{ name: 'made.pdf' }], tile.toolId, Boolean(touches.newPassword)),
      canSave: request.inputs.length > 0 && obstacle === '',
      hint: obstacle,
      canUndo: history.canUndo,
      error: running.error || input.error,
      /** What the person may not expect of what was made last. */
      picturesDetail: isCurrent && running.result ? picturesDetail(running.result.report) : '',
      losses: describeLosses(
        ['build', ...(request.steps ?? []).map(({ tool }) => tool)],
        used.flatMap(({ facts }) => facts?.contents ?? []),
        used.some(({ facts }) => facts?.needsPassword),
      ),
    },
    actions: {
      ...input,
      /** For a file without pages here: those of another are removed by themselves. */
      leaveOut: (key: string) => {
        setError('');
        remove(key);
      },
      /** Changes nothing when there would be more pages than can be put together. */
      change: (edit: (pages: PageQueue) => PageQueue) => {
        const isTooMuch = edit(queue).length > MOST_PAGES;
        setError(isTooMuch ? tooManyPages().message : '');
        if (!isTooMuch) change(edit);
      },
      undo: history.undo,
      select: setSelected,
      showPicture: show,
      setTouches: (next: Partial<Touches>) => setTouches((before) => ({ ...before, ...next })),
      save: async (action: ResultAction) => {
        const result = await make();
        const outcome = result && (await saving.run(action, result));
        const file = outcome && replacedFile(files, outcome);
        if (file) toolkit.beginAnew(file, outcome.message);
      },
      continueWith: async (toolId: string) => {
        const result = await make();
        if (result) toolkit.continueWith(toolId, result);
      },
      stop: running.stop,
      backToTools: toolkit.backToTools,
    },
  };
}

/** Why nothing can be saved yet. A file whose pages are still to come would be missing without a word. */
function findObstacle(
  files: readonly StageFile[],
  lockedFile: StageFile | undefined,
  { newPassword }: Touches,
): string {
  const opening = files.find(
    ({ facts, password, triedPassword }) =>
      !facts || (facts.needsPassword && password !== '' && password !== triedPassword),
  );
  if (opening) return `"${opening.name}" is still being opened.`;
  if (lockedFile) return `Enter the password of "${lockedFile.name}" to go on.`;
  return newPassword === '' ? 'Fill in "New password" to go on.' : '';
}

/** Whether what the run makes may take the place of the document in the vault, which the main process alone decides. */
function useMayReplace(request: ToolRunRequest): boolean {
  const [mayReplace, setMayReplace] = useState(false);
  useEffect(() => {
    let isWanted = true;
    const show = (answer: boolean) => isWanted && setMayReplace(answer);
    getBridge()
      .documentOps.mayReplace(request)
      .then(show, () => show(false));
    return () => {
      isWanted = false;
    };
  }, [request]);
  return mayReplace;
}

/** The pages, with every earlier state of them. */
function useHistory() {
  const [states, setStates] = useState<readonly PageQueue[]>([[]]);
  const [{ change, undo }] = useState(() => ({
    change: (edit: (pages: PageQueue) => PageQueue) =>
      setStates((before) => [edit(before[0] ?? []), ...before].slice(0, MOST_STATES)),
    // Before the first pages came there was nothing to go back to.
    undo: () => setStates((before) => ((before[1]?.length ?? 0) > 0 ? before.slice(1) : before)),
  }));
  return { queue: states[0] ?? [], canUndo: (states[1]?.length ?? 0) > 0, change, undo };
}

const MOST_STATES = 100;

function toRequest(
  queue: PageQueue,
  files: readonly StageFile[],
  { isNumbered, isScrubbed, targetKb, newPassword }: Touches,
): ToolRunRequest {
  const { inputs, params } = buildRunRequest(queue, files);
  const steps: { tool: string; params: ToolValues }[] = [{ tool: 'build', params }];
  if (isNumbered) steps.push({ tool: 'page-numbers', params: {} });
  if (isScrubbed) steps.push({ tool: 'scrub-metadata', params: {} });
  if (targetKb) steps.push({ tool: 'fit-to-size', params: { targetKb } });
  if (newPassword) steps.push({ tool: 'protect', params: { newPassword } });
  return steps.length === 1
    ? { kind: 'tool', id: 'build', inputs, params }
    : { kind: 'pipeline', steps, inputs, params: {} };
}

import type { InspectedInput, PickedFile, ToolInput } from '@korvano/shared/bridge/document-ops.ts';
import { MOST_FILES, tooManyFiles } from '@korvano/shared/document-ops/limits.ts';
import { acceptedExtensions } from '@korvano/shared/document-ops/tool-catalog.ts';
import { extensionOf } from '@korvano/shared/document-ops/tool-file.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { toUserMessage } from '../../shared/user-message.ts';

/** A file that a tool is to work on. */
export interface StageFile {
  /** Another one each time that the same file is added. */
  readonly key: string;
  readonly input: ToolInput;
  readonly name: string;
  readonly sizeBytes: number;
  /** What opens it; empty until the person has said it. */
  readonly password: string;
  /** Absent until it has been looked at. */
  readonly facts?: InspectedInput;
  /** The password with which it was looked into last. */
  readonly triedPassword?: string;
}

export type AddedFile = Pick<StageFile, 'input' | 'name' | 'sizeBytes'>;

const UNREADABLE = { extension: '', needsPassword: false, pageCount: 0, readable: false, state: '' };

let lastKey = 0;
const withKey = (file: AddedFile): StageFile => ({ ...file, key: `file-${++lastKey}`, password: '' });

/** The file as the tools get it: as it was shown, with the password that opens it and no other. */
export const toolInputOf = ({
  input,
  password,
  facts,
}: Pick<StageFile, 'input' | 'password' | 'facts'>): ToolInput => ({
  ...input,
  ...(facts?.state && { state: facts.state }),
  ...(password && { password }),
});

interface Options {
  readonly accepts: string;
  readonly many: boolean;
  readonly initial?: readonly AddedFile[];
  /** Whether nothing of the file is wanted any more. */
  readonly isLeftOut?: (key: string) => boolean;
  /** Opens every file that has none of its own. */
  readonly password?: string;
}

/** Nobody types slower within a password. */
const PASSWORD_PAUSE_MS = 400;

/** The files of one tool, from the computer, from the vault or from a tool before it. */
export function useToolFiles({
  accepts,
  many,
  initial = [],
  isLeftOut = () => false,
  password: ofAll = '',
}: Options) {
  const [files, setFiles] = useState<readonly StageFile[]>([]);
  const [error, setError] = useState('');

  const inspect = useCallback(async ({ key, input, name, sizeBytes }: StageFile) => {
    const facts = await getBridge()
      .documentOps.inspectInput({ input })
      .catch((failure: unknown): InspectedInput => {
        setError(toUserMessage(failure, `"${name}" cannot be read.`));
        return { ...UNREADABLE, name, sizeBytes };
      });
    const seen = { facts, name: facts.name, sizeBytes: facts.sizeBytes };
    setFiles((shown) => shown.map((one) => (one.key === key ? { ...one, ...seen } : one)));
  }, []);

  // What a protected file holds beside its pages is known once it can be opened.
  const opened = files.find(({ facts, password, triedPassword }) => {
    const known = password || ofAll;
    return facts?.needsPassword && known !== '' && known !== triedPassword;
  });
  const lookInto = useCallback(async ({ key, input }: StageFile, password: string) => {
    const seen = await getBridge()
      .documentOps.inspectInput({ input: { ...input, password } })
      .catch(() => null);
    const contents = seen?.contents && { contents: seen.contents };
    setFiles((shown) =>
      shown.map((one) =>
        one.key === key && one.facts
          ? { ...one, triedPassword: password, facts: { ...one.facts, ...contents } }
          : one,
      ),
    );
  }, []);
  useEffect(() => {
    if (!opened) return;
    const timer = setTimeout(() => void lookInto(opened, opened.password || ofAll), PASSWORD_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [opened, ofAll, lookInto]);

  const isCarried = files.some(({ input }) => 'resultId' in input);
  const wantedCount = files.filter(({ key }) => !isLeftOut(key)).length;
  const add = useCallback(
    (added: readonly AddedFile[]) => {
      if (isCarried) return setError('Save this first to put it together with other files.');
      if (many && wantedCount + added.length > MOST_FILES) return setError(tooManyFiles().message);
      const extensions = acceptedExtensions(accepts);
      const fitting = added.filter(({ name }) => extensions.includes(extensionOf(name))).map(withKey);
      const refused = added.find(({ name }) => !extensions.includes(extensionOf(name)));
      setError(
        refused ? `"${refused.name}" cannot be used here. This tool takes ${wordsForKind(accepts)}.` : '',
      );
      if (fitting.length === 0) return;
      const taken = many ? fitting : fitting.slice(-1);
      setFiles((shown) => (many ? [...shown, ...taken] : taken));
      for (const file of taken) void inspect(file);
    },
    [accepts, many, isCarried, wantedCount, inspect],
  );

  // What the screen begins with comes in once.
  const [begun, setBegun] = useState(false);
  if (!begun && initial.length > 0) {
    setBegun(true);
    queueMicrotask(() => add(initial));
  }

  const addPicked = (ask: () => Promise<readonly PickedFile[]>) =>
    runAction({
      action: async () => add((await ask()).map(({ token, ...file }) => ({ ...file, input: { token } }))),
      fallbackError: 'Could not add these files.',
      setError,
      clearError: false,
    });

  return {
    files,
    error,
    setError,
    /** What another tool has just made is worked on by itself. */
    takesMore: many && !isCarried,
    add,
    choose: () => addPicked(() => getBridge().documentOps.pickFiles({ accepts, multiple: many })),
    /** Takes the files at once: a drop's contents are gone when its event is over. */
    drop: (data: DataTransfer | null) => {
      const dropped = [...(data?.files ?? [])];
      return addPicked(() => getBridge().documentOps.registerDroppedFiles(dropped));
    },
    remove: (key: string) => setFiles((shown) => shown.filter((file) => file.key !== key)),
    move: (key: string, by: -1 | 1) => {
      setFiles((shown) => {
        const from = shown.findIndex((file) => file.key === key);
        const [file, other] = [shown[from], shown[from + by]];
        return file && other ? shown.with(from, other).with(from + by, file) : shown;
      });
    },
    setPassword: (key: string, password: string) =>
      setFiles((shown) => shown.map((file) => (file.key === key ? { ...file, password } : file))),
    clear: () => setFiles([]),
  };
}

const KINDS: Readonly<Record<string, string>> = {
  pdf: 'PDF files',
  image: 'JPG and PNG photos',
  'pdf+image': 'PDF files and photos (JPG, PNG)',
};

export const wordsForKind = (accepts: string): string => KINDS[accepts] ?? 'documents';

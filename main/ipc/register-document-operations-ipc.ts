import { extname } from 'node:path';
import type { FileFilter } from '@korvano/platform/dialogs.ts';
import { ACCEPTS_KINDS, acceptedExtensions } from '@korvano/shared/document-ops/tool-catalog.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import {
  MAX_PARAM_LENGTH,
  sanitizeInput,
  sanitizeInputs,
  sanitizeParams,
  sanitizeRun,
  toolIdOf,
} from './document-ops-requests.ts';

const TOOLS = {
  ...ORDINARY_CHANNEL,
  area: 'document-tools',
  sensitivity: 'document-content',
  vaultState: 'requires-unlocked-vault',
  inputValidation: 'handler-and-service',
} as const;

/** Tools that work on copies of documents and of files that the person chose. */
export const registerDocumentOperationsIpc = defineRegistrar(
  ['dialogs', 'documentOperationsService', 'mainWindow', 'opener', 'shareSheet'],
  [
    {
      ...TOOLS,
      channels: ['document-ops:get-catalog'],
      operation: 'read',
      sensitivity: 'none',
      fileSystem: 'none',
      notes: 'The tools that this computer can run.',
    },
    {
      ...TOOLS,
      channels: ['document-ops:pick-files', 'document-ops:register-dropped-files'],
      operation: 'pick',
      fileSystem: 'none',
      externalSurface: 'native-file-dialog',
      notes:
        'The page gets a token for each file. The paths of a drop come from the bridge, not from the page.',
    },
    {
      ...TOOLS,
      channels: ['document-ops:inspect-input', 'document-ops:preview-pages', 'document-ops:preview-tool'],
      operation: 'read',
      fileSystem: 'reads-chosen-files-and-vault-files',
      notes: 'Files are opened in processes with limits.',
    },
    {
      ...TOOLS,
      channels: ['document-ops:run', 'document-ops:cancel', 'document-ops:reset'],
      operation: 'run',
      fileSystem: 'reads-chosen-files-and-vault-files',
      notes: 'Changes no input. The result stays in memory until the next run or the end of the visit.',
    },
    {
      ...TOOLS,
      channels: ['document-ops:may-replace'],
      operation: 'read',
      sensitivity: 'none',
      fileSystem: 'none',
      notes: 'Tells what replace-in-vault would refuse, so that the page does not offer it.',
    },
    {
      ...TOOLS,
      channels: ['document-ops:save-result', 'document-ops:save-document-copy'],
      operation: 'export',
      fileSystem: 'writes-where-a-native-dialog-says',
      externalSurface: 'native-file-dialog',
      notes: 'Readable copies: the page has no say in where they go.',
    },
    {
      ...TOOLS,
      channels: ['document-ops:save-to-vault', 'document-ops:replace-in-vault'],
      operation: 'write',
      fileSystem: 'encrypted-db-and-vault-files',
      notes: 'Whether a result may replace its document is decided by the main process alone.',
    },
    {
      ...TOOLS,
      channels: ['document-ops:share-result', 'document-ops:share-document'],
      operation: 'export',
      fileSystem: 'private-folder-in-memory',
      externalSurface: 'system-share-sheet',
      notes: 'Refused where the computer has no share sheet.',
    },
  ],
  ({ dialogs, documentOperationsService: tools, mainWindow, opener, shareSheet }) => {
    const share = async (stage: () => Promise<readonly string[]>) => {
      if (!shareSheet) throw new Error('Sharing is not available on this computer. Save a copy instead.');
      const paths = await stage();
      await shareSheet.show(paths, mainWindow.current());
      return { shared: paths.length };
    };
    const chooseFile = (title: string, name: string) =>
      dialogs.showSave({ title, defaultPath: name, filters: [filterFor(name)] });

    return {
      'document-ops:get-catalog': () => ({ ...tools.getCatalog(), canShare: shareSheet !== undefined }),
      'document-ops:pick-files': async (_event, request) => {
        const { accepts, multiple } = membersOf(request);
        const extensions = acceptedExtensions(ACCEPTS_KINDS.find((kind) => kind === accepts) ?? 'pdf');
        const paths = await dialogs.showOpen({
          kind: 'files',
          title: 'Choose files',
          multiple: multiple !== false,
          ...(extensions.length > 0 && { filters: [{ name: 'Documents', extensions }] }),
        });
        return tools.registerPickedFiles(paths);
      },
      'document-ops:register-dropped-files': ({ sender }, paths) => {
        if (!mainWindow.owns(sender)) throw new Error('Files can only be dropped onto the main window.');
        return tools.registerPickedFiles(Array.isArray(paths) ? paths.map(textOf).filter(Boolean) : []);
      },
      'document-ops:inspect-input': (_event, request) =>
        tools.inspectInput(sanitizeInput(membersOf(request)['input'])),
      'document-ops:preview-pages': (_event, request) => {
        const { input, password, pageNumber, pageNumbers } = membersOf(request);
        return tools.previewPages(sanitizeInput(input), {
          password: typeof password === 'string' ? password.slice(0, MAX_PARAM_LENGTH) : '',
          pageNumber: Number.isInteger(pageNumber) ? Number(pageNumber) : 0,
          ...(Array.isArray(pageNumbers) && { pageNumbers: pageNumbers.filter(Number.isInteger) }),
        });
      },
      'document-ops:preview-tool': (_event, request) => {
        const { id, inputs, params, original } = membersOf(request);
        return tools.previewTool({
          id: toolIdOf(id),
          inputs: sanitizeInputs(inputs),
          params: sanitizeParams(params),
          original: original === true,
        });
      },
      'document-ops:run': (_event, request) => tools.run(sanitizeRun(request)),
      'document-ops:may-replace': (_event, request) => tools.mayReplace(sanitizeRun(request)),
      'document-ops:cancel': () => {
        tools.cancel();
        return true;
      },
      'document-ops:save-result': async (_event, request) => {
        const { resultId, reveal } = membersOf(request);
        const id = textOf(resultId);
        const { count, firstName } = tools.describeResult(id);
        const destination =
          count === 1
            ? await chooseFile('Save', firstName)
            : (await dialogs.showOpen({ kind: 'folder', title: `Choose a folder for ${count} files` }))[0];
        if (!destination) return { canceled: true };
        const { firstPath, ...written } = await tools.saveResult(id, destination);
        if (reveal !== false) await showInFolder(opener, firstPath);
        return { canceled: false, ...written };
      },
      'document-ops:save-to-vault': (_event, request) =>
        tools.saveResultToVault(textOf(membersOf(request)['resultId'])),
      'document-ops:replace-in-vault': (_event, request) =>
        tools.replaceInVault(textOf(membersOf(request)['resultId'])),
      'document-ops:share-result': (_event, request) =>
        share(() => tools.shareResultFiles(textOf(membersOf(request)['resultId']))),
      'document-ops:share-document': (_event, request) =>
        share(async () => [await tools.shareDocumentFiles(textOf(membersOf(request)['documentId']))]),
      'document-ops:save-document-copy': async (_event, request) => {
        const documentId = textOf(membersOf(request)['documentId']);
        const destination = await chooseFile('Save a copy', tools.nameOfCopy(documentId));
        if (!destination) return { canceled: true };
        const { saved, firstPath } = await tools.saveDocumentCopy(documentId, destination);
        await showInFolder(opener, firstPath);
        return { canceled: false, saved: saved[0] ?? '' };
      },
      'document-ops:reset': async () => {
        await tools.forgetInputs();
        return true;
      },
    };
  },
);

function filterFor(name: string): FileFilter {
  const extension = extname(name).slice(1);
  return extension
    ? { name: extension.toUpperCase(), extensions: [extension] }
    : { name: 'File', extensions: ['*'] };
}

/** The file is saved, whether or not a file manager shows it. */
async function showInFolder(
  opener: { showInFolder(path: string): Promise<void> },
  path: string,
): Promise<void> {
  await opener.showInFolder(path).catch(() => {});
}

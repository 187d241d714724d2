import { createContext, type ReactNode, useContext } from 'react';
import { useSession } from '../session/session-context.ts';
import { LocalAiSetupDialog } from './local-ai-setup-dialog.tsx';
import { type LocalAiSetupPrompt, useLocalAiSetupPrompt } from './use-local-ai-setup-prompt.ts';
import { useModelStatus } from './use-model-status.ts';

interface LocalAiSetup extends ReturnType<typeof useModelStatus> {
  readonly prompt: LocalAiSetupPrompt;
}

const LocalAiSetupContext = createContext<LocalAiSetup | null>(null);

/** What an open vault's screens know of the models, and the dialog that gets their files. */
export function LocalAiSetupProvider({ children }: { readonly children: ReactNode }) {
  const { vm } = useSession();
  const { modelStatus, loadModelStatus } = useModelStatus();
  const prompt = useLocalAiSetupPrompt({
    modelStatus,
    isUnlocked: vm.isUnlocked,
    onModelStatusRefresh: loadModelStatus,
  });
  return (
    <LocalAiSetupContext value={{ modelStatus, loadModelStatus, prompt }}>
      {children}
      <LocalAiSetupDialog
        {...prompt}
        open={prompt.dialogOpen}
        onDownload={prompt.handleDownloadParallel}
        onImport={prompt.handleImportPack}
        onCancel={prompt.handleCancelDownload}
        onSkip={prompt.handleSkip}
      />
    </LocalAiSetupContext>
  );
}

export function useLocalAiSetup(): LocalAiSetup {
  const setup = useContext(LocalAiSetupContext);
  if (!setup) throw new Error('useLocalAiSetup needs a LocalAiSetupProvider above it.');
  return setup;
}

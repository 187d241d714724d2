import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { LocalAiSetupDialog } from '../local-ai/local-ai-setup-dialog.tsx';
import { useLocalAiSetupPrompt } from '../local-ai/use-local-ai-setup-prompt.ts';
import { useModelStatus } from '../local-ai/use-model-status.ts';
import { IntroWalkthrough } from './intro-walkthrough.tsx';
import { useIntroWalkthrough } from './use-intro-walkthrough.ts';

/** The introduction, and then the offer to fetch the model files where there is something to fetch. */
export function SetupStartPage() {
  const navigate = useNavigate();
  const { modelStatus, loadModelStatus } = useModelStatus();
  useEffect(() => void loadModelStatus().catch(() => {}), [loadModelStatus]);
  const prompt = useLocalAiSetupPrompt({
    modelStatus,
    isUnlocked: false,
    onModelStatusRefresh: loadModelStatus,
  });
  const goOn = () => void navigate('/setup/welcome');
  const walkthrough = useIntroWalkthrough({
    onFinish: async () => {
      // Whoever is quicker than the answer is offered them too.
      const status = modelStatus ?? (await loadModelStatus().catch(() => null));
      if (status?.modelAssets.downloadConfigured && !status.modelAssets.ready) prompt.openDialog();
      else goOn();
    },
    keyboardEnabled: !prompt.dialogOpen,
  });
  return (
    <>
      <IntroWalkthrough {...walkthrough} />
      <LocalAiSetupDialog
        {...prompt}
        open={prompt.dialogOpen}
        onDownload={prompt.handleDownloadParallel}
        onImport={prompt.handleImportPack}
        onCancel={prompt.handleCancelDownload}
        onSkip={() => prompt.handleSkip() && goOn()}
        completeCta="Continue to Vault Setup"
      />
    </>
  );
}

import './tools.css';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { CanvasStage } from './canvas/canvas-stage.tsx';
import { useToolkitCatalog } from './presenters/use-toolkit-catalog.ts';
import { SingleToolStage } from './views/single-tool-stage.tsx';
import { ToolsHome } from './views/tools-home.tsx';

export function ToolsPage() {
  return (
    <WorkspacePage>
      <ToolkitView />
    </WorkspacePage>
  );
}

/** The home of the tools, or the one that the address names. */
function ToolkitView() {
  const toolkit = useToolkitCatalog();
  const { tile, stageKey, isPending } = toolkit;
  if (isPending) return null;
  if (!tile) return <ToolsHome {...toolkit} />;
  const Stage = tile.kind === 'canvas' ? CanvasStage : SingleToolStage;
  return <Stage key={stageKey} tile={tile} toolkit={toolkit} />;
}

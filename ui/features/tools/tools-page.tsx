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
  const { tile, carriedResult, forDocument, isPending } = toolkit;
  if (isPending) return null;
  if (!tile) return <ToolsHome {...toolkit} />;
  const Stage = tile.kind === 'canvas' ? CanvasStage : SingleToolStage;
  // Files, options and previews never pass from one tool to the next.
  const key = [tile.toolId, carriedResult?.resultId, forDocument?.id].join();
  return <Stage key={key} tile={tile} toolkit={toolkit} />;
}

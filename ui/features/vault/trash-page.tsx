import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { useTrash } from './presenters/use-trash.ts';
import { TrashView } from './views/trash-view.tsx';

export function TrashPage() {
  const presenter = useTrash();
  return (
    <WorkspacePage>
      <TrashView {...presenter} />
    </WorkspacePage>
  );
}

import { MenuButton } from '../../../components/menu-button.tsx';
import { quickToolsFor, toolsRoute } from '../../shared/documents/document-tools.ts';

interface DocumentToolsMenuProps {
  documentId: string;
  extension: string;
}

/** The tools for one document. They work on copies of it. */
export function DocumentToolsMenu({ documentId, extension }: DocumentToolsMenuProps) {
  return (
    <MenuButton
      variant="secondary"
      label="Tools"
      menuLabel="Tools for this document"
      icon="construction"
      items={[
        ...quickToolsFor(extension).map(({ toolId, icon, label }) => ({
          id: toolId,
          icon,
          label,
          href: toolsRoute({ documentId, toolId }),
        })),
        { id: 'all', icon: 'construction', label: 'More tools…', href: toolsRoute({ documentId }) },
      ]}
    />
  );
}

import './workspace.css';
import { memo } from 'react';
import { BrandMark, Wordmark } from '../../components/brand.tsx';
import { IconButton } from '../../components/icon-button.tsx';
import { type NavigationEntry, SideNavigation } from '../../components/side-navigation.tsx';

export interface WorkspaceSidebarProps {
  navItems: readonly NavigationEntry[];
  activeNavPath: string;
  isCollapsed: boolean;
  onToggleCollapsed: () => void;
  /** Says how the vault is. */
  statusLabel: string;
}

/** Drawn again only when something in it changes, and not whenever the page is. */
export const WorkspaceSidebar = memo(function WorkspaceSidebar({
  navItems,
  activeNavPath,
  isCollapsed,
  onToggleCollapsed,
  statusLabel,
}: WorkspaceSidebarProps) {
  return (
    <div className="workspaceSidebar" data-collapsed={isCollapsed || undefined}>
      <div className="workspaceBrand" role="group" aria-label="Korvano">
        <BrandMark size={34} />
        {isCollapsed ? null : (
          <div>
            <Wordmark />
            <p>LOCAL-FIRST AI VAULT</p>
          </div>
        )}
      </div>
      <nav aria-label="Workspace">
        <SideNavigation
          label="Workspace sections"
          entries={navItems}
          current={activeNavPath}
          collapsed={isCollapsed}
        />
      </nav>
      <footer>
        {isCollapsed ? null : (
          <div className="workspaceStatus" role="group" aria-label="Vault security status">
            <i aria-hidden="true" />
            {statusLabel}
          </div>
        )}
        <IconButton
          icon={isCollapsed ? 'left_panel_open' : 'left_panel_close'}
          label={isCollapsed ? 'Open sidebar' : 'Close sidebar'}
          tooltip={isCollapsed ? 'Open sidebar' : 'Close sidebar'}
          tooltipPlacement="right"
          aria-expanded={!isCollapsed}
          onClick={onToggleCollapsed}
        />
      </footer>
    </div>
  );
});

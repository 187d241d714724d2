import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { Notice } from '../../../components/notice.tsx';
import { Page } from '../../../components/page.tsx';
import type { ToolkitCatalog } from '../presenters/use-toolkit-catalog.ts';
import type { ToolGroup } from '../tool-tiles.ts';
import { ToolArt } from './tool-art.tsx';

export function ToolsHome({ catalogState, shownGroups, forDocument, showAllTools, linkFor }: ToolkitCatalog) {
  return (
    <Page title="Tools" visuallyHideTitle className="toolsHome">
      <header className="toolsHomeHead">
        <h2>Unlimited access to all our tools</h2>
        {forDocument ? (
          <p className="toolsForDocument">
            <Icon name="description" />
            <span>
              What do you want to do with <strong>{forDocument.name}</strong>?
            </span>
            <Button variant="ghost" size="sm" onClick={showAllTools}>
              Show all tools
            </Button>
          </p>
        ) : (
          <p>They work on copies, here on your computer. Your original always stays as it is.</p>
        )}
      </header>
      {catalogState === 'failed' ? (
        <Notice tone="danger" title="Tools could not be loaded" detail="Restart Korvano and try again." />
      ) : null}
      {catalogState === 'ready' && shownGroups.length === 0 ? (
        <EmptyState
          icon="construction"
          title="No tools available"
          message={
            forDocument
              ? 'No tool here can work on this kind of file yet.'
              : 'Document tools are not available on this device yet.'
          }
        />
      ) : null}
      {shownGroups.map((group) => (
        <Group key={group.id} group={group} linkFor={linkFor} />
      ))}
    </Page>
  );
}

function Group({ group, linkFor }: { group: ToolGroup; linkFor: ToolkitCatalog['linkFor'] }) {
  const headingId = `tools-${group.id}`;
  return (
    <section aria-labelledby={headingId} className="toolsGroup">
      <header>
        <Icon name={group.icon} />
        <h3 id={headingId}>{group.label}</h3>
        <p>{group.summary}</p>
      </header>
      <ul>
        {group.tiles.map((tile) => (
          <li key={tile.toolId}>
            <a className="toolTile" href={`#${linkFor(tile.toolId)}`}>
              <ToolArt toolId={tile.toolId} />
              <strong>{tile.label}</strong>
              <span>{tile.summary}</span>
            </a>
          </li>
        ))}
      </ul>
    </section>
  );
}

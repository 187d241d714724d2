import type { ToolResult } from '@korvano/shared/bridge/document-ops.ts';
import { formatBytes, isUnchanged, resultDetail } from '@korvano/shared/document-ops/report-wording.ts';
import { ActionBar } from '../../../components/action-bar.tsx';
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { MenuButton } from '../../../components/menu-button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import type { ResultAction } from '../presenters/use-result-actions.ts';
import type { SingleToolPresenter } from '../presenters/use-single-tool.ts';
import type { ContinueTarget } from '../tool-tiles.ts';
import { PageThumbnails } from './page-thumbnails.tsx';

/** What a tool has made, and where it can go. */
export function ResultView({ state, vm, actions }: SingleToolPresenter) {
  const { result, saving, outcome } = state;
  if (!result) return null;
  const hasNothingNew = isUnchanged(result.report);
  return (
    <section className="toolResult" aria-label="Result">
      <header data-tone={hasNothingNew ? 'info' : 'success'}>
        <Icon name={hasNothingNew ? 'info' : 'check_circle'} filled />
        <div>
          <h2>{headingFor(result)}</h2>
          <p role="status">{resultDetail(result)}</p>
        </div>
      </header>
      {/* Whoever was quick has not read it before. */}
      {vm.losses && !hasNothingNew ? (
        <Notice tone="warning" title="Before you save" detail={vm.losses} />
      ) : null}
      <ActionBar
        ariaLabel="What to do with the result"
        primary={
          <>
            {hasNothingNew ? null : (
              <SaveMenu
                multiple={result.outputs.length > 1}
                canReplace={vm.canReplace}
                canShare={vm.canShare}
                busy={saving}
                onAction={(action) => void actions.save(action)}
              />
            )}
            <ContinueMenu
              targets={vm.targets}
              disabled={saving}
              onContinue={(toolId) => void actions.continueWith(toolId)}
            />
          </>
        }
        secondary={
          <>
            <Button variant="ghost" leadingIcon="tune" onClick={actions.changeOptions}>
              Change options
            </Button>
            <Button variant="ghost" leadingIcon="restart_alt" onClick={actions.startOver}>
              Start over
            </Button>
          </>
        }
      />
      <StatusLine message={outcome.message} />
      <StatusLine className="error" message={outcome.error ?? null} />
      {result.outputs.map(({ name, sizeBytes }, index) => (
        <section key={name} aria-label={name} className="toolOutput">
          <h3>
            <Icon name="description" />
            <strong>{name}</strong>
            <span>{formatBytes(sizeBytes)}</span>
          </h3>
          {index < SHOWN_OUTPUTS ? (
            <PageThumbnails
              from="result"
              label={`Pages of ${name}`}
              input={{ resultId: result.resultId, index }}
              password={vm.resultPassword}
            />
          ) : null}
        </section>
      ))}
    </section>
  );
}

/** Of a result of many files the first ones show what they are. */
const SHOWN_OUTPUTS = 4;

function headingFor({ outputs, report }: ToolResult): string {
  if (report.pagesWithoutText || report.nothingWritten) return 'Nothing was changed';
  if (isUnchanged(report)) return 'Nothing to do';
  return outputs.length === 1 ? 'Your file is ready' : `Your ${outputs.length} files are ready`;
}

interface ContinueMenuProps {
  targets: readonly ContinueTarget[];
  disabled: boolean;
  onContinue: (toolId: string) => void;
}

/** The tools that can go on with what was made. */
export function ContinueMenu({ targets, disabled, onContinue }: ContinueMenuProps) {
  if (targets.length === 0) return null;
  return (
    <MenuButton
      variant="secondary"
      size="lg"
      icon="arrow_forward"
      label="Continue with…"
      menuLabel="Continue with another tool"
      disabled={disabled}
      items={targets.map(({ toolId, label, icon }) => ({
        id: toolId,
        label,
        icon,
        onAction: () => onContinue(toolId),
      }))}
    />
  );
}

interface SaveMenuProps {
  multiple: boolean;
  canReplace: boolean;
  canShare: boolean;
  busy: boolean;
  disabled?: boolean;
  onAction: (action: ResultAction) => void;
}

/** Where a result can go. */
export function SaveMenu({
  multiple,
  canReplace,
  canShare,
  busy,
  disabled = false,
  onAction,
}: SaveMenuProps) {
  const item = (id: ResultAction, icon: string, label: string, description: string) => ({
    id,
    icon,
    label,
    description,
    onAction: () => onAction(id),
  });
  return (
    <MenuButton
      size="lg"
      icon="save"
      label={busy ? 'Working…' : 'Save'}
      menuLabel="Save the result"
      disabled={busy || disabled}
      items={[
        item(
          'save',
          'folder_open',
          multiple ? 'Save files…' : 'Save a copy…',
          'In a folder on this computer',
        ),
        item('vault', 'lock', 'Add to vault', 'As a new document'),
        canReplace &&
          item(
            'replace',
            'published_with_changes',
            'Replace in vault',
            'The previous file stays as a version',
          ),
        canShare && item('share', 'ios_share', 'Share…', 'With another program'),
      ]}
    />
  );
}

import { Button } from '../../../components/button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { type SingleToolPresenter, useSingleTool } from '../presenters/use-single-tool.ts';
import type { ToolkitCatalog } from '../presenters/use-toolkit-catalog.ts';
import type { ToolTile } from '../tool-tiles.ts';
import { LivePreviewPane } from './live-preview-pane.tsx';
import { PagePicker } from './page-picker.tsx';
import { PageThumbnails } from './page-thumbnails.tsx';
import { ResultView } from './result-view.tsx';
import { ToolFileList } from './tool-file-list.tsx';
import { ToolOptionGroups } from './tool-options.tsx';
import { ToolStage } from './tool-stage.tsx';

interface StageProps {
  tile: ToolTile;
  toolkit: ToolkitCatalog;
}

/** One tool from its files to its result. */
export function SingleToolStage({ tile, toolkit }: StageProps) {
  const presenter = useSingleTool(tile, toolkit);
  const { state, vm, actions } = presenter;
  const workbench = (openVault: () => void) => <Workbench {...presenter} onVault={openVault} />;
  const result = () => <ResultView {...presenter} />;
  return (
    <ToolStage tile={tile} many={vm.many} error={vm.error} actions={actions}>
      {state.result ? result : state.files.length === 0 ? null : workbench}
    </ToolStage>
  );
}

/** So many show which document it is. */
const SHOWN_PAGES = 8;

/** The files beside the tool's options. */
function Workbench({ state, vm, actions, onVault }: SingleToolPresenter & { onVault: () => void }) {
  const { files, values, isRunning } = state;
  const password = String(values['password'] ?? '');
  const pages = vm.shownParams.find(({ picker }) => picker === 'select');
  const [file] = files;
  return (
    <div className="toolWork">
      <div className="toolWorkFiles" inert={isRunning}>
        <ToolFileList
          files={files}
          password={password}
          onPassword={vm.many ? actions.setPassword : undefined}
          onRemove={actions.remove}
          onMove={actions.move}
        />
        {vm.takesMore ? (
          <div className="toolMoreFiles">
            <Button variant="secondary" size="sm" leadingIcon="add" onClick={() => void actions.choose()}>
              Add files
            </Button>
            <Button variant="secondary" size="sm" leadingIcon="lock" onClick={onVault}>
              From your vault
            </Button>
          </div>
        ) : null}
        {vm.hasLivePreview ? (
          <LivePreviewPane preview={vm.preview} />
        ) : file && files.length === 1 && vm.canShowPages ? (
          <PageThumbnails
            from="input"
            label={`Pages of ${file.name}`}
            input={file.input}
            password={password}
            most={SHOWN_PAGES}
          />
        ) : null}
        {pages && file ? (
          <PagePicker
            input={file.input}
            password={password}
            value={String(values[pages.key] ?? '')}
            onChange={(list) => actions.setValue(pages.key, list)}
          />
        ) : null}
      </div>
      <form
        className="toolWorkOptions"
        onSubmit={(event) => {
          event.preventDefault();
          if (vm.isComplete && !isRunning) void actions.run();
        }}
      >
        <div inert={isRunning}>
          <ToolOptionGroups
            params={vm.shownParams}
            values={values}
            onChange={actions.setValue}
            autoValue={vm.preview.fontSize}
          />
        </div>
        {vm.losses ? <Notice tone="warning" title="Before you go on" detail={vm.losses} /> : null}
        {vm.error ? <Notice tone="danger" role="alert" title="That did not work" detail={vm.error} /> : null}
        {isRunning ? (
          <div className="toolRunning">
            <ProgressBar label="Working on your copy…" />
            <Button variant="secondary" onClick={actions.stop}>
              Cancel
            </Button>
          </div>
        ) : (
          <>
            <Button type="submit" size="lg" fullWidth disabled={!vm.isComplete}>
              {vm.tile.toolId === 'split' ? 'Create the files' : 'Create the copy'}
            </Button>
            <StatusLine message={vm.hint} />
            <p className="toolPromise">Your original stays as it is.</p>
          </>
        )}
      </form>
    </div>
  );
}

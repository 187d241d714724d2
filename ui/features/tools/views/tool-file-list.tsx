import { formatBytes } from '@korvano/shared/document-ops/report-wording.ts';
import { Icon } from '../../../components/icon.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { PasswordInput } from '../../../components/password-input.tsx';
import { Skeleton } from '../../../components/skeleton.tsx';
import { countOf } from '../../shared/formats.ts';
import { usePageImages } from '../presenters/use-page-images.ts';
import type { StageFile } from '../presenters/use-tool-files.ts';

interface ToolFileListProps {
  files: readonly StageFile[];
  /** Of the only file of a tool that takes one. */
  password: string;
  /** For a tool that takes several: each protected file is asked for its own. */
  onPassword: ((key: string, password: string) => void) | undefined;
  onRemove: (key: string) => void;
  onMove: (key: string, by: -1 | 1) => void;
}

/** The files in the order in which the tool takes them. */
export function ToolFileList({ files, password, onPassword, onRemove, onMove }: ToolFileListProps) {
  const isOrdered = files.length > 1;
  return (
    <ol className="toolFiles">
      {files.map((file, index) => (
        <li key={file.key}>
          <FirstPage file={file} password={file.password || password} />
          <span className="toolFileFacts">
            <strong title={file.name}>{file.name}</strong>
            <span>{factsOf(file)}</span>
            {onPassword && file.facts?.needsPassword ? (
              <PasswordInput
                aria-label={`Password of ${file.name}`}
                placeholder="Its password"
                autoComplete="off"
                value={file.password}
                onChange={({ target }) => onPassword(file.key, target.value)}
              />
            ) : null}
          </span>
          {isOrdered ? (
            <>
              <IconButton
                icon="arrow_upward"
                label={`Move ${file.name} up`}
                disabled={index === 0}
                onClick={() => onMove(file.key, -1)}
              />
              <IconButton
                icon="arrow_downward"
                label={`Move ${file.name} down`}
                disabled={index === files.length - 1}
                onClick={() => onMove(file.key, 1)}
              />
            </>
          ) : null}
          <IconButton icon="close" label={`Remove ${file.name}`} onClick={() => onRemove(file.key)} />
        </li>
      ))}
    </ol>
  );
}

function FirstPage({ file, password }: { file: StageFile; password: string }) {
  const isLocked = file.facts?.needsPassword === true && password === '';
  const isReadable = file.facts !== undefined && file.facts.readable && !isLocked;
  const { images, status } = usePageImages(isReadable ? file.input : null, password, 1);
  const picture = images.get(1);
  return (
    <span className="toolFilePicture">
      {picture ? (
        <img src={picture} alt="" />
      ) : isLocked ? (
        <Icon name="lock" />
      ) : file.facts?.readable === false || status === 'error' ? (
        <Icon name="broken_image" />
      ) : (
        <Skeleton shape="block" />
      )}
    </span>
  );
}

function factsOf({ facts, sizeBytes }: StageFile): string {
  const pages = facts?.pageCount ? countOf(facts.pageCount, 'page') : '';
  const state = facts?.needsPassword ? 'Protected with a password' : '';
  // That of a paper from the vault is known once it has been looked at.
  const size = sizeBytes > 0 ? formatBytes(sizeBytes) : '';
  return [pages, size, state].filter(Boolean).join(' · ');
}

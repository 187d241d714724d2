import type { DriveFile } from '@korvano/shared/bridge/drive.ts';
import { Badge } from '../../../components/badge.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { DataTable } from '../../../components/data-table.tsx';
import { Icon } from '../../../components/icon.tsx';
import { DocumentTile } from '../../shared/documents/document-tile.tsx';
import { formatDay } from '../../shared/formats.ts';
import { driveFamilyOf } from '../presenters/drive-words.ts';

export interface DriveFileTileProps {
  file: DriveFile;
  previewDataUrl?: string | undefined;
  selected: boolean;
  disabled: boolean;
  onToggleSelected: (fileId: string) => void;
}

/** A file in Drive as a tile that is pressed to choose it. */
export function DriveFileTile({
  file,
  previewDataUrl,
  selected,
  disabled,
  onToggleSelected,
}: DriveFileTileProps) {
  const toggle = () => {
    if (!disabled) onToggleSelected(file.id);
  };
  const { label, icon } = driveFamilyOf(file.mimeType);
  const changed = formatDay(file.modifiedTime);
  return (
    <DocumentTile
      role="button"
      tabIndex={0}
      aria-label={[file.name, changed, label].filter(Boolean).join(', ')}
      aria-pressed={selected}
      aria-disabled={disabled || undefined}
      doc={{ id: file.id, originalName: file.name }}
      selected={selected}
      meta={changed}
      chip={<Badge>{label}</Badge>}
      preview={previewDataUrl ? <img src={previewDataUrl} alt="" /> : <Icon name={icon} />}
      onToggleSelect={toggle}
      onClick={toggle}
      onKeyDown={(event) => {
        if (event.target !== event.currentTarget || (event.key !== ' ' && event.key !== 'Enter')) return;
        event.preventDefault();
        toggle();
      }}
    />
  );
}

export interface DriveFilesTableProps {
  files: readonly DriveFile[];
  selectedIds: ReadonlySet<string>;
  disabled: boolean;
  onToggleSelected: (fileId: string) => void;
}

export function DriveFilesTable({ files, selectedIds, disabled, onToggleSelected }: DriveFilesTableProps) {
  const selectedCount = files.filter(({ id }) => selectedIds.has(id)).length;
  const areAllSelected = selectedCount === files.length;
  /** Those that are as wanted already stay so. */
  const selectAll = (isWanted: boolean) => {
    for (const { id } of files) if (selectedIds.has(id) !== isWanted) onToggleSelected(id);
  };
  return (
    <DataTable
      label="Drive files"
      rows={files}
      rowKey={({ id }) => id}
      rowProps={({ id }) => ({ 'aria-selected': selectedIds.has(id) })}
      columns={[
        {
          id: 'selected',
          width: 40,
          title: (
            <Checkbox
              hideLabel
              label="Select all"
              checked={areAllSelected}
              isIndeterminate={selectedCount > 0 && !areAllSelected}
              disabled={disabled}
              onChange={selectAll}
            />
          ),
          cell: ({ id, name }) => (
            <Checkbox
              hideLabel
              label={`Select ${name}`}
              checked={selectedIds.has(id)}
              disabled={disabled}
              onChange={() => onToggleSelected(id)}
            />
          ),
        },
        {
          id: 'name',
          title: 'Name',
          isRowHeader: true,
          cell: ({ name, mimeType }) => (
            <span className="driveFileName">
              <Icon name={driveFamilyOf(mimeType).icon} />
              {name}
            </span>
          ),
        },
        { id: 'type', title: 'Type', cell: ({ mimeType }) => driveFamilyOf(mimeType).label },
        { id: 'owner', title: 'Owner', cell: ({ owners }) => owners.join(', ') },
        { id: 'modified', title: 'Modified', cell: ({ modifiedTime }) => formatDay(modifiedTime) },
      ]}
    />
  );
}

import type { CredentialListItem } from '@korvano/shared/bridge/credentials.ts';
import { type DragEvent, useState } from 'react';
import { readStored, writeStored } from '../../../api/device-storage.ts';
import { Icon } from '../../../components/icon.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { displayOf } from '../item-type-display.ts';
import { arrangeInColumns, moveBefore, orderSections } from '../presenters/section-order.ts';
import { accentOf } from './credential-entry-row.tsx';
import { CredentialList, type RowInputs } from './credential-list.tsx';

const ORDER_KEY = 'korvano.vaultSectionOrder';

interface ColumnGridProps extends RowInputs {
  readonly entries: readonly CredentialListItem[];
  readonly columnCount: number;
}

/** The items in a section for each type. The person drags the sections into their order, which this device keeps. */
export function VaultColumnGrid({ entries, columnCount, ...rows }: ColumnGridProps) {
  const [order, setOrder] = useState(() => readStored(ORDER_KEY));
  const [dragged, setDragged] = useState('');
  const [target, setTarget] = useState('');
  const groups = groupByType(entries);
  const types = orderSections([...groups.keys()], order);

  const endDrag = () => {
    setDragged('');
    setTarget('');
  };
  const drop = (type: string) => {
    if (dragged && dragged !== type) {
      const next = moveBefore(types, dragged, type);
      setOrder(next);
      writeStored(ORDER_KEY, next);
    }
    endDrag();
  };

  const sections = types.map((type) => ({ type, size: groups.get(type)?.length ?? 0 }));
  return (
    <div
      className="credentialColumns"
      style={{ gridTemplateColumns: `repeat(${columnCount}, minmax(0, 1fr))` }}
    >
      {arrangeInColumns(sections, columnCount).map((column) => (
        <div key={column[0]?.type ?? ''}>
          {column.map(({ type }) => (
            <VaultTypeSection
              key={type}
              {...rows}
              type={type}
              entries={groups.get(type) ?? []}
              isDropTarget={target === type && dragged !== type}
              onDragStart={() => setDragged(type)}
              onDragEnd={endDrag}
              onDragOver={(event) => {
                if (!dragged) return;
                event.preventDefault();
                setTarget(type);
              }}
              onDrop={(event) => {
                event.preventDefault();
                drop(type);
              }}
            />
          ))}
        </div>
      ))}
    </div>
  );
}

function groupByType(entries: readonly CredentialListItem[]): ReadonlyMap<string, CredentialListItem[]> {
  const groups = new Map<string, CredentialListItem[]>();
  for (const entry of entries) {
    const type = entry.type ?? 'unreadable';
    const group = groups.get(type);
    if (group) group.push(entry);
    else groups.set(type, [entry]);
  }
  return groups;
}

interface TypeSectionProps extends RowInputs {
  readonly type: string;
  readonly entries: readonly CredentialListItem[];
  readonly isDropTarget: boolean;
  readonly onDragStart: () => void;
  readonly onDragEnd: () => void;
  readonly onDragOver: (event: DragEvent) => void;
  readonly onDrop: (event: DragEvent) => void;
}

function VaultTypeSection({
  type,
  entries,
  isDropTarget,
  onDragStart,
  onDragEnd,
  onDragOver,
  onDrop,
  ...rows
}: TypeSectionProps) {
  const display = displayOf(type);
  const title = display?.plural ?? (type === 'unreadable' ? 'Can’t be opened' : type);
  return (
    <SurfaceSection
      id={`vault.items.type.${type}`}
      collapsible
      headingLevel={2}
      className="credentialSection"
      style={accentOf(type)}
      data-item-type={type}
      data-drop-target={isDropTarget || undefined}
      leading={<Icon name={display?.icon ?? 'lock'} />}
      title={title}
      count={entries.length}
      actions={
        <span
          className="credentialDrag"
          title="Drag to reorder"
          draggable
          onDragStart={onDragStart}
          onDragEnd={onDragEnd}
        >
          <Icon name="drag_indicator" />
        </span>
      }
      rows
      onDragOver={onDragOver}
      onDrop={onDrop}
    >
      <CredentialList {...rows} label={title} entries={entries} />
    </SurfaceSection>
  );
}

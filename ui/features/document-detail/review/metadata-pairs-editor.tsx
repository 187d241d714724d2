import './metadata-pairs-editor.css';
import type { ComponentProps } from 'react';
import type { Change } from '../../../components/change.ts';
import { type DataColumn, DataTable } from '../../../components/data-table.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { NativeSelect } from '../../../components/native-select.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { DayInput } from '../../shared/day-input.tsx';
import type { PairProblem, PairProblems } from './check-review.ts';
import { choicesFor } from './field-choices.ts';
import { isCustomPair, isNamedByPerson, type MetadataPair, type PairType } from './metadata-pairs.ts';

export type PairPatch = Partial<Pick<MetadataPair, 'key' | 'type' | 'value'>>;

export interface MetadataPairsEditorProps {
  rows: readonly MetadataPair[];
  /** Why the person should compare a field with the paper, by its key. */
  doubts?: ReadonlyMap<string, string>;
  /** What is said beside the field that cannot be saved. */
  problems: PairProblems;
  onUpdate: (id: string, patch: PairPatch) => void;
  onRemove: (id: string) => void;
  disabled?: boolean;
}

/** The details of a document as a table in which everything can be changed. Whoever shows it keeps the rows. */
export function MetadataPairsEditor({
  rows,
  doubts = NO_DOUBTS,
  problems,
  onUpdate,
  onRemove,
  disabled = false,
}: MetadataPairsEditorProps) {
  if (rows.length === 0)
    return (
      <section aria-label="Extracted details">
        <EmptyState
          title="No details yet"
          message="Nothing was extracted from this document. Add a pair to record one."
        />
      </section>
    );
  return (
    <DataTable
      className="metadataPairs"
      label="Extracted details"
      rows={rows}
      rowKey={({ id }) => id}
      rowProps={({ id, fieldKey }) =>
        ({
          'data-pair': id,
          'data-doubtful': doubts.has(fieldKey ?? '') || undefined,
        }) as ComponentProps<'tr'>
      }
      columns={[
        {
          id: 'key',
          title: 'Detail',
          width: '32%',
          isRowHeader: true,
          cell: (row) => (
            <>
              {isNamedByPerson(row) ? (
                <TextInput
                  aria-label={`Key for ${row.key || 'entry'}`}
                  value={row.key}
                  disabled={disabled}
                  {...errorOf('key', problems.get(row.id))}
                  onChange={({ target }) => onUpdate(row.id, { key: target.value })}
                />
              ) : (
                row.key
              )}
              {doubts.has(row.fieldKey ?? '') ? (
                <small>
                  <Icon name="help" />
                  {doubts.get(row.fieldKey ?? '') || 'Not read for certain'}
                </small>
              ) : null}
            </>
          ),
        },
        ...(rows.some(hasOwnType) ? [typeColumn(onUpdate, disabled)] : []),
        {
          id: 'value',
          title: 'Value',
          cell: (row) => {
            const choices = choicesFor(row.fieldKey, row.value);
            if (choices)
              return (
                <NativeSelect
                  aria-label={`Value for ${row.key}`}
                  value={row.value}
                  disabled={disabled}
                  onChange={({ target }) => onUpdate(row.id, { value: target.value })}
                >
                  {choices.map((choice) => (
                    <option key={choice} value={choice}>
                      {choice || 'Choose…'}
                    </option>
                  ))}
                </NativeSelect>
              );
            const input = {
              'aria-label': `Value for ${row.key || 'entry'}`,
              value: row.value,
              disabled,
              ...errorOf('value', problems.get(row.id)),
              onChange: ({ target }: Change) => onUpdate(row.id, { value: target.value }),
            };
            return row.type === 'date' ? (
              <DayInput {...input} isBirth={/birth|born/i.test(row.key)} />
            ) : (
              <TextInput {...input} />
            );
          },
        },
        {
          id: 'actions',
          title: <span className="kvVisuallyHidden">Actions</span>,
          width: 44,
          align: 'end',
          cell: (row) => (
            <IconButton
              icon="delete"
              label={`Delete ${row.key || 'entry'}`}
              disabled={disabled}
              onClick={() => onRemove(row.id)}
            />
          ),
        },
      ]}
    />
  );
}

const NO_DOUBTS: ReadonlyMap<string, string> = new Map();

/** The vault's fields have their type, and a number that was read is a text. */
const hasOwnType = (row: MetadataPair) => isCustomPair(row) && row.readValue === undefined;

/** Text or date: only for details of the person's own. */
const typeColumn = (
  onUpdate: MetadataPairsEditorProps['onUpdate'],
  disabled: boolean,
): DataColumn<MetadataPair> => ({
  id: 'type',
  title: 'Type',
  width: 104,
  cell: (row) =>
    hasOwnType(row) ? (
      <NativeSelect
        aria-label={`Type for ${row.key || 'entry'}`}
        value={row.type}
        disabled={disabled}
        onChange={({ target }) => onUpdate(row.id, { type: target.value as PairType })}
      >
        <option value="string">Text</option>
        <option value="date">Date</option>
      </NativeSelect>
    ) : null,
});

const errorOf = (part: PairProblem['part'], problem: PairProblem | undefined) =>
  problem?.part === part ? { isInvalid: true, errorMessage: problem.message } : {};

import './metadata-confidence.css';
import type {
  BandedRow,
  ConfidenceBand,
} from '@korvano/shared/metadata/metadata-presentation/confidence-bands.ts';
import { Icon } from '../../../components/icon.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { countOf, withWrittenDays } from '../../shared/formats.ts';
import { useNotifier } from '../../shared/toasts.ts';

export type DisplayRow = Pick<BandedRow, 'id' | 'fieldKey' | 'label' | 'value' | 'band' | 'sourceLabel'>;

/** By field. */
type Doubts = ReadonlyMap<string, string>;

const CALENDAR_DAY = /^\d{4}-\d{2}-\d{2}$/;

export interface MetadataConfidenceRowProps {
  row: DisplayRow;
  /** Why the person should look at it. It may quote the paper. */
  doubt?: string | undefined;
  privacyBlurEnabled?: boolean;
}

export function MetadataConfidenceRow({
  row,
  doubt,
  privacyBlurEnabled = false,
}: MetadataConfidenceRowProps) {
  const { showSuccess, showError } = useNotifier();
  const value =
    CALENDAR_DAY.test(row.value) || row.fieldKey === 'documentTitle' ? withWrittenDays(row.value) : row.value;
  const copy = () =>
    navigator.clipboard.writeText(value).then(
      () => showSuccess(`${row.label} copied.`),
      () => showError(`Could not copy ${row.label}.`),
    );
  return (
    <div className="detailRow" data-band={row.band}>
      <dt>{row.label}</dt>
      <dd>
        <span>
          {privacyBlurEnabled ? <Mask /> : value}
          {doubt && !privacyBlurEnabled ? <small>{doubt}</small> : null}
        </span>
        <IconButton icon="content_copy" size="sm" label={`Copy ${row.label}`} onClick={() => void copy()} />
      </dd>
    </div>
  );
}

/** Says nothing about the value, its length included. */
const Mask = () => (
  <>
    <span aria-hidden="true">••••••••</span>
    <span className="kvVisuallyHidden">Hidden</span>
  </>
);

/** What the person should look at comes first, with the reason. */
const GROUPS = [
  {
    key: 'check',
    title: 'To confirm',
    caption: 'Korvano is not sure that it read these right. Compare them with the paper.',
  },
  { key: 'unsure', title: 'Not read for certain', caption: '' },
  { key: 'clear', title: 'Read clearly', caption: '' },
  { key: 'own', title: 'From you', caption: '' },
] as const;
type Group = (typeof GROUPS)[number];

function DetailGroup({
  group: { key, title, caption },
  rows,
  doubts,
  privacyBlurEnabled,
}: {
  group: Group;
  rows: readonly DisplayRow[];
  doubts: Doubts | undefined;
  privacyBlurEnabled: boolean;
}) {
  if (rows.length === 0) return null;
  return (
    <details className="detailBand" data-group={key} open>
      <summary>
        <span className="detailBandDot" aria-hidden="true" />
        <strong>{title}</strong>
        <span>{caption}</span>
        <span className="detailBandCount">{countOf(rows.length, 'detail')}</span>
        <Icon name="expand_more" />
      </summary>
      <RowList
        rows={rows}
        doubts={key === 'clear' ? undefined : doubts}
        privacyBlurEnabled={privacyBlurEnabled}
      />
    </details>
  );
}

export interface MetadataConfidenceStackProps {
  groups: Readonly<Record<ConfidenceBand, readonly DisplayRow[]>>;
  /** A person has looked at them: how sure the reading was no longer matters. */
  reviewed?: boolean;
  doubts?: Doubts;
  privacyBlurEnabled?: boolean;
}

/** What was read of a document, by how far it can be trusted. */
export function MetadataConfidenceStack({
  groups,
  reviewed = false,
  doubts,
  privacyBlurEnabled = false,
}: MetadataConfidenceStackProps) {
  const rows = [...groups.high, ...groups.medium, ...groups.low];
  if (rows.length === 0) return null;
  if (reviewed)
    return (
      <section aria-label="Reviewed document details">
        <RowList rows={rows} privacyBlurEnabled={privacyBlurEnabled} />
      </section>
    );
  const isOwn = ({ sourceLabel }: DisplayRow) => sourceLabel === 'Reviewed';
  const rowsOf: Readonly<Record<Group['key'], readonly DisplayRow[]>> = {
    check: groups.low,
    unsure: groups.medium,
    clear: groups.high.filter((row) => !isOwn(row)),
    own: groups.high.filter(isOwn),
  };
  return (
    <section aria-label="Details by how clearly they were read" className="detailBands">
      {GROUPS.map((group) => (
        <DetailGroup
          key={group.key}
          group={group}
          rows={rowsOf[group.key]}
          doubts={doubts}
          privacyBlurEnabled={privacyBlurEnabled}
        />
      ))}
    </section>
  );
}

function RowList({
  rows,
  doubts,
  privacyBlurEnabled,
}: {
  rows: readonly DisplayRow[];
  doubts?: Doubts | undefined;
  privacyBlurEnabled: boolean;
}) {
  return (
    <dl className="detailRows">
      {rows.map((row) => (
        <MetadataConfidenceRow
          key={row.id}
          row={row}
          doubt={doubts?.get(row.id)}
          privacyBlurEnabled={privacyBlurEnabled}
        />
      ))}
    </dl>
  );
}

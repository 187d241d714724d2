import './metadata-confidence.css';
import {
  type BandedRow,
  type ConfidenceBand,
  METADATA_CONFIDENCE_BANDS,
} from '@korvano/shared/metadata/metadata-presentation/confidence-bands.ts';
import { Icon } from '../../../components/icon.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { countOf, formatDate } from '../../shared/formats.ts';
import { useNotifier } from '../../shared/toasts.ts';

export type DisplayRow = Pick<BandedRow, 'id' | 'label' | 'value' | 'band'>;
type Band = (typeof METADATA_CONFIDENCE_BANDS)[number];

const CALENDAR_DAY = /^\d{4}-\d{2}-\d{2}$/;

export interface MetadataConfidenceRowProps {
  row: DisplayRow;
  privacyBlurEnabled?: boolean;
}

export function MetadataConfidenceRow({ row, privacyBlurEnabled = false }: MetadataConfidenceRowProps) {
  const { showSuccess, showError } = useNotifier();
  const value = CALENDAR_DAY.test(row.value) ? formatDate(row.value) || row.value : row.value;
  const copy = () =>
    navigator.clipboard.writeText(value).then(
      () => showSuccess(`${row.label} copied.`),
      () => showError(`Could not copy ${row.label}.`),
    );
  return (
    <div className="detailRow" data-band={row.band}>
      <dt>{row.label}</dt>
      <dd>
        <span>{privacyBlurEnabled ? <Mask /> : value}</span>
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

export interface MetadataConfidenceBandProps {
  band: Band;
  rows: readonly DisplayRow[];
  defaultOpen: boolean;
  privacyBlurEnabled?: boolean;
}

export function MetadataConfidenceBand({
  band,
  rows,
  defaultOpen,
  privacyBlurEnabled = false,
}: MetadataConfidenceBandProps) {
  if (rows.length === 0) return null;
  return (
    <details className="detailBand" data-band={band.key} open={defaultOpen}>
      <summary>
        <span className="detailBandDot" aria-hidden="true" />
        <strong>{band.title}</strong>
        <span>{band.caption}</span>
        <span className="detailBandCount">{countOf(rows.length, 'field')}</span>
        <Icon name="expand_more" />
      </summary>
      <RowList rows={rows} privacyBlurEnabled={privacyBlurEnabled} />
    </details>
  );
}

export interface MetadataConfidenceStackProps {
  groups: Readonly<Record<ConfidenceBand, readonly DisplayRow[]>>;
  /** A person has looked at them: how sure the reading was no longer matters. */
  reviewed?: boolean;
  privacyBlurEnabled?: boolean;
}

/** What was read of a document, by how far it can be trusted. */
export function MetadataConfidenceStack({
  groups,
  reviewed = false,
  privacyBlurEnabled = false,
}: MetadataConfidenceStackProps) {
  const rows = METADATA_CONFIDENCE_BANDS.flatMap(({ key }) => groups[key]);
  if (rows.length === 0) return null;
  if (reviewed)
    return (
      <section aria-label="Reviewed document details">
        <RowList rows={rows} privacyBlurEnabled={privacyBlurEnabled} />
      </section>
    );
  return (
    <section aria-label="RI Vivizi confidence, grouped" className="detailBands">
      {METADATA_CONFIDENCE_BANDS.map((band) => (
        <MetadataConfidenceBand
          key={band.key}
          band={band}
          rows={groups[band.key]}
          defaultOpen
          privacyBlurEnabled={privacyBlurEnabled}
        />
      ))}
    </section>
  );
}

function RowList({ rows, privacyBlurEnabled }: { rows: readonly DisplayRow[]; privacyBlurEnabled: boolean }) {
  return (
    <dl className="detailRows">
      {rows.map((row) => (
        <MetadataConfidenceRow key={row.id} row={row} privacyBlurEnabled={privacyBlurEnabled} />
      ))}
    </dl>
  );
}

/*
 * Shows a finished snapshot in a dialog: badges, title, the table of details and the metric cards.
 * Its button saves the same snapshot as a PNG through the export module, which draws it anew on a
 * canvas and does not copy the dialog. The dialog keeps only whether an export runs and what went
 * wrong with the last one. The table and the metric card are exported and work from their props
 * alone.
 */
import './smart-snapshot.css';
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { useId, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { DataTable } from '../../../components/data-table.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { Icon } from '../../../components/icon.tsx';
import { Notice } from '../../../components/notice.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { countOf } from '../../shared/formats.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { exportSmartSnapshot, SNAPSHOT_SAVED } from './export-smart-snapshot.ts';
import { type EntityRow, LIVE_BADGE, type MetricCard, type SmartSnapshot } from './smart-snapshot.ts';

export interface SmartSnapshotDialogProps {
  open: boolean;
  /**
   * Null while there is no snapshot yet; the dialog then stays away even when `open` is set.
   */
  snapshot: SmartSnapshot | null;
  /**
   * The id tells the bridge which document the export belongs to, and the original name goes into
   * the suggested file name.
   */
  detail: Pick<DocumentDetail, 'id' | 'originalName'>;
  onClose: () => void;
}

/** Everything that is known of the document, on one page that can be saved as a picture. */
export function SmartSnapshotDialog({ open, snapshot, detail, onClose }: SmartSnapshotDialogProps) {
  const titleId = useId();
  const [isExporting, setExporting] = useState(false);
  const [problem, setProblem] = useState('');
  const { showSuccess } = useNotifier();
  // This return has to stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!open || !snapshot) return null;
  const { title, subtitle, badges, entityRows, metricCards } = snapshot;
  // The first badge is always drawn in the info tone and falls back to the live label. The others
  // keep their own tone and are keyed by label, so their labels must differ.
  const [live, ...states] = badges;

  // Handles its own failures, which is why the click may drop the promise. The old problem is
  // cleared first, so a second try starts without it.
  const exportPicture = async () => {
    setExporting(true);
    setProblem('');
    try {
      // False means that the save dialog was closed: no success is told, and no problem either.
      if (await exportSmartSnapshot(snapshot, detail, 'png')) showSuccess(SNAPSHOT_SAVED.png);
    } catch (failure) {
      // The cause goes to the console, while the person gets a plain sentence.
      console.error('Smart Snapshot image export failed:', failure);
      setProblem('Unable to export Smart Preview as an image. Please try again.');
    } finally {
      // Runs after success, cancel and failure alike; otherwise the button would stay disabled.
      setExporting(false);
    }
  };

  return (
    <Dialog open size="xl" labelledBy={titleId} closeLabel="Close Smart Preview" onClose={onClose}>
      <div className="smartSnapshot">
        <header>
          <Icon name="description" />
          <div>
            <div className="smartSnapshotBadges">
              <StatusBadge tone="info">{live?.label || LIVE_BADGE}</StatusBadge>
              {states.map(({ label, tone }) => (
                <StatusBadge key={label} tone={tone}>
                  {label}
                </StatusBadge>
              ))}
            </div>
            <h2 id={titleId}>{title}</h2>
            {subtitle ? <p>{subtitle}</p> : null}
          </div>
          <Button
            variant="secondary"
            leadingIcon="download"
            disabled={isExporting}
            onClick={() => void exportPicture()}
          >
            {isExporting ? 'Exporting...' : 'Export PNG'}
          </Button>
        </header>
        {problem ? <Notice tone="danger" role="alert" title={problem} /> : null}
        {entityRows.length > 0 ? (
          <section aria-label="Key details found" className="smartSnapshotDetails">
            <h3>
              <Icon name="dataset" />
              Details
              <span>{countOf(entityRows.length, 'detail')}</span>
            </h3>
            <SnapshotEntityTable rows={entityRows} />
          </section>
        ) : (
          <p>No details found yet.</p>
        )}
        {metricCards.length > 0 ? (
          <section aria-label="Smart snapshot metrics" className="smartSnapshotMetrics">
            {metricCards.map((card) => (
              <SnapshotMetricCard key={card.id} card={card} />
            ))}
          </section>
        ) : null}
      </div>
    </Dialog>
  );
}

/**
 * Each row's `key` identifies it in the table, so keys must be unique within `rows`.
 */
export function SnapshotEntityTable({ rows }: { rows: readonly EntityRow[] }) {
  return (
    <DataTable
      label="Details of the document"
      rows={rows}
      rowKey={({ key }) => key}
      columns={[
        { id: 'name', title: 'Detail', isRowHeader: true, cell: ({ name }) => name },
        { id: 'value', title: 'Value', cell: ({ value }) => value },
      ]}
    />
  );
}

/**
 * The unit follows the value in plain weight, and the note below appears only when there is one.
 */
export function SnapshotMetricCard({ card }: { card: MetricCard }) {
  const { icon, label, value, unit, meta } = card;
  return (
    <article className="smartSnapshotMetric">
      <Icon name={icon} />
      <div>
        <small>{label}</small>
        <p>
          <b>{value}</b> {unit}
        </p>
        {meta ? <p className="smartSnapshotMeta">{meta}</p> : null}
      </div>
    </article>
  );
}

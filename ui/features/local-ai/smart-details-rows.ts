const MODEL = 'extraction';
const PROJECTOR = 'qwenVisionProjector';

interface AssetRow {
  readonly id: string;
  readonly label: string;
  readonly ready: boolean;
  readonly needsSetup: boolean;
  readonly installedSize: number;
  readonly expectedSize: number | null;
}

interface ProgressRow {
  readonly id: string;
  readonly downloadedBytes: number;
  readonly totalBytes: number;
  readonly percent: number | null;
}

/** The model for details and its projector are one thing to a person: one row, first. */
export function mergeSmartDetailsAssets<Row extends AssetRow>(rows: readonly Row[]): readonly Row[] {
  return mergeRows(rows, (model, projector) => ({
    ...model,
    label: model.label || 'Smart Details',
    ready: model.ready && projector.ready,
    needsSetup: model.needsSetup || projector.needsSetup,
    installedSize: model.installedSize + projector.installedSize,
    expectedSize: (model.expectedSize ?? 0) + (projector.expectedSize ?? 0),
  }));
}

export function mergeSmartDetailsProgress<Row extends ProgressRow>(rows: readonly Row[]): readonly Row[] {
  return mergeRows(rows, (model, projector) => {
    const downloadedBytes = model.downloadedBytes + projector.downloadedBytes;
    const totalBytes = model.totalBytes + projector.totalBytes;
    const percent =
      totalBytes > 0
        ? Math.round((downloadedBytes / totalBytes) * 100)
        : Math.round(((model.percent ?? 0) + (projector.percent ?? 0)) / 2);
    return { ...model, downloadedBytes, totalBytes, percent };
  });
}

function mergeRows<Row extends { readonly id: string }>(
  rows: readonly Row[],
  merge: (model: Row, projector: Row) => Row,
): readonly Row[] {
  const model = rows.find(({ id }) => id === MODEL);
  const projector = rows.find(({ id }) => id === PROJECTOR);
  if (!model || !projector) return rows;
  return [merge(model, projector), ...rows.filter((row) => row !== model && row !== projector)];
}

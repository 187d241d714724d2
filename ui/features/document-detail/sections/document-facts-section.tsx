/*
 * Lists four facts about the file: its import date, one date that matters, its type and its review
 * status. The second row changes its meaning with the dates of the document, which are worked out
 * before anything is drawn.
 */
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { formatDate } from '../../shared/formats.ts';
import type { ReviewBadge } from '../overview/readiness.ts';
import { dueLabelOf } from '../review/field-values.ts';

export interface DocumentFactsSectionProps {
  detail: Pick<DocumentDetail, 'declinedDate' | 'expiryDate' | 'fileType' | 'isPaid' | 'paymentDueDate'>;
  formattedCreatedAt: string;
  reviewBadge: ReviewBadge;
}

export function DocumentFactsSection({ detail, formattedCreatedAt, reviewBadge }: DocumentFactsSectionProps) {
  // An expiry date goes before a payment date: with both set this is false, and the row shows the
  // expiry.
  const isBill = detail.paymentDueDate !== null && detail.expiryDate === null;
  // The one date for the second row. When it comes out empty and nothing was declined either, the
  // row says "Not detected".
  const lastDay = formatDate(isBill ? detail.paymentDueDate : detail.expiryDate);
  // Looked at only when there is no last day to show. A document with nothing but a declined date
  // reads "By" that date and "Nothing to do"; one that also has a due date shows the due date.
  const declined = lastDay ? '' : formatDate(detail.declinedDate);
  return (
    <SurfaceSection
      id="document.facts"
      title="Document Facts"
      headingLevel={2}
      description="What the vault knows about the file itself, separate from anything read out of it."
      collapsible
    >
      <dl className="documentFacts" aria-label="Document facts">
        <div>
          <dt>Import Date</dt>
          <dd>{formattedCreatedAt || 'Unknown'}</dd>
        </div>
        <div>
          <dt>{declined ? `By ${declined}` : isBill ? dueLabelOf(detail) : 'Expiry Date'}</dt>
          <dd>{declined ? 'Nothing to do' : lastDay || 'Not detected'}</dd>
        </div>
        <div>
          <dt>File Type</dt>
          <dd>{detail.fileType || 'PDF'}</dd>
        </div>
        <div>
          <dt>Review Status</dt>
          <dd>
            <StatusBadge status={reviewBadge.label} tone={reviewBadge.tone}>
              {reviewBadge.label}
            </StatusBadge>
          </dd>
        </div>
      </dl>
    </SurfaceSection>
  );
}

import './vault.css';
import type { LibraryDocument } from '@korvano/shared/bridge/library.ts';
import type { ReactNode } from 'react';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { DocumentPreview } from '../../shared/documents/document-preview.tsx';
import {
  documentDetailRoute,
  documentNameOf,
  documentTypeLabel,
  FACT_SEPARATOR,
} from '../../shared/documents/document-words.ts';
import { formatCount, formatDay } from '../../shared/formats.ts';

const SHOWN_ROWS = 4;

/** The two lists of the strip, and which of them stands alone. */
export function buildQuickAccess<Document>({
  recentlyOpened = [],
  starredDocuments = [],
}: {
  recentlyOpened?: readonly Document[];
  starredDocuments?: readonly Document[];
}) {
  const hasRecent = recentlyOpened.length > 0;
  const hasStarred = starredDocuments.length > 0;
  const leads = hasRecent === hasStarred ? null : hasRecent ? 'recent' : 'starred';
  return {
    recent: recentlyOpened,
    starred: starredDocuments,
    hasAny: hasRecent || hasStarred,
    leads,
  } as const;
}

export interface QuickAccessSectionProps {
  sectionId: string;
  title: string;
  emptyMessage: string;
  /** The first of them. */
  documents: readonly LibraryDocument[];
  total: number;
  action?: ReactNode;
  limit?: number;
}

/** The first documents of a list, each a link to its page. */
export function QuickAccessSection({
  sectionId,
  title,
  emptyMessage,
  documents,
  total,
  action,
  limit = SHOWN_ROWS,
}: QuickAccessSectionProps) {
  const hidden = total - limit;
  return (
    <SurfaceSection
      id={sectionId}
      title={title}
      aria-label={title}
      headingLevel={2}
      count={formatCount(total)}
      actions={action}
      collapsible
      rows
    >
      {documents.length === 0 ? <p className="quickAccessNote">{emptyMessage}</p> : null}
      {documents.slice(0, limit).map((document) => (
        <a key={document.id} className="quickAccessRow" href={`#${documentDetailRoute(document.id)}`}>
          <DocumentPreview doc={document} variant="mini" />
          <span>
            <b>{documentNameOf(document)}</b>
            <small>
              {documentTypeLabel(document)}
              {FACT_SEPARATOR}
              {describeLastOpened(document)}
            </small>
          </span>
        </a>
      ))}
      {hidden > 0 ? <p className="quickAccessNote">{formatCount(hidden)} more not shown</p> : null}
    </SurfaceSection>
  );
}

/** When the person last had to do with a document. */
export function describeLastOpened(
  document: Partial<Pick<LibraryDocument, 'lastOpenedAt' | 'updatedAt' | 'importedAt' | 'createdAt'>>,
): string {
  const { lastOpenedAt, updatedAt, importedAt, createdAt } = document;
  const time = lastOpenedAt || updatedAt || importedAt || createdAt;
  if (!time) return 'Not opened yet';
  const day = formatDay(time);
  return day ? `${lastOpenedAt ? 'Opened' : 'Added'} ${day}` : 'Date unavailable';
}

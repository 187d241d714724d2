/*
 * Draws the folded section that tells how a document was read, with two parts that the debug
 * settings turn on separately. One shows the raw text, the entities and the natural language
 * candidates; the other compares the readers and can start a new comparison. Text from either part
 * goes through ReaderText, which parses it into blocks and draws each one.
 */
import './diagnostics.css';
import { membersOf } from '@korvano/shared/json/records.ts';
import { useMemo } from 'react';
import { Button } from '../../../components/button.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';
import { naturalLanguageDiagnostics } from './entity-enrichment.ts';
import { EntityResolverPanel, NaturalLanguageCandidatePanel } from './entity-panels.tsx';
import { parseReaderOutputBlocks } from './reader-blocks.ts';
import { ReaderOutputBlock, ReaderOutputGroup } from './reader-output.tsx';
import { listReaderOutputs } from './reader-outputs.ts';

type SectionProps = Pick<DocumentDetailPresenter, 'state' | 'vm' | 'actions'>;

/** How the document was read, for who asked for it in the settings. */
export function ReadingDiagnosticsSection({ state, vm, actions }: SectionProps) {
  const { debug, rawTextPreview, metadataCore, extractionSourceLabel } = vm.detail;
  // With both settings off, the section is absent altogether, heading included.
  if (!debug.showReaderOutput && !debug.readerComparison) return null;
  // An empty record stands in for an absent trace, so the lookups below need no further test.
  const trace = metadataCore.extractionTrace ?? {};
  // The enrichment kept with the metadata goes before the copy in the trace.
  const enrichment = metadataCore.entityEnrichment ?? trace.entityEnrichment;
  // The natural language panel appears when the trace holds such a run, or on a Mac even without
  // one, where it explains what is absent. On other systems without a run it stays hidden.
  return (
    <SurfaceSection
      id="document.reading"
      title="How it was read"
      headingLevel={2}
      description={extractionSourceLabel}
      collapsible
      defaultOpen={false}
      padded
      bodyClassName="readingDiagnostics"
    >
      {debug.showReaderOutput ? (
        <>
          {rawTextPreview ? (
            <ReaderOutputGroup title="Text as it was read" count={rawTextPreview.length}>
              <ReaderText text={rawTextPreview} />
            </ReaderOutputGroup>
          ) : (
            <p>No text has been read from this document.</p>
          )}
          <EntityResolverPanel enrichment={enrichment ? membersOf(enrichment) : null} />
          {/* Only one system has the program that it tells of. */}
          {naturalLanguageDiagnostics(trace) || navigator.userAgent.includes('Mac') ? (
            <NaturalLanguageCandidatePanel extractionTrace={trace} />
          ) : null}
        </>
      ) : null}
      {debug.readerComparison ? <ComparedReaders state={state} vm={vm} actions={actions} /> : null}
    </SurfaceSection>
  );
}

function ComparedReaders({ state, vm, actions }: SectionProps) {
  const { parserComparison } = vm.detail;
  // Empty both when nothing was compared and when a comparison gave nothing to show; the button
  // and the text treat the two alike.
  const readers = parserComparison ? listReaderOutputs(parserComparison) : [];
  // The button is blocked while another action is pending or the document is being read, so that
  // two runs do not overlap. A failed reader shows no length, but its error, or a fixed sentence
  // if it gave none, and below that any text it did return.
  return (
    <section className="diagnosticPanel" aria-label="Reader comparison">
      <header>
        <h4>Reader comparison</h4>
        <Button
          variant="secondary"
          size="sm"
          disabled={state.pendingAction !== '' || vm.isReading}
          onClick={() => void actions.handleReaderComparison()}
        >
          {readers.length > 0 ? 'Compare Again' : 'Compare Readers'}
        </Button>
        <p>
          {readers.length > 0
            ? 'What each reader made of the document.'
            : 'This document was read before readers were compared. Read it again to see what each of them makes of it.'}
        </p>
      </header>
      {readers.map(({ id, label, status, error, textPreview, textLength }) => (
        <ReaderOutputGroup key={id} title={label} count={status === 'failed' ? undefined : textLength}>
          {status === 'failed' || error ? <p>{error || 'This reader could not read the document.'}</p> : null}
          <ReaderText text={textPreview} />
        </ReaderOutputGroup>
      ))}
    </section>
  );
}

function ReaderText({ text }: { text: string }) {
  // Parsed again only when the text changes, not on each render of the section. The blocks have no
  // ids, so their place serves as the key; empty text gives no blocks and draws nothing.
  const blocks = useMemo(() => parseReaderOutputBlocks(text), [text]);
  return blocks.map((block, place) => <ReaderOutputBlock key={place} block={block} />);
}

/*
 * Draws two diagnostic panels in one common frame: the entities with their roles, and the raw
 * candidates of the natural language run. Each panel first settles the case where there is nothing
 * to show, then takes its strings from the entity-enrichment functions and lays them out. Status,
 * badge and body are chosen from the same data, so a change to one case has to be made in all
 * three.
 */
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { type ReactNode, useId } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { MetadataFieldCard } from '../../../components/metadata-field-card.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import {
  describeNaturalLanguageRun,
  failureReasonOf,
  naturalLanguageDiagnostics,
  resolveEntities,
  wordsOfCode,
} from './entity-enrichment.ts';

interface PanelProps {
  /** The region's name; its heading is written as a title. */
  name: string;
  title: string;
  description: string;
  /**
   * Also picks the badge's tone through TONES.
   */
  status: 'ready' | 'failed' | 'pending';
  badge: string;
  children?: ReactNode;
}

/**
 * Needs an entry for each status that PanelProps allows, as the frame looks the tone up without a
 * fallback.
 */
const TONES = { ready: 'secure', failed: 'danger', pending: 'neutral' } as const;

/**
 * The shared frame. The section is named by an aria-label and not by its heading, so the two texts
 * may differ.
 */
function DiagnosticPanel({ name, title, description, status, badge, children }: PanelProps) {
  return (
    <section className="diagnosticPanel" aria-label={name}>
      <header>
        <h4>{title}</h4>
        <StatusBadge status={status} tone={TONES[status]} size="xs">
          {badge}
        </StatusBadge>
        <p>{description}</p>
      </header>
      {children}
    </section>
  );
}

/** The names that the local model found, and the role it gave each. */
export function EntityResolverPanel({ enrichment }: { enrichment: JsonRecord | null }) {
  // Shared by the early return and the full panel, so the region keeps its name when the result
  // arrives.
  const panel = { name: 'NER and role resolver output', title: 'NER + Role Resolver Output' };
  // Null means that no enrichment was made, which is not the same as one that found nothing; that
  // case is told further down.
  if (!enrichment)
    return (
      <DiagnosticPanel
        {...panel}
        description="Names and roles have not been read from this document yet. Re-read it to see what is found."
        status="pending"
        badge="Not generated"
      />
    );
  // A reason outranks the entities: with one, the panel is failed and lists no names, even if the
  // record holds some. Without one, an empty list is pending and not a failure.
  const reason = failureReasonOf(enrichment);
  const entities = resolveEntities(enrichment);
  return (
    <DiagnosticPanel
      {...panel}
      description="Reliable entities found in the document and the role assigned to each one."
      status={reason ? 'failed' : entities.length > 0 ? 'ready' : 'pending'}
      badge={reason ? 'Could not run' : `${entities.length} found`}
    >
      {reason ? <p>Local AI entity analysis could not run: {wordsOfCode(reason)}.</p> : null}
      {!reason && entities.length === 0 ? (
        <p>Local AI did not find any reliable named entities in the extracted text.</p>
      ) : null}
      {reason
        ? null
        : entities.map(({ id, label, value, meta }) => (
            <MetadataFieldCard key={id} variant="row" label={label} value={value} meta={meta} />
          ))}
    </DiagnosticPanel>
  );
}

/** What the system's own program for names proposed, before anything was made of it. */
export function NaturalLanguageCandidatePanel({ extractionTrace }: { extractionTrace: JsonRecord | null }) {
  // Called before the early return because React needs the same hooks in the same order on each
  // render.
  const listId = useId();
  const panel = {
    name: 'Apple NLP candidate output',
    title: 'Apple NLP Candidate Output',
    description: 'Raw macOS NaturalLanguage candidates before semantic role resolution and trust guards.',
  };
  // Null both when there is no trace and when the trace has no natural language run.
  const diagnostics = extractionTrace && naturalLanguageDiagnostics(extractionTrace);
  // The text depends on how far the extraction came: if the trace has an enrichment, only the
  // diagnostics are absent; if not, the enrichment itself was never made.
  if (!diagnostics)
    return (
      <DiagnosticPanel {...panel} status="pending" badge="Not captured">
        <p>
          {extractionTrace?.['entityEnrichment']
            ? 'Apple NLP diagnostics were not captured for this extraction. Re-read the document after restarting the app with the latest build.'
            : 'Entity enrichment has not been generated for this extraction. Re-read the document after Local AI setup is ready.'}
        </p>
      </DiagnosticPanel>
    );
  const { badge, status, line, candidates } = describeNaturalLanguageRun(diagnostics);
  // The line about the run carries the id that the list points to, so a screen reader announces it
  // as the list's name. Candidates have no id of their own, so their place is the key.
  return (
    <DiagnosticPanel {...panel} status={status} badge={badge}>
      <p id={listId}>{line}</p>
      {candidates.length === 0 ? (
        <p>Apple NLP did not return visible candidates for this extraction.</p>
      ) : (
        <ul aria-labelledby={listId}>
          {candidates.map(({ value, facts, evidence, confidence }, place) => (
            <li key={place}>
              <div>
                <b>{value}</b>
                <p>{facts}</p>
                {evidence ? <small>{evidence}</small> : null}
              </div>
              {confidence ? <Badge>{confidence}</Badge> : null}
            </li>
          ))}
        </ul>
      )}
    </DiagnosticPanel>
  );
}

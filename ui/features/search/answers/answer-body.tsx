import type { PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { useRef } from 'react';
import { Button } from '../../../components/button.tsx';
import { DisclosurePopup } from '../../../components/disclosure-popup.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { writeAnswer } from '../../shared/answer-texts.ts';
import { countOf } from '../../shared/formats.ts';
import { isOfPassages, MAY_ANSWER, MarkedQuote } from '../../shared/marked-quote.tsx';
import { closePopups, useDetailsPopup } from '../../shared/popups.ts';
import { describePlace } from './cited-answers.ts';
import type { AnswerPresenter } from './use-vault-answer.ts';

const CONCISE_CLAIMS = 2;

/** The answer in sentences, each with the places that say it; or those places side by side. */
export function AnswerBody(answer: AnswerPresenter) {
  const { state, vm, actions } = answer;
  if (state.answerMode === 'comparison') return <SourceComparison {...answer} />;
  const isQuoting = vm.aiAnswer !== null && isOfPassages(vm.aiAnswer);
  // Of several quotes the best are enough, but who asks what is to be paid needs every bill.
  const isShort = state.answerMode === 'concise' && isQuoting;
  const claims = isShort ? vm.claims.slice(0, CONCISE_CLAIMS) : vm.claims;
  if (claims.length === 0) return <p className="askVaultClaim">{writeAnswer(vm.aiAnswer?.answer ?? '')}</p>;
  const told = claims.map(({ id, text, citationIds }) => (
    <p key={id} className="askVaultClaim">
      {writeAnswer(text)}
      {citationIds.map((citationId) => {
        const citation = vm.citations.find((one) => one.citationId === citationId);
        const number = vm.citationNumberById.get(citationId);
        return citation ? (
          <button
            key={citationId}
            type="button"
            title={`Open evidence in ${citation.documentName}`}
            aria-label={`Open citation ${number} from ${citation.documentName}`}
            onClick={() => actions.openCitation(citation)}
          >
            {number}
          </button>
        ) : null;
      })}
    </p>
  ));
  return (
    <>
      {isQuoting ? <p className="askVaultKind">{MAY_ANSWER}</p> : null}
      {told}
    </>
  );
}

function SourceComparison({ vm, actions }: AnswerPresenter) {
  if (vm.citations.length === 0)
    return (
      <EmptyState
        icon="compare_arrows"
        title="Nothing to compare"
        message="This answer cites no sources yet. Switch back to Concise or Detailed, or regenerate the answer."
      />
    );
  return (
    <div role="region" aria-label="Source comparison" className="askVaultSources" data-side-by-side>
      {vm.citations.map((citation) => (
        <CitationButton
          key={citation.citationId}
          citation={citation}
          title={`[${vm.citationNumberById.get(citation.citationId)}] ${citation.documentName}`}
          onOpen={actions.openCitation}
        />
      ))}
    </div>
  );
}

/** The cited documents, each with what was quoted of it. */
export function AnswerSourcesList({ vm, actions }: AnswerPresenter) {
  if (vm.citations.length === 0) return null;
  return (
    <details className="askVaultDisclosure">
      <summary>
        <Icon name="library_books" />
        <span>View {countOf(vm.sourceGroups.length, 'source')}</span>
        <Icon name="expand_more" />
      </summary>
      {vm.sourceGroups.map(({ documentId, documentName, citations }) => (
        <div key={documentId} className="askVaultSources">
          <h3>
            <Icon name="description" />
            {documentName}
          </h3>
          {citations.map((citation) => (
            <CitationButton key={citation.citationId} citation={citation} onOpen={actions.openCitation} />
          ))}
        </div>
      ))}
    </details>
  );
}

function CitationButton({
  citation,
  title = '',
  onOpen,
}: {
  citation: PassageCitation;
  title?: string;
  onOpen: (citation: PassageCitation) => void;
}) {
  return (
    <button type="button" className="askVaultSource" onClick={() => onOpen(citation)}>
      {title ? <strong>{title}</strong> : null}
      <span>
        <MarkedQuote citation={citation} />
      </span>
      <small>{describePlace(citation) || 'Open evidence'}</small>
    </button>
  );
}

export function AnswerMoreActions({ actions }: AnswerPresenter) {
  const popup = useRef<HTMLDetailsElement>(null);
  const popupProps = useDetailsPopup(popup, 'search-answer-more');
  const choose = (action: () => unknown) => () => {
    closePopups();
    void action();
  };
  return (
    <DisclosurePopup label="More answer actions" icon="more_horiz" ref={popup} {...popupProps}>
      <Button variant="ghost" leadingIcon="refresh" onClick={choose(actions.generateAnswer)}>
        Regenerate answer
      </Button>
      <Button variant="ghost" leadingIcon="compare_arrows" onClick={choose(actions.compareSources)}>
        Compare sources
      </Button>
    </DisclosurePopup>
  );
}

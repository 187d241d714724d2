/*
 * Lets a person put questions to one document and read the answer with its citations. A typed
 * question and a suggested one both go through the actions of `useAskDocument`, which hands back
 * the pending flag, the problem and the answer drawn here. While an answer is pending, the submit
 * button and all suggestions are disabled, but the text field still takes letters. A citation gets
 * a button to its page only if the caller can open pages and the citation has a page label.
 */
import { Button } from '../../../components/button.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { pageOfLabel } from '../../search/answers/cited-answers.ts';
import { CitedAnswer } from '../../shared/cited-answer.tsx';
import { useIntoView } from '../../shared/use-into-view.ts';
import type { QuestionChip } from '../overview/suggested-questions.ts';
import { useAskDocument } from '../presenters/use-ask-document.ts';
import { ProblemNotice } from '../views/problem-notice.tsx';

export interface AskAiReaderSectionProps {
  documentId: string;
  /**
   * The label is what the button says and the question is what is asked, so the two may differ.
   * With an empty list the heading is left out too.
   */
  suggestedQuestions: readonly QuestionChip[];
  /** Opens the document at a page; absent where it can't be shown. */
  onOpenPage?: ((page: number) => void) | undefined;
}

/** Questions about the one document. A letter typed draws no more than this section. */
export function AskAiReaderSection({ documentId, suggestedQuestions, onOpenPage }: AskAiReaderSectionProps) {
  const { state, vm, actions } = useAskDocument(documentId);
  const { ragPending, ragError } = state;
  const { ragQuestion, ragAnswer } = vm;
  // The ref sits on the wrapper of the answer, which exists only while there is an answer. The
  // hook is given the answer itself as the value to go by.
  const answer = useIntoView(ragAnswer);
  return (
    <SurfaceSection
      id="document.ask-ai-reader"
      title="Ask This Document"
      headingLevel={2}
      description="Answers use this document and include citations when Korvano can find supporting text."
      collapsible
      padded
    >
      <form className="askReaderForm" onSubmit={actions.handleAskQuestion}>
        <TextInput
          aria-label="Ask a question about this document"
          placeholder="Ask anything that this document says..."
          value={ragQuestion}
          onChange={({ target }) => actions.setRagQuestion(target.value)}
        />
        <Button type="submit" variant="secondary" disabled={ragPending}>
          {ragPending ? 'Answering...' : 'Ask'}
        </Button>
      </form>
      <ProblemNotice message={ragError} />
      {suggestedQuestions.length > 0 ? (
        <div className="askReaderSuggestions">
          <h3>Suggested questions</h3>
          <ul>
            {suggestedQuestions.map(({ id, label, question }) => (
              <li key={id}>
                <Button
                  variant="ghost"
                  size="sm"
                  disabled={ragPending}
                  onClick={() => actions.handleAskSuggestedQuestion(question)}
                >
                  {label}
                </Button>
              </li>
            ))}
          </ul>
        </div>
      ) : null}
      {ragAnswer ? (
        <div ref={answer}>
          <CitedAnswer
            answer={ragAnswer}
            wayTo={({ pageLabel }) =>
              onOpenPage && pageLabel ? (
                <Button variant="link" size="sm" onClick={() => onOpenPage(pageOfLabel(pageLabel))}>
                  Open There
                </Button>
              ) : null
            }
          />
        </div>
      ) : null}
    </SurfaceSection>
  );
}

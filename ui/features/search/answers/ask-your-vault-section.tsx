import './answers.css';
import type { FormEvent } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { Notice } from '../../../components/notice.tsx';
import { Skeleton } from '../../../components/skeleton.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import { AnswerBody, AnswerMoreActions, AnswerSourcesList } from './answer-body.tsx';
import { AnswerSettings } from './answer-settings.tsx';
import { SavedAnswers } from './saved-answers-list.tsx';
import { useSavedAnswers } from './use-saved-answers.ts';
import { useVaultAnswer } from './use-vault-answer.ts';

/** Answers a question from the documents that were found. A letter typed draws no more than this section. */
export function AskYourVaultSection(page: SearchPresenter) {
  const answer = useVaultAnswer(page);
  const saved = useSavedAnswers();
  const { state, vm, actions } = answer;
  const { aiAnswer } = vm;
  return (
    <SurfaceSection
      id="vault.ask-your-vault"
      title="Ask your vault"
      headingLevel={2}
      leading={<Icon name="auto_awesome" />}
      titleBadge={<Badge>On this computer</Badge>}
      description="Get a concise answer with links to supporting documents."
      padded
      allowOverflow
    >
      <form
        className="askVaultForm"
        onSubmit={(event: FormEvent) => {
          event.preventDefault();
          void actions.generateAnswer();
        }}
      >
        <TextInput
          aria-label="Question for your vault"
          placeholder="Ask a question about these results"
          autoFocus={vm.aiQuestionLike}
          value={state.questionDraft}
          onChange={({ target }) => actions.setQuestionDraft(target.value)}
        />
        <Button type="submit" disabled={state.aiPending || !state.questionDraft.trim() || !vm.hasEvidence}>
          {state.aiPending ? 'Working...' : 'Get answer'}
        </Button>
      </form>
      {state.error ? <Notice tone="danger" role="alert" title={state.error} /> : null}
      {state.aiPending ? <AnswerLoading scopeLabel={vm.answerScopeLabel} /> : null}
      {aiAnswer && !state.aiPending ? (
        <section className="askVaultAnswer" role="status" aria-label="Answer">
          <AnswerBody {...answer} />
          <div className="askVaultAnswerFoot">
            <AnswerSourcesList {...answer} />
            {vm.canWiden ? (
              <Button variant="secondary" size="sm" onClick={() => void actions.askAllDocuments()}>
                Ask All Documents
              </Button>
            ) : null}
            {aiAnswer.abstained ? null : (
              <Button
                variant="ghost"
                size="sm"
                leadingIcon="bookmark_add"
                onClick={() => void saved.saveAnswer(aiAnswer)}
              >
                Save answer
              </Button>
            )}
            <AnswerMoreActions {...answer} />
          </div>
        </section>
      ) : null}
      <AnswerSettings {...answer} />
      <SavedAnswers {...saved} />
    </SurfaceSection>
  );
}

function AnswerLoading({ stage = '', scopeLabel }: { stage?: string; scopeLabel: string }) {
  return (
    <div className="askVaultLoading" role="status" aria-live="polite">
      <p>{stage || 'Finding relevant evidence'}</p>
      <small>Searching {scopeLabel.toLowerCase()}.</small>
      <Skeleton shape="text" />
      <Skeleton shape="text" />
    </div>
  );
}

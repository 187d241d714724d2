import { Button } from '../../../components/button.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { NativeSelect } from '../../../components/native-select.tsx';
import { detailsOf, documentNameOf, FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { formatCount } from '../../shared/formats.ts';
import {
  ANSWER_MODES,
  ANSWER_SCOPES,
  type AnswerMode,
  type AnswerPresenter,
  type AnswerScope,
} from './use-vault-answer.ts';

/** Which documents count as evidence, and how the answer is shown. */
export function AnswerSettings(answer: AnswerPresenter) {
  const { state, vm, actions } = answer;
  const isAvailable: Readonly<Record<AnswerScope, boolean>> = {
    search: true,
    selected: vm.answerSelectedAvailable,
    folder: vm.answerFolderAvailable,
    custom: true,
  };
  const mode = ANSWER_MODES.find(({ value }) => value === state.answerMode)?.label;
  const picked = state.selectedSourceIds.length;
  return (
    <details className="askVaultDisclosure">
      <summary>
        <Icon name="tune" />
        <span>Answer settings</span>
        <small>{[vm.answerScopeLabel, mode].join(FACT_SEPARATOR)}</small>
        <Icon name="expand_more" />
      </summary>
      <div className="askVaultSettings">
        <NativeSelect
          label="Use evidence from"
          value={state.answerScope}
          onChange={({ target }) => actions.setAnswerScope(target.value as AnswerScope)}
        >
          {ANSWER_SCOPES.map(({ value, label }) => (
            <option key={value} value={value} disabled={!isAvailable[value]}>
              {label}
            </option>
          ))}
        </NativeSelect>
        <NativeSelect
          label="Response"
          value={state.answerMode}
          onChange={({ target }) => actions.setAnswerMode(target.value as AnswerMode)}
        >
          {ANSWER_MODES.map(({ value, label }) => (
            <option key={value} value={value}>
              {label}
            </option>
          ))}
        </NativeSelect>
        {state.answerScope === 'custom' ? (
          <Button variant="ghost" onClick={() => actions.setSourceManagerOpen(!state.isSourceManagerOpen)}>
            {state.isSourceManagerOpen ? 'Hide document picker' : 'Choose documents'}
            {picked > 0 ? ` (${formatCount(picked)})` : ''}
          </Button>
        ) : null}
      </div>
      {state.answerScope === 'custom' && state.isSourceManagerOpen ? (
        <AnswerSourcePicker {...answer} />
      ) : null}
    </details>
  );
}

function AnswerSourcePicker({ state, vm, actions }: AnswerPresenter) {
  const { sourceCandidates } = vm;
  if (sourceCandidates.length === 0)
    return (
      <EmptyState
        icon="folder_off"
        title="No documents to choose from"
        message="Run a search, or widen the filters, and the matching documents appear here to pick from."
      />
    );
  return (
    <div role="group" aria-label="Choose documents" className="askVaultPicker">
      <header>
        <div>
          <h3>Choose documents</h3>
          <p>Only selected documents will be used as evidence.</p>
        </div>
        <Button
          variant="ghost"
          size="sm"
          onClick={() => actions.setSelectedSourceIds(sourceCandidates.map(({ id }) => id))}
        >
          Select all
        </Button>
        <Button variant="ghost" size="sm" onClick={() => actions.setSelectedSourceIds([])}>
          Clear
        </Button>
      </header>
      <ul>
        {sourceCandidates.map((document) => (
          <li key={document.id}>
            <Checkbox
              checked={state.selectedSourceIds.includes(document.id)}
              onChange={() => actions.toggleSource(document.id)}
            >
              <strong>{documentNameOf(document)}</strong>
              <small>{detailsOf(document)}</small>
            </Checkbox>
          </li>
        ))}
      </ul>
    </div>
  );
}

import { Icon } from '../../../components/icon.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { writeAnswer } from '../../shared/answer-texts.ts';
import { FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { countOf, formatDay } from '../../shared/formats.ts';
import type { useSavedAnswers } from './use-saved-answers.ts';

export function SavedAnswers({ savedAnswers, removeAnswer }: ReturnType<typeof useSavedAnswers>) {
  if (savedAnswers.length === 0) return null;
  return (
    <details className="askVaultDisclosure">
      <summary>
        <Icon name="bookmark" />
        <span>{countOf(savedAnswers.length, 'saved answer')}</span>
        <Icon name="expand_more" />
      </summary>
      <ul className="askVaultSaved">
        {savedAnswers.map(({ id, question, answer, savedAt, citationCount }) => (
          <li key={id}>
            <div>
              <strong>{question}</strong>
              <p>{writeAnswer(answer)}</p>
              <small>{[formatDay(savedAt), countOf(citationCount, 'source')].join(FACT_SEPARATOR)}</small>
            </div>
            <IconButton
              icon="delete"
              size="sm"
              label={`Remove the answer to ${question}`}
              tooltip="Remove"
              onClick={() => void removeAnswer(id)}
            />
          </li>
        ))}
      </ul>
    </details>
  );
}

import './answer-sheet.css';
import { createPortal } from 'react-dom';
import { isUsPassport, renewedKindOf } from './renewal-plan.ts';
import { type StepValues, shownValue } from './step-values.ts';
import type { OpenRenewal } from './use-renewal.ts';

/** The order in which the forms ask, which is not the one of the screen. */
const FORM_ORDER = [
  'fullLegalName',
  'dateOfBirth',
  'placeOfBirth',
  'socialSecurity',
  'mailingAddress',
  'passportNumber',
  'documentNumber',
];

interface AnswerSheetProps {
  readonly open: OpenRenewal;
  readonly values: StepValues;
}

/** What the page looks like on paper: the answers, for whoever fills in the form. */
export function AnswerSheet({ open: { document: renewed, plan }, values }: AnswerSheetProps) {
  const fields = plan[2].fields.toSorted(
    (one, other) => FORM_ORDER.indexOf(one.key) - FORM_ORDER.indexOf(other.key),
  );
  const form = isUsPassport(renewed) ? 'Form DS-82' : 'the application';
  return createPortal(
    <article className="answerSheet">
      <h1>{renewedKindOf(renewed)} Renewal</h1>
      <p>Answers to copy into {form}. This sheet is not the form itself.</p>
      <dl>
        {fields.map((field) => (
          <div key={field.key}>
            <dt>{field.label}</dt>
            <dd>{shownValue(field, values)}</dd>
          </div>
        ))}
      </dl>
      <footer>Prepared with Korvano. Keep it as safe as the form.</footer>
    </article>,
    document.body,
  );
}

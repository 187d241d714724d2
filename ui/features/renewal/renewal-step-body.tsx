import { textOf } from '@korvano/shared/text/text-forms.ts';
import { Checkbox } from '../../components/checkbox.tsx';
import { MetadataFieldCard } from '../../components/metadata-field-card.tsx';
import { Grid, Stack } from '../../components/stack.tsx';
import { TextInput } from '../../components/text-input.tsx';
import { DayInput } from '../shared/day-input.tsx';
import { formatDate } from '../shared/formats.ts';
import type { FieldItem } from './renewal-plan.ts';
import type { OpenRenewal, RenewalPresenter } from './use-renewal.ts';

interface RenewalStepBodyProps extends Pick<RenewalPresenter, 'state' | 'actions'> {
  readonly open: OpenRenewal;
}

/** What the step asks for; the review also shows what was entered before it. */
export function RenewalStepBody({ open: { plan }, state, actions }: RenewalStepBodyProps) {
  const { checks, fields } = plan[state.step];
  const values = state.values[state.step];
  const entered = state.values[2];
  return (
    <>
      {state.step === 3 ? (
        <Grid columnWidth={240}>
          {plan[2].fields.map((field) => (
            <MetadataFieldCard
              key={field.key}
              variant="tile"
              label={field.label}
              value={shownValue(field, textOf(entered[field.key]))}
            />
          ))}
        </Grid>
      ) : null}
      {checks.length > 0 ? (
        <Stack gap="sm">
          {checks.map(({ key, title, detail }) => (
            <Checkbox
              key={key}
              checked={values[key] === true}
              onChange={(isChecked) => actions.updateValue(key, isChecked)}
            >
              <b>{title}</b>
              {detail ? ` — ${detail}` : null}
            </Checkbox>
          ))}
        </Stack>
      ) : null}
      {fields.length > 0 ? (
        <Grid columnWidth={280}>
          {fields.map(({ key, label, placeholder, isDay }) => {
            const Field = isDay ? DayInput : TextInput;
            return (
              <Field
                key={key}
                label={label}
                placeholder={placeholder ?? ''}
                value={textOf(values[key])}
                onChange={({ target }) => actions.updateValue(key, target.value)}
              />
            );
          })}
        </Grid>
      ) : null}
    </>
  );
}

const shownValue = ({ isDay }: FieldItem, value: string): string =>
  (isDay && /^\d{4}-\d\d-\d\d$/.test(value) && formatDate(value)) || value;

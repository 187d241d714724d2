import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { DayInput, TimeInput } from './day-input.tsx';

beforeEach(() => {
  globalThis.korvano = { env: { isDevBuild: false, locale: 'en-US' } } as typeof korvano;
});
afterEach(() => {
  globalThis.korvano = undefined;
});

test.each([
  [DayInput, '10/9/27', '2027-10-09', '10/09/2027', 'Oct 9, 2027'],
  [TimeInput, '20:30', '20:30', '8:30 PM', '8:30 PM'],
])('what was understood stays below the field when it is left', async (Input, typed, stored, shown, told) => {
  let value = '';
  function Form() {
    const [text, setText] = useState('');
    value = text;
    return <Input label="When" value={text} onChange={({ target }) => setText(target.value)} />;
  }
  render(<Form />);
  const field = screen.getByLabelText('When');
  await userEvent.type(field, typed);
  screen.getByText(told);
  await userEvent.tab();
  screen.getByText(told);
  expect([value, field]).toMatchObject([stored, { value: shown }]);
});

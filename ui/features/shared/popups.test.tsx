import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useRef, useState } from 'react';
import { expect, test } from 'vitest';
import { DisclosurePopup } from '../../components/disclosure-popup.tsx';
import { useDetailsPopup, usePopup, usePopupDismissal } from './popups.ts';

function Popup({ name }: { name: string }) {
  const [open, setOpen] = useState(false);
  const { popupRootProps } = usePopup({ open, onClose: () => setOpen(false) });
  return (
    <div {...popupRootProps}>
      <button type="button" onClick={() => setOpen(true)}>
        {name}
      </button>
      {open ? <p>inside {name}</p> : null}
    </div>
  );
}

function Details() {
  const reference = useRef<HTMLDetailsElement>(null);
  return (
    <DisclosurePopup label="More" ref={reference} {...useDetailsPopup(reference)}>
      choices
    </DisclosurePopup>
  );
}

function Page() {
  usePopupDismissal();
  return (
    <>
      <Popup name="A" />
      <Popup name="B" />
      <Details />
      <p>elsewhere</p>
    </>
  );
}

test('at most one popup of the page is open, and a press outside or Escape closes it', async () => {
  render(<Page />);
  const shown = () => screen.queryAllByText(/^inside/).map((element) => element.textContent);
  await userEvent.click(screen.getByText('A'));
  await userEvent.click(screen.getByText('inside A'));
  expect(shown()).toEqual(['inside A']);
  await userEvent.click(screen.getByText('B'));
  expect(shown()).toEqual(['inside B']);
  await userEvent.keyboard('{Escape}');
  expect(shown()).toEqual([]);
  await userEvent.click(screen.getByText('A'));
  await userEvent.click(screen.getByText('elsewhere'));
  expect(shown()).toEqual([]);
});

test('a disclosure gives way to a popup, and Escape inside leads back to its button', async () => {
  render(<Page />);
  const summary = screen.getByLabelText('More');
  const details = summary.parentElement as HTMLDetailsElement;
  await userEvent.click(summary);
  expect(details.open).toBe(true);
  await userEvent.click(screen.getByText('A'));
  expect(details.open).toBe(false);
  await userEvent.click(summary);
  summary.blur();
  fireEvent.keyDown(screen.getByText('choices'), { key: 'Escape' });
  expect(details.open).toBe(false);
  expect(document.activeElement).toBe(summary);
});

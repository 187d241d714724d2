/*
 * Drives the feedback panel by its roles and labels against a fake bridge. One test follows a
 * draft through a failed attempt, a retry and a reopening; the other has the bridge report that
 * feedback is not configured.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { installBridge } from '../../../testing/install-bridge.ts';
import { FeedbackPanel } from './feedback-panel.tsx';

test('what could not be sent stays, what was sent closes the panel, and the next one starts blank', async () => {
  // The first call fails and the second succeeds, so the two clicks on the send button below cover
  // both outcomes.
  const submit = vi
    .fn()
    .mockRejectedValueOnce(new Error('Please wait 5s before sending more feedback.'))
    .mockResolvedValueOnce({ submitted: true });
  installBridge({ feedback: { submit } });
  await act(async () => render(<FeedbackPanel />));
  // Names match by case: "Send feedback" opens the panel, "Send Feedback" submits the form.
  const open = screen.getByRole('button', { name: 'Send feedback' });
  await userEvent.click(open);
  const message = screen.getByLabelText<HTMLTextAreaElement>('Your feedback');
  expect(document.activeElement).toBe(message);
  // Types into whatever has focus, so it depends on the message field having received it on
  // opening.
  await userEvent.keyboard(' It is slow. ');
  await userEvent.click(screen.getByRole('radio', { name: '4 stars' }));
  await userEvent.click(screen.getByRole('radio', { name: '2 stars' }));
  // The second click on the same star takes the rating back, which is why the expected call has no
  // rating.
  await userEvent.click(screen.getByRole('radio', { name: '2 stars' }));
  await userEvent.click(screen.getByRole('radio', { name: 'Idea' }));
  const send = screen.getByRole('button', { name: 'Send Feedback' });
  await userEvent.type(screen.getByLabelText('Email (optional)'), 'ada@');
  expect(send).toHaveProperty('disabled', true);
  await screen.findByText("That email address doesn't look valid.");
  await userEvent.type(screen.getByLabelText('Email (optional)'), 'mail.org');
  await userEvent.click(send);
  // The field keeps its outer spaces after the failure; only the submitted text is trimmed.
  expect(message.value).toBe(' It is slow. ');
  await userEvent.click(send);
  expect(submit).toHaveBeenLastCalledWith({ type: 'idea', message: 'It is slow.', email: 'ada@mail.org' });
  expect(screen.queryByRole('dialog')).toBeNull();
  await userEvent.click(open);
  expect(screen.getByLabelText('Your feedback')).toHaveProperty('value', '');
});

test('a build that cannot send feedback says so before anything is written', async () => {
  installBridge({ diagnostics: { getAppInfo: async () => ({ feedbackConfigured: false }) } });
  await act(async () => render(<FeedbackPanel />));
  await userEvent.click(screen.getByRole('button', { name: 'Send feedback' }));
  await screen.findByText('Feedback cannot be sent from this build. Please try again after updating.');
  expect(screen.queryByRole('textbox')).toBeNull();
});

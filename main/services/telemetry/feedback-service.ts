import type { FeedbackType } from '@korvano/shared/bridge/feedback.ts';
import {
  EMAIL_PATTERN,
  FEEDBACK_TYPES,
  MAX_EMAIL_LENGTH,
  MAX_MESSAGE_LENGTH,
  MIN_MESSAGE_LENGTH,
} from '@korvano/shared/bridge/feedback.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { AnalyticsService } from './analytics-service.ts';

const MIN_SUBMIT_INTERVAL_MS = 15_000;

interface FeedbackOptions {
  readonly analyticsService: Pick<AnalyticsService, 'trackExplicit' | 'isConfigured'>;
  readonly now?: () => number;
}

/** Sends a word of the person to the maker. Every refusal is a sentence for them. */
export class FeedbackService {
  readonly #options: FeedbackOptions;
  #lastSent = Number.NEGATIVE_INFINITY;

  constructor(options: FeedbackOptions) {
    this.#options = options;
  }

  async submit(payload: unknown): Promise<{ submitted: true }> {
    const { analyticsService, now = () => performance.now() } = this.#options;
    const waitMs = this.#lastSent + MIN_SUBMIT_INTERVAL_MS - now();
    if (waitMs > 0) throw new Error(`Please wait ${Math.ceil(waitMs / 1000)}s before sending more feedback.`);
    const { type, rating, message, email } = validateFeedbackInput(payload);
    if (!analyticsService.isConfigured())
      throw new Error('Feedback could not be sent from this build. Please try again after updating.');
    const taken = await analyticsService.trackExplicit('feedback_submitted', {
      feedback_type: type,
      rating,
      message,
      contact_email: email,
    });
    if (!taken) throw new Error('Feedback could not be sent. Check your connection and try again.');
    this.#lastSent = now();
    return { submitted: true };
  }
}

export function validateFeedbackInput(payload: unknown) {
  const given = membersOf(payload);
  const rating = Number(given['rating'] ?? Number.NaN);
  const message = sanitizeText(given['message']);
  if (message.length < MIN_MESSAGE_LENGTH) throw new Error('Please add a little more detail before sending.');
  if (message.length > MAX_MESSAGE_LENGTH)
    throw new Error('Please shorten your message a little before sending.');
  const email = sanitizeText(given['email']);
  if (email.length > MAX_EMAIL_LENGTH || (email && !EMAIL_PATTERN.test(email)))
    throw new Error('That email address does not look valid.');
  return {
    type: FEEDBACK_TYPES.find((type): type is FeedbackType => type === given['type']) ?? 'other',
    rating: Number.isInteger(rating) && rating >= 1 && rating <= 5 ? rating : undefined,
    message,
    email: email || undefined,
  };
}

const ENTITIES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/** Nothing in it can act as markup where it is read, and no word is lost. */
export const sanitizeText = (raw: unknown): string =>
  typeof raw === 'string'
    ? raw
        // Control characters, but for tabs and the ends of lines.
        .replace(/[^\P{Cc}\t\n\r]/gu, '')
        .replace(/[&<>]/g, (character) => ENTITIES[character] ?? '')
        .trim()
    : '';

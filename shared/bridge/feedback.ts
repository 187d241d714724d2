export const FEEDBACK_TYPES = ['bug', 'idea', 'question', 'other'] as const;
export type FeedbackType = (typeof FEEDBACK_TYPES)[number];

export const MIN_MESSAGE_LENGTH = 3;
export const MAX_MESSAGE_LENGTH = 1500;
export const MAX_EMAIL_LENGTH = 200;
/** Tells an address from obvious junk. */
export const EMAIL_PATTERN = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export interface FeedbackPayload {
  readonly type: FeedbackType;
  /** From 1 to 5. */
  readonly rating?: number;
  readonly message: string;
  readonly email?: string;
}

export interface FeedbackApi {
  submit(payload: FeedbackPayload): Promise<{ readonly submitted: true }>;
}

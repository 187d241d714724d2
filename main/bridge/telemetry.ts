/*
 * Declares two namespaces of one request each: `analytics` tracks a named event with its
 * properties, and `feedback` submits a payload.
 */
import type { AnalyticsApi } from '@korvano/shared/bridge/analytics.ts';
import type { FeedbackApi } from '@korvano/shared/bridge/feedback.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const analytics = defineNamespace<AnalyticsApi>()({
  track: request('analytics:track', 'eventName', ['properties', {}]),
});

export const feedback = defineNamespace<FeedbackApi>()({ submit: request('feedback:submit', 'payload') });

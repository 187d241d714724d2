import type { Services } from './build-steps.ts';
import { alignLoginItem } from './ready/align-login-item.ts';
import { followEditState } from './ready/follow-edit-state.ts';
import { pictureFirstScreen } from './ready/picture-first-screen.ts';

/**
 * What starts once the channels are bound and the window exists, in order. A step returns at once and leaves its work
 * to run on; a failure that concerns only its own feature stays inside it.
 */
export const READY_STEPS: readonly ((services: Services) => void)[] = [
  followEditState,
  alignLoginItem,
  pictureFirstScreen,
];

/*
 * Keeps the position in the introduction and moves it by button or key. Both routes end in the
 * same go function, which computes the next index from the current state and notes a direction
 * beside it. Moves stop at the first and last step; leaving is left to onFinish, which skip and
 * finish both call.
 */
import { useEffect, useMemo, useState } from 'react';
import { isEditable } from '../session/menu-edit-state.ts';
import { INTRO_STEPS } from './intro-steps.ts';

type Move = 'next' | 'back' | 'first' | 'last';

const KEYS: Readonly<Record<string, Move>> = {
  ArrowRight: 'next',
  PageDown: 'next',
  ArrowLeft: 'back',
  PageUp: 'back',
  Home: 'first',
  End: 'last',
};
/**
 * An index from 0: with 4 steps LAST is 3, next from 3 stays at 3, and back from 0 stays at 0.
 */
const LAST = INTRO_STEPS.length - 1;
const TARGETS: Readonly<Record<Move, (index: number) => number>> = {
  next: (index) => Math.min(index + 1, LAST),
  back: (index) => Math.max(index - 1, 0),
  first: () => 0,
  last: () => LAST,
};

export interface IntroOptions {
  onFinish: () => unknown;
  keyboardEnabled?: boolean;
}

/** Walks through the introduction, by its buttons and by the arrow keys. */
export function useIntroWalkthrough({ onFinish, keyboardEnabled = true }: IntroOptions) {
  const [state, setState] = useState({ stepIndex: 0, direction: 'forward' as 'forward' | 'back' });

  // Kept the same between renders, so the effect below does not resubscribe on each one. That
  // works because go reads the step from the updater's argument, not from a captured value.
  const moves = useMemo(() => {
    const go = (move: Move) =>
      setState(({ stepIndex }) => ({
        stepIndex: TARGETS[move](stepIndex),
        direction: move === 'next' || move === 'last' ? 'forward' : 'back',
      }));
    return { go, next: () => go('next'), back: () => go('back') };
  }, []);

  useEffect(() => {
    if (!keyboardEnabled) return;
    const onKeyDown = (event: KeyboardEvent) => {
      // The own-property check keeps names inherited from Object.prototype from being taken for
      // moves.
      const move = Object.hasOwn(KEYS, event.key) ? KEYS[event.key] : undefined;
      if (!move || isMeantForOthers(event)) return;
      event.preventDefault();
      moves.go(move);
    };
    window.addEventListener('keydown', onKeyDown);
    return () => window.removeEventListener('keydown', onKeyDown);
  }, [keyboardEnabled, moves]);

  return {
    state,
    vm: {
      stepCount: INTRO_STEPS.length,
      stepNumber: state.stepIndex + 1,
      isFirstStep: state.stepIndex === 0,
      isLastStep: state.stepIndex === LAST,
    },
    actions: { next: moves.next, back: moves.back, skip: onFinish, finish: onFinish },
  };
}

/**
 * Leaves alone key presses with a modifier, those another handler has dealt with, and those made
 * in an editable element, where arrows and Home move the caret.
 */
function isMeantForOthers(event: KeyboardEvent): boolean {
  const hasModifier = event.altKey || event.ctrlKey || event.metaKey || event.shiftKey;
  return hasModifier || event.defaultPrevented || isEditable(event.target);
}

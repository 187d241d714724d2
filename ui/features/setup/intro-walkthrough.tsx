/*
 * Draws one step of the introduction at a time, with the index, direction and handlers supplied by
 * useIntroWalkthrough. Back on the first step and Skip on the last stay in the page and are only
 * given the class setupWithdrawn, while the main button turns from Next into Create My Vault on
 * the last step. After a step change, an effect moves the focus from a withdrawn button to the
 * main one.
 */
import { useEffect } from 'react';
import { BrandMark, Wordmark } from '../../components/brand.tsx';
import { Button } from '../../components/button.tsx';
import { Icon } from '../../components/icon.tsx';
import { INTRO_CLOSING_HINT, INTRO_STEPS } from './intro-steps.ts';
import { SetupFrame } from './setup-frame.tsx';
import type { useIntroWalkthrough } from './use-intro-walkthrough.ts';

/**
 * Next and Create My Vault both carry this id. Only one of them is rendered at a time, so the
 * lookup finds the main button of the current step.
 */
const GO_ON = 'intro-go-on';

export function IntroWalkthrough({ state, vm, actions }: ReturnType<typeof useIntroWalkthrough>) {
  // Stands above the early return because hooks must run in the same order on every render. It
  // runs once the new step is in the page, so the classes it checks are already those of that
  // step.
  useEffect(() => {
    // A step may withdraw the very button that led to it.
    const isWithdrawn = state.stepIndex >= 0 && document.activeElement?.closest('.setupWithdrawn');
    // Going back from index 1 to index 0, for example, leaves the focus on Back, which has just
    // been withdrawn; it then moves to Next. Focus anywhere else is left alone.
    if (isWithdrawn) document.getElementById(GO_ON)?.focus();
  }, [state.stepIndex]);
  const step = INTRO_STEPS[state.stepIndex];
  // An index outside the list, such as -1 or the list's length, finds no entry and draws nothing.
  if (!step) return null;
  return (
    <SetupFrame aside="intro">
      <div className="introWalkthrough">
        <header>
          <span className="introBrand">
            <BrandMark size={28} />
            <Wordmark />
          </span>
          <Button
            variant="ghost"
            aria-label="Skip intro and get started"
            className={vm.isLastStep ? 'setupWithdrawn' : ''}
            onClick={actions.skip}
          >
            Skip intro
          </Button>
        </header>
        <section aria-live="polite">
          <p className="kvVisuallyHidden">
            Step {vm.stepNumber} of {vm.stepCount}.
          </p>
          <div key={step.id} className="introStep" data-direction={state.direction}>
            <span className="introIcon">
              <Icon name={step.icon} size={34} />
            </span>
            <p className="setupEyebrow">{step.eyebrow}</p>
            <h1>{step.title}</h1>
            <p className="setupLead">{step.body}</p>
            <ul>
              {step.points.map((point) => (
                <li key={point.icon}>
                  <Icon name={point.icon} size={20} />
                  {point.label}
                </li>
              ))}
            </ul>
            {vm.isLastStep ? <p className="introHint">{INTRO_CLOSING_HINT}</p> : null}
          </div>
        </section>
        <footer>
          <Button
            variant="ghost"
            leadingIcon="arrow_back"
            className={vm.isFirstStep ? 'setupWithdrawn' : ''}
            onClick={actions.back}
          >
            Back
          </Button>
          <span className="introDots" aria-hidden="true">
            {INTRO_STEPS.map(({ id }, index) => (
              <i
                key={id}
                data-active={index === state.stepIndex || undefined}
                data-done={index < state.stepIndex || undefined}
              />
            ))}
          </span>
          {vm.isLastStep ? (
            <Button id={GO_ON} size="lg" leadingIcon="lock" autoFocus onClick={actions.finish}>
              Create My Vault
            </Button>
          ) : (
            <Button id={GO_ON} size="lg" trailingIcon="arrow_forward" autoFocus onClick={actions.next}>
              Next
            </Button>
          )}
        </footer>
      </div>
    </SetupFrame>
  );
}

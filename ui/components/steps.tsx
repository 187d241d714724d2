import './steps.css';
import { type ReactNode, useEffect, useState } from 'react';
import { LEAVING_MS } from './use-leaving-page.ts';

export interface StepsProps<Step extends string> {
  step: Step;
  /** Draws the step that is given, which may be the former one. */
  children: (step: Step) => ReactNode;
}

/**
 * Steps that take each other's place in a page or a dialog. The former one stays for a moment, unseen: a screen reader takes
 * no notice of the focus when the button that it comes from goes at the same time, and then takes what is typed for its own commands.
 */
export function Steps<Step extends string>({ step, children }: StepsProps<Step>) {
  const [shown, setShown] = useState<readonly Step[]>([step]);
  if (shown.at(-1) !== step) setShown([...shown.filter((former) => former !== step).slice(-1), step]);
  useEffect(() => {
    if (shown.length === 1) return undefined;
    const timer = setTimeout(() => setShown([step]), LEAVING_MS);
    return () => clearTimeout(timer);
  }, [shown, step]);
  return shown.map((one) => (
    <div key={one} className="kvStep" data-leaving={one === step ? undefined : true}>
      {children(one)}
    </div>
  ));
}

import './setup.css';
import type { ComponentProps, ReactNode } from 'react';
import { SetupAside } from './setup-aside.tsx';

/** The layout of the set-up's pages: the panel at one side, what there is to do at the other. */
export function SetupFrame({
  aside,
  children,
}: {
  aside?: ComponentProps<typeof SetupAside>['variant'];
  children: ReactNode;
}) {
  return (
    <div className="setupFrame">
      <SetupAside {...(aside && { variant: aside })} />
      <main className="setupStage">{children}</main>
    </div>
  );
}

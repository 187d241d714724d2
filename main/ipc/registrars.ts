import type { Registrar } from './define-registrar.ts';
import { registerAppearanceIpc } from './register-appearance-ipc.ts';
import { registerDiagnosticsIpc } from './register-diagnostics-ipc.ts';
import { registerE2eIpc } from './register-e2e-ipc.ts';
import { registerFeatureFlagsIpc } from './register-feature-flags-ipc.ts';

/** Every area's registrar, in the order in which they run: step-up and authentication before all others. */
export const REGISTRARS: Readonly<Record<string, Registrar>> = {
  registerDiagnosticsIpc,
  registerFeatureFlagsIpc,
  registerAppearanceIpc,
  registerE2eIpc,
};

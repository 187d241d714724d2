import type { Registrar } from './define-registrar.ts';
import { registerAppearanceIpc } from './register-appearance-ipc.ts';
import { registerAuthIpc } from './register-auth-ipc.ts';
import { registerDiagnosticsIpc } from './register-diagnostics-ipc.ts';
import { registerE2eIpc } from './register-e2e-ipc.ts';
import { registerFeatureFlagsIpc } from './register-feature-flags-ipc.ts';
import { registerSettingsIpc } from './register-settings-ipc.ts';
import { registerStepUpIpc } from './register-step-up-ipc.ts';

/** Every area's registrar, in the order in which they run: step-up and authentication before all others. */
export const REGISTRARS: Readonly<Record<string, Registrar>> = {
  registerStepUpIpc,
  registerAuthIpc,
  registerDiagnosticsIpc,
  registerFeatureFlagsIpc,
  registerAppearanceIpc,
  registerSettingsIpc,
  registerE2eIpc,
};

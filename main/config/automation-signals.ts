/** Whether a machine drives this launch. Tells events apart, and switches nothing on or off. */
export function isAutomationRun(
  env: NodeJS.ProcessEnv = process.env,
  launchArguments: readonly string[] = process.argv,
): boolean {
  return (
    isUnattended(env) || launchArguments.some((argument) => argument.startsWith('--remote-debugging-port'))
  );
}

export const isUnattended = (env: NodeJS.ProcessEnv): boolean =>
  env['KORVANO_E2E'] === '1' || env['TESSEL_UNATTENDED'] === '1';

import type { Desktop, DesktopSetup } from './desktop.ts';
import { makeLinuxDesktop } from './linux/linux-desktop.ts';
import { makeMacDesktop } from './macos/macos-desktop.ts';
import { makeWindowsDesktop } from './windows/windows-desktop.ts';

export function chooseDesktop(platform: NodeJS.Platform, setup: DesktopSetup): Desktop {
  if (platform === 'darwin') return makeMacDesktop(setup);
  if (platform === 'win32') return makeWindowsDesktop(setup);
  return makeLinuxDesktop(setup);
}

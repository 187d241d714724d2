import type { Desktop, DesktopSetup } from './desktop.ts';
import { makeLinuxDesktop } from './linux/linux-desktop.ts';

type MakeDesktop = (setup: DesktopSetup) => Desktop;

const OTHERS: Partial<Record<NodeJS.Platform, MakeDesktop>> = {};

export function chooseDesktop(platform: NodeJS.Platform, setup: DesktopSetup): Desktop {
  return (OTHERS[platform] ?? makeLinuxDesktop)(setup);
}

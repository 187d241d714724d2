import type { Page } from './window.ts';

/** In the environment of this process and of those that it starts: what holds all its private folders. */
export const PRIVATE_FOLDER_VARIABLE = 'KORVANO_PRIVATE_FOLDER';

/** The running program: which launch this is, where its data lies, and how it ends. */
export interface Application {
  readonly name: string;
  readonly version: string;
  /** True for an installed application, false for one started from its source folder. */
  readonly isPackaged: boolean;
  readonly platform: NodeJS.Platform;
  /** macOS: the application's icon in the dock, where it has one of its own. */
  readonly dock?: { show(): void; hide(): void };
  readonly executablePath: string;
  readonly launchArguments: readonly string[];
  /** The folder the application is installed in (its source folder when unpackaged). */
  readonly installFolder: string;
  /** False where no display is connected: windows then exist, but nobody sees them. */
  readonly hasDisplay: boolean;
  getUserDataFolder(): string;
  /** Whether the system keeps that folder for this application, and nobody named another one. */
  readonly ownsUserDataFolder: boolean;
  /** Only before the folder is first used. */
  setUserDataFolder(path: string): void;
  /**
   * A new folder that only this person can enter, in memory where the computer has such a place. It is gone with the
   * run. After a kill a process that outlives this one removes it, by the variable `PRIVATE_FOLDER_VARIABLE`; the next
   * start does otherwise.
   */
  makePrivateFolder(): string;
  /** Those that draw the windows; none while they cannot be asked. */
  readWindowProcesses(): Promise<readonly WindowProcess[]>;
  /** Whether the command line carries `--name` or `--name=value`. */
  hasSwitch(name: string): boolean;
  /** Makes this application the one that opens addresses of the scheme. */
  claimScheme(scheme: string): void;
  /**
   * Makes this the only instance over the data folder, once one that closes its window is gone. In every other state the
   * caller ends the process at once.
   */
  becomeSingleInstance(): Promise<InstanceState>;
  /** This process is about to end: whoever starts the application from now on waits until it has, and is the next one. */
  makeWay(): void;
  /** Resolves once the browser is connected and the keyring's key is read; later calls answer synchronously. */
  whenReady(): Promise<void>;
  /** Asks the application to quit: the quit handler runs first and may hold it. */
  quit(): void;
  /** Ends the process without asking anybody. */
  exit(code?: number): void;
  /** Starts the application anew once this process has ended. */
  relaunch(): void;
  on<Name extends keyof ApplicationEvents>(event: Name, listener: ApplicationEvents[Name]): void;
}

/** When another instance runs, it has either received this launch's arguments or cannot be reached. */
export type InstanceState = 'only-one' | 'handed-over' | 'out-of-reach';

export interface ApplicationEvents {
  'second-launch': (launchArguments: readonly string[]) => void;
  /** macOS: an address of a claimed scheme was opened. */
  'open-address': (address: string) => void;
  /** macOS: the person clicked the application's icon. */
  activate: () => void;
  'all-windows-closed': () => void;
  /** A quit was asked for; `hold` keeps the process alive until it calls `exit`. */
  'before-quit': (event: { hold(): void }) => void;
  'page-gone': (page: Page, details: ProcessGone) => void;
  'child-process-gone': (details: ProcessGone & { type: string }) => void;
}

export interface WindowProcess {
  readonly pid: number;
  /** Processor time since it started. */
  readonly cpuSeconds: number;
}

export interface ProcessGone {
  reason: string;
  exitCode: number;
}

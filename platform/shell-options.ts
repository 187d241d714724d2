/** `unknown` where the drive has no locks to tell by. */
export type FileLockState = 'taken' | 'held-by-another' | 'unknown';

/** What the application tells the shell when it makes it. */
export interface ShellOptions {
  name: string;
  version: string;
  isPackaged: boolean;
  /** The folder the application is installed in (its source folder when unpackaged). */
  installFolder: string;
  /** The application's mark, by which the desktop's menus and task bar show it. */
  iconPath?: string | undefined;
  /**
   * The bridge script: the JavaScript text of a function that takes a `BridgePort` and returns the one global object
   * of the page, `korvano`. It runs in every load of a window's page before any of the page's own code.
   */
  bridgeScript: string;
  /** Takes the system's lock on a file, which it makes, until this process ends. Asked again, it still has it. */
  takeFileLock(path: string): FileLockState;
  /** Replaces a small file in one step that survives a power cut, or throws with the old one as it was. */
  replaceFile: (path: string, content: string) => void;
  /** What follows the program on its command line; this process's own unless told. */
  launchArguments?: readonly string[];
  /** This process's own unless told. */
  environment?: NodeJS.ProcessEnv;
  /** Keys of the page's local storage that outlive a run. Everything else in it is forgotten. */
  storedPageKeys?: readonly string[];
  /** Tests drive this run: they may join its pages, answer its dialogs and find its downloads in the data folder. */
  automation?: boolean;
}

import { execFileSync } from 'node:child_process';
import { chmodSync, existsSync, mkdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import type {
  BridgeRegistration,
  ExtensionIds,
  RegistrationProblem,
} from '@korvano/shared/bridge/autofill.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { resolveUnpacked } from '../../config/resolve-unpacked.ts';
import { regPath } from '../../config/system-tools.ts';
import { hasExtensionIds, readExtensionIds } from './extension-ids.ts';

/** The name under which extensions ask their browser for the application. */
export const HOST_NAME = 'app.korvano.browser_bridge';
/** Below the folder in which the application is installed. */
const HOST_SCRIPT = 'dist/main/native-host.mjs';

const UNIX_WRAPPER = 'browser-bridge-host.sh';
const WINDOWS_WRAPPER = 'browser-bridge-host.bat';

/** Below "Library/Application Support" of the person's home folder. */
const MAC_CHROMIUM_FOLDERS = ['Google/Chrome', 'Microsoft Edge', 'BraveSoftware/Brave-Browser'];
const MAC_FIREFOX_FOLDER = 'Mozilla';

const REGISTRY_KEYS = ['Google\\Chrome', 'Microsoft\\Edge', 'BraveSoftware\\Brave-Browser'].map(
  (browser) => `HKCU\\Software\\${browser}\\NativeMessagingHosts\\${HOST_NAME}`,
);

type Paths = Pick<AppPaths, 'rootDir' | 'configDir' | 'browserBridgeSocketPath' | 'browserBridgeTokenPath'>;

export interface RegistrationOptions {
  readonly appPaths: Paths;
  readonly platform: NodeJS.Platform;
  /** Runs the application's scripts. */
  readonly execPath: string;
  readonly installFolder: string;
  readonly homeFolder?: string;
  /** The system's registry tool. Throws when it fails. */
  readonly runRegistryTool?: (args: readonly string[]) => unknown;
}

export interface Unregistration {
  /** The files and keys that were taken off. */
  readonly removed: readonly string[];
  readonly failed: readonly { readonly target: string; readonly reason: string }[];
}

/**
 * Tells the browsers of this computer how to start the program that connects an extension with the application. What this
 * writes outlasts the application, until it is taken off.
 */
export class NativeHostRegistration {
  readonly #options: Required<RegistrationOptions>;

  constructor(options: RegistrationOptions) {
    this.#options = { homeFolder: homedir(), runRegistryTool, ...options };
  }

  /** Whether the browsers have been told, by this run or an earlier one. */
  get isRegistered(): boolean {
    return existsSync(this.wrapperPath);
  }

  get wrapperPath(): string {
    const { appPaths, platform } = this.#options;
    return join(appPaths.rootDir, platform === 'win32' ? WINDOWS_WRAPPER : UNIX_WRAPPER);
  }

  /**
   * Writes everything anew, since only the running application knows where it lies. Nothing without an allowed extension.
   * Throws when the wrapper can't be written; a browser that can't be told is logged.
   */
  register(): void {
    const { appPaths, platform } = this.#options;
    const ids = readExtensionIds(appPaths);
    if (!hasExtensionIds(ids)) return;
    this.#writeWrapper();
    if (platform === 'win32') this.#registerOnWindows(ids);
    if (platform === 'darwin') this.#registerOnMac(ids);
  }

  /** Never throws. What is not there is neither removed nor failed. */
  unregister(): Unregistration {
    const { appPaths, platform } = this.#options;
    const removed: string[] = [];
    const failed: { target: string; reason: string }[] = [];
    const attempt = (target: string, remove: () => boolean): void => {
      try {
        if (remove()) removed.push(target);
      } catch (error) {
        failed.push({ target, reason: (error as Error)?.message || 'unknown' });
      }
    };
    // First the program: a manifest that stays behind then names nothing.
    const files = [UNIX_WRAPPER, WINDOWS_WRAPPER].map((name) => join(appPaths.rootDir, name));
    if (platform === 'win32') files.push(this.#windowsManifest);
    if (platform === 'darwin') files.push(...this.#macManifests, this.#firefoxManifest);
    for (const file of files) attempt(file, () => removeFile(file));
    for (const key of platform === 'win32' ? REGISTRY_KEYS : [])
      attempt(key, () => {
        if (!this.#hasKey(key)) return false;
        this.#options.runRegistryTool(['delete', key, '/f']);
        return true;
      });
    return { removed, failed };
  }

  /** What stands between the extension and the application. */
  check(): BridgeRegistration {
    const { platform, appPaths } = this.#options;
    const { wrapperPath, hostScriptPath } = this;
    const browsers = this.#browsers();
    const isKnownPlatform = platform === 'win32' || platform === 'darwin';
    const wrapper = statSync(wrapperPath, { throwIfNoEntry: false });
    const findings: Readonly<Record<RegistrationProblem, boolean>> = {
      no_extension_ids: !hasExtensionIds(readExtensionIds(appPaths)),
      host_script_missing: !existsSync(hostScriptPath),
      host_script_in_asar: /[\\/]app\.asar[\\/]/.test(hostScriptPath),
      wrapper_missing: !wrapper,
      wrapper_not_executable: platform !== 'win32' && wrapper !== undefined && (wrapper.mode & 0o111) === 0,
      platform_unsupported: !isKnownPlatform,
      no_browser_registered: isKnownPlatform && !browsers.some(({ registered }) => registered),
    };
    const problems = (Object.keys(findings) as RegistrationProblem[]).filter((problem) => findings[problem]);
    return { healthy: problems.length === 0, problems, browsers, hostScriptPath, wrapperPath };
  }

  get hostScriptPath(): string {
    return resolveUnpacked(join(this.#options.installFolder, HOST_SCRIPT));
  }

  #browsers(): BridgeRegistration['browsers'] {
    const { platform } = this.#options;
    if (platform === 'win32')
      return REGISTRY_KEYS.map((key) => ({
        browser: key.split('\\')[2] ?? '',
        registered: this.#hasKey(key, ['/ve']),
      }));
    if (platform !== 'darwin') return [];
    return this.#macManifests.map((manifest) => ({
      browser: basename(dirname(dirname(manifest))),
      registered: existsSync(manifest),
    }));
  }

  #writeWrapper(): void {
    const { appPaths, execPath, platform } = this.#options;
    const variables = {
      KORVANO_BRIDGE_SOCKET: appPaths.browserBridgeSocketPath,
      KORVANO_BRIDGE_TOKEN: appPaths.browserBridgeTokenPath,
      KORVANO_APP_PATH: execPath,
    };
    const program = [execPath, this.hostScriptPath] as const;
    const script =
      platform === 'win32' ? windowsWrapper(variables, program) : unixWrapper(variables, program);
    writeFileSync(this.wrapperPath, script, { mode: 0o755 });
    // An earlier file keeps its own rights.
    if (platform !== 'win32') chmodSync(this.wrapperPath, 0o755);
  }

  #registerOnWindows({ chromium }: ExtensionIds): void {
    writeManifest(this.#windowsManifest, this.#chromiumManifestOf(chromium));
    for (const key of REGISTRY_KEYS)
      try {
        const value = ['/ve', '/t', 'REG_SZ', '/d', this.#windowsManifest, '/f'];
        this.#options.runRegistryTool(['add', key, ...value]);
      } catch (error) {
        console.warn('[native-host-registration] reg add failed for', key, (error as Error).message);
      }
  }

  /** A family of browsers that no extension is left for loses its manifests. */
  #registerOnMac({ chromium, firefox }: ExtensionIds): void {
    const put = (file: string, ids: readonly string[], manifest: object): void => {
      try {
        if (ids.length > 0) writeManifest(file, manifest);
        else removeFile(file);
      } catch (error) {
        const { message } = error as Error;
        console.warn('[native-host-registration] Could not register for', dirname(file), message);
      }
    };
    for (const file of this.#macManifests) put(file, chromium, this.#chromiumManifestOf(chromium));
    put(this.#firefoxManifest, firefox, { ...this.#manifest, allowed_extensions: firefox });
  }

  #chromiumManifestOf(ids: readonly string[]): object {
    return { ...this.#manifest, allowed_origins: ids.map(originOf) };
  }

  get #manifest() {
    return {
      name: HOST_NAME,
      description: 'Korvano browser bridge',
      path: this.wrapperPath,
      type: 'stdio',
    };
  }

  get #windowsManifest(): string {
    return join(this.#options.appPaths.configDir, `${HOST_NAME}.json`);
  }

  get #macManifests(): string[] {
    return MAC_CHROMIUM_FOLDERS.map((folder) => this.#macManifestIn(folder));
  }

  get #firefoxManifest(): string {
    return this.#macManifestIn(MAC_FIREFOX_FOLDER);
  }

  #macManifestIn(folder: string): string {
    const support = join(this.#options.homeFolder, 'Library/Application Support');
    return join(support, folder, 'NativeMessagingHosts', `${HOST_NAME}.json`);
  }

  #hasKey(key: string, value: readonly string[] = []): boolean {
    try {
      this.#options.runRegistryTool(['query', key, ...value]);
      return true;
    } catch {
      return false;
    }
  }
}

/** How an extension's browser names it to the program that it starts. */
export const originOf = (extensionId: string): string => `chrome-extension://${extensionId}/`;

type Program = readonly [executable: string, script: string];

/** Nothing in single quotes means anything to the shell. */
export function unixWrapper(variables: Readonly<Record<string, string>>, program: Program): string {
  const quote = (value: string) => `'${value.replaceAll("'", "'\\''")}'`;
  const assignments = Object.entries(variables).map(([name, value]) => `${name}=${quote(value)}`);
  return `#!/bin/sh\nexec env ${[...assignments, ...program.map(quote)].join(' ')} "$@"\n`;
}

/** Read in the code page of the person's country, a path with an umlaut would be another one. */
const READ_AS_UTF8 = '"%SystemRoot%\\System32\\chcp.com" 65001 >nul';

export function windowsWrapper(variables: Readonly<Record<string, string>>, program: Program): string {
  const literal = (value: string) => value.replaceAll('%', '%%');
  const assignments = Object.entries(variables).map(([name, value]) => `set "${name}=${literal(value)}"`);
  const call = `${program.map((path) => `"${literal(path)}"`).join(' ')} %*`;
  return ['@echo off', READ_AS_UTF8, ...assignments, call, ''].join('\r\n');
}

function writeManifest(path: string, manifest: object): void {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, JSON.stringify(manifest, null, 2));
}

function removeFile(path: string): boolean {
  if (!existsSync(path)) return false;
  rmSync(path);
  return true;
}

const runRegistryTool = (args: readonly string[]) =>
  execFileSync(regPath(), args, { stdio: 'pipe', windowsHide: true });

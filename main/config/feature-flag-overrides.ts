import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FeatureFlagOverrides } from '@korvano/shared/bridge/feature-flags.ts';
import { isRecord } from '@korvano/shared/json/records.ts';
import { isDeveloperBuild } from './dev-build.ts';
import { runningApplication } from './running-application.ts';

const NONE: FeatureFlagOverrides = Object.freeze({});

let memo: FeatureFlagOverrides | undefined;

/** The developer's stored switches; none in a released build. Read once, then kept for the process. */
export function loadFeatureFlagOverrides(): FeatureFlagOverrides {
  memo ??= readOverrides(overridesFile());
  return memo;
}

export function getFeatureFlagOverride(name: string): boolean | undefined {
  const overrides = loadFeatureFlagOverrides();
  return Object.hasOwn(overrides, name) ? overrides[name] : undefined;
}

/**
 * Stores each value by its truth; a null or absent value removes its key. Returns all overrides after the change.
 * Throws when the file cannot be written; the change then holds for this run.
 */
export function setFeatureFlagOverrides(
  partial: Readonly<Record<string, unknown>> = {},
): FeatureFlagOverrides {
  const next = new Map(Object.entries(loadFeatureFlagOverrides()));
  for (const [name, value] of Object.entries(partial)) {
    if (value === null || value === undefined) next.delete(name);
    else next.set(name, Boolean(value));
  }
  memo = Object.fromEntries(next);
  const file = overridesFile();
  if (file) writeFileSync(file, JSON.stringify(memo, null, 2));
  return memo;
}

export function clearFeatureFlagOverrides(): FeatureFlagOverrides {
  memo = NONE;
  const file = overridesFile();
  if (file) rmSync(file, { force: true });
  return memo;
}

/** Makes the next read go to the file again. */
export function resetFeatureFlagOverridesCache(): void {
  memo = undefined;
}

function overridesFile(): string | undefined {
  const application = runningApplication();
  if (!application || !isDeveloperBuild(application)) return undefined;
  return join(application.getUserDataFolder(), 'feature-flag-overrides.json');
}

function readOverrides(file: string | undefined): FeatureFlagOverrides {
  if (!file) return NONE;
  try {
    const stored: unknown = JSON.parse(readFileSync(file, 'utf8'));
    if (!isRecord(stored)) return NONE;
    return Object.fromEntries(Object.entries(stored).map(([name, value]) => [name, Boolean(value)]));
  } catch {
    return NONE;
  }
}

import { isAbsolute } from 'node:path';

// Checks of what the page sends, made before any service sees it. Each returns the value unchanged or throws a plain
// sentence that begins with the label.

const isFilledText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== '';

export function assertNonEmptyString(value: unknown, label: string): string {
  if (!isFilledText(value)) throw new Error(`${label} must be a non-empty string.`);
  return value;
}

export function assertStringArray(value: unknown, label: string, { allowEmpty = false } = {}): string[] {
  if (!Array.isArray(value)) throw new Error(`${label} must be an array.`);
  if (value.length === 0 && !allowEmpty) throw new Error(`${label} must not be empty.`);
  if (!value.every(isFilledText)) throw new Error(`${label} must only contain non-empty strings.`);
  return value;
}

export function assertSafeAbsolutePath(value: unknown, label: string): string {
  const path = assertNonEmptyString(value, label);
  if (path.includes('\0')) throw new Error(`${label} contains an invalid character.`);
  if (!isAbsolute(path)) throw new Error(`${label} must be an absolute path.`);
  return path;
}

export function assertSafeAbsolutePathArray(value: unknown, label: string): string[] {
  const paths = assertStringArray(value, label);
  for (const path of paths) assertSafeAbsolutePath(path, label);
  return paths;
}

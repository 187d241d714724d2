import type { ReleaseFile, UpdateInfo } from './update-client.ts';

const LINE = /^(\s*)(- )?(\w+):\s*(.*)$/;

/** Reads the feed's plain lines. What is written in any other way counts as absent, and the release is then refused. */
export function parseFeed(text: string): UpdateInfo {
  const facts: Record<string, string> = {};
  const files: Record<string, string>[] = [];
  let isInFiles = false;
  for (const line of text.split(/\r?\n/)) {
    const [, indent = '', dash, key = '', written = ''] = LINE.exec(line) ?? [];
    if (!key) continue;
    const value = unquoted(written);
    if (!indent && !dash) {
      isInFiles = key === 'files';
      facts[key] = value;
    } else if (isInFiles) {
      if (dash) files.push({});
      const file = files.at(-1);
      if (file) file[key] = value;
    }
  }
  const { version = '', path = '', sha512 = '', minimumSystemVersion, graceHours, stagedPercent } = facts;
  const listed: ReleaseFile[] = files.map((file) => ({
    url: file['url'] ?? '',
    sha512: file['sha512'] ?? '',
    size: Number(file['size']) || null,
  }));
  return {
    version,
    files: listed.length > 0 || !path ? listed : [{ url: path, sha512, size: null }],
    ...(minimumSystemVersion && { minimumSystemVersion }),
    ...(graceHours !== undefined && { graceHours }),
    ...(stagedPercent && { stagedPercent: Number(stagedPercent) || 0 }),
  };
}

const unquoted = (value: string): string => /^(['"])(.*)\1$/.exec(value.trim())?.[2] ?? value.trim();

import { fileURLToPath } from 'node:url';
import { start } from './bootstrap/start.ts';

/** The entry of an unpackaged run, from the source folder; no package contains it. */
await start({ isPackaged: false, installFolder: fileURLToPath(new URL('../..', import.meta.url)) });

import { fileURLToPath } from 'node:url';
import { start } from './bootstrap/start.ts';

/** The entry of an installed application; this file is built to dist/main/main.js. */
await start({ isPackaged: true, installFolder: fileURLToPath(new URL('../..', import.meta.url)) });

import { readFileSync, writeSync } from 'node:fs';
import { EncryptedPages } from './damage/encrypted-pages.ts';

// A process of its own, started for each image by `readDatabaseImage`: the key comes in, and the pages go out; at last, by a way of
// their own, the places that the disk refused.

const INPUT = 0;
const OUTPUT = 1;
const REFUSED = 3;

const pages = new EncryptedPages(String(process.argv[2]), readFileSync(INPUT));
for (const page of pages.contents())
  for (let written = 0; written < page.length; ) written += writeSync(OUTPUT, page, written);
writeSync(REFUSED, JSON.stringify(pages.refused));

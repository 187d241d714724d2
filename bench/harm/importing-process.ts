import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { HarmedVault, PASSWORD } from './harmed-vault.ts';

// Imports the files of the folder's `new`, one after the other, and says the id of each that is in the vault.

const [folder = ''] = process.argv.slice(2);
const vault = new HarmedVault(folder);
await vault.auth.unlock(PASSWORD);
process.stdout.write('open\n');
for (const name of readdirSync(join(folder, 'new'))) {
  const { imported } = await vault.service.importService.importFiles([join(folder, 'new', name)]);
  for (const { id } of imported) process.stdout.write(`${id}\n`);
}

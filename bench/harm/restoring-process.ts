import { HarmedVault, PASSWORD } from './harmed-vault.ts';

// Restores the backup over the vault in the folder, and says when it begins.

const [folder = '', backupPath = ''] = process.argv.slice(2);
const vault = new HarmedVault(folder);
await vault.auth.unlock(PASSWORD);
process.stdout.write('open\n');
await vault.restore(backupPath);

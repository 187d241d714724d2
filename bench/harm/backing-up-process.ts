import { HarmedVault, PASSWORD } from './harmed-vault.ts';

// Backs the vault in the folder up to the drive, and says when it begins.

const [folder = '', drive = ''] = process.argv.slice(2);
const vault = new HarmedVault(folder);
await vault.auth.unlock(PASSWORD);
process.stdout.write('open\n');
await vault.backups.createBackup(drive);
vault.close();

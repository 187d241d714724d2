import { join } from 'node:path';
import { takeFileLock } from '@korvano/main/store/db/file-lock.ts';
import { becomeSingleInstance } from '@korvano/platform/chromium/desktop/single-instance.ts';

// Starts over a data folder as the application does, says what it has become, and stays when it is the only one.

const [dataFolder = '', runtimeFolder = ''] = process.argv.slice(2);
const state = await becomeSingleInstance({
  dataFolder,
  runtimeFolder,
  launchArguments: [],
  takeLock: () => takeFileLock(join(dataFolder, 'instance.lock')),
  serve: async () => true,
});
process.stdout.write(state);
if (state === 'only-one') setInterval(() => {}, 1000);

// npm start: makes the clone ready, builds what has changed and starts the application as it is installed.
import { buildWhenChanged } from './build.mjs';
import { endWithNpm } from './end-with-npm.mjs';
import { prepare } from './prepare.mjs';
import { runApplication } from './run-application.mjs';

if (!prepare({ orAsBefore: true }) || !buildWhenChanged({ orAsBefore: true }))
  console.error('Korvano starts as it was before the update.');
endWithNpm();
runApplication('dist/main/main.js');

/*
 * Hands the maker of the snapshot tasks, uncalled, to answerTasks.
 */
import { answerTasks } from '../../workers/answer-tasks.ts';
import { createSnapshotTasks } from './snapshot-tasks.ts';

answerTasks(createSnapshotTasks);

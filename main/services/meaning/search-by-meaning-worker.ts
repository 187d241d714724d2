/*
 * Passes createMeaningTasks itself, uncalled, to answerTasks as soon as the module loads.
 */
import { answerTasks } from '../../workers/answer-tasks.ts';
import { createMeaningTasks } from './meaning-tasks.ts';

answerTasks(createMeaningTasks);

import { answerTasks } from '../../workers/answer-tasks.ts';
import { createSearchTasks } from './search-tasks.ts';

answerTasks(createSearchTasks);

import { answerTasks } from '../../../workers/answer-tasks.ts';
import { createFeedTasks } from './document-feed-tasks.ts';

answerTasks(createFeedTasks);

import { expect, test } from 'vitest';
import { ProcessingJobRepository } from './processing-job-repository.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';
import { insertDocument } from './testing/test-vault.ts';

test('a job counts its runs until it fails or ends, and survives being cut short', () => {
  const { db } = openEncryptedTestVault();
  const jobs = new ProcessingJobRepository(db);
  insertDocument(db, 'a');
  insertDocument(db, 'b');
  jobs.enqueueProcessingJob('a', ' ');
  jobs.enqueueProcessingJob('b', '.pdf');
  const first = jobs.getProcessingJob('a');
  expect(first).toMatchObject({ extension: '.bin', status: 'queued', attempts: 0, lastError: null });

  for (let run = 0; run < 2; run++) jobs.markProcessingJobStarted('a');
  expect(jobs.listPendingProcessingJobs().map(({ documentId }) => documentId)).toEqual(['a', 'b']);
  jobs.enqueueProcessingJob('a', '.pdf');
  expect(jobs.getProcessingJob('a')).toMatchObject({
    status: 'queued',
    attempts: 2,
    createdAt: first?.createdAt,
  });
  expect(() => jobs.retryFailedProcessingJob('a')).toThrow('Only failed jobs can be retried.');
  expect(() => jobs.retryFailedProcessingJob('c')).toThrow('Failed processing job not found.');

  jobs.markProcessingJobFailed('a', 'The file is damaged.');
  jobs.markProcessingJobFailed('b');
  expect([jobs.getPendingProcessingJobCount(), jobs.getFailedProcessingJobCount()]).toEqual([0, 2]);
  db.run("UPDATE documents SET deleted_at = '2026-01-03' WHERE id = 'b'");
  expect(jobs.listFailedProcessingJobs()).toMatchObject([
    { documentId: 'a', attempts: 2, lastError: 'The file is damaged.' },
  ]);
  expect([jobs.getFailedProcessingJobCount(), jobs.getProcessingJob('b')?.status]).toEqual([1, 'failed']);

  jobs.retryFailedProcessingJob('a');
  expect(jobs.getProcessingJob('a')).toMatchObject({ status: 'queued', attempts: 0, lastError: null });
  jobs.completeProcessingJob('a');
  expect(jobs.getProcessingJob('a')).toBeUndefined();
});

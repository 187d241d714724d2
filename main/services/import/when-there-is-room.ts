import { isDiskFull } from '../../domain/disk-refusal.ts';

const ASK_AGAIN_MS = 5_000;

/**
 * Does the work, and does it again as long as only a full disk stands in its way, or what else `isWaitedFor` names, which `onWait` is
 * told. It has to fail by itself once nobody waits for it any more.
 */
export async function whenThereIsRoom<Result>(
  work: () => Promise<Result>,
  onWait: () => void = () => {},
  isWaitedFor: (error: unknown) => boolean = isDiskFull,
): Promise<Result> {
  for (;;) {
    try {
      return await work();
    } catch (error) {
      if (!isWaitedFor(error)) throw error;
    }
    onWait();
    await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_MS).unref());
  }
}

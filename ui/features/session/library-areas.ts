import { getBridge } from '../../api/bridge.ts';

export interface UpcomingRenewal {
  readonly id: string;
  readonly originalName: string;
  readonly expiryDate: string | null;
}

/** What the screens ask of areas that a build may lack. */
export interface LaterAreas {
  readonly reminders?: {
    listUpcoming(windowDays: number, limit: number): Promise<readonly UpcomingRenewal[]>;
    ack(documentId: string): Promise<unknown>;
    snooze(documentId: string, days: number): Promise<unknown>;
  };
  readonly pairing?: {
    /** An invitation that no phone has accepted yet has no `activated_at`. */
    listDevices(): Promise<{ readonly devices: readonly { readonly activated_at: string | null }[] }>;
  };
}

export function libraryAreas(): LaterAreas {
  return getBridge() as LaterAreas;
}

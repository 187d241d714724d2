import { getBridge } from '../../api/bridge.ts';

/** What the screens ask of areas that a build may lack. */
export interface LaterAreas {
  readonly pairing?: {
    /** An invitation that no phone has accepted yet has no `activated_at`. */
    listDevices(): Promise<{ readonly devices: readonly { readonly activated_at: string | null }[] }>;
  };
}

export function libraryAreas(): LaterAreas {
  return getBridge() as LaterAreas;
}

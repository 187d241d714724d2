/*
 * Points five clients at one local HTTP server that answers with an endless stream, and measures
 * how much each lets through before it gives up. The trials share the byte counter and the folder
 * for downloads, so they run strictly in turn. A client passes if fewer bytes than its limit were
 * handed out and nothing is left in the folder.
 */
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createAlertServiceClient } from '@korvano/main/services/email-alerts/alert-service-client.ts';
import { GoogleDriveApiClient } from '@korvano/main/services/google-drive/api-client.ts';
import { googleAddresses } from '@korvano/main/services/google-drive/google-addresses.ts';
import {
  DOWNLOAD_PATIENCE,
  downloadAsset,
} from '@korvano/main/services/local-models/files/download-asset.ts';
import { FeedUpdateClient } from '@korvano/main/services/update/feed-update-client.ts';
import type { HarmResult } from './harm-result.ts';

const PART = Buffer.alloc(2 ** 20, 'x');
const FILE_SIZE = 50 * PART.length;
/** Beyond the file: what is on its way when the line is closed. */
const MOST_SENT = 64 * PART.length;

/** Asks servers that never stop answering. */
export async function run(): Promise<HarmResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-server-'));
  let sent = 0;
  const server = createServer((_request, response) => {
    const goOn = () => {
      // Writes until the buffer is full, when write returns false, and goes on at the next drain.
      // The answer is never ended, so during a trial it is up to the client to close the
      // connection.
      do sent += PART.length;
      while (!response.destroyed && response.write(PART));
    };
    response.on('drain', goOn);
    goOn();
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const trial = async (harm: string, ask: () => Promise<unknown>, most: number): Promise<HarmResult> => {
    sent = 0;
    // A rejection is no failure here, as giving up is what a client ought to do: the bytes and the
    // folder decide.
    await ask().catch(() => {});
    // A part of a file left behind counts as harm too. For a file of 50 MiB the limit is 50 + 64 =
    // 114 MiB, for a list it is 64 MiB.
    const isHarmless = sent < most && readdirSync(folder).length === 0;
    return {
      harm,
      times: 1,
      unharmed: Number(isHarmless),
      note: `${Math.round(sent / PART.length)} MB were sent`,
    };
  };
  const asset = {
    id: 'model',
    label: 'A model',
    fileName: 'model',
    destinationPath: join(folder, 'model'),
    required: true,
    url: address,
    sha256: '0'.repeat(64),
    expectedSize: FILE_SIZE,
  };
  // Nothing keeps the controller, so no abort comes from outside and the client has to stop by
  // itself.
  const options = {
    patience: DOWNLOAD_PATIENCE,
    fetch,
    signal: new AbortController().signal,
    onProgress: () => {},
  };
  const updates = new FeedUpdateClient({
    feedUrl: address,
    baseUrl: address,
    installed: '1.0.0',
    platform: 'darwin',
    arch: 'arm64',
    systemVersion: '24.1.0',
    folder,
    lotFile: join(folder, 'update-lot.json'),
    installTool: { assertReplaceable() {}, install() {} },
    quit() {},
  });
  const release = {
    version: '2.0.0',
    files: [{ url: 'Korvano-2.0.0.zip', sha512: '', size: FILE_SIZE }],
  };
  const drive = new GoogleDriveApiClient(
    { getAccessToken: async () => '', refreshAccessToken: async () => '' },
    googleAddresses(address),
  );
  try {
    return [
      await trial(
        'an update that never ends',
        () => updates.download(release, options.signal),
        FILE_SIZE + MOST_SENT,
      ),
      await trial('a list of updates that never ends', () => updates.check({}), MOST_SENT),
      await trial('a list of Google Drive that never ends', () => drive.getUserProfile(), MOST_SENT),
      await trial('a model file that never ends', () => downloadAsset(asset, options), FILE_SIZE + MOST_SENT),
      await trial(
        'an alert service that never stops',
        () => createAlertServiceClient(address)('/', {}),
        MOST_SENT,
      ),
    ];
  } finally {
    // Closing the server alone would leave an answer that is still flowing open.
    server.closeAllConnections();
    server.close();
    rmSync(folder, { recursive: true, force: true });
  }
}

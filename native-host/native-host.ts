import { readFileSync } from 'node:fs';
import { connect, type Socket } from 'node:net';
import { FrameLines } from '@korvano/vault-core/bridge/frame-lines.ts';
import { callerOriginOf, MessageReader, toMessage } from './native-messages.ts';

/**
 * The program that a browser starts when the extension asks for Korvano. It passes each message on to the running
 * application and back, understands none of them, and ends with either side.
 */

/** What the extension is told when there is nobody to pass its messages on to. */
const NOT_RUNNING = { type: 'error', error: 'app_not_running' };

interface TokenFile {
  readonly token: string;
  readonly endpoint: string;
}

async function run(): Promise<void> {
  let bridge: Socket;
  try {
    const path = process.env['KORVANO_BRIDGE_TOKEN'] ?? '';
    const { token, endpoint } = JSON.parse(readFileSync(path, 'utf8')) as TokenFile;
    bridge = await reach(endpoint || (process.env['KORVANO_BRIDGE_SOCKET'] ?? ''));
    const callerOrigin = callerOriginOf(process.argv.slice(2));
    bridge.write(`${JSON.stringify({ type: 'auth', token, callerOrigin })}\n`);
  } catch {
    await send(toMessage(JSON.stringify(NOT_RUNNING)));
    return;
  }
  await Promise.race([passToBridge(bridge), passToBrowser(bridge)]).catch(() => {});
}

function reach(endpoint: string): Promise<Socket> {
  return new Promise((resolve, reject) => {
    const socket = connect(endpoint);
    socket.once('connect', () => resolve(socket)).once('error', reject);
  });
}

async function passToBridge(bridge: Socket): Promise<void> {
  const reader = new MessageReader();
  // What holds a line break as text has it escaped: in JSON it can only be a blank.
  for await (const chunk of process.stdin)
    for (const message of reader.take(chunk))
      await new Promise((written) => bridge.write(`${message.replace(/[\r\n]/g, ' ')}\n`, written));
}

async function passToBrowser(bridge: Socket): Promise<void> {
  const lines = new FrameLines();
  for await (const chunk of bridge) for (const line of lines.take(chunk)) await send(toMessage(line));
}

const send = (message: Uint8Array) => new Promise((written) => process.stdout.write(message, written));

void run().finally(() => process.exit());

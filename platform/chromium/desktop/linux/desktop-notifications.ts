import { connect, type Socket } from 'node:net';
import type { SystemNotification, SystemNotifications } from '../../../notifications.ts';
import type { LaunchedProgram } from '../desktop.ts';
import {
  type Heard,
  list,
  number,
  packCall,
  readMessage,
  struct,
  text,
  types,
  type Value,
} from './bus-message.ts';

const BUS = 'org.freedesktop.DBus';
const SERVICE = 'org.freedesktop.Notifications';
/** What the desktop calls a click on the notification itself. */
const CLICK = 'default';
const AS_LONG_AS_USUAL = 0xffffffff;

/** Asked of the desktop itself, which shows them under the application's name. A browser's have the browser's. */
export class DesktopNotifications implements SystemNotifications {
  readonly #busPath: string;
  readonly #program: Pick<LaunchedProgram, 'name' | 'windowClass'>;
  /** For what the desktop refuses. */
  readonly #ofBrowser: SystemNotifications;
  /** By the number of the call. */
  readonly #asked = new Map<number, SystemNotification>();
  /** By the desktop's number. */
  readonly #shown = new Map<number, SystemNotification>();
  #bus: Socket | undefined;
  #calls = 0;

  constructor(
    busPath: string,
    program: Pick<LaunchedProgram, 'name' | 'windowClass'>,
    ofBrowser: SystemNotifications,
  ) {
    this.#busPath = busPath;
    this.#program = program;
    this.#ofBrowser = ofBrowser;
  }

  isSupported(): boolean {
    return this.#ofBrowser.isSupported();
  }

  show(notification: SystemNotification): void {
    this.#bus ??= this.#connect();
    const { title, body, iconPath = '', silent = false } = notification;
    const { name, windowClass } = this.#program;
    const call = this.#call(SERVICE, 'Notify', 'susssasa{sv}i', [
      text(name),
      number(0),
      text(iconPath),
      text(title),
      text(escapeMarkup(body)),
      ...list(text(CLICK), text('Open')),
      ...list(
        // The menu entry, by which the desktop knows what the person wants of this program's notifications.
        struct(text('desktop-entry'), types('s'), text(windowClass)),
        struct(text('suppress-sound'), types('b'), number(Number(silent))),
      ),
      number(AS_LONG_AS_USUAL),
    ]);
    this.#asked.set(call, notification);
  }

  #call(service: string, member: string, typesOfValues = '', values: readonly Value[] = []): number {
    this.#calls += 1;
    this.#bus?.write(packCall(this.#calls, service, member, typesOfValues, values));
    return this.#calls;
  }

  #connect(): Socket {
    const bus = connect(this.#busPath);
    this.#bus = bus;
    const person = Buffer.from(String(process.getuid?.())).toString('hex');
    bus.write(`\0AUTH EXTERNAL ${person}\r\nBEGIN\r\n`);
    this.#call(BUS, 'Hello');
    this.#call(BUS, 'AddMatch', 's', [text(`type='signal',interface='${SERVICE}'`)]);

    let rest = Buffer.alloc(0);
    let isGreeted = false;
    bus.on('data', (data) => {
      rest = Buffer.concat([rest, data]);
      if (!isGreeted) {
        isGreeted = rest.includes('\n');
        if (!isGreeted) return;
        rest = rest.subarray(rest.indexOf('\n') + 1);
      }
      for (let heard = readMessage(rest); heard; heard = readMessage(rest)) {
        rest = rest.subarray(heard.length);
        this.#receive(heard);
      }
    });
    bus.on('error', () => {});
    bus.on('close', () => {
      this.#bus = undefined;
      this.#shown.clear();
      for (const call of this.#asked.keys()) this.#leaveToBrowser(call);
    });
    return bus.unref();
  }

  #receive({ isError, replyTo, member, number: id }: Heard): void {
    if (isError) return this.#leaveToBrowser(replyTo);
    const asked = this.#asked.get(replyTo);
    if (asked) {
      this.#asked.delete(replyTo);
      this.#shown.set(id, asked);
      asked.onShow?.();
    }
    if (member === 'ActionInvoked') this.#shown.get(id)?.onClick();
    if (member === 'NotificationClosed') this.#shown.delete(id);
  }

  #leaveToBrowser(call: number): void {
    const notification = this.#asked.get(call);
    this.#asked.delete(call);
    if (notification) this.#ofBrowser.show(notification);
  }
}

/** The desktop reads marks in the text. */
const escapeMarkup = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

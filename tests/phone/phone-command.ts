import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { Phone } from './phone.ts';
import { readPicture } from './scan-code.ts';

const PAIRING = '.cache/phone.json';

export async function runPhoneCommand([first = '', second = '', body]: readonly string[]): Promise<void> {
  if (first === 'scan') return scan(second);
  if (!existsSync(PAIRING)) throw new Error('Scan a code first: npm run phone -- scan CODE');
  const phone = new Phone(readFileSync(PAIRING, 'utf8'));
  await phone.setClock();
  await phone.handshake();
  await phone.openSession();
  const { json, status } = await phone.call(first, second, body ? JSON.parse(body) : undefined);
  console.log(status, JSON.stringify(json, null, 2));
}

async function scan(code: string): Promise<void> {
  const text = existsSync(code) ? await readPicture(code) : code;
  const phone = new Phone(text);
  await phone.setClock();
  const { json } = await phone.hello('Test phone');
  console.log(json, 'Press Allow in the window.');
  await phone.waitForAllow();
  console.log((await phone.handshake()).json);
  writeFileSync(PAIRING, text);
}

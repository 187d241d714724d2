import { personLocale } from '../../api/person-locale.ts';

const MINUTES = Array.from({ length: 24 * 60 }, (_, minute) =>
  new Date(minute * 60_000).toISOString().slice(11, 16),
);
/** "20:30", "20.30", "2030", "20h30", "20:30 Uhr", "8:30 pm", "8 p. m." */
const FIGURES = /^(\d{1,2})\s?[:.,h]?\s?(\d{2})?(?:\s?(?:uhr|h|([ap])\.?\s?m?\.?))?$/;

/** A time of day as it is stored, "20:30", as the person writes it: "20:30", "8:30 PM". What is none stays as it is. */
export function writeTime(stored: string): string {
  if (!MINUTES.includes(stored)) return stored;
  const format = new Intl.DateTimeFormat(personLocale(), {
    timeStyle: 'short',
    timeZone: 'UTC',
    numberingSystem: 'latn',
  });
  return format.format(new Date(`1970-01-01T${stored}Z`)).replace(/\s/g, ' ');
}

/** The time that the person wrote, by either clock, as it is stored; undefined for what is none. */
export function readTime(written: string): string | undefined {
  const text = written.trim().toLowerCase();
  const [, figures, minutes = '00', half] = FIGURES.exec(text) ?? [];
  // "오후 8:30", "晚上8:30". To write the whole day at each letter takes half a second.
  if (!figures)
    return MINUTES.find((time) => text.includes(time.slice(3)) && writeTime(time).toLowerCase() === text);
  const hour = Number(figures);
  if (half && (hour < 1 || hour > 12)) return undefined;
  const hours = half ? (hour % 12) + (half === 'p' ? 12 : 0) : hour;
  const stored = `${String(hours).padStart(2, '0')}:${minutes}`;
  return MINUTES.includes(stored) ? stored : undefined;
}

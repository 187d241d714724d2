/*
 * Pins which captions and search words are dropped for fitting every paper, and when they are kept
 * nonetheless.
 */
import { expect, test } from 'vitest';
import { tellingCaption, tellingWords } from './telling-captions.ts';

// A caption is emptied only if it consists wholly of listed words. "Vorname" stays because its
// "name" follows a letter.
test.each([
  ['Document Owner', ''],
  ['Owner / Subject', ''],
  ['parent_or_guardian', 'parent_or_guardian'],
  ['document_holder', ''],
  ['Statement Start Date', ''],
  ['Expiry Date', 'Expiry Date'],
  ['Premium', 'Premium'],
  ['Policy Number', 'Policy Number'],
  ['Primary Amount', 'Amount'],
  ['Vorname', 'Vorname'],
  ['所有者', '所有者'],
  ['', ''],
])('of the caption %j a search knows %j', (caption, telling) => {
  expect(tellingCaption(caption)).toBe(telling);
});

test('a person finds their own details by the captions that they gave them', () => {
  // Without the custom key, "Location" would give an empty string.
  expect(tellingCaption('Location', 'custom_metadata_location')).toBe('Location');
});

test('what can be asked of any paper is looked for only when nothing else is', () => {
  expect(tellingWords(['location', 'pune'])).toEqual(['pune']);
  expect(tellingWords(['insurance', 'providers'])).toEqual(['insurance']);
  expect(tellingWords(['location'])).toEqual(['location']);
});

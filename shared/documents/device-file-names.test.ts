import { expect, test } from 'vitest';
import { isDeviceFileName } from './device-file-names.ts';

const DEVICE = [
  'IMG_2066.jpg',
  'IMG-20260301-WA0004.jpeg',
  'PXL_20260301_101112.jpg',
  'DSC01234.JPG',
  '20260105_123456.pdf',
  'Scan 12.01.2026, 10.14.pdf',
  'scan0012.pdf',
  'CamScanner 03-01-2026 10.15.pdf',
  'Screenshot 2026-03-01 at 10.15.12.png',
  'WhatsApp Image 2026-03-01 at 10.15.12 AM.jpeg',
  'Document (3).pdf',
  '4f2a9c1e-77b0-4c2f-9d1a-0b1c2d3e4f5a.pdf',
];
const OWN = [
  'Penalty notice.pdf',
  'scan of my passport.pdf',
  '2024.pdf',
  'Photo driver licence.jpg',
  '保险单.pdf',
  '',
];

test('the names that devices give are told from those of people', () => {
  expect(DEVICE.filter((name) => !isDeviceFileName(name))).toEqual([]);
  expect(OWN.filter(isDeviceFileName)).toEqual([]);
});

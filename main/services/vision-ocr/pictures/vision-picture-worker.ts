import sharp, { type Sharp } from 'sharp';
import { watchLimits } from '../../../workers/parent-process.ts';
import type { PictureAnswer, PictureTask } from './page-pictures.ts';

// Measures, resizes, turns and cuts pictures of pages, one at a time. All but the first write a PNG.

// Only the formats of documents: others may name files and addresses that would be opened.
sharp.block({ operation: ['VipsForeignLoad'] });
sharp.unblock({
  operation: ['VipsForeignLoadJpeg', 'VipsForeignLoadPng', 'VipsForeignLoadTiff', 'VipsForeignLoadWebp'],
});

/** Packing them tighter takes longer than reading them again. */
const PNG = { compressionLevel: 2 };

watchLimits();
process.on('message', (task: PictureTask) => {
  carryOut(task).then(
    (size) => process.send?.({ size } satisfies PictureAnswer),
    () => process.send?.({ size: null } satisfies PictureAnswer),
  );
});

async function carryOut(task: PictureTask) {
  // Of a file that breaks off, as some scanners leave it, what is there is read.
  const picture = sharp(task.path, { failOn: 'none' });
  if (task.operation === 'measure') {
    const { width, height } = (await picture.metadata()).autoOrient;
    return { width, height };
  }
  const { width, height } = await change(picture.autoOrient(), task)
    .flatten({ background: 'white' })
    .toColourspace('srgb')
    .png(PNG)
    .toFile(task.output);
  return { width, height };
}

function change(picture: Sharp, task: Exclude<PictureTask, { operation: 'measure' }>): Sharp {
  switch (task.operation) {
    case 'resize':
      return picture.resize({ width: task.width, kernel: 'cubic' });
    case 'turn':
      return picture.rotate(task.degrees);
    case 'crop':
      return picture.extract(task.part);
  }
}

import { loadModule } from '../names/load-module.mjs';

const { ZERO } = await loadModule('shared/metadata/last-days/learnt-signs.ts');
/** Signs that say less than this are left out of the tables. */
const LEAST_STEPS = 16;

/** One character for each weight; the few greatest are cut. Characters that end or open something in a text are passed by. */
export function toTable(learnt, leastSteps = LEAST_STEPS) {
  const greatest = 126 - ZERO;
  const sizes = learnt
    .flatMap(({ weights }) => Array.from(weights, Math.abs))
    .sort((one, other) => one - other);
  const scale = Number((sizes[Math.floor(sizes.length * 0.998)] / greatest).toPrecision(4));
  const lines = learnt.flatMap(({ sign, weights }) => {
    const steps = Array.from(weights, (weight) =>
      Math.max(-greatest, Math.min(greatest, Math.round(weight / scale))),
    );
    if (steps.every((step) => Math.abs(step) < leastSteps)) return [];
    const characters = steps.map((step) =>
      String.fromCharCode(ZERO + step)
        .replace(/[\\`]/, 'a')
        .replace('$', '%'),
    );
    return `${sign}\t${characters.join('')}`;
  });
  return { scale, lines: lines.sort().join('\n') };
}

/** A table as the code that the application is built from. */
export const codeOfTable = (name, { scale, lines }) =>
  `export const ${name}: LearntTable = {\n  scale: ${scale},\n  lines: \`${lines.replace(/[\\`]/g, '\\$&')}\`,\n};\n`;

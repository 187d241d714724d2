import { loadModule } from '../names/load-module.mjs';

const { sharesOf } = await loadModule('shared/names/shares-of.ts');
const ROUNDS = 250;

/**
 * Learns from examples, each with its signs and its true meaning, how much every sign speaks for each meaning. Every
 * example weighs the same, however many signs it has.
 */
export function createRegression(examples, { meanings, least, shrinkage }) {
  const counts = new Map();
  for (const { signs } of examples) for (const sign of signs) counts.set(sign, (counts.get(sign) ?? 0) + 1);
  const signs = [...counts.keys()].filter((sign) => counts.get(sign) >= least);
  const places = new Map(signs.map((sign, place) => [sign, place * meanings]));
  const known = new Map(
    examples.map((example) => [example, example.signs.flatMap((sign) => places.get(sign) ?? [])]),
  );
  const size = signs.length * meanings;

  /** Steepest descent with momentum; the steps are as long as the breadth of the examples allows. */
  function descend(isUsed) {
    const used = examples.filter(isUsed);
    const step = 1 / (0.5 + shrinkage);
    let weights = new Float64Array(size);
    const ahead = new Float64Array(size);
    const gradient = new Float64Array(size);
    let momentum = 1;
    for (let round = 0; round < ROUNDS; round += 1) {
      gradient.fill(0);
      for (const example of used) {
        const own = known.get(example);
        const breadth = Math.sqrt(Math.max(1, own.length));
        for (const [meaning, share] of judge(own, ahead).entries()) {
          const fault = (share - Number(meaning === example.truth)) / breadth / used.length;
          for (const place of own) gradient[place + meaning] += fault;
        }
      }
      const next = (1 + Math.sqrt(1 + 4 * momentum * momentum)) / 2;
      const drive = (momentum - 1) / next;
      momentum = next;
      for (let place = 0; place < size; place += 1) {
        const moved = ahead[place] - step * (gradient[place] + shrinkage * ahead[place]);
        ahead[place] = moved + drive * (moved - weights[place]);
        weights[place] = moved;
      }
    }
    return weights;
  }

  function judge(own, weights) {
    const breadth = Math.sqrt(Math.max(1, own.length));
    const scores = Array.from({ length: meanings }, (_, meaning) => {
      let sum = 0;
      for (const place of own) sum += weights[place + meaning];
      return sum / breadth;
    });
    return sharesOf(scores);
  }

  return {
    learn(isUsed) {
      const weights = descend(isUsed);
      return signs.map((sign, place) => ({
        sign,
        weights: weights.subarray(place * meanings, (place + 1) * meanings),
      }));
    },
    /** Writes into each example that was not learnt from how likely its meanings are. */
    judgeOthers(learnt, isUsed) {
      const weights = Float64Array.from(learnt.flatMap((one) => [...one.weights]));
      for (const example of examples)
        if (!isUsed(example)) example.shares = judge(known.get(example), weights);
    },
  };
}

export function sharesFor(signs, weights) {
  return sharesOf(weights.map((row) => row.reduce((sum, weight, at) => sum + weight * signs[at], 0)));
}

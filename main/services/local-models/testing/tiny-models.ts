import { type GgufValue, type Tensor, writeGguf } from './write-gguf.ts';

// Models of a few kilobytes, so that the real llama.cpp runs without anybody's weights.

const one = () => 1;
const LETTERS = Array.from('abcdefghijklmnopqrstuvwxyz');

const IMAGE_TOKENS = ['<fake_token_around_image>', '<global-img>'];
const COMPLETION_SPECIALS = ['<unk>', '<s>', '<|im_start|>', '<|im_end|>', ...IMAGE_TOKENS];
const COMPLETION_WIDTH = 32;

/**
 * A language model whose next token depends on the last one alone, at random, with a leaning towards closing quotes,
 * brackets and the end: answers that follow a schema are short and valid, and say nothing.
 */
export function writeCompletionModel(path: string, seed = 1): void {
  const bytes = Array.from(
    { length: 256 },
    (_, byte) => `<0x${byte.toString(16).toUpperCase().padStart(2, '0')}>`,
  );
  const tokens = [...COMPLETION_SPECIALS, ...bytes, '▁', '\n\n'];
  const width = COMPLETION_WIDTH;
  const random = randomNumbers(seed);
  const leaning = completionLeaning(tokens.length);
  const block = (name: string, dimensions: readonly number[], at?: Tensor['at']) =>
    tensor(`blk.0.${name}.weight`, dimensions, 'f32', at);
  writeGguf(path, completionHead(tokens), [
    tensor('token_embd.weight', [width, tokens.length], 'f32', (_, column) => (column === 0 ? 1 : random())),
    tensor('output_norm.weight', [width], 'f32', one),
    tensor('output.weight', [width, tokens.length], 'f32', (row, column) =>
      column === 0 ? (leaning.get(row) ?? 0) : random() / 4,
    ),
    block('attn_norm', [width], one),
    ...['attn_q', 'attn_k', 'attn_v', 'attn_output'].map((name) => block(name, [width, width])),
    block('ffn_norm', [width], one),
    ...['ffn_gate', 'ffn_up', 'ffn_down'].map((name) => block(name, [width, width])),
  ]);
}

/** How readily each token comes: what ends an answer first, and no byte that is not printed. */
function completionLeaning(tokenCount: number): ReadonlyMap<number, number> {
  const firstByte = COMPLETION_SPECIALS.length;
  const tokenOf = (character: string) => firstByte + character.charCodeAt(0);
  const leaning = new Map([
    [COMPLETION_SPECIALS.indexOf('<|im_end|>'), 9],
    [tokenOf('"'), 8],
    [tokenOf('}'), 7],
    [tokenOf(']'), 6],
    [tokenOf(','), 5],
    [tokenCount - 1, -9],
  ]);
  for (let byte = 0; byte < 256; byte += 1) if (byte < 32 || byte > 126) leaning.set(firstByte + byte, -9);
  return leaning;
}

function completionHead(tokens: readonly string[]): Record<string, GgufValue> {
  const width = COMPLETION_WIDTH;
  return {
    'general.architecture': 'llama',
    'general.name': 'tiny random completion model',
    'llama.context_length': 8192,
    'llama.embedding_length': width,
    'llama.block_count': 1,
    'llama.feed_forward_length': width,
    'llama.attention.head_count': 1,
    'llama.attention.head_count_kv': 1,
    'llama.rope.dimension_count': width,
    'llama.attention.layer_norm_rms_epsilon': { real: 1e-5 },
    'llama.vocab_size': tokens.length,
    'tokenizer.ggml.model': 'llama',
    'tokenizer.ggml.tokens': { strings: tokens },
    'tokenizer.ggml.scores': { reals: tokens.map(() => 0) },
    'tokenizer.ggml.token_type': { integers: tokens.map(completionTokenType) },
    'tokenizer.ggml.bos_token_id': 1,
    'tokenizer.ggml.eos_token_id': 3,
    'tokenizer.ggml.unknown_token_id': 0,
    'tokenizer.ggml.add_bos_token': false,
    'tokenizer.ggml.add_space_prefix': false,
    'tokenizer.chat_template':
      "{% for m in messages %}{{ '<|im_start|>' + m['role'] + '\\n' + m['content'] + '<|im_end|>\\n' }}{% endfor %}" +
      "{% if add_generation_prompt %}{{ '<|im_start|>assistant\\n' }}{% endif %}",
  };
}

function completionTokenType(token: string, index: number): number {
  const [unknown, control, byte, normal] = [2, 3, 6, 1];
  if (index === 0) return unknown;
  if (index < COMPLETION_SPECIALS.length) return control;
  return token.startsWith('<0x') ? byte : normal;
}

/** A text's vector is the mean of its pieces' random vectors, so that texts that share words are close. */
export function writeEmbeddingModel(path: string, width = 768, seed = 1): void {
  const marks = Array.from('0123456789!"#$%&\'()*+,-./:;<=>?@[]^_`{|}~');
  const pieces = [
    ...LETTERS,
    ...marks,
    ...LETTERS.flatMap((first) => LETTERS.map((second) => first + second)),
  ];
  const specials = ['[PAD]', '[UNK]', '[CLS]', '[SEP]', '[MASK]'];
  const tokens = [...specials, ...pieces.map((piece) => `▁${piece}`), ...pieces];
  const innerWidth = 32;
  const random = randomNumbers(seed);
  const identity = (row: number, column: number) => (row === column ? 1 : 0);
  writeGguf(path, embeddingHead(tokens, specials.length, width, innerWidth), [
    tensor('token_embd.weight', [width, tokens.length], 'f16', (row) =>
      row < specials.length ? 0 : random(),
    ),
    tensor('token_embd_norm.weight', [width], 'f32', one),
    tensor('output_norm.weight', [width], 'f32', one),
    tensor('blk.0.attn_qkv.weight', [width, 3 * width], 'f16', (row, column) =>
      identity(row - 2 * width, column),
    ),
    tensor('blk.0.attn_output.weight', [width, width], 'f16', identity),
    tensor('blk.0.ffn_norm.weight', [width], 'f32', one),
    tensor('blk.0.ffn_up.weight', [width, 2 * innerWidth], 'f16'),
    tensor('blk.0.ffn_down.weight', [innerWidth, width], 'f16'),
  ]);
}

function embeddingHead(
  tokens: readonly string[],
  specialCount: number,
  width: number,
  innerWidth: number,
): Record<string, GgufValue> {
  return {
    'general.architecture': 'modern-bert',
    'general.name': 'tiny random embedding model',
    'modern-bert.context_length': 8192,
    'modern-bert.embedding_length': width,
    'modern-bert.block_count': 1,
    'modern-bert.feed_forward_length': innerWidth,
    'modern-bert.attention.head_count': width / 64,
    'modern-bert.attention.layer_norm_epsilon': { real: 1e-5 },
    'modern-bert.attention.causal': false,
    'modern-bert.pooling_type': 2,
    'modern-bert.rope.freq_base': { real: 10000 },
    'tokenizer.ggml.model': 'bert',
    'tokenizer.ggml.tokens': { strings: tokens },
    'tokenizer.ggml.token_type': {
      integers: tokens.map((_, index) => (index === 1 ? 2 : index < specialCount ? 3 : 1)),
    },
    'tokenizer.ggml.token_type_count': 1,
    'tokenizer.ggml.padding_token_id': 0,
    'tokenizer.ggml.unknown_token_id': 1,
    'tokenizer.ggml.cls_token_id': 2,
    'tokenizer.ggml.bos_token_id': 2,
    'tokenizer.ggml.seperator_token_id': 3,
    'tokenizer.ggml.eos_token_id': 3,
    'tokenizer.ggml.mask_token_id': 4,
  };
}

/** The projector of `writeCompletionModel`: every image becomes a few fixed vectors. */
export function writeProjector(path: string): void {
  const width = COMPLETION_WIDTH;
  const [imageSize, patchSize, merge] = [64, 16, 2];
  const patchCount = (imageSize / patchSize) ** 2;
  const block = (name: string, dimensions: readonly number[], at?: Tensor['at']) =>
    tensor(`v.blk.0.${name}`, dimensions, 'f32', at);
  const head: Record<string, GgufValue> = {
    'general.architecture': 'clip',
    'general.type': 'mmproj',
    'general.name': 'tiny projector',
    'general.file_type': 0,
    'clip.has_vision_encoder': true,
    'clip.projector_type': 'idefics3',
    'clip.use_gelu': true,
    'clip.vision.image_size': imageSize,
    'clip.vision.preproc_image_size': imageSize,
    'clip.vision.patch_size': patchSize,
    'clip.vision.embedding_length': width,
    'clip.vision.feed_forward_length': width,
    'clip.vision.block_count': 1,
    'clip.vision.attention.head_count': 1,
    'clip.vision.projection_dim': width,
    'clip.vision.attention.layer_norm_epsilon': { real: 1e-5 },
    'clip.vision.projector.scale_factor': merge,
    'clip.vision.image_mean': { reals: [0.5, 0.5, 0.5] },
    'clip.vision.image_std': { reals: [0.5, 0.5, 0.5] },
  };
  writeGguf(path, head, [
    tensor('v.patch_embd.weight', [patchSize, patchSize, 3, width], 'f32'),
    tensor('v.patch_embd.bias', [width], 'f32'),
    tensor('v.position_embd.weight', [width, patchCount], 'f32', one),
    tensor('v.post_ln.weight', [width], 'f32', one),
    tensor('v.post_ln.bias', [width], 'f32', one),
    ...['attn_q', 'attn_k', 'attn_v', 'attn_out', 'ffn_up', 'ffn_down'].flatMap((name) => [
      block(`${name}.weight`, [width, width]),
      block(`${name}.bias`, [width]),
    ]),
    ...['ln1', 'ln2'].flatMap((name) => [
      block(`${name}.weight`, [width], one),
      block(`${name}.bias`, [width]),
    ]),
    tensor('mm.model.fc.weight', [width * merge * merge, width], 'f32', (row, column) =>
      row === column ? 1 : 0,
    ),
  ]);
}

function tensor(
  name: string,
  dimensions: readonly number[],
  type: Tensor['type'],
  at?: Tensor['at'],
): Tensor {
  return { name, dimensions, type, ...(at && { at }) };
}

/** Between -1 and 1, the same for the same seed. */
function randomNumbers(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 31 - 1;
  };
}

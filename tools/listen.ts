/**
 * Writes sounds to WAV files:
 *
 *     npx tsx tools/listen.ts tense 1            the music of a mood, here its second piece
 *     npx tsx tools/listen.ts slap               an effect
 *     npx tsx tools/listen.ts old-woman 滚出去！  a spoken line
 */
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { effects } from '../src/sound/effects';
import { mix } from '../src/sound/mix';
import { MOODS, type Mood } from '../src/sound/moods';
import { perform } from '../src/sound/perform';
import { music, type Recipe, speech } from '../src/sound/recipe';
import { RATE } from '../src/sound/sources';
import { type Speaker, VOICES } from '../src/sound/speech';

const [name = '', more = ''] = process.argv.slice(2);

function find(): Recipe {
  if (name in MOODS) return music(name as Mood, Number(more));
  if (name in VOICES) return speech(more, name as Speaker);
  if (name in effects) return effects[name as keyof typeof effects];
  const names = [MOODS, VOICES, effects].map((group) => Object.keys(group).join(' '));
  console.error(`There is no "${name}", but there are:\n${names.join('\n')}`);
  process.exit(1);
}

/** A minute or two of music, or the whole of another sound. */
function samplesOf(recipe: Recipe): Float32Array {
  const phrases = recipe.kind === 'music' ? 12 : 1;
  let start = 0;
  const notes = Array.from({ length: phrases }, (_, phrase) => {
    const score = perform(recipe, phrase);
    const moved = score.notes.map((note) => ({ ...note, at: note.at + start }));
    start += score.seconds;
    return moved;
  });
  return mix(notes.flat());
}

/** A sound file of one channel with 16 bits a sample. */
function wave(samples: Float32Array): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF');
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  samples.forEach((sample, i) => {
    const clipped = Math.max(-1, Math.min(1, sample));
    file.writeInt16LE(Math.round(clipped * 32767), 44 + i * 2);
  });
  return file;
}

const path = join(tmpdir(), `${name}.wav`);
writeFileSync(path, wave(samplesOf(find())));
console.log(path);

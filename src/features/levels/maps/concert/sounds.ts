import { effect, music, soundBank, voice } from '../../../../sound';
import { BAND, DRUMS } from '../../../../sound/instruments';
import { Scale } from '../../../../sound/scale';
import type { Note } from '../../../../sound/score';
import { readTheme } from '../../../../sound/tune';
import { CHORUS, type Name, type Performer, SONGS } from './songs';

const PENTATONIC = new Scale([0, 2, 4, 7, 9]);
const VOWELS = 'aoaeiau';

/** The keynote in Hz, and the size of the throat. */
const SINGERS: Record<Performer, [pitch: number, throat: number]> = {
  TangSeng: [175, 0.98],
  SunWuKong: [262, 0.8],
  ZhuBaJie: [131, 1.1],
  ShaSeng: [110, 1.12],
};

/** In the notation of the music's themes. Each is stretched to the length of its song. */
const TUNES: Record<Name, string> = {
  PingGuo: 'c1d1f2d1c1d2 b1c1d2b2a2 c1d1f2g1f1d2 e1d1b2a4',
  ZaoGao: 'a1c1d1e1f4 g1f1e1d1f4',
  KaFei: 'd1d1e1d1c1d1f2',
  WuHuan: 'a1c1e1c1a1c1e2 b1d1f1d1b1d1f2 g2f1e1d2e2 c1d1b2a4',
  ShouBiao: 'e1b1e1b1e1b1d2 d1a1d1a1d1a1c2 e1b1e1b1f2e2 d2c2b4',
  MeiHua: 'b2d1e1g3f1 e2d1f1e4 d1c1b2a4',
  WuKong: 'f1f1-1d1f1g1h2 g1f1e1f1d4 a1c1d1e1f4',
  LuoShiFen: 'c1e1c1e1d2b2 c1e1c1e1f4 g1e1f1d1e1c1d2 b1b1c2a4',
  HeiTaoA: 'b1b1-1b1d1b1e2 b1b1-1b1d1b1a2 e1e1-1e1f1e1d2 c2a2b4',
  SanErSan: 'f3c1e2b2 d3a1c4 g3d1f2c2 e1b1c2a4',
};

/** A voice with bass and drums. */
function sung(performer: Performer, tune: string, seconds: number): Note[] {
  const [key, throat] = SINGERS[performer];
  const bars = readTheme(tune);
  const eighth = seconds / bars.length / 8;
  const pitchOf = (step: number) => key * 2 ** (PENTATONIC.height(step) / 12);
  const notes: Note[] = [];
  let at = 0;
  for (const [index, { step, length, rest }] of bars.flat().entries()) {
    const how = { throat, vowels: VOWELS.charAt(index % VOWELS.length), vibrato: 0.015, room: 0.3 };
    if (!rest) notes.push({ ...voice(pitchOf(step), length * eighth, how), at });
    at += length * eighth;
  }
  for (let beat = 0; beat < bars.length * 4; beat++) {
    const at = beat * 2 * eighth;
    const [root = 0] = PENTATONIC.harmonise(bars[beat >> 2] ?? [], false);
    notes.push({ at, volume: 0.6, tone: beat % 2 ? DRUMS.rim : DRUMS.drum });
    notes.push({ at: at + eighth, volume: 0.5, tone: BAND.bass.tone(pitchOf(root - 5)) });
  }
  return notes;
}

const solos = (Object.keys(SONGS) as Name[]).map((name) => {
  const { performer, EffectPath, seconds } = SONGS[name];
  const length = name === 'KaFei' ? CHORUS.at : seconds;
  return [EffectPath, effect(0.26, sung(performer, TUNES[name], length))];
});

const disciples = (['SunWuKong', 'ZhuBaJie', 'ShaSeng'] as const).map((disciple) =>
  sung(disciple, 'd1-1d1-1f4', SONGS.KaFei.seconds - CHORUS.at),
);

export const sounds = soundBank({
  ...Object.fromEntries(solos),
  [CHORUS.EffectPath]: effect(0.12, ...disciples),
  暖场: music('festive', 2),
});

import { centred, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { moved, round, solid } from '../../../../../art/people/part';
import { disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const SIDE = 130;
const food = (...parts: string[]) => centred(SIDE, SIDE, ...parts);
const emoji = (name: string) => thing(name, { size: SIDE });
const PLATE = solid(round(0, 44, 62, 17), '#f4f8ff', 0, stroke(round(0, 44, 53, 12), '#7aa8dc', 2));
const eye = (x: number, y: number) => disc(x, y, 6, '#fff') + disc(x - 1, y, 3.5, '#2c2430');

const catfish = (colour: string, whiskers: string) =>
  food(
    PLATE,
    solid('M30 6Q36-30 60-34Q54-16 62 2Q50 0 46 22Z', colour, 0),
    solid('M-54 18Q-54-14-18-14Q16-12 42 0Q54 30 10 42Q-54 52-54 18Z', colour, 5),
    solid('M-12 26Q8 22 8 42Q-8 42-12 26Z', colour, 0),
    eye(-32, 4),
    stroke(
      'M-53 22q14 8 26 0M-46 14Q-66-2-56-26M-26 18Q-6 6-6-32M-44 28q-14 10-12 24',
      whiskers,
      3,
    ),
  );

export default pictures({
  芋头: food(
    solid(
      'M-16-46Q28-30 22 20Q14 60-22 58Q-60 50-58 6Q-52-32-16-46Z',
      '#94664a',
      6,
      stroke('M-50-18Q-16-4 16-16M-60 8Q-18 24 24 8M-54 34Q-18 48 18 34', '#6a4432', 3),
    ),
    stroke('M-16-46l2-14', '#e890a8', 7),
    solid(round(30, 32, 31, 28), '#94664a', 0),
    oval(30, 31, 26, 23, '#f0e4f4'),
    repeat(9, (i) => stroke(`M${14 + ((i * 13) % 32)} ${17 + i * 3.4}h4`, '#a878c0', 2.4)),
  ),
  酒: food(
    solid('M-20-36H20Q58-16 48 24Q42 50 26 62H-26Q-42 50-48 24Q-58-16-20-36Z', '#7a4a34', 7),
    solid('M-30-30L-20-44Q-30-62 0-61Q30-62 20-44L30-30Z', '#e2413c', 3),
    solid('M0-20L34 14L0 48L-34 14Z', '#e2413c', 0),
    label('酒', 0, 26, 32, '#fff3c8'),
  ),
  鱿鱼: emoji('squid'),
  鲤鱼: food(
    PLATE,
    solid('M30 10L62-20Q54 10 62 36ZM-20-16Q4-44 26-8Z', '#f0583c', 0),
    solid(
      'M-58 14Q-30-32 12-16Q34-6 42 10Q20 48-18 44Q-44 40-58 14Z',
      '#ff963c',
      5,
      stroke(
        repeat(9, (i) => `M${-14 + (i % 3) * 15} ${-12 + Math.floor(i / 3) * 16}q9 7 0 14`),
        '#ffe0a0',
        2.4,
      ),
    ),
    stroke('M-26-10Q-14 12-26 36', '#c8502c', 2.4),
    eye(-40, 8),
  ),
  鲶鱼: catfish('#66707c', '#2c2c38'),
  猪肚: food(
    PLATE,
    solid(
      'M-34-40L-16-44Q-12-20 6-26Q54-30 52 14Q44 54-6 48Q-30 44-38 30L-54 34L-56 16Q-28 8-30-10Z',
      '#f8c0b0',
      6,
      stroke('M12-10Q38-8 34 16M-4 4Q20 4 16 30M-20 20q14 0 16 14', '#dc9488', 3),
    ),
    thingAt('pig-face', 18, -64, 46),
  ),
  白鲶鱼: catfish('#fbf6f4', '#c8909c'),
  面: emoji('steaming-bowl'),
  白薯: emoji('roasted-sweet-potato'),
  空心菜: food(
    ...[-36, -18, 0, 18, 36].map((turn) =>
      moved(
        `translate(0 28) rotate(${turn})`,
        stroke('M0 28V-40', '#5a9a3c', 9) + stroke('M0 28V-40', '#b4e080', 6),
        oval(0, 29, 2.4, 2, '#2c5a24'),
        solid('M0-90Q20-46 0-32Q-20-46 0-90Z', '#48a84c', 3),
      ),
    ),
    shape('M-11 22H11V33H-11Z', '#e2413c'),
  ),
  茄子: emoji('eggplant'),
  辣椒: emoji('hot-pepper'),
});

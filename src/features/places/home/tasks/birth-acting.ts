import { Common5 } from '../../../../core/common5';
import { HomeStage } from '../../../../core/save';
import { type Script, tween } from '../../../../engine';
import { idle } from '../../../../people/movements/basics';
import { cheer, startle } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { dizziness, impact } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { after, effect, effects, repeat, voice } from '../../../../sound';
import { goodIcon } from '../../../../ui/good-icon';
import { BIRTH_LINES, showLook } from '../hut';
import type { Room } from './room-task';

// The birth as the player sees it: the wife's head above a sheet, and a husband who is no help.

const FIRST_CRY = effect(
  0.3,
  after(
    0.3,
    repeat(3, 0.45, voice(520, 0.38, { to: 430, vowels: 'ua', throat: 0.55, vibrato: 0.04 })),
  ),
);
/** What is heard behind the sheet, by the number of tools used. */
const NOISES = [effects.swoosh, effects.spray, effects.scissors, effects.spray, FIRST_CRY];
/** Numbers of tools after which it hurts: until she gets the medicine, she says so again. */
const PAINFUL_STEPS = [0, 2];
/** After so many tools the hero's nerves give way. */
const FAINT_STEP = 3;
/** Above the hero's feet, in his own units. */
const HEAD_TOP = 325;

function complain({ speech }: Room, step: number): void {
  const line = BIRTH_LINES[step];
  if (line) speech.say(line);
}

export function beginBirth(room: Room): void {
  room.hut.fixtures.curtain.play('close');
  sweat(room.hut.hero);
  complain(room, 0);
}

/** `step` counts the tools that were right, this one included. */
export function useTool(room: Room, tool: number, step: number): void {
  const { hero, set, fixtures } = room.hut;
  const icon = set.addChild(goodIcon(tool, 110, set.at(560, 760)));
  tween(icon)
    .jumpTo(0.35, set.at(570, 700), 110)
    .to(0.1, { scale: 0 })
    .call(() => icon.destroy())
    .start();
  fixtures.curtain.play('烟雾');
  smoke(set, { ...set.at(540, 720), scale: 0.6, silent: true });
  complain(room, step);
  Common5.playRecipe(NOISES[step] ?? effects.right);
  if (step === FAINT_STEP) dizziness(hero.mood('dizzy'));
  else sweat(hero.mood(step > FAINT_STEP ? 'shocked' : 'scared'));
}

/** A wrong tool comes back over the sheet, and meets the hero's head. */
export function* throwBack(room: Room, tool: number, step: number): Script {
  const { hero, set, wife } = room.hut;
  const icon = set.addChild(goodIcon(tool, 90, set.at(600, 690)));
  wife.mood('angry');
  Common5.playRecipe(effects.wrong);
  tween(icon).by(0.8, { angle: 720 }).start();
  tween(icon)
    .jumpTo(0.4, { x: hero.x + 20, y: hero.y + HEAD_TOP * hero.scaleY }, 120)
    .jumpTo(0.4, { x: hero.x - 90, y: hero.y }, 90)
    .call(() => icon.destroy())
    .start();
  yield 0.4;
  impact(hero, { y: HEAD_TOP, scale: 0.6 });
  hero.play(startle);
  if (PAINFUL_STEPS.includes(step)) complain(room, step);
}

export function collapse({ hut: { hero, wife } }: Room): void {
  wife.mood('hurt');
  dizziness(hero.mood('dizzy').loop(idle));
}

export function presentBaby({ hut }: Room): void {
  showLook(hut, HomeStage.WithBaby, false);
  hut.baby.mood('crying');
  smoke(hut.set, { ...hut.set.at(660, 880), scale: 1.1, silent: true });
  hearts(hut.wife);
  hut.hero.loop(cheer);
  Common5.playRecipe(effects.sparkle);
}

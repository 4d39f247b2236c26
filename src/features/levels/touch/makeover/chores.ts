/** How the household things do their work. */
import {
  glide,
  type Node,
  type Picture,
  type Point,
  type Script,
  tween,
  type Waitable,
} from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { exercise, wipe } from '../../../../people/movements/chores';
import { smoke, steam } from '../../../../props/effects/clouds';
import { splash } from '../../../../props/effects/water';
import { picture } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import art from './pictures';
import type { Bedsit } from './scene';
import worn from './worn.pictures';

const WORK_SECONDS = 2;
const STROKE_SECONDS = 0.125;
/**
 * Used both for the flight itself and for the wait in dropTufts, so the two stay in step.
 */
const FLIGHT_SECONDS = 1;
const BATH_SECONDS = 2;

/** A tool goes to and fro at a point of the room. */
export function* work(
  { map }: Bedsit,
  name: string,
  tool: Picture,
  at: Point,
  stroke: Point,
): Script {
  // The point is given in the room picture's coordinates, and map.at turns it into the map's own.
  // The tool shown here exists only for this piece of work.
  const node = map.addChild(picture(name, tool, map.at(at.x, at.y)));
  // The second half undoes the first exactly, so the tool does not drift. A stroke there and back
  // takes 0.25 seconds, which makes eight in the two seconds of work.
  tween(node)
    .by(STROKE_SECONDS, { ...stroke, angle: 10 })
    .by(STROKE_SECONDS, { x: -stroke.x, y: -stroke.y, angle: -10 })
    .repeat()
    .start();
  yield WORK_SECONDS;
  node.destroy();
}

/** What a tool has cut off flies to where it can be picked up. */
const fly = (piece: Node, { x, y, scale }: Node, angle = 0): Waitable =>
  tween(piece)
    .to(FLIGHT_SECONDS, { x, y, angle, scale }, 'sineInOut')
    .call(() => piece.destroy())
    .play();

function offer(item: Node): void {
  show(item);
  sparkle(item);
}

export function* dropTufts({ map, tufts, hair }: Bedsit): Script {
  // Hidden tufts are skipped: once she is slim the level hides the first one, and only what still
  // shows may fall.
  for (const tuft of tufts.filter(({ active }) => active)) {
    // The tuft hangs on the girl, so its place must go through world coordinates before a copy can
    // start there on the map.
    const { x, y } = tuft.toWorld();
    // The flight is not waited for, so all tufts fly together.
    fly(map.addChild(picture('腋毛', worn.tuft, map.fromWorld(x, y))), hair, 720);
    hide(tuft);
  }
  // The extra tenth lets the flying copies be destroyed before the pile appears in their place.
  yield FLIGHT_SECONDS + 0.1;
  offer(hair);
}

export function* scrapeWall(scene: Bedsit): Script {
  const { map } = scene;
  // Lasting smoke does not end by itself here; the handle is kept to stop it once the knife is
  // done.
  const dust = smoke(map, { ...map.at(520, 280), scale: 0.4, lasting: true, silent: true });
  yield* work(scene, '菜刀灰spine', art.knife, { x: 550, y: 240 }, { x: 0, y: -40 });
  dust.stop();
}

export function* dropLime({ map, lime }: Bedsit): Script {
  yield fly(map.addChild(picture('石灰', art.lime, { ...map.at(520, 270), scale: 0.5 })), lime);
  offer(lime);
}

export function* cutOutDress(scene: Bedsit): Script {
  const { map, poster, cutPoster, dress } = scene;
  yield* work(scene, '剪刀spine', art.scissors, { x: 350, y: 350 }, { x: -12, y: 50 });
  // The whole poster gives way to the one with the hole at the moment the dress leaves it.
  hide(poster);
  show(cutPoster);
  yield fly(map.addChild(picture('裙子', art.dress, map.at(310, 310))), dress);
  offer(dress);
}

export function* sewWig({ machine, wig }: Bedsit): Script {
  // Five swings of 0.2 seconds, one second in all. The last ends at 5 degrees, hence the reset
  // that follows.
  yield tween(machine).to(0.1, { angle: -5 }).to(0.1, { angle: 5 }).repeat(5).play();
  machine.angle = 0;
  offer(wig);
}

/** She goes in as she is, clothes and all. */
export function* bathe(scene: Bedsit): Script {
  const { girl, renwu, tub, bather, petals, foam, smell } = scene;
  show(petals, foam);
  smell.stop();
  // The tub hides her from the waist down only if she is small in it.
  bather.set({ y: 60, scale: 0.6 }).addChild(girl.mood('happy'));
  // She was moved from renwu into the bather, so the wiping and the splash happen in the tub.
  girl.play(wipe);
  splash(tub);
  steam(tub, { x: -90, y: 30 });
  yield BATH_SECONDS;
  // Adding her to renwu takes her out of the tub again. Until this line the level, which looks at
  // renwu.active, does not let her be shaved.
  show(renwu.addChildren(girl));
  sparkle(renwu);
}

/** He jumps out of the television, and waits for a tap. */
export function* callCoach({ map, tv, coach, coachButton }: Bedsit): Script {
  yield tv.play('on');
  // His place on the floor has to be remembered before the next line moves him to the television.
  const floor = { x: coach.x, y: coach.y };
  coach.set({ ...map.at(690, 590), scaleX: -0.3, scaleY: 0.3, active: true });
  // Growing and jumping both take 0.6 seconds and run side by side; only the jump is waited for.
  glide(coach, 0.6, { scaleX: -1, scaleY: 1 });
  yield tween(coach).jumpTo(0.6, floor, 160).play();
  coach.loop(exercise);
  // The button comes last, so he can't be sent away while still in the air.
  show(coachButton);
}

export function dismissCoach({ map, coach, keepsake }: Bedsit): void {
  smoke(map, { x: coach.x, y: coach.y + 170 });
  // The exercise loop is replaced before he is hidden.
  hide(coach.loop(idle));
  show(keepsake);
}

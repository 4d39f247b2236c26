/*
 * Sets up the first act: it stands four people in the hall, lays touch spots over them and hands
 * heads and clues to clueAct. A clue may have a before step, which acts out the slap or the
 * cutting ahead of the line, and an after step, which leaves people in their new state. Two things
 * run beside the clues: a touch on the phone in her hand opens its close-up, and the scissors
 * appear once three spots were touched. The act and the phone's spot go back to the screen, which
 * guides the player to that phone.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOn, spotOver } from '../../../../kit/clues/spots';
import { BROTHER, MOTHER } from '../../../../people/family';
import { held, inFarHand } from '../../../../people/look';
import { cry, kneel, laugh } from '../../../../people/movements/basics';
import { struck } from '../../../../people/movements/quarrels';
import { type Person, person } from '../../../../people/person';
import { handPrint, rags } from '../../../../people/wardrobe/basics';
import { impact } from '../../../../props/effects/stars';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound/effects';
import { picture, text } from '../../../../ui/build';
import { handAtEdge, pointingHand } from '../../../../ui/hand';
import { PopIn } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { BUNDLE, IN_THE_HALL as LINES } from './lines';
import { INJURED_HERO, PREGNANT_WIFE } from './looks';
import { cutShirt, explain, flaunt, freeze, plead, slapOnCamera, stream, wince } from './movements';
import art from './pictures';

/** Where the two bullies stand, in the drawing. */
type Place = [x: number, y: number];
/**
 * Kept as constants because each is used twice: to stand the person there and to send them back by
 * stepBack.
 */
const LEFT: Place = [296, 864];
const RIGHT: Place = [716, 880];

/** The first act: accused of stealing a gold watch, the hero is slapped and loses his shirt. */
export function hall() {
  const set = sceneSet('大厅', art.hall, { far: [690, 1], near: [1114, 1.32] });
  const wife = set.stand(person('老婆', PREGNANT_WIFE), 522, 684).face('left').loop(cry);
  const mother = set.stand(person('丈母娘', MOTHER), ...LEFT).loop(stream);
  const brother = set
    .stand(person('小舅子', BROTHER), ...RIGHT)
    .face('left')
    .loop(flaunt);
  const hero = set.stand(person('男主', INJURED_HERO), 530, 1114).face('left').starts(kneel);
  mother.hold(inFarHand(held(art.phone)));
  brother.hold(held(art.watch));

  const foot = spotOn(hero, 'foot', 'shouShangTui', { x: 8, width: 84, height: 84 });
  const tears = spotOver(wife, 'kuLian');
  const inHerHand = (name: string) =>
    spotOn(mother, 'farHand', name, { y: 16, width: 60, height: 76 });
  const phone = inHerHand('shouJi');
  // Inactive until offerScissors turns it on, so the shirt cannot be cut before the other clues
  // were touched.
  const scissors = spotOn(brother, 'hand', 'jianDao', { y: 30, width: 90, active: false });
  // She comes back to it after the slap: until then, no line may lie there.
  set.area('丈母娘的位置', 230, 500, 180, 150).with(AboveBubbles);
  // The close-up is created inactive; a touch on the phone in her hand shows it.
  const closeUp = set.addChild(liveStream().set(set.at(314, 950)));
  // The clue hangs on this spot, not on the one named shouJi, which merely opens the close-up.
  const screen = spotOver(closeUp, '直播间', inHerHand('手里的手机'));
  // Hidden at first. It is shown after the slap if the foot is still untouched, and the foot's own
  // clue hides it again.
  const footHand = set.addChild(pointingHand('手指箭头2', { ...set.at(632, 1066), active: false }));

  const act = clueAct('layer1', set, {
    bundle: BUNDLE,
    speakers: [wife, brother, hero, mother],
    showsDrag: true,
    heads: [
      { name: '顾嘉(赘婿）', icon: art.hero, figure: hero },
      { name: '林珊(老婆)', icon: art.wife, figure: wife },
      { name: '岳母', icon: art.mother, figure: mother },
      { name: '林家儿子', icon: art.brother, figure: brother },
    ],
    clues: [
      {
        name: '受伤的脚',
        icon: art.foot,
        spot: foot,
        line: LINES.foot,
        after() {
          footHand.active = false;
          hero.loop(explain).play(wince);
        },
      },
      {
        name: '丈母娘手机',
        icon: art.phoneClue,
        spot: screen,
        // Acts out the slap before her line: the close-up goes first, since it would cover the
        // stage.
        *before() {
          closeUp.active = false;
          Common5.ReportDY('inLevel', '林家大院1_第1茬点-林家大院1');
          Common5.playEffectCustom(BUNDLE, 'sound/耳光');
          mother.face(hero).mood('angry').play(slapOnCamera);
          // She reaches him in 0.08 rather than walking, and ends 204 to his left.
          glide(mother, 0.08, { x: hero.x - 204, y: hero.y - 2 });
          impact(set, { x: hero.x - 50, y: hero.y + 226, scale: 0.8, silent: true });
          hero.wear(handPrint()).play(struck);
          // Holds the line back until the slap has played to its end.
          yield slapOnCamera.length;
        },
        line: LINES.phone,
        *after() {
          // If the foot was found before the phone, the hint has nothing left to show and stays
          // hidden. Reading act here is fine, as this step runs long after clueAct has returned.
          footHand.active = !act.wasTouched(foot);
          yield* stepBack(mother, LEFT);
        },
      },
      {
        name: '伤心的老婆',
        icon: art.wife,
        spot: tears,
        line: LINES.wife,
        after() {
          wife.loop(plead);
        },
      },
      {
        name: '落魄的男主',
        icon: art.ruinedHero,
        spot: scissors,
        *before() {
          // The walk has to end before the cutting begins. He stops 184 to the right of the hero,
          // the side opposite to hers.
          yield brother.walkTo(hero.x + 184, hero.y - 4);
          brother.face(hero).play(cutShirt);
          Common5.playRecipe(effects.scissors);
          // The moment lies at 0.5 of the movement's 0.8, on the second snip. Rags and scraps wait
          // for it, or the shirt would be gone before the blades close.
          yield brother.moment('cut');
          hero.wear(rags()).mood('shocked');
          scatterShirt(set, hero);
          Common5.ReportDY('inLevel', '林家大院1_所有茬点-林家大院1');
        },
        line: LINES.shirt,
        *after() {
          // He shivers from now on; the wince plays once on top of that.
          hero.loop(freeze).mood('sad').play(wince);
          yield* stepBack(brother.loop(laugh), RIGHT);
        },
      },
    ],
  });

  // Places are given in the drawing's coordinates, so set.at converts them before the walk. The
  // bully faces the hero at the end, whichever way the walk went. Callers use yield*, so their own
  // step lasts until the bully is back.
  function* stepBack(bully: Person, place: Place): Script {
    const { x, y } = set.at(...place);
    yield bully.walkTo(x, y);
    bully.face(hero);
  }

  // This touch counts for no clue. It opens the close-up, whose spot carries the clue, so it has
  // to come first.
  act.on(phone, () => {
    mother.mood('sly');
    closeUp.active = true;
  });

  /** The brother-in-law waits for his turn. */
  function* offerScissors(): Script {
    // Waits for the touches on foot, screen and tears, in whatever order the player finds them.
    yield act.touched(foot, screen, tears);
    brother.hold(held(art.scissors)).mood('sly');
    // The spot is turned on after he holds the scissors, so there is something to see where the
    // player is to touch.
    scissors.active = true;
    Common5.playRecipe(effects.scissors);
  }
  // Runs beside the act from the start, because its wait must not hold up the heads or the clues.
  act.run(offerScissors());

  return { act, phone };
}

/** The mother-in-law's phone, held up to the player. It buzzes, and a hand shows that it can be touched. */
function liveStream(): Node {
  const style = { size: 24, bold: true, color: 0xffffff };
  const phone = picture('丈母娘手机放大', art.liveStream, { active: false })
    .addChildren(
      text('直播', '直播中', { x: -32, y: 150 }, style),
      text('标题', '赘婿偷金表！', { y: -118 }, { ...style, size: 28 }),
      handAtEdge('手', { side: 'beside' }),
    )
    .with(PopIn);
  // One shake takes 0.04 + 0.08 + 0.04 = 0.16. The middle swing covers twice the angle, from 2 to
  // -2, in twice the time, which keeps the speed even. It ends at 0, so the next shake starts
  // without a jump.
  const buzz = tween(phone).to(0.04, { angle: 2 }).to(0.08, { angle: -2 }).to(0.04, { angle: 0 });
  // A burst of shakes, a rest of 1.2, and the whole round again without end.
  buzz.repeat(3).delay(1.2).repeat().start();
  return phone;
}

/** Where the scraps come to lie, seen from the hero, and how they turn on their way. */
const SCRAPS = [
  { x: -130, y: -8, angle: 200 },
  { x: -70, y: -22, angle: -340 },
  { x: 30, y: -24, angle: 170 },
  { x: 120, y: -18, angle: -190 },
];

/**
 * Each scrap starts 170 above the hero's own position and drops around him: the first lands 130 to
 * his left and 8 below. Nothing here removes them, so they stay on the floor of the set.
 */
function scatterShirt(set: SceneSet, hero: Node): void {
  for (const { x, y, angle } of SCRAPS) {
    const scrap = set.addChild(picture('布片', art.scrap, { x: hero.x, y: hero.y + 170 }));
    tween(scrap)
      .jumpTo(0.8, { x: hero.x + x, y: hero.y + y }, 150)
      .start();
    // Lasts 0.8 like the jump, so a scrap stops turning as it lands.
    glide(scrap, 0.8, { angle }, 'quadOut');
  }
}

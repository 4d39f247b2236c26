/*
 * Sets up the room with the hero and two onlookers, and lists the pieces that turn him into a
 * bodybuilder. The screen makes a cell and a target area from each entry of PIECES, calls dress
 * for a piece that has landed, and calls showOff once all are worn. The three people stay inside
 * the closure, so the screen moves them through those two calls alone.
 */
import { Common5 } from '../../../../core/common5';
import { GENERALS, HERO_IN_VEST, STREAMER } from '../../../../people/cast';
import { foldArms, nod } from '../../../../people/movements/basics';
import { cheer, clap, fidget, flex, startle } from '../../../../people/movements/feelings';
import { film } from '../../../../people/movements/quarrels';
import { type Person, person } from '../../../../people/person';
import { GOLD_GLASSES, MUSCLE_SHIRT, TIE, WIG } from '../../../../people/wardrobe/disguise';
import { hearts } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import { Good } from '../../../../rules/good';
import { effects } from '../../../../sound/effects';
import { sparkle } from '../../../../ui/sparkle';
import art from './pictures';

/**
 * One entry ties the good in the bag to its cell, its place on the hero and its effect on him. The
 * name is also the node name of the draggable item.
 */
export interface Piece {
  goodId: number;
  name: string;
  /** The middle of its cell, in the drawing. */
  cell: [x: number, y: number];
  /** Where it belongs on the hero: a name, and a rectangle of the drawing. */
  target: [name: string, x: number, y: number, width: number, height: number];
  putOn(hero: Person): void;
}

/**
 * A target's x and y are its top left corner: the glasses cover 430 to 590 across and 510 to 600
 * down. Those of the tie and the shirt overlap from 660 to 690 down, which works because each item
 * is given just its own area.
 */
export const PIECES: readonly Piece[] = [
  {
    goodId: Good.GoldGlasses,
    name: '眼镜',
    cell: [274, 450],
    target: ['lianShangTouchArea', 430, 510, 160, 90],
    putOn: (hero) => hero.wear(GOLD_GLASSES),
  },
  {
    goodId: Good.Tie,
    name: '领带',
    cell: [274, 630],
    target: ['boZiShangTouchArea', 455, 620, 100, 70],
    putOn: (hero) => hero.wear(TIE),
  },
  {
    goodId: Good.MuscleShirt,
    name: '肌肉衣',
    cell: [726, 630],
    target: ['shenShangTouchArea', 440, 660, 120, 160],
    // This piece changes the figure too, from the thin body he starts with.
    putOn: (hero) => hero.become({ body: 'muscular', legs: 'thin' }).wear(MUSCLE_SHIRT),
  },
  {
    goodId: Good.Wig,
    name: '头发',
    cell: [726, 450],
    target: ['touShangTouchArea', 420, 410, 160, 100],
    putOn: (hero) => hero.wear(...WIG),
  },
];

/** The hero on a pedestal before the mirror. The plan is 楚瑶's; 木兰 knows about disguises. */
export function dressingRoom() {
  const set = sceneSet('mainNode', art.room);
  const hero = set.stand(
    person('男主', { ...HERO_IN_VEST, body: 'thin' }, { scale: 1.7 }),
    496,
    996,
  );
  const streamer = set.stand(person('楚瑶', STREAMER), 306, 1146).loop(film);
  const general = set.stand(person('木兰', GENERALS.木兰), 684, 1160).face('left').loop(foldArms);
  hero.mood('worried').loop(fidget);

  return {
    set,
    dress(piece: Piece): void {
      piece.putOn(hero);
      hero.mood('shy').play(startle);
      // The area is looked up by name, so it must have been added to the set under target[0]
      // before a piece is dressed. The screen does that while it makes the cells.
      sparkle(set.child(piece.target[0]));
      Common5.playRecipe(effects.right);
      general.play(nod);
    },
    /** Nobody knows him any more. */
    showOff(): void {
      hero.mood('smug').loop(flex);
      hearts(streamer.mood('love').loop(cheer));
      general.mood('happy').loop(clap);
      Common5.playRecipe(effects.applause);
    },
  };
}

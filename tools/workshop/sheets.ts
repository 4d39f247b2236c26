/*
 * Describes five sheets of exhibits as data, covering storage furniture, beds and seats, furniture
 * in use, animals and effects, together with the types and helpers they are written with. A sheet
 * is a list of rows, and a row a height with its exhibits from left to right. show() stores a
 * builder and an act as closures, so loading the module prepares the drawings of the small items
 * but builds no exhibit. Whoever draws a sheet calls build() with an empty place, lets the time
 * pass and then takes the picture.
 */
import { pictures } from '../../art/drawing';
import { thing } from '../../art/emoji';
import { Node } from '../../src/engine';
import { HERO, MOTHER, WIFE } from '../../src/people/family';
import { lieOn, sitOn, sitUp } from '../../src/people/movements/basics';
import { person } from '../../src/people/person';
import { cat } from '../../src/props/animals/cat';
import { dog } from '../../src/props/animals/dog';
import type { Move } from '../../src/props/animals/moves';
import { pig } from '../../src/props/animals/pig';
import { smoke, spray, steam, stink } from '../../src/props/effects/clouds';
import { coins } from '../../src/props/effects/coins';
import { fire } from '../../src/props/effects/fire';
import { hearts, notes, sleep } from '../../src/props/effects/signs';
import { dizziness, impact } from '../../src/props/effects/stars';
import { pour, rain, snow, sweat } from '../../src/props/effects/water';
import { bed } from '../../src/props/furniture/bed';
import { bunkBed } from '../../src/props/furniture/bunk-bed';
import { chestOfDrawers, cupboard, nightstand, tvStand } from '../../src/props/furniture/cabinets';
import { door } from '../../src/props/furniture/door';
import { fridge } from '../../src/props/furniture/fridge';
import { chair, sofa, stool } from '../../src/props/furniture/seats';
import { desk, table } from '../../src/props/furniture/tables';
import { television } from '../../src/props/furniture/television';
import { wardrobe } from '../../src/props/furniture/wardrobe';
import { washingMachine } from '../../src/props/furniture/washing-machine';
import { picture } from '../../src/ui/build';

/**
 * One place in a row. The caption may be empty, as it is for the dolls that stand beside the
 * furniture for scale. build() returns nothing: its result is what it adds to the given node. The
 * two optional values are filled in by show(), but an exhibit written by hand may leave them out,
 * so a reader of this type needs defaults.
 */
export interface Exhibit {
  caption: string;
  /** Builds it into a node that stands on the floor. */
  build(place: Node): void;
  /** When it is photographed. */
  seconds?: number;
  /** Its share of the row's width. */
  room?: number;
}

/**
 * Wall colour and zoom are optional, and most of the sheets below set neither or just one. The
 * height belongs to the row, so a tall piece such as a bunk bed makes its whole row taller.
 */
interface Sheet {
  wall?: string;
  zoom?: number;
  rows: { height: number; exhibits: Exhibit[] }[];
}

/**
 * The keys are the names used in this module; the first argument of thing() names the drawing and
 * can differ, as with cake and 'shortcake' or shirt and 't-shirt'. Sizes are set one by one, so a
 * key at 66 stays smaller than a pot at 100.
 */
const art = pictures({
  key: thing('key', { size: 66 }),
  cake: thing('shortcake', { size: 76 }),
  pot: thing('pot-of-food', { size: 100 }),
  teapot: thing('teapot', { size: 90 }),
  kite: thing('kite', { size: 80 }),
  shirt: thing('t-shirt', { size: 66 }),
  wood: thing('wood', { size: 70 }),
});
/**
 * The type allows just the keys of art, so a misspelt item fails when types are checked. The
 * drawing is shared, but picture() is called anew for each use.
 */
const item = (name: keyof typeof art) => picture(name, art[name]);
/**
 * A function and not a constant, because many exhibits need a doll of their own to pose or to hang
 * an effect on.
 */
const doll = () => person('doll', HERO);

/**
 * Wraps a builder and an act into an Exhibit without running either. N is taken from what build
 * returns, which is why an act can destructure quilt from a bed or drawer from a desk with full
 * type checks. Without an act the piece is shown as built; without seconds it is photographed at
 * 0.8. Builders such as doll can be passed by name, as they take no arguments.
 */
function show<N extends Node>(
  caption: string,
  room: number,
  build: () => N,
  act?: (node: N) => unknown,
  seconds = 0.8,
): Exhibit {
  return {
    caption,
    room,
    seconds,
    build: (place) => {
      // build here is the parameter of show(), not the method being defined, so this doesn't call
      // itself. The piece is attached before act runs.
      const node = place.addChild(build());
      // The result is dropped, so an act may be a single chained expression whatever that returns.
      act?.(node);
    },
  };
}

/**
 * Moves and the second at which each is photographed, chosen per move because a loop looks
 * different at different times. The order is the order of the columns. The three animals share the
 * list, so a changed time changes three exhibits.
 */
const MOMENTS: [Move, number][] = [
  ['stand', 0.1],
  ['walk', 0.6],
  ['run', 0.54],
  ['sit', 0.3],
  ['sleep', 0.3],
  ['eat', 0.5],
  ['bark', 0.34],
  ['jump', 0.34],
  ['startle', 0.2],
];
/**
 * One object shared by the acts. An act that needs more settings spreads it into a new object, as
 * fire and pour do, and so leaves it unchanged for the others.
 */
const LASTING = { lasting: true };
/**
 * A sized node without a picture, on which rain and snow are shown; a new one is made for each of
 * them.
 */
const pane = () => new Node().set({ width: 240, height: 320, anchorY: 0, y: 50 });

/**
 * The shares in a row are relative to their sum. In the second row of 'in-use' they are 2, 2.4 and
 * 2, together 6.4, so the table with its two seats gets 37.5 percent of the width and its
 * neighbours 31.25 percent each. Adding an exhibit to a row therefore narrows all the others in
 * it.
 */
export const SHEETS: Record<string, Sheet> = {
  cupboards: {
    rows: [
      {
        height: 490,
        exhibits: [
          show('', 2, doll),
          show('wardrobe', 3, () => wardrobe('')),
          show(
            'doors.open()',
            4.4,
            () => wardrobe('', { colour: '#f2e2c8' }),
            ({ doors, inside }) => {
              // Begins the opening; the exhibit's 0.8 seconds are the time it has before the
              // picture.
              doors.open();
              inside.put(item('kite'), 60);
            },
          ),
          show('door', 2.6, () => door('', { y: 50, colour: '#b9714a' })),
          show(
            'opening',
            2.6,
            () => door('', { y: 50, colour: '#d65a4a', hinge: 'right' }),
            ({ leaf }) => leaf.open(),
            0.16,
          ),
          show(
            'leaf.open()',
            3.8,
            () => door('', { y: 50, colour: '#8fb5a5' }),
            ({ leaf, inside }) => {
              // The same call as in 'opening' before it, which is photographed at 0.16 seconds to
              // catch the leaf partway; here the default gives it five times as long.
              leaf.open();
              inside.put(doll());
            },
          ),
        ],
      },
      {
        height: 410,
        exhibits: [
          show('', 2, doll),
          show('fridge', 2.4, () => fridge('', { colour: '#f7a99a' })),
          show(
            'door.open()',
            3.8,
            () => fridge(''),
            ({ door, freezerDoor, shelf }) => {
              // door is the fridge's part here and hides the imported door() in this callback. The
              // freezer has a door of its own that is opened separately.
              door.open();
              freezerDoor.open();
              shelf.put(item('cake'));
            },
          ),
          show('washingMachine', 2.2, () => washingMachine('')),
          show(
            'door.open()',
            2.6,
            () => washingMachine(''),
            ({ door, inside }) => {
              // As with the fridge, the destructured door hides the import.
              door.open();
              inside.put(item('shirt'));
            },
          ),
          show(
            "loop('wash')",
            2.2,
            () => washingMachine('', { colour: '#cfe6f7' }),
            (it) => it.loop('wash'),
          ),
          show(
            'cupboard',
            3.4,
            () => cupboard('', { colour: '#9cc0c9' }),
            ({ doors, inside }) => {
              doors.open();
              inside.put(item('teapot'));
            },
          ),
        ],
      },
      {
        height: 370,
        exhibits: [
          show('', 2, doll),
          show('chestOfDrawers', 2.2, () => chestOfDrawers('')),
          show(
            'middle.open()',
            2.2,
            () => chestOfDrawers('', { colour: '#f4b8b8' }),
            ({ middle }) => {
              middle.open();
              // The key goes into the drawer's own inside, since the three drawers are separate
              // parts of the chest.
              middle.inside.put(item('key'));
            },
          ),
          show(
            'nightstand',
            2.2,
            () => nightstand(''),
            ({ drawer }) => drawer.open(),
          ),
          show(
            'tvStand, television',
            3.6,
            () => tvStand('', { colour: '#a96a42' }),
            ({ top }) => top.put(television('')),
          ),
          show(
            "play('on')",
            3.6,
            () => tvStand('', { colour: '#f2e2c8' }),
            ({ top, left }) => {
              // put() returns the television, so play() is called on that and not on the stand.
              top.put(television('')).play('on');
              left.open();
            },
          ),
        ],
      },
    ],
  },
  'beds-and-seats': {
    rows: [
      {
        height: 560,
        exhibits: [
          show('', 2, doll),
          show(
            'bunkBed',
            5,
            () => bunkBed(''),
            ({ lower }) => lower.quilt.play('rumple'),
          ),
          show('bed', 5, () => bed('')),
          show(
            "quilt.play('cover')",
            5,
            () => bed('', { quiltColour: '#f08a7a' }),
            ({ quilt }) => quilt.play('cover'),
          ),
        ],
      },
      {
        height: 370,
        exhibits: [
          show(
            "'rumple'",
            5,
            () => bed('', { colour: '#f2e2c8', quiltColour: '#f4a6b0' }),
            ({ quilt }) => quilt.play('rumple'),
          ),
          show(
            "'fold', valance.open()",
            5,
            () => bed('', { colour: '#9a5c3c', quiltColour: '#a9c98a' }),
            ({ quilt, valance, under }) => {
              // Folds the quilt through play, so the movement runs within the 0.8 seconds of the
              // exhibit, along with the valance's.
              quilt.play('fold');
              valance.open();
              under.put(item('kite'), -60);
            },
          ),
          show('', 2, doll),
          show(
            'sofa',
            5,
            () => sofa(''),
            ({ cushions }) => cushions.put(cat(''), 70).loop('sleep'),
          ),
        ],
      },
      {
        height: 370,
        exhibits: [
          show('', 2, doll),
          show('chair', 2, () => chair('')),
          show(
            'table',
            4,
            () => table(''),
            ({ top }) => top.put(item('teapot')),
          ),
          show('stool', 2, () => stool('', { colour: '#e8695a' })),
          show(
            'desk',
            4,
            () => desk('', { colour: '#e8c592' }),
            ({ drawer }) => drawer.open(),
          ),
        ],
      },
    ],
  },
  'in-use': {
    zoom: 1.25,
    rows: [
      {
        height: 620,
        exhibits: [
          show(
            'lieOn()',
            1,
            () => bed(''),
            ({ mattress, quilt }) => {
              // Read from the inside out: the person is posed and given a mood, put on the
              // mattress, and the node that put() returns gets the sleep effect. The exhibit runs
              // for 3 seconds because of that effect.
              sleep(mattress.put(person('', WIFE).starts(lieOn()).mood('sleeping')), LASTING);
              // Set through startAs and not play, as the person is to be seen lying under a quilt
              // that is already in place.
              quilt.startAs('cover');
            },
            3,
          ),
          show(
            'without the quilt',
            1,
            () => bed(''),
            ({ mattress, quilt }) => {
              mattress.put(doll().starts(lieOn()));
              // Leaves the pose on the mattress uncovered. The bed was built for this exhibit, so
              // no other quilt is affected.
              quilt.active = false;
            },
          ),
          show(
            'sitUp',
            1,
            () => bunkBed(''),
            ({ lower, upper }) => {
              // sitUp is itself the movement, whereas lieOn() below has to be called to get one.
              lower.mattress.put(person('', WIFE).starts(sitUp));
              lower.quilt.startAs('cover');
              // The two bunks are separate parts with their own mattress and quilt, so they are
              // filled and covered independently.
              upper.mattress.put(doll().starts(lieOn()));
              upper.quilt.startAs('cover');
            },
          ),
        ],
      },
      {
        height: 370,
        exhibits: [
          show(
            'sitOn()',
            2,
            () => sofa(''),
            ({ left, right }) => {
              left.put(doll().starts(sitOn()));
              // face('left') turns the person before put() places her, so the two on the sofa
              // don't have the same direction.
              right.put(person('', MOTHER).starts(sitOn()).face('left'));
            },
          ),
          show(
            '',
            2.4,
            () => table(''),
            (it) => {
              // The chair is added to the table, which makes its x of -190 relative to the table.
              // addChild() returns the chair, so its seat can be filled in the same expression.
              it.addChild(chair('', { x: -190 })).seat.put(doll().starts(sitOn()));
              // The stool is turned first and the person then put on its seat; face() has to come
              // before .seat, because it is the stool that is meant.
              it.addChild(stool('', { x: 190 }))
                .face('left')
                .seat.put(person('', WIFE).starts(sitOn()));
              steam(it.top.put(item('pot')), LASTING);
            },
            3,
          ),
          show(
            '',
            2,
            () => wardrobe('', { scale: 0.8 }),
            ({ doors, inside }) => {
              // startOpen is used in place of open, so the doors don't swing during the 3 seconds
              // that the sweat needs.
              doors.startOpen();
              // The effect goes to the doll that put() returns, not to the wardrobe.
              sweat(inside.put(doll().mood('scared'), 40), LASTING);
            },
            3,
          ),
        ],
      },
    ],
  },
  animals: {
    zoom: 1.1,
    rows: [
      ...[cat, dog, pig].map((animal) => ({
        height: 250,
        exhibits: MOMENTS.map(([move, seconds]) =>
          show(
            move,
            1,
            () => animal(''),
            (it) => it.loop(move),
            seconds,
          ),
        ),
      })),
      {
        height: 370,
        exhibits: [
          show('', 1, doll),
          ...[
            () => cat('', { fur: '#5c5560', marks: '#5c5560' }),
            () => cat('', { fur: '#fff', marks: '#e8ddd4', bib: '#fff' }),
            () => cat('', { fur: '#b4b6c0', marks: '#7c7e8c' }).loop('sit'),
            () => dog('', { fur: '#8790a0', marks: '#565e70' }),
            () => dog('', { fur: '#fff', marks: '#4c4448', bib: '#fff' }).loop('sit'),
            () => pig('', { fur: '#8c7c80', marks: '#6c5c60' }),
          ].map((build) => show('', 1, build)),
        ],
      },
    ],
  },
  effects: {
    wall: '#d2bb9c',
    rows: [
      {
        height: 520,
        exhibits: [
          show('impact', 1, doll, (it) => impact(it, { x: 40, y: 200 }), 0.14),
          ...Object.entries({ dizziness, hearts, sweat, sleep, notes }).map(([name, effect]) =>
            show(name, 1, doll, (it) => effect(it, LASTING), 3),
          ),
          show('coins', 1, doll, coins, 0.5),
        ],
      },
      {
        height: 400,
        exhibits: [
          show(
            'steam',
            1,
            () => item('pot').set({ y: 50 }),
            (it) => steam(it, LASTING),
            3,
          ),
          show(
            'stink',
            1,
            () => item('shirt').set({ y: 33 }),
            (it) => stink(it, LASTING),
            3,
          ),
          show(
            'fire',
            1,
            () => item('wood').set({ y: 35 }),
            (it) => fire(it, { ...LASTING, y: 0 }),
            3,
          ),
          show(
            'pour',
            1,
            () => item('teapot').set({ y: 160 }),
            (it) => pour(it, { ...LASTING, x: -42, y: 4, reach: -50 }),
            3,
          ),
          show(
            'spray',
            1,
            () => new Node().set({ x: -100, y: 160 }),
            (it) => spray(it, LASTING),
            3,
          ),
          show('smoke', 1.2, doll, smoke, 0.26),
          show('rain', 1.2, pane, (it) => rain(it, LASTING), 3),
          show('snow', 1.2, pane, (it) => snow(it, LASTING), 3),
        ],
      },
    ],
  },
};

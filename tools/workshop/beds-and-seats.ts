/*
 * Describes two sheets as data: beds, seats and tables by themselves, and the same kinds of
 * furniture with people on or in them. An exhibit's builder makes a new piece, and its act then
 * reaches into the parts that piece exposes, such as quilt, mattress or seat. Acts run before time
 * advances, so a movement started there has the exhibit's seconds to play, 0.8 unless another
 * number is given.
 */
import { MOTHER, WIFE } from '../../src/people/family';
import { lieOn, sitOn, sitUp } from '../../src/people/movements/basics';
import { person } from '../../src/people/person';
import { cat } from '../../src/props/animals/cat';
import { steam } from '../../src/props/effects/clouds';
import { sleep } from '../../src/props/effects/signs';
import { sweat } from '../../src/props/effects/water';
import { bed } from '../../src/props/furniture/bed';
import { bunkBed } from '../../src/props/furniture/bunk-bed';
import { chair, sofa, stool } from '../../src/props/furniture/seats';
import { desk, table } from '../../src/props/furniture/tables';
import { wardrobe } from '../../src/props/furniture/wardrobe';

import { doll, item, LASTING, type Sheet, show } from './exhibit';

/**
 * Zoom narrows the row in units: at 1.25, 'in-use' has 2000 / 1.25 = 1600 units across. Its second
 * row has shares 2, 2.4 and 2, so the places are 500, 600 and 500 units wide.
 */
export const BEDS_AND_SEATS: Record<string, Sheet> = {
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
              // Has the default 0.8 seconds, 40 steps of 0.02, to play before the picture is
              // taken.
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
              // The person is posed before being put down, and put() hands on the node that the
              // sleep effect is given. The 3 seconds below let the lasting effect get under way.
              sleep(mattress.put(person('', WIFE).starts(lieOn()).mood('sleeping')), LASTING);
              // Uses startAs, where the sheet above shows the same state through play.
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
              // Switches off the quilt of this bed alone, as the other exhibits build their own.
              quilt.active = false;
            },
          ),
          show(
            'sitUp',
            1,
            () => bunkBed(''),
            ({ lower, upper }) => {
              // sitUp is passed as it is, while lieOn and sitOn are called to get the movement;
              // adding or dropping the brackets would pass the wrong thing.
              lower.mattress.put(person('', WIFE).starts(sitUp));
              lower.quilt.startAs('cover');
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
              right.put(person('', MOTHER).starts(sitOn()).face('left'));
            },
          ),
          show(
            '',
            2.4,
            () => table(''),
            (it) => {
              // Chair and stool become children of the table, so their x of -190 and 190 counts
              // from the table and the group moves as one exhibit.
              it.addChild(chair('', { x: -190 })).seat.put(doll().starts(sitOn()));
              // Here face() turns the stool, not the person: it is called before .seat is read
              // from its result.
              it.addChild(stool('', { x: 190 }))
                .face('left')
                .seat.put(person('', WIFE).starts(sitOn()));
              // The steam is tied to the pot that put() returns, not to the table.
              steam(it.top.put(item('pot')), LASTING);
            },
            3,
          ),
          show(
            '',
            2,
            () => wardrobe('', { scale: 0.8 }),
            ({ doors, inside }) => {
              // Starts with the doors open, so no opening movement is part of this exhibit.
              doors.startOpen();
              sweat(inside.put(doll().mood('scared'), 40), LASTING);
            },
            3,
          ),
        ],
      },
    ],
  },
};

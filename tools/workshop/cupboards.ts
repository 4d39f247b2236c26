/*
 * Describes one sheet of storage furniture and doors as data, with closed pieces next to opened
 * ones. A builder makes the piece; an act opens its parts and puts things inside before time
 * advances. The runner then steps the stage, so the picture shows the doors as far as they have
 * moved by the exhibit's seconds.
 */
import { chestOfDrawers, cupboard, nightstand, tvStand } from '../../src/props/furniture/cabinets';
import { door } from '../../src/props/furniture/door';
import { fridge } from '../../src/props/furniture/fridge';
import { television } from '../../src/props/furniture/television';
import { wardrobe } from '../../src/props/furniture/wardrobe';
import { washingMachine } from '../../src/props/furniture/washing-machine';

import { doll, item, type Sheet, show } from './exhibit';

/**
 * The numbers after the captions are shares of the row, not sizes. The first row adds up to 18.4,
 * so the closed wardrobe with 3 gets 2000 * 3 / 18.4, about 326 units, and the open one with 4.4
 * about 478, which leaves room for its doors. 'opening' stops at 0.16 seconds, 8 steps of 0.02, to
 * catch the door on its way; 'leaf.open()' has the default 0.8.
 */
export const CUPBOARDS: Record<string, Sheet> = {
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
              // Starts the movement; the doors travel during the steps that follow, after the kite
              // is already inside.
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
              // Inside this callback, door is the fridge's own part and hides the imported door()
              // function.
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
              // Again a part of the machine, not the imported door().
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
              // The inside belongs to the drawer here, while a cupboard or wardrobe exposes one
              // for the whole piece.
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
              // play() acts on the television, which put() returns, not on the stand.
              top.put(television('')).play('on');
              left.open();
            },
          ),
        ],
      },
    ],
  },
};

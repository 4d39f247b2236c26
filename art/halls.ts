import { backdrop, room, rug, sunbeam } from './backdrops';
import { type Drawing, hide, place } from './drawing';
import { thing } from './emoji';
import {
  casement,
  chandelier,
  curtains,
  fire,
  fireplace,
  floorLamp,
  painting,
  sofa,
} from './furniture';

const CURTAINS = place(curtains(330, 536, '#b5342f'), 484, 292);
const SOFA = place(sofa(290, '#3f7f8c'), 504, 724);
const FIRE = place(fire(), 268, 722);

const glass = (look: 'day' | 'dusk') => place(casement(230, 482, { arched: true, look }), 534, 318);

/** The hall of the family's mansion. */
export const mansionHall = (): Drawing =>
  room(
    {
      wall: '#f0d9ae',
      paper: 'damask',
      wainscot: '#fbf0da',
      floor: '#ecd6b0',
      boards: 'checks',
    },
    glass('day'),
    CURTAINS,
    place(painting(230, 170), 213, 336),
    place(fireplace(), 188, 596),
    place(thing('mantelpiece-clock', { size: 92 }), 282, 508),
    FIRE,
    sunbeam(540, 840, 220, 330),
    place(chandelier(136), 370, 0),
    SOFA,
    // Only wide screens show what stands at the sides.
    place(thing('potted-plant', { size: 150 }), 20, 700),
    place(floorLamp('#c9574a'), 846, 470),
    rug(500, 1050, 680, '#ad3a34', '#e7b45a'),
  );

/**
 * What shines in the hall in the evening, to lie over the same hall tinted #c8a4a6. Two acts in
 * one place then cost little more than one.
 */
export const mansionLights = (): Drawing =>
  backdrop(hide(glass('dusk'), CURTAINS, SOFA), place(chandelier(136, true), 370, 0), FIRE);

import { backdrop, room, rug, sunbeam } from './backdrops';
import { type Drawing, hide, place } from './drawing';
import { thing } from './emoji';
import { casement, chandelier, curtains, fire, fireplace, painting, sofa } from './furniture';

const CURTAINS = place(curtains(400, 560, '#b5342f'), 520, 268);
const SOFA = place(sofa(330, '#3f7f8c'), 555, 720);
const FIRE = place(fire(), 270, 722);

const glass = (look: 'day' | 'dusk') => place(casement(270, 500, { arched: true, look }), 585, 300);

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
    place(painting(250, 180), 205, 330),
    place(fireplace(), 190, 596),
    place(thing('mantelpiece-clock', { size: 92 }), 284, 508),
    place(thing('potted-plant', { size: 150 }), 40, 700),
    FIRE,
    sunbeam(600, 840, 240, 330),
    place(chandelier(150), 370, 0),
    SOFA,
    rug(500, 1060, 760, '#ad3a34', '#e7b45a'),
  );

/**
 * What shines in the hall in the evening, to lie over the same hall tinted #c8a4a6. Two acts in
 * one place then cost little more than one.
 */
export const mansionLights = (): Drawing =>
  backdrop(hide(glass('dusk'), CURTAINS, SOFA), place(chandelier(150, true), 370, 0), FIRE);

/** Things for the hand. `held(picture)` makes one of any other picture. */
import { type Colour, held, inFarHand } from '../look';
import art from './things.pictures';

export const broom = () => held(art.broom);
export const mop = () => held(art.mop);
/**
 * Without a colour the cup is pale blue. `cup`, `handbag` and `fan` take a colour; for the other
 * things here `held` is given the picture alone.
 */
export const cup = (c: Colour = '#8fd0e8') => held(art.cup, c);
export const bowl = () => held(art.bowl);
export const chopsticks = () => held(art.chopsticks);
export const money = () => held(art.money);
export const bouquet = () => held(art.bouquet);
export const handbag = (c: Colour = '#d8546c') => held(art.handbag, c);
export const fan = (c: Colour = '#fff3d8') => held(art.fan, c);
export const sword = () => held(art.sword);
/**
 * `held` makes the thing first, and `inFarHand` then takes the finished result.
 */
export const spear = () => inFarHand(held(art.spear));
export const cane = () => inFarHand(held(art.cane));

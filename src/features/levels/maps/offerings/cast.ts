/*
 * Describes how the two people of the offerings map look when it opens.
 */
import type { Look } from '../../../../people/look';
import { GREY_HAIR, rags, shoes, shortHair, trousers } from '../../../../people/wardrobe/basics';
import { balding, longBeard } from '../../../../people/wardrobe/hair';
import { hoodie } from '../../../../people/wardrobe/modern';

/**
 * A starting state: deliveries later make the body muscular and put a robe and hat on him.
 */
export const GRANDPA: Look = {
  age: 'old',
  body: 'thin',
  complexion: '#dcecf0',
  mood: 'sad',
  wears: [balding(GREY_HAIR), longBeard('#fff'), rags(), trousers('#8890a8')],
};
/**
 * His worry lasts until the basin is lit.
 */
export const GRANDSON: Look = {
  mood: 'worried',
  wears: [shortHair(), hoodie('#4c88c8'), trousers('#485068'), shoes()],
};

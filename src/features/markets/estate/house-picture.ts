/*
 * Draws a house by its name, at the place asked for, from the drawings in `houses.pictures`.
 */
import { type Node, type Picture, pictureNamed } from '../../../engine';
import { type Place, picture } from '../../../ui/build';
import houses from './houses.pictures';

export const housePicture = (FangChanName: string, place: Place): Node =>
  picture('fangziIcon', pictureNamed(houses, FangChanName) as Picture, place);

import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { type Picture, pictureNamed } from '../../../engine';
import dishes from './dishes.pictures';

/** The name under which all three screens of the tavern report. */
export const PLACE = '一家酒馆';

export function reportButton(name: string): void {
  ZaVuDurizo.SetCurGame(PLACE);
  ZaVuDurizo.BtnsReport(name);
}

export const dishOf = (id: number) => pictureNamed(dishes, `${id}`) as Picture;

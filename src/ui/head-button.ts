import { EventMgr, kpd_Event } from '../core/events';
import { ui } from '../core/pictures';
import { User } from '../core/save';
import { GameType, PrefabManage } from '../core/screens';
import { Button, Component, type Node, type Picture, pictureNamed } from '../engine';
import { group, picture, redraw } from './build';
import heads from './heads.pictures';

/** The picture of a name in the save record; the first one for a name that has none. */
export const headPicture = (name: string): Picture => pictureNamed(heads, name) ?? heads.headImg1;

/** Shows the player's head picture, also after he has chosen another one. */
export class HeadPicture extends Component {
  override onLoad(): void {
    this.#show(User.getHeadImg());
    EventMgr.onEvent_custom(kpd_Event.setHeadImg, this.#show, this);
  }

  #show(name: string): void {
    redraw(this.node, headPicture(name));
  }
}

/** The player's portrait in a golden ring, which opens the settings. */
export function headButton(place: { x?: number; y?: number } = {}): Node {
  const size = { width: 104, height: 104 };
  return group('head', { ...place, ...size }, [
    picture('头像', headPicture(User.getHeadImg()), { width: 84, height: 84 }).with(HeadPicture),
    picture('ring', ui.headFrame, size),
    picture('gear', ui.gear, { x: 36, y: -34 }),
  ]).with(Button, { handler: () => PrefabManage.loadPrefabByType(GameType.Setting) });
}

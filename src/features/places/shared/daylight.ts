import { User } from '../../../core/save/user';
import { Component, clamp, mixColors, type Node, type Picture, Sprite } from '../../../engine';
import type { SceneSet } from '../../../props/set';
import { picture } from '../../../ui/build';

// Hours of the game's clock.
const DAWN = { begins: 5, ends: 7 };
const DUSK = { begins: 18, ends: 20 };
const SUNLIT = 0xffffff;
const MOONLIT = 0x6070b8;

/** How dark it is outside: 1 at night, 0 by day. */
function darkness(): number {
  const hour = User.getTimeHour() + User.getTimeMin() / 60;
  const share = ({ begins, ends }: typeof DAWN) => clamp((hour - begins) / (ends - begins), 0, 1);
  return 1 - share(DAWN) + share(DUSK);
}

class Nightfall extends Component {
  override onLoad(): void {
    this.#follow();
    this.schedule(this.#follow, 1);
  }

  #follow = (): void => {
    this.node.tint = mixColors(SUNLIT, MOONLIT, darkness());
  };
}

/** Lets night fall over the ground of a map. What stands on it is lit. */
export function nightfall({ backdrop }: SceneSet): void {
  backdrop.add(Nightfall);
}

class SkyBehind extends Component {
  day!: Picture;
  night!: Picture;

  override onLoad(): void {
    this.#follow();
    this.schedule(this.#follow, 1);
  }

  #follow = (): void => {
    (this.node.get(Sprite) as Sprite).picture = darkness() > 0.5 ? this.night : this.day;
  };
}

/** A window, or a hole: a picture that shows the sky of the hour. */
export const withSky = (name: string, views: { day: Picture; night: Picture }): Node =>
  picture(name, views.night).with(SkyBehind, views);

import { User } from '../../../core/save';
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

class ByTheHour extends Component {
  draw!: (darkness: number) => void;

  override onLoad(): void {
    this.#follow();
    this.schedule(this.#follow, 1);
  }

  #follow = (): void => this.draw(darkness());
}

/** Lets night fall over the ground of a map. What stands on it is lit. */
export function nightfall({ backdrop }: SceneSet): void {
  backdrop.add(ByTheHour, {
    draw: (darkness) => backdrop.set({ tint: mixColors(SUNLIT, MOONLIT, darkness) }),
  });
}

/** A window, or a hole: a picture that shows the sky of the hour. */
export function withSky(name: string, { day, night }: { day: Picture; night: Picture }): Node {
  const node = picture(name, night);
  const sprite = node.get(Sprite) as Sprite;
  return node.with(ByTheHour, {
    draw: (darkness) => {
      sprite.picture = darkness > 0.5 ? night : day;
    },
  });
}

import { type Box, clock, Ending, Node, type Point, type Skeleton, type Waitable } from '../engine';

/** What people, animals and props have in common: a node with a figure that is drawn facing right. */
export class Actor extends Node {
  skeleton!: Skeleton;
  /** Its size at a height in the parent, where what stands further back is smaller. */
  sizeAt: (y: number) => number = () => 1;
  /** The end of the way that it is on. */
  #way: Ending | undefined;
  #goal: Point = { x: 0, y: 0 };

  /** Where its faces will be when it has come to the end of its way, in world units. */
  facesAhead(): Box[] {
    return this.skeleton.facesInTurn().map((face) => this.#whenArrived(face));
  }

  /** Waits for a named moment of what plays, such as the impact of a blow. */
  moment(name: string): Waitable {
    return this.skeleton.moment(name);
  }

  /** Turns to a side, or to where another node is. */
  face(target: Node | 'left' | 'right'): this {
    const side = typeof target === 'string' ? target : this.#sideOf(target);
    this.scaleX = Math.abs(this.scaleX) * (side === 'left' ? -1 : 1);
    return this;
  }

  /**
   * Turns to a place in the parent's space and moves there, at so many units a second. A new way
   * ends the old one without its `arrived`; the scripts that wait for it go on.
   */
  protected travel(x: number, y: number, speed: number, arrived?: () => void): Waitable {
    this.halt();
    const way = new Ending();
    this.#way = way;
    this.#goal = { x, y };
    if (x !== this.x) this.face(x < this.x ? 'left' : 'right');
    clock.add({
      place: this,
      step: (seconds) => {
        if (this.destroyed) this.halt();
        if (this.#way !== way) return false;
        const left = Math.hypot(x - this.x, y - this.y);
        const share = (speed * seconds) / left;
        if (share < 1) {
          this.x += (x - this.x) * share;
          this.y += (y - this.y) * share;
          return true;
        }
        this.set({ x, y }).halt();
        arrived?.();
        return false;
      },
    });
    return way.wait;
  }

  /** Ends the way where it is. */
  protected halt(): void {
    this.#way?.reach();
    this.#way = undefined;
  }

  #whenArrived({ x, y, width, height }: Box): Box {
    const goal = this.#way ? this.#goal : this;
    const from = this.toWorld();
    const to = this.parent?.toWorld(goal.x, goal.y) ?? from;
    const growth = this.sizeAt(goal.y) / this.sizeAt(this.y);
    return {
      x: to.x + (x - from.x) * growth,
      y: to.y + (y - from.y) * growth,
      width: width * growth,
      height: height * growth,
    };
  }

  #sideOf(other: Node): 'left' | 'right' {
    const world = other.toWorld();
    const { x } = this.parent?.fromWorld(world.x, world.y) ?? world;
    return x < this.x ? 'left' : 'right';
  }
}

/*
 * Puts at least 30 nodes through 2000 rounds of random deeds for each seed, while the callbacks of
 * their components start further deeds in the middle of the running one. A `Witness` on each node
 * checks the order of its own callbacks, and `faultOf` compares the node with its parent and
 * component after each round. Both kinds of fault end up in `Witness.faults`, which must still be
 * empty when a round ends.
 */
import { beforeEach, expect, it } from 'vitest';
import { Component, Node, seeded, stage } from '.';

beforeEach(() => stage.clear());

/** Checks the order of its life while its callbacks turn the tree upside down. */
class Witness extends Component {
  static trouble = () => {};
  static faults: string[] = [];
  #seen = '';

  override onLoad = () => this.#note('L', /^$/);
  override onEnable = () => this.#note('E', /[LD]$/);
  override onDisable = () => this.#note('D', /[ESU]$/);
  override start = () => this.#note('S', /E$/);
  /**
   * Right after `LES` or `LESDE`, but not after `LE`, where `start` is still due, nor after
   * `LESD`, where the component is off.
   */
  override update = () => this.#note('U', /S(.*[EU])?$/);
  override onDestroy = () => this.#note('X', /[LD]$/);

  #note(moment: string, after: RegExp): void {
    if (!after.test(this.#seen)) Witness.faults.push(`${moment} after ${this.#seen}`);
    // Noted before the trouble starts: a nested deed can call back into this same component, whose
    // check must see this moment.
    this.#seen += moment;
    Witness.trouble();
  }
}

/** What is wrong with a node, if anything. */
function faultOf(node: Node): string | undefined {
  const { awake, enabled, life } = node.get(Witness) as Witness;
  const { parent } = node;
  if (node.shown !== (node.active && parent?.shown === true)) return 'shown';
  if (awake !== (node.shown && enabled)) return 'awake';
  if (node.destroyed !== (life === 'destroyed')) return 'ended';
  if (parent && parent.children.indexOf(node) !== parent.children.lastIndexOf(node)) return 'twice';
  return parent?.children.includes(node) === false ? 'lost' : undefined;
}

it.each([1, 2, 3, 4, 5, 6, 7, 8])('keeps the tree sound in any turmoil (%i)', (seed) => {
  const random = seeded(seed);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T;
  let nodes: Node[] = [];
  const switchOver = (what: Node | Component) => {
    if (what instanceof Node) what.active = !what.active;
    else what.enabled = !what.enabled;
  };
  const deeds: ((node: Node) => void)[] = [
    (node) => switchOver(node),
    (node) => switchOver(node.get(Witness) as Witness),
    (node) => node.setParent(stage.root),
    (node) => {
      const parent = pick(nodes);
      if (!parent.isInside(node)) node.setParent(parent);
    },
    (node) => node.removeFromParent(),
    (node) => node.destroy(),
  ];
  let depth = 0;
  const act = () => {
    depth++;
    pick(deeds)(pick(nodes));
    depth--;
  };
  Witness.faults = [];
  Witness.trouble = () => {
    // At most four deeds nest, since `depth` is 4 inside the fourth.
    if (depth < 4 && random() < 0.4) act();
  };

  for (let i = 0; i < 2000; i++) {
    // Nodes destroyed in a round stay listed until here, so `faultOf` still checks them.
    nodes = nodes.filter((node) => !node.destroyed);
    while (nodes.length < 30) nodes.push(new Node(`${i}`).with(Witness));
    if (i % 4 === 0) stage.step(0.01);
    else act();
    for (const node of nodes) {
      const fault = faultOf(node);
      if (fault) Witness.faults.push(`${node.path()}: ${fault}`);
    }
    expect(Witness.faults, `deed ${i}`).toEqual([]);
  }
});

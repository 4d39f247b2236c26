/*
 * Puts together the terrace, the couple, their clouds and the tray, and returns the parts that the
 * level's script goes on to use. The places are made first, because the clouds are filled with
 * their nodes and the tray needs their spots as targets.
 */
import { sitOn } from '../../../../people/movements/basics';
import { think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { dragOnto, Tray } from '../shared';
import { clouds, ThoughtPlace } from './clouds';
import { MAN, WOMAN } from './couple';
import { CHANGES, type Change, THOUGHTS, type Thought } from './lines';
import art from './pictures';
import thoughts from './thoughts.pictures';

export function roofTerrace() {
  const set = sceneSet('layerNode', art.roof);
  const seated = { scale: 1.15 };
  const man = set.stand(person('男', MAN, seated).starts(sitOn()).loop(think), 404, 1092);
  const woman = set.stand(person('女', WOMAN, seated).starts(sitOn()).loop(think), 596, 1092);
  woman.face(man);

  const places = Object.fromEntries(
    THOUGHTS.map((thought) => [thought, new ThoughtPlace(thought)]),
  ) as Record<Thought, ThoughtPlace>;
  const minds = clouds((thought) => places[thought].node);
  set.put(group('checkNodeList', {}, minds), 500, 410);
  // Starts inactive at nearly the same place as the clouds, and is shown when they have run
  // together.
  const sharedThought = picture('共识', art.sharedThought, { active: false }).with(PopIn);
  set.put(sharedThought, 500, 430);

  const tray = new Tray(
    THOUGHTS.map((name) => ({ name, picture: thoughts[name], spot: places[name].spot })),
    { missSound: '放置错误' },
  );
  function layOut(name: Change, x: number, y: number): void {
    // The target is the tray cell of the thought to be changed and not a place in a cloud: the
    // stockings go onto `美女`, the melon onto `新闻`.
    const cell = tray.cell(CHANGES[name].from).node;
    // Sharing the tray's `moveNode` gives these things the same node to move in as the thoughts.
    const how = { moveNode: tray.moveNode, isExact: true, returnSeconds: 0.2 };
    dragOnto(set.put(picture(name, art[name]), x, y), cell, how);
  }
  layOut('丝袜', 258, 834);
  layOut('西瓜', 742, 1072);

  const root = group('男女所想', {}, [set, tray.node]);
  return { root, set, man, woman, places, minds, sharedThought, tray };
}

import { Common5 } from '../../../../core/common5';
import { GameType } from '../../../../core/screens';
import { Component, type Node } from '../../../../engine';
import { iconButton } from '../../../../ui/icon-button';
import { MapArea, moveTo } from '../area';
import { isMessageDue } from '../phone-button';
import art from './signs.pictures';

class Drawn extends Component {
  draw = (): void => {};
}

/** Lets a node of a map follow the save record: `draw` runs at every refresh, also while it is hidden. */
export function drawnBy<N extends Node>(node: N, draw: () => void): N {
  return node.with(Drawn, { draw });
}

export function shownWhile<N extends Node>(node: N, holds: () => boolean): N {
  return drawnBy(node, () => node.set({ active: holds() }));
}

function drawAll(node: Node): void {
  for (const part of node.components) if (part instanceof Drawn) part.draw();
  for (const child of node.children) drawAll(child);
}

/** The script of a map whose pieces say themselves how they follow the save record. */
export class MapScreen extends MapArea {
  protected override refresh(): void {
    drawAll(this.node);
  }
}

/** A map on this side of the gate, where a letter from the old kingdom can only be heard. */
export class ModernMap extends MapScreen {
  override redraw(): void {
    super.redraw();
    this.hearLetters();
  }

  protected hearLetters(): void {
    if (isMessageDue('XG')) Common5.playEffect('sound/手机信息');
  }
}

/** The bus between the town and downtown. The story calls downtown "省城". */
export function busButton(to: GameType.CityPrefab | GameType.ShiQuPrefab): Node {
  const caption = to === GameType.ShiQuPrefab ? '去省城' : '回镇上';
  return iconButton('市区', art.bus, () => moveTo(to), caption);
}

/*
 * Builds the two rows that run along a search scene, one of heads to drag and one of clues to
 * uncover. Each has a hidden pattern cell and a content node, which are handed to the list script
 * that fills the row once it gets its data. Both rows start inactive, so whoever adds one has to
 * activate it. Children are looked up by name, so a new name here has to be changed there as well.
 */
import { ui } from '../../core/pictures';
import { Layout, Mask, Node, ScrollView } from '../../engine';
import { ChaDianListScript2, ChaDianScript2 } from '../../kit/clues/clue-strip';
import { HeadIconScipt2, HeadNodeList2 } from '../../kit/clues/head-list';
import { MoveTouchScript2 } from '../../kit/clues/silhouette-drag';
import { group, picture, text } from '../../ui/build';
import { PopIn } from '../../ui/pop-in';

const NOTE = { size: 28, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x4a2c1a };
const CAPTION = { size: 24, bold: true };

/** The row of heads that wait for their silhouettes. */
export function headStrip(y: number): Node {
  // The drag script sits on the icon alone, so the plate and the name stay in the row while the
  // head moves.
  const headNode = group('head', { width: 140, height: 180, active: false }, [
    picture('plate', ui.cell, { width: 136, height: 176 }),
    text('labName', '', { y: -64, width: 136, height: 32 }, { size: 24 }),
    picture('icon', ui.headFrame, { y: 18, width: 112, height: 120 }).with(MoveTouchScript2),
  ]).with(HeadIconScipt2);
  // Keeps its width of 600 however many heads there are, and centres them in it.
  const headNodeContent = group('content', { width: 600, height: 180 }, []).with(Layout, {
    gapX: 8,
    grow: false,
    centered: true,
  });
  // The pattern stands beside the content and not in it, so that the content's children are just
  // the real heads.
  return group('HeadNodeList', { y, active: false }, [
    text('提示', '拖动人物到上方对应人影框', { y: 118 }, NOTE),
    headNode,
    headNodeContent,
  ]).with(HeadNodeList2, { headNode, headNodeContent });
}

/** The strip of covered clues. */
export function clueStrip(y: number): Node {
  // A cell starts covered: the cover is active, while the icon and the caption wait inactive until
  // the clue is found.
  const chadianNode = group('chadian', { width: 125, height: 140, active: false }, [
    picture('plate', ui.cell, { width: 125, height: 138 }),
    picture('icon', ui.clueCover, { y: 16, width: 88, height: 94, active: false }).with(PopIn),
    text('labName', '', { y: -49, width: 121, height: 32, active: false }, CAPTION),
    picture('fugaiNode', ui.clueCover),
  ]).with(ChaDianScript2);
  // The cells hang 23 units below the middle of their row.
  const chadianNodeContent = new Node('content')
    .set({ y: 23, height: 140, anchorX: 0 })
    .with(Layout, { gapX: 10, padding: 5 });
  // Crops the row to 600, as the content grows to the right from its left edge and can be wider:
  // seven clues take 945.
  const view = group('view', { width: 600, height: 140 }, [chadianNodeContent]).with(Mask);
  // The plate is the scroll view itself, so the background stays put while the content slides over
  // it.
  const scrollView = picture('scrollView', ui.plate, { width: 600, height: 140 })
    .with(ScrollView, { content: chadianNodeContent, horizontal: true, vertical: false })
    .addChildren(view);
  return group('chadianIconList', { y, active: false }, [chadianNode, scrollView]).with(
    ChaDianListScript2,
    { chadianNode, chadianNodeContent },
  );
}

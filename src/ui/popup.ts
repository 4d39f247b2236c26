import { ui } from '../core/pictures';
import { WidthAdaptor } from '../core/screens';
import { Blocker, clock, glide, HEIGHT, Node, tween } from '../engine';
import { group, picture, pictureButton, text } from './build';

/** Dims and blocks everything beneath. */
export function curtain(opacity = 170): Node {
  return picture('curtain', ui.white, {
    width: 1000,
    height: HEIGHT,
    tint: 0x000000,
    opacity,
  }).with(Blocker);
}

const TITLE = { size: 40, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x8c231d };

/**
 * A popup: a board with a ribbon, which grows into place over the dimmed screen. With a way to close
 * it, it has a close button in its corner.
 */
export function popup(
  name: string,
  title: string,
  size: { width: number; height: number },
  children: Node[],
  close?: () => void,
): Node {
  const corner = { x: size.width / 2 - 30, y: size.height / 2 - 14 };
  const board = picture('board', ui.panel, size).addChildren(
    picture('ribbon', ui.ribbon, {
      y: size.height / 2 - 6,
      width: Math.max(title.length * 44 + 170, 320),
    }).addChildren(text('title', title, { y: 6 }, TITLE)),
    ...children,
    close && pictureButton('closeBtn', ui.close, close, corner),
  );
  // Only a little smaller, so that a tap during the animation still hits its button.
  board.set({ scale: 0.86, opacity: 0 });
  glide(board, 0.1, { opacity: 255 });
  glide(board, 0.22, { scale: 1 }, 'backOut');
  const shade = curtain();
  tween(shade).to(0, { opacity: 0 }).to(0.15, { opacity: shade.opacity }).start();
  const frame = group('frame', {}, [board]).with(WidthAdaptor, { width: size.width + 16 });
  return new Node(name).addChildren(shade, frame);
}

/** In seconds. Nobody reads a popup sooner. */
const UNREAD_SECONDS = 0.7;

/** For what comes by itself and asks something: a finger that was on its way elsewhere must not answer. */
export function unasked(popup: Node): Node {
  popup.deafUntil = clock.time + UNREAD_SECONDS;
  return popup;
}

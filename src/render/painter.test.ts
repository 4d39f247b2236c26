/*
 * Runs the painter over small scenes and over real screens, with stubs that write down names
 * instead of drawing. The resulting string shows what was painted, what was only kept because
 * something covers it, and which nodes were put together in a layer before fading.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Node, type NodeValues, type Picture, type Rig, Skeleton, Sprite, stage } from '../engine';
import stall from '../features/businesses/stall/DiTanMaiHuo.screen';
import dealer from '../features/goods/dealer/GDaoYeShouGou.screen';
import grocery from '../features/markets/grocery/XiaoMaibu.screen';
import screws from '../features/mini-games/screws/Game_dls.screen';
import chat from '../features/story/chats/ChatDialog.screen';
import { Painter } from './painter';
import { TextPainter } from './text/text-painter';

const SCREEN = { width: 600, height: 1000 };
/**
 * Puts the origin in the middle of the screen and turns y upward: (0, 0) becomes pixel (300, 500),
 * and y = 500 the top edge.
 */
const VIEW = { a: 1, b: 0, c: 0, d: -1, tx: SCREEN.width / 2, ty: SCREEN.height / 2 };

afterEach(() => stage.clear());

/**
 * As large as the screen, so at its default place it covers everything beneath it, provided it is
 * opaque.
 */
const shown = (name: string) =>
  new Node(name).set(SCREEN).with(Sprite, { picture: { name } as Picture });

const figure = (name: string) =>
  new Node(name).with(Skeleton, {
    rig: {
      clip: () => undefined,
      pose: (_clip, _time, _skin, put) => put({ name } as Picture, 0, VIEW, 1),
    } satisfies Rig,
  });

/**
 * The names of the pictures that a first frame paints, back to front, and of those that it keeps.
 * What fades as one picture stands in brackets, with its opacity.
 */
function painted(): string {
  // Filled by the stubs in the order of the painter's calls, so the order of the names is itself
  // under test.
  const names: string[] = [];
  const patchesOf = ({ name }: Picture) => {
    names.push(name);
    // No patches, so nothing reaches the quads, whose stub knows only layers.
    return [];
  };
  const keep = ({ name }: Picture) => names.push(`(${name})`);
  const glyphs = { width: () => 1 };
  const quads = {
    beginLayer: () => names.push('['),
    endLayer: (alpha: number) => names.push(`]${alpha}`),
  };
  const painter = new Painter(quads as never, { patchesOf, keep } as never, glyphs as never);
  painter.paint(stage.root, VIEW, SCREEN.width, SCREEN.height);
  painter.keepCovered();
  return names.join(' ');
}

type Values = Partial<NodeValues>;

// Each row changes the shop, then the layer around it. A width of 598 leaves one pixel free on
// each side and still counts as covering, whereas a shift by 2 does not. Opacity goes up to 255,
// so even 254 lets the room be painted.
it.each<[string, Values, Values, string]>([
  ['covers the screen', {}, {}, 'shop popup (room)'],
  ['leaves a pixel free at its sides', { width: SCREEN.width - 2 }, {}, 'shop popup (room)'],
  ['is not opaque', { opaque: false }, {}, 'room shop popup'],
  ['fades', { opacity: 254 }, {}, 'room shop popup'],
  ['fades with its layer', {}, { opacity: 200 }, 'room shop popup'],
  ['springs open', { scale: 0.9 }, {}, 'room shop popup'],
  ['shakes', { y: 2 }, {}, 'room shop popup'],
  ['is hidden', { active: false }, {}, 'room popup'],
  ['is ordered beneath the room', { order: -1 }, {}, 'shop room popup'],
])(
  'paints what can be seen, and keeps what is covered, when the shop %s',
  (_, ofShop, ofLayer, expected) => {
    // The closed door is inactive, so it must appear neither among the painted names nor among the
    // kept ones.
    const room = shown('room').addChildren(shown('closed door').set({ active: false }));
    const shop = shown('shop').set({ opaque: true, ...ofShop });
    stage.root.addChild(new Node().set(ofLayer).addChildren(room, shop, shown('popup')));
    expect(painted()).toBe(expected);
  },
);

it.each(Object.entries({ stall, dealer, grocery, screws, chat }))(
  'only keeps what lies beneath the %s',
  (_, { build }) => {
    // Text is left out, since the glyph stub offers nothing but a width.
    vi.spyOn(TextPainter.prototype, 'paint').mockReturnValue();
    stage.root.addChildren(shown('place'), build());
    // The brackets matter: a painted place would be listed without them.
    expect(painted()).toContain('(place)');
  },
);

it('fades what holds a figure as one picture, so that nothing shows through clothes', () => {
  // Half of 255, which the layers receive as 0.5.
  const half = { opacity: 127.5 };
  const scene = new Node().set(half).addChildren(shown('room'), figure('man'));
  // The ghost has an opacity of its own and gets a layer within the scene's. That inner layer ends
  // with 0.5, not 0.25, because the outer one applies its share afterwards.
  scene.addChildren(figure('ghost').set(half), figure('hidden').set({ active: false }));
  // Equally faded but without a figure, so it gets no layer.
  const panel = new Node().set(half).addChildren(shown('panel'), shown('icon'));
  stage.root.addChildren(scene, panel);
  expect(painted()).toBe('[ room man [ ghost ]0.5 ]0.5 panel icon');
});

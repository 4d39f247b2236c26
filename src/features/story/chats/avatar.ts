import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { Mask, type Node } from '../../../engine';
import { speakerLook } from '../../../people/cast';
import type { Mood } from '../../../people/look';
import { person } from '../../../people/person';
import { portraitOf } from '../../../people/portraits';
import { group, picture } from '../../../ui/build';
import { headPicture } from '../../../ui/head-button';
import art from './pictures';
import type { Theme } from './themes';

export const AVATAR_SIZE = 112;
/** The player's name among the portraits. */
export const ME = '我';
/** The hero as he will be beyond the gate. */
export const LATER_ME = '未来的我';
/** The head picture that shows the hero himself. With any other the player keeps that one. */
const HERO_HEAD = 'headImg1';

const WINDOW = { width: 100, height: 100 };
/** Shows a portrait, or a doll, from the collar up. */
const ZOOM = 0.6;
/** The middle of a doll's face in the window: hair and hats need the room above it. */
const FACE_Y = -9;

/** Everybody has a ground of his own, by which the eye finds him in a group. */
const GROUNDS: Record<string, number> = {
  我: 0x9fd4f5,
  林珊: 0xffdfa8,
  林邪: 0xcbb8f2,
  厉娜: 0xa9e2c8,
  林霸: 0xe09a8c,
  楚峰: 0xc6dfa2,
  楚靓: 0xffd08c,
  楚丽: 0xa8dfe6,
  楚瑶: 0xf9c2e0,
  冼英: 0x9fe0d2,
  妇好: 0xffb8a0,
  红玉: 0xb4c0dc,
  妙真: 0xc0bcee,
  木兰: 0xf2a488,
};

/** "楚峰" of "楚峰(村长)". */
export const plainName = (name: string): string => name.replace(/\(.*/, '');

function framed(name: string, theme: Theme, face: Node | undefined): Node {
  const ground = picture('ground', ui.white, {
    ...WINDOW,
    tint: GROUNDS[plainName(name)] ?? 0xf3c9a0,
  });
  return group('avatar', { width: AVATAR_SIZE, height: AVATAR_SIZE }, [
    group('window', WINDOW, [ground, face]).with(Mask),
    picture('frame', art.frame, { tint: theme.paper }),
  ]);
}

/** The name and the age under which the cast knows somebody. */
const inCast = (name: string, theme: Theme): [name: string, isAncient: boolean] =>
  name === LATER_ME ? [ME, true] : [name, theme.isAncient];

const hasOwnHead = (name: string) => name === ME && User.getHeadImg() !== HERO_HEAD;

/** The still picture of a person, by the `imgPath` of the chat. */
export function avatar(name: string, theme: Theme): Node {
  if (hasOwnHead(name))
    return framed(name, theme, picture('head', headPicture(User.getHeadImg()), { scale: 1.2 }));
  const portrait = portraitOf(...inCast(name, theme));
  return framed(name, theme, portrait && picture('portrait', portrait, { scale: ZOOM }));
}

/** The same alive: it shows the mood of a line, and moves the mouth for so many seconds. */
export function actingAvatar(name: string, theme: Theme, mood: Mood, seconds: number): Node {
  if (hasOwnHead(name)) return avatar(name, theme);
  const doll = person(name, speakerLook(...inCast(name, theme)), { scale: ZOOM });
  doll
    .face(name === ME ? 'left' : 'right')
    .mood(mood)
    .speak(seconds);
  // People differ in height, and the old stoop.
  const [face] = doll.skeleton.faces();
  if (face) doll.set({ x: -face.x - face.width / 2, y: FACE_Y - face.y - face.height / 2 });
  return framed(name, theme, doll);
}

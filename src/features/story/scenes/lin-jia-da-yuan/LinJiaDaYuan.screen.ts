import { soft, ui } from '../../../../core/pictures';
import { screen } from '../../../../core/screens/screen';
import { Blocker, Fasten, HEIGHT, Node, tween } from '../../../../engine';
import { ANodeClickScript2 } from '../../../../kit/tap/tap';
import { group, picture, text, textButton } from '../../../../ui/build';
import { draggingHand, pointingHand } from '../../../../ui/hand';
import { personNode, silhouetteNode } from '../../../../ui/person';
import { PopIn } from '../../../../ui/pop-in';
import { speechBubbles } from '../../../../ui/speech-bubble';
import { hintButton } from '../../hint';
import { clueStrip, headStrip } from '../../strips';
import { LinJiaDaYuan } from './lin-jia-da-yuan';
import { PEOPLE } from './people';
import art from './pictures';
import { sounds } from './sounds';

/** Where the strips of heads and clues lie. */
const STRIP = -455;

/** An invisible area of the picture that can be tapped once. */
function spot(name: string, x: number, y: number, width: number, height: number, shows?: Node) {
  return group(name, { x, y, width, height }).with(ANodeClickScript2, {
    isEmitTargetHide: true,
    tiggerNodeArray: shows ? [shows] : [],
  });
}

function title(): Node {
  return group('标题框', { width: 560, height: 84 }, [
    picture('frame', ui.titleFrame, { width: 560, height: 84 }),
    text(
      'label',
      '找出豪门赘婿被羞辱的过程',
      { y: 4, width: 500, height: 60 },
      { size: 36, bold: true },
    ),
  ]).with(Fasten, { top: 60 });
}

function backdrop(evening = false): Node {
  const size = { width: 1000, height: HEIGHT };
  const hall = picture('背景', art.hall, size);
  if (!evening) return hall;
  return group('背景', size, [
    hall.set({ tint: 0xc8a4a6 }),
    picture('lights', art.eveningLights, size),
    picture('glow', soft.glow, { y: 450, width: 900, height: 900, opacity: 120 }),
  ]);
}

/** A phone that wants to be touched. */
function vibrate(phone: Node): void {
  const shake = tween(phone).to(0.04, { angle: 2 }).to(0.08, { angle: -2 }).to(0.04, { angle: 0 });
  shake.repeat(3).delay(1.2).repeat().start();
}

/** Silhouettes further back are lighter, so that each can be told from the others. */
const BACK = { tint: 0x75596a };

/** The hero is slapped and loses his clothes. */
function firstAct() {
  const places = {
    hero: { x: -60, y: -270 },
    wife: { x: 215, y: -300 },
    mother: { x: -200, y: -180 },
    brother: { x: 85, y: -185 },
  };
  const hero = personNode('男主', PEOPLE.hero, places.hero, '男主蹲下呼吸');
  const wife = personNode('老婆', PEOPLE.wife, places.wife, 'cry');
  const mother = personNode('丈母娘', PEOPLE.mother, places.mother, '丈母娘');
  const brother = personNode('小舅子', PEOPLE.brother, places.brother, '小舅子');
  const figures = [hero, wife, mother, brother];
  // It leaves all other spots free.
  const phone = picture('丈母娘手机放大', art.phone, { x: 5, y: 95, active: false })
    .addChildren(
      text('直播', '直播中', { x: -43, y: 165 }, { size: 24, bold: true, color: 0xffffff }),
    )
    .with(ANodeClickScript2, { isEmitTargetHide: true })
    .with(PopIn);
  vibrate(phone);
  const scissors = spot('jianDao', 110, -30, 130, 140);
  scissors.active = false;
  const renYingShowList = group('renYingShowList', {}, [mother, brother, hero, wife]);
  const layer = group('layer1', {}, [
    backdrop(),
    group('renyingList', {}, [
      silhouetteNode('影子0', PEOPLE.hero, { ...places.hero, order: 1 }, '男主蹲下呼吸'),
      silhouetteNode('影子1', PEOPLE.wife, { ...places.wife, order: 1 }, 'cry'),
      silhouetteNode('影子2', PEOPLE.mother, { ...places.mother, ...BACK }, '丈母娘'),
      silhouetteNode('影子3', PEOPLE.brother, { ...places.brother, ...BACK }, '小舅子'),
    ]),
    renYingShowList,
    headStrip(STRIP),
    clueStrip(STRIP),
    group('chadianTouchList', { active: false }, [
      spot('shouShangTui', -45, -235, 150, 100),
      spot('kuLian', 205, -60, 130, 130),
      spot('shouJi', -155, 45, 90, 100, phone),
      scissors,
      phone,
    ]),
    draggingHand('手指箭头', { x: -215, y: STRIP }, { x: -60, y: -130 }),
    pointingHand('手指箭头2', { x: -35, y: -240, active: false }),
    speechBubbles(wife, brother, hero, mother),
  ]);
  return { layer, figures, renYingShowList };
}

/** The couple is thrown out. */
function secondAct() {
  const sister = personNode('弟媳', PEOPLE.sister, { x: 205, y: -185 }, 'laugh');
  const mother = personNode('丈母娘', PEOPLE.mother, { x: -215, y: -180 }, 'point');
  const hero = personNode('男主', PEOPLE.hero, { x: -120, y: -290 }, '男主蹲下呼吸无衣服');
  const wife = personNode('老婆', PEOPLE.wife, { x: 45, y: -310 }, 'cry');
  const layer = group('layer2', { active: false }, [
    backdrop(true),
    mother,
    group('renyingList', {}, [
      silhouetteNode('影子0', PEOPLE.sister, { x: 205, y: -185 }, 'laugh'),
    ]),
    sister,
    hero,
    wife,
    headStrip(STRIP),
    clueStrip(STRIP),
    group('chadianTouchList', { active: false }, [
      spot('beiXin', -125, -195, 110, 100),
      spot('kuLian2', 45, -70, 120, 120),
      spot('diXiLian', 205, 55, 130, 130),
    ]),
    draggingHand('手指箭头', { x: 8, y: STRIP }, { x: 205, y: 0 }),
    speechBubbles(hero, sister, wife, mother),
  ]);
  return { layer, figures: [sister] };
}

/** A dark card on which the rest is told. Only the back button lies above it. */
function closingCard(): Node {
  return group('layer3', { active: false }, [
    picture('dark', ui.white, { width: 1000, height: HEIGHT, tint: 0x171017 }),
    picture('老屋', art.oldHouse, { y: 170 }),
    text(
      'str',
      '',
      { y: -130, width: 480, height: 260 },
      { size: 38, lineHeight: 62, color: 0xf6e7cf },
    ),
  ]).with(Blocker);
}

/** The screen "LinJiaDaYuan". */
export function linJiaDaYuan(): Node {
  const first = firstAct();
  const second = secondAct();
  const root = new Node('LinJiaDaYuan').set({ width: 1000, height: HEIGHT }).with(Blocker);
  const script = root.add(LinJiaDaYuan, {
    layerNode: [first.layer, second.layer],
    yingziTarget1: first.figures,
    yingziTarget2: second.figures,
    renYingShowList: first.renYingShowList,
  });
  return root.addChildren(
    // Beneath the first act, which fades away.
    second.layer,
    first.layer,
    title(),
    hintButton({ x: -190, y: -605 }, 0),
    closingCard(),
    textButton('exitRoom', '返回', 'orange', () => script.starGame(), { x: 190, y: -605 }),
  );
}

export default screen({ build: linJiaDaYuan, script: LinJiaDaYuan, sounds, pictures: art });

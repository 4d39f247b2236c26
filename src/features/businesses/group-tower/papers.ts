/*
 * Builds the papers for the chairman's desk: the proposal, the news of its outcome and the note
 * that none is left. Each builder returns a node and leaves all decisions to the callbacks it
 * gets, while the screen script lays the node down and clears the one before. signature() is a
 * script that runs on a proposal already lying there, and finds its buttons by name. Positions
 * count from the middle of the sheet.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { Blocker, glide, Mask, type Node, type Picture, type Script, tween } from '../../../engine';
import { effects } from '../../../sound';
import { group, picture, pictureButton, text, textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { PopIn } from '../../../ui/pop-in';
import { type Contract, nixijituanhetongConfigs } from './contracts';
import art from './pictures';
import projects from './projects.pictures';

// What lies on the desk, one at a time. The faces above it stay free.

const RED = 0xd20d00;
/**
 * Red marks a gain and green a loss, as is usual on Chinese stock boards.
 */
const GREEN = 0x03a239;
const GREY = 0x8a7460;
const BODY = { size: 30, lineHeight: 44, align: 'left' } as const;
const BESIDE_PHOTO = { x: 92, width: 320, height: 180 };
/**
 * Below the paper: half its height is 250, so -296 lies past the lower edge.
 */
const BUTTONS_Y = -296;
/** The name takes this long to write, and the seal then this long to land and dry. */
const NAME_SECONDS = 2;
const SEAL_SECONDS = 0.5;
/**
 * Where the name starts, and how wide it gets: from -96 to 74, above the line that hetongLayer
 * draws from -125 to 105.
 */
const NAME = { x: -96, y: -170, width: 170 };

/**
 * The white default tint leaves the sheet its own colour; the news passes a cooler grey.
 */
function paper(name: string, children: Node[], tint = 0xffffff): Node {
  return picture(name, art.sheet, { y: -290, width: 580, height: 500, tint })
    .with(Blocker)
    .with(PopIn, { from: 0.9 })
    .addChildren(...children);
}

const rule = (y: number, tint: number) =>
  picture('rule', ui.white, { y, width: 500, height: 4, tint });

/**
 * indexOf compares objects, so the contract must be the very one from the table. A copy would give
 * -1 and find no picture. The pictures must also keep the table's order.
 */
function photo(contract: Contract, y: number): Node {
  const thing = projects[nixijituanhetongConfigs.indexOf(contract)] as Picture;
  return picture('photo', art.photo, { x: -170, y, angle: 3 }).addChildren(picture('thing', thing));
}

/** A proposal, which tells nothing of how it will end. */
export function hetongLayer(contract: Contract, left: number, sign: () => void, next: () => void) {
  // The count includes this proposal, which is still unhandled while it lies here: the first of a
  // fresh batch says 5.
  return paper('hetongLayer', [
    text('kind', '项目合作案', { x: -180, y: 208 }, { size: 28, color: GREY }),
    text('cishu', `剩余${left}份`, { x: 194, y: 208 }, { size: 28, bold: true, color: GREY }),
    text('xiangmuTitle', contract.goodsName, { y: 146 }, { size: 48, bold: true, color: 0xc8362e }),
    rule(102, 0xc8362e),
    photo(contract, -2),
    text('pitch', contract.pitch, BESIDE_PHOTO, BODY),
    text('signer', '董事长：', { x: -186, y: -176 }, { size: 30, bold: true }),
    picture('line', ui.white, { x: -10, y: -212, width: 230, height: 3, tint: GREY }),
    group('buttons', { y: BUTTONS_Y }, [
      textButton('xiayizhangBtn', '下一张', 'orange', next, { x: -140, width: 250 }),
      textButton('qianshuBtn', '签 署', 'green', sign, { x: 140, width: 250 }),
    ]),
  ]);
}

/** The pen writes his name on a proposal, and his seal comes down beside it. */
export function* signature(sheet: Node): Script {
  const hand = { size: 72, bold: true, color: 0x1d3c86 };
  // The group is a window that opens from its left edge, from width 0 to 170. The text is centred
  // at 85 within it, so it stands still while the mask uncovers it.
  const name = group('签名', { ...NAME, width: 0, height: 110, anchorX: 0 }, [
    text('name', '顾嘉', { x: NAME.width / 2, angle: 6 }, hand),
  ]).with(Mask);
  const pen = picture('pen', art.pen, { x: NAME.x, y: NAME.y - 24, anchorX: 0, anchorY: 0 });
  // Without its buttons the sheet can't be signed a second time or passed over while the pen is
  // writing.
  sheet.child('buttons').active = false;
  sheet.addChildren(name, pen);
  glide(name, NAME_SECONDS, { width: NAME.width });
  // The same distance and time as the growing mask, so that the nib ends where the name does.
  tween(pen).by(NAME_SECONDS, { x: NAME.width }).start();
  // The two moves cancel out, so the pen doesn't drift. One stroke takes 0.25 seconds, which makes
  // eight while the name is written.
  tween(pen).by(0.11, { y: 50 }).by(0.14, { y: -50 }).repeat().start();
  // The yields set the pace of the script, not the tweens: two waits of one second, each with its
  // own writing sound.
  for (let half = 0; half < 2; half++) {
    Common5.playRecipe(effects.write);
    yield NAME_SECONDS / 2;
  }
  pen.destroy();
  // The seal starts large and invisible and shrinks onto the paper. The sound waits for the
  // landing after 0.15 seconds, which leaves 0.35 of the pause to look at it.
  const seal = picture('顾嘉', art.seal, { x: 176, y: -166, angle: -8, scale: 2.4, opacity: 0 });
  tween(sheet.addChild(seal))
    .to(0.15, { scale: 1, opacity: 255 }, 'quadIn')
    .call(() => Common5.playRecipe(effects.hit))
    .start();
  yield SEAL_SECONDS;
}

/** The outcome, as the newspaper has it. */
export function houxuLayer(contract: Contract, close: () => void): Node {
  // A reward of 0 would count as a loss, as it does in the screen script, so that the paper and
  // the people agree.
  const isGain = contract.rewardNum > 0;
  // The word before the sum tells gain from loss, so the number itself goes without a sign.
  const gold = Common5.getNumberChangeHanzi(Math.abs(contract.rewardNum));
  const amount = { size: 54, bold: true, color: isGain ? RED : GREEN };
  const news = [
    text('masthead', '商 界 快 报', { y: 196 }, { size: 46, bold: true, color: 0x34304c }),
    rule(156, 0x34304c),
    text('headline', contract.goodsName, { y: 116 }, { size: 36, bold: true }),
    photo(contract, -6),
    text('xiangmu', contract.nextEvent, { ...BESIDE_PHOTO, y: -6 }, BODY),
    picture('trend', isGain ? art.rise : art.fall, { x: -196, y: -164 }),
    text('xiangmu2', `${isGain ? '赚取：' : '亏损：'}${gold}`, { x: 60, y: -164 }, amount),
    textButton('closehouxu', '知道了', 'blue', close, { y: BUTTONS_Y, width: 280 }),
  ];
  return paper('houxuLayer', news, 0xeceef4);
}

export function tipsLayer(refresh: () => void, close: () => void): Node {
  const done = { size: 40, lineHeight: 60, bold: true };
  // Closing the note brings back the pile, and tapping the pile with nothing left lays the note
  // again.
  return paper('tipsLayer', [
    picture('tick', ui.tick, { y: 110, scale: 1.2 }),
    text('done', '今日合作案已处理完毕，请明日再来', { y: -40, width: 450, height: 130 }, done),
    videoButton('videoBtn', '立即刷新', 'green', refresh, { y: BUTTONS_Y, width: 300 }),
    pictureButton('closeTips', ui.close, close, { x: 250, y: 214 }),
  ]);
}

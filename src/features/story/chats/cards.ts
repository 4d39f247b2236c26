/*
 * Builds the bubbles for transfers, items, pictures and voice messages. Who speaks and whether the
 * line is new decide if a transfer or an item can still be claimed. If so, claimable puts a button
 * on the card that offers a video, and the card's own callback then hands out the content and
 * changes its look. Otherwise the card comes back without a button.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { GameType, offerVideo, PrefabManage } from '../../../core/screens';
import { Button, Component, type Node, type Picture, Sprite } from '../../../engine';
import { type ChatMsg, Dues, UserManager } from '../../../rules';
import { group, picture, redraw, text, write } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { bubble } from './bubbles';
import art from './pictures';
import type { Theme } from './themes';

// The messages that are more than words. What can be received is offered only while it is new.

export const isTransfer = (line: ChatMsg): boolean => line.contentType === 'zhuanZhang';

const GOLD = { open: 0xf0952a, settled: 0xf0b878 };

/** `coin` is the picture of the currency. */
export function transferCard(line: ChatMsg, coin: Picture, isNew: boolean): Node {
  const isMine = line.speaker === 'me';
  const isOffered = isNew && !isMine;
  const white = { bold: true, color: 0xffffff };
  const note = isMine ? '已转账' : isOffered ? '未收款' : '已收款';
  const status = text('status', note, { x: -66, y: -34, anchorX: 0 }, { ...white, size: 26 });
  const sign = picture('sign', isOffered ? ui.video : art.transfer, { x: -124 });
  // The pale gold is for a partner's transfer that is no longer new. The player's own keep the
  // strong colour, old or new.
  const card = bubble(
    'chatSprite',
    { width: 370, height: 144 },
    isMine || isNew ? GOLD.open : GOLD.settled,
    isMine,
    [
      sign,
      text('amount', line.contentDesc, { x: -66, y: 18, anchorX: 0 }, { ...white, size: 48 }),
      picture('plate', ui.disc, { x: 126, width: 88, height: 88, tint: 0xfff3da }),
      picture('coin', coin, { x: 126, scale: 0.85 }),
      status,
    ],
  );
  if (!isOffered) return card;
  return claimable(card, '手机-AD-领取红包', () => {
    // The player may have left the chat while the video ran. The money is added all the same, with
    // null in place of the card, and just the repainting is dropped.
    UserManager.addMoney(Number(line.contentDesc), card.destroyed ? null : card);
    if (card.destroyed) return;
    write(status, '已收款');
    redraw(sign, art.transfer);
    for (const part of ['ground', 'tail']) card.child(part).tint = GOLD.settled;
  });
}

export function itemCard(line: ChatMsg, theme: Theme, isNew: boolean): Node {
  const isMine = line.speaker === 'me';
  // The text of an item message is the id of the good, as that of a transfer is its amount.
  const goodId = Number(line.contentDesc);
  const mark = picture('ADIcon', ui.video, { x: 52, y: -52, active: isNew && !isMine });
  const card = bubble('chatProp', { width: 180, height: 180 }, theme.paper, isMine, [
    goodIcon(goodId, 130),
    mark,
  ]);
  // The video mark doubles as the condition: it is active just for a new item from the partner.
  if (!mark.active) return card;
  return claimable(card, '手机-AD-领取道具', () => {
    mark.active = false;
    // The debt and the award panel together yield one good, not two: the test finds exactly one in
    // the bag after both.
    Dues.owe(goodId, 1);
    PrefabManage.open(GameType.GetAward, { mustCome: true }, (award) =>
      award.initView([{ goodId, goodNum: 1 }]),
    );
  });
}

/** The picture is one of the bundle "GameRes". */
export function pictureCard({ speaker, contentPath = '' }: ChatMsg, theme: Theme): Node {
  const shown = group('picture', { width: 260, height: 260 });
  // The sprite is handed over empty for the picture to be put in. The group has a fixed size, so
  // the bubble of 290 keeps a border of 15 around it whatever is loaded.
  Common5.getSpriteFrameFromBundle('GameRes', contentPath, shown.add(Sprite));
  return bubble('chatSprite', { width: 290, height: 290 }, theme.paper, speaker === 'me', [shown]);
}

export function voiceBubble({ speaker, contentPath = '' }: ChatMsg, theme: Theme): Node {
  const marker = picture('soundrecv', art.waves3, { x: -56, tint: theme.ink });
  const waves = marker.add(ChatSoundPlay);
  const handler = () => {
    // The path may hold several parts divided by "|", of which the first is played.
    Common5.playEffect(contentPath.split('|')[0] as string);
    waves.play();
  };
  const size = { width: 200, height: 84 };
  return bubble('chatSound', size, theme.paper, speaker === 'me', [marker]).with(Button, {
    handler,
    sound: '',
  });
}

/** Lets the waves of a voice message run for two seconds. */
class ChatSoundPlay extends Component {
  pics = [art.waves1, art.waves2, art.waves3];
  index = 0;

  play(): void {
    // Another tap starts again from the first wave.
    this.index = 0;
    // Six frames end on the last, which is also the still picture.
    this.schedule(this.#nextFrame, 0.3, 6);
  }

  #nextFrame(): void {
    // The index runs on past the end and the remainder brings it back: 0 to 5 show waves 1, 2, 3,
    // 1, 2, 3.
    redraw(this.node, this.pics[this.index++ % this.pics.length]);
  }
}

/** A tap on the card plays a video, for which the player gets what it holds, once. */
function claimable(card: Node, tag: string, receive: () => void): Node {
  const reward = (keep: () => void) => {
    // Checked when the reward arrives, not at the tap. A second reward for the same card goes to
    // keep instead of being received twice.
    if (!button.interactable) return keep();
    button.interactable = false;
    receive();
  };
  // The reward above already names this button. That works because it runs after a tap, when the
  // button has long been assigned.
  const button: Button = card.add(Button, { handler: () => offerVideo({ tag, reward }) });
  return card;
}

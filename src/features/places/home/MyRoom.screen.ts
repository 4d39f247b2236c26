import { GameType } from '../../../core/base/game-type';
import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { soft } from '../../../core/pictures';
import { AppPlatform } from '../../../core/platform/app-platform';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { screen } from '../../../core/screens/screen';
import { Blocker, Button, Component, Fasten, HEIGHT, Node, tween } from '../../../engine';
import { HERO, WIFE } from '../../../people/family';
import { talk } from '../../../people/movements/basics';
import { type Person, person } from '../../../people/person';
import { group, picture } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { dayDisplay } from '../../../ui/day-display';
import { headButton } from '../../../ui/head-button';
import { iconButton } from '../../../ui/icon-button';

import { type DialogueLine, showQiPao, speechBubbles } from '../../../ui/speech-bubble';
import { daoyeBtnScript, dealerButton } from '../../goods';
import { handInBubble } from '../shared/hand-in-bubble';
import { phoneButton } from '../shared/phone-button';
import { storyBubble } from '../shared/story-bubble';
import { bagButton, notebookButton, taskButton } from '../shared/story-buttons';
import { HERO_LINES, WIFE_LINES } from './lines';
import art from './pictures';
import { sounds } from './sounds';

/** Chicken, milk powder, clothes and snow lotus: until there are two homes, all are handed in here. */
const TASK_GOODS = [1706, 1708, 1713, 1723];

/** The couple's first home, to which the player comes back. */
export class MyRoom extends Component {
  /** Speech bubbles of the two. */
  qiPao!: Node;
  dealer!: Node;

  override onLoad(): void {
    Common5.playMusic('sound/背景音');
    // The dealer may arrive while the room is open.
    const lookForDealer = () => this.dealer.get(daoyeBtnScript)?.start();
    EventMgr.onEvent_custom(kpd_Event.RefreshJuQingDuiHua, lookForDealer, this);
  }

  /** The person says the next line. */
  talk(speaker: Person, lines: DialogueLine[]): void {
    const line = lines.shift() as DialogueLine;
    lines.push(line);
    showQiPao('MainPrefab', this.qiPao, line);
    speaker.play(talk);
  }
}

/** Steam from the kettle. */
function steam(x: number, y: number): Node {
  const puffs = [0, 1, 2].map((index) => {
    const start = { x: 0, y: 0, scale: 0.1, opacity: 0 };
    const puff = picture('puff', soft.glow, start);
    tween(puff)
      .delay(index * 0.9)
      .to(0.5, { y: 18, x: -4, scale: 0.2, opacity: 200 })
      .to(1.7, { y: 96, x: 14, scale: 0.42, opacity: 0 }, 'quadOut')
      .delay((2 - index) * 0.9)
      .to(0, start)
      .repeat()
      .start();
    return puff;
  });
  return group('steam', { x, y }, puffs);
}

/** The light of a bulb that isn't quite steady. */
function light(x: number, y: number): Node {
  const glow = picture('light', soft.glow, { x, y, width: 620, height: 620 });
  tween(glow)
    .to(1.8, { opacity: 190 }, 'sineInOut')
    .to(1.4, { opacity: 235 }, 'sineInOut')
    .to(0.07, { opacity: 170 })
    .to(0.1, { opacity: 240 })
    .repeat()
    .start();
  return glow;
}

const opens = (screen: GameType) => () => PrefabManage.loadPrefabByType(screen);

/** What Douyin gives its players: a reward for coming through the side bar, and news of the game. */
function offers(): Node[] {
  if (!AppPlatform.is_TT_GAME_custom()) return [];
  return [
    iconButton('领取福利', art.gift, opens(GameType.CeBianLan)),
    iconButton('公告按钮', art.bell, opens(GameType.DingYue), '公告'),
  ].map((button, index) => button.with(Fasten, { right: 18, top: 140 + index * 144 }));
}

/** The screen "MyRoom". */
export function myRoom(): Node {
  const size = { width: 1000, height: HEIGHT };
  const root = new Node('MyRoom').set(size).with(Blocker);
  const hero = person('男人', HERO, {
    x: -112,
    y: -400,
    scale: 1.2,
  });
  const wife = person('女人', WIFE, {
    x: 116,
    y: -424,
    scale: 1.2,
  }).face('left');
  const [heroLines, wifeLines] = [[...HERO_LINES], [...WIFE_LINES]];
  hero.with(Button, { sound: '', pressedScale: 1, handler: () => room.talk(hero, heroLines) });
  wife.with(Button, { sound: '', pressedScale: 1, handler: () => room.talk(wife, wifeLines) });
  const qiPao = speechBubbles(hero, wife);
  const dealer = dealerButton();
  const room = root.add(MyRoom, { qiPao, dealer });
  return root.addChildren(
    picture('背景', art.oldRoom, size),
    light(180, 430),
    steam(-264, 66),
    hero,
    wife,
    handInBubble(TASK_GOODS, { x: 70, y: 124 }, 50),
    qiPao,
    currencyBar(),
    dayDisplay(),
    headButton().with(Fasten, { left: 14, top: 128 }),
    ...[notebookButton(), taskButton(), bagButton()].map((button, index) =>
      button.with(Fasten, { left: 20 + index * 138, bottom: 34 }),
    ),
    dealer.with(Fasten, { left: 20, top: 280 }),
    ...offers(),
    phoneButton('WX').with(Fasten, { right: 18, bottom: 34 }),
    phoneButton('XG', '信鸽').with(Fasten, { right: 18, bottom: 180 }),
    storyBubble('DH_LinShan'),
    storyBubble('DH_ChuLiang'),
    storyBubble('DH_ChuLi'),
  );
}

export default screen({ build: myRoom, script: MyRoom, sounds });

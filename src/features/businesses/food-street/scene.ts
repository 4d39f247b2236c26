import { ui } from '../../../core/pictures';
import { Blocker, Button, type Node, type Picture, tween } from '../../../engine';
import { group, labelOf, OUTLINED, picture, text } from '../../../ui/build';
import { iconButton } from '../../../ui/icon-button';
import { fillPlace } from '../../../ui/place-screen';
import { PopIn } from '../../../ui/pop-in';
import art from './pictures';
import street from './street.pictures';
import { streetMap } from './street-map';

const GOLDEN = { ...OUTLINED, size: 32, color: 0xffe680 };

export interface Controls {
  onClickShouYi(): void;
  levelUpClickEvent(): void;
  zhaomuClickEvent(): void;
  btnZhiShangTiSheng(): void;
}

function bill(index: number): Node {
  const side = index - 1;
  const place = { x: side * 38, y: side ? 10 : 22, angle: side * -24 };
  const node = picture(`钞票${index + 1}`, street.bill, place);
  tween(node)
    .to(2, { y: place.y + 20 }, 'sineInOut')
    .to(2, { y: place.y - 20 }, 'sineInOut')
    .repeat()
    .start();
  return node;
}

/** Keeps the busy street from showing through the texts at an edge of the screen. */
const band = (name: string, shown: Picture, y: number) => picture(name, shown, { y }).with(Blocker);

/** The street, with its income above it and its controls along the lower edge. */
export function buildStreet(root: Node, controls: Controls) {
  const map = streetMap();
  const header = text('zhuanqianLab', '', {}, GOLDEN);
  const amount = text('zongEStr', '', { y: -48 }, GOLDEN);
  const step = text('levelUp', '', { y: 15 }, { ...OUTLINED, size: 40 });
  const countdown = text('timeStr', '', { y: -16 }, { ...OUTLINED, color: 0xffe680 });
  const pile = group('No自动收银', { x: 190, width: 200, height: 140 }, [
    ...[0, 2, 1].map(bill),
    amount,
  ])
    .with(PopIn)
    .with(Button, { handler: () => controls.onClickShouYi(), sound: '' });
  const buttons = [
    iconButton('招募模特', art.recruit, () => controls.zhaomuClickEvent()).addChildren(countdown),
    iconButton('收益提升', art.iq, () => controls.btnZhiShangTiSheng()),
    iconButton('升级按钮', art.step, () => controls.levelUpClickEvent(), '每次升级').addChildren(
      step,
    ),
  ].map((button, i) => button.set({ x: i * 130 - 236 }));

  fillPlace(
    root,
    map.node,
    band('top', street.eaves, 559),
    band('dock', street.counter, -569),
    text('hint', '去古玩市场获取食谱/开更多夜市摊', { y: -494 }, { size: 24, color: 0xffe9b8 }),
    picture('till', street.till, { x: 190, y: -606 }),
    group('controls', { y: -592 }, [...buttons, pile]),
    picture('header', ui.plate, { y: 508, width: 390, height: 64 }).addChildren(header),
  );
  return {
    map,
    pile,
    zhuanqianLab: labelOf(header),
    zongEStr: labelOf(amount),
    levelUp: labelOf(step),
    timeStr: labelOf(countdown),
  };
}

export type StreetScene = ReturnType<typeof buildStreet>;

import { ui } from '../../../../core/pictures';
import { person } from '../../../../people/person';
import { hearts } from '../../../../props/effects/signs';
import { group, picture, text, write } from '../../../../ui/build';
import { tappable } from '../shared';
import art from './pictures';
import { NOBODY } from './streamer';

/** What her phone shows: herself, and how many follow her. A tap anywhere closes it. */
export function liveRoom() {
  const streamer = person('画面', NOBODY, { y: -250, scale: 1.3 });
  const count = text('count', '粉丝：3', {}, { size: 50, bold: true, color: 0xd02858 });
  const comment = text(
    'comment',
    '妈妈：别播了，回家吧',
    { y: -254 },
    { size: 28, color: 0xffffff },
  );
  const followers = group('粉丝数', { y: -172, width: 340, height: 130, active: false });
  const node = group('直播界面弹窗', { width: 1000, height: 1334, active: false }, [
    picture('shade', ui.white, { width: 1000, height: 1334, tint: 0, opacity: 150 }),
    picture('phone', art.liveRoom),
    streamer,
    picture('plate', art.countPlate, { y: -200 }).addChildren(count.set({ y: 28 })),
    comment,
    followers,
  ]);
  const goViral = () => {
    write(count, '粉丝：1亿');
    write(comment, '妈妈：这是我闺女！');
    hearts(streamer, { lasting: true, silent: true });
  };
  return { node: tappable(node), streamer, followers, goViral };
}

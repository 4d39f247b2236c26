import { ui } from '../../../core/pictures';
import type { Node } from '../../../engine';
import type { Look } from '../../../people/look';
import { wave } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { FeiweiConfigs, FengWeiManager } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import { dishOf } from './common';
import { CASHIERS } from './looks';

/** What the cashier can do at level 1, at level 2, and so on. */
const SKILLS = [
  '自动为粤菜收银 小费收益加成1%',
  '自动为鲁菜、川菜、粤菜收银 小费收益加成2%',
  '自动为鲁菜、川菜、粤菜、江苏菜收银 小费收益加成5%',
  '自动为鲁菜、川菜、粤菜、江苏菜、闽菜、浙江菜收银小费收益加成6%',
  '自动为鲁菜、川菜、粤菜、江苏菜、闽菜、浙江菜、湘菜、徽菜，满汉全席收银小费收益加成10%',
];

/** The nine dishes; those of the restaurants that she doesn't serve at that level are pale. */
const dishesAt = (level: number): Node[] =>
  FeiweiConfigs.map(({ IndustryId: id, IndustryName, gameTarget }) => {
    const isServed = FengWeiManager.servesAtLevel(gameTarget, level);
    const place = {
      x: (id % 3) * 100 + 2,
      y: 186 - Math.floor(id / 3) * 104,
      opacity: isServed ? 255 : 70,
    };
    return group('restaurant', place, [
      picture('dish', dishOf(id), { y: 12, scale: 0.76 }),
      text('name', IndustryName.replace('馆', ''), { y: -36 }, { size: 24, bold: true }),
    ]);
  });

/** A page for each level: the cashier, whom she serves, and her skill in words. */
export const cashierPages = (): Node[] =>
  SKILLS.map((skill, page) =>
    group(`page_${page}`, {}, [
      picture('cell', ui.cell, { y: 82, width: 530, height: 340 }),
      person('figure', CASHIERS[page] as Look, { x: -156, y: -72, scale: 0.84 }).loop(wave),
      ...dishesAt(page + 1),
      text(
        'skill',
        skill.replace(/ ?小费/, '\n小费'),
        { y: -230, width: 510, height: 102 },
        { size: 26, lineHeight: 34, verticalAlign: 'top' },
      ),
    ]),
  );

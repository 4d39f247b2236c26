/*
 * Sets up the palace contest as data for the shared curtain show, which runs the stakes, the
 * curtain and the payment. The state of the story decides two things here: who sits in the
 * audience and who wears the muscle suit. Both are worked out when they are read, so they follow
 * the save once advanceStory has written to it.
 */
import { things } from '../../../core/pictures';
import { Taken, User } from '../../../core/save';
import { screen } from '../../../core/screens';
import { ANCIENT, GENERALS, HERO, VILLAGE_HEAD } from '../../../people/cast';
import type { Colour, Garment, Look, Mood } from '../../../people/look';
import { cry, foldArms, kneel, laugh } from '../../../people/movements/basics';
import { fidget, flex, salute } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { boots, headband } from '../../../people/wardrobe/accessories';
import { belt, GREY_HAIR, trousers, vest } from '../../../people/wardrobe/basics';
import { GOLD_GLASSES, MUSCLE_SHIRT, TIE, WIG } from '../../../people/wardrobe/disguise';
import {
  balding,
  fullBeard,
  messyHair,
  moustache,
  topknot,
  warriorTail,
} from '../../../people/wardrobe/hair';
import { steam } from '../../../props/effects/clouds';
import { MainTaskIdEnum, TaskManager, UserManager } from '../../../rules';
import { isTaken } from '../../../rules/story/progress';
import { short } from '../shared/quotes';
import { CurtainShow, curtainShow } from './curtain-show';
import { FOUND } from './lines';
import art from './palace.pictures';
import { notice } from './result';
import { HERO_PAGE, WANG_HOU_GONG } from './rules';
import type { CandidateConfig, CurtainSetting } from './setting';

const strongman = (mood: Mood, cloth: Colour, ...head: Garment[]): Look => ({
  body: 'muscular',
  mood,
  wears: [trousers('#54485a'), boots(), vest(cloth), belt('#f4c24f'), ...head],
});

/** His muscles are a suit, and it leaks. */
function deflate(hero: Person): void {
  // Runs through unmask once the curtain is fully open. The next reset of the candidate puts the
  // muscular look back.
  steam(hero, { y: 150, scale: 0.8 });
  hero.become({ body: 'thin' }).mood('shy');
}

/**
 * Indexed by the number of stakes placed. The count goes up before the look-up, so the first stake
 * reads entry 1, and the 4 at entry 0 is passed over.
 */
const delayRen = [4, 1, 1, 1, 1] as const;

const CONTESTANTS: CandidateConfig[] = [
  {
    title: '开山力士',
    act: flex,
    delayRen,
    lianziPosiY: [0, 335, 595, 740, 1300],
    look: strongman('determined', '#dc4438', messyHair('#8a4638'), fullBeard('#8a4638')),
  },
  {
    title: '玉面郎君',
    act: salute,
    delayRen,
    lianziPosiY: [0, 335, 630, 780, 1300],
    look: strongman('smug', '#8ec0ec', warriorTail(), headband('#44608f')),
  },
  {
    title: '不老金刚',
    act: flex,
    delayRen,
    lianziPosiY: [0, 335, 665, 787, 1300],
    look: strongman('happy', '#e89a2c', balding(GREY_HAIR), fullBeard(GREY_HAIR)),
  },
  {
    title: '御厨铁臂',
    act: laugh,
    delayRen,
    lianziPosiY: [0, 334, 595, 776, 1300],
    look: strongman('sly', '#2fa27c', topknot(), moustache()),
  },
  {
    title: '神秘猛男',
    act: fidget,
    delayRen,
    lianziPosiY: [0, 400, 657, 801, 1300],
    /** Once the hero is found the village head tries the suit. */
    get look(): Look {
      // Checked at each read of look, so a change in the save shows at the candidate's next reset
      // without rebuilding the screen. Spreading this config into a new object would freeze the
      // look.
      const man = isTaken(Taken.QueensPalace) ? VILLAGE_HEAD : HERO;
      // The man is spread first so that the body, mood and legs of the disguise win over his own,
      // while his garments are kept and the disguise is added after them.
      return {
        ...man,
        body: 'muscular',
        mood: 'smug',
        legs: 'thin',
        wears: [...man.wears, MUSCLE_SHIRT, TIE, GOLD_GLASSES, ...WIG],
      };
    },
    unmask: deflate,
  },
];

/** The queen's contest of strongmen, which the hero has entered in disguise. */
const PALACE: CurtainSetting = {
  name: 'WangHouGong',
  bundle: 'WangHouGong',
  art,
  shadowTint: 0x7c1c24,
  lift: 0.52,
  // 木兰 takes the queen's place once she has arrested her.
  audience: () => [
    ['商人', ANCIENT.MERCHANT],
    isTaken(Taken.QueensPalace) ? ['木兰', GENERALS.木兰] : ['王后', ANCIENT.MOTHER],
  ],
  candidates: CONTESTANTS,
  records: WANG_HOU_GONG,
  currency: {
    name: 'yuanbao',
    icon: things.yuanbao,
    balance: UserManager.getCurYuanBao,
    take: UserManager.subYuanBao,
  },
  restingHeight: 0,
  delayLian: [4, 1, 1, 1, 3],
  isSlowMotion: false,
  reports: { stake: '王后宫选男人-投资', video: { tag: '王后宫选男人-AD-免费投资' } },
  // Gives no moneyStr, so the tip for an unseen return falls back to descStr.
  describe: (_, { allearnMoney }) => ({ descStr: `获得回报：${short(allearnMoney)}!` }),
  advanceStory(page) {
    // Both the page and the task have to match: another contestant, or the suit's page once the
    // task is over, brings no notice.
    if (page !== HERO_PAGE || !TaskManager.isCurrentTask(MainTaskIdEnum.FindHeroInQueensPalace))
      return undefined;
    // Has to be saved before the show calls audience again, as this status swaps the queen for 木兰.
    User.setXiaoYanZhanChangStatus(Taken.QueensPalace);
    TaskManager.finishCurMainTask(MainTaskIdEnum.FindHeroInQueensPalace);
    return notice(
      FOUND,
      person('木兰', GENERALS.木兰, { x: -196, y: -86, scale: 0.64 }).loop(foldArms),
      person('王后', ANCIENT.MOTHER, { x: -96, y: -92, scale: 0.64 }).starts(kneel).loop(cry),
    );
  },
};

export default screen({ build: () => curtainShow(PALACE), script: CurtainShow });

import { screen } from '../../../core/screens';
import { Node } from '../../../engine';
import { foldArms, wave } from '../../../people/movements/basics';
import { drink } from '../../../people/movements/chores';
import { strawHat } from '../../../people/wardrobe/accessories';
import { hairpin, robe, tunic } from '../../../people/wardrobe/ancient';
import { GREY_HAIR, shoes, trousers } from '../../../people/wardrobe/basics';
import { coiledHair, pigtails, tightBun } from '../../../people/wardrobe/hair';
import { Recruits } from '../../../rules';
import { Recruit } from './recruit';
import art from './terraces.pictures';
import { type WorkerRow, worker } from './worker';

const FARMERS: WorkerRow[] = [
  [
    '采茶女 · 青芽',
    '山歌还没唱完，茶篓就满了',
    { wears: [pigtails(), strawHat(), trousers('#3c5488'), tunic('#5a9be0'), shoes()] },
    wave,
  ],
  [
    '炒茶娘 · 云香',
    '我一开锅，香得隔壁部落来投降',
    { wears: [coiledHair(), hairpin('#f2688c'), robe('#f8a8a0'), shoes()] },
    foldArms,
  ],
  [
    '老茶师 · 茶婆婆',
    '抿一口，就知道是哪棵树偷了懒',
    { age: 'old', wears: [tightBun(GREY_HAIR), robe('#8c6ab0'), shoes()] },
    drink,
  ],
];

function build(): Node {
  const script = new Node('chaChangZhaoMu').add(Recruit).build({
    title: '人才招聘',
    backdrop: art.terraces,
    verb: '招募',
    multipliers: Recruits.multipliers('ChaChang'),
    terms: ['一个茶农收益x2，两个茶农x4，三个茶农x8', '可以和其她茶农累计时间'],
    tag: '茶场招募-AD-茶场招募一次',
  });
  script.serve('ChaChang', FARMERS.map(worker));
  return script.node;
}

export default screen({ build, script: Recruit });

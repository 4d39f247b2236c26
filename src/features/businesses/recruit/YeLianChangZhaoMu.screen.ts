import { screen } from '../../../core/screens';
import { Node, type Picture, stopTweens, tween } from '../../../engine';
import { steam } from '../../../props/effects/clouds';
import { Recruits } from '../../../rules';
import { group, picture } from '../../../ui/build';
import art from './engines.pictures';
import { Recruit } from './recruit';
import { type Candidate, SHADOW } from './setting';

type EngineRow = [name: string, pitch: string, body: Picture];

const ENGINES: EngineRow[] = [
  ['铸铁蒸汽机', '响是响了点，总比抡大锤强', art.engine0],
  ['紫铜蒸汽机', '热得快，还能顺便烤红薯', art.engine1],
  ['双缸蒸汽机', '两个缸抢着干，谁也不肯歇', art.engine2],
  ['高压蒸汽机', '压力全给它，元宝全归你', art.engine3],
  ['黄金蒸汽机', '连冒的烟，都是有钱的味道', art.engine4],
];

/** A steam engine with its oil can, which runs once it is bought. A higher grade runs faster. */
function engine([name, pitch, body]: EngineRow, grade: number): Candidate {
  const flywheel = picture('flywheel', art.flywheel, { x: 104, y: 108 });
  const parts = [
    picture('蒸汽机', body, { anchorY: 0 }),
    flywheel,
    picture('油壶', art.oilCan, { x: -170, y: -24, anchorY: 0, scale: 0.9 }),
  ];
  const chimney = group('chimney', { x: -118, y: 370 + grade * 22 });
  steam(chimney, { lasting: true, silent: true });
  return {
    name,
    pitch,
    figure: group('machine', { width: 400, height: 400, anchorY: 0 }, [chimney, ...parts]),
    reveal(isHired) {
      for (const part of parts) part.tint = isHired ? 0xffffff : SHADOW;
      chimney.active = isHired;
      stopTweens(flywheel);
      if (isHired)
        tween(flywheel)
          .by(2 - grade * 0.3, { angle: -360 })
          .repeat()
          .start();
    },
  };
}

function build(): Node {
  const script = new Node('yeLianChangZhaoMu').add(Recruit).build({
    title: '设备升级',
    backdrop: art.workshop,
    verb: '升级',
    multipliers: Recruits.multipliers('YeLianChang'),
    terms: [
      '一次升级效率*2，两次升级*3，\n3次升级*4，4次升级*5，5次升级*6',
      '可以和其他升级累加时间',
    ],
    tag: '冶炼厂招募-AD-冶炼厂升级一次',
  });
  script.serve('YeLianChang', ENGINES.map(engine));
  return script.node;
}

export default screen({ build, script: Recruit });

import { glide } from '../../../../engine';
import { shiver } from '../../../../people/movements/feelings';
import { steam } from '../../../../props/effects/clouds';
import { splash } from '../../../../props/effects/water';
import { picture } from '../../../../ui/build';
import { emerge, type Flat, fold } from './flat';
import art from './pictures';

const FROST = 0xe4f0ff;

/** The left of the flat: bathroom and kitchen. */
export function wetCorner(flat: Flat): void {
  shower(flat);
  toilet(flat);
  for (const door of [1, 2, 3, 4] as const) fridgeDoor(flat, door);
}

function shower(flat: Flat): void {
  const { level, set } = flat;
  const men = flat.hide('浴室里面的', [34, 376, 252, 260]).packed(0.62, 3);
  const door = flat.hang('浴室门', art.showerDoor, 'left', 30, 440).set({ order: men.order + 1 });
  level.onTap(set.area('浴室门Check', 30, 240, 260, 400), () => {
    men.active = true;
    fold(door, 0.06);
    level.sound('开门');
    steam(set, set.at(160, 330));
  });
}

function toilet(flat: Flat): void {
  const { level, set } = flat;
  const bowl = set.stand(picture('马桶', art.toilet, { anchorY: 0 }), 170, 1070);
  const lid = set.put(picture('马桶盖', art.lid, { anchorY: 1 }), 170, 890, bowl);
  const man = flat.hide('马桶里面的', [100, 792, 140, 146], lid).packed(0.8);
  level.onSwipe(set.area('cesuoDMCheck', 70, 850, 200, 170), 'UP', function* () {
    glide(lid, 0.4, { scaleY: -1.9 }, 'backOut');
    level.sound('管道疏通');
    yield 1;
    emerge(man);
    splash(set, set.at(170, 930));
  });
  flat.whenFound.马桶里面的 = () => glide(lid, 0.3, { scaleY: 1 });
}

function fridgeDoor(flat: Flat, door: 1 | 2 | 3 | 4): void {
  const { level, set } = flat;
  const isLeft = door % 2 === 1;
  const [x, y] = [isLeft ? 346 : 466, door <= 2 ? 290 : 496];
  const man = flat.hide(`冰箱里面的${door}`, [x, y, 116, 200]).packed(0.56);
  man.men[0]?.set({ tint: FROST }).loop(shiver);
  const leaf = flat.hang(
    '冰箱门',
    door === 3 ? art.doorWithTie : art.fridgeDoor,
    'left',
    x,
    y + 100,
  );
  leaf.order = man.order + 1;
  if (!isLeft) leaf.set({ x: leaf.x + leaf.width, scaleX: -1 });
  level.onTap(set.area(`冰箱门${door}`, x, y, 116, 200), () => {
    man.active = true;
    fold(leaf, leaf.scaleX * -0.25);
    level.sound('开门');
  });
}

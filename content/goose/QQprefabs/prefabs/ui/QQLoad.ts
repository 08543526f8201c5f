import { bar, picture, text } from '@content/interface/kit';
import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { cloud, rays, sky } from '@content/main/load/ageWheel';
import { at, BlockInput, Label, node, part, prefab, Skeleton, Sprite, skel, Widget } from '@/engine';
import { QQLoad } from '@/worlds/goose/hub/QQLoad';

const PATH = -190;
const BAR = -330;

/** The first goose of all is on its way to a crumb. */
export default prefab(() =>
  dress(
    PICNIC,
    node(
      'QQLoad',
      { w: 750, h: 1334 },
      part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
      part(BlockInput),
      part(QQLoad, { progressBar: at('progress/bar', Sprite), labPro: at('labPro', Label), tips: at('tips', Label) }),
      sky(),
      rays(60, 1500),
      cloud('cloud1', -230, 470, 1.2),
      cloud('cloud2', 250, 380, 0.9),
      picture('effect/shadow', { w: 190, h: 42, y: PATH }),
      node(
        'goose',
        { x: -20, y: PATH, scale: 1.7 },
        part(Skeleton, { data: skel('QQTroopAni', 'TimeLine1/role1/role1'), autoplay: 'move' }),
      ),
      picture('icon/meat-large', { name: 'crumb', w: 104, h: 104, x: 190, y: PATH + 40, scale: 0.8 }),
      bar({ name: 'progress', y: BAR, w: 500, height: 34, colour: 'green', progress: 0 }),
      text({ name: 'labPro', y: BAR + 56, size: 42, text: '0%' }),
      text({ name: 'tips', y: BAR - 54, size: 28, w: 600 }),
    ),
  ),
);

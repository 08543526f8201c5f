import { CHESTS } from '@content/games/shared/lanegames/sizes';
import { bar, box, button, icon, iconButton, stretched, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, RichText, Skeleton, Sprite, skel } from '@/engine';
import { DigEvolutionGameTopInfoCtrl } from '@/games/dig/DigEvolutionGameTopInfoCtrl';
import { TopRow } from '@/games/lanegame/view/TopRow';

/** The count of waves, with the chest of the next gifts beside it. */
export const waveTop = (): NodeDesc =>
  node(
    'topRow',
    {},
    part(TopRow),
    iconButton({ name: 'btnPased', icon: 'pause', x: -309 }),
    box(
      'top',
      {},
      part(DigEvolutionGameTopInfoCtrl, {
        ...{ lblExp: at('exp/lblExp', Label), spExpBar: at('exp/bar', Sprite), ndBox: at('ndBox') },
        ...{ lblWave: at('lblWave', RichText), winLabelAnim: at('winLabelAnim', Skeleton) },
        ...{ btnEvo: at('btnEvo'), btnGold: at('btnGold') },
      }),
      // Nobody gathers experience here.
      bar({ name: 'exp', w: 200, active: false }, text({ name: 'lblExp' })),
      stretched('plate/sign', { name: 'sign', w: 262, h: 66 }),
      node('lblWave', { y: 3 }, part(RichText, { size: 38 })),
      box(
        'ndBox',
        { x: 180 },
        CHESTS.map((name, i) => icon(name, { name: `chest${i + 1}`, size: 70, active: i === 0 })),
      ),
      node('winLabelAnim', { y: -250 }, part(Skeleton, { data: skel('DigEvolutionImgs', 'won') })),
      button({ name: 'btnEvo', w: 120, height: 56, colour: 'grey', text: 'Age', x: -120, y: -90 }),
      button({ name: 'btnGold', w: 120, height: 56, colour: 'grey', text: '+1000', x: 20, y: -90 }),
    ),
  );

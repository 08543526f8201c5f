import { popup } from '@content/interface/kit';
import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { at, Label, part, pic, prefab } from '@/engine';
import { OpenAin } from '@/framework';
import { UIBlockSelectBuff } from '@/worlds/block/board/UIBlockSelectBuff';
import { buffOffer } from '../../parts/buffOffer';

export default prefab(() =>
  dress(
    BLOCKS,
    popup(
      'UIBlockSelectBuff',
      { w: 690, h: 650, title: '升级啦', y: -20 },
      part(UIBlockSelectBuff, {
        openAniType: OpenAin.Pop,
        qualityImgs: [1, 2, 3, 4].map((quality) => pic('blocksquaregrids', `buffsicons/frame${quality}`)),
        ndItemList: at('root/ndItemList'),
        btnRefresh: at('root/btnRefresh'),
        btnBuyAll: at('root/btnBuyAll'),
        btnClose: at('root/btnClose'),
        lblScore: at('root/score/lblScore', Label),
      }),
      ...buffOffer(),
    ),
  ),
);

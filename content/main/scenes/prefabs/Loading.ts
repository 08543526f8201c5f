import { Loading } from '@/app/Loading';
import { RetryOffer } from '@/app/RetryOffer';
import { at, Camera, Label, node, part, prefab, Sprite } from '@/engine';
import { loadingView } from '../loadingView';

const VIEW = '../uiRoot/UILoading';

export default prefab(() =>
  node(
    'Loading',
    {},
    node('uiRoot', { w: 750, h: 1334 }, node('Main Camera', {}, part(Camera)), loadingView()),
    node(
      'Canvas',
      { w: 750, h: 1334 },
      part(Loading, {
        uiRoot: at('../uiRoot'),
        tips: at(`${VIEW}/tips`, Label),
        progressBar: at(`${VIEW}/progress/ghost`, Sprite),
        labPro: at(`${VIEW}/labPro`, Label),
        logo: at(`${VIEW}/logo`, Sprite),
        soft: at(`${VIEW}/foot/soft`, Label),
        CNinfo: at(`${VIEW}/foot/CNinfo`),
        retry: at(VIEW, RetryOffer),
      }),
    ),
  ),
);

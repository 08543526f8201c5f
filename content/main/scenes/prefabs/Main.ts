import { Main } from '@/app/Main';
import { node, part, prefab } from '@/engine';
import { FeedBaseCtrl } from '@/worlds/main/feed/FeedBaseCtrl';

/** Empty, so that touches reach the screens below; what has to lie above them goes under this canvas. */
export default prefab(() => node('Main', {}, node('Canvas', { w: 750, h: 1334 }, part(Main), part(FeedBaseCtrl))));

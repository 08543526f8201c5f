import { part, prefab } from '@/engine';
import { UITop } from '@/worlds/main/screens/UITop';
import { counterPlace, PURSE, purse, topBar } from '../../parts/topBar';

export default prefab(() => {
  const { num, icon, layout, back } = counterPlace('ad');
  const screen = part(UITop, { ...purse(), AdNum: num, AdIcon: icon, AdLayout: layout, ndAdBack: back });
  return topBar('UITop', screen, [...PURSE, { name: 'ad', icon: 'ticket', x: 248, w: 186 }]);
});

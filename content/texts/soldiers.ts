import { RANKS } from '@content/main/configs/soldiers';
import type { Texts } from '../../tools/build/types';

const names: Texts = {
  大棒哥: { en: 'Clubber', jp: 'こん棒兄貴' },
  扔石妹: { en: 'Rock Thrower', jp: '石投げ娘' },
  恐龙骑手: { en: 'Dino Rider', jp: '恐竜ライダー' },
  军团兵: { en: 'Legionary', jp: '軍団兵' },
  尼罗河射手: { en: 'Nile Archer', jp: 'ナイルの射手' },
  战象: { en: 'War Elephant', jp: '戦象' },
  铁桶骑士: { en: 'Bucket Knight', jp: 'バケツ騎士' },
  绿林射手: { en: 'Forest Archer', jp: '森の射手' },
  长枪骑兵: { en: 'Lancer', jp: '槍騎兵' },
  火枪剑客: { en: 'Musketeer', jp: '銃士' },
  高帽卫兵: { en: 'Big-Hat Guard', jp: '高帽子の衛兵' },
  海盗大炮: { en: 'Pirate Cannon', jp: '海賊大砲' },
  战壕铲兵: { en: 'Trench Digger', jp: 'スコップ兵' },
  泡泡糖炮手: { en: 'Gum Gunner', jp: '風船ガム砲手' },
  暴躁坦克: { en: 'Grumpy Tank', jp: '不機嫌戦車' },
  星际剑士: { en: 'Star Squire', jp: '星の剣士' },
  电视机器人: { en: 'TV Robot', jp: 'テレビロボ' },
  外星机甲: { en: 'Alien Mech', jp: '宇宙人メカ' },
  剑鱼潜水员: { en: 'Swordfish Diver', jp: 'メカジキダイバー' },
  章鱼帽娃: { en: 'Octopus Kid', jp: 'タコぼうしっ子' },
  茶壶船长: { en: 'Teapot Captain', jp: 'ティーポット船長' },
  竹蜻蜓剑客: { en: 'Propeller Ace', jp: 'プロペラ剣士' },
  雷云奶奶: { en: 'Thunder Granny', jp: 'かみなりばあちゃん' },
  母鸡热气球: { en: 'Hen Balloon', jp: 'めんどり気球' },
  闹钟卫士: { en: 'Alarm Clocker', jp: 'めざまし番兵' },
  布谷炮手: { en: 'Cuckoo Gunner', jp: 'ハト時計砲手' },
  仓鼠飞轮: { en: 'Hamster Wheeler', jp: 'ハムスター車輪' },
  晶须矮人: { en: 'Crystal Dwarf', jp: '水晶ひげドワーフ' },
  钻戒女士: { en: 'Diamond Lady', jp: 'ダイヤ夫人' },
  石巨人保姆: { en: 'Golem Nanny', jp: 'ゴーレム子守' },
  枕头战士: { en: 'Pillow Fighter', jp: 'まくら戦士' },
  数羊人: { en: 'Sheep Counter', jp: '羊かぞえ' },
  狂奔的床: { en: 'Runaway Bed', jp: '爆走ベッド' },
  石中剑勇士: { en: 'Stone Sword Hero', jp: '岩つき剣の勇者' },
  青蛙巫师: { en: 'Frog Wizard', jp: 'カエルの魔法使い' },
  骑龙公主: { en: 'Dragon Princess', jp: '竜のり姫' },
};

const ranks: Texts = {
  资深: { en: 'Senior', jp: 'ベテラン' },
  精英: { en: 'Elite', jp: 'エリート' },
  皇家: { en: 'Royal', jp: 'ロイヤル' },
};

const ranked = RANKS.filter((rank) => rank).flatMap((rank) =>
  Object.entries(names).map(([name, { en, jp }]) => [
    rank + name,
    { en: `${ranks[rank]!.en} ${en}`, jp: ranks[rank]!.jp + jp },
  ]),
);

export default { ...names, ...Object.fromEntries(ranked) } as Texts;

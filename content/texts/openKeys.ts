import type { Texts } from '../../tools/build/types';

const WHITE = '<color=#ffffff>';
const rich = (text: string) => `<b><outline color=#000000 width=4>${WHITE}${text}</c></outline></b>`;
/** What a card raises: {0} is the bonus, {1} what the next level adds. */
const bonus = (label: string) => rich(`${label} </c><color=#51f218>{0}</c><color=#ffba1a>{1}`);
/** A line with its amounts in gold. */
const line = (text: string) =>
  rich(text.replaceAll(/\{\d\}/g, `</c><color=#ffba1a>$&</c>${WHITE}`)).replace(`${WHITE}</c>`, '');

type Row = [look: (text: string) => string, zh: string, en: string, jp: string];

/** Rich texts of `TextConfig`, by their keys there. */
const rows: Record<string, Row> = {
  Tips30: [bonus, '士兵攻击', 'Soldier attack', '兵士の攻撃'],
  Tips31: [bonus, '士兵生命', 'Soldier health', '兵士のHP'],
  Tips32: [bonus, '基地血量', 'Base health', '基地HP'],
  Tips33: [bonus, '食物速度', 'Food speed', '食料の生産速度'],
  Tips34: [bonus, '金币加成', 'Gold', 'ゴールド'],
  Tips36: [bonus, '暴击率', 'Crit chance', '会心率'],
  Tips37: [bonus, '暴击伤害', 'Crit damage', '会心ダメージ'],
  Tips38: [bonus, '战斗金币', 'Battle gold', 'バトルのゴールド'],
  Tips35: [rich, '没有增益效果', 'No bonuses yet', '効果はありません'],
  Tips40: [(text) => rich(`${text}</c><color=#ffba1a>{0}`), '当前时代:', 'Age: ', '現在の時代：'],
  Tips41: [line, '挂机时间：{0}', 'Away for {0}', '放置時間：{0}'],
  Name27: [line, '已挂机：{0}', 'Idle: {0}', '放置中：{0}'],
  Name28: [
    line,
    '时间上限：{0}小时 (看视频永久+{1}小时)',
    'Limit: {0} h (+{1} h per video, forever)',
    '上限：{0}時間（動画で永久に+{1}時間）',
  ],
  Name29: [line, '时间上限：{0}小时', 'Limit: {0} h', '上限：{0}時間'],
};

/** The Chinese sources, for `TextConfig`. */
export const openKeys = Object.fromEntries(Object.entries(rows).map(([key, [look, zh]]) => [key, look(zh)]));

export default Object.fromEntries(
  Object.values(rows).map(([look, zh, en, jp]) => [look(zh), { en: look(en), jp: look(jp) }]),
) as Texts;

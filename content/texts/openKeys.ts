import { TextConfig } from '@/player/config/TextConfig';
import type { Texts } from '../../tools/build/types';

const WHITE = '<color=#ffffff>';
const rich = (text: string) => `<b><outline color=#000000 width=4>${WHITE}${text}</c></outline></b>`;
/** What a card raises: {0} is the bonus, {1} what the next level adds. */
const bonus = (label: string) => rich(`${label} </c><color=#51f218>{0}</c><color=#ffba1a>{1}`);
/** A line with its amounts in gold. */
const line = (text: string) =>
  rich(text.replaceAll(/\{\d\}/g, `</c><color=#ffba1a>$&</c>${WHITE}`)).replace(`${WHITE}</c>`, '');

type Row = [look: (text: string) => string, en: string, jp: string];

/** Rich texts, by their keys in `TextConfig`, which has the Chinese ones. */
const rows: Partial<Record<keyof typeof TextConfig, Row>> = {
  Tips30: [bonus, 'Soldier attack', '兵士の攻撃'],
  Tips31: [bonus, 'Soldier health', '兵士のHP'],
  Tips32: [bonus, 'Base health', '基地HP'],
  Tips33: [bonus, 'Food speed', '食料の生産速度'],
  Tips34: [bonus, 'Gold', 'ゴールド'],
  Tips36: [bonus, 'Crit chance', '会心率'],
  Tips37: [bonus, 'Crit damage', '会心ダメージ'],
  Tips38: [bonus, 'Battle gold', 'バトルのゴールド'],
  Tips35: [rich, 'No bonuses yet', '効果はありません'],
  Tips40: [(text) => rich(`${text}</c><color=#ffba1a>{0}`), 'Age: ', '現在の時代：'],
  Tips41: [line, 'Away for {0}', '放置時間：{0}'],
  Name27: [line, 'Idle: {0}', '放置中：{0}'],
  Name28: [line, 'Limit: {0} h (+{1} h per video, forever)', '上限：{0}時間（動画で永久に+{1}時間）'],
  Name29: [line, 'Limit: {0} h', '上限：{0}時間'],
};

export default Object.fromEntries(
  Object.entries(rows).map(([key, [look, en, jp]]) => [
    TextConfig[key as keyof typeof TextConfig],
    { en: look(en), jp: look(jp) },
  ]),
) as Texts;

import type { Texts } from '../../tools/build/types';

/** Test panels. */
export default {
  测试: { en: 'Test', jp: 'テスト' },
  请输入数字: { en: 'Enter a number', jp: '数字を入力してください' },
  输入数字: { en: 'Number', jp: '数字' },
  输入测试金币数量: { en: 'Test gold', jp: 'テスト用ゴールド' },
  关卡: { en: 'Level', jp: 'ステージ' },
  角标: { en: 'Badge', jp: 'バッジ' },
  速度满级: { en: 'Top speed', jp: '速度最大' },
  升满: { en: 'Max out', jp: '最大まで' },
  保存: { en: 'Save', jp: '保存' },
  重置: { en: 'Reset', jp: 'リセット' },
  时间: { en: 'Time', jp: '時間' },
  数量: { en: 'Count', jp: '数' },
  血量: { en: 'Health', jp: 'HP' },
  基地血量: { en: 'Base health', jp: '基地HP' },
  每次攻击士兵数量: { en: 'Soldiers per blow', jp: '一撃で当たる数' },
  波数: { en: 'Wave ', jp: 'ウェーブ' },
  '注意：当前使用的是本地远程配置文件': { en: 'Tables of the test server', jp: 'テストサーバーのデータを使用中' },
  '至少保留一个~': { en: 'Keep at least one', jp: '最低1つ残してください' },
} satisfies Texts;

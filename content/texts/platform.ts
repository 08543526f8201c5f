import type { Texts } from '../../tools/build/types';

/** What videos, purchases, sharing and the network say to the player. */
export default {
  暂无广告: { en: 'No video right now', jp: '今は動画がありません' },
  播放广告失败: { en: 'The video didn’t play', jp: '動画を再生できませんでした' },
  播放失败: { en: 'The video didn’t play', jp: '動画を再生できませんでした' },
  广告播放失败: { en: 'The video didn’t play', jp: '動画を再生できませんでした' },
  广告组件出现问题: { en: 'The video didn’t play', jp: '動画を再生できませんでした' },
  '暂时没有广告，请稍后再试': {
    en: 'No video right now. Try again soon',
    jp: '今は動画がありません。後でお試しください',
  },
  '暂无内容,请稍后再试': {
    zh_tw: '暫無內容，請稍後再試',
    en: 'Nothing here yet. Try again soon',
    jp: '後でもう一度お試しください',
  },
  '播放中途退出，无游戏奖励': { en: 'Watch to the end for the reward', jp: '最後まで見ると報酬がもらえます' },
  '播放中途退出，不下发游戏奖励': { en: 'Watch to the end for the reward', jp: '最後まで見ると報酬がもらえます' },
  加载中: { en: 'Loading', jp: '読み込み中' },
  '请求中，请稍后...': { en: 'One moment…', jp: 'しばらくお待ちください…' },
  分享: { en: 'Share', jp: 'シェア' },
  分享成功: { en: 'Shared!', jp: 'シェアしました' },
  分享失败: { en: 'Sharing failed', jp: 'シェアできませんでした' },
  分享视频成功: { en: 'Video shared!', jp: '動画をシェアしました' },
  分享视频失败: { en: 'Sharing failed', jp: 'シェアできませんでした' },
  还没有分享内容: { en: 'Nothing to share yet', jp: 'シェアするものがありません' },
  还没有分享的内容: { en: 'Nothing to share yet', jp: 'シェアするものがありません' },
  暂不支持该功能: { en: 'Not available here', jp: 'この機能は使えません' },
  请先登录: { en: 'Please log in first', jp: '先にログインしてください' },
  '桌面图标添加成功,已经领取过今日奖励': {
    en: 'Shortcut added! You’ve had today’s reward',
    jp: '追加しました。本日の報酬は受取済みです',
  },
  '找到了进度更新的存档，即将重启游戏': {
    en: 'Your latest progress was found. The game will restart.',
    jp: '最新のセーブデータが見つかりました。ゲームを再起動します。',
  },
  请升级客户端版本: { zh_tw: '請更新遊戲版本', en: 'Please update the app', jp: 'アプリを更新してください' },
  '添加到桌面，方便下次启动': { en: 'Add a shortcut for next time', jp: 'ホーム画面に追加すると便利です' },
  正在支付中: { en: 'Payment in progress', jp: '支払い処理中' },
  支付失败: { en: 'Payment failed', jp: '支払いに失敗しました' },
  支付成功: { en: 'Thank you!', jp: '購入ありがとうございます！' },
  查询订单中: { en: 'Checking your order', jp: '注文を確認中' },
  请稍后查询: { en: 'Please check again soon', jp: '後でご確認ください' },
  '账号在其他设备登录，此设备将强制下线': {
    zh_tw: '帳號已在其他裝置登入，這台裝置將會登出',
    en: 'You’ve logged in on another device. This one will disconnect.',
    jp: '別の端末でログインしたため、この端末は切断されます。',
  },
  '获取token失败，请重新打开游戏': {
    en: 'Connection failed. Please restart the game',
    jp: '接続失敗。ゲームを再起動してください',
  },
  '连接服务器失败，请重新打开游戏': {
    en: 'No server. Please restart the game',
    jp: 'サーバーに接続できません。再起動してください',
  },
  '帮我看看哪个字错了？': { en: 'Which character is wrong?', jp: '違う字はどれ？' },
  '你是逃不过我的眼睛的！': { en: 'You can’t hide from me!', jp: '見逃さないよ！' },
  帮我看看哪一只不是企鹅: { en: 'Which one isn’t a penguin?', jp: 'ペンギンじゃないのはどれ？' },
} satisfies Texts;

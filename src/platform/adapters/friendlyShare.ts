import { engine } from '@/engine';
import { buildSettings } from '../buildSettings';
import type { Share } from './MiniGameHost';

const TITLES = ['帮我看看哪个字错了？', '你是逃不过我的眼睛的！', '帮我看看哪一只不是企鹅'];

/** A riddle for the player's friends, with its picture from a folder of the makers' file server. */
export function riddle(folder: string): Share {
  const i = Math.floor(engine.random() * TITLES.length);
  return { title: TITLES[i], imageUrl: `${buildSettings.fileServer}/${folder}/${i + 1}.jpeg`, desc: '', query: '' };
}

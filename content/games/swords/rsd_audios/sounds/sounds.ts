import { bedtimeMusic, chop, gong, present, snap } from '@content/music/bedtime';

export default { rsd_bgm: bedtimeMusic, kanshu: chop, diaodao: snap, buff: present, gong };

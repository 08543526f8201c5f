import { bedtimeMusic, chop, present, snap } from '../../music/bedtime';

export default { rsd_bgm: bedtimeMusic, kanshu: chop, diaodao: snap, buff: present };

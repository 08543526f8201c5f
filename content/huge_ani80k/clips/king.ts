import king from '../../huge_ani30k/clips/king';

export default king;

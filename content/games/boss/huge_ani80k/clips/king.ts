import king from '@content/games/boss/huge_ani30k/clips/king';

export default king;

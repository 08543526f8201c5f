import { boostImages } from '@content/games/shared/shooters/dragon/boosts';
import { choiceBoards } from '@content/games/shared/smallgames/draw/choiceBoard';

export default {
  ...Object.fromEntries(Object.entries(boostImages()).map(([name, made]) => [`buffIcon/buff/${name}`, made])),
  ...choiceBoards((quality) => `buffIcon/buffBoard/${quality}`),
};

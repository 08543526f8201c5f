import { boostImages } from '../../shooters/dragon/boosts';
import { choiceBoards } from '../../smallgames/draw/choiceBoard';

export default {
  ...Object.fromEntries(Object.entries(boostImages()).map(([name, made]) => [`buffIcon/buff/${name}`, made])),
  ...choiceBoards((quality) => `buffIcon/buffBoard/${quality}`),
};

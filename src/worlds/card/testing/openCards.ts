import { enterWorld, openWorld } from '../../shared/testing/enterWorld';
import { CardEvolutionApp } from '../CardEvolutionApp';
import { UICardEvolultionID } from '../config/CardEvolutionConfig';
import type { UICardEvolutionHome } from '../hub/UICardEvolutionHome';

const app = () => CardEvolutionApp.getInstance();

export const enterCards = () => enterWorld<UICardEvolutionHome>(app(), UICardEvolultionID.UIHome);

/** A new run of the program with the card world's hub open. */
export const openCards = (storage?: Map<string, string>) =>
  openWorld<UICardEvolutionHome>(app, UICardEvolultionID.UIHome, storage);

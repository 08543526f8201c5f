import { enterWorld, openWorld } from '../../shared/testing/enterWorld';
import { BlockSquaresApp } from '../BlockSquaresApp';
import { UIBlockSquaresID } from '../config/BlockSquaresConfig';
import type { UIBlockSquareHome } from '../hub/UIBlockSquareHome';

const app = () => BlockSquaresApp.getInstance();

export const enterBlocks = () => enterWorld<UIBlockSquareHome>(app(), UIBlockSquaresID.UIHome);

/** A new run of the program with the block world's hub open. */
export const openBlocks = (storage?: Map<string, string>) =>
  openWorld<UIBlockSquareHome>(app, UIBlockSquaresID.UIHome, storage);

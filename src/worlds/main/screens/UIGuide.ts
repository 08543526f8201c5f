/*
 * Names the shared GuideOverlay for this world and passes on its DirPos and GuildCfg.
 */
import { GuideOverlay } from '../../shared/screens/GuideOverlay';

export { DirPos, type GuildCfg } from '../../shared/screens/GuideOverlay';

export class UIGuide extends GuideOverlay {}

import { heroImages } from '@content/games/shared/shooters/images';

export default heroImages();

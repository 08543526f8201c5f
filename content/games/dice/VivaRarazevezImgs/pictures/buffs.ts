import { buffPictures } from '@content/games/shared/lanegames/buffPictures';

export default buffPictures();

import { buffPictures } from '@content/games/shared/lanegames/buffPictures';

/** There are no bosses, skills and dice here. */
export default buffPictures(['army', 'few', 'behind', 'more', 'double', 'home', 'homeLuck', 'claw']);

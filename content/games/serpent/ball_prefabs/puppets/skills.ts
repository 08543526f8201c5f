import { standingBlows } from '@content/games/shared/shooters/blows';

export default standingBlows();

import { standingBlows } from '../../shooters/blows';

export default standingBlows();

export { default } from '../../../ventrelimgs/prefabs/prefabs/gear_video';

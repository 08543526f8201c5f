export { default } from '@content/main/ventrelimgs/prefabs/prefabs/gear_video';

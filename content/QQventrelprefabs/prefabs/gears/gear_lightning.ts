export { default } from '../../../ventrelprefabs/prefabs/gears/gear_lightning';

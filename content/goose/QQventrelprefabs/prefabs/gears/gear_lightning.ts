export { default } from '@content/main/ventrelprefabs/prefabs/gears/gear_lightning';

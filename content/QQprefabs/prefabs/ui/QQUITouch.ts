export { default } from '../../../prefabs/prefabs/ui/UITouch';

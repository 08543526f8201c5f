export { default } from '../../../prefabs/prefabs/ui/UITips';

export { default } from '../../Troop/prefabs/HpItem';

export { default } from '@content/main/Troop/prefabs/HpItem';

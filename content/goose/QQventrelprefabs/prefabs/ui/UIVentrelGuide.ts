export { default } from '@content/main/ventrelprefabs/prefabs/ui/UIVentrelGuide';

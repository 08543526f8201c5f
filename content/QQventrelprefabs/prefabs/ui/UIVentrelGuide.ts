export { default } from '../../../ventrelprefabs/prefabs/ui/UIVentrelGuide';

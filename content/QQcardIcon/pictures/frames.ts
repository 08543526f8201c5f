export { default } from '../../cardIcon/pictures/frames';

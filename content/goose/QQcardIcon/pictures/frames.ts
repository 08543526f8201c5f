export { default } from '@content/main/cardIcon/pictures/frames';

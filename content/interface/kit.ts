// What every screen is composed of. Start with README.md.

export { iconPath } from './iconSizes';
export * from './kit/bars';
export * from './kit/basics';
export * from './kit/buttons';
export * from './kit/cards';
export * from './kit/components';
export * from './kit/controls';
export * from './kit/marks';
export * from './kit/panels';
export * from './kit/tabs';

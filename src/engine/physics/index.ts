export * from './joints';
export { METRE, physics } from './Physics';
export * from './PlainWorld';
export * from './RigidBody';

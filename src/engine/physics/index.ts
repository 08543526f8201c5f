export * from './joints';
export { METRE, physics } from './Physics';
export * from './RigidBody';

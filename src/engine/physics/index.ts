export { METRE, physics } from './Physics';
export * from './PlainWorld';
export * from './RigidBody';
export * from './RopeJoint';

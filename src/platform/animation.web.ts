export * from './browserAnimation/Animated';
export * from './browserAnimation/values';

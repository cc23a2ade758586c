export { plainStorage } from './plainStorage';
export { secureStorage } from './secureStorage';
export { TokenManager } from './TokenManager';

export { type NetworkState, network } from './network';

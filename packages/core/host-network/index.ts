export { HostNetworkModule } from './HostNetworkModule';

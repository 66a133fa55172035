export { Container, ContainerModule, createContainer } from './Container';
export { type AnyClass, all, injects, type Token } from './injects';

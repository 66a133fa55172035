export { hoverBackground as backgroundColor } from '@tessel/selection/hoverBackground';

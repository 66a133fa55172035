import { ContainerModule } from 'inversify';
import { StatsigClient } from './StatsigClient';

export const StatsigModule = new ContainerModule(({ bind }) => {
  bind(StatsigClient).toConstantValue(new StatsigClient());
});

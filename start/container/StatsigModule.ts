import { ContainerModule } from '@core/injection';
import { StatsigClient } from '@platform/feature-flags';

export const StatsigModule = new ContainerModule(({ bind }) => {
  bind(StatsigClient).toConstantValue(new StatsigClient());
});

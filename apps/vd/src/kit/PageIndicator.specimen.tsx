import { PageIndicator } from '@vd/kit/PageIndicator';

export const SecondPage = () => <PageIndicator pages={3} progress={1} />;
export const BeyondTheLast = () => <PageIndicator pages={3} progress={3} />;

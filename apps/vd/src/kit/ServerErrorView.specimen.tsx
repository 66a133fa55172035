import { ServerErrorView } from '@vd/kit/ServerErrorView';

export const Failure = () => <ServerErrorView onPressTryAgain={() => undefined} />;

import { ServerErrorView } from '.';

export const Failure = () => <ServerErrorView onPressTryAgain={() => undefined} />;

import { Loader } from '.';

export const Small = () => <Loader />;
export const Large = () => <Loader size="large" />;

import { Loader } from '@vd/kit/Loader';

export const Small = () => <Loader />;
export const Large = () => <Loader size="large" />;

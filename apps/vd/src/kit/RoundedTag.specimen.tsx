import { RoundedTag } from '@vd/kit/RoundedTag';

export const Tag = () => <RoundedTag title="Condominium" />;

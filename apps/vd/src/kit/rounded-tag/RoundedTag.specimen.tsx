import { RoundedTag } from '.';

export const Tag = () => <RoundedTag title="Condominium" />;

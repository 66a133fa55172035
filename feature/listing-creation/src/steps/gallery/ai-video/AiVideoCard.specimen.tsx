import { initializeI18n, registerNamespace } from '@core/i18n';
import { type ReactNode, use } from 'react';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { AiVideoCard } from './AiVideoCard';

const texts = new ListingCreationTranslation();
const ready = initializeI18n('en-SG').then(() =>
  registerNamespace(texts.namespace(), texts.resource()),
);

const WithTexts = ({ children }: { children: ReactNode }) => {
  use(ready);
  return children;
};

export const Offered = () => (
  <WithTexts>
    <AiVideoCard onGenerate={() => {}} />
  </WithTexts>
);

export const UnderWay = () => (
  <WithTexts>
    <AiVideoCard />
  </WithTexts>
);

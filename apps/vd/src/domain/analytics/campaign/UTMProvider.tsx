import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useMemo,
  useState,
} from 'react';
import type { Campaign } from './Campaign';
import { getCampaignFromURL } from './getCampaignFromURL';

interface UTMContextValue {
  campaign?: Campaign;
  updateCampaign(campaign?: Campaign): void;
  isCampaignValid(campaign?: Campaign): boolean;
  handleLink(address: string): void;
}

const UTMContext = createContext<UTMContextValue | undefined>(undefined);

const isCampaignValid = (campaign?: Campaign) =>
  campaign !== undefined &&
  [campaign.source, campaign.medium, campaign.name].every((text) => text.trim() !== '');

/** Holds the campaign of the link that was opened last, for the events that follow it. */
export function UTMProvider({ children }: PropsWithChildren) {
  const [campaign, setCampaign] = useState<Campaign>();
  const updateCampaign = useCallback((next?: Campaign) => {
    if (next) setCampaign(next);
  }, []);
  const handleLink = useCallback((address: string) => setCampaign(getCampaignFromURL(address)), []);
  const value = useMemo(
    () => ({ campaign, updateCampaign, isCampaignValid, handleLink }),
    [campaign, updateCampaign, handleLink],
  );
  return <UTMContext value={value}>{children}</UTMContext>;
}

export function useUtmCampaign() {
  const value = useContext(UTMContext);
  if (!value) throw new Error('useUtmCampaign must be used within a UTMProvider.');
  return value;
}

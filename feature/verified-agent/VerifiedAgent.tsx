import { Config } from '@core/env';
import type { KycQuery } from '@core/services/agent-verification';
import { callNumber } from '@platform/external-apps';
import { links } from '@platform/links';
import { useAtomValue, useSetAtom } from 'jotai';
import { type Ref, useCallback, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kycDataAtom, kycQueryParamsAtom } from './data/kycAtoms';
import { VerifiedModal } from './modal/VerifiedModal';
import { getCardState } from './model/getCardState';
import type { VerifiedAgentCardSize } from './model/VerifiedAgentCardSize';
import { VerifiedAgentCardType } from './model/VerifiedAgentCardType';
import { VerifiedAgentCard } from './VerifiedAgentCard';

export interface VerifiedAgentHandle {
  /** Asks again how the verification stands. */
  refresh: () => void;
}

interface Props extends VerifiedAgentCardProps {
  agentId: string;
  brand: string;
  /** The name of the country. */
  agentCountry: string;
  ref?: Ref<VerifiedAgentHandle>;
}

/** How the agent's verification stands. Nothing while that is not known. */
export function VerifiedAgent({ agentId, brand, agentCountry, ref, ...card }: Props) {
  const { kycData, fetchKycData } = useVerifiedAgent();
  const refresh = useCallback(
    () => fetchKycData({ deskoraId: agentId, brand, agentCountry }),
    [fetchKycData, agentId, brand, agentCountry],
  );
  useImperativeHandle(ref, () => ({ refresh }), [refresh]);
  useEffect(() => {
    if (agentId && brand && agentCountry) refresh();
  }, [refresh, agentId, brand, agentCountry]);

  if (!kycData) return null;
  return (
    <View style={styles.container}>
      <VerifiedAgentCardWithModal {...card} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', paddingTop: 24, paddingHorizontal: 16 },
});

interface VerifiedAgentCardProps {
  cardSize?: VerifiedAgentCardSize;
  /** The agent's account on the agents' web site, where most steps are taken. */
  deskoraAccountUrl?: string;
}

const { PreEkyc, PreData, CustomerSupport } = VerifiedAgentCardType;
const explained: VerifiedAgentCardType[] = [PreEkyc, PreData];

function VerifiedAgentCardWithModal({ cardSize, deskoraAccountUrl }: VerifiedAgentCardProps) {
  const { kycData } = useVerifiedAgent();
  const [isModalVisible, setModalVisible] = useState(false);
  if (!kycData) return null;

  const { cardType, footerText } = getCardState(kycData);
  const openVdDashboard = () => {
    if (deskoraAccountUrl) links.open(deskoraAccountUrl);
  };
  const handleCardAction = () => {
    if (explained.includes(cardType)) setModalVisible(true);
    else if (cardType === CustomerSupport) callNumber(Config.SUPPORT_PHONE);
    else openVdDashboard();
  };

  return (
    <>
      <VerifiedAgentCard
        cardType={cardType}
        cardSize={cardSize}
        licenseNumber={kycData.licenseNumber}
        footerText={footerText}
        onActionButtonPress={handleCardAction}
      />
      {explained.includes(cardType) && (
        <VerifiedModal
          visible={isModalVisible}
          showBanner={cardType === PreData}
          onClose={() => setModalVisible(false)}
          onActionButtonPress={() => {
            setModalVisible(false);
            openVdDashboard();
          }}
        />
      )}
    </>
  );
}

function useVerifiedAgent() {
  const ask = useSetAtom(kycQueryParamsAtom);
  const result = useAtomValue(kycDataAtom);
  return {
    kycData: result?.status === 'success' ? result.data : undefined,
    isLoading: result?.status === 'loading',
    error: result?.status === 'failure' ? result.exception : undefined,
    fetchKycData: useCallback((query: KycQuery) => void ask(query), [ask]),
    clearKycData: useCallback(() => void ask(null), [ask]),
  };
}
